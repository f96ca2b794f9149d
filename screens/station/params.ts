/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ApplyServiceStationPage: undefined;
      ApplyServiceStationPageTwo: undefined;
      ServiceContract: undefined;
      ServiceStationEnter: undefined;
      StoreManagementPage: undefined;
      EditAnnouncementPage: { title?: string };
      EditBackgroundImgPage: { title: string };
      SeeImgPage: { title: string };
      CourierHomePage: undefined;
      ManagementCourier: undefined;
      StaffHomePage: undefined;
      AddStaffPage: undefined;
      OperationLogPage: undefined;
      SmsUpPage: undefined;
      UpCecordsPage: undefined;
      DataHomePage: undefined;
      MyCollectServicesPage: { text?: string };
      LowPricePage: undefined;
      MyFootPrintPage: { text?: string };
      MySupplierPage: undefined;
      DiscountsPage: undefined;
      InvitationPage: undefined;
      AuditingPage: { title: string };
    }
  }
}

export {};
