import { useEffect } from 'react';

import { ExpressOrderStatus, parcelRoles, type ExpressOrderDetail } from '@/api/station/parcels';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { colors } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { MapAppLinking } from '@/widgets/map/MapAppLinking';
import { locateOnMap } from '@/widgets/map/positionFeed';
import { customerRed, stationBlue } from '../orders/look';
import { statusOf, type CardButton } from '../orders/orderRules';
import { useStationActions } from '../orders/useStationActions';
import { CustomerView } from './CustomerView';
import { showsCode } from './detailLines';
import { StationView } from './StationView';

const stationButtons: Record<number, { label: string; action: CardButton }> = {
  [ExpressOrderStatus.onShelf]: { label: '取件', action: '取件' },
  [ExpressOrderStatus.unconfirmed]: { label: '确认代发', action: '确认' },
  [ExpressOrderStatus.awaitingCourier]: { label: '揽件', action: '揽件' },
};

/** One parcel, for its customer or for its station. */
export default function ExpressDetails2({ params, setParams }: ScreenProps<'ExpressDetails2'>) {
  const { push } = useNav();
  const { orderNum, userRole } = params;
  const sent = params.index === 1;
  const atStation = userRole === parcelRoles.station;
  const loaded = useLoaded(() =>
    HttpClient.get(
      sent
        ? 'order/detail/substituteExpressOrderDetail'
        : 'order/detail/collectionExpressOrderDetail',
      { orderNum, userRole },
    ),
  );
  const { data, reload } = loaded;
  const status = data && statusOf(data);
  const tellHeader = useNewest(setParams);
  useEffect(() => {
    if (status !== undefined) tellHeader({ orderStatus: status });
  }, [status, tellHeader]);

  const { run, dialogs } = useStationActions(reload);
  const [act, acting] = useSubmit(run);
  useHeaderActions({
    rejection: () => void run('拒收', orderNum),
    recompose: () => data && push('DepositPage', { title: '修改', data }),
  });
  useLeave(params.refresh);

  const button = stationButtons[status ?? 0];
  const foot = atStation
    ? button && (
        <FootButton color={stationBlue} busy={acting} onPress={() => act(button.action, orderNum)}>
          {button.label}
        </FootButton>
      )
    : data && showsCode(data) && <WayToStation order={data} />;
  return (
    <>
      <Screen
        loaded={loaded}
        scroll
        foot={foot}
        background={atStation ? colors.surface : undefined}
      >
        {(order) =>
          atStation ? (
            <StationView order={order} sent={sent} />
          ) : (
            <CustomerView order={order} sent={sent} />
          )
        }
      </Screen>
      {dialogs}
    </>
  );
}

function WayToStation({ order }: { order: ExpressOrderDetail }) {
  const [lead, locating] = useSubmit(async () => {
    const here = await locateOnMap();
    const there = order.serviceStationAddressDto;
    if (here && there) await MapAppLinking.driveTo(here, there);
  });
  return (
    <FootButton color={customerRed} busy={locating} onPress={lead}>
      导航服务站
    </FootButton>
  );
}
