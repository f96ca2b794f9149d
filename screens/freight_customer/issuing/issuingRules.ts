import type { Coordinates, OrderAddress } from '@/api/delivery/delivery';
import type { Trip } from '@/api/delivery/deliveryIssuing';
import { format, timeOf } from '@/core/format/dates';
import type { DateSelection } from '@/widgets/kit/pickers/datePickerRules';

export const unknownPrice = '——';
export const expiredMessage = '您选择的时间已过期，请重新选择';

/** A picked minute counts until its last second. */
export function pickedMoment(selection: DateSelection) {
  const [year = 0, month = 1, day, hour, minute] = selection.map((part) => parseInt(part, 10));
  return timeOf(year, month, day, hour, minute, 59);
}

/** Without a picked time an order is for now, which never passes. */
export const hasPassed = (picked: number | undefined, now: number) =>
  picked !== undefined && now >= picked + 1000;

export const wireTime = (time: number) => format(time, 'yyyy-MM-dd hh:mm:ss');

export const isSame = (pattern: 'yyyyMMdd' | 'yyyyMMddhhmm', one: number, other: number) =>
  format(one, pattern) === format(other, pattern);

/** A whole number, or one with digits after its point. */
export const isAmount = (text: string) => /^\d+(\.\d+)?$/.test(text);

export const tripOf = (start: Coordinates, end: Coordinates): Trip => ({
  startLatitude: start.latitude,
  startLongitude: start.longitude,
  endLatitude: end.latitude,
  endLongitude: end.longitude,
});

/** Without what else the address book keeps. */
export const orderAddressOf = (address: OrderAddress): OrderAddress => ({
  areaId: address.areaId,
  cityId: address.cityId,
  contactPhone: address.contactPhone,
  contactUser: address.contactUser,
  detailAddress: address.detailAddress,
  latitude: address.latitude,
  longitude: address.longitude,
  provinceId: address.provinceId,
  townId: address.townId,
});
