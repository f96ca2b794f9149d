import { useEffect } from 'react';

import { deliveryRoles, type OrderAddress } from '@/api/delivery/delivery';
import { FastSendOrderStatus as is, type FreightOnMap } from '@/api/delivery/freightOrders';
import { useNewest } from '@/core/hooks/useNewest';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { isArbitrated } from '@/widgets/freight/orderModel';
import { MapBanner } from '@/widgets/freight/trip/MapBanner';
import { MapCard } from '@/widgets/freight/trip/MapCard';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { MapPin } from '@/widgets/map/MapPin';
import { MapView } from '@/widgets/map/MapView';
import { sides } from '../sides';
import { useOwnPosition } from '../useOwnPosition';
import { DriverBar } from './DriverBar';
import { OwnerSide } from './OwnerSide';
import { mapAt } from './tripRules';

/** The driver's way through one order. */
export default function FastSendOrderMap_d({
  params,
  back,
  setParams,
}: ScreenProps<'FastSendOrderMap_d'>) {
  const { open, push } = useNav();
  const { orderNum } = params;
  const loaded = useLoaded(async () =>
    HttpClient.get('order/detail/deliveryOrderDetailSimpleInfo', {
      ...(await readWhereabouts()),
      orderNum,
      userRole: deliveryRoles.provider,
    }),
  );
  const { data: order, reload } = loaded;
  useReturned(loaded.reread);
  const user = useUserInfo();
  // Another driver may have grabbed it while it still stood in the hall.
  const holder = order?.deliveryOrderDriverDto?.driverId;
  const holds = holder === undefined || String(holder) === String(user.userId);
  const status = Number(order?.orderStatus ?? 0);
  const shown = mapAt(status);
  const { here, driveTo } = useOwnPosition({
    first: params.location,
    interval: sides.f_d.interval,
    tracks: !!order && shown.tracks,
    onMoved: () => shown.reports && void reload(),
  });

  const retitle = useNewest((orderStatus: number) => setParams({ orderStatus }));
  useEffect(() => {
    if (status) retitle(status);
  }, [retitle, status]);

  function openCard() {
    if (status === is.arrived) open('OrderCloseAccountPage', { orderNum, refresh: back });
    else
      push('FastSendOrderDetails', { orderNum, userRole: deliveryRoles.provider, refresh: back });
  }

  return (
    <Screen
      loaded={loaded}
      foot={order && <DriverBar order={order} maySlide={holds} reload={reload} close={back} />}
    >
      {order && (
        <>
          <MapView center={(shown.driver && here) || order.startAddress} zoom={13.2}>
            {shown.driver && here && <MapPin position={here} picture="icon_si" />}
            {shown.start && (
              <MapPin
                position={order.startAddress}
                picture="icon_start"
                label={shown.startLabel && order.bookTime}
              />
            )}
            {shown.end && <MapPin position={order.endAddress} picture="icon_zhong" />}
          </MapView>
          {holds && <Banner order={order} driveTo={driveTo} />}
          <MapCard onPress={openCard}>
            <OwnerSide order={order} holds={holds} reload={reload} />
          </MapCard>
        </>
      )}
    </Screen>
  );
}

const arbitrationTexts = ['该订单已完成，用户申请仲裁', '该订单已发起仲裁，等待客服协调问题…'];

const Red = ({ children }: { children: string }) => <Text color={colors.coral}>{children}</Text>;

function Banner({
  order,
  driveTo,
}: {
  order: FreightOnMap;
  driveTo: (place: OrderAddress) => void;
}) {
  const { open } = useNav();
  const { orderNum, currentDistanceDisplay: toStart, totalDistanceDisplay: whole } = order;
  const status = Number(order.orderStatus);
  if (isArbitrated(status)) {
    const onPress = () =>
      open('ArbitrationDetailsPage', { orderNum, userRole: deliveryRoles.provider });
    return (
      <MapBanner action={{ label: '查看', onPress }}>
        {arbitrationTexts[Number(order.arbitrationStep)] ?? '该订单仲裁已完成'}
      </MapBanner>
    );
  }
  if (status > is.arrived) return null;
  if (status < is.taken) {
    return (
      <MapBanner>
        距离您位置<Red>{toStart}</Red>，总共<Red>{whole}</Red>
      </MapBanner>
    );
  }
  const [goal, way] =
    status === is.taken ? [order.startAddress, toStart] : [order.endAddress, whole];
  return (
    <MapBanner
      tail={
        <>
          ，全程<Red>{way}</Red>
        </>
      }
      action={{ label: '导航', icon: 'daohang', onPress: () => driveTo(goal) }}
    >
      去<Red>{goal.detailAddress}</Red>
    </MapBanner>
  );
}
