/*
 * Draws the filter tabs side by side, each with its label and an arrow, and reports the one
 * pressed. It decides nothing itself: the labels come from the filters held by the caller, and the
 * caller opens or closes what belongs to a tab.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import { tabLabels, type Filters } from './filters';
import { filterTabs, type FilterTab } from './useFilterTabs';

/**
 * Also the height in the bar's style, so what is placed by this number starts where the bar ends.
 */
export const filterBarHeight = scaleSize(40);

type Props = { filters: Filters; current?: FilterTab; onPress: (tab: FilterTab) => void };

export function FilterBar({ filters, current, onPress }: Props) {
  // Matched to the tabs by index alone; tabLabels must keep the order of filterTabs, or a tab
  // would carry another's label.
  const labels = tabLabels(filters);
  return (
    <View role="tablist" style={styles.bar}>
      {filterTabs.map((tab, index) => {
        // Shared by the label and the arrow; without a current tab they all stay soft.
        const color = tab === current ? accents.renting.main : colors.textSoft;
        return (
          <TouchableOpacity
            key={tab}
            accessibilityRole="tab"
            aria-selected={tab === current}
            activeOpacity={0.7}
            style={styles.tab}
            onPress={() => onPress(tab)}
          >
            <Text variant="label" color={color}>
              {labels[index]}
            </Text>
            <IconFont name="down" size={scaleSize(9)} color={color} />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: filterBarHeight,
    borderBottomWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
