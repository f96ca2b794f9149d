import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';

/** White rows with a line between them. */
export function FormBlock({ children }: { children: ReactNode }) {
  return (
    <View style={styles.block}>
      {Children.toArray(children).map((row, index) => (
        <View key={index} style={index > 0 && styles.divided}>
          {row}
        </View>
      ))}
    </View>
  );
}

type RowProps = { title: string; children: ReactNode; style?: StyleProp<ViewStyle> };

/** Anything beside a title, in line with the kit's rows. */
export function TitledRow({ title, children, style }: RowProps) {
  return (
    <View style={[styles.row, style]}>
      <Text variant="body" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}

export const formPage = { gap: space.gap, paddingBottom: space.gap };

const styles = StyleSheet.create({
  block: { paddingHorizontal: space.edge, backgroundColor: colors.surface },
  divided: { borderTopWidth: hairline, borderColor: colors.line },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: scaleSize(44) },
  title: { minWidth: 4 * type.body },
});
