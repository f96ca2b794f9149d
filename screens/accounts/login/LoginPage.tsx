/*
 * Takes an account and a slide of the bar, asks the server about it, and leads to registration or
 * to the password page; WeChat is the other way in. Both ways need the agreement ticked. They
 * share a counter of attempts, so that a late answer to an older slide can't navigate or reset the
 * bar under a newer attempt. isTouch ties the bar and the field together: both are locked while a
 * slide is being worked on.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';

import { isEmail, isPhone } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { pictures } from '@/core/look/pictures';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { useSecondBackLeaves } from '@/core/navigation/useSecondBackLeaves';
import { HttpClient } from '@/core/net/HttpClient';
import { signIn } from '@/core/net/signIn';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { AccountInputRow } from './AccountInputRow';
import { AgreementTick } from './AgreementTick';
import { FrozenAccount } from './FrozenAccount';
import { LoginHeaderBar } from './LoginHeaderBar';
import { signInWithWeChat } from './signInWithWeChat';
import { SlideToVerify } from './SlideToVerify';
import { whenInFront } from './whenInFront';

const formatTip = '请输入正确的手机号码或邮箱地址格式';
/**
 * Milliseconds, used both for the notice of a frozen account and for the wait before the next page
 * opens.
 */
const readingTime = 3000;

/** The one door into the app: finds out what kind of account a person has and leads on. */
export default function LoginPage() {
  const { push } = useNav();
  const navigation = useNavigation();
  const [userAccount, setUserAccount] = useState('');
  const [tipText, setTipText] = useState('');
  // True means that the bar is at its start and the account can be edited.
  const [isTouch, setIsTouch] = useState(true);
  const [isEnable, setIsEnable] = useState(false);
  // Undefined hides the notice. Without hideAfter it stays until it is closed.
  const [frozen, setFrozen] = useState<{ phone: string; hideAfter?: number }>();
  // A ref, because pending closures must read its present value and a change needs no redraw.
  const begun = useRef(0);
  useSecondBackLeaves();

  /** The bar goes back to its start. */
  const refresh = () => setIsTouch(true);

  /** Each way of signing in ends the one begun before; the answer tells whether this one has. */
  const begin = () => {
    // If a slide gets 1 and WeChat then raises the count to 2, the slide's function answers false
    // from there on.
    const mine = ++begun.current;
    return () => mine === begun.current;
  };

  const hasAgreed = () => {
    if (!isEnable) ToastComponent.show('请阅读并同意平台协议');
    return isEnable;
  };

  /** Whether the person is led on; until then the bar stays as it is. */
  const checkAccount = async (isNewest: () => boolean) => {
    // The cheap checks come first: neither a malformed account nor a missing consent costs a
    // request.
    if (!isPhone(userAccount) && !isEmail(userAccount)) {
      setTipText(formatTip);
      return false;
    }
    if (!hasAgreed()) {
      Keyboard.dismiss();
      return false;
    }
    const reply = await HttpClient.post('user/userAccountCheck', { userAccount });
    // The newest attempt is checked after the wait, since another may have begun during the
    // request.
    if (reply.state !== 200 || !isNewest()) return false;
    Keyboard.dismiss();
    const { userState, customerServicePhone = '', accountType, regStatus } = reply.data;
    if (userState === 1) {
      setFrozen({ phone: customerServicePhone, hideAfter: readingTime });
      return false;
    }
    // Removes a notice that an earlier attempt may have left.
    setFrozen(undefined);
    // Types other than 1 and 2 are answered with the same tip as a malformed account.
    if (accountType !== 1 && accountType !== 2) {
      setTipText(formatTip);
      return false;
    }
    setTipText('');
    const isNew = regStatus === 0;
    ToastComponent.show(isNew ? '您未注册Tavimo\n请注册新账号' : '您已注册Tavimo\n请登录');
    // The toast gets three seconds to be read before the page changes.
    whenInFront(navigation, readingTime, () => {
      // Asked again, because WeChat may have taken over during those three seconds.
      if (!isNewest()) return;
      if (isNew) push('PhoneRegisterPage', { userAccount, title: '注册账号' });
      else push('PhonePasswordLoginPage', { userAccount });
      // The reset goes through whenInFront as well, instead of running at once after the push.
      whenInFront(navigation, 0, refresh);
    });
    return true;
  };

  const verify = async () => {
    const isNewest = begin();
    setIsTouch(false);
    // isNewest is read after the check has ended. An outdated slide leaves the bar alone, as it
    // now belongs to the newer attempt; a successful one stays locked until the next page has been
    // opened.
    if (!(await checkAccount(isNewest)) && isNewest()) refresh();
  };

  const [weChatSignIn] = useSubmit(async () => {
    if (!hasAgreed()) return;
    // Just outdates a pending slide, so the returned function isn't needed. The bar must be reset
    // here, because the outdated slide no longer does it.
    begin();
    refresh();
    const known = await signInWithWeChat();
    if (!known) return;
    // The bar could be slid again while WeChat was being asked. Its answer now wins over such a
    // slide, which is outdated in the same way.
    begin();
    refresh();
    const { regOrLogin, accessToken, openId, userState, customerServicePhone = '' } = known;
    // The order decides: 0 leads to the WeChat page before the state is looked at, then a frozen
    // account gets its notice, and a sign-in happens just where the login data is present.
    if (regOrLogin === 0) push('WeChetLoginPage', { accessToken, openId });
    else if (userState === 1) setFrozen({ phone: customerServicePhone });
    else if (known.userLoginDto) {
      setFrozen(undefined);
      signIn(known.userLoginDto, { registersPush: false });
    }
  });

  return (
    <Screen
      scroll
      statusBar="light"
      background={colors.surface}
      bar={<LoginHeaderBar title={'你好\n欢迎进入Tavimo'} />}
    >
      <AccountInputRow
        img="user_name"
        text={userAccount}
        editable={isTouch}
        onChangeText={setUserAccount}
      />
      <Text accessibilityLiveRegion="polite" style={styles.tip}>
        {tipText}
      </Text>
      <SlideToVerify verified={!isTouch} onEnd={verify} />
      <View style={styles.foot}>
        <View style={styles.caption}>
          <View style={styles.rule} />
          <Text style={styles.captionText}>其他登录方式</Text>
          <View style={styles.rule} />
        </View>
        <DebouncedTouchable accessibilityLabel="微信登录" Click={weChatSignIn}>
          <Image source={pictures.denglu_icon_weixin} style={styles.weChat} />
        </DebouncedTouchable>
        <AgreementTick on={isEnable} onChange={setIsEnable} />
      </View>
      {frozen && <FrozenAccount {...frozen} onClose={() => setFrozen(undefined)} />}
    </Screen>
  );
}

/**
 * The tip keeps a least height even when empty, so the bar below doesn't jump when a one-line
 * message appears. The automatic margin pushes the foot to the bottom of the free space.
 */
const styles = StyleSheet.create({
  tip: {
    alignSelf: 'center',
    width: SCREEN_WIDTH * 0.82,
    minHeight: scaleSize(36),
    paddingTop: 6,
    fontSize: type.small,
    color: colors.price,
  },
  foot: { alignItems: 'center', marginTop: 'auto', paddingTop: 24, paddingBottom: scaleSize(20) },
  caption: { flexDirection: 'row', alignItems: 'center', marginBottom: scaleSize(16) },
  captionText: { marginHorizontal: 10, fontSize: type.small, color: colors.textFaint },
  rule: { width: scaleSize(50), borderTopWidth: hairline, borderColor: '#ccc' },
  weChat: { width: scaleSize(40), height: scaleSize(40) },
});
