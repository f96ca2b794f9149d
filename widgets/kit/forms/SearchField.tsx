import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors, type } from '@/core/look/theme';
import { TextField, type TextFieldProps } from './TextField';
import { useClearGlyph } from './useClearGlyph';

type Props = Omit<TextFieldProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** A pill to type in what is looked for, with a cross that empties it. */
export function SearchField({ style, ...field }: Props) {
  const { glyph, onFocus, onBlur } = useClearGlyph(field);
  return (
    <View style={[styles.pill, style]}>
      <IconFont name="search" size={scaleSize(13)} color={colors.textFaint} />
      <View style={styles.room}>
        <TextField
          returnKeyType="search"
          accessibilityLabel={field.placeholder}
          {...field}
          onFocus={onFocus}
          onBlur={onBlur}
          style={styles.text}
        />
        {glyph}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(31),
    paddingHorizontal: scaleSize(12),
    borderRadius: scaleSize(16),
    backgroundColor: colors.page,
  },
  room: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingLeft: 6,
    paddingRight: scaleSize(20),
    fontSize: type.body,
    color: colors.text,
  },
});
