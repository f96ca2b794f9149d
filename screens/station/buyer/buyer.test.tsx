import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, open } from '@/core/navigation';
import { findPosition } from '@/platform/position';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { invitationsOf, suppliersOf } from '@/sandbox/areas/station/buyer/suppliers';
import { collect, collectedAmong, isCollected } from '@/sandbox/books/goods/collections';
import { footprintsOf, leaveFootprint } from '@/sandbox/books/goods/footprints';
import { findSupply, priceOf } from '@/sandbox/books/goods/goods';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import { offerCoupon } from '@/sandbox/books/orders/coupons';
import { findStation } from '@/sandbox/books/places/stations';
import { day, dayOf } from '@/sandbox/books/time';
import { act as tell, planNext } from '@/sandbox/server/door';
import { openRouteAs, returnAfterChange, routeInFront } from '@/tests/openRoute';
import { asked, leadsTo, opened, press, pressRefused, see, sent, type } from '@/tests/person';

jest.mock('@/platform/position');

const [keeper, secondKeeper] = ['13800000004', '13800000009'];
const inside = async (id: string) => within(await screen.findByTestId(id));
const gone = (id: string) => waitFor(() => expect(screen.queryAllByTestId(id).length).toBe(0));
const tick = (name: string) => screen.getByRole('checkbox', { name });
const deleteButton = () => screen.getByRole('button', { name: '删除' });

test('collected goods are deleted by their ticks, and editing goes on', async () => {
  const { town } = await openRouteAs(keeper, 'MyCollectServicesPage');
  const goods = collectedAmong(town.supplies, '7006').map(({ thing }) => thing);
  fireEvent.press((await inside(`row ${goods[3]!.id}`)).getByText('已失效'));
  await see('商品已下架');
  expect(routeInFront()).toBe('MyCollectServicesPage');

  await press('管理');
  await press('全选');
  await press('完成');
  await press('管理');
  expect(deleteButton()).toBeDisabled();
  await press(`选择 ${goods[1]!.title}`);
  planNext(town, { path: 'stationProduct/delServiceStationCollect', state: 500 });
  await press('删除');
  await press('确定');
  await see('请稍后重试');
  await press('确定');
  await gone(`row ${goods[1]!.id}`);
  expect(goods.filter((each) => !isCollected(each, '7006'))).toEqual([goods[1]]);
  await waitFor(() => expect(screen.queryByText('确定要删除该数据？')).toBeNull());
  await see('完成');
  expect(deleteButton()).toBeDisabled();
});

test('a row is deleted by itself, or leads to what is cheaper', async () => {
  const { town } = await openRouteAs(keeper, 'MyCollectServicesPage');
  const [, second, ...others] = collectedAmong(town.supplies, '7006').map(({ thing }) => thing);
  const { id, title } = second!;
  await see(title);
  fireEvent.press((await inside(`row ${id}`)).getByText('找低价'));
  expect(await opened('LowPricePage')).toMatchObject({
    productName: title,
    goodsInfo: { productId: id },
  });
  await act(async () => navigationRef.goBack());
  fireEvent.press(screen.getAllByLabelText('删除')[1]!);
  await press('确定');
  await gone(`row ${id}`);
  expect(isCollected(second!, '7006')).toBe(false);
  expect(others.every((each) => isCollected(each, '7006'))).toBe(true);
});

test('the finder offers only the same kind for less', async () => {
  const { town } = await openRouteAs(keeper, 'MyCollectServicesPage');
  const model = town.supplies.find(({ title }) => title.includes('意式拼配咖啡豆'))!;
  act(() => open('LowPricePage', { productName: model.title }));
  const results = await screen.findAllByTestId('result');
  expect(results).toHaveLength(1);
  const cheaper = town.supplies.find(({ title }) => title.includes('冻干黑咖啡'))!;
  const found = within(results[0]!);
  found.getByText(cheaper.title);
  found.getByText(`￥${yuan(priceOf(cheaper))}`);
});

