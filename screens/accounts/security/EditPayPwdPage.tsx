/*
 * Replaces a payment password by means of the old one, without a code. The press checks the new
 * password and its repetition, and the old one goes to the server unchecked. The page closes only
 * after state 200, so a refusal leaves the entries standing for another try.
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
import { FormButton } from '../FormButton';
import { PasswordField } from './FormField';

export default function EditPayPwdPage({ back }: ScreenProps<'EditPayPwdPage'>) {
  const [oldPassWord, setOldPassWord] = useState('');
  const [passWord, setPassWord] = useState('');
  const [passWordAgain, setPassWordAgain] = useState('');

  const [clickEditPayPwd] = useSubmit(async () => {
    // The button is ready once no field is empty, so the length has to be checked on the press.
    // It's listed before the comparison: 12345 typed twice agrees but is still turned away.
    const failure = firstFailure([
      [passWord.length !== 6, '请输入有效的6位数字新密码'],
      [passWord !== passWordAgain, '两次输入的新密码不一致'],
    ]);
    if (failure) {
      ToastComponent.show(failure);
      return;
    }
    const reply = await makeSure({
      key: 'payment password',
      send: (how) =>
        HttpClient.post(
          'userPersonalCenter/updatePayPassword',
          { userOldPayPassword: oldPassWord, userNewPayPassword: passWord },
          how,
        ),
      // Tells whether the new password holds now, for the case where the reply got lost; the
      // message given below then takes the place of the one the server would have sent.
      isDone: () => isPayPassword(passWord),
      message: '支付密码修改成功',
    });
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    back();
  });

  return (
    <Screen scroll>
      <RowGroup>
        <PasswordField
          title="原支付密码"
          placeholder="请输入原支付密码"
          text={oldPassWord}
          onChangeText={setOldPassWord}
        />
        <PasswordField
          title="新支付密码"
          placeholder="请输入新支付密码"
          text={passWord}
          onChangeText={setPassWord}
        />
        <PasswordField
          title="再次确认新支付密码"
          placeholder="请再次输入新支付密码"
          text={passWordAgain}
          onChangeText={setPassWordAgain}
        />
      </RowGroup>
      <FormButton
        ready={oldPassWord !== '' && passWord !== '' && passWordAgain !== ''}
        click={clickEditPayPwd}
      >
        确定
      </FormButton>
    </Screen>
  );
}
