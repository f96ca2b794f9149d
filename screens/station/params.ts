import type { SupplyProductRecord } from '@/api/station/buyerCenter';
import type { StationApplication } from '@/api/station/stationApplication';
import type { PictureKey } from './store/replacePicture';

type Refresh = { refresh?: () => void };

/** What the dashboard hands to every entry of its grid. */
export type FromDashboard = Refresh & {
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
      ServiceContract: Refresh;
      ServiceStationEnter: undefined;
      StoreManagementPage: FromDashboard;
      EditAnnouncementPage: Refresh & OfLifeCircle & { title?: string; noticeContent?: string };
      EditBackgroundImgPage: Refresh &
        OfLifeCircle & { title: string; param: PictureKey; imgUrl?: string };
      SeeImgPage: {
        title: string;
        cardList?: (string | undefined)[];
        businessLicense?: string;
        serviceContract?: string;
      };
      CourierHomePage: FromDashboard;
      ManagementCourier: Refresh;
      StaffHomePage: FromDashboard;
      AddStaffPage: Refresh;
      OperationLogPage: undefined;
      SmsUpPage: FromDashboard;
      UpCecordsPage: { serviceStationId?: string };
      DataHomePage: FromDashboard;
      MyCollectServicesPage: { text?: string };
      LowPricePage: { goodsInfo?: SupplyProductRecord; productName?: string };
      MyFootPrintPage: { text?: string };
      MySupplierPage: undefined;
      DiscountsPage: undefined;
      InvitationPage: Refresh;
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
