/*
 * Provides the white card that blocks of the product page sit in, and the titled row that can fill
 * it. Whether a row can be tapped follows from open alone: without it the touchable is disabled
 * and has no button role.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

type Props = {
  /**
   * Has a fixed width, so that the contents of rows below each other start at the same place.
   */
  title: string;
  /** One line after the title; or what else the row shows. */
  children: ReactNode;
  /** Where a tap leads; a row without it has no arrow. */
  open?: () => void;
  /**
   * Set to false this hides the arrow and leaves the tap working.
   */
  arrow?: boolean;
};

/**
 * A plain string is cut to one line with an ellipsis, and other children are laid side by side in
 * a view. Text mixed with an expression arrives as an array, not a string, so it must bring its
 * own Text.
 */
export function DetailInfoRow({ title, children, open, arrow = true }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole={open && 'button'}
      activeOpacity={0.7}
      disabled={!open}
      style={styles.row}
      onPress={open}
    >
      <Text style={styles.title}>{title}</Text>
      {typeof children === 'string' ? (
        <Text numberOfLines={1} style={styles.content}>
          {children}
        </Text>
      ) : (
        <View style={styles.rest}>{children}</View>
      )}
      {open && arrow && (
        <IconFont name="right_icon" size={scaleSize(11)} color={colors.textFaint} />
      )}
    </TouchableOpacity>
  );
}

/** Rows that belong together. */
export const InfoCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

/**
 * The card's hidden overflow cuts its contents to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: SCREEN_WIDTH - 24,
    marginTop: 10,
    borderRadius: 8,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaleSize(40),
    paddingHorizontal: 12,
    borderBottomWidth: hairline,
    borderColor: colors.page,
  },
  title: { width: scaleSize(68), fontSize: type.body, color: colors.textFaint },
  content: { flex: 1, marginRight: 8, fontSize: type.body, color: colors.text },
  rest: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 8 },
});
