/*
 * Turns the number that opened an address book into its side, wording and colours; odd numbers are
 * senders, even ones receivers.
 */
import { accents } from '@/core/look/theme';
import type { AddressBookSource } from '@/core/storage/addressRecords';

export const isSender = (source: AddressBookSource) => source % 2 === 1;

export const wordingOf = (source: AddressBookSource) => (isSender(source) ? '发' : '收');

/** 1 parcels, 3 freight, 5 errands. */
export const businessOf = (source: AddressBookSource) => (isSender(source) ? source : source - 1);

/**
 * Whatever isn't 1 or 3 gets the errand colour.
 */
export function businessColor(business: number) {
  if (business === 1) return accents.parcel.main;
  return business === 3 ? accents.freight.main : accents.errand.main;
}

/**
 * Sources 1 and 2 look different here than in the form, which gives them the parcel colour.
 */
export const bookColor = (source: AddressBookSource) =>
  source <= 2 ? accents.customer.main : businessColor(businessOf(source));

// The product page asks for its first address as a 6.
export const formColor = (source: AddressBookSource) =>
  source === 6 ? accents.parcel.main : businessColor(businessOf(source));
