/*
 * Turns the server's two cart replies into one shape of groups, products and rows, so the screen
 * needs no knowledge of either. `loadContents` picks the request and maps its reply through
 * `storeGroup` or `supplierGroup`. The helpers flatten ids, apply a step locally and carry
 * unchanged products over from the contents on display. They return new arrays and leave their
 * input as it was.
 */
import type { Reply } from '@/api';
import type { StoreCart, SupplierCart } from '@/api/shopping/cart';
import type { RootParamList } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import type { Ticks } from '@/widgets/product/ticking/ticks';

/** What is ticked, counted, deleted and ordered. */
export type Row = { id: string; specification: string; price: string; count: number };

export type Product = {
  title: string;
  picture: string;
  page: RootParamList['ProductDetails'];
  /** In the mall's cart always one. */
  rows: Row[];
};

export type Group = {
  kind: 'cloudStore' | 'station' | 'supplier';
  id: string;
  name: string;
  products: Product[];
  /** A supplier's, of the ticked rows. */
  countText?: string;
  subtotal?: string;
};

/**
 * Texts as the server sends them; the customer's cart has no `countText`.
 */
export type Totals = { total?: string; countText?: string };

export const idsOf = (products: readonly Product[]) =>
  products.flatMap(({ rows }) => rows.map(({ id }) => id));

export const allIdsOf = (groups: readonly Group[]) =>
  groups.flatMap(({ products }) => idsOf(products));

/**
 * Never goes below 1: from 2 a step of -1 gives 1, and from 1 it gives 1 again. An unknown id
 * changes no count.
 */
export const withStep = (groups: readonly Group[], id: string, by: 1 | -1): Group[] =>
  groups.map((group) => ({
    ...group,
    products: group.products.map((product) => ({
      ...product,
      rows: product.rows.map((row) =>
        row.id === id ? { ...row, count: Math.max(1, row.count + by) } : row,
      ),
    })),
  }));

/** A product that hasn't changed stays the record that is shown, so it isn't drawn again. */
export function keepingSame(shown: readonly Group[] | undefined, next: readonly Group[]): Group[] {
  // Products are matched by their whole content as text, so one changed price or count makes a
  // different key. With nothing shown yet the map is empty and the new products are used.
  const held = new Map(
    shown?.flatMap(({ products }) => products.map((each) => [JSON.stringify(each), each] as const)),
  );
  return next.map((group) => ({
    ...group,
    products: group.products.map((each) => held.get(JSON.stringify(each)) ?? each),
  }));
}

type Sold = StoreCart | SupplierCart;

/**
 * `||` also skips empty texts, so an empty title falls back to the product's name, and a missing
 * one ends as ''.
 */
const shown = (group: Sold, listed: Sold['shoppingCartProductDtoList'][number], source: string) =>
  ({
    title: listed.productTitle || listed.productName || '',
    picture: listed.productStockPictureUrl || listed.productPicture || '',
    page: {
      productId: listed.productId,
      cloudStoreId: group.id || group.cloudStoreId || '',
      source,
      productType: listed.productType === 1 ? 'movingGoods' : 'sellWell',
    },
  }) as const;

/**
 * Store type 2 is a cloud store; any other value counts as a station. Each entry becomes a product
 * with one row, which the cart's entries rely on.
 */
const storeGroup = (store: StoreCart): Group => ({
  kind: store.storeType === 2 ? 'cloudStore' : 'station',
  id: store.id,
  name: store.storeName,
  products: store.shoppingCartProductDtoList.map((entry) => ({
    ...shown(store, entry, ''),
    rows: [
      {
        id: entry.id,
        specification: entry.productAttribute,
        price: entry.productPriceStr,
        count: entry.productNum,
      },
    ],
  })),
});

/**
 * The row's id is the cart entry's, not the product's, as rows are what gets ticked and ordered.
 */
const supplierGroup = (supplier: SupplierCart): Group => ({
  kind: 'supplier',
  id: supplier.supplierId,
  name: supplier.storeName || supplier.supplierName,
  countText: supplier.totalNumStr,
  subtotal: supplier.totalPrice,
  products: supplier.shoppingCartProductDtoList.map((product) => ({
    ...shown(supplier, product, 'purchase'),
    rows: product.commoditySpecificationDtoList.map((row) => ({
      id: row.shoppingCartId,
      specification: row.productSku,
      price: row.productPrice,
      count: row.productNum,
    })),
  })),
});

/** The customer's cart or the station's purchase list, with the totals of the ticked rows. */
export async function loadContents(
  purchase: boolean,
  chooseShoppingCartIdList: Ticks,
): Promise<Reply<{ groups: Group[]; totals: Totals }>> {
  const asked = { chooseShoppingCartIdList };
  if (!purchase) {
    const reply = await HttpClient.get('shoppingCard/mallShoppingCartInit', asked);
    // A failed reply is handed back as it came, so the caller can read its state.
    if (reply.state !== 200) return reply;
    const { storeShoppingCartDtoList = [], chooseProductTotalPriceStr: total } = reply.data;
    return {
      ...reply,
      data: { groups: storeShoppingCartDtoList.map(storeGroup), totals: { total } },
    };
  }
  const reply = await HttpClient.get('shoppingCard/getShoppingCart', asked);
  if (reply.state !== 200) return reply;
  // The defaults stand in for lists left out of the reply, which then reads as an empty cart.
  const { shoppingCartDetailDtoList = [], totalPrice: total, productNum: countText } = reply.data;
  const groups = shoppingCartDetailDtoList.map(supplierGroup);
  return { ...reply, data: { groups, totals: { total, countText } } };
}
