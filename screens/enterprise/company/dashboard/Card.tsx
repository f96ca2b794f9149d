/*
 * Gives the dashboard's cards a common frame: a header row with optional icon, title and optional
 * right-hand element, then the content. The title takes the spare width, which pushes right to the
 * edge. Plain text for right must come wrapped in a Text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { OrderBox } from '@/widgets/freight/OrderBox';
import { blue } from '../look';

type Props = { title: string; icon?: IconName; right?: ReactNode; children: ReactNode };

export const Card = ({ title, icon, right, children }: Props) => (
  <OrderBox>
    <View style={styles.head}>
      {icon && <IconFont name={icon} size={scaleSize(15)} color={blue} />}
      <Text variant="label" bold style={styles.title}>
        {title}
      </Text>
      {right}
    </View>
    {children}
  </OrderBox>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: scaleSize(46) },
  title: { flex: 1 },
});
