import { bar, greyPill, icon, redPill, titled } from './headers';
import type { Routes } from './route';

export const cloudRoutes = {
  VelmarSpeakPage: {
    screen: () => import('@/screens/cloud/search/VelmarSpeakPage'),
    identity: ['productId'],
    header: bar('Tavi说', 'flatBold'),
  },
  InformationDetailsPage: {
    screen: () => import('@/screens/cloud/details/InformationDetailsPage'),
    identity: ['newsId', 'entrance'],
    header: bar(titled('动态详情'), 'hairline', { left: 'switchLeft' }),
  },
  InformationListPage: {
    screen: () => import('@/screens/cloud/details/InformationListPage'),
    header: bar('每日情报', 'hairline'),
  },
  ReportPostPage: {
    screen: () => import('@/screens/cloud/report/ReportPostPage'),
    header: bar(titled('举报该贴'), 'hairline'),
  },
  CloudChatPage: {
    screen: () => import('@/screens/cloud/chat/CloudChatPage'),
    identity: ['cloudStoreId'],
    header: bar(titled('私信'), 'hairline', {
      left: 'switchLeft',
      right: icon('more_dian2', 'switchRigh', 16),
    }),
  },
  ConversationReportPage: {
    screen: () => import('@/screens/cloud/report/ConversationReportPage'),
    identity: ['source', 'otherPartyUserId'],
    header: bar(titled('举报用户'), 'hairline'),
  },
  TopicSearchPage: { screen: () => import('@/screens/cloud/publish/TopicSearchPage') },
  AdtopicPage: {
    screen: () => import('@/screens/cloud/topics/AdtopicPage'),
    header: bar('热门话题', 'hairline'),
  },
  RecommendAttention: {
    screen: () => import('@/screens/cloud/feed/RecommendAttention'),
    header: bar('热门用户', 'hairline'),
  },
  ApplyCloudPage: {
    screen: () => import('@/screens/cloud/shelf/ApplyCloudPage'),
    header: bar('云店认证', 'flat', { right: redPill('确定', 'switch') }),
  },
  SelectAdtopicPage: {
    screen: () => import('@/screens/cloud/publish/SelectAdtopicPage'),
    header: bar('选择话题', 'hairline', { left: 'switchLeft' }),
  },
  SelectGoodsPage: {
    screen: () => import('@/screens/cloud/shelf/SelectGoodsPage'),
    header: bar('选择商品', 'hairline', { left: 'switchLeft' }),
  },
  AddGoodsPage: {
    screen: () => import('@/screens/cloud/shelf/AddGoodsPage'),
    header: bar('添加商品', 'flat', { left: 'switchLeft' }),
  },
  GoodsShopPage: {
    screen: () => import('@/screens/cloud/shelf/GoodsShopPage'),
    identity: ['supplyId'],
    header: bar(titled(), 'flat'),
  },
  AttentionFans: {
    screen: () => import('@/screens/cloud/page/AttentionFans'),
    identity: ['userId'],
    header: bar('关注与粉丝', 'flat', { left: 'switchLeft' }),
  },
  PublishContent: { screen: () => import('@/screens/cloud/publish/PublishContent') },
  ChoiceAddress: { screen: () => import('@/screens/cloud/publish/ChoiceAddress') },
  MyCloudPage: { screen: () => import('@/screens/cloud/page/MyCloudPage'), identity: ['userId'] },
  TopicDetailsPage: {
    screen: () => import('@/screens/cloud/topics/TopicDetailsPage'),
    identity: ['topicId'],
  },
  CloudSearchResult: {
    screen: () => import('@/screens/cloud/search/CloudSearchResult'),
    identity: ['keyWords'],
  },
  StarCoverPage: {
    screen: () => import('@/screens/cloud/page/StarCoverPage'),
    header: bar('星光榜封面', 'flatBold', {
      left: 'switchLeft',
      right: greyPill('编辑', 'switchRight'),
    }),
  },
} satisfies Partial<Routes>;
