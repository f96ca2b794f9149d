/*
 * Drives the freight and errand ordering forms as a person would, against a sandbox town whose
 * books show what the server made of it. A test stores addresses and a role in `DeviceStorage`
 * where it needs them, opens a form from a neutral route, presses what is on the screen, and then
 * checks the route in front, the requests asked or the town's orders. `planNext` has to come
 * before the press or opening whose request it should delay, drop or fail. Tables run the same
 * steps for both forms where they behave alike; the two `describe` blocks hold what belongs to one
 * of them.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import type { OrderAddress } from '@/api/delivery/delivery';
import { orderStates } from '@/api/shopping/orders';
import { moveClock } from '@/core/clock';
import { navigationRef, open, type RootParamList } from '@/core/navigation';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { callPhone } from '@/platform/callPhone';
import { findPosition } from '@/platform/position';
import { callRunnerFor } from '@/sandbox/areas/station_trade/runners';
import { addressesOf } from '@/sandbox/books/addresses';
import { vehicleTypes } from '@/sandbox/books/delivery/catalogue';
import { priceErrand } from '@/sandbox/books/delivery/pricing';
import { callRunner } from '@/sandbox/books/delivery/runners';
import { yuan } from '@/sandbox/books/money';
import { salesOf } from '@/sandbox/books/orders/order';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import {
  asked,
  beside,
  gone,
  opened,
  pass,
  press,
  pressAgain,
  pressAndLeave,
  pressMeanwhile,
  pressRefused,
  says,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

// Tests set what `findPosition` and `pickPictures` answer, and read from `callPhone` which number
// was called.
jest.mock('@/platform/position');
jest.mock('@/platform/callPhone');
jest.mock('@/widgets/kit/pictures/pickPictures');

const square = { latitude: 30.2741, longitude: 120.1551 };
/**
 * Four equal letters make one full base64 group without padding, so 'A' ends in `AAAA` and
 * pictures can be told apart by their letter.
 */
const photo = (letters: string) => `data:image/png;base64,${letters.repeat(4)}`;
const estimates = 'vehicle/charge/estimatePriceDetail';
/**
 * Waits, because the route changes only after a reply has come; a plain `expect` would look too
 * early.
 */
const inFront = (route: string) => waitFor(() => expect(routeInFront()).toBe(route));

beforeEach(() => {
  // The fake clock also runs along with real time, so that waiting for the screen goes on working
  // while `pass` jumps ahead.
  jest.useFakeTimers({ advanceTimers: true });
  // Set before every test, which also undoes the test that answers with no position.
  jest.mocked(findPosition).mockResolvedValue(square);
});
afterEach(() => jest.useRealTimers());

/** The latest order, which has to go between the two whom `addressed` has chosen. */
async function orderSent(town: Town, path: string) {
  const order = (await sent(town, path)) as Record<'startAddress' | 'endAddress', OrderAddress>;
  // Skips the second address just as `addressed` does; the two picks have to stay the same.
  const [sender, , receiver] = addressesOf(town, ids.customer);
  // The order is the pattern and the book the subject: a book record may hold more fields than an
  // order sends, but whatever the order sends has to agree with it.
  expect([sender, receiver]).toMatchObject([order.startAddress, order.endAddress]);
  return order;
}

/** With a sender and a receiver already chosen in the address book. */
async function addressed(account: string) {
  // Starts on a neutral route so that both records are stored before a form opens and reads them.
  // The addresses come from the customer's book whichever account is signed in.
  const { town } = await openRouteAs(account, neutral);
  const [sender, , receiver] = addressesOf(town, ids.customer);
  await DeviceStorage.save('item', sender!);
  await DeviceStorage.save('item2', receiver!);
  return town;
}

/**
 * Returns once the first estimate is shown, so one estimate request has already been made when a
 * test begins to count them. Role 0 shows the personal menu and 1 the company's.
 */
