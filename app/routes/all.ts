import { joining } from '@/api/joining';
import { accountsRoutes } from './accounts';
import { cloudRoutes } from './cloud';
import { enterpriseRoutes } from './enterprise';
import { expressRoutes } from './express';
import { freightCustomerRoutes } from './freight_customer';
import { freightDriverRoutes } from './freight_driver';
import { homeRoutes } from './home';
import { mallRoutes } from './mall';
import { ordersRoutes } from './orders';
import { personalRoutes } from './personal';
import { rentingRoutes } from './renting';
import type { Routes } from './route';
import { shellRoutes } from './shell';
import { stationRoutes } from './station';
import { stationTradeRoutes } from './station_trade';
import { storefrontRoutes } from './storefront';

export const routes: Routes = joining(shellRoutes)
  .and(accountsRoutes)
  .and(cloudRoutes)
  .and(mallRoutes)
  .and(homeRoutes)
  .and(ordersRoutes)
  .and(storefrontRoutes)
  .and(stationRoutes)
  .and(stationTradeRoutes)
  .and(expressRoutes)
  .and(rentingRoutes)
  .and(freightDriverRoutes)
  .and(freightCustomerRoutes)
  .and(enterpriseRoutes)
  .and(personalRoutes).all;
