/*
 * Plays the renting details through the app against a sandbox town, as a leaser, a landlord or a
 * station. A test opens a route, presses what is on the screen, and then compares the screen, the
 * requests sent and the town's own books. The picture picker is mocked, so a test has to say
 * beforehand what will be picked. In the same way planNext prepares the next answer on a path and
 * must come before the press that asks for it, while offTheApp changes the town behind a page that
 * is already open.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { format } from '@/core/format/dates';
import { navigationRef, open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { bookingsBy, dealOf } from '@/sandbox/areas/renting/bookings';
import { findHouse, titleOf, type House } from '@/sandbox/areas/renting/houses';
import { decorations, nameOf, payTypes } from '@/sandbox/areas/renting/options';
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { judgedViewingsOf, openViewingOf } from '@/sandbox/areas/renting/viewings';
import { balanceOf } from '@/sandbox/books/money';
import { personOf } from '@/sandbox/books/people';
import { addressText } from '@/sandbox/books/places/regions';
import { findStation } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import { act as offTheApp, planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRoute, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  gone,
  leadsTo,
  opened,
  press,
  pressRefused,
  reads,
  rings,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

jest.mock('@/widgets/kit/pictures/pickPictures');

/**
 * The text must already be base64, as it goes into the URI unchanged; the same call then gives the
 * value to expect in a request.
 */
const photo = (text: string) => `data:image/png;base64,${text}`;
/**
 * Holds for one pick, so a test that picks twice calls it twice, each time before the press.
 */
const willPick = (text: string) => jest.mocked(pickPictures).mockResolvedValueOnce([photo(text)]);
/**
 * Waits, as a route may open only after a request or a pick has ended.
 */
const inFront = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));
/**
 * The account and role 1 belong together: this is the landlord's side of the page.
 */
const asLandlord = (houseId: string) =>
  openRouteAs('13800000006', 'HRDetails', { role: 1, houseId });

/**
 * Worked out from the town when the test runs, so the expected texts follow the seeded data
 * instead of repeating it.
 */
type Facts = (town: Town, house: House) => Record<string, string>;

/**
 * Only for a house with a deal; for another one dealOf gives nothing to take apart here.
 */
const factsOfDeal: Facts = (town, house) => {
  const { orderNum, userId } = dealOf(town, house)!;
  const { userNickName, phone } = personOf(town, userId);
  return {
    订单号: orderNum,
    发布时间: format(house.shelfTime!, 'yyyy-MM-d h:m'),
    租客: userNickName,
    联系方式: phone,
  };
};

// The number is the role put into the route: 2 for a leaser, 1 for the landlord, 3 for the
// station. The house's state is chosen so that the facts named for that role are on the page; the
// two sides that show a deal get a house that has one.
test.each<[string, string, 1 | 2 | 3, keyof typeof seededHouses, Facts]>([
  [
    'a leaser',
    '13800000001',
    2,
    'onOffer',
    (_, house) => ({
      租金: `${house.houseRent}元/月`,
      面积: `${house.houseArea}㎡`,
      装修: nameOf(decorations, house.houseDeco)!,
      付款: nameOf(payTypes, house.payId)!,
      楼层: `${house.houseFloor}楼`,
      小区: house.housePosition,
    }),
  ],
  [
    'the landlord',
    '13800000006',
    1,
    'depositPaid',
    (town, house) => ({
      ...factsOfDeal(town, house),
      中介费: String(house.feeCents / 100),
      当前状态: '待处理',
    }),
  ],
  [
    'the station',
    '13800000008',
    3,
    'occupied',
    (town, house) => ({
      房号: house.houseAddress,
      地址: addressText(house.address),
      房主: house.manager.landlordName,
      电话: house.manager.landlordPhone,
      ...factsOfDeal(town, house),
      房源状态: '已完成',
    }),
  ],
])('%s reads what concerns them', async (_, account, role, which, facts) => {
  const houseId = seededHouses[which];
  const { town } = await openRouteAs(account, 'HRDetails', { role, houseId });
  await reads(facts(town, findHouse(town, houseId)));
});

