/*
 * Translates between the numeric states of an application and the seller's words for them, in both
 * directions. The codes depend on the kind of after-sale, so both ways need it.
 */
import { afterSaleKinds, type Applied } from '@/api/shopping/afterSale';
import { endCodesOf, statesOf } from '@/widgets/order/afterSale/states';

export type Outcome = 'settled' | 'refused';

export const isKnownKind = (afterSaleType: number) =>
  Object.values<number>(afterSaleKinds).includes(afterSaleType);

/** How the seller reads a state. It has no word for goods that are on their way back. */
export function sellerStateOf(afterSaleType: number, applyState: number | undefined) {
  // Without a known kind there are no codes to compare with.
  if (!isKnownKind(afterSaleType)) return undefined;
  const { waiting, settled, refused } = statesOf(afterSaleType);
  if (applyState === waiting) return 'waiting';
  if (applyState === settled) return 'settled';
  return applyState === refused ? 'refused' : undefined;
}

/**
 * Returns a changed copy. A refund keeps its state in a different field from the other kinds.
 */
export const withOutcome = <Entry extends Applied>(entry: Entry, outcome: Outcome): Entry => ({
  ...entry,
  [entry.afterSaleType === afterSaleKinds.refund ? 'refundApplyState' : 'returnExchangeApplyState']:
    endCodesOf(entry.afterSaleType)[outcome],
});
