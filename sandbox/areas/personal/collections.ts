/*
 * Keeps a user's collected products and stations: seeds them for the demo customer, lists them
 * page by page, and removes or toggles them. The collections belong to the products and stations
 * themselves, so a list is made by searching those for the user's entries. A collected product
 * also carries the shop it was collected from, which decides the shop shown in its row and has to
 * be given again when it is removed.
 */
import type { CollectedProduct, CollectedStation, collections } from '@/api/personal/collections';
import { dice } from '@/sandbox/books/dice';
import {
  collect,
  collectedAmong,
  toggleCollection,
  uncollect,
} from '@/sandbox/books/goods/collections';
import {
  favouritesOf,
  findProduct,
  goodsOf,
  priceOf,
  productsAround,
  type Product,
} from '@/sandbox/books/goods/goods';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { sumOf, yuan } from '@/sandbox/books/money';
import { findStation, type Station } from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { asOf, day, hour } from '@/sandbox/books/time';
import { signedIn, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/**
 * After the first 60 goods around the home station, every 13th is taken, up to 22: positions 60,
 * 73, 86 and so on. The sixth of them is used by itself below, so at least 126 goods are needed
 * nearby.
 */
export function seedCollections(town: Town) {
  const home = findStation(town, 7006);
  // Old ones: the newest goods are left to be collected.
  const goods = productsAround(town, home.latitude, home.longitude)
    .slice(60)
    .filter((_, index) => index % 13 === 0)
    .slice(0, 22);
  const luck = dice('collections');
  // Runs something two days back for each step, shifted later by a drawn number of hours. A draw
  // of 5 at index 0 gives 1 day and 19 hours ago.
  const earlier = (index: number, run: () => void) =>
    asOf(town, town.now() - (index + 1) * 2 * day - luck.below(24) * hour, run);
  for (const [index, product] of goods.entries()) {
    // The shift by one keeps the most recent slot free for the extra entry after this loop.
    earlier(index + 1, () => collect(town, product, ids.customer));
  }
  // One of the same products is collected again, this time through a cloud store, so it is held
  // under two shops.
  earlier(0, () => collect(town, goods[5]!, ids.customer, ids.cloudStore));
  // The first two stations are left out.
  for (const [index, station] of town.stations.slice(2).entries()) {
    earlier(index, () => collect(town, station, ids.customer));
  }
}

/**
 * The name and source come from the shop the product was collected from, which need not be the
 * product's own seller.
 */
function collectedProduct(town: Town, product: Product, shopId: string): CollectedProduct {
  const shop = sellerOf(town, shopId);
  return {
    productId: product.id,
    shopId,
    shopName: shop.name,
    productSource: shop.kind === 'station' ? 1 : 0,
    productPicture: product.pictures[0]!,
    productTitle: product.title,
    productPrice: yuan(priceOf(product)),
    totalCollect: favouritesOf(product),
    productType: product.activity ? 1 : 0,
  };
}

/**
 * The follower count adds the station's base number of fans to those who collected it here: 120
 * fans and 3 collections show 123. Sales are the sum over all its goods.
 */
const collectedStation = (town: Town, station: Station): CollectedStation => ({
  serviceStationId: station.id,
  serviceStationPicture: station.photo,
  serviceStationName: station.name,
  comprehensiveRating: station.star,
  focusUserNum: station.fans + station.collections.length,
  productSaleAmount: sumOf(goodsOf(town, station.id), ({ sold }) => sold),
});

export const collectionHandlers: Handlers<typeof collections> = {
  'userPersonalCenter/getPersonalCollect'(town, call) {
    const { userId } = signedIn(call);
    // The value 0 asks for products; anything else gets stations. The rows come under a different
    // key in each case.
    if (call.params.isProduct === '0') {
      const { entries, ...counts } = readPage(collectedAmong(town.products, userId), call.params);
      const rows = entries.map(({ thing, shopId }) => collectedProduct(town, thing, shopId));
      return { storePersonalCollectProductDtoList: rows, ...counts };
    }
    const { entries, ...counts } = readPage(collectedAmong(town.stations, userId), call.params);
    const rows = entries.map(({ thing }) => collectedStation(town, thing));
    return { storePersonalCollectServiceStationDtoList: rows, ...counts };
  },

  'product/productCancelAttentionList'(town, call) {
    const { userId } = signedIn(call);
    // Every product is looked up before the first removal, so a lookup that throws leaves all
    // collections as they were.
    const given = call.params.productAttentionOrCancelSingleVoList.map(
      ({ productId, cloudStoreId }) => [findProduct(town, productId), cloudStoreId] as const,
    );
    for (const [product, cloudStoreId] of given) uncollect(product, userId, cloudStoreId);
    return {};
  },

  'station/serviceStationNotFocusList'(town, call) {
    const { userId } = signedIn(call);
    // Stations are likewise all found before any is removed.
    const given = call.params.serviceStationList.map((id) => findStation(town, id));
    for (const station of given) uncollect(station, userId);
    return {};
  },

  'station/serviceStationFocusOrNot'(town, call) {
    const { userId } = signedIn(call);
    // One call serves both directions: it collects the station or drops it, depending on the
    // present state.
    toggleCollection(town, findStation(town, call.params.serviceStationId), userId);
    return {};
  },
};
