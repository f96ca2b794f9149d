import { useEffect, useRef, useState } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { useReturned } from '@/core/navigation/useReturned';
import { newReading, useDoubt, useFresh } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { quietlyIf } from '@/core/net/quietly';
import { toggled, type Ticks } from '@/widgets/product/ticking/ticks';
import { allIdsOf, keepingSame, loadContents, withStep, type Group, type Totals } from './contents';

/** The entries as the server has them, which of them are ticked, and what it says those cost. */
export function useCart(purchase: boolean) {
  const [groups, setGroups] = useState<Group[]>();
  const [failed, setFailed] = useState(false);
  const [totals, setTotals] = useState<Totals>({});
  const [ticks, showTicks] = useState<Ticks>([]);
  /** For replies and quick taps, which may come before the screen is drawn again. */
  const held = useRef(ticks);
  // A load brings entries and a total: a later tick outdates only the total.
  const newestLoad = useRef(0);
  const newestTotal = useRef(0);
  const inDoubt = useRef(false);

  const setTicks = (next: Ticks) => {
    held.current = next;
    showTicks(next);
  };

  const [reading] = useState(newReading);
  const load = useNewest(async (quiet: boolean) => {
    const request = (newestLoad.current = ++newestTotal.current);
    reading.begin();
    const { data: contents } = await quietlyIf(quiet, () => loadContents(purchase, held.current));
    if (request !== newestLoad.current) return;
    if (!contents) {
      reading.fail();
      setFailed(true);
      if (inDoubt.current) setGroups(undefined);
      return;
    }
    setFailed(false);
    inDoubt.current = false;
    const ids = allIdsOf(contents.groups);
    setGroups((shown) => keepingSame(shown, contents.groups));
    setTicks(held.current.filter((id) => ids.includes(id)));
    if (request === newestTotal.current) setTotals(contents.totals);
  });
  const reload = useNewest(() => load(false));
  useEffect(() => void reload(), [reload]);
  useFresh(reading, () => load(true));
  useReturned(() => load(true));
  // Counts that may be wrong aren't left to be ordered, should the reload fail too.
  useDoubt(() => {
    inDoubt.current = true;
  });

  const askTotal = async () => {
    const request = ++newestTotal.current;
    const reply = await HttpClient.get('shoppingCard/chooseShoppingCartProduct', {
      shoppingCartIdList: held.current,
    });
    if (reply.state !== 200 || request !== newestTotal.current) return;
    setTotals({ total: reply.data.chooseProductTotalPriceStr });
  };

  /** With nothing ticked. */
  const loadAfresh = useNewest(() => {
    setTicks([]);
    setTotals({});
    setFailed(false);
    setGroups((shown) => shown?.map(({ countText: _, subtotal: __, ...group }) => group));
    return reload();
  });

  const toggle = useNewest((ids: readonly string[]) => {
    setTicks(toggled(held.current, ids));
    void (purchase ? reload() : askTotal());
  });

  const step = useNewest(async (shoppingCartId: string, by: 1 | -1) => {
    const reply = await HttpClient.post('shoppingCard/changeShoppingCartProductNum', {
      changeAmount: 1,
      numberChangeType: by === 1 ? 1 : 0,
      shoppingCartId,
    });
    if (reply.state !== 200) return;
    setGroups((shown) => shown && keepingSame(shown, withStep(shown, shoppingCartId, by)));
    await reload();
  });

  /** Deletes the ticked entries, or moves them to the favourites; tells whether that was done. */
  const removeTicked = async (collect: boolean) => {
    const reply = await HttpClient.post('shoppingCard/delShoppingCartProduct', {
      delType: collect ? 1 : 0,
      shoppingCartIdList: held.current,
    });
    if (reply.state === 200) void loadAfresh();
    return reply.state === 200;
  };

  return { groups, failed, totals, ticks, reload, loadAfresh, toggle, step, removeTicked };
}
