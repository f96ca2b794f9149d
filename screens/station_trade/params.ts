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
        refresh?: () => void;
      };
      SaleOrderDetailsPage: {
        title: string;
        orderNum: string;
        orderStatus: number;
        isCall?: number | '';
        type?: string;
        refresh?: () => void;
      };
      ReplyCommentPage: {
        orderNum: string;
        productOrderCommentDto?: SaleReview;
        /** Told of the review once it has one more reply. */
        onReplied?: (review: SaleReview) => void;
      };
      ServiceLogisticsPage: { orderNum: string };
      AfterSaleOrderListPage: { index?: number; orderStatus?: number; refresh?: () => void };
      AfterSaleDetailsPage: { applyNumber: string; afterSaleType: number; refresh?: () => void };
      GoodsAdministrationPage: undefined;
      OneEvaluatePage: { productId: string };
      DataAnalysisPage: undefined;
      OneDataPage: { productId: string };
      StocktakingListPage: { productBarCode?: string; refresh?: () => void };
      StocktakingDetils: {
        inventoryProductId: string;
        /** 1 opens on the wrong counts. */
        checkOne: number;
      };
      PurchaseOrderListPage: {
        userProductOrderSearchType?: number | '';
        source?: string;
        refresh?: () => void;
      };
      PurchaseOrderDetailsPage: {
        orderNum: string;
        orderStatus?: number | string;
        refresh?: () => void;
      };
      RapidReplenishmentPage: { orderNum: string };
      PurchaseApplyRefundPage: { orderNum: string; refresh?: () => void } & (
        | { source: 1; data: ServedPurchase }
        /** The places of one product and of one of its lines. */
        | { source: 2; data: OpenPurchase; index: number | 'all'; index2: number | 'all' }
      );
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
