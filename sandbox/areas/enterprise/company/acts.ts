import { seedFreightOrder } from '@/sandbox/areas/freight/seeds';
import { askToJoin, companyOf } from '@/sandbox/books/companies';
import { freightStatus } from '@/sandbox/books/delivery/freightOrders';
import { payingCompanyOf } from '@/sandbox/books/delivery/rides';
import { personOfAccount } from '@/sandbox/books/people';
import { hour } from '@/sandbox/books/time';
import type { Acts } from '@/sandbox/server/door';

const usualOwner = '13800000011';

export const companyActs: Acts = {
  /** {account, owner, name}: someone scans the code of this owner's company. */
  joinCompany(town, { account = '13800000002', owner = usualOwner, name }) {
    const { userId, userNickName } = personOfAccount(town, account);
    const sharerId = personOfAccount(town, owner).userId;
    const company = companyOf(town, sharerId);
    if (!company) throw new Error('owner: an account of a company');
    askToJoin(town, company, { userId, name: String(name ?? userNickName), sharerId });
  },

  /** {account}: this owner or member of staff ordered a ride an hour ago, and it is done. */
  finishRide(town, { account = usualOwner }) {
    const ownerId = personOfAccount(town, account).userId;
    const companyId = payingCompanyOf(town, ownerId)?.id;
    if (!companyId) throw new Error("account: a company's owner or accepted staff");
    const ride = seedFreightOrder(town, {
      ownerId,
      companyId,
      status: freightStatus.done,
      ago: hour,
    });
    return { orderNum: ride.orderNum, enterpriseBillNum: ride.billNum };
  },
};
