import { open } from '@/core/navigation';
import { dropAddressRecords, type AddressBookSource } from '@/core/storage/addressRecords';

export async function openAddressBook(source: AddressBookSource, refresh: () => void) {
  await dropAddressRecords('selectStationData');
  open('AddressAdministrationPage', { source, refresh });
}

export function leaveIssuing(back: () => void) {
  back();
  void dropAddressRecords('selectStationData');
}

export const openCheckstand = (orderNum: string, refresh?: () => void) =>
  open('CheckstandPage', { orderNum, source: 'orderList', refresh });
