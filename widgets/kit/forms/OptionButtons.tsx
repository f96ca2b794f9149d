/*
 * Draws a row of equal chips and fills the one whose position matches `chosen`. Nothing is
 * remembered here: a press hands its position to `choose`, and the fill moves once the caller
 * passes a new `chosen`. OptionChip can also stand alone, with a role and style of its own.
 */
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';

type ChipProps = {
  children: string;
  chosen: boolean;
  color: string;
  onPress: () => void;
  role?: 'radio' | 'checkbox';
  style?: StyleProp<ViewStyle>;
};

/**
 * `style` comes last in the list, so a caller's border or background wins even over the fill of a
 * chosen chip.
 */
export function OptionChip({ children, chosen, color, onPress, role = 'radio', style }: ChipProps) {
  return (
    <TouchableOpacity
      accessibilityRole={role}
      aria-checked={chosen}
      activeOpacity={0.8}
      hitSlop={4}
      style={[styles.chip, chosen && { borderColor: color, backgroundColor: color }, style]}
      onPress={onPress}
    >
      <Text variant="small" color={chosen ? 'white' : 'faint'} numberOfLines={1}>
        {children}
      </Text>
    </TouchableOpacity>
  );
}

type Props = {
  /**
   * Each text is also the React key, so no two may be equal.
   */
  options: readonly string[];
  /** The position of the chosen one. */
  chosen: number;
  color: string;
  /**
   * Called for a press on the chosen one too.
   */
  choose: (index: number) => void;
};

/** A few choices side by side, of which one is filled. */
export function OptionButtons({ options, chosen, color, choose }: Props) {
  return (
    <View role="radiogroup" style={styles.row}>
      {options.map((option, index) => (
        <OptionChip
          key={option}
          chosen={index === chosen}
          color={color}
          onPress={() => choose(index)}
        >
          {option}
        </OptionChip>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.edge },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(62),
    height: scaleSize(26),
    borderWidth: 1,
    borderColor: '#ddd',
    borderRadius: 4,
  },
});
