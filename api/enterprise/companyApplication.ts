import type { IdCardPictures } from '../delivery/providerApplications';
import { change, type None, read } from '../operation';

type Level = 'province' | 'city' | 'area' | 'town';

/** A municipality is a province with an empty city. */
export type CompanyAddress = Record<`${Level}Id` | `${Level}Name` | 'detailAddress', string>;

export type CompanyRecord = {
  enterpriseName: string;
  legalPersonName: string;
  contactPhone: string;
  /** "0" for none. */
  logisticsBrokerId: string;
  deliveryEnterpriseAddressDto: CompanyAddress;
  businessLicenseUrl: string;
  positivePictureUrl: string;
  negativePictureUrl: string;
  holdPictureUrl: string;
};

/** Empty for someone who never applied. */
export type CompanyApplication = Partial<CompanyRecord> & {
  id?: string;
  applyState?: number;
  approvalRecommend?: string;
  logisticsBrokerName?: string;
};

/** Each picture is a data URI, or the address of a stored one. */
export type NewCompany = IdCardPictures &
  Pick<
    CompanyRecord,
    'enterpriseName' | 'legalPersonName' | 'contactPhone' | 'logisticsBrokerId'
  > & {
    /** Empty for a first application. */
    id: string;
    businessLicenseCode: string;
    deliveryEnterpriseAddressVo: Record<
      `${Level}Id` | 'detailAddress' | 'contactPhone' | 'contactUser',
      string
    >;
  };

export const companyApplication = {
  'apply/deliveryEnterpriseApplyInit': read.get<None, CompanyApplication>(),
  'apply/saveOrUpdateDeliveryEnterpriseApply': change.post<NewCompany, None>({ pictures: true }),
};
