import { change, type None, read } from '../operation';
import type { Code } from './delivery';

export type RiderApplication = {
  id?: string;
  /** Absent for someone who never applied; else one of `applyStates`, a draft counting as pending. */
  applyState?: number;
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
  recordState?: number;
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

/** Each picture is a data URI, or the address of a stored one. */
export type IdCardPictures = {
  positivePictureCode: string;
  negativePictureCode: string;
  holdPictureCode: string;
};

export type IdentityCard = {
  id?: string;
  positivePicture?: string;
  negativePicture?: string;
  holdPicture?: string;
};

export type DrivingLicense = {
  id?: string;
  positivePagePicture?: string;
  auxiliaryPagePicture?: string;
};

export type RiderFields = { riderName: string; contactPhone: string; identityNumber: string };

export type DriverFields = {
  driverName: string;
  contactPhone: string;
  emergencyContact: string;
  emergencyContactPhone: string;
};

/** The documents are left out where this phone holds no id of them. */
export type DriverDocuments = { identityCard?: string; drivingLicense?: string };

/** Empty for a first one. */
type Id = { id: string };

export const providerApplications = {
  'apply/riderApplyInit': read.get<None, RiderApplication>({ signed: false }),
  'apply/deliveryApplyInit': read.get<None, DriverApplication>({ signed: false }),
  'apply/saveOrUpdateRiderApply': change.post<RiderFields & IdCardPictures & Id, None>({
    pictures: true,
  }),
  'apply/saveOrUpdateDeliveryApply': change.post<
    DriverFields & DriverDocuments & Id & { drivingLicenseType: string },
    None
  >(),
  'id/initIdentityCardInfo': read.post<None, IdentityCard>({ emptyBody: true }),
  'id/saveOrUpdateIdCard': change.post<IdCardPictures & Id, Partial<Id>>({ pictures: true }),
  'drivingLicense/initDrivingLicenseInfo': read.post<None, DrivingLicense>({
    emptyBody: true,
  }),
  'drivingLicense/saveOrUpdateDrivingLicense': change.post<
    { positivePagePictureCode: string; auxiliaryPagePictureCode: string } & Id,
    Partial<Id>
  >({ pictures: true }),
};
