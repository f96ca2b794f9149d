import type { Coordinates, UserRole } from '@/api/delivery/delivery';
import type { EarlierErrand, Estimate } from '@/api/delivery/deliveryIssuing';
import type { VehicleTypeInfo } from '@/api/delivery/freightOrders';
import type { ExtraRow, TypeChip } from './freight/drafts';

type OfOrder = { orderNum: string };

type Place = Coordinates & { detailAddress: string };

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      IssueOrderPage: { data: VehicleTypeInfo[]; bannerPicture?: string };
      CargoPage: {
        cargoTypeArray: TypeChip[];
        volume?: string;
        itemType?: string;
        itemTypeId?: string;
        cargoWeight?: string;
        imgsArr?: string[];
        refresh: () => void;
      };
      GoodsPage: {
        cargoTypeArray: TypeChip[];
        itemType?: string;
        itemTypeId?: string;
        index?: number;
        num?: number;
        img?: string | null;
        remark?: string;
        refresh: (picture?: string | null, weight?: number) => void;
      };
      ExtraServicePage: {
        ExtraServiceData: ExtraRow[];
        isSupportValue: '保价' | '不保价';
        money?: string;
        remark?: string;
        refresh: () => void;
      };
      EstimatePricePage: { estimatePriceData: Estimate };
      ChargeStandardPage: undefined;
      MotorcycleTypeIntroducePage: { carItem: VehicleTypeInfo };
      FastSendOrderList_c: {
        /** Freight or errands. */
        source: 'f_c' | 'e_c';
        deliveryConsumerRole?: number;
        refresh?: () => void;
      };
      FastSendOrderMap_c: OfOrder & { orderStatus?: number | string };
      ShipperObjectionPage: OfOrder & {
        title: '货主异议' | '司机异议';
        /** Runs once the objection is sent and its outcome left. */
        refresh?: () => void;
      };
      ArbitrationDetailsPage: OfOrder & { userRole: UserRole; refresh?: () => void };
      BargainListPage: OfOrder;
      ConfirmReceiptPage: OfOrder;
      IssueErrandOrderPage: {
        /** An earlier errand to order again. */
        data?: '' | EarlierErrand;
        bannerPicture?: string;
        /** For a shop order, whose addresses and number the opener gives. */
        source?: 'serviceMerchants';
        detailAddress1?: Place;
        detailAddress2?: Place;
        areaId?: string;
        suborderNumber?: string;
      };
      ValuationRulePage: undefined;
      ErrandOrderMap_c: OfOrder & { orderStatus?: number | string };
      ErrandOrderDetails_c: OfOrder & { userRole?: UserRole };
    }
  }
}
