/*
 * Turns an after-sale from the books into the shapes the API shows, for the buying and the selling
 * side alike. The kind steers most of it: refunds have their own state codes, field names and
 * steps, while returns and exchanges share another set. In stepsView, steps that have not happened
 * are left undefined, so the answer shows how far the after-sale has come.
 */
import {
  afterSaleKinds as kinds,
  refundStates,
  returnExchangeStates,
  type AfterSaleStepRecord,
  type AfterSaleSteps,
  type Applied,
  type AppliedGoods,
} from '@/api/shopping/afterSale';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { yuan } from '@/sandbox/books/money';
import { kindNames, type AfterSale } from '@/sandbox/books/orders/afterSales';
import { goodsView, sellerPhoneOf } from '@/sandbox/books/orders/views';
import { timeText } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';

/**
 * A refund has nothing to send back, so that state is shown with the waiting code; the other kinds
 * look their state up directly.
 */
export const applyStateOf = ({ kind, state }: AfterSale) =>
  kind === kinds.refund
    ? refundStates[state === 'sendBack' ? 'waiting' : state]
    : returnExchangeStates[state];

export const appliedView = (afterSale: AfterSale): Applied => ({
  applyNumber: afterSale.applyNumber,
  afterSaleType: afterSale.kind,
  [afterSale.kind === kinds.refund ? 'refundApplyState' : 'returnExchangeApplyState']:
    applyStateOf(afterSale),
});

export const appliedGoodsView = ({ pieces }: AfterSale): AppliedGoods[] =>
  pieces.map(({ line, count }) => {
    // The pieces applied for replace the line's count before goodsView runs, and its
    // totalBuyAmount is then renamed, since here it means pieces claimed.
    const { totalBuyAmount: afterSaleItemNum, ...goods } = goodsView({ ...line, count });
    return { ...goods, afterSaleItemNum };
  });

function returnAddress(town: Town, { order }: AfterSale) {
  const { kind, name, city } = sellerOf(town, order.sellerId);
  // A station takes goods over its own counter, so there is no address, and stepsView uses that
  // absence to choose its tip.
  if (kind === 'station') return undefined;
  // The warehouse number is made up from the seller's id and stays within 1 to 30: 5006 gives 26,
  // and 5010, which leaves no remainder, gives 30.
  return `${city.city}物流园区${Number(order.sellerId) % 30 || 30}号仓 ${name} ${sellerPhoneOf(town, order)}`;
}

export function stepsView(town: Town, afterSale: AfterSale): AfterSaleSteps {
  const { applyNumber, kind, state, cents, reason, appliedAt, decision, settledAt } = afterSale;
  const refundAmountStr = yuan(cents);
  const step = (at: number, fields: Partial<AfterSaleStepRecord>) => ({
    operateTime: timeText(at),
    ...fields,
  });
  // A step needs both the state test and a recorded decision. An undecided after-sale passes the
  // test for not being refused, yet shows no agreement step.
  const decided = (happened: boolean, fields: Partial<AfterSaleStepRecord>) =>
    happened && decision ? step(decision.at, { operateMark: decision.note, ...fields }) : undefined;

  const start = step(appliedAt, {
    applyNumber,
    afterSaleType: kind,
    applyReason: reason,
    refundAmountStr,
  });
  const onAfterSaleDto = step(appliedAt, { stepTips: '申请已提交，商家将尽快为您审核' });
  const refusal = decided(state === 'refused', { stepTips: '如有疑问，请联系商家协商' });
  const paidBack = `￥${refundAmountStr}已退回您的钱包`;
  if (kind === kinds.refund) {
    return {
      refundStartStepDto: start,
      onAfterSaleDto,
      refundSuccessProgressDto: decided(state === 'settled', {
        refundAmountStr,
        stepTips: paidBack,
      }),
      refundFailStepDto: refusal,
    };
  }
  const shippingAddress = returnAddress(town, afterSale);
  // Without paid freight the freightRefund field is left undefined. With it, the field is 1 when
  // the after-sale's amount is zero cents and 0 otherwise.
  const paidFreight = afterSale.order.cents.freight > 0;
  return {
    returnExchangeStartStepDto: start,
    onAfterSaleDto,
    agreeReturnExchangeStepDto: decided(state !== 'refused', {
      refundAmountStr,
      freightRefund: paidFreight ? Number(cents === 0) : undefined,
      shippingAddress,
      stepTips: shippingAddress
        ? '请保持商品完好，在7天内寄回'
        : `已在服务站办理${kindNames[kind]}`,
    }),
    returnExchangeFailStepDto: refusal,
    returnExchangeSuccessStepDto:
      settledAt === undefined
        ? undefined
        : step(settledAt, { stepTips: kind === kinds.return ? paidBack : '商家已为您更换商品' }),
  };
}
