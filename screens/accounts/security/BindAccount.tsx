/*
 * Takes an address and the code sent to it, and posts both to bind the address to the signed-in
 * account. The source parameter decides the wording, the kind of field and the check, and nothing
 * is posted until the address passes that check. A lost reply is settled by reading the personal
 * info again; the page closes only on state 200.
 */
import { useState } from 'react';

import { isEmail, isPhone, phoneInput } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { RowGroup } from '@/widgets/kit/lists/MenuRows';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { codeFor } from '../codes/askForCode';
import { CodeField } from '../codes/CodeField';
import { FormButton } from '../FormButton';
import { FormField } from './FormField';

/** Binds an e-mail address to an account that has a phone number, or the other way round. */
export default function BindAccount({ params, back }: ScreenProps<'BindAccount'>) {
  const [address, setAddress] = useState('');
  const [code, setCode] = useState('');
  // What the account has is the opposite of what is bound: 'phone' gives true and asks for an
  // e-mail address, 'email' gives false and asks for a phone number.
  const bindsEmail = params.source === 'phone';
  const refusal = bindsEmail ? '请输入有效的邮箱' : '请输入有效的手机号码';
  const title = bindsEmail ? '请输入需要绑定的邮箱号码' : '请输入需要绑定的手机号码';

  const [clickBindEmail] = useSubmit(async () => {
    // The button needs only two fields that aren't empty, so the form of the address is checked
    // here; a number such as 1391234 gets as far as this and is refused without a request.
    if (!(bindsEmail ? isEmail(address) : isPhone(address))) {
      ToastComponent.show(refusal);
      return;
    }
    const reply = await makeSure({
      key: `bound ${address}`,
      send: (how) =>
        HttpClient.post(
          'userPersonalCenter/bindPhone',
          { userPhoneOrEmail: address, verificationKey: code },
          how,
        ),
      isDone: async () => {
        const { data } = await HttpClient.get('userPersonalCenter/getPersonalInfo', {});
        // Looking through both fields serves either kind of binding, and the match is exact.
        // Without data the result is falsy and the binding doesn't count as done.
        return data && [data.userPhone, data.userEmail].includes(address);
      },
    });
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message || '绑定成功');
    back();
  });

  return (
    <Screen scroll>
      <RowGroup>
        {bindsEmail ? (
          <FormField
            title={title}
            placeholder={title}
            text={address}
            onChangeText={setAddress}
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
          />
        ) : (
          <FormField
            title={title}
            placeholder={title}
            text={address}
            onChangeText={setAddress}
            rule={phoneInput}
            keyboardType="number-pad"
          />
        )}
        <CodeField
          title={bindsEmail ? '邮箱验证码' : '手机验证码'}
          placeholder={bindsEmail ? '请输入邮箱验证码' : '请输入手机验证码'}
          text={code}
          onChangeText={setCode}
          userAccount={address}
          businessType={codeFor.boundAccount}
          refusal={(bindsEmail ? isEmail(address) : address) ? undefined : refusal}
          countsAtOnce
        />
      </RowGroup>
      <FormButton ready={address !== '' && code !== ''} click={clickBindEmail}>
        确定绑定
      </FormButton>
    </Screen>
  );
}
