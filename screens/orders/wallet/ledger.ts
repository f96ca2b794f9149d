import type { Wallet } from '@/api/shopping/payments';
import { toCents } from '@/core/format/money';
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

/** The latest withdrawals of one amount. Entries have no ids: a time and a number tell them apart. */
export function withdrawalsOf(amount: string, wallet: Wallet) {
  const { currentMonthWalletDetailDtoList = [], beforeMonthWalletDetailDtoList = [] } = wallet;
  const times = [...currentMonthWalletDetailDtoList, ...beforeMonthWalletDetailDtoList]
    .filter(({ changAmountStr }) => toCents(changAmountStr) === -toCents(amount))
    .filter(({ changeDescription }) => changeDescription?.includes('提现'))
    .map(({ createTime }) => createTime);
  return times.map(
    (time, at) => `${time} ${times.slice(at).filter((each) => each === time).length}`,
  );
}
