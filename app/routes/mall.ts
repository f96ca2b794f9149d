/*
 * Maps the shop's routes to screens imported on demand; the product page and the cart have no
 * header and draw their own top bar.
 */
import { bar } from './headers';
import type { Routes } from './route';

export const mallRoutes = {
  AllEvaluatePage: {
    // The back arrow runs switchLeft in place of going back.
    screen: () => import('@/screens/mall/reviews/AllEvaluatePage'),
    identity: ['productId'],
    header: bar('全部评论', 'flatBold', { left: 'switchLeft' }),
  },
  ProductDetails: {
    screen: () => import('@/screens/mall/product/ProductDetails'),
    identity: ['productId', 'cloudStoreId', 'source'],
  },
  ShoppingCartPage: {
    screen: () => import('@/screens/mall/cart/ShoppingCartPage'),
    identity: ['source'],
  },
} satisfies Partial<Routes>;
