import { useState } from 'react';

import { ErrandOrderStatus as errand } from '@/api/delivery/errands';
import { FastSendOrderStatus as freight } from '@/api/delivery/freightOrders';
import { accents, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { useReopened } from '@/core/navigation/useReopened';
import { useReturned } from '@/core/navigation/useReturned';
import type { ListedOrder } from '@/widgets/freight/cardRules';
import { FastSendOrderCard } from '@/widgets/freight/FastSendOrderCard';
import { businesses } from '@/widgets/freight/orderModel';
import { useCancelOrder } from '@/widgets/freight/useCancelOrder';
import { useDeleteOrder } from '@/widgets/freight/useDeleteOrder';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { openCheckstand } from '../openers';
import { allStatuses, loadOrders, ordersOf } from './ownOrders';
import { useBuyAgain } from './useBuyAgain';

type Props = ScreenProps<'FastSendOrderList_c'>;

const tabs = [
  { title: '全部', ...allStatuses },
  {
    title: '进行中',
    f_c: [
      freight.bargaining,
      freight.driverAgreed,
      freight.taken,
      freight.loading,
      freight.underWay,
      freight.arrived,
      freight.delivered,
      freight.disputed,
    ],
    e_c: [errand.open, errand.taken, errand.underWay],
  },
  { title: '已完成', f_c: businesses.f.final, e_c: businesses.e.final },
];

export default function FastSendOrderList_c({ params }: Props) {
  const nav = useNav();
  const { source } = params;
  const [tab, setTab] = useState(0);
  const list = usePagedList({
    query: tab,
    load: (page) => loadOrders(params, tabs[tab]![source], page),
    rows: ordersOf,
    keyOf: ({ orderNum }: ListedOrder) => orderNum,
    endLineFrom: 4,
  });
  const { askToCancel, cancelDialog } = useCancelOrder(source, {
    toast: true,
    onCancelled: list.reload,
  });
  const { swipeOf, deleteDialog } = useDeleteOrder(source, list.reload);
  const buyAgain = useBuyAgain();
  useLeave(params.refresh);
  useReopened(() => setTab(0));
  // Drivers and riders move the orders on meanwhile.
  useReturned(list.reread);

  function details({ orderNum, orderStatus }: ListedOrder) {
    const onMap = { orderNum, orderStatus };
    if (source === 'e_c') nav.open('ErrandOrderMap_c', onMap);
    else if (Number(orderStatus) !== freight.delivered) nav.open('FastSendOrderMap_c', onMap);
    else nav.open('ConfirmReceiptPage', { orderNum });
  }

  const actions = {
    details,
    buyAgain,
    pay: ({ orderNum }: ListedOrder) => openCheckstand(nav, orderNum),
    cancel: ({ orderNum }: ListedOrder) => askToCancel(orderNum),
  };

  return (
    <Screen>
      <StatusTabs
        tabs={tabs}
        chosen={tab}
        accent={source === 'f_c' ? accents.freight : accents.errand}
        choose={(index) => (index === tab ? list.start() : setTab(index))}
      />
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        empty={{ img: 'img_no_order', content: '暂无订单...' }}
      >
        {(order) => (
          <SwipeRow {...swipeOf(order)}>
            <FastSendOrderCard item={order} source={source} actions={actions} />
          </SwipeRow>
        )}
      </PagedList>
      {cancelDialog}
      {deleteDialog}
    </Screen>
  );
}
