/*
 * Gives the notice pages their common look: a tappable card below its time, and a grey row for the
 * thing a notice concerns. The order and product pages nest Subject in NoticeCard, while Quote in
 * SocialCard.tsx uses Subject alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';

type Props = { time: string; onPress: () => void; cover?: ReactNode; children: ReactNode };

/** A notice under its time. */
export function NoticeCard({ time, onPress, cover, children }: Props) {
  // The time lies inside the touchable, so a tap on it counts as well. cover sits outside the
  // padded View and so reaches the card's edges.
  return (
    <DebouncedTouchable Click={onPress}>
      <Text variant="note" center style={styles.time}>
        {time}
      </Text>
      <View style={styles.card}>
        {cover}
        <View style={styles.inside}>{children}</View>
      </View>
    </DebouncedTouchable>
  );
}

/** The grey box with what a notice is about. */
export function Subject({ picture, children }: { picture?: string; children: ReactNode }) {
  // The !! turns an empty picture string into false; a bare '' would become a child of the View,
  // and React Native wants strings inside Text.
  return (
    <View style={styles.box}>
      {!!picture && <Picture uri={picture} style={styles.picture} />}
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

/**
 * overflow on card cuts a cover to the rounded corners.
 */
const styles = StyleSheet.create({
  time: { paddingTop: 14, paddingBottom: 8 },
  card: { borderRadius: 8, backgroundColor: colors.surface, overflow: 'hidden' },
  inside: { gap: 8, padding: space.edge },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    padding: 8,
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  picture: {
    width: scaleSize(48),
    height: scaleSize(48),
    borderRadius: 4,
    backgroundColor: colors.surface,
  },
  texts: { flex: 1, gap: 5 },
});
