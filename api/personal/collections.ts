import { change, type None, read } from '../operation';
import type { Paging } from '../paging';

export type CollectedProduct = {
  productId: string;
  shopId?: string;
  shopName: string;
  /** 0: the shop is a cloud store. */
  productSource: number;
  productPicture: string;
  productTitle: string;
  productPrice: string;
  totalCollect: number;
  /** 1: preferential. */
  productType: number;
};

export type CollectedStation = {
  serviceStationId: string;
  serviceStationPicture: string;
  serviceStationName: string;
  /** 0 to 10, two a star. */
  comprehensiveRating: number;
  focusUserNum: number;
  productSaleAmount: number;
};

export const collections = {
  /** `isProduct` 0 asks for the products, 1 for the stations. */
  'userPersonalCenter/getPersonalCollect': read.get<
    { latitude: number; longitude: number; isProduct: number } & Paging,
    {
      storePersonalCollectProductDtoList?: CollectedProduct[];
      storePersonalCollectServiceStationDtoList?: CollectedStation[];
      hasNextPage?: boolean;
      total?: number;
    }
  >(),
  'product/productCancelAttentionList': change.post<
    { productAttentionOrCancelSingleVoList: { cloudStoreId: string; productId: string }[] },
    None
  >(),
  'station/serviceStationNotFocusList': change.post<{ serviceStationList: string[] }, None>(),
  /** Collects the station, or gives it up. */
  'station/serviceStationFocusOrNot': change.post<{ serviceStationId: string }, None>(),
};
