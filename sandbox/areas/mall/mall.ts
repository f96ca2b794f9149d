import type { mall, StoreProduct } from '@/api/mall';
import { picture } from '@/sandbox/server/addresses';
import { refuse, type Handlers } from '@/sandbox/server/call';
import { goodsCatalogue, goodsCategories, type CatalogueGoods } from './goodsCatalogue';
import {
  arrivals,
  buyerNames,
  buyerReplies,
  foodReviews,
  followUps,
  goodsReviews,
  guaranteeTexts,
  mallCities,
  storeReplies,
} from './mallTexts';
import { readPage } from '@/sandbox/server/paging';
import { cities, nearest, type City } from '@/sandbox/books/places';
import type { Town } from '@/sandbox/town';

export type Store = {
  id: string;
  name: string;
  avatar: string;
  /** A user's shop of the cloud show, or a service station. */
  kind: 'cloudStore' | 'station';
  /** 0 to 10. */
  star: number;
  fans: number;
  city: City;
};

export type Reply = {
  id: string;
  userId: string;
  nickName: string;
  avatar: string;
  text: string;
  at: number;
  fromStore: boolean;
};

export type Review = {
  id: string;
  userId: string;
  nickName: string;
  avatar: string;
  /** 1 to 10, two to a star. */
  level: number;
  text: string;
  pictures: string[];
  /** What was bought, as the buyer chose it. */
  options: string;
  at: number;
  /** Likes of people outside the town; those inside are in `likedBy`. */
  likes: number;
  likedBy: Set<string>;
  reportedBy: Set<string>;
  replies: Reply[];
  followUp?: { text: string; at: number; pictures: string[] };
};

/** One value chosen for each of the product's options. */
export type Stock = {
  id: string;
  values: string[];
  priceCents: number;
  number: number;
  picture: string;
};

/** A thing on sale in one store: lists, search, the product's page and its reviews all show it. */
export type Product = {
  id: string;
  goods: CatalogueGoods;
  title: string;
  introduction: string;
  store: Store;
  /** The main one first. */
  pictures: string[];
  /** Slugs of both levels. */
  category: string;
  parentCategory: string;
  brandId: string;
  guaranteeIds: string[];
  options: { id: string; name: string; values: { id: string; name: string }[] }[];
  stocks: Stock[];
  parameters: { name: string; value: string }[];
  /** 0: free. */
  freightCents: number;
  /** Place in `arrivals`. */
  arrival: number;
  sold: number;
  /** Favourites of people outside the town; those inside are in `favouredBy`. */
  favourites: number;
  favouredBy: Set<string>;
  /** The newest first. */
  readonly reviews: Review[];
  /** A preferential product: its stocks already have the lower price. */
  activity?: { name: string; endsAt: number };
  onShelf: boolean;
};

export const emptyMall = () => ({ products: [] as Product[], stores: [] as Store[] });

export const brands = [...new Set(goodsCatalogue.map(({ brand }) => brand))].map((name, index) => ({
  id: String(index + 1),
  name,
}));

const largestBrands = brands
  .map((brand) => ({
    ...brand,
    goods: goodsCatalogue.filter((each) => each.brand === brand.name).length,
  }))
  .sort((a, b) => b.goods - a.goods)
  .slice(0, 15);

export const guarantees = guaranteeTexts.map(([name, text], index) => ({
  id: String(index + 1),
  name,
  text,
}));

const parentOf = new Map(
  goodsCategories.flatMap(({ slug, children }) => children.map((child) => [child.slug, slug])),
);

/** The same numbers for the same text: a new town is always the same town. */
function dice(seed: string) {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const below = (limit: number) => Math.floor(roll() * limit);
  return { below, pick: <One>(all: readonly One[]) => all[below(all.length)]! };
}

type Dice = ReturnType<typeof dice>;

const day = 24 * 60 * 60_000;
const avatar = (number: number) => picture(`avatar-${String(number).padStart(2, '0')}.webp`);
const foods = [
  'fruit',
  'vegetable',
  'meat',
  'seafood',
  'grain',
  'snack',
  'instant',
  'drink',
].concat(['tea', 'dairy']);

