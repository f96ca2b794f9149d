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
  TopicSearchPage: {},
  AdtopicPage: {
    screen: () => import('@/screens/cloud/topics/AdtopicPage'),
    header: bar('热门话题', 'hairline'),
  },
  RecommendAttention: {
    screen: () => import('@/screens/cloud/feed/RecommendAttention'),
    header: bar('热门用户', 'hairline'),
  },
  ApplyCloudPage: { header: bar('云店认证', 'flat', { right: redPill('确定', 'switch') }) },
  SelectAdtopicPage: { header: bar('选择话题', 'hairline', { left: 'switchLeft' }) },
  SelectGoodsPage: { header: bar('选择商品', 'hairline', { left: 'switchLeft' }) },
  AddGoodsPage: { header: bar('添加商品', 'flat', { left: 'switchLeft' }) },
  GoodsShopPage: { header: bar(titled(), 'flat') },
  AttentionFans: { header: bar('关注与粉丝', 'flat', { left: 'switchLeft' }) },
  PublishContent: {},
  ChoiceAddress: {},
  MyCloudPage: {},
  TopicDetailsPage: {
    screen: () => import('@/screens/cloud/topics/TopicDetailsPage'),
    identity: ['topicId'],
  },
  CloudSearchResult: {
    screen: () => import('@/screens/cloud/search/CloudSearchResult'),
    identity: ['keyWords'],
  },
  StarCoverPage: {
    header: bar('星光榜封面', 'flatBold', {
      left: 'switchLeft',
      right: greyPill('编辑', 'switchRight'),
    }),
  },
} satisfies Partial<Routes>;
