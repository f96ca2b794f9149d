/*
 * Carries a house's deal from the unpaid order through the deposit to the move-in, or to its
 * cancellation. `bookHouse` opens a payable, and the handlers registered with `definePayable`
 * check and complete its payment. Several leasers may hold unpaid orders for one house, but only a
 * payment moves the house off the offer. Booking state and house status have to change together,
 * so the paid steps call `moveHouse`, which can refuse, before they write to the booking.
 */
import { roles } from '@/api/common/roles';
import { houseStatus } from '@/api/renting/houses';
import { channels, credit } from '@/sandbox/books/money';
import { newOrderNum, orderPrefix } from '@/sandbox/books/numbers';
import { closePayable, definePayable, openPayable } from '@/sandbox/books/payables';
import { findStation } from '@/sandbox/books/places/stations';
import { asStation, asUser } from '@/sandbox/books/roles';
import { notify } from '@/sandbox/books/social/notices';
import { newestFirst } from '@/sandbox/books/time';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { checkOffered, findHouse, isOnOffer, moveHouse, titleOf, type House } from './houses';

/**
 * Goes from unpaid to paid to movedIn; unpaid and paid bookings can also become cancelled.
 * Cancelled ones stay in the town's list.
 */
export type Booking = {
  orderNum: string;
  houseId: string;
  userId: string;
  /**
   * The fee when the leaser last ordered, which can differ from the house's present `feeCents`.
   */
  cents: number;
  at: number;
  state: 'unpaid' | 'paid' | 'movedIn' | 'cancelled';
  /** The address of the landlord's receipt, from the move-in on. */
  receipt?: string;
};

const unknown = () => refuse(400, '订单不存在');

export const findBooking = (town: Town, orderNum: unknown) =>
  town.houseBookings.find((booking) => booking.orderNum === orderNum) ?? unknown();

/** A leaser's, the latest first, without the cancelled ones. */
export const bookingsBy = (town: Town, userId: string) =>
  newestFirst(
    town.houseBookings.filter((each) => each.userId === userId && each.state !== 'cancelled'),
    ({ at }) => at,
  );

/**
 * Searches only the user's own bookings that aren't cancelled, so another person's order number
 * gets the same answer as one that doesn't exist.
 */
export const ownBooking = (town: Town, userId: string, orderNum: unknown) =>
  bookingsBy(town, userId).find((booking) => booking.orderNum === orderNum) ?? unknown();

/**
 * A moved-in booking counts as paid too, or `dealOf` would find no deal for an occupied house.
 */
export const isPaid = ({ state }: Booking) => state === 'paid' || state === 'movedIn';

/** The booking that holds the house now. */
export const dealOf = (town: Town, { houseId, status }: House) =>
  status === houseStatus.depositPaid || status === houseStatus.occupied
    ? town.houseBookings.findLast((each) => each.houseId === houseId && isPaid(each))
    : undefined;

/** Why nobody else can have the house now, if so. */
export function obstacleTo(town: Town, house: House) {
  // Checked before the offer, because a house with a deal isn't on offer either and would
  // otherwise be reported as taken off the shelf.
  if (dealOf(town, house)) return '该房源已被他人预定';
  return isOnOffer(house) ? undefined : '该房源已下架';
}

/** A deposit is paid, and the leaser hasn't moved in yet. */
export const hasOpenDeal = (town: Town, userId: string) =>
  town.houseBookings.some(
    (each) =>
      each.state === 'paid' &&
      (each.userId === userId || findHouse(town, each.houseId).landlordId === userId),
  );

/**
 * Call it after `moveHouse`: the news carries the house's status at this moment. The leaser, the
 * landlord and the station get the same news.
 */
function tell(town: Town, { orderNum, userId }: Booking, house: House, change: string) {
  const news = {
    kind: 'order',
    orderNum,
    orderStatus: house.status,
    change,
    title: titleOf(house),
    cover: house.photos[0] ?? '',
  } as const;
  notify(town, asUser(userId), news);
  notify(town, asUser(house.landlordId, roles.landlord), news);
  notify(town, asStation(house.serviceId), news);
}

