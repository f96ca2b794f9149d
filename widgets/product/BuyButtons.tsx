/*
 * Draws a row of equally wide gradient buttons inside one rounded pill. Colour follows from a
 * button's position, and `soldOut` acts on the whole row at once.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';

/**
 * The label is also the React key, so two buttons of one pill need different labels.
 */
export type BuyButton = { label: string; press: () => void };

type Props = {
  /** The last one is red, one before it orange. */
  buttons: readonly BuyButton[];
  /** Dims them, and they can't be pressed. */
  soldOut?: boolean;
  /**
   * Applied last, so it can override the pill's own look, the dimming included.
   */
  style?: StyleProp<ViewStyle>;
};

const orange = { from: '#FFB04D', to: '#FF8A1F' };

/** One pill of one or two buttons. */
export function BuyButtons({ buttons, soldOut = false, style }: Props) {
  return (
    <View style={[styles.pill, soldOut && styles.dimmed, style]}>
      {buttons.map(({ label, press }, index) => {
        // Of two buttons, index 0 is below 1 and gets orange, while index 1 gets the customer
        // accent. A single button has index 0, which isn't below 0, so it takes the accent too.
        const { from, to } = index < buttons.length - 1 ? orange : accents.customer;
        return (
          <TouchableOpacity
            key={label}
            accessibilityRole="button"
            activeOpacity={0.8}
            disabled={soldOut}
            style={styles.button}
            onPress={press}
          >
            <LinearGradient colors={[from, to]} style={styles.face}>
              <Text variant="body" color="white" bold>
                {label}
              </Text>
            </LinearGradient>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The radius of 19 is half the face's height of 38, which makes the ends half circles; `overflow`
 * cuts the gradients to them.
 */
const styles = StyleSheet.create({
  pill: { flexDirection: 'row', borderRadius: scaleSize(19), overflow: 'hidden' },
  dimmed: { opacity: 0.5 },
  button: { flex: 1 },
  face: { alignItems: 'center', justifyContent: 'center', height: scaleSize(38) },
});
