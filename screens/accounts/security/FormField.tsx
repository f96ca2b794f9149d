/*
 * Draws one line of a form: an optional title, the text field, a button that empties it and
 * whatever the caller puts at the right end. The text lives with the caller, so typing and
 * clearing both go through onChangeText. PasswordField is the same field with its limits fixed.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { digitsInput } from '@/core/input/inputRules';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text, type TextInputHandle } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { TextField, type TextFieldProps } from '@/widgets/kit/forms/TextField';

/**
 * ref and style are left out because the field sets both itself; text and onChangeText are
 * required here however TextFieldProps declares them.
 */
export type FieldProps = Omit<TextFieldProps, 'ref' | 'style'> & {
  title?: string;
  text: string;
  onChangeText: (text: string) => void;
  /** Stands at the right end. */
  children?: ReactNode;
};

export function FormField({ title, text, onChangeText, children, ...field }: FieldProps) {
  const input = useRef<TextInputHandle>(null);
  // Emptying goes through the caller's state, and the focus is put back so that typing can go on
  // at once. The optional call covers a field that isn't mounted.
  const ClickDeleteIcon = () => {
    onChangeText('');
    input.current?.focus();
  };
  return (
    <View style={styles.field}>
      {title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.row}>
        <TextField
          accessibilityLabel={title ?? field.placeholder}
          {...field}
          ref={input}
          text={text}
          onChangeText={onChangeText}
          style={styles.input}
        />
        {text !== '' && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="清除"
            hitSlop={10}
            style={styles.clear}
            onPress={ClickDeleteIcon}
          >
            <IconFont name="shanchu1" size={scaleSize(16)} color="#ccc" />
          </TouchableOpacity>
        )}
        {children}
      </View>
    </View>
  );
}

/** Six digits, as both passwords of an account are. */
export function PasswordField(field: FieldProps) {
  // The caller's props come first, so a rule or a maxLength among them can't undo the six digits.
  return (
    <FormField
      {...field}
      rule={digitsInput}
      maxLength={6}
      keyboardType="number-pad"
      autoComplete="off"
      secureTextEntry
    />
  );
}

const styles = StyleSheet.create({
  field: { paddingHorizontal: 12 },
  title: { marginTop: scaleSize(14), fontSize: type.body, color: colors.textSoft },
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(46) },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: type.title,
    color: colors.text,
  },
  clear: { marginLeft: scaleSize(8) },
});
