import type { Id, LifeCircleNews } from '../cloud/posts';
import { change, type None, read } from '../operation';
import type { Paging } from '../paging';

type Named = {
  serviceStationLifeCircleId: string;
  serviceStationLifeCircleName: string;
  serviceStationLifeCircleIcon: string;
  serviceStationLifeCircleNotice: string;
};

type NearbyCircle = Partial<Named & { serviceStationId: string }>;

export type LifeCircleInfo = Partial<
  Named & {
    serviceStationLifeCircleBackground: string;
    /** The keeper. */
    serviceStationUserId: Id;
    /** 0 once the viewer has reported it. */
    operationType: number;
  }
>;

type RecentLifePost = {
  newsId: Id;
  lifeCircleNewPicture?: string;
  lifeCircleNewContent: string;
  lifeCircleName: string;
};

export type OwnLifePost = Pick<
  LifeCircleNews,
  'id' | 'newsContent' | 'cloudStorePictureInfoDtoList'
> & {
  /** Its circle's. */
  name: string;
};

type LifeCircleType = { lifeCircleTypeId: Id; typeContent: string };

/** `timeType`: 0 the last 7 days, 1 the last 30, 2 the month that begins at `browseTime`. */
export type Period = { timeType: 0 | 1 | 2; browseTime: string };

/** `browseType`: 0 the circle of the station that is named, 1 the caller's own. */
type Whose = { browseType: 0 | 1; serviceStationId?: string };

export type LifePostPage<Post> = {
  browseLifeCircleNewDtoList?: Post[];
  hasNextPage?: boolean;
  total?: number;
};

export const lifeCircle = {
  'station/initServiceStationLifeCircleHomePage': read.get<
    { latitude: number; longitude: number },
    { serviceStationLifeCircleList?: NearbyCircle[]; browseLifeCircleNewDtoList?: RecentLifePost[] }
  >(),
  'station/serviceStationLifeCircleInfo': read.get<Whose, LifeCircleInfo>(),
  /** `orderByType`: 1 the hottest first, else the newest. */
  'station/browseLifeCircleNews': read.get<
    Whose & Paging & Partial<Period & { orderByType: 0 | 1; newsContent: string }>,
    LifePostPage<LifeCircleNews>
  >(),
  'station/browseMyLifeCircleNews': read.get<Paging, LifePostPage<OwnLifePost>>(),

  'station/getLifeCircleType': read.get<None, LifeCircleType[]>({ absent: [] }),
  /** Takes the addresses of stored pictures, and answers the new post's id. */
  'station/addLifeCircleNews': change.post<
    {
      lifeCircleId?: string;
      cloudNewsPictureList: string[];
      lifeCircleTypeId: Id;
      newsContent: string;
    },
    Id
  >({ absent: '', silent: [819] }),

  /** By day. `typeContent`: 0 people who were active, 1 posts. */
  'station/getLifeCircleCount': read.get<Period & { typeContent: 0 | 1 }, Record<string, number>>(),
  /** Only what changes; `background` is a data URI. */
  'station/updateServiceStationLifeCircle': change.post<
    { lifeCircleId: string; notice?: string; background?: string },
    None
  >({ pictures: true }),
};
