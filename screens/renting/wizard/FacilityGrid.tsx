/*
 * Shows the facilities as chips to tick, folded to the first few until the user asks for more. The
 * selection belongs to the caller: a tap computes a new list of ids and hands it to choose, and
 * the chips follow the chosen prop. Only the folding is local state.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Facility } from '@/api/renting/houseLetting';
import { toggled } from '@/core/input/toggled';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { Retry } from '@/widgets/kit/page/Retry';
import type { Loaded } from '@/widgets/kit/page/useLoaded';
import { OptionChip } from '../house/OptionButtons';

type Props = {
  facilities: Loaded<Facility[]>;
  /** In the order in which they were chosen. */
  chosen: readonly string[];
  /**
   * Receives the complete new selection, not just the id that was tapped.
   */
  choose: (ids: readonly string[]) => void;
};

/**
 * Nine chips and the fold button fill two rows of five. With exactly nine facilities there is no
 * button.
 */
const shownFolded = 9;

export function FacilityGrid({ facilities, chosen, choose }: Props) {
  const [unfolded, setUnfolded] = useState(false);
  // Empty while loading or after a failure, when the grid can still show the retry.
  const all = facilities.data ?? [];
  const flip = (id: string) => choose(toggled(chosen, id));
  return (
    <View style={styles.grid}>
      {(unfolded ? all : all.slice(0, shownFolded)).map(({ id, deviceName }) => (
        <OptionChip
          key={id}
          role="checkbox"
          chosen={chosen.includes(id)}
          style={styles.cell}
          onPress={() => flip(id)}
        >
          {deviceName}
        </OptionChip>
      ))}
      {all.length > shownFolded && (
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.cell, styles.fold]}
          onPress={() => setUnfolded(!unfolded)}
        >
          <Text variant="small">{unfolded ? '收起' : '更多'}</Text>
          <IconFont name={unfolded ? 'up' : 'down'} size={scaleSize(9)} color={colors.textSoft} />
        </TouchableOpacity>
      )}
      {facilities.state === 'failed' && <Retry onPress={facilities.reload} />}
    </View>
  );
}

const gap = scaleSize(8);

/**
 * Five cells and the four gaps between them share the width inside the page edges. Rounding down
 * keeps the fifth from wrapping: with 343 inside and a gap of 8, 62.2 becomes 62 and the row takes
 * 342.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap },
  cell: { width: Math.floor((SCREEN_WIDTH - 2 * space.edge - 4 * gap) / 5) },
  fold: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
