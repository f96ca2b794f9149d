import { change, type None, notLoaded, read } from '../operation';
import type { UserChatDto } from '../personal/chat';

export const houseStatus = {
  /** Listed, and waiting for the station's check. */
  pending: 0,
  /** Refused or revoked by the station. */
  refused: 1,
  onOffer: 2,
  depositPaid: 3,
  occupied: 4,
  idle: 5,
  deleted: 6,
} as const;

export const reserveStatus = {
  waiting: 0,
  accepted: 1,
  viewed: 2,
  /** By the leaser, or never answered. */
  cancelled: 3,
  refused: 4,
} as const;

/** Milliseconds since the epoch; some lists write them as text. */
export type Millis = number | string;

/** A decoration, a rent term or a way of paying. */
export type HouseOption = { id: string; typeName: string };

type HousePicture = { resourcesUrl: string; isMain: number; mainPicture?: string };
type HouseDevice = { deviceId: string; deviceName: string; devicePictureUrl: string };

export type HouseAddress = Record<
  `${'province' | 'city' | 'area' | 'town'}${'Id' | 'Name'}` | 'detailAddress',
  string
>;

/** Who has listed a house. */
export type HouseManager = {
  manageId: string;
  /** 0 the landlord, 1 an agent. */
  manageType: number;
  landlordName: string;
  landlordPhone: string;
  agentName?: string;
  agentPhone?: string;
  frontIdcardUrl?: string;
  backIdcardUrl?: string;
  ownershipProveUrl?: string;
  delegationPictureUrl?: string;
};

/** A house as every list carries it. */
export type ListedHouse = {
  houseId: string;
  houseStatus: number;
  /** The residential community. */
  housePosition: string;
  /** Building, unit and room. */
  houseAddress: string;
  roomNum: number;
  parlaurNum: number;
  bathroomNum: number;
  houseFloor: number;
  houseArea: number;
  houseRent: number;
  decoTypeName?: string;
  housePictureVoList?: HousePicture[];
  houseDeviceInfoDtos?: HouseDevice[];
  serviceId: string;
  serviceStationName?: string;
  serviceStationPicture?: string;
  /** The station's. */
  contactPhone?: string;
  /** When it was last put on offer. */
  shelfTime?: Millis;
  createTime?: Millis;
  updateTime?: Millis;
};

/** In the lists of its landlord and its station. */
export type ManagedHouse = ListedHouse & {
  beforeStatus?: number;
  refuseReason?: string;
  houseManageInfoDto?: HouseManager;
};

export type HouseRecord = ManagedHouse & {
  id: string;
  houseTittle: string;
  houseComment: string;
  houseAddressInfoVo?: HouseAddress;
  /** 1 whole, 2 shared, 0 either. */
  rentType: number;
  totalFloor: number;
  houseDeco: string;
  /** The agency fee, which the leaser pays as the deposit. */
  rentFee?: number;
  renttimeId: string;
  rentTypeName?: string;
  payId: string;
  payTypeName?: string;
  /** The deal; `receipt` is the key of its receipt. */
  houseLeaserDecideInfoDto?: { orderNum: string; receipt?: string };
  /** The leaser of the deal. */
  userInfoHouseDto?: { userNickName?: string; userPhone?: string };
  receiptImg?: string;
  /** Whom a report on the house names. */
  receiverId: string;
  /** How many viewings were judged. */
  recordNum: number;
  isCollect: number;
  isReserve: number;
};

/** What a page of houses carries beside its list. */
export type HousePaging = {
  total?: number;
  hasNextPage?: boolean;
  /** For how many days a house counts as new. */
  saveOrUpdateDay?: number;
};

export type HousePage<Row = ListedHouse> = HousePaging & { houseBaseInfoDtoList?: Row[] };

/** A viewing as its leaser sees it. */
export type LeaserViewing = ListedHouse & {
  id: string;
  reserveTime?: number;
  reserveStatus: number;
  reserveComment?: string;
  /** 0 until the leaser has judged the house. */
  isReserveComment: number;
};

/** A house on which the leaser has paid or owes a deposit. */
export type LeaserBooking = ListedHouse & {
  orderNum: string;
  /** When it was booked. */
  reserveTime?: number;
  rentFee: number;
  isPay: number;
  /** The key of the landlord's receipt, once there is one. */
  receipt?: string;
  landlordName?: string;
  landlordPhone?: string;
};

export type CollectedHouse = ListedHouse & { isInvalid: number };

const plain = { signed: false };

/** One house, whoever looks at it, and what a leaser does with it. */
export const houses = {
  'houseLandlord/getHouseBaseInfoById': read.get<{ houseId: string }, HouseRecord>({
    ...plain,
    absent: notLoaded,
  }),
  'houseLeaser/saveLeaserHistoryBrowsingHouse': read.post<{ houseId: string }, None>(plain),
  /** Collects the house. */
  'houseLeaser/getLeaserCollectHouse': change.post<{ houseId: string; serviceId: string }, None>(
    plain,
  ),
  'houseLeaser/deleteLeaserCollectHouse': change.post<
    { houseId: string; serviceId?: string },
    None
  >(plain),
  /** What to read before paying a deposit. */
  'houseCommon/getHousePrecautions': read.get<None, string[]>({ ...plain, absent: [] }),
  'order/create/house': change.post<{ houseId: string; rentFee?: number }, { orderNum?: string }>(),
  'chatMessage/contactHouseOwnerInit': read.get<
    { shoppingCartIdList: '500'; houseId: string },
    UserChatDto
  >({ absent: notLoaded }),
  'houseCommon/getHouseReceipt': read.post<{ receipt?: string }, { resourcesUrl: string }>({
    ...plain,
    absent: notLoaded,
  }),
  /** Without `reserveId`: the caller's latest viewing of the house. */
  'houseLeaser/getLeaserHouseReserveInfo': read.post<
    { houseId: string; reserveId?: string },
    LeaserViewing
  >({ absent: notLoaded }),
  'houseLeaser/getHouseLeaserDecideDto': read.post<
    { houseId: string; orderNum: string },
    LeaserBooking
  >({ absent: notLoaded }),
};
