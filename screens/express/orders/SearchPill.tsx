/*
 * Draws a rounded search row with an optional scan button, and supplies the handlers that make a
 * field search when its editing ends. The two share no state: the screen puts its own input into
 * the pill and gives that input the handlers.
 */
import { useRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { keepsFocus } from '@/platform/composing';

/** Holds a search field, with the way to the scanner at its end. */
export function SearchPill({ children, onScan }: { children: ReactNode; onScan?: () => void }) {
  return (
    <View style={styles.pill}>
      <View style={styles.field}>{children}</View>
      {onScan && (
        <TouchableOpacity
          ref={keepsFocus}
          accessibilityRole="button"
          accessibilityLabel="扫一扫"
          hitSlop={8}
          style={styles.scan}
          onPress={onScan}
        >
          <IconFont name="icon_sao" size={scaleSize(16)} color={colors.textSoft} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/** Searches when editing ends, unless `leaveField` ended it. */
export function useEndOfEditing(search: (text: string) => void) {
  // A ref and not state, because the end of editing can come before the next render and must
  // already see the change.
  const left = useRef(false);
  const resume = () => {
    left.current = false;
  };
  return {
    field: {
      onFocus: resume,
      onSubmitEditing: resume,
      // Once `leaveField` has run, the text is dropped here until the field gets focus or is
      // submitted again.
      onSearch: (text: string) => {
        if (!left.current) search(text);
      },
    },
    leaveField: () => {
      // Has to come before the dismissal, which takes the focus away and so can set off
      // `onSearch`.
      left.current = true;
      Keyboard.dismiss();
    },
  };
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    height: scaleSize(31),
    borderRadius: scaleSize(16),
    backgroundColor: colors.page,
  },
  field: { flex: 1 },
  scan: { justifyContent: 'center', paddingLeft: 2, paddingRight: scaleSize(12) },
});
