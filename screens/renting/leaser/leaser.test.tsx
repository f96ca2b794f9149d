/*
 * Drives the leaser's renting screens as a user would, against a sandbox town that plays the
 * server, and compares what is shown with what the town has stored and been asked. Refusals,
 * delays and lost replies are planned just before the press they should hit, so a failure is often
 * checked first and the same action then repeated with success. The opening table calls the card
 * rules directly. Ids such as 40003 name seeded houses, so the expectations depend on that seed.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { parseTime } from '@/core/format/dates';
import { navigationRef, open, push } from '@/core/navigation';
import { bookingsBy, dealOf } from '@/sandbox/areas/renting/bookings';
import { findHouse, titleOf } from '@/sandbox/areas/renting/houses';
import { decorations, nameOf } from '@/sandbox/areas/renting/options';
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { answerViewing, openViewingOf } from '@/sandbox/areas/renting/viewings';
import { balanceOf } from '@/sandbox/books/money';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRoute, routeInFront } from '@/tests/openRoute';
import {
  asked,
  opened,
  press,
  pressMeanwhile,
  pressRefused,
  rings,
  rowWith,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { viewingButtons, viewingStatus } from './cardRules';

// Without a factory Jest replaces the exports by mocks that return undefined; the report test
// supplies a picture.
jest.mock('@/widgets/kit/pictures/pickPictures');

/**
 * Waits for the card and limits queries to it, since labels such as 取消预约 may stand on several
 * cards.
 */
const card = async (houseId: string) => within(await screen.findByTestId(`house-${houseId}`));
const pressOn = async (houseId: string, label: string) =>
  fireEvent.press((await card(houseId)).getByText(label));
/**
 * Counts matches instead of fetching one, so that absence passes and does not throw.
 */
const gone = (houseId: string) =>
  waitFor(() => expect(screen.queryAllByTestId(`house-${houseId}`).length).toBe(0));

// Status 3 stands for one that the rules do not name: no text, and only the call.
test.each([
  [1, 0, undefined, '取消预约 更改时间 电话联系'],
  [2, 0, '已约见', '删除记录 评价房源'],
  [2, 1, '已约见', '删除记录'],
  [3, 0, undefined, '电话联系'],
  [4, 0, '拒绝您的请求', '删除记录 再次预约 电话联系'],
])('a viewing at status %d, judged %d, reads %s and offers %s', (...row) => {
  const [reserveStatus, isReserveComment, status, labels] = row;
  // With reserveTime 0 no minutes are left, so the accepted viewing in the first row has no status
  // text.
  expect(viewingStatus({ reserveStatus, reserveTime: 0 })?.text).toBe(status);
  expect(viewingButtons({ reserveStatus, isReserveComment }).map(({ label }) => label)).toEqual(
    labels.split(' '),
  );
});

// Runs twice: once with a plain refusal before the success, once with a request that succeeds
// although its reply is lost.
test.each([false, true])(
  'a viewing is booked only with a time, and then leads the list; accepted and reply lost: %s',
  async (lose) => {
    const { town } = await openRoute('AppointmentHouse', { houseId: seededHouses.onOffer });
    await press('立即预约');
    // The first press lacks a time and must only bring up this prompt.
    await see('请选择时间');
    await press('请选择预约看房时间');
    await press('确定');
    // The pattern wants minutes that end in 0, as in 10:30.
    await see(/^\d+月\d+日\d\d:\d0$/);
    await type('请输入您的备注信息', '两个人');
    const path = 'houseLeaser/getLeaserReserveHouse';
    if (lose) {
      // While the reply is missing the station already answers the newest viewing, so the app has
      // to find its booking in a changed state.
      await pressMeanwhile('立即预约', town, { path, lose }, () =>
        answerViewing(town.houseViewings.at(-1)!),
      );
    } else {
      // The refusal must leave the form filled, as the next press sends it without typing again.
      await pressRefused('立即预约', town, path);
      await press('立即预约');
    }
    await waitFor(() => expect(routeInFront()).toBe('AppointmentCenter'));
    // Still waiting after the ordinary booking; in the lost case the station has answered, so the
    // waiting text must be gone.
    expect(!!(await card(seededHouses.onOffer)).queryByText('等待确认')).toBe(!lose);
    // The form has left the stack, so going back cannot lead to booking a second time.
    expect(navigationRef.getRootState()!.routes).not.toContainEqual(
      expect.objectContaining({ name: 'AppointmentHouse' }),
    );
    // Matching against an array of one also proves that just one booking was accepted, with
    // refused tries filtered out.
    expect(asked(town, path).filter(({ state }) => state === 200)).toMatchObject([
      { params: { serviceId: '7006', reserveComment: '两个人' } },
    ]);
  },
);

