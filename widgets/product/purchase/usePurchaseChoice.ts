import { useRef, useState } from 'react';

import type { PurchaseLimits, SupplyStocks } from '@/api/shopping/cart';
import { useNewest } from '@/core/hooks/useNewest';
import { newReading, useFresh } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { quietlyIf } from '@/core/net/quietly';
import { showSystemToast } from '@/core/systemToast';
import { overLimit, stepped, summaryOf, wantedOf, type Quantities } from './quantities';

export type PurchaseChoice = ReturnType<typeof usePurchaseChoice>;

const noTotals = { number: 0, realPayAmount: '0' };

/** What a station takes of a supplier's product, and what the server says that comes to. */
export function usePurchaseChoice() {
  const [record, setRecord] = useState<SupplyStocks>();
  const [limits, setLimits] = useState<PurchaseLimits>({});
  const [quantities, setQuantities] = useState<Quantities>([]);
  const [totals, setTotals] = useState(noTotals);
  /** Under way; settles with whether the quantities shown still stand. */
  const pricing = useRef<Promise<boolean>>(undefined);
  const round = useRef(0);
  const newestLoad = useRef(0);
  const [reading] = useState(newReading);
  const shownProduct = useRef('');
  const stocks = record?.productStockDtoList ?? [];

  const clear = useNewest(() => {
    round.current++;
    pricing.current = undefined;
    setQuantities([]);
    setTotals(noTotals);
  });

  const read = async (quiet: boolean) => {
    const request = ++newestLoad.current;
    const asked = { productId: shownProduct.current };
    reading.begin();
    const reply = await quietlyIf(quiet, () =>
      HttpClient.get('order/create/getProductQuickReplenishment', asked),
    );
    if (request !== newestLoad.current) return false;
    if (reply.state !== 200) {
      reading.fail();
      return false;
    }
    setRecord(reply.data);
    setLimits(reply.data);
    return true;
  };
  /** Tells whether the stocks came. All quantities are then 0. */
  const load = useNewest(async (productId: string) => {
    shownProduct.current = productId;
    const came = await read(false);
    if (came) clear();
    return came;
  });
  // What the purchase list holds counts towards the limits.
  useFresh(reading, () => shownProduct.current && read(true));

  const price = async (next: Quantities, buyNow: 0 | 1) => {
    const during = round.current;
    const reply = await HttpClient.post('shoppingCard/shoppingCartAmountCalculation', {
      shoppingCartAmountCalculationDetailVoList: wantedOf(stocks, next),
      buyNow,
    });
    if (during !== round.current) return false;
    pricing.current = undefined;
    if (reply.state !== 200) {
      setQuantities(quantities);
      return false;
    }
    setTotals({ number: Number(reply.data.number), realPayAmount: reply.data.realPayAmount });
    setLimits(reply.data);
    return true;
  };

  /** One at a time: the limits come with each price. */
  const step = (stockId: string, by: 1 | -1, buyNow: 0 | 1) => {
    if (pricing.current) return;
    const wanted = stepped(quantities, stockId, by);
    const limit = buyNow ? limits.productPurchasingNumBuyNow : limits.productPurchasingNum;
    const refusal = by === 1 && overLimit(wanted, limit);
    if (refusal) showSystemToast(refusal);
    const next = refusal ? quantities : wanted;
    setQuantities(next);
    pricing.current = price(next, buyNow);
  };

  return {
    record,
    quantities,
    totals,
    summary: summaryOf(stocks, quantities),
    soldOut: !!record && stocks.every(({ productStockNumber }) => Number(productStockNumber) === 0),
    load,
    clear,
    step,
    /** Every stock with its quantity, once that is priced; nothing if the last press was taken back. */
    confirmed: async () =>
      ((await pricing.current) ?? true) ? wantedOf(stocks, quantities) : undefined,
  };
}
