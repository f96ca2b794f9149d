/*
 * Loads the address book and carries out what is done in it: choosing, saving and deleting. A book
 * comes either from a stored list or from the server, and a server load may also restore a station
 * offer. Every change goes through `makeSure` with a way to send it and a way to check on the
 * server whether it took effect. The stored lists and the station choice are kept in step, as both
 * go stale when addresses change.
 */
import type { ParamsOf, Reply } from '@/api';
import type { NearbyStation, UserAddress } from '@/api/personal/addressBook';
import type { OrderAddress } from '@/api/shopping/orders';
import { fullAddress } from '@/core/format/fullAddress';
import type { RootParamList } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import {
  dropAddressRecords,
  followEdits,
  readAddressRecord,
  saveAddressRecord,
  stationChoice,
  type AddressRow,
  type ChosenAddress,
  type StationChoice,
  type StationForAddress,
} from '@/core/storage/addressRecords';
import { isSender } from './sources';

type BookParams = RootParamList['AddressAdministrationPage'];

/** The stations near the address at `index`; none may be near. */
export type Offer = StationChoice & { selectStation?: StationForAddress };

/**
 * `offer` is missing when the rows came from a stored list or when no stored choice holds any
 * more.
 */
export type Book = { rows: AddressRow[]; offer?: Offer };

/**
 * Undefined means that nothing can be chosen, and 'my' wins over the other parameters. Source 2
 * with 'O_D' gives 选择; the same source with 'P_D' gives 选择服务站.
 */
export function selectorOf({ source, source2, source3 }: BookParams) {
  if (source3 === 'my') return undefined;
  return source > 2 || source2 === 'P_D' ? '选择服务站' : '选择';
}

const contactOf = ({ id, contactUser, contactPhone }: UserAddress) => ({
  userAddressId: id,
  contactUser,
  contactPhone,
});

/**
 * Copies the contact of `row` onto each station, so any of them can stand in for the address. The
 * first is selected, and an empty list leaves none to select.
 */
export function offerOf(row: UserAddress, index: number, stations: readonly NearbyStation[]) {
  const offered = stations.map((station) => ({ ...station, ...contactOf(row) }));
  return stationChoice(offered, 0, index) as Offer;
}

/** A stored choice counts while its address is in the book; the contact is that of today. */
function restoreOffer(rows: readonly UserAddress[], stored?: StationChoice) {
  // Undefined when nothing is stored, and also when the book has become shorter than the stored
  // position.
  const row = stored && rows[stored.index];
  if (!row || !stored.selectStation?.contactUser) return undefined;
  // The position may by now hold another address, so the id has to match as well.
  if (stored.selectStation.userAddressId !== row.id) return undefined;
  const offered = stored.nearbyServiceStation.map((station) => ({ ...station, ...contactOf(row) }));
  return stationChoice(offered, stored.stationIndex, stored.index) as Offer;
}

export async function loadBook(): Promise<Reply<Book>> {
  const reply = await HttpClient.get('user/address/userAddressList', {});
  if (reply.state !== 200) return reply;
  // Runs before the stored choice is read, so that the read below sees what it may have changed.
  await followEdits(reply.data);
  const offer = restoreOffer(reply.data, await readAddressRecord('selectStationData'));
  return { ...reply, data: { rows: reply.data, offer } };
}

/**
 * Sources above 2 have no stored list, so their book is loaded at each visit.
 */
function listRecordOf({ source }: BookParams) {
  if (source > 2) return undefined;
  return source === 1 ? 'addressList1' : 'addressList2';
}

/** A parcel's form finds the book as it left it, with the last choice marked. */
export async function openBook(params: BookParams): Promise<Reply<Book>> {
  // With a `source2` the stored list is passed over and the server is asked.
  const record = params.source2 ? undefined : listRecordOf(params);
  const rows = record && (await readAddressRecord(record));
  // An empty stored list still counts as a book, since an empty array is truthy.
  return rows ? { state: 200, message: '', data: { rows } } : loadBook();
}

/** The stored lists would go on offering what was changed or deleted. */
export const dropStoredLists = () => dropAddressRecords('addressList1', 'addressList2');

