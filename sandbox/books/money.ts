import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { day, newestFirst } from './time';

export const channels = {
  freight: 1,
  errands: 2,
  renting: 3,
  mall: 4,
  supply: 5,
  station: 6,
  cloudStore: 7,
  parcels: 8,
} as const;

export type Channel = (typeof channels)[keyof typeof channels];

export type WalletEntry = {
  userId: string;
  /** Below zero for what was spent. */
  cents: number;
  /** None for a withdrawal. */
  channel?: Channel;
  description: string;
  orderNum?: string;
  at: number;
};

type PointsEntry = { userId: string; points: number; description: string; at: number };

type Withdrawal = { userId: string; cents: number; target: string; remark: string; at: number };

export const emptyMoney = () => ({
  walletEntries: [] as WalletEntry[],
  pointsEntries: [] as PointsEntry[],
  withdrawals: [] as Withdrawal[],
});

/** 1250 gives "12.50". */
export const yuan = (cents: number) => (cents / 100).toFixed(2);

/** "12.5" and 12.5 give 1250; what is no amount gives NaN. */
export const centsOf = (amount: unknown) =>
  /^\d+(\.\d{0,2})?$/.test(String(amount)) ? Math.round(Number(amount) * 100) : NaN;

export const sumOf = <Entry>(entries: readonly Entry[], amountOf: (entry: Entry) => number) =>
  entries.reduce((sum, entry) => sum + amountOf(entry), 0);

const newestOf = <Entry extends { userId: string; at: number }>(all: Entry[], userId: string) =>
  newestFirst(
    all.filter((entry) => entry.userId === userId),
    ({ at }) => at,
  );

/** Newest first. */
export const walletOf = (town: Town, userId: string) => newestOf(town.walletEntries, userId);

export const balanceOf = (town: Town, userId: string) =>
  sumOf(town.walletEntries, (entry) => (entry.userId === userId ? entry.cents : 0));

/** Income, or with cents below zero a deduction that isn't checked against the balance. */
export function credit(town: Town, entry: Omit<WalletEntry, 'at'>) {
  if (!Number.isInteger(entry.cents)) throw new Error(`${entry.cents} is no number of cents`);
  if (entry.cents !== 0) town.walletEntries.push({ ...entry, at: town.now() });
}

/** Takes `cents` from the wallet, or refuses. */
export function spend(town: Town, entry: Omit<WalletEntry, 'at'>) {
  if (balanceOf(town, entry.userId) < entry.cents) refuse(400, '余额不足');
  credit(town, { ...entry, cents: -entry.cents });
}

/** The money is on its way for three days. */
export const hasOpenWithdrawal = (town: Town, userId: string) =>
  town.withdrawals.some((each) => each.userId === userId && town.now() < each.at + 3 * day);

export function withdraw(town: Town, userId: string, cents: number, target: string, remark = '') {
  spend(town, { userId, cents, description: `提现至${target}` });
  town.withdrawals.push({ userId, cents, target, remark, at: town.now() });
}

/** Newest first. */
export const pointsLedgerOf = (town: Town, userId: string) => newestOf(town.pointsEntries, userId);

export const pointsOf = (town: Town, userId: string) =>
  sumOf(town.pointsEntries, (entry) => (entry.userId === userId ? entry.points : 0));

/** Points below zero are spent; more than there are is refused. */
export function addPoints(town: Town, userId: string, points: number, description: string) {
  if (points < 0 && pointsOf(town, userId) < -points) refuse(400, '积分不足');
  if (points !== 0) town.pointsEntries.push({ userId, points, description, at: town.now() });
}
