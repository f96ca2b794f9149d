import type { Wallet } from '@/api/shopping/payments';
import { ledgerMonths } from '@/widgets/kit/lists/MonthSection';

const signed = (amount: string) => (Number(amount) > 0 ? `+${amount}` : amount);

export const sectionsOf = (wallet: Wallet, picked: string, today: number) =>
  ledgerMonths(picked, today).map(({ of, title }) => {
    const entries = wallet[`${of}WalletDetailDtoList`] ?? [];
    return {
      title,
      income: `获取${wallet[`${of}getWallet`] ?? ''}`,
      use: `${picked ? '使用 ' : '使用'}${wallet[`${of}UseWallet`] ?? ''}`,
      empty: entries.length === 0,
      rows: entries.map((entry) => ({
        leftText: entry.changeDescription,
        time: entry.createTime,
        rightText: signed(entry.changAmountStr),
      })),
    };
  });