export function seedMall(town: Town) {
  town.stores = mallCities.flatMap(({ city, cloudStores, stations }, at) => {
    const kinds = [
      ['cloudStore', 'shop-logo', cloudStores],
      ['station', 'station', stations],
    ] as const;
    return kinds.flatMap(([kind, pictures, stores]) =>
      Object.entries(stores).map(([name, number], index): Store => ({
        id: String((kind === 'cloudStore' ? 5001 : 7006) + at * 12 + index),
        name,
        avatar: picture(`${pictures}-${String(number).padStart(2, '0')}.webp`),
        kind,
        star: 7 + ((index * 3) % 4),
        fans: 86 + index * 317,
        city: cities.find((each) => each.city === city)!,
      })),
    );
  });
  for (const [at, { city }] of mallCities.entries()) {
    const stores = town.stores.filter((store) => store.city.city === city);
    for (const [index, goods] of goodsCatalogue.entries()) {
      // A third is sold here alone, a third in the other town alone, the rest in both.
      if (index % 3 === at) continue;
      const chance = dice(`${city}${goods.slug}`);
      const first = chance.below(stores.length);
      addProduct(town, goods, stores[first]!, { single: true });
      if (chance.below(2) === 0) {
        addProduct(town, goods, stores[(first + 3) % stores.length]!, { single: false });
      }
    }
  }
}

function addProduct(
  town: Town,
  goods: CatalogueGoods,
  store: Store,
  { single }: { single: boolean },
) {
  const id = String(20_001 + town.products.length);
  const chance = dice(`${store.name}${goods.slug}`);
  const parentCategory = parentOf.get(goods.category)!;
  const [main = '', ...others] = goods.pictures.map(picture);
  const pictures = single ? [main, ...others] : [...others, main];
  const onOffer = chance.below(9) === 0;
  const base = goods.priceCents * (single ? 1 : 1.9) * (0.88 + chance.below(25) / 100);
  const options = goods.options.map(({ name, values }, option) => ({
    id: `${id}${option + 1}`,
    name,
    values: values.map((value, index) => ({ id: `${id}${option + 1}${index + 1}`, name: value })),
  }));
  const choices = goods.options.reduce<string[][]>(
    (lists, { values }) => lists.flatMap((list) => values.map((value) => [...list, value])),
    [[]],
  );
  let reviews: Review[] | undefined;
  const startedAt = town.now();
  const product: Product = {
    id,
    goods,
    title: single ? goods.name : `${goods.name} ${chance.pick(['两件装', '家庭装', '囤货装'])}`,
    introduction: `${store.name}精选，${goods.options[0]?.values.length ?? 1}种规格可选，支持服务站自提。`,
    store,
    pictures,
    category: goods.category,
    parentCategory,
    brandId: brands.find(({ name }) => name === goods.brand)!.id,
    guaranteeIds: guarantees.filter(() => chance.below(2) === 0).map((each) => each.id),
    options,
    stocks: choices.map((values, index) => ({
      id: `${id}9${index + 1}`,
      values,
      // Prices end in .9 or .8, as in a shop.
      priceCents:
        Math.max(1, Math.round((base * (1 + index * 0.45) * (onOffer ? 0.75 : 1)) / 100)) * 100 -
        chance.pick([10, 20]),
      number: chance.below(12) === 0 ? 0 : 5 + chance.below(300),
      picture: pictures[index % pictures.length]!,
    })),
    parameters: [
      { name: '品牌', value: goods.brand },
      { name: '发货地', value: store.city.province + store.city.city },
      { name: '计量单位', value: goods.unit },
      { name: '商品编号', value: id },
    ],
    freightCents: chance.below(3) === 0 ? chance.pick([500, 800, 1200]) : 0,
    arrival: chance.below(arrivals.length),
    sold: chance.below(6) === 0 ? 0 : Math.round(10 ** (chance.below(400) / 100)),
    favourites: chance.below(900),
    favouredBy: new Set(),
    // Thousands in all: written when the product is first looked at.
    get reviews() {
      reviews ??= reviewsOf(product, startedAt, chance);
      return reviews;
    },
    activity: onOffer
      ? { name: '限时特惠', endsAt: town.now() + (1 + chance.below(6)) * day }
      : undefined,
    onShelf: true,
  };
  town.products.push(product);
}

function reviewsOf(product: Product, now: number, chance: Dice) {
  const count = product.sold === 0 ? 0 : chance.below(Math.min(product.sold, 26));
  return Array.from({ length: count }, (_, index) => reviewOf(product, index, now, chance));
}

