import { change, type None, read } from '../operation';

type Level = 'province' | 'city' | 'area' | 'town';

/** A municipality is a province with an empty city. */
type StationAddress = Partial<
  Record<`${Level}Id` | `${Level}Name` | 'id' | 'detailAddress', string>
>;

export type StationApplication = {
  /** Absent until page 1 is saved. */
  id?: string;
  /** One of `applyStates`; a draft counts as pending. */
  applyState?: number;
  /** 1: the form may still be edited. */
  continueSubmit?: number;
  approvalRecommend?: string;
  legalPersonName?: string;
  contactPhone?: string;
  landlineNumber?: string;
  positivePictureUrl?: string;
  negativePictureUrl?: string;
  serviceContractUrl?: string;
  shopName?: string;
  shopPhotosUrl?: string;
  businessLicenseUrl?: string;
  serviceStationAddressDto?: StationAddress;
  /** How to sign the contract. */
  usageMethod?: string;
  serviceContractTplUrl?: string;
  serviceContractTplWithSealUrl?: string;
};

/** Fields that end in `Code` are pictures, as data URIs. */
export type ApplicantPage = {
  page: 1;
  id: string;
  legalPersonName: string;
  contactPhone: string;
  landlineNumber: string;
  serviceContractCode: string;
  positivePictureCode: string;
  negativePictureCode: string;
};

export type ShopPage = {
  page: 2;
  id: string;
  shopName: string;
  businessLicenseCode: string;
  shopPhotosCode: string;
  serviceStationAddressVo: Record<`${Level}Id` | 'id' | 'detailAddress', string>;
};

export const stationApplication = {
  'apply/serviceStationApplyInit': read.get<None, StationApplication>({ signed: 'either' }),
  'apply/saveOrUpdateServiceStationApply': change.post<ApplicantPage | ShopPage, { id?: string }>({
    pictures: true,
  }),
};
