import { useEffect, useRef } from 'react';

import { toCents } from '@/core/format/money';
import { HttpClient } from '@/core/net/HttpClient';
import type { Quietly } from '@/core/net/makeSure';

type Buyer = 'shoppingMall' | 'serviceStation';

const latest = { pageNum: 1, pageSize: 10 };

/** What the buyer has yet to pay: the cents of each order. Undefined when no answer came. */
async function unpaidOrders(buyer: Buyer, how?: Quietly) {
  if (buyer === 'serviceStation') {
    const asked = { orderStatus: 1, ...latest };
    const { data } = await HttpClient.get('order/detail/seriveStationPurchaseOrder', asked, how);
    const listed = data?.seriveStationPurchaseOrderSnapshotDtoList ?? [];
    return data && new Map(listed.map((o) => [o.subOrderNumber, toCents(o.amountPayableStr)]));
  }
  const asked = { userProductOrderSearchType: 1, ...latest };
  const { data } = await HttpClient.get('order/detail/userProductOrderSearch', asked, how);
  const listed = data?.userProductOrderSnapshotDtoList ?? [];
  return data && new Map(listed.map((o) => [o.suborderNumber, toCents(o.amountPayableStr)]));
}

type Order = readonly [orderNum: string, cents: number];

/** Those that together cost so much. */
function ordersFor(cents: number, [first, ...others]: readonly Order[]): string[] | undefined {
  if (!first) return cents === 0 ? [] : undefined;
  const rest = ordersFor(cents - first[1], others);
  return rest ? [first[0], ...rest] : ordersFor(cents, others);
}

/**
 * Gives a look for the orders, one a store, that have come since the confirmation was priced. Others
 * order for the same station: those count that together cost what was shown, be it at a first try.
 * Undefined when no answer came.
 */
export function usePlacedOrders(buyer: Buyer, due: string | undefined) {
  const atFirst = useRef<ReturnType<typeof unpaidOrders>>(undefined);
  const shown = useRef(new Set<number>());
  useEffect(() => {
    if (due === undefined) return;
    shown.current.add(toCents(due));
    const look = () => unpaidOrders(buyer, { silent: [0, 400] });
    if (!atFirst.current) atFirst.current = look().then((orders) => orders ?? look());
  }, [buyer, due]);
  return async () => {
    const before = await atFirst.current;
    const unpaid = await unpaidOrders(buyer);
    if (!unpaid || !before) return unpaid && false;
    const come = [...unpaid].filter(([orderNum]) => !before.has(orderNum));
    const placed = [...shown.current].map((cents) => ordersFor(cents, come));
    return placed.find((orders) => orders?.length) ?? false;
  };
}
