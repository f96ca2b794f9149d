import type { settings } from '@/api/personal/settings';
import { hasOpenDeal } from '@/sandbox/areas/renting/bookings';
import { hasOpenApplication } from '@/sandbox/books/applications';
import { brokerOf } from '@/sandbox/books/brokers';
import { hasOpenErrand } from '@/sandbox/books/delivery/errands';
import { hasOpenFreight } from '@/sandbox/books/delivery/freightOrders';
import { balanceOf, hasOpenWithdrawal } from '@/sandbox/books/money';
import { hasOpenAfterSale } from '@/sandbox/books/orders/afterSales';
import { hasOpenOrders } from '@/sandbox/books/orders/order';
import { hasOpenPayables } from '@/sandbox/books/payables';
import {
  findPerson,
  personOfAccount,
  plainAvatar,
  signOutEverywhere,
  takeCode,
  takeKey,
  type Person,
} from '@/sandbox/books/people';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { clearAway } from './clearAway';

type AccountSettings = {
  /** Six digits; empty until one is set. */
  payPassword: string;
  /** Whether payments from the balance ask for it. */
  usesPayPassword: boolean;
  /** The categories of messages that are switched off. */
  mutedMessages: number[];
};

export const emptySettings = () => ({
  accountSettings: new Map<string, AccountSettings>(),
});

export function seedSettings(town: Town) {
  const person = findPerson(town, '13800000002')!;
  Object.assign(settingsOf(town, person), { payPassword: '123456', usesPayPassword: true });
}

export function settingsOf(town: Town, { userId }: Person) {
  const stored = town.accountSettings.get(userId);
  if (stored) return stored;
  const fresh: AccountSettings = { payPassword: '', usesPayPassword: false, mutedMessages: [] };
  town.accountSettings.set(userId, fresh);
  return fresh;
}

const openOrderChecks = [
  hasOpenPayables,
  hasOpenOrders,
  hasOpenAfterSale,
  hasOpenFreight,
  hasOpenErrand,
  hasOpenDeal,
];

/** Whose work nobody takes over: a station's keeper, a company's owner, a broker. */
const isNeeded = (town: Town, { userId }: Person) =>
  town.stations.some(({ keeperId }) => keeperId === userId) ||
  town.companies.some(({ ownerId }) => ownerId === userId) ||
  !!brokerOf(town, userId);

/**
 * What keeps an account from being cancelled, with the code that the app words. An area adds what
 * its own records say: 0 a balance, 1 a withdrawal, 2 open orders, 3 reports, 4 restrictions,
 * 5 applications, 6 anything else.
 */
const hindrances: readonly (readonly [
  code: number,
  holds: (town: Town, person: Person) => boolean,
])[] = [
  [0, (town, { userId }) => balanceOf(town, userId) !== 0],
  [1, (town, { userId }) => hasOpenWithdrawal(town, userId)],
  [2, (town, { userId }) => openOrderChecks.some((has) => has(town, userId))],
  [3, (town, { userId }) => town.reportedAccounts.has(userId)],
  [4, (town, { userId }) => town.frozen.has(userId)],
  [5, (town, { userId }) => hasOpenApplication(town, userId)],
  [6, isNeeded],
];

const hindrancesOf = (town: Town, person: Person) =>
  hindrances.filter(([, holds]) => holds(town, person)).map(([code]) => code);

const isAccountOf = ({ phone, email }: Person, account: string) =>
  account !== '' && (account === phone || account === email);

const checkPassword = (password: string) => {
  if (!/^\d{6}$/.test(password)) refuse(400, '密码应为6位数字');
};

const wrongCode = '验证码错误或已失效';

