/*
 * Asks for a code as soon as the page opens, has the server check the typed one and carries the
 * key from its reply on to the page that sets the password. The kind of business is worked out
 * once from the title and used both for sending the code and for checking it.
 */
import { useEffect, useRef, useState } from 'react';

import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { VerifyCodeInput } from '@/widgets/kit/forms/VerifyCodeInput';
import { Screen } from '@/widgets/kit/page/Screen';
import { codeFor } from '../codes/askForCode';
import { LoginHeaderBar } from './LoginHeaderBar';
import { SentCode, type SentCodeHandle } from './SentCode';
import { useWholeCode } from './useWholeCode';

/** Proves an account by a code, for a new account or in place of a forgotten password. */
export default function PhoneRegisterPage({
  params: { userAccount, title },
  back,
}: ScreenProps<'PhoneRegisterPage'>) {
  const { push } = useNav();
  const [code, setCode] = useState('');
  const sentCode = useRef<SentCodeHandle>(null);
  // The title doubles as the mode: '注册账号' gives registration, and any other text, such as the
  // '忘记密码' pushed by the password login, counts as a forgotten password.
  const businessType = title === '注册账号' ? codeFor.registration : codeFor.forgottenPassword;
  // Runs once after mounting, when the ref is already attached. The `void` keeps the promise from
  // being returned, since React takes an effect's return value for its cleanup.
  useEffect(() => void sentCode.current?.send(), []);

  const check = useWholeCode(async (checkCode) => {
    const sent = { userAccount, checkCode, businessType };
    const reply = await HttpClient.post('user/checkCodeCheck', sent);
    if (reply.state !== 200) return;
    const { verificationKey } = reply.data;
    push('PhoneSetPasswordPage', { userAccount, title, verificationKey });
  });

  return (
    <Screen
      scroll
      statusBar="light"
      background={colors.surface}
      bar={<LoginHeaderBar title={title} jumpToBack={back} />}
    >
      <VerifyCodeInput
        verifyCodeLength={4}
        verifyCode={code}
        onChangeText={(typed) => {
          setCode(typed);
          check(typed);
        }}
      />
      <SentCode ref={sentCode} {...{ userAccount, businessType }} label="获取验证码" />
    </Screen>
  );
}
