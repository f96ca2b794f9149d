import { StyleSheet } from 'react-native';

import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { textWidth } from './chartLayout';

export const labelSize = 11;
export const labelHeight = 14;

type Props = {
  x: number;
  y: number;
  /** Which part of the text lies at `x`. */
  align: 'left' | 'center' | 'right';
  room?: number;
  color?: string;
  children: string;
};

export function ChartLabel({ x, y, align, room = Infinity, color, children }: Props) {
  const width = Math.min(room, textWidth(children, labelSize) + 12);
  const left = x - { left: 0, center: width / 2, right: width }[align];
  return (
    <Text
      numberOfLines={1}
      style={[
        styles.label,
        { left, top: y - labelHeight / 2, width, textAlign: align },
        color !== undefined && { color },
      ]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    fontSize: labelSize,
    lineHeight: labelHeight,
    color: colors.textFaint,
  },
});
