/*
 * Lets the user order goods by time added, in either direction, by sales or by stock. It keeps no
 * state: `collation` decides which chip is lit, and each press hands a number to `choose`. The
 * time chip stands for two of the numbers and tells them apart by its arrows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, tint } from '@/core/look/theme';

/**
 * The goods list is requested with these numbers, so their values matter and not just their being
 * distinct.
 */
export const collations = { newest: 0, oldest: 1, sales: 2, stock: 3 } as const;

const { newest, oldest, sales, stock } = collations;
const red = accents.station.main;

type Props = { collation: number; choose: (collation: number) => void };

export function SortChips({ collation, choose }: Props) {
  // For sales or stock neither arrow is lit.
  const arrow = (name: 'up' | 'down', lit: boolean) => (
    <IconFont name={name} size={scaleSize(7)} color={lit ? red : colors.textFaint} />
  );
  // The time chip goes to newest only from oldest: 0 becomes 1, 1 becomes 0, and 2 or 3 becomes 1,
  // whichever direction was used before.
  return (
    <View style={styles.chips}>
      <Chip
        title="添加时间"
        on={collation === newest || collation === oldest}
        press={() => choose(collation === oldest ? newest : oldest)}
      >
        <View style={styles.arrows}>
          {arrow('up', collation === oldest)}
          {arrow('down', collation === newest)}
        </View>
      </Chip>
      <Chip title="销量" on={collation === sales} press={() => choose(sales)} />
      <Chip title="库存" on={collation === stock} press={() => choose(stock)} />
    </View>
  );
}

type ChipProps = { title: string; on: boolean; press: () => void; children?: ReactNode };

function Chip({ title, on, press, children }: ChipProps) {
  // A lit chip still reports its press, so choosing 销量 twice calls `choose(2)` twice and the
  // caller can load again.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-selected={on}
      activeOpacity={0.7}
      style={[styles.chip, on && styles.chosen]}
      onPress={press}
    >
      <Text variant="body" bold={on} color={on ? red : 'text'}>
        {title}
      </Text>
      {children}
    </TouchableOpacity>
  );
}

/**
 * The radius of 14 is half the height of 28, which makes the ends round; change them together.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 2 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: scaleSize(28),
    paddingHorizontal: scaleSize(11),
    borderRadius: scaleSize(14),
  },
  chosen: { backgroundColor: tint(red) },
  arrows: { gap: 1 },
});
