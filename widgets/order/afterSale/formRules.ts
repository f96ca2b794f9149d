/*
 * Holds the form's rules as pure functions: the kinds on offer, how a chosen reason enters the
 * explanation, how an amount is held under the ceiling and which gap is reported first. `capped`
 * serves `useRefundAmount` while the buyer types, and `refundAmountOf` once more for the number
 * that is sent.
 */
import { afterSaleKinds, type AfterSaleKind, type RefundCeiling } from '@/api/shopping/afterSale';
import { firstFailure } from '@/core/input/firstFailure';
import { isPhone } from '@/core/input/inputRules';
import { afterSaleKind } from './states';

/** In the order of the wheel. */
export const kindChoices: readonly { kind: AfterSaleKind; typeName: string }[] = [
  { kind: afterSaleKinds.refund, typeName: '我要退款(无需退货)' },
  { kind: afterSaleKinds.return, typeName: '退货' },
  { kind: afterSaleKinds.exchange, typeName: '换货' },
];

/** The explanation once a reason was chosen: it takes the place of the reason before it. */
export function withReason(explanation: string, chosen: string, previous: string) {
  if (!explanation) return chosen;
  if (explanation.includes(chosen)) return explanation;
  // Only the first occurrence is replaced. The replacement is a function so that a `$` in a reason
  // stays literal.
  if (explanation.includes(previous)) return explanation.replace(previous, () => chosen);
  return `${explanation}，${chosen}`;
}

/**
 * Works on text, so an amount within the ceiling stays as typed, "5." included. Against a ceiling
 * of 20, "99" becomes "20.00".
 */
export const capped = (amount: string, { maxRefundAmount, maxRefundAmountStr }: RefundCeiling) =>
  Number(amount) > maxRefundAmount ? maxRefundAmountStr : amount;

export function refundAmountOf(kind: AfterSaleKind, amount: string, ceiling: RefundCeiling) {
  if (kind === afterSaleKinds.exchange) return 0;
  return amount ? Number(capped(amount, ceiling)) : ceiling.maxRefundAmount;
}

type Filled = { kind: AfterSaleKind; anyTicked: boolean; phone: string; explanation: string };

/** What can be told without the server's ceiling. */
export const firstGap = ({ kind, anyTicked, phone, explanation }: Filled) =>
  firstFailure([
    [!anyTicked, `请勾选要${afterSaleKind(kind)}的商品哦`],
    [!phone, '请输入您的联系方式'],
    [!isPhone(phone), '请输入有效的手机号码'],
    [!explanation, '请选择或者输入申请原因'],
  ]);
