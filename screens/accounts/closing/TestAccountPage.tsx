/*
 * Asks the server whether the account may be cancelled and shows one of three faces: a waiting
 * picture, the reasons against it, or a form that proves ownership by a code. The reply to the
 * check fills the state that picks the face. A correct code yields a verificationKey, which goes
 * on with userPhone to AffirmLogoutPage.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { pictures } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { RowGroup } from '@/widgets/kit/lists/MenuRows';
import { Screen } from '@/widgets/kit/page/Screen';
import { codeFor } from '../codes/askForCode';
import { CodeField, CodeHint } from '../codes/CodeField';
import { FormButton } from '../FormButton';
import { Bullets, type Pieces } from './Bullets';
import { Verdict } from './Verdict';

/** The second step: whether the account may be cancelled, and that it is its owner who asks. */
export default function TestAccountPage({
  params: { userPhone = '' },
  back,
  setParams,
}: ScreenProps<'TestAccountPage'>) {
  // Undefined means that the check is still running, which is what keeps Checking on screen; an
  // empty array means that it has ended.
  const [failureTypeArr, setFailureTypeArr] = useState<(number | string)[]>();
  const [isTrue, setIsTrue] = useState(false);

  // Takes isShown from the effect, so that a reply which arrives late can be dropped before it
  // touches state or navigation.
  const checkAccount = useNewest(async (isShown: () => boolean) => {
    const reply = await HttpClient.get('user/accountCancellationCheck', {});
    if (!isShown()) return;
    if (reply.state !== 200) {
      // Without a verdict there is nothing to show here, so the page leaves instead of staying on
      // the waiting picture.
      back();
      return;
    }
    setIsTrue(reply.data.success);
    // The fallback matters on success too: if the list stayed undefined, the page would wait for
    // ever.
    setFailureTypeArr(reply.data.failureTypeArr ?? []);
    // The title changes along with the face, from the check to the proof; a refused account keeps
    // the title it came with.
    if (reply.data.success) setParams({ title: '验证中心' });
  });
  // The flag belongs to this run of the effect. The cleanup lowers it, so a check that outlives
  // the page can't call back() on whatever screen follows.
  useEffect(() => {
    let shown = true;
    void checkAccount(() => shown);
    return () => {
      shown = false;
    };
  }, [checkAccount]);

  if (!failureTypeArr) return <Checking />;
  return isTrue ? <Proof userPhone={userPhone} /> : <Refused reasons={failureTypeArr} />;
}

function Checking() {
  return (
    <Screen background={colors.surface} style={styles.checking}>
      <Image source={pictures.icon_jiance} resizeMode="contain" style={styles.picture} />
      <Text style={styles.note}>正在检测您的账号，是否符合注销条件</Text>
      <Text style={styles.note}>请耐心等待！</Text>
    </Screen>
  );
}

/**
 * The position is the server's code, so the order must stay: 0 is the balance, and 3 or '3' is the
 * pending report.
 */
const reasonTexts: readonly Pieces[] = [
  ['账号', '余额未清零'],
  ['账号', '提现审核还未通过'],
  ['账号', '订单还未结束'],
  ['近期账号有', '正在处理的举报行为', '，暂不能注销'],
  ['近期', '账号异常', '，暂不能注销'],
  ['账号角色申请/审核或其他', '审核还未通过'],
];

/**
 * Number() lets codes come as text or as numbers. A code past the table, such as 6, falls back to
 * the line that points to customer service.
 */
function Refused({ reasons }: { reasons: (number | string)[] }) {
  const { open } = useNav();
  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      <Verdict icon="shanchu1">检测到您的账号不符合注销条件：</Verdict>
      <Bullets
        lines={reasons.map((code) => reasonTexts[Number(code)] ?? ['其他原因,请联系客服处理'])}
      />
      <FormButton click={() => open('Main')}>去处理</FormButton>
    </Screen>
  );
}

function Proof({ userPhone }: { userPhone: string }) {
  const { open } = useNav();
  const [code, setCode] = useState('');
  // Posts the typed code under the same businessType that CodeField used to ask for it. The button
  // waits for four characters, the most that CodeField takes.
  const [clickAffirm] = useSubmit(async () => {
    const reply = await HttpClient.post('user/checkCodeCheck', {
      userAccount: userPhone,
      checkCode: code,
      businessType: codeFor.cancellation,
    });
    // After a refusal the form stays open with the typed code still in it.
    if (reply.state !== 200) return;
    open('AffirmLogoutPage', { userPhone, verificationKey: reply.data.verificationKey });
  });
  return (
    <Screen scroll>
      <CodeHint userAccount={userPhone} />
      <RowGroup>
        <CodeField
          placeholder="请输入短信验证码"
          text={code}
          onChangeText={setCode}
          userAccount={userPhone}
          businessType={codeFor.cancellation}
        />
      </RowGroup>
      <FormButton ready={code.length === 4} click={clickAffirm}>
        验证
      </FormButton>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.edge },
  checking: { alignItems: 'center', justifyContent: 'center', paddingBottom: scaleSize(80) },
  picture: { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 130) / 375, marginBottom: scaleSize(16) },
  note: { fontSize: type.body, lineHeight: type.body * 1.8, color: colors.textSoft },
});
