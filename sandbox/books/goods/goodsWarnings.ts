import type { Town } from '@/sandbox/town';
import { notify, type GoodsNews } from '../social/notices';
import type { Product } from './goods';
import { asSeller, sellerOf } from './sellers';

/** Tells a product's seller; `cover` where the warning is about one of its stocks. */
export function warnOfGoods(
  town: Town,
  { id: productId, title, pictures, sellerId }: Product,
  warning: GoodsNews['warning'],
  cover = pictures[0] ?? '',
) {
  const to = asSeller(sellerOf(town, sellerId));
  notify(town, to, { kind: 'goods', warning, productId, title, cover });
}