async function openFreight(account = '13800000001', role = 0) {
  const town = await addressed(account);
  await DeviceStorage.save('deliveryConsumerRole', role);
  await act(async () => open('IssueOrderPage', { data: vehicleTypes.map(({ info }) => info) }));
  // The digit matters: without a price the form shows `预估：——`, which this pattern doesn't match.
  await see(/^预估：\d/);
  return town;
}

/**
 * Fills in furniture of over 99 kg and 2*3*1m, then saves. `before` runs on the goods form after
 * the size is set and before it is saved.
 */
async function describeCargo(before?: () => Promise<void>) {
  await press('货物');
  for (const step of ['家具', '> 99', '请选择']) await press(step);
  // The last three adjustable elements are the wheels of the size picker; others may come before
  // them on the screen.
  const wheels = screen.getAllByRole('adjustable').slice(-3);
  for (const [at, side] of ['2m', '3m', '1m'].entries()) {
    fireEvent.press(within(wheels[at]!).getByText(side));
    // Waits for the wheel to report its new value, so that the size isn't confirmed while a wheel
    // still stands at the old one.
    await waitFor(() => expect(wheels[at]!.props['aria-valuetext']).toBe(side));
  }
  await press('确定');
  await see('2*3*1m');
  await before?.();
  await press('保存');
  // The row cuts its text after nine characters: `家具、2*3*1m` is nine, and the dots stand for the
  // rest.
  await see('家具、2*3*1m...');
}

/**
 * Leaves `act` to the caller, unlike `openFreight`, and doesn't wait for a price, so a test can
 * watch the form while its first requests fail.
 */
const freightForm = () => open('IssueOrderPage', { data: vehicleTypes.map(({ info }) => info) });

test.each([
  ['code/itemTypeList', freightForm, '货物', '家具'],
  ['code/itemTypeList', () => open('IssueErrandOrderPage', {}), '物品信息', '家具'],
  ['errand/errandPremiumRate', () => open('IssueErrandOrderPage', {}), '物品保价', '保存'],
])('%s, missed at the start, is asked for again by its row', async (path, show, row, offered) => {
  const town = await addressed('13800000001');
  // Planned before the form opens, so that the request made on opening is the one lost. What the
  // row offers at the end can then only come from a second request.
  planNext(town, { path, drop: true });
  await act(async () => show());
  await see(/^网络连接错误/);
  await press(row);
  await see(offered);
});

test.each([
  ['delivery/common/deliveryConsumerInit', freightForm, '个人版', '切换至企业版'],
  ['errand/errandPremiumRate', () => open('IssueErrandOrderPage', {}), '物品保价', '保存'],
])('%s, come late, opens nothing for who has gone on', async (path, show, button, offered) => {
  const town = await addressed('13800000001');
  planNext(town, { path, drop: true });
  await act(async () => show());
  await see(/^网络连接错误/);
  // The first request was lost, so the press has to ask again, and this second reply takes two
  // seconds.
  planNext(town, { path, delay: 2000 });
  await press(button);
  await act(async () => open('ValuationRulePage'));
  // Three seconds outlast the delay of two, so the reply arrives while the rules page is in front.
  // Nothing may have opened over the form by the time the person is back.
  await pass(3000);
  await act(async () => navigationRef.goBack());
  await see('发起订单');
  expect(screen.queryByText(offered)).toBeNull();
  await press(button);
  await see(offered);
});

// The route's parameters are compared too: orders of freight carry the role, 0 for a person and 1
// for a company, while those of errands carry another source and no role.
test.each([
  ['customer', '我的订单', 'FastSendOrderList_c', { source: 'f_c', deliveryConsumerRole: 0 }],
  ['customer', '收费标准', 'ChargeStandardPage', undefined],
  ['company', '我的订单', 'FastSendOrderList_c', { source: 'f_c', deliveryConsumerRole: 1 }],
  ['company', '企业管理', 'BusinessAdministrationPage', undefined],
  ['company', '企业账单', 'CompanyOrderList', undefined],
  ['errands', '我的订单', 'FastSendOrderList_c', { source: 'e_c' }],
  ['errands', '计价规则', 'ValuationRulePage', undefined],
] as const)('the menu of a %s leads by %s to %s', async (who, entry, route, params) => {
  if (who === 'errands') {
    await addressed('13800000001');
    await act(async () => open('IssueErrandOrderPage', {}));
    // This menu button shows no role, so it is found by the label that `IssuingTop` falls back on.
    await press('菜单');
  } else if (who === 'customer') {
    await openFreight();
    await press('个人版');
  } else {
    await openFreight('13800000011', 1);
    await press('企业版');
  }
  await press(entry);
  expect(await opened(route)).toEqual(params);
});

