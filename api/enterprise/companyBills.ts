import { type None, notLoaded, read } from '../operation';
import type { PageData, Paging } from '../paging';

export type CompanyOverview = {
  enterpriseName: string;
  deliveryEnterpriseBillSummaryDto?: {
    monthNotPayBillAmountStr: string;
    totalNotPayBillAmount?: number | string;
  };
  enterpriseQrCodeUrl?: string;
  /** "0" or 0 for none. */
  logisticsBrokerId: string | number;
};

export type VehicleUse = {
  vehicleTypeName: string;
  vehicleTypePictureUrl?: string;
  deadLineStr: string;
  useCarTimes: number;
};

export type Bill = {
  enterpriseBillNum: string;
  enterpriseName: string;
  billAmountStr: string;
  useCarTimes: number;
  vehicleStartTimeStr: string;
  vehicleEndTimeStr: string;
  /** 0 unpaid, else paid. */
  paymentStatus: number;
};

export type Ride = {
  enterpriseName: string;
  createUserName: string;
  orderRealPayAmountStr: string;
  driverName: string;
  vehicleTypeName: string;
  totalDistance: string;
  createTimeStr: string;
};

type OfBill = Pick<Bill, 'enterpriseBillNum'>;

export const companyBills = {
  'delivery/common/deliveryEnterpriseManageInit': read.get<None, CompanyOverview>({
    absent: notLoaded,
  }),
  'order/status/deliveryEnterpriseUseCarAnalysis': read.get<{ searchMonth: string }, VehicleUse[]>({
    absent: [],
  }),
  'order/detail/deliveryEnterpriseBill': read.get<Paging, PageData<Bill>>(),
  'order/status/deliveryEnterpriseBillDetail': read.get<OfBill & Paging, PageData<Ride>>(),
  /** The address of the bill's document. */
  'order/status/deliveryEnterpriseBillDownLoad': read.get<OfBill, string>({ absent: '' }),
};
