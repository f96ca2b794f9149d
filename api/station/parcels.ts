/*
 * Maps request paths for parcels to typed operations, so that a caller's path settles which
 * request it must pass and which reply it gets. The lists and searches return rows; a row's
 * `orderNum` then goes into a detail query or a status step. Kept and sent parcels have their own
 * creating, listing and detail operations but share the row and detail types. Nothing is stored
 * here: the table holds only declarations built by `read`, `change` and `contested`.
 */
import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paged, Paging } from '../paging';

/** 0: a parcel kept for its addressee. 1: one that is sent for a customer. */
export type ExpressOrderType = 0 | 1;

/** `orderStatus` of both kinds; it may arrive as a text. */
export const ExpressOrderStatus = {
  onShelf: 1,
  pickedUp: 2,
  unconfirmed: 11,
  awaitingCourier: 12,
  handedOver: 13,
  refused: 14,
  cancelled: 15,
} as const;

/** `userRole` of the parcels' operations, which number the station in their own way. */
export const parcelRoles = { customer: 0, station: 1 } as const;
/**
 * Works out to `0 | 1`. Without the `as const` above it would widen to `number`, and `SendOrder`
 * would accept any role.
 */
type ParcelRole = (typeof parcelRoles)[keyof typeof parcelRoles];

export type ItemType = { id: string; codeValue: string };
export type ExpressCompany = { id: string; expressName: string; expressIconUrl?: string };

/** Each list fills the fields that its rows show. */
export type ExpressOrderRow = {
  /**
   * Not the key for what follows: the detail queries and status steps below take `orderNum`.
   */
  id: string;
  orderNum: string;
  /**
   * Convert before comparing strictly: `'1' === ExpressOrderStatus.onShelf` is false, while
   * `Number('1')` matches it.
   */
  orderStatus: number | string;
  contactUser?: string;
  contactPhone?: string;
  expressName?: string;
  expressIconUrl?: string;
  expressNumber?: string;
  markingCode?: string;
  /** The letter of the area, then the clip's eight characters. */
  shelfNumber?: string;
  storeTime?: string;
  storageTime?: string;
  pickingTime?: string;
  startAddressName?: string;
  startUserName?: string;
  endAddressName?: string;
  endUserName?: string;
  orderTime?: string;
  /** When a send order ended, in whichever way. */
  pieceTime?: string;
};

/**
 * Carries the names of the regions, where `SentAddress` carries their ids, so an address read from
 * a detail cannot be sent again as it is.
 */
export type ExpressAddress = {
  contactUser: string;
  contactPhone: string;
  provinceName: string;
  cityName: string;
  areaName: string;
  townName: string;
  detailAddress: string;
};

/**
 * One shape answers both detail operations. The fields peculiar to a kind are optional and no
 * field names the kind, so a reader has to know it from the operation that was called.
 */
export type ExpressOrderDetail = {
  orderNum: string;
  orderStatus: number | string;
  markingCode: string;
  serviceStationName: string;
  serviceStationAddressDto?: {
    detailAddress: string;
    longitude: number;
    latitude: number;
    contactPhone: string;
  };
  // A parcel that is kept.
  businessHours?: string;
  expressNumber?: string;
  expressName?: string;
  itemTypeName?: string;
  packageTypeName?: string;
  shelfNumber?: string;
  contactUser?: string;
  contactPhone?: string;
  storageTime?: string;
  pickingTime?: string;
  // One that is sent.
  orderTime?: string;
  pieceTime?: string;
  orderRemark?: string;
  startAddress?: ExpressAddress;
  endAddress?: ExpressAddress;
  expressOrderGoodsInfoDto?: {
    itemTypeName: string;
    estimatedWeight: number;
    goodsPictureUrlList?: string[];
  };
  /**
   * A sent parcel has its company and number in here, a kept one in the top-level `expressName`
   * and `expressNumber`.
   */
  expressOrderExpressInfoDto?: {
    expressName: string;
    expressNumber?: string;
    expressManName?: string;
    expressManContact?: string;
  };
};

/** A municipality stands as the province, and its city is empty. */
export type SentAddress = {
  provinceId: string;
  cityId: string;
  areaId: string;
  townId: string;
  detailAddress: string;
  contactUser: string;
  contactPhone: string;
  latitude: number;
  longitude: number;
};

export type SendOrder = {
  startAddress: SentAddress;
  endAddress: SentAddress;
  expressId: string;
  expressOrderGoodsInfoVo: {
    estimatedWeight: number;
    /**
     * The pictures themselves go out here, whereas a detail returns `goodsPictureUrlList`. This is
     * why the sending operation sets `pictures: true`, alone in this table.
     */
    goodsPictureCodeList: string[];
    itemTypeId: string;
  };
  orderRemark: string;
  /** A station that sends for a walk-in customer names none. */
  serviceStationId?: string;
  userRole: ParcelRole;
};

/**
 * Adding and correcting go through the same operation, and `orderNum` alone tells them apart: one
 * left over from an earlier parcel corrects that parcel instead of adding another.
 */
