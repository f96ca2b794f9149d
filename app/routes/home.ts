import { bar } from './headers';
import type { Routes } from './route';

export const homeRoutes = {
  SearchPage: {},
  HomeSearchResult: {},
  ChoiceLocationAddr: {
    screen: () => import('@/screens/home/ChoiceLocationAddr'),
    header: bar('选择定位信息', 'flatBold'),
  },
  ClassifyPage: {},
  ChoiceCity: { screen: () => import('@/screens/home/ChoiceCity') },
  ShoppingActivities: {},
  SelectedListing: {},
} satisfies Partial<Routes>;
