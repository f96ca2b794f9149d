import {
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentProps,
  type Ref,
} from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { acceptTyped, type TextLimits } from '@/core/input/typedText';
import { TextInput, type TextInputHandle } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { cursorBehindText, fitHeight, isComposing, onComposed } from '@/platform/composing';

export type TextFieldProps = Omit<ComponentProps<typeof TextInput>, 'value' | 'maxLength' | 'ref'> &
  TextLimits & {
    text?: string;
    /** Receives the text as the rule and the length leave it. */
    onChangeText?: (text: string) => void;
    /** For a screen that holds the unfinished text itself, and hands it back as `text`. */
    onComposing?: (unfinished: string) => void;
    /** As high as its text, within the style's `minHeight` and `maxHeight`. */
    grows?: boolean;
    ref?: Ref<TextInputHandle>;
  };

/**
 * The text input under every form field. What an input method is still composing is shown as it
 * is; the rule, the length and the screen see the finished text.
 */
export function TextField({
  ref,
  text = '',
  rule,
  maxLength,
  onChangeText,
  onComposing,
  grows,
  ...field
}: TextFieldProps) {
  const input = useRef<TextInputHandle>(null);
  const composing = useRef(false);
  const [unfinished, setUnfinished] = useState<string>();
  const take = useNewest((typed: string) => {
    setUnfinished(undefined);
    onChangeText?.(acceptTyped(text, typed, { rule, maxLength }));
  });
  useImperativeHandle<TextInputHandle | null, TextInputHandle | null>(ref, () => input.current);
  useEffect(() => onComposed(input.current, take), [take]);
  useLayoutEffect(() => cursorBehindText(input.current), []);
  const shown = unfinished ?? text;
  useLayoutEffect(() => {
    if (grows) fitHeight(input.current);
  }, [grows, shown]);
  return (
    <TextInput
      placeholderTextColor={colors.textFaint}
      underlineColorAndroid="transparent"
      {...field}
      ref={input}
      value={shown}
      onBlur={(event) => {
        // A phone doesn't tell when composing ends, and a pasted text may only look unfinished.
        if (unfinished !== undefined) take(unfinished);
        field.onBlur?.(event);
      }}
      onChange={({ nativeEvent }) => {
        composing.current = isComposing(nativeEvent);
      }}
      onChangeText={(typed) => (composing.current ? (onComposing ?? setUnfinished) : take)(typed)}
    />
  );
}
