declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Main: { tab?: 'Home' | 'ShoppingMall' | 'CloudPage' | 'OrderList' | 'My' } | undefined;
      CommonErrorPage: undefined;
      /** Every widget in each of its states; only in builds for the sandbox. */
      Gallery: { section?: string } | undefined;
    }
  }
}

export {};
