import { ErrandOrderStatus } from '@/api/delivery/errands';
import { bar, driverOrderTitle, greyText, largeText, text, titled } from './headers';
import type { Routes } from './route';

export const freightDriverRoutes = {
  ApplyErrandPage: {
    screen: () => import('@/screens/freight_driver/application/ApplyErrandPage'),
    header: bar('申请使用跑腿', 'hairlineBold'),
  },
  StatementPage: {
    screen: () => import('@/screens/freight_driver/report/StatementPage'),
    identity: ['source'],
    header: bar('统计报表', 'flat'),
  },
  HistoryOrdersPage: {
    screen: () => import('@/screens/freight_driver/history/HistoryOrdersPage'),
    header: bar('历史订单', 'flat', { left: 'switchLeft' }),
  },
  ErrandOrderDetails: {
    screen: () => import('@/screens/freight_driver/errand/ErrandOrderDetails'),
    identity: ['orderNum'],
    header: bar('订单详情', 'flat', {
      left: 'switchLeft',
      right: ({ orderStatus }) =>
        Number(orderStatus) === ErrandOrderStatus.taken && text('取消订单', 'switch'),
    }),
  },
  ApplyFastSend: {
    screen: () => import('@/screens/freight_driver/application/ApplyFastSend'),
    header: bar('申请使用同城快送', 'hairline'),
  },
  UploadIdentityCard: {
    screen: () => import('@/screens/freight_driver/documents/UploadIdentityCard'),
    header: bar('身份证', 'hairline'),
  },
  UploadDrivingLicense: {
    screen: () => import('@/screens/freight_driver/documents/UploadDrivingLicense'),
    header: bar(({ source }) => (source === 2 ? '行驶证照' : '驾驶证照'), 'hairline'),
  },
  FastSendOrderList: {
    screen: () => import('@/screens/freight_driver/hall/FastSendOrderList'),
  },
  ReceivingOrderSetPage: {
    screen: () => import('@/screens/freight_driver/settings/ReceivingOrderSetPage'),
    header: bar('接单设置', 'hairline'),
  },
  GatheringCodePage: {
    screen: () => import('@/screens/freight_driver/settings/GatheringCodePage'),
    header: bar('收款码', 'hairline', { left: 'switchLeft' }),
  },
  WXCodePage: {
    screen: () => import('@/screens/freight_driver/settings/WXCodePage'),
    identity: ['codeType'],
    header: bar(({ codeType = '' }) => `${codeType}收款码`, 'hairline', {
      left: 'switchLeft',
      right: { ...largeText('更换', 'switch'), color: '#666666', inset: 2 },
    }),
  },
  VehicleManagePage: {
    screen: () => import('@/screens/freight_driver/vehicles/VehicleManagePage'),
    header: bar('车辆', 'flat'),
  },
  AddVehiclePage: {
    screen: () => import('@/screens/freight_driver/vehicles/AddVehiclePage'),
    identity: ['title'],
    header: bar(titled(), 'hairline', {
      right: ({ title }) => title === '编辑车辆' && greyText('删除车辆', 'switch'),
    }),
  },
  UploadMancar: {
    screen: () => import('@/screens/freight_driver/documents/UploadMancar'),
    header: bar('人车合照', 'hairline'),
  },
  VehicleEarningsPage: {
    screen: () => import('@/screens/freight_driver/fleet/VehicleEarningsPage'),
    identity: ['id'],
    header: bar('成员车辆收益', 'flat'),
  },
  AddManageVehiclePage: {
    screen: () => import('@/screens/freight_driver/fleet/AddManageVehiclePage'),
    identity: ['title'],
    header: bar(titled(), 'hairline'),
  },
  VehicleManageRequestPage: {
    screen: () => import('@/screens/freight_driver/fleet/VehicleManageRequestPage'),
    identity: ['title'],
    header: bar(titled(), 'hairline', { left: 'switch' }),
  },
  BargainPage: {
    screen: () => import('@/screens/freight_driver/bargain/BargainPage'),
    identity: ['orderNum'],
  },
  FastSendOrderMap_d: {
    screen: () => import('@/screens/freight_driver/trip/FastSendOrderMap_d'),
    identity: ['orderNum'],
    header: bar(driverOrderTitle, 'flat', { left: 'switchLeft' }),
  },
  FastSendOrderDetails: {
    screen: () => import('@/screens/freight_driver/trip/FastSendOrderDetails'),
    identity: ['orderNum'],
    header: bar('订单详情', 'hairline', { left: 'switchLeft' }),
  },
  OrderCloseAccountPage: {
    screen: () => import('@/screens/freight_driver/trip/OrderCloseAccountPage'),
    identity: ['orderNum'],
    header: bar('订单结算', 'hairline', { left: 'switchLeft' }),
  },
} satisfies Partial<Routes>;
