import { freightToAgree } from '@/api/shopping/checkout';
import type { Shipping } from '@/api/shopping/product';
import type { Town } from '@/sandbox/town';
import { yuan } from '../money';
import { couriers } from '../places/couriers';
import { arrivals, type Product } from './goods';
import { sellerOf } from './sellers';

/** An address, or the station where the goods wait. */
export type Destination = { cityName: string; atStation?: boolean };

/** Live and bulky goods go by a carrier that the seller finds. */
const agreesOnFreight = ({ parentCategory }: Product) =>
  ['seafood', 'appliance'].includes(parentCategory);

/**
 * Who can carry a product, for how much and how soon; nobody while the freight is to be agreed.
 * Another city costs more and takes longer, a station less. What ships free does so everywhere.
 */
export function shippingOf(town: Town, product: Product, to?: Destination) {
  const far = to !== undefined && to.cityName !== sellerOf(town, product.sellerId).city.city;
  const extraCents = (far ? 400 : 0) - (to?.atStation ? 200 : 0);
  const companies = couriers.slice(0, agreesOnFreight(product) ? 0 : 3).map(({ id, name }, at) => ({
    id,
    name,
    cents: product.freightCents && product.freightCents + extraCents + (at === 0 ? 600 : 0),
  }));
  const arrival = product.arrival + (far ? 2 : 0) - (to?.atStation ? 1 : 0);
  return {
    companies,
    /** Taken unless the buyer chooses another. */
    usual: companies[1],
    arriveTime: arrivals[Math.max(0, Math.min(arrival, arrivals.length - 1))]!,
  };
}

export function shippingView(town: Town, product: Product, to?: Destination): Shipping {
  const { companies, usual, arriveTime } = shippingOf(town, product, to);
  return {
    arriveTime,
    chooseLogisticsCompany: usual?.id ?? freightToAgree,
    productFreight: (usual?.cents ?? 0) / 100,
    productFreightStr: yuan(usual?.cents ?? 0),
    supplierLogisticsCompanyFreightDetailDtoList: companies.map(({ id, name, cents }) => ({
      expressName: name,
      logisticsCompanyId: id,
      productFreightStr: yuan(cents),
    })),
  };
}