test.each([
  ['freight', [], '请选择发件地址'],
  ['freight', ['item'], '请选择收件地址'],
  ['an errand', [], '请选择发件地址'],
  ['an errand', ['item'], '请选择收件地址'],
  ['an errand', ['item', 'item2'], '请选择物品信息'],
])('who orders %s with %j is told what lacks', async (what, chosen, told) => {
  const { town } = await openRouteAs('13800000001', neutral);
  // The same address goes under either key, since only its presence counts here. With `item` alone
  // the sender is settled and the form asks for the receiver, which shows the order of the checks.
  for (const record of chosen)
    await DeviceStorage.save(record, addressesOf(town, ids.customer)[0]!);
  await act(async () => (what === 'freight' ? freightForm() : open('IssueErrandOrderPage', {})));
  await see('发起订单');
  await pass(100);
  await press('发起订单');
  await see(told);
});

test('the price of freight leads to its standards, and each vehicle to its own measures', async () => {
  await openFreight();
  await says('中面包车 载重：1.0吨 容量：4.5方 长宽高：2.7*1.4*1.2m');
  await press(/^中面包车/);
  // The page gets the whole record of the vehicle that was pressed, here the second of the
  // catalogue.
  expect(await opened('MotorcycleTypeIntroducePage')).toEqual({ carItem: vehicleTypes[1]!.info });
  await says('2.7 中面包车 1.2', '容量：4.5方 长宽高：2.7*1.4*1.2m 载重 1.0吨');
  await press('返回');
  await press(/^预估：\d/);
  // The expected rows are built from the parameters the page was opened with, so the test holds
  // whatever the estimate comes to.
  const { estimatePriceData } = (await opened(
    'EstimatePricePage',
  )) as RootParamList['EstimatePricePage'];
  await says(
    ...estimatePriceData.priceDetailDtoList.map((row) => `${row.priceName} ${row.priceDisplay}元`),
    `预估价格 ${estimatePriceData.realPayAmountDisplay}元`,
  );
  await press('收费标准');
  await says(
    '中面包车 1.0吨 载重 2.7*1.4*1.2m 长宽高 4.5方 容量 0~5公里 55.00元 5~30公里 4.00元/公里',
  );
  await press(/^小货车/);
  expect(await opened('MotorcycleTypeIntroducePage')).toMatchObject({ carItem: { id: '3' } });
});

test.each([
  ['freight', freightForm],
  ['an errand', () => open('IssueErrandOrderPage', {})],
])('the receiver of %s follows an edit in the book', async (_, show) => {
  const town = await addressed('13800000001');
  await act(async () => show());
  // The third address is the one that `addressed` stored as the receiver.
  const item = addressesOf(town, ids.customer)[2]!;
  await see(new RegExp(item.detailAddress));
  await act(async () => open('NewConstructionAddressPage', { source: 4, item }));
  await type(/^请输入详细地址/, '文三路90号');
  await press('保存');
  // Waits until the address form has left the screen, so that the new street is then looked for on
  // the order form and not in the field where it was typed.
  await gone('详细地址:');
  await see(/文三路90号/);
});

