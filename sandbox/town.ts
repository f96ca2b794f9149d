/*
 * Builds the sandbox's whole state, a Town, and hands each caller a copy to change at will.
 * emptyTown joins the empty fields of the areas into one object, the seeds then fill it in a fixed
 * order, and createTown keeps the result in `seeded` as a template for calls within the next
 * minute. What callers get is a lazyCopy of that template with a clock of its own, so a test that
 * alters its town leaves the next one untouched.
 */
import { joining } from '@/api/joining';
import { emptyAccounts, seedAccounts } from '@/sandbox/areas/accounts/accounts';
import { emptySettings, seedSettings } from '@/sandbox/areas/accounts/settings';
import { seedCloudStores } from '@/sandbox/areas/cloud/seedCloudStores';
import { seedPosts } from '@/sandbox/areas/cloud/seedPosts';
import { seedCompanies } from '@/sandbox/areas/enterprise/company/seedCompanies';
import { seedCompanyRides } from '@/sandbox/areas/enterprise/company/seedRides';
import { seedAgency } from '@/sandbox/areas/enterprise/partners/agency';
import { seedPartners } from '@/sandbox/areas/enterprise/partners/seedPartners';
import { emptyParcels } from '@/sandbox/areas/express/parcels/parcels';
import { seedParcels } from '@/sandbox/areas/express/parcels/seedParcels';
import { seedAddressBook } from '@/sandbox/areas/express/seedAddresses';
import { seedDelivery } from '@/sandbox/areas/freight/seeds';
import { emptyDocuments } from '@/sandbox/areas/freight_driver/applications';
import { emptyFleets } from '@/sandbox/areas/freight_driver/fleets';
import { seedProviderApplications } from '@/sandbox/areas/freight_driver/seedApplications';
import { seedVehicles } from '@/sandbox/areas/freight_driver/seedVehicles';
import { emptyUpdates } from '@/sandbox/areas/home/updates';
import { seedCarts } from '@/sandbox/areas/mall/seeds/seedCarts';
import { seedMall } from '@/sandbox/areas/mall/seeds/seedMall';
import { seedAfterSales } from '@/sandbox/areas/orders/afterSale/seedAfterSales';
import { emptyCheckstand } from '@/sandbox/areas/orders/checkstand';
import { emptyConfirmations } from '@/sandbox/areas/orders/quotes';
import { seedOrders } from '@/sandbox/areas/orders/seedOrders';
import { seedWallets } from '@/sandbox/areas/orders/wallet';
import { seedChats } from '@/sandbox/areas/personal/chat/seedChats';
import { seedCollections } from '@/sandbox/areas/personal/collections';
import { emptyHelp } from '@/sandbox/areas/personal/help/help';
import { emptyMemberships, seedMemberships } from '@/sandbox/areas/personal/membership';
import { seedAnnouncements } from '@/sandbox/areas/personal/messages/messages';
import { seedNotices } from '@/sandbox/areas/personal/messages/seedNotices';
import { emptyHouses } from '@/sandbox/areas/renting/houses';
import { seedHouses } from '@/sandbox/areas/renting/seedHouses';
import { seedStationApplications } from '@/sandbox/areas/station/application';
import { seedBuyerCenter } from '@/sandbox/areas/station/buyer/seedBuyer';
import { emptySupplierTies } from '@/sandbox/areas/station/buyer/suppliers';
import { emptySms, seedSms } from '@/sandbox/areas/station/sms';
import { seedStationLog } from '@/sandbox/areas/station/staff';
import { seedShelf } from '@/sandbox/areas/station_trade/goods/seedShelf';
import { emptyStocktakings } from '@/sandbox/areas/station_trade/goods/stocktakings';
import { emptyLifeCircles } from '@/sandbox/areas/storefront/lifeCircle';
import { seedLifeCircles } from '@/sandbox/areas/storefront/seedLifeCircles';
import { emptyAddressBook } from '@/sandbox/books/addresses';
import { emptyApplications } from '@/sandbox/books/applications';
import { emptyBanners, seedBanners } from '@/sandbox/books/banners';
import { emptyBrokers } from '@/sandbox/books/brokers';
import { emptyCompanies } from '@/sandbox/books/companies';
import { emptyErrands } from '@/sandbox/books/delivery/errands';
import { emptyFreightOrders } from '@/sandbox/books/delivery/freightOrders';
import { emptyProviders } from '@/sandbox/books/delivery/providers';
import { emptyCarts } from '@/sandbox/books/goods/cart';
import { emptyFootprints } from '@/sandbox/books/goods/footprints';
import { emptyGoods } from '@/sandbox/books/goods/goods';
import { emptySellers } from '@/sandbox/books/goods/sellers';
import { emptyShelves } from '@/sandbox/books/goods/shelves';
import { emptyMoney } from '@/sandbox/books/money';
import { emptyNumbers } from '@/sandbox/books/numbers';
import { emptyAfterSales } from '@/sandbox/books/orders/afterSales';
import { emptyCoupons } from '@/sandbox/books/orders/coupons';
import { emptyProductOrders } from '@/sandbox/books/orders/order';
import { emptyPayables } from '@/sandbox/books/payables';
import { emptyPeople } from '@/sandbox/books/people';
import { emptyPictures } from '@/sandbox/books/pictures';
import { seedStations } from '@/sandbox/books/places/seedStations';
import { emptyStations } from '@/sandbox/books/places/stations';
import { seedResidents } from '@/sandbox/books/residents';
import { emptyChats } from '@/sandbox/books/social/chats';
import { emptyNotices } from '@/sandbox/books/social/notices';
import { emptyPosts } from '@/sandbox/books/social/posts';
import { emptyReports } from '@/sandbox/books/social/reports';
import { emptyStarCovers } from '@/sandbox/books/social/starCovers';
import { seedTrade } from './areas/station_trade/seedTrade';
import { lazyCopy } from './server/copy';

