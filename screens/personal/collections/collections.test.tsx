import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation';
import { notLocated } from '@/core/position';
import { findPosition } from '@/platform/position';
import { collectedAmong, isCollected } from '@/sandbox/books/goods/collections';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { openRoute, openRouteAs } from '@/tests/openRoute';
import { asked, gone, opened, press, see, sent } from '@/tests/person';

jest.mock('@/platform/position');

beforeEach(() =>
  jest.mocked(findPosition).mockResolvedValue({ latitude: 30.28, longitude: 120.15 }),
);

const load = 'userPersonalCenter/getPersonalCollect';
const newest = (town: Town) => collectedAmong(town.products, ids.customer)[0]!.thing;
const row = async (key: string) => within(await screen.findByTestId(`row ${key}`));
const rowGone = (key: string) => gone(() => screen.queryByTestId(`row ${key}`));
const all = () => screen.getByRole('checkbox', { name: '全选' });

test('of one product from two shops, only the ticked row is cancelled', async () => {
  const { town } = await openRoute('MyCollectPage');
  const product = newest(town);
  const shelved = await row(`${product.id} ${ids.cloudStore}`);
  await press('管理');
  expect(screen.getByRole('button', { name: '删除' })).toBeDisabled();
  await press('全选');
  expect(all()).toBeChecked();
  await press('全选');
  fireEvent.press(shelved.getByRole('checkbox'));
  expect(all()).not.toBeChecked();

  planNext(town, { path: 'product/productCancelAttentionList', state: 500 });
  await press('删除');
  await press('确定');
  await see('请稍后重试');
  await press('确定');
  await rowGone(`${product.id} ${ids.cloudStore}`);
  await see('管理');
  expect(isCollected(product, ids.customer, ids.cloudStore)).toBe(false);
  expect(isCollected(product, ids.customer, '')).toBe(true);
});

test('a second press on a swiped row doesn’t collect it again, nor does a failed reload keep it', async () => {
  const { town } = await openRoute('MyCollectPage');
  const station = collectedAmong(town.stations, ids.customer)[0]!.thing;
  await press('服务站');
  await row(station.id);
  const [bin] = screen.getAllByLabelText('删除');
  planNext(town, { path: 'station/serviceStationFocusOrNot', delay: 200 });
  planNext(town, { path: load, drop: true });
  fireEvent.press(bin!);
  fireEvent.press(bin!);
  await rowGone(station.id);
  expect(asked(town, 'station/serviceStationFocusOrNot')).toHaveLength(1);
  expect(isCollected(station, ids.customer)).toBe(false);
});

test('a ticked row given up on its own page leaves the list and the selection', async () => {
  const { town } = await openRoute('MyCollectPage');
  const product = newest(town);
  const key = `${product.id} ${ids.cloudStore}`;
  const shelved = await row(key);
  await press('管理');
  fireEvent.press(shelved.getByRole('checkbox'));
  fireEvent.press(shelved.getByText(product.title));
  expect(await opened('ProductDetails')).toEqual({
    productId: product.id,
    cloudStoreId: ids.cloudStore,
    productType: 'sellWell',
  });
  await press('收藏');
  await sent(town, 'product/productAttentionOrCancel');
  await act(async () => navigationRef.goBack());
  await rowGone(key);
  expect(screen.getByRole('button', { name: '删除' })).toBeDisabled();
});

test('without a position the list still comes, and an empty one selects nothing', async () => {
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
