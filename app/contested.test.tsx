import { act } from '@testing-library/react-native';

import { open } from '@/core/navigation';
import { findPosition } from '@/platform/position';
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { invitationsOf, suppliersOf, tieOf } from '@/sandbox/areas/station/buyer/suppliers';
import { rateErrand } from '@/sandbox/books/delivery/errands';
import { ids } from '@/sandbox/books/residents';
import { act as offApp, planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs } from '@/tests/openRoute';
import { gone, press, pressable, see, type } from '@/tests/person';

jest.mock('@/platform/position');

const accounts = {
  leaser: '13800000001',
  keeper: '13800000004',
  driver: '13800000005',
  rider: '13800000007',
  otherDriver: '13800000010',
};

const hall = (source: 'f_d' | 'e_d') =>
  open('FastSendOrderList', {
    source,
    data: {
      ...{ workStatus: 1, userNickName: '师傅', userAvatarUrl: '' },
      ...{ todayIncoming: 0, onlineTime: 3, startLevel: 9 },
    },
  });

/** Of the orders at that status, leaves the first. */
function only<Order extends { status: number }>(orders: Order[], status: number) {
  const found = orders.find((order) => order.status === status)!;
  const left = orders.filter((order) => order === found || order.status !== status);
  orders.splice(0, orders.length, ...left);
  return found;
}

type Case = {
  what: string;
  who: keyof typeof accounts;
  /** Opens the screen, and returns what somebody else does once it's there. */
  enter: (town: Town) => () => unknown;
  presses: (string | RegExp)[];
  /** Before the last press. */
  typed?: readonly [field: string, text: string];
  refused: string;
  /** What isn't offered any more. */
  offered: string | RegExp;
};

const lostGrabs = (
  [
    ['a freight order in the hall', 'driver', () => hall('f_d'), '抢单'],
    [
      'a freight order in its details',
      'driver',
      (orderNum) => open('FastSendOrderDetails', { orderNum, userRole: 1 }),
      /^(抢单|取消订单|到达发货点)$/,
    ],
    [
      'a freight order on its map',
      'driver',
      (orderNum) => open('FastSendOrderMap_d', { orderNum }),
      /^(抢单|取消订单|到达发货点|导航)$/,
    ],
    ['an errand in the hall', 'rider', () => hall('e_d'), '抢单'],
    [
      'an errand in its details',
      'rider',
      (orderNum) => open('ErrandOrderDetails', { orderNum }),
      /^(抢单|取货)$/,
    ],
  ] as [string, 'driver' | 'rider', (orderNum: string) => unknown, string | RegExp][]
).map(([what, who, show, offered]): Case => ({
  what,
  who,
  enter(town) {
    const orders = who === 'driver' ? town.freightOrders : town.errands;
    const { orderNum } = only<{ status: number; orderNum: string }>(orders, 2);
    const rider = town.riders.get(ids.rider)!;
    town.riders.set(ids.secondDriver, { ...rider, userId: ids.secondDriver });
    show(orderNum);
    return () => offApp(town, { do: 'advanceDelivery', orderNum, account: accounts.otherDriver });
  },
  presses: ['抢单'],
  refused: '手慢了，订单已被抢走',
  offered,
}));

