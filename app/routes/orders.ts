/*
 * Maps the routes for orders, after-sales, payment and the wallet to screens imported on demand.
 * Most titles are fixed text, while the refund title and the button on the withdrawal page are
 * worked out from the parameters whenever the header is computed. Routes without a header draw
 * their own top bar.
 */
import { bar, text } from './headers';
import type { Routes } from './route';

export const ordersRoutes = {
  OrderListPage: { screen: () => import('@/screens/orders/order/OrderListPage') },
  OrderDetailsPage: {
    screen: () => import('@/screens/orders/order/OrderDetailsPage'),
    identity: ['orderNum'],
  },
  EvaluatePage: {
    screen: () => import('@/screens/orders/evaluate/EvaluatePage'),
    identity: ['orderNum'],
    header: bar('评价订单', 'hairlineBold', { left: 'switchLeft' }),
  },
  LogisticsPage: {
    screen: () => import('@/screens/orders/order/LogisticsPage'),
    identity: ['orderNum'],
    header: bar('物流进度', 'hairlineBold'),
  },
  ApplyAfterSalePage: {
    screen: () => import('@/screens/orders/afterSale/ApplyAfterSalePage'),
    identity: ['orderNum', 'id'],
    header: bar('申请售后', 'flatBold'),
  },
  ApplyRefundPage: {
    // Only the number 1 gives the title for returns and exchanges; 2, the string '1' and a missing
    // type all give the refund title.
    screen: () => import('@/screens/orders/afterSale/ApplyRefundPage'),
    identity: ['orderNum', 'id'],
    header: bar(
      ({ afterSaleType }) => (afterSaleType === 1 ? '申请退换货' : '申请退款'),
      'flatBold',
    ),
  },
  OrderAffirmPage: {
    screen: () => import('@/screens/orders/affirm/OrderAffirmPage'),
    identity: ['shoppingCartIdList'],
    header: bar('订单确认', 'hairlineBold'),
  },
  MyWalletPage: { screen: () => import('@/screens/orders/wallet/MyWalletPage') },
  WithdrawDeposit: {
    screen: () => import('@/screens/orders/wallet/WithdrawDeposit'),
    header: bar('提现', 'hairlineBold', {
      // Shown unless withoutRules is set: without parameters !undefined is true and the button
      // appears, while true makes the whole expression false, which Header takes as no button.
      right: ({ withoutRules }) => !withoutRules && text('提现规则', 'switchRight'),
    }),
  },
  WithdrawDepositRules: {
    screen: () => import('@/screens/orders/wallet/WithdrawDepositRules'),
    header: bar('提现规则', 'hairlineBold'),
  },
  AfterSaleOrderList: {
    screen: () => import('@/screens/orders/afterSale/AfterSaleOrderList'),
    header: bar('退款/售后', 'flatBold'),
  },
  AfterSaleOrderDetails: {
    screen: () => import('@/screens/orders/afterSale/AfterSaleOrderDetails'),
    identity: ['applyNumber'],
    header: bar('售后详情', 'flatBold'),
  },
  CheckstandPage: {
    // Without a header here, the screen has to draw its own top bar and its own way back.
    screen: () => import('@/screens/orders/checkstand/CheckstandPage'),
    identity: ['orderNum'],
  },
  PaySuccessPage: { screen: () => import('@/screens/orders/checkstand/PaySuccessPage') },
} satisfies Partial<Routes>;
