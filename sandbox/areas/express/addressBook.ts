/*
 * Answers the address book calls: listing, saving and deleting a user's addresses, finding
 * stations near a point, and changing the address of an unpaid order. A saved address gets
 * coordinates worked out from its text by `positionOf`, and an order's new address gets them the
 * same way. Handlers that touch stored data start from the signed-in user's id and look only among
 * that user's addresses or orders.
 */
import type { addressBook, NearbyStation } from '@/api/personal/addressBook';
import { orderStates } from '@/api/shopping/orders';
import { addressesOf, findAddress, keepAddress } from '@/sandbox/books/addresses';
import { findOrder, ordersOfCustomer, tell } from '@/sandbox/books/orders/order';
import { locate } from '@/sandbox/books/places/landmarks';
import type { Position } from '@/sandbox/books/places/places';
import { addressOf, addressText, type Address } from '@/sandbox/books/places/regions';
import { stationsNear } from '@/sandbox/books/places/stations';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { isPhone, lengthOf } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';

/** The map knows one or two cities a province; the others lie some way off those. */
function positionOf(address: Address): Position {
  const { latitude, longitude, city } = locate(addressText(address));
  if (city.city === (address.cityName || address.provinceName)) return { latitude, longitude };
  // The city id serves as an angle, so a city keeps the same offset on each call, 0.6 degrees long
  // in a direction of its own. Id 330200 gives 3302 radians, which moves the point by about -0.11
  // in latitude and -0.59 in longitude.
  const turn = Number(address.cityId) / 100;
  return { latitude: latitude + 0.6 * Math.sin(turn), longitude: longitude + 0.6 * Math.cos(turn) };
}

/**
 * The limit is 0.9995 rather than 1 because rounding would turn 0.9996 km into "1000m"; this way
 * it reads "1.0km", while 0.9994 km still reads "999m".
 */
const distanceText = (km: number) =>
  km < 0.9995 ? `${Math.round(km * 1000)}m` : `${km.toFixed(1)}km`;

const nearbyStations = (town: Town, position: Position): NearbyStation[] =>
  stationsNear(town, position).map(({ station, km }) => ({
    ...station.address,
    id: station.id,
    serviceStationName: station.name,
    shopPhotosUrl: station.photo,
    latitude: station.latitude,
    longitude: station.longitude,
    distance: distanceText(km),
  }));

export const addressBookHandlers: Handlers<typeof addressBook> = {
  'user/address/userAddressList': (town, call) => addressesOf(town, signedIn(call).userId),

  'user/address/saveOrUpdateUserAddress'(town, call) {
    const { userId } = signedIn(call);
    const { id, contactUser, contactPhone, detailAddress, defaultAddress } = call.params;
    const before = id ? findAddress(town, userId, id) : undefined;
    if (!contactUser || lengthOf(contactUser) > 20) refuse(400, '联系人姓名应为1到20个字');
    if (!isPhone(contactPhone)) refuse(400, '手机号码不正确');
    if (!detailAddress || lengthOf(detailAddress) > 100) refuse(400, '详细地址应为1到100个字');
    const place = addressOf(call.params);
    // Coordinates are kept while the address text stays the same, so a change of name, phone or
    // default flag does not move the point.
    const { latitude, longitude } =
      before && addressText(before) === addressText(place) ? before : positionOf(place);
    const contact = { contactUser, contactPhone, defaultAddress: defaultAddress ? 1 : 0 };
    keepAddress(town, userId, { ...place, latitude, longitude, ...contact }, before?.id);
    return {};
  },

  'user/address/delUserAddress/:id'(town, call) {
    const { userId } = signedIn(call);
    const gone = findAddress(town, userId, call.params.id);
    // The filter compares by identity, so `findAddress` and `addressesOf` have to yield the same
    // objects.
    town.addressBook.set(
      userId,
      addressesOf(town, userId).filter((each) => each !== gone),
    );
    return {};
  },

  'station/nearbyServiceStation'(town, { params }) {
    const [latitude, longitude] = [parseFloat(params.latitude), parseFloat(params.longitude)];
    // A sum with NaN is NaN, so one test covers both numbers.
    if (Number.isNaN(latitude + longitude)) refuse(400, '缺少位置信息');
    return nearbyStations(town, { latitude, longitude });
  },

  'order/address/userOrderAddressUpdate'(town, call) {
    const { orderNum, orderAddressSimpleVo: sent } = call.params;
    const order = findOrder(ordersOfCustomer(town, signedIn(call).userId), orderNum);
    if (order.status !== orderStates.unpaid) refuse(400, '只有待付款的订单可以修改地址');
    const place = addressOf(sent);
    const { contactUser, contactPhone } = sent;
    order.address = { ...place, ...positionOf(place), contactUser, contactPhone };
    // A receiving station set for the former address must not carry over to the new one.
    order.receivingStationId = undefined;
    tell(town, order, 'seller', '买家修改了收货地址');
    return {};
  },
};
