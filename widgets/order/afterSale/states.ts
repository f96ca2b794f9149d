/*
 * Reads an application's kind and state. Refunds keep their state in a different field from
 * returns and exchanges and have their own codes, so the other functions go through `applyStateOf`
 * and `statesOf` to pick the matching pair.
 */
import {
  afterSaleKinds,
  refundStates,
  returnExchangeStates,
  type Applied,
} from '@/api/shopping/afterSale';

/**
 * Anything that is neither refund nor return reads as an exchange, undefined included.
 */
export const afterSaleKind = (afterSaleType: number | undefined) =>
  afterSaleType === afterSaleKinds.refund
    ? '退款'
    : afterSaleType === afterSaleKinds.return
      ? '退货'
      : '换货';

export const applyStateOf = (applied: Omit<Applied, 'applyNumber'>) =>
  applied.afterSaleType === afterSaleKinds.refund
    ? applied.refundApplyState
    : applied.returnExchangeApplyState;

const waiting = '请耐心等候，商家处理中...';

/** How a buyer reads an application, a customer or a station; each words a success itself. */
export function buyerStateLine<Success>(applied: Omit<Applied, 'applyNumber'>, success: Success) {
  // The state code is the index into this list: state 1 is the success of a refund, but for a
  // return it asks for the goods. A missing state becomes -1, finds no entry and reads as a
  // refusal, like any code past the end.
  const lines =
    applied.afterSaleType === afterSaleKinds.refund
      ? [waiting, success]
      : [waiting, '商家已同意，请寄回商品', success];
  return lines[applyStateOf(applied) ?? -1] ?? '商家已拒绝';
}

export const statesOf = (afterSaleType: number) =>
  afterSaleType === afterSaleKinds.refund ? refundStates : returnExchangeStates;

/** The codes with which an application ends. */
export function endCodesOf(afterSaleType: number): { settled: number; refused: number } {
  const { settled, refused } = statesOf(afterSaleType);
  return { settled, refused };
}

export const hasEnded = (applied: Omit<Applied, 'applyNumber'>) =>
  Object.values(endCodesOf(applied.afterSaleType)).includes(applyStateOf(applied) ?? -1);
