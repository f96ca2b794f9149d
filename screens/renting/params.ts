/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HousingResourcePage: undefined;
      AddHousingResourcePage: { houseId?: string; refresh?: () => void };
      AddHousingResourcePage2: undefined;
      AddHousingResourcePage3: undefined;
      UploadIdentityCardPage: undefined;
      UploadTitledeedPage: undefined;
      UploadAttorneyPowerPage: undefined;
      UploadReceiptPage: undefined;
      HousingHistoryPage: undefined;
      HRDetails: undefined;
      PayMethod: undefined;
      RentingHomePage: undefined;
      RentSearchPage: undefined;
      HouseSearch: undefined;
      HouseDetails: { title?: string };
      HousingReport: undefined;
      HouseSelect: { title: string };
      AppointmentCenter: undefined;
      HouseOrder: undefined;
      HouseCollection: undefined;
      AppointmentHouse: undefined;
      BrowsingHistory: undefined;
      MapFindHouse: undefined;
      HouseServiceStationPage: undefined;
      HouseRecord: undefined;
      OrderTable: undefined;
    }
  }
}

export {};
