import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';

type Props = { title?: string; hint?: string; children: ReactNode; style?: StyleProp<ViewStyle> };

export function Card({ title, hint, children, style }: Props) {
  return (
    <View style={[styles.card, style]}>
      {!!title && (
        <View style={styles.heading}>
          <Text variant="title" bold role="heading">
            {title}
          </Text>
          {!!hint && <Text variant="note">{hint}</Text>}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.edge,
    marginBottom: space.gap,
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 8,
    paddingTop: scaleSize(14),
    paddingHorizontal: scaleSize(14),
  },
});
