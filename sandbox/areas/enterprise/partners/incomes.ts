/*
 * Reports what agents and brokers have earned, as monthly histories and as statistics. Agents'
 * shares come from the wallet and brokers' shares from rides, but both have a time and an amount
 * in cents, so within, totalOf and monthPage serve either. The two functions that fetch earnings
 * go through approvedAs, which turns away callers who have not passed both reviews. Sums are taken
 * over the whole month before a page is cut, so they do not change from page to page.
 */
import type { incomes } from '@/api/enterprise/incomes';
import { findCompany } from '@/sandbox/books/companies';
import { repaymentOf, rideFacts, sharedRidesOf } from '@/sandbox/books/delivery/rides';
import { sumOf, yuan } from '@/sandbox/books/money';
import { personOf } from '@/sandbox/books/people';
import { day, minuteText, momentOf, monthBefore, monthOf, timeText } from '@/sandbox/books/time';
import { refuse, type Call, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { agencyIncomeOf, categories } from './agency';
import { approvedAs } from './applications';

type Earning = { at: number; cents: number };
type Asked = Record<'searchMonth' | 'pageNum' | 'pageSize', string>;

const totalOf = (earnings: Earning[]) => yuan(sumOf(earnings, ({ cents }) => cents));

/**
 * A plus is put only before amounts above zero; for the rest the text from yuan stands as it is.
 */
const signed = (cents: number) => (cents > 0 ? '+' : '') + yuan(cents);

function within<One extends Earning>(all: One[], month: string) {
  // Accepts 2024-01 to 2024-12 but not 2024-13 or 2024-1. The handlers call within before
  // closingTime, so a malformed month is refused before any date is worked out from it.
  if (!/^\d{4}-(0[1-9]|1[0-2])$/.test(month)) refuse(400, '月份不正确');
  return all.filter(({ at }) => monthOf(at) === month);
}

function monthPage<One extends Earning>(all: One[], asked: Asked) {
  const month = asked.searchMonth;
  const earnings = within(all, month);
  const { entries, hasNextPage } = readPage(earnings, asked);
  // hasPreMonthData looks at the month just before, hasPreData at all earlier time. With an empty
  // month in between, the first is false and the second true, which tells a client that going
  // further back is still worthwhile.
  return {
    entries,
    hasNextPage,
    monthlyIncome: totalOf(earnings),
    hasPreMonthData: within(all, monthBefore(month)).length > 0,
    hasPreData: all.some(({ at }) => at < momentOf(month)),
  };
}

/** Up to when a month's figures are counted. */
function closingTime(town: Town, month: string) {
  // Adding 31 days to the start of a month always lands early in the next one: 1 February 2023
  // becomes 4 March. Cutting that back to the start of its month and taking off 1 gives the last
  // moment of February.
  const end = momentOf(monthOf(momentOf(month) + 31 * day)) - 1;
  // The current month has not closed yet, so its figures count up to now.
  return minuteText(Math.min(end, town.now()));
}

const agentsEarnings = (town: Town, call: Call) =>
  agencyIncomeOf(town, approvedAs(town, call, 'agent').userId);

/**
 * A share is dated by the end of its ride, so a ride that runs past midnight at the end of a month
 * counts towards the next.
 */
const brokersEarnings = (town: Town, call: Call) =>
  sharedRidesOf(town, approvedAs(town, call, 'broker').userId).map((ride) => ({
    at: ride.endedAt,
    cents: ride.share.cents,
    ride,
  }));

const shareSeen = (
  town: Town,
  { at, cents, ride }: ReturnType<typeof brokersEarnings>[number],
) => ({
  ...rideFacts(town, ride),
  changAmount: signed(cents),
  createTimeStr: timeText(at),
});

export const incomeHandlers: Handlers<typeof incomes> = {
  'user/account/areaAgentAccountHistory'(town, call) {
    const { entries, ...month } = monthPage(agentsEarnings(town, call), call.params);
    return {
      ...month,
      userAccountHistoryDtoList: entries.map(({ description, at, cents }) => ({
        changeDescription: description,
        createTime: timeText(at),
        changAmount: signed(cents),
      })),
    };
  },

  'user/account/areaAgentAccountStatistics'(town, call) {
    const { searchMonth } = call.params;
    const earnings = within(agentsEarnings(town, call), searchMonth);
    // Each category gets a row, with a count of 0 if it earned nothing that month.
    return categories.map(({ channel, name }) => {
      const own = earnings.filter((earning) => earning.channel === channel);
      return {
        tradingChannel: channel,
        categoryName: name,
        categoryIncome: totalOf(own),
        orderAmount: own.length,
        deadLineStr: closingTime(town, searchMonth),
      };
    });
  },

  'user/account/logisticsBrokerIncomingHistory'(town, call) {
    const { entries, ...month } = monthPage(brokersEarnings(town, call), call.params);
    return {
      ...month,
      logisticsBrokerIncomingHistoryDetailDtoList: entries.map((entry) => shareSeen(town, entry)),
    };
  },

  'user/account/logisticsBrokerIncomingStatistics'(town, call) {
    const { searchMonth } = call.params;
    const earnings = within(brokersEarnings(town, call), searchMonth);
    // The pages here are made of companies, not rides: rides for A, B and A give the list A, B, in
    // the order of first appearance.
    const companyIds = [...new Set(earnings.map(({ ride }) => ride.companyId))];
    const { entries, ...rest } = readPage(companyIds, call.params);
    const pageData = entries.map((id) => {
      const company = findCompany(town, id);
      // Taken from all earnings of the month, so a company's count and total cover all its rides
      // and not just one page of them.
      const own = earnings.filter(({ ride }) => ride.companyId === id);
      return {
        deliveryEnterpriseId: id,
        enterpriseName: company.name,
        enterpriseAvatarUrl: personOf(town, company.ownerId).userAvatarUrl,
        deadLineStr: closingTime(town, searchMonth),
        useCarTimes: own.length,
        totalIncomingStr: totalOf(own),
        ...repaymentOf(town, company, searchMonth),
      };
    });
    return { ...rest, pageData };
  },

  'user/account/logisticsBrokerIncomingStatisticsDetail'(town, call) {
    const { searchMonth, deliveryEnterpriseId } = call.params;
    // Narrowed to the company before paging, so that the page numbers count its rides alone.
    const own = within(brokersEarnings(town, call), searchMonth).filter(
      ({ ride }) => ride.companyId === deliveryEnterpriseId,
    );
    const { entries, ...rest } = readPage(own, call.params);
    return { ...rest, pageData: entries.map((entry) => shareSeen(town, entry)) };
  },
};
