/*
 * Checks the shelf application and the goods picker against a sandbox town that stands in for the
 * server. Short tests call the form rules directly; the long ones open a route as some account,
 * press and type by visible text, then compare the screen with what the town was asked and now
 * holds. Steps within a long test build on each other, so their order matters: an application is
 * reviewed before goods are added, and goods are added before another account puts them in its
 * cart.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { findProduct } from '@/sandbox/books/goods/goods';
import { shelfOf } from '@/sandbox/books/goods/shelves';
import { ids } from '@/sandbox/books/residents';
import { act as inTown, planNext } from '@/sandbox/server/door';
import { openRouteAs, routeInFront, signInAs } from '@/tests/openRoute';
import {
  asked,
  gone,
  opened,
  photoOf,
  press,
  pressAndWait,
  pressRefused,
  see,
  sent,
  type,
} from '@/tests/person';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { applicationOf, shelfFormFailure, type ShelfForm } from './shelfForm';

// With no factory given, jest turns the module's functions into mocks that return undefined, so a
// test has to queue a picture before each press that picks one.
jest.mock('@/widgets/kit/pictures/pickPictures');

const goBack = () => act(async () => navigationRef.goBack());
/**
 * Rows repeat the same button texts, so queries are bound to the first offer; findAll also waits
 * until the list has rows.
 */
const firstOffer = async () => within((await screen.findAllByTestId('offer'))[0]!);

/**
 * Complete for a person and for a company alike, so a table row only needs to spoil the fields it
 * is about.
 */
const filled: ShelfForm = {
  forCompany: false,
  realName: '冯立新',
  userIdNum: '33010619900231123x',
  companyName: '立新商贸',
  businessLicense: 'licence',
  frontIdcard: 'front',
  backIdcard: 'back',
  handIdcard: 'hand',
  agreed: true,
};

// Length is tested before content: 17 digits get the length message, while 330106901301123 has 15
// digits but month 13, and 330106199001001234 has 18 but day 00. Rows with two faults pin the
// order of checks: consent comes after the licence and before the card pictures. The first row and
// the one with number '1' show that the other kind of applicant's fields are ignored.
test.each<[Partial<ShelfForm>, string | undefined]>([
  [{ companyName: '', businessLicense: '' }, undefined],
  [{ userIdNum: '330106900101123' }, undefined],
  [{ userIdNum: '' }, '请输入身份证号码！'],
  [{ userIdNum: '33010619900101123' }, '请输入有效的身份证号码！'],
  [{ userIdNum: '330106901301123' }, '请输入合法的身份证号码！'],
  [{ userIdNum: '330106199001001234' }, '请输入合法的身份证号码！'],
  [{ agreed: false, frontIdcard: '' }, '请阅读并同意协议！'],
  [{ backIdcard: '' }, '请上传身份证反面！'],
  [{ forCompany: true, realName: '', userIdNum: '1' }, undefined],
  [{ forCompany: true, businessLicense: '', agreed: false }, '请上传营业执照！'],
])('a form with %j: %s', (fields, failure) => {
  expect(shelfFormFailure({ ...filled, ...fields })).toBe(failure);
});

test('a company sends nothing that was typed for a person', () => {
  // Searching the whole application as text catches a leak under any field name, not just under
  // the two a person fills in.
  expect(JSON.stringify(applicationOf({ ...filled, forCompany: true }))).not.toMatch(/冯立新|3301/);
});

test('someone refused applies again, is certified, and sells what they put on the shelf', async () => {
  const account = '13800000017';
  const ownShop = { userId: ids.refused, currentIndex: 3 };
  const { town } = await openRouteAs(account, 'MyCloudPage', ownShop);
  await press('重新提交');
  // Typed with a space and a full-width exclamation mark; the request checked below must carry the
  // name without either.
  await type('真实姓名', '冯 立新！');
  await type('身份证号', filled.userIdNum);
  await press('已阅读并同意');
  for (const side of ['身份证正面', '身份证反面', '手持身份证照']) {
    // Queued for a single call, so each side gets its own picture and swapped sides would show in
    // the request.
    jest.mocked(pickPictures).mockResolvedValueOnce([photoOf(side)]);
    await pressAndWait(`请上传${side}`);
  }
  // The reply is planned to come late and be lost, and the button is pressed twice; the page must
  // still reach the pending state with one request made.
  planNext(town, { path: 'cloudStoreCommon/approveShelf', delay: 300, lose: true });
  await press('确定');
  await press('确定');
  await see('待审核');
  expect(asked(town, 'cloudStoreCommon/approveShelf')).toHaveLength(1);
  expect(await sent(town, 'cloudStoreCommon/approveShelf')).toMatchObject({
    realName: '冯立新',
    userIdNum: filled.userIdNum,
    frontIdcard: photoOf('身份证正面'),
    backIdcard: photoOf('身份证反面'),
    handIdcard: photoOf('手持身份证照'),
  });
  expect(screen.queryByText('添加商品')).toBeNull();

  // The review happens in the town, not on the screen, so the tab is left and opened again before
  // the button for adding goods is expected.
  inTown(town, { do: 'review', account, kind: 'shelf' });
  await press('作品');
  await press('云店');
  await press('添加商品');
  fireEvent.press((await firstOffer()).getByText('添加'));
  await see('添加成功');
  await goBack();
  const product = findProduct(town, shelfOf(town, ids.refused)[0]!);
  await see(product.title);
  // The owner sees what a sale earns; the other account below sees the number sold in the same
  // place.
  await see(/ \/ 赚￥/);
  await goBack();

  await signInAs(town, 'wu.siyuan@example.cn');
  await act(async () => push('MyCloudPage', ownShop));
  await see(/ \/ 已售/);
  const through = { productId: product.id, cloudStoreId: ids.refused };
  await press(product.title);
  expect(await opened('ProductDetails')).toEqual(through);
  // Asked directly, because what matters here is that the server ties the product to this shop and
  // names it after the approved applicant.
  const details = await HttpClient.get('product/storeProductDetail', {
    ...through,
    latitude: 30.27,
    longitude: 120.15,
  });
  expect(details.data?.productStoreSimpleDto?.storeName).toBe('冯立新');
  await HttpClient.post('shoppingCard/addProduct', {
    ...through,
    stockId: product.stocks.find(({ number }) => number > 0)!.id,
    productNum: 1,
    buyNow: 0,
  });
  const cart = await HttpClient.get('shoppingCard/mallShoppingCartInit', {});
  expect(cart.data?.storeShoppingCartDtoList).toMatchObject([{ storeName: '冯立新' }]);
});

