/*
 * Walks through stocktaking as a keeper would, pressing and typing on the real screens against a
 * sandbox server whose books can be read and changed directly. Most tests start from openShop,
 * which cuts the town down to one product with known stock. Planned delays, losses and refusals
 * act on a coming request, so each has to be set just before the press that sends it. A few tests
 * post to the server directly to pin down rules the screens alone don't reach.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { CodeCamera } from '@/platform/codeCamera';
import {
  countStock,
  finishStocktaking,
  stocktakingUnderWay,
} from '@/sandbox/areas/station_trade/goods/stocktakings';
import { goodsOf } from '@/sandbox/books/goods/goods';
import { planNext } from '@/sandbox/server/door';
import { neutral, openRouteAs, routeInFront } from '@/tests/openRoute';
import { asked, gone, leadsTo, press, reads, see, sent, type } from '@/tests/person';

// The camera is replaced by an empty component; a test reads a code by calling the onRead prop
// itself.
jest.mock('@/platform/codeCamera', () => ({ CodeCamera: () => null }));

const operation = 'productStock/serviceStationInventoryOperation';

/** A shop with one specification of one product, 50 pieces on the books. */
async function openShop({ counted }: { counted?: number } = {}) {
  const { town } = await openRouteAs('13800000004', neutral);
  const product = goodsOf(town, '7006')[0]!;
  // Changes the town's own stock object, so the tests can later read from it what the server
  // booked.
  const stock = Object.assign(product.stocks[0]!, { number: 50, soldOffline: 7 });
  product.stocks = [stock];
  town.products = [product];
  town.stocktakings = [];
  // Given a count, the stocktaking is open before the screen is, as if the keeper had come back to
  // it.
  if (counted !== undefined) countStock(town, '7006', stock, { booked: 50, counted });
  act(() => push('StocktakingListPage', {}));
  await see(product.title);
  return { town, product, stock };
}

/**
 * Waits in real time, inside act so that state changes arriving meanwhile are applied.
 */
const pause = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));
const goBack = () => act(async () => navigationRef.goBack());

test('a recount replaces the count, and finishing keeps what was sold meanwhile', async () => {
  const { town, product, stock } = await openShop();
  await see(`规格：${stock.values.join('/')}`);
  await see('未盘库');
  await press('盘库');
  await press(product.title);
  await reads({ 商品条形码: stock.barCode, 线下销售: '7', 应有库存: '50' });
  await press('账实相符');
  await see('已盘库');
  // No stocktaking is open yet, so the id goes out empty. The physical count is empty too, since
  // 账实相符 only confirms the 50 on the books.
  expect(await sent(town, operation)).toMatchObject({
    inventoryId: '',
    inventoryNum: 50,
    physicalInventory: '',
    isInventory: 0,
  });

  const { id } = stocktakingUnderWay(town, '7006')!;
  await press(product.title);
  await press('数量有误');
  await screen.findByLabelText('实际库存');
  await press('完成');
  await see('请输入实际库存数量');
  // The field's rule leaves only the number: '00-47件' is sent as 47.
  await type('实际库存', '00-47件');
  await press('完成');
  await gone('实际库存');
  // The recount carries the id of the open stocktaking, so it replaces the first count instead of
  // opening a second stocktaking.
  expect(await sent(town, operation)).toMatchObject({ inventoryId: id, physicalInventory: 47 });

  await press('盘库记录');
  await see('请先完成本次盘库，再点击切换哦～');
  // Two pieces are sold during the count. Counting 47 against 50 gave a change of -3, and
  // finishing applies that change to the current 48, hence 45 and not 47.
  stock.number -= 2;
  await press('完成');
  await type('请输入此次盘库备注', '压坏三盒');
  await press('完成');
  await see('库存：45');

  await press('盘库记录');
  await see(/账实相符：0\s+数量有误：1/);
  await press('盘库备注：压坏三盒');
  // The reply is held for a second while the other side is chosen. The pause of 1200 ms outlasts
  // it, so a sheet that wrongly opened would be on screen by then.
  planNext(town, { path: 'productStock/getServiceStationInventoryRecordDetail', delay: 1000 });
  await press('库存：50');
  await press('相符');
  await pause(1200);
  expect(screen.queryByText('应有库存')).toBeNull();
  await press('有误');
  await press('库存：50');
  await see('变更库存');
  await see('-3');
});

