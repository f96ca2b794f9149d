/*
 * Maps the home area's route names to their screens, each behind a function so that its code is
 * imported only when that function is called. Just the location chooser has a header; the others
 * draw their own top bar.
 */
import { bar } from './headers';
import type { Routes } from './route';

/**
 * Checked against Routes, yet the object keeps its own exact keys.
 */
export const homeRoutes = {
  SearchPage: { screen: () => import('@/screens/home/search/SearchPage') },
  HomeSearchResult: { screen: () => import('@/screens/home/search/HomeSearchResult') },
  ChoiceLocationAddr: {
    screen: () => import('@/screens/home/place/ChoiceLocationAddr'),
    header: bar('选择定位信息', 'flatBold'),
  },
  ClassifyPage: { screen: () => import('@/screens/home/categories/ClassifyPage') },
  ChoiceCity: { screen: () => import('@/screens/home/place/ChoiceCity') },
  ShoppingActivities: { screen: () => import('@/screens/home/deals/ShoppingActivities') },
  SelectedListing: { screen: () => import('@/screens/home/deals/SelectedListing') },
} satisfies Partial<Routes>;
