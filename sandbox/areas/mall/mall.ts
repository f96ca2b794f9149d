import type { mall } from '@/api/mall';
import {
  brands,
  favouritesOf,
  guarantees,
  parentOf,
  priceOf,
  productsAround,
  scoreOf,
  type Product,
} from '@/sandbox/books/goods';
import { goodsCatalogue, goodsCategories } from '@/sandbox/books/goodsCatalogue';
import { storeProduct } from '@/sandbox/books/goodsViews';
import { picture } from '@/sandbox/server/addresses';
import { refuse, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

const largestBrands = brands
  .map((brand) => ({
    ...brand,
    goods: goodsCatalogue.filter((each) => each.brand === brand.name).length,
  }))
  .sort((a, b) => b.goods - a.goods)
  .slice(0, 15);

const categoryOf = ({
  slug,
  name,
  picture: file,
}: (typeof goodsCategories)[number]['children'][0]) => ({
  id: slug,
  categoryName: name,
  categoryIcon: picture(file),
});

const sold = new Set(goodsCatalogue.map(({ category }) => category));
const secondLevel = goodsCategories.flatMap(({ children }) =>
  children.filter(({ slug }) => sold.has(slug)),
);

/** Two of each kind of goods until there are enough. */
const hotCategories = secondLevel.filter(({ slug }, index) => {
  const parent = parentOf.get(slug);
  return secondLevel.findIndex((each) => parentOf.get(each.slug) === parent) + 2 > index;
});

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

const chosen = (list: string | undefined) => (list ? list.split(',') : []);

export const mallHandlers: Handlers<typeof mall> = {
  'productCategory/storeProductCategoryInit': () => ({
    firstLevelCategory: goodsCategories
      .filter(({ children }) => children.some(({ slug }) => sold.has(slug)))
      .map(categoryOf),
    hotCategory: hotCategories.slice(0, 14).map(categoryOf),
    commonlyUsedCategory: secondLevel.slice(0, 9).map(categoryOf),
  }),

  'productCategory/productCategorySimpleInfo': (_town, { params }) =>
    secondLevel
      .filter(({ slug }) => parentOf.get(slug) === params.parentCategoryId)
      .map(categoryOf),

  'product/storeProductSearchScreeningCriteriaInit': () => ({
    productBrandSimpleDtoList: largestBrands.map(({ id, name }) => ({ id, brandName: name })),
    serviceGuaranteeDetailSimpleDtoList: guarantees.map(({ id, name }) => ({
      id,
      serviceGuaranteeName: name,
    })),
  }),

  'product/storeProductSearch'(town, { params }) {
    const { categoryId, freeShipping, lowestPrice, highestPrice, keywords = '' } = params;
    const [brandIds, guaranteeIds] = [
      chosen(params.productBrandList),
      chosen(params.serviceGuaranteeList),
    ];
    const words = keywords.trim().split(/\s+/).filter(Boolean);
    const order = orders[params.sortAttr] ?? refuse(400, '排序方式不存在');
    const direction = Number(params.desc) === 1 ? -1 : 1;
    const found = productsAround(town, Number(params.latitude), Number(params.longitude))
      .filter(
        (product) =>
          (!categoryId || [product.category, product.parentCategory].includes(categoryId)) &&
          (!brandIds.length || brandIds.includes(product.brandId)) &&
          guaranteeIds.every((id) => product.guaranteeIds.includes(id)) &&
          (!freeShipping || (product.freightCents === 0) === (Number(freeShipping) === 1)) &&
          (!lowestPrice || priceOf(product) >= Number(lowestPrice) * 100) &&
          (!highestPrice || priceOf(product) <= Number(highestPrice) * 100) &&
          words.every((word) => product.title.includes(word)),
      )
      .sort((a, b) => direction * (order(a, town) - order(b, town)));
    const { entries, ...counts } = readPage(found, params);
    return { storeProductDtoList: entries.map((each) => storeProduct(town, each)), ...counts };
  },
};
