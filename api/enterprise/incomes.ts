import { read } from '../operation';
import type { PageData, Paging } from '../paging';

/** "yyyy-MM" */
type OfMonth = { searchMonth: string };

export type MonthPageQuery = OfMonth & Paging;

/** What a page of one month's records tells besides them. */
export type IncomeMonth = {
  monthlyIncome?: string;
  hasNextPage?: boolean;
  /** The month before has records. */
  hasPreMonthData?: boolean;
  /** Some earlier month has. */
  hasPreData?: boolean;
};

type AgentIncome = { changeDescription: string; createTime: string; changAmount: string };

export type CategoryIncome = {
  categoryName: string;
  categoryIncome: string;
  orderAmount: number;
  deadLineStr: string;
  tradingChannel: number;
};

type RideShare = { enterpriseName: string; changAmount: string; createTimeStr: string };

type BrokerIncome = RideShare & {
  driverName: string;
  vehicleTypeName: string;
  totalDistance: string;
};

export type Repayment = {
  settlementComplete: boolean;
  settlementLate: boolean;
  /** Overdue, or left until the day of repayment. */
  days: number;
};

export type CompanyIncome = Repayment & {
  deliveryEnterpriseId: string;
  enterpriseAvatarUrl?: string;
  enterpriseName: string;
  deadLineStr: string;
  useCarTimes: number;
  totalIncomingStr: string;
};

export const incomes = {
  'user/account/areaAgentAccountHistory': read.get<
    MonthPageQuery,
    IncomeMonth & { userAccountHistoryDtoList?: AgentIncome[] }
  >(),
  'user/account/areaAgentAccountStatistics': read.get<OfMonth, CategoryIncome[]>({ absent: [] }),
  'user/account/logisticsBrokerIncomingHistory': read.get<
    MonthPageQuery,
    IncomeMonth & { logisticsBrokerIncomingHistoryDetailDtoList?: BrokerIncome[] }
  >(),
  'user/account/logisticsBrokerIncomingStatistics': read.get<
    MonthPageQuery,
    PageData<CompanyIncome>
  >(),
  'user/account/logisticsBrokerIncomingStatisticsDetail': read.get<
    MonthPageQuery & { deliveryEnterpriseId: string },
    PageData<RideShare & { createUserName: string }>
  >(),
};
