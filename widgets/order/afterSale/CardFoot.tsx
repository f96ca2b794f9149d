/*
 * Lays out a card's bottom row, with text that fills the free width and the caller's controls at
 * its right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

/**
 * Without `lines` the text wraps freely, and the row can grow with it because its height is a
 * minimum.
 */
type Props = { text: ReactNode; lines?: number; children: ReactNode };

/** The last row of an application's card: how it stands, and what can be done. */
export function CardFoot({ text, lines, children }: Props) {
  return (
    <View style={styles.foot}>
      <Text variant="small" numberOfLines={lines} style={styles.text}>
        {text}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    minHeight: scaleSize(48),
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  text: { flex: 1 },
});
