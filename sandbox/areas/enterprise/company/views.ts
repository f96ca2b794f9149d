/*
 * Shapes entries of the books into replies: pageData cuts out the page asked for and rideView
 * turns a freight order into the ride that clients see.
 */
import type { Ride } from '@/api/enterprise/companyBills';
import type { PageData } from '@/api/paging';
import type { FreightOrder } from '@/sandbox/books/delivery/freightOrders';
import { rideFacts } from '@/sandbox/books/delivery/rides';
import { yuan } from '@/sandbox/books/money';
import { minuteText } from '@/sandbox/books/time';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

export function pageData<Entry, View>(
  all: Entry[],
  asked: Parameters<typeof readPage>[1],
  view: (entry: Entry) => View,
): PageData<View> {
  const { entries, ...counts } = readPage(all, asked);
  // The view runs on the entries of this page alone, so a costly one, such as counting a member's
  // rides, is not worked out for the whole list.
  return { pageData: entries.map(view), ...counts };
}

export const rideView = (town: Town, ride: FreightOrder): Ride => ({
  ...rideFacts(town, ride),
  orderRealPayAmountStr: yuan(ride.cents),
  createTimeStr: minuteText(ride.createdAt),
});
