/*
 * Tests opening hours, notices, shop pictures and certificates, mostly by pressing through the
 * real pages against the sandbox server. `openRouteAs` signs in by phone number and returns the
 * `town`, whose requests and stored stations are then checked. Only the picture picker is
 * replaced, and the table of opening hours calls `chosenHours` directly.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { findStation } from '@/sandbox/books/places/stations';
import { planNext } from '@/sandbox/server/door';
import { openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  press,
  pressBackdrop,
  pressRefused,
  see,
  sent,
  turnTo,
  type,
} from '@/tests/person';
import { chosenHours } from './businessHours';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables whose
 * names begin with "mock". The value is read when the picker is called, by which time it has been
 * set.
 */
const mockPicked = 'data:image/png;base64,bmV3';
jest.mock('@/widgets/kit/pictures/pickPictures', () => ({
  pickPictures: async () => [mockPicked],
}));

const update = 'station/serverStationInformationUpdate';

// An empty text stands for a wheel left alone. The rows cover leading zeros, blanks around the
// hyphen, hours that run past midnight, and no stored hours, where place 12 on each wheel gives
// 7:00 and 18:00. The comparison relies on `chosenHours` returning the start before the end.
test.each([
  ['08:30-21:30', '', '19:00点', ['8:30', '19:00']],
  ['9:00 - 19:00', '', '', ['9:00', '19:00']],
  ['18:00-06:00', '20:30点', '', ['20:30', '6:00']],
  ['10:00-20:00', '', '', ['10:00', '20:00']],
  [undefined, '', '', ['7:00', '18:00']],
])('from %s, wheels turned to %j and %j save %j', (stored, start, end, saved) =>
  expect(Object.values(chosenHours(stored, start, end))).toEqual(saved),
);

test('the wheel that is left alone keeps its stored hour', async () => {
  const { town } = await openRouteAs('13800000009', 'StoreManagementPage');
  // The next save is refused, so the loop goes through the picker twice: first to the refusal,
  // then to success.
  planNext(town, { path: update, state: 400, message: '稍后再试' });
  for (const told of ['稍后再试', '9:00 - 21:00']) {
    // In the second round this proves that the refused save did not change the row.
    expect(screen.queryByText('9:00 - 21:00')).toBeNull();
    await press(/营业时间/);
    await turnTo('21:00点');
    await press('确定');
    await see(told);
  }
  // The start comes out as 9:00 though its wheel was never turned.
  expect(await sent(town, update)).toEqual({
    businessStarHours: '9:00',
    businessEndHours: '21:00',
  });
});

// Walks the three outcomes of a save in one visit: blanks stopped on the page, a text the server
// answers with the warning, and an accepted one.
test('a notice is set past an empty and a forbidden one, and the shop reloads once', async () => {
  const { town } = await openRouteAs('13800000009', 'StoreManagementPage');
  await press(/店铺公告/);
  await type('请输入...', '  ');
  await press('完成');
  await see('请输入公告内容');
  await type('请输入...', '代开发票');
  await press('完成');
  await see('警告');
  await pressBackdrop('警告');
  await gone('警告');
  // Inner blanks shrink to one while typing and the outer ones are trimmed on saving, which leaves
  // "今日 到货".
  await type('请输入...', ' 今日   到货 ');
  await press('完成');
  await see('已设置');
  // The hours are checked too, since the notice goes through the same update request and must
  // leave them as they were.
  expect(findStation(town, '7007')).toMatchObject({ notice: '今日 到货', hours: '09:00-20:00' });
  // One request for opening the page and one for coming back to it.
  expect(asked(town, 'station/serverStationInformation')).toHaveLength(2);
});

test('the first picture is chosen at once, the next in the editor', async () => {
  const { town } = await openRouteAs('13800000009', 'StoreManagementPage');
  // After a refusal the flag must still be 0, so the next press picks again instead of opening the
  // editor.
  await pressRefused('快递区全景', town, update);
  await press('快递区全景');
  await waitFor(() => expect(asked(town, update)).toHaveLength(2));
  expect(await sent(town, update)).toEqual({ expressMapCode: mockPicked });
  // The request is recorded before the page has taken in its reply, so the press is repeated until
  // it leads to the editor.
  await waitFor(async () => {
    await press('快递区全景');
    expect(routeInFront()).toBe('EditBackgroundImgPage');
  });
  expect((await screen.findByLabelText('快递全景图')).props.source).toEqual({ uri: mockPicked });
});

test('the editor saves the notice of a life circle there, not in the shop', async () => {
  const { town } = await openRouteAs('13800000004', 'EditAnnouncementPage', {
    source: 'life',
    serviceStationLifeCircleId: '9006',
    noticeContent: '周六跳蚤市场',
  });
  // The passed notice has six characters, so the counter shows that it was filled in.
  await see('6/60');
  await press('完成');
  await waitFor(() => expect(routeInFront()).not.toBe('EditAnnouncementPage'));
  expect(town.lifeCircles.find(({ id }) => id === '9006')?.notice).toBe('周六跳蚤市场');
  // No request may reach the shop's own address.
  expect(asked(town, update)).toEqual([]);
});

test('each paper shows its own pictures', async () => {
  await openRouteAs('13800000004', 'StoreManagementPage');
  await see('商家认证');
  const { data } = await HttpClient.post('station/serverStationInformation', {});
  const { cardList, businessLicense, serviceContract } = data!.serviceStationAuthenticationDto!;
  // Four different addresses are needed here; if two papers shared a picture, showing the wrong
  // one would go unnoticed.
  expect(new Set([...cardList!, businessLicense, serviceContract]).size).toBe(4);
  await leadsTo([
    [/^法人身份证/, 'SeeImgPage', { title: '法人身份证', cardList }],
    [/^营业执照/, 'SeeImgPage', { title: '营业执照', businessLicense }],
    [/^服务合同/, 'SeeImgPage', { title: '服务合同', serviceContract }],
  ]);
  for (const [paper, uri] of [
    ['营业执照', businessLicense],
    ['服务合同', serviceContract],
  ] as const) {
    await press(new RegExp(`^${paper}`));
    expect((await screen.findByLabelText(paper)).props.source).toEqual({ uri });
    // Going back this way changes React state outside the testing helpers, hence `act`.
    await act(async () => navigationRef.goBack());
  }
});
