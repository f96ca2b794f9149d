/*
 * Works out for whom messages are read and how many of them are unread. A caller or user id is
 * first turned into a list of subjects, one for each role or station, and the counting functions
 * take that list as `reader`. Chats are counted from their own book, the other message types by
 * way of the notices of the matching kind.
 */
import { roles } from '@/api/common/roles';
import { messageTypes } from '@/api/personal/messages';
import { sumOf } from '@/sandbox/books/money';
import { callersStation, stationOf } from '@/sandbox/books/places/stations';
import { asStation, asUser, type Subject } from '@/sandbox/books/roles';
import { chatsOf, unreadIn } from '@/sandbox/books/social/chats';
import { isUnread, noticesFor, type News } from '@/sandbox/books/social/notices';
import { refuse, signedIn, type Call } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

/**
 * The station role is left out because a station is a subject of its own, made with `asStation`
 * from the station's id and not from a person's.
 */
const personalRoles = [roles.customer, roles.cloudStore, roles.driver, roles.rider, roles.landlord];

/** A person in all the roles that are their own. */
export const asPerson = (userId: string) => personalRoles.map((role) => asUser(userId, role));

/** Also the station, for one of its members. */
export function subjectsOf(town: Town, userId: string) {
  const station = stationOf(town, userId);
  return [...asPerson(userId), ...(station ? [asStation(station.id)] : [])];
}

/** The caller in the roles that a call lists. */
export const readerOf = (town: Town, call: Call, asked: readonly (string | number)[]) =>
  asked.map(Number).map((role) => {
    // The station comes from the caller's membership, so the role number alone doesn't give access
    // to one. Any other role must be among the caller's personal ones, or the call is refused.
    if (role === roles.station) return asStation(callersStation(town, call).id);
    const own = asPerson(signedIn(call).userId).find((subject) => subject.role === role);
    return own ?? refuse(400, '角色不正确');
  });

/**
 * Chat has no entry because `unreadCount` handles it before looking here. A type without an entry
 * gives an empty list in `noticesOfType`, not an error.
 */
const kinds: Record<number, News['kind']> = {
  [messageTypes.order]: 'order',
  [messageTypes.inStation]: 'reply',
  [messageTypes.interaction]: 'interaction',
  [messageTypes.system]: 'system',
  [messageTypes.product]: 'goods',
};

export const noticesOfType = (town: Town, reader: Subject[], type: number) =>
  kinds[type] ? noticesFor(town, reader, kinds[type]) : [];

export function unreadCount(town: Town, reader: Subject[], type: number) {
  if (type === messageTypes.chat) {
    return sumOf(chatsOf(town, reader), ({ chat, me }) => unreadIn(chat, me));
  }
  // A notice counts only while it is unread for each subject in `reader`; being read for one of
  // them is enough to drop it.
  return noticesOfType(town, reader, type).filter((notice) =>
    reader.every(({ subjectId }) => isUnread(notice, subjectId)),
  ).length;
}

/** 0 while anything is unread, else 1: for `asPerson(userId)` or `[asStation(id)]`. */
export const unreadMark = (town: Town, reader: Subject[]) =>
  Object.values(messageTypes).some((type) => unreadCount(town, reader, type) > 0) ? 0 : 1;
