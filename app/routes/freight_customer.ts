import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { bar, customerOrderTitle, greyText, largeText, text, titled } from './headers';
import type { Routes } from './route';

export const freightCustomerRoutes = {
  IssueOrderPage: {
    screen: () => import('@/screens/freight_customer/freight/IssueOrderPage'),
  },
  CargoPage: {
    screen: () => import('@/screens/freight_customer/freight/CargoPage'),
    header: bar('货物', 'flat', { left: 'switch' }),
  },
  GoodsPage: {
    screen: () => import('@/screens/freight_customer/errand/GoodsPage'),
    header: bar('物品信息', 'flatBold', { left: 'switch' }),
  },
  ExtraServicePage: {
    screen: () => import('@/screens/freight_customer/freight/ExtraServicePage'),
    header: bar('额外服务', 'hairline', { left: 'switch' }),
  },
  EstimatePricePage: {
    screen: () => import('@/screens/freight_customer/prices/EstimatePricePage'),
    header: bar('', 'flat'),
  },
  ChargeStandardPage: {
    screen: () => import('@/screens/freight_customer/prices/ChargeStandardPage'),
    header: bar('', 'flat'),
  },
  MotorcycleTypeIntroducePage: {
    screen: () => import('@/screens/freight_customer/prices/MotorcycleTypeIntroducePage'),
    header: bar('', 'flat'),
  },
  FastSendOrderList_c: {
    screen: () => import('@/screens/freight_customer/orders/FastSendOrderList_c'),
    identity: ['source'],
    header: bar('我的订单', 'flat', { left: 'switchLeft' }),
  },
  FastSendOrderMap_c: {
    screen: () => import('@/screens/freight_customer/orders/FastSendOrderMap_c'),
    identity: ['orderNum'],
    header: bar(customerOrderTitle, 'flat', {
      left: 'switchLeft',
      right: ({ orderStatus }) =>
        Number(orderStatus) === FastSendOrderStatus.unpaid && greyText('取消订单', 'switch'),
    }),
  },
  ShipperObjectionPage: {
    screen: () => import('@/screens/freight_customer/receipt/ShipperObjectionPage'),
    identity: ['orderNum'],
    header: bar(titled(), 'flat', { right: largeText('提交', 'switch') }),
  },
  ArbitrationDetailsPage: {
    screen: () => import('@/screens/freight_customer/receipt/ArbitrationDetailsPage'),
    identity: ['orderNum'],
    header: bar('仲裁详情', 'hairline', { left: 'switchLeft' }),
  },
  BargainListPage: {
    screen: () => import('@/screens/freight_customer/orders/BargainListPage'),
    identity: ['orderNum'],
    header: bar('议价列表', 'hairline', { right: text('取消订单', 'switch') }),
  },
  ConfirmReceiptPage: {
    screen: () => import('@/screens/freight_customer/receipt/ConfirmReceiptPage'),
    identity: ['orderNum'],
    header: bar('确认收货', 'hairline'),
  },
  IssueErrandOrderPage: {
    screen: () => import('@/screens/freight_customer/errand/IssueErrandOrderPage'),
  },
  ValuationRulePage: {
    screen: () => import('@/screens/freight_customer/prices/ValuationRulePage'),
    header: bar('计价规则', 'flat'),
  },
  ErrandOrderMap_c: {
    screen: () => import('@/screens/freight_customer/orders/ErrandOrderMap_c'),
    identity: ['orderNum'],
    header: bar('订单状态', 'flat', { left: 'switchLeft' }),
  },
  ErrandOrderDetails_c: {
    screen: () => import('@/screens/freight_customer/orders/ErrandOrderDetails_c'),
    identity: ['orderNum'],
    header: bar('订单详情', 'flat'),
  },
} satisfies Partial<Routes>;
