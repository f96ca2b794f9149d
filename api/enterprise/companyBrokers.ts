import { change, type None, read } from '../operation';
import type { PageData, Paging } from '../paging';

/** The broker's id of a company that has none. */
export const noBroker = '0';

export type ListedBroker = {
  id: string;
  contactUser: string;
  brokerNumber: string;
  /** 0 to 10. */
  starLevel: number;
  /** This month's; for the company's own broker, all for the company. */
  monthServicesNumber: number;
  /** In a search, "..." stands for the hidden digits. */
  contactPhone: string;
  userAvatarUrl: string;
};

/** Empty where there is no such broker. */
type BrokerDetail = Partial<ListedBroker> & { historicalAchievements?: string };

export const companyBrokers = {
  'delivery/enterprise/logisticsBroker/logisticsBrokerSearch': read.get<
    { keyWords: string } & Paging,
    PageData<ListedBroker>
  >(),
  'delivery/enterprise/logisticsBroker/logisticsBrokerDetail': read.get<
    { brokerManage: boolean; id: string },
    BrokerDetail
  >(),
  'delivery/enterprise/logisticsBroker/updateLogisticsBroker': change.post<
    { updateLogisticsBrokerId: string },
    None
  >(),
};
