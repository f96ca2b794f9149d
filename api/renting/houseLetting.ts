import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paging } from '../paging';
import type { HouseAddress, HouseOption, HousePage, ManagedHouse } from './houses';

/** The pictures are data URIs. */
export type ManagerBody = {
  manageType: number;
  landlordName: string;
  landlordPhone: string;
  frontIdcard: string;
  backIdcard: string;
  ownershipProve: string;
  houseId: string;
} & (
  | { id: string }
  | { manageId: string; agentName: string; agentPhone: string; delegationPicture: string }
);

export type ListingBody = {
  houseManageInfoVo: ManagerBody;
  houseAddressInfoVo: HouseAddress;
  houseDeviceInfoVoList: { deviceId: string }[];
  /** `pictureId` is the photo itself, as a data URI. */
  housePictureVoList: { isMain: number; pictureId: string }[];
  houseTittle: string;
  houseComment: string;
  housePosition: string;
  rentType: number;
  roomNum: number;
  parlaurNum: number;
  bathroomNum: number;
  houseDeco: string;
  houseAddress: string;
  totalFloor: number;
  houseFloor: number;
  houseArea: string;
  houseRent: string;
  renttimeId: string;
  payId: string;
  serviceId: string;
  rentFee: string;
  /** Empty for a new house. */
  id: string;
};

export type Facility = { id: string; deviceName: string };
export type Reason = { codeValue: string };

/** A viewing as the station sees it. */
export type StationViewing = {
  id: string;
  reserveStatus: number;
  userName?: string;
  /** "yyyy-MM-dd HH:mm:ss" */
  reserveTime?: string;
  reserveComment?: string;
};

/** What a leaser said after a viewing. */
export type ViewingRecord = {
  reserveNum: string;
  /** 1 it suits, 0 it doesn't. */
  intentionType?: number | string;
  leaserName?: string;
  checkTime?: number;
  checkComment?: string;
};

/** The statuses as the app last saw them. */
type Seen = { beforeStatus?: number; houseId: string; houseStatus: number };

const plain = { signed: false };
const plainList = { signed: false, absent: [] };

export const landlordHouses = {
  'houseCommon/getHouseDevice': read.get<None, Facility[]>(plainList),
  'houseCommon/getHouseDecorationType': read.get<None, HouseOption[]>(plainList),
  'houseCommon/getHousePayType': read.get<None, HouseOption[]>(plainList),
  'houseCommon/getHouseRentType': read.get<None, HouseOption[]>(plainList),
  'houseCommon/calculateRentFee': read.post<{ houseRent: string }, number>({ absent: notLoaded }),
  'houseLandlord/saveOrUpdateHouseBaseInfo': change.post<ListingBody, None>({ pictures: true }),
  'houseLandlord/getHouseBaseInfoByStatus': read.get<
    Paging & { statusList: readonly number[] },
    HousePage<ManagedHouse>
  >(),
  /** One entry a move: `houseStatus` is where it led, `updateTime` when. */
  'houseLandlord/getHouseHistory': read.post<Paging, HousePage>(plain),
  'houseLandlord/getHouseServiceStationInfo/:id': read.get<
    { id: string },
    { serviceStationName: string; serviceStationPhone: string }
  >({ absent: notLoaded }),
  'houseLandlord/upHouseBaseInfo': contested.post<Seen, None>(plain),
  'houseLandlord/takeOffHouseBaseInfo': contested.post<Seen & { id: string }, None>(plain),
  'houseLandlord/deleteHouseBaseInfo': contested.post<Seen, None>(plain),
  /** `fileCode`: the receipt, as a data URI or by its address. */
  'houseLandlord/checkInHouse': contested.post<
    Seen & { orderNum?: string; fileCode: string },
    None
  >({
    ...plain,
    pictures: true,
  }),
  'order/status/cancelHouseOrderDeal': contested.post<{ houseId: string; orderNum?: string }, None>(
    plain,
  ),
};

export const stationHouses = {
  'houseServiceStation/getHouseBaseInfoByStatus': read.get<
    Paging & { statusList: readonly number[]; searchName: string },
    HousePage<ManagedHouse>
  >(),
  'code/getServiceStationReviewReason': read.get<None, Reason[]>(plainList),
  'code/getServiceStationRevokeReason': read.get<None, Reason[]>(plainList),
  'code/getServiceRefuseReason': read.get<None, Reason[]>(plainList),
  /** `houseStatus` is the new one: 2 confirms, 1 refuses or revokes. */
  'houseServiceStation/checkHouseStatus': contested.post<
    { serviceId: string; houseId: string; houseStatus: 1 | 2; failReason: string },
    None
  >(plain),
  'houseServiceStation/getReserveInfo': read.get<
    { houseId: string; reserveStatuList: readonly number[] },
    StationViewing[]
  >({ absent: [] }),
  'houseServiceStation/updateReserveInfoStatus': contested.post<
    { reserveId: string; reserveStatus: 1 | 4; refuseReason?: string },
    None
  >(plain),
  'houseServiceStation/getHouseRecordInfo': read.get<
    Paging & { serviceId: string; houseId: string },
    { houseServiceRecordDtoList?: ViewingRecord[]; hasNextPage?: boolean; total?: number }
  >(),
};
