/*
 * Draws one supplier's product with its picture, title, price, sales and guarantee tags. A tap on
 * the body opens the product, or shows a toast if it is off the shelf. What a list needs beyond
 * that comes in through `tick` and `button`, and without them those parts are left out. The row
 * keeps no state, so ticking and collecting are up to the page that draws it.
 */
import { StyleSheet, View } from 'react-native';

import type { SupplyProductRecord } from '@/api/station/buyerCenter';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Tick } from '@/widgets/product/ticking/Tick';
import { openSupply, SupplyPrice } from '../supplies';

type Props = {
  /**
   * Its guarantees may be missing, and at most four are shown: out of six, the first four.
   */
  item: SupplyProductRecord;
  /** While the list is being edited. */
  tick?: { on: boolean; press: () => void };
  /**
   * Label and action are the page's choice, yet the look follows `item.isCollect`: plain at 0,
   * outlined for any other value, a missing one included.
   */
  button?: { label: string; press: () => void };
  /**
   * Goes on the outer view, so it covers the tick as well as the product.
   */
  testID?: string;
};

/** A supplier's product among the collected, the cheaper or the browsed ones. */
export function SupplyProductRow({ item, tick, button, testID }: Props) {
  const nav = useNav();
  // Just 0 counts as withdrawn; a record without the field opens as usual. A withdrawn product
  // stays in the list, with a strip over the foot of its picture.
  const withdrawn = item.isOnShelf === 0;
  return (
    <View testID={testID} style={styles.row}>
      {tick && <Tick name={`选择 ${item.productTitle}`} {...tick} />}
      <DebouncedTouchable
        accessibilityRole="link"
        style={[styles.body, tick && styles.besideTick]}
        Click={() =>
          withdrawn ? ToastComponent.show('商品已下架') : openSupply(nav, item.productId)
        }
      >
        <View style={styles.frame}>
          <Picture uri={item.productMainPicture} style={styles.picture} />
          {withdrawn && (
            <Text variant="note" color="white" center style={styles.withdrawn}>
              已失效
            </Text>
          )}
        </View>
        <View style={styles.texts}>
          <Text variant="body" numberOfLines={2}>
            {item.productTitle}
          </Text>
          <View style={styles.figures}>
            <SupplyPrice price={item.productPrice} />
            <Text variant="tiny" numberOfLines={1} style={styles.shrinks}>
              销售额:{item.salesMoney}
            </Text>
          </View>
          <View style={styles.tags}>
            {item.serviceGuaranteeDetailSimpleDtoList?.slice(0, 4).map((tag) => (
              <Text key={tag.serviceGuaranteeName} variant="tiny" color="price" style={styles.tag}>
                {tag.serviceGuaranteeName}
              </Text>
            ))}
          </View>
          <View style={styles.foot}>
            <Text variant="tiny" numberOfLines={1} style={styles.shrinks}>
              {item.shopProvinceName} | 回头率：{item.productReturnRate}
            </Text>
            {button && (
              <PillButton
                small
                look={item.isCollect === 0 ? 'plain' : 'outlined'}
                style={styles.button}
                onPress={button.press}
              >
                {button.label}
              </PillButton>
            )}
          </View>
        </View>
      </DebouncedTouchable>
    </View>
  );
}

/**
 * Worked out once, as the module loads, and used for both width and height, so the picture stays
 * square.
 */
const side = scaleSize(100);

/**
 * `frame` clips the picture and the withdrawn strip to the same round corners. `shrinks` is needed
 * because React Native items don't shrink by default, and a long text would push at its neighbour
 * instead of being cut. The auto margin in `foot` presses the last line to the bottom of the
 * column when the texts above leave room. In `besideTick`, `paddingLeft` wins over the `padding`
 * of `body`, so no second gap follows the tick.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  body: { flex: 1, flexDirection: 'row', gap: space.gap, padding: space.edge },
  besideTick: { paddingLeft: 0 },
  frame: { alignSelf: 'flex-start', borderRadius: 6, overflow: 'hidden' },
  picture: { width: side, height: side, backgroundColor: colors.page },
  withdrawn: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    lineHeight: scaleSize(22),
    backgroundColor: colors.backdrop,
  },
  texts: { flex: 1, gap: 4 },
  figures: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  shrinks: { flexShrink: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  tag: { paddingHorizontal: 2, borderWidth: hairline, borderColor: colors.price, borderRadius: 2 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    marginTop: 'auto',
  },
  button: { width: scaleSize(54), paddingHorizontal: 0 },
});
