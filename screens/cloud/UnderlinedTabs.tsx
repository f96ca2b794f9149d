import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text, type TextVariant } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

type Props<Name extends string> = {
  names: readonly Name[];
  chosen: Name;
  choose: (name: Name) => void;
  variant?: TextVariant;
  chosenVariant?: TextVariant;
  style?: StyleProp<ViewStyle>;
};

/** A few words side by side, the chosen one dark and bold over a short red line. */
export function UnderlinedTabs<Name extends string>({
  names,
  chosen,
  choose,
  variant = 'title',
  chosenVariant,
  style,
}: Props<Name>) {
  return (
    <View accessibilityRole="tablist" style={[styles.row, style]}>
      {names.map((name) => {
        const on = name === chosen;
        return (
          <TouchableOpacity
            key={name}
            accessibilityRole="tab"
            aria-selected={on}
            activeOpacity={0.7}
            style={styles.tab}
            onPress={() => choose(name)}
          >
            <Text
              variant={on ? (chosenVariant ?? variant) : variant}
              color={on ? 'text' : 'faint'}
              bold={on}
            >
              {name}
            </Text>
            <View style={[styles.line, on && styles.chosen]} />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  tab: { alignItems: 'center', paddingHorizontal: 12, paddingTop: 10, paddingBottom: 4 },
  line: { width: 16, height: 3, marginTop: 4, borderRadius: 2 },
  chosen: { backgroundColor: colors.price },
});
