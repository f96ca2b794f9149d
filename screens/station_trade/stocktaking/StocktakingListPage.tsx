import { useRef, useState } from 'react';

import { parcelRoles } from '@/api/station/parcels';
import type { StocktakingProductDetail } from '@/api/station/stocktaking';
import { useNewest } from '@/core/hooks/useNewest';
import { accents, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useHoldBack } from '@/core/navigation/useHoldBack';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { flagOnly } from '@/widgets/kit/lists/flagOnly';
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

/** The keeper compares the books with the shelf, product by product. */
export default function StocktakingListPage({ params, back }: ScreenProps<'StocktakingListPage'>) {
  const { open } = useNav();
  const [tab, setTab] = useState(goodsTab);
  const [productName, setProductName] = useState('');
  const [editing, setEditing] = useState(false);
  const [held, setHeld] = useState<StocktakingProductDetail>();
  const [askingToEnd, setAskingToEnd] = useState(false);
  /** What follows the remark. */
  const [finishing, setFinishing] = useState<'stay' | 'leave'>();
  const { list, underWay, count, finish } = useStocktaking({
    productBarCode: params.productBarCode ?? '',
    productName,
    enabled: tab === goodsTab,
  });
  const counting = editing && underWay;
  const leave = useHoldBack(counting, () => setAskingToEnd(true));
  useLeave(params.refresh);

  // What was counted by scanner shows here too.
  const scanned = useRef(false);
  useReturned(() => {
    if (scanned.current) void list.reloadShown();
    scanned.current = false;
  });
  const scan = () => {
    scanned.current = tab === goodsTab;
    open('ScanScreen', { userRole: parcelRoles.customer, source: 'serviceStation' });
  };

  const search = (text: string) => {
    if (tab === goodsTab && text === productName) void list.start();
    setProductName(text);
    setTab(goodsTab);
    setEditing(true);
  };
  const chooseTab = (next: number) => {
    if (next === tab) return;
    if (counting) return ToastComponent.show('请先完成本次盘库，再点击切换哦～');
    setTab(next);
    setProductName('');
    if (next === recordsTab) setEditing(false);
  };

  const tickOnly = (id?: string) => list.change(flagOnly('ticked', (row) => row.id === id));
  /** A product's figures that come after another was asked for, or after "完成", open nothing. */
  const wanted = useRef<string>(undefined);
  const hold = useNewest((detail: StocktakingProductDetail) => {
    if (editing && !askingToEnd && !finishing) setHeld(detail);
  });
  const openProduct = async (id: string) => {
    wanted.current = id;
    const reply = await HttpClient.get('order/status/serviceStationDetailInventory', { id });
    if (reply.state !== 200 || wanted.current !== id) return;
    tickOnly(id);
    // The tick is seen before the sheet covers it.
    setTimeout(hold, 200, reply.data);
  };
  const pressEdit = () => {
    if (counting) return setFinishing('stay');
    tickOnly(undefined);
    setTab(goodsTab);
    setEditing(!editing);
  };

  const sendCount = async (detail: StocktakingProductDetail, counted: number | '') => {
    if (!(await count(detail, counted))) return;
    setHeld((shown) => (shown === detail ? undefined : shown));
    void list.reload();
  };
  const sendRemark = async (remark: string) => {
    if (!(await finish(remark))) return;
    setFinishing(undefined);
    if (finishing === 'leave') {
      ToastComponent.show('此次盘点已完成');
      return leave();
    }
    setEditing(false);
    void list.reload();
  };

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
      {tab === recordsTab ? (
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
                    on={!!row.ticked}
                    name={`${row.productTitle} ${row.productSku}`}
                    press={() => (row.ticked ? tickOnly(undefined) : openProduct(row.id))}
                  />
                )
              }
            />
          )}
        </PagedList>
      )}
      {held && (
        <CountSheet
          key={held.id}
          detail={held}
          onCount={(counted) => sendCount(held, counted)}
          onClose={() => setHeld(undefined)}
        />
      )}
      {askingToEnd && (
        <ConfirmDialog
          title="结束盘库"
          content="确定结束盘库？"
          btnColor={accents.station.main}
          action={() => setFinishing('leave')}
          onClose={() => setAskingToEnd(false)}
        />
      )}
      {finishing && <RemarkSheet onDone={sendRemark} onClose={() => setFinishing(undefined)} />}
    </Screen>
  );
}
