import { shelfStatuses } from '@/api/cloud/shelf';
import type { Town } from '@/sandbox/town';
import { applicationOf } from '../applications';
import type { Product } from './goods';

export const emptyShelves = () => ({
  /** The ids of the products that someone resells, the newest first, by `userId`. */
  shelves: new Map<string, string[]>(),
});

/** What a cloud store's keeper earns on a piece. */
export const keepersShareOf = (priceCents: number) => Math.round(priceCents * 0.08);

const statusByState = {
  draft: shelfStatuses.none,
  pending: shelfStatuses.pending,
  approved: shelfStatuses.certified,
  refused: shelfStatuses.refused,
};

export const shelfStatusOf = (town: Town, userId: string) =>
  statusByState[applicationOf(town, userId, 'shelf')?.state ?? 'draft'];

export const shelfOf = (town: Town, userId = '') => town.shelves.get(userId) ?? [];

export function setShelved(town: Town, userId: string, productId: string, shelved: boolean) {
  const others = shelfOf(town, userId).filter((id) => id !== productId);
  town.shelves.set(userId, shelved ? [productId, ...others] : others);
}

/** Who sells a product that was reached through a cloud store: that store, if its shelf holds it. */
export const sellerIdThrough = (town: Town, product: Product, cloudStoreId = '') =>
  shelfOf(town, cloudStoreId).includes(product.id) ? cloudStoreId : product.sellerId;
