/*
 * Runs the stocktaking of a station's goods, from the list to count through to the records of past
 * ones. Each count goes into the stocktaking under way, whose id is returned to the client; the
 * client sends that id back to finish it. Goods and records are searched only within the caller's
 * station, so an id from elsewhere is refused as unknown. Live goods and past counts share one
 * view, in which a past count puts its own booked number in place of the current stock.
 */
import type { LastPurchase, StockedGoods, stocktaking } from '@/api/station/stocktaking';
import {
  findStock,
  goodsOf,
  nameOfStock,
  skuOf,
  type Product,
  type Stock,
} from '@/sandbox/books/goods/goods';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { timeText } from '@/sandbox/books/time';
import { refuse, type Call, type Handlers } from '@/sandbox/server/call';
import { lengthOf } from '@/sandbox/server/fields';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { piecesEver, soldLines } from './figures';
import { isTitled } from './shelf';
import {
  countStock,
  finishStocktaking,
  isWrong,
  stocktakingsOf,
  stocktakingUnderWay,
  type Count,
} from './stocktakings';

/**
 * One row for each stock, with its product kept beside it because title and name need both.
 */
const stocksOf = (town: Town, stationId: string) =>
  goodsOf(town, stationId).flatMap((product) =>
    product.stocks.map((stock) => ({ product, stock })),
  );

/**
 * Searches the station's own goods instead of all stocks, which keeps one station from reading or
 * counting another's.
 */
const ownStock = (town: Town, stationId: string, stockId: string) =>
  stocksOf(town, stationId).find(({ stock }) => stock.id === stockId) ??
  refuse(400, '商品规格不存在');

const ownStocktakings = (town: Town, call: Call) =>
  stocktakingsOf(town, callersStation(town, call).id);

const stocked = ({ product, stock }: { product: Product; stock: Stock }): StockedGoods => ({
  productPictureUrl: stock.picture,
  productTitle: product.title,
  productBarCode: stock.barCode,
  productSku: skuOf(stock),
  productStockNumber: stock.number,
});

/**
 * Title, picture and bar code are those of today, but the number is the one booked when counting,
 * since stock moves on. It must come after the spread to win.
 */
const asCounted = (town: Town, { stockId, booked }: Count): StockedGoods => ({
  ...stocked(findStock(town, stockId)),
  productStockNumber: booked,
});

/**
 * Takes a stock or a saved count, as both carry a last delivery. Without one, both fields are
 * undefined.
 */
const lastPurchase = ({ lastDelivery }: Pick<Stock, 'lastDelivery'>): LastPurchase => ({
  purchaseQuantity: lastDelivery?.count,
  purchaseTime: lastDelivery && timeText(lastDelivery.at),
});

/**
 * Whole numbers of one to nine digits pass, as text or number: '12' and 12 both give 12, while -1,
 * 1.5 and a blank are refused.
 */
const pieces = (number: unknown) =>
  /^\d{1,9}$/.test(String(number)) ? Number(number) : refuse(400, '库存数量有误');