export type Deposit = {
  collectionExpressOrderAddressVo: { contactPhone: string; contactUser: string };
  collectionExpressOrderExpressVo: { expressId: string; expressNumber: string };
  collectionExpressOrderGoodsInfoVo: { itemTypeId: string };
  /**
   * Clip and area travel apart but come back joined in a row's `shelfNumber`. Area "A" with clip
   * "00000012" reads "A00000012", so the first character is the area and the other eight the clip.
   */
  indicatingClipNo: string;
  placementArea: string;
  /** The parcel to correct; empty for a new one. */
  orderNum: string;
};

export type HandOver = {
  /**
   * The parcels listed here share one express number, one courier and one pair of amounts; those
   * that differ in any of these need separate calls.
   */
  orderNumList: string[];
  expressNumber: string;
  expressManName: string;
  expressManContact: string;
  /** As typed, or the number 0. */
  orderTotalPrice: string | 0;
  /**
   * Typed amounts stay text, which spares them rounding as floating-point numbers. The number 12.5
   * does not compile here, but "12.5" and 0 do.
   */
  orderRealPayAmount: string | 0;
};

/** `checkHistory`: 0 live orders, 1 finished ones. */
type Selection = {
  expressOrderType: ExpressOrderType;
  checkHistory: 0 | 1;
  orderStatus: readonly number[];
};

export type StationQuery = Selection &
  Paging & {
    startTime?: string;
    endTime?: string;
    itemTypeIdSet?: readonly string[];
    expressIdSet?: readonly string[];
  };

/**
 * Has no paging, and its replies are plain arrays instead of `Paged` ones.
 */
type CodeQuery = Selection & { markingCode: string };

type DetailQuery = { orderNum: string; userRole: number };

const unsigned = { signed: false };
/**
 * The `absent` array suits only operations whose reply is itself an array; paged and object
 * replies take `unsigned`. Five entries share this one object, so treat its array as read-only.
 */
const unsignedList = { signed: false, absent: [] };

/**
 * The entries under the station's side carry `signed: false`, those under the customer's side do
 * not. The five `contested` steps are also listed by path in `api/steps.ts`, so adding or renaming
 * one means changing both places.
 */
export const parcels = {
  'code/itemTypeList': read.get<None, ItemType[]>(unsignedList),
  /** Those of the caller's station. */
  'station/express/allSupportExpress': read.get<None, ExpressCompany[]>(unsignedList),
  'station/express/serviceStationExpress': read.get<{ serviceStationId: string }, ExpressCompany[]>(
    unsignedList,
  ),
  'station/express/searchCondition': read.get<
    None,
    { itemTypeList?: ItemType[]; expressInfoDetailDtoList?: ExpressCompany[] }
  >(unsigned),

  'order/create/express/collection': change.post<Deposit, None>(),
  'order/create/express/substitute': change.post<SendOrder, None>({ pictures: true }),

  'order/detail/collectionExpressOrderDetail': read.get<DetailQuery, ExpressOrderDetail>({
    absent: notLoaded,
  }),
  'order/detail/substituteExpressOrderDetail': read.get<DetailQuery, ExpressOrderDetail>({
    absent: notLoaded,
  }),

  // The customer's side.
  'order/detail/userCollectionExpressList': read.get<
    Paging,
    Paged<'userCollectionExpressListSingleDtoList', ExpressOrderRow>
  >(),
  'order/detail/userCollectionAndSubstituteExpressList': read.get<
    Paging & { expressOrderType: 1 },
    Paged<'collectionAndSubstituteExpressDtoList', ExpressOrderRow>
  >(),
  'order/detail/expressNumberSearch': read.get<{ expressNumber: string }, ExpressOrderRow[]>({
    absent: [],
  }),
  'order/detail/expressNumberSearchCollectionOrder': read.get<
    { expressNumber: string },
    ExpressOrderRow[]
  >({ absent: [] }),
  'order/status/cancelSubstituteOrder': contested.post<{ orderNum: string }, None>(),

  // The station's side.
  'order/detail/stationCollectionExpressList': read.get<
    StationQuery,
    Paged<'stationCollectionExpressListSingleDtoList', ExpressOrderRow>
  >(unsigned),
  'order/detail/stationCollectionAndSubstituteExpressList': read.get<
    StationQuery,
    Paged<'expressDeliveryDtoList', ExpressOrderRow>
  >(unsigned),
  'order/detail/markingCodeSearchCollectionExpress': read.get<CodeQuery, ExpressOrderRow[]>(
    unsignedList,
  ),
  'order/detail/markingCodeSearch': read.get<CodeQuery, ExpressOrderRow[]>(unsignedList),
  'order/status/stationPickUp': contested.post<{ orderNumList: string[] }, None>(unsigned),
  'order/status/stationConfirmExpressOrder': contested.post<{ orderNum: string }, None>(unsigned),
  'order/status/stationRefuseExpressOrder': contested.post<{ orderNum: string }, None>(unsigned),
  'order/status/stationPackagePieces': contested.post<HandOver, None>(unsigned),
};