// Both kinds of order take the same course and differ in their paths, their button and the route
// that follows. Bargained freight goes to the list, an errand to the checkstand.
test.each([
  {
    what: 'freight',
    path: 'order/create/delivery',
    list: 'order/detail/deliveryOrderList',
    // A function, because the town exists only once the test has opened its route.
    ordersIn: (town: Town) => town.freightOrders,
    async fill() {
      await act(async () => freightForm());
      // An order pressed before its price is there fetches the price instead of going on, so
      // `fill` waits for it.
      await see(/^预估：\d/);
      await describeCargo();
      await press('发起订单');
    },
    button: '议价发布',
    next: 'FastSendOrderList_c',
  },
  {
    what: 'an errand',
    path: 'order/create/errand',
    list: 'order/detail/userErrandOrderBriefInfo',
    ordersIn: (town: Town) => town.errands,
    async fill() {
      await act(async () => open('IssueErrandOrderPage', {}));
      for (const step of ['物品信息', '鲜花', '保存']) await press(step);
      await see(/^￥\d/);
    },
    button: '发起订单',
    next: 'CheckstandPage',
  },
])('$what that got no reply is found when it is sent again', async (order) => {
  const town = await addressed('13800000001');
  await order.fill();
  const before = order.ordersIn(town).length;
  await pressAgain(order.button, town, order.path, order.list);
  await inFront(order.next);
  // One more than before proves that the repeated press found the first order and didn't make a
  // second.
  expect(order.ordersIn(town)).toHaveLength(before + 1);
});

test('a keeper’s errand that never arrived isn’t taken for one that a clerk calls for', async () => {
  const town = await addressed('13800000004');
  await act(async () => open('IssueErrandOrderPage', {}));
  for (const step of ['物品信息', '鲜花', '保存']) await press(step);
  await see(/^￥\d/);
  const path = 'order/create/errand';
  // The keeper's own request is dropped while another errand is made from the station. The form
  // then finds a new errand in the books, but one with a suborder number that it never sent.
  await pressMeanwhile('发起订单', town, { path, drop: true }, () =>
    callRunner(town, town.stations[0]!, {
      suborderNumber: '01',
      end: addressesOf(town, ids.customer)[0]!,
    }),
  );
  await see(/^网络连接错误/);
  // Staying on the form is the proof: had the clerk's errand been taken for this one, the
  // checkstand would be in front.
  expect(routeInFront()).toBe('IssueErrandOrderPage');
});

test('a ride can be ordered while the list of rides fails', async () => {
  const town = await openFreight();
  await describeCargo();
  await press('发起订单');
  // Two failures are planned, so that a second reading of the list would fail like the first. The
  // order has to go through without it.
  for (const state of [404, 404]) planNext(town, { path: 'order/detail/deliveryOrderList', state });
  await press('不议价发布');
  await inFront('CheckstandPage');
});

