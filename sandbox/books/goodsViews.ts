import type { StoreProduct } from '@/api/mall';
import type { SupplierProduct } from '@/api/product';
import type { Town } from '@/sandbox/town';
import { arrivals, guaranteesOf, priceOf, scoreOf, type Product, type Supply } from './goods';
import { yuan } from './money';
import { findSupplier, sellerOf } from './sellers';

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
