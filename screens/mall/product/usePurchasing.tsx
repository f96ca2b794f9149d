/*
 * Lets a station choose quantities in a sheet and sends them to its purchase list or on to an
 * order. One `choice` feeds the summary, the sheet and the confirmation, while `opening` says
 * whether the sheet is up and which buttons it carries. After a successful `confirm` the sheet
 * closes, the choice is emptied and the product is read again.
 */
import { useEffect, useState } from 'react';

import { useSubmit } from '@/core/input/useSubmit';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { addToPurchaseList } from '@/widgets/product/addOnce';
import { PurchaseSheet } from '@/widgets/product/purchase/PurchaseSheet';
import { usePurchaseChoice } from '@/widgets/product/purchase/usePurchaseChoice';
import type { Goods } from './goods';
import { noCheckout, type Buying } from './useBuying';

/** What the sheet was opened for; from "已选" it offers both. */
type Opening = 'list' | 'buy' | 'either';

/** A station's way from a supplier's product into its purchase list or to an order. */
export function usePurchasing({ purchase, asked, loadedAt }: Goods, openAtOnce = false): Buying {
  const { push } = useNav();
  const { productId } = asked;
  const choice = usePurchaseChoice();
  const { load } = choice;
  const [opening, setOpening] = useState<Opening | undefined>(openAtOnce ? 'buy' : undefined);
  // `loadedAt` is a dependency so that a reload of the page reads the choice again, even for the
  // same product.
  useEffect(() => {
    if (purchase) void load(productId);
  }, [purchase, productId, loadedAt, load]);

  const openSheet = (how: Opening) => {
    // Asks again if no record has arrived yet, so one failed read does not leave the sheet without
    // data for good.
    if (!choice.record) void load(productId);
    // Opened from the summary, the sheet keeps the quantities shown there; the two buttons start
    // from none.
    if (how !== 'either') choice.clear();
    setOpening(how);
  };

  const [confirm] = useSubmit(async (buyNow: 0 | 1) => {
    const wanted = await choice.confirmed();
    if (!wanted) return;
    // Quantities 0 and 0 stop here, 0 and 2 go on. `every` also holds for an empty list, so no
    // rows count as nothing chosen.
    if (wanted.every(({ productNum }) => productNum === 0)) {
      ToastComponent.show('请先选择产品哦～');
      return;
    }
    const reply = buyNow
      ? await HttpClient.post('shoppingCard/addShoppingCart', {
          addShoppingCartDetailVoListo: wanted,
          buyNow,
        })
      : await addToPurchaseList(wanted, [productId]);
    if (reply.state !== 200) return;
    setOpening(undefined);
    choice.clear();
    void load(productId);
    // When buying, the reply carries the cart ids that the order page needs; with none, a toast is
    // shown and the page stays.
    if (!buyNow) ToastComponent.show('添加成功，在进货单等亲～');
    else if (!reply.data?.length) ToastComponent.show(noCheckout);
    else {
      push('OrderAffirmPage', {
        source: 'buy',
        source2: 'serviceStation',
        shoppingCartIdList: reply.data,
      });
    }
  });

  // 'either' gives 1 as well, but its two buttons pass their own 0 or 1 to `confirm`.
  const buyNow = opening === 'list' ? 0 : 1;
  const both = [
    { label: '加入进货单', press: () => confirm(0) },
    { label: '立即购买', press: () => confirm(1) },
  ];
  return {
    chosen: choice.summary,
    openChoice: () => openSheet('either'),
    buttons: [
      { label: '加入进货单', press: () => openSheet('list') },
      { label: '立即购买', press: () => openSheet('buy') },
    ],
    soldOut: choice.soldOut,
    openCart: () => push('ShoppingCartPage'),
    sheets: opening && (
      <PurchaseSheet
        choice={choice}
        buyNow={buyNow}
        buttons={opening === 'either' ? both : [{ label: '确定', press: () => confirm(buyNow) }]}
        onClose={() => setOpening(undefined)}
      />
    ),
  };
}
