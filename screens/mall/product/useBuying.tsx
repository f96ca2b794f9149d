import { useEffect, useRef, useState, type ReactNode } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { push } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { readDeliveryAddress } from '@/core/storage/addressRecords';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import type { BuyButton } from '@/widgets/product/BuyButtons';
import {
  automaticEntries,
  chosenText,
  preferentialColumns,
} from '@/widgets/product/chooser/choice';
import { SpecChooserDialog } from '@/widgets/product/chooser/SpecChooserDialog';
import { useChoice } from '@/widgets/product/chooser/useChoice';
import { NoAddressDialog } from '../NoAddressDialog';
import { addressOf, type Goods, type Reload } from './goods';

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

type Opening = { btnNum: 1 | 2; isBuy: boolean };

/** A customer's way from the product into the cart or to an order. */
export function useBuying(goods: Goods, reload: Reload, source: string | undefined): Buying {
  const { productId, cloudStoreId } = goods.asked;
  const choice = useChoice(goods.asked);
  const { columns, entries, stock } = choice;
  const [opening, setOpening] = useState<Opening>();
  const [confirmed, setConfirmed] = useState<{ text: string; price?: string }>();
  const [askingAddress, setAskingAddress] = useState(false);
  const address = addressOf(goods);
  const automatic = columns ? automaticEntries(columns) : [];
  const single = automatic.length === columns?.productOptionalColInitDtoList.length;

  const loading = useRef(false);
  const setUp = useNewest(async () => {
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
  const { loadedAt, keepsChoice } = goods;
  useEffect(() => {
    if (!keepsChoice) void setUp();
  }, [loadedAt, keepsChoice, setUp]);

  const [addProduct, adding] = useSubmit(async (isBuy: boolean, id: string, productNum: number) => {
    const stockId = id || (await choice.lookUp())?.id;
    if (!stockId) return;
    // The chooser's way into the cart names no company for a preferential product.
    const company = goods.preferential && !isBuy && !single ? '' : goods.chooseLogisticsCompany;
    const reply = await HttpClient.post('shoppingCard/addProduct', {
      productId,
      productNum,
      cloudStoreId,
      stockId,
      supplierLogisticsCompanyId: company ?? '',
      buyNow: isBuy ? 1 : 0,
    });
    if (reply.state !== 200) return;
    const stored = isBuy ? await readDeliveryAddress() : undefined;
    if (!stored && !address) setAskingAddress(true);
    else if (isBuy) {
      push('OrderAffirmPage', {
        source: 'buy',
        source2: 'shoppingMall',
        shoppingCartIdList: [reply.data.shoppingCartId],
        ...(stored && { address: stored }),
      });
    } else {
      void reload('addCart');
      ToastComponent.show('添加成功，在购物车等亲～');
    }
  }, 0);

  /** The chooser shows as soon as the columns are there; ones that didn't come are asked for again. */
  const openChooser = (how: Opening) => {
    if (adding) return;
    if (!columns && !loading.current) void setUp();
    setOpening(how);
  };

  const [pressButton] = useSubmit((isBuy: boolean) => {
    if (!address) setAskingAddress(true);
    else if (single) addProduct(isBuy, stock?.id ?? '', 1);
    else {
      choice.setCount(1);
      openChooser({ btnNum: 1, isBuy });
    }
  });

  const text = chosenText(entries);
  const confirm = (isBuy: boolean) => (stockId: string, count: number) => {
    setOpening(undefined);
    if (isBuy || !goods.preferential) setConfirmed({ text, price: stock?.price });
    addProduct(isBuy, stockId, count);
  };

  // What was only tapped in the chooser gives the page neither its name nor its price.
  const settled = confirmed ? confirmed.text === text : entries.length === automatic.length;

  return {
    chosen: single ? chosenText(automatic) : (confirmed?.text ?? ''),
    openChoice: single ? undefined : () => openChooser({ btnNum: 2, isBuy: true }),
    price: (settled ? stock?.price : undefined) ?? confirmed?.price,
    buttons: [
      { label: '立即购买', press: () => pressButton(true) },
      { label: '加入购物车', press: () => pressButton(false) },
    ],
    // One sold-out combination among others leaves the way to the chooser open.
    soldOut: stock?.number === 0 && entries.length === automatic.length,
    openCart: () =>
      push('ShoppingCartPage', { source: 'shoppingMall', refresh: () => void reload('addCart') }),
    sheets: (
      <>
        {opening && !goods.purchase && (
          <SpecChooserDialog
            {...opening}
            choice={choice}
            source={source}
            restrictionQuantity={goods.restrictionQuantity}
            productPurchasingNumBuyNow={goods.productPurchasingNumBuyNow}
            onClickBuy={confirm(true)}
            onClickAddCart={confirm(false)}
            clickExit={() => setOpening(undefined)}
          />
        )}
        {askingAddress && (
          <NoAddressDialog
            source={6}
            refresh={() => void reload()}
            onClose={() => setAskingAddress(false)}
          />
        )}
      </>
    ),
  };
}