/**
 * Compares two addresses as a reader would see them; ids play no part.
 */
const textOf = (address: OrderAddress) =>
  [address.contactUser, address.contactPhone, fullAddress(address)].join(' ');

function updateOrder(orderNum: string, chosen: ChosenAddress) {
  // Picks the fields one by one, so extras on the row, such as `select_ex`, aren't sent.
  const { areaId, cityId, contactPhone, contactUser, detailAddress, provinceId, townId } = chosen;
  const orderAddressSimpleVo = {
    areaId,
    cityId,
    contactPhone,
    contactUser,
    detailAddress,
    provinceId,
    townId,
  };
  return makeSure({
    key: `address of order ${orderNum}`,
    send: (how) =>
      HttpClient.post(
        'order/address/userOrderAddressUpdate',
        { orderAddressSimpleVo, orderNum },
        how,
      ),
    // Reads the order back. Without data the answer is empty, not false: the outcome is unknown
    // then.
    isDone: async () => {
      const { data } = await HttpClient.get('order/detail/userProductOrderDetail', { orderNum });
      const held = data?.orderAddressDetailDto;
      return data && !!held && textOf(held) === textOf(chosen);
    },
  });
}

/** Stores the choice where its opener looks for it; false if the order refused it. */
export async function storeChoice(params: BookParams, rows: AddressRow[], chosen: ChosenAddress) {
  const { source, source2, orderNum = '' } = params;
  await saveAddressRecord(isSender(source) ? 'item' : 'item2', chosen);
  const list = listRecordOf(params);
  if (list) {
    // Compares by identity, so `chosen` must be the very object from `rows`; a copy or a station
    // marks nothing. With a `source2` no row is marked.
    const marked = rows.map((row) => ({ ...row, select_ex: !source2 && row === chosen }));
    await saveAddressRecord(list, marked);
  }
  // The order is asked before 'shoppingMallAddress' is written, so a refusal leaves that record as
  // it was. The records above have been stored by then.
  if (source2 === 'O_D' && (await updateOrder(orderNum, chosen)).state !== 200) return false;
  if (source2) await saveAddressRecord('shoppingMallAddress', chosen);
  return true;
}

/** An empty id makes a new address. */
export function saveAddress(entered: ParamsOf<'user/address/saveOrUpdateUserAddress'>) {
  // The default flag is set apart because it is compared for an existing address alone. A new one
  // has no id to look for, so a row that equals it in the remaining fields counts as saved.
  const { id, defaultAddress, ...fields } = entered;
  const names = Object.keys(fields) as (keyof typeof fields)[];
  const isSaved = (row: UserAddress) =>
    names.every((name) => row[name] === fields[name]) &&
    (!id || (row.id === id && row.defaultAddress === defaultAddress));
  return makeSure({
    key: `saved address ${id}`,
    send: (how) => HttpClient.post('user/address/saveOrUpdateUserAddress', entered, how),
    isDone: async () => {
      const { data } = await HttpClient.get('user/address/userAddressList', {});
      return data?.some(isSaved);
    },
  });
}

export async function deleteAddress({ id }: UserAddress, index: number) {
  const reply = await makeSure({
    key: `address ${id}`,
    send: (how) => HttpClient.post('user/address/delUserAddress/:id', { id }, how),
    // `every` is true for an empty list, so deleting the last address counts as done.
    isDone: async () => {
      const { data } = await HttpClient.get('user/address/userAddressList', {});
      return data?.every((row) => row.id !== id);
    },
  });
  // Comes before the check of the state: a refusal can mean that the address is already gone, and
  // the stored list would go on showing it.
  await dropStoredLists();
  if (reply.state !== 200) return false;
  // The choice names its address by position.
  const stored = await readAddressRecord('selectStationData');
  // With a choice stored for row 3, deleting row 1 would move its address to row 2, so the choice
  // goes. Deleting row 4 moves nothing before it and the choice stays.
  if (stored && index <= stored.index) await dropAddressRecords('selectStationData');
  return true;
}
