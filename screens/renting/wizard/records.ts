import type { HouseManager, HouseRecord } from '@/api/renting/houses';

export type IdCard = { frontIdcard: string; backIdcard: string };

/** Each is a data URI, a stored picture's address, or the name of its sample while there is none. */
export type Certificates = IdCard & { ownershipProve: string; delegationPicture: string };

export const samples = {
  frontIdcard: 'img_shfz_zheng',
  backIdcard: 'img_shfz_fan',
  ownershipProve: 'img_zheng_03',
  delegationPicture: 'img_zheng_04',
} as const satisfies Certificates;

/** The first step: who lists the house. */
export type ManagerStep = HouseManager & Certificates & { agentName: string; agentPhone: string };

/** The second step: what and where the house is. */
export type PlaceStep = {
  houseTittle: string;
  houseComment: string;
  deviceId: { deviceId: string }[];
  housePictureVoList: { isMain: number; pictureId: string }[];
  provinceId: string;
  province: string;
  cityId: string;
  city: string;
  areaId: string;
  area: string;
  townId: string;
  town: string;
  detailAddress: string;
  /** Region, detail address and community in one text. */
  exactAddress: string;
  /** The same of the stored house; empty for a new one, and once its region was picked again. */
  exactAddress1: string;
  housePosition: string;
};

/** What the first step hands on. */
export type WizardParams = {
  /** Empty for a new house. */
  houseId: string;
  /** The house that is edited. */
  houseInfo?: HouseRecord;
  addHouse1: ManagerStep;
  /** The first step's screen: success closes it and all above. */
  firstStep: string;
  /** Whether this wizard has sent its listing, which may have arrived without a reply. */
  sent: { current: boolean };
};
