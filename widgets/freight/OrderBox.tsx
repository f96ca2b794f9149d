/*
 * Supplies the white boxes, titles and thin lines from which order pages and cards are put
 * together. `OrderBox` joins them for a page, while `boxes` is exported for views that need the
 * look alone, as the order card does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';

type Props = { title?: string; children?: ReactNode; style?: StyleProp<ViewStyle> };

/** A white box of an order's page, under its title if it has one. */
export function OrderBox({ title, children, style }: Props) {
  // The title is a sibling above the box, not inside it, so `style` reaches only the box. It comes
  // last and can override the box's own look and margins.
  return (
    <>
      {title && <BoxTitle>{title}</BoxTitle>}
      <View style={[boxes.box, boxes.placed, style]}>{children}</View>
    </>
  );
}

/**
 * `right` is pushed to the far end of the title's line.
 */
export function BoxTitle({ children, right }: { children: string; right?: ReactNode }) {
  return (
    <View style={styles.title}>
      <Text variant="body" bold>
        {children}
      </Text>
      {right}
    </View>
  );
}

export const Hairline = () => <View style={styles.line} />;

/**
 * `box` is the look without a place; `placed` adds the page's margins.
 */
export const boxes = StyleSheet.create({
  box: {
    paddingHorizontal: space.edge,
    borderRadius: 8,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(0,0,0,0.06)',
  },
  placed: { marginHorizontal: space.edge, marginTop: space.gap },
  /** Over a map. */
  floating: { marginHorizontal: space.edge, boxShadow: '0 2px 12px rgba(0,0,0,0.16)' },
});

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: space.edge,
    marginTop: scaleSize(15),
  },
  line: { borderTopWidth: hairline, borderColor: colors.line },
});
