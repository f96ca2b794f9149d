import { bar, greyPill, icon, redPill, titled } from './headers';
import type { Routes } from './route';

export const cloudRoutes = {
  VelmarSpeakPage: { header: bar('Tavi说', 'flatBold') },
  InformationDetailsPage: { header: bar(titled('动态详情'), 'hairline', { left: 'switchLeft' }) },
  InformationListPage: { header: bar('每日情报', 'hairline') },
  ReportPostPage: { header: bar(titled('举报该贴'), 'hairline') },
  CloudChatPage: {
    screen: () => import('@/screens/cloud/chat/CloudChatPage'),
    identity: ['cloudStoreId'],
    header: bar(titled('私信'), 'hairline', {
      left: 'switchLeft',
      right: icon('more_dian2', 'switchRigh', 16),
    }),
  },
  ConversationReportPage: { header: bar(titled('举报用户'), 'hairline') },
  TopicSearchPage: {},
  AdtopicPage: { header: bar('热门话题', 'hairline') },
  RecommendAttention: { header: bar('热门用户', 'hairline') },
  ApplyCloudPage: { header: bar('云店认证', 'flat', { right: redPill('确定', 'switch') }) },
  SelectAdtopicPage: { header: bar('选择话题', 'hairline', { left: 'switchLeft' }) },
  SelectGoodsPage: { header: bar('选择商品', 'hairline', { left: 'switchLeft' }) },
  AddGoodsPage: { header: bar('添加商品', 'flat', { left: 'switchLeft' }) },
  GoodsShopPage: { header: bar(titled(), 'flat') },
  AttentionFans: { header: bar('关注与粉丝', 'flat', { left: 'switchLeft' }) },
  PublishContent: {},
  ChoiceAddress: {},
  MyCloudPage: {},
  TopicDetailsPage: {},
  CloudSearchResult: {},
  StarCoverPage: {
    header: bar('星光榜封面', 'flatBold', {
      left: 'switchLeft',
      right: greyPill('编辑', 'switchRight'),
    }),
  },
} satisfies Partial<Routes>;
