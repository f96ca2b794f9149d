/*
 * Fills a new town with houses, deals and viewings by running the ordinary operations at earlier
 * times of the town's clock. The landlord's houses come first, then those of neighbours in each
 * community, then two listings for the pending and refused accounts, and the leasers' viewings and
 * marks last. This order is part of the data: house ids follow the order of listing, and
 * seededHouses, seedLeasers and the tests name houses by id.
 */
import { reserveStatus } from '@/api/renting/houses';
import { bannerPlace } from '@/sandbox/books/banners';
import { pay, payMethods } from '@/sandbox/books/payables';
import { personOf } from '@/sandbox/books/people';
import { findStation } from '@/sandbox/books/places/stations';
import { ids, neighbourIds } from '@/sandbox/books/residents';
import { asOf, day, dayOf, hour, minute, momentOf } from '@/sandbox/books/time';
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import { bookHouse, confirmMoveIn } from './bookings';
import { addBuilding, findHouse, listHouse, markHouse, moveHouse, type House } from './houses';
import { sampleListing, sampleReceipt } from './sampleListings';
import { answerViewing, bookViewing, cancelViewing, judgeViewing } from './viewings';

/** The landlord's (13800000006), all let by station 7006. The four after `onOffer` are on offer too. */
export const seededHouses = {
  /** With viewings at every status. */
  onOffer: '40001',
  pending: '40006',
  refused: '40007',
  /** By the customer. */
  depositPaid: '40008',
  /** By the customer. */
  occupied: '40009',
  idle: '40010',
  /** Idle too; the landlord is its owner's agent. */
  byAgent: '40011',
  deleted: '40012',
} as const;

/** Name, street, the station that lets its houses, position, houses of other landlords. */
const communities = [
  ['锦绣花园', '文一路88号', 7006, 30.2765, 120.1525, 7],
  ['翠苑三区', '学院路160号', 7006, 30.2803, 120.1489, 2],
  ['青石巷小区', '湖墅南路215号', 7010, 30.2881, 120.1586, 3],
  ['湖心岛公寓', '曙光路49号', 7017, 30.2601, 120.1415, 2],
  ['清波新村', '南山路36号', 7009, 30.2415, 120.1603, 2],
  ['滨河雅苑', '滨河路118号', 7011, 30.3085, 120.1392, 2],
  ['桂花城', '文二西路698号', 7016, 30.2851, 120.1112, 2],
  ['望江家园', '望江东路72号', 7008, 30.2318, 120.1851, 2],
  ['学林公寓', '余杭塘路866号', 7012, 30.3025, 120.0907, 2],
  ['云栖苑', '科海路9号', 7014, 30.1611, 120.0849, 1],
  ['锦江华庭', '东大街99号', 7018, 30.5712, 104.0684, 5],
  ['春熙里', '红星路三段16号', 7018, 30.5752, 104.0701, 3],
  ['玉林嘉苑', '玉林南路15号', 7020, 30.5889, 104.0602, 3],
  ['少城人家', '长顺街57号', 7019, 30.6098, 104.0537, 3],
] as const;

/**
 * The sixth value is how many houses seedHouses lists for neighbours there; the landlord's twelve
 * come on top of it.
 */
type Community = (typeof communities)[number];

const owners = ['李国庆', '周淑芬', '吴卫东', '徐丽萍', '朱建华', '胡晓梅', '郭永强'];

/**
 * Runs something as if it were that many milliseconds before the town's present, so that the times
 * it records lie in the past.
 */
const ago = <Result>(town: Town, time: number, run: () => Result) =>
  asOf(town, town.now() - time, run);

/**
 * The sample's number is the count of houses before this one is added, so 40001 is made from
 * number 0. The address is the station's with the community's street put in. Without ownerName the
 * account's nickname stands as the owner.
 */
function list(town: Town, community: Community, userId: string, age: number, ownerName?: string) {
  const [name, detailAddress, stationId] = community;
  const { id: serviceId, address } = findStation(town, stationId);
  const { userNickName, phone } = personOf(town, userId);
  const listing = sampleListing({
    number: town.houses.length,
    community: name,
    address: { ...address, detailAddress },
    serviceId,
    owner: { name: ownerName ?? userNickName, phone },
  });
  return ago(town, age, () => listHouse(town, userId, listing));
}