// One page serves both cases: with source 'appoint' it is opened by a reserveId, with 'order' by
// an orderNum.
test("a viewing's and a booking's details read what was agreed", async () => {
  const { town } = await openRoute(neutral);
  const house = findHouse(town, '40003');
  // The viewing is looked up for the customer and this very house, so its id, time and comment are
  // what the page must read.
  const viewing = openViewingOf(town, ids.customer, house)!;
  act(() => open('HouseDetails', { source: 'appoint', houseId: '40003', reserveId: viewing.id }));
  await reads({
    预约编号: viewing.id,
    带看时间: timeText(viewing.at),
    预约状态: '服务站已确认带看',
    备注信息: viewing.comment,
  });
  const station = findStation(town, house.serviceId);
  await see(station.name);
  await rings('致电服务站', station.phone);
  await leadsTo([[titleOf(house), 'HRDetails', { role: 2, houseId: '40003' }]]);

  // The second half needs a house with a deal, which gives the order number and the agreed sum in
  // cents; 12345 cents would read as 123.45.
  const booked = findHouse(town, seededHouses.occupied);
  const { houseId, orderNum, at, cents } = dealOf(town, booked)!;
  act(() => open('HouseDetails', { source: 'order', houseId, orderNum }));
  await reads({
    订单编号: orderNum,
    预定时间: timeText(at),
    中介费: String(cents / 100),
    房东: booked.manager.landlordName,
    联系方式: booked.manager.landlordPhone,
  });
});

