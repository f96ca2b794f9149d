import type { WantedStock } from '@/api/shopping/cart';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import type { Answered, Quietly } from '@/core/net/makeSure';

/** What was tried last. Its doubt ends once other goods are tried, which could pass for it. */
let trying = { goods: '', turn: 0 };

/** An id for each piece: more of what lies there already is new, too. */
const piecesOf = (id: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${id} ${index}`);

/** Adds `goods`, which are of these products, unless only the reply to an earlier try was lost. */
export function addOnce<Answer extends Answered>(
  to: 'cart' | 'purchaseList',
  productIds: readonly string[] | undefined,
  goods: string,
  send: (how: Quietly) => Promise<Answer>,
) {
  if (trying.goods !== goods) trying = { goods, turn: trying.turn + 1 };
  const creation = { key: `${to} ${trying.turn}`, send };
  // Other goods are added meanwhile, also by colleagues.
  const isWanted = (each: { productId: string }) => productIds?.includes(each.productId) ?? true;
  if (to === 'cart') {
    return createOnce({
      ...creation,
      load: () => HttpClient.get('shoppingCard/mallShoppingCartInit', {}),
      ids: (data) =>
        data.storeShoppingCartDtoList
          ?.flatMap((store) => store.shoppingCartProductDtoList)
          .filter(isWanted)
          .flatMap(({ id, productNum }) => piecesOf(id, productNum)),
    });
  }
  return createOnce({
    ...creation,
    load: () => HttpClient.get('shoppingCard/getShoppingCart', { chooseShoppingCartIdList: [] }),
    ids: (data) =>
      data.shoppingCartDetailDtoList
        ?.flatMap((supplier) => supplier.shoppingCartProductDtoList)
        .filter(isWanted)
        .flatMap((product) => product.commoditySpecificationDtoList)
        .flatMap(({ shoppingCartId, productNum }) => piecesOf(shoppingCartId, productNum)),
  });
}

/** Adds stocks of these products. */
export const addToPurchaseList = (wanted: readonly WantedStock[], productIds: readonly string[]) =>
  addOnce('purchaseList', productIds, JSON.stringify(wanted), (how) =>
    HttpClient.post(
      'shoppingCard/addShoppingCart',
      { addShoppingCartDetailVoListo: wanted, buyNow: 0 },
      how,
    ),
  );
