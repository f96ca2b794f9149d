/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ExpressPage: undefined;
      ScanResultPage: undefined;
      SearchResultPage: undefined;
      HistoryOrders: { index: number };
      NewlyIncreasedPage: undefined;
      DepositPage: { title: string };
      ExpressagePage: undefined;
      NewConstructionAddressPage: undefined;
      AddressAdministrationPage: undefined;
      NearbyStorePage: { title: string };
      ExpressDetails2: {
        title: string;
        userRole?: number;
        isToday?: boolean | '';
        index?: number;
        orderStatus?: number | string;
      };
      ScanScreen: undefined;
      ExpressSearchResult: undefined;
    }
  }
}

export {};
