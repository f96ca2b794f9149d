import type { WithdrawalBody } from '@/api/shopping/payments';
import { toCents } from '@/core/format/money';
import { firstFailure } from '@/core/input/firstFailure';
import { moneyInput } from '@/core/input/moneyInput';

export const emptyForm = {
  amount: '',
  alipayAccount: '',
  bankCardNumber: '',
  depositBank: '',
  realName: '',
  payPassword: '',
  operateRemark: '',
};

export type Form = typeof emptyForm;
export type Target = WithdrawalBody['withdrawalMethod'];

/** Unlike other amounts, a leading point is dropped. */
export const amountInput = (typed: string) =>
  moneyInput(typed.replace(/[^\d.]/g, '').replace(/^\./, ''));

export const failureOf = (form: Form, target: Target, balance: string) =>
  firstFailure([
    [!(Number(form.amount) > 0), '请输入大于0的提现金额'],
    [toCents(balance) < toCents(form.amount), '提现金额不能大于余额'],
    [target === 0 && !form.alipayAccount, '请输入支付宝账号'],
    [target === 1 && !form.bankCardNumber, '请输入银行卡账号'],
    [target === 1 && !form.depositBank, '请输入开户行！'],
    [target === 1 && !form.realName, '请输入真实姓名！'],
    [!form.payPassword, '请输入交易密码！'],
  ]);

export function bodyOf(form: Form, target: Target): WithdrawalBody {
  const { alipayAccount, bankCardNumber, depositBank, realName } = form;
  return {
    ...(target === 0
      ? { alipayAccountVo: { alipayAccount, realName } }
      : { bankCardAccountVo: { bankCardNumber, depositBank, realName } }),
    applyWithdrawalAmount: form.amount,
    payPassword: form.payPassword,
    operateRemark: form.operateRemark.trim(),
    platform: 0,
    withdrawalMethod: target,
  };
}
