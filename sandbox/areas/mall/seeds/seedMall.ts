import { approvedForSale } from '@/api/station/stationGoods';
import { dice, type Dice } from '@/sandbox/books/dice';
import {
  arrivals,
  brands,
  guarantees,
  mallCities,
  parentOf,
  priceOf,
  type Product,
  type Supply,
} from '@/sandbox/books/goods/goods';
import { goodsCatalogue, type CatalogueGoods } from '@/sandbox/books/goods/goodsCatalogue';
import { sellerOf, type Seller } from '@/sandbox/books/goods/sellers';
import { ids } from '@/sandbox/books/residents';
import { day } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { isFood, reviewsOf } from './reviews';
import { cloudStoresFor, seedSellers, supplierFor } from './sellers';

const flagship = '7006';
const supplyIdOf = (goods: CatalogueGoods) => String(30_001 + goodsCatalogue.indexOf(goods));

/** How a second seller in the same town offers the same goods. */
type Offer = { suffix: string; priceFactor: number };

function secondOffer({ category, priceCents }: CatalogueGoods, chance: Dice): Offer {
  const parent = parentOf.get(category)!;
  if (parent === 'digital' || parent === 'appliance') return { suffix: '官方标配', priceFactor: 1 };
  if (parent === 'wear') return { suffix: '当季新款', priceFactor: 1 };
  if (priceCents > 8000) return { suffix: '店长推荐', priceFactor: 1 };
  const packs = isFood(parent) || parent === 'clean' ? ['两件装', '家庭装', '囤货装'] : ['两件装'];
  return { suffix: chance.pick(packs), priceFactor: 1.9 };
}

function canPromise(name: string, parent: string, seller: Seller, arrival: number) {
  const spoils = isFood(parent) || parent === 'flower';
  if (name === '两日发货') return arrival >= arrivals.indexOf('2至3天');
  if (name === '送货上门') return seller.kind === 'station';
  if (name === '坏单包赔') return spoils;
  return name !== '七天退换' || !spoils;
}

