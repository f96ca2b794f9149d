import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

type Props = { children: ReactNode; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The white card that order lists and order pages are made of. */
export function OrderCard({ children, onPress, style }: Props) {
  return (
    <Tappable onPress={onPress} style={[styles.card, style]}>
      {children}
    </Tappable>
  );
}

/** A plain view unless there is something to do. It has no role, since buttons may lie in it. */
export function Tappable({ children, onPress, style }: Props) {
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <DebouncedTouchable Click={onPress} accessible={false} accessibilityRole="none" style={style}>
      {children}
    </DebouncedTouchable>
  );
}

type StoreProps = {
  name: string;
  /** 2 a cloud store; without one there is no glyph. */
  storeType?: number;
  arrow?: boolean;
  /** At the right end, in red. */
  state?: string;
  /** There too, in grey. */
  note?: string;
  onPress?: () => void;
};

export function StoreRow({ name, storeType, arrow = true, state, note, onPress }: StoreProps) {
  return (
    <Tappable onPress={onPress} style={styles.store}>
      {!!storeType && (
        <IconFont
          name={storeType === 2 ? 'icon_shop_01' : 'icon_shop_02'}
          size={scaleSize(15)}
          color={colors.text}
        />
      )}
      <Text variant="label" bold numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {arrow && <IconFont name="right_icon" size={scaleSize(10)} color={colors.textFaint} />}
      <Text variant="body" color="price" style={styles.state}>
        {state}
      </Text>
      {!!note && <Text variant="note">{note}</Text>}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.edge, borderRadius: 8, backgroundColor: colors.surface },
  store: { flexDirection: 'row', alignItems: 'center', gap: 6, height: scaleSize(42) },
  name: { flexShrink: 1 },
  state: { flexShrink: 0, marginLeft: 'auto' },
});
