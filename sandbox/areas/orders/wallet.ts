/*
 * Keeps the money side of a user's account: it seeds past income, lists the wallet by month and
 * takes withdrawals. Both the listing and the withdrawal start from the signed-in person, and
 * amounts are converted to cents on the way in and to yuan text on the way out. `ledgerOf` does
 * the monthly sums for the listing, while `targetOf` checks where a withdrawal goes before any
 * money moves. An act lets money be credited to an account from outside the app.
 */
import type { payments, WalletQuery, WithdrawalBody } from '@/api/shopping/payments';
import { settingsOf } from '@/sandbox/areas/accounts/settings';
import {
  addPoints,
  balanceOf,
  centsOf,
  channels,
  credit,
  sumOf,
  walletOf,
  withdraw,
  yuan,
  type Channel,
} from '@/sandbox/books/money';
import { personOfAccount } from '@/sandbox/books/people';
import { asOf, day, hour, monthBefore, monthOf, timeText } from '@/sandbox/books/time';
import { page } from '@/sandbox/server/addresses';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';

export function seedWallets(town: Town) {
  // Amounts here are in yuan and pass through `centsOf` below, unlike the withdrawal further down,
  // which is given in cents.
  const income: [account: string, daysAgo: number, yuan: number, Channel, string][] = [
    ['13800000001', 88, 3200, channels.renting, '租房押金退还'],
    ['13800000001', 71, 18.6, channels.cloudStore, '云秀分享佣金'],
    ['13800000001', 54, 12, channels.parcels, '快递延误赔付'],
    ['13800000001', 39, 26.4, channels.cloudStore, '云秀分享佣金'],
    ['13800000001', 27, 20, channels.station, '邀请邻居奖励'],
    ['13800000001', 16, 8, channels.errands, '跑腿超时赔付'],
    ['13800000001', 6, 15, channels.freight, '拉货迟到补偿'],
    ['13800000001', 0, 9.8, channels.cloudStore, '云秀分享佣金'],
    ['13800000002', 45, 1500, channels.renting, '租房押金退还'],
    ['13800000002', 3, 20, channels.station, '邀请邻居奖励'],
    ['13800000004', 95, 20_000, channels.supply, '开站进货补贴'],
  ];
  const start = town.now();
  const idOf = (account: string) => personOfAccount(town, account).userId;
  for (const [account, daysAgo, amount, channel, description] of income) {
    // Two hours are taken off besides the days, so income from 0 days ago also lies in the past.
    asOf(town, start - daysAgo * day - 2 * hour, () =>
      credit(town, { userId: idOf(account), cents: centsOf(amount), channel, description }),
    );
  }
  // Booked after the income, so the balance covers it: 50,000 cents are 500 yuan, against 3200
  // yuan received 88 days ago.
  asOf(town, start - 33 * day, () => withdraw(town, idOf('13800000001'), 50_000, '支付宝'));
  asOf(town, start - 90 * day, () => addPoints(town, idOf('13800000001'), 800, '新人礼包'));
}

function ledgerOf(town: Town, userId: string, month: string, query: WalletQuery) {
  // No channel, or an empty list, means no filter. The type is widened so that `includes` accepts
  // any entry's channel.
  const wanted: unknown[] = query.tradingChannel || [];
  const entries = walletOf(town, userId).filter(
    ({ at, channel }) => monthOf(at) === month && (!wanted.length || wanted.includes(channel)),
  );
  const income = entries.filter(({ cents }) => cents > 0);
  const use = entries.filter(({ cents }) => cents < 0);
  // `incomeOrExpand` picks the rows: 0 for all, 1 for income, 2 for spending, anything else for
  // all again. The totals ignore this choice. Entries of 2640 and -50000 cents give an income of
  // 2640 and a use of 50000, positive, while the rows keep their sign.
  return {
    rows: ([entries, income, use][query.incomeOrExpand] ?? entries).map((entry) => ({
      changeDescription: entry.description,
      createTime: timeText(entry.at),
      changAmountStr: yuan(entry.cents),
    })),
    income: yuan(sumOf(income, ({ cents }) => cents)),
    use: yuan(sumOf(use, ({ cents }) => -cents)),
  };
}

