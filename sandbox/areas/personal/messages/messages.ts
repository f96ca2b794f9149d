/*
 * Serves the message centre: unread counts, marking as read, and one paged search per kind of
 * notice. Each search settles for whom notices are read, takes them from the book of notices, cuts
 * a page and reshapes its entries. That audience differs: chosen roles for orders, the person
 * alone for replies and interactions, all subjects of the account for system notices, and the
 * station for goods. Read state is kept per subject, so marking has to name the same subject that
 * is later asked about. Announcements are sent to everyone through the same book.
 */
import { roles } from '@/api/common/roles';
import { messageTypes, type messages } from '@/api/personal/messages';
import { allGoods } from '@/sandbox/books/goods/goods';
import { personIfAny } from '@/sandbox/books/people';
import { callersStation } from '@/sandbox/books/places/stations';
import { asStation } from '@/sandbox/books/roles';
import { chatsOf, readChat } from '@/sandbox/books/social/chats';
import {
  isUnread,
  markRead,
  noticesFor,
  notify,
  replyTypes,
  type Notice,
} from '@/sandbox/books/social/notices';
import { asOf, day, minuteText } from '@/sandbox/books/time';
import { page, picture } from '@/sandbox/server/addresses';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { announcements } from './announcements';
import { asPerson, noticesOfType, readerOf, subjectsOf, unreadCount } from './unread';

const stamp = ({ id, at }: Notice) => ({ id, createTimeStr: minuteText(at) });

/**
 * An order notice is headed by what changed, though it has a title too. Kinds without a title, and
 * no notice at all, give an empty text.
 */
function titleOf(notice: Notice | undefined) {
  if (notice?.kind === 'order') return notice.change;
  return notice && 'title' in notice ? notice.title : '';
}

/**
 * If the person cannot be found, both fields are undefined and the notice is still listed.
 */
function launcher(town: Town, userId: string | undefined) {
  const person = personIfAny(town, userId);
  return { launchUserAvatar: person?.userAvatarUrl, launchUserNickName: person?.userNickName };
}

