import type { StoreProduct } from '@/api/shopping/mall';
import type { SupplierContact, SupplierProduct } from '@/api/shopping/product';
import type { Town } from '@/sandbox/town';
import { sumOf, yuan } from '../money';
import {
  arrivals,
  goodsOf,
  guaranteesOf,
  priceOf,
  scoreOf,
  type Product,
  type Supply,
} from './goods';
import { findSupplier, sellerOf, type Supplier } from './sellers';

const listed = (product: Product) => ({
  id: product.id,
  productType: product.activity ? 1 : 0,
  productMainPicture: product.pictures[0]!,
  productTitle: product.title,
  serviceGuaranteeDetailSimpleDtoList: guaranteesOf(product).map(({ id, name }) => ({
    id,
    serviceGuaranteeName: name,
  })),
});

/** A product as every list of the customer's shows it. */
export const storeProduct = (town: Town, product: Product): StoreProduct => ({
  ...listed(product),
  cloudStoreId:
    sellerOf(town, product.sellerId).kind === 'cloudStore' ? product.sellerId : undefined,
  productScore: scoreOf(town, product),
  productPriceStr: yuan(priceOf(product)),
  totalOrderNum: product.sold,
  latestOrderUserAvatarList: product.reviews.slice(0, 6).map((review) => review.avatar),
  arriveTime: arrivals[product.arrival]!,
});

/** A supplier's product as a station's lists show it. */
export function supplierProduct(town: Town, supply: Supply): SupplierProduct {
  const { city, returnRate } = findSupplier(town, supply.sellerId);
  return {
    ...listed(supply),
    price: yuan(priceOf(supply)),
    turnover: yuan(supply.sold * priceOf(supply)),
    productAddressName: city.province,
    returnRate: `${returnRate + (supply.sold % 17)}%`,
  };
}

export const supplierContact = (town: Town, supplier: Supplier): SupplierContact => ({
  id: supplier.id,
  shopIconUrl: supplier.icon,
  shopName: supplier.name,
  businessType: supplier.trade,
  deliverySpeed: String(sumOf(goodsOf(town, supplier.id), ({ sold }) => Math.ceil(sold / 7))),
  responseSpeed: String(supplier.star),
  supplierReturnRate: `${supplier.returnRate}%`,
});
