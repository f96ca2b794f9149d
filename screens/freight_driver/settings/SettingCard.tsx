/*
 * Lays out one setting as a row: an optional leading element, the name, then the control or value
 * given as children. The name takes the spare width and so pushes the rest to the right edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { boxes } from '@/widgets/freight/OrderBox';

type Props = { name: string; before?: ReactNode; children: ReactNode; onPress?: () => void };

/** One setting in a card of its own; one that can be pressed ends in an arrow. */
export function SettingCard({ name, before, children, onPress }: Props) {
  // The local style comes last, so it wins over the shared box styles where both set a property.
  const card = [boxes.box, boxes.placed, styles.card];
  const content = (
    <>
      {before}
      <Text variant="label" style={styles.name}>
        {name}
      </Text>
      {children}
    </>
  );
  // Without a handler a plain View is used, so a card holding a switch is not itself announced as
  // a button.
  if (!onPress) return <View style={card}>{content}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.9} style={card} onPress={onPress}>
      {content}
      <IconFont name="right_icon" size={scaleSize(8)} color={colors.textFaint} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 6, height: scaleSize(44) },
  name: { flex: 1 },
});
