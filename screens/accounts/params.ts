/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LoginPage: undefined;
      PhonePasswordLoginPage: undefined;
      PhoneRegisterPage: undefined;
      PhoneSetPasswordPage: undefined;
      WeChetLoginPage: undefined;
      SettingPage: undefined;
      AccountSecurity: undefined;
      UnsubscribePage: undefined;
      TestAccountPage: { title: string };
      AffirmLogoutPage: undefined;
      EditLoginPwdPage: undefined;
      BindAccount: { source: 'phone' | 'email' };
      SetPayPage: undefined;
      SetPayPwdPage: { source?: 'set' | 'edit' };
      EditPayPwdPage: undefined;
      SetMessagePage: undefined;
      UserAgreementPage: { title: string };
    }
  }
}

export {};
