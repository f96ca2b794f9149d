/*
 * Walks through the landlord's list and history as a user would, by the words on the screen,
 * against a sandbox with seeded houses. Between them the tests cover relisting, where each row
 * leads, what each tab holds and the way back. The counts and the order of rows rest on the seed,
 * so a house added there can change what is expected here.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation';
import { findHouse, titleOf } from '@/sandbox/areas/renting/houses';
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { timeText } from '@/sandbox/books/time';
import { openRouteAs, routeInFront } from '@/tests/openRoute';
import { gone, leadsTo, opened, press, pressRefused, rowWith, see, tabsHold } from '@/tests/person';

const openList = () => openRouteAs('13800000006', 'HousingResourcePage');

test('a relisted house leaves the idle tab, and the history tells of it', async () => {
  const { town } = await openList();
  fireEvent.press(screen.getByRole('tab', { name: '空闲' }));
  // The two matches are the two idle houses: "代租" must match exactly, so the tab "代租中" doesn't
  // count.
  await waitFor(() => expect(screen.getAllByText('代租')).toHaveLength(2));
  // The refused attempt comes first; the press after it is the one that must succeed, which shows
  // that the button still works.
  await pressRefused('代租', town, 'houseLandlord/upHouseBaseInfo');
  await press('代租');
  await see('上架成功');
  // Each card has one "/月", so this counts the rows left under the idle tab: two before, one now.
  await waitFor(() => expect(screen.getAllByText('/月')).toHaveLength(1));
  await press('全部');
  await see('认证失败');
  await press('代租');
  await gone('编辑');
  // Both relisted houses and the one that was pending from the start. The count works because a
  // pending card shows the word in its tag only.
  expect(screen.getAllByText('认证中')).toHaveLength(3);
  await press('历史');
  await see('申请代租');
  // The first match is the topmost of these events, so the new application must stand above the
  // older moves.
  expect(screen.getAllByText(/^(申请代租|确认代租|缴纳定金)$/)[0]).toHaveTextContent('申请代租');
});

test('each house leads to its editing, its details or its review', async () => {
  await openList();
  await see('编辑');
  const review = { title: '房屋认证' };
  await leadsTo([
    ['新增房源', 'AddHousingResourcePage'],
    ['编辑', 'AddHousingResourcePage', { houseId: seededHouses.byAgent }],
    [/已缴订金/, 'HRDetails', { role: 1, houseId: seededHouses.depositPaid }],
    [/认证中/, 'AuditingPage', { ...review, houseId: seededHouses.pending, status: '审核中' }],
    [
      /认证失败/,
      'AuditingPage',
      {
        ...review,
        houseId: seededHouses.refused,
        status: '认证失败',
        approvalRecommend: '证件照片不清晰',
      },
    ],
  ]);
});

test('each tab holds the houses at its state, and the history tells when they came there', async () => {
  const { town } = await openList();
  // Tabs are told apart by the title of a seeded house, taken from the sandbox's own books rather
  // than written out here.
  const title = (which: keyof typeof seededHouses) => titleOf(findHouse(town, seededHouses[which]));
  await tabsHold({
    代租中: title('onOffer'),
    待处理: title('depositPaid'),
    入住中: title('occupied'),
    空闲: title('idle'),
    认证: title('refused'),
  });
  // The last tab checked holds refused houses and pending ones, so this is still the tab "认证".
  await see(/认证中/);
  await press('历史');
  const { houseRent, updateTime } = findHouse(town, seededHouses.depositPaid);
  // The row's text is read without gaps, in the order drawn: actor, event, rent, then the time in
  // the corner.
  expect(await rowWith('缴纳定金')).toMatch(`用户缴纳定金¥${houseRent}/月${timeText(updateTime)}`);
  // It was offered, and then refused.
  expect(screen.getAllByText(title('refused'))).toHaveLength(2);
});

test('an event leads to its house, or to the review under way', async () => {
  await openList();
  await press('历史');
  await see('申请代租');
  fireEvent.press(screen.getAllByText('缴纳定金').at(-1)!);
  expect(await opened('HRDetails')).toEqual({ role: 1, houseId: seededHouses.depositPaid });
  // Returns to the history, from which the second event is opened.
  act(() => navigationRef.goBack());
  await press('申请代租');
  expect(await opened('AuditingPage')).toEqual({ title: '房源认证', status: '审核中' });
});

test('going back leads to the tabs, whatever lies underneath', async () => {
  await openList();
  await see('认证中');
  act(() => navigationRef.goBack());
  await waitFor(() => expect(routeInFront()).toBe('Main'));
});