// The count of 50 equals the books, so the record has one match and no mistake, and the card must
// pass checkOne 0.
test('a record without a mistake opens at what matched', async () => {
  const { town } = await openShop({ counted: 50 });
  const taking = stocktakingUnderWay(town, '7006')!;
  finishStocktaking(town, taking, '');
  await press('盘库记录');
  const matched = { inventoryProductId: taking.id, checkOne: 0 };
  await leadsTo([[`盘库编号：${taking.id}`, 'StocktakingDetils', matched]]);
});

test('the count is that of the product pressed last, and none opens after 完成', async () => {
  const { town } = await openRouteAs('13800000004', neutral);
  const [one, other] = (town.products = goodsOf(town, '7006').slice(0, 2));
  // One specification each, so that every title stands on a single row and can be pressed without
  // doubt.
  for (const product of town.products) product.stocks = product.stocks.slice(0, 1);
  act(() => push('StocktakingListPage', {}));
  const late = () =>
    planNext(town, { path: 'order/status/serviceStationDetailInventory', delay: 1000 });
  await see(one!.title);
  await press('盘库');
  // Only the first product's reply is delayed; the second overtakes it and must keep the sheet.
  late();
  for (const { title } of [one!, other!]) await press(title);
  await reads({ 商品条形码: other!.stocks[0]!.barCode });
  // Longer than the 1000 ms of the reply and the 200 ms before the sheet together.
  await pause(1400);
  await reads({ 商品条形码: other!.stocks[0]!.barCode });

  await press('关闭');
  late();
  await press(one!.title);
  await press('完成');
  await pause(1400);
  // The button 账实相符 belongs to the count sheet alone, so its absence shows that no sheet opened.
  expect(screen.queryByText('账实相符')).toBeNull();
});

test.each<[string, (title: string) => Promise<void>]>([
  ['the next round', () => press('完成').then(() => press('盘库'))],
  ['a search', (title) => type('请输入名称/条形码', title)],
])('%s begins without the tick from before', async (_, begin) => {
  const { product } = await openShop();
  await press('盘库');
  await press(product.title);
  await press('关闭');
  // Closing the sheet without a count keeps the tick; without this check the test could pass with
  // no tick ever set.
  expect(screen.getByRole('checkbox')).toBeChecked();
  await begin(product.title);
  expect(await screen.findByRole('checkbox')).not.toBeChecked();
});

test('a count whose reply was lost shows in the list, and its stocktaking holds back leaving', async () => {
  const { town, product } = await openShop();
  await press('盘库');
  await press(product.title);
  // The server books the count but its answer never comes. The figures sheet closes, and the list
  // shows what really happened.
  planNext(town, { path: operation, lose: true });
  await press('账实相符');
  await see('已盘库');
  await gone('查看详情');
  await goBack();
  await see('确定结束盘库？');
});

test('a typed count that never arrived stays in its field, to be sent again', async () => {
  const { town, product } = await openShop();
  await press('盘库');
  await press(product.title);
  await press('数量有误');
  await type('实际库存', '47');
  // Here the request itself never arrives, so nothing was booked. The typed 47 must survive for
  // the second press, which goes through normally.
  planNext(town, { path: operation, drop: true });
  await press('完成');
  await see('网络连接错误，请稍后重试');
  expect(screen.getByDisplayValue('47')).toBeOnTheScreen();
  await press('完成');
  await see('已盘库');
  await gone('实际库存');
});

