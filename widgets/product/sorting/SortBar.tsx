/*
 * Draws the row of titles by which a list is sorted, and the filter's title where there is one. It
 * holds no state: what is lit comes from the sorting passed in, and taps go out through the
 * callbacks. The scheme supplies the names and tells which glyphs a title carries.
 */
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, tint } from '@/core/look/theme';
import type { Sorting, SortScheme } from './sorting';

type Props<Order> = {
  scheme: SortScheme<Order>;
  sorting: Sorting<Order>;
  /** Whether the overall orders are open below. */
  open?: boolean;
  /** Whether a filter narrows the list; absent where there is none. */
  filtered?: boolean;
  /**
   * Draws the titles as rounded pills on a white bar.
   */
  pills?: boolean;
  style?: StyleProp<ViewStyle>;
  onOverall: () => void;
  onTitle: (title: string) => void;
  onFilter?: () => void;
};

/**
 * Exported because the drop-down must be hung exactly below the bar.
 */
export const sortBarHeight = scaleSize(38);

/**
 * The three callbacks are gathered in `on`, apart from what is drawn.
 */
export function SortBar<Order>({
  scheme,
  sorting,
  open,
  filtered,
  pills,
  style,
  ...on
}: Props<Order>) {
  // No later title means that an overall order sorts. The first title still reads the last overall
  // order when this is false, only unlit.
  const overall = sorting.title === undefined;
  // Without pills and filter there are few titles, so they are spread with space around them. A
  // filtered of false still counts as a filter: its title is there, just not lit.
  const few = !pills && filtered === undefined;
  return (
    <View style={[styles.bar, pills && styles.white, few && styles.spread, style]}>
      <Title
        name={scheme.overall[sorting.overall]!.title}
        on={overall}
        pill={pills}
        press={on.onOverall}
      >
        {scheme.overall.length > 1 && <Glyph name={open ? 'up' : 'down'} on={overall} />}
      </Title>
      {scheme.titles.map(({ title, arrow, rising }) => {
        // The direction can outlive the price's turn, since a choice among several overall orders
        // keeps it. The arrows therefore need both conditions; with rises alone, one would stay
        // lit while another title sorts.
        const sorts = title === sorting.title;
        return (
          <Title key={title} name={title} on={sorts} pill={pills} press={() => on.onTitle(title)}>
            {arrow && <Glyph name="down" on={sorts} />}
            {rising !== undefined && (
              <View style={styles.arrows}>
                <Glyph name="up" on={sorts && sorting.rises} />
                <Glyph name="down" on={sorts && !sorting.rises} />
              </View>
            )}
          </Title>
        );
      })}
      {filtered !== undefined && (
        <Title name="筛选" on={filtered} pill={pills} press={on.onFilter}>
          <Glyph name="shaixuan" on={filtered} size={11} />
        </Title>
      )}
    </View>
  );
}

/**
 * Children are the glyphs that follow the name.
 */
type TitleProps = {
  name: string;
  on: boolean;
  pill?: boolean;
  press?: () => void;
  children?: React.ReactNode;
};

function Title({ name, on, pill, press, children }: TitleProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-selected={on}
      activeOpacity={0.7}
      hitSlop={{ left: 6, right: 6 }}
      style={[styles.title, pill && [styles.pill, on && styles.litPill]]}
      onPress={press}
    >
      <Text variant="body" bold={on} color={on ? 'price' : 'text'}>
        {name}
      </Text>
      {children}
    </TouchableOpacity>
  );
}

/**
 * Sizes are scaled here, so callers pass the unscaled number.
 */
const Glyph = ({ name, on, size = 7 }: { name: IconName; on: boolean; size?: number }) => (
  <IconFont name={name} size={scaleSize(size)} color={on ? colors.price : colors.textFaint} />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: sortBarHeight,
    paddingHorizontal: 16,
    backgroundColor: colors.page,
  },
  white: { paddingHorizontal: 12, backgroundColor: colors.surface },
  spread: { justifyContent: 'space-around' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4, height: '100%' },
  pill: {
    justifyContent: 'center',
    width: '23%',
    height: scaleSize(26),
    borderRadius: scaleSize(13),
    backgroundColor: colors.page,
  },
  litPill: { backgroundColor: tint(colors.price) },
  arrows: { gap: 1 },
});
