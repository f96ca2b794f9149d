import { allGoods, arrivals, guaranteesOf, type Product } from '@/sandbox/books/goods/goods';
import { sellerOf } from '@/sandbox/books/goods/sellers';
import { findPicture } from '@/sandbox/books/pictures';
import { createTown } from '@/sandbox/town';

const town = createTown();

test.each<[string, (product: Product) => boolean]>([
  [
    'other things than fruit in the fruit shop',
    ({ sellerId, parentCategory }) =>
      sellerOf(town, sellerId).name === '老陈鲜果' && parentCategory !== 'fruit',
  ],
  [
    'dispatch in two days beside an earlier arrival',
    (product) =>
      !arrivals[product.arrival]!.endsWith('天') &&
      guaranteesOf(product).some(({ name }) => name === '两日发货'),
  ],
  [
    'two weights at one price',
    ({ stocks }) => {
      const weighed = stocks.filter(({ values }) => /^\d+斤装$/.test(values.join()));
      return weighed.length > 1 && new Set(weighed.map(({ priceCents }) => priceCents)).size === 1;
    },
  ],
  [
    "a choice that isn't there",
    ({ introduction, options }) => {
      const told = /([^，]+)可选/.exec(introduction)?.[1];
      const choices = options.filter(({ values }) => values.length > 1);
      const texts = choices.map(({ values }) => values.map(({ name }) => name).join('、'));
      return !!told && !texts.includes(told);
    },
  ],
  [
    'one review twice',
    ({ reviews }) => new Set(reviews.map(({ text }) => text)).size < reviews.length,
  ],
  [
    "the main picture as a buyer's photo",
    ({ reviews, pictures }) => reviews.some((review) => review.pictures.includes(pictures[0]!)),
  ],
])('no goods show %s', (_fault, shows) =>
  expect(
    allGoods(town)
      .filter(shows)
      .map(({ id }) => id),
  ).toEqual([]),
);

test('the pictures of people and stations exist', () => {
  const named = JSON.stringify([town.people, town.stations, town.suppliers]).match(
    /sandbox:[^"]+/g,
  )!;
  expect([...new Set(named)].filter((address) => !findPicture(town, address))).toEqual([]);
});
