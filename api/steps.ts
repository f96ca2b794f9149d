import type { Path } from './index';

/**
 * Operations that move on or take away what the asking screen shows. When the reply to one is lost
 * the screen loads again. Those that do harm when sent twice need `makeSure` instead.
 */
export const steps: ReadonlySet<Path> = new Set<Path>([
  'shoppingCard/changeShoppingCartProductNum',
  'shoppingCard/delShoppingCartProduct',

  // These toggle, but each reply tells the new state.
  'product/productAttentionOrCancel',
  'product/serviceStationPurchaseDetails',
  'order/comment/productCommentAgreeOrCancel',

  'order/status/userConfirmReceipt',
  'order/status/userCancelProductOrder',
  'order/status/userDelOrder',
  'order/status/userDelAfterSaleApply',
  'order/status/serviceStationRemindPayment',
  'order/status/serviceStationCancelOrder',
  'order/status/serviceStationDelivery',
  'order/status/serviceStationConfirmDelivery',
  'order/status/serviceStationConfirmUser',
  'order/status/serviceStationAfterSaleHandle',
  'order/status/serviceStationCancelPurchaseOrder',
  'order/status/serviceStationPurchaseOrderConfirm',
  'order/status/serviceStationDelOrder',
  'order/manage/serviceStationProductsOnShelve',
  'productStock/serviceStationInventoryOperation',

  'order/status/stationPickUp',
  'order/status/stationConfirmExpressOrder',
  'order/status/stationRefuseExpressOrder',
  'order/status/cancelSubstituteOrder',

  'order/status/deliveryOrderDelete',
  'order/bargain/driverConfirmBargaining',
  'order/bargain/ownerConfirmBargaining',
  'order/status/delErrandOrder',
  'order/status/errandOrderSubmitEvaluation',

  'vehicle/motorcade/confirmOrRefuseApply',
  'delivery/enterprise/staff/agreeDeliveryEnterpriseStaff',

  'houseLandlord/upHouseBaseInfo',
  'houseLandlord/takeOffHouseBaseInfo',
  'houseLandlord/deleteHouseBaseInfo',
  'houseLandlord/checkInHouse',
  'order/status/cancelHouseOrderDeal',
  'houseServiceStation/checkHouseStatus',
  'houseServiceStation/updateReserveInfoStatus',
  'houseLeaser/getLeaserCollectHouse',
  'houseLeaser/deleteLeaserCollectHouse',
  'houseLeaser/updateLeaserReserveTime',
  'houseLeaser/cancelLeaserReserveHouse',
  'houseLeaser/deleteHouseReserveInfo/:id',
  'houseLeaser/saveHouseRecordInfo',
  'order/status/deleteLeaserDecideHouse',

  'station/serverStationInformationUpdate',
  'station/deleteStationUser',
  'stationProduct/ignorePush',
  'stationProduct/delServiceStationCollect',
  'serviceStationPersonalCenter/delServiceStationBrowsingRecord',

  'common/userAgreeRecord',
  'common/cancelUserAgreeRecord',
  'chatMessage/endChat',
  'product/productCancelAttentionList',
  'station/serviceStationNotFocusList',
  'userPersonalCenter/messageSettings',
]);
