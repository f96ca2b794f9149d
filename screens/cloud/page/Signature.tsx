/*
 * Shows a signature on one line and lets its owner edit it in a bottom sheet. A single `draft`
 * drives both places: while it exists the sheet is open, and its text fills the field and, unless
 * saving failed, the header too. A successful save passes the text up through `onSaved` and drops
 * the draft, so the lasting value stays with the parent.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { AutoGrowInput } from '@/widgets/kit/forms/AutoGrowInput';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/**
 * `onSaved` is called after a reply with state 200 and at no other time; the parent has to feed
 * the new text back as `saved`, or the header shows the old one again.
 */
type Props = { saved: string; onSaved: (signature: string) => void };

/** The owner's signature. It follows what is typed, until that is refused or abandoned. */
export function OwnSignature({ saved, onSaved }: Props) {
  const [draft, setDraft] = useState<{ text: string; failed?: boolean }>();
  const [refused, setRefused] = useState(false);
  const [save, saving] = useSubmit(async () => {
    // Trimming happens on sending, not while typing, so spaces can still be typed between words. A
    // draft of two spaces is sent as '' and clears the signature.
    const userIntroduct = draft?.text.trim() ?? '';
    const reply = await HttpClient.post('cloudStore/userIntroduct', { userIntroduct });
    // State 819 sets the warning and then goes on to the next line as well, which marks the draft
    // as failed like any other unsuccessful reply.
    if (reply.state === 819) setRefused(true);
    // The text is kept so that it can be corrected. If the sheet was closed during the request,
    // `held` is undefined and stays so; otherwise a late failure would open the sheet again.
    if (reply.state !== 200) return setDraft((held) => held && { ...held, failed: true });
    ToastComponent.show('修改成功');
    // The server's wording wins when it sends one. An empty or absent `data` falls back to the
    // text that was sent.
    onSaved(reply.data || userIntroduct);
    setDraft(undefined);
  });
  // With "A" saved and "AB" typed the header reads "AB". After a failure it reads "A" while the
  // field keeps "AB"; the next keystroke builds a draft without `failed`, and the header follows
  // the typing again.
  const shown = draft && !draft.failed ? draft.text : saved;

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityHint="修改签名"
        activeOpacity={0.7}
        hitSlop={6}
        style={styles.line}
        onPress={() => setDraft({ text: saved })}
      >
        <IconFont name="bianji" size={scaleSize(12)} color={colors.textFaint} />
        <Text variant="small" numberOfLines={1} style={styles.text}>
          {shown.trim() || '写点什么让大家了解一下你吧'}
        </Text>
      </TouchableOpacity>
      {draft && (
        <BottomSheet onClose={() => setDraft(undefined)}>
          <View style={styles.editor}>
            <AutoGrowInput
              autoFocus
              placeholder="写点什么让大家了解你吧"
              maxLength={20}
              minHeight={scaleSize(28)}
              maxHeight={scaleSize(80)}
              returnKeyType="done"
              text={draft.text}
              onChangeText={(text) => setDraft((held) => held && { text })}
              onSubmitEditing={save}
              style={styles.input}
            />
            <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={() => save()}>
              <Text variant="title" color={saving ? 'faint' : 'price'}>
                确定
              </Text>
            </TouchableOpacity>
          </View>
        </BottomSheet>
      )}
      {refused && <SensitiveContentWarning closesAround onClose={() => setRefused(false)} />}
    </>
  );
}

export const Signature = ({ saved }: Pick<Props, 'saved'>) => (
  <Text variant="small" numberOfLines={1}>
    {saved.trim() || '该用户很懒,什么也没写'}
  </Text>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flex: 1 },
  editor: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: space.edge },
  input: {
    flex: 1,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: scaleSize(14),
    backgroundColor: colors.page,
    lineHeight: scaleSize(18),
  },
});
