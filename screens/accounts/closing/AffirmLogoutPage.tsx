/*
 * Lists what closing an account forfeits and, once confirmed, posts the cancellation with the
 * phone and key that came in the params. The request runs through endLogins, which can look up
 * whether the login has ended when the reply itself was lost. A reply of state 200 leads on to the
 * toast and then to forgetAccount; the quiet button just opens Main.
 */
import { StyleSheet } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { endLogins } from '../endLogins';
import { forgetAccount } from '../forgetAccount';
import { FormButton } from '../FormButton';
import { Bullets } from './Bullets';
import { Verdict } from './Verdict';

/** The last step: from here on the account is gone. */
export default function AffirmLogoutPage({
  params: { userPhone, verificationKey },
}: ScreenProps<'AffirmLogoutPage'>) {
  const { open } = useNav();
  const [clickAffirm] = useSubmit(async () => {
    const reply = await endLogins('closed account', (how) =>
      HttpClient.post('user/accountCancellation', { userAccount: userPhone, verificationKey }, how),
    );
    // With any other state the phone keeps its stored data and its login.
    if (reply.state !== 200) return;
    ToastComponent.show('注销成功');
    // Gives the toast two seconds on screen before forgetAccount wipes the storage and asks for a
    // login.
    await new Promise((resolve) => setTimeout(resolve, 2000));
    forgetAccount();
  });
  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      <Verdict icon="shanchu1">
        账号注销后，您将无法恢复本Tavimo账号下所有内容或信息以及已自动放弃的相关权益，如：
      </Verdict>
      <Bullets
        lines={[
          ['无法继续使用本Tavimo', '账号积分'],
          ['无法继续收到Tavimo', '信息推送'],
          ['不能继续享受服务站', '提供的服务'],
        ]}
      />
      <FormButton click={clickAffirm}>确认注销</FormButton>
      <FormButton quiet click={() => open('Main')}>
        暂不注销
      </FormButton>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.edge },
});
