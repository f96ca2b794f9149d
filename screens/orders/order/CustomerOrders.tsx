import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrderSnapshot } from '@/api/shopping/orders';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderButtons } from '@/widgets/order/OrderButtons';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { cardButtons, stateText, type Action } from './customerOrderStates';
import { useCustomerOrderActions } from './useCustomerOrderActions';

const tabs = ['全部', '待付款', '待发货', '待收货', '待评价'].map((title) => ({ title }));
const toEvaluate = 4;

export function CustomerOrders({ back }: { back?: () => void }) {
  const [tab, setTab] = useState(0);
  const list = usePagedList({
    query: tab,
    endLineFrom: 4,
    load: (page) =>
      HttpClient.get('order/detail/userProductOrderSearch', {
        userProductOrderSearchType: tab,
        ...page,
      }),
    rows: (data) => data.userProductOrderSnapshotDtoList,
    keyOf: ({ suborderNumber }: OrderSnapshot) => suborderNumber,
  });
  useReturned(list.reread);
  const choose = (index: number) => (index === tab ? void list.start() : setTab(index));
  const { run, overlays } = useCustomerOrderActions((request) => {
    if (request === 'receive') choose(toEvaluate);
    else void list.reload();
  });
  return (
    <>
      <Screen bar={<ScreenBar title="订单" bold back={back} />}>
        <StatusTabs tabs={tabs} chosen={tab} choose={choose} />
        <PagedList
          list={list}
          gap={space.gap}
          edge={space.edge}
          firstRows={4}
          empty={{ img: 'img_no_order', content: '暂无订单...' }}
        >
          {(order) => <Card order={order} run={run} />}
        </PagedList>
      </Screen>
      {overlays}
    </>
  );
}

type CardProps = {
  order: OrderSnapshot;
  run: (action: Action, order: OrderSnapshot) => void;
};

function Card({ order, run }: CardProps) {
  const { open } = useNav();
  const { suborderNumber: orderNum, storeName, storeType, orderStatus } = order;
  return (
    <OrderCard onPress={() => open('OrderDetailsPage', { orderNum })}>
      <StoreRow name={storeName} storeType={storeType} state={stateText(orderStatus, '待付款')} />
      <GoodsLine goods={order.userProductOrderProductDto} />
      <View style={styles.sum}>
        <Text variant="small">共{order.productTotalAmount}件</Text>
        <Text variant="small">
          应付：
          <MoneyText amount={order.amountPayableStr} style={styles.amount} />
        </Text>
      </View>
      <OrderButtons buttons={cardButtons(order)} onPress={(action) => run(action, order)} />
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  sum: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    gap: space.edge,
    marginTop: scaleSize(-4),
    paddingBottom: space.gap,
  },
  amount: { color: colors.text, fontWeight: 'bold' },
});
