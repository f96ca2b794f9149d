import { change, type None, notLoaded, read } from '../operation';

export type PersonalInfo = {
  /** Empty or absent where none is bound; the same for the e-mail address. */
  userPhone?: string;
  userEmail?: string;
  userAvatarUrl?: string;
  userNickName?: string;
  /** 0 male, 1 female. */
  userSex?: number;
  /** The region, as one text. */
  userAddress?: string;
};

type PayPasswordInfo = {
  /** 0 while there is no payment password. */
  setPassword: number;
  /** 0 while payments from the balance ask for it. */
  usePassword: number;
};

/** What a person sets up about the own account, and its end. */
export const settings = {
  'userPersonalCenter/getPersonalInfo': read.get<None, PersonalInfo>({
    signed: false,
    absent: notLoaded,
  }),
  /** Codes travel under the name `verificationKey` here and in `modifyPassWord`. */
  'userPersonalCenter/bindPhone': change.post<
    { userPhoneOrEmail: string; verificationKey: string },
    None
  >({ signed: false }),
  'userPersonalCenter/modifyPassWord': change.post<
    { userAccount: string; userPassword: string; verificationKey: string },
    None
  >(),

  /** Answers with the categories that are switched off. */
  'userPersonalCenter/getMessageSettings': read.get<None, { userMessageList?: number[] }>({
    absent: notLoaded,
  }),
  'userPersonalCenter/messageSettings': change.post<{ isOpen: 0 | 1; messageCode: number }, None>({
    signed: false,
  }),

  'userPersonalCenter/getUserPayPasswordInfo': read.get<None, PayPasswordInfo>({
    signed: false,
    absent: notLoaded,
  }),
  /** 0 puts the payment password in use. */
  'userPersonalCenter/setUsePassword': change.post<{ state: 0 | 1 }, None>(),
  'userPersonalCenter/updatePayPassword': change.post<
    { userOldPayPassword: string; userNewPayPassword: string },
    None
  >(),
  'userPersonalCenter/setOrResetPayPassword': change.post<
    { payPassword: string; checkCode: string },
    None
  >(),

  'user/accountCancellationCheck': read.get<
    None,
    { success: boolean; failureTypeArr?: (number | string)[] }
  >({ absent: notLoaded }),
  'user/accountCancellation': change.post<{ userAccount: string; verificationKey: string }, None>({
    signed: false,
  }),
};
