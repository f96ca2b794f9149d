import { bar, customerOrderTitle, greyText, largeText, text, titled } from './headers';
import type { Routes } from './route';

export const freightCustomerRoutes = {
  IssueOrderPage: {},
  CargoPage: { header: bar('货物', 'flat', { left: 'switch' }) },
  GoodsPage: { header: bar('物品信息', 'flatBold', { left: 'switch' }) },
  ExtraServicePage: { header: bar('额外服务', 'hairline', { left: 'switch' }) },
  EstimatePricePage: { header: bar('', 'flat') },
  ChargeStandardPage: { header: bar('', 'flat') },
  MotorcycleTypeIntroducePage: { header: bar('', 'flat') },
  FastSendOrderList_c: { header: bar('我的订单', 'flat', { left: 'switchLeft' }) },
  FastSendOrderMap_c: {
    identity: ['orderNum'],
    header: bar(customerOrderTitle, 'flat', {
      left: 'switchLeft',
      right: ({ orderStatus }) => Number(orderStatus) === 1 && greyText('取消订单', 'switch'),
    }),
  },
  ShipperObjectionPage: {
    identity: ['orderNum'],
    header: bar(titled(), 'flat', { right: largeText('提交', 'switch') }),
  },
  ArbitrationDetailsPage: {
    identity: ['orderNum'],
    header: bar('仲裁详情', 'hairline', { left: 'switchLeft' }),
  },
  BargainListPage: {
    identity: ['orderNum'],
    header: bar('议价列表', 'hairline', { right: text('取消订单', 'switch') }),
  },
  ConfirmReceiptPage: { identity: ['orderNum'], header: bar('确认收货', 'hairline') },
  IssueErrandOrderPage: {},
  ValuationRulePage: { header: bar('计价规则', 'flat') },
  ErrandOrderMap_c: {
    identity: ['orderNum'],
    header: bar('订单状态', 'flat', { left: 'switchLeft' }),
  },
  ErrandOrderDetails_c: { identity: ['orderNum'], header: bar('订单详情', 'flat') },
} satisfies Partial<Routes>;
