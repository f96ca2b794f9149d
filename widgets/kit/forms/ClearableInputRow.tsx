/*
 * Puts a title, a text field and a clearing cross in one row. The text is held by the parent and
 * changes through `onChangeText`, while `useClearGlyph` supplies the cross together with the focus
 * handlers that have to be attached to the field.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text, type TextInputHandle } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { TextField, type TextFieldProps } from './TextField';
import { useClearGlyph } from './useClearGlyph';

type Props = Omit<TextFieldProps, 'ref' | 'style' | 'onFocus' | 'onBlur' | 'onEndEditing'> & {
  textInputTitle?: string;
  /** Takes the place of `maxLength`. */
  phone?: number;
  /** How many characters wide the titles of the form are. */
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
  // The parent gets a handle that can only blur; the field's own ref stays inside, since this
  // component needs it for that call.
  useImperativeHandle(ref, () => ({ inputBlur: () => input.current?.blur() }));
  const { glyph, onFocus, onBlur } = useClearGlyph({ text, onChangeText, ClickDeleteIcon });
  // The title's width is reserved for at most four characters, so a `titleLength` of 6 still
  // reserves 4 while 2 reserves 2; a longer title can grow beyond it. `rule` sees the text already
  // trimmed. A `phone` of 0 counts as not given and leaves `maxLength` in force.
  return (
    <View style={styles.row}>
      <Text style={[styles.title, { minWidth: Math.min(titleLength, 4) * type.body }]}>
        {textInputTitle}
      </Text>
      <TextField
        accessibilityLabel={textInputTitle}
        {...field}
        ref={input}
        text={text}
        rule={(typed) => (rule ? rule(typed.trim()) : typed.trim())}
        maxLength={phone || maxLength}
        style={styles.input}
        onChangeText={onChangeText}
        onFocus={onFocus}
        onBlur={() => {
          // The hook must hear of the blur as well, because this handler replaces the one it
          // returned; the caller's `_onEndEditing` follows it.
          onBlur();
          _onEndEditing?.();
        }}
      />
      {glyph}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: SCREEN_WIDTH - 24,
    height: scaleSize(44),
    backgroundColor: colors.surface,
  },
  title: { marginRight: 12, fontSize: type.body, color: colors.text },
  input: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(44),
    marginRight: 30,
    padding: 0,
    fontSize: type.body,
    color: colors.text,
  },
});
