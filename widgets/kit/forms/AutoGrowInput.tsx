import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import type { TextInputHandle } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { TextField, type TextFieldProps } from './TextField';

export type AutoGrowInputHandle = { inputFocus: () => void; inputBlur: () => void };

type Props = Omit<TextFieldProps, 'ref' | 'onSubmitEditing' | 'grows'> & {
  minHeight?: number;
  maxHeight?: number;
  /** The keyboard's submit key, which starts a new line if this is left out. */
  onSubmitEditing?: () => void;
  ref?: Ref<AutoGrowInputHandle>;
};

/** An input of several lines that grows with its text, and scrolls once it is `maxHeight` high. */
export function AutoGrowInput({
  ref,
  minHeight = scaleSize(16),
  maxHeight,
  onSubmitEditing,
  style,
  ...field
}: Props) {
  const input = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => ({
    inputFocus: () => input.current?.focus(),
    inputBlur: () => input.current?.blur(),
  }));
  return (
    <TextField
      multiline
      blurOnSubmit={onSubmitEditing !== undefined}
      {...field}
      ref={input}
      grows
      onSubmitEditing={onSubmitEditing && (() => onSubmitEditing())}
      style={[styles.input, style, { minHeight, maxHeight }]}
    />
  );
}

const styles = StyleSheet.create({
  input: { padding: 0, fontSize: type.body, color: colors.text, textAlignVertical: 'top' },
});
