import { useEffect, useRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type, type Accent } from '@/core/look/theme';

type StatusTab = { title: string; count?: number };

type Props = {
  tabs: readonly StatusTab[];
  chosen: number;
  choose: (index: number) => void;
  accent?: Accent;
  /** Only the chosen tab's mark has the accent, not its title. */
  darkTitle?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The row of states or kinds above a list; it scrolls to the chosen one when it is long. */
export function StatusTabs({
  tabs,
  chosen,
  choose,
  accent = accents.customer,
  darkTitle,
  style,
}: Props) {
  const chosenColor = darkTitle ? colors.text : accent.main;
  const row = useRef<ScrollView>(null);
  const width = useRef(0);
  const places = useRef<{ x: number; width: number }[]>([]);
  const showChosen = useNewest((animated: boolean) => {
    const place = places.current[chosen];
    if (!place || width.current === 0) return;
    const x = Math.max(0, place.x + place.width / 2 - width.current / 2);
    row.current?.scrollTo({ x, animated });
  });
  useEffect(() => showChosen(true), [chosen, showChosen]);
  return (
    <View style={[styles.bar, style]}>
      <ScrollView
        ref={row}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        onLayout={({ nativeEvent: { layout } }) => {
          width.current = layout.width;
          showChosen(false);
        }}
      >
        {tabs.map(({ title, count = 0 }, index) => {
          const isChosen = index === chosen;
          return (
            <TouchableOpacity
              key={title}
              accessibilityRole="tab"
              aria-selected={isChosen}
              activeOpacity={0.7}
              style={styles.tab}
              onPress={() => choose(index)}
              onLayout={({ nativeEvent: { layout } }) => {
                places.current[index] = layout;
                if (isChosen) showChosen(false);
              }}
            >
              <View style={styles.label}>
                <Text style={[styles.title, isChosen && [styles.chosen, { color: chosenColor }]]}>
                  {title}
                </Text>
                {count > 0 && (
                  <Text style={[styles.count, { backgroundColor: accent.main }]}>
                    {count > 99 ? '99+' : count}
                  </Text>
                )}
              </View>
              <View style={[styles.mark, isChosen && { backgroundColor: accent.main }]} />
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: scaleSize(42), backgroundColor: colors.surface },
  row: { flexGrow: 1, justifyContent: 'space-around', paddingHorizontal: scaleSize(6) },
  tab: { alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: scaleSize(10) },
  label: { flexDirection: 'row', alignItems: 'center', flex: 1 },
  title: { fontSize: type.body, color: colors.textSoft },
  chosen: { fontWeight: 'bold' },
  count: {
    minWidth: scaleSize(14),
    height: scaleSize(14),
    marginLeft: 3,
    paddingHorizontal: 3,
    borderRadius: scaleSize(7),
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: scaleSize(14),
    color: colors.textOnAccent,
    textAlign: 'center',
  },
  mark: { width: 20, height: 3, borderRadius: 2 },
});
