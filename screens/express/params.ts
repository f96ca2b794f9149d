import type { UserAddress } from '@/api/personal/addressBook';
import type { ExpressOrderDetail, ExpressOrderType } from '@/api/station/parcels';
import type { AddressBookSource, OfferedStation } from '@/core/storage/addressRecords';

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ExpressPage: undefined;
      ScanResultPage: { markingCode: string };
      SearchResultPage: { expressOrderType: ExpressOrderType; checkHistory: 0 | 1 };
      HistoryOrders: { index: number };
      NewlyIncreasedPage: undefined;
      DepositPage: {
        title: string;
        /** The parcel to correct. */
        data?: ExpressOrderDetail;
      };
      ExpressagePage: undefined;
      NewConstructionAddressPage: {
        source: AddressBookSource;
        source2?: 'P_D';
        /** The address to edit. */
        item?: UserAddress;
        refresh?: () => void;
      };
      AddressAdministrationPage: {
        source: AddressBookSource;
        /** With source 2: "P_D" where a purchase goes, "O_D" a new address for the order `orderNum`. */
        source2?: 'P_D' | 'O_D';
        /** Only to look after the book: nothing is chosen. */
        source3?: 'my';
        orderNum?: string;
        refresh?: () => void;
      };
      NearbyStorePage: {
        title: string;
        data: readonly OfferedStation[];
        /** The position in the address book of the address whose stations these are. */
        index?: number;
        stationIndex?: number;
        /** 1 parcels, 3 freight, 5 errands. */
        source: number;
        refresh?: () => void;
      };
      ExpressDetails2: {
        title: string;
        orderNum: string;
        /** One of `parcelRoles`. */
        userRole: number;
        /** 0 a parcel that is kept, 1 one that is sent. */
        index: number;
        /** Lets the station correct it. */
        isToday?: boolean | '';
        orderStatus?: number | string;
        /** Closes the search that it was found by. */
        refresh?: () => void;
      };
      ScanScreen: {
        /** Of `parcelRoles`: the customer reads a waybill number, the station a pickup code. */
        userRole: number;
        /**
         * Reads something else. In the customer's role: goods for stocktaking. In the station's:
         * "f_b" a company's code, "e_d" a waybill number.
         */
        source?: 'serviceStation' | 'f_b' | 'e_d';
        /** Gets the waybill number; after a join an empty text. */
        refresh?: (code: string) => void;
      };
      ExpressSearchResult: {
        expressNumber: string;
        /** 1 searches the parcels that the user has sent. */
        type?: number;
      };
    }
  }
}
