import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

type Option = { name: string; checked?: boolean };

type Props<Of extends Option> = {
  synthesizeCondition: readonly Of[];
  onChangeSynthesize: (option: Of, index: number) => void;
  /** Of the checked option. */
  tint?: string;
};

const rowHeight = scaleSize(36);

/** How high a drop-down must be for so many options. */
export const sortOptionsHeight = (count: number) => count * rowHeight + 2 * hairline;

/** One of several orders to choose, in a drop-down. */
export function SortOptionList<Of extends Option>({
  synthesizeCondition,
  onChangeSynthesize,
  tint = colors.price,
}: Props<Of>) {
  return (
    <View style={styles.list} accessibilityRole="radiogroup">
      {synthesizeCondition.map((option, index) => (
        <TouchableOpacity
          key={option.name}
          accessibilityRole="radio"
          aria-checked={option.checked === true}
          activeOpacity={0.7}
          style={[styles.row, index > 0 && styles.lined]}
          onPress={() => onChangeSynthesize(option, index)}
        >
          <Text style={[styles.name, option.checked && { color: tint }]}>{option.name}</Text>
          {option.checked && <IconFont name="duihao" size={scaleSize(12)} color={tint} />}
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: SCREEN_WIDTH - 24, alignSelf: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: rowHeight,
  },
  lined: { borderTopWidth: hairline, borderTopColor: colors.line },
  name: { fontSize: type.body, color: colors.text },
});
