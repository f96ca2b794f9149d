import type { ComponentPropsWithRef } from 'react';
import { Text as NativeText, TextInput as NativeTextInput, StyleSheet } from 'react-native';

import { colors, type } from './theme';

const tones = {
  text: colors.text,
  soft: colors.textSoft,
  faint: colors.textFaint,
  white: colors.textOnAccent,
  price: colors.price,
  link: colors.link,
};

export type TextVariant = keyof typeof type;
/** A role, or a colour such as an accent's. */
export type TextColor = keyof typeof tones | (string & {});

type Props = ComponentPropsWithRef<typeof NativeText> & {
  /** A size with its usual colour. Without one, a text inside another looks like that one. */
  variant?: TextVariant;
  color?: TextColor;
  bold?: boolean;
  center?: boolean;
};

const isTone = (color: string): color is keyof typeof tones => color in tones;

/** Sizes come from `setSpText` alone: the system's font size never changes a layout. */
export function Text({ variant, color, bold, center, style, ...text }: Props) {
  const plain = !variant && !color && !bold && !center;
  return (
    <NativeText
      allowFontScaling={false}
      {...text}
      style={
        plain
          ? style
          : [
              variant && variants[variant],
              !!color && { color: isTone(color) ? tones[color] : color },
              bold && styles.bold,
              center && styles.center,
              style,
            ]
      }
    />
  );
}

export function TextInput({ style, ...input }: ComponentPropsWithRef<typeof NativeTextInput>) {
  return <NativeTextInput allowFontScaling={false} {...input} style={[styles.input, style]} />;
}

export type TextInputHandle = NativeTextInput;

const variants = StyleSheet.create({
  header: { fontSize: type.header, color: colors.text },
  large: { fontSize: type.large, color: colors.text },
  title: { fontSize: type.title, color: colors.text },
  label: { fontSize: type.label, color: colors.text },
  body: { fontSize: type.body, color: colors.text },
  small: { fontSize: type.small, color: colors.textSoft },
  note: { fontSize: type.note, color: colors.textFaint },
  tiny: { fontSize: type.tiny, color: colors.textFaint },
});

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  center: { textAlign: 'center' },
  // Android pads a field by itself, which cuts the text in a low one.
  input: { padding: 0 },
});
