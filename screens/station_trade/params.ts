import type { OpenPurchase, ServedPurchase } from '@/api/shopping/afterSale';
import type { SaleReview } from '@/api/station/sales';

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SaleOrderListPage: {
        /** The tab, and the status that it lists. */
        index?: number;
        orderStatus?: number | '';
      };
      SaleOrderDetailsPage: {
        title: string;
        orderNum: string;
        orderStatus: number;
      };
      ReplyCommentPage: {
        orderNum: string;
        productOrderCommentDto?: SaleReview;
        /** Told of the review once it has one more reply. */
        onReplied?: (review: SaleReview) => void;
      };
      ServiceLogisticsPage: { orderNum: string };
      AfterSaleOrderListPage: { index?: number; orderStatus?: number };
      AfterSaleDetailsPage: { applyNumber: string; afterSaleType: number };
      GoodsAdministrationPage: undefined;
      OneEvaluatePage: { productId: string };
      DataAnalysisPage: undefined;
      OneDataPage: { productId: string };
      StocktakingListPage: { productBarCode?: string };
      StocktakingDetils: {
        inventoryProductId: string;
        /** 1 opens on the wrong counts. */
        checkOne: number;
      };
      PurchaseOrderListPage: {
        userProductOrderSearchType?: number | '';
        source?: string;
      };
      PurchaseOrderDetailsPage: {
        orderNum: string;
        orderStatus?: number | string;
      };
      RapidReplenishmentPage: { orderNum: string };
      PurchaseApplyRefundPage: { orderNum: string } & (
        | { source: 1; data: ServedPurchase }
        /** The places of one product and of one of its lines. */
        | { source: 2; data: OpenPurchase; index: number | 'all'; index2: number | 'all' }
      );
      PurchaseAfterSaleOrderList: undefined;
      PurchaseAfterSaleOrderDetails: {
        applyNumber: string;
        afterSaleType: string | number;
      };
      SupplierStorePage: { supplierId: string };
    }
  }
}
