/*
 * Draws a pill with a magnifier that acts as a button: a press runs `onPress`, and no text can be
 * typed in it. The caller supplies what stands beside the icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

/**
 * Exported so that a layout around the pill can reckon with its height. Half of it is the corner
 * radius, which makes the ends round.
 */
export const searchEntryHeight = scaleSize(31);

/** Looks like a search field, and leads to the page that has one. */
export function SearchEntry({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <DebouncedTouchable Click={onPress} accessibilityRole="search" style={styles.pill}>
      <IconFont name="search" size={scaleSize(13)} color={colors.textFaint} />
      {children}
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: searchEntryHeight,
    paddingHorizontal: scaleSize(12),
    borderRadius: searchEntryHeight / 2,
    backgroundColor: colors.page,
    overflow: 'hidden',
  },
});
