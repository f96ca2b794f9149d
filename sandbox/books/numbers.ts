import type { Town } from '@/sandbox/town';
import { timeText } from './time';

export const emptyNumbers = () => ({ lastNumbers: new Map<string, number>() });

/** A rising number for each kind of record. */
export function nextNumber(town: Town, kind: string, first = 1) {
  const number = (town.lastNumbers.get(kind) ?? first - 1) + 1;
  town.lastNumbers.set(kind, number);
  return number;
}

/** The first two digits of an order's number tell its business. */
export const orderPrefix = {
  purchase: '00',
  stationOrder: '01',
  cloudOrder: '02',
  freight: '03',
  parcelSent: '04',
  parcelKept: '05',
  errand: '06',
  houseDeposit: '07',
  smsTopUp: '08',
  companyBill: '09',
} as const;

export type OrderPrefix = (typeof orderPrefix)[keyof typeof orderPrefix];

/** The prefix, the minute and a serial number. */
export const newOrderNum = (town: Town, prefix: string) =>
  prefix +
  timeText(town.now()).replace(/\D/g, '').slice(2, 12) +
  String(nextNumber(town, 'order', 1001));
