/*
 * Gives the seeded companies finished rides and pays part of their bills. momentIn chooses a time
 * within a month, ride books a completed freight order for it, and payUpTo settles bills through a
 * given month. The companies and their staff must exist first, since both are looked up in the
 * town. Times, senders and drivers all depend on how many freight orders there are already, so a
 * change in the order of seeding shifts them.
 */
import { staffStates } from '@/api/enterprise/companyStaff';
import { seedFreightOrder } from '@/sandbox/areas/freight/seeds';
import { pick } from '@/sandbox/areas/freight/seedTables';
import { colleagueIds } from '@/sandbox/areas/freight_driver/seedVehicles';
import { companyOf, type Company } from '@/sandbox/books/companies';
import { dueAt, ridesOf, unpaidBillsOf } from '@/sandbox/books/delivery/bills';
import { freightStatus } from '@/sandbox/books/delivery/freightOrders';
import { pay, payMethods } from '@/sandbox/books/payables';
import { ids } from '@/sandbox/books/residents';
import { asOf, day, hour, minute, momentOf, monthBefore, monthOf } from '@/sandbox/books/time';
import type { Town } from '@/sandbox/town';
import { otherOwnerIds } from './seedCompanies';

/** Not the printed drivers, whose histories would drown in these, nor the fleet's newcomer. */
const driverIds = colleagueIds.slice(1);

/** How many rides the company in good standing had, from this month back. */
const ridesByMonth = [9, 23, 4, 3, 0, 2, 3, 1, 2, 2, 1, 0, 2, 1];

/**
 * A count of 0 gives the current month itself. reduce also hands monthBefore an element and an
 * index, so that function must go on using its first argument alone.
 */
const monthsBack = (town: Town, count: number) =>
  Array.from({ length: count }).reduce<string>(monthBefore, monthOf(town.now()));

/** In working hours, that far through what has passed of the month. */
function momentIn(town: Town, month: string, share: number) {
  const start = momentOf(month);
  // The cap of 28 days keeps every share inside even the shortest month, and the hour taken off
  // keeps rides out of the last hour before now. A month that began less than an hour ago gives 0.
  const passed = Math.max(0, Math.min(28 * day, town.now() - start - hour));
  // From 8:00 to 16:59, changing with each order booked: with 10 orders, 1370 % 540 = 290 minutes,
  // which makes 12:50.
  const daytime = 8 * hour + ((town.freightOrders.length * 137) % 540) * minute;
  const at = Math.floor((passed * share) / day) * day + daytime;
  // Early in a month the working hour chosen may not have come yet; then the plain share of the
  // time passed is used, so no ride lies in the future.
  return start + (at < passed ? at : Math.floor(passed * share));
}

function ride(town: Town, company: Company, at: number, vehicleTypeId?: string) {
  const number = town.freightOrders.length;
  // Staff who have been stopped still count as senders, but no one sends a ride dated before they
  // asked to join.
  const senders = company.staff.filter(
    ({ state, askedAt }) =>
      askedAt < at && (state === staffStates.accepted || state === staffStates.stopped),
  );
  // Every third order number goes to the owner, as do all rides while there are no senders. The
  // driver moves on one extra step every four orders, so senders and drivers do not keep the same
  // pairs.
  seedFreightOrder(town, {
    companyId: company.id,
    ownerId: senders.length && number % 3 ? pick(senders, number).userId : company.ownerId,
    driverId: pick(driverIds, number + (number >> 2)),
    status: freightStatus.done,
    ago: town.now() - at,
    ...(vehicleTypeId && { vehicleTypeId }),
  });
}

function payUpTo(town: Town, company: Company, lastMonth: string) {
  for (const { num, month } of unpaidBillsOf(town, company)) {
    if (month > lastMonth) continue;
    // Paid five days before the due date, or now if that day is still to come.
    asOf(town, Math.min(town.now(), dueAt(month) - 5 * day), () =>
      pay(town, company.ownerId, num, payMethods.weChat),
    );
  }
}

function seedGoodStanding(town: Town) {
  const company = companyOf(town, ids.companyOwner)!;
  const earlier = ridesOf(town, company);
  for (const [back, count] of ridesByMonth.entries()) {
    const month = monthsBack(town, back);
    const there = earlier.filter(({ createdAt }) => monthOf(createdAt) === month);
    // Up to three distinct vehicle types, those already used that month first: if it has only
    // rides of type 3, the result is 3, 4, 2.
    const types = [...new Set([...there.map((each) => each.vehicleTypeId), '4', '3', '2'])].slice(
      0,
      3,
    );
    // Only the shortfall is added: with 9 wanted and 2 there, 7 rides are spread over the middles
    // of seven equal slices. With enough rides there the number is 0 or negative and the loop does
    // not run.
    const missing = count - there.length;
    for (let index = 0; index < missing; index++) {
      const at = momentIn(town, month, (index + 0.5) / missing);
      ride(town, company, at, back ? undefined : types[pick([2, 1, 0, 0, 0, 0], index)]);
    }
  }
  // Stops at last month, so this month's bill stays unpaid.
  payUpTo(town, company, monthsBack(town, 1));
}

/** Of the broker's other customers every third has paid already, and two are overdue. */
function seedOtherCustomers(town: Town) {
  const month = monthOf(town.now());
  for (const [index, ownerId] of otherOwnerIds.entries()) {
    const company = companyOf(town, ownerId)!;
    const share = (index + 0.5) / otherOwnerIds.length;
    // With thirteen customers this picks 2 and 8. Neither divides by 3, so payUpTo below passes
    // them by and their older bills stay open.
    if (index % 6 === 2) ride(town, company, momentIn(town, monthsBack(town, 2), share));
    ride(town, company, momentIn(town, month, share));
    if (index % 3 === 0) payUpTo(town, company, month);
  }
}

export function seedCompanyRides(town: Town) {
  const earlierNotices = town.notices.length;
  seedGoodStanding(town);
  seedOtherCustomers(town);
  // Drops the notices that the seeding raised; this works because new ones are added at the end.
  town.notices.length = earlierNotices;
}
