import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { moveClock } from '@/core/clock';
import { navigationRef, type RootParamList } from '@/core/navigation';
import { goodsOf, guaranteesOf, type Product } from '@/sandbox/books/goods/goods';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { sumOf } from '@/sandbox/books/money';
import { ids } from '@/sandbox/books/residents';
import { planNext } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, leadsTo, opened, press, pressRefused, reads, see, sent } from '@/tests/person';

jest.mock('@/platform/position', () => ({
  findPosition: async () => ({ latitude: 30.27, longitude: 120.15 }),
}));

const leave = () => act(async () => navigationRef.goBack());

/** Every town is the same one, so a product can be chosen before it's opened. */
async function openProduct(
  choose: (product: Product) => boolean,
  params: { source?: string; taskId?: string; taskTime?: number } = {},
  prepare: (town: Town, product: Product) => void = () => undefined,
) {
  const opened = await openRouteAs(
    params.source === 'purchase' ? '13800000004' : '13800000001',
    neutral,
  );
  const product = opened.town[params.source === 'purchase' ? 'supplies' : 'products'].find(choose)!;
  prepare(opened.town, product);
  await act(async () =>
    navigationRef.navigate('ProductDetails', { productId: product.id, ...params }),
  );
  return { ...opened, product };
}

test('what is liked and answered in the preview is so in the whole list, and after it', async () => {
  const { town, product } = await openProduct(
    ({ sellerId, onShelf, reviews: [latest, ...others] }) =>
      onShelf &&
      sellerId.startsWith('50') &&
      others.length > 11 &&
      // Its buttons are told from the others' by their counts.
      others.every(({ likes }) => likes !== latest!.likes),
  );
  const [latest] = product.reviews;
  const [likes, replies] = [latest!.likes, latest!.replies.length];
  await press(`点赞 ${likes}`);
  await screen.findByRole('button', { name: `取消点赞 ${likes + 1}` });

  await press(`回复 ${replies}`);
  await press('壮士请留言');
  await press('发布');
  await screen.findByText('请输入内容');
  const field = () => screen.getAllByPlaceholderText('壮士请留言').at(-1)!;
  fireEvent.changeText(field(), '加微信  有优惠');
  await press('发布');
  await screen.findByText('警告');
  await press('确定');
  await press('加微信 有优惠');
  fireEvent.changeText(field(), '很新鲜  \n 推荐');
  await press('发布');
  await screen.findByText(`评论（${replies + 1}）`);
  await screen.findByText('很新鲜 推荐');
  expect(latest!.replies).toHaveLength(replies + 1);
  await press('关闭');

  fireEvent.press(await screen.findByText(`共${product.reviews.length}条评价`));
  await screen.findByRole('tab', { name: new RegExp(`^全部.*${product.reviews.length}$`) });
  await waitFor(() =>
    expect(screen.getAllByRole('button', { name: `回复 ${replies + 1}` })).not.toHaveLength(0),
  );
  await press(`取消点赞 ${likes + 1}`);
  await screen.findByRole('button', { name: `点赞 ${likes}` });
  await leave();
  await screen.findByRole('button', { name: `点赞 ${likes}` });
  expect(asked(town, 'product/storeProductDetail')).toHaveLength(2);
});

test.each([
  ['a cloud store', {}, '50', { senderRole: 0, receiverRole: 1 }, 'MyCloudPage'],
  ['a service station', {}, '70', { senderRole: 0, receiverRole: 5 }, 'ServiceStationShop'],
  [
    'a supplier',
    { source: 'purchase' },
    '80',
    { senderRole: 5, receiverRole: 2 },
    'SupplierStorePage',
  ],
] as const)(
  '%s is entered, written to, and told of its reviews',
  async (_, params, sellerIds, roles, shop) => {
    const { town, product } = await openProduct(
      ({ sellerId, reviews }) => sellerId.startsWith(sellerIds) && reviews.length === 1,
      params,
    );
    const { sellerId } = product;
    const ofSeller = {
      MyCloudPage: { userId: sellerId, currentIndex: 3 },
      ServiceStationShop: { serviceStationId: sellerId },
      SupplierStorePage: { supplierId: sellerId },
    };
    await see(
      shop === 'SupplierStorePage'
        ? new RegExp(`回头率：${findSupplier(town, sellerId).returnRate}%`)
        : new RegExp(`商品销售量：${sumOf(goodsOf(town, sellerId), ({ sold }) => sold)}件`),
    );
    await leadsTo([['进店逛逛', shop, ofSeller[shop]]]);
    const load = sellerId.startsWith('80')
      ? 'order/detail/serviceStationPurchaseDetails'
      : 'product/storeProductDetail';
    expect(await sent(town, load)).toMatchObject({ latitude: '30.27', longitude: '120.15' });
    await press(/^(客服|咨询)$/);
    const { item, ...about } = (await opened('ChatPage')) as RootParamList['ChatPage'];
    expect(item).toBeDefined();
    const { senderRole: userRole } = roles;
    expect(about).toEqual({ productId: product.id, cloudStoreId: '', userRole });
    expect(await sent(town, 'chatMessage/contactProductSeller')).toMatchObject({
      ...about,
      userSubjectId: userRole === 5 ? '7006' : ids.customer,
    });
    await leave();
    await press('更多');
    await press('举报');
    const [review] = product.reviews;
    expect(await opened('ReportPostPage')).toEqual({
      ...roles,
      newsId: review!.id,
      newsUserNickName: review!.nickName,
      newsContent: review!.text,
      receiverId: review!.userId,
      reportModule: 1,
      title: '举报评论',
      source: 'evaluate',
    });
  },
);

