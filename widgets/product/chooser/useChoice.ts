/*
 * Holds what is chosen of one product and finds the stock that the chosen options name. The
 * columns come from `first` or `setUp`, and until then `choose` does nothing. Both `setUp` and
 * `choose` pass their entries on to `find`, which answers from the columns' own stocks or through
 * `askStock`. Lookups share one counter, so that a late reply to an older one is dropped.
 */
import { useRef, useState } from 'react';

import type { ChosenOption, SpecColumn, SpecOption } from '@/api/shopping/cart';
import { useNewest } from '@/core/hooks/useNewest';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import {
  automaticEntries,
  entryOf,
  isAllChosen,
  isChosen,
  stillOffered,
  withEntry,
  type Columns,
  type Stock,
} from './choice';

export type Choice = ReturnType<typeof useChoice>;

type Goods = { productId: string; cloudStoreId: string };

/** What is chosen of one product. It outlives the chooser, so that the page can show it too. */
export function useChoice({ productId, cloudStoreId }: Goods, first?: Columns) {
  const [columns, setColumns] = useState(first);
  const [entries, setEntries] = useState<readonly ChosenOption[]>([]);
  const [count, setCount] = useState(1);
  /** The latest that was found: its price and picture are shown until the next one is. */
  const [found, setFound] = useState<Stock>();
  // Price and picture read `found` whatever this says; `stock` is given only at 'done'.
  const [lookup, setLookup] = useState<'none' | 'running' | 'done'>('none');
  const newestLookup = useRef(0);

  const find = async (wanted: readonly ChosenOption[], among = columns) => {
    const request = ++newestLookup.current;
    if (!among?.stocks) setLookup('running');
    // The first entry is enough here: a preferential product has one column, whose option ids are
    // the stock ids.
    const stock = among?.stocks
      ? among.stocks.find(({ id }) => id === wanted[0]?.spuOptionId)
      : await askStock({ productId, cloudStoreId }, wanted);
    if (request !== newestLookup.current) return undefined;
    setLookup(stock ? 'done' : 'none');
    if (!stock) return undefined;
    setFound(stock);
    // A count of 5 with 3 in stock becomes 3; with 0 in stock it becomes 1.
    setCount((chosen) => Math.min(chosen, Math.max(1, stock.number)));
    return stock;
  };

  /** Gives only what isn't sold out. */
  const findAndTell = async (wanted: readonly ChosenOption[]) => {
    const stock = await find(wanted);
    // A lookup that failed or was overtaken gives undefined, which passes here without a message.
    if (stock?.number !== 0) return stock;
    if (!columns?.stocks) ToastComponent.show('此规格已抢光～');
    return undefined;
  };

  const forgetStock = () => {
    // Moving the counter on makes a lookup still under way drop its reply.
    newestLookup.current++;
    setLookup('none');
  };

  /** Takes the columns as loaded, and chooses what leaves no choice. Former entries carry over. */
  const setUp = useNewest((loaded: Columns) => {
    const automatic = automaticEntries(loaded);
    let next = stillOffered(entries, loaded);
    forgetStock();
    for (const entry of automatic) {
      next = withEntry(next, entry);
      // `loaded` is passed because `columns` still holds the former value in this render. With two
      // automatic columns the second lookup overtakes the first.
      void find(next, loaded);
    }
    // A product without columns counts as all chosen, so it is looked up with no entries.
    if (automatic.length === 0 && isAllChosen(next, loaded)) void find(next, loaded);
    setColumns(loaded);
    setEntries(next);
  });

  const choose = (column: SpecColumn, option: SpecOption) => {
    if (!columns || isChosen(entries, column, option)) return;
    const next = withEntry(entries, entryOf(column, option));
    setEntries(next);
    setCount(1);
    if (isAllChosen(next, columns)) void findAndTell(next);
    else forgetStock();
  };

  return {
    columns,
    entries,
    allChosen: columns !== undefined && isAllChosen(entries, columns),
    /** Of exactly these entries; absent until it is known. */
    stock: lookup === 'done' ? found : undefined,
    lookingUp: lookup === 'running',
    price: found?.price,
    picture: found?.picture,
    count,
    setCount,
    setUp,
    choose,
    lookUp: () => findAndTell(entries),
  };
}

async function askStock(
  goods: Goods,
  entries: readonly ChosenOption[],
): Promise<Stock | undefined> {
  const reply = await HttpClient.get('product/productStockChoose', {
    ...goods,
    productStockChooseVoList: entries,
  });
  if (reply.state !== 200) return undefined;
  const number = reply.data.productStockNumber ?? 0;
  const [id = '', another] = reply.data.productStockIdList ?? [];
  // Two ids, or a number of 0, give an empty id.
  return {
    id: number > 0 && another === undefined ? id : '',
    number,
    price: reply.data.platformPriceStr,
    picture: reply.data.productStockUrl,
  };
}
