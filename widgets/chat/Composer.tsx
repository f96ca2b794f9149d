import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';

import { useEvent } from '@/core/events';
import { useNewest } from '@/core/hooks/useNewest';
import { withinUnits } from '@/core/input/typedText';
import { useSubmit } from '@/core/input/useSubmit';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { keepsFocus } from '@/platform/composing';
import { AutoGrowInput } from '@/widgets/kit/forms/AutoGrowInput';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { messageKinds } from './chatRows';
import { emptyDraft, keepFailed, takeFailed, withFailedBack, type Draft } from './draft';

type Props = {
  /** Names the talk: a text that fails after it was left is back at the next visit. */
  talk: string;
  maxUnits?: number;
  send: (messageType: number, messageContent: string) => Promise<boolean>;
};

/** Holds the text itself, so that typing draws no row again. Texts go out one after another. */
export function Composer({ talk, maxUnits = Infinity, send }: Props) {
  const [draft, setDraft] = useState(emptyDraft);
  const text = draft.unfinished ?? draft.text;
  const change = (next: (held: Draft) => Partial<Draft>) =>
    setDraft((held) => withFailedBack({ ...held, ...next(held) }));
  const takeBack = useNewest(() => {
    const texts = takeFailed(talk);
    if (texts.length > 0) change(({ failed }) => ({ failed: [...failed, ...texts] }));
  });
  useEffect(takeBack, [takeBack]);
  // Signing in closes this screen: a text that fails under the login page waits for the next visit.
  const { isInFront } = useNav();
  useEvent('messageFailed', () => void (isInFront() && takeBack()));
  useReturned(takeBack);
  const [choosing, setChoosing] = useState(false);

  const tellLimit = () => ToastComponent.show(`最多输入${maxUnits}个字`);
  const type = (typed: string) => {
    // A text that came back may have overfilled the box.
    const taken = withinUnits(draft.text, typed, Math.max(maxUnits, draft.text.length));
    if (taken !== typed) tellLimit();
    change(() => ({ text: taken, unfinished: undefined }));
  };
  const queue = useRef(Promise.resolve());
  const sendText = () => {
    const message = text.trim();
    if (message.length > maxUnits) return tellLimit();
    change(() => ({ text: '', unfinished: undefined, returned: '' }));
    if (!message) return;
    queue.current = queue.current.then(async () => {
      if (!(await send(messageKinds.text, message))) keepFailed(talk, message);
    });
  };
  const [sendPicture, uploading] = useSubmit((picture: string) =>
    send(messageKinds.picture, picture),
  );
  const pick = async (from: 'gallery' | 'camera') => {
    setChoosing(false);
    const [picture] = await pickPictures({ from });
    if (picture) sendPicture(picture);
  };

  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="发送图片"
        disabled={uploading}
        style={styles.side}
        onPress={() => {
          Keyboard.dismiss();
          setChoosing(true);
        }}
      >
        {uploading ? (
          <ActivityIndicator color={colors.textFaint} style={styles.spinner} />
        ) : (
          <View style={styles.circle}>
            <View style={[styles.stroke, styles.across]} />
            <View style={[styles.stroke, styles.down]} />
          </View>
        )}
      </TouchableOpacity>
      <View style={styles.box}>
        <AutoGrowInput
          accessibilityLabel="消息"
          text={text}
          minHeight={line}
          maxHeight={5 * line}
          style={styles.input}
          onChangeText={type}
          onComposing={(unfinished) => change(() => ({ unfinished }))}
          // A phone doesn't tell when composing ends.
          onBlur={() => draft.unfinished !== undefined && type(draft.unfinished)}
        />
      </View>
      <TouchableOpacity
        ref={keepsFocus}
        accessibilityRole="button"
        disabled={!text}
        style={styles.side}
        onPress={sendText}
      >
        <View style={[styles.send, !text && styles.inert]}>
          <Text variant="body" color="white" style={styles.input}>
            发送
          </Text>
        </View>
      </TouchableOpacity>
      {choosing && (
        <ActionMenu
          actions={[
            {
              icon: 'icon_pic1',
              label: '打开图库',
              color: colors.text,
              press: () => pick('gallery'),
            },
            { icon: 'camera', label: '拍照', color: colors.text, press: () => pick('camera') },
          ]}
          onClose={() => setChoosing(false)}
        />
      )}
    </View>
  );
}

const line = scaleSize(18);
const circle = scaleSize(26);
const grey = '#999';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    borderTopWidth: hairline,
    borderColor: '#f1f1f1',
    backgroundColor: colors.surface,
  },
  side: { justifyContent: 'center', height: line + 34, paddingHorizontal: 9 },
  spinner: { width: circle },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: circle,
    height: circle,
    borderWidth: 1.5,
    borderColor: grey,
    borderRadius: circle / 2,
  },
  stroke: { position: 'absolute', borderRadius: 1, backgroundColor: grey },
  across: { width: circle * 0.46, height: 1.5 },
  down: { width: 1.5, height: circle * 0.46 },
  box: {
    flex: 1,
    marginVertical: 8,
    paddingHorizontal: 9,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 5,
    backgroundColor: '#fbfbfb',
  },
  input: { lineHeight: line },
  send: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 5,
    backgroundColor: accents.customer.main,
  },
  inert: { opacity: 0.5 },
});
