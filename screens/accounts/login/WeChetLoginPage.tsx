/*
 * Binds a WeChat identity, which comes in the params as `accessToken` and `openId`, to a phone
 * number or email address proved by a code. `send` asks for the code, the submit posts it together
 * with the identity, and a good reply goes to `enterAsRegistered`. Between two attempts
 * `unanswered` remembers whether the last one got no reply, which changes how a refusal of the
 * next one is read.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { isEmail, isPhone } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { VerifyCodeInput, type VerifyCodeInputHandle } from '@/widgets/kit/forms/VerifyCodeInput';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { askForCode, codeFor } from '../codes/askForCode';
import { ResendCountdown, type ResendCountdownHandle } from '../codes/ResendCountdown';
import { AccountInputRow } from './AccountInputRow';
import { enterAsRegistered } from './enterAsRegistered';

/** Gives someone who came through WeChat an account to go with it. */
export default function WeChetLoginPage({
  params: { accessToken, openId },
}: ScreenProps<'WeChetLoginPage'>) {
  const nav = useNav();
  const [userAccount, setUserAccount] = useState('');
  const [verifyCode, setVerifyCode] = useState('');
  // Becomes true once a code has been sent or anything has been typed, and isn't set back while
  // the page lives.
  const [IsClick, setIsClick] = useState(false);
  const boxes = useRef<VerifyCodeInputHandle>(null);
  const countdown = useRef<ResendCountdownHandle>(null);
  // A ref and not state: nothing drawn depends on it, and the next attempt must read the newest
  // value without waiting for a render.
  const unanswered = useRef(false);

  // An empty account and a badly formed one get different messages, and both are turned away
  // before a code is asked for.
  const send = async () => {
    if (!userAccount) return ToastComponent.show('请输入手机号码或邮箱');
    if (!isPhone(userAccount) && !isEmail(userAccount)) {
      return ToastComponent.show('请输入正确的手机号码或邮箱地址格式');
    }
    // Where no code was granted, the countdown isn't started and the focus stays where it is, so
    // the person can correct the account or try again.
    if (!(await askForCode(userAccount, codeFor.registration))) return;
    countdown.current?.againTime();
    boxes.current?.inputFocus();
    setIsClick(true);
  };

  const [bind] = useSubmit(async () => {
    // The `as const` keeps `platform` typed as the literal 0; in a plain object it would widen to
    // `number`.
    const binding = {
      checkCode: verifyCode,
      platform: 0,
      referralCode: '',
      userAccount,
      accessToken,
      openId,
    } as const;
    // A refusal after a lost reply may mean that it was bound: WeChat's sign-in tells.
    const silent = unanswered.current ? [400] : [];
    // `silent` names the states that this page answers with a message of its own. It is empty on a
    // first attempt and holds 400 only straight after an attempt without a reply.
    const reply = await HttpClient.post('wx/wxRegister', binding, { silent });
    if (reply.state === 200) return enterAsRegistered(nav, reply.data);
    // Say the first press loses its reply: the state is 0 and `unanswered` becomes true. If the
    // second press then gets 400, the account was perhaps bound by the first, so the person is
    // sent to sign in by WeChat. A 400 on the very first press isn't in the list and leaves them
    // on this page.
    if (silent.includes(reply.state)) {
      ToastComponent.show('账号可能已绑定\n请使用微信登录');
      nav.open('LoginPage');
    }
    // State 0 stands for a request without a reply. Any other state clears the mark, so in a run
    // of 0, 500, 400 the last one is an ordinary refusal again.
    unanswered.current = reply.state === 0;
  });

  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        微信注册登录
      </Text>
      <Text style={styles.note}>绑定账号后，您可以使用微信或手机号登录Tavimo。</Text>
      <View style={styles.link}>
        <Image source={pictures.denglu_icon_weixin} style={styles.logo} />
        <IconFont name="lianjie" size={scaleSize(20)} color={colors.textFaint} />
        <Image source={pictures.icon_logo} style={styles.logo} />
      </View>
      <AccountInputRow
        text={userAccount}
        containerStyle={styles.row}
        onChangeText={setUserAccount}
      />
      <View style={[styles.row, styles.codeRow]}>
        <VerifyCodeInput
          ref={boxes}
          source="wechat"
          verifyCodeLength={4}
          verifyCode={verifyCode}
          autoFocus={false}
          IsClick={IsClick}
          verifyContainer={styles.boxes}
          textInputItem={styles.box}
          onChangeText={(typed) => {
            setVerifyCode(typed);
            setIsClick(true);
          }}
        />
        <ResendCountdown ref={countdown} isFinish={false}>
          {(count) => (
            <GradientButton
              click={send}
              gradientColor1={colors.surface}
              gradientColor2={colors.surface}
              formbtnStyle={styles.send}
              fontStyle={styles.sendLabel}
            >
              {count === 0 ? '获取验证码' : `${count}s`}
            </GradientButton>
          )}
        </ResendCountdown>
      </View>
      <GradientButton
        Islighten={verifyCode.length === 4}
        click={bind}
        formbtnStyle={styles.confirm}
      >
        完成绑定
      </GradientButton>
    </Screen>
  );
}

/**
 * Shared by the title, the note, both rows and the last button, so that their edges line up in the
 * centred column.
 */
const width = SCREEN_WIDTH * 0.8;

/**
 * In the code row the boxes have `flex: 1` and no width of their own, so they take what the send
 * button and the margin of 20 before it leave over.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  title: {
    width,
    marginTop: scaleSize(16),
    fontSize: setSpText(20),
    fontWeight: 'bold',
    color: colors.text,
  },
  note: {
    width,
    marginTop: scaleSize(10),
    fontSize: type.small,
    lineHeight: scaleSize(20),
    color: colors.textFaint,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(18),
    marginVertical: scaleSize(32),
  },
  logo: { width: scaleSize(48), height: scaleSize(48), borderRadius: scaleSize(10) },
  row: { width, height: scaleSize(40) },
  codeRow: { flexDirection: 'row', alignItems: 'center', marginTop: scaleSize(20) },
  boxes: {
    flex: 1,
    justifyContent: 'space-between',
    width: undefined,
    marginTop: 0,
    marginRight: scaleSize(20),
    paddingHorizontal: 0,
  },
  box: {
    borderRadius: 0,
    borderBottomWidth: 1,
    borderBottomColor: '#ddd',
    backgroundColor: colors.surface,
  },
  send: {
    width: scaleSize(90),
    height: scaleSize(32),
    borderWidth: 1,
    borderColor: accents.customer.main,
  },
  sendLabel: { fontSize: type.body, color: accents.customer.main },
  confirm: { width, marginTop: scaleSize(36) },
});
