import type { CloudTopic } from '@/api/cloud/cloudFeeds';
import type { Id } from '@/api/cloud/posts';
import type { ShelfGoods } from '@/api/cloud/shelf';

export type ChosenTopic = Pick<CloudTopic, 'id' | 'topicTittle'>;

/** Topics in the order in which they were chosen, and their ids. */
type TopicChoice = { checkTopicArr?: readonly ChosenTopic[]; checkArrIds?: readonly Id[] };
type TopicPicker = TopicChoice & {
  /** On leaving. */
  returnArr?: (ids: readonly Id[], items: readonly ChosenTopic[]) => void;
};
type ProductIds = readonly { productId: Id }[];

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VelmarSpeakPage: { productId: string };
      InformationDetailsPage: {
        newsId: string;
        entrance?: 'life';
        title?: string;
        /** For a shuffled feed. On leaving, when the post has changed; `newId` names it by then. */
        refresh?: () => void;
        /** Likewise, when the post was deleted or hidden. */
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
      TopicSearchPage: TopicPicker;
      AdtopicPage: undefined;
      RecommendAttention: undefined;
      ApplyCloudPage: undefined;
      SelectAdtopicPage: TopicPicker;
      SelectGoodsPage: {
        checkArr?: ProductIds;
        itemArr?: readonly ShelfGoods[];
        /** On leaving. */
        returnGoodsArr?: (checkArr: ProductIds, itemArr: readonly ShelfGoods[]) => void;
        source?: 'select';
      };
      AddGoodsPage: undefined;
      GoodsShopPage: { title: string; supplyId: Id };
      AttentionFans: {
        userId: string;
        /** 1 opens on those whom the user follows. */
        fansOrFollow?: 0 | 1;
      };
      PublishContent: TopicChoice;
      ChoiceAddress: {
        latitude: number;
        longitude: number;
        returnAddr?: (address: string, name: string) => void;
      };
      /** Tabs: 0 posts, 1 liked, 2 collected, 3 the shop. */
      MyCloudPage: { userId: string; currentIndex?: number };
      TopicDetailsPage: { topicId: Id };
      CloudSearchResult: { keyWords?: string };
      StarCoverPage: {
        /** The key of the present cover. */
        starListPicture?: string;
        returnStarPictureId?: (key: string) => void;
      };
    }
  }
}
