import type { UserAddress } from '@/api/addressBook';
import type { AddressBookSource, OfferedStation } from '@/core/storage/addressRecords';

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
