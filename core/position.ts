import { findPosition, type Position } from '@/platform/position';

let search: Promise<Position | undefined> | undefined;

/** Where the phone is. Screens that ask at the same time share one search, and one permission. */
export function locate() {
  search ??= findPosition().finally(() => (search = undefined));
  return search;
}

/** The service covers the north-eastern quarter of the globe. */
export const isServed = ({ latitude, longitude }: Position) => latitude >= 0 && longitude >= 0;

export const notLocated = '定位失败，您可以手动设置您的所在城市';

export type { Position };
