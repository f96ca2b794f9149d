import { addToCart } from '@/sandbox/books/goods/cart';
import type { Product } from '@/sandbox/books/goods/goods';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { ids } from '@/sandbox/books/residents';
import type { Town } from '@/sandbox/town';

const flagship = '7006';

/** The first cloud store's product of that name, as an ordinary one that is to be had. */
function ordinary(town: Town, name: string) {
  const product = town.products.find(
    ({ title, sellerId, activity, onShelf }) =>
      title.includes(name) &&
      !activity &&
      onShelf &&
      sellerOf(town, sellerId).kind === 'cloudStore',
  )!;
  for (const stock of product.stocks) stock.number ||= 40;
  return product;
}

/** Specifications and limits that the catalogue lacks. */
function seedOddGoods(town: Town) {
  const lemons = ordinary(town, '黄柠檬');
  lemons.options[0]!.values.length = 1;
  lemons.options.push({
    id: `${lemons.id}2`,
    name: '产地',
    values: [{ id: `${lemons.id}21`, name: '四川安岳', custom: true }],
  });
  lemons.stocks = [{ ...lemons.stocks[0]!, values: [...lemons.stocks[0]!.values, '四川安岳'] }];
  lemons.introduction = '安岳当季黄柠檬，皮薄多汁，支持服务站自提。';

  const avocados = ordinary(town, '牛油果');
  const mixed = '牛油果&黄柠檬 各6枚';
  const first = avocados.stocks[0]!;
  avocados.options[0]!.values.push({ id: `${avocados.id}19`, name: mixed, custom: true });
  avocados.stocks.push({
    ...first,
    id: `${avocados.id}99`,
    values: [mixed],
    priceCents: first.priceCents + 1000,
  });
  avocados.introduction = '自然熟牛油果，到手即食，支持服务站自提。';

  ordinary(town, '黄心猕猴桃').limit = 3;
  ordinary(town, '白心火龙果').limit = 2;
  const soldOut = town.products.find(
    (each) => each !== lemons && each.stocks.length === 1 && each.onShelf && !each.activity,
  )!;
  soldOut.stocks[0]!.number = 0;
}

function add(town: Town, owner: string, product: Product, ...counts: number[]) {
  const stocks = product.stocks.filter(({ number }) => number >= 20);
  const wanted = counts.map((count, at) => ({ product, stock: stocks[at]!, count }));
  addToCart(town, owner, wanted);
}

const wellStocked = ({ onShelf, stocks, limit }: Product) =>
  onShelf && !limit && stocks.filter(({ number }) => number >= 20).length > 1;

export function seedCarts(town: Town) {
  seedOddGoods(town);

  const withdrawn = town.products.find(
    (product) => !product.onShelf && product.stocks.some(({ number }) => number >= 20),
  )!;
  withdrawn.onShelf = true;
  add(town, ids.customer, withdrawn, 1);
  withdrawn.onShelf = false;
  add(town, ids.customer, ordinary(town, '白心火龙果'), 2);
  const atStation = town.products.filter((each) => each.sellerId === flagship && wellStocked(each));
  for (const [preferential, count] of [
    [false, 2],
    [true, 1],
  ] as const) {
    const product = atStation.find(({ activity }) => !!activity === preferential)!;
    add(town, ids.customer, product, count);
  }

  const supplies = town.supplies.filter(wellStocked);
  const laddered = supplies.find(({ terms }) => terms.ladder.length > 0)!;
  const other = supplies.filter(({ sellerId }) => sellerId !== laddered.sellerId);
  add(town, flagship, other[0]!, 10);
  add(town, flagship, other[1]!, 5);
  // One piece below the ladder's second step.
  add(town, flagship, laddered, 12, laddered.terms.ladder[1]!.from - 13);
}
