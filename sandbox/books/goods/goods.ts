import { approvedForSale } from '@/api/station/stationGoods';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { sumOf } from '../money';
import { nearest } from '../places/places';
import type { Collection } from './collections';
import { goodsCatalogue, goodsCategories, type CatalogueGoods } from './goodsCatalogue';
import { cityNamed, sellerOf } from './sellers';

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
  /** Given with an order's evaluation. */
  packagingLevel?: number;
  deliveryLevel?: number;
  text: string;
  pictures: string[];
  /** What was bought, as the buyer chose it. */
  options: string;
  at: number;
  /** Likes of people outside the town; those inside are in `likedBy`. */
  likes: number;
  likedBy: Set<string>;
  replies: Reply[];
  followUp?: { text: string; at: number; pictures: string[] };
};

/** A `custom` one is the seller's own wording, and is known by its name. */
type OptionValue = { id: string; name: string; custom?: boolean };

/** One value chosen for each of the product's options. */
export type Stock = {
  id: string;
  values: string[];
  priceCents: number;
  number: number;
  picture: string;
  /** EAN-13. */
  barCode: string;
  /** Up to here the stock counts as low. */
  alertValue: number;
  /** Only a station's have these two. */
  lastDelivery?: { count: number; at: number };
  soldOffline?: number;
};

/** What a supplier asks of a station. */
type Terms = {
  /** The price of a piece by the product's whole quantity; empty where the stocks' prices hold. */
  ladder: { from: number; to: number; priceCents: number }[];
  reductions: { fromCents: number; offCents: number; endsAt?: number }[];
  smallestBatch: number;
};

/** A thing that one seller has on sale: lists, search, the product's page and its reviews all show it. */
export type Product = {
  id: string;
  goods: CatalogueGoods;
  title: string;
  introduction: string;
  sellerId: string;
  /** The supplier's product that it was bought as. */
  sourceId?: string;
  /** The main one first. */
  pictures: string[];
  /** Slugs of both levels. */
  category: string;
  parentCategory: string;
  brandId: string;
  guaranteeIds: string[];
  options: { id: string; name: string; values: OptionValue[] }[];
  stocks: Stock[];
  parameters: { name: string; value: string }[];
  /** 0: free. */
  freightCents: number;
  /** Place in `arrivals`. */
  arrival: number;
  sold: number;
  /** Favourites of people outside the town; those inside are in `collections`. */
  favourites: number;
  collections: Collection[];
  /** The newest first. */
  reviews: Review[];
  /** A preferential product: its stocks already have the lower price. */
  activity?: { name: string; endsAt: number };
  /** How many pieces one buyer may take. */
  limit?: number;
  onShelf: boolean;
  /** The platform's review of it. */
  applyState: number;
  addedAt: number;
};

/** A supplier's product, which stations buy. */
export type Supply = Product & { terms: Terms };

export const emptyGoods = () => ({
  /** What customers buy. */
  products: [] as Product[],
  supplies: [] as Supply[],
});

export const brands = [...new Set(goodsCatalogue.map(({ brand }) => brand))].map((name, index) => ({
  id: String(index + 1),
  name,
}));

const guaranteeTexts = [
  ['七天退换', '签收后七天内，商品完好可无理由退货，运费由买家承担。'],
  ['正品保障', '所售商品均为正品，假一赔十。'],
  ['坏单包赔', '签收后24小时内发现破损或变质，凭照片按比例赔付。'],
  ['极速退款', '未发货的订单申请退款后，款项立即退回您的钱包。'],
  ['两日发货', '付款后48小时内发出，超时赔付5元无门槛红包。'],
  ['送货上门', '由服务站配送员送到家门口，不便下楼也能收货。'],
] as const;

export const guarantees = guaranteeTexts.map(([name, text], index) => ({
  id: String(index + 1),
  name,
  text,
}));

/** From the slug of a category to that of the one above it. */
export const parentOf = new Map(
  goodsCategories.flatMap(({ slug, children }) => children.map((child) => [child.slug, slug])),
);

/** How soon goods arrive, the soonest first. */
export const arrivals = ['2小时内', '当日达', '次日上午', '次日达', '2至3天', '3至5天'] as const;

