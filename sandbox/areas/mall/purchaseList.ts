import type { purchaseList, SupplierCart, WantedStock } from '@/api/shopping/cart';
import {
  addToCart,
  cartOf,
  groupedBy,
  limitLeft,
  type CartLine,
  type Wanted,
} from '@/sandbox/books/goods/cart';
import {
  favouritesOf,
  findStock,
  findSupply,
  nameOfStock,
  priceOf,
  type Product,
} from '@/sandbox/books/goods/goods';
import { priceLines } from '@/sandbox/books/goods/pricing';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { refuse, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { idsIn, listedInCart } from './cart';

/** The suppliers' stocks that a request names, also those of which it wants none. */
export const wantedSupplies = (town: Town, list: readonly WantedStock[] = []): Wanted[] =>
  list.map(({ productStockId, productNum }) => {
    const found = findStock(town, productStockId);
    if (town.products.includes(found.product)) refuse(400, '商品规格不存在');
    const count = Number(productNum);
    return Number.isInteger(count) && count >= 0 ? { ...found, count } : refuse(400, '数量有误');
  });

const limitsOf = (town: Town, stationId: string, product: Product) => ({
  productPurchasingNum: limitLeft(town, stationId, product),
  productPurchasingNumBuyNow: product.limit,
});

function totalsOf(town: Town, lines: readonly CartLine[]) {
  const { pieces, totalCents } = priceLines(town, lines);
  const kinds = new Set(lines.map(({ product }) => product)).size;
  return { count: `${kinds}种${pieces}件`, price: yuan(totalCents) };
}

function supplierCart(town: Town, lines: [CartLine, ...CartLine[]], ticks: string[]): SupplierCart {
  const { id, name } = findSupplier(town, lines[0].product.sellerId);
  const ticked = lines.filter((line) => ticks.includes(line.id));
  const { count, price } = totalsOf(town, ticked);
  // A ticked row shows what it will be ordered for; another, what it costs with the whole list.
  const prices = [...priceLines(town, ticked).lines, ...priceLines(town, lines).lines];
  return {
    supplierId: id,
    supplierName: name,
    totalNumStr: `共${count}`,
    totalPrice: price,
    shoppingCartProductDtoList: groupedBy(lines, ({ productId }) => productId).map((rows) => ({
      ...listedInCart(rows[0]),
      commoditySpecificationDtoList: rows.toReversed().map((row) => ({
        shoppingCartId: row.id,
        productSku: row.stock.values.join('/'),
        productPrice: yuan(prices.find((line) => line.id === row.id)!.unitCents),
        productNum: row.count,
      })),
    })),
  };
}

export const purchaseListHandlers: Handlers<typeof purchaseList> = {
  'order/create/getProductQuickReplenishment'(town, call) {
    const station = callersStation(town, call);
    const supply = findSupply(town, call.params.productId);
    return {
      productStockDtoList: supply.stocks.map(({ id, values, priceCents, number }) => ({
        id,
        productSku: values.join('/'),
        platformPrice: yuan(priceCents),
        productStockNumber: number,
      })),
      floorPrice: yuan(priceOf(supply)),
      ceilingPrice: yuan(Math.max(...supply.stocks.map(({ priceCents }) => priceCents))),
      focusNum: String(favouritesOf(supply)),
      productTitle: supply.title,
      productMainPictureUrl: supply.pictures[0]!,
      ...limitsOf(town, station.id, supply),
    };
  },

  'shoppingCard/shoppingCartAmountCalculation'(town, call) {
    const station = callersStation(town, call);
    const wanted = wantedSupplies(town, call.params.shoppingCartAmountCalculationDetailVoList);
    const { product } = wanted[0] ?? refuse(400, '请先选择产品');
    const { pieces, totalCents } = priceLines(town, wanted);
    return {
      number: pieces,
      realPayAmount: yuan(totalCents),
      ...limitsOf(town, station.id, product),
    };
  },

  'shoppingCard/addShoppingCart'(town, call) {
    const station = callersStation(town, call);
    const { addShoppingCartDetailVoListo: list, buyNow } = call.params;
    const wanted = wantedSupplies(town, list).filter(({ count }) => count > 0);
    if (wanted.length === 0) refuse(400, '请先选择产品');
    const entryIds = addToCart(town, station.id, wanted, { buyNow: buyNow === 1 });
    // What is bought at once never lies in the list; its order writes the line.
    if (buyNow !== 1) {
      for (const each of wanted)
        logChange(town, call, `将${each.count}件${nameOfStock(each)}加入进货单`);
    }
    return entryIds;
  },

  'shoppingCard/getShoppingCart'(town, call) {
    const lines = cartOf(town, callersStation(town, call).id);
    const ticks = idsIn(call.params.chooseShoppingCartIdList);
    const { count, price } = totalsOf(
      town,
      lines.filter(({ id }) => ticks.includes(id)),
    );
    return {
      shoppingCartDetailDtoList: groupedBy(lines, ({ product }) => product.sellerId).map((group) =>
        supplierCart(town, group, ticks),
      ),
      totalPrice: price,
      productNum: `${count};不含运费`,
    };
  },
};
