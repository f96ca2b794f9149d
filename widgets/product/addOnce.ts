import type { WantedStock } from '@/api/shopping/cart';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import type { Answered, Quietly } from '@/core/net/makeSure';

/** What was tried last, be it several times. */
let trying = { key: '' };

/** Adds `goods` unless only the reply to an earlier try was lost. */
export function addOnce<Answer extends Answered>(
  to: 'cart' | 'purchaseList',
  goods: string,
  send: (how: Quietly) => Promise<Answer>,
  productIds?: readonly string[],
) {
  const creation = { key: `${to} ${goods}`, send };
  if (trying.key !== creation.key) trying = creation;
  const tried = trying;
  /**
   * An id for each piece: more of what lies there already is new, too. None once other goods have
   * been added, which would pass for these.
   */
  const piecesOf = (id: string, count: number) =>
    Array.from({ length: tried === trying ? count : 0 }, (_, index) => `${id} ${index}`);
  if (to === 'cart') {
    return createOnce({
      ...creation,
      load: () => HttpClient.get('shoppingCard/mallShoppingCartInit', {}),
      ids: (data) =>
        data.storeShoppingCartDtoList
          ?.flatMap((store) => store.shoppingCartProductDtoList)
          .flatMap(({ id, productNum }) => piecesOf(id, productNum)),
    });
  }
  return createOnce({
    ...creation,
    load: () => HttpClient.get('shoppingCard/getShoppingCart', { chooseShoppingCartIdList: [] }),
    ids: (data) =>
      data.shoppingCartDetailDtoList
        ?.flatMap((supplier) => supplier.shoppingCartProductDtoList)
        // Colleagues add theirs meanwhile.
        .filter(({ productId }) => productIds?.includes(productId) ?? true)
        .flatMap((product) => product.commoditySpecificationDtoList)
        .flatMap(({ shoppingCartId, productNum }) => piecesOf(shoppingCartId, productNum)),
  });
}

/** Adds stocks of these products. */
export const addToPurchaseList = (wanted: readonly WantedStock[], productIds: readonly string[]) =>
  addOnce(
    'purchaseList',
    JSON.stringify(wanted),
    (how) =>
      HttpClient.post(
        'shoppingCard/addShoppingCart',
        { addShoppingCartDetailVoListo: wanted, buyNow: 0 },
        how,
      ),
    productIds,
  );
