/*
 * Maps the renting routes to screens imported on demand: the landlord's pages and wizard, search
 * and map, the tenant's appointments and orders, payment, and the station's desk. Most headers are
 * a fixed title over the hairline look. A few take the title from the opener or hand the back
 * arrow to an action, and routes without a header draw their own top bar.
 */
import { accents } from '@/core/look/theme';
import { bar, text, titled } from './headers';
import type { Routes } from './route';

export const rentingRoutes = {
  HousingResourcePage: {
    // Both sides of the bar run actions: the arrow switchLeft, the history label switchRight. The
    // two must stay distinct, or the arrow and the label would do the same.
    screen: () => import('@/screens/renting/landlord/HousingResourcePage'),
    header: bar('房源', 'flat', { left: 'switchLeft', right: text('历史', 'switchRight') }),
  },
  AddHousingResourcePage: {
    // The wizard's first page sets no left, so its arrow goes back in the ordinary way. It is also
    // the only one of the three pages that lists houseId in its identity.
    screen: () => import('@/screens/renting/wizard/AddHousingResourcePage'),
    identity: ['houseId'],
    header: bar('新增房源', 'hairline'),
  },
  AddHousingResourcePage2: {
    // Pages 2 and 3 bear the first page's title but run switchLeft on the arrow, so the step back
    // goes through an action and not straight to the previous route.
    screen: () => import('@/screens/renting/wizard/AddHousingResourcePage2'),
    header: bar('新增房源', 'hairline', { left: 'switchLeft' }),
  },
  AddHousingResourcePage3: {
    screen: () => import('@/screens/renting/wizard/AddHousingResourcePage3'),
    header: bar('新增房源', 'hairline', { left: 'switchLeft' }),
  },
  UploadIdentityCardPage: {
    screen: () => import('@/screens/renting/wizard/certificates/UploadIdentityCardPage'),
    header: bar('身份证', 'hairline'),
  },
  UploadTitledeedPage: {
    screen: () => import('@/screens/renting/wizard/certificates/UploadTitledeedPage'),
    header: bar('所有权证', 'hairline'),
  },
  UploadAttorneyPowerPage: {
    screen: () => import('@/screens/renting/wizard/certificates/UploadAttorneyPowerPage'),
    header: bar('委托书', 'hairline'),
  },
  UploadReceiptPage: {
    screen: () => import('@/screens/renting/details/UploadReceiptPage'),
    header: bar('收据', 'hairline'),
  },
  HousingHistoryPage: {
    screen: () => import('@/screens/renting/landlord/HousingHistoryPage'),
    header: bar('历史', 'hairline'),
  },
  HRDetails: {
    // Both houseId and role are in the identity, so the same house under another role counts as a
    // different one.
    screen: () => import('@/screens/renting/details/HRDetails'),
    identity: ['houseId', 'role'],
  },
  PayMethod: {
    // Background and tint go together: the bar takes the renting colour, and white keeps what is
    // drawn on it readable. Change one and the other needs a look.
    screen: () => import('@/screens/renting/payment/PayMethod'),
    identity: ['orderNum'],
    header: bar('订单支付', 'flatBold', { background: accents.renting.bar, tint: '#fff' }),
  },
  RentingHomePage: { screen: () => import('@/screens/renting/home/RentingHomePage') },
  RentSearchPage: { screen: () => import('@/screens/renting/search/RentSearchPage') },
  HouseSearch: {
    screen: () => import('@/screens/renting/search/HouseSearch'),
    header: bar('房源搜索', 'hairline'),
  },
  HouseDetails: {
    // The title comes from the opener and has no fallback, so opening the page without parameters
    // leaves it empty, as the header test expects.
    screen: () => import('@/screens/renting/details/HouseDetails'),
    identity: ['houseId', 'reserveId', 'orderNum'],
    header: bar(titled(), 'hairline'),
  },
  HousingReport: {
    screen: () => import('@/screens/renting/leaser/HousingReport'),
    identity: ['houseId'],
    header: bar('房源举报', 'hairline'),
  },
  HouseSelect: {
    // Takes its title from the opener in the same way, empty when none is passed.
    screen: () => import('@/screens/renting/search/HouseSelect'),
    header: bar(titled(), 'hairline'),
  },
  AppointmentCenter: {
    screen: () => import('@/screens/renting/leaser/AppointmentCenter'),
    header: bar('预约中心', 'hairline'),
  },
  HouseOrder: {
    screen: () => import('@/screens/renting/leaser/HouseOrder'),
    header: bar('已定房源', 'hairline'),
  },
  HouseCollection: {
    screen: () => import('@/screens/renting/leaser/HouseCollection'),
    header: bar('收藏房源', 'hairline'),
  },
  AppointmentHouse: {
    // Shares its title with OrderTable below, but not its screen or its look, so the title alone
    // doesn't tell which of the two routes is open.
    screen: () => import('@/screens/renting/leaser/AppointmentHouse'),
    identity: ['houseId'],
    header: bar('预约看房', 'hairline'),
  },
  BrowsingHistory: {
    screen: () => import('@/screens/renting/leaser/BrowsingHistory'),
    header: bar('历史浏览', 'hairline'),
  },
  MapFindHouse: {
    screen: () => import('@/screens/renting/map/MapFindHouse'),
    header: bar('地图找房', 'flat'),
  },
  HouseServiceStationPage: {
    screen: () => import('@/screens/renting/desk/HouseServiceStationPage'),
    header: bar('租房代办', 'flat'),
  },
  HouseRecord: {
    // The desk's two pages about one house use flatBold, unlike the hairline of the tenant's
    // pages.
    screen: () => import('@/screens/renting/desk/HouseRecord'),
    identity: ['houseId'],
    header: bar('看房记录', 'flatBold'),
  },
  OrderTable: {
    screen: () => import('@/screens/renting/desk/OrderTable'),
    identity: ['houseId'],
    header: bar('预约看房', 'flatBold'),
  },
} satisfies Partial<Routes>;
