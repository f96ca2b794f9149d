/*
 * Maps the routes for the user's profile, messages, chat, help and membership to screens imported
 * on demand. Headers come from bar, with buttons that are fixed or built from the parameters.
 * Where left is set, the back arrow runs that action in place of going back, so a change to it
 * alters how the page is left.
 */
import { bar, boldText, icon, readMark, text, titled } from './headers';
import type { Routes } from './route';

export const personalRoutes = {
  MyCollectPage: {
    screen: () => import('@/screens/personal/collections/MyCollectPage'),
    header: bar('我的收藏', 'flat', {
      // The parameter text hides the imported builder of the same name inside this function, which
      // is why boldText is called. Without the parameter the label is 管理; a screen that sets text
      // to 完成 gets that label instead.
      right: ({ text = '管理' }) => boldText(text, 'switchRight'),
    }),
  },
  AboutUsPage: {
    screen: () => import('@/screens/personal/about/AboutUsPage'),
    header: bar('关于我们', 'flatBold'),
  },
  IntegralDetails: { screen: () => import('@/screens/personal/member/IntegralDetails') },
  GradeCentre: { screen: () => import('@/screens/personal/member/GradeCentre') },
  CompanyIntroduction: {
    screen: () => import('@/screens/personal/about/CompanyIntroduction'),
    header: bar('公司介绍', 'flatBold'),
  },
  MemberStrategy: {
    screen: () => import('@/screens/personal/about/MemberStrategy'),
    header: bar('会员攻略', 'flatBold'),
  },
  MyInformationPage: {
    // The only header in this group that moves its back arrow, with an inset of 14, and that runs
    // switchView on it.
    screen: () => import('@/screens/personal/profile/MyInformationPage'),
    header: bar('我的资料', 'flatBold', { left: 'switchView', leftInset: 14 }),
  },
  FeedbackPage: {
    // The opener may pass its own title; a missing or empty one falls back to 意见反馈.
    screen: () => import('@/screens/personal/help/FeedbackPage'),
    identity: ['source', 'serviceStationId'],
    header: bar(titled('意见反馈'), 'flatBold'),
  },
  MyMsgHomePage: {
    // The button is small text of size 11 with the picture of a read message before it; its switch
    // action is separate from the switchLeft on the back arrow.
    screen: () => import('@/screens/personal/messages/MyMsgHomePage'),
    identity: ['source'],
    header: bar('消息', 'hairlineBold', { left: 'switchLeft', right: readMark('已读', 'switch') }),
  },
  EditUserNickName: {
    screen: () => import('@/screens/personal/profile/EditUserNickName'),
    header: bar('昵称修改', 'flatBold', { right: text('完成', 'switch') }),
  },
  HelpAndCustomerService: {
    screen: () => import('@/screens/personal/help/HelpAndCustomerService'),
    header: bar('帮助与客服', 'flatBold'),
  },
  ProblemDetails: {
    screen: () => import('@/screens/personal/help/ProblemDetails'),
    identity: ['classificationDetailId'],
    header: bar('问题详情', 'flatBold'),
  },
  ChatPage: {
    // Each step to the nickname is optional because the page can be opened without an item: the
    // title is then empty, where a plain access would throw while the header is computed.
    screen: () => import('@/screens/personal/chat/ChatPage'),
    header: bar(({ item }) => item?.otherPartyUserInfoDto?.userNickName ?? '', 'flatBold', {
      left: 'switchLeft',
      right: icon('more_dian2', 'switchRight', 23, '#222'),
    }),
  },
  OrderMsgPage: {
    // This list and the four notice lists after it run switchLeft on the back arrow; the details
    // page that follows them sets no left and simply goes back.
    screen: () => import('@/screens/personal/messages/notices/OrderMsgPage'),
    header: bar('订单消息', 'flatBold', { left: 'switchLeft' }),
  },
  ProductMsgPage: {
    screen: () => import('@/screens/personal/messages/notices/ProductMsgPage'),
    header: bar('商品消息', 'flatBold', { left: 'switchLeft' }),
  },
  InstationMsgPage: {
    screen: () => import('@/screens/personal/messages/notices/InstationMsgPage'),
    header: bar('站内消息', 'flatBold', { left: 'switchLeft' }),
  },
  InteractMsgPage: {
    screen: () => import('@/screens/personal/messages/notices/InteractMsgPage'),
    header: bar('互动消息', 'flatBold', { left: 'switchLeft' }),
  },
  SystemMsgPage: {
    screen: () => import('@/screens/personal/messages/notices/SystemMsgPage'),
    header: bar('系统消息', 'flatBold', { left: 'switchLeft' }),
  },
  SystemMsgDetails: {
    screen: () => import('@/screens/personal/messages/notices/SystemMsgDetails'),
    header: bar('消息详情', 'flatBold'),
  },
} satisfies Partial<Routes>;
