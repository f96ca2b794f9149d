/*
 * Maps the tabs, the system error page and the component gallery, whose route loads the error page
 * unless EXPO_PUBLIC_SANDBOX is exactly '1'.
 */
import { bar } from './headers';
import type { Routes } from './route';

/**
 * One loader for two routes: the error page itself and Gallery when the flag is off.
 */
const errorPage = () => import('../CommonErrorPage');

export const shellRoutes = {
  Main: { screen: () => import('../MainTabs'), followsParams: true },
  CommonErrorPage: {
    screen: errorPage,
    header: bar('系统错误', 'flatBold'),
  },
  Gallery: {
    // Left out of the builds that people get.
    screen: process.env.EXPO_PUBLIC_SANDBOX === '1' ? () => import('../gallery') : errorPage,
    header: bar(({ section = '组件' }) => section, 'hairlineBold'),
  },
} satisfies Partial<Routes>;
