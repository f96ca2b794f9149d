import type { mall } from '@/api/shopping/mall';
import {
  brands,
  favouritesOf,
  guarantees,
  parentOf,
  priceOf,
  productsAround,
  scoreOf,
  type Product,
} from '@/sandbox/books/goods/goods';
import { goodsCatalogue } from '@/sandbox/books/goods/goodsCatalogue';
import { storeProduct } from '@/sandbox/books/goods/goodsViews';
import { refuse, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { categoryOf, firstLevel, hotCategories, secondLevel, wanted } from './browsing';

const largestBrands = brands
  .map((brand) => ({
    ...brand,
    goods: goodsCatalogue.filter((each) => each.brand === brand.name).length,
  }))
  .sort((a, b) => b.goods - a.goods)
  .slice(0, 15);

type Order = (product: Product, town: Town) => number;
const orders: Record<string, Order> = {
  0: (product, town) =>
    scoreOf(town, product) * 100 + Math.sqrt(product.sold) * 8 - product.arrival * 20,
  1: favouritesOf,
  2: ({ reviews }) => reviews.length,
  3: (product) => product.sold,
  4: ({ arrival }) => arrival,
  5: priceOf,
};

const criteria = () => ({
  productBrandSimpleDtoList: largestBrands.map(({ id, name }) => ({ id, brandName: name })),
  serviceGuaranteeDetailSimpleDtoList: guarantees.map(({ id, name }) => ({
    id,
    serviceGuaranteeName: name,
  })),
});

export const mallHandlers: Handlers<typeof mall> = {
  'productCategory/storeProductCategoryInit': () => ({
    firstLevelCategory: firstLevel.map(categoryOf),
    hotCategory: hotCategories.slice(0, 14).map(categoryOf),
    commonlyUsedCategory: secondLevel.slice(0, 9).map(categoryOf),
  }),

  'productCategory/productCategorySimpleInfo': (_town, { params }) =>
    secondLevel
      .filter(({ slug }) => parentOf.get(slug) === params.parentCategoryId)
      .map(categoryOf),

  'product/storeProductSearchScreeningCriteriaInit': criteria,
  'product/serviceStationProductSearchScreeningCriteriaInit': criteria,

  'product/storeProductSearch'(town, { params }) {
    const { freeShipping } = params;
    const isWanted = wanted({
      ...params,
      brandIds: params.productBrandList,
      guaranteeIds: params.serviceGuaranteeList,
    });
    const order = orders[params.sortAttr] ?? refuse(400, '排序方式不存在');
    const direction = Number(params.desc) === 1 ? -1 : 1;
    const found = productsAround(town, Number(params.latitude), Number(params.longitude))
      .filter(
        (product) =>
          isWanted(product) &&
          (!freeShipping || (product.freightCents === 0) === (Number(freeShipping) === 1)),
      )
      .sort((a, b) => direction * (order(a, town) - order(b, town)));
    const { entries, ...counts } = readPage(found, params);
    return { storeProductDtoList: entries.map((each) => storeProduct(town, each)), ...counts };
  },
};
