import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { ownFinger } from '@/platform/ownFinger';
import { FootBar } from '@/widgets/kit/buttons/FootButton';
import { useSlide } from '@/widgets/kit/forms/useSlide';

type Props = {
  label: string;
  /** The bar stays full and locked until this has settled. */
  action: () => unknown;
};

const width = SCREEN_WIDTH - 2 * space.edge;
const side = scaleSize(50);
const end = width - side;

/** At the foot of a page: a handle to drag to the right end. */
export function SlideToConfirmBar({ label, action }: Props) {
  const [confirm, busy] = useSubmit(action);
  const { offset, knob } = useSlide({ end, locked: busy, onEnd: confirm });
  const moved = { transform: [{ translateX: offset }] };
  return (
    <FootBar>
      <View ref={ownFinger} style={styles.track}>
        <Text variant="header" color="white" bold center>
          {label}
        </Text>
        <Animated.View style={[styles.fill, moved]} />
        <Animated.View
          {...knob}
          testID="slide-knob"
          accessible
          aria-label={`滑动确认${label}`}
          accessibilityActions={[{ name: 'activate' }]}
          style={[styles.handle, moved]}
          onAccessibilityAction={confirm}
        >
          <IconFont name="icon_hua" size={scaleSize(16)} color={colors.textOnAccent} />
        </Animated.View>
        {busy && (
          <View style={styles.full}>
            <ActivityIndicator color={colors.textOnAccent} accessibilityLabel="正在提交" />
          </View>
        )}
      </View>
    </FootBar>
  );
}

const trackColor = '#4CB2F3';
const dark = { position: 'absolute', height: side, backgroundColor: accents.freight.main } as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  track: {
    alignSelf: 'center',
    justifyContent: 'center',
    width,
    height: side,
    borderRadius: side / 2,
    overflow: 'hidden',
    backgroundColor: trackColor,
    userSelect: 'none',
  },
  fill: { ...dark, left: side / 2 - width, width },
  handle: { ...dark, ...centred, left: 0, width: side, borderRadius: side / 2 },
  full: { ...dark, ...centred, left: 0, width, pointerEvents: 'none' },
});
