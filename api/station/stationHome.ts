import { type None, notLoaded, read } from '../operation';

type SaleCounts = Record<
  'toBePaid' | 'consignment' | 'goodsToBeReceived' | 'completed' | 'afterSale',
  number
>;

export type Dashboard = Partial<
  SaleCounts & {
    serverStationId: string;
    serviceStationName: string;
    /** 0: open. */
    businessStatus: number;
    salesThisMonth: string;
    salesOfLastMonth: string;
    monthOnMonthSales: string;
    orderQuantityOfThisMonth: number;
    /** 0: the station runs a life circle. */
    lifeCircleSate: number;
    lifeCircleId: string;
  }
>;

export type IncomeKind = { incomeType: string; percent: string; amountOfMoney: string };

export type IncomeAnalysis = Partial<{
  dailyIncomeTimeDtoList: string[];
  /** One for each day. */
  dailyIncomeDtoList: string[];
  /** The ring's slices, their names and their colours. */
  dailyIncomeMap: { name: string; value: number }[];
  dailyIncomeList: string[];
  colorList: string[];
  incomeStatisticsList: IncomeKind[];
}>;

export const incomePeriods = { week: 0, thirtyDays: 1, month: 2 } as const;

export const stationHome = {
  'order/status/getStationAppInformation': read.get<None, Dashboard>({ absent: notLoaded }),
  /** `unreadMessages` is 0 while there are some. */
  'commonMessage/serviceStationMessagePrompt': read.get<
    { messageTypeSet: number[]; chatRoleList: number[] },
    { unreadMessages?: number }
  >({ absent: notLoaded }),
  /** `moth` ("03") and `year` count only for the period `month`. */
  'order/status/serviceStationAppDataAnalysis': read.get<
    { collation: number; moth: string; year: string },
    IncomeAnalysis
  >({ absent: notLoaded }),
};
