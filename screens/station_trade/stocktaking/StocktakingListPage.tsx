/*
 * Runs a stocktaking from the first look at the goods to the remark that finishes it. The mode is
 * worked out from what the keeper chose and whether the server has a stocktaking open, and it
 * decides which tab shows, whether rows can be pressed and whether leaving is held back. Pressing
 * a row fetches its figures, ticks it and opens the count sheet; a count that succeeds closes the
 * sheet and reloads the list. Finishing goes through the remark sheet, which remembers whether to
 * stay or to leave afterwards.
 */
import { useRef, useState } from 'react';

import { parcelRoles } from '@/api/station/parcels';
import type { StocktakingProductDetail } from '@/api/station/stocktaking';
import { useNewest } from '@/core/hooks/useNewest';
import { accents, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useHoldBack } from '@/core/navigation/useHoldBack';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { Tick } from '@/widgets/product/ticking/Tick';
import { CountSheet, RemarkSheet } from './CountSheets';
import { RecordList } from './RecordList';
import { StockRow } from './StockRow';
import { StocktakingBar } from './StocktakingBar';
import { useStocktaking } from './useStocktaking';

const tabs = [{ title: '全部商品' }, { title: '盘库记录' }];
const [goodsTab, recordsTab] = [0, 1];

type Mode =
  /** The past stocktakings. */
  | 'records'
  /** The goods, only to be looked at. */
  | 'browsing'
  /** A row opens its count, but no stocktaking is open yet: the keeper is free to go. */
  | 'ready'
  /** The server has a stocktaking open: every way out leads through the remark that finishes it. */
  | 'counting';

/**
 * One state for both sheets, so a count and a remark can never be open together.
 */
type Sheet =
  | { kind: 'count'; detail: StocktakingProductDetail }
  | { kind: 'remark'; afterwards: 'browse' | 'leave' };

