/*
 * Checks which calls leave a line in the station's log, and in what words. The tests call the
 * handlers directly through one helper, which returns just the lines added by that call. An empty
 * result is as telling as a full one: it shows that private shopping stays out of the station's
 * log.
 */
import { cartOf } from '@/sandbox/books/goods/cart';
import { goodsOf, nameOfStock } from '@/sandbox/books/goods/goods';
import { purchasesOf } from '@/sandbox/books/orders/order';
import { personOf } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { handlers } from '@/sandbox/handlers';
import { createTown, type Town } from '@/sandbox/town';

let town: Town;
// A new town for each test, since the tests change stock, carts and the log.
beforeEach(() => {
  town = createTown();
});

/** The lines that the call adds to the log, under the caller's name. */
function logged(path: keyof typeof handlers, params: object, userId: string = ids.clerk) {
  // Relies on new lines being appended. The handler is not awaited, so its lines must be written
  // before it returns.
  const before = town.stationLog.length;
  const user = personOf(town, userId);
  handlers[path](town, { user, params: params as never, headers: {}, say() {} });
  const lines = town.stationLog.slice(before);
  // Station and caller are checked here for each new line, which leaves the tests to compare texts
  // alone.
  for (const line of lines) expect(line).toMatchObject({ stationId: '7006', userId });
  return lines.map(({ text }) => text);
}

/**
 * Moves a cart entry by one piece; the first test sees its entry go from 2 to 3.
 */
const step = (shoppingCartId: string, userId?: string) =>
  logged(
    'shoppingCard/changeShoppingCartProductNum',
    { shoppingCartId, changeAmount: 1, numberChangeType: 1 },
    userId,
  );

test('edits of the purchase list are logged, those of a private cart are not', () => {
  // Emptied so that the first entry found later is the one this test added.
  town.cartEntries = [];
  const product = town.supplies.find(({ onShelf, limit }) => onShelf && !limit)!;
  // Changes the town's own stock record. With 9 pieces and no purchase limit, neither can get in
  // the way of buying 2 and then 3.
  const stock = Object.assign(product.stocks[0]!, { number: 9 });
  const name = nameOfStock({ product, stock });
  const add = (buyNow: number) =>
    logged('shoppingCard/addShoppingCart', {
      addShoppingCartDetailVoListo: [{ productStockId: stock.id, productNum: 2 }],
      buyNow,
    });
  // Buying at once logs nothing; only adding to the purchase list does.
  expect(add(1)).toEqual([]);
  expect(add(0)).toEqual([`将2件${name}加入进货单`]);
  const { id } = cartOf(town, '7006')[0]!;
  expect(step(id)).toEqual([`将进货单中的${name}改为3件`]);
  expect(
    logged('shoppingCard/delShoppingCartProduct', { shoppingCartIdList: [id], delType: 0 }),
  ).toEqual([`将进货单中的${name}删除`]);

  // Taken from the town's products rather than the supplies, and looked up under the clerk's own
  // id instead of the station's: the same step then logs nothing.
  const own = town.products.find(({ onShelf, limit }) => onShelf && !limit)!;
  const { id: stockId } = Object.assign(own.stocks[0]!, { number: 9 });
  logged('shoppingCard/addProduct', { productId: own.id, stockId, productNum: 1 });
  expect(step(cartOf(town, ids.clerk)[0]!.id)).toEqual([]);
});

test('a count, a collection, a repeated purchase and a reply as the shop are logged', () => {
  const product = goodsOf(town, '7006').find(({ reviews }) => reviews.length > 0)!;
  const count = { productStockId: product.stocks[0]!.id, inventoryNum: 7, physicalInventory: 5 };
  expect(logged('productStock/serviceStationInventoryOperation', count)).toEqual([
    expect.stringMatching(/^盘点.+库存7，实盘5$/),
  ]);

  const toggle = () =>
    logged('product/serviceStationPurchaseDetails', { productId: town.supplies[0]!.id });
  const title = `了商品“${town.supplies[0]!.title}”`;
  // The product may or may not be collected at the start, so the two toggles can come in either
  // order. Sorting puts 取消收藏 first both ways.
  expect([...toggle(), ...toggle()].sort()).toEqual([`取消收藏${title}`, `收藏${title}`]);

  const { orderNum } = purchasesOf(town, '7006').find(({ status }) => status > 4)!;
  expect(logged('order/detail/serviceStationPurchaseOrderBuyAgain', { orderNum })).toEqual([
    `再次购买采购订单 ${orderNum}`,
  ]);

  const { id: commentId, nickName } = product.reviews[0]!;
  // The same reply is sent by two people, and only the keeper's counts as the shop's.
  const reply = (userId: string) =>
    logged(
      'order/comment/reply/userReplyProductComment',
      { commentId, commentReply: '谢谢' },
      userId,
    );
  expect(reply(ids.keeper)).toEqual([`回复了${nickName}的评价`]);
  expect(reply(ids.customer)).toEqual([]);
});
