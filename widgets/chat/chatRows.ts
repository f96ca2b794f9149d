import type { ChatAddress, ChatMessage, ConversationEntry, UserChatDto } from '@/api/personal/chat';

export const messageKinds = { text: 0, picture: 1, product: 3 } as const;

/** A separator's id can be a message's, so a key names the kind too. */
export type ChatRow = { key: string } & (
  { kind: 'message'; message: ChatMessage } | { kind: 'line'; text: string } | { kind: 'prompt' }
);

export type Parties = Pick<UserChatDto, 'currentUserInfoDto' | 'otherPartyUserInfoDto'>;

export const addressOf = ({
  currentUserInfoDto: me,
  otherPartyUserInfoDto: other,
}: Parties): ChatAddress => ({
  otherPartySubjectId: other.subjectId,
  otherPartyUserId: other.userId,
  otherPartyUserRole: other.role,
  userRole: me.role,
  userSubjectId: me.subjectId,
});

export const rowsOf = (entries: readonly ConversationEntry[]) =>
  entries.map(
    ({ conversationDetailType, userChatDetailDto: message, id, conversationTime }): ChatRow =>
      Number(conversationDetailType) === 1 && message
        ? { kind: 'message', key: `message ${message.id}`, message }
        : { kind: 'line', key: `time ${id}`, text: conversationTime ?? '' },
  );

/**
 * What is held and what has arrived, both oldest first: each row once, in the server's order,
 * whichever reply comes first. A row that is held stays the same record, so it isn't drawn again.
 */
export function mergeRows(held: readonly ChatRow[], arrived: readonly ChatRow[]) {
  const places = new Map(held.map(({ key }, place) => [key, place]));
  const merged: ChatRow[] = [];
  let fresh: ChatRow[] = [];
  let taken = 0;
  for (const row of new Map(arrived.map((each) => [each.key, each])).values()) {
    const place = places.get(row.key);
    if (place === undefined) fresh.push(row);
    else if (place >= taken) {
      merged.push(...held.slice(taken, place), ...fresh, ...held.slice(place, place + 1));
      [taken, fresh] = [place + 1, []];
    }
  }
  merged.push(...held.slice(taken), ...fresh);
  return merged.length === held.length ? held : merged;
}

export function newestMessageId(rows: readonly ChatRow[]) {
  const newest = rows.findLast((row) => row.kind === 'message');
  return newest && String(newest.message.id);
}

const historyNote: ChatRow = { kind: 'line', key: 'note', text: '目前暂只支持最多看500条哦～' };

export const withHistoryNote = (rows: readonly ChatRow[]) =>
  rows[0] === historyNote ? rows : [historyNote, ...rows];

/** Whether a message begins a run of one sender's, at whose top the avatar stands. */
export const beginsRun = ({ selfSend }: ChatMessage, above: ChatRow | undefined) =>
  above?.kind !== 'message' || (above.message.selfSend === 1) !== (selfSend === 1);

const link = /((?:https?:\/\/|www\.)[\w\-.~:/?#@!$&*+,;=%]*[\w/=#-])/i;

/** A text cut at its links: they stand at the odd places. */
export const splitAtLinks = (text: string) => text.split(link);
