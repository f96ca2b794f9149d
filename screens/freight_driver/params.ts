import type { VehicleRecord } from '@/api/vehicles';

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ApplyErrandPage: { data?: object };
      StatementPage: undefined;
      HistoryOrdersPage: undefined;
      ErrandOrderDetails: {
        userRole?: number;
        location?: { longitude: number; latitude: number };
        orderStatus?: number | string;
        orderNum?: string;
        refresh?: () => void;
      };
      ApplyFastSend: { data?: object };
      UploadIdentityCard: undefined;
      UploadDrivingLicense: undefined;
      FastSendOrderList: undefined;
      ReceivingOrderSetPage: undefined;
      GatheringCodePage: undefined;
      WXCodePage: { codeType: '微信' | '支付宝' };
      VehicleManagePage: undefined;
      AddVehiclePage: { title: string; data: VehicleRecord; refresh?: () => void };
      UploadMancar: undefined;
      VehicleEarningsPage: undefined;
      AddManageVehiclePage: { title: string };
      VehicleManageRequestPage: { title: string };
      BargainPage: undefined;
      FastSendOrderMap_d: { orderStatus?: number | string };
      FastSendOrderDetails: { orderNum: string; userRole: number; refresh?: () => void };
      OrderCloseAccountPage: undefined;
    }
  }
}

export {};