test('each action changes its own viewing, also when rows above have gone meanwhile', async () => {
  const { town } = await openRoute('AppointmentCenter');
  await see(/^\d\d分钟后约见$/);
  // Opens the time picker for 40003 and leaves it open while the row of 40002 is cancelled. The
  // later 确定 must still move 40003, whatever place it has by then.
  await pressOn('40003', '更改时间');
  const cancel = () => pressOn('40002', '取消预约');
  // Once refused, then repeated: the card must still be there for the second press.
  await pressRefused(cancel, town, 'houseLeaser/cancelLeaserReserveHouse');
  await cancel();
  await gone('40002');
  planNext(town, { path: 'houseLeaser/updateLeaserReserveTime', state: 400, message: '稍后再试' });
  await press('确定');
  await see('稍后再试');
  expect(screen.queryByText('更改成功')).toBeNull();
  // The refusal has closed the picker, so it is opened afresh.
  await pressOn('40003', '更改时间');
  await press('确定');
  await see('更改成功');
  const moved = await sent(town, 'houseLeaser/updateLeaserReserveTime');
  const { reserveTime } = moved as { reserveTime: string };
  // toEqual allows no further fields in the request.
  expect(moved).toEqual({ houseId: '40003', serviceId: '7006', reserveTime });
  // The time is sent without seconds and shown with them: 10:30 becomes 10:30:00.
  await (await card('40003')).findByText(`预约时间：${reserveTime}:00`);
  expect(openViewingOf(town, ids.customer, findHouse(town, '40003'))?.at).toBe(
    parseTime(reserveTime),
  );

  await pressOn('40004', '评价房源');
  planNext(town, { path: 'houseLeaser/saveHouseRecordInfo', state: 400, message: '暂不能评价' });
  await press('提交评论');
  await see('暂不能评价');
  expect(screen.queryByText('评论成功')).toBeNull();
  // A refused verdict closes the sheet as well, hence the second opening.
  await pressOn('40004', '评价房源');
  await press('不合适');
  await type('请输入您的备注信息', '厨房太小');
  await press('提交评论');
  await see('评论成功');
  const judged = town.houseViewings.find(({ houseId }) => houseId === '40004');
  expect(judged?.verdict).toEqual({ intentionType: 0, checkComment: '厨房太小' });
  // The verdict carries the viewing's own id and its agreed time, as the town knows them.
  expect(await sent(town, 'houseLeaser/saveHouseRecordInfo')).toMatchObject({
    ...{ houseId: '40004', serviceId: '7006', reserveNum: judged!.id },
    checkTime: timeText(judged!.at),
  });

  await pressOn('40020', '删除记录');
  await pressRefused('确定', town, 'houseLeaser/deleteHouseReserveInfo');
  await pressOn('40020', '删除记录');
  await press('确定');
  await gone('40020');
  // The town only marks a viewing as deleted, and no other may bear the mark.
  expect(town.houseViewings.filter(({ deleted }) => deleted)).toMatchObject([{ houseId: '40020' }]);
});

