import { priceOf, type Supply } from '@/sandbox/books/goods/goods';
import type { Town } from '@/sandbox/town';

/** What is on offer of the same kind for less. */
export const cheaperThan = (town: Town, model: Supply) =>
  town.supplies.filter(
    (each) => each.onShelf && each.category === model.category && priceOf(each) < priceOf(model),
  );
