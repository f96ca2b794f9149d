import type { ComponentType } from 'react';

import type { RootParamList, RouteName } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screen';
import {
  bar,
  boldText,
  customerOrderTitle,
  driverOrderTitle,
  greyPill,
  greyText,
  icon,
  largeText,
  parcelAction,
  purchaseOrderTitle,
  readMark,
  redPill,
  redText,
  text,
  titled,
  type Header,
  type ParcelParams,
} from './headers';

export type Route<Name extends RouteName = RouteName> = {
  /** Loaded when first opened. A route without one isn't built yet. */
  screen?: () => Promise<{ default: ComponentType<ScreenProps<Name>> }>;
  /** A route without one draws its own top bar. */
  header?: (params: Partial<NonNullable<RootParamList[Name]>>) => Header;
};

export const routes: { [Name in RouteName]: Route<Name> } = {
  // The shell
  Main: { screen: () => import('./MainTabs') },
  CommonErrorPage: {
    screen: () => import('./CommonErrorPage'),
    header: bar('系统错误', 'flatBold'),
  },
  Gallery: {
    // Left out of the builds that people get.
    screen: process.env.EXPO_PUBLIC_SANDBOX === '1' ? () => import('./gallery') : undefined,
    header: bar(({ section = '组件' }) => section, 'hairlineBold'),
  },

  // Accounts and security
  LoginPage: { screen: () => import('@/screens/accounts/LoginPage') },
  PhonePasswordLoginPage: { screen: () => import('@/screens/accounts/PhonePasswordLoginPage') },
  PhoneRegisterPage: { screen: () => import('@/screens/accounts/PhoneRegisterPage') },
  PhoneSetPasswordPage: { screen: () => import('@/screens/accounts/PhoneSetPasswordPage') },
  WeChetLoginPage: {
    screen: () => import('@/screens/accounts/WeChetLoginPage'),
    header: bar('', 'flat'),
  },
  SettingPage: {
    screen: () => import('@/screens/accounts/SettingPage'),
    header: bar('账户设置', 'flatBold'),
  },
  AccountSecurity: {
    screen: () => import('@/screens/accounts/AccountSecurity'),
    header: bar('账户安全', 'flatBold'),
  },
  UnsubscribePage: {
    screen: () => import('@/screens/accounts/UnsubscribePage'),
    header: bar('注销账号', 'hairlineBold'),
  },
  TestAccountPage: {
    screen: () => import('@/screens/accounts/TestAccountPage'),
    header: bar(titled(), 'hairlineBold'),
  },
  AffirmLogoutPage: {
    screen: () => import('@/screens/accounts/AffirmLogoutPage'),
    header: bar('确认注销', 'hairlineBold'),
  },
  EditLoginPwdPage: {
    screen: () => import('@/screens/accounts/EditLoginPwdPage'),
    header: bar('修改登录密码', 'hairlineBold'),
  },
  BindAccount: {
    screen: () => import('@/screens/accounts/BindAccount'),
    header: bar(({ source }) => (source === 'phone' ? '绑定邮箱' : '绑定手机号'), 'flatBold'),
  },
  SetPayPage: {
    screen: () => import('@/screens/accounts/SetPayPage'),
    header: bar('6位数字密码', 'flatBold'),
  },
  SetPayPwdPage: {
    screen: () => import('@/screens/accounts/SetPayPwdPage'),
    header: bar(
      ({ source }) => (source === 'set' ? '设置支付密码' : '重置支付密码'),
      'hairlineBold',
    ),
  },
  EditPayPwdPage: {
    screen: () => import('@/screens/accounts/EditPayPwdPage'),
    header: bar('修改支付密码', 'hairlineBold'),
  },
  SetMessagePage: {
    screen: () => import('@/screens/accounts/SetMessagePage'),
    header: bar('消息设置', 'flatBold'),
  },
  UserAgreementPage: {
    screen: () => import('@/screens/accounts/UserAgreementPage'),
    header: bar(titled(), 'hairlineBold'),
  },

  // Cloud show
  VelmarSpeakPage: { header: bar('Tavi说', 'flatBold') },
  InformationDetailsPage: { header: bar(titled('动态详情'), 'hairline', { left: 'switchLeft' }) },
  InformationListPage: { header: bar('每日情报', 'hairline') },
  ReportPostPage: { header: bar(titled('举报该贴'), 'hairline') },
  CloudChatPage: {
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

  // Mall
  AllEvaluatePage: {
    screen: () => import('@/screens/mall/AllEvaluatePage'),
    header: bar('全部评论', 'flatBold', { left: 'switchLeft' }),
  },
  ProductDetails: { screen: () => import('@/screens/mall/ProductDetails') },
  ShoppingCartPage: {},

  // Home, search and location
  SearchPage: {},
  HomeSearchResult: {},
  ChoiceLocationAddr: {
    screen: () => import('@/screens/home/ChoiceLocationAddr'),
    header: bar('选择定位信息', 'flatBold'),
  },
  ClassifyPage: {},
  ChoiceCity: { screen: () => import('@/screens/home/ChoiceCity') },
  ShoppingActivities: {},
  SelectedListing: {},

  // Checkout, payment and orders
  OrderListPage: {},
  OrderDetailsPage: {},
  EvaluatePage: { header: bar('评价订单', 'hairlineBold', { left: 'switchLeft' }) },
  LogisticsPage: { header: bar('物流进度', 'hairlineBold') },
  ApplyAfterSalePage: { header: bar('申请售后', 'flatBold') },
  ApplyRefundPage: {
    header: bar(
      ({ afterSaleType }) => (afterSaleType === 1 ? '申请退换货' : '申请退款'),
      'flatBold',
    ),
  },
  OrderAffirmPage: { header: bar('订单确认', 'hairlineBold', { left: 'switch' }) },
  MyWalletPage: {},
  WithdrawDeposit: {
    header: bar('提现', 'hairlineBold', { right: text('提现规则', 'switchRight') }),
  },
  WithdrawDepositRules: { header: bar('提现规则', 'hairlineBold') },
  AfterSaleOrderList: { header: bar('退款/售后', 'flatBold') },
  AfterSaleOrderDetails: { header: bar('售后详情', 'flatBold') },
  CheckstandPage: {},
  PaySuccessPage: {},

  // Station storefront and life circle
  LifeCircleHomePage: { header: bar('生活圈管理', 'flatBold') },
  DynamicManagement: { header: bar('生活圈动态管理', 'flatBold') },
  StatisticsActivePersons: { header: bar(titled('用户活跃人数统计'), 'hairline') },
  serviceHomePage: {},
  ServiceStationShop: {},
  ServiceSearchResult: {},
  LifeCircle: { header: bar('生活圈', 'hairlineBold') },
  ACertainCircleOfLife: {},
  CircleLifeSearchResult: {},
  PublishCircleLife: { header: bar('发布', 'hairlineBold') },
  myAllCircleInformation: { header: bar('全部动态', 'hairlineBold') },

  // Station workspace
  ApplyServiceStationPage: { header: bar('申请使用服务站', 'flatBold') },
  ApplyServiceStationPageTwo: { header: bar('申请使用服务站', 'flatBold') },
  ServiceContract: { header: bar('服务合同', 'flatBold', { right: text('保存', 'switch') }) },
  ServiceStationEnter: { screen: () => import('./StationTabs') },
  StoreManagementPage: { header: bar('店铺管理', 'flatBold') },
  EditAnnouncementPage: {
    header: bar(titled('店铺公告'), 'flatBold', {
      left: 'switchLeft',
      right: boldText('完成', 'switchRight'),
    }),
  },
  EditBackgroundImgPage: {
    header: bar(titled(), 'flatBold', {
      left: 'switchLeft',
      right: boldText('更换', 'switchRight'),
    }),
  },
  SeeImgPage: { header: bar(titled(), 'flatBold') },
  CourierHomePage: { header: bar('合作快递', 'flat') },
  ManagementCourier: {
    header: bar('管理合作快递', 'flatBold', {
      left: 'switchLeft',
      right: redText('保存', 'switchRight'),
    }),
  },
  StaffHomePage: {
    header: bar('员工管理', 'flatBold', {
      right: icon('icon_fw_lishi', 'switchLeft'),
    }),
  },
  AddStaffPage: { header: bar('添加员工', 'flatBold') },
  OperationLogPage: { header: bar('操作日志', 'flatBold') },
  SmsUpPage: {
    header: bar('短信充值', 'flatBold', {
      right: icon('icon_fw_lishi', 'switchRight'),
    }),
  },
  UpCecordsPage: { header: bar('充值记录', 'flatBold') },
  DataHomePage: { header: bar('数据分析', 'flatBold') },
  MyCollectServicesPage: {
    header: bar('我的收藏', 'flat', {
      right: ({ text = '管理' }) => boldText(text, 'switchRight'),
    }),
  },
  LowPricePage: { header: bar('找低价', 'flatBold') },
  MyFootPrintPage: {
    header: bar('我的足迹', 'flat', { right: ({ text = '管理' }) => boldText(text, 'switch') }),
  },
  MySupplierPage: { header: bar('我的供应商', 'flatBold') },
  DiscountsPage: { header: bar('优惠券', 'flatBold') },
  InvitationPage: { header: bar('邀约', 'flatBold', { left: 'switchLeft' }) },
  AuditingPage: { header: bar(titled(), 'flat') },

  // Station trade
  SaleOrderListPage: { header: bar('销售订单', 'flatBold', { left: 'switchLeft' }) },
  SaleOrderDetailsPage: { header: bar(titled(), 'flatBold', { left: 'switchLeft' }) },
  ReplyCommentPage: { header: bar('评论详情', 'flatBold') },
  ServiceLogisticsPage: { header: bar('服务站物流进度', 'hairlineBold') },
  AfterSaleOrderListPage: { header: bar('销售售后订单', 'flatBold', { left: 'switchLeft' }) },
  AfterSaleDetailsPage: { header: bar('售后详情', 'flatBold', { left: 'switchLeft' }) },
  GoodsAdministrationPage: {
    header: bar('商品管理', 'hairlineBold', { right: boldText('数据', 'switch') }),
  },
  OneEvaluatePage: { header: bar('单品评价', 'hairlineBold') },
  DataAnalysisPage: { header: bar('商品数据分析', 'hairlineBold') },
  OneDataPage: { header: bar('单品数据', 'hairlineBold') },
  PurchaseOrderListPage: { header: bar('订单', 'flatBold') },
  StocktakingListPage: {},
  StocktakingDetils: { header: bar('盘库详情', 'flatBold') },
  PurchaseOrderDetailsPage: { header: bar(purchaseOrderTitle, 'flatBold', { left: 'switchLeft' }) },
  RapidReplenishmentPage: { header: bar('快速采购', 'flatBold') },
  PurchaseApplyRefundPage: { header: bar('申请售后', 'flatBold') },
  PurchaseAfterSaleOrderList: { header: bar('退款/售后', 'flatBold') },
  PurchaseAfterSaleOrderDetails: { header: bar('售后详情', 'flatBold') },
  SupplierStorePage: {},

  // Parcels
  ExpressPage: {},
  ScanResultPage: { header: bar('扫描结果', 'flat', { left: 'switchLeft' }) },
  SearchResultPage: {},
  HistoryOrders: {
    header: bar(({ index }) => (index === 0 ? '取件历史' : '发件历史'), 'hairline'),
  },
  NewlyIncreasedPage: { header: bar('新增代发', 'hairline') },
  DepositPage: { header: bar(titled(), 'hairline') },
  ExpressagePage: {},
  NewConstructionAddressPage: { header: bar('新建地址', 'hairline') },
  AddressAdministrationPage: {
    header: bar('地址管理', 'hairline', { right: greyText('新建地址', 'switch') }),
  },
  NearbyStorePage: { header: bar(titled(), 'hairline') },
  ExpressDetails2: {
    header: bar<ParcelParams>(titled(), 'hairline', { left: 'switchLeft', right: parcelAction }),
  },
  ScanScreen: {},
  ExpressSearchResult: { header: bar('查询结果', 'hairline', { left: 'switchLeft' }) },

  // Renting
  HousingResourcePage: {
    header: bar('房源', 'flat', { left: 'switchLeft', right: text('历史', 'switchRight') }),
  },
  AddHousingResourcePage: { header: bar('新增房源', 'hairline') },
  AddHousingResourcePage2: { header: bar('新增房源', 'hairline', { left: 'switchLeft' }) },
  AddHousingResourcePage3: { header: bar('新增房源', 'hairline', { left: 'switchLeft' }) },
  UploadIdentityCardPage: { header: bar('身份证', 'hairline') },
  UploadTitledeedPage: { header: bar('所有权证', 'hairline') },
  UploadAttorneyPowerPage: { header: bar('委托书', 'hairline') },
  UploadReceiptPage: { header: bar('收据', 'hairline') },
  HousingHistoryPage: { header: bar('历史', 'hairline') },
  HRDetails: {},
  PayMethod: { header: bar('订单支付', 'flatBold', { background: '#3dce8f', tint: '#fff' }) },
  RentingHomePage: {},
  RentSearchPage: {},
  HouseSearch: { header: bar('房源搜索', 'hairline') },
  HouseDetails: { header: bar(titled(), 'hairline') },
  HousingReport: { header: bar('房源举报', 'hairline') },
  HouseSelect: { header: bar(titled(), 'hairline') },
  AppointmentCenter: { header: bar('预约中心', 'hairline') },
  HouseOrder: { header: bar('已定房源', 'hairline') },
  HouseCollection: { header: bar('收藏房源', 'hairline') },
  AppointmentHouse: { header: bar('预约看房', 'hairline') },
  BrowsingHistory: { header: bar('历史浏览', 'hairline') },
  MapFindHouse: { header: bar('地图找房', 'flat') },
  HouseServiceStationPage: { header: bar('租房代办', 'flat') },
  HouseRecord: { header: bar('看房记录', 'flatBold') },
  OrderTable: { header: bar('预约看房', 'flatBold') },

  // Freight and errands: driver and rider
  ApplyErrandPage: { header: bar('申请使用跑腿', 'hairlineBold') },
  StatementPage: { header: bar('统计报表', 'flat') },
  HistoryOrdersPage: { header: bar('历史订单', 'flat', { left: 'switchLeft' }) },
  ErrandOrderDetails: {
    header: bar('订单详情', 'flat', {
      left: 'switchLeft',
      right: ({ orderStatus }) => Number(orderStatus) === 3 && text('取消订单', 'switch'),
    }),
  },
  ApplyFastSend: { header: bar('申请使用同城快送', 'hairline') },
  UploadIdentityCard: { header: bar('身份证', 'hairline') },
  UploadDrivingLicense: { header: bar('驾驶证照', 'hairline') },
  FastSendOrderList: {},
  ReceivingOrderSetPage: { header: bar('接单设置', 'hairline') },
  GatheringCodePage: { header: bar('收款码', 'hairline', { left: 'switchLeft' }) },
  WXCodePage: {
    header: bar(({ codeType = '' }) => `${codeType}收款码`, 'hairline', {
      left: 'switchLeft',
      right: largeText('更换', 'switch'),
    }),
  },
  VehicleManagePage: { header: bar('车辆', 'flat') },
  AddVehiclePage: {
    header: bar(titled(), 'hairline', {
      right: ({ title }) => title === '编辑车辆' && greyText('删除车辆', 'switch'),
    }),
  },
  UploadMancar: { header: bar('人车合照', 'hairline') },
  VehicleEarningsPage: { header: bar('成员车辆收益', 'flat') },
  AddManageVehiclePage: { header: bar(titled(), 'hairline') },
  VehicleManageRequestPage: { header: bar(titled(), 'hairline', { left: 'switch' }) },
  BargainPage: {},
  FastSendOrderMap_d: { header: bar(driverOrderTitle, 'flat', { left: 'switchLeft' }) },
  FastSendOrderDetails: { header: bar('订单详情', 'hairline', { left: 'switchLeft' }) },
  OrderCloseAccountPage: { header: bar('订单结算', 'hairline', { left: 'switchLeft' }) },

  // Freight and errands: customer
  IssueOrderPage: {},
  CargoPage: { header: bar('货物', 'flat', { left: 'switch' }) },
  GoodsPage: { header: bar('物品信息', 'flatBold', { left: 'switch' }) },
  ExtraServicePage: { header: bar('额外服务', 'hairline', { left: 'switch' }) },
  EstimatePricePage: { header: bar('', 'flat') },
  ChargeStandardPage: { header: bar('', 'flat') },
  MotorcycleTypeIntroducePage: { header: bar('', 'flat') },
  FastSendOrderList_c: { header: bar('我的订单', 'flat', { left: 'switchLeft' }) },
  FastSendOrderMap_c: {
    header: bar(customerOrderTitle, 'flat', {
      left: 'switchLeft',
      right: ({ orderStatus }) => Number(orderStatus) === 1 && greyText('取消订单', 'switch'),
    }),
  },
  ShipperObjectionPage: { header: bar(titled(), 'flat', { right: largeText('提交', 'switch') }) },
  ArbitrationDetailsPage: { header: bar('仲裁详情', 'hairline', { left: 'switchLeft' }) },
  BargainListPage: { header: bar('议价列表', 'hairline', { right: text('取消订单', 'switch') }) },
  ConfirmReceiptPage: { header: bar('确认收货', 'hairline') },
  IssueErrandOrderPage: {},
  ValuationRulePage: { header: bar('计价规则', 'flat') },
  ErrandOrderMap_c: { header: bar('订单状态', 'flat', { left: 'switchLeft' }) },
  ErrandOrderDetails_c: { header: bar('订单详情', 'flat') },

  // Enterprises, brokers and agents
  ApplyAreaAgentPage: { header: bar(titled('成为物流经纪人'), 'flatBold') },
  PerfectInformationPage: { header: bar('完善资料', 'flatBold') },
  ApplicationMaterialsPage: { header: bar('申请资料', 'flatBold') },
  IncomeInformationPage: {},
  RecruitmentOperationsPage: { header: bar('县级代理招募', 'flatBold') },
  SupplierRecruitment: { header: bar('供应商招募', 'flatBold') },
  OperationPage: {},
  ApplyCompanyPage: { header: bar('认证企业', 'hairline') },
  LogisticsBrokerHome: { header: bar('物流经纪人', 'hairline') },
  LogisticsIncomePage: {},
  LogisticsApplicationMaterialsPage: { header: bar('申请资料', 'hairline') },
  HistoricalPerformance: { header: bar('历史业绩', 'hairline') },
  StatisticalDetail: { header: bar('统计明细', 'hairline') },
  UploadBusinessLicense: { header: bar('营业执照', 'hairline') },
  BusinessAdministrationPage: { header: bar('企业管理', 'flat') },
  EnterpriseInformationPage: { header: bar('企业资料', 'flat') },
  LogisticsBrokerPage: { header: bar(titled(), 'flat', { left: 'switchLeft' }) },
  StaffManagementPage: { header: bar('员工管理', 'flat') },
  StaffDetails: { header: bar('员工用车详情', 'flat') },
  CompanyOrderList: { header: bar('企业账单', 'flat') },
  BillDetails: { header: bar('账单详情', 'flat', { right: greyText('下载账单', 'switch') }) },
  SelectBrokerPage: { header: bar('选择经纪人', 'hairlineBold') },

  // Personal centre, messages and customer service
  MyCollectPage: {
    header: bar('我的收藏', 'flat', {
      right: ({ text = '管理' }) => boldText(text, 'switchRight'),
    }),
  },
  AboutUsPage: { header: bar('关于我们', 'flatBold') },
  IntegralDetails: {},
  GradeCentre: {},
  CompanyIntroduction: { header: bar('公司介绍', 'flatBold') },
  MemberStrategy: { header: bar('会员攻略', 'flatBold') },
  MyInformationPage: { header: bar('我的资料', 'flatBold', { left: 'switchView', leftInset: 14 }) },
  FeedbackPage: { header: bar(titled('意见反馈'), 'flatBold') },
  MyMsgHomePage: {
    header: bar('消息', 'hairlineBold', { left: 'switchLeft', right: readMark('已读', 'switch') }),
  },
  EditUserNickName: { header: bar('昵称修改', 'flatBold', { right: text('完成', 'switch') }) },
  HelpAndCustomerService: { header: bar('帮助与客服', 'flatBold') },
  ProblemDetails: { header: bar('问题详情', 'flatBold') },
  ChatPage: {
    header: bar(({ item }) => item?.otherPartyUserInfoDto?.userNickName ?? '', 'flatBold', {
      left: 'switchLeft',
      right: icon('more_dian2', 'switchRight', 23, '#222'),
    }),
  },
  OrderMsgPage: { header: bar('订单消息', 'flatBold', { left: 'switchLeft' }) },
  ProductMsgPage: { header: bar('商品消息', 'flatBold', { left: 'switchLeft' }) },
  InstationMsgPage: { header: bar('站内消息', 'flatBold', { left: 'switchLeft' }) },
  InteractMsgPage: { header: bar('互动消息', 'flatBold', { left: 'switchLeft' }) },
  SystemMsgPage: { header: bar('系统消息', 'flatBold', { left: 'switchLeft' }) },
  SystemMsgDetails: { header: bar('消息详情', 'flatBold') },
};
