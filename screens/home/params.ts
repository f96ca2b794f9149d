/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SearchPage: undefined;
      HomeSearchResult: undefined;
      ChoiceLocationAddr: undefined;
      ClassifyPage: undefined;
      ChoiceCity: undefined;
      ShoppingActivities: undefined;
      SelectedListing: undefined;
    }
  }
}

export {};