/**
 * Returns the text that names the destination, or refuses. Method 0 is Alipay; every other value
 * is treated as a bank card.
 */
function targetOf({ withdrawalMethod, alipayAccountVo, bankCardAccountVo: card }: WithdrawalBody) {
  if (withdrawalMethod === 0) {
    return alipayAccountVo?.alipayAccount ? '支付宝' : refuse(400, '支付宝账号不能为空');
  }
  if (!card?.depositBank || !card.realName) refuse(400, '请填写完整的银行卡信息');
  if (!/^\d{16,19}$/.test(card.bankCardNumber)) refuse(400, '银行卡号应为16至19位数字');
  // Just the last four digits go into the text, which the length check above guarantees to exist.
  return `${card.depositBank}（尾号${card.bankCardNumber.slice(-4)}）`;
}

/**
 * The payment operations share the same API type but aren't answered by this table, so they are
 * taken out for the type to demand no handler for them.
 */
type Operations = Omit<typeof payments, `pay/${string}`>;

export const walletHandlers: Handlers<Operations> = {
  'userPersonalCenter/getMyWalletDetail'(town, call) {
    const { userId } = signedIn(call);
    const read = (month: string) => ledgerOf(town, userId, month, call.params);
    const userAccountStr = yuan(balanceOf(town, userId));
    // With a month given, that month alone is answered, under its own field names; otherwise this
    // month and the one before. The balance is today's in both cases.
    if (call.params.assignTime) {
      const picked = read(call.params.assignTime);
      return {
        userAccountStr,
        assignMonthWalletDetailDtoList: picked.rows,
        assignMonthgetWallet: picked.income,
        assignMonthUseWallet: picked.use,
      };
    }
    const month = monthOf(town.now());
    const [current, before] = [read(month), read(monthBefore(month))];
    return {
      userAccountStr,
      currentMonthWalletDetailDtoList: current.rows,
      currentMonthgetWallet: current.income,
      currentMonthUseWallet: current.use,
      beforeMonthWalletDetailDtoList: before.rows,
      beforeMonthgetWallet: before.income,
      beforeMonthUseWallet: before.use,
    };
  },

  'user/account/userWithdrawalInit': (town, call) => ({
    accountBalance: yuan(balanceOf(town, signedIn(call).userId)),
    withdrawalRulesUrl: page('withdrawal-rules'),
  }),

  'user/account/userWithdrawal'(town, call) {
    const person = signedIn(call);
    const { applyWithdrawalAmount, payPassword, operateRemark } = call.params;
    const cents = centsOf(applyWithdrawalAmount);
    // Written as a negation so that `NaN` from an unreadable amount is refused too; `cents <= 0`
    // would let it through.
    if (!(cents > 0)) refuse(400, '提现金额不正确');
    // Amount, destination and password are checked in this order, and the withdrawal comes after
    // them, so a refusal leaves the balance as it was.
    const target = targetOf(call.params);
    const own = settingsOf(town, person).payPassword;
    if (!own) refuse(400, '您还没有设置支付密码，请先到设置中设置');
    // Has a code of its own, unlike the other refusals here, so the app can tell a wrong password
    // from a bad form.
    if (own !== payPassword) refuse(37, '交易密码错误');
    withdraw(town, person.userId, cents, target, operateRemark);
    call.say('提现申请已提交，预计1-3个工作日到账');
    return {};
  },
};

export const walletActs: Acts = {
  creditWallet(town, { account, amount, description = '平台补贴' }) {
    const person = personOfAccount(town, account);
    // The same negated test as for withdrawals. It throws a plain error instead of calling
    // `refuse`, and does so before anything is credited.
    if (!(centsOf(amount) > 0)) throw new Error('amount: yuan, such as 100');
    credit(town, {
      userId: person.userId,
      cents: centsOf(amount),
      channel: channels.mall,
      description: String(description),
    });
  },
};
