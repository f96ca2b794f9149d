/*
 * Draws two price fields with a reset and a confirm button, and keeps no state of its own. An edit
 * is handed up as a new `Bounds`, which comes back down as the text shown. Checking and ordering
 * the prices is left to the owner of `onConfirm`.
 */
import { StyleSheet, View } from 'react-native';

import { digitsInput } from '@/core/input/inputRules';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { TextField } from '@/widgets/kit/forms/TextField';
import { noBounds, type Bounds } from './lowPriceQuery';

/**
 * Reset goes through `onChange` as well, so it empties both fields without confirming anything.
 */
type Props = { bounds: Bounds; onChange: (bounds: Bounds) => void; onConfirm: () => void };

export function PricePanel({ bounds, onChange, onConfirm }: Props) {
  // Called as a function, not rendered as a component: one defined in here would be a new type at
  // each render, and React would remount the input and lose its focus. The other price is kept:
  // with high at 90, typing 5 into low gives 5 and 90.
  const field = (bound: keyof Bounds, placeholder: string) => (
    <TextField
      placeholder={placeholder}
      accessibilityLabel={placeholder}
      keyboardType="numeric"
      maxLength={8}
      rule={digitsInput}
      text={bounds[bound]}
      onChangeText={(text) => onChange({ ...bounds, [bound]: text })}
      style={styles.field}
    />
  );
  return (
    <View style={styles.panel}>
      <Text variant="body" bold>
        价格区间
      </Text>
      <View style={styles.row}>
        {field('low', '最低价格')}
        <View style={styles.dash} />
        {field('high', '最高价格')}
      </View>
      <View style={styles.row}>
        <PillButton style={styles.reset} onPress={() => onChange(noBounds)}>
          重置
        </PillButton>
        <PillButton look="filled" onPress={onConfirm}>
          确定
        </PillButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, justifyContent: 'space-between', padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 34,
    paddingVertical: 0,
    borderRadius: 17,
    backgroundColor: colors.page,
    fontSize: type.body,
    textAlign: 'center',
    color: colors.text,
  },
  dash: { width: 10, height: 1, backgroundColor: colors.textFaint },
  reset: { borderColor: colors.page, backgroundColor: colors.page },
});
