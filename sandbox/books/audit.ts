/*
 * Holds the wallet entries against the payables without changing either: first it looks for
 * balances below zero, then it compares each payable with the entries that carry its order number.
 */
import type { Town } from '@/sandbox/town';
import { balanceOf, sumOf, yuan } from './money';
import { payMethods } from './payables';

/** Where the wallets don't add up with what was paid; nothing in a sound town. */
export function faultsInWallets(town: Town) {
  const faults: string[] = [];
  for (const userId of new Set(town.walletEntries.map((entry) => entry.userId))) {
    const balance = balanceOf(town, userId);
    if (balance < 0) faults.push(`${userId} has ${yuan(balance)}`);
  }
  for (const { orderNum, payerId, cents, payment, refundedCents } of town.payables.values()) {
    const entries = town.walletEntries.filter((entry) => entry.orderNum === orderNum);
    const paid = payment ? cents : 0;
    const fromWallet = payment?.method === payMethods.balance ? cents : 0;
    const payers = sumOf(entries, (entry) => (entry.userId === payerId ? entry.cents : 0));
    const earned = sumOf(entries, (entry) => (entry.userId === payerId ? 0 : entry.cents));
    // A refund is expected in the payer's wallet whatever the method was: 1000 paid from the
    // balance with 300 refunded must show -700, paid another way +300.
    if (payers !== refundedCents - fromWallet) {
      faults.push(`${orderNum} moved its payer's wallet by ${yuan(payers)}`);
    }
    // A ceiling, not an equality: an order that has earned nobody anything yet passes.
    if (earned + refundedCents > paid) {
      faults.push(`${orderNum} paid out ${yuan(earned + refundedCents)} of ${yuan(paid)}`);
    }
  }
  return faults;
}
