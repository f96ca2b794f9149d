import type { UserChatDto } from '@/api/chat';

/** `source` "my" is the customer's side of the message centre, anything else the station's. */
export type MessageSide = { source?: string; refresh?: () => void };

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MyCollectPage: { text?: string };
      AboutUsPage: undefined;
      IntegralDetails: undefined;
      GradeCentre: { refresh?: () => void };
      CompanyIntroduction: undefined;
      MemberStrategy: undefined;
      MyInformationPage: undefined;
      FeedbackPage: { title?: string };
      MyMsgHomePage: MessageSide & { serviceStationId?: string; lifeCircleId?: string };
      EditUserNickName: undefined;
      HelpAndCustomerService: undefined;
      ProblemDetails: undefined;
      ChatPage: {
        item: UserChatDto;
        productId?: string;
        cloudStoreId?: string;
        /** 0 customer, 5 station. */
        userRole?: number;
        refresh?: () => void;
      };
      OrderMsgPage: MessageSide;
      ProductMsgPage: MessageSide;
      InstationMsgPage: MessageSide;
      InteractMsgPage: MessageSide;
      SystemMsgPage: MessageSide;
      SystemMsgDetails: { messageDetail: string };
    }
  }
}
