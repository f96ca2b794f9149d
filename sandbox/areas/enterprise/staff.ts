/*
 * Lets a signed-in user ask to join a company under a name of their own, with the company looked
 * up first and the request itself left to `askToJoin`.
 */
import type { companyStaff } from '@/api/companyStaff';
import { askToJoin, findCompany } from '@/sandbox/books/companies';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';

export const companyStaffHandlers: Handlers<typeof companyStaff> = {
  'delivery/enterprise/staff/joinDeliveryEnterprise'(town, call) {
    const { userId } = signedIn(call);
    const { deliveryEnterpriseId, sharerId, staffName } = call.params;
    const company = findCompany(town, deliveryEnterpriseId);
    // Trimming comes first, so a name of spaces alone becomes empty and is refused.
    const name = staffName?.trim() || refuse(400, '请输入有效的姓名');
    askToJoin(town, company, { userId, name, sharerId: String(sharerId) });
    return {};
  },
};
