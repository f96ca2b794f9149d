/*
 * Lists the collected products and removes them one at a time by swipe, or several at once in edit
 * mode. Both ways put ids into `toDelete`, which brings up one dialog whose action is `remove`.
 * The header's action turns editing on and off; while it is on, rows show ticks and swiping is
 * locked. Ticks are ids checked against the rows now listed, so a row that has gone can't stay
 * ticked.
 */
import { useState } from 'react';

import type { SupplyProductRecord } from '@/api/station/buyerCenter';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { closeSwipeRow } from '@/widgets/kit/lists/openSwipeRow';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { EditBar } from '@/widgets/product/ticking/EditBar';
import { SupplyProductRow } from './SupplyProductRow';
import { useTicks } from './useTicks';

/**
 * The product goes along whole, to stand above the results, and its title becomes the search text.
 */
const findCheaper = (nav: Nav, goodsInfo: SupplyProductRecord) =>
  nav.open('LowPricePage', { goodsInfo, productName: goodsInfo.productTitle });

/** The suppliers' products that the station has collected. */
export default function MyCollectServicesPage({ setParams }: ScreenProps<'MyCollectServicesPage'>) {
  const nav = useNav();
  const list = usePagedList({
    load: (page) => HttpClient.get('stationProduct/getServiceStationCollect', page),
    rows: (data) => data.serviceStationFootprintProductDtoList,
    keyOf: ({ productId }) => productId,
    endLineFrom: 5,
  });
  // These are the rows loaded so far, so ticking everything doesn't reach pages still to come.
  const listed = useListed(list, ({ rows }) => rows).map(({ productId }) => productId);
  const { ticks, tickOf, clear } = useTicks(listed);
  const [editing, setEditing] = useState(false);
  // The ids that the dialog asks about; undefined keeps it closed.
  const [toDelete, setToDelete] = useState<readonly string[]>();

  useHeaderActions({
    switchRight() {
      setEditing(!editing);
      // `editing` still holds the old value here: if it is true, editing is just ending and the
      // label goes back to 管理.
      setParams({ text: editing ? '管理' : '完成' });
      clear();
    },
  });

  // Takes one id from a swipe or many from the ticks. Any state but 200 gives false and leaves
  // rows and ticks as they are.
  const remove = async (productIdList: readonly string[]) => {
    const reply = await HttpClient.post('stationProduct/delServiceStationCollect', {
      productIdList,
    });
    if (reply.state !== 200) return false;
    ToastComponent.show(reply.message);
    clear();
    list.drop(({ productId }) => productIdList.includes(productId));
    // Started without waiting, so the dialog's action doesn't depend on how the refill goes.
    void list.refill();
    return true;
  };

  const everything = tickOf(listed);
  const editBar = editing && (
    <EditBar
      all={everything.on}
      some={ticks.length > 0}
      onAll={listed.length ? everything.press : () => ToastComponent.show('暂无搜藏内容')}
      onDelete={() => setToDelete(ticks)}
    />
  );
  return (
    <Screen foot={editBar}>
      <PagedList list={list} empty={{ img: 'img_no_result', content: '暂无收藏' }}>
        {(item) => (
          <SwipeRow
            round
            width={44}
            locked={editing}
            onAction={() => setToDelete([item.productId])}
          >
            <SupplyProductRow
              testID={`row ${item.productId}`}
              item={item}
              tick={editing ? tickOf([item.productId]) : undefined}
              button={{ label: '找低价', press: () => findCheaper(nav, item) }}
            />
          </SwipeRow>
        )}
      </PagedList>
      {toDelete && (
        <ConfirmDialog
          content="确定要删除该数据？"
          leftBtnText="我再想想"
          action={() => remove(toDelete)}
          onClose={() => {
            // Ends the question and also shuts the row whose swipe may have raised it.
            setToDelete(undefined);
            closeSwipeRow();
          }}
        />
      )}
    </Screen>
  );
}