function barCodeOf(productId: string, place: number) {
  const digits = `697${100_000 + ((Number(productId) * 7919) % 899_981)}${101 + place}`;
  const sum = [...digits].reduce((all, digit, at) => all + Number(digit) * (at % 2 ? 3 : 1), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

function introductionOf({ name, options }: CatalogueGoods, seller: Seller) {
  const sellingPoints = name.split(' ').slice(2);
  const choices = options
    .filter(({ values }) => values.length > 1)
    .slice(0, 1)
    .map(({ values }) => `${values.join('、')}可选`);
  const service = seller.kind === 'supplier' ? '量大从优' : '支持服务站自提';
  return `${[...sellingPoints, ...choices, service].join('，')}。`;
}

function productOf(town: Town, id: string, goods: CatalogueGoods, sellerId: string, offer?: Offer) {
  const seller = sellerOf(town, sellerId);
  const chance = dice(`${seller.name}${goods.slug}`);
  const parentCategory = parentOf.get(goods.category)!;
  const [main = '', second = '', ...others] = goods.pictures.map(picture);
  const pictures = offer ? [second, main, ...others] : [main, second, ...others];
  const onOffer = chance.below(sellerId === flagship ? 6 : 9) === 0;
  const margin = seller.kind === 'supplier' ? 0.6 : 0.88 + chance.below(25) / 100;
  const base = goods.priceCents * (offer?.priceFactor ?? 1) * margin * (onOffer ? 0.75 : 1);
  const step = goods.priceCents > 15_000 ? 0.12 : 0.45;
  const arrival = seller.kind === 'station' ? chance.below(4) : 3 + chance.below(3);
  const choices = goods.options.reduce<string[][]>(
    (lists, { values }) => lists.flatMap((list) => values.map((value) => [...list, value])),
    [[]],
  );
  // Sizes of one colour cost and look the same.
  const gradeOf = ([first = '']: string[]) => goods.options[0]?.values.indexOf(first) ?? 0;
  const product: Product = {
    id,
    goods,
    title: offer ? `${goods.name} ${offer.suffix}` : goods.name,
    introduction: introductionOf(goods, seller),
    sellerId,
    sourceId: seller.kind === 'supplier' ? undefined : supplyIdOf(goods),
    pictures,
    category: goods.category,
    parentCategory,
    brandId: brands.find(({ name }) => name === goods.brand)!.id,
    guaranteeIds: guarantees
      .filter(
        ({ name }) => chance.below(3) > 0 && canPromise(name, parentCategory, seller, arrival),
      )
      .map((each) => each.id),
    options: goods.options.map(({ name, values }, option) => ({
      id: `${id}${option + 1}`,
      name,
      values: values.map((value, index) => ({ id: `${id}${option + 1}${index + 1}`, name: value })),
    })),
    stocks: choices.map((values, index) => ({
      id: `${id}9${index + 1}`,
      values,
      // Prices end in .9 or .8, as in a shop.
      priceCents:
        Math.max(1, Math.round((base * (1 + gradeOf(values) * step)) / 100)) * 100 -
        chance.pick([10, 20]),
      number:
        chance.below(12) === 0
          ? 0
          : (5 + chance.below(300)) * (seller.kind === 'supplier' ? 10 : 1),
      picture: pictures[gradeOf(values) % pictures.length]!,
      barCode: barCodeOf(id, index),
      alertValue: 5,
    })),
    parameters: [
      { name: '品牌', value: goods.brand },
      { name: '发货地', value: seller.city.province + seller.city.city },
      { name: '计量单位', value: goods.unit },
      { name: '商品编号', value: id },
    ],
    freightCents: chance.below(3) === 0 ? chance.pick([500, 800, 1200]) : 0,
    arrival,
    sold: chance.below(6) === 0 ? 0 : Math.round(10 ** (chance.below(400) / 100)),
    favourites: chance.below(900),
    collections: [],
    reviews: [],
    activity: onOffer
      ? { name: '限时特惠', endsAt: town.now() + (1 + chance.below(6)) * day }
      : undefined,
    onShelf: Number(id) % 41 !== 17,
    applyState: approvedForSale,
    addedAt: town.now() - (100 + ((Number(id) * 137) % 499)) * day,
  };
  // Every test copies the town, so only bestsellers have pages of reviews.
  const isBestseller = product.sold > 3000 && seller.kind !== 'supplier';
  const count = isBestseller ? 12 + chance.below(15) : chance.below(Math.min(product.sold, 5));
  product.reviews = reviewsOf(town, product, seller, count, chance);
  return product;
}

/** A ladder and a promotion each name one price, which sizes can't share: only the first is offered. */
function sellAtOnePrice(product: Product, price: number) {
  const [graded] = product.options;
  if (graded && ['规格', '尺寸', '配置'].includes(graded.name)) {
    graded.values.length = 1;
    product.stocks = product.stocks.filter(({ values }) => values[0] === graded.values[0]!.name);
    product.introduction = product.introduction.replace(/[^，]+可选，/, '');
    product.stocks[0]!.number ||= 600;
    for (const review of product.reviews) review.options = product.stocks[0]!.values.join(' ');
  }
  for (const stock of product.stocks) stock.priceCents = price;
}

function supplyOf(town: Town, goods: CatalogueGoods): Supply {
  const product = productOf(town, supplyIdOf(goods), goods, supplierFor(goods));
  const number = Number(product.id);
  const price = priceOf(product);
  const hasLadder = number % 3 === 0 && !product.activity;
  if (hasLadder || product.activity) sellAtOnePrice(product, price);
  const ladder = [
    { from: 1, to: 19, priceCents: price },
    { from: 20, to: 99, priceCents: Math.round(price * 0.093) * 10 },
    { from: 100, to: 999, priceCents: Math.round(price * 0.086) * 10 },
  ];
  const reductions = [
    { fromCents: 50_000, offCents: 3000 },
    { fromCents: 100_000, offCents: 8000, endsAt: town.now() + 20 * day },
  ];
  return {
    ...product,
    limit: number % 20 === 7 ? 50 : undefined,
    terms: {
      ladder: hasLadder ? ladder : [],
      reductions: number % 2 === 0 ? reductions : [],
      smallestBatch: hasLadder || price > 10_000 ? 1 : [1, 1, 2, 5, 10][number % 5]!,
    },
  };
}

export function seedMall(town: Town) {
  seedSellers(town);
  town.supplies = goodsCatalogue.map((goods) => supplyOf(town, goods));
  const add = (goods: CatalogueGoods, sellerId: string, offer?: Offer) =>
    town.products.push(
      productOf(town, String(20_001 + town.products.length), goods, sellerId, offer),
    );

  for (const [at, { city }] of mallCities.entries()) {
    const stations = town.stations
      .filter(({ address, keeperId }) => address.cityName === city && keeperId !== ids.secondKeeper)
      .map(({ id }) => id);
    for (const [index, goods] of goodsCatalogue.entries()) {
      // A third is sold here alone, a third in the other town alone, the rest in both.
      if (index % 3 === at) continue;
      const chance = dice(`${city}${goods.slug}`);
      const cloudFirst = chance.below(3) > 0;
      const soldTwice = chance.below(2) === 0;
      const [one = '', another = ''] = chance.draw(stations, 2);
      const station = at === 0 && chance.below(4) === 0 && another !== flagship ? flagship : one;
      const [cloudStore = another] = chance.draw(cloudStoresFor(goods, city), 1);
      add(goods, cloudFirst ? cloudStore : station);
      if (soldTwice) add(goods, cloudFirst ? station : cloudStore, secondOffer(goods, chance));
    }
  }

  // The first station is known for its fruit.
  for (const goods of goodsCatalogue.filter(({ category }) => parentOf.get(category) === 'fruit')) {
    const offered = town.products.some(
      (each) => each.goods === goods && each.sellerId === flagship,
    );
    if (!offered) add(goods, flagship, { suffix: '今日到店', priceFactor: 1 });
  }
}
