/*
 * Turns a stored parcel into the shapes that the station's parcel pages read: a short row for
 * lists and a full record for the detail page. Both branch on the parcel's kind, because a kept
 * parcel has a shelf and one contact, while a sent one has two addresses. Times leave as text, and
 * nothing in the town is changed.
 */
import type {
  ExpressAddress,
  ExpressCompany,
  ExpressOrderDetail,
  ExpressOrderRow,
} from '@/api/station/parcels';
import { findItemType } from '@/sandbox/books/itemTypes';
import type { Courier } from '@/sandbox/books/places/couriers';
import { findStation } from '@/sandbox/books/places/stations';
import { timeText } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import type { Parcel } from './parcels';

export const companyView = ({ id, name, logo }: Courier): ExpressCompany => ({
  id,
  expressName: name,
  expressIconUrl: logo,
});

/**
 * Stays undefined until the parcel has ended, so that no time is shown for it.
 */
const endTime = ({ endedAt }: Parcel) => (endedAt === undefined ? undefined : timeText(endedAt));

/**
 * Uses || because a place without a city level may hold an empty name, not a missing one; the
 * province then stands in.
 */
const placeName = ({ cityName, provinceName }: ExpressAddress) => cityName || provinceName;

export function rowView(parcel: Parcel): ExpressOrderRow {
  const { orderNum, status: orderStatus, expressNumber, courier } = parcel;
  // The id must come after the spread: it replaces the courier's id from companyView with the
  // order number less its first 12 characters.
  const order = {
    ...companyView(courier),
    id: orderNum.slice(12),
    orderNum,
    orderStatus,
    expressNumber,
  };
  const created = timeText(parcel.createdAt);
  if (parcel.kind === 'kept') {
    const { contactUser, contactPhone, markingCode, shelfNumber } = parcel;
    return { ...order, contactUser, contactPhone, markingCode, shelfNumber, storeTime: created };
  }
  // A sent parcel has only two moments, so creation fills both orderTime and storageTime, and the
  // end fills both pieceTime and pickingTime.
  return {
    ...order,
    startAddressName: placeName(parcel.from),
    startUserName: parcel.from.contactUser,
    endAddressName: placeName(parcel.to),
    endUserName: parcel.to.contactUser,
    orderTime: created,
    pieceTime: endTime(parcel),
    storageTime: created,
    pickingTime: endTime(parcel),
  };
}

export function detailView(town: Town, parcel: Parcel): ExpressOrderDetail {
  const { name, address, longitude, latitude, phone, hours } = findStation(town, parcel.stationId);
  const { orderNum, status: orderStatus, markingCode, expressNumber, courier } = parcel;
  const itemTypeName = findItemType(parcel.itemTypeId).codeValue;
  // These fields are common to both kinds; the station's phone goes out as contactPhone inside the
  // address.
  const order = {
    orderNum,
    orderStatus,
    markingCode,
    serviceStationName: name,
    serviceStationAddressDto: {
      detailAddress: address.detailAddress,
      longitude,
      latitude,
      contactPhone: phone,
    },
  };
  if (parcel.kind === 'kept') {
    return {
      ...order,
      businessHours: hours,
      expressNumber,
      expressName: courier.name,
      itemTypeName,
      packageTypeName: '普通包裹',
      shelfNumber: parcel.shelfNumber,
      contactUser: parcel.contactUser,
      contactPhone: parcel.contactPhone,
      storageTime: timeText(parcel.createdAt),
      pickingTime: endTime(parcel),
    };
  }
  // The courier's name and phone stay undefined as long as the parcel has no handOver.
  return {
    ...order,
    orderTime: timeText(parcel.createdAt),
    pieceTime: endTime(parcel),
    orderRemark: parcel.remark,
    startAddress: parcel.from,
    endAddress: parcel.to,
    expressOrderGoodsInfoDto: {
      itemTypeName,
      estimatedWeight: parcel.kilograms,
      goodsPictureUrlList: parcel.photos,
    },
    expressOrderExpressInfoDto: {
      expressName: courier.name,
      expressNumber,
      expressManName: parcel.handOver?.name,
      expressManContact: parcel.handOver?.phone,
    },
  };
}
