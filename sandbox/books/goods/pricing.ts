import type { Town } from '@/sandbox/town';
import { sumOf } from '../money';
import { groupedBy, type Wanted } from './cart';
import { tradePriceOf, type Product, type Supply } from './goods';

const isSupply = (product: Product): product is Supply => 'terms' in product;

/**
 * What lines cost when they are bought together, for cart, purchase sheet and order alike. A customer
 * pays the stock's price. A station pays the promotion, else the ladder step of the product's whole
 * quantity, and gets each product's best full reduction.
 */
export function priceLines<Line extends Wanted>(town: Town, wanted: readonly Line[]) {
  const lines = wanted.map((line) => {
    const { product, stock } = line;
    const quantity = sumOf(wanted, (each) => (each.product === product ? each.count : 0));
    const unitCents = isSupply(product) ? tradePriceOf(product, stock, quantity) : stock.priceCents;
    return { ...line, unitCents, cents: unitCents * line.count };
  });
  const goodsCents = sumOf(lines, ({ cents }) => cents);
  const reductionCents = sumOf(
    groupedBy(lines, ({ product }) => product.id),
    (same) =>
      reductionOf(
        town,
        same[0].product,
        sumOf(same, ({ cents }) => cents),
      ),
  );
  return {
    lines,
    pieces: sumOf(lines, ({ count }) => count),
    goodsCents,
    reductionCents,
    /** Without freight. */
    totalCents: goodsCents - reductionCents,
  };
}

function reductionOf(town: Town, product: Product, cents: number) {
  const reached = (isSupply(product) ? product.terms.reductions : []).filter(
    ({ fromCents, endsAt = Infinity }) => cents >= fromCents && town.now() < endsAt,
  );
  return Math.max(0, ...reached.map(({ offCents }) => offCents));
}
