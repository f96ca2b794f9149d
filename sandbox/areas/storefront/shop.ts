/*
 * Serves the shop pages of stations: nearby and best-rated shops, one shop's opening page, its
 * goods, offers, reviews and business details. Requests go through a station to its products,
 * which `shelfOf` narrows to those on sale and `reviewsOf` turns into one list of reviews. Filters
 * run on the full list before `readPage` cuts it, so the counts returned belong to the filtered
 * result. `stationGoods` gives ordinary goods and offers their different shapes. The handlers just
 * read the town; `changeShop` writes to it.
 */
import type { NearbyShop, StationGoods, storefront } from '@/api/shopping/storefront';
import { categoryOf, firstLevel, wanted } from '@/sandbox/areas/mall/browsing';
import { reviewConditions, reviewSeenBy } from '@/sandbox/areas/mall/product';
import { isCollected } from '@/sandbox/books/goods/collections';
import {
  arrivals,
  favouritesOf,
  goodsOf,
  priceOf,
  type Product,
  type Review,
} from '@/sandbox/books/goods/goods';
import { sumOf, yuan } from '@/sandbox/books/money';
import { distance } from '@/sandbox/books/places/places';
import { findStation, stationsNear, wayTexts, type Station } from '@/sandbox/books/places/stations';
import { findTopic, postsFor } from '@/sandbox/books/social/posts';
import { operationTypeOf, reportModules } from '@/sandbox/books/social/reports';
import { refuse, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/**
 * The request carries coordinates as strings, while the station search is given numbers.
 */
export const positionIn = (params: Record<'latitude' | 'longitude', string>) => ({
  latitude: Number(params.latitude),
  longitude: Number(params.longitude),
});

/** The bestseller first. */
const shelfOf = (town: Town, stationId: string) =>
  goodsOf(town, findStation(town, stationId).id)
    .filter(({ onShelf }) => onShelf)
    .sort((a, b) => b.sold - a.sold);

/**
 * Shows the three products that sold most; a shop with fewer shows what it has, and an empty shelf
 * gives an empty list.
 */
const nearbyShop = (town: Town, { station, km }: { station: Station; km: number }): NearbyShop => ({
  id: station.id,
  serviceStationSimpleDto: { shopPhotosUrl: station.photo, shopName: station.name },
  ...wayTexts(km),
  productSimpleDtoList: shelfOf(town, station.id)
    .slice(0, 3)
    .map((product) => ({
      id: product.id,
      productPictureUrl: product.pictures[0]!,
      productTitle: product.title,
      productPriceStr: yuan(priceOf(product)),
      productType: product.activity ? 1 : 0,
    })),
});

/**
 * Which fields are filled depends on `productType`: 0 for ordinary goods, 1 for a product with an
 * activity. The `id` differs too: the product's for the first, the chosen stock's for the second,
 * so callers needing the product should read `productId`.
 */
function stationGoods(product: Product): StationGoods {
  const shown = {
    productId: product.id,
    productMainPicture: product.pictures[0],
    productIntroduction: product.introduction,
  };
  if (!product.activity) {
    return {
      ...shown,
      id: product.id,
      productType: 0,
      productTitle: product.title,
      monthSaleAmount: product.sold,
      attentionNum: favouritesOf(product),
      productPriceStr: yuan(priceOf(product)),
    };
  }
  // Sorts a copy, since sorting in place would change the order of the product's own stocks.
  const byPrice = product.stocks.toSorted((a, b) => a.priceCents - b.priceCents);
  // The cheapest stock with pieces left, else the cheapest of all. With 900 cents sold out and
  // 1200 cents having four left, 1200 is shown; with both sold out, 900 is shown with number 0. A
  // product needs at least one stock.
  const stock = byPrice.find(({ number }) => number > 0) ?? byPrice[0]!;
  return {
    ...shown,
    id: stock.id,
    productType: 1,
    productPicture: stock.picture,
    productName: product.title,
    productNum: stock.number,
    productPriceStr: yuan(stock.priceCents),
  };
}

function goodsPage(products: Product[], page: Parameters<typeof readPage>[1]) {
  const { entries, ...counts } = readPage(products, page);
  return { serviceStationShopProductSimpleDtoList: entries.map(stationGoods), ...counts };
}

/** The newest first, each with how soon its product arrives. */
const reviewsOf = (town: Town, stationId: string) =>
  goodsOf(town, findStation(town, stationId).id)
    .flatMap(({ reviews, arrival }) => reviews.map((review) => ({ ...review, arrival })))
    .sort((a, b) => b.at - a.at);

function ratingsOf(town: Town, stationId: string) {
  // Products taken off the shelf still count here, as `reviewsOf` doesn't filter by `onShelf`.
  const reviews = reviewsOf(town, stationId);
  const { star } = findStation(town, stationId);
  // Without reviews there is nothing to divide by, so the station's own `star` stands in for all
  // three means.
  const meanOf = (levelOf: (review: Review) => number) =>
    reviews.length > 0 ? sumOf(reviews, levelOf) / reviews.length : star;
  const goods = meanOf(({ level }) => level);
  // A review that gives no packaging level counts with its general level; delivery works likewise.
  const packaging = meanOf(({ level, packagingLevel = level }) => packagingLevel);
  const delivery = meanOf(({ level, deliveryLevel = level }) => deliveryLevel);
  // The mean is taken from unrounded values. Levels 5 and 4, with a packaging level of 3 on the
  // first, give goods 4.5, packaging 3.5 and delivery 4.5, so 12.5 / 3 is shown as "4.2".
  return {
    comprehensiveRating: ((goods + packaging + delivery) / 3).toFixed(1),
    productRating: goods.toFixed(1),
    packagingRating: packaging.toFixed(1),
    deliveryRating: delivery.toFixed(1),
  };
}

/**
 * The news list leaves out posts without a position and those farther than 10 from the caller,
 * then keeps the first seven.
 */
export const storefrontHandlers: Handlers<typeof storefront> = {
  'cloudStoreCommon/getCloudStoreNearbyNews': (town, { user, params }) => ({
    cloudStoreNewsInfoDtoList: postsFor(town, user)
      .filter(({ position }) => position && distance(position, params) <= 10)
      .slice(0, 7)
      .map(({ id, text, pictures, topicIds }) => ({
        id,
        newsContent: text,
        coludStorePictureInfoDtoList: pictures.map((pictureUrl) => ({ pictureUrl })),
        topicTittleList: topicIds.map((topicId) => findTopic(town, topicId).title),
      })),
  }),

  'stationProduct/nearbyServiceStation'(town, { params }) {
    // Paging comes first, so shelves are sorted just for the shops on the page.
    const { entries, ...counts } = readPage(stationsNear(town, positionIn(params)), params);
    return { pageData: entries.map((each) => nearbyShop(town, each)), ...counts };
  },

  'stationProduct/qualityServiceStation': (town, { params }) =>
    stationsNear(town, positionIn(params))
      .sort((a, b) => b.station.star - a.station.star)
      .slice(0, 3)
      .map((each) => nearbyShop(town, each)),

  'stationProduct/serviceStationShopInit'(town, { user, params }) {
    const station = findStation(town, params.serviceStationId);
    // One shelf serves both the categories and the goods, so a first-level category appears just
    // when something in it is on sale. The goods are fixed to the first page of ten; later pages
    // come from the product search.
    const shelf = shelfOf(town, station.id);
    // `enabledState` is 0 when the station has a life circle and 1 when it has none. `focusOn`
    // turns a yes or no into 1 or 0, and is asked for without a user id when nobody is signed in.
    return {
      serviceStationSimpleDto: {
        id: station.id,
        shopName: station.name,
        shopPhotosUrl: station.photo,
        backgroundMapUrl: station.pictures.background,
        serviceStationNotice: station.notice,
      },
      productCategorySimpleDtoList: firstLevel
        .filter(({ slug }) => shelf.some(({ parentCategory }) => parentCategory === slug))
        .map(categoryOf),
      ...goodsPage(shelf, { pageNum: 1, pageSize: 10 }),
      businessHours: station.hours,
      focusOn: Number(isCollected(station, user?.userId)),
      enabledState: town.lifeCircles.some(({ stationId }) => stationId === station.id) ? 0 : 1,
      receiverId: station.keeperId,
      operationType: operationTypeOf(town, user, reportModules.station, station.id),
    };
  },

  'stationProduct/serviceStationProductSearch': (town, { params }) =>
    goodsPage(shelfOf(town, params.serviceStationId).filter(wanted(params)), params),

  'stationProduct/serviceStationPreferentialProductSearch'(town, { params }) {
    // Same filter as the product search, but just products with an activity remain, and the list
    // goes out under another name.
    const offers = shelfOf(town, params.serviceStationId).filter(({ activity }) => activity);
    const { entries, ...counts } = readPage(offers.filter(wanted(params)), params);
    return { serviceStationPreferentialProductListDto: entries.map(stationGoods), ...counts };
  },

  'order/comment/serviceStationCommentInit'(town, { params }) {
    const reviews = reviewsOf(town, params.serviceStationId);
    // The ids are positions plus one, which the comment search turns back into an index, so both
    // must use the same order of `reviewConditions`. A review may count under several conditions.
    return {
      serviceStationCommentSearchConditionDtoList: reviewConditions.map(([name, holds], index) => ({
        id: String(index + 1),
        searchConditionName: name,
        commentNumber: reviews.filter(holds).length,
      })),
      serviceStationRatingDto: ratingsOf(town, params.serviceStationId),
    };
  },

  'order/comment/serviceStationCommentSearch'(town, { user, params }) {
    // A missing or empty condition means the first. "0" gives index -1, finds nothing and is
    // refused, as is a number past the end.
    const [, holds] =
      reviewConditions[Number(params.searchConditionId || 1) - 1] ?? refuse(400, '筛选条件不存在');
    const found = reviewsOf(town, params.serviceStationId).filter(holds);
    const { entries, ...counts } = readPage(found, params);
    // The arrival text loses a final "达"; an arrival without a text leaves the field undefined.
    return {
      serviceStationOrderProductCommentSimpleDtoList: entries.map((review) => ({
        ...reviewSeenBy(town, user, review),
        serviceTimeDesc: arrivals[review.arrival]?.replace(/达$/, ''),
      })),
      ...counts,
    };
  },

  'station/serviceStationBusiness'(town, { params }) {
    const station = findStation(town, params.serviceStationId);
    return {
      contactPhone: station.phone,
      business: station.hours,
      serviceStationAddressDto: station.address,
      businessLicenseUrl: station.certificates.licence,
      expressMapUrl: station.pictures.expressArea,
      frontMapUrl: station.pictures.front,
    };
  },
};

export const storefrontActs: Acts = {
  /** {stationId, hours?: "08:30-21:30", notice?} */
  changeShop(town, { stationId, hours, notice }) {
    const station = findStation(town, String(stationId));
    // A field left out keeps its value. An empty string is not left out, so it clears hours or
    // notice.
    station.hours = String(hours ?? station.hours);
    station.notice = String(notice ?? station.notice);
  },
};
