import { useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { clip } from '@/core/format/clip';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';

type Labelled = { name?: string; title?: string; categoryName?: string };

type Props<Entry> = {
  dataArray: readonly Entry[];
  /** The row that is chosen at first. */
  currentIndex?: number;
  /** Not called for the row that is chosen already. */
  onSelect: (entry: Entry, index: number) => void;
  source?: '' | 'purchase';
  style?: StyleProp<ViewStyle>;
};

const palettes = {
  '': { accent: accents.customer.main, chosen: colors.surface, other: '#FBFBFB' },
  purchase: { accent: accents.station.main, chosen: '#fcfcfc', other: colors.surface },
};

export const categoryMenuWidth = SCREEN_WIDTH * 0.22;

/** The categories down a page's left side. */
export function PurchaseCategoryGrid<Entry extends Labelled>({
  dataArray,
  currentIndex = 0,
  onSelect,
  source = '',
  style,
}: Props<Entry>) {
  const [chosen, setChosen] = useState(currentIndex);
  const palette = palettes[source];
  const choose = (entry: Entry, index: number) => {
    if (index === chosen) return;
    setChosen(index);
    onSelect(entry, index);
  };
  return (
    <View style={[styles.menu, { backgroundColor: palette.other }, style]}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {dataArray.map((entry, index) => {
          const on = index === chosen;
          return (
            <TouchableOpacity
              key={index}
              accessibilityRole="tab"
              aria-selected={on}
              activeOpacity={0.7}
              style={[styles.row, on && { backgroundColor: palette.chosen }]}
              onPress={() => choose(entry, index)}
            >
              {on && <View style={[styles.mark, { backgroundColor: palette.accent }]} />}
              <Text variant="small" bold={on} color={on ? palette.accent : 'faint'}>
                {clip(entry.name || entry.title || entry.categoryName, 5, 4)}
              </Text>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { width: categoryMenuWidth },
  row: { alignItems: 'center', justifyContent: 'center', height: scaleSize(42) },
  mark: { position: 'absolute', left: 0, width: 4, height: 12, borderRadius: 2 },
});
