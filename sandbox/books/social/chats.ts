import type { Role } from '@/api/common/roles';
import type { ChatMessage, ChatParty, ConversationEntry, UserChatDto } from '@/api/personal/chat';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { asSeller, sellerOf } from '../goods/sellers';
import { nextNumber } from '../numbers';
import { personIfAny } from '../people';
import { asUser, sameSubject, type Subject } from '../roles';
import { minute, timeText } from '../time';
import { isReportedInChat } from './reports';

/** One side of a talk. A station or a supplier speaks under a `sign` of its own. */
export type Party = Subject & { userId: string; sign?: { name: string; picture: string } };

export const userParty = (userId: string, role?: Role): Party => ({
  ...asUser(userId, role),
  userId,
});

/** A station, a cloud store or a supplier. */
export function sellerParty(town: Town, sellerId: string): Party {
  const seller = sellerOf(town, sellerId);
  const sign = { name: seller.name, picture: seller.avatar };
  return {
    ...asSeller(seller),
    userId: seller.userId,
    ...(seller.kind !== 'cloudStore' && { sign }),
  };
}

type Side = Party & {
  /** The ids of the last message read, and of the last one when this side ended the chat. */
  readUpTo: number;
  endedAt: number;
  blocksOther: boolean;
};

export type Said = Omit<ChatMessage, 'id' | 'selfSend'>;

type Chat = {
  sides: [Side, Side];
  /** Oldest first; `by` is the sender's place in `sides`. */
  messages: (Said & { id: number; by: number; at: number })[];
};

export const emptyChats = () => ({ chats: [] as Chat[] });

const placeOf = ({ sides }: Chat, me: Subject) => (sameSubject(sides[0], me) ? 0 : 1);
export const ownSide = (chat: Chat, me: Subject) => chat.sides[placeOf(chat, me)];
export const otherSide = (chat: Chat, me: Subject) => chat.sides[placeOf(chat, me) ? 0 : 1];
const newestId = ({ messages }: Chat) => messages.at(-1)?.id ?? 0;

export const findChat = (town: Town, me: Subject, other: Subject) =>
  town.chats.find(
    (chat) => sameSubject(ownSide(chat, me), me) && sameSubject(otherSide(chat, me), other),
  );

/** The one talk of these two, begun if there was none. */
export function openChat(town: Town, me: Party, other: Party) {
  const found = findChat(town, me, other);
  if (found) return found;
  const fresh = { readUpTo: 0, endedAt: 0, blocksOther: false };
  const chat: Chat = {
    sides: [
      { ...me, ...fresh },
      { ...other, ...fresh },
    ],
    messages: [],
  };
  town.chats.push(chat);
  return chat;
}

/** Adds a text, a picture or a product card, and tells its id. */
export function sendMessage(town: Town, chat: Chat, from: Subject, said: string | Said) {
  if (otherSide(chat, from).blocksOther) refuse(400, '对方已屏蔽你');
  const id = nextNumber(town, 'chatMessage', 100_001);
  const content = typeof said === 'string' ? { messageType: 0, messageContent: said } : said;
  chat.messages.push({ ...content, id, by: placeOf(chat, from), at: town.now() });
  return String(id);
}

export const unreadIn = (chat: Chat, me: Subject) =>
  chat.messages.filter(({ id, by }) => by !== placeOf(chat, me) && id > ownSide(chat, me).readUpTo)
    .length;

export function readChat(chat: Chat, me: Subject) {
  ownSide(chat, me).readUpTo = newestId(chat);
}

/** Hides the talk from this side until a new message. */
export function endChat(chat: Chat, me: Subject) {
  readChat(chat, me);
  ownSide(chat, me).endedAt = newestId(chat);
}

/** The talks that someone in these roles sees, the latest first, each with the role held in it. */
export const chatsOf = (town: Town, reader: Subject[]) =>
  reader
    .flatMap((me) => town.chats.map((chat) => ({ chat, me })))
    .filter(({ chat, me }) => {
      const own = ownSide(chat, me);
      return sameSubject(own, me) && newestId(chat) > own.endedAt;
    })
    .sort((a, b) => b.chat.messages.at(-1)!.at - a.chat.messages.at(-1)!.at);

function partyRecord(town: Town, { userId, subjectId, role, sign }: Party): ChatParty {
  const person = personIfAny(town, userId);
  return {
    userId,
    subjectId,
    role,
    userNickName: sign?.name ?? person?.userNickName ?? '',
    userAvatarUrl: sign?.picture ?? person?.userAvatarUrl ?? '',
  };
}

export function chatRecord(town: Town, chat: Chat, me: Subject): UserChatDto {
  const other = otherSide(chat, me);
  const last = chat.messages.at(-1);
  return {
    currentUserInfoDto: partyRecord(town, ownSide(chat, me)),
    otherPartyUserInfoDto: partyRecord(town, other),
    latestUserChatDetailDto: last && {
      id: String(last.id),
      messageType: last.messageType,
      messageContent: last.messageContent,
      createTime: timeText(last.at),
    },
    latestChatMessageId: last && String(last.id),
    notReadMessageNum: unreadIn(chat, me),
    reported: isReportedInChat(town, other.userId) ? 0 : 1,
  };
}

/** What a contact call answers. */
export const contact = (town: Town, me: Party, other: Party) =>
  chatRecord(town, openChat(town, me, other), me);

/**
 * The entries, oldest first, with a separator after five quiet minutes. With `fromId` they begin
 * with that message itself; "001" lies before all.
 */
export const conversation = (chat: Chat, me: Subject, fromId = 0) =>
  chat.messages.flatMap(({ id, by, at, ...said }, index): ConversationEntry[] => {
    if (id < fromId) return [];
    const selfSend = by === placeOf(chat, me) ? 1 : 0;
    const message = {
      conversationDetailType: 1,
      userChatDetailDto: { ...said, id: String(id), selfSend },
    };
    const quiet = at - (chat.messages[index - 1]?.at ?? -Infinity);
    if (id === fromId || quiet < 5 * minute) return [message];
    const conversationTime = timeText(at).slice(5, 16);
    return [{ conversationDetailType: 0, id: `time-${id}`, conversationTime }, message];
  });
