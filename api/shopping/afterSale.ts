import { change, type None, notLoaded, read, contested } from '../operation';
import type { Paged, Paging } from '../paging';
import type { OrderAddress, OrderedGoods } from './orders';

/** The `afterSaleType`s. An application's number begins with the digit of its kind. */
export const afterSaleKinds = { exchange: 0, return: 1, refund: 2 } as const;
export type AfterSaleKind = (typeof afterSaleKinds)[keyof typeof afterSaleKinds];

export const refundStates = { waiting: 0, settled: 1, refused: 2 } as const;
export const returnExchangeStates = { waiting: 0, sendBack: 1, settled: 2, refused: 4 } as const;

/** An application has the state field of its kind. */
export type Applied = {
  applyNumber: string;
  afterSaleType: number;
  /** One of `refundStates`. */
  refundApplyState?: number;
  /** One of `returnExchangeStates`. */
  returnExchangeApplyState?: number;
};

export type ChosenLine = { afterSaleAmount: number; id: string };

type Chosen = { orderNum: string; productOrderAfterSaleProductVoList: ChosenLine[] };

export type AfterSaleApplication = Chosen & {
  afterSaleType: AfterSaleKind;
  applyReason: string;
  contactPhone: string;
  refundAmount: number;
  voucherCodeList: string[];
};

export type RefundCeiling = { maxRefundAmount: number; maxRefundAmountStr: string };

type Reason = { codeValue: string };
type Terms = RefundCeiling & { afterSaleReasonList?: Reason[] };

export type AfterSaleStepRecord = {
  operateTime: string;
  /** The seller's note. */
  operateMark?: string;
  stepTips?: string;
  refundAmountStr?: string;
  /** 1: the freight isn't refunded. */
  freightRefund?: number;
  /** Where the goods go back to. */
  shippingAddress?: string;
  /** The first step repeats the application. */
  applyNumber?: string;
  afterSaleType?: number;
  applyReason?: string;
};

/** A step that hasn't happened is absent. */
export type AfterSaleSteps = Partial<
  Record<
    | 'refundStartStepDto'
    | 'returnExchangeStartStepDto'
    | 'onAfterSaleDto'
    | 'refundSuccessProgressDto'
    | 'refundFailStepDto'
    | 'agreeReturnExchangeStepDto'
    | 'returnExchangeFailStepDto'
    | 'returnExchangeSuccessStepDto',
    AfterSaleStepRecord
  >
>;

export type AppliedGoods = Omit<OrderedGoods, 'totalBuyAmount'> & { afterSaleItemNum: number };

type WithGoods = { userProductOrderAfterSaleProductDtoList?: AppliedGoods[] };

export type RefundFormInit = Terms & {
  suborderNumber: string;
  userProductOrderProductDtoList?: (OrderedGoods & { id: string; canAfterSaleAmount: number })[];
};

export type CustomerAfterSale = Applied &
  WithGoods & {
    /** 2 a cloud store. */
    storeType: number;
    storeName: string;
    afterSaleAmount: number;
    refundAmountStr: string;
  };

type Numbered = { applyNumber: string };
type OfKind = Numbered & { afterSaleType: number | string };

export const customerAfterSales = {
  /** `id` is one item's, or empty for the whole order. */
  'order/detail/userProductOrderApplyAfterSaleInit': read.get<
    { orderNum: string; id: string; afterSaleType: AfterSaleKind },
    RefundFormInit
  >({ absent: notLoaded }),
  'order/detail/userProductOrderMaxRefundAmount': read.get<Chosen, RefundCeiling>({
    absent: notLoaded,
  }),
  'order/detail/userProductOrderApplyAfterSale': change.post<AfterSaleApplication, None>({
    pictures: true,
  }),
  'order/detail/userProductOrderAfterSale': read.get<
    Paging,
    Paged<'productOrderAfterSaleSnapshotDtoList', CustomerAfterSale>
  >(),
  'order/status/userDelAfterSaleApply': change.post<Numbered, None>(),
  'order/detail/refundProgress': read.get<Numbered, AfterSaleSteps & WithGoods>({
    absent: notLoaded,
  }),
  'order/detail/returnExchangeProgress': read.get<Numbered, AfterSaleSteps & WithGoods>({
    absent: notLoaded,
  }),
};

