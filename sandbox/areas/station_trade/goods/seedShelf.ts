/*
 * Gives one station's shelf a past: a closed product, a fruit without a source, offline sales,
 * deliveries and a run of finished stocktakings. The stocktakings go through countStock and
 * finishStocktaking inside asOf, oldest first, because new ones are put at the front of the town's
 * list. Deliveries are set before the counts, which copy them.
 */
import { dice } from '@/sandbox/books/dice';
import { goodsOf, type Stock } from '@/sandbox/books/goods/goods';
import { purchasesOf } from '@/sandbox/books/orders/order';
import { asOf, day, dayOf, hour, minute, momentOf } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { closeProduct } from './shelf';
import { countStock, finishStocktaking, stocktakingUnderWay } from './stocktakings';

const flagship = '7006';

/** One a week, the oldest first. */
const rounds: [matching: number, wrong: number, remark: string][] = [
  [6, 1, '例行周盘'],
  [8, 0, '新到货品逐一核对，无差异'],
  [0, 2, '顾客反映缺货，复核后已更正'],
  [9, 3, '货架调整后重新清点'],
  [5, 0, ''],
  [7, 2, '搬运时压坏几件，已报损'],
  [12, 4, '大盘点，临期商品已撤下'],
  [4, 1, '交接班抽盘'],
  [6, 0, '抽查畅销品，数量都对'],
  [0, 3, '库房漏水，受潮的已清理'],
  [8, 2, '试吃和赠品没有登记，下次注意'],
  [14, 12, '全店大盘，损耗比上次多，已提醒店员先进先出'],
];

export function seedShelf(town: Town) {
  const chance = dice('shelf');
  const goods = goodsOf(town, flagship);
  const onSale = goods.filter(({ onShelf }) => onShelf);
  // Needs at least two products off the shelf, as it closes the second. It was not on sale, so
  // onSale still holds.
  closeProduct(goods.filter(({ onShelf }) => !onShelf)[1]!);

  // The keeper fetches some fruit from the growers.
  const bought = purchasesOf(town, flagship).flatMap(({ lines }) => lines);
  // Takes the newest fruit whose source appears in no purchase, so that clearing the source
  // contradicts no order.
  const [fetched] = onSale
    .filter(({ parentCategory }) => parentCategory === 'fruit')
    .filter(({ sourceId }) => bought.every(({ productId }) => productId !== sourceId))
    .sort((a, b) => b.addedAt - a.addedAt);
  fetched!.sourceId = undefined;
  fetched!.title += ' 现摘&直送';

  for (const { stocks, sold, parentCategory } of onSale) {
    for (const stock of stocks) {
      // The bound grows with sales: 90 sold over 3 stocks gives 3 + 10 = 13.
      stock.soldOffline = chance.below(3 + Math.ceil(sold / stocks.length / 3));
      if (parentCategory === 'fruit') stock.alertValue = 30;
    }
  }

  const stocks = onSale.flatMap((each) => each.stocks).filter(({ lastDelivery }) => !lastDelivery);
  const deliver = (stock: Stock, by: number) => {
    // Counts from the start of the day before `by`, so the delivery lies in the past even when
    // `by` is early in the morning.
    const at = momentOf(dayOf(by - day)) + 8 * hour + chance.below(3 * hour);
    // Rounds up to full tens with at least 12 to spare over what is left: 45 in stock makes a
    // delivery of 60.
    stock.lastDelivery = { count: Math.ceil((stock.number + 12) / 10) * 10, at };
  };
  for (const stock of stocks) deliver(stock, town.now() - (5 + chance.below(25)) * day);

  const plentiful = stocks.filter(({ number }) => number > 100);
  rounds.forEach(([matching, wrong, remark], at) => {
    // Steps a week at a time: with twelve rounds the first closes 80 days ago and the last 3 days
    // ago.
    const closingTime =
      momentOf(dayOf(town.now() - ((rounds.length - at) * 7 - 4) * day)) + 21 * hour;
    asOf(town, closingTime + chance.below(50 * minute), () => {
      chance.draw(plentiful, matching + wrong).forEach((stock, place) => {
        deliver(stock, town.now() - chance.below(5) * day);
        // The first `wrong` stocks drawn get a difference, mostly a small loss. Stocks here hold
        // over 100 when picked, so a count stays well above zero.
        const off = place < wrong ? chance.pick([-1, -1, -2, -2, -3, -5, 1]) : 0;
        countStock(town, flagship, stock, { booked: stock.number, counted: stock.number + off });
      });
      finishStocktaking(town, stocktakingUnderWay(town, flagship)!, remark);
    });
  });
}
