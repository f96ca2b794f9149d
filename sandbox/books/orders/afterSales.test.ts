import { roles } from '@/api/common/roles';
import { seedOrder } from '@/sandbox/areas/orders/seedOrders';
import { createTown } from '@/sandbox/town';
import { faultsInWallets } from '../audit';
import { findStock, goodsOf, type Stock } from '../goods/goods';
import { balanceOf, sumOf } from '../money';
import { findStation } from '../places/stations';
import { ids } from '../residents';
import { asUser } from '../roles';
import { noticesFor } from '../social/notices';
import {
  agreeToAfterSale,
  applyForAfterSale,
  ceilingOf,
  deleteAfterSale,
  finishAfterSale,
  mayApply,
  piecesLeft,
  refuseAfterSale,
  type Wish,
} from './afterSales';
import { evaluateOrder } from './moves';
import { dueCentsOf } from './order';

function received(as: 'customer' | 'station') {
  const town = createTown();
  const deal =
    as === 'customer'
      ? { buyer: ids.customer, sellerId: '7009', points: 50 }
      : { buyer: findStation(town, '7007'), sellerId: '8003' };
  const order = seedOrder(town, { ...deal, daysAgo: 4, status: 3, counts: [3], gift: true });
  const [line, gift] = [order.lines[0]!, order.lines[1]!];
  const apply = (count: number, wish: Partial<Wish> = {}) => {
    const pieces = count ? [{ line, count }] : [];
    const cents = ceilingOf(town, order, pieces);
    const told = { reason: '坏了', phone: '13800000001', pictures: [] };
    return applyForAfterSale(town, order, { kind: 2, pieces, cents, ...told, ...wish });
  };
  return { town, order, line, gift, apply };
}

test('piece by piece, exactly what was paid goes back from the keeper’s wallet', () => {
  const { town, order, apply } = received('customer');
  const { keeperId } = findStation(town, '7009');
  const [buyer, keeper] = [balanceOf(town, ids.customer), balanceOf(town, keeperId)];
  const all = [apply(1), apply(1, { kind: 1 }), apply(1)];
  for (const each of all) agreeToAfterSale(town, each);
  expect(() => agreeToAfterSale(town, all[0]!)).toThrow('已处理');
  expect(balanceOf(town, ids.customer)).toBe(buyer + dueCentsOf(order));
  expect(balanceOf(town, keeperId)).toBe(keeper - dueCentsOf(order));
  expect(mayApply(town, order)).toBe(false);
});

test('a cloud store earns what its shelf promises, and loses it with the refunds', () => {
  const town = createTown();
  const product = goodsOf(town, ids.cloudStore).find(({ title }) => title.includes('原切牛排'))!;
  const [stock] = product.stocks as [Stock];
  const before = balanceOf(town, ids.cloudStore);
  const earned = () => balanceOf(town, ids.cloudStore) - before;
  const order = seedOrder(town, {
    buyer: ids.customer,
    sellerId: ids.cloudStore,
    daysAgo: 4,
    status: 3,
    wanted: [{ product, stock, count: 3, priceCents: 104_90 }],
    points: 50,
  });
  expect(earned()).toBe(3 * 8_39);
  for (const kept of [16_78, 8_39, 0]) {
    const pieces = [{ line: order.lines[0]!, count: 1 }];
    const cents = ceilingOf(town, order, pieces);
    const told = { reason: '坏了', phone: '13800000001', pictures: [] };
    agreeToAfterSale(town, applyForAfterSale(town, order, { kind: 2, pieces, cents, ...told }));
    expect(earned()).toBe(kept);
    expect(faultsInWallets(town)).toEqual([]);
  }
  // Its supplier sends the goods.
  const keeper = asUser(ids.cloudStore, roles.cloudStore);
  expect(noticesFor(town, [keeper], 'order')).toEqual([]);
});

test('too much, nothing, a gift alone and an evaluated order are refused', () => {
  const { town, order, line, gift, apply } = received('customer');
  const share = ceilingOf(town, order, [{ line, count: 1 }]);
  expect(() => apply(1, { cents: share + 1 })).toThrow('不能超过');
  expect(() => apply(1, { cents: 0 })).toThrow('大于0');
  expect(() => apply(0, { kind: 0, pieces: [{ line: gift, count: 1 }] })).toThrow('赠品');
  evaluateOrder(town, order, []);
  expect(() => apply(1)).toThrow('已评价');
  expect(line.inAfterSale).toBe(0);
});

test('a refusal frees pieces and money, and only then may the record go', () => {
  const { town, order, line, apply } = received('customer');
  const afterSale = apply(3);
  expect(() => deleteAfterSale(town, afterSale)).toThrow('尚未结束');
  refuseAfterSale(town, afterSale, '凭证不足');
  expect(piecesLeft(order, line)).toBe(3);
  expect(apply(3).cents).toBe(dueCentsOf(order));
});

test('a supplier pays once the goods are back, and the rest can then be asked for without goods', () => {
  const { town, order, line, gift, apply } = received('station');
  const holdings = () => [
    balanceOf(town, order.buyerId),
    findStock(town, line.stockId).stock.number,
    sumOf(goodsOf(town, '7007'), ({ stocks }) => sumOf(stocks, ({ number }) => number)),
  ];
  const [money = 0, supplied = 0, own = 0] = holdings();
  const afterSale = apply(3, { kind: 1, cents: 100 });
  agreeToAfterSale(town, afterSale);
  expect([holdings(), mayApply(town, order)]).toEqual([[money, supplied, own], false]);
  finishAfterSale(town, afterSale);
  expect(holdings()).toEqual([money + 100, supplied + 3, own - 3]);

  expect(piecesLeft(order, gift)).toBe(0);
  expect(() => apply(0, { kind: 1 })).toThrow('只能申请退款');
  expect(apply(0).cents).toBe(dueCentsOf(order) - 100);
});
