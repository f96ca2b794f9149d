import type { Town } from '@/sandbox/town';
import { findCompany, type Company } from '../companies';
import { channels, sumOf } from '../money';
import { newOrderNum, orderPrefix } from '../numbers';
import { closePayable, definePayable, openPayable, refund } from '../payables';
import { day, momentOf, monthOf, newestFirst } from '../time';
import type { FreightOrder } from './freightOrders';

/** A month's rides must be paid by this day of the next. */
export const settlementDay = 15;

/** The rides that carry one number. They are of one month, and come newest first. */
export type Bill = {
  num: string;
  month: string;
  rides: FreightOrder[];
  cents: number;
  paid: boolean;
};

/** Its freight orders that weren't cancelled, newest first. */
export const ridesOf = (town: Town, { id }: Company) =>
  newestFirst(
    town.freightOrders.filter((order) => order.companyId === id && !order.cancellation),
    ({ createdAt }) => createdAt,
  );

const ridesOn = (rides: FreightOrder[], num: string) =>
  rides.filter((ride) => ride.billNum === num);

/** The unpaid ones first, each kind newest first. */
export function billsOf(town: Town, company: Company): Bill[] {
  const all = ridesOf(town, company);
  return [...new Set(all.flatMap(({ billNum }) => billNum ?? []))]
    .map((num) => {
      const rides = ridesOn(all, num);
      const paid = town.payables.get(num)?.state === 'paid';
      const cents = sumOf(rides, (ride) => ride.cents);
      return { num, month: monthOf(rides[0]!.createdAt), rides, cents, paid };
    })
    .sort((a, b) => Number(a.paid) - Number(b.paid));
}

export const unpaidBillsOf = (town: Town, company: Company) =>
  billsOf(town, company).filter(({ paid }) => !paid);

/** The first moment at which a month's bill is overdue. */
export const dueAt = (month: string) =>
  momentOf(monthOf(momentOf(month) + 31 * day)) + settlementDay * day;

export const isOverdue = (town: Town, company: Company) =>
  unpaidBillsOf(town, company).some(({ month }) => dueAt(month) <= town.now());

/**
 * Keeps a company's bill in step with a ride that was ordered, cancelled or lowered in price. What was
 * paid too much comes back; a bill without rides is closed.
 */
export function reckonBill(town: Town, ride: FreightOrder) {
  if (!ride.companyId) return;
  const company = findCompany(town, ride.companyId);
  const orderNum = (ride.billNum ??=
    unpaidBillsOf(town, company).find(({ month }) => month === monthOf(ride.createdAt))?.num ??
    newOrderNum(town, orderPrefix.companyBill));
  const rides = ridesOn(ridesOf(town, company), orderNum);
  const cents = sumOf(rides, (each) => each.cents);
  const payable = town.payables.get(orderNum);
  if (payable?.state === 'paid') {
    refund(town, orderNum, payable.cents - payable.refundedCents - cents);
  } else if (rides.length) {
    const payerId = company.ownerId;
    const description = '企业用车账单';
    openPayable(town, { orderNum, payerId, cents, channel: channels.freight, description });
  } else closePayable(town, orderNum);
}

// Whether a bill is paid is read from its payable.
definePayable(orderPrefix.companyBill, { paid() {} });
