import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { PillButton, type PillLook } from '@/widgets/kit/buttons/PillButton';

export type OrderButton<Action> = {
  label: string;
  action: Action;
  look?: PillLook;
  disabled?: boolean;
};

type Props<Action> = {
  buttons: readonly OrderButton<Action>[];
  onPress: (action: Action) => void;
  /** Across the foot of a page, not in a card. */
  bar?: boolean;
  color?: string;
  /** At the left of the buttons. */
  before?: ReactNode;
  /** They give way to each other, so that four fit a card. */
  narrow?: boolean;
};

/** An order's actions, from a table of its state, aligned right. */
export function OrderButtons<Action>({
  buttons,
  onPress,
  bar,
  color,
  before,
  narrow,
}: Props<Action>) {
  if (buttons.length === 0) return null;
  return (
    <View style={[styles.row, bar && styles.bar, narrow && styles.oneLine]}>
      {before && <View style={styles.before}>{before}</View>}
      {buttons.map(({ label, action, look, disabled }) => (
        <PillButton
          key={label}
          face={buttons.map((each) => each.label).join()}
          look={look}
          color={color}
          disabled={disabled}
          style={narrow && styles.narrow}
          onPress={() => onPress(action)}
        >
          {label}
        </PillButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: scaleSize(8),
    paddingVertical: space.gap,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  before: { flex: 1, justifyContent: 'center' },
  oneLine: { flexWrap: 'nowrap' },
  narrow: { flexShrink: 1, width: scaleSize(80), minWidth: 0, paddingHorizontal: 0 },
  bar: { paddingHorizontal: space.edge, backgroundColor: colors.surface },
});
