import type { UserChatDto } from '@/api/personal/chat';

/** `source` "my" is the customer's side of the message centre, anything else the station's. */
export type MessageSide = { source?: string };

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
      /** With `source` "service" it reports that station. */
      FeedbackPage: { title?: string; source?: 'service'; serviceStationId?: string };
      MyMsgHomePage: MessageSide & { serviceStationId?: string; lifeCircleId?: string };
      EditUserNickName: { userNickName?: string };
      HelpAndCustomerService: undefined;
      ProblemDetails: {
        /** The address of the answer's page. */
        classificationDetailL?: string;
        classificationDetailId?: string;
        classificationTital?: string;
        contact?: string;
      };
      ChatPage: {
        item: UserChatDto;
        productId?: string;
        cloudStoreId?: string;
        /** Of `roles`, the customer or the station. */
        userRole?: number;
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
