import { StyleSheet } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, translucent } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

type Props = { icon: IconName; label: string; onPress: () => void };

/** A page's one action, over the foot of its list. */
export function FloatingButton({ icon, label, onPress }: Props) {
  return (
    <DebouncedTouchable style={styles.pill} Click={onPress}>
      <IconFont name={icon} size={scaleSize(14)} color={colors.textOnAccent} />
      <Text variant="label" color="white" bold>
        {label}
      </Text>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: 44,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: scaleSize(40),
    paddingHorizontal: 24,
    borderRadius: scaleSize(20),
    backgroundColor: colors.price,
    boxShadow: `0 3px 10px ${translucent(accents.customer.main, 0.4)}`,
  },
});
