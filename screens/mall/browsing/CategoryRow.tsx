/*
 * Draws the first-level categories as a row of pills that scrolls sideways, with a button for the
 * full category page fixed at its end. Where the chosen pill lies is reckoned from the lengths of
 * the names, not measured, and an effect scrolls the row when that position is out of sight. The
 * scroll offset is kept in a ref, so scrolling draws nothing anew.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Category } from '@/api/shopping/mall';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

type Props = {
  categories: readonly Category[];
  chosen: string;
  choose: (id: string) => void;
  openAll: () => void;
};

/**
 * Gap and padding go into both the styles and the reckoned widths; a number changed in one place
 * alone would make the row scroll to the wrong spot.
 */
const gap = 8;
const padding = scaleSize(10);
/** Chinese characters are as wide as they are high. */
const widthOf = ({ categoryName }: Category) => categoryName.length * type.body + 2 * padding;
/** For a pill and the button at the row's end. */
const pillRoom = scaleSize(170);

const categoryRowHeight = scaleSize(36);

export function CategoryRow({ categories, chosen, choose, openAll }: Props) {
  const scroller = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const place = categories.findIndex(({ id }) => id === chosen);
  // Sums the pills to the left of the chosen one. With type of 14 and a padding of 10, names of
  // two and four characters give 48 + 8 + 76 + 8 = 140.
  const before = categories.slice(0, place).reduce((sum, each) => sum + widthOf(each) + gap, 0);
  // Runs when the reckoned position changes, so a row moved by hand stays put. On a screen 375
  // wide with a pillRoom of 170 and no offset, a pill at 140 needs 310 and stays; one at 300 needs
  // 470, and the row scrolls to 300 - 85 = 215.
  useEffect(() => {
    const { current: offset } = scrolled;
    if (before >= offset && before + pillRoom <= offset + SCREEN_WIDTH) return;
    // With the one before it in sight, so that one can go back too.
    scroller.current?.scrollTo({ x: Math.max(0, before - pillRoom / 2), animated: true });
  }, [before]);
  return (
    <View style={styles.row}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          scrolled.current = nativeEvent.contentOffset.x;
        }}
        accessibilityRole="tablist"
        contentContainerStyle={styles.pills}
      >
        {categories.map(({ id, categoryName }) => (
          <Pill key={id} id={id} name={categoryName} on={id === chosen} choose={choose} />
        ))}
      </ScrollView>
      <DebouncedTouchable Click={openAll} style={styles.all}>
        <IconFont name="more_felei" size={scaleSize(13)} color={colors.text} />
        <Text style={styles.name}>分类</Text>
      </DebouncedTouchable>
    </View>
  );
}

type PillProps = { id: string; name: string; on: boolean; choose: Props['choose'] };

function Pill({ id, name, on, choose }: PillProps) {
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={on}
      activeOpacity={0.7}
      style={[styles.pill, on && styles.on]}
      onPress={() => choose(id)}
    >
      <Text style={[styles.name, on && styles.nameOn]}>{name}</Text>
    </TouchableOpacity>
  );
}

/**
 * The shadow of the last button falls to the left, over the pills that scroll beneath its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: categoryRowHeight, backgroundColor: colors.surface },
  pills: { alignItems: 'center', gap, paddingHorizontal: 12 },
  pill: {
    justifyContent: 'center',
    height: scaleSize(24),
    paddingHorizontal: padding,
    borderRadius: scaleSize(12),
    backgroundColor: colors.surface,
  },
  on: { backgroundColor: colors.price },
  name: { fontSize: type.body, color: colors.text },
  nameOn: { color: colors.textOnAccent },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    boxShadow: '-6px 0 8px -4px rgba(0,0,0,0.08)',
  },
});
