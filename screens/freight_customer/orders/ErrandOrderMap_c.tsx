import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { deliveryRoles } from '@/api/delivery/delivery';
import type { ErrandOnMap } from '@/api/delivery/deliveryTracking';
import { ErrandOrderStatus as is } from '@/api/delivery/errands';
import { usePoll } from '@/core/hooks/usePoll';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useOnTop } from '@/core/navigation/useOnTop';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { DriverCard } from '@/widgets/freight/details/DriverCard';
import { OrderAddressCard } from '@/widgets/freight/details/OrderAddressCard';
import { ItemTypeTag } from '@/widgets/freight/FastSendOrderCard';
import { Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import { errandStatusText, isFinal } from '@/widgets/freight/orderModel';
import { MapCard } from '@/widgets/freight/trip/MapCard';
import { OrderContactBar } from '@/widgets/freight/trip/OrderContactBar';
import { readCoordinates } from '@/widgets/freight/trip/whereabouts';
import { useCancelOrder } from '@/widgets/freight/useCancelOrder';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { MapPin } from '@/widgets/map/MapPin';
import { MapView } from '@/widgets/map/MapView';
import { openCheckstand } from '../openers';
import { bestRating, RatingForm } from '../receipt/RatingForm';
import { Deadline, PayBy } from './Deadline';
import { centerOf, errandPins } from './mapRules';
import { useBuyAgain } from './useBuyAgain';

const color = accents.errand.main;

const buttons = [
  { label: '取消订单', action: 'cancel', look: 'plain', at: [is.unpaid, is.open] },
  { label: '去支付', action: 'pay', look: 'filled', at: [is.unpaid] },
  { label: '订单评价', action: 'rate', look: 'plain', at: [is.delivered] },
  {
    label: '再来一单',
    action: 'again',
    look: 'filled',
    at: [is.delivered, is.rated, is.cancelled],
  },
] as const;

export default function ErrandOrderMap_c({ params }: ScreenProps<'ErrandOrderMap_c'>) {
  const nav = useNav();
  const { orderNum } = params;
  const loaded = useLoaded(async () =>
    HttpClient.get('order/detail/userErrandOrderMapInfo', {
      ...(await readCoordinates()),
      orderNum,
    }),
  );
  const { reload } = loaded;
  const status = loaded.data?.orderStatus;
  const inFront = useOnTop();
  const [rating, setRating] = useState(false);
  const { askToCancel, cancelDialog } = useCancelOrder('e_c', { onCancelled: reload });
  const buyAgain = useBuyAgain();
  usePoll(reload, 60_000, inFront && status === is.open);
  useReturned(reload);

  const actions = {
    cancel: () => askToCancel(orderNum),
    pay: () => openCheckstand(nav, orderNum),
    rate: () => setRating(true),
    again: () => buyAgain({ orderNum }),
  };
  const offered = buttons.filter(({ at }) => at.some((each) => each === status));

  return (
    <Screen loaded={loaded}>
      {(order) => (
        <>
          <MapView center={centerOf(errandPins(order))} zoom={15}>
            {errandPins(order).map((pin) => (
              <MapPin key={pin.picture} {...pin} dark />
            ))}
          </MapView>
          {rating && status === is.delivered ? (
            <RatingPanel orderNum={orderNum} onRated={reload} />
          ) : (
            <MapCard onPress={() => nav.open('ErrandOrderDetails_c', { orderNum })}>
              <View style={styles.head}>
                <ItemTypeTag>{order.itemTypeName}</ItemTypeTag>
                <Text variant="small" color="faint" style={styles.rest}>
                  {order.orderTime}
                </Text>
                <Text variant="body" color="faint" bold>
                  {errandStatusText(order.orderStatus)}
                </Text>
                <IconFont name="right_icon" size={scaleSize(8)} color={colors.textFaint} />
              </View>
              <Hairline />
              <Progress order={order} refresh={reload} />
              {offered.length > 0 && (
                <View style={styles.buttons}>
                  {offered.map(({ label, action, look }) => (
                    <PillButton
                      key={label}
                      look={look}
                      color={color}
                      style={styles.button}
                      onPress={actions[action]}
                    >
                      {label}
                    </PillButton>
                  ))}
                </View>
              )}
            </MapCard>
          )}
          {cancelDialog}
        </>
      )}
    </Screen>
  );
}

function Progress({ order, refresh }: { order: ErrandOnMap; refresh: () => void }) {
  const { orderStatus: status, cancelDelayTime: date } = order;
  if (status === is.unpaid) {
    return (
      <Headline title={`${order.orderTotalPriceDisplay} 元`}>
        <PayBy date={date} color={color} />
      </Headline>
    );
  }
  if (status === is.open) {
    return (
      <Headline title=" 接单中...">
        <Deadline date={date} color={color} after="后未被接单，订单将自动取消，" />
        <Text variant="small">请耐心等待</Text>
      </Headline>
    );
  }
  if (isFinal('e', status)) {
    return (
      <Headline title={status === is.cancelled ? '订单已取消' : '订单已完成'}>
        <Text variant="small">感谢使用Tavi跑腿</Text>
      </Headline>
    );
  }
  return (
    <>
      <DriverCard data={order} />
      <Hairline />
      <OrderAddressCard flat source="e" data={order} userRole={deliveryRoles.customer} />
      <OrderContactBar data={order} source="e_c" refresh={refresh} />
    </>
  );
}

const Headline = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.headline}>
    <Text variant="header" bold style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

function RatingPanel({ orderNum, onRated }: { orderNum: string; onRated: () => Promise<void> }) {
  const [rating, setRating] = useState(bestRating);
  const [send] = useSubmit(async () => {
    const reply = await HttpClient.post('order/status/errandOrderSubmitEvaluation', {
      orderNum,
      ...rating,
    });
    if (reply.state === 200) await onRated();
  });
  return (
    <OrderBox style={styles.panel}>
      <RatingForm rating={rating} onChange={setRating} />
      <View style={styles.buttons}>
        <PillButton look="filled" color={color} style={styles.button} onPress={send}>
          确定
        </PillButton>
      </View>
    </OrderBox>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: scaleSize(42) },
  rest: { flex: 1 },
  headline: { alignItems: 'center', gap: 4, paddingVertical: scaleSize(16) },
  title: { marginBottom: 4, fontSize: setSpText(22) },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scaleSize(20),
    paddingBottom: scaleSize(16),
  },
  button: { width: scaleSize(100), height: scaleSize(32), borderRadius: 8 },
  panel: { position: 'absolute', left: 0, right: 0, bottom: space.edge },
});
