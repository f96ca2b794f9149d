/*
 * Answers the requests of someone who is looking for a home: deals, collected and browsed houses,
 * and viewings. A handler that lists things fetches the user's whole list and hands it to
 * housePage with the reply's key, the paging parameters and a function that turns one item into
 * its view. A handler that changes something first resolves what it acts on, passes that to the
 * booking or viewing functions and replies with an empty object. The user's id comes from signedIn
 * throughout, not from the parameters.
 */
import type { leaserHouses } from '@/api/renting/houseSeeking';
import { momentOf } from '@/sandbox/books/time';
import { signedIn, type Handlers } from '@/sandbox/server/call';
import { bookingsBy, cancelBooking, ownBooking } from './bookings';
import { findHouse, markedHouses } from './houses';
import {
  bookViewing,
  cancelViewing,
  deleteViewing,
  judgeViewing,
  moveViewing,
  ownViewing,
  viewingsBy,
} from './viewings';
import { collectedHouse, housePage, leaserBooking, leaserViewing, listedHouse } from './views';

export const leaserHandlers: Handlers<typeof leaserHouses> = {
  'houseLeaser/getLeaserDecideHouse'(town, call) {
    const all = bookingsBy(town, signedIn(call).userId);
    return housePage('houseLeaserDecideVos', all, call.params, (one) => leaserBooking(town, one));
  },

  'order/status/deleteLeaserDecideHouse'(town, call) {
    // ownBooking gets the user's id along with the order number, and only the booking it returns
    // is cancelled.
    cancelBooking(town, ownBooking(town, signedIn(call).userId, call.params.orderNum));
    return {};
  },

  'houseLeaser/getHouseLeaserCollectInfoByGet'(town, call) {
    const all = markedHouses(town, 'collectedHouses', signedIn(call).userId);
    return housePage('houseLeaserCollectVos', all, call.params, (one) => collectedHouse(town, one));
  },

  'houseLeaser/getLeaserHistoryBrowsingHouse'(town, call) {
    const all = markedHouses(town, 'browsedHouses', signedIn(call).userId);
    return housePage('houseHistoryBrowingVos', all, call.params, (one) => listedHouse(town, one));
  },

  'houseLeaser/getHouseLeaserReserveInfo'(town, call) {
    const all = viewingsBy(town, signedIn(call).userId);
    return housePage('houseLeaserReserveVos', all, call.params, (one) => leaserViewing(town, one));
  },

  'houseLeaser/getLeaserReserveHouse'(town, call) {
    const { userId } = signedIn(call);
    const { houseId, reserveTime, reserveComment } = call.params;
    bookViewing(town, userId, findHouse(town, houseId), momentOf(reserveTime), reserveComment);
    return {};
  },

  'houseLeaser/updateLeaserReserveTime'(town, call) {
    const { houseId, reserveTime } = call.params;
    // The request names a house, not a viewing, so user and house together have to identify the
    // viewing that moves.
    moveViewing(town, signedIn(call).userId, findHouse(town, houseId), momentOf(reserveTime));
    return {};
  },

  'houseLeaser/cancelLeaserReserveHouse'(town, call) {
    cancelViewing(town, signedIn(call).userId, findHouse(town, call.params.houseId));
    return {};
  },

  'houseLeaser/saveHouseRecordInfo'(town, call) {
    const { reserveNum, intentionType, checkComment } = call.params;
    // Unlike moving and cancelling, a judgement names the viewing by its own number, looked up
    // together with the user's id.
    judgeViewing(ownViewing(town, signedIn(call).userId, reserveNum), {
      intentionType,
      checkComment,
    });
    return {};
  },

  'houseLeaser/deleteHouseReserveInfo/:id'(town, call) {
    deleteViewing(ownViewing(town, signedIn(call).userId, call.params.id));
    return {};
  },
};
