/*
 * Draws a panel from the right edge that leaves a strip of the dimmed screen uncovered on its
 * left. Unlike a drawer with a handle, it is controlled by its caller: `shown` mounts the overlay,
 * and a press on the strip or the back button merely calls `hide`. The children sit in a
 * `KeyboardRoom` that is given the lower inset.
 */
import { useContext, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { KeyboardRoom } from '@/widgets/kit/page/KeyboardRoom';
import { Beside } from './Beside';
import { Overlay, useOverlayProgress } from './Overlay';

type Props = {
  shown: boolean;
  /** The strip beside the panel or the back button was pressed. */
  hide: () => void;
  /** Of the strip on the left that stays uncovered. */
  width?: number;
  modalBoxBg?: string;
  isRaidus?: boolean;
  /**
   * Left out, it counts as true. When false, the strip is disabled and `hide` isn't called for the
   * back button either, though the overlay still consumes that press, so the screen below doesn't
   * go back.
   */
  transparentIsClick?: boolean;
  children: ReactNode;
};

/** A drawer for filters that slides in from the right, over the whole screen. */
export function SideDrawerView({ shown, ...drawer }: Props) {
  if (!shown) return null;
  return (
    <Overlay duration={200} onBack={drawer.transparentIsClick === false ? undefined : drawer.hide}>
      <Drawer {...drawer} />
    </Overlay>
  );
}

/**
 * On a screen of 375 the strip is 43 wide and the panel takes the other 332.
 */
const uncovered = (SCREEN_WIDTH * 43) / 375;

function Drawer({
  hide,
  width = uncovered,
  modalBoxBg = colors.surface,
  isRaidus = false,
  transparentIsClick = true,
  children,
}: Omit<Props, 'shown'>) {
  const insets = useContext(SafeAreaInsetsContext);
  // The panel fills what the strip leaves, so this distance is exactly its width: 375 - 43 = 332
  // puts it just past the right edge.
  const translateX = useOverlayProgress().interpolate({
    inputRange: [0, 1],
    outputRange: [SCREEN_WIDTH - width, 0],
  });
  return (
    <View style={styles.screen}>
      <Beside disabled={!transparentIsClick} style={{ width }} onPress={hide} />
      <Animated.View
        style={[
          styles.panel,
          isRaidus && styles.rounded,
          { backgroundColor: modalBoxBg, transform: [{ translateX }] },
        ]}
      >
        <KeyboardRoom kept={insets?.bottom}>{children}</KeyboardRoom>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: 'rgba(0,0,0,0.6)' },
  panel: { flex: 1, overflow: 'hidden' },
  rounded: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
});
