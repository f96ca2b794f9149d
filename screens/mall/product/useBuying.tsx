import { useEffect, useRef, useState, type ReactNode } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readDeliveryAddress } from '@/core/storage/addressRecords';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { addOnce } from '@/widgets/product/addOnce';
import type { BuyButton } from '@/widgets/product/BuyButtons';
import {
  automaticEntries,
  isAllChosen,
  chosenText,
  preferentialColumns,
} from '@/widgets/product/chooser/choice';
import { SpecChooserDialog } from '@/widgets/product/chooser/SpecChooserDialog';
import { useChoice } from '@/widgets/product/chooser/useChoice';
import { NoAddressDialog } from '../cart/NoAddressDialog';
import { addressOf, type Goods } from './goods';

/** How a product is bought, as its page needs to know it. */
export type Buying = {
  /** What "已选" says; empty while nothing is. */
  chosen: string;
  /** The tap on "已选"; absent where there is nothing to choose. */
  openChoice?: () => void;
  /** In place of the product's own. */
  price?: string;
  buttons: readonly BuyButton[];
  soldOut: boolean;
  openCart: () => void;
  sheets: ReactNode;
};

/** The rows of "buy now" are known by their ids alone; pressing again orders nothing twice. */
export const noCheckout = '暂时无法结算，请稍后再试';

type Aim = 'buy' | 'cart';

/** What lies over the page. A chooser that was opened by "已选" has no aim yet, and offers both. */
type Sheet = { is: 'chooser'; aim?: Aim } | { is: 'noAddress' };

/** Fills the choice anew with each loaded product. Returns how to ask again for what didn't come. */
function useColumns(goods: Goods, choice: ReturnType<typeof useChoice>) {
  const { productId, cloudStoreId } = goods.asked;
  const loading = useRef(false);
  const load = useNewest(async () => {
    if (goods.purchase) return;
    if (goods.preferential) {
      choice.setUp(preferentialColumns(goods.storePreferentialProductStockDto ?? []));
      return;
    }
    loading.current = true;
    const reply = await HttpClient.get('product/productSpecificationsInit', {
      productId,
      cloudStoreId,
    });
    loading.current = false;
    if (reply.state === 200) choice.setUp(reply.data);
  });
  useEffect(() => void load(), [goods.loadedAt, load]);
  return () => {
    if (!choice.columns && !loading.current) void load();
  };
}

/**
 * A customer's way from the product into the cart or to an order: a button, the chooser unless there
 * is nothing to choose, the server's cart, and from there on by the aim.
 */
export function useBuying(goods: Goods, reload: () => void, source: string | undefined): Buying {
  const { push } = useNav();
  const { productId, cloudStoreId } = goods.asked;
  const choice = useChoice(goods.asked);
  const loadMissingColumns = useColumns(goods, choice);
  const [sheet, setSheet] = useState<Sheet>();
  const [confirmed, setConfirmed] = useState<{ text: string; price?: string }>();

  const { columns, entries, stock } = choice;
  const automatic = columns ? automaticEntries(columns) : [];
  const nothingToChoose = !!columns && isAllChosen(automatic, columns);
  const hasAddress = !!addressOf(goods);
  const askForAddress = () => setSheet({ is: 'noAddress' });
  const closeSheet = () => setSheet(undefined);

  async function checkOut(shoppingCartId: string | undefined) {
    const stored = await readDeliveryAddress();
    if (!stored && !hasAddress) return askForAddress();
    if (!shoppingCartId) return ToastComponent.show(noCheckout);
    push('OrderAffirmPage', {
      source: 'buy',
      source2: 'shoppingMall',
      shoppingCartIdList: [shoppingCartId],
      ...(stored && { address: stored }),
    });
  }

  function showAdded() {
    if (!hasAddress) return askForAddress();
    reload();
    ToastComponent.show('添加成功，在购物车等亲～');
  }

  const [addProduct, adding] = useSubmit(
    async (aim: Aim, id: string | undefined, productNum: number) => {
      // Empty where several stocks match: the server answers that.
      const stockId = id ?? (await choice.lookUp())?.id;
      if (stockId === undefined) return;
      // The chooser's way into the cart names no company for a preferential product.
      const noCompany = goods.preferential && aim === 'cart' && !nothingToChoose;
      const wanted = {
        productId,
        productNum,
        cloudStoreId,
        stockId,
        supplierLogisticsCompanyId: noCompany ? '' : (goods.chooseLogisticsCompany ?? ''),
      };
      if (aim === 'buy') {
        const reply = await HttpClient.post('shoppingCard/addProduct', { ...wanted, buyNow: 1 });
        if (reply.state === 200) await checkOut(reply.data.shoppingCartId);
        return;
      }
      const reply = await addOnce('cart', [productId], JSON.stringify(wanted), (how) =>
        HttpClient.post('shoppingCard/addProduct', { ...wanted, buyNow: 0 }, how),
      );
      if (reply.state === 200) showAdded();
    },
  );

  /** The chooser shows as soon as the columns are there. */
  const openChooser = (aim?: Aim) => {
    if (adding) return;
    loadMissingColumns();
    setSheet({ is: 'chooser', aim });
  };

  const [pressButton] = useSubmit((aim: Aim) => {
    if (!hasAddress) askForAddress();
    else if (nothingToChoose) addProduct(aim, stock?.id, 1);
    else {
      choice.setCount(1);
      openChooser(aim);
    }
  });

  const text = chosenText(entries);
  const confirm = (aim: Aim) => (stockId: string, count: number) => {
    closeSheet();
    if (aim === 'buy' || !goods.preferential) setConfirmed({ text, price: stock?.price });
    addProduct(aim, stockId, count);
  };

  // What was only tapped in the chooser gives the page neither its name nor its price.
  const settled = confirmed ? confirmed.text === text : entries.length === automatic.length;

  return {
    chosen: nothingToChoose ? chosenText(automatic) : (confirmed?.text ?? ''),
    openChoice: nothingToChoose ? undefined : () => openChooser(),
    price: (settled ? stock?.price : undefined) ?? confirmed?.price,
    buttons: [
      { label: '立即购买', press: () => pressButton('buy') },
      { label: '加入购物车', press: () => pressButton('cart') },
    ],
    // One sold-out combination among others leaves the way to the chooser open.
    soldOut: stock?.number === 0 && entries.length === automatic.length,
    openCart: () => push('ShoppingCartPage', { source: 'shoppingMall' }),
    sheets: (
      <>
        {sheet?.is === 'chooser' && !goods.purchase && (
          <SpecChooserDialog
            btnNum={sheet.aim ? 1 : 2}
            isBuy={sheet.aim !== 'cart'}
            choice={choice}
            source={source}
            restrictionQuantity={goods.restrictionQuantity}
            productPurchasingNumBuyNow={goods.productPurchasingNumBuyNow}
            onClickBuy={confirm('buy')}
            onClickAddCart={confirm('cart')}
            clickExit={closeSheet}
          />
        )}
        {sheet?.is === 'noAddress' && <NoAddressDialog source={6} onClose={closeSheet} />}
      </>
    ),
  };
}