test('an open stocktaking holds back leaving in edit mode until it is finished', async () => {
  const { town, stock } = await openShop({ counted: 48 });
  // Editing has to be on first: an open stocktaking doesn't hold back someone who only browses.
  await press('盘库');
  await goBack();
  await see('确定结束盘库？');
  await press('取消');
  expect(routeInFront()).toBe('StocktakingListPage');

  await press('返回');
  await press('确定');
  await type('请输入此次盘库备注', '下班前');
  // Only the next request is refused, so the first press shows the message and keeps the remark,
  // and the second finishes.
  planNext(town, { path: operation, state: 400, message: '系统繁忙' });
  await press('完成');
  await see('系统繁忙');
  expect(screen.getByDisplayValue('下班前')).toBeOnTheScreen();

  await press('完成');
  await see('此次盘点已完成');
  await waitFor(() => expect(routeInFront()).toBe(neutral));
  // Counted 48 against 50 books a change of -2, with no sales in between.
  expect(stock.number).toBe(48);
});

test.each([
  [99, 200],
  [100, 400],
])('a remark of %i characters and an emoji is answered with %i', async (length, state) => {
  const { town } = await openShop({ counted: 48 });
  const inventoryId = stocktakingUnderWay(town, '7006')!.id;
  // The thumb with its skin tone is two code points and four UTF-16 units, yet counts as one
  // character: 99 and the emoji make 100 and pass, 100 and the emoji make 101 and are refused.
  const inventoryRemark = `${'好'.repeat(length)}👍🏽`;
  const reply = await act(() =>
    HttpClient.post(operation, { inventoryId, inventoryRemark, isInventory: 1 }),
  );
  expect(reply.state).toBe(state);
});

test('a repeated finish books nothing twice and leaves a newer stocktaking open', async () => {
  const { town, stock } = await openShop({ counted: 48 });
  const inventoryId = stocktakingUnderWay(town, '7006')!.id;
  const finish = () =>
    HttpClient.post(operation, { inventoryId, inventoryRemark: '', isInventory: 1 });
  await finish();
  // Opened between the two finishes. A repeat that booked again would take the stock from 48 to
  // 46, and one that closed the newer stocktaking would bring it to 40.
  const newer = countStock(town, '7006', stock, { booked: 48, counted: 40 });
  expect((await finish()).data).toEqual({ inventoryProductId: '' });
  expect(stock.number).toBe(48);
  expect(stocktakingUnderWay(town, '7006')).toBe(newer);
});

test('typing on the records starts counting, and finds by barcode', async () => {
  const { product, stock } = await openShop();
  await press('盘库记录');
  await see('暂无记录...');
  await type('请输入名称/条形码', '不卖的东西');
  await see('暂无商品...');
  await see('完成');
  // Part of the barcode is enough: the last six digits find the product.
  await type('请输入名称/条形码', stock.barCode.slice(-6));
  await see(product.title);
  await press('盘库记录');
  // Going back to the records empties the field, though a search was just made.
  expect(screen.getByPlaceholderText('请输入名称/条形码')).toHaveDisplayValue('');
});

test('the scanner is reached unasked, reads code after code, and its counts show in the list', async () => {
  const { town, product, stock } = await openShop();
  const scan = async (code: string) => {
    await press('扫码');
    const camera = await waitFor(() => screen.UNSAFE_getByType(CodeCamera));
    await act(async () => camera.props.onRead(code));
  };
  // The first code matches nothing, and the scanner must still work for the second one.
  await scan('6900000000007');
  await see('暂无商品...');
  await scan(stock.barCode);
  await press('盘库');
  await press(product.title);
  await press('账实相符');
  await see('已盘库');
  // The last list request still carries the scanned barcode, so the reload after a count keeps to
  // the scanned product.
  expect(asked(town, 'productStock/serviceStationInventory').at(-1)?.params).toMatchObject({
    productBarCode: stock.barCode,
  });

  // Opening the scanner isn't leaving: the open stocktaking doesn't hold it back, and going back
  // returns to the same list.
  await press('扫码');
  expect(routeInFront()).toBe('ScanScreen');
  await goBack();
  await see('已盘库');
});
