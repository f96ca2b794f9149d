/*
 * Offers two ways to a code without a camera, both ending in `onRead`. The one button follows the
 * box: with text in it the text is submitted, while an empty box opens the gallery. A picture
 * without a readable code brings a toast instead.
 */
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';

import { Text, TextInput } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { choosePictures } from '@/platform/choosePictures';
import { readCodeIn } from '@/platform/codeCamera';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/** Nothing when no picture was chosen, an empty text when it holds no code. */
async function codeFromGallery() {
  try {
    const [picture] = await choosePictures('gallery', 1);
    // The two empty results differ: undefined leaves `choose` silent, while '' makes it show the
    // toast. A null from the reader becomes ''.
    return picture && ((await readCodeIn(picture.uri)) ?? '');
  } catch {
    // A failure while choosing or reading counts as a picture without a code, so `choose` has no
    // rejection to handle.
    return '';
  }
}

/** For those who try the app without a camera: a code is typed, or read from a picture. */
export function CodeByHand({ onRead }: { onRead: (text: string) => void }) {
  const [text, setText] = useState('');
  const submit = () => {
    Keyboard.dismiss();
    // `text` is this render's value, so `onRead` still gets what was typed after the box is
    // emptied.
    setText('');
    onRead(text);
  };
  const choose = async () => {
    const code = await codeFromGallery();
    if (code) onRead(code);
    else if (code === '') ToastComponent.show('未识别到二维码或条码');
  };
  return (
    <View style={styles.bar}>
      <TextInput
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        placeholder="手动输入扫码内容"
        placeholderTextColor="#aaa"
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.input}
      />
      <Pressable accessibilityRole="button" style={styles.button} onPress={text ? submit : choose}>
        <Text style={styles.label}>{text ? '识别' : '相册'}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 42,
    borderRadius: 21,
    backgroundColor: 'rgba(80,80,84,0.8)',
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingLeft: 18,
    fontSize: type.body,
    color: colors.textOnAccent,
  },
  button: { justifyContent: 'center', paddingHorizontal: 18 },
  label: { fontSize: type.body, fontWeight: 'bold', color: colors.textOnAccent },
});
