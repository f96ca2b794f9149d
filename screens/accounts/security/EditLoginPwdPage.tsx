/*
 * Replaces the login password with the help of a code sent to the account. The two entries must
 * agree before anything is posted, and where the outcome is in doubt isLoginPassword is asked
 * about the new password. Success doesn't lead back to the security page: forgetAccount drops the
 * login, and the person signs in anew.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useSubmit } from '@/core/input/useSubmit';
import { Text } from '@/core/look/Text';
import { accents, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isLoginPassword } from '@/core/net/passwords';
import { RowGroup } from '@/widgets/kit/lists/MenuRows';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { codeFor } from '../codes/askForCode';
import { CodeField, CodeHint } from '../codes/CodeField';
import { forgetAccount } from '../forgetAccount';
import { FormButton } from '../FormButton';
import { PasswordField } from './FormField';

export default function EditLoginPwdPage({
  params: { userPhone = '' },
}: ScreenProps<'EditLoginPwdPage'>) {
  const [code, setCode] = useState('');
  const [passWord, setPassWord] = useState('');
  const [passWordAgain, setPassWordAgain] = useState('');

  const [clickEditPwd] = useSubmit(async () => {
    // The button already waits for four characters of code and six in each password, so only their
    // agreement is left to check: 654321 and 654322 enable it but stop here, before a request.
    if (passWord !== passWordAgain) {
      ToastComponent.show('两次输入的新密码不一致');
      return;
    }
    const change = { userAccount: userPhone, userPassword: passWord, verificationKey: code };
    const reply = await makeSure({
      key: 'login password',
      send: (how) => HttpClient.post('userPersonalCenter/modifyPassWord', change, how),
      // Has to ask about the new password: the old one would still fit if the change had not gone
      // through.
      isDone: () => isLoginPassword(userPhone, passWord),
    });
    if (reply.state !== 200) return;
    ToastComponent.show('修改成功,请重新登录');
    // Comes after the check of the state, since a refused change must leave the person signed in.
    // settings.test.tsx finds the storage emptied and LoginPage in front afterwards.
    forgetAccount();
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
          businessType={codeFor.changedPassword}
        />
        <PasswordField
          title="新登录密码"
          placeholder="请输入新登录密码"
          text={passWord}
          onChangeText={setPassWord}
        />
        <PasswordField
          title="再次确认新登录密码"
          placeholder="请再次输入新登录密码"
          text={passWordAgain}
          onChangeText={setPassWordAgain}
        />
      </RowGroup>
      <Text style={styles.note}>登录密码为6位数字任意组合</Text>
      <FormButton
        ready={code.length === 4 && passWord.length === 6 && passWordAgain.length === 6}
        click={clickEditPwd}
      >
        确定修改
      </FormButton>
    </Screen>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: 12,
    paddingTop: space.gap,
    fontSize: type.note,
    color: accents.customer.main,
  },
});
