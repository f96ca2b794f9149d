/*
 * Turns a house's numeric status into the words and tags that each side reads. The number is used
 * as an index into the word lists, so their order must follow the values of `houseStatus`.
 */
import { houseStatus, type ListedHouse } from '@/api/renting/houses';
import { clip } from '@/core/format/clip';
import type { HouseTag } from './houseFacts';

// Each side has words of its own, by `houseStatus`.
const landlordWords = ['认证中', '认证失败', '代租中', '已缴订金', '入住中', '空闲'];
const eventWords = ['申请代租', '取消代租', '确认代租', '缴纳定金', '入住中', '空闲'];
const stationWords = ['待确认', '已完成', '看房中', '已缴订金', '已完成'];

/**
 * A status past the end of a list reads as deleted; red depends on the status itself, not on that
 * fallback.
 */
const ownTag = (words: string[], status: number): HouseTag => ({
  text: words[status] ?? '删除房源',
  tone: status === houseStatus.deleted ? 'red' : 'green',
});

export const landlordTag = (status: number) => ownTag(landlordWords, status);

export const stationWord = (status: number) => stationWords[status] ?? '';

/** Who made a move of the history, and which. */
export function eventTags({ houseStatus: status, serviceStationName }: ListedHouse): HouseTag[] {
  const station = clip(serviceStationName, 4);
  // Runs parallel to `eventWords`: status 3 pairs "用户" with "缴纳定金". A status beyond it has no
  // actor, and the event stands alone.
  const actor = ['我', station, station, '用户', '用户', '我', '我'][status];
  const event = ownTag(eventWords, status);
  return actor === undefined ? [event] : [{ text: actor, tone: 'grey' }, event];
}