/** The keeper compares the books with the shelf, product by product. */
export default function StocktakingListPage({ params, back }: ScreenProps<'StocktakingListPage'>) {
  const { open } = useNav();
  // 'counting' can't be chosen, since it depends on the server; it is derived below.
  const [chosenMode, chooseMode] = useState<Exclude<Mode, 'counting'>>('browsing');
  const [productName, setProductName] = useState('');
  const [sheet, setSheet] = useState<Sheet>();
  const [askingToEnd, setAskingToEnd] = useState(false);
  const { list, underWay, count, finish } = useStocktaking({
    productBarCode: params.productBarCode ?? '',
    productName,
    enabled: chosenMode !== 'records',
  });
  // An open stocktaking counts only once the keeper is editing: 'ready' with one under way becomes
  // 'counting', while 'browsing' stays 'browsing' and may be left freely.
  const mode: Mode = chosenMode === 'ready' && underWay ? 'counting' : chosenMode;
  const editing = mode === 'ready' || mode === 'counting';
  const tab = mode === 'records' ? recordsTab : goodsTab;

  // Trying to go back while counting brings up the question instead. The returned function is
  // called once the stocktaking is finished, to go out after all.
  const leave = useHoldBack(mode === 'counting', () => setAskingToEnd(true));

  const scan = () =>
    open('ScanScreen', { userRole: parcelRoles.customer, source: 'serviceStation' });

  // Searching the same text again changes no state, so the list is started by hand. Any search
  // also turns editing on, even from the records, which brings the goods tab back. During a count
  // the chosen mode is 'ready' already, so the stocktaking stays in force.
  const search = (text: string) => {
    if (tab === goodsTab && text === productName) void list.start();
    setProductName(text);
    tick(undefined);
    chooseMode('ready');
  };
  // The search text is dropped on a switch, so each tab begins without a filter typed on the
  // other.
  const chooseTab = (next: number) => {
    if (next === tab) return;
    if (mode === 'counting') return ToastComponent.show('请先完成本次盘库，再点击切换哦～');
    setProductName('');
    chooseMode(next === recordsTab ? 'records' : 'browsing');
  };

  const [ticked, tick] = useState<string>();
  /** A product's figures that come after another was asked for, or after "完成", open nothing. */
  const wanted = useRef<string>(undefined);
  // The conditions are asked when the timer fires, not when the reply arrives, because the keeper
  // may press 完成 or start to leave within those 200 ms.
  const openCount = useNewest((detail: StocktakingProductDetail) => {
    if (editing && !askingToEnd && sheet?.kind !== 'remark') setSheet({ kind: 'count', detail });
  });
  const openProduct = async (id: string) => {
    wanted.current = id;
    const reply = await HttpClient.get('order/status/serviceStationDetailInventory', { id });
    if (reply.state !== 200 || wanted.current !== id) return;
    tick(id);
    // The tick is seen before the sheet covers it.
    setTimeout(openCount, 200, reply.data);
  };
  // While counting, the button can't simply end editing: it asks for the remark first. From
  // 'ready' it goes back to browsing; from browsing or the records it goes to 'ready', and the old
  // tick is cleared so that the new round starts without one.
  const pressEdit = () => {
    if (mode === 'counting') return setSheet({ kind: 'remark', afterwards: 'browse' });
    tick(undefined);
    chooseMode(mode === 'ready' ? 'browsing' : 'ready');
  };

  // When the count isn't accepted, sheet and tick stay as they are for another try. Afterwards the
  // sheet closes only if it still shows this very detail object, so a slow reply can't close the
  // sheet of another product.
  const sendCount = async (detail: StocktakingProductDetail, counted: number | '') => {
    if (!(await count(detail, counted))) return;
    setSheet((shown) => (shown?.kind === 'count' && shown.detail === detail ? undefined : shown));
    tick(undefined);
    void list.reload();
  };
  // A failed finish returns early and keeps the remark on screen. On the way out the list isn't
  // reloaded, as the screen is going away; on staying it is, because finishing changes the stock
  // figures.
  const sendRemark = async (remark: string, afterwards: 'browse' | 'leave') => {
    if (!(await finish(remark))) return;
    setSheet(undefined);
    if (afterwards === 'leave') {
      ToastComponent.show('此次盘点已完成');
      return leave();
    }
    chooseMode('browsing');
    void list.reload();
  };

  // Rows get onPress and a tick only while editing. The count sheet is keyed by product id, so a
  // number typed for one product can't carry over to the next.
  return (
    <Screen
      bar={
        <StocktakingBar
          text={productName}
          editing={editing}
          search={search}
          onScan={scan}
          onEdit={pressEdit}
          back={back}
        />
      }
    >
      <StatusTabs tabs={tabs} chosen={tab} choose={chooseTab} accent={accents.station} darkTitle />
      {mode === 'records' ? (
        <RecordList />
      ) : (
        <PagedList
          list={list}
          gap={space.gap}
          edge={space.edge}
          empty={{ img: 'img_no_result', content: '暂无商品...' }}
        >
          {(row) => (
            <StockRow
              goods={row}
              counted={Number(row.isInventory) !== 0}
              onPress={editing ? () => openProduct(row.id) : undefined}
              tick={
                editing && (
                  <Tick
                    on={row.id === ticked}
                    name={`${row.productTitle} ${row.productSku}`}
                    press={() => (row.id === ticked ? tick(undefined) : openProduct(row.id))}
                  />
                )
              }
            />
          )}
        </PagedList>
      )}
      {sheet?.kind === 'count' && (
        <CountSheet
          key={sheet.detail.id}
          detail={sheet.detail}
          onCount={(counted) => sendCount(sheet.detail, counted)}
          onClose={() => setSheet(undefined)}
        />
      )}
      {askingToEnd && (
        <ConfirmDialog
          title="结束盘库"
          content="确定结束盘库？"
          btnColor={accents.station.main}
          action={() => setSheet({ kind: 'remark', afterwards: 'leave' })}
          onClose={() => setAskingToEnd(false)}
        />
      )}
      {sheet?.kind === 'remark' && (
        <RemarkSheet
          onDone={(remark) => sendRemark(remark, sheet.afterwards)}
          onClose={() => setSheet(undefined)}
        />
      )}
    </Screen>
  );
}
