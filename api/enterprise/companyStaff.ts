import { change, type None, read } from '../operation';
import type { PageData, Paging } from '../paging';
import type { Ride } from './companyBills';

/** What a company's QR code holds, as JSON text. */
export type JoinCode = { deliveryEnterpriseId: string | number; sharerId: string | number };

export const staffStates = { asking: 0, accepted: 1, refused: 2, stopped: 3 } as const;
export const manageTypes = { agree: 0, refuse: 1, enable: 2, stop: 3 } as const;
export type ManageType = (typeof manageTypes)[keyof typeof manageTypes];

export type StaffMember = {
  id: string;
  userAvatarUrl: string;
  userName: string;
  /** Whose code was scanned. */
  sharerUserName: string;
  createTimeStr: string;
  staffState: number | string;
  deliveriesNum: number;
};

export const companyStaff = {
  'delivery/enterprise/staff/joinDeliveryEnterprise': change.post<
    JoinCode & { staffName: string },
    None
  >(),
  'delivery/enterprise/staff/enterpriseStaffSearch': read.get<Paging, PageData<StaffMember>>(),
  'delivery/enterprise/staff/agreeDeliveryEnterpriseStaff': change.post<
    { id: string; manageType: ManageType },
    None
  >(),
  'order/status/deliveryEnterpriseStaffUseCarDetail': read.get<
    { id: string } & Paging,
    PageData<Ride>
  >(),
};
