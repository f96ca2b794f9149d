import { useState } from 'react';

import { orderStates } from '@/api/shopping/orders';
import type { ListedSale } from '@/api/station/sales';
import { useNewest } from '@/core/hooks/useNewest';
import { accents, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { SaleCard } from './SaleCard';
import { detailsTitle, hasCard, type SaleAction } from './saleStates';
import { useSaleActions } from './useSaleActions';

const tabs = [
  { title: '全部', orderStatus: '' },
  { title: '待付款', orderStatus: orderStates.unpaid },
  { title: '待发货', orderStatus: orderStates.paid },
  { title: '待收货', orderStatus: orderStates.shipped },
  { title: '交易成功', orderStatus: orderStates.done },
] as const;

export default function SaleOrderListPage({ params }: ScreenProps<'SaleOrderListPage'>) {
  const { open } = useNav();
  const { index = 0 } = params;
  const [chosen, setChosen] = useState({
    index,
    orderStatus: params.orderStatus ?? tabs[index]?.orderStatus ?? '',
  });
  const list = usePagedList({
    query: chosen.index,
    endLineFrom: 3,
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('order/detail/serviceStationSalesOrders', {
        orderStatus: chosen.orderStatus,
        pageSize,
        pageNum,
      }),
    rows: (data) => data.serviceStationSalesOrderSearchDtoList,
    shows: hasCard,
    keyOf: ({ suborderNumber }: ListedSale) => suborderNumber,
  });
  useReturned(list.reread);

  const choose = (index: number) =>
    index === chosen.index
      ? void list.start()
      : setChosen({ index, orderStatus: tabs[index]!.orderStatus });
  const { run, overlays } = useSaleActions({
    onDone(done, orderNum) {
      if (done !== 'remind') return void list.reload();
      list.change((sales) =>
        sales.map((sale) =>
          sale.suborderNumber === orderNum ? { ...sale, orderRemind: 0 } : sale,
        ),
      );
    },
  });
  const press = useNewest((action: SaleAction, sale: ListedSale) => {
    const { suborderNumber: orderNum, orderStatus } = sale;
    if (action !== 'details') return run(action, orderNum, sale);
    open('SaleOrderDetailsPage', {
      title: detailsTitle(orderStatus),
      orderStatus,
      orderNum,
    });
  });

  return (
    <>
      <Screen>
        <StatusTabs tabs={tabs} chosen={chosen.index} choose={choose} accent={accents.station} />
        <PagedList
          list={list}
          gap={space.gap}
          edge={space.edge}
          firstRows={4}
          empty={{ img: 'img_no_order', content: '暂无订单...' }}
        >
          {(sale) => <SaleCard sale={sale} press={press} />}
        </PagedList>
      </Screen>
      {overlays}
    </>
  );
}
