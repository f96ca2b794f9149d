/*
 * Drives the collection page as a resident would, by pressing and reading, against a sandbox town
 * that plays the server. Outcomes are checked twice, on the screen and in the town's own books
 * through isCollected. planNext prepares the answer to the next request on a path, so it has to
 * come before the press that sends it. The position is mocked for every test, and the last test
 * replaces it with none.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation';
import { notLocated } from '@/core/position';
import { findPosition } from '@/platform/position';
import { collectedAmong, isCollected } from '@/sandbox/books/goods/collections';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { openRoute, openRouteAs } from '@/tests/openRoute';
import { asked, gone, leadsTo, opened, press, pressable, see, sent } from '@/tests/person';

jest.mock('@/platform/position');

beforeEach(() =>
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 }),
);

const load = 'userPersonalCenter/getPersonalCollect';
/**
 * The first entry in the customer's collection, which the tests expect to find under the key with
 * ids.cloudStore.
 */
const newest = (town: Town) => collectedAmong(town.products, ids.customer)[0]!.thing;
const row = async (key: string) => within(await screen.findByTestId(`row ${key}`));
const rowGone = (key: string) => gone(() => screen.queryByTestId(`row ${key}`));
const all = () => screen.getByRole('checkbox', { name: '全选' });

test('of one product from two shops, only the ticked row is cancelled', async () => {
  const { town } = await openRoute('MyCollectPage');
  const product = newest(town);
  const shelved = await row(`${product.id} ${ids.cloudStore}`);
  await press('管理');
  // Nothing is ticked yet, so there is nothing to delete.
  expect(screen.getByRole('button', { name: '删除' })).toBeDisabled();
  await press('全选');
  expect(all()).toBeChecked();
  // Unticks all and ticks all again, then leaves and re-enters edit mode, which has to clear the
  // ticks. The single press that follows therefore ticks one row instead of unticking it.
  for (const step of ['全选', '全选', '完成', '管理']) await press(step);
  fireEvent.press(shelved.getByRole('checkbox'));
  expect(all()).not.toBeChecked();

  // The first 确定 meets a 500. The dialog stays open with the same ticks, so a second 确定 is enough
  // to delete.
  planNext(town, { path: 'product/productCancelAttentionList', state: 500 });
  await press('删除');
  await press('确定');
  await see('请稍后重试');
  await press('确定');
  await rowGone(`${product.id} ${ids.cloudStore}`);
  await see('管理');
  expect(isCollected(product, ids.customer, ids.cloudStore)).toBe(false);
  // The same product without a shop is a row of its own and must still be collected.
  expect(isCollected(product, ids.customer, '')).toBe(true);
});

test.each([
  ['商品', 'products', 'product/productAttentionOrCancel'],
  ['服务站', 'stations', 'station/serviceStationFocusOrNot'],
] as const)(
  'a second press on a swiped row of %s doesn’t collect it again, nor does a failed reload keep it',
  async (tab, kind, path) => {
    const { town } = await openRoute('MyCollectPage');
    // Index 1 is used here and for the delete button below, so both mean the second row of the
    // tab.
    const { thing, shopId } = collectedAmong([...town[kind]], ids.customer)[1]!;
    const key = kind === 'products' ? `${thing.id} ${shopId}` : thing.id;
    await press(tab);
    await row(key);
    const bin = screen.getAllByLabelText('删除')[1]!;
    // The first attempt is refused, and the row has to stay.
    planNext(town, { path, state: 500 });
    fireEvent.press(bin);
    await see('请稍后重试');
    await row(key);
    // The delay keeps the request open while the second press lands, and the dropped load makes
    // the reload after it fail.
    planNext(town, { path, delay: 200 });
    planNext(town, { path: load, drop: true });
    fireEvent.press(bin);
    fireEvent.press(bin);
    await rowGone(key);
    // One refused request and one for the last two presses together. A third would have toggled
    // the row back into the collection.
    expect(asked(town, path)).toHaveLength(2);
    expect(isCollected(thing, ids.customer, shopId)).toBe(false);
  },
);

test('a station tells its figures, opens, and goes with all the others', async () => {
  const { town } = await openRoute('MyCollectPage');
  await press('管理');
  await press('服务站');
  const station = collectedAmong(town.stations, ids.customer)[1]!.thing;
  // Nested texts are joined without a gap, so 人 is followed directly by the next label.
  expect(await pressable(station.name)).toHaveTextContent(/收藏人数：489人商品销售量：16137件$/);
  await leadsTo([[station.name, 'ServiceStationShop', { serviceStationId: station.id }]]);
  // 管理 is needed again, because changing to the stations ended the editing begun above.
  for (const button of ['管理', '全选', '删除', '确定']) await press(button);
  await rowGone(station.id);
  expect(isCollected(station, ids.customer)).toBe(false);
});

test('a ticked row given up on its own page leaves the list and the selection', async () => {
  const { town } = await openRoute('MyCollectPage');
  const product = newest(town);
  const key = `${product.id} ${ids.cloudStore}`;
  const shelved = await row(key);
  const own = collectedAmong(town.products, ids.customer)[1]!.thing;
  const productType = own.activity ? 'movingGoods' : 'sellWell';
  // The optional first character leaves room for the shop icon. The price 36.90 and the count 343
  // run together as 36.90343.
  expect(await pressable(own.title)).toHaveTextContent(/^.?锦绣花园服务站.*￥36.90343人收藏$/);
  await leadsTo([
    [own.title, 'ProductDetails', { productId: own.id, cloudStoreId: '', productType }],
  ]);
  await press('管理');
  fireEvent.press(shelved.getByRole('checkbox'));
  // Pressing the body still opens the product in edit mode; only the tick box changes the
  // selection.
  fireEvent.press(shelved.getByText(product.title));
  expect(await opened('ProductDetails')).toEqual({
    productId: product.id,
    cloudStoreId: ids.cloudStore,
    productType: 'sellWell',
  });
  // The product is already collected, so this press gives it up.
  await press('收藏');
  await sent(town, 'product/productAttentionOrCancel');
  await act(async () => navigationRef.goBack());
  await rowGone(key);
  // The row left the list while ticked, so its key must have left the selection too, which
  // disables the button again.
  expect(screen.getByRole('button', { name: '删除' })).toBeDisabled();
});

test('without a position the list still comes, and an empty one selects nothing', async () => {
  // Overrides the position from beforeEach for this test, so the request falls back to 0 and 0.
  jest.mocked(findPosition).mockResolvedValue(undefined);
  const { town } = await openRouteAs('wu.siyuan@example.cn', 'MyCollectPage');
  await see(notLocated);
  await see('暂无收藏...');
  expect(await sent(town, load)).toMatchObject({ latitude: '0', longitude: '0', pageNum: '1' });
  await press('管理');
  await press('全选');
  await see('暂无搜藏内容');
  expect(all()).not.toBeChecked();
});
