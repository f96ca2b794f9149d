/*
 * Shows short messages above the app, whoever asks for them. Callers reach the mounted host
 * through one module variable, and the host keeps two independent slots, one for the app's toasts
 * and one for system toasts, so neither kind replaces the other. Each slot fades its message in,
 * holds it for a time, and removes it after fading out.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { getSize } from '@/core/look/getSize';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { SCREEN_HEIGHT, SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { drawSystemToasts } from '@/core/systemToast';
import { KeyboardRoom } from '@/widgets/kit/page/KeyboardRoom';

/**
 * Without a `place` the style `toast` positions it. `shownFor` is in milliseconds, 2000 when left
 * out.
 */
type Message = { text: string; icon?: IconName; place?: 'middle' | 'foot'; shownFor?: number };

/**
 * Set while `ToastHost` is mounted. A message sent at any other time is dropped, not queued.
 */
let listener: ((message: Message) => void) | undefined;

/** A short message over whatever is on the screen; the latest one wins. */
export const ToastComponent = {
  show(text: string, icon?: IconName) {
    listener?.({ text, icon });
  },
};

/** A toast in the middle of the window, and one that stays longer at its foot; a press ends both. */
export const toastShort = (text: unknown) => listener?.({ text: String(text), place: 'middle' });
export const toastLong = (text: unknown) =>
  listener?.({ text: String(text), place: 'foot', shownFor: 3500 });

const fading = 200;
/**
 * On a screen 375 wide this is 90. The 36 added below is one line of 20 with the system box's
 * padding of 8 above and below it, so the reach is 126.
 */
const systemToastFoot = 0.24 * SCREEN_WIDTH;

/** How far up from the window's foot, or from the keyboard, a system toast of one line reaches. */
export const systemToastReach = systemToastFoot + 36;

/** Draws every toast of the app, so that a message outlives the screen that showed it. */
export function ToastHost() {
  const toast = useFading();
  const system = useFading();
  const showToast = toast.show;
  const showSystem = system.show;
  // Both functions keep their identity for the host's whole life, so this subscribes once on
  // mounting. Were they made anew on each render, every toast would subscribe again.
  useEffect(() => {
    listener = showToast;
    const stopSystemToasts = drawSystemToasts((text) => showSystem({ text }));
    return () => {
      listener = undefined;
      stopSystemToasts();
    };
  }, [showToast, showSystem]);
  return (
    <>
      {system.message && (
        <Animated.View style={[styles.window, { opacity: system.opacity }]}>
          <KeyboardRoom>
            <View style={[styles.layer, styles.system]}>
              <Text accessibilityRole="alert" style={[styles.box, styles.systemBox, styles.text]}>
                {system.message.text}
              </Text>
            </View>
          </KeyboardRoom>
        </Animated.View>
      )}
      {toast.message && (
        <Animated.View
          style={[styles.layer, styles[toast.message.place ?? 'toast'], { opacity: toast.opacity }]}
        >
          <Pressable accessibilityRole="alert" style={styles.box} onPress={toast.hide}>
            {toast.message.icon && (
              <View style={styles.icon}>
                <IconFont name={toast.message.icon} size={scaleSize(20)} color="#fff" />
              </View>
            )}
            <Text style={styles.text}>{toast.message.text}</Text>
          </Pressable>
        </Animated.View>
      )}
    </>
  );
}

/** Shows a message, fades it in, and takes it away again after its time. */
function useFading() {
  const [message, setMessage] = useState<Message>();
  const [opacity] = useState(() => new Animated.Value(0));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Made once in a state initializer, which keeps them stable for the host's effect. They may
  // close over `opacity`, `timer` and `setMessage` because none of these changes between renders.
  const [{ show, hide }] = useState(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: fading, useNativeDriver: true });
    // A new fade on the same value stops this one with `finished` false. So a message shown
    // halfway through the fading of an older one isn't taken away by that older one's end.
    const hide = () => fade(0).start(({ finished }) => finished && setMessage(undefined));
    const show = (next: Message) => {
      // Otherwise the old timer would cut the new message short: with one shown at 0 ms and
      // another at 1500 ms, the second would start to fade at 2000 ms, after only 500.
      clearTimeout(timer.current);
      setMessage(next);
      fade(1).start();
      // The time includes the fade in but not the fade out: by default the message fades from 2000
      // ms and is gone at about 2200.
      timer.current = setTimeout(hide, next.shownFor ?? 2000);
    };
    return { show, hide };
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return { message, opacity, show, hide };
}

/**
 * `layer` lets touches through, box included. `middle` and `foot` come after it in the style array
 * and override that with `box-none`, so their boxes can be pressed while the area around them
 * still passes touches on. A toast without a `place` can't be pressed.
 */
const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  layer: { alignItems: 'center', paddingHorizontal: 20, pointerEvents: 'none' },
  toast: { position: 'absolute', left: 0, right: 0, top: SCREEN_HEIGHT - getSize(480) },
  middle: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'box-none' },
  foot: { position: 'absolute', left: 0, right: 0, bottom: '12%', pointerEvents: 'box-none' },
  system: { marginTop: 'auto', marginBottom: systemToastFoot },
  box: {
    paddingHorizontal: 10,
    paddingVertical: 12,
    borderRadius: 5,
    backgroundColor: '#393939',
    overflow: 'hidden',
  },
  systemBox: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 18 },
  icon: { alignItems: 'center', marginBottom: scaleSize(3) },
  text: { color: '#fff', fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