export type SaleAfterSale = Applied & {
  afterSaleReason: string;
  serviceStationOrderProductDtoList?: OrderedGoods[];
  totalAmount: string;
  totalDiscountAmount: string;
  freightAmount: string;
  amountPayable: string;
};

export type SaleApplication = Numbered & {
  afterSaleType: number;
  /** In the codes of its kind's state field. */
  applyState: number;
  applyTime: string;
  applyReason: string;
  refundAmount: string;
  evidencePictureList?: string[];
  denialReason?: string;
};

export type SaleAfterSaleDetail = WithGoods & {
  serviceStationAfterSaleDto?: SaleApplication;
  /** Where the goods come back to. */
  orderAddressDetailDto?: OrderAddress;
  orderProductBuyAmount?: number;
  totalProductWeight?: string;
  totalAmount?: string;
  totalDiscountAmount?: string;
  freightAmount?: string;
  totalAmountPayable?: string;
  suborderNumber?: string;
  createTime?: string;
  payTime?: string;
};

export const handleTypes = { refuse: 0, agree: 1 } as const;

/** What customers ask of a station. "serive" is the server's spelling. */
export const saleAfterSales = {
  'order/detail/seriveStationOrderAfterSale': read.get<
    Paging,
    Paged<'serviceStationOrderAfterSaleDtoList', SaleAfterSale>
  >(),
  'order/detail/seriveStationOrderAfterSaleDetail': read.get<OfKind, SaleAfterSaleDetail>({
    absent: notLoaded,
  }),
  'code/serviceStationRefuseAfterSale': read.get<None, Reason[]>({ signed: false, absent: [] }),
  'order/status/serviceStationAfterSaleHandle': contested.post<
    Numbered & { afterSaleType: number; handleType: 0 | 1; refuseReason: string },
    None
  >(),
};

type Supply = {
  productTitle: string;
  serviceGuaranteeDetailSimpleDtoList?: { serviceGuaranteeName: string }[];
  /** 1: a gift. */
  giveaway?: number;
};

type ListedSupply<Line> = Supply & {
  productMainPictureUrl: string;
  serviceStationOrderProductDtoList?: Line[];
};

type OpenLine = { productAttribute: string; maxAfterSaleAmount: number; giveaway?: number };

/** What an application to a supplier reads of a purchase's details. */
export type ServedPurchase = {
  shopName: string;
  subOrderNumber: string;
  serviceStationOrderProductDtoList?: (Supply & {
    productStockPictureUrl: string;
    serviceStationPurchaseOrderProductAttributeDtoList?: (OpenLine & { id: string })[];
  })[];
};

/** A purchase that can still take an application. */
export type OpenPurchase = {
  supplierName: string;
  subOrderNum: string;
  serviceStationPurchaseOrderProductDtoList?: ListedSupply<
    OpenLine & { itemPriceStr: string; productDetailId: string }
  >[];
};

export type AppliedSupply = ListedSupply<{ productAttribute: string; afterSaleAmount: number }>;

type WithSupplies = { stationPurchaseOrderAfterSaleProductDtoList?: AppliedSupply[] };

export type PurchaseAfterSale = Applied &
  WithSupplies & { storeName: string; subOrderNumber: string };

/** What a station asks of its suppliers. */
export const purchaseAfterSales = {
  'order/detail/newServiceStationPurchaseOrderApplyInit': read.get<
    Paging,
    Paged<'serviceStationPurchaseOrderApplyInitDtoList', OpenPurchase>
  >(),
  'order/detail/serviceStationPurchaseOrderAfterSaleInitGet': read.get<
    Partial<Chosen> & { orderNum: string; afterSaleType: AfterSaleKind },
    Terms
  >({ absent: notLoaded }),
  'order/detail/serviceStationPurchaseApplyAfterSaleMaxAmountGet': read.get<Chosen, string>({
    absent: '',
  }),
  'order/detail/serviceStationPurchaseOrderApplyAfterSale': change.post<AfterSaleApplication, None>(
    {
      pictures: true,
    },
  ),
  'order/detail/serviceStationPurchaseOrderAfterSale': read.get<
    Paging,
    Paged<'purchaseOrderAfterSaleSnapshotDtoList', PurchaseAfterSale>
  >(),
  'order/detail/serviceStationPurchaseOrderAfterSaleProgress': read.get<
    OfKind,
    Partial<
      Record<'refundProgressDto' | 'returnExchangeProgressDto', AfterSaleSteps & WithSupplies>
    >
  >({ absent: notLoaded }),
};
