import type { FoundStation, search } from '@/api/common/search';
import {
  goodsOf,
  mallCities,
  parentOf,
  priceOf,
  productsAround,
  scoreOf,
  type Product,
  type Supply,
} from '@/sandbox/books/goods/goods';
import { storeProduct, supplierProduct } from '@/sandbox/books/goods/goodsViews';
import { sumOf, yuan } from '@/sandbox/books/money';
import {
  callersStation,
  stationsNear,
  wayTexts,
  type Station,
} from '@/sandbox/books/places/stations';
import { refuse, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import {
  categoryOf,
  firstLevel,
  holds,
  hotCategories,
  hotSearchMapOf,
  isFoundBy,
  secondLevel,
  wanted,
} from './browsing';

const hotWords = ['水果', '牛奶', '零食', '海鲜', '耳机', '洗衣', '鲜花', '坚果', '猫'];

const bySales = (a: Product, b: Product) => b.sold - a.sold;

/** Each kind of goods once. The app names no place: it's what the mall's first town gets. */
function dealsOf(town: Town, activityType: number) {
  const { latitude, longitude } = mallCities[0]!;
  const onShelf = productsAround(town, latitude, longitude);
  const ranked =
    activityType === 0
      ? onShelf.filter(({ activity }) => activity).sort(bySales)
      : onShelf
          .filter(({ reviews }) => reviews.length > 0)
          .sort((a, b) => scoreOf(town, b) - scoreOf(town, a) || bySales(a, b));
  const seen = new Set<string>();
  return ranked.filter(({ goods }) => !seen.has(goods.slug) && seen.add(goods.slug)).slice(0, 28);
}

const previewOf = (product: Product) => ({
  productPictureUrl: product.pictures[0]!,
  productPriceStr: yuan(priceOf(product)),
  crossedPriceStr: product.activity && yuan(Math.ceil(priceOf(product) / 75) * 100),
});

function foundStation(town: Town, station: Station, km: number, keywords: string) {
  const shelf = goodsOf(town, station.id).filter(({ onShelf }) => onShelf);
  const fitting = shelf.filter((product) => isFoundBy(product, keywords));
  if (fitting.length === 0 && !holds(station.name, keywords)) return [];
  const offers = shelf.filter(({ activity }) => activity).length;
  const found: FoundStation = {
    id: station.id,
    serviceStationSimpleDto: {
      shopPhotosUrl: station.photo,
      shopName: station.name,
      comprehensiveRating: station.star,
    },
    monthSale: sumOf(shelf, ({ sold }) => sold),
    ...wayTexts(km),
    stationActivity: offers > 0 ? `${offers}件商品限时特惠` : undefined,
    productSimpleDtoList: (fitting.length > 0 ? fitting : shelf)
      .sort(bySales)
      .slice(0, 3)
      .map((product) => ({
        productId: product.id,
        productType: product.activity ? 1 : 0,
        productPictureUrl: product.pictures[0]!,
        productTitle: product.title,
        productPriceStr: yuan(priceOf(product)),
        activity: product.activity?.name,
      })),
  };
  return [found];
}

const soldSupply = (town: Town, supply: Supply) => ({
  ...supplierProduct(town, supply),
  productPictureUrl: supply.pictures[0]!,
  productSales: supply.sold,
});

type SupplyQuery = Record<'orderByType' | 'productType' | 'pageNum' | 'pageSize', string>;

function findSupplies(
  town: Town,
  query: SupplyQuery,
  isWanted: (supply: Supply) => boolean,
  salesOf: (supply: Supply) => number,
) {
  const ranks: Record<string, (supply: Supply) => number> = {
    0: salesOf,
    1: (supply) => -priceOf(supply),
    2: priceOf,
    3: (supply) => scoreOf(town, supply) * 10 + Math.sqrt(supply.sold),
    4: ({ id }) => Number(id),
  };
  const rank = ranks[query.orderByType] ?? refuse(400, '排序方式不存在');
  const found = town.supplies
    .filter((each) => each.onShelf && (query.productType !== '1' || each.activity))
    .filter(isWanted)
    .sort((a, b) => rank(b) - rank(a));
  const { entries, ...counts } = readPage(found, query);
  return { entries: entries.map((each) => soldSupply(town, each)), counts };
}

export const searchHandlers: Handlers<typeof search> = {
  'product/hotSearchInfo': () => hotSearchMapOf(hotWords),

  'stationProduct/getServiceStationSearch'(town, { params }) {
    const position = { latitude: Number(params.latitude), longitude: Number(params.longitude) };
    const found = stationsNear(town, position, 30).flatMap(({ station, km }) =>
      foundStation(town, station, km, params.keywords),
    );
    const scoreOfShop = (each: FoundStation) => each.serviceStationSimpleDto.comprehensiveRating;
    if (params.isSortByScore === '1') found.sort((a, b) => scoreOfShop(b) - scoreOfShop(a));
    if (params.isSortByMonthSale === '1') found.sort((a, b) => b.monthSale - a.monthSale);
    const { pageNum = 1, pageSize = 10 } = params;
    const { entries, ...counts } = readPage(found, { pageNum, pageSize });
    return { serviceStationSearchDtoList: entries, ...counts };
  },

  'product/homeActivity': (town) => ({
    lowPriceProductDtoList: dealsOf(town, 0).slice(0, 5).map(previewOf),
    carefullyChosenProductDtoList: dealsOf(town, 1).slice(0, 5).map(previewOf),
  }),

  'product/storeActivityProductSearch'(town, { params }) {
    const { entries, ...counts } = readPage(dealsOf(town, Number(params.activityType)), params);
    const storeProductDtoList = entries.map((product) => {
      const { id, ...shown } = storeProduct(town, product);
      return { ...shown, productId: id };
    });
    return { storeProductDtoList, ...counts };
  },

  'order/status/serviceStationPurchaseInformation'(town, call) {
    callersStation(town, call);
    const categoryId = call.params.parentCategoryId;
    const children = categoryId
      ? secondLevel.filter(({ slug }) => parentOf.get(slug) === categoryId)
      : hotCategories.slice(0, 6);
    const query = { orderByType: '0', productType: '0', pageNum: '1', pageSize: '10' };
    return {
      parentCategoryList: firstLevel.map(categoryOf),
      chlidCategoryList: children.map(categoryOf),
      productDetailDtoList: findSupplies(town, query, wanted({ categoryId }), ({ sold }) => sold)
        .entries,
    };
  },

  'product/serviceStationSecondaryClassification'(town, call) {
    callersStation(town, call);
    const isWanted = wanted({ categoryId: call.params.parentCategoryId });
    const { entries, counts } = findSupplies(town, call.params, isWanted, ({ sold }) => sold);
    return { secondaryClassificationDetailDtoList: entries, ...counts };
  },

  'product/purchaseConditionSearchInformation'(town, call) {
    callersStation(town, call);
    const { params } = call;
    const isWanted = wanted({
      keywords: params.productName,
      brandIds: params.productBrandIdList,
      guaranteeIds: params.serviceGuaranteeIdList,
      lowestPrice: params.floorPrice,
      highestPrice: params.ceilingPrice,
    });
    const { entries, counts } = findSupplies(
      town,
      params,
      (supply) =>
        isWanted(supply) &&
        (!params.stockNumber || supply.terms.smallestBatch <= Number(params.stockNumber)),
      (supply) => supply.sold * priceOf(supply),
    );
    return { productDetailDtoList: entries, ...counts };
  },
};
