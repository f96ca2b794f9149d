/*
 * Lays out chips in a grid and marks the one at `index`. The choice is held by the parent: a tap
 * only calls `changeSelect`, and the mark moves once a new `index` comes back. Without an `index`
 * no chip is marked.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';

/**
 * Chips may carry more fields than these; `changeSelect` gets the whole chip back in its own type.
 */
type Row = { title: string } | { codeValue: string };

type Props<Chip> = {
  dataArray: readonly Chip[];
  /** The position of the chosen chip. */
  index?: number;
  /** Also for a tap on the chip that is chosen already. */
  changeSelect: (chip: Chip, index: number) => void;
  /** Of the chosen chip. */
  color?: string;
  /** The other chips are light grey instead of outlined. */
  filled?: boolean;
};

/**
 * A chip that has both fields shows its `codeValue`.
 */
const textOf = (row: Row) => ('codeValue' in row ? row.codeValue : row.title);

/** One choice among chips, four to a row. */
export function ChipGridPicker<Chip extends Row>({
  dataArray,
  index,
  changeSelect,
  filled = false,
  color = filled ? accents.freight.main : accents.parcel.main,
}: Props<Chip>) {
  return (
    <View role="radiogroup" style={styles.grid}>
      {dataArray.map((chip, at) => (
        <View key={at} style={styles.cell}>
          <TouchableOpacity
            accessibilityRole="radio"
            aria-checked={at === index}
            activeOpacity={0.8}
            style={[
              styles.chip,
              filled && styles.filled,
              at === index && { borderColor: color, backgroundColor: color },
            ]}
            onPress={() => changeSelect(chip, at)}
          >
            <Text variant="small" color={at === index ? 'white' : 'faint'} numberOfLines={1}>
              {textOf(chip)}
            </Text>
          </TouchableOpacity>
        </View>
      ))}
    </View>
  );
}

/**
 * Padding on the cells makes the gaps, two of these between neighbours, and the grid's negative
 * margin takes the outer one back, so the chips line up with the container's edges. Padding counts
 * within the 25% width; a margin on the cells would add to it and push the fourth chip to the next
 * line.
 */
const margin = scaleSize(5);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -margin },
  cell: { width: '25%', padding: margin },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(30),
    paddingHorizontal: 2,
    borderWidth: hairline,
    borderColor: colors.textFaint,
    borderRadius: 4,
    backgroundColor: colors.surface,
  },
  filled: { borderColor: colors.page, backgroundColor: colors.page },
});
