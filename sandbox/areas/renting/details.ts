/*
 * Answers the calls around a single house: opening it, collecting it, contacting its landlord,
 * ordering it and reading its viewing, booking or receipt. The handlers take the user from the
 * signed-in call, look up the record, check what that user may see and leave the changes to the
 * houses and bookings modules. The precautions are the exception, being the same for everybody.
 */
import { roles } from '@/api/common/roles';
import { houseStatus, type houses } from '@/api/renting/houses';
import { orderPrefix } from '@/sandbox/books/numbers';
import { contact, userParty } from '@/sandbox/books/social/chats';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { bookHouse, findBooking, ownBooking } from './bookings';
import { findHouse, manages, markHouse, unmarkHouse } from './houses';
import { precautions } from './options';
import { ownViewing, viewingsBy } from './viewings';
import { houseSeenBy, leaserBooking, leaserViewing } from './views';

/** A deleted house is gone for all but its landlord and its station. */
function visibleHouse(town: Town, userId: string, houseId: string) {
  // An unknown id is refused by `findHouse` with another message than a deleted house. Only the
  // deleted status hides a house here; a pending or idle one is still shown.
  const house = findHouse(town, houseId);
  const hidden = house.status === houseStatus.deleted && !manages(town, userId, house);
  return hidden ? refuse(400, '当前房源已删除') : house;
}

export const houseHandlers: Handlers<typeof houses> = {
  'houseLandlord/getHouseBaseInfoById'(town, call) {
    const { userId } = signedIn(call);
    return houseSeenBy(town, visibleHouse(town, userId, call.params.houseId), userId);
  },

  'houseLeaser/saveLeaserHistoryBrowsingHouse'(town, call) {
    markHouse(town, 'browsedHouses', signedIn(call).userId, findHouse(town, call.params.houseId));
    return {};
  },

  'houseLeaser/getLeaserCollectHouse'(town, call) {
    const { userId } = signedIn(call);
    markHouse(town, 'collectedHouses', userId, visibleHouse(town, userId, call.params.houseId));
    call.say('收藏成功');
    return {};
  },

  'houseLeaser/deleteLeaserCollectHouse'(town, call) {
    const { userId } = signedIn(call);
    // Uses `findHouse` and not `visibleHouse`, so that a house deleted since then can still be
    // taken out of the collection.
    unmarkHouse(town, 'collectedHouses', userId, findHouse(town, call.params.houseId));
    call.say('已取消收藏');
    return {};
  },

  'houseCommon/getHousePrecautions': () => precautions,

  'order/create/house': (town, call) => ({
    orderNum: bookHouse(town, signedIn(call).userId, findHouse(town, call.params.houseId)).orderNum,
  }),

  'chatMessage/contactHouseOwnerInit'(town, call) {
    const { userId } = signedIn(call);
    const { landlordId } = visibleHouse(town, userId, call.params.houseId);
    // Stops a landlord from opening a chat in which both parties are the same person.
    if (landlordId === userId) refuse(400, '这是您自己发布的房源');
    return contact(town, userParty(userId), userParty(landlordId, roles.landlord));
  },

  'houseCommon/getHouseReceipt'(town, call) {
    const { userId } = signedIn(call);
    // The call sends the order number without its prefix, which is put back before the search.
    const orderNum = `${orderPrefix.houseDeposit}${call.params.receipt}`;
    const { receipt, houseId, userId: leaserId } = findBooking(town, orderNum);
    const mayRead = userId === leaserId || manages(town, userId, findHouse(town, houseId));
    // A receipt that isn't there yet and one that the caller may not read get the same refusal, so
    // the answer doesn't tell them apart.
    return receipt && mayRead ? { resourcesUrl: receipt } : refuse(400, '收据不存在');
  },

  'houseLeaser/getLeaserHouseReserveInfo'(town, call) {
    const { userId } = signedIn(call);
    const { houseId, reserveId } = call.params;
    // A given `reserveId` wins. Otherwise the first of the caller's viewings for this house is
    // taken, and `id` is undefined if there is none.
    const id = reserveId ?? viewingsBy(town, userId).find((each) => each.houseId === houseId)?.id;
    return leaserViewing(town, ownViewing(town, userId, id));
  },

  'houseLeaser/getHouseLeaserDecideDto': (town, call) =>
    leaserBooking(town, ownBooking(town, signedIn(call).userId, call.params.orderNum)),
};
