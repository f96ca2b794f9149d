/*
 * Works out what a station earned per day and per line of business. Each line of business supplies
 * its orders, whose numbers pick out entries in the keeper's wallet; the entries of one order are
 * netted and booked on a single day. The chart lists are then built from the same kinds in the
 * same order, so names, values and colours match by position.
 */
import { incomePeriods, type IncomeAnalysis } from '@/api/station/stationHome';
import { findHouse } from '@/sandbox/areas/renting/houses';
import { groupedBy } from '@/sandbox/books/goods/cart';
import { sumOf, walletOf, yuan } from '@/sandbox/books/money';
import { salesOf } from '@/sandbox/books/orders/order';
import type { Station } from '@/sandbox/books/places/stations';
import { day, dayOf, momentOf, monthOf } from '@/sandbox/books/time';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

/**
 * The lists hold different kinds of record, but each has an order number, which is all that the
 * earnings need. A letting counts only while its booking is in the moved-in state and this station
 * serves the house.
 */
function businessesOf(town: Town, { id }: Station) {
  const parcels = town.parcels.filter(({ stationId }) => stationId === id);
  const lettings = town.houseBookings.filter(
    ({ state, houseId }) => state === 'movedIn' && findHouse(town, houseId).serviceId === id,
  );
  return [
    { name: '商品销售', color: '#FF6C6A', orders: salesOf(town, id) },
    { name: '快递代收', color: '#95CBFF', orders: parcels.filter(({ kind }) => kind === 'kept') },
    { name: '租房服务', color: '#FFD1A0', orders: lettings },
    { name: '快递代发', color: '#5D77FC', orders: parcels.filter(({ kind }) => kind === 'sent') },
  ];
}

/** What each order brought in, less its refunds, on the day when it did. */
function earningsFrom(town: Town, station: Station, orders: readonly { orderNum: string }[]) {
  const numbers = new Set(orders.map(({ orderNum }) => orderNum));
  const entries = walletOf(town, station.keeperId).filter(({ orderNum = '' }) =>
    numbers.has(orderNum),
  );
  // The day comes from the last entry of a group, so it depends on the order in which the wallet
  // lists them. Entries of 5000 and -2000 count as 3000; an order refunded in full nets 0 and is
  // dropped.
  return groupedBy(entries, ({ orderNum = '' }) => orderNum)
    .map((own) => ({ day: dayOf(own.at(-1)!.at), cents: sumOf(own, ({ cents }) => cents) }))
    .filter(({ cents }) => cents > 0);
}

/** Oldest first, and none after today. */
export function daysOfPeriod(town: Town, period: number, month: string) {
  const from = (first: number, length: number) =>
    Array.from({ length }, (_, index) => first + index * day);
  const now = town.now();
  // Six days back plus today makes seven.
  if (period === incomePeriods.week) return from(now - 6 * day, 7).map(dayOf);
  if (period === incomePeriods.thirtyDays) return from(now - 29 * day, 30).map(dayOf);
  if (!/^\d{4}-(0[1-9]|1[0-2])$/.test(month)) refuse(400, '请选择月份');
  // Steps through 31 days whatever the month, then cuts those that run into the next one or lie
  // ahead. A month still to come gives an empty list.
  return from(momentOf(month), 31)
    .filter((at) => monthOf(at) === month && at <= now)
    .map(dayOf);
}

export function incomeOn(town: Town, station: Station, days: string[]): IncomeAnalysis {
  const kinds = businessesOf(town, station).map(({ orders, ...kind }) => {
    // Earnings are filtered after netting, so a refund made outside the period still lowers the
    // order's amount.
    const earned = earningsFrom(town, station, orders).filter((each) => days.includes(each.day));
    return { ...kind, earned, cents: sumOf(earned, ({ cents }) => cents) };
  });
  const all = kinds.flatMap(({ earned }) => earned);
  const total = sumOf(kinds, ({ cents }) => cents);
  // Shares are rounded one by one, so they need not add up to exactly 100: 7500 of 10000 gives
  // 75.00%. With no income the divisor becomes 1, which yields 0.00% instead of NaN. The map's
  // values are numbers in yuan, while the other amounts are formatted text.
  return {
    dailyIncomeTimeDtoList: days.map((one) => one.slice(5)),
    dailyIncomeDtoList: days.map((one) =>
      yuan(sumOf(all, (each) => (each.day === one ? each.cents : 0))),
    ),
    dailyIncomeMap: kinds.map(({ name, cents }) => ({ name, value: cents / 100 })),
    dailyIncomeList: kinds.map(({ name }) => name),
    colorList: kinds.map(({ color }) => color),
    incomeStatisticsList: kinds.map(({ name, cents }) => ({
      incomeType: name,
      percent: `${((100 * cents) / (total || 1)).toFixed(2)}%`,
      amountOfMoney: yuan(cents),
    })),
  };
}
