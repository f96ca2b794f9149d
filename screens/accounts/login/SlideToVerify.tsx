/*
 * Draws a bar with a knob that is dragged from its left edge to the right, and reports the arrival
 * through `onEnd`. It keeps no verdict of its own: `useSlide` moves the knob, and the parent
 * answers by setting `verified`. That changes the face, the label and the icon, pins the knob at
 * the end and locks the slide.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { useSlide } from '@/widgets/kit/forms/useSlide';

type Props = {
  /** Shows the bar as done, and holds it. */
  verified: boolean;
  /** The knob was let go at its end. */
  onEnd: () => void;
};

/**
 * Worked out once, when the module loads. On a screen 400 wide the bar is 328 wide.
 */
const width = SCREEN_WIDTH * 0.82;
const knobSize = 40;
/**
 * The knob is placed by its left edge, so its way ends one knob width before the end of the bar:
 * 328 - 40 = 288.
 */
const end = width - knobSize;

/** A bar whose knob a person drags to the right end. Dragging draws nothing but the knob. */
export function SlideToVerify({ verified, onEnd }: Props) {
  const { offset, knob } = useSlide({ end, locked: verified, onEnd });
  return (
    <View style={styles.track}>
      {verified ? (
        <LinearGradient
          colors={[accents.customer.main, accents.customer.from]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.face}
        />
      ) : (
        <View style={[styles.face, styles.waiting]} />
      )}
      <Text style={[styles.label, verified && styles.verifiedLabel]}>
        {verified ? '验证通过' : '向右滑动完成验证'}
      </Text>
      <Animated.View
        {...knob}
        testID="slide-knob"
        style={[styles.knob, verified ? styles.atEnd : { transform: [{ translateX: offset }] }]}
      >
        <View style={styles.tile}>
          <IconFont
            name={verified ? 'duihao' : 'huadong'}
            size={scaleSize(16)}
            color={verified ? accents.customer.main : colors.textFaint}
          />
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The face is drawn before the label and the knob, so it lies beneath them. `atEnd` puts `left` at
 * the same distance that the offset reaches at the end, which lets the knob change from a
 * transform to a fixed place without a jump.
 */
const styles = StyleSheet.create({
  track: {
    alignSelf: 'center',
    justifyContent: 'center',
    width,
    height: knobSize,
    borderRadius: 6,
    overflow: 'hidden',
    userSelect: 'none',
  },
  face: { ...StyleSheet.absoluteFill },
  waiting: { backgroundColor: '#ccc', opacity: 0.6 },
  label: { fontSize: type.label, color: colors.textSoft, textAlign: 'center' },
  verifiedLabel: { color: colors.textOnAccent },
  knob: {
    position: 'absolute',
    left: 0,
    width: knobSize,
    height: knobSize,
    padding: 2,
  },
  atEnd: { left: end },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: colors.surface,
  },
});
