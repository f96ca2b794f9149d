import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { leftForButton } from '@/platform/composing';
import { TextField, type TextFieldProps } from './TextField';
import { useClearGlyph } from './useClearGlyph';

type Props = Omit<TextFieldProps, 'style'> & {
  /**
   * Editing has ended, by the search key or by leaving the field: called once for both. Not when it
   * was left for a button or another screen: one returns to the same rows.
   */
  onSearch?: (text: string) => void;
  /** With 'key', leaving the field searches nothing. */
  searchOn?: 'end' | 'key';
  /** The cross was pressed. With this the screen empties the text, and `onChangeText` is silent. */
  onClear?: () => void;
  /** The cross shows beside any text, not only while it is edited. */
  crossStays?: boolean;
  /** The cross would empty more than the text, such as what was found by an earlier one. */
  clearsMore?: boolean;
  /** `false`: no magnifier before the text. */
  magnifier?: boolean;
  /** Inside the pill, at its end. */
  after?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A pill to type in what is looked for, with a cross that empties it. */
export function SearchField({
  style,
  onSearch,
  searchOn = 'end',
  onClear,
  crossStays,
  clearsMore,
  magnifier = true,
  after,
  ...field
}: Props) {
  const { glyph, onFocus, onBlur } = useClearGlyph({
    ...field,
    ClickDeleteIcon: onClear,
    crossStays,
    clearsMore,
  });
  const { isInFront } = useNav();
  const searched = useRef(false);
  // Counted, so that the search sees a text that the same event has only just handed over.
  const [searches, setSearches] = useState(0);
  const search = useNewest(() => onSearch?.(field.text ?? ''));
  useEffect(() => {
    if (searches) search();
  }, [searches, search]);
  const end = () => {
    if (!searched.current) setSearches((count) => count + 1);
    searched.current = true;
  };
  return (
    <View style={[styles.pill, style]}>
      {magnifier && <IconFont name="search" size={scaleSize(13)} color={colors.textFaint} />}
      <View style={styles.room}>
        <TextField
          returnKeyType="search"
          accessibilityLabel={field.placeholder}
          {...field}
          onChangeText={(text) => {
            searched.current = false;
            field.onChangeText?.(text);
          }}
          onFocus={(event) => {
            searched.current = false;
            onFocus();
            field.onFocus?.(event);
          }}
          onBlur={(event) => {
            onBlur();
            if (searchOn === 'end' && !leftForButton(event) && isInFront()) end();
            field.onBlur?.(event);
          }}
          onSubmitEditing={(event) => {
            end();
            field.onSubmitEditing?.(event);
          }}
          style={styles.text}
        />
        {glyph}
      </View>
      {after}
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
