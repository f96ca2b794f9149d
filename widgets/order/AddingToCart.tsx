import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { BusyGlyph } from '@/widgets/kit/buttons/SubmitButton';

/** Lies over its screen while an order's goods go into the cart again. */
export function AddingToCart() {
  return (
    <View style={styles.screen}>
      <View style={styles.box}>
        <BusyGlyph color={colors.textOnAccent} size={scaleSize(24)} duration={1000} />
        <Text variant="small" color="white">
          正在加入购物车
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    gap: scaleSize(10),
    padding: scaleSize(18),
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
});
