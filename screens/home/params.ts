import type { CategoryInit } from '@/api/shopping/mall';

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SearchPage: {
        /** The mall's where none is named, as by a banner. */
        source?: 'home' | 'shopMall' | 'service' | 'cloud' | 'purchase';
        text?: string;
        source2?: string;
        /** Looks around the service home's place, whatever the source. */
        nearServices?: boolean;
      };
      HomeSearchResult: {
        text: string;
        source?: 'home' | 'shopMall' | 'service' | 'purchase';
        /** "search" for what was typed. */
        source2: string;
        categoryId?: string;
        parentCategoryId?: string;
        hotCategory?: number | '';
        nearServices?: boolean;
      };
      /** Where the mall or the service home looks around. */
      ChoiceLocationAddr: {
        source: 'shoppingmall' | 'service';
        latitude?: number;
        longitude?: number;
        cityName?: string;
        provinceName?: string;
        /** Where the phone was last. */
        locationCity?: string;
        locationProvince?: string;
        addressName?: string;
        locationAddressName?: string;
        refresh?: () => void;
      };
      /** Without parameters it is a station's tab. */
      ClassifyPage: { data?: CategoryInit; source?: 'services' } | undefined;
      ChoiceCity: {
        source: 'home' | 'rentHouse' | 'serviceShop' | 'shopmall' | 'myAddr';
        /** Where the phone was last; "定位" until that is known. */
        locationCity?: string;
        locationProvince?: string;
        refresh?: () => void;
      };
      ShoppingActivities: undefined;
      SelectedListing: undefined;
    }
  }
}
