import { isDeepStrictEqual } from 'node:util';

import { companyOf } from '@/sandbox/books/companies';
import { decide, raiseObjection } from '@/sandbox/books/delivery/arbitration';
import { driverAccepts, driverOffers, ownerOffers } from '@/sandbox/books/delivery/bargaining';
import { cancelErrand, errandStatus, issueErrand } from '@/sandbox/books/delivery/errands';
import {
  cancelFreight,
  freightStatus as is,
  issueFreight,
  type FreightForm,
  type FreightOrder,
} from '@/sandbox/books/delivery/freightOrders';
import { priceFreight } from '@/sandbox/books/delivery/pricing';
import { fineForLateness, driverOf, riderOf, toggleWork } from '@/sandbox/books/delivery/providers';
import { personOf } from '@/sandbox/books/people';
import { ids, neighbourIds } from '@/sandbox/books/residents';
import type { Notice } from '@/sandbox/books/social/notices';
import { asOf, day, hour, minute } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { advanceErrand, advanceFreight, sampleReceipt } from './nextSteps';
import { cargoes, parcels, pick, wayOf } from './seedTables';

/** Seeded deadlines outlast it. */
const sitting = 1.5 * day;

const starsFor = (number: number) => pick([10, 10, 8, 10, 10, 6, 10], number);

/** Runs what happened from that long ago on; `later` lets some minutes of it pass. */
function since<Result>(
  town: Town,
  ago: number,
  story: (later: (minutes: number) => void) => Result,
) {
  let passed = 0;
  const result = asOf(town, town.now() - ago, () =>
    story((minutes) => {
      passed += minutes * minute;
      town.moveClock(minutes * minute);
    }),
  );
  town.moveClock(-passed);
  return result;
}

function bargain(town: Town, order: FreightOrder, status: number) {
  const { least, most } = order.range!;
  if (status < is.bargaining) return;
  driverOffers(town, order, ids.secondDriver, { cents: most, note: '车就在附近，马上能到' });
  driverOffers(town, order, ids.driver, { cents: most - 200, note: '可以帮忙搬上楼' });
  if (status < is.driverAgreed) return;
  const answers = order.offers.at(-1)!.id;
  ownerOffers(town, order, { cents: least + 300, note: '东西不多，便宜点吧', answers });
  driverAccepts(town, order, ids.driver, order.offers.at(-1)!.id);
}

function dispute(town: Town, order: FreightOrder, status: number) {
  raiseObjection(
    town,
    order,
    order.ownerId,
    '卸货时发现外包装破损，有一处磕碰',
    order.cargo.pictures,
  );
  if (status < is.decided) return;
  const { driverId } = order.carrier!;
  raiseObjection(town, order, driverId, '装车前包装已有破损，回单上有注明', [sampleReceipt]);
  decide(town, order, order.cents - 1000, '双方各担部分责任，运费减免10元');
}

type Seeded = {
  ownerId: string;
  status: number;
  ago: number;
  driverId?: string;
} & Partial<FreightForm>;

/** A freight order that was issued `ago` and has come as far as `status`. */
export function seedFreightOrder(
  town: Town,
  { status, ago, driverId = ids.driver, ...own }: Seeded,
) {
  const number = town.freightOrders.length;
  const [
    vehicleTypeId,
    itemTypeId,
    [length, width, height],
    [weightMin, weightMax],
    extraIds,
    pictures,
    remark,
  ] = pick(cargoes, number);
  const booked = status < is.loading && number % 4 === 1;
  const bargained = status >= is.openToOffers && status <= is.driverAgreed;
  const startsAt = booked ? Math.ceil((town.now() + day) / hour) * hour : town.now() - ago;
  const form: FreightForm = {
    ...wayOf(number, personOf(town, own.ownerId)),
    booked,
    vehicleTypeId,
    startsAt,
    endsAt: startsAt + 20 * minute,
    cargo: { itemTypeId, length, width, height, weightMin, weightMax, pictures: [...pictures] },
    extraIds: [...extraIds],
    insuredCents: 0,
    remark,
    ...own,
  };
  const deadline = town.now() + sitting;
  return since(town, ago, (later) => {
    const order = issueFreight(town, {
      ...form,
      range: bargained ? priceFreight(form).range : undefined,
    });
    const disputed = status === is.disputed || status === is.decided;
    const reached = disputed ? is.delivered : status === is.cancelled ? is.taken : status;
    if (bargained) bargain(town, order, status);
    while (order.status < reached) {
      later(order.status < is.taken ? 1 : 11);
      advanceFreight(town, order, driverId, starsFor(number));
    }
    if (disputed) dispute(town, order, status);
    if (status === is.cancelled) cancelFreight(town, order, own.ownerId, '行程有变，暂时不用车');
    if (status === is.unpaid) town.payables.get(order.orderNum)!.deadline = deadline;
    return order;
  });
}

