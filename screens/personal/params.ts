/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MyCollectPage: { text?: string };
      AboutUsPage: undefined;
      IntegralDetails: undefined;
      GradeCentre: undefined;
      CompanyIntroduction: undefined;
      MemberStrategy: undefined;
      MyInformationPage: undefined;
      FeedbackPage: { title?: string };
      MyMsgHomePage: undefined;
      EditUserNickName: undefined;
      HelpAndCustomerService: undefined;
      ProblemDetails: undefined;
      ChatPage: {
        item: { otherPartyUserInfoDto: { userNickName: string } };
        productId?: string;
        cloudStoreId?: string;
        /** 0 customer, 5 station. */
        userRole?: number;
        refresh?: () => void;
      };
      OrderMsgPage: undefined;
      ProductMsgPage: undefined;
      InstationMsgPage: undefined;
      InteractMsgPage: undefined;
      SystemMsgPage: undefined;
      SystemMsgDetails: undefined;
    }
  }
}

export {};
