import { roles } from '@/api/common/roles';
import { deliveryRoles } from '@/api/delivery/delivery';
import { ErrandOrderStatus as errandIs } from '@/api/delivery/errands';
import { FastSendOrderStatus as freightIs } from '@/api/delivery/freightOrders';
import { orderStates as is } from '@/api/shopping/orders';
import { parcelRoles } from '@/api/station/parcels';
import type { RouteName } from '@/core/navigation';
import { seededHouses } from '@/sandbox/areas/renting/seedHouses';
import { applicationOf, approve } from '@/sandbox/books/applications';
import { mayApply, piecesLeft } from '@/sandbox/books/orders/afterSales';
import { ids } from '@/sandbox/books/residents';
import { timeText } from '@/sandbox/books/time';
import { page, picture } from '@/sandbox/server/addresses';
import {
  afterSale,
  errand,
  freight,
  last,
  order,
  stationId,
  stationProduct,
  waitingParcel,
} from './finds';
import type { Detour, Visit } from './visit';

const refresh = () => undefined;
const phone = '13800000001';
const productId = '20001';
const houseId = seededHouses.onOffer;
const ofStation = { serviceStationId: stationId };
const here = { latitude: 30.2741, longitude: 120.1551 };
const vehicle = { id: '5001' };
const chip = <Code>(code: Code) => ({ ...code, checked: false });

