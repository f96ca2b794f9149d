/*
 * Answers the calls behind a station's home screen: its headline figures, whether it has unread
 * messages, and its income analysis. The figures are counted afresh from the station's sales on
 * each call, so there are no totals to keep in step. Income is left to the income module; only the
 * choice of days is passed on from here.
 */
import { orderStates } from '@/api/shopping/orders';
import type { stationHome } from '@/api/station/stationHome';
import { readerOf, unreadCount } from '@/sandbox/areas/personal/messages/unread';
import { sumOf, yuan } from '@/sandbox/books/money';
import { undecidedCount } from '@/sandbox/books/orders/afterSales';
import { dueCentsOf, isPaidFor, salesOf } from '@/sandbox/books/orders/order';
import { callersStation, isOpen } from '@/sandbox/books/places/stations';
import { monthBefore, monthOf } from '@/sandbox/books/time';
import type { Handlers } from '@/sandbox/server/call';
import { daysOfPeriod, incomeOn } from './income';

/**
 * Going from 20000 to 25000 gives +25.00%, and from 20000 to 15000 gives -25.00%. Without earlier
 * sales there is nothing to divide by, hence the dashes.
 */
function growth(before: number, now: number) {
  if (before === 0) return '--';
  return `${now > before ? '+' : ''}${((100 * (now - before)) / before).toFixed(2)}%`;
}

export const dashboardHandlers: Handlers<typeof stationHome> = {
  'order/status/getStationAppInformation'(town, call) {
    const station = callersStation(town, call);
    const sales = salesOf(town, station.id);
    // Counts over all the station's sales, not just this month's.
    const countOf = (state: number) => sales.filter(({ status }) => status === state).length;
    // An order belongs to the month in which it was paid. The paid check comes first because
    // `paidAt` is taken as set after it.
    const soldIn = (month: string) =>
      sales.filter((order) => isPaidFor(order) && monthOf(order.paidAt!) === month);
    const month = monthOf(town.now());
    const thisMonth = sumOf(soldIn(month), dueCentsOf);
    const lastMonth = sumOf(soldIn(monthBefore(month)), dueCentsOf);
    const circle = town.lifeCircles.find(({ stationId }) => stationId === station.id);
    // In both status flags 0 is the positive answer: open for business, and having a life circle.
    return {
      serverStationId: station.id,
      serviceStationName: station.name,
      businessStatus: isOpen(town, station) ? 0 : 1,
      salesThisMonth: yuan(thisMonth),
      salesOfLastMonth: yuan(lastMonth),
      monthOnMonthSales: growth(lastMonth, thisMonth),
      orderQuantityOfThisMonth: soldIn(month).length,
      toBePaid: countOf(orderStates.unpaid),
      consignment: countOf(orderStates.paid),
      goodsToBeReceived: countOf(orderStates.shipped),
      completed: countOf(orderStates.done),
      afterSale: undecidedCount(town, station.id),
      lifeCircleSate: circle ? 0 : 1,
      lifeCircleId: circle?.id,
    };
  },

  'commonMessage/serviceStationMessagePrompt'(town, call) {
    const { chatRoleList, messageTypeSet } = call.params;
    const reader = readerOf(town, call, chatRoleList.split(','));
    const unread = sumOf(messageTypeSet.split(','), (type) =>
      unreadCount(town, reader, Number(type)),
    );
    // Here 0 says that something is unread and 1 that nothing is, so this is a flag and not a
    // number of messages.
    return { unreadMessages: unread > 0 ? 0 : 1 };
  },

  'order/status/serviceStationAppDataAnalysis'(town, call) {
    const { collation, year, moth } = call.params;
    const station = callersStation(town, call);
    // The month must arrive with two digits: 2024 and 05 make 2024-05, while a bare 5 is refused
    // if the period calls for a month.
    return incomeOn(town, station, daysOfPeriod(town, Number(collation), `${year}-${moth}`));
  },
};
