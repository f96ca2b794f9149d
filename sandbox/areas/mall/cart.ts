import type { cart, ChosenOption, StoreCart } from '@/api/shopping/cart';
import { freightToAgree } from '@/api/shopping/checkout';
import { addressesOf, findAddress } from '@/sandbox/books/addresses';
import {
  addToCart,
  cartOf,
  changeCount,
  entriesOf,
  gramsOf,
  groupedBy,
  livingEntriesOf,
  removeEntries,
  type CartLine,
} from '@/sandbox/books/goods/cart';
import { collect } from '@/sandbox/books/goods/collections';
import {
  findProduct,
  findStock,
  nameOfStock,
  priceOf,
  type Product,
} from '@/sandbox/books/goods/goods';
import { warnOfGoods } from '@/sandbox/books/goods/goodsWarnings';
import { priceLines } from '@/sandbox/books/goods/pricing';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { shippingOf, shippingView } from '@/sandbox/books/goods/shipping';
import { sumOf, yuan } from '@/sandbox/books/money';
import { findStation, logChange } from '@/sandbox/books/places/stations';
import { goodsWarnings } from '@/sandbox/books/social/notices';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';

export const idsIn = (list = '') => list.split(',').filter(Boolean);

export const listedInCart = ({ product, stock }: CartLine) => ({
  productId: product.id,
  productType: product.activity ? 1 : 0,
  productTitle: product.title,
  productStockPictureUrl: stock.picture,
});

function storeCart(town: Town, lines: [CartLine, ...CartLine[]]): StoreCart {
  const seller = sellerOf(town, lines[0].sellerId);
  const priced = priceLines(town, lines);
  return {
    id: seller.id,
    storeName: seller.name,
    storeType: seller.kind === 'cloudStore' ? 2 : 3,
    shoppingCartProductDtoList: priced.lines.map((line) => ({
      ...listedInCart(line),
      id: line.id,
      productAttribute: line.stock.values.join('/'),
      productPriceStr: yuan(line.unitCents),
      productPrice: line.unitCents / 100,
      productNum: line.count,
    })),
    storeProductNum: priced.pieces,
    storeProductTotalPriceStr: yuan(priced.totalCents),
    storeProductTotalWeight: Math.round(sumOf(lines, (line) => gramsOf(line) * line.count)) / 1000,
  };
}

const totalOf = (town: Town, userId: string, list?: string) => ({
  chooseProductTotalPriceStr: yuan(
    priceLines(town, livingEntriesOf(town, userId, idsIn(list))).totalCents,
  ),
});

function stocksMatching(product: Product, entries: Omit<ChosenOption, 'customOptions'>[]) {
  const wanted = entries.map(({ spuColId, spuOptionId, optionName }) => {
    const column = product.options.findIndex(({ id }) => id === spuColId);
    const value = product.options[column]?.values.find(({ id, name, custom }) =>
      custom ? name === optionName : id === spuOptionId,
    );
    return value ? { column, name: value.name } : refuse(400, '商品规格不存在');
  });
  return product.stocks.filter(({ values }) =>
    wanted.every(({ column, name }) => values[column] === name),
  );
}

const isInPurchaseList = (call: Call, { owner, buyNow }: CartLine) =>
  owner !== signedIn(call).userId && !buyNow;