export const settingsHandlers: Handlers<typeof settings> = {
  'userPersonalCenter/getPersonalInfo'(_town, call) {
    const { phone, email, userAvatarUrl, userNickName, userSex, userAddress } = signedIn(call);
    return {
      userPhone: phone,
      userEmail: email,
      userAvatarUrl,
      userNickName,
      userSex,
      userAddress,
    };
  },

  'userPersonalCenter/bindPhone'(town, call) {
    const person = signedIn(call);
    const { userPhoneOrEmail: address, verificationKey } = call.params;
    const kind = address.includes('@') ? 'email' : 'phone';
    const name = kind === 'email' ? '邮箱' : '手机号码';
    if (person[kind]) refuse(400, `您已绑定${name}`);
    if (findPerson(town, address)) refuse(400, `该${name}已被其他账号使用`);
    if (!takeCode(town, address, 6, verificationKey)) refuse(400, wrongCode);
    person[kind] = address;
    call.say('绑定成功');
    return {};
  },

  'userPersonalCenter/modifyPassWord'(town, call) {
    const person = signedIn(call);
    const { userAccount, userPassword, verificationKey } = call.params;
    if (!isAccountOf(person, userAccount)) refuse(400, '账号错误');
    checkPassword(userPassword);
    if (!takeCode(town, userAccount, 2, verificationKey)) refuse(400, wrongCode);
    person.password = userPassword;
    signOutEverywhere(town, person);
    return {};
  },

  'userPersonalCenter/getMessageSettings': (town, call) => ({
    userMessageList: settingsOf(town, signedIn(call)).mutedMessages,
  }),

  'userPersonalCenter/messageSettings'(town, call) {
    const own = settingsOf(town, signedIn(call));
    const { isOpen, messageCode } = call.params;
    const others = own.mutedMessages.filter((code) => code !== messageCode);
    own.mutedMessages = isOpen ? others : [...others, messageCode];
    call.say(isOpen ? '已开启' : '已关闭');
    return {};
  },

  'userPersonalCenter/getUserPayPasswordInfo'(town, call) {
    const { payPassword, usesPayPassword } = settingsOf(town, signedIn(call));
    return { setPassword: payPassword ? 1 : 0, usePassword: usesPayPassword ? 0 : 1 };
  },

  'userPersonalCenter/setUsePassword'(town, call) {
    const own = settingsOf(town, signedIn(call));
    own.usesPayPassword = call.params.state === 0;
    const turnedOn = own.payPassword ? '支付密码已启用' : '请设置支付密码';
    call.say(own.usesPayPassword ? turnedOn : '支付密码已停用');
    return {};
  },

  'userPersonalCenter/updatePayPassword'(town, call) {
    const own = settingsOf(town, signedIn(call));
    const { userOldPayPassword, userNewPayPassword } = call.params;
    if (!own.payPassword) refuse(400, '您还没有设置支付密码');
    if (own.payPassword !== userOldPayPassword) refuse(400, '原支付密码错误');
    checkPassword(userNewPayPassword);
    own.payPassword = userNewPayPassword;
    call.say('支付密码修改成功');
    return {};
  },

  'userPersonalCenter/setOrResetPayPassword'(town, call) {
    const person = signedIn(call);
    const own = settingsOf(town, person);
    const { payPassword, checkCode } = call.params;
    checkPassword(payPassword);
    if (!takeCode(town, person.phone || person.email, 10, checkCode)) refuse(400, wrongCode);
    call.say(own.payPassword ? '支付密码重置成功' : '支付密码设置成功');
    if (!own.payPassword) own.usesPayPassword = true;
    own.payPassword = payPassword;
    return {};
  },

  'user/accountCancellationCheck'(town, call) {
    const failureTypeArr = hindrancesOf(town, signedIn(call));
    return { success: failureTypeArr.length === 0, failureTypeArr };
  },

  'user/accountCancellation'(town, call) {
    const person = signedIn(call);
    const { userAccount, verificationKey } = call.params;
    if (!isAccountOf(person, userAccount)) refuse(400, '账号错误');
    if (hindrancesOf(town, person).length) refuse(400, '账号不符合注销条件');
    if (!takeKey(town, userAccount, 9, verificationKey)) refuse(400, '验证已过期，请重新验证');
    signOutEverywhere(town, person);
    town.accountSettings.delete(person.userId);
    clearAway(town, person.userId);
    // The record stays: orders and posts of others still name it.
    Object.assign(person, {
      phone: '',
      email: '',
      password: '',
      userNickName: '已注销用户',
      userAvatarUrl: plainAvatar,
    });
    return {};
  },
};

export const settingsActs: Acts = {
  reportAccount: (town, { account }) =>
    void town.reportedAccounts.add(personOfAccount(town, account).userId),
  settleReports: (town, { account }) =>
    void town.reportedAccounts.delete(personOfAccount(town, account).userId),
};
