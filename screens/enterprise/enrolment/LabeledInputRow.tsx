/*
 * Gives the enrolment forms a titled section and two rows of the same look, one to type in and one
 * to press. Both rows wrap their box in `Labeled` without passing `optional`, so their titles
 * carry the star. They share one box style, which keeps typed and chosen values alike within a
 * form.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type KeyboardTypeOptions } from 'react-native';

import type { TextLimits } from '@/core/input/typedText';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { ClearableField } from '@/widgets/kit/forms/ClearableField';

type LabeledProps = { title: string; optional?: boolean; children: ReactNode };

/** A part of a form under its title, which is starred unless it may be left out. */
export function Labeled({ title, optional, children }: LabeledProps) {
  return (
    <View style={styles.labeled}>
      <View style={styles.title}>
        <Text variant="body" bold style={styles.words}>
          {title}
        </Text>
        {!optional && (
          <Text variant="body" color="price">
            *
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * `text` is the value held by the parent; a row reports a change and shows it when the new `text`
 * comes in.
 */
type Row = { textInputTitle: string; placeholder: string; text: string };

type InputProps = Row &
  TextLimits & {
    keyboardType?: KeyboardTypeOptions;
    /**
     * Drawn after the field, such as ' 人' after a team size, and never part of `text`.
     */
    unit?: string;
    onChangeText: (text: string) => void;
  };

/**
 * Props not picked out here, the limits and `onChangeText` among them, go on to `ClearableField`.
 * The title is passed again as the accessibility label, because the visible title is a separate
 * element.
 */
export function LabeledInputRow({ textInputTitle, unit, ...field }: InputProps) {
  return (
    <Labeled title={textInputTitle}>
      <View style={styles.box}>
        <View style={styles.field}>
          <ClearableField {...field} accessibilityLabel={textInputTitle} style={styles.input} />
        </View>
        {!!unit && <Text variant="body">{unit}</Text>}
      </View>
    </Labeled>
  );
}

/** The same row for what is chosen, not typed; without `onPress` it only shows. */
export function LabeledChoiceRow({
  textInputTitle,
  placeholder,
  text,
  onPress,
}: Row & { onPress?: () => void }) {
  // An empty `text` gives way to the placeholder in the faint colour. The role, the press and the
  // icon all depend on `onPress`, so a row that only shows does not pass for a button.
  return (
    <Labeled title={textInputTitle}>
      <Pressable
        role={onPress && 'button'}
        disabled={!onPress}
        style={styles.box}
        onPress={onPress}
      >
        <Text variant="body" color={text ? 'text' : 'faint'} numberOfLines={2} style={styles.field}>
          {text || placeholder}
        </Text>
        {onPress && <IconFont name="more" size={scaleSize(11)} color={colors.textFaint} />}
      </Pressable>
    </Labeled>
  );
}

/**
 * Shared by the box and the input inside it, so that the input fills the box from top to bottom;
 * the two should change together.
 */
const height = scaleSize(40);

/**
 * `words` may shrink, so a long title wraps and leaves room for the star beside it.
 */
const styles = StyleSheet.create({
  labeled: { gap: scaleSize(8), marginTop: scaleSize(16) },
  title: { flexDirection: 'row', gap: 3 },
  words: { flexShrink: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height,
    paddingHorizontal: scaleSize(10),
    borderRadius: 4,
    backgroundColor: colors.page,
  },
  field: { flex: 1, justifyContent: 'center' },
  input: {
    height,
    padding: 0,
    marginRight: scaleSize(22),
    fontSize: type.body,
    color: colors.text,
  },
});
