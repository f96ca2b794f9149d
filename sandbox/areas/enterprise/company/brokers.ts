import { noBroker, type companyBrokers, type ListedBroker } from '@/api/enterprise/companyBrokers';
import { approvedBrokers, brokerOf, type Broker } from '@/sandbox/books/brokers';
import { callersCompany, type Company } from '@/sandbox/books/companies';
import { sharedRidesOf } from '@/sandbox/books/delivery/rides';
import { monthOf } from '@/sandbox/books/time';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { pageData } from './views';

/** Nothing for the choice of none; someone who is no broker is refused. */
export const chosenBrokerId = (town: Town, id: string) =>
  String(id) === noBroker
    ? undefined
    : (brokerOf(town, String(id)) ?? refuse(400, '物流经纪人不存在')).userId;

/** Counts all services for a company, or without one those of this month. */
function brokerView(town: Town, broker: Broker, company?: Company): ListedBroker {
  const served = sharedRidesOf(town, broker.userId).filter(({ companyId, endedAt }) =>
    company ? companyId === company.id : monthOf(endedAt) === monthOf(town.now()),
  );
  return {
    id: broker.userId,
    contactUser: broker.name,
    brokerNumber: broker.number,
    starLevel: broker.starLevel,
    monthServicesNumber: served.length,
    contactPhone: broker.phone,
    userAvatarUrl: broker.avatar,
  };
}

export const companyBrokerHandlers: Handlers<typeof companyBrokers> = {
  'delivery/enterprise/logisticsBroker/logisticsBrokerSearch'(town, call) {
    signedIn(call);
    const words = (call.params.keyWords ?? '').trim().toLowerCase();
    const found = approvedBrokers(town).filter(({ name, number }) =>
      [name, number].some((text) => text.toLowerCase().includes(words)),
    );
    return pageData(found, call.params, (broker) => ({
      ...brokerView(town, broker),
      contactPhone: `${broker.phone.slice(0, 3)}...${broker.phone.slice(7)}`,
    }));
  },

  'delivery/enterprise/logisticsBroker/logisticsBrokerDetail'(town, call) {
    signedIn(call);
    const company = call.params.brokerManage === 'true' ? callersCompany(town, call) : undefined;
    const broker = brokerOf(town, call.params.id);
    if (!broker) return {};
    return { ...brokerView(town, broker, company), historicalAchievements: broker.achievements };
  },

  'delivery/enterprise/logisticsBroker/updateLogisticsBroker'(town, call) {
    const company = callersCompany(town, call);
    company.brokerId = chosenBrokerId(town, call.params.updateLogisticsBrokerId);
    return {};
  },
};
