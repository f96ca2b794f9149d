import { StyleSheet, View } from 'react-native';

import { deliveryRoles, type UserRole } from '@/api/delivery/delivery';
import { ErrandOrderStatus, type ErrandEnds } from '@/api/delivery/errands';
import type { FreightRoute } from '@/api/delivery/freightOrders';
import { scaleSize } from '@/core/look/ScreenScale';
import { OrderBox } from '../OrderBox';
import { StopLine } from '../StopLine';

type ErrandRoute = ErrandEnds & {
  orderStatus: number;
  startDistance?: string;
  endDistance?: string;
};

/** An errand's details name its ends otherwise while it waits for a rider. */
export const errandEnds = (errand: ErrandRoute) =>
  Number(errand.orderStatus) === ErrandOrderStatus.open
    ? { start: errand.startAddressSimpleInfo, end: errand.endAddressSimpleInfo }
    : { start: errand.startOrderAddressDetail, end: errand.endOrderAddressDetail };

type Props = ({ source?: 'f'; data: FreightRoute } | { source: 'e'; data: ErrandRoute }) & {
  /** The provider's has the distances. */
  userRole: UserRole;
  /** Only the two lines, for inside another box. */
  flat?: boolean;
};

function stopsOf({ source, data }: Props) {
  if (source === 'e') {
    return { ...errandEnds(data), distances: [data.startDistance, data.endDistance] };
  }
  const distances = [data.currentDistanceDisplay, data.totalDistanceDisplay];
  return { start: data.startAddress, end: data.endAddress, distances };
}

export function OrderAddressCard(props: Props) {
  const { source = 'f', userRole, flat } = props;
  const { start, end, distances } = stopsOf(props);
  const [toStart, toEnd] = userRole === deliveryRoles.provider ? distances : [];
  const lines = (
    <View style={styles.lines}>
      <StopLine business={source} at="start" whole distance={toStart}>
        {start?.detailAddress}
      </StopLine>
      <StopLine business={source} at="end" whole distance={toEnd}>
        {end?.detailAddress}
      </StopLine>
    </View>
  );
  return flat ? (
    lines
  ) : (
    <OrderBox title={userRole === deliveryRoles.provider ? '配送信息' : '地址信息'}>
      {lines}
    </OrderBox>
  );
}

const styles = StyleSheet.create({ lines: { gap: scaleSize(10), paddingVertical: scaleSize(12) } });
