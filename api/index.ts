import { accounts } from './accounts';
import { addressBook } from './addressBook';
import { providerApplications } from './providerApplications';
import { collections } from './collections';
import { customerAfterSales, purchaseAfterSales, saleAfterSales } from './afterSale';
import { personalCenter } from './personalCenter';
import { help } from './help';
import { area } from './area';
import { companyBills } from './companyBills';
import { companyBrokers } from './companyBrokers';
import { companyStaff } from './companyStaff';
import { parcels } from './parcels';
import { cloudFeeds } from './cloudFeeds';
import { cloudPage } from './cloudPage';
import { publishing } from './publishing';
import { shelf } from './shelf';
import { posts } from './posts';
import { reports } from './reports';
import { cart, purchaseList } from './cart';
import { chat } from './chat';
import { delivery } from './delivery';
import { deliveryIssuing } from './deliveryIssuing';
import { deliveryTracking } from './deliveryTracking';
import { errands } from './errands';
import { evaluation } from './evaluation';
import { freightOrders } from './freightOrders';
import { checkout } from './checkout';
import { landlordHouses, stationHouses } from './houseLetting';
import { houses } from './houses';
import { houseSearch, leaserHouses } from './houseSeeking';
import { mall } from './mall';
import { messages } from './messages';
import { map } from './map';
import { orders } from './orders';
import { payments } from './payments';
import { pictures } from './pictures';
import type { Method } from './operation';
import { product } from './product';
import { agents } from './agents';
import { incomes } from './incomes';
import { home } from './home';
import { search } from './search';
import { purchases } from './purchases';
import { sales } from './sales';
import { settings } from './settings';
import { sharing } from './sharing';
import { start } from './start';
import { companyApplication } from './companyApplication';
import { lifeCircle } from './lifeCircle';
import { storefront } from './storefront';
import { buyerCenter } from './buyerCenter';
import { stationHome } from './stationHome';
import { stationGoods } from './stationGoods';
import { stocktaking } from './stocktaking';
import { stationAdmin } from './stationAdmin';
import { stationApplication } from './stationApplication';
import { vehicles } from './vehicles';
import { driverSettings } from './driverSettings';
import { fleets } from './fleets';
import { providerReports } from './providerReports';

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
export type RefusedState = 0 | 4 | 5 | 404 | 500 | 808 | 819;

/** What every call settles with: the data can only be read once the state was looked at. */
export type Reply<Data, State extends number = never> =
  | { state: 200; message: string; data: Data }
  | { state: RefusedState | State; message: string; data?: undefined };
