/*
 * Draws a message card with two equally wide buttons inside BaseDialog, which does the opening,
 * the closing and the animation. A caller opens it through `show` of the ref. Both buttons are
 * ClosingButtons, so a press first closes the dialog and only then reaches `onPress`, with true
 * from the left and false from the right. Leaving by the cover or the back button skips `onPress`
 * and ends in `onCoverPress` instead.
 */
import { StyleSheet, View } from 'react-native';

import { getSize, mOnePixel } from '@/core/look/getSize';
import { Text } from '@/core/look/Text';
import { BaseDialog, ClosingButton, type DialogProps } from './BaseDialog';

type Props = DialogProps & {
  messageText: string;
  messageTextColor?: string;
  messageTextSize?: number;
  /** The right button. */
  negativeText?: string;
  negativeColor?: string;
  negativeSize?: number;
  /** The left button. */
  positiveText?: string;
  positiveColor?: string;
  positiveSize?: number;
  /** True for the left button, false for the right one. */
  onPress?: (positive: boolean) => void;
};

/**
 * `ref` isn't picked out here: it travels in `dialog` with the cover options, so the caller's
 * handle is BaseDialog's own.
 */
export function AlertDialog({
  messageText,
  messageTextColor = '#444444',
  messageTextSize = 14,
  negativeText = 'cancel',
  negativeColor = '#666666',
  negativeSize = 16,
  positiveText = 'ok',
  positiveColor = '#1097D5',
  positiveSize = 16,
  onPress,
  ...dialog
}: Props) {
  return (
    <BaseDialog {...dialog}>
      <View role="dialog" style={styles.card}>
        <View style={styles.message}>
          <Text style={[styles.text, { fontSize: messageTextSize, color: messageTextColor }]}>
            {messageText}
          </Text>
        </View>
        <View style={styles.buttons}>
          <ClosingButton style={styles.button} onPress={() => onPress?.(true)}>
            <Text style={{ fontSize: positiveSize, color: positiveColor }}>{positiveText}</Text>
          </ClosingButton>
          <View style={styles.divider} />
          <ClosingButton style={styles.button} onPress={() => onPress?.(false)}>
            <Text style={{ fontSize: negativeSize, color: negativeColor }}>{negativeText}</Text>
          </ClosingButton>
        </View>
      </View>
    </BaseDialog>
  );
}

/**
 * The card's height is fixed: the buttons take getSize(45) of getSize(150), and the message gets
 * the rest and centres its text there. A longer text doesn't make the card grow.
 */
const styles = StyleSheet.create({
  card: {
    width: getSize(307),
    height: getSize(150),
    borderRadius: getSize(6),
    backgroundColor: '#ffffff',
  },
  message: { flex: 1, justifyContent: 'center', paddingHorizontal: getSize(15) },
  text: { fontWeight: '100', lineHeight: getSize(20), textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getSize(45),
    borderTopWidth: 0.5,
    borderColor: '#e6e6e6',
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: getSize(45) },
  divider: { width: mOnePixel, height: getSize(28), backgroundColor: '#e6e6e6' },
});
