import { type None, read } from '../operation';
import type { Paged, Paging } from '../paging';
import type { Category, ProductName, StoreProduct } from '../shopping/mall';
import type { SupplierProduct } from '../shopping/product';

/** The words are the keys of the inner records. */
export type HotWords = { hotSearchMap?: Record<string, Record<string, number>> };

export type FoundStation = {
  id: string;
  serviceStationSimpleDto: {
    shopPhotosUrl?: string;
    shopName: string;
    comprehensiveRating: number;
  };
  monthSale: number;
  timeConsuming: string;
  distance: string;
  stationActivity?: string;
  productSimpleDtoList?: (ProductName & {
    cloudStoreId?: string;
    productType: number;
    productPictureUrl: string;
    productTitle: string;
    productPriceStr: string;
    activity?: string;
  })[];
};

/** An entry of today's deals or of the selected list. */
type Deal = Omit<StoreProduct, 'id'> & { productId: string };

type DealPreview = {
  productPictureUrl: string;
  productPriceStr: string;
  crossedPriceStr?: string;
};

/** A supplier's product in the lists of a category. */
type SoldSupply = SupplierProduct & {
  cloudStoreId?: string;
  productPictureUrl: string;
  productSales: number;
};

type SupplyOrder = {
  /** 3 overall, 0 sales, 1 price rising, 2 price falling, 4 the newest. */
  orderByType: number;
  /** 1: only what is promoted. */
  productType: 0 | 1;
};

export const search = {
  'product/hotSearchInfo': read.get<None, HotWords>({ signed: 'either' }),
  'stationProduct/getServiceStationSearch': read.get<
    {
      latitude: number;
      longitude: number;
      keywords: string;
      isSortByMonthSale: 0 | 1;
      isSortByScore: 0 | 1;
    } & Partial<Paging>,
    Paged<'serviceStationSearchDtoList', FoundStation>
  >(),

  'product/homeActivity': read.get<
    None,
    { lowPriceProductDtoList?: DealPreview[]; carefullyChosenProductDtoList?: DealPreview[] }
  >(),
  /** Type 0: today's deals, 1: the selected list. */
  'product/storeActivityProductSearch': read.get<
    Paging & { activityType: 0 | 1 },
    Paged<'storeProductDtoList', Deal>
  >(),

  'order/status/serviceStationPurchaseInformation': read.get<
    { parentCategoryId: string },
    {
      parentCategoryList?: Category[];
      chlidCategoryList?: Category[];
      productDetailDtoList?: SoldSupply[];
    }
  >(),
  'product/serviceStationSecondaryClassification': read.get<
    { parentCategoryId: string } & SupplyOrder & Paging,
    Paged<'secondaryClassificationDetailDtoList', SoldSupply>
  >(),
  'product/purchaseConditionSearchInformation': read.get<
    {
      productName: string;
      productBrandIdList: readonly string[];
      serviceGuaranteeIdList: readonly string[];
      /** The largest smallest batch that the station accepts. */
      stockNumber: string;
      floorPrice: string;
      ceilingPrice: string;
    } & SupplyOrder &
      Paging,
    Paged<'productDetailDtoList', SoldSupply>
  >(),
};
