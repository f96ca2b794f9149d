import { priceOf, type Supply } from '@/sandbox/books/goods/goods';
import type { Town } from '@/sandbox/town';

/** A slug begins with what the thing is: a category holds laptops and phones. */
const kindOf = ({ goods, category }: Supply) => `${category} ${goods.slug.split('-')[0]}`;

/** What is on offer of the same kind for less. */
export const cheaperThan = (town: Town, model: Supply) =>
  town.supplies.filter(
    (each) => each.onShelf && kindOf(each) === kindOf(model) && priceOf(each) < priceOf(model),
  );
