import type { Town } from '@/sandbox/town';

export type Collection = {
  /** A person; for a supplier's product, a station. */
  owner: string;
  /** Where it was collected: one product from two shops is two collections. */
  shopId: string;
  at: number;
};

/** A product or a station. */
type Collectable = { id: string; sellerId?: string; collections: Collection[] };

/** Without a cloud store, a product is collected from its seller. */
const shopOf = ({ id, sellerId = id }: Collectable, cloudStoreId?: string) =>
  cloudStoreId || sellerId;

const collectionOf = (thing: Collectable, owner: string, cloudStoreId?: string) =>
  thing.collections.find(
    (each) => each.owner === owner && each.shopId === shopOf(thing, cloudStoreId),
  );

export const isCollected = (thing: Collectable, owner?: string, cloudStoreId?: string) =>
  owner !== undefined && collectionOf(thing, owner, cloudStoreId) !== undefined;

export function collect(town: Town, thing: Collectable, owner: string, cloudStoreId?: string) {
  if (isCollected(thing, owner, cloudStoreId)) return;
  thing.collections.push({ owner, shopId: shopOf(thing, cloudStoreId), at: town.now() });
}

export function uncollect(thing: Collectable, owner: string, cloudStoreId?: string) {
  const given = collectionOf(thing, owner, cloudStoreId);
  thing.collections = thing.collections.filter((each) => each !== given);
}

/** 1 if it is collected now, else 0. */
export function toggleCollection(
  town: Town,
  thing: Collectable,
  owner: string,
  cloudStoreId?: string,
) {
  const held = isCollected(thing, owner, cloudStoreId);
  if (held) uncollect(thing, owner, cloudStoreId);
  else collect(town, thing, owner, cloudStoreId);
  return held ? 0 : 1;
}

/** What someone has collected among these, the newest first. */
export const collectedAmong = <Thing extends Collectable>(
  things: readonly Thing[],
  owner: string,
) =>
  things
    .flatMap((thing) =>
      thing.collections.filter((each) => each.owner === owner).map((each) => ({ ...each, thing })),
    )
    .sort((a, b) => b.at - a.at);
