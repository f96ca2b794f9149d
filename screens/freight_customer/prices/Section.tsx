import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

type Props = { title: string; children: ReactNode; last?: boolean };

/** A titled part of a white page, with a line under it unless it is the last. */
export const Section = ({ title, children, last }: Props) => (
  <View style={[styles.section, !last && styles.line]}>
    <Text variant="title" bold style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingBottom: scaleSize(6) },
  line: { borderBottomWidth: hairline, borderColor: colors.line },
  title: { marginTop: scaleSize(18), marginBottom: scaleSize(4) },
});
