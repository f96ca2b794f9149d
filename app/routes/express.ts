import { bar, greyText, parcelAction, titled, type ParcelParams } from './headers';
import type { Routes } from './route';

export const expressRoutes = {
  ExpressPage: {},
  ScanResultPage: { header: bar('扫描结果', 'flat', { left: 'switchLeft' }) },
  SearchResultPage: {},
  HistoryOrders: {
    header: bar(({ index }) => (index === 0 ? '取件历史' : '发件历史'), 'hairline'),
  },
  NewlyIncreasedPage: { header: bar('新增代发', 'hairline') },
  DepositPage: { header: bar(titled(), 'hairline') },
  ExpressagePage: {},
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
    header: bar<ParcelParams>(titled(), 'hairline', { left: 'switchLeft', right: parcelAction }),
  },
  ScanScreen: {},
  ExpressSearchResult: { header: bar('查询结果', 'hairline', { left: 'switchLeft' }) },
} satisfies Partial<Routes>;
