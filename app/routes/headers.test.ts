/*
 * Checks the title and the right-hand label that routes show for given parameters, and the height
 * that headerHeightOf gives for a few windows. Each row of the first table goes through headerOf,
 * which calls the route's own header function, so the wiring in the route groups is tested along
 * with the builders in headers. No screen is rendered.
 */
import type { RouteName } from '@/core/navigation';
import { headerHeightOf } from '@/core/navigation/headerHeight';
import { routes } from './all';
import type { Header } from './headers';

/**
 * The header functions take different parameter types, so a name picked at run time needs one
 * loose signature. The cast also hides that a header is optional: a row for a route without one
 * throws here.
 */
const headerOf = (name: RouteName, params: object) =>
  (routes[name].header as (params: object) => Header)(params);

// Statuses come as numbers, as strings or not at all, and a title must hold for each: for a driver
// '9' gives the details title, while '12' and a missing status both give the ended one.
test.each<[RouteName, object, string, string | undefined]>([
  ['HistoryOrders', { index: 0 }, '取件历史', undefined],
  ['HistoryOrders', { index: 1 }, '发件历史', undefined],
  ['HouseDetails', {}, '', undefined],
  ['InformationDetailsPage', { title: '生活圈' }, '生活圈', undefined],
  ['StatisticsActivePersons', { title: '' }, '用户活跃人数统计', undefined],
  ['ApplyRefundPage', { afterSaleType: 1 }, '申请退换货', undefined],
  ['ApplyRefundPage', { afterSaleType: 2 }, '申请退款', undefined],
  ['BindAccount', { source: 'phone' }, '绑定邮箱', undefined],
  ['SetPayPwdPage', {}, '重置支付密码', undefined],
  ['FastSendOrderMap_c', { orderStatus: 0 }, '行程结束', undefined],
  ['FastSendOrderMap_c', { orderStatus: '1' }, '等待支付', '取消订单'],
  ['FastSendOrderMap_c', { orderStatus: 5 }, '等待接单', undefined],
  ['FastSendOrderMap_d', { orderStatus: '9' }, '订单详情', undefined],
  ['FastSendOrderMap_d', { orderStatus: '12' }, '行程结束', undefined],
  ['FastSendOrderMap_d', {}, '行程结束', undefined],
  ['PurchaseOrderDetailsPage', { orderStatus: 2 }, '待收货 ', undefined],
  ['PurchaseOrderDetailsPage', { orderStatus: 5 }, '已取消', undefined],
  ['PurchaseOrderDetailsPage', {}, '已取消', undefined],
  ['ErrandOrderDetails', { orderStatus: 3 }, '订单详情', '取消订单'],
  ['ErrandOrderDetails', {}, '订单详情', undefined],
  ['UploadDrivingLicense', { source: 1 }, '驾驶证照', undefined],
  ['UploadDrivingLicense', { source: 2 }, '行驶证照', undefined],
  ['AddVehiclePage', { title: '编辑车辆' }, '编辑车辆', '删除车辆'],
  ['AddVehiclePage', { title: '管理车辆' }, '管理车辆', undefined],
  ['MyCollectPage', {}, '我的收藏', '管理'],
  ['MyCollectPage', { text: '完成' }, '我的收藏', '完成'],
  ['ChatPage', { item: { otherPartyUserInfoDto: { userNickName: '阿美' } } }, '阿美', undefined],
  ['ChatPage', {}, '', undefined],
  ['WXCodePage', { codeType: '微信' }, '微信收款码', '更换'],
  ...([
    [{ userRole: 1, isToday: true, orderStatus: 1 }, '修改'],
    [{ userRole: 1, isToday: true, index: 1, orderStatus: 11 }, '拒收'],
    [{ userRole: 1, isToday: '', index: 1, orderStatus: '12' }, '拒收'],
    [{ userRole: 1, index: 0, orderStatus: 12 }, undefined],
    [{ userRole: 0, isToday: true, orderStatus: 1 }, undefined],
  ].map(([params, label]) => ['ExpressDetails2', params, '', label]) as [
    RouteName,
    object,
    string,
    string | undefined,
  ][]),
])('%s opened with %j', (name, params, title, label) => {
  const header = headerOf(name, params);
  // An icon has no label, so a route with an icon, with false or with no button at all compares as
  // undefined; the ChatPage rows can't tell these apart.
  expect([header.title, header.right ? header.right.label : undefined]).toEqual([title, label]);
});

// Less the status bar of 24, the expected heights are 58 for the tall window (760 / 360 is about
// 2.11) and 42 for the two whose ratio is near 1.8.
test.each([
  [360, 760, 24, 82],
  [360, 640, 24, 66],
  [400, 720, 24, 66],
])(
  'a window of %i by %i with a status bar of %i has a header of %i',
  (width, height, bar, high) => {
    expect(headerHeightOf(width, height, bar)).toBe(high);
  },
);
