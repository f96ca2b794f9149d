/*
 * Serves a station's view of its own goods: the product list, the switch on and off the shelf, the
 * sales ranking, one product's figures and its reviews. Handlers find goods through callersStation
 * or ownProduct, which keeps them to the caller's station. Lists are filtered and sorted whole,
 * cut by readPage, and then the page's entries are turned into views by managed or priced. The
 * platform's act at the end reaches a product by its id alone.
 */
import type { PricedProduct, ProductManageRecord, stationGoods } from '@/api/station/stationGoods';
import { reviewSeenBy } from '@/sandbox/areas/mall/product';
import {
  expectApproved,
  favouritesOf,
  findProduct,
  goodsOf,
  priceOf,
  skuOf,
  type Product,
} from '@/sandbox/books/goods/goods';
import { warnOfGoods } from '@/sandbox/books/goods/goodsWarnings';
import { ratings } from '@/sandbox/books/goods/reviews';
import { sumOf, yuan } from '@/sandbox/books/money';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { goodsWarnings } from '@/sandbox/books/social/notices';
import { dayOf } from '@/sandbox/books/time';
import { refuse, type Call, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { figuresOf, linesOf, salesEver, salesIn, soldLines, startOf, type Sales } from './figures';

/**
 * Searches the caller's goods alone, so another station's product is refused as if it did not
 * exist.
 */
const ownProduct = (town: Town, call: Call<{ productId: string }>) =>
  goodsOf(town, callersStation(town, call).id).find(({ id }) => id === call.params.productId) ??
  refuse(400, '商品不存在');

const piecesHeld = ({ stocks }: Product) => sumOf(stocks, ({ number }) => number);

/**
 * Words made of spaces match every title, since nothing is left of them after trimming.
 */
export const isTitled = ({ title }: Product, words = '') =>
  title.toLowerCase().includes(words.trim().toLowerCase());

/**
 * The product must have at least one stock, as Math.max of an empty list is -Infinity.
 */
const priced = (product: Product): PricedProduct => ({
  productMainPictureUrl: product.pictures[0],
  productTitle: product.title,
  floorPrice: yuan(priceOf(product)),
  ceilingPrice: yuan(Math.max(...product.stocks.map(({ priceCents }) => priceCents))),
});

/**
 * The caller chooses the sales, so the same record can show all-time figures or those of a period.
 * The inventory is always the present one.
 */
const managed = (product: Product, { pieces, cents }: Sales): ProductManageRecord => ({
  ...priced(product),
  productId: product.id,
  salesVolume: pieces,
  totalInventory: piecesHeld(product),
  turnover: yuan(cents),
  addTime: dayOf(product.addedAt),
  applyState: product.applyState,
  sourceId: product.sourceId,
});

/**
 * The place in this list is the `collation` number a request sends, so moving an entry changes
 * what existing requests get.
 */
const collations: ((a: Product, b: Product) => number)[] = [
  (a, b) => b.addedAt - a.addedAt,
  (a, b) => a.addedAt - b.addedAt,
  (a, b) => b.sold - a.sold,
  (a, b) => piecesHeld(b) - piecesHeld(a),
];

/** The platform takes a product off the shelf for good. */
export function closeProduct(product: Product) {
  // Both fields have to change. The keeper's switch flips onShelf but leaves applyState alone, so
  // the state set here outlasts it.
  product.onShelf = false;
  product.applyState = 4;
}

export const stationGoodsHandlers: Handlers<typeof stationGoods> = {
  'order/status/getServiceStationProductManage'(town, call) {
    const { id } = callersStation(town, call);
    const { collation, productStatus, productName } = call.params;
    // filter makes a new array, so sorting it does not disturb the list goodsOf reads from.
    const found = goodsOf(town, id)
      .filter((product) => isTitled(product, productName))
      .sort(collations[Number(collation)] ?? refuse(400, '排序方式有误'));
    // Both halves are built whichever tab is asked for, because the answer carries the size of
    // each under the current search.
    const onSale = found.filter(({ onShelf }) => onShelf);
    const withdrawn = found.filter(({ onShelf }) => !onShelf);
    // A status that is missing or 0 shows the withdrawn goods, and other numbers show those on
    // sale.
    const { entries, ...counts } = readPage(
      Number(productStatus) ? onSale : withdrawn,
      call.params,
    );
    // Fetched once for the whole page, as salesEver picks out each product's lines itself.
    const sold = soldLines(town, id);
    return {
      onShelf: onSale.length,
      offShelf: withdrawn.length,
      serviceStationProductManageList: entries.map((each) => managed(each, salesEver(each, sold))),
      ...counts,
    };
  },

  'product/serverStationProductShelfOffOrUp'(town, call) {
    const product = ownProduct(town, call);
    // Approval matters on the way up only; taking a product down is open in whatever state it is.
    if (!product.onShelf) expectApproved(product);
    product.onShelf = !product.onShelf;
    // Reads the flag after the flip, so the log names the new state.
    logChange(town, call, `${product.onShelf ? '上架' : '下架'}商品 ${product.title}`);
    return {};
  },

  'order/status/getServiceStationCommodityDataAnalysis'(town, call) {
    const { id } = callersStation(town, call);
    const sold = soldLines(town, id, startOf(town, call.params.collation));
    const by = Number(call.params.leaderBoardType) === 1 ? 'cents' : 'pieces';
    // Goods without a sale in the period drop out of the ranking. Equal pieces are settled by
    // turnover: 5 pieces for 3000 cents come before 5 for 2000.
    const ranked = goodsOf(town, id)
      .map((product) => ({ product, ...salesIn(linesOf(product, sold)) }))
      .filter(({ pieces }) => pieces > 0)
      .sort((a, b) => b[by] - a[by] || b.cents - a.cents);
    const { entries, ...counts } = readPage(ranked, call.params);
    const rankingList = entries.map(({ product, ...sales }) => managed(product, sales));
    // The totals are taken from all lines of the period, not from the page of the ranking.
    return { ...figuresOf(sold), rankingList, ...counts };
  },

  'order/status/getServiceStationProductCommodity'(town, call) {
    const product = ownProduct(town, call);
    const { sellerId, stocks } = product;
    const since = startOf(town, call.params.collation);
    // Two spans meet here: the figures at the top cover the chosen period, while the product's own
    // record counts all time. That is why soldLines is called twice.
    return {
      ...figuresOf(linesOf(product, soldLines(town, sellerId, since))),
      collectionQuantity: favouritesOf(product),
      serviceStationProductManageDto: managed(
        product,
        salesEver(product, soldLines(town, sellerId)),
      ),
      productStockDtoList: stocks.map((stock) => ({
        productSku: skuOf(stock),
        platformPrice: yuan(stock.priceCents),
        productStockNumber: stock.number,
        inventoryAlertValue: stock.alertValue,
      })),
    };
  },

  'order/comment/manage/getProductComment'(town, call) {
    const product = ownProduct(town, call);
    // All three groups are sorted out even though one is shown, as their sizes go into the answer.
    const good = product.reviews.filter(ratings.good);
    const medium = product.reviews.filter(ratings.medium);
    const bad = product.reviews.filter(ratings.bad);
    const chosen =
      [good, medium, bad][Number(call.params.commentType)] ?? refuse(400, '筛选条件不存在');
    const { entries, ...counts } = readPage(chosen, call.params);
    // In the entries `id` becomes the writer's id, and the review's own id moves to
    // productCommentId. Mixing them up would point a reply at the wrong thing.
    return {
      ...priced(product),
      favorableCommentNum: good.length,
      mediumCommentNum: medium.length,
      negativeCommentNum: bad.length,
      commentList: entries
        .map((review) => reviewSeenBy(town, call.user, review))
        .map(({ id, createUser, buyerNickName, commentDetail, ...rest }) => ({
          ...rest,
          productCommentId: id,
          id: createUser,
          userName: buyerNickName,
          comment: commentDetail,
        })),
      ...counts,
    };
  },
};

export const stationGoodsActs: Acts = {
  closeProduct(town, { productId }) {
    const product = findProduct(town, String(productId));
    // This calls the function above, not the act of the same name, since a method's name is not in
    // scope within its body.
    closeProduct(product);
    warnOfGoods(town, product, goodsWarnings.closed);
  },
};
