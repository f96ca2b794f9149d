import { randomInt, randomUUID } from 'node:crypto';

import { picture } from '@/sandbox/server/addresses';
import { refuse } from '@/sandbox/server/call';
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
  /** 0 male, 1 female. */
  userSex?: 0 | 1;
  userAddress?: string;
};

export type Login = {
  userId: string;
  userToken: string;
  refreshToken: string;
  userTokenExpired: boolean;
  refreshTokenExpired: boolean;
};

type SentCode = {
  account: string;
  businessType: number;
  code: string;
  sentAt: number;
  used: boolean;
};

/** Stands for a code that was checked, until the business that asked for it is done. */
type VerificationKey = Omit<SentCode, 'code'> & { key: string };

export const emptyPeople = () => ({
  people: [] as Person[],
  logins: [] as Login[],
  codes: [] as SentCode[],
  keys: [] as VerificationKey[],
});

export const findPerson = (town: Town, account: string) =>
  town.people.find(({ phone, email }) => account && (phone === account || email === account));

export const personIfAny = (town: Town, userId: string | undefined) =>
  town.people.find((person) => person.userId === userId);

export const personOf = (town: Town, userId: string) =>
  personIfAny(town, userId) ?? refuse(400, '用户不存在');

/** For the tester's door, which names people by their account. */
export function personOfAccount(town: Town, account: unknown) {
  const person = findPerson(town, String(account));
  if (!person) throw new Error('account: a phone number or e-mail address of the town');
  return person;
}

export const plainAvatar = picture('avatar-60.webp');

export function addPerson(town: Town, account: string, password: string) {
  const userId = String(Math.max(...town.people.map((each) => Number(each.userId))) + 1);
  const isPhone = !account.includes('@');
  const person: Person = {
    userId,
    phone: isPhone ? account : '',
    email: isPhone ? '' : account,
    password,
    userNickName: `Tavimo用户${userId.slice(-4)}`,
    userAvatarUrl: plainAvatar,
  };
  town.people.push(person);
  return person;
}

/** A new login of this person; those on other devices stay. */
export function signIn(town: Town, { userId }: Person) {
  const tokens = { userToken: randomUUID(), refreshToken: randomUUID() };
  town.logins.push({ userId, ...tokens, userTokenExpired: false, refreshTokenExpired: false });
  return tokens;
}

const codeWatchers: ((sent: SentCode) => void)[] = [];

/** Hears of every code that a town of this process sends. */
export const watchCodes = (watcher: (sent: SentCode) => void) => void codeWatchers.push(watcher);

export function sendCode(town: Town, account: string, businessType: number) {
  const code = String(randomInt(10_000)).padStart(4, '0');
  const sent = { account, businessType, code, sentAt: town.now(), used: false };
  town.codes.unshift(sent);
  for (const watcher of codeWatchers) watcher(sent);
}

/** Ends every login, also those on other devices. */
export function signOutEverywhere(town: Town, { userId }: Person) {
  town.logins = town.logins.filter((login) => login.userId !== userId);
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
