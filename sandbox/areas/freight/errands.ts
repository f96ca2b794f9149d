/*
 * Serves the riders' errand pages and the steps of an errand, with the rules themselves left to
 * the errand book. A handler finds out who is calling, looks up the errand and passes both on;
 * lists are filtered, put in order and only then cut into pages. Steps that change something
 * answer with an empty object, so the page has to read the errand again.
 */
import type { errands } from '@/api/delivery/errands';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import {
  cancelErrand,
  deliverErrand,
  errandStatus,
  findErrand,
  grabErrand,
  heldErrand,
  hideErrand,
  pickUpErrand,
  type Errand,
} from '@/sandbox/books/delivery/errands';
import type { Provider } from '@/sandbox/books/delivery/providers';
import { signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { inStatuses, nearestFirst } from './lists';
import { callingRider } from './providers';
import { errandDetails, errandRecord } from './views';

const ridersReachKm = 20;

/**
 * Expects the full list in its final order. The addresses go out under two names each, as the list
 * reads other fields than the record has.
 */
function pageOf(town: Town, rider: Provider, all: Errand[], asked: Parameters<typeof readPage>[1]) {
  const { entries, ...counts } = readPage(all, asked);
  return {
    ...counts,
    errandOrderListDtoList: entries.map((errand) => {
      const record = errandRecord(town, errand, rider);
      const { startAddress, endAddress } = record;
      return { ...record, startAddressDetail: startAddress, endAddressDetail: endAddress };
    }),
  };
}

/**
 * Builds a handler for a step that belongs to the errand's holder; heldErrand ties the errand to
 * the calling rider before the step runs.
 */
const holdersStep =
  (step: typeof pickUpErrand) => (town: Town, call: Call<{ orderNum: string }>) => {
    step(town, heldErrand(town, callingRider(town, call).userId, call.params.orderNum));
    return {};
  };

export const errandHandlers: Handlers<typeof errands> = {
  'order/grab/newErrandOrderList'(town, call) {
    const rider = callingRider(town, call);
    // Riders aren't offered the errands they ordered themselves.
    const open = town.errands.filter(
      ({ status, customerId }) => status === errandStatus.open && customerId !== rider.userId,
    );
    return pageOf(town, rider, nearestFirst(open, rider, ridersReachKm), call.params);
  },

  'order/detail/riderErrandOrderBriefInfo'(town, call) {
    const rider = callingRider(town, call);
    const own = town.errands.filter(({ riderId }) => riderId === rider.userId);
    return pageOf(
      town,
      rider,
      inStatuses(own, rider.userId, call.params.orderStatusList),
      call.params,
    );
  },

  'order/detail/riderErrandOrderDetail'(town, call) {
    const rider = callingRider(town, call);
    // Looks up the errand without asking who holds it, because a rider reads the details before
    // grabbing.
    return errandDetails(town, findErrand(town, call.params.orderNum), rider);
  },

  'order/grab/grabErrandOrder'(town, call) {
    grabErrand(town, findErrand(town, call.params.orderNum), callingRider(town, call).userId);
    return {};
  },

  'order/status/errandOrderPickUp': holdersStep(pickUpErrand),
  'order/status/errandOrderArrived': holdersStep(deliverErrand),

  'order/status/cancelErrandOrder'(town, call) {
    const { orderNum, cancelReason } = call.params;
    // The reason is checked before the errand is touched, so a refused text cancels nothing. The
    // signed-in user may be customer or rider, and cancelErrand gets the id to judge by.
    refuseSensitive(cancelReason);
    cancelErrand(town, findErrand(town, orderNum), signedIn(call).userId, cancelReason);
    return {};
  },

  'order/status/delErrandOrder'(town, call) {
    hideErrand(town, findErrand(town, call.params.orderNum), signedIn(call).userId);
    return {};
  },
};
