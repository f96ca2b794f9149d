import type { Id } from '../cloud/posts';
import { notLoaded, read } from '../operation';
import type { Counts, Paging } from '../paging';
import type { Review, ReviewCondition } from './product';

type Place = { latitude: number; longitude: number };
type OfStation = { serviceStationId: string };

export type NearbyPost = {
  id: Id;
  newsContent: string;
  coludStorePictureInfoDtoList?: { pictureUrl: string }[];
  topicTittleList?: string[];
};

type ShownGoods = {
  id: string;
  productPictureUrl: string;
  productTitle: string;
  productPriceStr?: string;
  /** 1: preferential. */
  productType: number;
};

export type NearbyShop = {
  /** The station's. */
  id: string;
  serviceStationSimpleDto?: { shopPhotosUrl?: string; shopName: string };
  timeConsuming: string;
  distance: string;
  productSimpleDtoList?: ShownGoods[];
};

export type StationGoods = {
  /** Of activity goods, the stock that goes into the cart. */
  id: string;
  productId: string;
  /** 1 for activity goods, which have `productName` and `productNum`, their stock. */
  productType: number;
  productMainPicture?: string;
  productPicture?: string;
  productTitle?: string;
  productName?: string;
  productIntroduction?: string;
  monthSaleAmount?: number;
  attentionNum?: number;
  productNum?: number;
  productPriceStr: string;
};

export type StationGoodsPage = Partial<Counts> & {
  serviceStationShopProductSimpleDtoList?: StationGoods[];
};
export type ActivityGoodsPage = Partial<Counts> & {
  serviceStationPreferentialProductListDto?: StationGoods[];
};

export type ShopCategory = { id: string; categoryName: string; categoryIcon?: string };

/** With the first page of its bestsellers. */
export type Shop = StationGoodsPage & {
  serviceStationSimpleDto: {
    id: string;
    shopName: string;
    shopPhotosUrl?: string;
    backgroundMapUrl?: string;
    serviceStationNotice?: string;
  };
  productCategorySimpleDtoList?: ShopCategory[];
  /** Such as "08:30-21:30". */
  businessHours?: string;
  /** 0 as long as the viewer doesn't collect it. */
  focusOn: number;
  /** 0: it runs a life circle. */
  enabledState: number;
  /** Who answers for a report. */
  receiverId: Id;
  /** 0 once the viewer has reported it. */
  operationType?: number;
};

/** Each from 0 to 10. */
export type StationRatings = Partial<
  Record<'comprehensiveRating' | 'productRating' | 'packagingRating' | 'deliveryRating', string>
>;

type StationReview = Review & { serviceTimeDesc?: string };

export type Merchant = {
  contactPhone: string;
  /** The opening hours. */
  business?: string;
  serviceStationAddressDto?: { townName?: string };
  businessLicenseUrl?: string;
  expressMapUrl?: string;
  frontMapUrl?: string;
};

/** The stations as a customer sees them. */
export const storefront = {
  'cloudStoreCommon/getCloudStoreNearbyNews': read.post<
    Place,
    { cloudStoreNewsInfoDtoList?: NearbyPost[] }
  >(),
  'stationProduct/nearbyServiceStation': read.get<
    Place & Paging,
    Partial<Counts> & { pageData?: NearbyShop[] }
  >(),
  'stationProduct/qualityServiceStation': read.get<Place, NearbyShop[]>({ absent: [] }),

  'stationProduct/serviceStationShopInit': read.get<OfStation, Shop>({ absent: notLoaded }),
  /** An empty `categoryId` asks for the bestsellers. */
  'stationProduct/serviceStationProductSearch': read.get<
    OfStation & Paging & { categoryId?: string; keywords?: string },
    StationGoodsPage
  >(),
  'stationProduct/serviceStationPreferentialProductSearch': read.get<
    OfStation & Paging & { keywords?: string },
    ActivityGoodsPage
  >(),

  'order/comment/serviceStationCommentInit': read.get<
    OfStation,
    {
      serviceStationCommentSearchConditionDtoList?: ReviewCondition[];
      serviceStationRatingDto?: StationRatings;
    }
  >(),
  'order/comment/serviceStationCommentSearch': read.get<
    OfStation & Paging & { searchConditionId: string },
    Partial<Counts> & { serviceStationOrderProductCommentSimpleDtoList?: StationReview[] }
  >(),
  'station/serviceStationBusiness': read.get<OfStation, Merchant>({ absent: notLoaded }),
};
