import { refuse, signedIn, type Call } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import type { Collection } from '../goods/collections';
import { nextNumber } from '../numbers';
import { dayOf } from '../time';
import { couriers } from './couriers';
import { distance, type Position } from './places';
import type { Address } from './regions';

type Clerk = { userId: string; name: string; idNumber: string };

export type Station = Position & {
  id: string;
  name: string;
  /** The station pays and earns through this person's wallet. */
  keeperId: string;
  staff: Clerk[];
  /** Who was deleted may be added again. */
  formerStaffIds: string[];
  address: Address;
  phone: string;
  landline: string;
  /** Such as "08:30-21:30"; an end before the start lies in the next day. Empty until set. */
  hours: string;
  /** Empty until set. */
  notice: string;
  delivery: string;
  /** The shop as lists show it. */
  photo: string;
  /** Each is empty until set. */
  pictures: { background: string; front: string; expressArea: string };
  certificates: { legalName: string; idCard: string[]; licence: string; contract: string };
  courierIds: string[];
  smsBalance: number;
  /** 0 to 10. */
  star: number;
  /** Fans outside the town; those inside are in `collections`. */
  fans: number;
  collections: Collection[];
};

type LogLine = {
  id: string;
  stationId: string;
  userId: string;
  ip: string;
  at: number;
  text: string;
};

export const emptyStations = () => ({
  stations: [] as Station[],
  stationLog: [] as LogLine[],
});

type Founding = Pick<
  Station,
  'name' | 'keeperId' | 'address' | 'latitude' | 'longitude' | 'phone' | 'photo' | 'certificates'
> &
  Partial<Station>;

export function foundStation(town: Town, founding: Founding) {
  const station: Station = {
    id: String(7006 + town.stations.length),
    staff: [],
    formerStaffIds: [],
    landline: '',
    hours: '',
    notice: '',
    delivery: '由 Tavimo 提供跑腿服务',
    pictures: { background: '', front: '', expressArea: '' },
    courierIds: [],
    smsBalance: 0,
    star: 10,
    fans: 0,
    collections: [],
    ...founding,
  };
  town.stations.push(station);
  return station;
}

export const findStation = (town: Town, id: string | number) =>
  town.stations.find((station) => station.id === String(id)) ?? refuse(400, '服务站不存在');

/** The keeper first. */
export const membersOf = ({ keeperId, staff }: Station) => [
  keeperId,
  ...staff.map(({ userId }) => userId),
];

/** Where this person is keeper or clerk. */
export const stationOf = (town: Town, userId: string) =>
  town.stations.find((station) => membersOf(station).includes(userId));

/** The station of whoever calls; everyone else is refused. */
export const callersStation = (town: Town, call: Call) =>
  stationOf(town, signedIn(call).userId) ?? refuse(400, '您还不是服务站成员');

/** The nearest first. */
export const stationsNear = (town: Town, position: Position, withinKm = 20) =>
  town.stations
    .map((station) => ({ station, km: distance(station, position) }))
    .filter(({ km }) => km <= withinKm)
    .sort((a, b) => a.km - b.km);

export const couriersOf = ({ courierIds }: Station) =>
  couriers.filter(({ id }) => courierIds.includes(id));

const minutesOf = (time: string) => {
  const [hour, minute] = time.split(':');
  return Number(hour) * 60 + Number(minute);
};

/** A station without hours never closes. */
export function isOpen(town: Town, { hours }: Station) {
  if (!hours) return true;
  const [opens = 0, closes = 0] = hours.split('-').map(minutesOf);
  const now = (Math.floor(town.now() / 60_000) + 8 * 60) % (24 * 60);
  return opens < closes ? opens <= now && now < closes : opens <= now || now < closes;
}

export function addLogLine(town: Town, line: Omit<LogLine, 'id'>) {
  const date = dayOf(line.at).replaceAll('-', '').slice(2);
  town.stationLog.push({ id: `${date}${nextNumber(town, `log ${date}`, 1001)}`, ...line });
}

export const ipOf = ({ headers }: Call) => headers['x-forwarded-for'] ?? '127.0.0.1';

/** Notes in the station's log what the calling member has just changed. Never name a password. */
export function logChange(town: Town, call: Call, text: string) {
  addLogLine(town, {
    stationId: callersStation(town, call).id,
    userId: signedIn(call).userId,
    ip: ipOf(call),
    at: town.now(),
    text,
  });
}

/** How long a delivery takes and how far it goes, as a station's card says it. */
export const wayTexts = (km: number) => ({
  timeConsuming: `${Math.round(20 + km * 4)}分钟`,
  distance: `${km.toFixed(1)}km`,
});
