/*
 * Plays through both income pages as a user against the sandbox server. Expected texts are
 * computed from the sandbox's own books, and the requests the server heard show which months were
 * asked for. The last table checks the repayment wording by itself, without a screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { agencyIncomeOf } from '@/sandbox/areas/enterprise/partners/agency';
import { findCompany } from '@/sandbox/books/companies';
import { rideFacts, sharedRidesOf } from '@/sandbox/books/delivery/rides';
import { channels, sumOf, yuan } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { monthBefore, monthOf, timeText } from '@/sandbox/books/time';
import { act as offTheApp, planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, pickMonth, press, rowWith, see, sent } from '@/tests/person';
import { repaymentText } from './repayment';

const history = 'user/account/areaAgentAccountHistory';
const statistics = 'user/account/areaAgentAccountStatistics';

/**
 * Counts back by recursion: 0 is the current month, and 2 is the month before the month before it.
 */
const monthsBack = (count: number): string =>
  count ? monthBefore(monthsBack(count - 1)) : monthOf(Date.now());

/**
 * The month's label reads either 本月 or like 2026-08. The anchors keep the pattern from matching
 * longer texts that merely contain a month, such as a record's time.
 */
async function pick(month: string) {
  await press(/^(本月|\d{4}-\d\d)$/);
  await pickMonth(month);
}
/**
 * The event climbs from the text to the nearest ancestor that handles a refresh, so any text
 * inside the list will do, provided it occurs once on the screen.
 */
const pull = (on: string) => act(async () => fireEvent(screen.getByText(on), 'refresh'));

test('the records run back to the first long month; a picked one stands alone until a pull', async () => {
  const { town } = await openRouteAs('13800000015', 'IncomeInformationPage');
  // Empties the server's log after reading it, so each expectation covers just the requests since
  // the last one.
  const monthsAsked = () => {
    const calls = asked(town, history);
    town.heard = [];
    return calls.map(({ params }) => (params as { searchMonth: string }).searchMonth);
  };
  await see(monthsBack(1));
  // Four months are asked for without any scrolling, newest first, because the chain goes on until
  // it rests in a month with more pages.
  expect(monthsAsked()).toEqual([0, 1, 2, 3].map(monthsBack));

  await pick(monthsBack(2));
  await see('收入￥ 0.00');
  expect(screen.queryByText('本月')).toBeNull();
  await press('收入统计');
  await see('收入占比');
  await press('收入记录');
  const [{ description, at, cents } = {}] = agencyIncomeOf(town, ids.agent);
  expect(await rowWith(timeText(at!))).toBe(`${description}${timeText(at!)}+${yuan(cents!)}`);
  // First the picked month alone, then the current month alone: changing tabs resets the month but
  // keeps the pick, so no earlier month follows.
  expect(monthsAsked()).toEqual([2, 0].map(monthsBack));

  // The earlier month's band comes back after the pull, and again after a round through the tabs,
  // which shows that the pick itself was cleared.
  await pull('本月');
  await see(monthsBack(1));
  await press('收入统计');
  await press('收入记录');
  await see(monthsBack(1));
});

test('figures stand only under their own month, also when replies fail or come late', async () => {
  const { town } = await openRouteAs('13800000015', 'IncomeInformationPage');
  // Earned on the server after the page opened but before the statistics tab did, so the first
  // statistics request already counts it.
  offTheApp(town, { do: 'earnAsAgent', account: '13800000015', amount: 36.5, channel: 6 });
  await press('收入统计');
  await see('3单');
  const shares = agencyIncomeOf(town, ids.agent).filter(
    ({ at, channel }) => channel === channels.station && monthOf(at) === monthsBack(0),
  );
  await see(`￥${yuan(sumOf(shares, ({ cents }) => cents))}`);

  // The first pick's reply is held for 150 ms and the second pick's fails. Waiting 250 ms outlasts
  // the late one, which must not put its figures under the newer month.
  planNext(town, { path: statistics, delay: 150 });
  await pick(monthsBack(3));
  planNext(town, { path: statistics, state: 500 });
  await pick(monthsBack(2));
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  expect(screen.queryByText(/\d单/)).toBeNull();
  await press('重试');
  // The retried month has no orders, yet its four categories are still listed, each with zero.
  await waitFor(() => expect(screen.getAllByText('0单')).toHaveLength(4));
  await see(monthsBack(2));
});

test("a broker follows a month's income to one company's rides, and to the wallet", async () => {
  const { town } = await openRouteAs('13800000014', neutral);
  const searchMonth = monthsBack(1);
  const ride = sharedRidesOf(town, ids.broker).find((one) => monthOf(one.endedAt) === searchMonth)!;
  // Twelve characters, so the records must shorten it to ten and dots, while the statistics and
  // the details show it whole. It is renamed before the income page opens and asks for anything.
  findCompany(town, ride.companyId).name = '杭州西湖第一建材有限公司';
  await act(async () => open('LogisticsIncomePage'));
  await see('本月');
  await pick(searchMonth);
  const facts = rideFacts(town, ride);
  const shares = sharedRidesOf(town, ids.broker).filter(
    ({ companyId, endedAt }) => companyId === ride.companyId && monthOf(endedAt) === searchMonth,
  );
  const [share, time] = [`+${yuan(ride.share.cents)}`, timeText(ride.endedAt)];
  expect(await rowWith(time)).toBe(
    `杭州西湖第一建材有限...${facts.driverName}；${facts.vehicleTypeName}；${facts.totalDistance}${share}${time}`,
  );

  await press('收入统计');
  await pick(searchMonth);
  // Sums all rides of this company in the month, not just the one followed, since the statistics
  // row shows their number and total.
  const total = yuan(sumOf(shares, (one) => one.share.cents));
  expect(await rowWith('杭州西湖第一建材有限公司')).toContain(`${shares.length}次￥${total}`);
  await press('杭州西湖第一建材有限公司');
  expect(await rowWith(time)).toBe(
    `杭州西湖第一建材有限公司发件人：${facts.createUserName}${share}${time}`,
  );
  expect(await sent(town, 'user/account/logisticsBrokerIncomingStatisticsDetail')).toMatchObject({
    deliveryEnterpriseId: ride.companyId,
    searchMonth,
  });

  await press('返回');
  await waitFor(() => expect(routeInFront()).toBe('LogisticsIncomePage'));
  // The list stands on a picked month here, so the pull has to ask for the current month instead
  // of repeating the old one.
  await pull('杭州西湖第一建材有限公司');
  await see(monthsBack(0));
  expect(await sent(town, 'user/account/logisticsBrokerIncomingStatistics')).toMatchObject({
    searchMonth: monthsBack(0),
  });
  await press('去提现');
  await see('账户余额');
});

// The first row is both settled and late, and settled wins; its days are left out of the text. The
// blank at its start is part of the expected wording.
test.each([
  [true, true, ' 还款期：每月15号，已结清'],
  [false, true, '还款期：每月15号，已逾期3天'],
  [false, false, '还款期：每月15号，距还款日还剩3天'],
])('settled %s and late %s read "%s"', (settlementComplete, settlementLate, text) =>
  expect(repaymentText({ settlementComplete, settlementLate, days: 3 })).toBe(text),
);