/** Two towns far apart have a mall. */
export const mallCities = ['杭州市', '成都市'].map(cityNamed);

export const allGoods = (town: Town): Product[] => [...town.products, ...town.supplies];

/** Also a supplier's. */
export const findProduct = (town: Town, id: string | number) =>
  allGoods(town).find((product) => product.id === String(id)) ?? refuse(400, '商品不存在');

/** The supplier's product of that id, or the source of the product of that id. */
export function findSupply(town: Town, id: string | number) {
  const { sourceId = String(id) } = findProduct(town, id);
  return town.supplies.find((supply) => supply.id === sourceId) ?? refuse(400, '商品不存在');
}

export function findStock(town: Town, stockId: string | number) {
  for (const product of allGoods(town)) {
    const stock = product.stocks.find(({ id }) => id === String(stockId));
    if (stock) return { product, stock };
  }
  return refuse(400, '商品规格不存在');
}

/** Also what is off the shelf. */
export const goodsOf = (town: Town, sellerId: string) =>
  allGoods(town).filter((product) => product.sellerId === sellerId);

export const skuOf = ({ values }: Stock) => values.join(' ') || '默认规格';

export const nameOfStock = ({ product, stock }: { product: Product; stock: Stock }) =>
  `“${product.title}”（${skuOf(stock)}）`;

/** Refuses a product that may not go on sale. */
export function expectApproved({ applyState, title }: Product) {
  if (applyState !== approvedForSale) refuse(400, `“${title}”未通过平台审核，不能上架`);
}

/** The lowest price: lists show it. */
export const priceOf = ({ stocks }: Product) => Math.min(...stocks.map((each) => each.priceCents));

/** What a station pays for one piece when it takes `quantity` of the whole product. */
export const tradePriceOf = ({ activity, terms }: Supply, stock: Stock, quantity: number) =>
  (activity ? undefined : terms.ladder.findLast(({ from }) => from <= quantity))?.priceCents ??
  stock.priceCents;

/** 0 to 10; without reviews that of the seller. */
export const scoreOf = (town: Town, { reviews, sellerId }: Product) =>
  reviews.length === 0
    ? sellerOf(town, sellerId).star
    : Math.round(sumOf(reviews, ({ level }) => level) / reviews.length);

export const favouritesOf = ({ favourites, collections }: Product) =>
  favourites + collections.length;

export const guaranteesOf = ({ guaranteeIds }: Product) =>
  guarantees.filter(({ id }) => guaranteeIds.includes(id));

/** What is delivered to a position: position and seller belong to the nearer of the mall's towns. */
export function productsAround(town: Town, latitude: number, longitude: number) {
  const city = nearest(mallCities, { latitude, longitude });
  const sellers = [...new Set(town.products.map(({ sellerId }) => sellerId))].filter(
    (id) => nearest(mallCities, sellerOf(town, id).city) === city,
  );
  return town.products.filter(({ sellerId, onShelf }) => onShelf && sellers.includes(sellerId));
}

/** A product of another seller made of this one, with ids of its own, no stock and no past. */
export function productFrom(town: Town, source: Product, sellerId: string) {
  const id = String(20_001 + town.products.length);
  const renumber = <Part extends { id: string }>(part: Part) => ({
    ...part,
    id: id + part.id.slice(source.id.length),
  });
  const { goods, title, introduction, category, parentCategory, brandId } = source;
  const product: Product = {
    ...{ id, goods, title, introduction, category, parentCategory, brandId, sellerId },
    sourceId: source.sourceId ?? source.id,
    pictures: [...source.pictures],
    guaranteeIds: guaranteesOf(source)
      .filter(({ name }) => name !== '两日发货')
      .map((each) => each.id),
    options: source.options.map((each) => ({
      ...renumber(each),
      values: each.values.map(renumber),
    })),
    stocks: source.stocks.map((stock) => ({ ...renumber(stock), number: 0 })),
    parameters: source.parameters.map((each) =>
      each.value === source.id ? { ...each, value: id } : each,
    ),
    freightCents: 0,
    arrival: 1,
    sold: 0,
    favourites: 0,
    collections: [],
    reviews: [],
    onShelf: false,
    applyState: approvedForSale,
    addedAt: town.now(),
  };
  town.products.push(product);
  return product;
}
