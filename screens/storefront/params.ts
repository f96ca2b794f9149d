import type { BrowseTask } from '@/widgets/product/openProduct';

/** "movingGoods" while a shop shows its activity goods. */
export type GoodsMode = 'movingGoods' | 'sellWell';

/** The parameters that each route of this area is opened with. */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      serviceHomePage: BrowseTask;
      ServiceStationShop: { serviceStationId: string };
      ServiceSearchResult: {
        keywords: string;
        serviceStationId: string;
        productType: GoodsMode;
      };
      LifeCircle: Record<never, never>;
      ACertainCircleOfLife: { serviceStationId: string; serviceStationLifeCircleId?: string };
      CircleLifeSearchResult: { serviceStationId: string };
      PublishCircleLife: { lifeCircleId?: string };
      myAllCircleInformation: Record<never, never>;
      /** Always the caller's own circle: it reads nothing of what the dashboard hands over. */
      LifeCircleHomePage: object;
      DynamicManagement: { serviceStationLifeCircleId?: string };
      /** `typeContent`: 0 people who were active, 1 posts. */
      StatisticsActivePersons: { title?: string; typeContent?: 0 | 1 };
    }
  }
}
