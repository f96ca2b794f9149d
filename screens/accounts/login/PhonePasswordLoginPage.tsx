/*
 * Logs in an existing account from one row of boxes that holds either a six-character password or
 * a four-character code, with `byCode` deciding which. Both ways fill the same `digits` state and
 * end in `login`, which posts the account with one kind of proof and hands a good reply to
 * `signIn`. A password waits for the button, while a code is passed on from the typing itself. The
 * sender of codes stays mounted in both modes and is only paused for the password, so its ref can
 * be used at the moment of switching.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { signIn } from '@/core/net/signIn';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { VerifyCodeInput, type VerifyCodeInputHandle } from '@/widgets/kit/forms/VerifyCodeInput';
import { Screen } from '@/widgets/kit/page/Screen';
import { codeFor } from '../codes/askForCode';
import { LoginHeaderBar } from './LoginHeaderBar';
import { SentCode, type SentCodeHandle } from './SentCode';
import { useWholeCode } from './useWholeCode';

/** Signs in an account that exists, with its password or with a code. */
export default function PhonePasswordLoginPage({
  params: { userAccount },
  back,
}: ScreenProps<'PhonePasswordLoginPage'>) {
  const { push } = useNav();
  const [byCode, setByCode] = useState(false);
  const [digits, setDigits] = useState('');
  const [isPassword, setIsPassword] = useState(true);
  const boxes = useRef<VerifyCodeInputHandle>(null);
  const sentCode = useRef<SentCodeHandle>(null);

  // Takes either proof and spreads it beside the account, so the request has one flat body. On any
  // state but 200 nothing is changed here, and the typed digits stay in the boxes to be mended.
  const login = async (proof: { userPassword: string } | { checkCode: string }) => {
    const reply = await HttpClient.post('user/userLogin', { userAccount, ...proof });
    if (reply.state === 200) signIn(reply.data);
  };
  const [loginByPassword] = useSubmit(() => login({ userPassword: digits }));
  const loginByCode = useWholeCode((checkCode) => login({ checkCode }));

  const changeWay = () => {
    setByCode(!byCode);
    // The two ways share the boxes, whose number changes between 6 and 4, so a half-typed password
    // must not become the start of a code.
    setDigits('');
    boxes.current?.inputFocus();
    // `byCode` still has its value from before the tap, so a code is asked for only on the way
    // into code mode. For the same reason `send` runs here as it was while paused.
    if (!byCode) void sentCode.current?.send();
  };

  return (
    <Screen
      scroll
      statusBar="light"
      background={colors.surface}
      bar={
        <LoginHeaderBar
          title="登录Tavimo"
          isPassword={byCode ? undefined : isPassword}
          ClickEyeIcon={() => setIsPassword(!isPassword)}
          jumpToBack={back}
        />
      }
    >
      <VerifyCodeInput
        ref={boxes}
        verifyCodeLength={byCode ? 4 : 6}
        verifyCode={digits}
        isPassword={!byCode && isPassword}
        onChangeText={(typed) => {
          setDigits(typed);
          // Gets the typed text directly, because `digits` has its new value only at the next
          // render.
          if (byCode) loginByCode(typed);
        }}
      />
      {!byCode && (
        <>
          <TouchableOpacity
            accessibilityRole="link"
            hitSlop={8}
            style={styles.forgotten}
            onPress={() => push('PhoneRegisterPage', { userAccount, title: '忘记密码' })}
          >
            <Text style={styles.link}>忘记密码</Text>
          </TouchableOpacity>
          <GradientButton
            Islighten={digits.length === 6}
            click={loginByPassword}
            formbtnStyle={styles.button}
          >
            登录
          </GradientButton>
        </>
      )}
      <SentCode
        ref={sentCode}
        userAccount={userAccount}
        businessType={codeFor.signIn}
        label="重发验证码"
        paused={!byCode}
      />
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={8}
        style={styles.otherWay}
        onPress={changeWay}
      >
        <Text style={styles.link}>{byCode ? '密码登录' : '验证码登录'}</Text>
      </TouchableOpacity>
    </Screen>
  );
}

const styles = StyleSheet.create({
  forgotten: { alignSelf: 'flex-end', marginTop: scaleSize(14), marginRight: scaleSize(28) },
  button: { marginTop: scaleSize(24) },
  otherWay: { alignSelf: 'center', marginTop: scaleSize(20) },
  link: { fontSize: type.body, color: colors.textSoft },
});