export const messageHandlers: Handlers<typeof messages> = {
  'commonMessage/userUnreadMessageDetail'(town, call) {
    const reader = readerOf(town, call, call.params.chatRoleList.split(','));
    const types = call.params.messageTypeSet.split(',').map(Number);
    // The results follow the order of the requested types, one each. The first notice of a type is
    // taken as its latest, so this relies on noticesOfType putting the newest first.
    return {
      unreadMessageDetailDtoList: types.map((type) => ({
        unreadNum: unreadCount(town, reader, type),
        latestMessageTitle: titleOf(noticesOfType(town, reader, type)[0]),
      })),
    };
  },

  'commonMessage/readMessage'(town, call) {
    const reader = readerOf(town, call, call.params.chatRoleList);
    for (const type of call.params.messageTypeSet) {
      // Notices are fetched and marked for one subject at a time, because each subject has its own
      // read state. Passing the whole reader would mark one role's notices under another role's
      // id.
      for (const me of reader) markRead(noticesOfType(town, [me], type), me.subjectId);
      // Chats have their own read state, kept in the talk, so the chat type needs this extra step
      // for the whole reader.
      if (type !== messageTypes.chat) continue;
      for (const { chat, me } of chatsOf(town, reader)) readChat(chat, me);
    }
    return {};
  },

  'orderMessage/orderMessageSearch'(town, call) {
    const reader = readerOf(town, call, call.params.audienceRoleSet.split(','));
    const { entries, ...counts } = readPage(noticesFor(town, reader, 'order'), call.params);
    // The order type is the first two characters of the order number. A notice to everyone has no
    // role of its own and is reported under the customer role. The flags for deleted and call are
    // sent as 0 or 1, also when they are missing.
    const orderMessageDtoList = entries.map((notice) => ({
      ...stamp(notice),
      changeDescription: notice.change,
      messageCover: notice.cover,
      messageTitle: notice.title,
      expressNumber: notice.expressNumber,
      serviceNumber: notice.serviceNumber,
      orderNum: notice.orderNum,
      orderType: notice.orderNum.slice(0, 2),
      audienceRole: notice.to === 'everyone' ? roles.customer : notice.to.role,
      userDelete: Number(!!notice.deleted),
      orderStatus: notice.orderStatus,
      isCall: Number(!!notice.isCall),
    }));
    return { orderMessageDtoList, ...counts };
  },

  'stationMessage/stationMessageSearch'(town, call) {
    // Only notices to the person count here, not those to other roles of the account.
    const notices = noticesFor(town, asPerson(signedIn(call).userId), 'reply');
    const { entries, ...counts } = readPage(notices, call.params);
    const stationMessageDtoList = entries.map((notice) => {
      // The same two texts go to different fields depending on the reply type. For a deleted post
      // the text is a common detail, otherwise the content of a reply. What was answered is sent
      // as a comment for a reply to a review, and as the user's own content in the other cases,
      // including a review reply with nothing answered.
      const { replyType, text, answered } = notice;
      return {
        ...stamp(notice),
        ...launcher(town, notice.fromUserId),
        replyType,
        cloudStoreNewsSimpleDto: notice.post,
        ...(replyType === replyTypes.postDeleted ? { commonDetail: text } : { replyContent: text }),
        ...(replyType === replyTypes.reviewReply && answered
          ? { orderProductCommentBriefDto: { commentDetail: answered } }
          : { myContent: answered }),
      };
    });
    return { stationMessageDtoList, ...counts };
  },

  'interactionMessage/interactionMessageSearch'(town, call) {
    const notices = noticesFor(town, asPerson(signedIn(call).userId), 'interaction');
    const { entries, ...counts } = readPage(notices, call.params);
    const interactionMessageDtoList = entries.map((notice) => ({
      ...stamp(notice),
      ...launcher(town, notice.fromUserId),
      interactionType: notice.interactionType,
      cloudStoreNewsSimpleDto: notice.post,
      orderProductCommentBriefDto: notice.comment,
    }));
    return { interactionMessageDtoList, ...counts };
  },

  'systemMessage/systemMessageSearch'(town, call) {
    // Covers every subject of the account, so a notice sent to one of its roles also appears here.
    const notices = noticesFor(town, subjectsOf(town, signedIn(call).userId), 'system');
    const { entries, ...counts } = readPage(notices, call.params);
    const systemMessageDtoList = entries.map((notice) => ({
      ...stamp(notice),
      messageCover: notice.cover,
      messageTitle: notice.title,
      messageOutline: notice.outline,
      messageDetail: notice.detail,
    }));
    return { systemMessageDtoList, ...counts };
  },

  'productMessage/productMessageSearch'(town, call) {
    const { id } = callersStation(town, call);
    const { entries, ...counts } = readPage(
      noticesFor(town, [asStation(id)], 'goods'),
      call.params,
    );
    const productMessageDtoList = entries.map((notice) => {
      // The product may be gone by now. The record state is then 1 while the shelf state stays 1
      // as well, because only a product that exists and is off the shelf gives 0. Picture and
      // title come from the notice and so remain available.
      const product = allGoods(town).find((each) => each.id === notice.productId);
      return {
        ...stamp(notice),
        productId: notice.productId,
        productPictureUrl: notice.cover,
        productTitle: notice.title,
        earlyWarningType: notice.warning,
        recordState: product ? 0 : 1,
        shelfState: product?.onShelf === false ? 0 : 1,
        readMessage: isUnread(notice, id) ? 0 : 1,
      };
    });
    return { productMessageDtoList, ...counts };
  },

  'productMessage/readProductMessage'(town, call) {
    const { id } = callersStation(town, call);
    // Searches only among the notices of the caller's station, so the id of another station's
    // notice is refused as not found.
    const notice = noticesFor(town, [asStation(id)], 'goods').find(
      (each) => each.id === String(call.params.id),
    );
    // The refusal throws while the list is being built, before markRead is entered.
    markRead([notice ?? refuse(400, '消息不存在')], id);
    return {};
  },
};

function announce(town: Town, { name, title, outline, photo }: (typeof announcements)[number]) {
  const [cover, detail] = [picture(photo), page(name)];
  notify(town, 'everyone', { kind: 'system', title, outline, cover, detail });
}

/** The last announcement is left for the act. */
export function seedAnnouncements(town: Town) {
  const published = announcements.slice(0, -1);
  for (const [index, each] of published.entries()) {
    // Spaces the announcements 3.3 days apart, the oldest first. With four of them, the first is
    // 13.2 days old and the last 3.3.
    asOf(town, town.now() - (published.length - index) * 3.3 * day, () => announce(town, each));
  }
}

/**
 * Running the act again calls notify with the same last entry once more; nothing here moves on to
 * another one.
 */
export const messageActs: Acts = {
  /** {"do": "announce"}: the platform tells everybody. */
  announce: (town) => announce(town, announcements.at(-1)!),
};
