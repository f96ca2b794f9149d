import { bar } from './headers';
import type { Routes } from './route';

export const shellRoutes = {
  Main: { screen: () => import('../MainTabs'), followsParams: true },
  CommonErrorPage: {
    screen: () => import('../CommonErrorPage'),
    header: bar('系统错误', 'flatBold'),
  },
  Gallery: {
    // Left out of the builds that people get.
    screen: process.env.EXPO_PUBLIC_SANDBOX === '1' ? () => import('../gallery') : undefined,
    header: bar(({ section = '组件' }) => section, 'hairlineBold'),
  },
} satisfies Partial<Routes>;
