import { StyleSheet } from 'react-native';

import { roles } from '@/api/common/roles';
import { orderStates, type OrderDetail } from '@/api/shopping/orders';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readLogin } from '@/core/net/login';
import { callPhone } from '@/platform/callPhone';
import { ContactRow } from '@/widgets/order/ContactRow';
import { InfoRow } from '@/widgets/order/InfoRow';
import { OrderCard } from '@/widgets/order/OrderCard';

const payMethods = ['余额支付', '微信支付', '支付宝支付', '线下支付'];

async function openChat(nav: Nav, { suborderNumber, storeType }: OrderDetail) {
  const { userId } = await readLogin();
  if (!userId) return;
  const reply = await HttpClient.post('chatMessage/contactOrderProvider', {
    orderNum: suborderNumber,
    orderType: storeType === 2 ? '02' : '01',
    userRole: roles.customer,
    userSubjectId: userId,
  });
  if (reply.state === 200) nav.push('ChatPage', { item: reply.data });
}

export function OrderInformation({ order }: { order: OrderDetail }) {
  const nav = useNav();
  const { orderStatus, orderIntegration, payTime, deliveryTime, receivingTime } = order;
  const reached = (state: number) =>
    orderStatus >= state && orderStatus !== orderStates.cancelledByBuyer;
  return (
    <OrderCard>
      <Text variant="label" bold style={styles.heading}>
        订单信息
      </Text>
      <InfoRow title="订单编号" value={order.suborderNumber} copies />
      <InfoRow title="下单时间" value={order.createTime} />
      {!!orderIntegration && <InfoRow title="可获得积分" value={`${orderIntegration}积分`} />}
      {!!payTime && (
        <>
          <InfoRow title="支付时间" value={payTime} />
          <InfoRow title="支付方式" value={payMethods[order.payMethod ?? -1] ?? '未确定支付方式'} />
        </>
      )}
      {reached(orderStates.shipped) && !!deliveryTime && (
        <>
          <InfoRow title="发货时间" value={deliveryTime} />
          <InfoRow title="快递单号" value={order.expressOrderNum} copies />
          <InfoRow title="快递公司" value={order.expressName} />
        </>
      )}
      {reached(orderStates.received) && !!receivingTime && (
        <InfoRow title="收货时间" value={receivingTime} />
      )}
      <ContactRow
        onChat={() => openChat(nav, order)}
        onCall={
          orderStatus === orderStates.unpaid ? undefined : () => callPhone(order.enterprisePhone)
        }
      />
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  heading: { paddingTop: scaleSize(14), paddingBottom: scaleSize(8) },
});
