import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { updateUserInfo } from '@/core/hooks/useUserInfo';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors, space, type } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { ClearableField } from '@/widgets/kit/forms/ClearableField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';

export default function EditUserNickName({ params, back }: ScreenProps<'EditUserNickName'>) {
  const [text, setText] = useState(params.userNickName ?? '');
  const [warned, setWarned] = useState(false);
  const [save] = useSubmit(async () => {
    const nickName = text.trim();
    if (!nickName) return ToastComponent.show('请输入昵称');
    const reply = await HttpClient.post(
      'userPersonalCenter/updatePersonalInfo',
      { nickName },
      { signed: false, silent: [819] },
    );
    if (reply.state === 819) setWarned(true);
    if (reply.state !== 200) return;
    await updateUserInfo({ userNickName: nickName });
    back();
  });
  useHeaderActions({ switch: save });

  return (
    <Screen>
      <View style={styles.band}>
        <View style={styles.room}>
          <ClearableField
            autoFocus
            text={text}
            rule={(typed) => typed.trim()}
            maxLength={20}
            placeholder="请输入昵称"
            returnKeyType="done"
            style={styles.field}
            onChangeText={setText}
            onSubmitEditing={() => save()}
          />
        </View>
      </View>
      {warned && <SensitiveContentWarning onClose={() => setWarned(false)} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  band: { marginTop: space.gap, paddingHorizontal: space.edge, backgroundColor: colors.surface },
  room: { justifyContent: 'center' },
  field: {
    height: scaleSize(46),
    padding: 0,
    paddingRight: scaleSize(28),
    fontSize: type.label,
    color: colors.text,
  },
});
