import { change, type None, notLoaded, read } from '../operation';
import type { Shipping } from './product';

export type SpecOption = {
  id: string;
  optionName: string;
  /** 0 for a standard option. */
  customOptions: number | string;
};

export type SpecColumn = {
  id: string;
  colName: string;
  productOptionColValueDtoList: SpecOption[];
};

export type Specifications = {
  productOptionalColInitDtoList?: SpecColumn[];
  productPictureUrl: string;
  productPriceStr: string;
  productTitle: string;
};

export type ChosenOption = {
  customOptions: SpecOption['customOptions'];
  spuColId: string;
  optionName: string;
  /** May be empty for a custom option, which is then found by its name. */
  spuOptionId: string;
};

type Listed = {
  productId: string;
  /** 1 for activity goods. */
  productType: number;
  productTitle?: string;
  productName?: string;
  productStockPictureUrl?: string;
  productPicture?: string;
};

export type CartProduct = Listed & {
  /** The entry's. */
  id: string;
  productAttribute: string;
  productPriceStr: string;
  productPrice: number;
  productNum: number;
};

export type StoreCart = {
  id: string;
  cloudStoreId?: string;
  storeName: string;
  /** 2 a cloud store, 3 a service station. */
  storeType: number;
  shoppingCartProductDtoList: CartProduct[];
  /** Pieces, whether chosen or not; as are the price and the kilograms. */
  storeProductNum: number;
  storeProductTotalPriceStr: string;
  storeProductTotalWeight: number;
};

export type SupplierCart = {
  id?: string;
  cloudStoreId?: string;
  supplierId: string;
  supplierName: string;
  storeName?: string;
  /** Of the chosen rows, as is the price. */
  totalNumStr?: string;
  totalPrice?: string;
  shoppingCartProductDtoList: (Listed & {
    commoditySpecificationDtoList: {
      shoppingCartId: string;
      productSku: string;
      productPrice: string;
      productNum: number;
    }[];
  })[];
};

export type SupplyStock = {
  id: string;
  productSku: string;
  platformPrice: string;
  productStockNumber: number;
};

/** How many of a supplier's stock are wanted; the server reads no other field of a record. */
export type WantedStock = { productStockId: string; productNum: number };

/** Of all specifications together; absent where there is none. */
export type PurchaseLimits = {
  /** What the purchase list may still take. */
  productPurchasingNum?: number;
  productPurchasingNumBuyNow?: number;
};

export type SupplyStocks = PurchaseLimits & {
  productStockDtoList: SupplyStock[];
  floorPrice: string;
  ceilingPrice: string;
  focusNum: string;
  productTitle: string;
  productMainPictureUrl: string;
};

/** 1 makes entries for one purchase alone, which no cart shows. */
type BuyNow = { buyNow: 0 | 1 };

/** Choosing what to buy, and the customer's cart. Its steps and deletions serve the purchase list too. */
export const cart = {
  'product/productSpecificationsInit': read.get<
    { productId: string; cloudStoreId?: string },
    Specifications
  >({ absent: notLoaded }),
  'product/productStockChoose': read.get<
    { productId: string; cloudStoreId: string; productStockChooseVoList: readonly ChosenOption[] },
    {
      productStockNumber?: number;
      platformPriceStr: string;
      productStockIdList?: string[];
      productStockUrl?: string;
    }
  >({ absent: notLoaded }),
  'product/chooseLogisticsCompany': read.get<
    {
      productId: string;
      cloudStoreId: string;
      userAddressId: string;
      serviceStationId: string;
      /** 1: the goods wait at the station. */
      orderAddressType: 0 | 1;
    },
    Shipping
  >(),

  'shoppingCard/addProduct': change.post<
    BuyNow & {
      productId: string;
      productNum: number;
      cloudStoreId?: string;
      stockId: string;
      supplierLogisticsCompanyId?: string;
    },
    { shoppingCartId?: string }
  >(),
  /** The whole cart, or with `storeType` and `storeId` that store's group alone. */
  'shoppingCard/mallShoppingCartInit': read.get<
    { chooseShoppingCartIdList?: readonly string[]; storeType?: number; storeId?: string },
    { storeShoppingCartDtoList?: StoreCart[]; chooseProductTotalPriceStr?: string }
  >(),
  'shoppingCard/chooseShoppingCartProduct': read.get<
    { shoppingCartIdList: readonly string[] },
    { chooseProductTotalPriceStr?: string }
  >(),
  'shoppingCard/changeShoppingCartProductNum': change.post<
    /** `numberChangeType`: 1 more, 0 fewer. */
    { changeAmount: number; numberChangeType: 0 | 1; shoppingCartId: string },
    None
  >(),
  'shoppingCard/delShoppingCartProduct': change.post<
    /** `delType` 1 moves them to the favourites. */
    { delType?: 0 | 1; shoppingCartIdList: readonly string[] },
    None
  >(),
  'shoppingCard/storeProductOrderConfirmPreCheck': read.get<None, { hasAddress: boolean }>({
    absent: notLoaded,
  }),
};

/** What a station gathers to buy from its suppliers. */
export const purchaseList = {
  'order/create/getProductQuickReplenishment': read.get<{ productId: string }, SupplyStocks>({
    absent: notLoaded,
  }),
  'shoppingCard/shoppingCartAmountCalculation': read.post<
    BuyNow & { shoppingCartAmountCalculationDetailVoList: readonly WantedStock[] },
    PurchaseLimits & { realPayAmount: string; number: number | string }
  >({ absent: notLoaded }),
  /** Answers the entries' ids. */
  'shoppingCard/addShoppingCart': change.post<
    BuyNow & { addShoppingCartDetailVoListo: readonly WantedStock[] },
    string[]
  >({ absent: [] }),
  'shoppingCard/getShoppingCart': read.get<
    { chooseShoppingCartIdList: readonly string[] },
    { shoppingCartDetailDtoList?: SupplierCart[]; totalPrice?: string; productNum?: string }
  >(),
};
