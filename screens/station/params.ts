import type { SupplyProductRecord } from '@/api/station/buyerCenter';
import type { StationApplication } from '@/api/station/stationApplication';
import type { PictureKey } from './store/replacePicture';

/** What the dashboard hands to every entry of its grid. */
export type FromDashboard = {
  serviceStationId?: string;
  lifeCircleId?: string;
  source?: 'ServiceStation';
};

type OfLifeCircle = { source?: 'life'; serviceStationLifeCircleId?: string };

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ApplyServiceStationPage: { serviceStationData?: StationApplication; title?: string };
      ApplyServiceStationPageTwo: {
        serviceStationData: StationApplication;
        closeFirstStep?: () => void;
      };
      ServiceContract: { refresh?: () => void };
      ServiceStationEnter: undefined;
      StoreManagementPage: FromDashboard;
      EditAnnouncementPage: OfLifeCircle & { title?: string; noticeContent?: string };
      EditBackgroundImgPage: OfLifeCircle & { title: string; param: PictureKey; imgUrl?: string };
      SeeImgPage: {
        title: string;
        cardList?: (string | undefined)[];
        businessLicense?: string;
        serviceContract?: string;
      };
      CourierHomePage: FromDashboard;
      ManagementCourier: undefined;
      StaffHomePage: FromDashboard;
      AddStaffPage: undefined;
      OperationLogPage: undefined;
      SmsUpPage: FromDashboard;
      UpCecordsPage: { serviceStationId?: string };
      DataHomePage: FromDashboard;
      MyCollectServicesPage: { text?: string };
      LowPricePage: { goodsInfo?: SupplyProductRecord; productName?: string };
      MyFootPrintPage: { text?: string };
      MySupplierPage: undefined;
      DiscountsPage: undefined;
      InvitationPage: undefined;
      AuditingPage: {
        /** One of `ApplicationKind`; any other is drawn with the general texts. */
        title: string;
        /** "审核中" is under review, any other text refused. */
        status?: string;
        approvalRecommend?: string;
        /** Agents and brokers: the whole message, the button's label, and 0 to 6. */
        content?: string;
        btnText?: string;
        applyProgress?: number;
        source?: 'areaAgent' | 'logistics';
        /** The rider's or driver's application, handed back to its form. */
        data?: (ReactNavigation.RootParamList['ApplyErrandPage'] &
          ReactNavigation.RootParamList['ApplyFastSend'])['data'];
        serviceStationData?: StationApplication;
        /** The vehicle's. */
        id?: string;
        houseId?: string;
      };
    }
  }
}
