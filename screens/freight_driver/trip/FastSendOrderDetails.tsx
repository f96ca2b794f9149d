/*
 * Shows one freight order in full, with content and foot that depend on whether a driver or the
 * owner is looking. The page loads the order with the viewer's whereabouts and role, then passes
 * it down to the cards, which keep no copy of it. Cards that change the order get `reload`, so the
 * page's single loaded state stays the source for all of them. The top part differs by role, while
 * goods, order facts and remarks are shared.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { deliveryRoles, type UserRole } from '@/api/delivery/delivery';
import { FastSendOrderStatus as is, type FreightDetails } from '@/api/delivery/freightOrders';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { callPhone } from '@/platform/callPhone';
import { BoxPictures } from '@/widgets/freight/details/BoxPictures';
import { OrderLabels } from '@/widgets/freight/details/CargoOwnerCard';
import { DriverCard } from '@/widgets/freight/details/DriverCard';
import { Facts } from '@/widgets/freight/details/LabelValueRow';
import { OrderAddressCard } from '@/widgets/freight/details/OrderAddressCard';
import { Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import { CancelledRow, OrderContactBar } from '@/widgets/freight/trip/OrderContactBar';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';
import { DriverBar } from './DriverBar';
import { OwnerSide } from './OwnerSide';
import { orderRows, receiptLabel, weightText } from './tripRules';

/** Everything about a freight order, for its driver or its owner. */
export default function FastSendOrderDetails({
  params,
  back,
}: ScreenProps<'FastSendOrderDetails'>) {
  const { open } = useNav();
  const { orderNum, userRole } = params;
  // The whereabouts are read inside the loader, so each reload reads them anew. Number and role
  // are spread last and would win over fields of the same name.
  const loaded = useLoaded(async () =>
    HttpClient.get('order/detail/deliveryOrderDetailInfo', {
      ...(await readWhereabouts()),
      orderNum,
      userRole,
    }),
  );
  const { data: order, reload } = loaded;
  const user = useUserInfo();
  const userId = String(user.userId ?? '');
  useLeave(params.refresh);

  // NaN until the order has loaded, which makes each status comparison below false.
  const status = Number(order?.orderStatus);
  // Both ids are compared as strings. An order without a driver gives "undefined" and a missing
  // user id gives an empty string, so these two cases do not match each other and `holds` stays
  // false.
  const holds = String(order?.deliveryOrderDriverDto?.driverId) === userId;
  // The order number is all the checkout gets about the order, together with the source it is
  // opened from.
  const pay = () => open('CheckstandPage', { orderNum, source: 'orderList' });
  // A provider gets the driver's bar once the order is there, with sliders only if he holds it. A
  // customer gets the pay button, and only while the order is unpaid.
  const foot =
    userRole === deliveryRoles.provider
      ? order && <DriverBar order={order} maySlide={holds} reload={reload} close={back} />
      : status === is.unpaid && (
          <FootButton color={accents.freight.main} onPress={pay}>
            去支付
          </FootButton>
        );

  // A customer sees the receiver's card at any status, a provider only from `taken` on. This
  // depends on later statuses having higher numbers. The double negation on the remark keeps an
  // empty string from being rendered outside a Text, which React Native does not allow.
  return (
    <Screen loaded={loaded} scroll onRefresh={reload} foot={foot} style={styles.page}>
      {order && (
        <>
          {userRole === deliveryRoles.provider ? (
            <DriversTop order={order} holds={holds} reload={reload} />
          ) : (
            <OwnersTop order={order} reload={reload} />
          )}
          {(userRole === deliveryRoles.customer || status >= is.taken) && (
            <ReceiverContactCard order={order} />
          )}
          <Goods order={order} />
          <OrderFacts order={order} userRole={userRole} />
          {!!order.orderRemark && (
            <OrderBox title="备注信息" style={styles.padded}>
              <Text variant="body">{order.orderRemark}</Text>
            </OrderBox>
          )}
        </>
      )}
    </Screen>
  );
}

type OfOrder = { order: FreightDetails };
/**
 * `reload` is typed without a result, so the parts that receive it cannot wait for the new data.
 */
type TopProps = OfOrder & { reload: () => void };

/**
 * `holds` goes down to OwnerSide, as this part can also show an order that the driver does not
 * hold.
 */
const DriversTop = ({ order, holds, reload }: TopProps & { holds: boolean }) => (
  <>
    <OrderBox>
      <OwnerSide order={order} holds={holds} reload={reload} />
    </OrderBox>
    <OrderAddressCard data={order} userRole={deliveryRoles.provider} />
  </>
);