/**
 * Confirms a house five hours after it was listed, so it must have been listed longer ago than
 * that.
 */
function confirmed(town: Town, house: House) {
  asOf(town, house.createTime + 5 * hour, () => moveHouse(town, house, 'confirm'));
  // The station adds its own words a little later.
  house.updateTime += 40 * minute;
  return house;
}

/**
 * Booking and payment happen at the same past moment. The house must be on offer by then, so it is
 * confirmed first.
 */
function takeDeposit(town: Town, house: House, age: number) {
  ago(town, age, () => {
    pay(town, ids.customer, bookHouse(town, ids.customer, house).orderNum, payMethods.weChat);
  });
  return house;
}

function seedLandlord(town: Town) {
  const [garden, second] = communities;
  // The count of houses adds 37 minutes apiece, which keeps listing times apart: own(0), with five
  // houses before it, is 185 minutes old.
  const own = (days: number, community: Community = second) =>
    list(town, community, ids.landlord, days * day + town.houses.length * 37 * minute);
  // The house is taken off about nine days after it was listed, so days must be more than 9:
  // idle(14) leaves the offer 5 days ago.
  const idle = (days: number) => {
    const house = confirmed(town, own(days));
    ago(town, (days - 9) * day, () => moveHouse(town, house, 'takeOff'));
    return house;
  };

  // These calls must keep their order, because they produce the ids in seededHouses: five on offer
  // from 40001, then pending, refused, depositPaid, occupied, idle, byAgent and deleted.
  for (const days of [6, 2, 9, 13, 20]) confirmed(town, own(days, garden));
  own(0);
  const refused = own(3);
  ago(town, 2 * day, () => moveHouse(town, refused, 'refuse', '证件照片不清晰'));
  takeDeposit(town, confirmed(town, own(10)), 20 * hour);
  const occupied = takeDeposit(town, confirmed(town, own(40)), 33 * day);
  ago(town, 31 * day, () => confirmMoveIn(town, occupied, sampleReceipt));
  idle(14);
  const { manager } = idle(17);
  // The house's manager is changed in place. The new values are read before anything is assigned,
  // so the agent gets the landlord's old name and phone, and only then does another owner take
  // their place.
  Object.assign(manager, {
    manageType: 1,
    agentName: manager.landlordName,
    agentPhone: manager.landlordPhone,
    landlordName: '孙建业',
    landlordPhone: '13905710066',
    delegationPictureUrl: picture('paper-attorney.webp'),
  });
  // Listed 60 days ago and taken off 51 days ago, so deleting it 45 days ago comes last.
  const deleted = idle(60);
  ago(town, 45 * day, () => moveHouse(town, deleted, 'delete'));
}

type Outcome = keyof typeof reserveStatus;

/** A viewing `ahead` of the town's start, booked a day before that or before the start. */
function view(
  town: Town,
  userId: string,
  house: House,
  ahead: number,
  outcome: Outcome,
  note = '',
) {
  // The time is rounded up to a full minute.
  const then = Math.ceil((town.now() + ahead) / minute) * minute;
  // The hour runs from 10 to 18 and changes with the count of viewings: the fourth, with three
  // before it, gets 10 + 12 % 9 = 13. It replaces the exact time once ahead is a day or more in
  // either direction.
  const byDay = momentOf(dayOf(then)) + (10 + ((town.houseViewings.length * 4) % 9)) * hour;
  const at = Math.abs(ahead) < day ? then : byDay;
  // The clock is set back so that the viewing still lies in the future when it is booked, as a
  // time already past is refused.
  return asOf(town, Math.min(at, town.now()) - day, () => {
    const viewing = bookViewing(town, userId, house, at, note);
    // A waiting viewing gets no answer, while accepted and viewed ones are answered alike, without
    // a reason.
    if (outcome === 'cancelled') cancelViewing(town, userId, house);
    else if (outcome === 'refused') answerViewing(viewing, '该时段已有预约');
    else if (outcome !== 'waiting') answerViewing(viewing);
    // Sets the status that was asked for, which is what tells a viewed one from an accepted one.
    viewing.status = reserveStatus[outcome];
    return viewing;
  });
}

