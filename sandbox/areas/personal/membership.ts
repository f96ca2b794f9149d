/*
 * Tracks growth points and runs of daily sign-ins, and derives the member view from them. The town
 * keeps one small record per user; reading it also decides whether the run still holds, so both
 * signing in and viewing go through that one reader. The seeding signs users in through the same
 * path under a set-back clock, and adds a history of points, which are separate from growth.
 */
import type { Member } from '@/api/personal/personalCenter';
import { addPoints } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { asOf, day, dayOf, hour, timeText } from '@/sandbox/books/time';
import { appPicture } from '@/sandbox/server/addresses';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

/**
 * The run is the number of days in a row as of the last sign-in and may be out of date; signedAt
 * is missing until the first one.
 */
type Membership = { growth: number; run: number; signedAt?: number };

export const emptyMemberships = () => ({ memberships: new Map<string, Membership>() });

const grades = ['新晋', '青铜', '白银', '黄金', '铂金', '钻石', '至尊'];
const topGrade = grades.length - 1;
const growthPerGrade = 100;

/**
 * Compares calendar days, not 24-hour spans.
 */
const signedOn = ({ signedAt }: Membership, at: number) =>
  signedAt !== undefined && dayOf(signedAt) === dayOf(at);

/** A missed day ends the run. */
function membershipOf(town: Town, userId: string): Membership {
  const held = town.memberships.get(userId) ?? { growth: 0, run: 0 };
  // A sign-in today or yesterday keeps the run. Otherwise a copy with run 0 is returned and the
  // stored record stays unchanged until the next sign-in.
  const goesOn = signedOn(held, town.now()) || signedOn(held, town.now() - day);
  return goesOn ? held : { ...held, run: 0 };
}

export function signInToday(town: Town, userId: string) {
  const held = membershipOf(town, userId);
  if (signedOn(held, town.now())) refuse(400, '今天已经签到过了，明天再来吧');
  // The growth earned equals the length of the run, up to 7: the third day gives 3, the ninth
  // still 7.
  const run = held.run + 1;
  town.memberships.set(userId, {
    growth: held.growth + Math.min(run, 7),
    run,
    signedAt: town.now(),
  });
}

export function memberView(town: Town, userId: string): Member {
  const { growth, run, signedAt } = membershipOf(town, userId);
  // Growth 243 gives level 2, shown as V3, with 57 left to the next. From 600 on the top level 6
  // holds and nothing is left to earn.
  const currentLevel = Math.min(topGrade, Math.floor(growth / growthPerGrade));
  const isTop = currentLevel === topGrade;
  return {
    levelName: `V${currentLevel + 1} ${grades[currentLevel]}会员`,
    levelPicture: isTop ? appPicture('my_icon_huiyuan') : undefined,
    signScore: growth,
    levelUp: isTop ? 0 : growthPerGrade - (growth % growthPerGrade),
    currentLevel,
    continueSign: run,
    lastSignDate: signedAt === undefined ? undefined : timeText(signedAt),
  };
}

/** Who, the growth points before the last run, and that run's first and last day, counted back. */
const runs = [
  [ids.customer, 243, 5, 1],
  [ids.secondCustomer, 610, 12, 1],
  [ids.keeper, 402, 9, 4],
  [ids.cloudStore, 131, 2, 0],
] as const;

/**
 * Days back, points and description, the oldest first.
 */
const pastPoints = [
  [84, 50, '完善资料奖励'],
  [71, 20, '晒单奖励'],
  [63, -60, '积分过期'],
  [55, 100, '邀请好友奖励'],
  [44, -100, '下单抵扣'],
  [37, 30, '会员日奖励'],
  [29, 10, '评价奖励'],
  [18, 60, '生日礼'],
  [9, -50, '下单抵扣'],
  [2, 20, '晒单奖励'],
  [0, -80, '积分过期'],
] as const;

export function seedMemberships(town: Town) {
  const start = town.now();
  for (const [userId, growth, first, last] of runs) {
    town.memberships.set(userId, { growth, run: 0 });
    // Goes from the oldest day forward, since each sign-in builds on the day before. The
    // customer's five days add 1+2+3+4+5, taking 243 to 258, and end yesterday, so today's sign-in
    // is still open. The keeper's run ended four days ago and therefore shows as 0.
    for (let back = first; back >= last; back--) {
      asOf(town, start - back * day, () => signInToday(town, userId));
    }
  }
  for (const [index, [back, points, description]] of pastPoints.entries()) {
    // Moves each entry back by a further 1 to 7 hours, so even those of day 0 lie in the past.
    // Index 5 gives 1.85 hours; the fraction is why the time is rounded.
    const at = start - back * day - (1 + ((index * 1.37) % 6)) * hour;
    asOf(town, Math.round(at), () => addPoints(town, ids.customer, points, description));
  }
}