/** How each route is reached in the seeded town, in the order of the sheets. */
export const visits: { [Name in RouteName]: Visit<Name> } = {
  Main: ['customer', { tab: 'Home' }],
  CommonErrorPage: ['customer'],
  Gallery: ['customer'],

  LoginPage: ['customer'],
  PhonePasswordLoginPage: ['customer', { userAccount: phone }],
  PhoneRegisterPage: ['customer', { userAccount: '13700000001', title: '注册账号' }],
  PhoneSetPasswordPage: [
    'customer',
    { userAccount: phone, title: '注册账号', verificationKey: 'key' },
  ],
  WeChetLoginPage: ['customer', { accessToken: 'token', openId: 'visitor' }],
  SettingPage: ['customer'],
  AccountSecurity: ['customer'],
  UnsubscribePage: ['customer', { userPhone: phone }],
  TestAccountPage: ['customer', { title: '验证账号', userPhone: phone }],
  AffirmLogoutPage: ['customer', { userPhone: phone, verificationKey: 'key' }],
  EditLoginPwdPage: ['customer', { userPhone: phone }],
  BindAccount: ['newcomer', { source: 'email' }],
  SetPayPage: ['secondCustomer'],
  SetPayPwdPage: ['customer', { source: 'set', userPhone: phone }],
  EditPayPwdPage: ['secondCustomer'],
  SetMessagePage: ['customer'],
  UserAgreementPage: [
    'customer',
    (_, ask) => {
      const one = last(
        ask('fs/getUserAgreement', { agreementType: '3' }).getUserAgreementBoArrayList,
      );
      return { title: one.agreementName, data: one.agreementUrl };
    },
  ],

  SearchPage: ['customer', { source: 'home' }],
  HomeSearchResult: ['customer', { text: '苹果', source: 'shopMall', source2: 'search' }],
  ChoiceLocationAddr: [
    'customer',
    { source: 'shoppingmall', ...here, cityName: '杭州市', refresh },
  ],
  ClassifyPage: [
    'customer',
    (_, ask) => ({
      data: ask('productCategory/storeProductCategoryInit'),
      source: 'services',
    }),
  ],
  ChoiceCity: ['customer', { source: 'home', locationCity: '杭州市', refresh }],
  ShoppingActivities: ['customer'],
  SelectedListing: ['customer'],
  ProductDetails: ['customer', { productId }],
  AllEvaluatePage: ['customer', { productId }],
  ShoppingCartPage: ['customer', { source: 'shoppingMall' }],

  OrderAffirmPage: [
    'customer',
    (town) => ({
      source: 'shoppingCart',
      source2: 'shoppingMall',
      shoppingCartIdList: [town.cartEntries[0]!.id],
    }),
  ],
  CheckstandPage: [
    'customer',
    (town) => ({ ...order(town, 'customer', is.unpaid), source: 'orderList' }),
  ],
  PaySuccessPage: [
    'customer',
    (town) => ({ ...order(town, 'customer', is.paid), source2: 'shoppingMall' }),
  ],
  OrderListPage: ['customer', {}],
  OrderDetailsPage: ['customer', (town) => order(town, 'customer', is.shipped)],
  LogisticsPage: ['customer', (town) => ({ ...order(town, 'customer', is.shipped), source: 1 })],
  EvaluatePage: ['customer', (town) => order(town, 'customer', is.received)],
  ApplyAfterSalePage: ['customer', (town) => order(town, 'customer', is.received)],
  ApplyRefundPage: [
    'customer',
    (town) => {
      const bought = last(
        town.productOrders,
        (one) => one.buyerId === ids.customer && mayApply(town, one) && !one.lines[0]!.inAfterSale,
      );
      const { id } = last(bought.lines, (line) => !line.gift && piecesLeft(bought, line));
      return { orderNum: bought.orderNum, id, afterSaleType: 1 };
    },
  ],
  AfterSaleOrderList: ['customer'],
  AfterSaleOrderDetails: ['customer', afterSale('customer')],
  MyWalletPage: ['customer'],
  WithdrawDeposit: ['customer', {}],
  WithdrawDepositRules: { from: 'WithdrawDeposit', as: ['customer', {}], taps: ['规则'] },

  InformationListPage: ['customer'],
  InformationDetailsPage: ['customer', { newsId: '3001' }],
  VelmarSpeakPage: ['customer', { productId: '20115' }],
  ReportPostPage: [
    'customer',
    (town) => ({
      newsUserNickName: '王芳的小厨房',
      newsContent: town.posts[0]!.text,
      newsId: '3001',
      receiverId: ids.cloudStore,
      receiverRole: roles.cloudStore,
      senderRole: roles.customer,
      reportModule: 0,
    }),
  ],
  CloudChatPage: ['customer', { cloudStoreId: ids.secondCustomer, title: '陈建国' }],
  ConversationReportPage: [
    'customer',
    {
      source: 'report',
      otherPartyUserId: ids.secondCustomer,
      otherPartyUserRole: roles.cloudStore,
      userId: ids.customer,
      userRole: roles.cloudStore,
    },
  ],
  CloudSearchResult: ['customer', { keyWords: '饺子' }],
  AdtopicPage: ['customer'],
  TopicDetailsPage: ['customer', { topicId: '401' }],
  RecommendAttention: ['customer'],
  MyCloudPage: ['cloudStore', { userId: ids.cloudStore }],
  AttentionFans: ['cloudStore', { userId: ids.cloudStore }],
  StarCoverPage: [
    'cloudStore',
    (town) => ({
      starListPicture: last(town.starCovers, (one) => one.userId === ids.cloudStore).key,
    }),
  ],
  PublishContent: ['cloudStore', {}],
  SelectAdtopicPage: ['cloudStore', {}],
  TopicSearchPage: ['cloudStore', {}],
  ChoiceAddress: ['cloudStore', here],
  SelectGoodsPage: ['cloudStore', { source: 'select' }],
  AddGoodsPage: ['cloudStore'],
  GoodsShopPage: ['cloudStore', { title: '微醺巷酒业', supplyId: '8001' }],
  ApplyCloudPage: ['newcomer'],

  MyInformationPage: ['customer'],
  EditUserNickName: ['customer', { userNickName: '林小雨' }],
  MyCollectPage: ['customer', {}],
  GradeCentre: ['customer'],
  IntegralDetails: ['customer'],
  MemberStrategy: ['customer'],
  AboutUsPage: ['customer'],
  CompanyIntroduction: ['customer'],
  HelpAndCustomerService: ['customer'],
  ProblemDetails: { from: 'HelpAndCustomerService', as: ['customer'], taps: ['？'] },
  FeedbackPage: ['customer', {}],
  MyMsgHomePage: ['customer', { source: 'my' }],
  ChatPage: { from: 'MyMsgHomePage', as: ['customer', { source: 'my' }], taps: ['锦绣花园服务站'] },
  OrderMsgPage: ['customer', { source: 'my' }],
  ProductMsgPage: ['keeper', { source: 'ServiceStation' }],
  InstationMsgPage: ['customer', { source: 'my' }],
  InteractMsgPage: ['customer', { source: 'my' }],
  SystemMsgPage: ['customer', { source: 'my' }],
  SystemMsgDetails: ['customer', { messageDetail: page('announcement-pets') }],

  serviceHomePage: ['customer', {}],
  ServiceStationShop: ['customer', ofStation],
  ServiceSearchResult: ['customer', { ...ofStation, keywords: '果', productType: 'sellWell' }],
  LifeCircle: ['customer', {}],
  ACertainCircleOfLife: ['customer', ofStation],
  CircleLifeSearchResult: ['customer', ofStation],
  PublishCircleLife: ['customer', { lifeCircleId: '9006' }],
  myAllCircleInformation: ['customer', {}],
  LifeCircleHomePage: ['keeper', {}],
  DynamicManagement: ['keeper', { serviceStationLifeCircleId: '9006' }],
  StatisticsActivePersons: ['keeper', { title: '活跃人数', typeContent: 0 }],

  ApplyServiceStationPage: ['customer', {}],
  ApplyServiceStationPageTwo: [
    'secondCustomer',
    (_, ask) => ({ serviceStationData: ask('apply/serviceStationApplyInit') }),
  ],
  ServiceContract: ['keeper', {}],
  AuditingPage: ['pending', { title: '申请使用服务站', status: '审核中' }],
  ServiceStationEnter: ['keeper'],
  StoreManagementPage: ['keeper', ofStation],
  EditAnnouncementPage: ['keeper', (town) => ({ noticeContent: town.stations[0]!.notice })],
  EditBackgroundImgPage: [
    'keeper',
    {
      title: '生活圈背景图',
      param: 'serviceStationLifeCircleBackground',
      imgUrl: picture('station-01.webp'),
    },
  ],
  SeeImgPage: ['keeper', { title: '营业执照', businessLicense: picture('paper-licence.webp') }],
  CourierHomePage: ['keeper', ofStation],
  ManagementCourier: ['keeper'],
  StaffHomePage: ['keeper', ofStation],
  AddStaffPage: ['keeper'],
  OperationLogPage: ['keeper'],
  SmsUpPage: ['keeper', ofStation],
  UpCecordsPage: ['keeper', ofStation],
  DataHomePage: ['keeper', ofStation],
  MyCollectServicesPage: ['keeper', {}],
  LowPricePage: { from: 'MyCollectServicesPage', as: ['keeper', {}], taps: ['找低价'] },
  MyFootPrintPage: ['keeper', {}],
  MySupplierPage: ['keeper'],
  DiscountsPage: ['keeper'],
  InvitationPage: ['keeper'],

  SaleOrderListPage: ['keeper', {}],
  SaleOrderDetailsPage: [
    'keeper',
    (town) => ({ ...order(town, 'sale', is.paid), title: '待发货', orderStatus: is.paid }),
  ],
  ReplyCommentPage: {
    from: 'SaleOrderDetailsPage',
    as: [
      'keeper',
      (town) => ({ ...order(town, 'sale', is.done), title: '已完成', orderStatus: is.done }),
    ],
    taps: ['回复评论'],
  },
  ServiceLogisticsPage: ['keeper', (town) => order(town, 'sale', is.shipped)],
  AfterSaleOrderListPage: ['keeper', { index: 5, orderStatus: is.done }],
  AfterSaleDetailsPage: ['keeper', afterSale('sale')],
  GoodsAdministrationPage: ['keeper'],
  OneEvaluatePage: ['keeper', stationProduct],
  DataAnalysisPage: ['keeper'],
  OneDataPage: ['keeper', stationProduct],
  StocktakingListPage: ['keeper', {}],
  StocktakingDetils: [
    'keeper',
    (town) => ({ inventoryProductId: town.stocktakings[0]!.id, checkOne: 1 }),
  ],
  PurchaseOrderListPage: ['keeper', {}],
  PurchaseOrderDetailsPage: ['keeper', (town) => order(town, 'purchase', is.shipped)],
  RapidReplenishmentPage: ['keeper', (town) => order(town, 'purchase', is.received)],
  PurchaseAfterSaleOrderList: ['keeper'],
  PurchaseApplyRefundPage: {
    from: 'PurchaseAfterSaleOrderList',
    as: ['keeper'],
    taps: ['申请售后'],
  },
  PurchaseAfterSaleOrderDetails: ['keeper', afterSale('purchase')],
  SupplierStorePage: ['keeper', { supplierId: '8003' }],

  ExpressagePage: ['customer'],
  ExpressDetails2: [
    'customer',
    (town) => ({
      title: '快递详情',
      orderNum: waitingParcel(town).orderNum,
      userRole: parcelRoles.customer,
      index: 0,
    }),
  ],
  ExpressSearchResult: [
    'customer',
    (town) => ({ expressNumber: waitingParcel(town).expressNumber ?? '' }),
  ],
  AddressAdministrationPage: ['customer', { source: 2, source3: 'my' }],
  NewConstructionAddressPage: ['customer', { source: 2 }],
  NearbyStorePage: [
    'customer',
    (_, ask) => ({
      title: '附近服务站',
      source: 1,
      data: ask('station/nearbyServiceStation', here),
    }),
  ],
  ScanScreen: ['customer', { userRole: parcelRoles.customer }],
  ExpressPage: ['keeper'],
  ScanResultPage: ['keeper', (town) => ({ markingCode: waitingParcel(town).markingCode })],
  SearchResultPage: ['keeper', { expressOrderType: 0, checkHistory: 0 }],
  HistoryOrders: ['keeper', { index: 0 }],
  NewlyIncreasedPage: ['keeper'],
  DepositPage: ['keeper', { title: '新增寄存' }],

  RentingHomePage: ['customer'],
  RentSearchPage: ['customer', { source: 'house' }],
  HouseSearch: ['customer'],
  HouseSelect: ['customer', { title: '地铁周边' }],
  MapFindHouse: ['customer', { source: 'map', ...here }],
  HouseDetails: [
    'customer',
    (town) => {
      const { id, houseId: viewed } = last(
        town.houseViewings,
        (one) => one.userId === ids.customer,
      );
      return { houseId: viewed, source: 'appoint', reserveId: id, title: '预约详情' };
    },
  ],
  HousingReport: ['customer', { houseId }],
  AppointmentHouse: ['customer', { houseId }],
  AppointmentCenter: ['customer'],
  HouseOrder: ['customer'],
  PayMethod: ['customer', (town) => ({ orderNum: last(town.houseBookings).orderNum })],
  HouseCollection: ['customer'],
  BrowsingHistory: ['customer'],
  HousingResourcePage: ['landlord'],
  HRDetails: ['landlord', { houseId, role: 1 }],
  HousingHistoryPage: ['landlord'],
  AddHousingResourcePage: ['landlord', {}],
  AddHousingResourcePage2: {
    from: 'AddHousingResourcePage',
    as: ['landlord', { houseId: seededHouses.refused }],
    taps: ['下一步'],
  },
  AddHousingResourcePage3: {
    from: 'AddHousingResourcePage',
    as: ['landlord', { houseId: seededHouses.refused }],
    taps: ['下一步', '下一步'],
  },
  UploadIdentityCardPage: ['landlord', {}],
  UploadTitledeedPage: ['landlord', {}],
  UploadAttorneyPowerPage: ['landlord', {}],
  UploadReceiptPage: {
    from: 'HRDetails',
    as: ['landlord', { houseId: seededHouses.occupied, role: 1 }],
    taps: [/^查看$/],
  },
  HouseServiceStationPage: ['keeper', {}],
  HouseRecord: ['keeper', { serviceId: stationId, houseId }],
  OrderTable: { from: 'HouseServiceStationPage', as: ['keeper', {}], taps: ['预约'] },

  IssueOrderPage: [
    'customer',
    (_, ask) => ({
      data: ask('vehicle/type/allVehicleTypeInfo'),
      bannerPicture: picture('banner-freight.webp'),
    }),
  ],
  CargoPage: [
    'customer',
    (_, ask) => ({ cargoTypeArray: ask('code/itemTypeList').map(chip), refresh }),
  ],
  ExtraServicePage: [
    'customer',
    (_, ask) => ({
      ExtraServiceData: ask('vehicle/extra/service/allVehicleExtraService').map((one) => ({
        ...one,
        select: false,
      })),
      isSupportValue: '不保价',
      refresh,
    }),
  ],
  EstimatePricePage: [
    'customer',
    (town, ask) => {
      const { start, end, vehicleTypeId } = last(town.freightOrders);
      return {
        estimatePriceData: ask('vehicle/charge/estimatePriceDetail', {
          startLatitude: start.latitude,
          startLongitude: start.longitude,
          endLatitude: end.latitude,
          endLongitude: end.longitude,
          vehicleTypeId,
          insuredPrice: 0,
          startTime: timeText(town.now()),
        }),
      };
    },
  ],
  ChargeStandardPage: ['customer'],
  MotorcycleTypeIntroducePage: [
    'customer',
    (_, ask) => ({ carItem: last(ask('vehicle/type/allVehicleTypeInfo')) }),
  ],
  FastSendOrderList_c: ['customer', { source: 'f_c' }],
  FastSendOrderMap_c: ['customer', (town) => freight(town, freightIs.underWay)],
  FastSendOrderDetails: [
    'customer',
    (town) => ({ ...freight(town, freightIs.done), userRole: deliveryRoles.customer }),
  ],
  BargainListPage: ['customer', (town) => freight(town, freightIs.bargaining)],
  ConfirmReceiptPage: ['customer', (town) => freight(town, freightIs.delivered)],
  ShipperObjectionPage: [
    'customer',
    (town) => ({ ...freight(town, freightIs.delivered), title: '货主异议' }),
  ],
  ArbitrationDetailsPage: [
    'customer',
    (town) => ({ ...freight(town, freightIs.decided), userRole: deliveryRoles.customer }),
  ],
  IssueErrandOrderPage: ['customer', { bannerPicture: picture('banner-errands.webp') }],
  GoodsPage: [
    'customer',
    (_, ask) => ({ cargoTypeArray: ask('code/itemTypeList').map(chip), refresh }),
  ],
  ValuationRulePage: ['customer'],
  ErrandOrderMap_c: ['customer', (town) => errand(town, errandIs.underWay)],
  ErrandOrderDetails_c: ['customer', (town) => errand(town, errandIs.delivered)],

  ApplyFastSend: ['newcomer', {}],
  ApplyErrandPage: ['newcomer', {}],
  UploadIdentityCard: ['newcomer', { source: 1, editable: true }],
  UploadDrivingLicense: ['newcomer', { source: 1 }],
  FastSendOrderList: [
    'driver',
    (_, ask) => ({ source: 'f_d', data: ask('driver/driverSummaryInfo') }),
  ],
  BargainPage: [
    'driver',
    (town) => ({ ...freight(town, freightIs.driverAgreed), userRole: deliveryRoles.provider }),
  ],
  FastSendOrderMap_d: ['driver', (town) => freight(town, freightIs.underWay)],
  OrderCloseAccountPage: ['driver', (town) => freight(town, freightIs.arrived)],
  HistoryOrdersPage: ['driver', { source: 'f_d' }],
  StatementPage: ['driver', { source: 'f_d' }],
  ReceivingOrderSetPage: ['driver', (_, ask) => ({ data: ask('driver/driverWorkingSettingInit') })],
  GatheringCodePage: ['driver'],
  WXCodePage: { from: 'GatheringCodePage', as: ['driver'], taps: ['微信收款码'] },
  VehicleManagePage: ['driver'],
  AddVehiclePage: { from: 'VehicleManagePage', as: ['driver'], taps: ['绿色厢货'] },
  UploadMancar: [
    'driver',
    (_, ask) => ({ data: ask('vehicle/info/editVehicleInfoInit', vehicle) }),
  ],
  VehicleEarningsPage: [
    'driver',
    (_, ask) => {
      const item = last(ask('vehicle/motorcade/vehicleManageList'));
      return { id: item.id, item };
    },
  ],
  AddManageVehiclePage: ['driver', { title: '添加管理车辆' }],
  VehicleManageRequestPage: [
    'driver',
    (_, ask) => ({ title: '车辆管理请求', data: ask('vehicle/motorcade/vehicleManageApply') }),
  ],
  ErrandOrderDetails: [
    'rider',
    (town) => ({ ...errand(town, errandIs.underWay), userRole: deliveryRoles.provider }),
  ],

  OperationPage: ['newcomer'],
  ApplyCompanyPage: ['newcomer', {}],
  UploadBusinessLicense: ['newcomer', { editable: true }],
  SelectBrokerPage: ['newcomer', {}],
  BusinessAdministrationPage: ['companyOwner'],
  EnterpriseInformationPage: ['companyOwner'],
  LogisticsBrokerPage: [
    'companyOwner',
    { title: '企业物流经纪人', id: ids.broker, brokerManage: true },
  ],
  StaffManagementPage: ['companyOwner'],
  StaffDetails: ['companyOwner', { id: '4001' }],
  CompanyOrderList: ['companyOwner'],
  BillDetails: { from: 'CompanyOrderList', as: ['companyOwner'], taps: ['用车次数'] },
  RecruitmentOperationsPage: ['newcomer', { applyProgress: 0 }],
  SupplierRecruitment: ['newcomer', { number: '1' }],
  ApplyAreaAgentPage: ['newcomer', { title: '成为区县代理', source: 'areaAgent' }],
  PerfectInformationPage: [
    'pending',
    (town) => {
      approve(town, applicationOf(town, ids.pending, 'agent')!);
      return { source: 'areaAgent' };
    },
  ],
  ApplicationMaterialsPage: ['agent'],
  IncomeInformationPage: ['agent'],
  LogisticsBrokerHome: ['newcomer', { applyProgress: 0 }],
  LogisticsIncomePage: ['broker'],
  StatisticalDetail: {
    from: 'LogisticsIncomePage',
    as: ['broker'],
    taps: ['收入统计', '有限公司'],
  },
  LogisticsApplicationMaterialsPage: ['broker'],
  HistoricalPerformance: ['broker', (town) => ({ content: town.brokers[0]!.achievements })],
};

