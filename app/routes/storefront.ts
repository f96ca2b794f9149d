import { bar, titled } from './headers';
import type { Routes } from './route';

export const storefrontRoutes = {
  LifeCircleHomePage: { header: bar('生活圈管理', 'flatBold') },
  DynamicManagement: { header: bar('生活圈动态管理', 'flatBold') },
  StatisticsActivePersons: { header: bar(titled('用户活跃人数统计'), 'hairline') },
  serviceHomePage: {},
  ServiceStationShop: {},
  ServiceSearchResult: {},
  LifeCircle: { header: bar('生活圈', 'hairlineBold') },
  ACertainCircleOfLife: {},
  CircleLifeSearchResult: {},
  PublishCircleLife: { header: bar('发布', 'hairlineBold') },
  myAllCircleInformation: { header: bar('全部动态', 'hairlineBold') },
} satisfies Partial<Routes>;