/**
 * Once a driver has the order, his card and the contact bar frame the address inside one box.
 * Before that the box holds the address alone and needs a title.
 */
function OwnersTop({ order, reload }: TopProps) {
  const status = Number(order.orderStatus);
  // Both conditions count: the status must have reached `taken`, and the driver's data must have
  // come with the order.
  const held = status >= is.taken && !!order.deliveryOrderDriverDto;
  // A missing label list is treated like an empty one, and both show 无.
  const labels = order.orderLabelList ?? [];
  return (
    <>
      <OrderBox title={held ? undefined : '地址信息'}>
        {held && <DriverCard data={order} />}
        {held && <Hairline />}
        <OrderAddressCard data={order} userRole={deliveryRoles.customer} flat />
        {held && <OrderContactBar data={order} source="f_c" refresh={reload} />}
        {status === is.cancelled && <CancelledRow />}
      </OrderBox>
      <OrderBox title="其他服务" style={styles.padded}>
        {labels.length ? (
          <OrderLabels labels={labels} />
        ) : (
          <Text variant="body" color="faint">
            无
          </Text>
        )}
      </OrderBox>
    </>
  );
}

function ReceiverContactCard({ order: { receiverName, receiverPhoneNumber } }: OfOrder) {
  // Another driver's order comes without them.
  if (!receiverName && !receiverPhoneNumber) return null;
  // Built beforehand as an element, since a row's value may be an element as well as text.
  // Pressing the number starts the call.
  const phone = (
    <Text variant="body" color="link" role="button" onPress={() => callPhone(receiverPhoneNumber)}>
      {receiverPhoneNumber}
    </Text>
  );
  return (
    <OrderBox title="收货人">
      <Facts
        rows={[
          ['收货人姓名', receiverName],
          ['联系方式', phone],
        ]}
      />
    </OrderBox>
  );
}

/**
 * The product list is optional and brings its own divider, so an order without products starts
 * directly with the goods' measures. A product with a number of 3 reads X3, and sides of 2, 1.5
 * and 1 read 2*1.5*1m.
 */
function Goods({ order }: OfOrder) {
  const goods = order.deliveryOrderGoodsInfoDto;
  // A missing list becomes an empty one, so the length can be tested below without a further
  // check.
  const products = order.deliveryOrderProductInfoDtoList ?? [];
  return (
    <OrderBox title="商品信息">
      {products.length > 0 && (
        <>
          <Facts
            rows={products.map(({ productName, productNum }) => [productName, `X${productNum}`])}
          />
          <Hairline />
        </>
      )}
      <Facts
        rows={[
          ['物品类型', goods.itemTypeName],
          ['体积', `${goods.goodsLength}*${goods.goodsWidth}*${goods.goodsHeight}m`],
          ['预估重量', weightText(goods.predictWeightMin, goods.predictWeightMax)],
        ]}
      />
      <BoxPictures pictures={goods.goodsPictureUrlList} />
    </OrderBox>
  );
}

/**
 * Takes its rows from orderRows, which gets the role as well as the order, and swaps the value of
 * the receipt row for a link. The row is recognised by its label, so orderRows must use the shared
 * `receiptLabel` constant for it.
 */
function OrderFacts({ order, userRole }: OfOrder & { userRole: UserRole }) {
  // The viewer is mounted only while this is true, so closing it removes it and the next press
  // starts a new one.
  const [viewing, setViewing] = useState(false);
  // The text that orderRows gave for the row is kept as the link's caption. The hit area reaches
  // 10 beyond the small line on each side.
  const receipts = (text: string) => (
    <Pressable role="button" hitSlop={10} style={styles.receipts} onPress={() => setViewing(true)}>
      <Text variant="body" color="link">
        {text}
      </Text>
      <IconFont name="right_icon" size={scaleSize(9)} color={colors.textFaint} />
    </Pressable>
  );
  return (
    <OrderBox title="订单信息">
      <Facts
        rows={orderRows(order, userRole).map(([label, value]) => [
          label,
          label === receiptLabel ? receipts(String(value)) : value,
        ])}
      />
      {viewing && (
        <PictureViewer pictures={order.receiptPictureList ?? []} close={() => setViewing(false)} />
      )}
    </OrderBox>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 16 },
  padded: { paddingVertical: space.edge },
  receipts: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
