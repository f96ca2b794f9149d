/*
 * Answers the calls for one-to-one chats and offers two acts that play the other side of a chat. A
 * handler for a single talk first settles which party the caller is and which talk is meant, then
 * hands both to the functions of the chat book, which work on the talk itself. Talks named by both
 * parties must already exist, while a talk with a cloud store is opened on first use. Outgoing
 * content is checked and shaped before it is sent. The acts reach the same talks from an account
 * and flip the same blocking flag as the handlers, only on the opposite side.
 */
import { roles, type Role } from '@/api/common/roles';
import type { chat, ChatAddress } from '@/api/personal/chat';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { findProduct, findSupply, type Product } from '@/sandbox/books/goods/goods';
import { personOf, personOfAccount } from '@/sandbox/books/people';
import { keepPicture } from '@/sandbox/books/pictures';
import { asUser, sameSubject } from '@/sandbox/books/roles';
import {
  chatRecord,
  chatsOf,
  contact,
  conversation,
  endChat,
  findChat,
  openChat,
  otherSide,
  ownSide,
  readChat,
  sellerParty,
  sendMessage,
  userParty,
  type Party,
  type Said,
} from '@/sandbox/books/social/chats';
import { isFollowing } from '@/sandbox/books/social/posts';
import { day, dayOf, timeText } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { readerOf, subjectsOf } from '../messages/unread';

/** The caller in the role that the call names; nobody chats as someone else. */
function ownParty(town: Town, call: Call, role: number | string, subjectId: string): Party {
  // Only the one role named by the call is looked up, and its subject id must equal the given one.
  // A caller without that role gets the same refusal as one who names a different subject.
  const [me] = readerOf(town, call, [role]);
  if (!me || me.subjectId !== String(subjectId)) refuse(400, '无权使用该身份');
  return me.role === roles.station
    ? sellerParty(town, me.subjectId)
    : userParty(me.subjectId, me.role);
}

/**
 * Resolves a call that names both sides. The ids may arrive as strings or numbers, so they are
 * turned into one form before the lookup. It opens nothing: a pair without a talk is refused, so
 * the handlers using it can rely on a talk being there.
 */
function addressed(town: Town, call: Call<Record<keyof ChatAddress, string | number>>) {
  const { userRole, userSubjectId, otherPartyUserRole, otherPartySubjectId } = call.params;
  const me = ownParty(town, call, userRole, String(userSubjectId));
  const other = {
    role: Number(otherPartyUserRole) as Role,
    subjectId: String(otherPartySubjectId),
  };
  return { me, talk: findChat(town, me, other) ?? refuse(400, '会话不存在') };
}

/** Who wrote first is the other's customer, and stays it when the other opens the talk. */
function cloudTalk(town: Town, call: Call<{ cloudStoreId: string }>) {
  const { userId } = signedIn(call);
  const { userId: otherId } = personOf(town, String(call.params.cloudStoreId));
  const host = userParty(userId, roles.cloudStore);
  // The talk in which the caller is the cloud store is looked for first. If the other person has
  // already written to the caller's store, that talk is continued; opening one straight away would
  // put the caller on the customer's side of a second talk. The returned party tells the handlers
  // which side is the caller's.
  const begun = findChat(town, host, asUser(otherId));
  if (begun) return { me: host, talk: begun };
  const me = userParty(userId);
  return { me, talk: openChat(town, me, userParty(otherId, roles.cloudStore)) };
}

const summaryOf = ({ title, pictures }: Product) => ({
  productTitle: title,
  productPictureUrl: pictures[0] ?? '',
});

/**
 * The message content is the product id, which is also what a client sends for a card; title and
 * picture are taken from the product, not from the client.
 */
export const cardOf = (product: Product): Said => ({
  messageType: 3,
  messageContent: product.id,
  ...summaryOf(product),
});

export const pictureMessage = (resourceUrl: string): Said => ({
  messageType: 1,
  messageContent: '',
  resourceUrl,
});

/**
 * The meaning of the content depends on the type: something for keepPicture to store for 1, a
 * product id for 3, plain text for 0. Only plain text gets the blank check and the check for
 * sensitive words, so the two other types must return before them.
 */
function saidBy(town: Town, messageType: number, content: string) {
  if (messageType === 1) return pictureMessage(keepPicture(town, content));
  if (messageType === 3) return cardOf(findProduct(town, content));
  if (messageType !== 0) refuse(400, '消息类型不正确');
  if (!content.trim()) refuse(400, '消息内容不能为空');
  refuseSensitive(content);
  return content;
}

/**
 * Shortens a time for the chat list. If the full text has the shape 2031-05-06 14:30:00, a message
 * from today shows 14:30, one from yesterday shows the word for yesterday, and an older one shows
 * 05-06. Calendar days are compared, so a message from 23:59 counts as yesterday one minute later.
 */
function listTime(town: Town, at: number) {
  if (dayOf(at) === dayOf(town.now())) return timeText(at).slice(11, 16);
  return dayOf(at) === dayOf(town.now() - day) ? '昨天' : dayOf(at).slice(5);
}

