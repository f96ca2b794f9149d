import { change, type None, notLoaded, read } from '../operation';
import type { Paged, Paging } from '../paging';
import type { ListedProduct, StoreProduct } from './mall';

type Place = { latitude: number; longitude: number };

/** Without a cloud store the id is an empty text. */
type Goods = { productId: string; cloudStoreId: string };

/** A supplier's product in the lists of a station. */
export type SupplierProduct = Pick<
  StoreProduct,
  | 'id'
  | 'cloudStoreId'
  | 'productType'
  | 'productMainPicture'
  | 'productTitle'
  | 'serviceGuaranteeDetailSimpleDtoList'
> & { price: string; turnover: string; productAddressName: string; returnRate: string };

export type Review = {
  id: string;
  /** Who wrote it. */
  createUser: string;
  buyerNickName: string;
  buyerAvatarUrl?: string;
  /** 0 to 10, two to a star. */
  starLevel: number;
  createTimeStr: string;
  commentDetail: string;
  commentPictureUrlList?: string[];
  appendCommentSimpleDtoList?: {
    /** How many days later. */
    createTimeStr: string;
    commentDetail: string;
    commentPictureUrlList?: string[];
  }[];
  buyProductAttribute?: string;
  /** 0 as long as the viewer doesn't like it. */
  agreeState: number;
  agreeNumber: number;
  replyNumber: number;
  /** What the shop answered last. */
  newestReply?: string;
  /** 0 once the viewer has reported it. */
  operationType?: number;
  /** Not 0 for the viewer's own. */
  selfState?: number;
};

export type ReviewReply = {
  id: string;
  userId: string;
  createUserNickName: string;
  createUserAvatarUrl?: string;
  commentReply: string;
  createDate?: string;
  commentReplyTimeStr?: string;
  replyUserRole: number;
  /** 0 once the viewer has reported it. */
  operationType?: number;
};

export type ReviewCondition = { id: string; searchConditionName: string; commentNumber: number };

type ReviewsPreview<Latest> = {
  positiveRateStr: string;
  commentTotalAmount: number;
  latestOrderProductComment?: Latest;
};

export type FullReduction = {
  reducePriceAmount: string;
  arrivalPriceAmount: string;
  productFullReductionTimeStr?: string;
};

type LadderPrice = { productPrice: string; startNumber: number; endNumber: number };

export type Shipping = {
  /** The company's id, or "请与卖家联系" while the freight is to be agreed. */
  chooseLogisticsCompany?: string;
  productFreight?: number;
  productFreightStr?: string;
  supplierLogisticsCompanyFreightDetailDtoList?: {
    expressName: string;
    logisticsCompanyId: string;
    productFreightStr: string;
  }[];
  arriveTime?: string;
};

/** What both the customer's and the station's product page show. */
type Shown = Shipping & {
  /** 1 on sale, 0 taken off the shelf. */
  shelfType: number;
  productPictureDtoList?: { productPictureUrl: string }[];
  productTitle: string;
  productIntroduction?: string;
  /** 0 as long as the viewer doesn't collect it. */
  focusState: number;
  userDefaultAddress?: {
    provinceName: string;
    cityName: string;
    areaName: string;
    townName?: string;
    detailAddress: string;
  };
  /** 0 sold by a cloud store, 1 by a service station. */
  productSource: number;
  productParameterDtoList?: { parameterName: string; parameterValue: string }[];
  serviceGuaranteeDetailSimpleDtoList?: {
    serviceGuaranteeName: string;
    promptInformation: string;
  }[];
  productDetailsDto?: { productDetailUrl: string };
};

export type PreferentialStock = {
  id: string;
  productStockName: string;
  productStockNumber: number;
  suggestedPrice: string;
  productPictureUrl: string;
};