// A success without data must not wipe a list that is already loaded.
test.each([
  ['AppointmentCenter', '暂无预约'],
  ['HouseOrder', '暂无订单'],
  ['HouseCollection', '收藏空空如也...'],
] as const)('%s keeps its rows when a pull brings no data', async (route, empty) => {
  await openRoute(route);
  const rows = await screen.findAllByTestId(/^house-/);
  // From here on each request gets state 200 and nothing else.
  global.fetch = async () => new Response('{"state":200}');
  await act(async () => fireEvent(rows[0]!, 'refresh'));
  // Counted after the refresh has settled, against the number before it.
  expect(screen.queryAllByTestId(/^house-/).length).toBe(rows.length);

  // A second copy of the screen starts without rows, so the same reply now leads to the empty
  // text.
  await act(async () => push(route));
  await see(empty);
});

// Each row of the table gives a list, a house, the text to press, and the route and exact params
// that must follow.
test('each button leads to what is about its own house', async () => {
  const { town } = await openRoute(neutral);
  const viewed = findHouse(town, '40003');
  const { id: reserveId } = openViewingOf(town, ids.customer, viewed)!;
  const bookings = bookingsBy(town, ids.customer);
  // Picked by state from the customer's bookings, because the house id alone would not give the
  // order number.
  const taken = bookings.find(({ houseId }) => houseId === seededHouses.occupied)!;
  const unpaid = bookings.find(({ state }) => state === 'unpaid')!;
  const about = { role: 2, houseId: '40003' };
  const booked = { role: 2, houseId: taken.houseId, orderNum: taken.orderNum };
  for (const [list, houseId, label, route, params] of [
    [
      'AppointmentCenter',
      '40003',
      titleOf(viewed),
      'HouseDetails',
      { ...about, reserveId, title: '预约详情', source: 'appoint' },
    ],
    [
      'HouseOrder',
      taken.houseId,
      titleOf(findHouse(town, taken.houseId)),
      'HouseDetails',
      { ...booked, title: '已定详情', source: 'order' },
    ],
    ['AppointmentCenter', '40020', '再次预约', 'AppointmentHouse', { houseId: '40020' }],
    ['HouseOrder', unpaid.houseId, '去支付', 'CheckstandPage', { orderNum: unpaid.orderNum }],
    ['HouseCollection', '40003', titleOf(viewed), 'HRDetails', { ...about, type: 'collect' }],
    ['HouseCollection', '40003', '立即预约', 'AppointmentHouse', { houseId: '40003' }],
  ] as const) {
    // Pushed anew for each row, on top of whatever the previous one opened.
    act(() => push(list));
    await pressOn(houseId, label);
    expect(await opened(route)).toEqual(params);
  }
});

// Compares the whole text of a card, so a missing, extra or misplaced part shows up.
test('a card says what was agreed about which house', async () => {
  const { town } = await openRoute('AppointmentCenter');
  const house = findHouse(town, '40002');
  const { at } = openViewingOf(town, ids.customer, house)!;
  const { roomNum, parlaurNum, bathroomNum, houseFloor, houseArea, houseRent } = house;
  const layout = `${roomNum}室${parlaurNum}厅${bathroomNum}卫`;
  // The parts run together in drawing order: time, status, title, layout and size, tags, rent,
  // buttons.
  expect(await rowWith(titleOf(house))).toBe(
    `预约时间：${timeText(at)}等待确认${titleOf(house)}${layout} | ${houseFloor}楼 | ${houseArea}㎡ | ` +
      `最新地铁学校${nameOf(decorations, house.houseDeco)}¥${houseRent}/月取消预约更改时间电话联系`,
  );
  act(() => push('HouseOrder'));
  const taken = findHouse(town, seededHouses.occupied);
  expect(await rowWith(titleOf(taken))).toContain(
    `预定时间：${timeText(dealOf(town, taken)!.at)}${titleOf(taken)}`,
  );
});

// The same label may ring different people: collected houses and viewings reach the station,
// bookings the landlord.
test('a call reaches the station that shows a house, and the landlord of one that is booked', async () => {
  const { town } = await openRoute(neutral);
  const station = findStation(town, findHouse(town, '40003').serviceId).phone;
  const { landlordPhone } = findHouse(town, seededHouses.occupied).manager;
  for (const [list, houseId, label, number] of [
    ['AppointmentCenter', '40003', '电话联系', station],
    ['HouseCollection', '40003', '电话联系', station],
    ['HouseOrder', seededHouses.occupied, '联系房东', landlordPhone],
  ] as const) {
    act(() => push(list));
    await rings(() => pressOn(houseId, label), number);
  }
});

