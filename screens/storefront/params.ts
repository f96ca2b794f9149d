/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LifeCircleHomePage: undefined;
      DynamicManagement: undefined;
      StatisticsActivePersons: { title?: string };
      serviceHomePage: undefined;
      ServiceStationShop: { serviceStationId: string };
      ServiceSearchResult: undefined;
      LifeCircle: undefined;
      ACertainCircleOfLife: undefined;
      CircleLifeSearchResult: undefined;
      PublishCircleLife: undefined;
      myAllCircleInformation: undefined;
    }
  }
}

export {};
