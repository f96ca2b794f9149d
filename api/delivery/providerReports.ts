import { type None, notLoaded, read } from '../operation';
import type { Counts, Paging } from '../paging';

export type ProviderFigures = {
  todayOrderNum: number;
  theMonthOrderNum: number;
  totalOrderNum: number;
  /** 0 to 10, two a star. */
  startLevel: number;
  /** Per cent. */
  punctualityRate: number;
  orderTotalAmountDisplay: string;
};

export type Income = {
  changeDescription: string;
  createTime: string;
  /** Below zero for a deduction. */
  changAmount: number;
  changeAmountDisplay: string;
};

type Incomes = { userAccountHistoryDtoList?: Income[] };

/** The week is seven counts of orders, ending yesterday. */
export type ProviderReport = ProviderFigures & Incomes & { recentWeekOrderNum?: number[] };

/** Of the entry in the captain's list. */
type Member = { id: string };

const report = read.get<None, ProviderReport>({ signed: false, absent: notLoaded });

export const providerReports = {
  'order/status/deliveryDriverStatisticalReport': report,
  'order/status/errandRiderStatisticalReport': report,
  'order/status/deliveryManageMemberStatisticalReport': read.get<Member, ProviderFigures>({
    absent: notLoaded,
  }),
  'user/account/deliveryManageMemberAccountHistory': read.get<Member & Paging, Incomes & Counts>(),
};
