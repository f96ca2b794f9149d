import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { deliveryRoles, type Coordinates } from '@/api/delivery/delivery';
import { ErrandOrderStatus as is, type ErrandDetails } from '@/api/delivery/errands';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, tint } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { ErrandGoods } from '@/widgets/freight/details/ErrandGoods';
import { Facts } from '@/widgets/freight/details/LabelValueRow';
import { errandEnds, OrderAddressCard } from '@/widgets/freight/details/OrderAddressCard';
import { BoxTitle, OrderBox } from '@/widgets/freight/OrderBox';
import { businesses } from '@/widgets/freight/orderModel';
import { readCoordinates } from '@/widgets/freight/trip/whereabouts';
import { useCancelOrder } from '@/widgets/freight/useCancelOrder';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { MapPin } from '@/widgets/map/MapPin';
import { MapView } from '@/widgets/map/MapView';
import { takeStep, type StepName } from '../providerSteps';
import { sides } from '../sides';
import { useOwnPosition } from '../useOwnPosition';
import { useStepPause } from '../useStepPause';
import { errandRows, riderSteps } from './errandRules';

const { color } = businesses.e;

/** A rider's errand, from the grab to the delivery. */
export default function ErrandOrderDetails({ params, back }: ScreenProps<'ErrandOrderDetails'>) {
  const { orderNum } = params;
  const loaded = useLoaded(async () =>
    HttpClient.get('order/detail/riderErrandOrderDetail', {
      ...(await readCoordinates()),
      orderNum,
    }),
  );
  const { data: errand, reload } = loaded;
  const status = Number(errand?.orderStatus);
  const running = status <= is.underWay;
  const { here, driveTo } = useOwnPosition({
    first: params.location,
    interval: sides.e_d.interval,
    tracks: running,
    onMoved: () => status >= is.taken && void reload(),
  });
  const { askToCancel, cancelDialog } = useCancelOrder('e_d', { toast: true, onCancelled: back });
  useHeaderActions({ switch: () => askToCancel(orderNum) });

  const [stepped, pause] = useStepPause();
  const [isOwn, setOwn] = useState(Number(params.orderStatus) !== is.open);
  const [advance, busy] = useSubmit(async (step: StepName) => {
    const taken = await takeStep(step, orderNum);
    if (taken && step === 'deliver') return back();
    if (taken) pause(orderNum);
    if (step === 'grabErrand') setOwn(taken);
    await reload();
  });

  // Another rider's errand comes without its code, and one's own may, too.
  const next = status === is.open || isOwn || errand?.pickupCode ? riderSteps[status] : undefined;
  const foot = next && (
    <FootButton
      color={accents.errand.main}
      busy={busy}
      disabled={!!stepped}
      onPress={() => advance(next.step)}
    >
      {next.label}
    </FootButton>
  );
  const goal = errand && errandEnds(errand)[status === is.underWay ? 'end' : 'start'];
  const navigate = running && goal && (
    <DebouncedTouchable hitSlop={8} style={styles.navigate} Click={() => driveTo(goal)}>
      <IconFont name="daohang" size={scaleSize(11)} color={color} />
      <Text variant="small" color={color}>
        导航
      </Text>
    </DebouncedTouchable>
  );

  return (
    <Screen loaded={loaded} scroll foot={foot} style={styles.page}>
      {errand && (
        <>
          <ErrandMap errand={errand} here={here} />
          <BoxTitle right={navigate}>配送信息</BoxTitle>
          <OrderBox>
            <OrderAddressCard source="e" data={errand} userRole={deliveryRoles.provider} flat />
          </OrderBox>
          <OrderBox title="物品信息">
            <ErrandGoods errand={errand} />
          </OrderBox>
          <OrderBox title="订单信息">
            <Facts rows={errandRows(errand)} />
          </OrderBox>
          {cancelDialog}
        </>
      )}
    </Screen>
  );
}

function ErrandMap({ errand, here }: { errand: ErrandDetails; here?: Coordinates }) {
  const status = Number(errand.orderStatus);
  const { start, end } = errandEnds(errand);
  const carrying = status === is.underWay;
  const running = status <= is.underWay;
  const center = (running && here) || (carrying ? end : start);
  return (
    <View style={styles.map}>
      {center && (
        <MapView center={center} zoom={14}>
          {start && !carrying && <MapPin position={start} picture="icon_fa" />}
          {end && status >= is.underWay && <MapPin position={end} picture="icon_shou" />}
          {here && running && (
            <MapPin
              position={here}
              picture="icon_che"
              color={color}
              label={`距离我${carrying ? errand.endDistance : errand.startDistance}`}
            />
          )}
        </MapView>
      )}
      <View style={styles.terms}>
        <Text variant="body" color="white">
          本单收入:{errand.orderTotalPriceDisplay}
        </Text>
        {running && (
          <Text variant="body" color="white">
            预计{errand.expectTime}前送达
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 16 },
  map: { height: (SCREEN_WIDTH * 200) / 375 },
  terms: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: space.edge,
    paddingVertical: 7,
    backgroundColor: colors.backdrop,
    pointerEvents: 'none',
  },
  navigate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: tint(color),
  },
});
