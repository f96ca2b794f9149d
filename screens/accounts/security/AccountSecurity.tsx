/*
 * Lists what the signed-in account has bound and opens the pages that change it. The personal info
 * is loaded by usePersonalInfo and handed to the rows through Screen, while account, the phone
 * number or else the e-mail address, goes along as userPhone to the password and cancellation
 * pages.
 */
import { accountMask } from '@/core/format/accountMask';
import { useNav } from '@/core/navigation/useNav';
import { MenuRow, RowGroup } from '@/widgets/kit/lists/MenuRows';
import { Screen } from '@/widgets/kit/page/Screen';
import { usePersonalInfo } from './usePersonalInfo';

export default function AccountSecurity() {
  const { open } = useNav();
  const { info, account } = usePersonalInfo();
  return (
    <Screen loaded={info}>
      {({ userPhone, userEmail }) => {
        // Names what the account already has, so BindAccount asks for the other: with a phone
        // number it's 'phone' and an e-mail address gets bound. Once both are there, the second
        // row has no click.
        const bind = () => open('BindAccount', { source: userPhone ? 'phone' : 'email' });
        return (
          <>
            <RowGroup>
              <MenuRow textTitle={userPhone ? '手机号' : '邮箱'} rightText={accountMask(account)} />
              <MenuRow
                textTitle="修改登录密码"
                rightText="修改"
                click={() => open('EditLoginPwdPage', { userPhone: account })}
              />
              {userPhone && userEmail ? (
                <MenuRow textTitle="邮箱" rightText={accountMask(userEmail)} />
              ) : (
                <MenuRow
                  textTitle={userPhone ? '邮箱' : '手机'}
                  rightText={userPhone ? '绑定邮箱' : '绑定手机'}
                  click={bind}
                />
              )}
            </RowGroup>
            <RowGroup>
              <MenuRow
                textTitle="注销账号"
                rightText="注销后无法恢复"
                click={() => open('UnsubscribePage', { userPhone: account })}
              />
            </RowGroup>
          </>
        );
      }}
    </Screen>
  );
}
