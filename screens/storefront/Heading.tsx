import { StyleSheet } from 'react-native';

import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';

export const Heading = ({ children }: { children: string }) => (
  <Text variant="title" bold accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: { paddingHorizontal: space.edge, paddingTop: 16, paddingBottom: 8 },
});
