import { post, type None } from './operation';

/** What a company's QR code holds, as JSON text. */
export type JoinCode = { deliveryEnterpriseId: string | number; sharerId: string | number };

export const companyStaff = {
  'delivery/enterprise/staff/joinDeliveryEnterprise': post<
    JoinCode & { staffName: string },
    None
  >(),
};
