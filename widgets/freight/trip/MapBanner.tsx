import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { boxes } from '../OrderBox';
import { Disc } from './OrderContactBar';

type Props = {
  children: ReactNode;
  /** Stays whole after a text that is cut. */
  tail?: ReactNode;
  action?: { label: string; icon?: IconName; onPress: () => void };
};

/** A line of news over the top of an order's map. */
export function MapBanner({ children, tail, action }: Props) {
  return (
    <View style={[boxes.box, boxes.floating, styles.banner]}>
      <Disc icon="icon_laba" />
      <View style={styles.texts}>
        <Text variant="body" numberOfLines={1} style={styles.cut}>
          {children}
        </Text>
        {tail && (
          <Text variant="body" style={styles.whole}>
            {tail}
          </Text>
        )}
      </View>
      {action && (
        <DebouncedTouchable hitSlop={12} style={styles.action} Click={action.onPress}>
          {action.icon && <IconFont name={action.icon} size={scaleSize(12)} color={colors.link} />}
          <Text variant="body" color="link">
            {action.label}
          </Text>
        </DebouncedTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 8,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: scaleSize(42),
  },
  texts: { flex: 1, flexDirection: 'row' },
  cut: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
