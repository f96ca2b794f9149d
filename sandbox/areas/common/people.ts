import { randomInt, randomUUID } from 'node:crypto';

import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';

export type Person = {
  userId: string;
  /** Empty for someone who signed up with an e-mail address. */
  phone: string;
  email: string;
  /** Six digits. */
  password: string;
  userNickName: string;
  userAvatarUrl: string;
};

export type Login = {
  userId: string;
  userToken: string;
  refreshToken: string;
  userTokenExpired: boolean;
  refreshTokenExpired: boolean;
};

export type SentCode = {
  account: string;
  businessType: number;
  code: string;
  sentAt: number;
  used: boolean;
};

/** Stands for a code that was checked, until the business that asked for it is done. */
export type VerificationKey = Omit<SentCode, 'code'> & { key: string };

export const emptyPeople = () => ({
  people: [] as Person[],
  logins: [] as Login[],
  codes: [] as SentCode[],
  keys: [] as VerificationKey[],
});

export function seedPeople(town: Town) {
  const rows = [
    ['13800000001', 'lin.xiaoyu@example.cn', '林小雨'],
    ['13800000002', 'chen.jianguo@example.cn', '陈建国'],
    ['13800000003', '', '王芳的小厨房'],
    ['13800000004', 'zhao.lei@example.cn', '赵磊'],
    ['13800000005', '', '刘师傅货运'],
    ['13800000006', 'sun.meili@example.cn', '孙美丽'],
    ['13800000007', '', '周大勇'],
    ['', 'wu.siyuan@example.cn', '吴思远'],
  ] as const;
  town.people = rows.map(([phone, email, userNickName], index) => ({
    userId: String(10001 + index),
    phone,
    email,
    password: '123456',
    userNickName,
    userAvatarUrl: picture(`avatar-0${index + 1}.webp`),
  }));
}

export const findPerson = (town: Town, account: string) =>
  town.people.find(({ phone, email }) => account && (phone === account || email === account));

/** A new login of this person; those on other devices stay. */
export function signIn(town: Town, { userId }: Person) {
  const tokens = { userToken: randomUUID(), refreshToken: randomUUID() };
  town.logins.push({ userId, ...tokens, userTokenExpired: false, refreshTokenExpired: false });
  return tokens;
}

export function sendCode(town: Town, account: string, businessType: number) {
  const code = String(randomInt(10_000)).padStart(4, '0');
  town.codes.unshift({ account, businessType, code, sentAt: town.now(), used: false });
}

const isFresh = (town: Town, { sentAt, used }: { sentAt: number; used: boolean }) =>
  !used && town.now() - sentAt <= 5 * 60_000;

/** Whether this is the newest code sent for this purpose, not used before and under five minutes old. */
export function takeCode(town: Town, account: string, businessType: number, code: string) {
  const sent = town.codes.find(
    (each) => each.account === account && each.businessType === businessType,
  );
  if (!sent || sent.code !== code || !isFresh(town, sent)) return false;
  sent.used = true;
  return true;
}

export function makeKey(town: Town, account: string, businessType: number) {
  const key = randomUUID();
  town.keys.push({ account, businessType, key, sentAt: town.now(), used: false });
  return key;
}

/** Whether the key was made for this account and purpose; like a code it holds once, for five minutes. */
export function takeKey(town: Town, account: string, businessType: number, key: string) {
  const made = town.keys.find((each) => each.key === key);
  if (made?.account !== account || made.businessType !== businessType) return false;
  if (!isFresh(town, made)) return false;
  made.used = true;
  return true;
}
