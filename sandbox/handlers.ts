import type { Api } from '@/api';
import { accountActs, accountHandlers } from '@/sandbox/areas/accounts/accounts';
import { settingsActs, settingsHandlers } from '@/sandbox/areas/accounts/settings';
import { cloudPageHandlers } from '@/sandbox/areas/cloud/cloudPage';
import { feedHandlers } from '@/sandbox/areas/cloud/feeds';
import { postActs, postHandlers } from '@/sandbox/areas/cloud/posts';
import { publishingHandlers } from '@/sandbox/areas/cloud/publishing';
import { reportHandlers } from '@/sandbox/areas/cloud/reports';
import { shelfHandlers } from '@/sandbox/areas/cloud/shelf';
import { areaHandlers } from '@/sandbox/areas/common/area';
import { clockActs } from '@/sandbox/areas/common/clock';
import { mapHandlers } from '@/sandbox/areas/common/map';
import { pictureHandlers } from '@/sandbox/areas/common/pictures';
import { pushActs } from '@/sandbox/areas/common/push';
import { sharingHandlers } from '@/sandbox/areas/common/sharing';
import { startHandlers } from '@/sandbox/areas/common/start';
import { companyActs } from '@/sandbox/areas/enterprise/company/acts';
import { companyApplicationHandlers } from '@/sandbox/areas/enterprise/company/application';
import { companyBillHandlers } from '@/sandbox/areas/enterprise/company/bills';
import { companyBrokerHandlers } from '@/sandbox/areas/enterprise/company/brokers';
import { companyStaffHandlers } from '@/sandbox/areas/enterprise/company/staff';
import { agencyActs } from '@/sandbox/areas/enterprise/partners/agency';
import { agentHandlers } from '@/sandbox/areas/enterprise/partners/applications';
import { incomeHandlers } from '@/sandbox/areas/enterprise/partners/incomes';
import { addressBookHandlers } from '@/sandbox/areas/express/addressBook';
import { parcelActs } from '@/sandbox/areas/express/parcels/acts';
import { parcelHandlers } from '@/sandbox/areas/express/parcels/handlers';
import { deliveryActs } from '@/sandbox/areas/freight/acts';
import { errandHandlers } from '@/sandbox/areas/freight/errands';
import { freightOrderHandlers } from '@/sandbox/areas/freight/freightOrders';
import { providerHandlers } from '@/sandbox/areas/freight/providers';
import { deliveryIssuingHandlers } from '@/sandbox/areas/freight_customer/issuing';
import { deliveryTrackingHandlers } from '@/sandbox/areas/freight_customer/tracking';
import { providerApplicationHandlers } from '@/sandbox/areas/freight_driver/applications';
import { fleetActs, fleetHandlers } from '@/sandbox/areas/freight_driver/fleetHandlers';
import { providerReportHandlers } from '@/sandbox/areas/freight_driver/reports';
import { driverSettingHandlers } from '@/sandbox/areas/freight_driver/settings';
import { vehicleHandlers } from '@/sandbox/areas/freight_driver/vehicles';
import { homeHandlers } from '@/sandbox/areas/home/home';
import { updateActs } from '@/sandbox/areas/home/updates';
import { cartActs, cartHandlers } from '@/sandbox/areas/mall/cart';
import { mallHandlers } from '@/sandbox/areas/mall/mall';
import { productHandlers } from '@/sandbox/areas/mall/product';
import { purchaseListHandlers } from '@/sandbox/areas/mall/purchaseList';
import { searchHandlers } from '@/sandbox/areas/mall/search';
import {
  afterSaleActs,
  customerAfterSaleHandlers,
} from '@/sandbox/areas/orders/afterSale/customer';
import { purchaseAfterSaleHandlers } from '@/sandbox/areas/orders/afterSale/purchases';
import { saleAfterSaleHandlers } from '@/sandbox/areas/orders/afterSale/sales';
import { checkoutHandlers } from '@/sandbox/areas/orders/checkout';
import { checkstandActs, checkstandHandlers } from '@/sandbox/areas/orders/checkstand';
import { customerOrderHandlers, orderActs } from '@/sandbox/areas/orders/customerOrders';
import { evaluationHandlers } from '@/sandbox/areas/orders/evaluation';
import { walletActs, walletHandlers } from '@/sandbox/areas/orders/wallet';
import { centerHandlers } from '@/sandbox/areas/personal/center';
import { chatActs, chatHandlers } from '@/sandbox/areas/personal/chat/chat';
import { collectionHandlers } from '@/sandbox/areas/personal/collections';
import { helpHandlers } from '@/sandbox/areas/personal/help/help';
import { messageActs, messageHandlers } from '@/sandbox/areas/personal/messages/messages';
import { houseActs } from '@/sandbox/areas/renting/acts';
import { houseHandlers } from '@/sandbox/areas/renting/details';
import { landlordHandlers } from '@/sandbox/areas/renting/landlord';
import { leaserHandlers } from '@/sandbox/areas/renting/leaser';
import { houseSearchHandlers } from '@/sandbox/areas/renting/search';
import { stationHouseHandlers } from '@/sandbox/areas/renting/station';
import { stationApplicationHandlers } from '@/sandbox/areas/station/application';
import { buyerCenterHandlers } from '@/sandbox/areas/station/buyer/handlers';
import { supplierActs } from '@/sandbox/areas/station/buyer/suppliers';
import { dashboardHandlers } from '@/sandbox/areas/station/dashboard';
import { smsHandlers } from '@/sandbox/areas/station/sms';
import { staffHandlers } from '@/sandbox/areas/station/staff';
import { storeHandlers } from '@/sandbox/areas/station/store';
import { stocktakingHandlers } from '@/sandbox/areas/station_trade/goods/counting';
import { stationGoodsActs, stationGoodsHandlers } from '@/sandbox/areas/station_trade/goods/shelf';
import { lifeCircleActs, lifeCircleHandlers } from '@/sandbox/areas/storefront/lifeCircle';
import { storefrontActs, storefrontHandlers } from '@/sandbox/areas/storefront/shop';
import { applicationActs } from '@/sandbox/books/applications';
import type { Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { purchaseHandlers } from './areas/station_trade/purchases';
import { saleHandlers } from './areas/station_trade/sales';

export const handlers: Handlers<Api> = {
  ...accountHandlers,
  ...areaHandlers,
  ...helpHandlers,
  ...centerHandlers,
  ...collectionHandlers,
  ...providerApplicationHandlers,
  ...companyBillHandlers,
  ...companyBrokerHandlers,
  ...companyStaffHandlers,
  ...parcelHandlers,
  ...mallHandlers,
  ...searchHandlers,
  ...agentHandlers,
  ...incomeHandlers,
  ...homeHandlers,
  ...feedHandlers,
  ...cloudPageHandlers,
  ...postHandlers,
  ...publishingHandlers,
  ...shelfHandlers,
  ...reportHandlers,
  ...cartHandlers,
  ...purchaseListHandlers,
  ...deliveryIssuingHandlers,
  ...deliveryTrackingHandlers,
  ...errandHandlers,
  ...freightOrderHandlers,
  ...providerHandlers,
  ...mapHandlers,
  ...houseHandlers,
  ...landlordHandlers,
  ...stationHouseHandlers,
  ...houseSearchHandlers,
  ...leaserHandlers,
  ...chatHandlers,
  ...messageHandlers,
  ...sharingHandlers,
  ...addressBookHandlers,
  ...pictureHandlers,
  ...checkstandHandlers,
  ...checkoutHandlers,
  ...customerOrderHandlers,
  ...saleHandlers,
  ...stationGoodsHandlers,
  ...stocktakingHandlers,
  ...purchaseHandlers,
  ...customerAfterSaleHandlers,
  ...saleAfterSaleHandlers,
  ...purchaseAfterSaleHandlers,
  ...evaluationHandlers,
  ...walletHandlers,
  ...productHandlers,
  ...settingsHandlers,
  ...startHandlers,
  ...companyApplicationHandlers,
  ...vehicleHandlers,
  ...fleetHandlers,
  ...providerReportHandlers,
  ...driverSettingHandlers,
  ...stationApplicationHandlers,
  ...dashboardHandlers,
  ...buyerCenterHandlers,
  ...smsHandlers,
  ...staffHandlers,
  ...storeHandlers,
  ...lifeCircleHandlers,
  ...storefrontHandlers,
};

export const acts: Acts = {
  ...accountActs,
  ...agencyActs,
  ...applicationActs,
  ...cartActs,
  ...chatActs,
  ...clockActs,
  ...companyActs,
  ...houseActs,
  ...lifeCircleActs,
  ...storefrontActs,
  ...messageActs,
  ...parcelActs,
  ...postActs,
  ...deliveryActs,
  ...fleetActs,
  ...pushActs,
  ...supplierActs,
  ...updateActs,
  ...checkstandActs,
  ...orderActs,
  ...afterSaleActs,
  ...stationGoodsActs,
  ...walletActs,
  ...settingsActs,
};
