/*
 * Draws the coloured top of an ordering form, with the back arrow and a menu button on a
 * transparent bar. A picture chooses the tall layout and covers the gradient; without one the
 * gradient shows and the bar sets the height. Both layouts pull the content after them upwards by
 * the same overlap.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type Accent } from '@/core/look/theme';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { Picture } from '@/widgets/kit/pictures/Picture';

type Props = {
  picture?: string;
  /** The ground without a picture. */
  accent: Accent;
  /** Beside the person who opens the drawer. */
  label?: string;
  back: () => void;
  onMenu: () => void;
};

/** The banner with the bar on it; what follows overlaps its lower edge. */
export function IssuingTop({ picture, accent, label, back, onMenu }: Props) {
  const white = colors.textOnAccent;
  const menu = (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label ?? '菜单'}
      hitSlop={12}
      style={styles.menu}
      onPress={onMenu}
    >
      <IconFont name="icon_geren" size={scaleSize(18)} color={white} />
      {label && (
        <>
          <Text variant="label" color="white">
            {label}
          </Text>
          <IconFont name="right_icon" size={scaleSize(8)} color={white} style={styles.down} />
        </>
      )}
    </TouchableOpacity>
  );
  return (
    <LinearGradient colors={[accent.to, accent.from]} style={picture ? styles.tall : styles.low}>
      {!!picture && <Picture uri={picture} style={styles.picture} />}
      <ScreenBar tint={white} back={back} right={menu} style={styles.bar} />
    </LinearGradient>
  );
}

/**
 * Keeps the proportion 375 to 210: a screen 750 wide gives a height of 420.
 */
const height = (SCREEN_WIDTH * 210) / 375;
/**
 * The low layout also adds this as padding, so that the content pulled up doesn't cover the bar.
 */
const overlap = scaleSize(36);

const styles = StyleSheet.create({
  tall: { height, marginBottom: -overlap },
  low: { paddingBottom: overlap + space.gap, marginBottom: -overlap },
  picture: { position: 'absolute', width: SCREEN_WIDTH, height },
  bar: { backgroundColor: 'transparent' },
  menu: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: space.edge },
  down: { transform: [{ rotate: '90deg' }] },
});
