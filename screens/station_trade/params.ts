/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SaleOrderListPage: undefined;
      SaleOrderDetailsPage: { title: string };
      ReplyCommentPage: undefined;
      ServiceLogisticsPage: undefined;
      AfterSaleOrderListPage: undefined;
      AfterSaleDetailsPage: undefined;
      GoodsAdministrationPage: undefined;
      OneEvaluatePage: undefined;
      DataAnalysisPage: undefined;
      OneDataPage: undefined;
      StocktakingListPage: { productBarCode?: string; refresh?: () => void };
      PurchaseOrderListPage: {
        userProductOrderSearchType?: number | '';
        source?: string;
        refresh?: () => void;
      };
      StocktakingDetils: undefined;
      PurchaseOrderDetailsPage: { orderStatus?: number | string };
      RapidReplenishmentPage: undefined;
      PurchaseApplyRefundPage: undefined;
      PurchaseAfterSaleOrderList: undefined;
      PurchaseAfterSaleOrderDetails: undefined;
      SupplierStorePage: { supplierId: string };
    }
  }
}

export {};
