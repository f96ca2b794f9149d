import { change, type None, notLoaded, read } from '../operation';

/** What every way of signing in ends with. */
export type SignedIn = {
  refreshToken: string;
  userToken: string;
  userId: string;
  userNickName: string;
  userAvatarUrl: string;
};

/** What a verification code is for; the server keeps codes of different businesses apart. */
export type CodeBusiness = 0 | 1 | 2 | 3 | 6 | 9 | 10;

type NewPassword = { userAccount: string; userPassword: string; verificationKey: string };

export const accounts = {
  'user/userAccountCheck': read.post<
    { userAccount: string },
    {
      /** 1: the account is blocked. */
      userState: number;
      customerServicePhone?: string;
      /** 1 and 2 may go on. */
      accountType: number;
      /** 0: not registered yet. */
      regStatus: number;
    }
  >({ absent: notLoaded }),
  'user/checkCode': read.get<
    { userAccount: string; businessType: CodeBusiness },
    { isSuccess: boolean; tips?: string }
  >({ signed: false, absent: { isSuccess: true } }),
  /** Trades the code for a key that stands for it in the business's next call. */
  'user/checkCodeCheck': read.post<
    { userAccount: string; checkCode: string; businessType: CodeBusiness },
    { verificationKey: string }
  >({ signed: false, absent: notLoaded }),
  'user/userLogin': change.post<
    { userAccount: string; userPassword?: string; checkCode?: string },
    SignedIn
  >({ absent: notLoaded }),
  'user/userRegister': change.post<NewPassword, SignedIn | undefined>({ absent: undefined }),
  'user/resetPassword': change.post<NewPassword, None>(),

  'wx/wxLoginCheck': read.post<None, { appId: string }>({ absent: notLoaded }),
  'wx/wxLogin': change.post<
    { code: string; platform: 0 },
    {
      /** 0: no account belongs to this WeChat identity yet. */
      regOrLogin: number;
      accessToken: string;
      openId: string;
      userState?: number;
      customerServicePhone?: string;
      userLoginDto?: SignedIn;
    }
  >({ absent: notLoaded }),
  'wx/wxRegister': change.post<
    {
      checkCode: string;
      platform: 0;
      referralCode: string;
      userAccount: string;
      accessToken: string;
      openId: string;
    },
    SignedIn | undefined
  >({ absent: undefined }),
};
