/*
 * Keeps the houses, their communities and the marks that users leave on them, and holds the rules
 * for a house's status. A listing enters through `listHouse` as pending, and from then on its
 * status changes by the named moves of one table, which `moveHouse` checks and records as events.
 * Lookups refuse the call when nothing fits, so their callers can use the result directly. The
 * bookings module drives the deal's moves and relies on the refusals here.
 */
import { houseStatus, type HouseManager, type HouseRecord } from '@/api/renting/houses';
import { nextNumber } from '@/sandbox/books/numbers';
import { locate } from '@/sandbox/books/places/landmarks';
import type { Position } from '@/sandbox/books/places/places';
import { addressText, type Address } from '@/sandbox/books/places/regions';
import { callersStation, stationOf } from '@/sandbox/books/places/stations';
import { defineReportable, reportModules } from '@/sandbox/books/social/reports';
import { refuse, signedIn, type Call } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import type { Booking } from './bookings';
import { feeFor } from './options';
import type { Viewing } from './viewings';

/** A residential community: one marker on the map. */
type Building = Position & { id: string; name: string; areaId: string };

/** What the landlord says about a house. */
export type Listing = Pick<
  HouseRecord,
  | 'houseTittle'
  | 'houseComment'
  | 'housePosition'
  | 'houseAddress'
  | 'rentType'
  | 'roomNum'
  | 'parlaurNum'
  | 'bathroomNum'
  | 'houseFloor'
  | 'totalFloor'
  | 'houseArea'
  | 'houseRent'
  | 'houseDeco'
  | 'renttimeId'
  | 'payId'
  | 'serviceId'
> & {
  address: Address;
  /** The cover first. */
  photos: string[];
  deviceIds: string[];
  manager: Omit<HouseManager, 'manageId'>;
};

/**
 * The listing's own fields are replaced by an edit; those below are set by the functions here.
 */
export type House = Listing & {
  houseId: string;
  /** Who listed it: the owner or an agent. */
  landlordId: string;
  /**
   * The very object in `town.buildings`. `communitiesOf` uses it as a map key, so a copy would
   * show the same community twice.
   */
  building: Building;
  /**
   * Worked out from `houseRent` on listing and on each edit; changing the rent alone would leave
   * it stale.
   */
  feeCents: number;
  status: number;
  /**
   * The status before the latest move; absent until the first one.
   */
  beforeStatus?: number;
  /**
   * Overwritten by each move, so it is gone once a refused house is edited.
   */
  refuseReason?: string;
  createTime: number;
  updateTime: number;
  /**
   * The latest time that the house came on offer, which includes its return after a cancelled
   * deal.
   */
  shelfTime?: number;
};

type Mark = { userId: string; houseId: string };

/** Every list is oldest first. */
export const emptyHouses = () => ({
  houses: [] as House[],
  buildings: [] as Building[],
  houseEvents: [] as { houseId: string; status: number; serviceId: string; at: number }[],
  houseViewings: [] as Viewing[],
  houseBookings: [] as Booking[],
  collectedHouses: [] as Mark[],
  browsedHouses: [] as Mark[],
});

/**
 * Ids are stored as strings; the conversion lets a number from a call match too.
 */
const houseWith = (town: Town, houseId: unknown) =>
  town.houses.find((house) => house.houseId === String(houseId));

defineReportable(reportModules.house, houseWith);

/** The first line of every card. */
export const titleOf = (house: House) => house.housePosition + house.houseAddress;

export const findHouse = (town: Town, houseId: unknown) =>
  houseWith(town, houseId) ?? refuse(400, '房源不存在');

/** The house, if the caller has listed it. */
export function landlordsHouse(town: Town, call: Call, houseId: unknown) {
  const { userId } = signedIn(call);
  const house = findHouse(town, houseId);
  return house.landlordId === userId ? house : refuse(400, '这不是您的房源');
}

/** The house, if the caller's station lets it. */
export function stationsHouse(town: Town, call: Call, houseId: unknown) {
  const { id } = callersStation(town, call);
  const house = findHouse(town, houseId);
  return house.serviceId === id ? house : refuse(400, '该房源不由本服务站代租');
}

/**
 * For a user without a station the second half compares undefined with the house's `serviceId` and
 * fails.
 */
export const manages = (town: Town, userId: string, house: House) =>
  house.landlordId === userId || stationOf(town, userId)?.id === house.serviceId;

export const isOnOffer = ({ status }: House) => status === houseStatus.onOffer;

/** All that searches and the map may find. */
export const housesOnOffer = (town: Town) => town.houses.filter(isOnOffer);

/** Refuses a viewing or a booking that this person can't have. */
export function checkOffered(house: House, userId: string) {
  // Asked first so that landlords get this answer whatever the status of their house.
  if (house.landlordId === userId) refuse(400, '这是您自己发布的房源');
  if (!isOnOffer(house)) refuse(400, '该房源已出租或已下架');
}

const { pending, refused, onOffer, depositPaid, occupied, idle, deleted } = houseStatus;

/**
 * For each move, the statuses it may start from and the one it ends in. A usual round is pending,
 * on offer, deposit paid, occupied, idle and, with `relist`, pending again. `leave` leaves out
 * deposit paid, so a house with an open deal can't be deleted from under its leaser.
 */
