import { StyleSheet, View } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { SubmitButton } from '@/widgets/kit/buttons/SubmitButton';
import { AutoGrowInput } from '@/widgets/kit/forms/AutoGrowInput';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { tidyReply } from './tidyReply';

type Props = {
  text: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  /** Never called with a blank text. The bar shows that it's sending until this settles. */
  send: (text: string) => Promise<unknown>;
  /** The back button, or a tap beside the bar. */
  onClose: () => void;
};

/** A line at the foot of the dimmed screen to answer in, the keyboard open: `{open && <ReplyBar>}`. */
export function ReplyBar({ text, onChangeText, placeholder = '壮士请留言', send, onClose }: Props) {
  const [submit, busy] = useSubmit(async () => {
    if (!text.trim()) return ToastComponent.show('请输入内容');
    await send(text);
  });
  return (
    <BottomSheet onClose={onClose}>
      <View style={styles.bar}>
        <AutoGrowInput
          autoFocus
          text={text}
          onChangeText={onChangeText}
          rule={tidyReply}
          maxLength={100}
          placeholder={placeholder}
          minHeight={scaleSize(28)}
          maxHeight={scaleSize(80)}
          returnKeyType="send"
          onSubmitEditing={submit}
          style={styles.input}
        />
        <SubmitButton
          isClick={!busy}
          color="#F73D33"
          hitSlop={10}
          style={styles.button}
          Click={submit}
        >
          <Text style={styles.label}>发布</Text>
        </SubmitButton>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', padding: 12 },
  input: {
    flex: 1,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: scaleSize(14),
    backgroundColor: colors.page,
    lineHeight: scaleSize(18),
  },
  button: { justifyContent: 'center', height: scaleSize(30), paddingLeft: 14 },
  label: { fontSize: type.title, color: '#F73D33' },
});
