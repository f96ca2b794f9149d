import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { sumOf } from '../money';
import { nextNumber } from '../numbers';
import { stationOf } from '../places/stations';
import { findProduct, type Product, type Stock } from './goods';
import { sellerIdThrough } from './shelves';

/** Some pieces of one stock. Its price is read from the stock whenever it is asked for. */
type CartEntry = {
  id: string;
  /** A customer, or the station whose purchase list holds it. */
  owner: string;
  /** The product's own, or the cloud store from whose shelf it was taken. */
  sellerId: string;
  productId: string;
  stockId: string;
  count: number;
  /** Made for one purchase: no cart lists or counts it. */
  buyNow: boolean;
  /** The express company that was chosen; empty for none. */
  companyId: string;
};

/** So many pieces of a stock, in a cart or not. */
export type Wanted = { product: Product; stock: Stock; count: number };

export type CartLine = CartEntry & Wanted;

/** The oldest first. */
export const emptyCarts = () => ({ cartEntries: [] as CartEntry[] });

function lineOf(town: Town, entry: CartEntry): CartLine {
  const product = findProduct(town, entry.productId);
  return { ...entry, product, stock: product.stocks.find(({ id }) => id === entry.stockId)! };
}

/** A customer's cart or a station's purchase list, the newest first. */
export const cartOf = (town: Town, owner: string) =>
  town.cartEntries
    .filter((entry) => entry.owner === owner && !entry.buyNow)
    .map((entry) => lineOf(town, entry))
    .reverse();

/** Those of the entries that still exist. One that is neither the user's nor their station's is refused. */
export function livingEntriesOf(town: Town, userId: string, ids: readonly (string | number)[]) {
  const owners = [userId, stationOf(town, userId)?.id];
  return [...new Set(ids.map(String))].flatMap((id) => {
    const entry = town.cartEntries.find((each) => each.id === id);
    if (entry && !owners.includes(entry.owner)) refuse(400, '不能操作他人的购物车');
    return entry ? [lineOf(town, entry)] : [];
  });
}

/** The same, where none may have gone. */
export function entriesOf(town: Town, userId: string, ids: readonly (string | number)[]) {
  const lines = livingEntriesOf(town, userId, ids);
  if (lines.length < new Set(ids.map(String)).size) refuse(400, '商品已被移除，请刷新后重试');
  return lines;
}

export function removeEntries(town: Town, entries: readonly Pick<CartEntry, 'id'>[]) {
  town.cartEntries = town.cartEntries.filter(({ id }) => !entries.some((each) => each.id === id));
}

const piecesOf = (wanted: readonly Wanted[], holds: (each: Wanted) => boolean) =>
  sumOf(wanted.filter(holds), ({ count }) => count);

/** How many more pieces the cart may take; nothing where the product has no limit. */
export function limitLeft(town: Town, owner: string, product: Product) {
  if (product.limit === undefined) return undefined;
  const held = piecesOf(cartOf(town, owner), (line) => line.product === product);
  return Math.max(0, product.limit - held);
}

/** Refuses what can't be bought together: goods off the shelf, more than stock or limit. */
export function checkAvailable(wanted: readonly Wanted[], { named = false } = {}) {
  for (const { product, stock } of wanted) {
    const lack = (why: string) => refuse(400, named ? `“${product.title}”${why}` : why);
    if (!product.onShelf) lack('商品已下架');
    if (piecesOf(wanted, (each) => each.stock === stock) > stock.number) {
      lack(stock.number === 0 ? '此规格已抢光' : `库存不足，仅剩${stock.number}件`);
    }
    if (piecesOf(wanted, (each) => each.product === product) > (product.limit ?? Infinity)) {
      lack(`此商品限购${product.limit}件`);
    }
  }
}

/** What the cart holds already of these stocks, and of products that have a limit. */
const heldWith = (town: Town, owner: string, wanted: readonly Wanted[]) =>
  cartOf(town, owner).flatMap((line) => {
    if (wanted.some(({ stock }) => stock === line.stock)) return [line];
    // Another specification counts against the limit, but its own stock isn't in question.
    const related = wanted.some(({ product }) => product === line.product);
    return related ? [{ ...line, stock: { ...line.stock, number: Infinity } }] : [];
  });

/** All of them or none; tells the entries' ids. A stock that lies in the cart raises its entry. */
export function addToCart(
  town: Town,
  owner: string,
  wanted: readonly Wanted[],
  { buyNow = false, companyId = '', cloudStoreId = '' } = {},
) {
  if (wanted.some(({ count }) => !Number.isInteger(count) || count < 1)) refuse(400, '数量有误');
  checkAvailable(buyNow ? wanted : [...wanted, ...heldWith(town, owner, wanted)]);
  return wanted.map(({ product, stock, count }) => {
    const sellerId = sellerIdThrough(town, product, cloudStoreId);
    const held = town.cartEntries.find(
      (entry) =>
        !buyNow &&
        !entry.buyNow &&
        entry.owner === owner &&
        entry.stockId === stock.id &&
        entry.sellerId === sellerId,
    );
    if (held) {
      held.count += count;
      held.companyId = companyId || held.companyId;
      return held.id;
    }
    const id = String(nextNumber(town, 'cartEntry', 60_001));
    const [productId, stockId] = [product.id, stock.id];
    town.cartEntries.push({ id, owner, sellerId, productId, stockId, count, buyNow, companyId });
    return id;
  });
}

/** Fewer are always allowed, down to one, also of goods that were withdrawn. */
export function changeCount(town: Town, line: CartLine, by: number) {
  if (!Number.isInteger(by)) refuse(400, '数量有误');
  if (line.count + by < 1) refuse(400, '不能再少了哦');
  const more = { ...line, count: by };
  if (by > 0)
    checkAvailable([more, ...(line.buyNow ? [line] : heldWith(town, line.owner, [more]))]);
  town.cartEntries.find(({ id }) => id === line.id)!.count += by;
}

/** In the order in which each first appears. */
export function groupedBy<Line>(lines: readonly Line[], keyOf: (line: Line) => string) {
  const keys = [...new Set(lines.map(keyOf))];
  return keys.map((key) => lines.filter((line) => keyOf(line) === key) as [Line, ...Line[]]);
}

/** By what the specification says, else half a kilogram. */
export function gramsOf({ stock }: Pick<Wanted, 'stock'>) {
  const [, amount, unit] = /([\d.]+)(斤|千克|克)/.exec(stock.values.join()) ?? [];
  return unit ? Number(amount) * ({ 斤: 500, 千克: 1000 }[unit] ?? 1) : 500;
}
