import type { SupplyStock } from '@/api/shopping/cart';

/** How many of each stock, in the order in which they were first raised; none of them 0. */
export type Quantities = readonly { id: string; count: number }[];

export const countOf = (quantities: Quantities, stockId: string) =>
  quantities.find(({ id }) => id === stockId)?.count ?? 0;

export function stepped(quantities: Quantities, stockId: string, by: 1 | -1): Quantities {
  const listed = countOf(quantities, stockId) > 0;
  return (listed ? quantities : [...quantities, { id: stockId, count: 0 }])
    .map(({ id, count }) => ({ id, count: id === stockId ? count + by : count }))
    .filter(({ count }) => count > 0);
}

/** Why these are too many; the limit counts all specifications together. */
export function overLimit(quantities: Quantities, limit: number | null | undefined) {
  if (limit === 0) return '此商品限购，请检查进货单';
  const total = quantities.reduce((sum, { count }) => sum + count, 0);
  return total > (limit ?? Infinity) ? `此商品限购${limit}哦～` : undefined;
}

/** Every stock with its quantity, as the server takes them. */
export const wantedOf = (stocks: readonly SupplyStock[], quantities: Quantities) =>
  stocks.map((stock) => ({
    ...stock,
    productNum: countOf(quantities, stock.id),
    productStockId: stock.id,
  }));

export const summaryOf = (stocks: readonly SupplyStock[], quantities: Quantities) =>
  quantities.map(({ id }) => stocks.find((stock) => stock.id === id)?.productSku).join('、');
