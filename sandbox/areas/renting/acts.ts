/*
 * Lets a caller play the parts of the station, a leaser or a landlord in renting, without going
 * through the signed-in handlers. Each act looks up the house or viewing by its id and passes it
 * to the same functions that keep the renting rules, so a wrong id or status is still refused. For
 * a full letting the order is `checkHouse`, `payHouseDeposit`, `confirmMoveIn`.
 */
import { pay, payMethods } from '@/sandbox/books/payables';
import { personOfAccount } from '@/sandbox/books/people';
import { minute } from '@/sandbox/books/time';
import type { Acts } from '@/sandbox/server/door';
import { bookHouse, confirmMoveIn } from './bookings';
import { findHouse, moveHouse } from './houses';
import { sampleReceipt } from './sampleListings';
import { answerViewing, bookViewing, findViewing } from './viewings';

const someLeaser = '13800000002';

export const houseActs: Acts = {
  /** The station confirms a listing; with a `reason` it refuses or revokes it. */
  checkHouse(town, { houseId, reason }) {
    const house = findHouse(town, houseId);
    // Refusing works on a pending house or one on offer, confirming on a pending one only;
    // `moveHouse` refuses other statuses.
    if (reason) moveHouse(town, house, 'refuse', String(reason));
    else moveHouse(town, house, 'confirm');
  },
  /** The station accepts; with a `reason` it refuses. */
  answerViewing(town, { reserveId, reason }) {
    // This calls the imported function, since a method's short form doesn't bind its name inside
    // its body. An empty `reason` becomes undefined and so counts as accepting.
    answerViewing(findViewing(town, reserveId), reason ? String(reason) : undefined);
  },
  bookViewing(town, { houseId, account = someLeaser, inMinutes = 120 }) {
    const { userId } = personOfAccount(town, account);
    const at = town.now() + Number(inMinutes) * minute;
    return { reserveId: bookViewing(town, userId, findHouse(town, houseId), at).id };
  },
  payHouseDeposit(town, { houseId, account = someLeaser }) {
    const { userId } = personOfAccount(town, account);
    // The booking has to come first: it opens the payable that `pay` then settles under the same
    // order number.
    const { orderNum } = bookHouse(town, userId, findHouse(town, houseId));
    pay(town, userId, orderNum, payMethods.weChat);
    return { orderNum };
  },
  confirmMoveIn(town, { houseId }) {
    confirmMoveIn(town, findHouse(town, houseId), sampleReceipt);
  },
};
