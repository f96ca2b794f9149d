import { change, type None, notLoaded, read } from '../operation';
import type { Paged, Paging } from '../paging';
import type { ExpressCompany } from './parcels';

export type StationCertification = {
  serviceStationName?: string;
  legalPersonName?: string;
  cardList?: string[];
  contactPhone?: string;
  landlineNumber?: string;
  serviceStationAddress?: string;
  businessLicense?: string;
  serviceContract?: string;
};

/** A field that begins with `default` is 0 while the shop has none of its own. */
export type StationInformation = {
  serviceStationUrl?: string;
  defaultNotice?: number;
  notice?: string;
  /** "08:30-21:30" */
  businessHours?: string;
  distributionInformation?: string;
  defaultBackgroundMap?: number;
  backgroundMap?: string;
  defaultFrontMap?: number;
  frontMap?: string;
  defaultExpressMap?: number;
  expressMap?: string;
  serviceStationAuthenticationDto?: StationCertification;
};

export type StationPictureKey =
  'serviceStationUrlCode' | 'backgroundMapCode' | 'frontMapCode' | 'expressMapCode';

/** Only what changes. Pictures are data URIs, hours read "7:30". */
type StationUpdate = Partial<
  Record<StationPictureKey | 'notice' | 'businessStarHours' | 'businessEndHours', string>
>;

export type StationStaffMember = {
  userId: string;
  contactUser: string;
  contactPhone: string;
  /** 0 is the keeper. */
  role: number;
};

export type NewStaffMember = Record<'user' | 'userAccount' | 'idNumb' | 'userPassword', string>;

export type OperationRecord = {
  id: string;
  userNickName: string;
  customerIp: string;
  createTime: string;
  operatingDescription: string;
};

export type SmsPackage = { id: string; shortMessageNum: number; shortMessagePrice: string };

type SmsTopUpInfo = {
  serviceStationUrl?: string;
  serviceStationName?: string;
  shortMessageNum?: number;
  serviceStationShortMessageLadderList?: SmsPackage[];
};

export type SmsTopUpRecord = {
  rechargeQuantity: string;
  createDate: string;
  rechargeUnitPrice: string;
};

type SmsTopUps = {
  currentMonthServiceStationMessageInfoDetailDto?: SmsTopUpRecord[];
  lastMonthServiceStationMessageInfoDetailDto?: SmsTopUpRecord[];
  currentMonthTotalUse?: string;
  lastMonthTotalUse?: string;
};

const unsigned = { signed: false };

/** What the members of a station set for it. The server knows the station by the login. */
export const stationAdmin = {
  'station/serverStationInformation': read.post<None, StationInformation>({
    emptyBody: true,
    absent: notLoaded,
  }),
  'station/serverStationInformationUpdate': change.post<StationUpdate, None>({
    signed: false,
    pictures: true,
    silent: [819],
  }),

  'express/info/allExpressInfo': read.get<None, ExpressCompany[]>({ signed: false, absent: [] }),
  'station/express/manageCooperativeExpress': change.post<{ expressIdList: string[] }, None>(
    unsigned,
  ),

  'station/getServiceStationUser': read.get<
    None,
    { stationExpressUserInfoDto?: StationStaffMember[] }
  >(unsigned),
  'station/addStationUser': change.post<NewStaffMember, None>(),
  'station/deleteStationUser': change.post<{ stationUserId: string }, None>(),
  'station/serviceStationUserRecord': read.get<
    Paging,
    Paged<'operationRecordList', OperationRecord>
  >(unsigned),

  'station/shortMessageInfo/:id': read.get<{ id: string }, SmsTopUpInfo>({
    ...unsigned,
    absent: notLoaded,
  }),
  /** A top-up can be paid by its number alone: without one it has to be ordered anew. */
  'order/create/serviceStationMessageOrderCreateInfo': change.post<
    { serviceStationId: string; messageId: string },
    { orderNum: string }
  >({ absent: notLoaded }),
  /** `assignTime` is "2026-05", or empty for this month and the one before. */
  'station/shortMessageInfoDetail': read.post<
    { assignTime: string; serviceStationId: string },
    SmsTopUps
  >(unsigned),
};
