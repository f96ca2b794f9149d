import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { characters } from '@/core/format/clip';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { TextField, type TextFieldProps } from './TextField';

type Props = Omit<TextFieldProps, 'style'> & {
  maxLength: number;
  /** What the counter shows, where that isn't the text's characters. */
  count?: number;
  /** Of the text, without the counter. */
  height?: number;
  /** The return key closes the keyboard instead of starting a new line. */
  returnEnds?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** A box for a text of several lines, with "12/100" at its lower right. */
export function CountedInput({
  height = scaleSize(90),
  count,
  returnEnds = false,
  style,
  inputStyle,
  ...field
}: Props) {
  return (
    <View style={[styles.box, style]}>
      <TextField
        multiline
        accessibilityLabel={field.placeholder}
        blurOnSubmit={returnEnds}
        returnKeyType={returnEnds ? 'done' : undefined}
        // The browser ends editing on the key only for a field that listens to it.
        onSubmitEditing={returnEnds ? () => {} : undefined}
        {...field}
        style={[styles.input, { height }, inputStyle]}
      />
      <Text style={styles.counter}>
        {count ?? characters(field.text ?? '').length}/{field.maxLength}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: scaleSize(10), borderRadius: 4, backgroundColor: colors.page },
  input: {
    padding: 0,
    fontSize: type.body,
    lineHeight: scaleSize(19),
    color: colors.text,
    textAlignVertical: 'top',
  },
  counter: { alignSelf: 'flex-end', marginTop: 4, fontSize: type.note, color: colors.textFaint },
});
