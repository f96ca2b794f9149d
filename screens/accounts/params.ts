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
      UnsubscribePage: { userPhone?: string };
      TestAccountPage: { title: string; userPhone?: string };
      AffirmLogoutPage: { userPhone: string; verificationKey: string };
      /** `userPhone`, here and below: the account's phone number or else its e-mail address. */
      EditLoginPwdPage: { userPhone?: string };
      /** `source`: what the account already has. */
      BindAccount: { source: 'phone' | 'email'; refresh?: () => void };
      SetPayPage: undefined;
      /** `source`: "set" for a first password, else a forgotten one is replaced. */
      SetPayPwdPage: {
        source?: 'set' | 'forget' | 'edit';
        userPhone?: string;
        refresh?: () => void;
      };
      EditPayPwdPage: undefined;
      SetMessagePage: undefined;
      UserAgreementPage: { title: string };
    }
  }
}

export {};
