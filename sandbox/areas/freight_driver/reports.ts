/*
 * Builds the statistics and income lists that drivers and riders see of themselves, and that
 * captains see of their members. Each handler first finds the provider, either the caller or the
 * member behind a membership id. The figures are then counted afresh from that provider's
 * deliveries and earnings, so nothing is stored here.
 */
import type { Income, ProviderFigures, providerReports } from '@/api/delivery/providerReports';
import { deliveriesOf } from '@/sandbox/areas/freight/deliveries';
import { callingDriver, callingRider } from '@/sandbox/areas/freight/providers';
import {
  driverOf,
  earningsOf,
  startLevelOf,
  type Provider,
} from '@/sandbox/books/delivery/providers';
import { sumOf, yuan, type WalletEntry } from '@/sandbox/books/money';
import { day, dayOf, monthOf, timeText } from '@/sandbox/books/time';
import type { Call, Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { membershipOf } from './fleets';

/**
 * Two moments share a period when periodOf gives the same string for both, so one function counts
 * by day or by month.
 */
const countIn = (periodOf: (at: number) => string, moment: number, all: { at: number }[]) =>
  all.filter(({ at }) => periodOf(at) === periodOf(moment)).length;

function figuresOf(town: Town, provider: Provider): ProviderFigures {
  const deliveries = deliveriesOf(town, provider);
  const late = deliveries.filter(({ punctual }) => !punctual);
  // Late deliveries are rounded and taken from 100: 3 late out of 40 is 7.5, rounded to 8, which
  // leaves 92. With no deliveries the divisor becomes 1, and the rate is 100 instead of NaN.
  return {
    todayOrderNum: countIn(dayOf, town.now(), deliveries),
    theMonthOrderNum: countIn(monthOf, town.now(), deliveries),
    totalOrderNum: deliveries.length,
    startLevel: startLevelOf(provider),
    punctualityRate: 100 - Math.round((100 * late.length) / (deliveries.length || 1)),
    orderTotalAmountDisplay: yuan(sumOf(earningsOf(town, provider), ({ cents }) => cents)),
  };
}

/**
 * The amount goes out twice, as a number and as text; 1250 cents give the number 12.5.
 */
const incomeOf = ({ description, at, cents }: WalletEntry): Income => ({
  changeDescription: description,
  createTime: timeText(at),
  changAmount: cents / 100,
  changeAmountDisplay: yuan(cents),
});

function reportOf(town: Town, provider: Provider) {
  const deliveries = deliveriesOf(town, provider);
  // Seven counts, from seven days back to yesterday. Today is not among them and stands in
  // todayOrderNum.
  return {
    ...figuresOf(town, provider),
    recentWeekOrderNum: [7, 6, 5, 4, 3, 2, 1].map((back) =>
      countIn(dayOf, town.now() - back * day, deliveries),
    ),
    userAccountHistoryDtoList: earningsOf(town, provider).map(incomeOf),
  };
}

/**
 * The membership must have the caller as its captain, so a member's figures are refused to
 * everyone else.
 */
function callersMember(town: Town, call: Call<{ id: string }>) {
  const { userId } = callingDriver(town, call);
  return driverOf(town, membershipOf(town, userId, 'captain', call.params.id).member);
}

export const providerReportHandlers: Handlers<typeof providerReports> = {
  'order/status/deliveryDriverStatisticalReport': (town, call) =>
    reportOf(town, callingDriver(town, call)),

  'order/status/errandRiderStatisticalReport': (town, call) =>
    reportOf(town, callingRider(town, call)),

  'order/status/deliveryManageMemberStatisticalReport': (town, call) =>
    figuresOf(town, callersMember(town, call)),

  'user/account/deliveryManageMemberAccountHistory'(town, call) {
    const earnings = earningsOf(town, callersMember(town, call));
    // Only the entries of the requested page are turned into incomes; the page's other fields pass
    // through unchanged.
    const { entries, ...counts } = readPage(earnings, call.params);
    return { ...counts, userAccountHistoryDtoList: entries.map(incomeOf) };
  },
};
