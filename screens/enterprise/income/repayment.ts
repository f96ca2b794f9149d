import type { Repayment } from '@/api/enterprise/incomes';

export function repaymentText({ settlementComplete, settlementLate, days }: Repayment) {
  if (settlementComplete) return ' 还款期：每月15号，已结清';
  return settlementLate
    ? `还款期：每月15号，已逾期${days}天`
    : `还款期：每月15号，距还款日还剩${days}天`;
}
