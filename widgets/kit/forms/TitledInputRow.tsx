/*
 * Lays out one form row: a star, a title, a remark if wanted, then either a text field or a
 * switch. The caller holds the value; typed text passes the rule and the length in TextField
 * before `onChangeText` gets it. useClearGlyph supplies the cross and learns from the field's
 * focus and blur when to show it.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type KeyboardTypeOptions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { TextLimits } from '@/core/input/typedText';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text, type TextInputHandle } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { TextField } from './TextField';
import { ToggleSwitch } from './ToggleSwitch';
import { useClearGlyph } from './useClearGlyph';

type Props = TextLimits & {
  textInputTitle?: string;
  text?: string;
  placeholder?: string;
  /** Takes the place of `maxLength`: 11 for phone numbers, 18 for identity numbers. */
  phone?: number;
  keyboardType?: KeyboardTypeOptions;
  secureTextEntry?: boolean;
  /** False leaves the star out, but not its room. */
  isMustfill?: boolean;
  optional?: boolean;
  /** A plain row: no star, and the value at the right. */
  isRight?: boolean;
  /** A switch in place of the field. */
  isSwitch?: boolean;
  isUse?: boolean;
  onSwitchChange?: (value: boolean) => void;
  onChangeText?: (text: string) => void;
  /** The cross was pressed; it empties the text if this is left out. */
  ClickDeleteIcon?: () => void;
  /**
   * Replaces the default row style as a whole, so it must bring its own direction, height and
   * background.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * `closeKeyboard` does nothing while a switch is shown, as there is then no field to blur.
   */
  ref?: Ref<{ closeKeyboard: () => void }>;
};

export function TitledInputRow({
  textInputTitle,
  text,
  placeholder,
  rule,
  maxLength,
  phone,
  keyboardType,
  secureTextEntry,
  isMustfill = true,
  optional,
  isRight,
  isSwitch,
  isUse,
  onSwitchChange,
  onChangeText,
  ClickDeleteIcon,
  style = styles.row,
  ref,
}: Props) {
  const field = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => ({ closeKeyboard: () => field.current?.blur() }));
  // With a switch, `onFocus` is never called, so no cross appears even if `text` is set. Unless
  // ClickDeleteIcon takes over, the cross gives '' straight to `onChangeText`, past the rule.
  const { glyph, onFocus, onBlur } = useClearGlyph({ text, onChangeText, ClickDeleteIcon });
  return (
    <View style={style}>
      {!isRight && <Text style={[styles.star, !isMustfill && styles.noStar]}>*</Text>}
      <Text style={[styles.title, !isRight && styles.required]}>{textInputTitle}</Text>
      {optional && <Text style={styles.optional}>（选填）</Text>}
      {isSwitch ? (
        <ToggleSwitch
          value={isUse}
          accessibilityLabel={textInputTitle}
          style={styles.switch}
          onValueChange={onSwitchChange}
        />
      ) : (
        <TextField
          ref={field}
          text={text}
          rule={rule}
          maxLength={phone || maxLength}
          placeholder={placeholder}
          keyboardType={keyboardType}
          secureTextEntry={secureTextEntry}
          accessibilityLabel={textInputTitle}
          style={[styles.input, isRight && styles.inputRight]}
          onChangeText={onChangeText}
          onFocus={onFocus}
          onBlur={onBlur}
        />
      )}
      {!isRight && glyph}
    </View>
  );
}

/**
 * `noStar` paints the star in the row's own background colour, which hides it but keeps the titles
 * aligned. The input's right margin leaves room for the cross, which is placed absolutely at the
 * right end; `inputRight` drops that margin because a row with `isRight` draws no cross.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: SCREEN_WIDTH - 40,
    height: scaleSize(44),
    backgroundColor: colors.surface,
  },
  star: { fontSize: type.label, color: accents.customer.main },
  noStar: { color: colors.surface },
  title: { fontSize: type.body, color: colors.text },
  required: { marginLeft: 4, fontWeight: 'bold' },
  optional: { fontSize: type.body, color: colors.textFaint },
  switch: { marginLeft: 12 },
  input: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(44),
    marginLeft: 12,
    marginRight: scaleSize(24),
    padding: 0,
    fontSize: type.body,
    color: colors.text,
  },
  inputRight: { marginRight: 0, textAlign: 'right' },
});
