import { change, type None, notLoaded, read } from '../operation';
import type { Paged, Paging } from '../paging';

export type ChatParty = {
  userId: string;
  /** A station's or a supplier's id in those roles, else the user's own. */
  subjectId: string;
  /** One of `roles`. */
  role: number;
  userNickName: string;
  userAvatarUrl: string;
};

/** A talk as one side sees it: what every contact call answers, and `ChatPage`'s `item`. */
export type UserChatDto = {
  currentUserInfoDto: ChatParty;
  otherPartyUserInfoDto: ChatParty;
  latestUserChatDetailDto?: {
    id: string;
    messageType: number;
    messageContent: string;
    createTime: string;
  };
  latestChatMessageId?: string;
  notReadMessageNum: number;
  /** 0 once the other side has been reported. */
  reported: number;
  /** The product that the chat was opened from. */
  productSimpleDto?: { productTitle: string; productPictureUrl: string };
};

export type ChatMessage = {
  id: string;
  /** 0 text, 1 picture, 3 product card, whose content is the product's id. */
  messageType: number;
  messageContent: string;
  selfSend: number;
  resourceUrl?: string;
  productTitle?: string;
  productPictureUrl?: string;
};

/** Type 1 is a message, any other a time separator. */
export type ConversationEntry = {
  conversationDetailType: number | string;
  userChatDetailDto?: ChatMessage;
  id?: string;
  conversationTime?: string;
};

/** Names a talk in every call about it. */
export type ChatAddress = {
  otherPartySubjectId: string;
  otherPartyUserId: string;
  otherPartyUserRole: number;
  userRole: number;
  userSubjectId: string;
};

export const chat = {
  /** A product's seller; in the station's role, its supplier. */
  'chatMessage/contactProductSeller': read.post<
    { productId: string; cloudStoreId?: string; userRole: number; userSubjectId: string },
    UserChatDto
  >({ absent: notLoaded }),
  'chatMessage/contactCloudStoreInit': read.get<
    { cloudStoreId: string },
    UserChatDto & { shieldCloudStore?: boolean; focusCloudStore?: boolean }
  >({ absent: notLoaded }),
  /** Type 0 gives the newest entries, type 1 those from `latestMessageId` on ("001": all). */
  'chatMessage/userConversation': read.get<
    { conversationSearchType: 0 | 1; latestMessageId: string } & ChatAddress & Paging,
    Paged<'userConversationDetailDtoList', ConversationEntry>
  >(),
  /** A picture travels as a data URI, a product card as the product's id. */
  'chatMessage/sendChatMessage': change.post<
    { messageContent: string; messageType: number; cloudStoreId?: string } & ChatAddress,
    { messageId?: string }
  >({ pictures: true }),
  'chatMessage/readChatMessage': change.post<ChatAddress, None>(),
  'chatMessage/endChat': change.post<ChatAddress, None>(),
  'chatMessage/userChatList': read.get<
    { chatRoleList: number[] } & Paging,
    Paged<'userChatDtoList', UserChatDto>
  >(),
  /** Blocks, or unblocks who is blocked. */
  'cloudStore/shieldCloudStore': change.post<{ cloudStoreId: string }, None>(),
};
