/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SaleOrderListPage: undefined;
      SaleOrderDetailsPage: {
        title: string;
        orderNum: string;
        orderStatus: number;
        isCall?: number | '';
        type?: string;
        refresh?: () => void;
      };
      ReplyCommentPage: undefined;
      ServiceLogisticsPage: undefined;
      AfterSaleOrderListPage: undefined;
      AfterSaleDetailsPage: undefined;
      GoodsAdministrationPage: undefined;
      OneEvaluatePage: undefined;
      DataAnalysisPage: undefined;
      OneDataPage: { productId: string };
      StocktakingListPage: { productBarCode?: string; refresh?: () => void };
      PurchaseOrderListPage: {
        userProductOrderSearchType?: number | '';
        source?: string;
        refresh?: () => void;
      };
      StocktakingDetils: undefined;
      PurchaseOrderDetailsPage: {
        orderNum: string;
        orderStatus?: number | string;
        refresh?: () => void;
      };
      RapidReplenishmentPage: undefined;
      PurchaseApplyRefundPage: undefined;
      PurchaseAfterSaleOrderList: undefined;
      PurchaseAfterSaleOrderDetails: {
        applyNumber: string;
        afterSaleType: string | number;
        refresh?: () => void;
      };
      SupplierStorePage: { supplierId: string };
    }
  }
}

export {};