function seedLeasers(town: Town) {
  const house = (number: number) => findHouse(town, 40_000 + number);
  const neighbour = (index: number) => neighbourIds[index]!;
  const verdicts = [
    [1, '采光很好，回去和家人商量'],
    [0, '离公司有点远'],
    [1, '家具很新，价格合适'],
  ] as const;
  // The three viewings took place four, three and two days before the start.
  for (const [index, [intentionType, checkComment]] of verdicts.entries()) {
    const viewing = view(town, neighbour(index), house(1), (index - 4) * day, 'viewed');
    judgeViewing(viewing, { intentionType, checkComment });
  }
  view(town, neighbour(3), house(1), -day, 'cancelled', '临时出差，改天再约');
  view(town, neighbour(4), house(1), day, 'refused');
  view(town, neighbour(5), house(1), 45 * minute, 'accepted', '两个人一起看');
  view(town, neighbour(6), house(1), 2 * day, 'waiting', '想问问能不能养猫');
  view(town, ids.secondCustomer, house(1), 26 * hour, 'waiting', '下班后过来');

  const { customer } = ids;
  // Judged before the deposit took the house off offer.
  town.houseViewings.push({
    id: '600000',
    houseId: seededHouses.depositPaid,
    userId: customer,
    at: momentOf(dayOf(town.now() - 2 * day)) + 15 * hour,
    status: reserveStatus.viewed,
    comment: '',
    verdict: { intentionType: 1, checkComment: '很满意，准备定下来' },
  });
  view(town, customer, house(5), -3 * day, 'cancelled');
  view(town, customer, house(4), -day, 'viewed', '想看看厨房');
  view(town, customer, house(20), day, 'refused');
  // This viewing and the next are the open ones that the tests look up by customer and house.
  view(town, customer, house(3), 30 * minute, 'accepted', '到小区门口打电话');
  view(town, customer, house(2), 28 * hour, 'waiting', '希望能看看车位');

  // Booked but left unpaid, unlike the deals made by takeDeposit.
  ago(town, 3 * hour, () => bookHouse(town, customer, house(14)));
  for (const number of [10, 23, 15, 3]) markHouse(town, 'collectedHouses', customer, house(number));
  // Marks twelve houses from 24 down to 13, so they must all be listed by now.
  for (let number = 24; number > 12; number--) {
    markHouse(town, 'browsedHouses', customer, house(number));
  }
}

export function seedHouses(town: Town) {
  town.banners.push({ place: bannerPlace.renting, photo: 'banner-renting.webp' });
  for (const [name, , stationId, latitude, longitude] of communities) {
    // A building takes its area from the station that lets its houses.
    const { areaId } = findStation(town, stationId).address;
    addBuilding(town, { name, areaId, latitude, longitude });
  }
  seedLandlord(town);
  for (const community of communities) {
    for (let left = community[5]; left > 0; left--) {
      const number = town.houses.length;
      // The same remainder picks the owner's name and account, so a name always goes with one
      // account.
      const owner = number % owners.length;
      // Ages lie between 5 and 20 days plus some minutes: number 12 gives 5 + 60 % 16 = 17 days
      // and 276 minutes.
      const age = (5 + ((number * 5) % 16)) * day + number * 23 * minute;
      confirmed(town, list(town, community, neighbourIds[30 + owner]!, age, owners[owner]));
    }
  }
  const [, second] = communities;
  // Left unconfirmed, so this account has a house still waiting for the station; the next one is
  // refused a day after it was listed.
  list(town, second, ids.pending, 9 * hour);
  const refused = list(town, second, ids.refused, 4 * day);
  ago(town, 3 * day, () => moveHouse(town, refused, 'refuse', '房主信息与证件不一致'));
  seedLeasers(town);
}
