/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VelmarSpeakPage: undefined;
      InformationDetailsPage: { title?: string };
      InformationListPage: undefined;
      ReportPostPage: { title?: string };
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
      MyCloudPage: undefined;
      TopicDetailsPage: undefined;
      CloudSearchResult: undefined;
      StarCoverPage: undefined;
    }
  }
}

export {};
