import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { colors, space } from '@/core/look/theme';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { businesses, type Business } from './orderModel';

/** The white bar at the foot of an order's page. */
export const ActionBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

type Props = { business?: Business; children: string; onPress: () => void; busy?: boolean };

/** The bar with one button: round for freight, nearly square for errands. */
export const ActionButton = ({ business = 'f', ...button }: Props) => (
  <ActionBar>
    <View style={styles[business]}>
      <FootButton {...button} color={businesses[business].color} />
    </View>
  </ActionBar>
);

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: space.edge,
    paddingVertical: 8,
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  f: { borderRadius: scaleSize(25), overflow: 'hidden' },
  e: { borderRadius: 8, overflow: 'hidden' },
});
