import { reserveStatus } from '@/api/renting/houses';
import { nextNumber } from '@/sandbox/books/numbers';
import { onClock } from '@/sandbox/books/time';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { dealOf, obstacleTo } from './bookings';
import { checkOffered, findHouse, type House } from './houses';

type Verdict = { intentionType: number; checkComment: string };

export type Viewing = {
  id: string;
  houseId: string;
  userId: string;
  at: number;
  status: number;
  comment: string;
  refuseReason?: string;
  verdict?: Verdict;
  /** From the leaser's list; the station keeps it. */
  deleted?: boolean;
};

const { waiting, accepted, viewed, cancelled, refused } = reserveStatus;

const isOpen = ({ status }: Viewing) => status === waiting || status === accepted;

onClock((town) => {
  for (const viewing of town.houseViewings.filter(isOpen)) {
    const house = findHouse(town, viewing.houseId);
    const refuseReason = obstacleTo(town, house);
    if (refuseReason && dealOf(town, house)?.userId !== viewing.userId) {
      Object.assign(viewing, { status: refused, refuseReason });
    } else if (viewing.at <= town.now()) {
      viewing.status = viewing.status === accepted ? viewed : cancelled;
    }
  }
});

/** A leaser's, the latest booked first. */
export const viewingsBy = (town: Town, userId: string) =>
  town.houseViewings.filter((each) => each.userId === userId && !each.deleted).reverse();

/** A house's, the latest booked first. */
export const viewingsOf = (town: Town, { houseId }: House) =>
  town.houseViewings.filter((each) => each.houseId === houseId).reverse();

export const judgedViewingsOf = (town: Town, house: House) =>
  viewingsOf(town, house).filter(({ verdict }) => verdict);

const unknown = () => refuse(400, '预约不存在');

export const findViewing = (town: Town, id: unknown) =>
  town.houseViewings.find((each) => each.id === String(id)) ?? unknown();

export const ownViewing = (town: Town, userId: string, id: unknown) =>
  viewingsBy(town, userId).find((each) => each.id === String(id)) ?? unknown();

export const openViewingOf = (town: Town, userId: string, house: House) =>
  viewingsOf(town, house).find((each) => each.userId === userId && isOpen(each));

const stillOpen = (town: Town, userId: string, house: House) =>
  openViewingOf(town, userId, house) ?? refuse(400, obstacleTo(town, house) ?? '该预约已结束');

function checkAhead(town: Town, at: number) {
  if (!(at > town.now())) refuse(400, '预约时间已过，请重新选择');
}

export function bookViewing(town: Town, userId: string, house: House, at: number, comment = '') {
  checkOffered(house, userId);
  if (openViewingOf(town, userId, house)) refuse(400, '您已预约过该房源');
  checkAhead(town, at);
  const id = String(nextNumber(town, 'viewing', 600_001));
  const viewing: Viewing = { id, houseId: house.houseId, userId, at, status: waiting, comment };
  town.houseViewings.push(viewing);
  return viewing;
}

export function moveViewing(town: Town, userId: string, house: House, at: number) {
  const viewing = stillOpen(town, userId, house);
  checkAhead(town, at);
  viewing.at = at;
}

export function cancelViewing(town: Town, userId: string, house: House) {
  stillOpen(town, userId, house).status = cancelled;
}

/** All that this person has ahead. */
export function cancelViewings(town: Town, userId: string) {
  for (const viewing of viewingsBy(town, userId).filter(isOpen)) viewing.status = cancelled;
}

/** The station accepts; with a reason it refuses. */
export function answerViewing(viewing: Viewing, refuseReason?: string) {
  if (viewing.status !== waiting) refuse(400, viewing.refuseReason ?? '该预约已处理或已取消');
  viewing.status = refuseReason === undefined ? accepted : refused;
  viewing.refuseReason = refuseReason;
}

export function judgeViewing(viewing: Viewing, verdict: Verdict) {
  if (viewing.status !== viewed) refuse(400, '看房后才能评价');
  if (viewing.verdict) refuse(400, '您已评价过该房源');
  viewing.verdict = verdict;
}

export function deleteViewing(viewing: Viewing) {
  if (isOpen(viewing)) refuse(400, '请先取消预约');
  viewing.deleted = true;
}
