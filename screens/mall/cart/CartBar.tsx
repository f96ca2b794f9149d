/*
 * Draws the bar at the foot of the cart: the tick for everything, a middle part and the main
 * button. `editing` swaps the total for the move to the favourites, and turns checking out into
 * deleting. The bar keeps no state, so presses go straight to the callbacks it is given.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { Tick } from '@/widgets/product/ticking/Tick';
import type { Totals } from './contents';

type Props = {
  purchase: boolean;
  editing: boolean;
  totals: Totals;
  /**
   * Counts for the purchase list alone, where the button stays unlit until something is ticked. In
   * the customer's cart the button is lit regardless, so `submit` must itself cope with nothing
   * being ticked.
   */
  anyTicked: boolean;
  /**
   * Kept apart from `anyTicked`: with two of three rows ticked that one is true and this one
   * false.
   */
  allTicked: boolean;
  toggleAll: () => void;
  collect: () => void;
  /** Checks out, or deletes while editing. */
  submit: () => void;
};

export function CartBar({ purchase, editing, totals, ...bar }: Props) {
  // A missing, empty or "0" total shows as "0.00"; a text such as "12.50" passes unchanged, as the
  // amount is never parsed here.
  const total = totals.total && totals.total !== '0' ? totals.total : '0.00';
  return (
    <View style={styles.bar}>
      <Tick named name="全选" on={bar.allTicked} press={bar.toggleAll} />
      <View style={styles.middle}>
        {editing ? (
          <TouchableOpacity accessibilityRole="button" style={styles.collect} onPress={bar.collect}>
            <Text variant="body">移入收藏</Text>
          </TouchableOpacity>
        ) : (
          <>
            <Text variant="body">
              合计：
              <MoneyText amount={total} size={setSpText(17)} />
            </Text>
            {purchase && <Text variant="tiny">{totals.countText || '0种0件;不含运费'}</Text>}
          </>
        )}
      </View>
      <GradientButton
        Islighten={!purchase || bar.anyTicked}
        click={bar.submit}
        formbtnStyle={styles.button}
        fontStyle={styles.label}
      >
        {editing ? '删除' : purchase ? '结算' : '去结算'}
      </GradientButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(52),
    paddingHorizontal: space.edge,
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  middle: { flex: 1, alignItems: 'flex-end', marginRight: space.gap },
  collect: {
    justifyContent: 'center',
    height: scaleSize(36),
    paddingHorizontal: scaleSize(16),
    borderWidth: hairline,
    borderColor: colors.textFaint,
    borderRadius: 20,
  },
  button: { width: scaleSize(96), height: scaleSize(36) },
  label: { fontSize: type.label, fontWeight: 'bold' },
});
