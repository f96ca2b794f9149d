/*
 * Answers the landlord's calls: listing and editing houses, moving them on and off the shelf,
 * looking back at their history and settling a deal. Handlers that act on one house first fetch it
 * with `landlordsHouse`, so other people's houses are refused before anything changes. The status
 * rules stay with the houses module and the deal's steps with the bookings module. Lists are cut
 * into pages by `housePage`, which shapes each entry with the function it is given.
 */
import type { landlordHouses } from '@/api/renting/houseLetting';
import { centsOf } from '@/sandbox/books/money';
import { takePicture } from '@/sandbox/books/pictures';
import { findStation } from '@/sandbox/books/places/stations';
import { newestFirst } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { cancelBooking, confirmMoveIn, dealOf } from './bookings';
import {
  checkMove,
  editHouse,
  findHouse,
  landlordsHouse,
  listHouse,
  moveHouse,
  type House,
  type Move,
} from './houses';
import { readListing } from './listingForm';
import { decorations, facilities, feeFor, payTypes, rentTerms } from './options';
import { housePage, listedHouse, managedHouse } from './views';

/** Those at one of the statuses "0,1,2", the latest changed first. */
export const housesAt = (town: Town, statusList: string, belongs: (house: House) => boolean) =>
  town.houses
    .filter((house) => belongs(house) && statusList.split(',').includes(String(house.status)))
    .sort((a, b) => b.updateTime - a.updateTime);

/**
 * Builds a handler for a move that needs nothing but the house; whether its status allows the move
 * is decided by `moveHouse`.
 */
const ownMove = (move: Move) => (town: Town, call: Call<{ houseId: string }>) => {
  moveHouse(town, landlordsHouse(town, call, call.params.houseId), move);
  return {};
};

/** The deal that the landlord has seen, which may have made way for another meanwhile. */
function seenDeal(town: Town, call: Call<{ houseId: string; orderNum?: string }>, move: Move) {
  const house = landlordsHouse(town, call, call.params.houseId);
  // Comes before the deal is looked up, so that a house in the wrong status gets the message about
  // its status and not the one about a cancelled deal.
  checkMove(house, move);
  const deal = dealOf(town, house);
  // Comparing the order number keeps a page opened earlier from confirming or cancelling a later
  // leaser's deal.
  if (!deal || deal.orderNum !== call.params.orderNum) refuse(400, '该交易已取消，请刷新后重试');
  return { house, deal };
}

export const landlordHandlers: Handlers<typeof landlordHouses> = {
  'houseCommon/getHouseDevice': () =>
    facilities.map(({ deviceId, deviceName }) => ({ id: deviceId, deviceName })),
  'houseCommon/getHouseDecorationType': () => decorations,
  'houseCommon/getHousePayType': () => payTypes,
  'houseCommon/getHouseRentType': () => rentTerms,

  'houseCommon/calculateRentFee'(_town, { params }) {
    const cents = centsOf(params.houseRent);
    // The fee is worked out in cents and divided by 100 for the answer. The comparison also turns
    // away NaN, not just zero and negative rents.
    return cents > 0 ? feeFor(cents) / 100 : refuse(400, '月租金不正确');
  },

  'houseLandlord/saveOrUpdateHouseBaseInfo'(town, call) {
    const { userId } = signedIn(call);
    // With an id this is an edit, and the ownership check runs before the form is read; without
    // one a new house is listed.
    const house = call.params.id ? landlordsHouse(town, call, call.params.id) : undefined;
    const listing = readListing(town, call.params);
    if (house) editHouse(town, house, listing);
    else listHouse(town, userId, listing);
    return {};
  },

  'houseLandlord/getHouseBaseInfoByStatus'(town, call) {
    const { userId } = signedIn(call);
    const own = housesAt(town, call.params.statusList, ({ landlordId }) => landlordId === userId);
    return housePage('houseBaseInfoDtoList', own, call.params, (one) => managedHouse(town, one));
  },

  'houseLandlord/getHouseHistory'(town, call) {
    const { userId } = signedIn(call);
    const events = newestFirst(
      town.houseEvents.filter(({ houseId }) => findHouse(town, houseId).landlordId === userId),
      ({ at }) => at,
    );
    // Shows the house as it stood at the event: the event's status, station and time are spread
    // over a copy of the present house. A house now occupied still appears as pending in its first
    // entry, though its title and rent are today's.
    return housePage('houseBaseInfoDtoList', events, call.params, ({ at, ...then }) =>
      listedHouse(town, { ...findHouse(town, then.houseId), ...then, updateTime: at }),
    );
  },

  'houseLandlord/getHouseServiceStationInfo/:id'(town, call) {
    const { name, phone } = findStation(town, landlordsHouse(town, call, call.params.id).serviceId);
    return { serviceStationName: name, serviceStationPhone: phone };
  },

  'houseLandlord/upHouseBaseInfo': ownMove('relist'),
  'houseLandlord/takeOffHouseBaseInfo': ownMove('takeOff'),
  'houseLandlord/deleteHouseBaseInfo': ownMove('delete'),

  'houseLandlord/checkInHouse'(town, call) {
    const { house } = seenDeal(town, call, 'moveIn');
    // Has to come before `confirmMoveIn`, which changes the house and credits the fee; a missing
    // receipt then leaves the deal as it was.
    if (!call.params.fileCode) refuse(400, '收据不能为空');
    confirmMoveIn(town, house, takePicture(town, call.params.fileCode));
    return {};
  },

  'order/status/cancelHouseOrderDeal'(town, call) {
    // `seenDeal` allows only a house whose deposit is paid, so an unpaid order can't be cancelled
    // through this call.
    cancelBooking(town, seenDeal(town, call, 'cancelDeal').deal);
    return {};
  },
};