test('a house leads a leaser to its viewing, its report and its landlord', async () => {
  const houseId = seededHouses.onOffer;
  await openRoute('HRDetails', { role: 2, houseId });
  await leadsTo([['预约', 'AppointmentHouse', { houseId }]]);
  await press('更多');
  await leadsTo([['举报', 'HousingReport', { houseId }]]);
  await press('在线咨询');
  expect(await opened('ChatPage')).toMatchObject({
    item: { otherPartyUserInfoDto: { userId: ids.landlord, role: 6 } },
  });
  // The chat lies on top of the details, and the pictures are on the details.
  act(() => navigationRef.goBack());
  await press('房源图片2');
  // The text begins with the number of the picture in view, so pressing the second one must give
  // "2/" and not "1/".
  await see(/^2\//);
});

// Starts from a house that has been viewed and judged, as the record page is compared with the
// first judged viewing.
test('a station reads what was said of a house, and rings its owner', async () => {
  const houseId = seededHouses.depositPaid;
  const { town } = await openRouteAs('13800000008', 'HRDetails', { role: 3, houseId });
  const house = findHouse(town, houseId);
  await rings('电话', house.manager.landlordPhone);
  await press('看房记录');
  // The empty default keeps the destructuring valid for an empty list; the id would then be
  // undefined and the next check would fail.
  const [{ id, userId, at, verdict } = {}] = judgedViewingsOf(town, house);
  await see(`预约编号：${id}`);
  await see('合适');
  await reads({
    看房人: personOf(town, userId!).userNickName,
    带看时间: timeText(at!),
    备注信息: verdict!.checkComment,
  });
});

test('the move-in needs a receipt, sends the one last seen, and pays the station', async () => {
  const { town } = await asLandlord(seededHouses.depositPaid);
  const { feeCents } = findHouse(town, seededHouses.depositPaid);
  // Taken before the move-in, so that the last line can compare the gain and needn't know the
  // seeded balance.
  const balance = balanceOf(town, ids.keeper);
  await press('确认入住');
  await press('确定');
  await see('请上传收据');
  // The message alone wouldn't prove that the page held the request back.
  expect(asked(town, 'houseLandlord/checkInHouse')).toHaveLength(0);

  willPick('Zmlyc3Q=');
  // The same row does two things: without a picture it picks one, and with one it stores it and
  // opens the receipt page, which is why the next press reads "查看".
  await press('上传');
  await press('查看');
  willPick('c2Vjb25k');
  await press('收据图片');
  // Lets the second pick be stored before going back. The details read the store once on return,
  // so a later store would leave them with the first picture.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  await press('返回');
  await inFront('HRDetails');
  await press('确认入住');
  await press('确定');
  await see('入住中');
  // Must be the second picture: it was chosen on the receipt page and reached the details through
  // the store.
  expect(await sent(town, 'houseLandlord/checkInHouse')).toMatchObject({
    fileCode: photo('c2Vjb25k'),
  });
  expect(balanceOf(town, ids.keeper) - balance).toBe(feeCents);
});

// Guards the tie between a held picture and its order number in useHeldReceipt.
test('a receipt that was picked for a revoked deal isn’t handed in for the next one', async () => {
  const houseId = seededHouses.depositPaid;
  const { town } = await asLandlord(houseId);
  willPick('Zmlyc3Q=');
  await press('上传');
  // Shows that the pick has arrived and is held before the deal is revoked.
  await see('查看');
  for (const step of ['撤销交易', '确定']) await press(step);
  await see('代租中');
  // A new deposit makes a new deal, with another order number than the one under which the picture
  // is held.
  offTheApp(town, { do: 'payHouseDeposit', houseId });
  // The page still shows the house as on offer. Taking it off is refused, which makes the page
  // show the new deal and with it the button for the move-in.
  for (const step of ['下架房源', '确定', '确认入住', '确定']) await press(step);
  await see('请上传收据');
  expect(asked(town, 'houseLandlord/checkInHouse')).toHaveLength(0);
});

test('after a refused revocation the next one returns the deposit', async () => {
  const { town } = await asLandlord(seededHouses.depositPaid);
  const balance = balanceOf(town, ids.customer);
  // Refuses one request only; the second revocation gets the town's real answer.
  planNext(town, { path: 'order/status/cancelHouseOrderDeal', state: 400, message: '请稍候' });
  await press('撤销交易');
  await press('确定');
  await see('请稍候');
  // The question must have closed after the refusal, or the next press would meet the old one.
  await gone('订金将原路返回租客账户');
  await press('撤销交易');
  await press('确定');
  await see('代租中');
  const { feeCents } = findHouse(town, seededHouses.depositPaid);
  // Exactly one fee has come back, so the refused attempt moved no money.
  expect(balanceOf(town, ids.customer) - balance).toBe(feeCents);
});

test('a landlord who is refused, as a leaser was quicker, sees what has become of the house', async () => {
  const houseId = seededHouses.onOffer;
  const { town } = await asLandlord(houseId);
  // Happens behind the open page, which goes on showing the house as on offer until the refusal.
  offTheApp(town, { do: 'payHouseDeposit', houseId });
  await press('下架房源');
  await press('确定');
  // This button belongs to a house whose deposit is paid, so seeing it proves that the page has
  // taken over the new state.
  await see('确认入住');
  await gone('将会影响现有租客及后续操作');
});

// Both states are run, since a house may be taken off with a deal or without one.
test.each(['onOffer', 'occupied'] as const)(
  'a house that was %s is taken off offer and then deleted',
  async (which) => {
    const houseId = seededHouses[which];
    const { town } = await asLandlord(houseId);
    // Asked directly, because the request to take the house off carries the record's own id beside
    // houseId, and the test needs it for comparison.
    const { data } = await HttpClient.get('houseLandlord/getHouseBaseInfoById', { houseId });
    await press('下架房源');
    await press('确定');
    await see('空闲');
    const { id } = data!;
    expect(await sent(town, 'houseLandlord/takeOffHouseBaseInfo')).toMatchObject({ id, houseId });
    await press('管理房源');
    await press('删除房源');
    await see('普通用户将无法浏览房源');
    await press('确定');
    await see('当前房源已删除...');
    // Deleting leaves the house in the town's books under status 6, so findHouse still finds it.
    expect(findHouse(town, houseId).status).toBe(6);
    await press('返回');
    await gone('当前房源已删除...');
  },
);

test('the station refuses only with a reason, and sends its remark trimmed', async () => {
  const houseId = seededHouses.pending;
  const { town } = await openRouteAs('13800000008', 'HRDetails', { role: 3, houseId });
  await press('信息有误');
  await press('确定');
  await see('请选择认证失败原因');
  await press('其他原因');
  // Two blanks are not an empty text, yet they must be refused like one.
  await type('请输入...', '  ');
  await press('确定');
  await see('请输入其他原因的理由！');
  // Blanks at both ends go and the two line breaks become one blank: ' 门牌\n\n不对 ' is kept as '门牌
  // 不对'.
  await type('请输入...', ' 门牌\n\n不对 ');
  await press('确定');
  await gone('真实房源');
  expect(findHouse(town, houseId)).toMatchObject({ status: 1, refuseReason: '门牌 不对' });
});

test('a house that the station found genuine goes on offer, until it is revoked', async () => {
  const houseId = seededHouses.pending;
  const { town } = await openRouteAs('13800000008', 'HRDetails', { role: 3, houseId });
  // The first press is refused, so the second also shows that the button works again after a
  // failure.
  await pressRefused('真实房源', town, 'houseServiceStation/checkHouseStatus');
  await press('真实房源');
  await see('撤销房源');
  // This is the town's own object and no copy: it has status 2 now and status 1 after the
  // revocation, without being looked up again.
  const house = findHouse(town, houseId);
  expect(house.status).toBe(2);
  for (const step of ['撤销房源', '房东未交付钥匙', '确定']) await press(step);
  await gone('撤销房源');
  expect(house).toMatchObject({ status: 1, refuseReason: '房东未交付钥匙' });
});

test('a landlord edits the house that is shown', async () => {
  await asLandlord(seededHouses.idle);
  await press('管理房源');
  await press('编辑房源');
  // Compared with toEqual, so a further param beside houseId would fail.
  expect(await opened('AddHousingResourcePage')).toEqual({ houseId: seededHouses.idle });
});

test('a leaser collects a house, and pays nothing for one that was taken meanwhile', async () => {
  const houseId = seededHouses.onOffer;
  const { town } = await openRoute('HRDetails', { role: 2, houseId });
  await pressRefused('收藏', town, 'houseLeaser/getLeaserCollectHouse');
  // Goes there and back, checking after both presses that the rest of the page is still standing.
  for (const [button, then] of [
    ['收藏', '已收藏'],
    ['已收藏', '收藏'],
  ] as const) {
    await press(button);
    await see(then);
    await see('预约');
  }
  const marked = { houseId, serviceId: '7006' };
  expect(await sent(town, 'houseLeaser/getLeaserCollectHouse')).toMatchObject(marked);
  expect(await sent(town, 'houseLeaser/deleteLeaserCollectHouse')).toMatchObject(marked);
  // The first question is cancelled and the second confirmed. The list expected below has one
  // entry, so a cancelled question must not create an order.
  for (const step of ['定金', '取消', '定金', '确定', '余额']) await press(step);
  expect(asked(town, 'order/create/house').map(({ params }) => params)).toMatchObject([
    { houseId, rentFee: findHouse(town, houseId).feeCents / 100 },
  ]);
  // Read before the other leaser is quicker, as the refused payment must leave it untouched.
  const balance = balanceOf(town, ids.customer);
  offTheApp(town, { do: 'payHouseDeposit', houseId });
  // A pattern, because the button's text may go on after these words.
  await press(/^确认支付/);
  await see('该房源已被他人预定');
  expect(balanceOf(town, ids.customer)).toBe(balance);
});

test('an order that is made after the leaser has left opens no checkstand', async () => {
  const { town } = await openRoute('HRDetails', { role: 2, houseId: seededHouses.onOffer });
  await press('定金');
  await see(/预定前请先实地看房/);
  // Holds the order back long enough for the leaser to leave before it is answered.
  planNext(town, { path: 'order/create/house', delay: 50 });
  await press('确定');
  act(() => navigationRef.goBack());
  // Asked later and answered more slowly, the list comes after the order.
  planNext(town, { path: 'houseLeaser/getLeaserDecideHouse', delay: 100 });
  act(() => open('HouseOrder'));
  await waitFor(() => expect(screen.getAllByText('去支付')).toHaveLength(2));
  // Checked after the list has come. By then the order has been answered as well, so a checkstand
  // that was going to open would be in front.
  expect(routeInFront()).toBe('HouseOrder');
});

test('another house, and another side of it, gets a screen of its own', async () => {
  await openRoute('HRDetails', { role: 2, houseId: '40001' });
  // The return to 40002 must find the screen that is already there and drop 40003 above it, not
  // add a third one.
  for (const houseId of ['40002', '40003', '40002']) {
    act(() => open('HRDetails', { role: 2, houseId }));
    await see('在线咨询');
  }
  act(() => open('HRDetails', { role: 3, houseId: '40001' }));
  await see('房号');
  for (const houseId of ['40001', '40002']) {
    act(() => open('AppointmentHouse', { houseId }));
    await see('立即预约');
  }
  // The bottom route was there before the test opened its own, so it is cut off.
  const stack = navigationRef.getRootState()!.routes.slice(1);
  expect(stack.map(({ params }) => params)).toEqual([
    { role: 2, houseId: '40001' },
    { role: 2, houseId: '40002' },
    { role: 3, houseId: '40001' },
    { houseId: '40001' },
    { houseId: '40002' },
  ]);
});

// Two bookings of one customer: the deal with a deposit has no receipt yet, the occupied one has.
test("a booking's receipt opens once the landlord has given one", async () => {
  const { town } = await openRoute(neutral);
  const show = async (houseId: string) => {
    const { orderNum } = bookingsBy(town, ids.customer).find((one) => one.houseId === houseId)!;
    act(() => open('HouseDetails', { source: 'order', houseId, orderNum }));
    // The order number belongs to this booking alone, so the press can't hit the page shown
    // before.
    await see(orderNum);
    await press('查看');
  };
  await show(seededHouses.depositPaid);
  await see('房东还没上传收据');
  await show(seededHouses.occupied);
  await inFront('UploadReceiptPage');
  // A receipt opened from a booking can be looked at but not replaced.
  expect(await screen.findByLabelText('收据图片')).toBeDisabled();
});

test('a receipt that comes after the landlord has left is not opened', async () => {
  const { town } = await asLandlord(seededHouses.occupied);
  // The receipt takes 50 ms and the list below 150 ms, so when the list is read the late receipt
  // has already had its chance to open a page.
  planNext(town, { path: 'houseCommon/getHouseReceipt', delay: 50 });
  await press('查看');
  act(() => navigationRef.goBack());
  planNext(town, { path: 'houseLandlord/getHouseHistory', delay: 150 });
  act(() => open('HousingHistoryPage'));
  await see('缴纳定金');
  expect(routeInFront()).toBe('HousingHistoryPage');
});
