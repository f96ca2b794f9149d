import { bar, greyText, parcelAction, titled, type ParcelParams } from './headers';
import type { Routes } from './route';

export const expressRoutes = {
  ExpressPage: { screen: () => import('@/screens/express/desk/ExpressPage') },
  ScanResultPage: {
    screen: () => import('@/screens/express/desk/ScanResultPage'),
    identity: ['markingCode'],
    header: bar('扫描结果', 'flat', { left: 'switchLeft' }),
  },
  SearchResultPage: { screen: () => import('@/screens/express/desk/SearchResultPage') },
  HistoryOrders: {
    screen: () => import('@/screens/express/desk/HistoryOrders'),
    identity: ['index'],
    header: bar(({ index }) => (index === 0 ? '取件历史' : '发件历史'), 'hairline'),
  },
  NewlyIncreasedPage: {
    screen: () => import('@/screens/express/forms/NewlyIncreasedPage'),
    header: bar('新增代发', 'hairline'),
  },
  DepositPage: {
    screen: () => import('@/screens/express/forms/DepositPage'),
    header: bar(titled(), 'hairline'),
  },
  ExpressagePage: { screen: () => import('@/screens/express/hub/ExpressagePage') },
  NewConstructionAddressPage: {
    screen: () => import('@/screens/express/addresses/NewConstructionAddressPage'),
    header: bar('新建地址', 'hairline'),
  },
  AddressAdministrationPage: {
    screen: () => import('@/screens/express/addresses/AddressAdministrationPage'),
    header: bar('地址管理', 'hairline', { right: greyText('新建地址', 'switch') }),
  },
  NearbyStorePage: {
    screen: () => import('@/screens/express/addresses/NearbyStorePage'),
    header: bar(titled(), 'hairline'),
  },
  ExpressDetails2: {
    screen: () => import('@/screens/express/details/ExpressDetails2'),
    identity: ['orderNum'],
    header: bar<ParcelParams>(titled(), 'hairline', { left: 'switchLeft', right: parcelAction }),
  },
  ScanScreen: { screen: () => import('@/screens/express/scanner/ScanScreen') },
  ExpressSearchResult: {
    screen: () => import('@/screens/express/hub/ExpressSearchResult'),
    identity: ['expressNumber'],
    header: bar('查询结果', 'hairline', { left: 'switchLeft' }),
  },
} satisfies Partial<Routes>;
