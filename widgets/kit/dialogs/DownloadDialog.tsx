/*
 * Shows how far a download has come, as a bar with a text below it, in a BaseDialog. The caller
 * drives it through the ref: `show`, then `setProcess` as data arrives. The `active` prop unlocks
 * the button, which closes the dialog, empties the bar and then calls `onAction`. Bar and text are
 * kept outside BaseDialog's children, which are unmounted on closing, so `setProcess` also works
 * while the dialog is closed.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { getSize, mOnePixel } from '@/core/look/getSize';
import { Text } from '@/core/look/Text';
import { BaseDialog, ClosingButton, type DialogHandle, type DialogProps } from './BaseDialog';

export type DownloadDialogHandle = DialogHandle & {
  /** How much has arrived, from 0 to 1, and the text that says so. */
  setProcess: (fraction: number, totalText: string) => void;
};

/**
 * The inherited `ref` is left out because this handle has one method more than BaseDialog's.
 */
type Props = Omit<DialogProps, 'ref'> & {
  ref?: Ref<DownloadDialogHandle>;
  title?: string;
  titleColor?: string;
  titleSize?: number;
  /** Whether the download can be opened. */
  active?: boolean;
  actionText?: string;
  totalTextColor?: string;
  totalTextSize?: number;
  onAction?: () => void;
};

export function DownloadDialog({
  ref,
  title = '视频下载',
  titleColor = '#333333',
  titleSize = 14,
  active = false,
  actionText = '打开',
  totalTextColor = '#666666',
  totalTextSize = 12,
  onAction,
  ...cover
}: Props) {
  // BaseDialog's own handle, to which the handle given to the caller passes its calls.
  const dialog = useRef<DialogHandle>(null);
  const [progress] = useState(() => new Animated.Value(0));
  const [total, setTotal] = useState('');
  // Before the inner ref is set, `isShowing` gives false. `async` makes `show` and `dismiss`
  // return a promise even then, so a caller can await them at any time.
  useImperativeHandle(ref, () => ({
    isShowing: () => dialog.current?.isShowing() ?? false,
    show: async () => dialog.current?.show(),
    dismiss: async () => dialog.current?.dismiss(),
    setProcess: (fraction, totalText) => {
      setTotal(totalText);
      // The text changes at once, while the bar springs after it. The native driver can't animate
      // a width, so it has to be off here.
      Animated.spring(progress, { toValue: fraction, useNativeDriver: false }).start();
    },
  }));
  // Clamped, so a spring that overshoots, or a fraction above 1, can't draw the bar beyond its
  // track: 0.5 gives half of getSize(280), and 1.2 still gives getSize(280).
  const width = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [0, getSize(280)],
    extrapolate: 'clamp',
  });
  return (
    <BaseDialog {...cover} ref={dialog}>
      <View role="dialog" style={styles.card}>
        <Text style={[styles.title, { fontSize: titleSize, color: titleColor }]}>{title}</Text>
        <View style={styles.track}>
          <Animated.View style={[styles.bar, { width }]} />
        </View>
        <Text
          style={[
            styles.total,
            { fontSize: totalTextSize, lineHeight: totalTextSize, color: totalTextColor },
          ]}
        >
          {total}
        </Text>
        <ClosingButton
          disabled={!active}
          style={[styles.action, !active && styles.inactive]}
          onPress={() => {
            // Runs after the dialog has closed, so the bar isn't seen jumping back. `setValue`
            // also stops a spring that is still running, which would otherwise fill the bar again.
            progress.setValue(0);
            onAction?.();
          }}
        >
          <Text style={styles.actionLabel}>{actionText}</Text>
        </ClosingButton>
      </View>
    </BaseDialog>
  );
}

/**
 * The track's width must stay equal to the end of the bar's output range, or a full bar would not
 * match its track.
 */
const styles = StyleSheet.create({
  card: {
    width: getSize(307),
    marginBottom: getSize(30),
    borderRadius: getSize(5),
    backgroundColor: '#ffffff',
  },
  title: { marginTop: getSize(15), marginLeft: getSize(15) },
  track: {
    alignSelf: 'center',
    width: getSize(280),
    height: 4,
    marginTop: getSize(25),
    borderRadius: 2,
    backgroundColor: '#d3d3d3',
  },
  bar: { height: 4, borderRadius: 2, backgroundColor: '#1097D5' },
  total: {
    marginTop: getSize(5),
    marginBottom: getSize(15),
    paddingRight: getSize(12),
    textAlign: 'right',
  },
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    height: getSize(40),
    borderTopWidth: mOnePixel,
    borderColor: '#e6e6e6',
  },
  inactive: { opacity: 0.5 },
  actionLabel: { fontSize: getSize(16), color: '#1097D5' },
});
