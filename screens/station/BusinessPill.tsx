/*
 * Shows a small rounded label that reads 营业中 when `open` is true and 未营业 otherwise, in the same
 * colours either way.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/core/look/Text';

export const BusinessPill = ({ open }: { open: boolean }) => (
  <Text variant="tiny" color="#10AEFD" style={styles.pill}>
    {open ? '营业中' : '未营业'}
  </Text>
);

const styles = StyleSheet.create({
  pill: {
    flexShrink: 0,
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#CFEFFE',
  },
});
