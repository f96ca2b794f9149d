import { change, notLoaded, read } from '../operation';
import type { OrderAddress } from './orders';

/** What stands in place of a company while the freight is still to be agreed. */
export const freightToAgree = '请与卖家联系';

export type FreightCompany = {
  /** Of this company's freight terms. */
  id: string;
  logisticsCompanyId: string;
  expressName: string;
  productFreightStr: string;
};

/** What a store's group and a supplier's have in common. */
export type ConfirmGroup = {
  chooseLogisticsCompany?: string;
  chooseActivityId?: string;
  orderRemark?: string;
  productFreight: number;
  productFreightStr: string;
  packingFee: number;
  packingFeeStr: string;
  serviceStationActivitySimpleDtoList?: {
    id: string;
    activityName?: string;
    specialOfferRule?: string;
  }[];
  supplierLogisticsCompanyFreightDetailDtoList?: FreightCompany[];
};

export type StoreGroup = ConfirmGroup & {
  confirmOrderId: string;
  /** 2 a cloud store, 3 a station. */
  storeType?: number;
  storeName: string;
  pickupTime?: string;
  serviceStationDistributionModeName?: string;
  shoppingCartProductDtoList?: {
    productStockPictureUrl?: string;
    productTitle: string;
    productAttribute: string;
    productPriceStr: string;
    productNum: number;
  }[];
};

export type StoreOrderChoice = {
  chooseActivityId: '';
  chooseLogisticsCompany: string;
  confirmOrderId: string;
  orderRemark: string;
  /** "yyyy-MM-dd HH:mm:ss", or empty. */
  pickupTime: string;
  /** 1 fetched at the station, 0 delivered. */
  serviceStationDistributionMode: 0 | 1 | '';
  /** The picker's labels, once a time was picked. */
  selectedValue?: readonly string[];
};

export type Totals = {
  totalAmountStr?: string;
  packingFeeStr?: string;
  productFreightStr?: string;
  specialOfferStr?: string;
  realPayAmountStr?: string;
};

export type CheckoutInit = Totals & {
  /** With `userAddressId` it is a station that receives for that address, and `id` is the station's. */
  userAddressDto?: OrderAddress & { id: string; userAddressId?: string; defaultAddress?: number };
  productOrderConfirmStoreDtoList?: StoreGroup[];
  /** What points can take off, whether or not `realPayAmountStr` was asked for with them. */
  usePointsDiscount: number;
  usePointsDiscountStr?: string;
  totalPointsNum?: number;
  usePointsNum?: number;
};

export type SupplierGroup = ConfirmGroup & {
  supplierId?: string;
  nickname: string;
  expressName?: string;
  productNum: number;
  productWeightStr: string;
  /** The unit of weight. */
  weightCompany: string;
  supplierProductSpecificationDetailsDto?: {
    productPictureUrl?: string;
    productTitle: string;
    serviceGuaranteeDetailSimpleDtoList?: { serviceGuaranteeName: string }[];
    supplierProductSpecificationDetailsDtoList?: {
      shoppingCartId: string;
      productSku: string;
      productPrice: string;
      productNum: number;
    }[];
  }[];
};

export type SupplierOrderChoice = {
  expressName: string;
  /** The `id` of the company's freight terms. */
  id: string;
  logisticsCompanyId: string;
  orderRemark: string;
  supplierId: string;
  /** The group's first row. */
  shoppingCartId: string;
};

export type PurchaseInit = Totals & {
  id?: string;
  userAddress: string;
  contactUser: string;
  contactPhone: string;
  shoppingCartConfirmProductDto?: SupplierGroup[];
  total?: string;
  calculationFreight?: string;
  specialOffer?: string;
  realPayAmount?: string;
  productNumInformation?: string;
};

type Created = { orderNum?: string };

export const checkout = {
  'shoppingCard/storeProductOrderConfirmInit': read.get<
    {
      shoppingCartIdList: string[];
      usePoints: number;
      userAddressId: string;
      serviceStationId: string;
      /** 1: a station receives the goods. */
      orderAddressType: number;
      storeProductOrderConfirmVoList?: StoreOrderChoice[];
    },
    CheckoutInit
  >({ absent: notLoaded }),
  'order/create/storeProductOrderCreate': change.post<
    {
      shoppingCartIdList: string[];
      usePoints: number;
      userAddressId: string;
      storeProductOrderConfirmVoList: StoreOrderChoice[];
    },
    Created
  >(),

  /** The first call names every row; later ones hold one choice a supplier. */
  'shoppingCard/newShoppingCartConfirmOrderInit': read.post<
    { initVo: (Partial<SupplierOrderChoice> & { shoppingCartId: string })[] },
    PurchaseInit
  >({ absent: notLoaded }),
  'order/create/cashierProductOrderCreateInfo': change.post<
    { shoppingCartIdList: string[]; cashierProductOrderDetailVoList: SupplierOrderChoice[] },
    Created
  >(),
  'supplier/logistics/supplierFreightTemplateInitRule': read.get<
    { companyId: string; id: string },
    string
  >({ absent: '' }),
};
