import type { UserAddress } from '@/api/personal/addressBook';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { nextNumber } from './numbers';

/** By user, in the order in which they were made. */
export const emptyAddressBook = () => ({ addressBook: new Map<string, UserAddress[]>() });

export const addressesOf = (town: Town, userId: string) => town.addressBook.get(userId) ?? [];

/** Where none is marked, the first: a product's page sells nothing without one. */
export const defaultAddressOf = (town: Town, userId: string): UserAddress | undefined =>
  addressesOf(town, userId).find(({ defaultAddress }) => defaultAddress === 1) ??
  addressesOf(town, userId)[0];

/** Another user's address is refused like one that doesn't exist. */
export const findAddress = (town: Town, userId: string, id: string | number) =>
  addressesOf(town, userId).find((each) => each.id === String(id)) ?? refuse(400, '地址不存在');

/** With an id, the address takes the place of that one. A new default ends the former. */
export function keepAddress(town: Town, userId: string, fields: Omit<UserAddress, 'id'>, id = '') {
  const address = { ...fields, id: id || String(nextNumber(town, 'address', 301)) };
  const held = addressesOf(town, userId).map((each) => {
    if (each.id === id) return address;
    return address.defaultAddress ? { ...each, defaultAddress: 0 } : each;
  });
  town.addressBook.set(userId, id ? held : [...held, address]);
  return address;
}