test('a cancelled booking returns the deposit and puts the house on offer again', async () => {
  const { town } = await openRoute('HouseOrder');
  const house = findHouse(town, seededHouses.depositPaid);
  // Read before cancelling, so that the difference below is the refund alone.
  const before = balanceOf(town, ids.customer);
  // An occupied house offers no cancellation.
  expect((await card(seededHouses.occupied)).queryByText('取消预定')).toBeNull();
  await pressOn(house.houseId, '取消预定');
  await pressRefused('确定', town, 'order/status/deleteLeaserDecideHouse');
  // The dialog closes on a refusal, so the cancellation starts again from the card.
  await pressOn(house.houseId, '取消预定');
  await act(async () => fireEvent.press(screen.getByText('确定')));
  await gone(house.houseId);
  // The whole fee has come back, counted in cents.
  expect([house.status, balanceOf(town, ids.customer) - before]).toEqual([2, house.feeCents]);
});

test('a collected house off offer is stamped, and stays until the server has let it go', async () => {
  const { town } = await openRoute('HouseCollection');
  expect((await card(seededHouses.idle)).getByLabelText('已失效')).toBeTruthy();
  // Only the next request to this path is refused; the later one for the idle house goes through.
  planNext(town, { path: 'houseLeaser/deleteLeaserCollectHouse', state: 400, message: '请稍等' });
  await pressOn('40003', '取消收藏');
  await see('请稍等');
  await pressOn(seededHouses.idle, '取消收藏');
  await gone(seededHouses.idle);
  // Finding the card proves that the refused house is still listed, and it bears no stamp.
  expect((await card('40003')).queryByLabelText('已失效')).toBeNull();
});

test('an opened house leads the browsing history, once', async () => {
  const { town } = await openRoute('HRDetails', { role: 2, houseId: '40015' });
  // The visit must have been reported before the history is opened, or the list could load without
  // it.
  await sent(town, 'houseLeaser/saveLeaserHistoryBrowsingHouse');
  act(() => open('BrowsingHistory'));
  const title = titleOf(findHouse(town, '40015'));
  // The pattern matches house titles only, so the first match is the title of the top row.
  expect((await screen.findAllByText(/^[^|]+幢\d单元\d+$/))[0]).toHaveTextContent(title);
  // A repeated visit may not add a second row.
  expect(screen.getAllByText(title)).toHaveLength(1);
});

test('a report waits for its photos, and names the house and its landlord', async () => {
  const { town } = await openRoute('HousingReport', { houseId: seededHouses.onOffer });
  await press('提交举报');
  await see('请选择举报类型！');
  await press('虚假信息');
  // Blanks at the ends go and the inner run of three becomes one: the report below says 照片 不符.
  await type('请填写举报理由', ' 照片   不符 ');
  jest.mocked(pickPictures).mockResolvedValue(['data:image/png;base64,AAAA']);
  // The upload takes 300 ms, so the press that follows meets it unfinished and is put off.
  planNext(town, { path: 'fs/fileBatchCompress', delay: 300 });
  await act(async () => fireEvent.press(screen.getByLabelText('添加图片')));
  await press('提交举报');
  await see('数据处理中，请稍后重试！');
  // Presses again until the upload is done and one report has gone out; the early presses must not
  // have sent any.
  await waitFor(async () => {
    await press('提交举报');
    expect(asked(town, 'common/reportManagement')).toHaveLength(1);
  });
  // The photo is named by an uploaded address, not by the picked image data.
  expect(await sent(town, 'common/reportManagement')).toMatchObject({
    ...{ receiverId: ids.landlord, receiverRole: 6, senderId: ids.customer, senderRole: 0 },
    ...{ reportModule: 3, sourceId: seededHouses.onOffer, reportReason: '照片 不符' },
    reasonList: [expect.stringMatching(/^http/)],
  });
});