describe('freight', () => {
  test('is sent as it was filled in, and the checkstand asks the estimate', async () => {
    const town = await openFreight();
    await press('发起订单');
    await see('请选择货物类型');
    // One step from the first vehicle to the second, which is why the order below names
    // `vehicleTypes[1]`.
    await press('下一页');
    jest.mocked(pickPictures).mockResolvedValue([...'ABCDEF'].map(photo));
    await describeCargo(async () => {
      await press('添加图片');
      await press('删除图片2');
    });
    await press('额外服务');
    await press('回单');
    await press('保价');
    // `0.00` is well formed as an amount but not above zero, so saving is refused and the form
    // stays open for the 12.5 that follows.
    await type('请输入货品的保价费', '0.00');
    await press('保存');
    await see('请输入大于0的保价金额');
    await type('请输入货品的保价费', '12.5');
    await type('可以说明货品特殊情况或者跟车人数', '两人跟车');
    await press('保存');
    await see('回单、保价');
    // Opened again and saved as they are, both stay as they were.
    for (const row of ['货物', '额外服务']) {
      for (const step of [row, '保存']) await press(step);
      await inFront('IssueOrderPage');
    }
    // Looks at the newest request, as those made before the fee was typed lack it. The estimate
    // carries the fee as the text `12.5`, the order further down as a number.
    await waitFor(() =>
      expect(asked(town, estimates).at(-1)?.params).toMatchObject({ insuredPrice: '12.5' }),
    );
    await see(/^预估：\d/);
    await press('发起订单');
    // The delay leaves time to see the button loading before the checkstand opens.
    planNext(town, { path: 'order/create/delivery', delay: 300 });
    await press('不议价发布');
    expect(within(screen.getByLabelText('发布订单')).getByLabelText('正在加载')).toBeTruthy();
    await inFront('CheckstandPage');

    // A weight of `> 99` has no upper end and is sent as a minimum of 99 with a maximum of 0. The
    // size picked as 2, 3 and 1 becomes length, width and height.
    expect(await orderSent(town, 'order/create/delivery')).toMatchObject({
      vehicleTypeId: vehicleTypes[1]!.info.id,
      enableBargaining: 0,
      orderType: 0,
      insuredPrice: 12.5,
      deliveryOrderExtraServiceList: ['3', '5'],
      orderRemark: '两人跟车',
      deliveryOrderGoodsInfoVo: {
        itemTypeId: '9',
        goodsPictureCodeList: [...'ACF'].map(photo),
        goodsLength: 2,
        goodsWidth: 3,
        goodsHeight: 1,
        predictWeightMin: 99,
        predictWeightMax: 0,
      },
    });
    // What the town wants paid has to equal the estimate shown. The form now lies under the
    // checkstand, so its text is found only with hidden elements included.
    const due = yuan(town.payables.get(town.freightOrders.at(-1)!.orderNum)!.cents);
    expect(screen.getByText(`预估：${due} 元`, { includeHiddenElements: true })).toBeTruthy();
  });

  test('is opened to bargaining within the range that was typed, and is not paid yet', async () => {
    const town = await openFreight();
    await describeCargo();
    await press('发起订单');
    // Both fields have an amount as their placeholder, and they are told apart by order: the lower
    // limit comes first.
    const [least, most] = await screen.findAllByPlaceholderText(/^[\d.]+元$/);
    fireEvent.changeText(least!, '60.5');
    fireEvent.changeText(most!, '90');
    await press('议价发布');
    await inFront('FastSendOrderList_c');
    // The town counts in cents, so 60.5 yuan is stored as 6050 and 90 yuan as 9000.
    expect(town.freightOrders.at(-1)!.range).toEqual({ least: 6050, most: 9000 });
  });

  test('a fee left under "不保价" is not charged, and a sensitive remark is warned of', async () => {
    const town = await openFreight();
    await describeCargo();
    await press('额外服务');
    await press('保价');
    await type('请输入货品的保价费', '30');
    // The 30 typed before stays in the form's field, yet the order below has to carry an insured
    // price of 0.
    await press('不保价');
    await type('可以说明货品特殊情况或者跟车人数', '到了之后请加微信联系我吧');
    await press('保存');
    await see('到了之后请加微信联...');
    await see(/^预估：\d/);
    await press('发起订单');
    await press('议价发布');
    await see('警告');
    // The request did go out, and the warning comes with the form still in front, not the list
    // that bargaining would otherwise lead to.
    expect(await sent(town, 'order/create/delivery')).toMatchObject({ insuredPrice: 0 });
    expect(routeInFront()).toBe('IssueOrderPage');
  });

  test('a late estimate for another vehicle is not heard', async () => {
    const town = await openFreight();
    planNext(town, { path: estimates, delay: 2000 });
    await press('下一页');
    await see('预估：—— 元');
    // Makes sure that the slow reply has been given to the second vehicle's request. Otherwise the
    // next press could take the delay, and the third vehicle would be the late one.
    await waitFor(() => expect(town.planned).toHaveLength(0));
    await press('下一页');
    await see(/^预估：\d/);
    // By now the reply of two seconds has arrived. The price page still has to show the fare of
    // the third vehicle, `vehicleTypes[2]`.
    await pass(2500);
    await press(/^预估：\d/);
    await see(`${yuan(vehicleTypes[2]!.fare)}元`);
  });

  test('is priced and ordered for the time that was booked', async () => {
    const town = await openFreight();
    await describeCargo();
    // Confirms the time that the picker offers of itself, so no fixed hour is written into the
    // test.
    for (const step of ['用车时间', '确定']) await press(step);
    await gone(/^立即用车/);
    await see(/^预估：\d/);
    const shown = await beside('用车时间');
    const priced = asked(town, estimates).at(-1)!.params;
    await press('发起订单');
    await press('不议价发布');
    await inFront('CheckstandPage');
    const order = (await sent(town, 'order/create/delivery')) as Record<string, string | number>;
    // A booked order has type 1, one for now type 0. Its start has to be the very time that was
    // priced, or the customer would pay for another hour.
    expect(order).toMatchObject({ orderType: 1, startTime: (priced as typeof order).startTime });
    // In `yyyy-MM-dd hh:mm:ss` the characters from 11 up to 16 are `hh:mm`, the part that the row
    // shows.
    expect(shown).toContain(`${order.startTime}`.slice(11, 16));
  });

  test('a picked time that has passed stops the order and the next estimate', async () => {
    const town = await openFreight();
    await describeCargo();
    await press('用车时间');
    await press('确定');
    // One estimate came from opening the form and one from picking the time; the count must still
    // be two at the end.
    await waitFor(() => expect(asked(town, estimates)).toHaveLength(2));
    await see(/^预估：\d/);
    // An hour ahead puts the picked time in the past without waiting for it.
    moveClock(60 * 60_000);
    await press('发起订单');
    await see('您选择的时间已过期，请重新选择');
    await press('下一页');
    // Half a second gives an unwanted estimate the chance to be asked, so that the count below
    // means something.
    await pass(500);
    await see('预估：—— 元');
    expect(asked(town, estimates)).toHaveLength(2);
    // Takes the shift back, so that later tests start from the ordinary time.
    moveClock(-60 * 60_000);
  });

  test('staff switch to the company, whose slow order is made once and unpaid', async () => {
    const town = await openFreight('13800000012');
    await describeCargo();
    await press('个人版');
    await press('切换至企业版');
    await see('企业合作协议');
    await press('关闭');
    // Changing from person to company doesn't ask for a new estimate.
    expect(asked(town, estimates)).toHaveLength(1);
    const before = town.freightOrders.length;
    planNext(town, { path: 'order/create/delivery', delay: 5000 });
    await press('发起订单');
    // The second press comes 3.5 seconds into a reply of 5, and two more seconds bring it in. The
    // list of new orders must then hold exactly one.
    await pass(3500);
    await press('发起订单');
    await pass(2000);
    await inFront('FastSendOrderList_c');
    expect(town.freightOrders.slice(before)).toMatchObject([{ status: 2, companyId: '3001' }]);
  });

  test('a price that didn’t come is asked for again by the press that needs it', async () => {
    const town = await openFreight();
    await describeCargo();
    planNext(town, { path: estimates, drop: true });
    await press('下一页');
    await see(/^网络连接错误/);
    // With no price there, this press only fetches it; the next one opens the choice of how to
    // publish.
    await press('发起订单');
    await see(/^预估：\d/);
    await press('发起订单');
    await see('不议价发布');
  });

  test('a role that didn’t load is asked for again by the button that shows it', async () => {
    const path = 'delivery/common/deliveryConsumerInit';
    const { town } = await openRouteAs('13800000012', neutral);
    planNext(town, { path, drop: true });
    await act(async () => freightForm());
    await see(/^网络连接错误/);
    await press('个人版');
    await see('切换至企业版');
    // Two requests: the one lost on opening and the one made by the button.
    expect(asked(town, path)).toHaveLength(2);
  });

  test('a company with an overdue bill is stopped, and may call its broker', async () => {
    const town = await openFreight('13800000013', 2);
    // Set before the order is pressed, so that the warning can offer this broker, whose number is
    // then expected in `callPhone`.
    town.companies[1]!.brokerId = '10014';
    await describeCargo();
    const before = town.freightOrders.length;
    await press('发起订单');
    await see(/^贵公司每月15号为结算日.*请付款后继续用车/);
    await press('联系经纪人');
    expect(callPhone).toHaveBeenCalledWith('13800000014');
    await press('去付款');
    await inFront('CompanyOrderList');
    expect(town.freightOrders).toHaveLength(before);
  });

  test('opens no checkstand for someone who left before the reply', async () => {
    const town = await openFreight();
    await describeCargo();
    await press('发起订单');
    // The person is back on the neutral route when the reply comes, and must be left there.
    await pressAndLeave('不议价发布', town, 'order/create/delivery');
    expect(routeInFront()).toBe(neutral);
  });

  test('without a position the form says so and closes', async () => {
    // Replaces the answer from `beforeEach` for this test. The form shows its message and closes
    // two seconds later, as `useArea` times it.
    jest.mocked(findPosition).mockResolvedValue(undefined);
    await openRouteAs('13800000001', 'IssueOrderPage', { data: [] });
    await see('定位失败，麻烦开启定位之后重新进入～');
    await pass(2000);
    await inFront(neutral);
  });
});

