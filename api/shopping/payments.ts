import { change, contested, type None, notLoaded, read } from '../operation';

/** 0 the balance, 1 WeChat Pay, 2 Alipay. */
type PayMethod = number;

export type CashierRecord = {
  orderRealPayAmount: number;
  orderRealPayAmountStr?: string;
  /** The payer's balance. */
  userAccount: number;
  payEndTime?: string;
  supportPayMethodDto?: { supportPayMethodList?: { payMethod: PayMethod }[] };
};

/** Both bodies are handed to the paying app as they come. */
export type WxPayDto = { appId: string; wxRespBody: Record<string, string> };
export type AliPayDto = { aliRespBody: string };

export type Prepayment = { payMethod?: PayMethod; wxPayDto?: WxPayDto; aliPayDto?: AliPayDto };

type WalletDetail = {
  changeDescription: string;
  createTime: string;
  changAmountStr: string;
};

export type WalletQuery = {
  /** "2026-03", or empty for this month and the one before. */
  assignTime: string;
  tradingChannel: number[] | '';
  /** 0 all, 1 income, 2 use. */
  incomeOrExpand: number;
};

type Month = 'currentMonth' | 'beforeMonth' | 'assignMonth';

export type Wallet = { userAccountStr?: string } & {
  [Field in `${Month}WalletDetailDtoList`]?: WalletDetail[];
} & { [Field in `${Month}${'getWallet' | 'UseWallet'}`]?: string };

export type WithdrawalBody = {
  alipayAccountVo?: { alipayAccount: string; realName: string };
  bankCardAccountVo?: { bankCardNumber: string; depositBank: string; realName: string };
  applyWithdrawalAmount: string;
  payPassword: string;
  operateRemark: string;
  platform: 0;
  /** 0 Alipay, 1 a bank card. */
  withdrawalMethod: 0 | 1;
};

export const payments = {
  'pay/cashierInit': read.get<{ orderNum: string }, CashierRecord>({ absent: notLoaded }),
  'pay/supportPayMethod': read.post<None, NonNullable<CashierRecord['supportPayMethodDto']>>(),
  /** 37: a wrong payment password. */
  'pay/prePay': change.post<
    { orderNum: string; payMethod?: PayMethod; password?: string },
    Prepayment,
    37
  >(),
  /** 2 once the number is paid. */
  'pay/paymentSchedule': read.get<{ orderNum: string }, { paymentSchedule?: number }>(),

  'userPersonalCenter/getMyWalletDetail': read.post<WalletQuery, Wallet>({ absent: notLoaded }),
  'user/account/userWithdrawalInit': read.get<
    { platform: 0 },
    { accountBalance?: string; withdrawalRulesUrl?: string }
  >({ absent: notLoaded }),
  'user/account/userWithdrawal': contested.post<WithdrawalBody, None>(),
};
