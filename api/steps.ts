import type { Path } from './index';

/**
 * Steps that somebody else may have taken first. When one is refused, the screen that asked loads
 * again and its question closes.
 */
export const contested: ReadonlySet<Path> = new Set<Path>([
  'order/status/userConfirmReceipt',
  'order/status/userCancelProductOrder',
  'order/status/userDelOrder',
  'order/status/userRemindEnterprise',
  'order/status/serviceStationPurchaseOrderConfirm',
  'order/status/serviceStationCancelPurchaseOrder',
  'order/status/serviceStationDelOrder',
  'order/status/serviceStationRemindSuplier',

  'order/status/serviceStationRemindPayment',
  'order/status/serviceStationCancelOrder',
  'order/status/serviceStationDelivery',
  'order/status/serviceStationConfirmDelivery',
  'order/status/serviceStationConfirmUser',
  'order/status/serviceStationAfterSaleHandle',

  'order/status/stationPickUp',
  'order/status/stationConfirmExpressOrder',
  'order/status/stationRefuseExpressOrder',
  'order/status/stationPackagePieces',
  'order/status/cancelSubstituteOrder',

  'order/status/cancelDeliveryOrder',
  'order/status/cancelErrandOrder',
  'order/bargain/driverConfirmBargaining',
  'order/bargain/ownerConfirmBargaining',
  'order/status/reachStartPoint',
  'order/status/loadingCompleted',
  'order/status/reachEndPoint',

  'houseServiceStation/checkHouseStatus',
  'houseServiceStation/updateReserveInfoStatus',
  'houseLeaser/updateLeaserReserveTime',
  'houseLeaser/cancelLeaserReserveHouse',
  'houseLeaser/saveHouseRecordInfo',
]);

/**
 * Operations that move on or take away what the asking screen shows. When the reply to one is lost
 * the screen loads again. Those that do harm when sent twice need `makeSure` as well.
 */
export const steps: ReadonlySet<Path> = new Set<Path>([
  ...contested,

  'shoppingCard/changeShoppingCartProductNum',
  'shoppingCard/delShoppingCartProduct',

  // These toggle, but each reply tells the new state.
  'product/productAttentionOrCancel',
  'product/serviceStationPurchaseDetails',
  'order/comment/productCommentAgreeOrCancel',

  'order/status/userDelAfterSaleApply',
  'order/manage/serviceStationProductsOnShelve',
  'productStock/serviceStationInventoryOperation',

  'order/status/deliveryOrderDelete',
  'order/status/delErrandOrder',
  'order/status/errandOrderSubmitEvaluation',

  'vehicle/motorcade/confirmOrRefuseApply',
  'delivery/enterprise/staff/agreeDeliveryEnterpriseStaff',

  'houseLandlord/upHouseBaseInfo',
  'houseLandlord/takeOffHouseBaseInfo',
  'houseLandlord/deleteHouseBaseInfo',
  'houseLandlord/checkInHouse',
  'order/status/cancelHouseOrderDeal',
  'houseLeaser/getLeaserCollectHouse',
  'houseLeaser/deleteLeaserCollectHouse',
  'houseLeaser/deleteHouseReserveInfo/:id',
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
