/*
 * Lets a tester play the other side of a delivery: move an order on, cancel it, bargain, object or
 * settle a dispute. Each act turns loosely typed input into an order, a person and cents, then
 * calls the same book functions that the app's handlers use. Advancing and cancelling serve
 * errands and freight alike, told apart by the order number; the bargaining and dispute acts look
 * up freight only.
 */
import { decide, raiseObjection } from '@/sandbox/books/delivery/arbitration';
import {
  driverAccepts,
  driverOffers,
  openAnswer,
  ownerAccepts,
  ownerOffers,
  threadOf,
} from '@/sandbox/books/delivery/bargaining';
import { cancelErrand, findErrand } from '@/sandbox/books/delivery/errands';
import { cancelFreight, findFreight } from '@/sandbox/books/delivery/freightOrders';
import { notePosition } from '@/sandbox/books/delivery/providers';
import { centsOf } from '@/sandbox/books/money';
import { personOfAccount } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { isErrand } from './contacts';
import { advanceErrand, advanceFreight, sampleReceipt } from './nextSteps';

const idOf = (town: Town, account: unknown, usual: string) =>
  account === undefined ? usual : personOfAccount(town, account).userId;

/**
 * Each takes `orderNum`. `account` names the driver or rider, else …05 and …07 act; with
 * `"by": "customer"` the other side does.
 */
export const deliveryActs: Acts = {
  /** Whoever's turn it is pays, grabs, loads, delivers, confirms or rates. */
  advanceDelivery(town, { orderNum, account }) {
    // The usual actor differs by kind, the rider for errands and the driver for freight. The
    // status is read after the step, so the answer shows where the order now stands.
    if (isErrand(orderNum)) {
      const errand = findErrand(town, orderNum);
      advanceErrand(town, errand, idOf(town, account, ids.rider));
      return { orderStatus: errand.status };
    }
    const order = findFreight(town, orderNum);
    advanceFreight(town, order, idOf(town, account, ids.driver));
    return { orderStatus: order.status };
  },

  cancelDelivery(town, { orderNum, by, reason = '临时有事' }) {
    // The provider's side is whoever holds the order, taken from the order itself.
    const own = by === 'customer';
    if (isErrand(orderNum)) {
      const errand = findErrand(town, orderNum);
      return cancelErrand(
        town,
        errand,
        own ? errand.customerId : (errand.riderId ?? ''),
        String(reason),
      );
    }
    const order = findFreight(town, orderNum);
    cancelFreight(
      town,
      order,
      own ? order.ownerId : (order.carrier?.driverId ?? ''),
      String(reason),
    );
  },

  /** {account, latitude, longitude} */
  moveProvider(town, { account, latitude, longitude }) {
    // Without an account this moves the usual driver, so a rider has to be named. Drivers are
    // looked up first, which decides for a person who is both.
    const userId = idOf(town, account, ids.driver);
    const provider = town.drivers.get(userId) ?? town.riders.get(userId);
    if (!provider) throw new Error('account: a driver or a rider');
    notePosition(provider, { latitude, longitude });
  },

  /** {amount, note} */
  offerPrice(town, { orderNum, account, by, amount, note = '' }) {
    const order = findFreight(town, orderNum);
    const driverId = idOf(town, account, ids.driver);
    // The amount is in yuan, so 70.5 becomes 7050 cents.
    const bid = { cents: centsOf(amount), note: String(note) };
    if (by === 'customer')
      ownerOffers(town, order, { ...bid, answers: threadOf(order, driverId)[0]?.id });
    else driverOffers(town, order, driverId, { ...bid, answers: openAnswer(order, driverId)?.id });
  },

  acceptOffer(town, { orderNum, account, by }) {
    const order = findFreight(town, orderNum);
    const driverId = idOf(town, account, ids.driver);
    // A thread starts with its newest offer, so index 0 is the one to accept; it is undefined when
    // nobody has bid.
    const latest = threadOf(order, driverId)[0]?.id;
    if (by === 'customer') ownerAccepts(town, order, latest);
    else driverAccepts(town, order, driverId, latest);
  },

  /** {reason}: the owner objects; once that is done, the driver answers. */
  objectToDelivery(town, { orderNum, reason = '对本次运输有异议，请平台核实' }) {
    const order = findFreight(town, orderNum);
    // The first objection is the owner's; once one exists, the driver speaks. The assertion relies
    // on a disputed order having a carrier.
    const userId = order.objections.length ? order.carrier!.driverId : order.ownerId;
    raiseObjection(town, order, userId, String(reason), [sampleReceipt]);
  },

  /** {amount, note}: what the owner pays in the end. */
  arbitrate(town, { orderNum, amount, note = '经核实，按裁定金额结算' }) {
    // The amount is the driver's share of the fare, and the rest goes back to the owner: 20 yuan
    // pays the driver 2000 cents.
    decide(town, findFreight(town, orderNum), centsOf(amount), String(note));
  },
};
