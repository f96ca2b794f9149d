import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

/** A white part of a details page. */
export function Block({ title, children }: { title?: string; children?: ReactNode }) {
  return (
    <View style={styles.block}>
      {!!title && (
        <Text role="heading" variant="large" bold>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

// Short labels are spread to the width of four characters.
const spread: Record<string, string> = {
  订单号: '订\u00a0\u00a0单\u00a0\u00a0号',
  中介费: '中\u00a0\u00a0介\u00a0\u00a0费',
  收据: '收\u2003\u2003据',
  租客: '租\u2003\u2003客',
  房东: '房\u2003\u2003东',
};

type FactProps = {
  label: string;
  value?: string | number;
  /** Makes the value a link. */
  onPress?: () => void;
  /** Of the link. */
  color?: string;
  /** The value stands where it would after a label of four characters. */
  wide?: boolean;
};

export function Fact({ label, value, wide, onPress, color = accents.renting.main }: FactProps) {
  const caption = (
    <Text variant="body" color="faint" style={(wide || label in spread) && styles.wide}>
      {spread[label] ?? label}
    </Text>
  );
  return onPress ? (
    <DebouncedTouchable Click={onPress} hitSlop={5} opacity={0.6} style={styles.fact}>
      {caption}
      <Text variant="body" color={color}>
        {value}
      </Text>
    </DebouncedTouchable>
  ) : (
    <View style={styles.fact}>
      {caption}
      <Text variant="body" style={styles.rest}>
        {value}
      </Text>
    </View>
  );
}

/** Two facts side by side. */
export function FactPair({ children }: { children: ReactNode }) {
  return (
    <View style={styles.pair}>
      {Children.map(children, (child) => (
        <View style={styles.rest}>{child}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: scaleSize(12),
    paddingHorizontal: space.edge,
    paddingVertical: scaleSize(16),
    backgroundColor: colors.surface,
  },
  fact: { flexDirection: 'row', alignItems: 'baseline', gap: scaleSize(12) },
  wide: { minWidth: 4 * type.body },
  pair: { flexDirection: 'row', alignItems: 'baseline' },
  rest: { flex: 1 },
});
