/*
 * Draws the heading of a form field, with an optional unit and star and with its children at the
 * far end of the row, and the note that explains the star.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';

/**
 * `required` only draws the star; checking the field is up to the form.
 */
type Props = { text: string; unit?: string; required?: boolean; children?: ReactNode };

/** Above a part of a form about goods. */
export function FieldTitle({ text, unit, required, children }: Props) {
  return (
    <View style={styles.title}>
      <Text variant="label">
        <Text bold>{text}</Text>
        {unit && <Text variant="note">{unit}</Text>}
        {required && <Text color="price"> *</Text>}
      </Text>
      {children}
    </View>
  );
}

/**
 * The star's spaces stand in a string because JSX drops blanks next to a line break.
 */
export const RequiredNote = () => (
  <Text variant="note" center>
    注意：标记
    <Text color="price" bold>
      {' * '}
    </Text>
    为必填项
  </Text>
);

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: scaleSize(16),
    marginBottom: space.gap,
  },
});
