import { useRef, useState } from 'react';

import type { CartProduct, Specifications, StoreCart } from '@/api/shopping/cart';
import type { StationGoods } from '@/api/shopping/storefront';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { addOnce } from '@/widgets/product/addOnce';
import { StationSpecChooser } from '@/widgets/product/chooser/SpecChooserDialog';
import { StationCartBar } from './StationCartBar';
import { StationCartPopup } from './StationCartPopup';

type Options = {
  stationId: string;
  /** Activity goods go into the cart at once, the others through the chooser. */
  isActivity: (item: StationGoods) => boolean;
  /** What the button says of an empty cart; without it, nothing. */
  emptyMessage?: string;
  /** Whether the sheet closes on the way to the mall's cart. */
  closesSheet?: boolean;
};

type Choosing = { productId: string; specifications: Specifications };

/** One station's group of the customer's cart. The screen draws `bar` and `sheets`. */
export function useStationCart({ stationId, isActivity, emptyMessage, closesSheet }: Options) {
  const { open } = useNav();
  const { data, reload, setData } = useLoaded(() =>
    HttpClient.get('shoppingCard/mallShoppingCartInit', { storeType: 3, storeId: stationId }),
  );
  const cart = data?.storeShoppingCartDtoList?.[0];
  const rows = cart?.shoppingCartProductDtoList ?? [];
  const edit = useNewest((changes: (held: StoreCart) => Partial<StoreCart>) => {
    if (cart) setData({ storeShoppingCartDtoList: [{ ...cart, ...changes(cart) }] });
  });
  const [sheetOpen, setSheetOpen] = useState(false);
  const [choosing, setChoosing] = useState<Choosing>();
  const newestTap = useRef(0);

  const add = async (productId: string, stockId: string, productNum: number) => {
    const wanted = { buyNow: 0, productId, productNum, stockId } as const;
    const { state } = await addOnce('cart', [productId], JSON.stringify(wanted), (how) =>
      HttpClient.post('shoppingCard/addProduct', wanted, how),
    );
    if (state !== 200) return;
    ToastComponent.show('添加成功，在购物车等亲～');
    void reload();
  };
  // It never changes, so that a change of the cart draws no goods row again.
  const addGoods = useNewest(async (item: StationGoods) => {
    const { productId } = item;
    if (isActivity(item)) return add(productId, item.id, 1);
    const tap = ++newestTap.current;
    const reply = await HttpClient.get('product/productSpecificationsInit', { productId });
    if (reply.state === 200 && tap === newestTap.current) {
      setChoosing({ productId, specifications: reply.data });
    }
  });
  const [addChosen] = useSubmit(async (chosen: Choosing, stockId: string, count: number) => {
    await add(chosen.productId, stockId, count);
    setChoosing((shown) => (shown === chosen ? undefined : shown));
  });

  const step = async ({ id, productNum }: CartProduct, by: 1 | -1) => {
    const { state } = await HttpClient.post('shoppingCard/changeShoppingCartProductNum', {
      changeAmount: 1,
      numberChangeType: by === 1 ? 1 : 0,
      shoppingCartId: id,
    });
    if (state !== 200) return;
    edit((held) => ({
      shoppingCartProductDtoList: held.shoppingCartProductDtoList.map((row) =>
        row.id === id ? { ...row, productNum: productNum + by } : row,
      ),
    }));
    void reload();
  };
  const [clear] = useSubmit(async () => {
    if (rows.length === 0) return;
    const { state } = await HttpClient.post('shoppingCard/delShoppingCartProduct', {
      shoppingCartIdList: rows.map(({ id }) => id),
    });
    if (state === 200) edit(() => ({ storeProductNum: 0, shoppingCartProductDtoList: [] }));
  });

  const toShopCarPage = () => {
    if (cart?.storeProductNum) {
      if (closesSheet) setSheetOpen(false);
      open('ShoppingCartPage', { source: 'shoppingMall' });
    } else if (emptyMessage) ToastComponent.show(emptyMessage);
  };

  return {
    addGoods,
    reload,
    bar: (
      <StationCartBar
        floating
        shoppingCartData={cart}
        onCarBtn={() => setSheetOpen(rows.length > 0)}
        toShopCarPage={toShopCarPage}
      />
    ),
    sheets: (
      <>
        {sheetOpen && (
          <StationCartPopup
            shoppingCartData={cart}
            onStep={step}
            onClear={clear}
            toShopCarPage={toShopCarPage}
            clickExit={() => setSheetOpen(false)}
          />
        )}
        {choosing && (
          <StationSpecChooser
            productId={choosing.productId}
            productSpecificationsData={choosing.specifications}
            onClickAddCart={(stockId, count) => addChosen(choosing, stockId, count)}
            clickExit={() => setChoosing(undefined)}
          />
        )}
      </>
    ),
  };
}
