/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      IssueOrderPage: undefined;
      CargoPage: undefined;
      GoodsPage: undefined;
      ExtraServicePage: undefined;
      EstimatePricePage: undefined;
      ChargeStandardPage: undefined;
      MotorcycleTypeIntroducePage: undefined;
      FastSendOrderList_c: {
        /** Freight or errands. */
        source: 'f_c' | 'e_c';
        deliveryConsumerRole?: number;
        refresh?: () => void;
      };
      FastSendOrderMap_c: {
        orderStatus?: number | string;
        orderNum?: string;
        refresh?: () => void;
      };
      ShipperObjectionPage: { title: string };
      ArbitrationDetailsPage: undefined;
      BargainListPage: undefined;
      ConfirmReceiptPage: undefined;
      IssueErrandOrderPage: undefined;
      ValuationRulePage: undefined;
      ErrandOrderMap_c: undefined;
      ErrandOrderDetails_c: { orderNum: string; userRole?: number; refresh?: () => void };
    }
  }
}

export {};
