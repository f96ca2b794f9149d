/*
 * Draws a round tick that reports taps and leaves its state to the parent, and exports the width
 * it takes up.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';

type Props = {
  on: boolean;
  /** What it chooses. */
  name: string;
  /** Whether the name stands beside it. */
  named?: boolean;
  press: () => void;
};

/**
 * The name is read out even when it is not shown, so a bare tick still says what it chooses.
 */
export function Tick({ on, name, named, press }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      aria-checked={on}
      activeOpacity={0.7}
      style={styles.target}
      onPress={press}
    >
      <RoundMark tick on={on} size={size} />
      {named && <Text variant="body">{name}</Text>}
    </TouchableOpacity>
  );
}

/**
 * Shared by the mark and the width below, which adds the target's two paddings but no visible
 * name.
 */
const size = scaleSize(18);

/** With the room around it. */
export const tickWidth = size + 2 * space.edge;

const styles = StyleSheet.create({
  target: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 6,
    paddingHorizontal: space.edge,
  },
});
