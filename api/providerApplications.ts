import type { Code } from './delivery';
import { get, type None } from './operation';

export type RiderApplication = {
  id?: string;
  /** Absent for someone who never applied; 0 or 1 under review, 3 approved, 4 refused. */
  applyState?: number | null;
  approvalRecommend?: string;
  riderName?: string;
  contactPhone?: string;
  identityNumber?: string;
  positivePictureUrl?: string;
  negativePictureUrl?: string;
  holdPictureUrl?: string;
};

export type DriverApplication = {
  id?: string;
  /** Numbered like a rider's `applyState`. */
  recordState?: number | null;
  approvalRecommend?: string;
  driverName?: string;
  contactPhone?: string;
  emergencyContact?: string;
  emergencyContactPhone?: string;
  /** The ids of the saved documents. */
  identityCard?: string;
  drivingLicense?: string;
  /** Name and id of the chosen licence class. */
  drivingLicenseName?: string;
  drivingLicenseType?: string;
  allCanUseDrivingLicenseType?: Code[];
};

export const providerApplications = {
  'apply/riderApplyInit': get<None, RiderApplication>({ signed: false }),
  'apply/deliveryApplyInit': get<None, DriverApplication>({ signed: false }),
};
