/*
 * Sends a new payment password together with a code that was sent to the account; the old password
 * isn't asked for. Whether it's the first one or a replacement changes only titles and
 * placeholders, since both go to the same path with the same fields. The account for the code
 * comes from the personal info, with the route's parameter to bridge the time until that has
 * loaded.
 */
import { useState } from 'react';

import { firstFailure } from '@/core/input/firstFailure';
import { useSubmit } from '@/core/input/useSubmit';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isPayPassword } from '@/core/net/passwords';
import { RowGroup } from '@/widgets/kit/lists/MenuRows';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { codeFor } from '../codes/askForCode';
import { CodeField, CodeHint } from '../codes/CodeField';
import { FormButton } from '../FormButton';
import { PasswordField } from './FormField';
import { usePersonalInfo } from './usePersonalInfo';

/** Sets the first payment password, or a new one in place of a forgotten one. */
export default function SetPayPwdPage({ params, back }: ScreenProps<'SetPayPwdPage'>) {
  const { account } = usePersonalInfo();
  const [code, setCode] = useState('');
  const [passWord, setPassWord] = useState('');
  const [passWordAgain, setPassWordAgain] = useState('');
  // account is '' until the info has loaded and stays so when nothing is bound, hence || and not
  // ??, which would keep the empty string and not reach the parameter.
  const userPhone = account || params.userPhone || '';
  // 'forget', 'edit' and a missing source all count as a replacement.
  const isFirst = params.source === 'set';

  const [clickEditPayPwd] = useSubmit(async () => {
    // The button asks only for fields that aren't empty, so 135 typed twice gets here and is
    // refused for its length before anything is sent.
    const failure = firstFailure([
      [passWord.length !== 6, '请输入有效的6位数字密码'],
      [passWord !== passWordAgain, '两次输入的密码不一致'],
    ]);
    if (failure) {
      ToastComponent.show(failure);
      return;
    }
    const reply = await makeSure({
      key: 'payment password',
      message: '支付密码设置成功',
      send: (how) =>
        HttpClient.post(
          'userPersonalCenter/setOrResetPayPassword',
          { payPassword: passWord, checkCode: code },
          how,
        ),
      isDone: () => isPayPassword(passWord),
    });
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    back();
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
          businessType={codeFor.payPassword}
        />
        <PasswordField
          title={isFirst ? '设置密码' : '新支付密码'}
          placeholder={isFirst ? '请输入密码' : '请输入新支付密码'}
          text={passWord}
          onChangeText={setPassWord}
        />
        <PasswordField
          title={isFirst ? '再次确认密码' : '再次确认新支付密码'}
          placeholder={isFirst ? '请再次输入密码' : '请再次输入新支付密码'}
          text={passWordAgain}
          onChangeText={setPassWordAgain}
        />
      </RowGroup>
      <FormButton
        ready={code !== '' && passWord !== '' && passWordAgain !== ''}
        click={clickEditPayPwd}
      >
        确定
      </FormButton>
    </Screen>
  );
}
