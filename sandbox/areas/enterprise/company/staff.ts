/*
 * Answers the calls about a company's staff: asking to join, listing the members, managing one of
 * them, and listing the rides one has sent. Any signed-in user may ask to join a company by its
 * id. The other calls begin with callersCompany and look for the member only there, so an id from
 * another company ends in the same refusal as an unknown one.
 */
import type { companyStaff } from '@/api/enterprise/companyStaff';
import {
  askToJoin,
  callersCompany,
  findCompany,
  manageStaff,
  nameIn,
  type Company,
  type Staff,
} from '@/sandbox/books/companies';
import { ridesOf } from '@/sandbox/books/delivery/bills';
import { personOf } from '@/sandbox/books/people';
import { minuteText } from '@/sandbox/books/time';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { required } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';
import { pageData, rideView } from './views';

/**
 * The id is turned into text before comparing, so a number sent by the client matches as well.
 */
const memberOf = ({ staff }: Company, id: string) =>
  staff.find((member) => member.id === String(id)) ?? refuse(400, '员工不存在');

/**
 * Rides carry the sender's user id, not the id of the staff entry, so the match has to be on
 * userId.
 */
const ridesBy = (town: Town, company: Company, { userId }: Staff) =>
  ridesOf(town, company).filter(({ ownerId }) => ownerId === userId);

export const companyStaffHandlers: Handlers<typeof companyStaff> = {
  'delivery/enterprise/staff/joinDeliveryEnterprise'(town, call) {
    const { userId } = signedIn(call);
    const { deliveryEnterpriseId, sharerId, staffName } = call.params;
    const company = findCompany(town, deliveryEnterpriseId);
    const name = required(staffName, '姓名不能为空');
    askToJoin(town, company, { userId, name, sharerId: String(sharerId) });
    return {};
  },

  'delivery/enterprise/staff/enterpriseStaffSearch'(town, call) {
    const company = callersCompany(town, call);
    // Reverses a copy, since reverse works in place and would otherwise turn the company's own
    // list around on each call. The latest entries come first.
    return pageData([...company.staff].reverse(), call.params, (member) => ({
      id: member.id,
      userAvatarUrl: personOf(town, member.userId).userAvatarUrl,
      userName: member.name,
      sharerUserName: nameIn(town, company, member.sharerId),
      createTimeStr: minuteText(member.askedAt),
      staffState: member.state,
      deliveriesNum: ridesBy(town, company, member).length,
    }));
  },

  'delivery/enterprise/staff/agreeDeliveryEnterpriseStaff'(town, call) {
    manageStaff(memberOf(callersCompany(town, call), call.params.id), call.params.manageType);
    return {};
  },

  'order/status/deliveryEnterpriseStaffUseCarDetail'(town, call) {
    const company = callersCompany(town, call);
    const rides = ridesBy(town, company, memberOf(company, call.params.id));
    return pageData(rides, call.params, (ride) => rideView(town, ride));
  },
};
