import { type None, read } from '../operation';
import type { Paged } from '../paging';

export type Category = { id: string; categoryName: string; categoryIcon?: string };

type ServiceGuarantee = { id: string; serviceGuaranteeName: string };

/** Lists name a product by either field. */
export type ProductName =
  { id: string; productId?: string } | { id?: undefined; productId: string };

/** An entry of the customer's product lists. */
export type StoreProduct = {
  id: string;
  /** Absent when no cloud store sells it. */
  cloudStoreId?: string;
  /** 1: a preferential product. */
  productType: number;
  productMainPicture: string;
  productTitle: string;
  /** 0 to 10. */
  productScore: number;
  productPriceStr: string;
  totalOrderNum: number;
  latestOrderUserAvatarList: string[];
  arriveTime?: string;
  serviceGuaranteeDetailSimpleDtoList: ServiceGuarantee[];
};

export type ListedProduct = Omit<StoreProduct, 'id'> & ProductName;

export type CategoryInit = {
  firstLevelCategory?: Category[];
  hotCategory?: Category[];
  commonlyUsedCategory?: Category[];
};

type ProductSearch = {
  latitude: number;
  longitude: number;
  pageSize: number;
  pageNum: number;
  /** What was typed; the mall's own list sends none. */
  keywords?: string;
  /** A search by keyword alone sends none of these three. */
  categoryId?: string;
  categoryLevel?: number;
  hotCategory?: number | '';
  /** 0 overall, 1 favourites, 2 reviews, 3 sales, 4 arrival, 5 price. */
  sortAttr: number;
  desc: 0 | 1;
  productBrandList: readonly string[];
  serviceGuaranteeList: readonly string[];
  /** 1 free, 0 not free. */
  freeShipping: 0 | 1 | '';
  lowestPrice: string;
  highestPrice: string;
};

/** What a product list can be filtered by. */
export type Criteria = {
  productBrandSimpleDtoList?: { id: string; brandName: string }[];
  serviceGuaranteeDetailSimpleDtoList?: ServiceGuarantee[];
};

export const mall = {
  'productCategory/storeProductCategoryInit': read.get<None, CategoryInit>({ signed: false }),
  'productCategory/productCategorySimpleInfo': read.get<{ parentCategoryId: string }, Category[]>({
    absent: [],
  }),
  'product/storeProductSearchScreeningCriteriaInit': read.get<None, Criteria>({ signed: false }),
  'product/serviceStationProductSearchScreeningCriteriaInit': read.get<None, Criteria>({
    signed: false,
  }),
  'product/storeProductSearch': read.get<
    ProductSearch,
    Paged<'storeProductDtoList', ListedProduct>
  >(),
};
