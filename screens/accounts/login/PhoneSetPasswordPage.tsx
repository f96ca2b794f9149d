/*
 * Takes a six-character password and sends it with the account and the verification key, to
 * register or to reset as the title says. Both requests go through `makeSure` with the same
 * `isDone`, so that a lost reply can be settled by looking at what became of the account.
 * Registration ends in `enterAsRegistered`, a reset in the password login.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isLoginPassword } from '@/core/net/passwords';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { VerifyCodeInput } from '@/widgets/kit/forms/VerifyCodeInput';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { enterAsRegistered } from './enterAsRegistered';
import { LoginHeaderBar } from './LoginHeaderBar';

/** Takes the login password of a new account, or a new one for an account that exists. */
export default function PhoneSetPasswordPage({
  params: { userAccount, title, verificationKey },
  back,
}: ScreenProps<'PhoneSetPasswordPage'>) {
  const nav = useNav();
  const leadOn = useLeadOn();
  const [password, setPassword] = useState('');
  const [isPassword, setIsPassword] = useState(true);
  const registers = title === '注册账号';
  const chosen = { userAccount, userPassword: password, verificationKey };

  // One question serves both ways: once the chosen password is the account's login password, the
  // request has done its work, whether or not its reply arrived.
  const isDone = () => isLoginPassword(userAccount, password);

  const register = async () => {
    // The key names the deed as well as the account, which keeps a registration apart from a reset
    // of the same account.
    const reply = await makeSure({
      key: `registered ${userAccount}`,
      send: (how) => HttpClient.post('user/userRegister', chosen, how),
      isDone,
    });
    if (reply.state !== 200) return;
    // The data may lack a login when the registration was only found to be done;
    // `enterAsRegistered` then opens the login page instead of signing in.
    enterAsRegistered(nav, reply.data);
  };
  const replace = async () => {
    const reply = await makeSure({
      key: `reset ${userAccount}`,
      send: (how) => HttpClient.post('user/resetPassword', chosen, how),
      isDone,
    });
    if (reply.state !== 200) return;
    ToastComponent.show('重置成功\n重新登录');
    // A reset brings no login with it, so the person types the new password once more on the login
    // page, where the account is already filled in.
    leadOn(() => nav.push('PhonePasswordLoginPage', { userAccount }));
  };
  // One button serves both requests, and the title in the page's params picks the one it sends.
  const [confirm] = useSubmit(registers ? register : replace);

  return (
    <Screen
      scroll
      statusBar="light"
      background={colors.surface}
      bar={
        <LoginHeaderBar
          title={registers ? '设置密码' : '重置密码'}
          isPassword={isPassword}
          ClickEyeIcon={() => setIsPassword(!isPassword)}
          jumpToBack={back}
        />
      }
    >
      <VerifyCodeInput
        verifyCodeLength={6}
        verifyCode={password}
        isPassword={isPassword}
        onChangeText={setPassword}
      />
      <GradientButton
        Islighten={password.length === 6}
        click={confirm}
        formbtnStyle={styles.button}
      >
        确定
      </GradientButton>
    </Screen>
  );
}

const styles = StyleSheet.create({ button: { marginTop: scaleSize(30) } });
