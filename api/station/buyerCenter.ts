import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paged, Paging } from '../paging';

export type FootprintProduct = {
  /** The product's. */
  id: string;
  cloudStoreId?: string;
  productPictureUrl?: string;
  productTitle: string;
  productPriceStr: string;
  /** 0: not collected. */
  isCollect: number;
};

export type StationPersonalCenter = Partial<{
  serviceStationUrl: string;
  serviceStationName: string;
  /** 1: closed. */
  businessStatus: number;
  businessTime: string;
  /** 0 while an invitation waits. */
  isPendingInvite: number;
  footprintProductSimpleDtoList: FootprintProduct[];
}>;

export type SupplyProductRecord = {
  productId: string;
  productMainPicture: string;
  /** 0: off the shelf. */
  isOnShelf: number;
  productTitle: string;
  productPrice: string;
  salesMoney: string;
  serviceGuaranteeDetailSimpleDtoList?: { serviceGuaranteeName: string }[];
  shopProvinceName: string;
  productReturnRate: string;
  /** 0: not collected. */
  isCollect: number;
};

/** `id` is the browsing record's. */
export type Footprint = SupplyProductRecord & { id: string };

export type FootprintDay = {
  dateTime: string;
  serviceStationFootprintProductDtoList?: Footprint[];
};

export type OfferedProduct = {
  productId: string;
  productPictureUrl: string;
  productTitle: string;
  productPrice: string;
};

export type CooperativeSupplier = {
  /** 2: not blocked. */
  invitationType: number;
  cooperativeSupplierContactDto: {
    supplierId: string;
    supplierName: string;
    supplierPicture?: string;
    cumulativePurchase: string;
    invitationProductDtoList?: OfferedProduct[];
  };
};

export type Coupon = {
  id: string;
  couponAmount: string;
  couponName: string;
  couponRemark: string;
  couponDeadline: string;
};

export type OfferedCoupon = {
  couponInformationPrice: string;
  couponInformationRole: string;
  /** 0: not yet received. */
  receiveType: number;
  couponInformationTime: string;
};

export type Invitation = {
  stationInvitationId: string;
  supplierContactDto?: { supplierId: string; supplierName: string; supplierIconUrl?: string };
  stationInvitationGuide: string;
  couponInformationDto?: OfferedCoupon;
  invitationProductDtoList?: OfferedProduct[];
  dateTime: string;
};

export const supplierOperations = { delete: 0, toggleBlock: 1, ignoreInvitation: 2 } as const;
export const invitationStates = { pending: 0, handled: 5 } as const;

type Supplies = Paged<'serviceStationFootprintProductDtoList', SupplyProductRecord>;

/** What a station keeps as a buyer. */
export const buyerCenter = {
  'serviceStationPersonalCenter/getPersonalCenter': read.get<None, StationPersonalCenter>({
    absent: notLoaded,
  }),

  'stationProduct/getServiceStationCollect': read.get<Paging, Supplies>(),
  'stationProduct/delServiceStationCollect': change.post<
    { productIdList: readonly string[] },
    None
  >({
    signed: false,
  }),
  /** `orderType`: 0 overall, 1 sales, 2 stock, 3 price. A bound of 0 is none. */
  'stationProduct/serviceStationCollectLowPrice': read.get<
    { productName: string } & Record<'desc' | 'highPrice' | 'lowPrice' | 'orderType', number> &
      Paging,
    Supplies
  >(),

  /** Pages count records, so a day may go on in the next one. */
  'stationProduct/getServiceStationFootprint': read.get<
    Paging,
    Paged<'getServiceStationFootprintProductDtoList', FootprintDay>
  >(),
  'serviceStationPersonalCenter/delServiceStationBrowsingRecord': contested.post<
    { recordIdList: readonly string[] },
    None
  >(),

  'order/detail/getCooperativeSuppliers': read.get<
    Paging & { accessType: 1 },
    Paged<'cooperativeSuppliersDtoList', CooperativeSupplier>
  >(),
  'stationProduct/getStationInvitation': read.get<
    Paging & { messageType: number },
    Paged<'stationInvitationProductDtoList', Invitation>
  >(),
  'stationProduct/ignorePush': contested.post<
    { supplierId: string; operationType: number; type?: 0 | ''; stationInvitationInfoId?: string },
    None
  >(),

  /** `isEffective` 0 asks for those that can be used, 1 for the past ones. */
  'serviceStationPersonalCenter/userCouponInfo': read.get<
    { isEffective: number },
    { couponSimpleInfoDtoList?: Coupon[] }
  >({ signed: false }),
};
