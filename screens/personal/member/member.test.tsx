/*
 * Tests signing in, grades and the points ledger, mostly through the screens and partly on the
 * simulated books directly. The starting customer has a run of 5 days, 258 growth points and 42 to
 * go to the next grade, and the expected numbers follow from these. Several tests count requests
 * as well as text, because sending one too many would not show on the screen. Planned replies
 * apply to one path and are set just before the action they are meant for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { timeOf } from '@/core/format/dates';
import { memberView, signInToday } from '@/sandbox/areas/personal/membership';
import { addPoints, pointsOf } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { day, monthOf } from '@/sandbox/books/time';
import { planNext } from '@/sandbox/server/door';
import { createTown } from '@/sandbox/town';
import { openRoute, openRouteAs, returnAfterChange } from '@/tests/openRoute';
import { asked, press, see, sent } from '@/tests/person';
import { pointsSections } from './pointsLedger';

const [center, sign] = ['userPersonalCenter/getPersonalCenter', 'userPersonalCenter/getSign'];

test('My keeps a sign-in without asking again, and a signed day sends nothing', async () => {
  const { town } = await openRoute('Main', { tab: 'My' });
  await see('V3 白银会员');
  expect(screen.getByLabelText('有未读消息')).toBeTruthy();
  // The anchors demand the whole label, so 已签到 and 立即签到 do not match.
  await press(/^签到$/);
  await see('完成今日签到 +6Kelvo值');
  await press('立即领取');
  await see('已连续签到6天');
  await press('关闭');
  await press(/^签到$/);
  await see('已完成今日签到');
  await see('已连续签到6天');
  await press('已签到');
  // One sign-in despite two presses, and one reading of the member: the new run of 6 was kept on
  // the phone without loading again.
  expect(asked(town, sign)).toHaveLength(1);
  expect(asked(town, center)).toHaveLength(1);
  await press('关闭');
  // The event climbs from this text to the nearest parent that handles a refresh, here the
  // scrolling page.
  fireEvent(screen.getByText('我的角色'), 'refresh');
  await waitFor(() => expect(asked(town, center)).toHaveLength(2));
});

test('a sign-in moves the grade bar, here and on the page it was opened from', async () => {
  const { town } = await openRoute('Main', { tab: 'My' });
  await press('会员中心');
  await see('距下级: 42Kelvo值');
  await see('258');
  await press('立即签到');
  // The reply to the sign-in goes missing, yet the claim must still count, through the check of
  // the member's record.
  planNext(town, { path: sign, lose: true });
  await press('立即领取');
  await see('距下级: 36Kelvo值');
  await press('关闭');
  // The sixth day brings 6 points, so 42 to go becomes 36, and the bar shows 100 - 36 = 64.
  expect(screen.getByLabelText('升到V4')).toHaveAccessibilityValue({ now: 64 });
  await press('返回');
  await press(/^签到$/);
  await see('已完成今日签到');
});

test('a second sign-in of the day, from another phone, is told and changes nothing', async () => {
  const { town } = await openRoute('GradeCentre');
  await see('距下级: 42Kelvo值');
  // Signs in on the server behind the screen's back, so the page still offers the button and the
  // refusal comes from the reply.
  signInToday(town, ids.customer);
  await press('立即签到');
  await press('立即领取');
  await see('今天已经签到过了，明天再来吧');
  await see('已连续签到5天');
  // 258 + 6 = 264: the day was counted once, and the dialog's run stayed at 5.
  expect(memberView(town, ids.customer).signScore).toBe(264);
});

test('the highest grade has no way further', async () => {
  await openRouteAs('13800000002', 'GradeCentre');
  await see('距下级: 0Kelvo值');
  // Progress is drawn on the line after the current grade, and the last grade has none.
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a missed day ends the run and keeps the growth points', () => {
  const town = createTown();
  // One day passes without a sign-in. The run drops to 0, so the next sign-in is a first day again
  // and adds 1 point, 258 to 259.
  town.moveClock(day);
  expect(memberView(town, ids.customer)).toMatchObject({ continueSign: 0, signScore: 258 });
  signInToday(town, ids.customer);
  expect(memberView(town, ids.customer)).toMatchObject({ continueSign: 1, signScore: 259 });
});

test('a month that didn’t come doesn’t lend its name to the rows shown', async () => {
  const path = 'userPersonalCenter/getUserIntegrationDetail';
  const { town } = await openRoute('IntegralDetails');
  const month = monthOf(town.now());
  await see(String(pointsOf(town, ids.customer)));
  // An empty assignTime means no month was picked yet.
  expect(await sent(town, path)).toEqual({ assignTime: '' });
  planNext(town, { path, state: 500 });
  await press(/本月/);
  await press('确定');
  await see('请稍后重试');
  await returnAfterChange();
  // The failed pick was not remembered: the refresh asks as at the start, and the title does not
  // name the month.
  expect(await sent(town, path)).toEqual({ assignTime: '' });
  expect(screen.queryByText(`${month}月`)).toBeNull();

  // A reading of what was shown, on its way when another month is picked.
  planNext(town, { path, state: 500, delay: 300 });
  await returnAfterChange();
  addPoints(town, ids.customer, -1, '兑换贴纸');
  await press(/本月/);
  await press('确定');
  await see(`${month}月`);
  expect(screen.queryByText('本月')).toBeNull();
  await see('兑换贴纸');
  // Waits until the delayed failure has arrived; it must not undo the month picked in the
  // meantime.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await returnAfterChange();
  expect(await sent(town, path)).toEqual({ assignTime: month });
  // The sticker exchange took a point away, so the tab for gains leaves it out.
  fireEvent.press(screen.getByRole('tab', { name: '获取' }));
  expect(screen.queryByText('兑换贴纸')).toBeNull();
});

test.each([
  [0, ['+5', '-5']],
  [1, ['+5']],
  [2, ['-5']],
])('points tab %i lists %j, and only a month without entries is empty', (tab, amounts) => {
  // Both entries share their text and time and differ in amount and in incomeExpend, 0 for a gain
  // and 1 for a use.
  const entry = { integrationResource: '每日签到', createTime: '2026-01-02 08:00' };
  const gain = { ...entry, integrationNum: 5, incomeExpend: 0 };
  const use = { ...entry, integrationNum: -5, incomeExpend: 1 };
  const points = {
    currentMonthIntegrationDetailDtoList: [gain],
    currentMonthgetIntegration: 7,
    currentMonthUseIntegration: 2,
    beforeMonthIntegrationDetailDtoList: [use],
  };
  const sections = pointsSections(points, '', tab, timeOf(2026, 1));
  expect(sections.flatMap(({ rows }) => rows.map((row) => row.rightText))).toEqual(amounts);
  // Tab 1 leaves the earlier month without rows and tab 2 the current one, yet neither is called
  // empty, because each had an entry before filtering.
  expect(sections.map(({ empty }) => empty)).toEqual([false, false]);
  // The totals are the server's 7 and 2, not sums of the rows, which would give 5.
  expect(sections[0]).toMatchObject({ income: '获取7', use: '使用 2' });
  expect(sections.flatMap(({ rows }) => rows)[0]).toMatchObject({
    leftText: '每日签到',
    time: '2026-01-02 08:00',
  });
});
