import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AfterSaleKind, RefundFormInit } from '@/api/shopping/afterSale';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { backPast } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { AfterSaleForm } from '@/widgets/order/afterSale/AfterSaleForm';
import {
  chosenLines,
  leftOf,
  selectionOf,
  type Selection,
} from '@/widgets/order/afterSale/selection';
import {
  LineStepper,
  LinesTick,
  type Selecting,
} from '@/widgets/order/afterSale/SelectionControls';
import { useRefundAmount } from '@/widgets/order/afterSale/useRefundAmount';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderCard } from '@/widgets/order/OrderCard';

type Props = ScreenProps<'ApplyRefundPage'>;

export default function ApplyRefundPage(props: Props) {
  const { orderNum, id, afterSaleType } = props.params;
  const init = useLoaded(() =>
    HttpClient.get('order/detail/userProductOrderApplyAfterSaleInit', {
      orderNum,
      id,
      afterSaleType,
    }),
  );
  return init.data ? <Application {...props} init={init.data} /> : <Screen loaded={init} />;
}

async function fetchCeiling(orderNum: string, selection: Selection) {
  const reply = await HttpClient.get('order/detail/userProductOrderMaxRefundAmount', {
    orderNum,
    productOrderAfterSaleProductVoList: chosenLines(selection),
  });
  return reply.data;
}

const openLines = (items: RefundFormInit['userProductOrderProductDtoList'] = []) =>
  items.map(({ id, canAfterSaleAmount }) => ({ id, most: canAfterSaleAmount }));

function Application({ params, routeKey, init }: Props & { init: RefundFormInit }) {
  const leadOn = useLeadOn('提交成功');
  const { orderNum, keys } = params;
  const [kind, setKind] = useState<AfterSaleKind>(params.afterSaleType);
  const [selection, setSelection] = useState(() =>
    selectionOf(openLines(init.userProductOrderProductDtoList)),
  );
  const amount = useRefundAmount(init);
  const { startAnew } = amount;
  const select = (next: Selection) => {
    setSelection(next);
    startAnew(fetchCeiling(orderNum, next));
  };
  return (
    <AfterSaleForm
      selection={selection}
      kind={kind}
      onKind={setKind}
      reasons={(init.afterSaleReasonList ?? []).map(({ codeValue }) => codeValue)}
      amount={amount}
      askCeiling={() => fetchCeiling(orderNum, selection)}
      send={async (form) => {
        const application = { ...form, orderNum };
        const reply = await createOnce({
          key: `after-sale ${routeKey}`,
          form: application,
          send: (how) =>
            HttpClient.post('order/detail/userProductOrderApplyAfterSale', application, how),
          load: () => HttpClient.get('order/detail/userProductOrderDetail', { orderNum }),
          ids: (order) => leftOf(selection, openLines(order.userProductOrderProductDtoList)),
          earlier: leftOf(selection, selection),
        });
        if (reply.state === 200) leadOn(() => backPast(keys?.A_key ?? routeKey));
      }}
    >
      <Goods init={init} selection={selection} select={select} />
    </AfterSaleForm>
  );
}

function Goods({ init, ...selecting }: Selecting & { init: RefundFormInit }) {
  return (
    <OrderCard style={styles.card}>
      <View style={styles.head}>
        <LinesTick {...selecting} name="全选" />
        <Text variant="body">订单编号：{init.suborderNumber}</Text>
      </View>
      {init.userProductOrderProductDtoList?.map((row) => (
        <GoodsLine
          key={row.id}
          goods={{
            productStockPictureUrl: row.productStockPictureUrl,
            productTitle: row.productTitle,
            productAttribute: `购买规格：${row.productAttribute}`,
          }}
          before={<LinesTick {...selecting} name={row.productTitle} ids={[row.id]} />}
          note={`购买数量：${row.canAfterSaleAmount}`}
          corner={<LineStepper {...selecting} id={row.id} />}
        />
      ))}
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingLeft: 0 },
  head: { flexDirection: 'row', alignItems: 'center', height: scaleSize(44) },
});