export type CustomerGoods = Shown & {
  /** What the cart may still take; absent, like the next, where there is no limit. */
  restrictionQuantity?: number;
  productPurchasingNumBuyNow?: number;
  storePreferentialProductStockDto?: PreferentialStock[];
  productPriceStr: string;
  activityName?: string;
  activityEndTime?: string;
  orderProductCommentSnapshotDto?: ReviewsPreview<Review>;
  cloudStoreNewSnapshotDto?: { totalNum: number; showPictureUrlList?: string[] };
  productStoreSimpleDto?: {
    storeId: string;
    avatarUrl: string;
    storeName: string;
    storeStar?: number;
    focusUserNum: number;
    productSaleAmount: number;
  };
};

export type SupplierGoods = Shown & {
  /** The station that looks. */
  serviceStationId: string;
  focusNum: string;
  productPromoteSalesDetailDto?: { promotionalPrice: string; endTime?: string };
  productLadderPriceDetailDtoList?: LadderPrice[];
  floorPrice: string;
  ceilingPrice: string;
  supplierAddress: string;
  productFullReductionDetailDtoList?: FullReduction[];
  timeDeal: string;
  timeDelivery: string;
  timePurchase: string;
  supplierProductCommentSnapshotDto?: ReviewsPreview<Review[]>;
  supplierContactDto?: SupplierContact;
  shopSimilarProductDtoList?: SupplierProduct[];
  total?: number;
  hasNextPage?: boolean;
};

export type SupplierContact = {
  id: string;
  shopIconUrl: string;
  shopName: string;
  businessType: string;
  /** The number of its orders. */
  deliverySpeed: string;
  /** Its score, 0 to 10. */
  responseSpeed: string;
  supplierReturnRate: string;
};

/** What goods are to resemble: 0 a product, 1 an order, 2 the cart. */
export type Guess = {
  guessLikeType: 0 | 1 | 2;
  productId?: string;
  orderNum?: string;
  /** 0 asks for suppliers' goods. */
  productSource?: 0 | 1;
};

export type Guessed = {
  guessLikeProductDtoList?: ListedProduct[];
  total?: number;
  hasNextPage?: boolean;
};

/** The `userRole` with which a review's replies are read, whoever reads them. */
export const replyReaderRole = 2;

/** A product's page, and what people say about the product. */
export const product = {
  'product/storeProductDetail': read.get<Place & Goods, CustomerGoods>({ absent: notLoaded }),
  'product/storePreferentialProductDetail': read.get<Place & Goods, CustomerGoods>({
    absent: notLoaded,
  }),
  'order/detail/serviceStationPurchaseDetails': read.get<Place & Goods & Paging, SupplierGoods>({
    absent: notLoaded,
  }),
  'product/guessLikeProduct': read.get<Place & Paging & Guess, Guessed>(),

  'product/productAttentionOrCancel': change.post<Goods, { targetFocusState?: number }>(),
  /** Collects a supplier's product for the station, or no more. */
  'product/serviceStationPurchaseDetails': change.post<
    { productId: string },
    { focusState?: number }
  >(),
  'product/shareProduct': read.get<Goods, string>({ absent: '' }),
  'product/productBrowsing': read.post<Goods & { equipmentIdentificationCode: string }, None>(),
  'userPersonalCenter/taskAccomplished': change.post<{ taskId: string }, None>({ signed: false }),

  'order/comment/productCommentSearchConditionInit': read.get<
    { productId: string },
    ReviewCondition[]
  >({
    absent: [],
  }),
  'order/comment/productCommentSearch': read.get<
    { productId: string; searchConditionId: string } & Paging,
    Paged<'orderProductCommentSimpleDtoList', Review>
  >(),
  'order/comment/productCommentAgreeOrCancel': change.post<
    { commentId: string; productId: string },
    { targetAgreeState?: number }
  >(),
  'order/comment/reply/orderProductCommentReplySearch': read.get<
    { id: string; userRole: number } & Paging,
    Paged<'orderProductCommentReplyDtoList', ReviewReply>
  >(),
  'order/comment/reply/userReplyProductComment': change.post<
    { commentId: string; commentReply: string },
    None
  >({ silent: [819] }),
};
