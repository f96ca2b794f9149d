import type { HousePaging, ListedHouse, Millis } from '@/api/renting/houses';
import { now } from '@/core/clock';
import { format } from '@/core/format/dates';

export const bar = '\u00a0|\u00a0';

const minute = 60_000;
const day = 24 * 60 * minute;

/** The last photo that is marked as the main one, else the first. */
export function coverOf({ housePictureVoList: photos }: Pick<ListedHouse, 'housePictureVoList'>) {
  const main = photos?.findLast(({ isMain }) => isMain === 1);
  return main?.resourcesUrl ?? photos?.[0]?.mainPicture ?? photos?.[0]?.resourcesUrl;
}

export const titleOf = (house: ListedHouse) =>
  `${house.housePosition ?? ''}${house.houseAddress ?? ''}`;

type Layout = Pick<ListedHouse, 'roomNum' | 'parlaurNum' | 'bathroomNum'>;

export const layoutOf = ({ roomNum, parlaurNum, bathroomNum }: Layout) =>
  `${roomNum}室${parlaurNum}厅${bathroomNum}卫`;

export const factsOf = (house: ListedHouse) =>
  [layoutOf(house), `${house.houseFloor}楼`, `${house.houseArea}㎡`].join(bar);

/** For how many days the houses of a reply count as new. */
export const recentDaysOf = ({ saveOrUpdateDay }: HousePaging) => saveOrUpdateDay || 7;

const isRecent = (time: Millis | undefined, days: number | undefined) =>
  !!time && !!days && Number(time) + days * day > now();

export type TagTone = 'blue' | 'red' | 'green' | 'grey' | 'station';
export type HouseTag = { text: string; tone: TagTone };

/** What a leaser is told; without `days` no house is new. */
export function leaserTags(house: ListedHouse, days?: number): HouseTag[] {
  const near = ['地铁', '学校'].filter((word) =>
    house.houseDeviceInfoDtos?.some(({ deviceName }) => deviceName.includes(word)),
  );
  return [
    ...(isRecent(house.shelfTime, days) ? [{ text: '最新', tone: 'blue' } as const] : []),
    ...near.map((text) => ({ text, tone: 'red' }) as const),
    ...(house.decoTypeName ? [{ text: house.decoTypeName, tone: 'green' } as const] : []),
  ];
}

/** What its landlord and its station are told of a house that was listed lately. */
export function changeTags({ createTime, updateTime }: ListedHouse, days: number): HouseTag[] {
  if (!isRecent(createTime, days)) return [];
  return [{ text: Number(updateTime) === Number(createTime) ? '新增' : '更新', tone: 'grey' }];
}

/** The whole minutes until a viewing that is less than an hour ahead. */
export function minutesLeft(time: number | undefined) {
  const left = Number(time) - now();
  return left > 0 && left < 60 * minute ? Math.floor(left / minute) : undefined;
}

export const timeText = (time: Millis | undefined, pattern = 'yyyy-MM-dd hh:mm:ss') =>
  time ? format(Number(time), pattern) : '';

/** What an empty list of a landlord's or a station's houses shows. */
export const noHouses = { img: 'img_no_attention', content: '暂无房源...' } as const;
