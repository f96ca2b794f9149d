import type { NearbyStation, UserAddress } from '@/api/personal/addressBook';
import { sendEvent } from '@/core/events';
import { fullAddress } from '@/core/format/fullAddress';
import { DeviceStorage } from './DeviceStorage';

/**
 * What is chosen in the address book: 1 and 2 the sender and the receiver of a parcel, 3 and 4 of
 * freight, 5 and 6 of an errand. The mall's delivery address is a 2.
 */
export type AddressBookSource = 1 | 2 | 3 | 4 | 5 | 6;

/** A station in place of an address near it. Its `id` stays the station's. */
export type StationForAddress = NearbyStation &
  Pick<UserAddress, 'contactUser' | 'contactPhone'> & { userAddressId: string };

export type ChosenAddress = UserAddress | StationForAddress;

export type AddressRow = UserAddress & {
  /** This row is the chosen sender or receiver of a parcel. */
  select_ex?: boolean;
};

/** Stations carry contact fields only where the address book offered them. */
export type OfferedStation = NearbyStation & Partial<StationForAddress> & { select?: boolean };

export type StationChoice = {
  /** Absent where no station is near. */
  selectStation?: OfferedStation;
  /** The position in the address book of the address whose stations these are; else 0. */
  index: number;
  nearbyServiceStation: OfferedStation[];
  stationIndex: number;
  /** Only from the express hub; empty where no station is near. */
  serviceStationId?: string;
};

/** The records that carry a choice from screen to screen. They are stored before `refresh` runs. */
type AddressRecords = {
  /** The sender. */
  item: ChosenAddress;
  /** The receiver. */
  item2: ChosenAddress;
  /** The book as it was shown when a parcel's sender was chosen. */
  addressList1: AddressRow[];
  /** The same for the receiver. */
  addressList2: AddressRow[];
  /** Where a purchase goes. */
  shoppingMallAddress: ChosenAddress;
  selectStationData: StationChoice;
};

type Name = keyof AddressRecords;

export const readAddressRecord = async <Of extends Name>(name: Of) =>
  (await DeviceStorage.get<AddressRecords[Of]>(name)) ?? undefined;

export const saveAddressRecord = <Of extends Name>(name: Of, value: AddressRecords[Of]) =>
  DeviceStorage.save(name, value);

export const dropAddressRecords = (...names: Name[]) =>
  Promise.all(names.map((name) => DeviceStorage.delete(name)));

/** Before a form that begins without sender, receiver or station. The mall's address stays. */
export const dropAddressChoices = () =>
  dropAddressRecords('item', 'item2', 'addressList1', 'addressList2', 'selectStationData');

/** The choice among stations, with the one at `stationIndex` marked. */
export const stationChoice = (
  stations: readonly OfferedStation[],
  stationIndex = 0,
  index = 0,
): StationChoice => {
  const marked = stations.map((station, at) => ({ ...station, select: at === stationIndex }));
  return { selectStation: marked[stationIndex], index, nearbyServiceStation: marked, stationIndex };
};

const isStation = (chosen: ChosenAddress): chosen is StationForAddress =>
  'userAddressId' in chosen && !!chosen.userAddressId;

/** A chosen address as the book has it now; a station in its place takes only the contact. */
function asInBook(chosen: ChosenAddress, book: readonly UserAddress[]): ChosenAddress {
  const row = book.find(({ id }) => id === (isStation(chosen) ? chosen.userAddressId : chosen.id));
  if (!row) return chosen;
  const { contactUser, contactPhone } = row;
  return { ...chosen, ...(isStation(chosen) ? { contactUser, contactPhone } : row) };
}

/** Brings the stored choices up to date with these rows of the book, and tells the open forms. */
export async function followEdits(book: readonly UserAddress[]) {
  let edited = false;
  for (const name of ['item', 'item2', 'shoppingMallAddress'] as const) {
    const chosen = await readAddressRecord(name);
    const current = chosen && asInBook(chosen, book);
    if (!current || JSON.stringify(current) === JSON.stringify(chosen)) continue;
    await saveAddressRecord(name, current);
    edited = true;
  }
  if (edited) sendEvent('chosenAddressEdited');
}

/** Where a purchase goes, as order confirmation takes it in its parameter `address`. */
export type DeliveryAddress = {
  address: string;
  userAddressId: string;
  contactUser: string;
  contactPhone: string;
  /** Empty unless the goods wait at a station. */
  serviceStationId: string;
};

const deliveryAddress = (chosen: ChosenAddress): DeliveryAddress => ({
  address: fullAddress(chosen),
  userAddressId: isStation(chosen) ? chosen.userAddressId : chosen.id,
  contactUser: chosen.contactUser,
  contactPhone: chosen.contactPhone,
  serviceStationId: isStation(chosen) ? chosen.id : '',
});

export async function readDeliveryAddress() {
  const chosen = await readAddressRecord('shoppingMallAddress');
  return chosen && deliveryAddress(chosen);
}
