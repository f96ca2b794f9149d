/*
 * Maps the storefront's routes to screens imported on demand: the shop and its search, the life
 * circle, and the pages that manage it. Shop and search routes have no header and draw their own
 * top bar; the others with a header use a fixed title, save for the statistics page.
 */
import { bar, titled } from './headers';
import type { Routes } from './route';

export const storefrontRoutes = {
  serviceHomePage: { screen: () => import('@/screens/storefront/home/ServiceHomePage') },
  ServiceStationShop: {
    screen: () => import('@/screens/storefront/shop/ServiceStationShop'),
    identity: ['serviceStationId'],
  },
  ServiceSearchResult: {
    screen: () => import('@/screens/storefront/shop/ServiceSearchResult'),
    identity: ['serviceStationId'],
  },
  LifeCircle: {
    screen: () => import('@/screens/storefront/circle/LifeCircle'),
    header: bar('生活圈', 'hairlineBold'),
  },
  ACertainCircleOfLife: {
    // Combines an identity with followsParams, as no other route in this group does.
    screen: () => import('@/screens/storefront/circle/ACertainCircleOfLife'),
    identity: ['serviceStationId'],
    followsParams: true,
  },
  CircleLifeSearchResult: {
    screen: () => import('@/screens/storefront/circle/CircleLifeSearchResult'),
    identity: ['serviceStationId'],
  },
  PublishCircleLife: {
    screen: () => import('@/screens/storefront/circle/PublishCircleLife'),
    header: bar('发布', 'hairlineBold'),
    identity: ['lifeCircleId'],
  },
  myAllCircleInformation: {
    // The key begins with a small letter and the screen's path with a capital; openers must use
    // the key exactly as it stands.
    screen: () => import('@/screens/storefront/circle/MyAllCircleInformation'),
    header: bar('全部动态', 'hairlineBold'),
  },
  LifeCircleHomePage: {
    screen: () => import('@/screens/storefront/manage/LifeCircleHomePage'),
    header: bar('生活圈管理', 'flatBold'),
  },
  DynamicManagement: {
    screen: () => import('@/screens/storefront/manage/DynamicManagement'),
    header: bar('生活圈动态管理', 'flatBold'),
  },
  StatisticsActivePersons: {
    // An empty title counts as missing, so '' also shows 用户活跃人数统计, which the header test checks.
    screen: () => import('@/screens/storefront/manage/StatisticsActivePersons'),
    header: bar(titled('用户活跃人数统计'), 'hairline'),
    identity: ['typeContent'],
  },
} satisfies Partial<Routes>;
