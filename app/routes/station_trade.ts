/*
 * Maps the station's trading routes to screens imported on demand: sales, after-sales, goods,
 * purchases, stocktaking and the supplier's store. Headers are mostly fixed titles; the two order
 * details pages take theirs from the opener or from the order's status. Stocktaking's list and the
 * supplier's store have no header and draw their own top bar.
 */
import { bar, boldText, purchaseOrderTitle, titled } from './headers';
import type { Routes } from './route';

export const stationTradeRoutes = {
  SaleOrderListPage: {
    // The sales list hands its arrow to switchLeft, while the purchase list below sets no left and
    // goes back in the ordinary way.
    screen: () => import('@/screens/station_trade/sales/SaleOrderListPage'),
    header: bar('销售订单', 'flatBold', { left: 'switchLeft' }),
  },
  SaleOrderDetailsPage: {
    // The title is whatever the opener passes and stays empty without one; the order number, not
    // the title, is the identity.
    screen: () => import('@/screens/station_trade/sales/SaleOrderDetailsPage'),
    identity: ['orderNum'],
    header: bar(titled(), 'flatBold', { left: 'switchLeft' }),
  },
  ReplyCommentPage: {
    screen: () => import('@/screens/station_trade/sales/ReplyCommentPage'),
    header: bar('评论详情', 'flatBold'),
  },
  ServiceLogisticsPage: {
    screen: () => import('@/screens/station_trade/sales/ServiceLogisticsPage'),
    identity: ['orderNum'],
    header: bar('服务站物流进度', 'hairlineBold'),
  },
  AfterSaleOrderListPage: {
    screen: () => import('@/screens/station_trade/afterSale/AfterSaleOrderListPage'),
    header: bar('销售售后订单', 'flatBold', { left: 'switchLeft' }),
  },
  AfterSaleDetailsPage: {
    // PurchaseAfterSaleOrderDetails has the same title and the same identity, but this route also
    // runs switchLeft on the arrow. Keep the two apart when changing either.
    screen: () => import('@/screens/station_trade/afterSale/AfterSaleDetailsPage'),
    identity: ['applyNumber'],
    header: bar('售后详情', 'flatBold', { left: 'switchLeft' }),
  },
  GoodsAdministrationPage: {
    // The data label runs the switch action and doesn't depend on the parameters, so it is built
    // once and shared by each header this route computes.
    screen: () => import('@/screens/station_trade/goods/GoodsAdministrationPage'),
    header: bar('商品管理', 'hairlineBold', { right: boldText('数据', 'switch') }),
  },
  OneEvaluatePage: {
    screen: () => import('@/screens/station_trade/goods/OneEvaluatePage'),
    identity: ['productId'],
    header: bar('单品评价', 'hairlineBold'),
  },
  DataAnalysisPage: {
    screen: () => import('@/screens/station_trade/goods/DataAnalysisPage'),
    header: bar('商品数据分析', 'hairlineBold'),
  },
  OneDataPage: {
    screen: () => import('@/screens/station_trade/goods/OneDataPage'),
    identity: ['productId'],
    header: bar('单品数据', 'hairlineBold'),
  },
  PurchaseOrderListPage: {
    screen: () => import('@/screens/station_trade/purchases/PurchaseOrderListPage'),
    header: bar('订单', 'flatBold'),
  },
  StocktakingListPage: {
    // Identified by the bar code, whereas the details page below uses inventoryProductId.
    screen: () => import('@/screens/station_trade/stocktaking/StocktakingListPage'),
    identity: ['productBarCode'],
  },
  StocktakingDetils: {
    screen: () => import('@/screens/station_trade/stocktaking/StocktakingDetils'),
    identity: ['inventoryProductId'],
    header: bar('盘库详情', 'flatBold'),
  },
  PurchaseOrderDetailsPage: {
    // The title helper is passed as a function, so bar calls it again with each new set of
    // parameters: status 2 gives 待收货 and a missing one gives 已取消. The status is not in the
    // identity, so a new status alone doesn't make it another order.
    screen: () => import('@/screens/station_trade/purchases/PurchaseOrderDetailsPage'),
    identity: ['orderNum'],
    header: bar(purchaseOrderTitle, 'flatBold', { left: 'switchLeft' }),
  },
  RapidReplenishmentPage: {
    screen: () => import('@/screens/station_trade/replenishment/RapidReplenishmentPage'),
    identity: ['orderNum'],
    header: bar('快速采购', 'flatBold'),
  },
  PurchaseApplyRefundPage: {
    // Identified by the order number alone, while ApplyAfterSalePage among the orders routes,
    // which has the same title, also lists id.
    screen: () => import('@/screens/station_trade/afterSale/PurchaseApplyRefundPage'),
    identity: ['orderNum'],
    header: bar('申请售后', 'flatBold'),
  },
  PurchaseAfterSaleOrderList: {
    screen: () => import('@/screens/station_trade/afterSale/PurchaseAfterSaleOrderList'),
    header: bar('退款/售后', 'flatBold'),
  },
  PurchaseAfterSaleOrderDetails: {
    screen: () => import('@/screens/station_trade/afterSale/PurchaseAfterSaleOrderDetails'),
    identity: ['applyNumber'],
    header: bar('售后详情', 'flatBold'),
  },
  SupplierStorePage: {
    // With no header here, the top bar is the screen's own business.
    screen: () => import('@/screens/station_trade/supplier/SupplierStorePage'),
    identity: ['supplierId'],
  },
} satisfies Partial<Routes>;
