/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LoginPage: undefined;
      PhonePasswordLoginPage: { userAccount: string };
      /** Any `title` but "注册账号" replaces a forgotten password. */
      PhoneRegisterPage: { userAccount: string; title: string };
      PhoneSetPasswordPage: { userAccount: string; title: string; verificationKey: string };
      WeChetLoginPage: { accessToken: string; openId: string };
      SettingPage: undefined;
      AccountSecurity: undefined;
      UnsubscribePage: { userPhone?: string };
      TestAccountPage: { title: string; userPhone?: string };
      AffirmLogoutPage: { userPhone: string; verificationKey: string };
      /** `userPhone`, here and below: the account's phone number or else its e-mail address. */
      EditLoginPwdPage: { userPhone?: string };
      /** `source`: what the account already has. */
      BindAccount: { source: 'phone' | 'email' };
      SetPayPage: undefined;
      /** `source`: "set" for a first password, else a forgotten one is replaced. */
      SetPayPwdPage: { source?: 'set' | 'forget' | 'edit'; userPhone?: string };
      EditPayPwdPage: undefined;
      SetMessagePage: undefined;
      /** `data`: the page's address. */
      UserAgreementPage: { title: string; data: string };
    }
  }
}

export {};
