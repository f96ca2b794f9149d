/*
 * Shows a code in boxes while one invisible text field over them does the typing. Each change goes
 * through typedCode and on to `onChangeText`; the caller must hand the result back as
 * `verifyCode`, from which both the boxes and the field are drawn. The caret is kept behind the
 * last digit, and a full code closes the keyboard.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  PixelRatio,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text, TextInput, type TextInputHandle } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { typedCode } from './typedCode';

export type VerifyCodeInputHandle = { inputBlur: () => void; inputFocus: () => void };

type Props = {
  verifyCodeLength: number;
  /** The digits to show. */
  verifyCode: string;
  /**
   * Not called for a change that is refused or leaves the code as it was.
   */
  onChangeText: (code: string) => void;
  /** Shows every digit as "*". */
  isPassword?: boolean;
  autoFocus?: boolean;
  /** When set, the next box is marked by its underline instead of a frame. */
  source?: string;
  /** With `source`: whether that underline is red. */
  IsClick?: boolean;
  verifyContainer?: StyleProp<ViewStyle>;
  /**
   * Goes on each box. With `source` it has to give the bottom border a width, since the mark sets
   * only its colour.
   */
  textInputItem?: StyleProp<TextStyle>;
  ref?: Ref<VerifyCodeInputHandle>;
};

/** A row of boxes for a code or a password of digits. */
export function VerifyCodeInput({
  verifyCodeLength,
  verifyCode,
  onChangeText,
  isPassword = false,
  autoFocus = true,
  source,
  IsClick = true,
  verifyContainer,
  textInputItem,
  ref,
}: Props) {
  const input = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => ({
    inputBlur: () => input.current?.blur(),
    inputFocus: () => input.current?.focus(),
  }));
  // Each time the caret strays, a new record makes the field put it back.
  const [caret, setCaret] = useState({ start: verifyCode.length, end: verifyCode.length });
  // Set while rendering, so that the field gets the new text and its caret together: from '12' to
  // '123' the caret goes from 2 to 3. The lengths then agree, which ends the repeat.
  if (caret.start !== verifyCode.length)
    setCaret({ start: verifyCode.length, end: verifyCode.length });
  const change = (typed: string) => {
    const code = typedCode(verifyCode, typed, verifyCodeLength);
    // Undefined stands for a change with something other than digits, such as '12a'. With a length
    // of 4, a fifth digit after '1234' gives '1234' again and stops here too.
    if (code === undefined || code === verifyCode) return;
    if (code.length === verifyCodeLength) input.current?.blur();
    onChangeText(code);
  };
  // Meant for the box at `verifyCode.length`: after '12' that is index 2, the third box. A full
  // code has no such box, so none is marked.
  const marked = source
    ? IsClick && { borderBottomColor: accents.customer.main }
    : { borderWidth: 1, borderColor: accents.customer.from };
  return (
    <View
      style={[styles.container, verifyCodeLength === 4 && styles.shortContainer, verifyContainer]}
    >
      {Array.from({ length: verifyCodeLength }, (_box, index) => (
        <View
          key={index}
          style={[styles.box, textInputItem, index === verifyCode.length && marked]}
        >
          <Text style={styles.digit}>
            {isPassword && verifyCode[index] ? '*' : verifyCode[index]}
          </Text>
        </View>
      ))}
      {/* Over the boxes, so that a finger finds the field itself: to type, and to paste. */}
      <TextInput
        ref={input}
        accessibilityLabel={verifyCodeLength === 6 ? '密码' : '验证码'}
        value={verifyCode}
        autoFocus={autoFocus}
        keyboardType="number-pad"
        autoComplete={verifyCodeLength === 4 ? 'one-time-code' : 'off'}
        selectionColor="transparent"
        underlineColorAndroid="transparent"
        style={styles.field}
        selection={caret}
        onSelectionChange={({ nativeEvent }) => {
          // A tap inside '123' may report 1 while `caret` says 3. The copy holds the same numbers
          // but is a new object, so React renders again; setting the old object would change
          // nothing.
          if (nativeEvent.selection.start !== caret.start) setCaret({ ...caret });
        }}
        onChangeText={change}
      />
    </View>
  );
}

const boxSize = PixelRatio.roundToNearestPixel(114 / 3);

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    width: SCREEN_WIDTH,
    height: boxSize,
    marginTop: 34,
    paddingHorizontal: SCREEN_WIDTH * 0.04,
  },
  shortContainer: { paddingHorizontal: SCREEN_WIDTH * 0.15 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: boxSize,
    height: boxSize,
    borderRadius: 8,
    backgroundColor: '#eee',
  },
  digit: { fontSize: type.large, color: colors.text },
  field: { ...StyleSheet.absoluteFill, padding: 0, fontSize: 1, color: 'transparent' },
});
