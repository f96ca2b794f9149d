/*
 * Draws a received parcel as one pressable row, with the waybill number above and the logo, state,
 * company and storage time below.
 */
import { StyleSheet, View } from 'react-native';

import { ExpressOrderStatus, type ExpressOrderRow } from '@/api/station/parcels';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { card, customerRed } from './look';
import { statusOf } from './orderRules';

type Props = { row: ExpressOrderRow; onSelect: () => void };

export function ReceivedParcelRow({ row, onSelect }: Props) {
  // There are just two looks: a status other than onShelf reads 已签收. A shelved parcel without a
  // code shows the label 取件码： with nothing after it.
  const waiting = statusOf(row) === ExpressOrderStatus.onShelf;
  // The frame keeps its size without a logo, so the lines beside it start at the same place. The
  // double negation matters, because React Native doesn't accept a bare empty string inside a
  // View.
  return (
    <DebouncedTouchable accessibilityRole="link" style={styles.card} Click={onSelect}>
      <View style={styles.top}>
        <Text variant="small" numberOfLines={1}>
          快递单号：{row.expressNumber}
        </Text>
      </View>
      <View style={styles.body}>
        <View style={styles.frame}>
          {!!row.expressIconUrl && <Picture uri={row.expressIconUrl} style={styles.logo} />}
        </View>
        <View style={styles.lines}>
          <Text variant="large" bold color={waiting ? customerRed : 'text'}>
            {waiting ? `取件码：${row.markingCode ?? ''}` : '已签收'}
          </Text>
          <Text variant="small">快递公司：{row.expressName}</Text>
          <Text variant="small">存放时间：{row.storeTime}</Text>
        </View>
      </View>
    </DebouncedTouchable>
  );
}

/**
 * Used for the frame and the picture alike, so that the logo fills the frame and is clipped by its
 * round corners.
 */
const logo = { width: scaleSize(68), height: scaleSize(68) };

const styles = StyleSheet.create({
  card: { ...card, paddingHorizontal: space.edge },
  top: {
    justifyContent: 'center',
    height: scaleSize(36),
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  body: { flexDirection: 'row', gap: space.edge, paddingVertical: space.edge },
  frame: { ...logo, borderRadius: 6, overflow: 'hidden', backgroundColor: colors.page },
  logo,
  lines: { flex: 1, justifyContent: 'space-between' },
});