/** How the next call of a path is answered, whatever its handler would say. */
export type Planned = {
  path: string;
  state?: number;
  message?: string;
  /** Milliseconds until the reply leaves. */
  delay?: number;
  /** The connection breaks before the call is heard. */
  drop?: boolean;
  /** The connection breaks after the town has acted: only the reply is lost. */
  lose?: boolean;
  /** The town acts, and its success carries no data. */
  bare?: boolean;
};

/**
 * A call as it is noted in the town's `heard` list. `params` is unknown, so whoever reads it must
 * narrow it first, and a header that wasn't sent reads as undefined.
 */
type Heard = {
  method: string;
  path: string;
  params: unknown;
  headers: Record<string, string | undefined>;
  /** 0 for a dropped call. */
  state: number;
};

/**
 * `ahead` is held by the closure and shared by both functions, so they must stay a pair:
 * moveClock(3_600_000) makes the next now() an hour later, while the machine's time still runs on
 * underneath. moveClock adds to what went before, and a negative amount turns the clock back.
 */
function newClock(ahead: number) {
  return {
    now: () => Date.now() + ahead,
    moveClock: (milliseconds: number) => {
      ahead += milliseconds;
    },
  };
}

/**
 * `heard` and `planned` are new arrays at every call, so a newly built town starts without calls
 * or plans. The fields of all areas share one object, so their names must differ; a test looks for
 * any that are declared twice.
 */
const emptyTown = (ahead: number) =>
  joining({
    ...newClock(ahead),
    /** Milliseconds that every reply is late. */
    lag: 0,
    heard: [] as Heard[],
    planned: [] as Planned[],
  })
    // One line an area.
    .and(emptyPeople())
    .and(emptyStations())
    .and(emptyApplications())
    .and(emptyAccounts())
    .and(emptySettings())
    .and(emptyPictures())
    .and(emptyBanners())
    .and(emptyUpdates())
    .and(emptyChats())
    .and(emptyBrokers())
    .and(emptyHelp())
    .and(emptyMemberships())
    .and(emptyCompanies())
    .and(emptyParcels())
    .and(emptyProviders())
    .and(emptyDocuments())
    .and(emptyFleets())
    .and(emptyFreightOrders())
    .and(emptyErrands())
    .and(emptyHouses())
    .and(emptyMoney())
    .and(emptyNotices())
    .and(emptyNumbers())
    .and(emptyPayables())
    .and(emptyPosts())
    .and(emptyShelves())
    .and(emptyStarCovers())
    .and(emptyReports())
    .and(emptyCheckstand())
    .and(emptySellers())
    .and(emptyGoods())
    .and(emptyLifeCircles())
    .and(emptySms())
    .and(emptyFootprints())
    .and(emptySupplierTies())
    .and(emptyCarts())
    .and(emptyProductOrders())
    .and(emptyCoupons())
    .and(emptyAfterSales())
    .and(emptyStocktakings())
    .and(emptyConfirmations())
    .and(emptyAddressBook()).all;

/**
 * Inferred from emptyTown, so an area's fields enter the type by its `.and` line alone. Seeds
 * return nothing: they can fill these fields but not add new ones to the type.
 */
export type Town = ReturnType<typeof emptyTown>;

// In this order: a later seed may build on what an earlier one laid out.
const seeds: ((town: Town) => void)[] = [
  // People and the shared books.
  seedResidents,
  seedStations,
  seedAccounts,
  seedSettings,
  seedPartners,
  seedAgency,
  seedBanners,
  seedCompanies,
  seedWallets,
  seedMall,
  seedPosts,
  seedCarts,
  seedAddressBook,
  seedProviderApplications,
  seedVehicles,
  seedDelivery,
  seedCompanyRides,
  // Areas.
  seedHouses,
  seedLifeCircles,
  seedStationApplications,
  seedStationLog,
  seedSms,
  seedOrders,
  seedAfterSales,
  seedTrade,
  seedShelf,
  seedCollections,
  seedBuyerCenter,
  seedMemberships,
  seedChats,
  seedAnnouncements,
  seedCloudStores,
  seedParcels,
  seedNotices,
];

/**
 * The last town that was seeded, and the time on its own clock when the seeds were done. It is
 * never handed out itself: createTown returns copies of it.
 */
let seeded: { town: Town; at: number } | undefined;

/** The town as it stands before anyone has used the app; its clock may be ahead of the machine's. */
export function createTown(ahead = 0): Town {
  // The time the new town should show, compared with the template's. If that stands at 12:00:00, a
  // call for 12:00:40 gets a copy; one for 12:01:05, or for 11:59:00, seeds anew. So a call with a
  // large `ahead` seeds again, and so does the next one without it.
  const now = Date.now() + ahead;
  // Seeds are dated from their moment, so an old town isn't copied.
  if (!seeded || now < seeded.at || now > seeded.at + 60_000) {
    // The clock is set before the seeds run, so that what they date by town.now() is in the town's
    // time rather than the machine's.
    const town = emptyTown(ahead);
    for (const seed of seeds) seed(town);
    // Stored only once every seed has run; if one throws, `seeded` keeps its old value.
    seeded = { town, at: town.now() };
  }
  // newClock replaces the template's two clock functions in the copy. With the old ones, moveClock
  // in one town would shift the `ahead` that other copies read, and the template's too. The copy's
  // clock starts from the `ahead` of this call, so what the seeds dated may be up to a minute
  // older than the town's now().
  return Object.assign(lazyCopy(seeded.town), newClock(ahead));
}
