import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { useNotedChange } from '@/core/input/taps';
import { colors } from '@/core/look/theme';
import { useBackCloses } from './useBackCloses';

type Props = {
  shown: boolean;
  /** The mask or the back button was pressed. */
  closeMask: () => void;
  popupHeight?: number;
  /** Where it hangs, from the top of the parent. */
  topHeight?: number;
  isRaidus?: boolean;
  children: ReactNode;
};

/** A panel that drops down under a bar, over what lies below it. */
export function DropDownMaskView(props: Props) {
  // Stays while it closes.
  const [present, setPresent] = useState(props.shown);
  if (props.shown && !present) setPresent(true);
  return present && <Panel {...props} onClosed={() => setPresent(false)} />;
}

function Panel({
  shown,
  closeMask,
  popupHeight = 216,
  topHeight = 40,
  isRaidus = false,
  children,
  onClosed,
}: Props & { onClosed: () => void }) {
  const [opened] = useState(() => new Animated.Value(0));
  const closed = useNewest(onClosed);
  useEffect(() => {
    const moving = Animated.timing(opened, {
      toValue: shown ? 1 : 0,
      duration: 300,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    moving.start(({ finished }) => finished && !shown && closed());
    return () => moving.stop();
  }, [opened, shown, closed]);

  useBackCloses(shown, closeMask);
  useNotedChange(shown);

  const translateY = opened.interpolate({
    inputRange: [0, 1],
    outputRange: [-popupHeight, 0],
  });
  return (
    <View style={[styles.layer, { top: topHeight }, !shown && styles.closing]}>
      <Animated.View style={[styles.mask, { opacity: opened }]}>
        <Pressable accessibilityLabel="关闭" style={styles.fill} onPress={closeMask} />
      </Animated.View>
      <Animated.View
        style={[
          styles.panel,
          isRaidus && styles.rounded,
          { height: popupHeight, transform: [{ translateY }] },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  closing: { pointerEvents: 'box-only' },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.6)' },
  fill: { flex: 1 },
  panel: { backgroundColor: colors.surface, overflow: 'hidden' },
  rounded: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
});