definePayable(orderPrefix.houseDeposit, {
  obstacle(town, { orderNum, cents }) {
    const house = findHouse(town, findBooking(town, orderNum).houseId);
    const obstacle = obstacleTo(town, house);
    // Returns the obstacle's text, or undefined when there is none and the price still holds. An
    // order over 50000 cents for a house whose fee is now 60000 falls through to the message
    // below, and the leaser has to book again.
    if (obstacle || cents === house.feeCents) return obstacle;
    return '中介费已变更，请在房源详情中重新预定';
  },
  paid(town, { orderNum }) {
    const booking = findBooking(town, orderNum);
    const house = findHouse(town, booking.houseId);
    // Refuses unless the house is still on offer, so a second leaser's payment can't take a house
    // that already has a deal. The booking is still unpaid if that happens.
    moveHouse(town, house, 'payDeposit');
    booking.state = 'paid';
    tell(town, booking, house, '定金已支付');
  },
});

/** The leaser's one unpaid order over the house's fee. */
export function bookHouse(town: Town, userId: string, house: House) {
  checkOffered(house, userId);
  const { houseId, feeCents: cents } = house;
  // Booking the same house again reuses the unpaid order, so a leaser doesn't gather several for
  // one house.
  let booking = bookingsBy(town, userId).find(
    (each) => each.houseId === houseId && each.state === 'unpaid',
  );
  if (!booking) {
    const orderNum = newOrderNum(town, orderPrefix.houseDeposit);
    booking = { orderNum, houseId, userId, cents, at: town.now(), state: 'unpaid' };
    town.houseBookings.push(booking);
  }
  // A reused order takes the present fee. Without this, `obstacle` would keep refusing it after a
  // change of price.
  booking.cents = cents;
  openPayable(town, {
    orderNum: booking.orderNum,
    payerId: userId,
    cents,
    channel: channels.renting,
    description: '租房定金',
  });
  return booking;
}

/** By either side: what was paid goes back, and the house is on offer again. */
export function cancelBooking(town: Town, booking: Booking) {
  if (booking.state === 'movedIn') refuse(400, '已入住的房源不能取消');
  if (booking.state === 'cancelled') refuse(400, '订单已取消');
  // Only a paid booking has moved the house. Cancelling an unpaid one leaves the status alone, as
  // the house may be on offer or already let to somebody else.
  if (booking.state === 'paid') {
    const house = findHouse(town, booking.houseId);
    moveHouse(town, house, 'cancelDeal');
    tell(town, booking, house, '预定已取消，定金已退回');
  }
  booking.state = 'cancelled';
  closePayable(town, booking.orderNum);
}

/** The fee goes to the station, and those who never paid lose their orders. */
export function confirmMoveIn(town: Town, house: House, receipt: string) {
  // For an occupied house this still finds the deal; it is the `moveIn` below that refuses a
  // second confirmation, before any fee is credited.
  const deal = dealOf(town, house) ?? refuse(400, '该房源还没有租客');
  moveHouse(town, house, 'moveIn');
  deal.state = 'movedIn';
  deal.receipt = receipt;
  // Credits what the leaser paid, from the deal, and not the house's present fee.
  credit(town, {
    userId: findStation(town, house.serviceId).keeperId,
    cents: deal.cents,
    channel: channels.renting,
    description: '租房中介费',
    orderNum: deal.orderNum,
  });
  tell(town, deal, house, '房东已确认入住');
  // Taking only unpaid bookings leaves out the deal itself, now moved in, and the cancelled ones,
  // both of which `cancelBooking` would refuse.
  for (const other of town.houseBookings) {
    if (other.houseId === house.houseId && other.state === 'unpaid') cancelBooking(town, other);
  }
}
