/*
 * Plays out what happens when a driver's request or its reply gets lost. The table test brings a
 * form to its last press, has the reply to that press lost, and then checks the page in front, a
 * text on it and that the path was asked once, which shows that the app found out the result
 * without sending again. Two further tests cover a form changed after a lost reply and an offer
 * that never reached the server.
 */
import { act, waitFor } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, press, pressUnseen, see, type } from '@/tests/person';

const accounts = { captain: '13800000005', member: '13800000010', refused: '13800000017' };

/**
 * Gives the first match among the customer's orders. The `!` hides a miss from the compiler, so if
 * the sandbox has no such order, the test breaks where the result is first used.
 */
const offersAt = (town: Town, status: number) =>
  town.freightOrders.find((order) => order.status === status && order.ownerId === ids.customer)!;

/**
 * The names are pressed strictly in turn, because each press can bring up the page or sheet that
 * holds the next name.
 */
async function openVehicles(...names: string[]) {
  await act(async () => open('VehicleManagePage'));
  for (const name of names) await press(name);
}

/**
 * Fetches the form's opening data itself and hands it over as the route's params, then accepts the
 * agreement, so that the submit button is the one press left.
 */
async function applyAgain(route: 'ApplyErrandPage' | 'ApplyFastSend') {
  const path = route === 'ApplyFastSend' ? 'apply/deliveryApplyInit' : 'apply/riderApplyInit';
  const { data } = await HttpClient.get(path, {});
  await act(async () => open(route, { data }));
  await press('已阅读并同意');
}

type Case = {
  /**
   * Used twice: to plan the lost reply and to count the requests afterwards.
   */
  path: string;
  account: keyof typeof accounts;
  /**
   * Brings the app to the point where `button` can be pressed, and must not itself call `path`, or
   * the count of one would fail.
   */
  before: (town: Town) => Promise<unknown>;
  /** Its last press, which goes with what it did. */
  button: string;
  /** Where it leaves the driver, and what he reads there. */
  then: string;
  /**
   * Should be text that shows the outcome, because the page alone may be one he had been on
   * before.
   */
  reads: string;
};

const cases: Case[] = [
  {
    path: 'vehicle/motorcade/confirmOrRefuseApply',
    account: 'captain',
    before: () => openVehicles('管理', '查看', '等待加入管理'),
    button: '确认',
    then: 'VehicleManageRequestPage',
    reads: '浙A1T860',
  },
  {
    path: 'vehicle/motorcade/removeOrOut',
    account: 'captain',
    before: () => openVehicles('管理', '马永强'),
    button: '移除成员',
    then: 'VehicleManagePage',
    reads: '还没有车辆，请添加车辆',
  },
  {
    path: 'vehicle/motorcade/addManageVehicle',
    account: 'captain',
    async before() {
      await openVehicles('管理', '添加车辆');
      await type('请输入添加车牌号', '浙a8k306');
    },
    button: '确认添加',
    then: 'VehicleManagePage',
    reads: '您有 5 条待处理加入车队请求，请及时处理',
  },
  {
    path: 'vehicle/motorcade/joinMotorcade',
    account: 'captain',
    async before() {
      await openVehicles('车队', '加入车队');
      await type('请输入车队长手机号', accounts.member);
      await press('加入车辆');
      await press('确定');
      // Waits until the dialog has closed, so that the press on the submit button that follows
      // meets the form itself.
      await gone('确定');
    },
    button: '提交加入',
    then: 'VehicleManagePage',
    reads: '您有 1 条待处理加入车队请求，请及时处理',
  },
  {
    path: 'vehicle/info/saveOrUpdateVehicleInfo',
    account: 'captain',
    before: () => openVehicles('二手小货车', '重新编辑'),
    button: '提交认证',
    then: 'VehicleManagePage',
    reads: '二手小货车',
  },
  {
    path: 'vehicle/info/delVehicle/:id',
    account: 'captain',
    before: () => openVehicles('二手小货车', '重新编辑', '删除车辆'),
    button: '确定',
    then: 'VehicleManagePage',
    reads: '绿色厢货',
  },
  {
    path: 'apply/saveOrUpdateRiderApply',
    account: 'refused',
    before: () => applyAgain('ApplyErrandPage'),
    button: '提交',
    then: 'AuditingPage',
    reads: '1~3个工作日将通知您审核结果',
  },
  {
    path: 'apply/saveOrUpdateDeliveryApply',
    account: 'refused',
    before: () => applyAgain('ApplyFastSend'),
    button: '提交认证',
    then: 'AuditingPage',
    reads: '1~3个工作日将通知您审核结果',
  },
  {
    path: 'order/bargain/driverSubmitBargaining',
    account: 'captain',
    async before(town) {
      // The order is looked up in the town at run time, so the case depends on a status and not on
      // a fixed order number.
      const { orderNum } = offersAt(town, 4);
      await act(async () => open('BargainPage', { orderNum, userRole: 1 }));
      await press('更新议价');
      await type('请输入提议价格', '61');
    },
    button: '提交议价',
    then: 'BargainPage',
    reads: '等待货主确认中…',
  },
];

