/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      OrderListPage: undefined;
      OrderDetailsPage: undefined;
      EvaluatePage: undefined;
      LogisticsPage: undefined;
      ApplyAfterSalePage: undefined;
      ApplyRefundPage: { afterSaleType: 1 | 2 };
      OrderAffirmPage: undefined;
      MyWalletPage: undefined;
      WithdrawDeposit: undefined;
      WithdrawDepositRules: undefined;
      AfterSaleOrderList: undefined;
      AfterSaleOrderDetails: undefined;
      CheckstandPage: undefined;
      PaySuccessPage: undefined;
    }
  }
}

export {};
