/*
 * Draws a wrapping row of chips, each with a condition's name and its number of reviews. The
 * caller holds the choice: a press reports an id through `choose`, and the highlight moves once
 * that id comes back as `chosen`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ReviewCondition } from '@/api/shopping/product';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

type Props = {
  conditions: readonly ReviewCondition[];
  /**
   * An id that matches no condition leaves every chip plain.
   */
  chosen: string;
  /**
   * Called for a press on the chosen chip too.
   */
  choose: (id: string) => void;
  /** Stands between a name and its count. */
  between?: string;
};

/** The chips that pick reviews by what they say. */
export function ReviewConditions({ conditions, chosen, choose, between = ' ' }: Props) {
  // Without this, the padding would leave an empty strip.
  if (conditions.length === 0) return null;
  return (
    <View style={styles.conditions}>
      {conditions.map(({ id, searchConditionName, commentNumber }) => (
        <TouchableOpacity
          key={id}
          accessibilityRole="tab"
          aria-selected={id === chosen}
          activeOpacity={0.7}
          style={[styles.condition, id === chosen && styles.chosen]}
          onPress={() => choose(id)}
        >
          <Text variant="small" color={id === chosen ? 'white' : 'soft'}>
            {searchConditionName}
            {between}
            {commentNumber}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The radius of 14 is half the height of 28, which makes the ends round.
 */
const styles = StyleSheet.create({
  conditions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: colors.surface,
  },
  condition: {
    justifyContent: 'center',
    height: scaleSize(28),
    paddingHorizontal: 12,
    borderRadius: scaleSize(14),
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: colors.price },
});
