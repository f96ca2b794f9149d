/*
 * Slides a panel of given content up from the foot of the window, opened and closed through a ref
 * handle instead of props. While shown, it hands a dimmed screen to `Overlay`, whose progress
 * value moves the panel. Once it returns null, the overlay keeps the last content while it fades,
 * so the panel slides down again.
 */
import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { colors } from '@/core/look/theme';
import { statusBarHeight } from '@/core/navigation/headerHeight';
import { Beside } from './Beside';
import { Overlay, useOverlayProgress } from './Overlay';

export type PopBottomHandle = { _showTipView: () => void; _hiddenTipView: () => void };

type Props = {
  ref?: Ref<PopBottomHandle>;
  popupHeight?: number;
  /** "radius" rounds the upper corners. */
  style?: 'radius';
  /** "publish" tells the screen by `closeMask` that the user closed the panel. */
  source?: string;
  closeMask?: () => void;
  children?: ReactNode;
};

/** A panel of the screen's own content that slides up from the bottom. */
export function PopBottom({ ref, popupHeight = 216, style, source, closeMask, children }: Props) {
  const [shown, setShown] = useState(false);
  useImperativeHandle(
    ref,
    () => ({ _showTipView: () => setShown(true), _hiddenTipView: () => setShown(false) }),
    [],
  );
  if (!shown) return null;
  // Serves the press beside the panel and the back button. `_hiddenTipView` sets the state
  // directly, so a screen that closes its own panel gets no `closeMask` call.
  const close = () => {
    setShown(false);
    if (source === 'publish') closeMask?.();
  };
  return (
    <Overlay duration={300} onBack={close}>
      <View style={styles.screen}>
        <Beside style={styles.beside} onPress={close} />
        <Panel height={popupHeight + statusBarHeight} rounded={style === 'radius'}>
          {children}
        </Panel>
      </View>
    </Overlay>
  );
}

type PanelProps = { height: number; rounded: boolean; children: ReactNode };

/**
 * A component of its own because the progress comes from a context that exists only inside the
 * overlay's layer; read in `PopBottom`, it would be a fixed 1 and nothing would slide.
 */
function Panel({ height, rounded, children }: PanelProps) {
  // With a height of 240, the panel starts 240 lower, just out of sight, stands at 120 when
  // progress is 0.5, and rests at 0.
  const translateY = useOverlayProgress().interpolate({
    inputRange: [0, 1],
    outputRange: [height, 0],
  });
  return (
    <Animated.View
      style={[styles.panel, rounded && styles.rounded, { height, transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'rgba(0,0,0,0.4)' },
  beside: { flex: 1 },
  panel: { backgroundColor: colors.surface },
  rounded: { borderTopLeftRadius: 4, borderTopRightRadius: 4 },
});
