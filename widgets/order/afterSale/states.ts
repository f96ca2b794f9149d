import { afterSaleKinds, type Applied } from '@/api/shopping/afterSale';

export const afterSaleKind = (afterSaleType: number | undefined) =>
  afterSaleType === 2 ? '退款' : afterSaleType === 1 ? '退货' : '换货';

export const applyStateOf = (applied: Omit<Applied, 'applyNumber'>) =>
  applied.afterSaleType === afterSaleKinds.refund
    ? applied.refundApplyState
    : applied.returnExchangeApplyState;

const waiting = '请耐心等候，商家处理中...';

/** How a buyer reads an application, a customer or a station; each words a success itself. */
export function buyerStateLine<Success>(applied: Omit<Applied, 'applyNumber'>, success: Success) {
  const lines =
    applied.afterSaleType === afterSaleKinds.refund
      ? [waiting, success]
      : [waiting, '商家已同意，请寄回商品', success];
  return lines[applyStateOf(applied) ?? -1] ?? '商家已拒绝';
}

/** The codes with which an application ends. */
export const endCodesOf = (afterSaleType: number) =>
  afterSaleType === afterSaleKinds.refund ? { settled: 1, refused: 2 } : { settled: 2, refused: 4 };

export const hasEnded = (applied: Omit<Applied, 'applyNumber'>) =>
  Object.values(endCodesOf(applied.afterSaleType)).includes(applyStateOf(applied) ?? -1);
