import type { Id } from '@/api/posts';

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VelmarSpeakPage: { productId: string };
      InformationDetailsPage: {
        newsId: string;
        entrance?: 'life';
        /** The post has just been published. */
        source?: 'publish';
        title?: string;
        /** On leaving, when the post has changed; `newId` names it by then. */
        refresh?: () => void;
        /** On leaving, when the post was deleted, hidden or has just been published. */
        refreshPage?: () => void;
      };
      InformationListPage: undefined;
      ReportPostPage: {
        title?: string;
        /** "evaluate" for a review or its replies, else a post. */
        source?: 'evaluate';
        newsUserNickName: string;
        newsContent: string;
        newsId: Id;
        receiverId: Id;
        receiverRole: number;
        senderRole: number;
        /** See `ReportBody`. */
        reportModule: number;
      };
      CloudChatPage: {
        /** The other user's id. */
        cloudStoreId: string;
        title?: string;
        currentUserId?: string;
        refresh?: (followed: boolean) => void;
      };
      ConversationReportPage: {
        title?: string;
        /** A chat partner, a life circle, or else a station. */
        source?: 'report' | 'life' | 'service';
        otherPartyUserId: Id;
        otherPartyUserRole: number;
        /** Who answers for it, where that isn't the reported party itself. */
        receiverId?: Id;
        userId: Id;
        userRole: number;
      };
      TopicSearchPage: undefined;
      AdtopicPage: undefined;
      RecommendAttention: undefined;
      ApplyCloudPage: undefined;
      SelectAdtopicPage: undefined;
      SelectGoodsPage: undefined;
      AddGoodsPage: undefined;
      GoodsShopPage: { title: string };
      AttentionFans: undefined;
      PublishContent: { checkTopicArr?: { id: Id; topicTittle: string }[]; checkArrIds?: Id[] };
      ChoiceAddress: undefined;
      /** Tabs: 0 posts, 1 liked, 2 collected, 3 the shop. */
      MyCloudPage: { userId: string; currentIndex?: number; refresh?: () => void };
      TopicDetailsPage: { topicId: Id };
      CloudSearchResult: { keyWords?: string };
      StarCoverPage: undefined;
    }
  }
}
