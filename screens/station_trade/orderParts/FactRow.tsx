import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text, type TextColor } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { CopyButton } from '@/widgets/order/InfoRow';

type Props = {
  title: string;
  value?: string | number;
  color?: TextColor;
  copies?: boolean;
  /** Before the value. */
  children?: ReactNode;
};

/** A title, and at the right its value. */
export function FactRow({ title, value = '', color = 'faint', copies, children }: Props) {
  return (
    <View style={styles.row}>
      <Text variant="body" style={styles.title}>
        {title}
      </Text>
      {copies && <CopyButton text={String(value)} />}
      {children}
      <Text variant="body" color={color} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: scaleSize(7) },
  title: { flexGrow: 1, flexShrink: 0, marginRight: space.edge },
  value: { flexShrink: 1, textAlign: 'right' },
});
