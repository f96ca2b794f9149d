import { useNavigation } from '@react-navigation/native';
import { useRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View, type BlurEvent } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { keepsFocus, leftForButton } from '@/platform/composing';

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

/** Searches when editing ends, unless it was ended by a button, `leaveField` or another screen. */
export function useEndOfEditing(search: (text: string) => void) {
  const navigation = useNavigation();
  const left = useRef(false);
  const resume = () => {
    left.current = false;
  };
  return {
    field: {
      onFocus: resume,
      onSubmitEditing: resume,
      onBlur: ({ nativeEvent }: BlurEvent) => {
        if (leftForButton(nativeEvent)) left.current = true;
      },
      onSearch: (text: string) => {
        if (!left.current && navigation.isFocused()) search(text);
      },
    },
    leaveField: () => {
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
