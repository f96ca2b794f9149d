import { accounts } from './personal/accounts';
import { addressBook } from './personal/addressBook';
import { providerApplications } from './delivery/providerApplications';
import { collections } from './personal/collections';
import { customerAfterSales, purchaseAfterSales, saleAfterSales } from './shopping/afterSale';
import { personalCenter } from './personal/personalCenter';
import { help } from './personal/help';
import { area } from './common/area';
import { companyBills } from './enterprise/companyBills';
import { companyBrokers } from './enterprise/companyBrokers';
import { companyStaff } from './enterprise/companyStaff';
import { parcels } from './station/parcels';
import { cloudFeeds } from './cloud/cloudFeeds';
import { cloudPage } from './cloud/cloudPage';
import { publishing } from './cloud/publishing';
import { shelf } from './cloud/shelf';
import { posts } from './cloud/posts';
import { reports } from './common/reports';
import { cart, purchaseList } from './shopping/cart';
import { chat } from './personal/chat';
import { delivery } from './delivery/delivery';
import { deliveryIssuing } from './delivery/deliveryIssuing';
import { deliveryTracking } from './delivery/deliveryTracking';
import { errands } from './delivery/errands';
import { evaluation } from './shopping/evaluation';
import { freightOrders } from './delivery/freightOrders';
import { checkout } from './shopping/checkout';
import { landlordHouses, stationHouses } from './renting/houseLetting';
import { houses } from './renting/houses';
import { houseSearch, leaserHouses } from './renting/houseSeeking';
import { mall } from './shopping/mall';
import { messages } from './personal/messages';
import { map } from './common/map';
import { orders } from './shopping/orders';
import { payments } from './shopping/payments';
import { pictures } from './common/pictures';
import type { Method } from './operation';
import { product } from './shopping/product';
import { agents } from './enterprise/agents';
import { incomes } from './enterprise/incomes';
import { home } from './common/home';
import { search } from './common/search';
import { purchases } from './station/purchases';
import { sales } from './station/sales';
import { settings } from './personal/settings';
import { sharing } from './common/sharing';
import { start } from './common/start';
import { companyApplication } from './enterprise/companyApplication';
import { lifeCircle } from './shopping/lifeCircle';
import { storefront } from './shopping/storefront';
import { buyerCenter } from './station/buyerCenter';
import { stationHome } from './station/stationHome';
import { stationGoods } from './station/stationGoods';
import { stocktaking } from './station/stocktaking';
import { stationAdmin } from './station/stationAdmin';
import { stationApplication } from './station/stationApplication';
import { vehicles } from './delivery/vehicles';
import { driverSettings } from './delivery/driverSettings';
import { fleets } from './delivery/fleets';
import { providerReports } from './delivery/providerReports';

/** The contract with the server, by path: the client speaks by it and the sandbox answers by it. */
export const api = {
  ...accounts,
  ...area,
  ...help,
  ...personalCenter,
  ...collections,
  ...providerApplications,
  ...companyBills,
  ...companyBrokers,
  ...companyStaff,
  ...parcels,
  ...cloudFeeds,
  ...cloudPage,
  ...posts,
  ...publishing,
  ...shelf,
  ...reports,
  ...chat,
  ...delivery,
  ...deliveryIssuing,
  ...deliveryTracking,
  ...errands,
  ...freightOrders,
  ...driverSettings,
  ...fleets,
  ...providerReports,
  ...checkout,
  ...mall,
  ...cart,
  ...purchaseList,
  ...messages,
  ...map,
  ...houses,
  ...landlordHouses,
  ...stationHouses,
  ...houseSearch,
  ...leaserHouses,
  ...sharing,
  ...addressBook,
  ...orders,
  ...customerAfterSales,
  ...saleAfterSales,
  ...purchaseAfterSales,
  ...evaluation,
  ...payments,
  ...pictures,
  ...product,
  ...purchases,
  ...sales,
  ...agents,
  ...incomes,
  ...home,
  ...search,
  ...settings,
  ...start,
  ...companyApplication,
  ...lifeCircle,
  ...storefront,
  ...stationHome,
  ...buyerCenter,
  ...stationAdmin,
  ...stationGoods,
  ...stocktaking,
  ...stationApplication,
  ...vehicles,
};

export type Api = typeof api;
export type Path = keyof Api;

export type PathOf<Verb extends Method> = {
  [P in Path]: Verb extends Api[P]['methods'][number] ? P : never;
}[Path];

type Types<P extends Path> = NonNullable<Api[P]['types']>;
export type ParamsOf<P extends Path> = Types<P>['params'];
export type DataOf<P extends Path> = Types<P>['data'];
export type ReplyOf<P extends Path> = Reply<DataOf<P>, Types<P>['state']>;

/**
 * States other than success that the app tells apart: 0 no usable reply came, 4 and 5 a new login is
 * needed, 404 unknown request, 500 server failure, 808 expired login, 819 sensitive text. The server
 * has others, whose message alone matters; an operation declares those that its screen acts on.
 */
type RefusedState = 0 | 4 | 5 | 404 | 500 | 808 | 819;

/** What every call settles with: the data can only be read once the state was looked at. */
export type Reply<Data, State extends number = never> =
  | { state: 200; message: string; data: Data }
  | { state: RefusedState | State; message: string; data?: undefined };