test('the finder sends its bounds only when they are confirmed, the lower first', async () => {
  const path = 'stationProduct/serviceStationCollectLowPrice';
  const { town } = await openRouteAs(keeper, 'MyCollectServicesPage');
  const askedFor = (fields: object) =>
    waitFor(() => expect(asked(town, path).at(-1)?.params).toMatchObject(fields));
  // Whoever is quick fills in the panel before the first results are there.
  planNext(town, { path, delay: 500 });
  await press('找低价');
  await press('筛选');
  await screen.findAllByTestId('result');
  await returnAfterChange();
  expect(asked(town, path)).toHaveLength(2);
  await type('最低价格', '30.0');
  await press('确定');
  await see('请输入最低价格和最高价格！');
  await type('最高价格', '0300');
  await press('确定');
  await see('最高价格应高于最低价格！');
  expect(asked(town, path)).toHaveLength(2);
  await type('最高价格', '9');
  await press('确定');
  await askedFor({ lowPrice: '9', highPrice: '300', orderType: '0', desc: '0' });

  for (const [title, orderType, desc] of [
    ['销量', '1', '1'],
    ['库存', '2', '1'],
    ['价格', '3', '0'],
    ['价格', '3', '1'],
  ] as const) {
    await press(title);
    await askedFor({ orderType, desc, lowPrice: '0', highPrice: '0' });
  }
});

test('a product under two days takes the server’s mark in both, and is deleted from one', async () => {
  const { town } = await openRouteAs(keeper, 'MyFootPrintPage');
  const all = footprintsOf(town, '7006');
  const [later, earlier] = all.filter(({ productId }) => productId === all[0]!.productId);
  const [first, second] = [await inside(`row ${later!.id}`), await inside(`row ${earlier!.id}`)];
  const collectIt = async () => void fireEvent.press(first.getByText('收藏'));
  await pressRefused(collectIt, town, 'product/serviceStationPurchaseDetails');
  await collectIt();
  await second.findByText('已收藏');

  await press('管理');
  const heading = `选择 ${dayOf(later!.at)}`;
  await press(heading);
  fireEvent.press(first.getByRole('checkbox'));
  expect(tick(heading)).not.toBeChecked();
  await press(heading);
  await press('完成');
  await press('管理');
  expect(tick(heading)).toBeChecked();
  expect(tick('全选')).not.toBeChecked();
  const path = 'serviceStationPersonalCenter/delServiceStationBrowsingRecord';
  planNext(town, { path, drop: true });
  await press('删除');
  await press('确定');
  await see(/^网络连接错误/);
  await press('删除');
  await press('确定');
  await gone(`row ${later!.id}`);
  await see('管理');
  expect(screen.queryByText(dayOf(later!.at))).toBeNull();
  expect(footprintsOf(town, '7006')).toEqual(all.slice(3));

  for (const step of ['管理', '全选', '删除']) await press(step);
  await pressRefused('确定', town, path);
  await see(dayOf(all[3]!.at));
});

test('looking at a product leaves one footprint a day', async () => {
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 });
  const { town } = await openRouteAs(secondKeeper, 'ProductDetails', {
    productId: '30001',
    source: 'purchase',
  });
  await see(findSupply(town, '30001').title);
  expect(footprintsOf(town, '7007')).toHaveLength(1);
  leaveFootprint(town, '7007', '30001');
  town.moveClock(day);
  leaveFootprint(town, '7007', '30001');
  expect(footprintsOf(town, '7007')).toHaveLength(2);
});

test('the strip shows what the server did, not the opposite of what it showed', async () => {
  const { town } = await openRouteAs(keeper, 'ServiceStationEnter');
  const supply = findSupply(town, footprintsOf(town, '7006')[0]!.productId);
  await press('我的');
  await screen.findByLabelText(`收藏 ${supply.title}`);
  collect(town, supply, '7006');
  await press(`收藏 ${supply.title}`);
  await waitFor(() => expect(isCollected(supply, '7006')).toBe(false));
  await press(`收藏 ${supply.title}`);
  await screen.findByLabelText(`取消收藏 ${supply.title}`);
  expect(isCollected(supply, '7006')).toBe(true);
});

test('a blocked supplier can’t invite; a deleted one returns with the next purchase', async () => {
  const { town } = await openRouteAs(keeper, 'MySupplierPage');
  const { id, name } = suppliersOf(town, '7006')[1]!;
  await press(`更多 ${name}`);
  await press('屏蔽挑货状态');
  await see('已屏蔽');
  await waitFor(() => expect(asked(town, 'order/detail/getCooperativeSuppliers')).toHaveLength(2));
  expect(() => tell(town, { do: 'invite', supplierId: id })).toThrow('屏蔽');

  await press(`更多 ${name}`);
  await see('取消屏蔽');
  await press('删除');
  await gone(`card ${id}`);
  expect(await sent(town, 'stationProduct/ignorePush')).toMatchObject({
    type: 0,
    operationType: 0,
  });
  expect(suppliersOf(town, '7006').map((each) => each.id)).not.toContain(id);
  town.moveClock(day);
  seedOrder(town, { buyer: findStation(town, '7006'), sellerId: id, daysAgo: 0, status: 1 });
  expect(suppliersOf(town, '7006')[0]?.id).toBe(id);
});

