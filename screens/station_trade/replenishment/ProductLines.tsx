import { StyleSheet, View } from 'react-native';

import type { ReplenishedLine, ReplenishedProduct } from '@/api/station/purchases';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Stepper } from '@/widgets/product/Stepper';
import { Tick } from '@/widgets/product/ticking/Tick';
import { allTicked, type Ticks } from '@/widgets/product/ticking/ticks';
import { comparisonOf, idsOf, linesOf } from './selection';

type Props = {
  product: ReplenishedProduct;
  ticks: Ticks;
  toggle: (ids: string[]) => void;
  step: (line: ReplenishedLine, by: 1 | -1) => void;
  addMore: () => void;
};

/** A product of the earlier order, with a line for each of its specifications. */
export function ProductLines({ product, ticks, toggle, step, addMore }: Props) {
  const tick = (name: string, ids: string[]) => (
    <Tick name={name} on={allTicked(ticks, ids)} press={() => toggle(ids)} />
  );
  return (
    <View style={styles.product}>
      <View style={styles.row}>
        {tick(product.productTittle, idsOf(product))}
        <Picture uri={product.productMainPicture} style={styles.picture} />
        <Text variant="body" bold numberOfLines={2} style={styles.title}>
          {product.productTittle}
        </Text>
      </View>
      {linesOf(product).map((line) => (
        <View key={line.productStockId} testID={`line ${line.productStockId}`} style={styles.row}>
          {tick(line.productAttribute, [line.productStockId])}
          <View style={styles.line}>
            <View style={styles.texts}>
              <Text variant="small">{line.productAttribute}</Text>
              <View style={styles.prices}>
                <Text variant="body" bold>
                  ￥{line.itemPriceStr}
                </Text>
                <Text variant="tiny" color="price">
                  {comparisonOf(line)}
                </Text>
              </View>
            </View>
            <Stepper
              count={line.buyAmount}
              least={0}
              most={line.productStockNumber}
              onStep={(by) => step(line, by)}
            />
          </View>
        </View>
      ))}
      <DebouncedTouchable Click={addMore} hitSlop={8} style={styles.more}>
        <Text variant="small" color="price">
          添加更多规格
        </Text>
      </DebouncedTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  product: { gap: scaleSize(8), paddingBottom: scaleSize(14) },
  row: { flexDirection: 'row' },
  picture: {
    width: scaleSize(80),
    height: scaleSize(80),
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  title: { flex: 1, alignSelf: 'flex-start', marginLeft: space.gap },
  line: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(8),
    paddingLeft: space.gap,
    borderRadius: 6,
    backgroundColor: '#fafafa',
  },
  texts: { flex: 1, gap: 3 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  more: { alignSelf: 'flex-end', paddingTop: 2 },
});
