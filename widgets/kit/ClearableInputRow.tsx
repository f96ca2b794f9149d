/*
 * Draws a title, a text field and the clearing glyph as one row. The text itself stays with the
 * caller: the field and the glyph's hook are given the same `text` and `onChangeText`. What is
 * typed is trimmed before the caller's `rule` sees it, and the field's focus and blur are passed
 * to the hook.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCREEN_WIDTH, scaleSize } from '../../core/ScreenScale';
import { Text, type TextInputHandle } from '../../core/Text';
import { colors, type } from '../../core/theme';
import { TextField, type TextFieldProps } from './TextField';
import { useClearGlyph } from './useClearGlyph';

type Props = Omit<TextFieldProps, 'ref' | 'style' | 'onFocus' | 'onBlur' | 'onEndEditing'> & {
  textInputTitle?: string;
  /** Takes the place of `maxLength`. */
  phone?: number;
  /** 4 leaves room for a title of four characters, any other value for a shorter one. */
  titleLength?: number;
  /** The cross was pressed; it empties the text if this is left out. */
  ClickDeleteIcon?: () => void;
  _onEndEditing?: () => void;
  ref?: Ref<{ inputBlur: () => void }>;
};

/** A titled field that takes texts without blanks at their ends. */
export function ClearableInputRow({
  textInputTitle,
  text,
  rule,
  maxLength,
  phone,
  titleLength = 4,
  onChangeText,
  ClickDeleteIcon,
  _onEndEditing,
  ref,
  ...field
}: Props) {
  const input = useRef<TextInputHandle>(null);
  // The field is looked up when `inputBlur` is called, so a call while none is mounted does
  // nothing.
  useImperativeHandle(ref, () => ({ inputBlur: () => input.current?.blur() }));
  const { glyph, onFocus, onBlur } = useClearGlyph({ text, onChangeText, ClickDeleteIcon });
  // On a screen 375 wide the row is 351, so the input gets 0.83 * 351 - 30, about 261, beside a
  // title of four characters, and about 286 beside a shorter one. A `phone` of 0 falls back to
  // `maxLength`.
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} ellipsizeMode="clip" style={styles.title}>
        {textInputTitle}
      </Text>
      <TextField
        accessibilityLabel={textInputTitle}
        {...field}
        ref={input}
        text={text}
        rule={(typed) => (rule ? rule(typed.trim()) : typed.trim())}
        maxLength={phone || maxLength}
        style={[styles.input, { width: (titleLength === 4 ? 0.83 : 0.9) * rowWidth - 30 }]}
        onChangeText={onChangeText}
        onFocus={onFocus}
        onBlur={() => {
          onBlur();
          // Told on every blur, after the glyph's hook has had its turn, and not only when the
          // keyboard's own key ends the editing.
          _onEndEditing?.();
        }}
      />
      {glyph}
    </View>
  );
}

const rowWidth = SCREEN_WIDTH - 24;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: rowWidth,
    height: scaleSize(44),
    backgroundColor: colors.surface,
  },
  title: { flex: 1, marginRight: 12, fontSize: type.body, color: colors.text },
  input: {
    height: scaleSize(44),
    marginRight: 30,
    padding: 0,
    fontSize: type.body,
    color: colors.text,
  },
});
