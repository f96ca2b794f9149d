/*
 * Draws goods of a shelf as a grid cell with picture, title and price line. The caller supplies
 * the price line as children, decides what a press does and holds the ticked state. Passing
 * checked turns the cell from a button into a checkbox with a round mark.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ShelfGoods } from '@/api/cloud/shelf';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';
import { columnWidth } from '@/widgets/post/waterfall/useWaterfall';

type Props = {
  goods: ShelfGoods;
  /** The price line. */
  children: ReactNode;
  /** Where the cell is one to tick. */
  checked?: boolean;
  onPress: () => void;
};

/** What makes a `PagedList` a grid of these cells. */
export const shelfGrid = { columns: 2, gap: 12, edge: 12, firstRows: 4 } as const;

/**
 * Here undefined and false differ: without checked the cell is a button and has no mark, with
 * false it is a checkbox with an unticked mark. A plain truth test would hide the mark of unticked
 * cells.
 */
export function ShelfCell({ goods, children, checked, onPress }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole={checked === undefined ? 'button' : 'checkbox'}
      aria-checked={checked}
      activeOpacity={0.9}
      style={styles.cell}
      onPress={onPress}
    >
      <SquarePicture
        uri={goods.productPictureUrl}
        side={columnWidth}
        radius={0}
        ground={colors.line}
      />
      <View style={styles.texts}>
        <Text variant="body" numberOfLines={2} style={styles.title}>
          {goods.productTitle}
        </Text>
        <View style={styles.foot}>
          <Text variant="small" color="price" numberOfLines={1} style={styles.price}>
            {children}
          </Text>
          {checked !== undefined && <RoundMark on={checked} tick size={scaleSize(16)} />}
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The title box is two lines high even for a short title, so the price lines of neighbouring cells
 * stay level: a line of 18 gives a box of 36. Height and lineHeight have to share this value for
 * two lines to fit exactly.
 */
const titleLine = scaleSize(18);

/**
 * The picture has square corners itself; overflow: 'hidden' clips it to the rounded ones of the
 * cell.
 */
const styles = StyleSheet.create({
  cell: { borderRadius: 6, backgroundColor: colors.surface, overflow: 'hidden' },
  texts: { gap: 6, padding: 8 },
  title: { height: 2 * titleLine, lineHeight: titleLine },
  foot: { flexDirection: 'row', alignItems: 'center' },
  price: { flex: 1 },
});