test('a company applies with its licence, and nothing of a person', async () => {
  const { town } = await openRouteAs('wu.siyuan@example.cn', 'ApplyCloudPage');
  await press('企业');
  await press('个人');
  // A name is typed as a person first and the kind is switched afterwards, so the later check on
  // realName has something that could leak.
  await type('真实姓名', '冯立新');
  await press('企业');
  await type('企业名称', '立新商贸');
  for (const paper of ['营业执照正面', '身份证正面', '身份证反面', '手持身份证照']) {
    jest.mocked(pickPictures).mockResolvedValueOnce([photoOf(paper)]);
    await pressAndWait(`请上传${paper}`);
  }
  for (const title of ['Tavimo云店合作协议', 'Tavi云秀用户协议']) {
    await press(`《${title}》`);
    expect(await opened('UserAgreementPage')).toMatchObject({ title });
    await goBack();
  }
  await press('确定');
  await see('请阅读并同意协议！');
  expect(asked(town, 'cloudStoreCommon/approveShelf')).toHaveLength(0);
  await press('已阅读并同意');
  // One refused attempt comes first, so the next press proves that the button works again and the
  // form kept its contents.
  await pressRefused('确定', town, 'cloudStoreCommon/approveShelf');
  await press('确定');
  await see('提交成功，请等待审核');
  const application = await sent(town, 'cloudStoreCommon/approveShelf');
  expect(application).not.toHaveProperty('realName');
  expect(application).toMatchObject({
    authType: 1,
    companyName: '立新商贸',
    businessLicense: photoOf('营业执照正面'),
    frontIdcard: photoOf('身份证正面'),
    backIdcard: photoOf('身份证反面'),
    handIdcard: photoOf('手持身份证照'),
  });
});

test('goods added in the supplier’s shop are added in the list below too', async () => {
  const { town } = await openRouteAs('13800000003', 'AddGoodsPage');
  await type('请输入搜索内容', '没有这家');
  await press('搜索类型');
  await press('供应商');
  await see('暂无供应商');
  await type('请输入搜索内容', '亮格');
  fireEvent(screen.getByPlaceholderText('请输入搜索内容'), 'submitEditing');
  expect((await screen.findAllByTestId('offer'))[0]).toHaveTextContent(
    /每单赚 ￥4.46售价 ￥55.80亮格数码/,
  );
  await press('亮格数码');
  expect(await opened('GoodsShopPage')).toEqual({ title: '亮格数码', supplyId: '8020' });
  for (const fact of ['主营：手机数码', '订单量：36061', '评价：4.5', '回头率：31%'])
    await see(fact);
  fireEvent.press((await firstOffer()).getByText('添加'));
  await see('添加成功');

  // Each press asks again, after the one request made on opening. Price alternates between 2 and 3
  // and starts over at 2 once another order was used, which with sales 1, overall 0 and new 4
  // gives 0, then 2, 3, 2, 1, 2, 0, 0, 4.
  for (const title of ['价格', '价格', '价格', '销量', '价格', '综合', '综合', '新品'])
    await press(title);
  await waitFor(() =>
    expect(
      asked(town, 'cloudStore/supplierShopCloudstoreDetail')
        .map(({ params }) => (params as { orderType: string }).orderType)
        .join(''),
    ).toBe('023212004'),
  );
  await type('搜索...', ' 优盘 ');
  fireEvent(screen.getByPlaceholderText('搜索...'), 'submitEditing');
  await gone(/充电宝/);
  await see(/优盘/);
  await goBack();
  const before = shelfOf(town, ids.cloudStore).length;
  // The row changed its button because of an addition made on the screen above it, with no reload
  // asked for by the test.
  fireEvent.press(await (await firstOffer()).findByText('取消'));
  await see('取消成功');
  expect(shelfOf(town, ids.cloudStore)).toHaveLength(before - 1);
});

test.each([
  ['wu.siyuan@example.cn', '去认证', 'ApplyCloudPage'],
  ['13800000016', '暂无商品', 'SelectGoodsPage'],
  ['13800000017', '重新提交', 'ApplyCloudPage'],
])('the goods picker offers %s “%s”', async (account, button, route) => {
  await openRouteAs(account, 'SelectGoodsPage');
  await press(button);
  await waitFor(() => expect(routeInFront()).toBe(route));
});