function reviewOf(product: Product, index: number, now: number, chance: Dice): Review {
  const texts = foods.includes(product.parentCategory) ? foodReviews : goodsReviews;
  const level = chance.pick([10, 10, 10, 10, 10, 10, 10, 10, 9, 9, 9, 8, 8, 8, 7, 6, 5, 3]);
  const mood = level >= 8 ? 'good' : level >= 5 ? 'fair' : 'bad';
  const at = now - (index * 3 + chance.below(3)) * day - chance.below(day);
  const id = `${product.id}${String(index + 1).padStart(3, '0')}`;
  const pictures = chance.below(3) === 0 ? product.pictures.slice(0, 1 + chance.below(3)) : [];
  return {
    id,
    userId: `9${chance.below(10_000)}`,
    nickName: chance.pick(buyerNames),
    avatar: avatar(1 + chance.below(60)),
    level,
    text: chance.pick(texts[mood]),
    pictures,
    options: chance.pick(product.stocks).values.join(' '),
    at,
    likes: chance.below(4) === 0 ? chance.below(60) : 0,
    likedBy: new Set(),
    reportedBy: new Set(),
    replies:
      chance.below(3) === 0
        ? [
            {
              id: `${id}1`,
              userId: product.store.id,
              nickName: product.store.name,
              avatar: product.store.avatar,
              text: storeReplies[mood === 'bad' ? 2 : chance.below(2)]!,
              at: at + day / 3,
              fromStore: true,
            },
            ...Array.from({ length: chance.below(3) }, (_, place) => ({
              id: `${id}${place + 2}`,
              userId: `9${chance.below(10_000)}`,
              nickName: chance.pick(buyerNames),
              avatar: avatar(1 + chance.below(60)),
              text: chance.pick(buyerReplies),
              at: at + day / 2,
              fromStore: false,
            })),
          ]
        : [],
    followUp:
      chance.below(8) === 0 && at + 8 * day < now
        ? { text: chance.pick(followUps[mood]), at: at + 8 * day, pictures: [] }
        : undefined,
  };
}

export const yuan = (cents: number) => (cents / 100).toFixed(2);

export const findProduct = (town: Town, id: string) =>
  town.products.find((product) => product.id === id) ?? refuse(400, '商品不存在');

/** The lowest price: lists show it. */
export const priceOf = ({ stocks }: Product) => Math.min(...stocks.map((each) => each.priceCents));

/** 0 to 10; without reviews that of the store. */
export const scoreOf = ({ reviews, store }: Product) =>
  reviews.length === 0
    ? store.star
    : Math.round(reviews.reduce((sum, { level }) => sum + level, 0) / reviews.length);

export const favouritesOf = ({ favourites, favouredBy }: Product) => favourites + favouredBy.size;

/** What is delivered to a position: each belongs to the nearer of the towns. */
export function productsAround(town: Town, latitude: number, longitude: number) {
  const { city } = nearest(
    town.stores.map((store) => store.city),
    { latitude, longitude },
  );
  return town.products.filter(({ store, onShelf }) => onShelf && store.city.city === city);
}

/** A product as every list of the customer's shows it. */
export const storeProduct = (product: Product): StoreProduct => ({
  id: product.id,
  cloudStoreId: product.store.kind === 'cloudStore' ? product.store.id : undefined,
  productType: product.activity ? 1 : 0,
  productMainPicture: product.pictures[0]!,
  productTitle: product.title,
  productScore: scoreOf(product),
  productPriceStr: yuan(priceOf(product)),
  totalOrderNum: product.sold,
  latestOrderUserAvatarList: product.reviews.slice(0, 6).map((review) => review.avatar),
  arriveTime: arrivals[product.arrival]!,
  serviceGuaranteeDetailSimpleDtoList: guarantees
    .filter(({ id }) => product.guaranteeIds.includes(id))
    .map(({ id, name }) => ({ id, serviceGuaranteeName: name })),
});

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

type Order = (product: Product) => number;
const orders: Record<string, Order> = {
  0: (product) => scoreOf(product) * 100 + Math.sqrt(product.sold) * 8 - product.arrival * 20,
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
      .sort((a, b) => direction * (order(a) - order(b)));
    const { entries, ...counts } = readPage(found, params);
    return { storeProductDtoList: entries.map(storeProduct), ...counts };
  },
};
