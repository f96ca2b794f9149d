/** As typed; an empty one is no bound. */
export type Bounds = { low: string; high: string };

export const noBounds: Bounds = { low: '', high: '' };

/** An order's place is its `orderType`. */
export const orders = ['综合', '销量', '库存', '价格'];

type Order = { orderType: number; desc: number };

/** Sales and price share one direction, and each tap on either turns it. */
export const orderAfter = ({ desc }: Order, title: string): Order => ({
  orderType: orders.indexOf(title),
  desc: title === '销量' || title === '价格' ? 1 - desc : desc,
});

export function boundsFailure({ low, high }: Bounds) {
  if (!low || !high) return '请输入最低价格和最高价格！';
  return Number(low) === Number(high) ? '最高价格应高于最低价格！' : undefined;
}

export const lowerFirst = ({ low, high }: Bounds): Bounds =>
  Number(high) < Number(low) ? { low: high, high: low } : { low, high };
