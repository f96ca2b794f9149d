import type { WantedStock } from '@/api/shopping/cart';
import { beginChange } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure, type Quietly } from '@/core/net/makeSure';

const sumOf = (counts: readonly number[] = []) => counts.reduce((sum, count) => sum + count, 0);

/** Undefined when no answer came; a cart that the server doesn't show counts as empty. */
const countPieces = {
  async cart() {
    const { state, data } = await HttpClient.get('shoppingCard/mallShoppingCartInit', {});
    const stores = data?.storeShoppingCartDtoList;
    return state === 0 ? undefined : sumOf(stores?.map((store) => store.storeProductNum));
  },
  async purchaseList() {
    const asked = { chooseShoppingCartIdList: [] };
    const { state, data } = await HttpClient.get('shoppingCard/getShoppingCart', asked);
    const products = data?.shoppingCartDetailDtoList?.flatMap(
      (supplier) => supplier.shoppingCartProductDtoList,
    );
    const rows = products?.flatMap((product) => product.commoditySpecificationDtoList);
    return state === 0 ? undefined : sumOf(rows?.map(({ productNum }) => productNum));
  },
};

/** The last addition of which the look told nothing either, and the pieces before it. */
let unseen: { key: string; before: number } | undefined;

/** Adds `goods` unless only the reply to an earlier try was lost: more pieces lie there then. */
export async function addOnce<Answer extends { state: number; message: string }>(
  to: keyof typeof countPieces,
  goods: string,
  send: (how: Quietly) => Promise<Answer>,
) {
  const key = `${to} ${goods}`;
  // From the press on: before it is sent, the person may have gone on to the cart.
  const end = beginChange();
  const before = unseen?.key === key ? unseen.before : await countPieces[to]();
  if (before === undefined) return { state: 0, data: undefined };
  unseen = undefined;
  const reply = await makeSure({
    key,
    send,
    isDone: async () => {
      const now = await countPieces[to]();
      if (now === undefined) unseen = { key, before };
      return now === undefined ? undefined : now > before;
    },
  });
  end(false);
  return reply;
}

export const addToPurchaseList = (wanted: readonly WantedStock[]) =>
  addOnce('purchaseList', JSON.stringify(wanted), (how) =>
    HttpClient.post(
      'shoppingCard/addShoppingCart',
      { addShoppingCartDetailVoListo: wanted, buyNow: 0 },
      how,
    ),
  );
