import {
  houseStatus,
  type CollectedHouse,
  type HouseRecord,
  type LeaserBooking,
  type LeaserViewing,
  type ListedHouse,
  type ManagedHouse,
} from '@/api/renting/houses';
import { personOf } from '@/sandbox/books/people';
import { findStation } from '@/sandbox/books/places/stations';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { dealOf, isPaid, type Booking } from './bookings';
import { findHouse, isOnOffer, manages, markedHouses, type House } from './houses';
import { decorations, facilities, nameOf, payTypes, rentTerms, saveOrUpdateDay } from './options';
import { judgedViewingsOf, openViewingOf, type Viewing } from './viewings';

export function listedHouse(town: Town, house: House): ListedHouse {
  const station = findStation(town, house.serviceId);
  return {
    houseId: house.houseId,
    houseStatus: house.status,
    housePosition: house.housePosition,
    houseAddress: house.houseAddress,
    roomNum: house.roomNum,
    parlaurNum: house.parlaurNum,
    bathroomNum: house.bathroomNum,
    houseFloor: house.houseFloor,
    houseArea: house.houseArea,
    houseRent: house.houseRent,
    decoTypeName: nameOf(decorations, house.houseDeco),
    housePictureVoList: house.photos.map((resourcesUrl, index) => ({
      resourcesUrl,
      isMain: index === 0 ? 1 : 0,
    })),
    houseDeviceInfoDtos: facilities.filter(({ deviceId }) => house.deviceIds.includes(deviceId)),
    serviceId: station.id,
    serviceStationName: station.name,
    serviceStationPicture: station.photo,
    contactPhone: station.phone,
    shelfTime: house.shelfTime,
    createTime: house.createTime,
    updateTime: house.updateTime,
  };
}

/** With the certificates: for its landlord and its station alone. */
export const managedHouse = (town: Town, house: House): ManagedHouse => ({
  ...listedHouse(town, house),
  beforeStatus: house.beforeStatus,
  refuseReason: house.refuseReason,
  houseManageInfoDto: { ...house.manager, manageId: `9${house.houseId}` },
});

/** A receipt is asked for by its order's number without the prefix. */
const receiptKey = ({ receipt, orderNum }: Booking) => receipt && orderNum.slice(2);

function dealFields(town: Town, house: House) {
  const deal = dealOf(town, house);
  if (!deal) return {};
  const { userNickName, phone } = personOf(town, deal.userId);
  return {
    houseLeaserDecideInfoDto: { orderNum: deal.orderNum, receipt: receiptKey(deal) },
    userInfoHouseDto: { userNickName, userPhone: phone },
    receiptImg: deal.receipt,
  };
}

export const houseSeenBy = (town: Town, house: House, userId: string): HouseRecord => ({
  ...(manages(town, userId, house)
    ? { ...managedHouse(town, house), ...dealFields(town, house) }
    : listedHouse(town, house)),
  id: `8${house.houseId}`,
  houseTittle: house.houseTittle,
  houseComment: house.houseComment,
  houseAddressInfoVo: house.address,
  rentType: house.rentType,
  totalFloor: house.totalFloor,
  houseDeco: house.houseDeco,
  rentFee: house.feeCents / 100,
  renttimeId: house.renttimeId,
  rentTypeName: nameOf(rentTerms, house.renttimeId),
  payId: house.payId,
  payTypeName: nameOf(payTypes, house.payId),
  receiverId: house.landlordId,
  recordNum: judgedViewingsOf(town, house).length,
  isCollect: markedHouses(town, 'collectedHouses', userId).includes(house) ? 1 : 0,
  isReserve: openViewingOf(town, userId, house) ? 1 : 0,
});

export const collectedHouse = (town: Town, house: House): CollectedHouse => ({
  ...listedHouse(town, house),
  isInvalid: isOnOffer(house) ? 0 : 1,
});

export const leaserViewing = (town: Town, viewing: Viewing): LeaserViewing => ({
  ...listedHouse(town, findHouse(town, viewing.houseId)),
  id: viewing.id,
  reserveTime: viewing.at,
  reserveStatus: viewing.status,
  reserveComment: viewing.comment,
  isReserveComment: viewing.verdict ? 1 : 0,
});

export function leaserBooking(town: Town, booking: Booking): LeaserBooking {
  const house = findHouse(town, booking.houseId);
  return {
    ...listedHouse(town, house),
    // Who has moved in can't cancel any more, whatever becomes of the house.
    houseStatus: booking.state === 'movedIn' ? houseStatus.occupied : house.status,
    orderNum: booking.orderNum,
    reserveTime: booking.at,
    rentFee: booking.cents / 100,
    isPay: isPaid(booking) ? 1 : 0,
    receipt: receiptKey(booking),
    landlordName: house.manager.landlordName,
    landlordPhone: house.manager.landlordPhone,
  };
}

/** One page of any list of houses, under the name that its reply gives it. */
export function housePage<Field extends string, Entry, Row>(
  field: Field,
  all: readonly Entry[],
  page: Parameters<typeof readPage>[1],
  view: (entry: Entry) => Row,
) {
  const { entries, ...paging } = readPage(all, page);
  const rows = { [field]: entries.map(view) } as Record<Field, Row[]>;
  return { ...rows, ...paging, saveOrUpdateDay };
}