test.each(cases)(
  'a driver whose $path goes unanswered sees what it did',
  async ({ path, account, before, button, then, reads }) => {
    const { town } = await openRouteAs(accounts[account], neutral);
    await before(town);
    // Planned after the preparation and right before the press, so the loss falls on the call
    // under test.
    planNext(town, { path, lose: true });
    await press(button);
    await waitFor(() => expect(routeInFront()).toBe(then));
    // Needed besides the route: in the bargaining case the form and its outcome share
    // `BargainPage`, so the route alone would prove nothing.
    await gone(button);
    await see(reads);
    // A second request here would mean that the app had repeated a call the server had already
    // carried out.
    expect(asked(town, path)).toHaveLength(1);
  },
);

test.each([
  ['ApplyErrandPage', 'apply/saveOrUpdateRiderApply', 'apply/riderApplyInit', '提交'],
  ['ApplyFastSend', 'apply/saveOrUpdateDeliveryApply', 'apply/deliveryApplyInit', '提交认证'],
] as const)(
  '%s changed after a lost reply goes on as sent, and tells that the first one holds',
  async (route, path, look, button) => {
    const { town } = await openRouteAs(accounts.refused, neutral);
    await applyAgain(route);
    await pressUnseen(button, town, path, look);
    // Alters the form after the first submission, so what is on screen no longer equals what was
    // sent.
    await type('请输入姓名', '高志明');
    await press(button);
    await see('之前已提交成功，本次修改未生效');
    await waitFor(() => expect(routeInFront()).not.toBe(route));
    // Still one request after two presses: the changed name was never posted, which is what the
    // message tells the driver.
    expect(asked(town, path)).toHaveLength(1);
  },
);

test('an offer that never arrived stays in its form, and no acceptance takes the place of its button', async () => {
  const { town } = await openRouteAs('13800000001', neutral);
  const { orderNum, offers } = offersAt(town, 4);
  // Taken before the new offer is made, so it names the offer that this one answers.
  const recordId = offers.at(-1)!.id;
  await act(async () => open('BargainPage', { orderNum, userRole: 0, recordId }));
  await press('更新议价');
  await type('请输入提议价格', '40');
  // `drop` differs from the `lose` used above: the request itself never arrives, so nothing has
  // changed on the server and sending again is right.
  planNext(town, { path: 'order/bargain/ownerSubmitBargaining', drop: true });
  await press('提交议价');
  await see(/^网络连接错误/);
  // The form has kept the typed 40, so pressing again is enough; the plan covered just the first
  // request.
  await press('提交议价');
  await see(/^确认议价结果\s￥40.00$/);
  // Amounts are kept in cents, so 40 yuan is 4000. `at(-1)` is evaluated anew here and finds the
  // offer just added.
  expect(offers.at(-1)!.cents).toBe(4000);
});
