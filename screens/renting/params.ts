import type { ManagedHouse } from '@/api/renting/houses';
import type { IdCard, PlaceStep, WizardParams } from './wizard/records';

/** `refresh` gets the picture, and the field of the listing that it is for. */
type Upload<Picture, Key> = { imgUrl?: Picture; refresh?: (picture: Picture, key: Key) => void };

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HousingResourcePage: undefined;
      /** With `houseId` it edits that house. */
      AddHousingResourcePage: { houseId?: string };
      AddHousingResourcePage2: WizardParams;
      AddHousingResourcePage3: WizardParams & { addHouse2: PlaceStep };
      UploadIdentityCardPage: Upload<IdCard, 'Idcard'>;
      UploadTitledeedPage: Upload<string, 'ownershipProve'>;
      UploadAttorneyPowerPage: Upload<string, 'delegationPicture'>;
      UploadReceiptPage: {
        /** Only to look at it. */
        receipt?: 'chakan';
      };
      HousingHistoryPage: undefined;
      HRDetails: {
        houseId: string;
        /** 1 its landlord, 2 a leaser, 3 its station. */
        role: 1 | 2 | 3;
        type?: 'collect';
      };
      PayMethod: { orderNum: string };
      RentingHomePage: undefined;
      RentSearchPage: { source?: 'house'; title?: string };
      HouseSearch: undefined;
      HouseDetails: {
        houseId: string;
        /** A viewing, named by `reserveId`, or a booking, named by `orderNum`. */
        source?: 'appoint' | 'order';
        reserveId?: string;
        orderNum?: string;
        title?: string;
        role?: 2;
      };
      HousingReport: { houseId: string };
      /** The title "地铁周边" keeps to houses near the subway. */
      HouseSelect: { title: string; keyWords?: string | null };
      AppointmentCenter: undefined;
      HouseOrder: undefined;
      HouseCollection: undefined;
      AppointmentHouse: { houseId: string };
      BrowsingHistory: undefined;
      MapFindHouse: { source?: 'map'; latitude?: number; longitude?: number };
      /** The desk reads none of them: the login names the station. */
      HouseServiceStationPage: {
        serviceStationId?: string;
        lifeCircleId?: string;
        source?: string;
      };
      HouseRecord: { serviceId: string; houseId: string };
      OrderTable: { houseId: string; houseObj: ManagedHouse; saveOrUpdateDay: number };
    }
  }
}
