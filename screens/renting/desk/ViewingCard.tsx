/*
 * Draws one viewing as a card: a head row with its number and whatever the caller passes as
 * children, then the customer, the time and the comment as labelled facts. It keeps no state and
 * formats nothing, so times must arrive as finished text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { Fact } from '../house/Block';

type Props = {
  number: string;
  leaser?: string;
  time?: string;
  comment?: string;
  /** At the right of the number. */
  children: ReactNode;
};

export function ViewingCard({ number, leaser, time, comment, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text variant="body" style={styles.number}>
          预约编号：{number}
        </Text>
        {children}
      </View>
      <Fact label="看房人" wide value={leaser} />
      <Fact label="带看时间" value={time} />
      <Fact label="备注信息" value={comment} />
    </View>
  );
}

/**
 * The number's flex of 1 takes the free width of the head row, which pushes the children to the
 * right edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: scaleSize(14),
    backgroundColor: colors.surface,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: scaleSize(44),
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  number: { flex: 1 },
});
