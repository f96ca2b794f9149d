import type { Coordinates, ProviderSummary, UserRole } from '@/api/delivery/delivery';
import type { WorkingSetting } from '@/api/delivery/driverSettings';
import type { FleetEntry, FleetRequest } from '@/api/delivery/fleets';
import type {
  DriverApplication,
  DrivingLicense,
  IdCardPictures,
  IdentityCard,
  RiderApplication,
} from '@/api/delivery/providerApplications';
import type { VehicleRecord } from '@/api/delivery/vehicles';

/** The driver's side or the rider's. */
export type ProviderSource = 'f_d' | 'e_d';

type OfOrder = { orderNum: string };

/** The status and the position that the opener last knew. */
type OnMap = OfOrder & { orderStatus?: number | string; location?: Coordinates };

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ApplyErrandPage: { data?: RiderApplication };
      StatementPage: { source: ProviderSource };
      HistoryOrdersPage: { source: ProviderSource; refresh?: () => void };
      ErrandOrderDetails: OnMap & { userRole?: UserRole };
      ApplyFastSend: { data?: DriverApplication };
      UploadIdentityCard: {
        data?: IdentityCard;
        /** 1 saves the driver's own card to the server; 2 hands the pictures back. */
        source: 1 | 2;
        editable: boolean;
        /** Gets the pictures with `source` 2. */
        refresh?: (pictures?: IdCardPictures & { id: string }) => void;
      };
      UploadDrivingLicense: { refresh?: () => void } & (
        | { /** The driver's own, saved to the server. */ source: 1; data?: DrivingLicense }
        | { /** A vehicle's, kept for its form. */ source: 2; data?: VehicleRecord }
      );
      FastSendOrderList: { source: ProviderSource; data: ProviderSummary };
      ReceivingOrderSetPage: { data: WorkingSetting };
      GatheringCodePage: undefined;
      WXCodePage: { codeType: '微信' | '支付宝'; codeImg: string; id: string };
      VehicleManagePage: undefined;
      AddVehiclePage: {
        title: '添加车辆' | '编辑车辆' | '管理车辆';
        data: VehicleRecord;
        /** Closes the refusal that it was opened from. */
        closeReview?: () => void;
      };
      UploadMancar: { data?: VehicleRecord; refresh?: () => void };
      VehicleEarningsPage: { id: string; item: FleetEntry };
      AddManageVehiclePage: { title: '添加管理车辆' | '加入车队' };
      VehicleManageRequestPage: {
        title: '车辆管理请求' | '车队管理请求';
        data: FleetRequest[];
      };
      BargainPage: OfOrder & {
        userRole: UserRole;
        /** The owner's: an offer of the driver to talk to. */
        recordId?: string;
        /** The owner's: runs once the accepted offer is paid. */
        refresh?: () => void;
      };
      FastSendOrderMap_d: OnMap;
      FastSendOrderDetails: OfOrder & { userRole: UserRole; refresh?: () => void };
      OrderCloseAccountPage: OfOrder & { refresh?: () => void };
    }
  }
}
