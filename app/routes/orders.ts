import { bar, text } from './headers';
import type { Routes } from './route';

export const ordersRoutes = {
  OrderListPage: { screen: () => import('@/screens/orders/order/OrderListPage') },
  OrderDetailsPage: {
    screen: () => import('@/screens/orders/order/OrderDetailsPage'),
    identity: ['orderNum'],
  },
  EvaluatePage: { header: bar('评价订单', 'hairlineBold', { left: 'switchLeft' }) },
  LogisticsPage: {
    screen: () => import('@/screens/orders/order/LogisticsPage'),
    identity: ['orderNum'],
    header: bar('物流进度', 'hairlineBold'),
  },
  ApplyAfterSalePage: { header: bar('申请售后', 'flatBold') },
  ApplyRefundPage: {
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
      right: ({ withoutRules }) => !withoutRules && text('提现规则', 'switchRight'),
    }),
  },
  WithdrawDepositRules: {
    screen: () => import('@/screens/orders/wallet/WithdrawDepositRules'),
    header: bar('提现规则', 'hairlineBold'),
  },
  AfterSaleOrderList: { header: bar('退款/售后', 'flatBold') },
  AfterSaleOrderDetails: { header: bar('售后详情', 'flatBold') },
  CheckstandPage: {
    screen: () => import('@/screens/orders/checkstand/CheckstandPage'),
    identity: ['orderNum'],
  },
  PaySuccessPage: { screen: () => import('@/screens/orders/checkstand/PaySuccessPage') },
} satisfies Partial<Routes>;
