import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { deliveryRoles } from '@/api/delivery/delivery';
import { FastSendOrderStatus as is, type FreightOnMap } from '@/api/delivery/freightOrders';
import { now } from '@/core/clock';
import { parseTime } from '@/core/format/dates';
import { useNewest } from '@/core/hooks/useNewest';
import { usePoll } from '@/core/hooks/usePoll';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space, translucent } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useOnTop } from '@/core/navigation/useOnTop';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { DriverCard } from '@/widgets/freight/details/DriverCard';
import { OrderAddressCard } from '@/widgets/freight/details/OrderAddressCard';
import { Hairline } from '@/widgets/freight/OrderBox';
import { isArbitrated } from '@/widgets/freight/orderModel';
import { MapBanner } from '@/widgets/freight/trip/MapBanner';
import { MapCard } from '@/widgets/freight/trip/MapCard';
import { CancelledRow, OrderContactBar } from '@/widgets/freight/trip/OrderContactBar';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { useCancelOrder } from '@/widgets/freight/useCancelOrder';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { MapPin } from '@/widgets/map/MapPin';
import { MapMarker, MapView } from '@/widgets/map/MapView';
import { openCheckstand } from '../openers';
import { PayBy } from './Deadline';
import { awaitsDriver, centerOf, freightPins, hasOffers, waitingText } from './mapRules';

export default function FastSendOrderMap_c({
  params,
  setParams,
}: ScreenProps<'FastSendOrderMap_c'>) {
  const { open } = useNav();
  const { orderNum } = params;
  const loaded = useLoaded(async () =>
    HttpClient.get('order/detail/deliveryOrderDetailSimpleInfo', {
      ...(await readWhereabouts()),
      orderNum,
    }),
  );
  const { reload } = loaded;
  const status = loaded.data?.orderStatus;
  const inFront = useOnTop();
  const { askToCancel, cancelDialog } = useCancelOrder('f_c', { onCancelled: reload });
  const cancel = () => askToCancel(orderNum);
  const showStatus = useNewest((orderStatus: number) => setParams({ orderStatus }));
  useEffect(() => {
    if (status !== undefined) showStatus(status);
  }, [status, showStatus]);
  usePoll(reload, 1000, inFront && awaitsDriver(status));
  useHeaderActions({ switch: cancel });
  useReturned(reload);

  return (
    <Screen loaded={loaded}>
      {(order) => (
        <>
          <OrderMap order={order} />
          {isArbitrated(order.orderStatus) && (
            <MapBanner
              action={{
                label: '查看',
                onPress: () =>
                  open('ArbitrationDetailsPage', { orderNum, userRole: deliveryRoles.customer }),
              }}
            >
              该订单您申请了仲裁，{status === is.disputed ? '正在仲裁中' : '仲裁已完成'}
            </MapBanner>
          )}
          <StatusCard order={order} refresh={reload} onCancel={cancel} />
          {cancelDialog}
        </>
      )}
    </Screen>
  );
}

function OrderMap({ order }: { order: FreightOnMap }) {
  const waiting = awaitsDriver(order.orderStatus);
  const pins = freightPins(order);
  return (
    <MapView center={centerOf(pins)} zoom={14}>
      {waiting && (
        <MapMarker position={order.startAddress} anchor="center">
          <View style={styles.outerHalo}>
            <View style={styles.innerHalo} />
          </View>
        </MapMarker>
      )}
      {pins.map((pin) => (
        <MapPin
          key={pin.picture}
          {...pin}
          label={waiting ? <SecondsSince time={order.orderCreateTime} /> : pin.label}
        />
      ))}
    </MapView>
  );
}

function SecondsSince({ time }: { time: string }) {
  const [at, setAt] = useState(now);
  usePoll(() => setAt(now()), 1000, useOnTop());
  return `${Math.max(0, Math.floor((at - parseTime(time)) / 1000) || 0)}s`;
}

type CardProps = { order: FreightOnMap; refresh: () => void; onCancel: () => void };

function StatusCard({ order, refresh, onCancel }: CardProps) {
  const nav = useNav();
  const { orderNum, orderStatus: status } = order;
  const driver = status >= is.taken && order.deliveryOrderDriverDto;

  function follow() {
    if (hasOffers(order)) nav.open('BargainListPage', { orderNum });
    else nav.open('FastSendOrderDetails', { orderNum, userRole: deliveryRoles.customer });
  }

  return (
    <MapCard onPress={follow}>
      {status === is.unpaid && (
        <View style={styles.waiting}>
          <PayBy date={order.cancelDelayTime} color={accents.freight.main} />
          <PillButton small onPress={() => openCheckstand(nav, orderNum)}>
            去支付
          </PillButton>
        </View>
      )}
      {status > is.unpaid && status < is.taken && (
        <View style={styles.waiting}>
          <Text variant="title" bold>
            {waitingText(order)}
          </Text>
          <PillButton small onPress={onCancel}>
            取消订单
          </PillButton>
        </View>
      )}
      {driver && <DriverCard data={order} />}
      {(driver || status < is.taken) && <Hairline />}
      <OrderAddressCard flat data={order} userRole={deliveryRoles.customer} />
      {driver && <OrderContactBar data={order} source="f_c" refresh={refresh} />}
      {status === is.cancelled && <CancelledRow />}
    </MapCard>
  );
}

const disc = (size: number, backgroundColor: string) => ({
  width: scaleSize(size),
  height: scaleSize(size),
  borderRadius: scaleSize(size),
  backgroundColor,
});

const styles = StyleSheet.create({
  outerHalo: {
    ...disc(270, translucent(accents.freight.main, 0.08)),
    alignItems: 'center',
    justifyContent: 'center',
  },
  innerHalo: disc(150, translucent(accents.freight.main, 0.16)),
  waiting: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.gap,
    minHeight: scaleSize(50),
  },
});