describe('an errand', () => {
  test('shows what its price is made of, and leads to the rules', async () => {
    const town = await addressed('13800000001');
    const [start, , end] = addressesOf(town, ids.customer);
    await act(async () => open('IssueErrandOrderPage', {}));
    for (const step of ['物品信息', '生鲜', '保存']) await press(step);
    await see(/^￥\d/);
    await press('费用明细');
    // The trip as the form prices it untouched: 1 kg and nothing insured. The sandbox's own
    // pricing gives the rows, so the test follows a change of tariff.
    const trip = { start: start!, end: end!, pickupAt: town.now(), weight: 1, insuredCents: 0 };
    await says(...priceErrand(trip).rows.map(({ name, cents }) => `${name} ${yuan(cents)}元`));
    await press('计价规则');
    await says(
      '3~10公里 2.00元/公里',
      '5~10公斤 +3.00元 10~25公斤 +1.00元/公斤',
      '夜间服务费（23:00-06:00） +4.00元',
    );
  });

  test('carries the premium of the value last typed, and no picture that was deleted', async () => {
    const town = await addressed('13800000001');
    await act(async () => open('IssueErrandOrderPage', { data: '' }));
    await sent(town, 'code/itemTypeList');
    await pass(100);
    // With both addresses known but no goods chosen there is too little to price, so nothing may
    // have been asked yet.
    expect(asked(town, 'errand/errandPriceDetail')).toHaveLength(0);
    jest.mocked(pickPictures).mockResolvedValue([photo('A')]);
    // The weight starts at 1 kg, so one press makes the 2 kg seen below.
    for (const step of ['物品信息', '鲜花', '增加重量', '添加图片']) await press(step);
    await screen.findByLabelText('删除图片1');
    await press('保存');
    await see('鲜花 2kg');
    await inFront('IssueErrandOrderPage');
    for (const step of ['物品信息', '删除图片1', '保存']) await press(step);
    await inFront('IssueErrandOrderPage');

    await press('物品保价');
    await type('请输入物品价格', '100');
    await see('3.00元');
    // The value is saved while the premium of 1000 is still on its way. The form must end at 30.00
    // and not keep the 3.00 worked out for 100.
    planNext(town, { path: 'errand/errandPremiumFeeCal', delay: 2000 });
    await type('请输入物品价格', '1000');
    await press('保存');
    await pass(2500);
    await see('￥30.00');
    await see('最高赔付5000元');
    await waitFor(() =>
      expect(asked(town, 'errand/errandPriceDetail').at(-1)?.params).toMatchObject({
        insuredPrice: '1000',
        estimatedWeight: '2',
      }),
    );
    await gone('￥——');
    await press('发起订单');
    await inFront('CheckstandPage');
    // 1000 yuan are 100,000 cents. The picture was saved once and deleted on the second visit, so
    // the list has to be empty.
    expect(town.errands.at(-1)).toMatchObject({ weight: 2, pictures: [], insuredCents: 100_000 });
    await orderSent(town, 'order/create/errand');
    await see(`订单编号：${town.errands.at(-1)!.orderNum}`);
  });

  test('bought again is filled and priced, and survives the goods form’s arrow', async () => {
    const { town } = await openRouteAs('13800000001', neutral);
    // Needs an old errand with both a fee and a remark, as otherwise the comparison at the end
    // couldn't show that they were carried over.
    const old = town.errands.find((each) => each.status === 6 && each.insuredCents && each.remark)!;
    const older = { type: '鲜花 17kg', itemType: '鲜花', itemTypeId: '9', num: 17, dataArray: [] };
    // Goods left in storage from some other order, with 17 kg. The form has to show the weight of
    // the errand bought again, not this one.
    await DeviceStorage.save('GoodsType', older);
    await act(async () => open('ErrandOrderMap_c', { orderNum: old.orderNum }));
    await press('再来一单');
    await see(new RegExp(` ${old.weight}kg$`));
    await press('物品信息');
    await see('物品类型 *');
    // Leaves the goods form by its arrow without saving; the goods and the price must survive
    // that.
    await press('返回');
    await inFront('IssueErrandOrderPage');
    await gone('￥——');
    // A refused order must leave the form usable, since the same button is pressed again right
    // after.
    await pressRefused('发起订单', town, 'order/create/errand');
    await press('发起订单');
    await inFront('CheckstandPage');
    const { start, end, itemTypeId, weight, insuredCents, remark } = old;
    const again = town.errands.at(-1);
    expect(again).toMatchObject({
      start,
      end,
      itemTypeId,
      weight,
      insuredCents,
      remark,
      status: 1,
    });
  });

  test('opens no checkstand for someone who left before the reply', async () => {
    const { town } = await openRouteAs('13800000001', neutral);
    const { orderNum } = town.errands.find((each) => each.status === 6)!;
    await act(async () => open('ErrandOrderMap_c', { orderNum }));
    await press('再来一单');
    await see(/ \d+kg$/);
    await gone('￥——');
    await pressAndLeave('发起订单', town, 'order/create/errand');
    // The form was opened from the old errand's page, so leaving it leads back there and not to
    // the neutral route.
    expect(routeInFront()).toBe('ErrandOrderMap_c');
  });

  // Opens the form as a keeper for a shop order that is paid, is handed over by mode 0 and has no
  // runner yet. The sender, receiver and area come from the opener instead of the address book.
  async function callForSale() {
    const { town } = await openRouteAs('13800000004', neutral);
    const sale = salesOf(town, '7006').find(
      ({ status, handOver, runner }) =>
        status === orderStates.paid && handOver?.mode === 0 && !runner,
    )!;
    await act(async () =>
      open('IssueErrandOrderPage', {
        source: 'serviceMerchants',
        detailAddress1: { ...square, detailAddress: '服务站' },
        detailAddress2: sale.address,
        areaId: '330106',
        suborderNumber: sale.orderNum,
      }),
    );
    await pass(100);
    for (const step of ['发件人 服务站', '物品信息', '食品', '保存']) await press(step);
    await see(/^￥\d/);
    return { town, sale };
  }

  test('for a shop order that never arrived isn’t taken for a clerk’s', async () => {
    const { town, sale } = await callForSale();
    const path = 'order/create/cashierProductOrderCreate';
    // A clerk calls a runner for the same sale while the form's own request is lost. The form must
    // report the failure, and a second press learns that a runner has been called.
    await pressMeanwhile('发起订单', town, { path, drop: true }, () => callRunnerFor(town, sale));
    await see(/^网络连接错误/);
    await press('发起订单');
    await see('已呼叫过跑腿');
  });

  test('for a shop order needs no position and takes the order’s addresses', async () => {
    // Forgets the calls of earlier tests, so that the check below speaks of this form alone.
    jest.mocked(findPosition).mockClear();
    const { town, sale } = await callForSale();
    await press('发起订单');
    await inFront('CheckstandPage');
    expect(findPosition).not.toHaveBeenCalled();
    const body = await sent(town, 'order/create/cashierProductOrderCreate');
    // The body names the shop order and no sender; the errand's end in the town's books still has
    // to be the address of the sale.
    expect(body).not.toHaveProperty('startAddress');
    expect(body).toMatchObject({ suborderNumber: sale.orderNum });
    expect(town.errands.at(-1)!.end.detailAddress).toBe(sale.address.detailAddress);
  });
});