export const cartHandlers: Handlers<typeof cart> = {
  'product/productSpecificationsInit'(town, { params }) {
    const product = findProduct(town, params.productId);
    return {
      productTitle: product.title,
      productPictureUrl: product.pictures[0]!,
      productPriceStr: yuan(priceOf(product)),
      productOptionalColInitDtoList: product.options.map(({ id, name, values }) => ({
        id,
        colName: name,
        productOptionColValueDtoList: values.map((value) => ({
          id: value.id,
          optionName: value.name,
          customOptions: value.custom ? 1 : 0,
        })),
      })),
    };
  },

  'product/productStockChoose'(town, { params }) {
    const product = findProduct(town, params.productId);
    // An empty list arrives as an empty text.
    const stocks = stocksMatching(product, params.productStockChooseVoList || []);
    return {
      productStockNumber: sumOf(stocks, ({ number }) => number),
      platformPriceStr: yuan(priceOf(stocks.length > 0 ? { ...product, stocks } : product)),
      productStockIdList: stocks.map(({ id }) => id),
      productStockUrl: stocks[0]?.picture,
    };
  },

  'product/chooseLogisticsCompany'(town, call) {
    const { productId, userAddressId, serviceStationId, orderAddressType } = call.params;
    const address = findAddress(town, signedIn(call).userId, userAddressId);
    const atStation = Number(orderAddressType) === 1;
    const { cityName } = atStation ? findStation(town, serviceStationId).address : address;
    return shippingView(town, findProduct(town, productId), { cityName, atStation });
  },

  'shoppingCard/addProduct'(town, call) {
    const { userId } = signedIn(call);
    const { productId, stockId, productNum, supplierLogisticsCompanyId = '' } = call.params;
    const { product, stock } = findStock(town, stockId);
    if (product.id !== String(productId)) refuse(400, '商品规格不存在');
    if (!town.products.includes(product)) refuse(400, '该商品仅供服务站采购');
    const companyId =
      supplierLogisticsCompanyId === freightToAgree ? '' : supplierLogisticsCompanyId;
    if (companyId && !shippingOf(town, product).companies.some(({ id }) => id === companyId)) {
      refuse(400, '该商品不支持所选快递');
    }
    const [id] = addToCart(town, userId, [{ product, stock, count: productNum }], {
      buyNow: call.params.buyNow === 1,
      companyId,
      cloudStoreId: call.params.cloudStoreId,
    });
    return { shoppingCartId: id! };
  },

  'shoppingCard/mallShoppingCartInit'(town, call) {
    const { userId } = signedIn(call);
    const { storeId, chooseShoppingCartIdList } = call.params;
    const lines = cartOf(town, userId).filter(({ sellerId }) => !storeId || sellerId === storeId);
    return {
      storeShoppingCartDtoList: groupedBy(lines, ({ sellerId }) => sellerId).map((group) =>
        storeCart(town, group),
      ),
      ...totalOf(town, userId, chooseShoppingCartIdList),
    };
  },

  'shoppingCard/chooseShoppingCartProduct': (town, call) =>
    totalOf(town, signedIn(call).userId, call.params.shoppingCartIdList),

  'shoppingCard/changeShoppingCartProductNum'(town, call) {
    const { shoppingCartId, changeAmount, numberChangeType } = call.params;
    const [line] = entriesOf(town, signedIn(call).userId, [shoppingCartId]);
    const by = numberChangeType === 1 ? changeAmount : -changeAmount;
    changeCount(town, line!, by);
    if (isInPurchaseList(call, line!)) {
      logChange(town, call, `将进货单中的${nameOfStock(line!)}改为${line!.count + by}件`);
    }
    return {};
  },

  'shoppingCard/delShoppingCartProduct'(town, call) {
    const { shoppingCartIdList, delType } = call.params;
    const lines = livingEntriesOf(town, signedIn(call).userId, shoppingCartIdList);
    if (delType === 1) for (const { product, owner } of lines) collect(town, product, owner);
    removeEntries(town, lines);
    for (const line of lines.filter((each) => isInPurchaseList(call, each))) {
      const fate = delType === 1 ? '移入收藏' : '删除';
      logChange(town, call, `将进货单中的${nameOfStock(line)}${fate}`);
    }
    return {};
  },

  'shoppingCard/storeProductOrderConfirmPreCheck': (town, call) => ({
    hasAddress: addressesOf(town, signedIn(call).userId).length > 0,
  }),
};

/** One stock by `stockId`, or all of the product `productId`. */
const stocksNamed = (town: Town, { stockId, productId }: Record<string, unknown>) =>
  stockId ? [findStock(town, String(stockId)).stock] : findProduct(town, String(productId)).stocks;

export const cartActs: Acts = {
  sellOut(town, fields) {
    for (const stock of stocksNamed(town, fields)) stock.number = 0;
  },
  changePrice(town, fields) {
    const cents = Math.round(Number(fields.price) * 100);
    if (!(cents > 0)) refuse(400, '价格有误');
    for (const stock of stocksNamed(town, fields)) stock.priceCents = cents;
  },
  takeOffShelf(town, { productId }) {
    const product = findProduct(town, String(productId));
    product.onShelf = false;
    warnOfGoods(town, product, goodsWarnings.offShelf);
  },
};
