/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VelmarSpeakPage: { productId: string };
      InformationDetailsPage: { title?: string; newsId?: string };
      InformationListPage: undefined;
      ReportPostPage: {
        title?: string;
        /** "evaluate" for a review or its replies, else a post. */
        source?: 'evaluate';
        newsUserNickName: string;
        newsContent: string;
        newsId: string;
        receiverId: string;
        receiverRole: number;
        senderRole: number;
        /** 0 a post, 1 a review, 2 a post's comment. */
        reportModule: number;
      };
      CloudChatPage: { title?: string };
      ConversationReportPage: { title?: string };
      TopicSearchPage: undefined;
      AdtopicPage: undefined;
      RecommendAttention: undefined;
      ApplyCloudPage: undefined;
      SelectAdtopicPage: undefined;
      SelectGoodsPage: undefined;
      AddGoodsPage: undefined;
      GoodsShopPage: { title: string };
      AttentionFans: undefined;
      PublishContent: undefined;
      ChoiceAddress: undefined;
      /** Tabs: 0 posts, 1 liked, 2 collected, 3 the shop. */
      MyCloudPage: { userId: string; currentIndex?: number; refresh?: () => void };
      TopicDetailsPage: undefined;
      CloudSearchResult: undefined;
      StarCoverPage: undefined;
    }
  }
}

export {};