/** Tabs are no routes, and belong on the sheet all the same. */
export const tabs: Record<string, Detour> = {
  'Main.ShoppingMall': { from: 'Main', as: ['customer', { tab: 'ShoppingMall' }], taps: [] },
  'Main.CloudPage': { from: 'Main', as: ['customer', { tab: 'CloudPage' }], taps: [] },
  'Main.OrderList': { from: 'Main', as: ['customer', { tab: 'OrderList' }], taps: [] },
  'Main.My': { from: 'Main', as: ['customer', { tab: 'My' }], taps: [] },
  'ServiceStationEnter.Purchase': { from: 'ServiceStationEnter', as: ['keeper'], taps: [/^采购$/] },
  'ServiceStationEnter.List': { from: 'ServiceStationEnter', as: ['keeper'], taps: [/^进货单$/] },
  'ServiceStationEnter.My': { from: 'ServiceStationEnter', as: ['keeper'], taps: [/^我的$/] },
};

/** The lists once more, as seen by someone who has nothing in them. */
export const empties: { [Name in RouteName]?: Visit<Name> } = {
  Main: ['newcomer', { tab: 'OrderList' }],
  ShoppingCartPage: ['newcomer', { source: 'shoppingMall' }],
  AfterSaleOrderList: ['newcomer'],
  MyWalletPage: ['newcomer'],
  IntegralDetails: ['newcomer'],
  MyCollectPage: ['newcomer', {}],
  MyMsgHomePage: ['newcomer', { source: 'my' }],
  OrderMsgPage: ['newcomer', { source: 'my' }],
  InstationMsgPage: ['newcomer', { source: 'my' }],
  MyCloudPage: ['newcomer', { userId: ids.newcomer }],
  AttentionFans: ['newcomer', { userId: ids.newcomer }],
  CloudSearchResult: ['newcomer', { keyWords: '飞碟' }],
  HomeSearchResult: ['newcomer', { text: '飞碟', source: 'shopMall', source2: 'search' }],
  ServiceStationShop: ['newcomer', { serviceStationId: '7007' }],
  myAllCircleInformation: ['newcomer', {}],
  ExpressagePage: ['newcomer'],
  ExpressSearchResult: ['newcomer', { expressNumber: '404' }],
  AddressAdministrationPage: ['newcomer', { source: 2, source3: 'my' }],
  HouseSelect: ['newcomer', { title: '房源', keyWords: '飞碟' }],
  AppointmentCenter: ['newcomer'],
  HouseOrder: ['newcomer'],
  HouseCollection: ['newcomer'],
  BrowsingHistory: ['newcomer'],
  HousingResourcePage: ['newcomer'],
  HousingHistoryPage: ['newcomer'],
  FastSendOrderList_c: ['newcomer', { source: 'f_c' }],
  ServiceStationEnter: ['secondKeeper'],
  OperationLogPage: ['secondKeeper'],
  UpCecordsPage: ['secondKeeper', { serviceStationId: '7007' }],
  DataHomePage: ['secondKeeper', { serviceStationId: '7007' }],
  MyCollectServicesPage: ['secondKeeper', {}],
  MyFootPrintPage: ['secondKeeper', {}],
  MySupplierPage: ['secondKeeper'],
  DiscountsPage: ['secondKeeper'],
  InvitationPage: ['secondKeeper'],
  SaleOrderListPage: ['secondKeeper', {}],
  AfterSaleOrderListPage: ['secondKeeper', { index: 5, orderStatus: is.done }],
  GoodsAdministrationPage: ['secondKeeper'],
  DataAnalysisPage: ['secondKeeper'],
  StocktakingListPage: ['secondKeeper', {}],
  PurchaseOrderListPage: ['secondKeeper', {}],
  PurchaseAfterSaleOrderList: ['secondKeeper'],
  ExpressPage: ['secondKeeper'],
  HistoryOrders: ['secondKeeper', { index: 0 }],
  HouseServiceStationPage: ['secondKeeper', {}],
};
