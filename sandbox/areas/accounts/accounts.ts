import { randomUUID } from 'node:crypto';

import type { accounts, CodeBusiness, SignedIn } from '@/api/personal/accounts';
import {
  addPerson,
  findPerson,
  makeKey,
  sendCode,
  signIn,
  signOutEverywhere,
  takeCode,
  takeKey,
  type Person,
} from '@/sandbox/books/people';
import { refuse, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';

export const emptyAccounts = () => ({
  /** The `userId` of accounts that may not sign in. */
  frozen: new Set<string>(),
  /** Which account a WeChat identity signs in to: `openId` to `userId`. */
  weChatAccounts: new Map<string, string>(),
  /** Who may bind an account: `accessToken` to `openId`. */
  weChatVisitors: new Map<string, string>(),
});

export function seedAccounts(town: Town) {
  const [first] = town.people;
  if (first) town.weChatAccounts = new Map([['wx-friend', first.userId]]);
}

const customerServicePhone = '4008001234';

function signedInAs(town: Town, person: Person): SignedIn {
  if (town.frozen.has(person.userId)) refuse(400, '账号处于异常，请联系客服');
  const { userId, userNickName, userAvatarUrl } = person;
  return { ...signIn(town, person), userId, userNickName, userAvatarUrl };
}

/** Why no code goes to this account, if so. */
function noCodeBecause(town: Town, account: string, businessType: CodeBusiness) {
  if (!/^1\d{10}$|^\S+@\S+$/.test(account)) return '请输入有效的手机号码或者邮箱';
  const known = findPerson(town, account);
  if (businessType === 6) return known && '该账号已被绑定';
  return businessType !== 0 && !known ? '该账号尚未注册' : undefined;
}

export const accountHandlers: Handlers<typeof accounts> = {
  'user/userAccountCheck'(town, { params }) {
    const person = findPerson(town, params.userAccount);
    return {
      userState: person && town.frozen.has(person.userId) ? 1 : 0,
      customerServicePhone,
      accountType: params.userAccount.includes('@') ? 2 : 1,
      regStatus: person ? 1 : 0,
    };
  },

  'user/checkCode'(town, { params }) {
    const businessType = Number(params.businessType) as CodeBusiness;
    const tips = noCodeBecause(town, params.userAccount, businessType);
    if (tips) return { isSuccess: false, tips };
    sendCode(town, params.userAccount, businessType);
    return { isSuccess: true, tips: '' };
  },

  'user/checkCodeCheck'(town, { params: { userAccount, checkCode, businessType } }) {
    if (!takeCode(town, userAccount, businessType, checkCode)) refuse(400, '验证码错误或已失效');
    return { verificationKey: makeKey(town, userAccount, businessType) };
  },

  'user/userLogin'(town, { params: { userAccount, userPassword, checkCode } }) {
    const person = findPerson(town, userAccount);
    if (!person) refuse(400, '该账号尚未注册');
    if (checkCode === undefined) {
      if (!userPassword || person.password !== userPassword) refuse(400, '密码错误，请重新输入');
    } else if (!takeCode(town, userAccount, 1, checkCode)) refuse(400, '验证码错误或已失效');
    return signedInAs(town, person);
  },

  'user/userRegister'(town, { params: { userAccount, userPassword, verificationKey } }) {
    if (!/^\d{6}$/.test(userPassword)) refuse(400, '请设置6位数字密码');
    if (findPerson(town, userAccount)) refuse(400, '该账号已注册，请直接登录');
    if (!takeKey(town, userAccount, 0, verificationKey)) {
      refuse(400, '验证已失效，请重新获取验证码');
    }
    return signedInAs(town, addPerson(town, userAccount, userPassword));
  },

  'user/resetPassword'(town, { params: { userAccount, userPassword, verificationKey } }) {
    const person = findPerson(town, userAccount);
    if (!/^\d{6}$/.test(userPassword)) refuse(400, '请设置6位数字密码');
    if (!person || !takeKey(town, userAccount, 3, verificationKey)) {
      refuse(400, '验证已失效，请重新获取验证码');
    }
    person.password = userPassword;
    signOutEverywhere(town, person);
    return {};
  },

  'wx/wxLoginCheck': () => ({ appId: 'wx0123456789sandbox' }),

  'wx/wxLogin'(town, { params: { code } }) {
    // The browser's stand-in for WeChat names the identity in front of a random part.
    const [openId = ''] = code.split('.');
    if (!/^wx-\w+$/.test(openId)) refuse(400, '微信授权已失效，请重试');
    const userId = town.weChatAccounts.get(openId);
    const person = town.people.find((each) => each.userId === userId && (each.phone || each.email));
    const accessToken = randomUUID();
    town.weChatVisitors.set(accessToken, openId);
    if (!person) return { regOrLogin: 0, accessToken, openId };
    const identity = { regOrLogin: 1, accessToken, openId, customerServicePhone };
    return town.frozen.has(person.userId)
      ? { ...identity, userState: 1 }
      : { ...identity, userState: 0, userLoginDto: signedInAs(town, person) };
  },

  'wx/wxRegister'(town, { params: { userAccount, checkCode, accessToken, openId } }) {
    if (town.weChatVisitors.get(accessToken) !== openId) refuse(400, '微信授权已失效，请重试');
    if (!takeCode(town, userAccount, 0, checkCode)) refuse(400, '验证码错误或已失效');
    const person = findPerson(town, userAccount) ?? addPerson(town, userAccount, '');
    const login = signedInAs(town, person);
    town.weChatVisitors.delete(accessToken);
    town.weChatAccounts.set(openId, person.userId);
    return login;
  },
};

export const accountActs: Acts = {
  /** {"do": "freezeAccount", "account": "13800000002"}; `"frozen": false` lifts it. */
  freezeAccount(town, { account, frozen = true }) {
    const person = findPerson(town, String(account));
    if (!person) throw new Error(`nobody has the account ${String(account)}`);
    if (frozen) town.frozen.add(person.userId);
    else town.frozen.delete(person.userId);
  },
};
