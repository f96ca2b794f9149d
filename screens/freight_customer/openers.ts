/*
 * Moves between the ordering form, address book and checkstand, dropping `selectStationData` on
 * the way.
 */
import type { Nav } from '@/core/navigation/useNav';
import { dropAddressRecords, type AddressBookSource } from '@/core/storage/addressRecords';

export async function openAddressBook(nav: Nav, source: AddressBookSource, refresh: () => void) {
  // Awaited, so that the book doesn't open with the old station still stored.
  await dropAddressRecords('selectStationData');
  nav.open('AddressAdministrationPage', { source, refresh });
}

export function leaveIssuing(back: () => void) {
  back();
  void dropAddressRecords('selectStationData');
}

export const openCheckstand = (nav: Nav, orderNum: string, refresh?: () => void) =>
  nav.open('CheckstandPage', { orderNum, source: 'orderList', refresh });
