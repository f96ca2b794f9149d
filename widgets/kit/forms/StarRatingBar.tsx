/*
 * Shows a score as five stars, coloured up to the score, and lets a press change it. The component
 * keeps the score itself and tells the caller of each press through `selectIndex`.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';

type Props = {
  size?: number;
  iconColorSed?: string;
  iconColor?: string;
  /** The score at the start. */
  currentScore?: number;
  widths?: number;
  /**
   * Receives a score from 1 to 5, not a position from 0; a press on the present star reports it
   * again.
   */
  selectIndex: (score: number) => void;
};

/**
 * Gives 230 on a screen 375 wide, where 375 - 24 is 351, and grows in proportion on wider ones.
 */
const usualWidth = (230 * (SCREEN_WIDTH - 24)) / 351;

/** Five stars to press for a score. */
export function StarRatingBar({
  size = scaleSize(25),
  iconColorSed = colors.coral,
  iconColor = '#E4E4E4',
  currentScore = 5,
  widths = usualWidth,
  selectIndex,
}: Props) {
  // Read once, at mounting: a later `currentScore` moves no star.
  const [score, setScore] = useState(currentScore);
  return (
    <View accessibilityRole="radiogroup" style={[styles.row, { width: widths }]}>
      {[1, 2, 3, 4, 5].map((star) => (
        <TouchableOpacity
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={`${star}星`}
          aria-checked={star === score}
          activeOpacity={0.9}
          hitSlop={8}
          onPress={() => {
            setScore(star);
            selectIndex(star);
          }}
        >
          <IconFont
            name="icon_pingjia"
            size={size}
            color={star <= score ? iconColorSed : iconColor}
          />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', justifyContent: 'space-between' },
});
