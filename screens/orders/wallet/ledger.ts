import type { Wallet, WalletDetail } from '@/api/payments';
import { fieldsOf, format, timeOf } from '@/core/format/dates';

export type Section = { title: string; income: string; use: string; rows?: WalletDetail[] };

/** The picked month alone; without one, the month of `today` and the one before. */
export function sectionsOf(wallet: Wallet, picked: string, today: number): Section[] {
  const section = (of: 'currentMonth' | 'beforeMonth' | 'assignMonth', title: string) => ({
    title,
    income: `获取${wallet[`${of}getWallet`] ?? ''}`,
    use: `${picked ? '使用 ' : '使用'}${wallet[`${of}UseWallet`] ?? ''}`,
    rows: wallet[`${of}WalletDetailDtoList`],
  });
  if (picked) return [section('assignMonth', `${picked}月`)];
  const { year, month } = fieldsOf(today);
  return [
    section('currentMonth', '本月'),
    section('beforeMonth', format(timeOf(year, month - 1), 'yyyy-MM月')),
  ];
}

export const signed = (amount: string) => (Number(amount) > 0 ? `+${amount}` : amount);
