/*
 * Prices a freight ride or an errand in cents, from the road distance, the starting time and the
 * insured amount, and for errands the weight too. Both pricers first refuse input that can't be
 * priced, then run the amounts through `charge`, band by band, and hand the rows to `priceOf` for
 * the total. The last distance band also sets how far a trip may go.
 */
import type { PriceDetail } from '@/api/delivery/delivery';
import { refuse } from '@/sandbox/server/call';
import { sumOf, yuan } from '../money';
import { distance, type Position } from '../places/places';
import { timeText } from '../time';
import { vehicleTypeOf } from './catalogue';

/** With `each` the price is for every begun kilometre or kilogram in the band, else for all of it. */
export type Band = { from: number; to: number; cents: number; each: boolean };

export type PriceRow = { name: string; cents: number };
export type Price = { rows: PriceRow[]; cents: number };

/** Streets are longer than the straight line. */
export const roadKm = (a: Position, b: Position) => distance(a, b) * 1.3;

/**
 * Under one kilometre it rounds to tens of metres: 0.456 gives 460m.
 */
export const distanceText = (km: number) =>
  km < 1 ? `${Math.round(km * 100) * 10}m` : `${km.toFixed(1)}km`;

const charge = (bands: readonly Band[], amount: number) =>
  sumOf(bands, ({ from, to, cents, each }) => {
    // Begun units are counted up and cut at the band's end: 7.2 km in the band from 5 to 30 makes
    // 8 - 5 = 3. Below the band this is negative.
    const inBand = Math.min(Math.ceil(amount), to) - from;
    if (each) return cents * Math.max(0, inBand);
    // A flat band from 0 is due even for no distance; a later one only once the amount passes
    // `from`. So 5 kg costs nothing in the band from 5 to 10, while 20 kg still pays it once.
    return inBand > 0 || from === 0 ? cents : 0;
  });

function priceOf(rows: PriceRow[]): Price {
  return { rows: rows.filter(({ cents }) => cents !== 0), cents: sumOf(rows, (row) => row.cents) };
}

export const priceDetails = (rows: PriceRow[]): PriceDetail[] =>
  rows.map(({ name, cents }) => ({
    priceName: name,
    priceDisplay: yuan(cents),
    price: cents / 100,
  }));

/**
 * Hours 06 to 22 are day, so this must change together with `nightHours`.
 */
const isNight = (at: number) => !/^(0[6-9]|1\d|2[0-2])/.test(timeText(at).slice(11));

export const nightHours = '23:00-06:00';
export const freightNightCents = 1000;

export function freightBands(vehicleTypeId: string): Band[] {
  const { fare, perKm } = vehicleTypeOf(vehicleTypeId);
  return [
    { from: 0, to: 5, cents: fare, each: false },
    { from: 5, to: 30, cents: perKm, each: true },
    { from: 30, to: 200, cents: perKm - 50, each: true },
  ];
}

function checkedKm(start: Position, end: Position, bands: readonly Band[]) {
  const km = roadKm(start, end);
  // NaN needs its own test, since the comparison with the limit would be false and let it pass.
  if (Number.isNaN(km)) refuse(400, '地址缺少位置信息');
  return km > bands.at(-1)!.to ? refuse(400, '超出同城配送范围') : km;
}

function checkAmounts(at: number, insuredCents: number) {
  if (Number.isNaN(at)) refuse(400, '时间格式不正确');
  // Written as a negation so that NaN is refused as well.
  if (!(insuredCents >= 0)) refuse(400, '保价金额不正确');
}

type FreightTrip = {
  start: Position;
  end: Position;
  vehicleTypeId: string;
  startsAt: number;
  /** The fee itself. */
  insuredCents: number;
};

/** `range`: what the estimate proposes for bargaining. */
export function priceFreight({ start, end, vehicleTypeId, startsAt, insuredCents }: FreightTrip) {
  const bands = freightBands(vehicleTypeId);
  const km = checkedKm(start, end, bands);
  checkAmounts(startsAt, insuredCents);
  // For 3 km the second name would say -2, but that row costs 0 and `priceOf` drops it.
  const price = priceOf([
    { name: '起步价（5公里）', cents: charge(bands.slice(0, 1), km) },
    { name: `超里程费（${Math.ceil(km) - 5}公里）`, cents: charge(bands.slice(1), km) },
    { name: '夜间服务费', cents: isNight(startsAt) ? freightNightCents : 0 },
    { name: '保价费', cents: insuredCents },
    { name: '平台立减', cents: -500 },
  ]);
  // Rounded to whole yuan: a total of 4230 cents proposes 3800 to 5100.
  const share = (part: number) => Math.round((price.cents * part) / 100) * 100;
  return { ...price, range: { least: share(0.9), most: share(1.2) } };
}

export const errandStandard = {
  distance: [
    { from: 0, to: 3, cents: 900, each: false },
    { from: 3, to: 10, cents: 200, each: true },
    { from: 10, to: 50, cents: 250, each: true },
  ] satisfies Band[],
  weight: [
    { from: 5, to: 10, cents: 300, each: false },
    { from: 10, to: 25, cents: 100, each: true },
  ] satisfies Band[],
  nightCents: 400,
  premiumPercent: 3,
  mostCompensationCents: 500_000,
};

/** For goods of this value. */
export const premiumOf = (valueCents: number) =>
  Math.ceil((valueCents * errandStandard.premiumPercent) / 100);

type ErrandTrip = {
  start: Position;
  end: Position;
  pickupAt: number;
  /** Kilograms. */
  weight: number;
  /** The goods' value. */
  insuredCents: number;
};

export function priceErrand({ start, end, pickupAt, weight, insuredCents }: ErrandTrip) {
  const km = checkedKm(start, end, errandStandard.distance);
  checkAmounts(pickupAt, insuredCents);
  // Heavier goods would otherwise be charged like 25 kg, where the last band ends.
  if (!(weight >= 1 && weight <= 25)) refuse(400, '物品重量须在1至25公斤之间');
  // By day, 8 km and 12 kg without insurance cost 900 + 1000 for the distance and 300 + 200 for
  // the weight, less 100: 2300 cents.
  return priceOf([
    { name: `里程费（${distanceText(km)}）`, cents: charge(errandStandard.distance, km) },
    { name: `重量费（${weight}公斤）`, cents: charge(errandStandard.weight, weight) },
    { name: '夜间服务费', cents: isNight(pickupAt) ? errandStandard.nightCents : 0 },
    { name: '保价费', cents: premiumOf(insuredCents) },
    { name: '平台立减', cents: -100 },
  ]);
}
