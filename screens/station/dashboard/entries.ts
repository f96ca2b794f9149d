/*
 * Holds the tiles and order counters of the station dashboard as constant tables. `entriesOf` fits
 * the tiles to one loaded dashboard, while each row of `counters` ties a title and a field name to
 * the route, tab and order state it stands for.
 */
import { orderStates } from '@/api/shopping/orders';
import type { Dashboard } from '@/api/station/stationHome';

const entries = [
  { title: '快递服务', img: 'icon_fw_sy_kuaidi', route: 'ExpressPage' },
  { title: '租房服务', img: 'icon_fw_sy_zufang', route: 'HouseServiceStationPage' },
  { title: '店铺管理', img: 'icon_fw_sy_dianpu', route: 'StoreManagementPage' },
  { title: '商品管理', img: 'icon_fw_sy_goods', route: 'GoodsAdministrationPage' },
  { title: '盘库管理', img: 'icon_fw_sy_panku', route: 'StocktakingListPage' },
  { title: '消息中心', img: 'icon_fw_sy_notice', route: 'MyMsgHomePage' },
  { title: '数据分析', img: 'icon_fw_sy_data', route: 'DataHomePage' },
  { title: '合作快递', img: 'icon_fw_sy_hezuo', route: 'CourierHomePage' },
  { title: '生活圈管理', img: 'icon_fw_sy_life', route: 'LifeCircleHomePage' },
  { title: '短信充值', img: 'icon_fw_sy_sms', route: 'SmsUpPage' },
  { title: '员工管理', img: 'icon_fw_sy_staff', route: 'StaffHomePage' },
] as const;

/**
 * Copies the message entry instead of writing to it, so the shared table stays the same between
 * calls. The life circle tile is kept only when `lifeCircleSate` is exactly 0; with an undefined
 * state the 11 entries become 10.
 */
export const entriesOf = ({ lifeCircleSate }: Dashboard, unreadMessages?: number) =>
  entries
    .filter(({ route }) => route !== 'LifeCircleHomePage' || lifeCircleSate === 0)
    .map((entry) => (entry.route === 'MyMsgHomePage' ? { ...entry, unreadMessages } : entry));

/**
 * Shared by the first four counters. The after-sale one has its own route but the same
 * `orderStates.done` as the completed one, so the status alone can't tell those two apart.
 */
const route = 'SaleOrderListPage';

/** `index` is the list's tab, `orderStatus` what it lists. */
export const counters = [
  { title: '待付款', field: 'toBePaid', route, index: 1, orderStatus: orderStates.unpaid },
  { title: '待发货', field: 'consignment', route, index: 2, orderStatus: orderStates.paid },
  {
    title: '待收货',
    field: 'goodsToBeReceived',
    route,
    index: 3,
    orderStatus: orderStates.shipped,
  },
  { title: '已完成', field: 'completed', route, index: 4, orderStatus: orderStates.done },
  {
    title: '退换/售后',
    field: 'afterSale',
    route: 'AfterSaleOrderListPage',
    index: 5,
    orderStatus: orderStates.done,
  },
] as const;
