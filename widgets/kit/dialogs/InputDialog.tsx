/*
 * Lets the user write a text in a sheet at the bottom of the screen. `show` puts in the starting
 * text and opens the sheet, the field then changes it, and the submitting button closes the sheet
 * before it hands the text to `onSubmit`. The cancelling button, the cover and the back button
 * close it without reporting the text. Opening, closing and the animation are BaseDialog's work.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { getSize } from '@/core/look/getSize';
import { Text } from '@/core/look/Text';
import { TextField } from '@/widgets/kit/forms/TextField';
import { PickerFrame } from '@/widgets/kit/pickers/PickerSheet';
import { BaseDialog, ClosingButton, type DialogHandle, type DialogProps } from './BaseDialog';

/**
 * `show` is replaced because here it takes the text to start from.
 */
export type InputDialogHandle = Omit<DialogHandle, 'show'> & {
  show: (text?: string) => Promise<void>;
};

type Props = Omit<DialogProps, 'ref'> & {
  ref?: Ref<InputDialogHandle>;
  title: string;
  titleSize?: number;
  titleColor?: string;
  cancelText?: string;
  cancelSize?: number;
  cancelColor?: string;
  btnText?: string;
  btnTextSize?: number;
  btnTextColor?: string;
  btnBgColor?: string;
  placeholder?: string;
  onSubmit?: (text: string) => void;
};

/** A sheet with a text of several lines, which has the focus at once. */
export function InputDialog({
  ref,
  title,
  titleSize = 16,
  titleColor = '#333333',
  cancelText = '返回',
  cancelSize = 14,
  cancelColor = '#333333',
  btnText = '提交',
  btnTextSize = 12,
  btnTextColor = '#ffffff',
  btnBgColor = '#1097D5',
  placeholder,
  onSubmit,
  ...cover
}: Props) {
  // Null until BaseDialog has mounted, hence the optional calls in the handle below.
  const dialog = useRef<DialogHandle>(null);
  // Kept outside BaseDialog's children, which are mounted anew at each opening. The text therefore
  // outlasts the closing and stays until the next `show` overwrites it.
  const [text, setText] = useState('');
  useImperativeHandle(ref, () => ({
    isShowing: () => dialog.current?.isShowing() ?? false,
    dismiss: async () => dialog.current?.dismiss(),
    // The text is set before the sheet opens, so that the field starts with it. `show('abc')`
    // begins with abc; `show()` begins empty, even if a draft was left behind by cancelling.
    show: async (initial = '') => {
      setText(initial);
      await dialog.current?.show();
    },
  }));
  // As the field is mounted anew at each opening, `autoFocus` works each time and not just the
  // first. The cancelling button has no `onPress`, since closing is all it does. The text is
  // submitted as typed: it isn't trimmed, and an empty one is reported too.
  return (
    <BaseDialog {...cover} ref={dialog} position="bottom">
      <PickerFrame style={styles.sheet}>
        <View style={styles.header}>
          <Text style={[styles.title, { fontSize: titleSize, color: titleColor }]}>{title}</Text>
          <ClosingButton style={styles.cancel}>
            <Text style={{ fontSize: cancelSize, color: cancelColor }}>{cancelText}</Text>
          </ClosingButton>
        </View>
        <TextField
          autoFocus
          multiline
          numberOfLines={4}
          text={text}
          placeholder={placeholder}
          placeholderTextColor="#999999"
          style={styles.input}
          onChangeText={setText}
        />
        <View style={styles.footer}>
          <ClosingButton
            style={[styles.submit, { backgroundColor: btnBgColor }]}
            onPress={() => onSubmit?.(text)}
          >
            <Text style={{ fontSize: btnTextSize, color: btnTextColor }}>{btnText}</Text>
          </ClosingButton>
        </View>
      </PickerFrame>
    </BaseDialog>
  );
}

/**
 * The cancelling button is taken out of the layout by its absolute position, so the title is
 * centred in the whole header whatever the button's width. `textAlignVertical` makes the text
 * start at the top of the field on Android, where it would otherwise be centred vertically.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: '#f8f8f8' },
  header: { alignItems: 'center', justifyContent: 'center', height: getSize(50) },
  title: { fontWeight: '600' },
  cancel: {
    position: 'absolute',
    left: getSize(10),
    justifyContent: 'center',
    height: getSize(40),
    paddingHorizontal: getSize(5),
  },
  input: {
    width: getSize(345),
    height: getSize(100),
    marginLeft: getSize(15),
    paddingHorizontal: getSize(15),
    paddingTop: getSize(10),
    borderWidth: 1,
    borderColor: '#E8EEF0',
    borderRadius: getSize(4),
    backgroundColor: '#ffffff',
    fontSize: getSize(14),
    color: '#333333',
    textAlignVertical: 'top',
  },
  footer: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    height: getSize(48),
    paddingRight: getSize(15),
  },
  submit: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getSize(60),
    height: getSize(28),
    borderRadius: getSize(4),
  },
});
