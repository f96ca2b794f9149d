/*
 * Keeps a town's drivers and riders with their shifts, ratings and last position, picks a driver's
 * vehicle, and books what they earn. Someone has to be admitted before `driverOf` or `riderOf`
 * finds them. The `role` in the record then decides which application supplies a missing phone
 * number and which wallet channel the money goes through. `earningsOf` finds entries by the
 * channel and description that `earn` and `fineForLateness` write, so these have to stay in step.
 */
import { roles } from '@/api/common/roles';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { applicationOf } from '../applications';
import { channels, credit, sumOf, walletOf } from '../money';
import { personOf } from '../people';
import type { Position } from '../places/places';
import { dayOf, hour, momentOf } from '../time';

/** A driver or a rider. */
export type Provider = {
  userId: string;
  role: typeof roles.driver | typeof roles.rider;
  /** The last one has no end while the provider is at work. */
  shifts: { from: number; to?: number }[];
  /** The last one sent. */
  position?: Position;
  /** From 2 to 10. */
  ratings: number[];
};

export type Driver = Provider & {
  receiving: { rangeKm: number; instant: boolean; booked: boolean };
  payCodes: { wxPayCodeUrl?: string; aliPayCodeUrl?: string };
};

export type Vehicle = {
  id: string;
  ownerId: string;
  plate: string;
  typeId: string;
  approved: boolean;
  enabled: boolean;
};

export const receivingRanges = [3, 5, 10, 20, 50];

/**
 * Each call makes new collections, so two towns don't share providers.
 */
export const emptyProviders = () => ({
  drivers: new Map<string, Driver>(),
  riders: new Map<string, Provider>(),
  vehicles: [] as Vehicle[],
});

/**
 * Admitting someone again returns the record they have, so shifts, ratings and settings survive.
 */
export function admitDriver(town: Town, userId: string) {
  const driver: Driver = town.drivers.get(userId) ?? {
    userId,
    role: roles.driver,
    shifts: [],
    ratings: [],
    receiving: { rangeKm: 20, instant: true, booked: true },
    payCodes: {},
  };
  town.drivers.set(userId, driver);
  return driver;
}

export function admitRider(town: Town, userId: string) {
  const rider = town.riders.get(userId) ?? { userId, role: roles.rider, shifts: [], ratings: [] };
  town.riders.set(userId, rider);
  return rider;
}

export const driverOf = (town: Town, userId: string) =>
  town.drivers.get(userId) ?? refuse(400, '您还不是认证司机');

export const riderOf = (town: Town, userId: string) =>
  town.riders.get(userId) ?? refuse(400, '您还不是认证骑手');

/** Who signed up with an e-mail address is called at the number of the application. */
export const phoneOf = (town: Town, { userId, role }: Provider) =>
  personOf(town, userId).phone ||
  applicationOf(town, userId, role === roles.driver ? 'driver' : 'rider')?.form.contactPhone ||
  '';

/** What this driver would come with: the type that is asked for, if there is a choice. */
export function vehicleFor(town: Town, driverId: string, typeId: string) {
  const usable = town.vehicles.filter(
    (each) => each.ownerId === driverId && each.approved && each.enabled,
  );
  // Without the asked type the first usable vehicle is taken, so callers can't rely on the result
  // having `typeId`.
  const vehicle = usable.find((each) => each.typeId === typeId) ?? usable[0];
  return vehicle ?? refuse(400, '请先添加并启用审核通过的车辆');
}

const openShift = ({ shifts }: Provider) => shifts.find(({ to }) => to === undefined);

export const isAtWork = (provider: Provider) => !!openShift(provider);

/**
 * Closes the open shift before another can begin, which keeps at most one open. `openShift` looks
 * for just one.
 */
export function toggleWork(town: Town, provider: Provider) {
  const shift = openShift(provider);
  // This is the object in `shifts` itself, so setting `to` ends the shift there.
  if (shift) shift.to = town.now();
  else provider.shifts.push({ from: town.now() });
}

export function hoursOnlineToday(town: Town, { shifts }: Provider) {
  // Shifts are cut at this moment: one from 22:00 yesterday to 02:00 today counts two hours, and
  // one that ended yesterday counts 0 instead of a negative time. An open shift runs until now.
  const midnight = momentOf(dayOf(town.now()));
  return (
    sumOf(shifts, ({ from, to = town.now() }) => Math.max(0, to - Math.max(from, midnight))) / hour
  );
}

/** Keeps the position that a call carries, if it carries one. */
export function notePosition(provider: Provider, sent: Partial<Record<keyof Position, unknown>>) {
  // A missing or unreadable value becomes NaN, and then the last known position stays. Both
  // coordinates must be given to replace it.
  const [latitude, longitude] = [Number(sent.latitude), Number(sent.longitude)];
  if (latitude && longitude) provider.position = { latitude, longitude };
}

/** In whole points, each half a star. */
export const startLevelOf = ({ ratings }: Provider) =>
  ratings.length ? Math.round(sumOf(ratings, (stars) => stars) / ratings.length) : 10;

export function rate(provider: Provider, stars: number) {
  // Only whole stars are accepted, at two points each. Half stars arise from the average: 8 and 10
  // give 9.
  if (![2, 4, 6, 8, 10].includes(stars)) refuse(400, '评分不正确');
  provider.ratings.push(stars);
}

const incomes = {
  [roles.driver]: { channel: channels.freight, description: '同城快送收入' },
  [roles.rider]: { channel: channels.errands, description: '跑腿收入' },
};

export const earn = (town: Town, { userId, role }: Provider, orderNum: string, cents: number) =>
  credit(town, { userId, orderNum, cents, ...incomes[role] });

/**
 * Both written and searched for, so a fine shows up among the earnings.
 */
const lateness = '迟到扣款';

/**
 * The description has to come after the spread, or the fine would be booked under the text for
 * income. The channel stays that of the role.
 */
export const fineForLateness = (town: Town, { userId, role }: Provider, orderNum: string) =>
  credit(town, { userId, orderNum, cents: -1000, ...incomes[role], description: lateness });

/** The wallet's entries that orders brought or cost, newest first. */
export const earningsOf = (town: Town, { userId, role }: Provider) =>
  walletOf(town, userId).filter(
    ({ channel, description }) =>
      channel === incomes[role].channel &&
      [incomes[role].description, lateness].includes(description),
  );
