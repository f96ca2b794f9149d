/*
 * Draws one product as a card with picture, title, barcode, specification and stock, plus a band
 * telling whether it was counted. It keeps no state: the caller decides about the band, the tick
 * and the press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StockedGoods } from '@/api/station/stocktaking';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { BandedPicture } from '@/widgets/product/BandedPicture';

/**
 * Without onPress the goods part is disabled, which is how a list shows rows that are only to be
 * looked at. The tick stands outside that touchable, so pressing it doesn't also press the row.
 */
type Props = { goods: StockedGoods; counted: boolean; tick?: ReactNode; onPress?: () => void };

export function StockRow({ goods, counted, tick, onPress }: Props) {
  return (
    <View style={styles.card}>
      {tick}
      <DebouncedTouchable
        Click={onPress}
        disabled={!onPress}
        style={[styles.goods, !!tick && styles.besideTick]}
      >
        <BandedPicture
          uri={goods.productPictureUrl}
          size={scaleSize(80)}
          band={counted ? '已盘库' : '未盘库'}
        />
        <View style={styles.texts}>
          <Text variant="body" bold numberOfLines={2}>
            {goods.productTitle}
          </Text>
          <View style={styles.facts}>
            <Text variant="small" color="faint" numberOfLines={1}>
              {goods.productBarCode}
            </Text>
            <View style={styles.line}>
              <Text variant="small" numberOfLines={1} style={styles.sku}>
                规格：{goods.productSku}
              </Text>
              <Text variant="small">库存：{goods.productStockNumber}</Text>
            </View>
          </View>
        </View>
      </DebouncedTouchable>
    </View>
  );
}

/**
 * besideTick takes away the left padding that goods sets, leaving the gap there to the tick. The
 * specification has flex 1 and one line, so a long one is cut short and the stock figure keeps its
 * room.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: 8, backgroundColor: colors.surface },
  goods: { flex: 1, flexDirection: 'row', gap: space.gap, padding: space.edge },
  besideTick: { paddingLeft: 0 },
  texts: { flex: 1, justifyContent: 'space-between' },
  facts: { gap: 3 },
  line: { flexDirection: 'row', gap: space.gap },
  sku: { flex: 1 },
});