function seedErrand(town: Town, customerId: string, status: number, ago: number) {
  const number = town.errands.length;
  const [itemTypeId, weight, insuredCents, pictures, remark] = pick(parcels, number);
  const deadline = town.now() + sitting;
  return since(town, ago, (later) => {
    const errand = issueErrand(town, {
      ...wayOf(number + 5, personOf(town, customerId)),
      customerId,
      pickupAt: town.now(),
      itemTypeId,
      weight,
      insuredCents,
      pictures: [...pictures],
      remark,
    });
    const cancelled = status === errandStatus.cancelled;
    while (errand.status < (cancelled ? errandStatus.taken : status)) {
      later(errand.status < errandStatus.taken ? 1 : 12);
      advanceErrand(town, errand, ids.rider, starsFor(number));
    }
    if (cancelled) cancelErrand(town, errand, customerId, '计划有变，不需要了');
    errand.deadline = town.payables.get(errand.orderNum)!.deadline = deadline;
    return errand;
  });
}

function seedProviders(town: Town) {
  const captain = driverOf(town, ids.driver);
  const member = driverOf(town, ids.secondDriver);
  const rider = riderOf(town, ids.rider);
  captain.position = { latitude: 30.2718, longitude: 120.1598 };
  member.position = { latitude: 30.2872, longitude: 120.1415 };
  rider.position = { latitude: 30.2765, longitude: 120.1502 };
  captain.payCodes = {
    wxPayCodeUrl: picture('pay-code-wechat.webp'),
    aliPayCodeUrl: picture('pay-code-alipay.webp'),
  };
  // The second driver is off work.
  since(town, 3.5 * hour, () => [captain, rider].forEach((each) => toggleWork(town, each)));
}

function seedRides(town: Town) {
  const rides = [
    [ids.overdueOwner, is.done, 55 * day],
    [ids.companyStaff, is.done, 3 * day],
    [ids.companyOwner, is.done, day],
    [ids.companyOwner, is.open, 12 * minute],
  ] as const;
  for (const [ownerId, status, ago] of rides) {
    const companyId = companyOf(town, ownerId)!.id;
    seedFreightOrder(town, { companyId, ownerId, status, ago, driverId: ids.secondDriver });
  }
}

/** The last three of each addressee's past half hour: all of them would bury every other notice. */
function latestNews(town: Town, notices: Notice[]) {
  const recent = notices.filter(({ at }) => at > town.now() - 30 * minute);
  recent.sort((a, b) => a.at - b.at);
  return recent.filter(({ to }, index) => {
    const later = recent.slice(index + 1).filter((other) => isDeepStrictEqual(other.to, to));
    return later.length < 3;
  });
}

/** Three pages of income for the captain to read, with one order that cost a fine. */
function seedMembersPast(town: Town) {
  const driverId = ids.secondDriver;
  for (let back = 18; back > 0; back--) {
    const ago = (15 * back + (back % 4)) * hour;
    const ownerId = pick(neighbourIds, back + 21);
    const order = seedFreightOrder(town, { ownerId, status: is.done, ago, driverId });
    if (back !== 3) continue;
    order.reachedAt = order.endsAt + 5 * minute;
    asOf(town, order.endedAt! + minute, () =>
      fineForLateness(town, driverOf(town, driverId), order.orderNum),
    );
  }
}

/** Three pages in the halls, the histories and the customer's lists; each status once. */
export function seedDelivery(town: Town) {
  const earlierNotices = town.notices.length;
  const ownerId = ids.customer;
  seedProviders(town);
  seedRides(town);

  for (let back = 19; back > 0; back--) {
    const ago = 2 * hour + (back - 1) * (9 + (back % 3)) * hour;
    const cancelled = back % 7 === 4;
    seedFreightOrder(town, { ownerId, status: cancelled ? is.cancelled : is.done, ago });
    seedErrand(town, ownerId, cancelled ? errandStatus.cancelled : errandStatus.rated, ago + hour);
  }
  const running = [
    is.decided,
    is.disputed,
    is.delivered,
    is.arrived,
    is.underWay,
    is.loading,
    is.taken,
  ];
  for (const [index, status] of running.entries()) {
    seedFreightOrder(town, { ownerId, status, ago: (110 - 14 * index) * minute });
  }
  for (const status of [is.driverAgreed, is.bargaining, is.openToOffers, is.open, is.unpaid]) {
    seedFreightOrder(town, { ownerId, status, ago: 2 * status * minute });
  }
  seedErrand(town, ids.secondCustomer, errandStatus.rated, 95 * minute);
  for (const status of [5, 4, 3, 2, 1])
    seedErrand(town, ownerId, status, status * status * 2 * minute);

  for (const [index, neighbour] of neighbourIds.slice(0, 21).entries()) {
    const ago = (24 - index) * minute;
    const status = index % 5 === 2 ? is.openToOffers : is.open;
    if (index < 18) seedFreightOrder(town, { ownerId: neighbour, status, ago });
    seedErrand(town, pick(neighbourIds, index + 19), errandStatus.open, ago);
  }
  seedMembersPast(town);

  town.notices.push(...latestNews(town, town.notices.splice(earlierNotices)));
}