const moves = {
  confirm: { from: [pending], to: onOffer },
  refuse: { from: [pending, onOffer], to: refused },
  payDeposit: { from: [onOffer], to: depositPaid },
  cancelDeal: { from: [depositPaid], to: onOffer },
  moveIn: { from: [depositPaid], to: occupied },
  takeOff: { from: [onOffer, occupied], to: idle },
  relist: { from: [idle], to: pending },
  edit: { from: [refused, idle], to: pending },
  delete: { from: [idle], to: deleted },
  /** The landlord closes the account. */
  leave: { from: [pending, refused, onOffer, occupied, idle], to: deleted },
} satisfies Record<string, { from: number[]; to: number }>;

export type Move = keyof typeof moves;

/**
 * Separate from `moveHouse` so that callers can refuse before they change or create anything else.
 */
export function checkMove(house: House, move: Move) {
  const from: number[] = moves[move].from;
  if (!from.includes(house.status)) refuse(400, '房源状态已变更，请刷新后重试');
}

function noteEvent(town: Town, { houseId, status, serviceId, updateTime }: House) {
  town.houseEvents.push({ houseId, status, serviceId, at: updateTime });
}

/** The one way in which a house's status changes. Those of a deal are made by `bookings.ts`. */
export function moveHouse(town: Town, house: House, move: Move, refuseReason?: string) {
  // The order matters: the check comes before any change, the old status is saved before it is
  // replaced, and the event is noted last because it copies the new status and time.
  checkMove(house, move);
  house.beforeStatus = house.status;
  house.status = moves[move].to;
  house.refuseReason = refuseReason;
  house.updateTime = town.now();
  if (house.status === onOffer) house.shelfTime = house.updateTime;
  noteEvent(town, house);
}

export function addBuilding(town: Town, fields: Omit<Building, 'id'>) {
  const building = { ...fields, id: String(nextNumber(town, 'building', 501)) };
  town.buildings.push(building);
  return building;
}

/** The community of that name in the district; a new one lies near its street's station. */
function buildingOf(town: Town, { housePosition: name, address }: Listing) {
  const { areaId, townId } = address;
  // The name alone isn't enough, since two districts may each have a community called the same.
  const known = town.buildings.find((each) => each.name === name && each.areaId === areaId);
  if (known) return known;
  const found = locate(addressText(address) + name);
  const near = town.stations.find((station) => station.address.townId === townId);
  // Shrinks the found place's distance from its city to an eighth and adds it to the station's
  // position. With the station at 30.20, the place at 30.08 and the city at 30.00, the result is
  // 30.20 + 0.08 / 8 = 30.21. Without a station in that street, the found position is used as it
  // is.
  const along = (axis: keyof Position) =>
    near ? near[axis] + (found[axis] - found.city[axis]) / 8 : found[axis];
  return addBuilding(town, {
    name,
    areaId,
    latitude: along('latitude'),
    longitude: along('longitude'),
  });
}

/**
 * May add a community to the town as a side effect. The rounding removes floating-point remains:
 * 19.99 * 100 gives 1998.9999999999998, which becomes 1999 cents.
 */
const workedOut = (town: Town, listing: Listing) => ({
  building: buildingOf(town, listing),
  feeCents: feeFor(Math.round(listing.houseRent * 100)),
});

export function listHouse(town: Town, landlordId: string, listing: Listing) {
  const now = town.now();
  const house: House = {
    ...listing,
    ...workedOut(town, listing),
    houseId: String(nextNumber(town, 'house', 40_001)),
    landlordId,
    status: pending,
    createTime: now,
    updateTime: now,
  };
  town.houses.push(house);
  // A new house makes no move, so its first event has to be noted here or the history would begin
  // with the second status.
  noteEvent(town, house);
  return house;
}

export function editHouse(town: Town, house: House, listing: Listing) {
  // `moveHouse` checks this as well, but only after the fields are overwritten; without the early
  // check a refused edit would still change the listing.
  checkMove(house, 'edit');
  Object.assign(house, listing, workedOut(town, listing));
  moveHouse(town, house, 'edit');
}

type Marks = 'collectedHouses' | 'browsedHouses';

export function unmarkHouse(town: Town, marks: Marks, userId: string, { houseId }: House) {
  // Puts a new array in place of the old one, so don't hold on to the list across this call. A
  // mark is dropped only if both the user and the house match.
  town[marks] = town[marks].filter((mark) => mark.userId !== userId || mark.houseId !== houseId);
}

/** Collects a house or notes that it was opened; a second time only makes it the latest. */
export function markHouse(town: Town, marks: Marks, userId: string, house: House) {
  // Removing the old mark first keeps one per user and house and puts it at the end, which
  // `markedHouses` reads as the latest.
  unmarkHouse(town, marks, userId, house);
  town[marks].push({ userId, houseId: house.houseId });
}

/** The latest first. */
export const markedHouses = (town: Town, marks: Marks, userId: string) =>
  town[marks]
    .filter((mark) => mark.userId === userId)
    .map(({ houseId }) => findHouse(town, houseId))
    .reverse();

/** The communities with a house on offer, as places of the map. */
export const communitiesOf = (town: Town) =>
  [...new Map(housesOnOffer(town).map((house) => [house.building, house.address]))].map(
    ([{ name, latitude, longitude }, { cityName, areaName, townName, detailAddress }]) => ({
      name,
      cityName,
      address: areaName + townName + detailAddress,
      latitude,
      longitude,
    }),
  );
