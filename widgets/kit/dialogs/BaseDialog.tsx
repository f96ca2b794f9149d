import {
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Animated,
  Keyboard,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { getSize } from '@/core/look/getSize';
import { Beside } from '@/widgets/kit/overlays/Beside';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { KeyboardRoom } from '@/widgets/kit/page/KeyboardRoom';

export type DialogHandle = {
  isShowing: () => boolean;
  /** Resolves when the dialog has opened. */
  show: () => Promise<void>;
  /** Resolves when the dialog has closed. */
  dismiss: () => Promise<void>;
};

/** What every dialog and picker of the kit takes besides its own options. */
export type DialogProps = {
  ref?: Ref<DialogHandle>;
  /** Whether a tap on the cover, or the back button, closes it. */
  coverClickable?: boolean;
  onCoverPress?: () => void;
  showAnimationType?: 'spring' | 'timing';
};

type Props = DialogProps & { children: ReactNode; position?: 'center' | 'bottom' };

const Dismiss = createContext<() => Promise<void>>(() => Promise.resolve());

/** Closes the dialog that the caller is drawn in. */
export const useDismiss = () => useContext(Dismiss);

/**
 * A dialog over its screen and the header, opened by `show` of its ref. The back button does what a
 * tap on the cover does. Its children are mounted anew at each opening.
 */
export function BaseDialog({
  ref,
  children,
  position = 'center',
  coverClickable = true,
  onCoverPress,
  showAnimationType = 'spring',
}: Props) {
  const [shown, setShown] = useState(false);
  const [closing, setClosing] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const open = useNewest(
    () =>
      new Promise<void>((opened) => {
        const settings = { toValue: 1, useNativeDriver: true };
        const moving =
          showAnimationType === 'spring'
            ? Animated.spring(progress, { ...settings, speed: 20, bounciness: 0 })
            : Animated.timing(progress, { ...settings, duration: 300 });
        moving.start(() => opened());
      }),
  );
  const dismiss = useNewest(
    () =>
      new Promise<void>((closed) => {
        Keyboard.dismiss();
        setClosing(true);
        Animated.timing(progress, { toValue: 0, duration: 200, useNativeDriver: true }).start(
          ({ finished }) => {
            // It isn't finished if `show` has taken over.
            if (finished) setShown(false);
            closed();
          },
        );
      }),
  );
  const leave = () => {
    if (coverClickable) void dismiss().then(onCoverPress);
  };
  useImperativeHandle(ref, () => ({
    isShowing: () => shown,
    show: () => {
      setShown(true);
      setClosing(false);
      return open();
    },
    dismiss,
  }));
  useEffect(() => () => progress.stopAnimation(), [progress]);
  if (!shown) return null;
  const coverOpacity = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0, 1, 1],
    extrapolate: 'clamp',
  });
  const contentOpacity = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0, 0, 1],
    extrapolate: 'clamp',
  });
  const offset = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [getSize(200), getSize(200), 0],
  });
  return (
    <Overlay duration={0} sinking={closing} onBack={leave}>
      <Animated.View style={[styles.cover, closing && styles.closing, { opacity: coverOpacity }]}>
        <KeyboardRoom>
          <Beside accessible={false} style={StyleSheet.absoluteFill} onPress={leave} />
          <Animated.View
            style={[
              styles[position],
              { opacity: contentOpacity, transform: [{ translateY: offset }] },
            ]}
          >
            <Dismiss.Provider value={dismiss}>{children}</Dismiss.Provider>
          </Animated.View>
        </KeyboardRoom>
      </Animated.View>
    </Overlay>
  );
}

type ButtonProps = TouchableOpacityProps & {
  /** Called at once. */
  before?: () => void;
  /** Called when the dialog has closed. */
  onPress?: () => void;
};

/** A button that closes the dialog around it and only then reports the press. */
export function ClosingButton({ before, onPress, ...surface }: ButtonProps) {
  const dismiss = useContext(Dismiss);
  const report = useNewest(() => onPress?.());
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      {...surface}
      onPress={() => {
        before?.();
        void dismiss().then(report);
      }}
    />
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.314)' },
  closing: { pointerEvents: 'box-only' },
  center: { marginVertical: 'auto', alignSelf: 'center' },
  bottom: { marginTop: 'auto' },
});