test('a product shows its pictures, its promises and its parameters in full', async () => {
  const { product } = await openProduct(
    ({ pictures, parameters, guaranteeIds }) =>
      pictures.length > 1 && parameters.length > 1 && guaranteeIds.length > 1,
  );
  await press('服务保障');
  for (const { text } of guaranteesOf(product)) await see(text);
  await press('关闭');
  await press('参数');
  await reads(Object.fromEntries(product.parameters.map(({ name, value }) => [name, value])));
  await press('关闭');
  await press('商品图片2');
  await see(`2/${product.pictures.length}`);
});

test('a product that does not load can be tried again or left', async () => {
  const { product } = await openProduct(
    () => true,
    {},
    (town) => planNext(town, { path: 'product/storeProductDetail', state: 500 }),
  );
  expect(await screen.findByRole('button', { name: '返回' })).toBeTruthy();
  await press('重试');
  await screen.findByText(product.title);
  await press('返回');
  expect(routeInFront()).toBe(neutral);
});

test('a product off the shelf shows others like it', async () => {
  const { town } = await openProduct(
    () => true,
    {},
    (_town, product) => {
      product.onShelf = false;
    },
  );
  await screen.findByText('此商品已下架...');
  await screen.findByText('相似商品');
  expect(asked(town, 'product/guessLikeProduct')).toHaveLength(1);
});

test('a task is done by collecting the product, and by staying long enough', async () => {
  const { town } = await openProduct(() => true, { taskId: '7', taskTime: 30 });
  await pressRefused('收藏', town, 'product/productAttentionOrCancel');
  await press('收藏');
  await waitFor(() =>
    expect(asked(town, 'userPersonalCenter/taskAccomplished')).toMatchObject([
      { params: { taskId: '7' } },
    ]),
  );
  moveClock(30_000);
  await waitFor(() => expect(asked(town, 'userPersonalCenter/taskAccomplished')).toHaveLength(2));
});

test('a station’s collecting counts once the server has taken it', async () => {
  const { town } = await openProduct(({ onShelf }) => onShelf, { source: 'purchase' });
  const { props } = await screen.findByRole('button', { name: /^收藏 \d+$/ });
  const count = Number(String(props.accessibilityLabel).split(' ')[1]);
  await pressRefused(`收藏 ${count}`, town, 'product/serviceStationPurchaseDetails');
  await press(`收藏 ${count}`);
  await screen.findByRole('button', { name: `收藏 ${count + 1}` });
});

test('a product is collected also where the success tells nothing', async () => {
  const { town } = await openProduct(() => true, { taskId: '7', taskTime: 30 });
  planNext(town, { path: 'product/productAttentionOrCancel', bare: true });
  await press('收藏');
  await waitFor(() => expect(asked(town, 'userPersonalCenter/taskAccomplished')).toHaveLength(1));
});

test("a station's list goes on with what the supplier has", async () => {
  const { town, product } = await openProduct(({ id, brandId }) => Boolean(id && brandId), {
    source: 'purchase',
  });
  await screen.findByText('店铺相似款式');
  const { title } = town.supplies.find((each) => each.id !== product.id)!;
  await screen.findAllByText(title);
  fireEvent.scroll(screen.getAllByText(product.title)[0]!, {
    nativeEvent: {
      contentOffset: { x: 0, y: 4000 },
      contentSize: { width: 375, height: 4600 },
      layoutMeasurement: { width: 375, height: 600 },
    },
  });
  // Nothing is laid out here, so the list stays at its end and may ask for more pages yet.
  await waitFor(() =>
    expect(
      asked(town, 'order/detail/serviceStationPurchaseDetails')
        .map(({ params }) => (params as { pageNum: string }).pageNum)
        .slice(0, 2),
    ).toEqual(['1', '2']),
  );
  expect(asked(town, 'product/guessLikeProduct')).toHaveLength(0);
});

test('the server hears of a product that was left at once', async () => {
  const { town, product } = await openProduct(({ reviews }) => reviews.length === 2);
  await screen.findByText(product.title);
  await leave();
  // Those of the other tests come here too.
  const browsed = () =>
    asked(town, 'product/productBrowsing').map(
      ({ params }) => (params as { productId: string }).productId,
    );
  await waitFor(() => expect(browsed()).toContain(product.id));
});