export const stocktakingHandlers: Handlers<typeof stocktaking> = {
  'productStock/serviceStationInventory'(town, call) {
    const { id } = callersStation(town, call);
    const { productBarCode, productName = '' } = call.params;
    const taking = stocktakingUnderWay(town, id);
    // A bar code, if sent, must match exactly. The name field is wider: it finds a title or a part
    // of a bar code.
    const found = stocksOf(town, id).filter(
      ({ product, stock }) =>
        (!productBarCode || stock.barCode === productBarCode) &&
        (isTitled(product, productName) || stock.barCode.includes(productName.trim())),
    );
    const { entries, ...counts } = readPage(found, call.params);
    // Goods are marked 1 once counted in the stocktaking under way. If there is none, its id is
    // blank and all the marks are 0.
    return {
      inventoryProductId: taking?.id ?? '',
      inventoryProductDetailDtoList: entries.map((each) => ({
        ...stocked(each),
        id: each.stock.id,
        isInventory: taking?.counts.some(({ stockId }) => stockId === each.stock.id) ? 1 : 0,
      })),
      ...counts,
    };
  },

  'order/status/serviceStationDetailInventory'(town, call) {
    const { id } = callersStation(town, call);
    const { product, stock } = ownStock(town, id, call.params.id);
    // Online sales are worked out from the station's sold lines, offline ones from a counter on
    // the stock that may be absent and then reads as 0.
    return {
      ...stocked({ product, stock }),
      ...lastPurchase(stock),
      id: stock.id,
      onlineSales: piecesEver(product, stock, soldLines(town, id)),
      offlineSales: stock.soldOffline ?? 0,
    };
  },

  'productStock/serviceStationInventoryOperation'(town, call) {
    const { id } = callersStation(town, call);
    const { params } = call;
    // One call serves two purposes: 1 finishes the stocktaking, and other values record a single
    // count.
    if (params.isInventory === 1) {
      const taking = stocktakingUnderWay(town, id);
      // Refused before anything is finished, so the remark can be shortened and sent again.
      if (lengthOf(params.inventoryRemark) > 100) refuse(400, '盘库备注不能超过100个字');
      // A repeated finish must not end what a colleague has begun since.
      if (taking?.id === params.inventoryId) {
        finishStocktaking(town, taking, params.inventoryRemark.trim());
        logChange(town, call, `完成盘库 ${taking.id}`);
      }
      // The answer is the same whether this call finished the stocktaking or an earlier one did,
      // so repeating it does no harm.
      return { inventoryProductId: '' };
    }
    const { product, stock } = ownStock(town, id, params.productStockId);
    // The booked number is the one the client sent, not the current stock, so the record shows
    // what the person counting was shown.
    const booked = pieces(params.inventoryNum);
    // A blank count means that the shelf agrees with the books: 7 booked and a blank gives 7
    // counted.
    const counted = params.physicalInventory === '' ? booked : pieces(params.physicalInventory);
    // The stocktaking returned is the one that took the count, and its id is what the client needs
    // for finishing.
    const taking = countStock(town, id, stock, { booked, counted });
    logChange(town, call, `盘点${nameOfStock({ product, stock })}：库存${booked}，实盘${counted}`);
    return { inventoryProductId: taking.id };
  },

  'productStock/serviceStationInventoryRecord'(town, call) {
    const { entries, ...paging } = readPage(ownStocktakings(town, call), call.params);
    // Each count is either matching or wrong, so the two quantities add up to all the counts. A
    // stocktaking still open shows the time it was opened.
    const inventoryRecordList = entries.map(({ id, counts, openedAt, finishedAt, remark }) => ({
      inventoryNum: id,
      quantityMatches: counts.filter((count) => !isWrong(count)).length,
      wrongQuantity: counts.filter(isWrong).length,
      inventoryTime: timeText(finishedAt ?? openedAt),
      inventoryRemark: remark,
    }));
    return { inventoryRecordList, ...paging };
  },

  'productStock/serviceStationInventoryRecordDetail'(town, call) {
    const { inventoryProductId, inventoryType } = call.params;
    const { counts } =
      ownStocktakings(town, call).find(({ id }) => id === inventoryProductId) ??
      refuse(400, '盘库记录不存在');
    // Type 1 selects the wrong counts and other values the matching ones. The choice is made
    // before paging, so the page totals cover the chosen kind alone.
    const { entries, ...paging } = readPage(
      counts.filter((count) => isWrong(count) === (Number(inventoryType) === 1)),
      call.params,
    );
    return {
      inventoryProductDetailDtoList: entries.map((count) => ({
        ...asCounted(town, count),
        inventoryDetailId: count.id,
      })),
      ...paging,
    };
  },

  'productStock/getServiceStationInventoryRecordDetail'(town, call) {
    // The client sends the id of the count alone, so all the station's stocktakings are searched
    // for it.
    const count =
      ownStocktakings(town, call)
        .flatMap(({ counts }) => counts)
        .find(({ id }) => id === call.params.inventoryDetailId) ?? refuse(400, '盘库记录不存在');
    // The change is counted less booked: 7 booked and 5 counted gives -2, so a negative number
    // means missing pieces.
    return {
      ...asCounted(town, count),
      ...lastPurchase(count),
      physicalInventory: count.counted,
      changeQuantity: count.counted - count.booked,
    };
  },
};