export const chatHandlers: Handlers<typeof chat> = {
  'chatMessage/contactProductSeller'(town, call) {
    const { productId, cloudStoreId, userRole, userSubjectId } = call.params;
    const me = ownParty(town, call, userRole, userSubjectId);
    // A station asks about supplies, anybody else about products on sale. The cloud store id
    // counts only for the latter: if it is filled in, the talk is with that store instead of the
    // product's own seller. A station's talk goes to the supply's seller whatever id was sent.
    const buysSupplies = me.role === roles.station;
    const product = (buysSupplies ? findSupply : findProduct)(town, productId);
    const seller = sellerParty(town, (!buysSupplies && cloudStoreId) || product.sellerId);
    return { ...contact(town, me, seller), productSimpleDto: summaryOf(product) };
  },

  'chatMessage/contactCloudStoreInit'(town, call) {
    const { me, talk } = cloudTalk(town, call);
    return {
      ...chatRecord(town, talk, me),
      shieldCloudStore: ownSide(talk, me).blocksOther,
      focusCloudStore: isFollowing(town, me.userId, otherSide(talk, me).userId),
    };
  },

  'chatMessage/userConversation'(town, call) {
    const { me, talk } = addressed(town, call);
    const { conversationSearchType, latestMessageId, pageSize } = call.params;
    // Search type 1 reads from the given message id; other values read from 0.
    const fromId = conversationSearchType === '1' ? Number(latestMessageId) : 0;
    // The page is cut from the end of the entries. With 25 entries and a page size of 20, the last
    // 20 are returned, the total is 25 and there is a next page. Loading a page also marks the
    // talk as read for the caller.
    const entries = conversation(talk, me, fromId);
    readChat(talk, me);
    return {
      userConversationDetailDtoList: entries.slice(-Number(pageSize)),
      total: entries.length,
      hasNextPage: entries.length > Number(pageSize),
    };
  },

  'chatMessage/sendChatMessage'(town, call) {
    const { me, talk } = addressed(town, call);
    // The content is settled before anything is sent, so a refused message leaves the talk as it
    // was. Absent content becomes an empty text.
    const said = saidBy(town, call.params.messageType, String(call.params.messageContent ?? ''));
    return { messageId: sendMessage(town, talk, me, said) };
  },

  'chatMessage/readChatMessage'(town, call) {
    const { me, talk } = addressed(town, call);
    readChat(talk, me);
    return {};
  },

  'chatMessage/endChat'(town, call) {
    const { me, talk } = addressed(town, call);
    endChat(talk, me);
    return {};
  },

  'chatMessage/userChatList'(town, call) {
    const reader = readerOf(town, call, call.params.chatRoleList.split(','));
    const { entries, ...counts } = readPage(chatsOf(town, reader), call.params);
    const userChatDtoList = entries.map(({ chat: talk, me }) => {
      const record = chatRecord(town, talk, me);
      // Replaces the time in the record with the short form for the list. The assertions here rely
      // on chatsOf giving only talks that have at least one message.
      const createTime = listTime(town, talk.messages.at(-1)!.at);
      return {
        ...record,
        latestUserChatDetailDto: { ...record.latestUserChatDetailDto!, createTime },
      };
    });
    return { userChatDtoList, ...counts };
  },

  'cloudStore/shieldCloudStore'(town, call) {
    const { me, talk } = cloudTalk(town, call);
    // This is the side stored in the talk, not a copy, since flipping its flag is the whole effect
    // of the call. The reply is chosen after the flip and so describes the new state.
    const side = ownSide(talk, me);
    side.blocksOther = !side.blocksOther;
    call.say(side.blocksOther ? '屏蔽成功' : '已取消屏蔽');
    return {};
  },
};

/** The account's talk with the party of that name, else its latest. */
function talkOf(town: Town, account: unknown, name: unknown) {
  // Pairs each subject of the account with the talks in which its own side is that subject, then
  // sorts by the latest message, newest first. Talks without messages count as time 0 and come
  // last. With no name the first pair wins; with a name, the newest talk whose other party has
  // that nickname.
  const found = subjectsOf(town, personOfAccount(town, account).userId)
    .flatMap((me) =>
      town.chats
        .filter((talk) => sameSubject(ownSide(talk, me), me))
        .map((talk) => ({ talk, me, at: talk.messages.at(-1)?.at ?? 0 })),
    )
    .sort((a, b) => b.at - a.at)
    .find(
      ({ talk, me }) =>
        !name || chatRecord(town, talk, me).otherPartyUserInfoDto.userNickName === name,
    );
  if (!found) throw new Error('from: the name of someone whom this account has a chat with');
  return { talk: found.talk, other: otherSide(found.talk, found.me) };
}

export const chatActs: Acts = {
  /** {"do": "write", "account", "text", "from"?}: the other side of a chat writes. */
  write(town, { account, from, text = '在吗？' }) {
    const { talk, other } = talkOf(town, account, from);
    return { messageId: sendMessage(town, talk, other, String(text)) };
  },

  /** {"do": "block", "account", "from"?}: the other side blocks the account, or unblocks it. */
  block(town, { account, from }) {
    // The flag sits on the other party's side, so this blocks in the opposite direction to the
    // handler that shields a cloud store.
    const { other } = talkOf(town, account, from);
    other.blocksOther = !other.blocksOther;
    return { blocked: other.blocksOther };
  },
};
