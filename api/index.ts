import { cloudFeeds } from './cloud/cloudFeeds';
import { cloudPage } from './cloud/cloudPage';
import { posts } from './cloud/posts';
import { publishing } from './cloud/publishing';
import { shelf } from './cloud/shelf';
import { area } from './common/area';
import { home } from './common/home';
import { map } from './common/map';
import { pictures } from './common/pictures';
import { reports } from './common/reports';
import { search } from './common/search';
import { sharing } from './common/sharing';
import { start } from './common/start';
import { delivery } from './delivery/delivery';
import { deliveryIssuing } from './delivery/deliveryIssuing';
import { deliveryTracking } from './delivery/deliveryTracking';
import { driverSettings } from './delivery/driverSettings';
import { errands } from './delivery/errands';
import { fleets } from './delivery/fleets';
import { freightOrders } from './delivery/freightOrders';
import { providerApplications } from './delivery/providerApplications';
import { providerReports } from './delivery/providerReports';
import { vehicles } from './delivery/vehicles';
import { agents } from './enterprise/agents';
import { companyApplication } from './enterprise/companyApplication';
import { companyBills } from './enterprise/companyBills';
import { companyBrokers } from './enterprise/companyBrokers';
import { companyStaff } from './enterprise/companyStaff';
import { incomes } from './enterprise/incomes';
import type { Method } from './operation';
import { accounts } from './personal/accounts';
import { addressBook } from './personal/addressBook';
import { chat } from './personal/chat';
import { collections } from './personal/collections';
import { help } from './personal/help';
import { messages } from './personal/messages';
import { personalCenter } from './personal/personalCenter';
import { settings } from './personal/settings';
import { landlordHouses, stationHouses } from './renting/houseLetting';
import { houses } from './renting/houses';
import { houseSearch, leaserHouses } from './renting/houseSeeking';
import { customerAfterSales, purchaseAfterSales, saleAfterSales } from './shopping/afterSale';
import { cart, purchaseList } from './shopping/cart';
import { checkout } from './shopping/checkout';
import { evaluation } from './shopping/evaluation';
import { lifeCircle } from './shopping/lifeCircle';
import { mall } from './shopping/mall';
import { orders } from './shopping/orders';
import { payments } from './shopping/payments';
import { product } from './shopping/product';
import { storefront } from './shopping/storefront';
import { buyerCenter } from './station/buyerCenter';
import { parcels } from './station/parcels';
import { purchases } from './station/purchases';
import { sales } from './station/sales';
import { stationAdmin } from './station/stationAdmin';
import { stationApplication } from './station/stationApplication';
import { stationGoods } from './station/stationGoods';
import { stationHome } from './station/stationHome';
import { stocktaking } from './station/stocktaking';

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
