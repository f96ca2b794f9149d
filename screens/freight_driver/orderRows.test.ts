import type { ErrandDetails } from '@/api/delivery/errands';
import type { FreightDetails } from '@/api/delivery/freightOrders';
import { errandRows } from './errand/errandRules';
import { orderRows, timeSpanText } from './trip/tripRules';

const freight = {
  orderNum: '03',
  orderType: 0,
  startTime: '03月05日 09:30',
  endTime: '03月05日 09:50',
  orderTime: 'taken',
  orderCompleteTime: 'done',
  cancelTime: 'cancelled',
  cancelReason: 'why',
  receiptPictureList: ['receipt'],
  deliveryOrderDriverDto: { userNickName: '刘', licensePlateNumber: '浙A' },
} as FreightDetails;

test.each([
  [1, 5, '用车时间'],
  [1, 9, '用车时间 接单时间 接单车辆'],
  [1, 12, '订单状态 接单车辆 电子回单'],
  [1, 14, '订单状态 接单车辆 完成时间 电子回单'],
  [1, 13, '订单状态 接单车辆 取消时间 取消原因'],
  [0, 5, '用车时间 订单状态'],
  [0, 6, '用车时间 订单状态 司机姓名 车牌号码'],
  [0, 10, '订单状态 司机姓名 车牌号码 电子回单'],
  [0, 11, '订单状态 司机姓名 车牌号码 完成时间 电子回单'],
] as const)('the freight rows of role %i at %i', (userRole, orderStatus, labels) => {
  const rows = orderRows({ ...freight, orderStatus }, userRole);
  expect(rows.map(([label]) => label).join(' ')).toBe(`订单编号 订单类型 ${labels}`);
});

test.each([
  ['03月05日 09:30', '03月05日 09:50', '03月05日 09:30—09:50'],
  ['03月05日 23:50', '03月06日 00:10', '03月05日 23:50—03月06日 00:10'],
])('from %s to %s', (start, end, text) => expect(timeSpanText(start, end)).toBe(text));

test.each([
  [2, 2, '下单时间:1 订单状态:待抢单'],
  [4, 4, '下单时间:1 抢单时间:2 取货时间:3 订单状态:待送达 取件码:8642'],
  [6, 5, '下单时间:1 抢单时间:2 取货时间:3 送达时间:4 订单状态:已完成'],
  [7, 3, '下单时间:1 抢单时间:2 订单状态:已取消'],
  [7, 2, '下单时间:1 订单状态:已取消'],
])("the rider's rows at %i with %i entries of history", (orderStatus, length, rows) => {
  const orderStatusHistoryDtoList = Array.from({ length }, (_, at) => ({ updateTime: String(at) }));
  const errand = { orderNum: '06', orderStatus, pickupCode: '8642', orderStatusHistoryDtoList };
  const shown = errandRows(errand as ErrandDetails).map((row) => row.join(':'));
  expect(shown.join(' ')).toBe(`订单编号:06 ${rows}`);
});
