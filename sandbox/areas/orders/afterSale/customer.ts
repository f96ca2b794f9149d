import type { customerAfterSales } from '@/api/shopping/afterSale';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { sumOf, yuan } from '@/sandbox/books/money';
import {
  afterSalesOfCustomer,
  agreeToAfterSale,
  deleteAfterSale,
  expectApplicable,
  findAfterSale,
  finishAfterSale,
  piecesLeft,
  refuseAfterSale,
} from '@/sandbox/books/orders/afterSales';
import { goodsView } from '@/sandbox/books/orders/views';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { ownOrder } from '../customerOrders';
import { ceilingView, chosenPieces, reasonsFor, takeApplication } from './applying';
import { appliedGoodsView, appliedView, stepsView } from './views';

type Numbered = Call<{ applyNumber: string }>;

const ownAfterSale = (town: Town, call: Numbered) =>
  findAfterSale(afterSalesOfCustomer(town, signedIn(call).userId), call.params.applyNumber);

function progress(town: Town, call: Numbered) {
  const afterSale = ownAfterSale(town, call);
  return {
    ...stepsView(town, afterSale),
    userProductOrderAfterSaleProductDtoList: appliedGoodsView(afterSale),
  };
}

export const customerAfterSaleHandlers: Handlers<typeof customerAfterSales> = {
  'order/detail/userProductOrderApplyAfterSaleInit'(town, call) {
    const { id, afterSaleType } = call.params;
    const order = ownOrder(town, call);
    expectApplicable(town, order);
    const pieces = order.lines
      .map((line) => ({ line, count: piecesLeft(order, line) }))
      .filter(({ line, count }) => count > 0 && !line.gift && (!id || line.id === id));
    if (pieces.length === 0) refuse(400, '该商品已申请过售后');
    return {
      ...ceilingView(town, order, pieces),
      suborderNumber: order.orderNum,
      afterSaleReasonList: reasonsFor(afterSaleType),
      userProductOrderProductDtoList: pieces.map(({ line, count }) => ({
        ...goodsView(line),
        id: line.id,
        canAfterSaleAmount: count,
      })),
    };
  },

  'order/detail/userProductOrderMaxRefundAmount'(town, call) {
    const order = ownOrder(town, call);
    const sent = call.params.productOrderAfterSaleProductVoList;
    return ceilingView(town, order, chosenPieces(town, order, sent));
  },

  'order/detail/userProductOrderApplyAfterSale': (town, call) =>
    takeApplication(town, ownOrder(town, call), call.params),

  'order/detail/userProductOrderAfterSale'(town, call) {
    const all = afterSalesOfCustomer(town, signedIn(call).userId);
    const { entries, ...counts } = readPage(all, call.params);
    const productOrderAfterSaleSnapshotDtoList = entries.map((afterSale) => {
      const { kind, name } = sellerOf(town, afterSale.order.sellerId);
      return {
        ...appliedView(afterSale),
        storeType: kind === 'cloudStore' ? 2 : 3,
        storeName: name,
        afterSaleAmount: sumOf(afterSale.pieces, ({ count }) => count),
        refundAmountStr: yuan(afterSale.cents),
        userProductOrderAfterSaleProductDtoList: appliedGoodsView(afterSale),
      };
    });
    return { productOrderAfterSaleSnapshotDtoList, ...counts };
  },

  'order/status/userDelAfterSaleApply'(town, call) {
    deleteAfterSale(town, ownAfterSale(town, call));
    return {};
  },

  'order/detail/refundProgress': progress,
  'order/detail/returnExchangeProgress': progress,
};

/** Without a number, the one applied for last. */
const named = (town: Town, applyNumber: unknown) =>
  findAfterSale(town.afterSales, applyNumber ?? town.afterSales.at(-1)?.applyNumber);

/** What a cloud store or a supplier does off the app, each with `applyNumber`. */
export const afterSaleActs: Acts = {
  agreeToAfterSale: (town, { applyNumber }) => agreeToAfterSale(town, named(town, applyNumber)),
  refuseAfterSale: (town, { applyNumber, reason = '凭证不足，无法核实' }) =>
    refuseAfterSale(town, named(town, applyNumber), String(reason)),
  finishAfterSale: (town, { applyNumber }) => finishAfterSale(town, named(town, applyNumber)),
};
