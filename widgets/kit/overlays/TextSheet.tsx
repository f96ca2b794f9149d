import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import { useAfter } from '@/core/hooks/timers';
import { useSubmit } from '@/core/input/useSubmit';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text, type TextInputHandle } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { cursorBehindText } from '@/platform/composing';
import { TextField, type TextFieldProps } from '@/widgets/kit/forms/TextField';
import { BottomSheet } from './BottomSheet';
import { ToastComponent } from './Toast';

type Props = Pick<TextFieldProps, 'placeholder' | 'maxLength' | 'rule' | 'keyboardType'> & {
  title: string;
  /** The screen keeps the text, and so decides whether it outlasts the sheet. */
  text: string;
  onChangeText: (text: string) => void;
  /** The toast that refuses a text of nothing but blanks; without it such a text is handed on. */
  emptyMessage?: string;
  color?: string;
  /** What stands in `color`: the title or "完成". */
  colored?: 'title' | 'done';
  /** "完成" or the submit key, one run at a time. The sheet doesn't close itself. */
  onDone: (text: string) => unknown;
  /** "取消", the back button, or a tap beside the sheet. */
  onClose: () => void;
};

/** One short text, typed above the keyboard: `{open && <TextSheet>}`. */
export function TextSheet({ onClose, ...sheet }: Props) {
  return (
    <BottomSheet onClose={onClose}>
      <Content {...sheet} onClose={onClose} />
    </BottomSheet>
  );
}

function Content({
  title,
  emptyMessage,
  color = accents.station.main,
  colored = 'title',
  onDone,
  onClose,
  ...field
}: Props) {
  const input = useRef<TextInputHandle>(null);
  const [done, busy] = useSubmit(() =>
    emptyMessage && !field.text.trim() ? ToastComponent.show(emptyMessage) : onDone(field.text),
  );
  // A field that takes the focus while it is still below the window makes the browser scroll.
  useAfter(260, () => {
    input.current?.focus();
    cursorBehindText(input.current);
  });
  return (
    <>
      <View style={styles.bar}>
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onClose}>
          <Text style={styles.cancel}>取消</Text>
        </TouchableOpacity>
        <Text style={[styles.title, colored === 'title' && { color }]}>{title}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="完成"
          style={styles.button}
          onPress={() => done()}
        >
          {busy ? (
            <ActivityIndicator size="small" color={color} />
          ) : (
            <Text style={[styles.done, colored === 'done' && { color }]}>完成</Text>
          )}
        </TouchableOpacity>
      </View>
      <View style={styles.box}>
        <TextField
          multiline={field.keyboardType === undefined}
          grows={field.keyboardType === undefined}
          blurOnSubmit
          returnKeyType="done"
          accessibilityLabel={field.placeholder ?? title}
          {...field}
          ref={input}
          style={styles.input}
          onSubmitEditing={() => done()}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(58),
    height: scaleSize(44),
  },
  cancel: { fontSize: type.title, color: colors.textFaint },
  title: { fontSize: type.title, fontWeight: 'bold', color: colors.text },
  done: { fontSize: type.title, color: colors.text },
  box: { margin: space.edge, padding: scaleSize(9), borderRadius: 6, backgroundColor: colors.page },
  input: {
    minHeight: scaleSize(19),
    maxHeight: scaleSize(76),
    padding: 0,
    fontSize: type.body,
    lineHeight: scaleSize(19),
    color: colors.text,
    textAlignVertical: 'top',
  },
});
