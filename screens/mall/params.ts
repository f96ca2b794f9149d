/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AllEvaluatePage: {
        productId: string;
        /** "purchase" for a station that buys. */
        source?: string;
        /** 0: sold by a cloud store. */
        productSource?: number;
      };
      ProductDetails: {
        productId: string;
        cloudStoreId?: string;
        /** "purchase" for a station that buys from the supplier. */
        source?: string;
        /** "movingGoods" for a preferential product. */
        productType?: 'movingGoods' | 'sellWell';
        /** A task that is done by staying so many seconds. */
        taskId?: string;
        taskTime?: number;
        /** Opens the purchase sheet at once. */
        visible5?: boolean;
      };
      /** The customer's cart with a `source`, the station's purchase list without. */
      ShoppingCartPage: { source?: 'shoppingMall' | 'service' } | undefined;
    }
  }
}

export {};
