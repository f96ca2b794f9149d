/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AllEvaluatePage: undefined;
      ProductDetails: undefined;
      ShoppingCartPage: undefined;
    }
  }
}

export {};