const cases: Case[] = [
  ...lostGrabs,
  {
    what: 'an errand to pick up',
    who: 'rider',
    enter(town) {
      const { orderNum } = only(town.errands, 3);
      hall('e_d');
      return () => offApp(town, { do: 'cancelDelivery', orderNum, by: 'customer' });
    },
    presses: ['待取货', '取货'],
    refused: '订单已取消',
    offered: '取货',
  },
  {
    what: 'a talk about a price',
    who: 'driver',
    enter(town) {
      const { orderNum } = only(town.freightOrders, 4);
      open('BargainPage', { orderNum, userRole: 1 });
      const other = { orderNum, account: accounts.otherDriver };
      return () => {
        offApp(town, { do: 'offerPrice', ...other, amount: 50 });
        offApp(town, { do: 'acceptOffer', ...other, by: 'customer' });
        offApp(town, { do: 'advanceDelivery', orderNum });
      };
    },
    presses: ['更新议价', '提交议价'],
    typed: ['请输入提议价格', '60'],
    refused: '手慢了，订单已被抢走',
    offered: '提交议价',
  },
  {
    what: 'a membership in a fleet',
    who: 'otherDriver',
    enter(town) {
      open('VehicleManagePage');
      return () => (town.fleetMemberships = []);
    },
    presses: ['车队', '退出'],
    refused: '该车辆已不在车队中',
    offered: '退出',
  },
  {
    what: 'a member’s page',
    who: 'driver',
    enter(town) {
      open('VehicleManagePage');
      return () => (town.fleetMemberships = []);
    },
    presses: ['管理', '马永强', '移除成员'],
    refused: '该车辆已不在车队中',
    offered: '移除成员',
  },
  {
    what: 'a booked house',
    who: 'leaser',
    enter(town) {
      const houseId = seededHouses.depositPaid;
      town.houseBookings = town.houseBookings.filter((booking) => booking.houseId === houseId);
      open('HouseOrder');
      return () => offApp(town, { do: 'confirmMoveIn', houseId });
    },
    presses: ['取消预定', '确定'],
    refused: '已入住的房源不能取消',
    offered: '取消预定',
  },
  {
    what: 'an invitation',
    who: 'keeper',
    enter(town) {
      const [invitation] = invitationsOf(town, '7006', false);
      town.invitations = [invitation!];
      open('InvitationPage');
      return () => (invitation!.handled = true);
    },
    presses: ['忽略'],
    refused: '邀约不存在或已处理',
    offered: '忽略',
  },
  {
    what: 'a supplier',
    who: 'keeper',
    enter(town) {
      open('MySupplierPage');
      return () => {
        for (const { id: supplierId } of suppliersOf(town, '7006'))
          tieOf(town, { stationId: '7006', supplierId }).deletedAt = town.now();
      };
    },
    presses: [/^更多/, '删除'],
    refused: '该供应商不在您的列表中',
    offered: /^累计采购/,
  },
  {
    what: 'a footprint',
    who: 'keeper',
    enter(town) {
      open('MyFootPrintPage');
      return () => (town.footprints = []);
    },
    presses: ['管理', '全选', '删除', '确定'],
    refused: '浏览记录不存在',
    offered: /收藏$/,
  },
  {
    what: 'a post that the keeper deletes',
    who: 'leaser',
    enter(town) {
      const { id: newsId } = town.lifePosts.find(({ userId }) => userId === ids.customer)!;
      open('InformationDetailsPage', { newsId, entrance: 'life' });
      return () => (town.lifePosts = []);
    },
    presses: ['更多', '删除'],
    refused: '该动态已删除',
    offered: '删除',
  },
  {
    what: 'the rating of an errand',
    who: 'leaser',
    enter(town) {
      const errand = only(town.errands, 5);
      open('ErrandOrderMap_c', { orderNum: errand.orderNum });
      return () => rateErrand(town, errand, 10, '');
    },
    presses: ['订单评价', '确定'],
    refused: '订单状态已变化，请刷新',
    offered: '确定',
  },
];

/** Until somebody else has been quicker, and the last button was pressed all the same. */
async function pressTooLate({ who, enter, presses, typed }: Case, lost?: string) {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.2741, longitude: 120.1551 });
  const { town } = await openRouteAs(accounts[who], neutral);
  let actFirst: () => unknown;
  await act(async () => {
    actFirst = enter(town);
  });
  for (const button of presses.slice(0, -1)) await press(button);
  const last = presses.at(-1)!;
  await pressable(last);
  if (typed) await type(...typed);
  actFirst!();
  if (lost) planNext(town, { path: lost, lose: true });
  await press(last);
}

test.each(cases)('$what is offered no more once somebody else was quicker', async (each) => {
  await pressTooLate(each);
  await see(each.refused);
  await gone(each.offered);
});

test.each([
  ['a freight order on its map', 'order/grab/grabDeliveryOrder'],
  ['a talk about a price', 'order/bargain/driverSubmitBargaining'],
])('%s is offered no more though the refusal was lost', async (what, path) => {
  const lost = cases.find((each) => each.what === what)!;
  await pressTooLate(lost, path);
  await gone(lost.offered);
});

test('an offer that crossed the owner’s answer keeps what was typed, and is sent after it', async () => {
  const { town } = await openRouteAs(accounts.driver, neutral);
  const { orderNum, offers } = only(town.freightOrders, 4);
  await act(async () => open('BargainPage', { orderNum, userRole: 1 }));
  await press('更新议价');
  await type('请输入提议价格', '61');
  offApp(town, { do: 'offerPrice', orderNum, by: 'customer', amount: 55 });
  await press('提交议价');
  await see('报价已更新，请下拉刷新');
  await see('55');
  await press('提交议价');
  await see('等待货主确认中…');
  expect(offers.at(-1)!.cents).toBe(6100);
});