test('a supplier whose deletion got no reply is gone, with the menu', async () => {
  const { town } = await openRouteAs(keeper, 'MySupplierPage');
  const { id, name } = suppliersOf(town, '7006')[1]!;
  await press(`更多 ${name}`);
  planNext(town, { path: 'stationProduct/ignorePush', lose: true });
  await press('删除');
  await gone(`card ${id}`);
  expect(screen.queryByText('屏蔽挑货状态')).toBeNull();
});

test('ignoring the last invitation moves it to the handled ones, and the dot goes', async () => {
  const { town } = await openRouteAs(secondKeeper, 'SettingPage');
  tell(town, { do: 'invite', stationId: '7007', coupon: 20 });
  const card = `card ${invitationsOf(town, '7007', false)[0]!.id}`;
  await act(async () => open('ServiceStationEnter'));
  await press('我的');
  await screen.findByTestId('invite');
  await press('待处理邀约');
  await see('点击领取');
  await see(/^￥20/);
  await pressRefused('忽略', town, 'stationProduct/ignorePush');
  await press('忽略');
  await see('暂无邀约记录');
  await press('已处理');
  expect((await inside(card)).queryByText('忽略')).toBeNull();
  await act(async () => navigationRef.goBack());
  await see('待处理邀约');
  await gone('invite');
});

test('a coupon holds through its last day, and then passes into the history', async () => {
  const { town } = await openRouteAs(secondKeeper, 'DiscountsPage');
  await see('暂无优惠券');
  const coupon = offerCoupon(town, { stationId: '7007', supplierId: '8003' }, 20, true);
  coupon.lastDay = dayOf(town.now());
  await press('历史');
  await see('暂无优惠券');
  await press('可用');
  await see('规则：满400元减20元');
  await see('去');
  town.moveClock(day);
  await press('历史');
  await see('效');
});

describe('a late reply removes its own card, wherever a reload has put it', () => {
  const pull = (on: string) => act(async () => fireEvent(screen.getByTestId(on), 'refresh'));
  const late = { path: 'stationProduct/ignorePush', delay: 600 };

  test('a supplier', async () => {
    const { town } = await openRouteAs(keeper, 'MySupplierPage');
    const [first, second] = suppliersOf(town, '7006');
    await press(`更多 ${first!.name}`);
    planNext(town, late);
    await press('删除');
    await sent(town, late.path);
    await pull(`card ${second!.id}`);
    await gone(`card ${first!.id}`);
    await see('删除成功');
    expect(screen.getByTestId(`card ${second!.id}`)).toBeOnTheScreen();
  });

  test('an invitation', async () => {
    const { town } = await openRouteAs(keeper, 'InvitationPage');
    const [first, second] = invitationsOf(town, '7006', false);
    planNext(town, late);
    fireEvent.press((await inside(`card ${first!.id}`)).getByText('忽略'));
    await sent(town, late.path);
    await pull(`card ${second!.id}`);
    await gone(`card ${first!.id}`);
    await see('已忽略');
    expect(screen.getByTestId(`card ${second!.id}`)).toBeOnTheScreen();
  });
});

test('the buyer’s page leads to its lists, and the strip to the product that is pressed', async () => {
  const { town } = await openRouteAs(keeper, 'ServiceStationEnter');
  await press('我的');
  const { id: productId, title } = findSupply(town, footprintsOf(town, '7006')[1]!.productId);
  await see(title);
  const purchases = (userProductOrderSearchType: number | '') =>
    ['PurchaseOrderListPage', { userProductOrderSearchType }] as const;
  await leadsTo([
    ['待付款', ...purchases(1)],
    ['待发货', ...purchases(2)],
    ['待收货', ...purchases(3)],
    ['待评价', ...purchases(4)],
    ['更多采购订单', ...purchases('')],
    ['退换/售后', 'PurchaseAfterSaleOrderList'],
    ['收藏夹', 'MyCollectServicesPage'],
    ['待处理邀约', 'InvitationPage'],
    ['我的供应商', 'MySupplierPage'],
    ['优惠券', 'DiscountsPage'],
    ['更多我的足迹', 'MyFootPrintPage'],
    [title, 'ProductDetails', { productId, cloudStoreId: '', source: 'purchase' }],
  ]);
});

test('an invitation leads to its own supplier', async () => {
  const { town } = await openRouteAs(keeper, 'InvitationPage');
  const { supplierId } = invitationsOf(town, '7006', false)[1]!;
  const { name } = findSupplier(town, supplierId);
  await see(name);
  await leadsTo([[name, 'SupplierStorePage', { supplierId }]]);
});
