import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';

type Props = { leftContent: string; rightContent: ReactNode };

function LabelValueRow({ leftContent, rightContent }: Props) {
  return (
    <View style={styles.row}>
      <Text variant="body" style={styles.label}>
        {leftContent}
      </Text>
      {typeof rightContent === 'string' ? (
        <Text variant="body" color="soft" style={styles.value}>
          {rightContent}
        </Text>
      ) : (
        rightContent
      )}
    </View>
  );
}

/** A row without a value is left out. */
export type Fact = readonly [label: string, value: ReactNode];

export const Facts = ({ rows }: { rows: readonly Fact[] }) => (
  <View style={styles.rows}>
    {rows.map(
      ([label, value], index) =>
        !!value && <LabelValueRow key={index} leftContent={label} rightContent={value} />,
    )}
  </View>
);

const styles = StyleSheet.create({
  rows: { paddingVertical: scaleSize(6) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: scaleSize(6),
  },
  label: { flexShrink: 1 },
  value: { flexGrow: 1, maxWidth: '76%', textAlign: 'right' },
});
