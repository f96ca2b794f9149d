import { change, type None, read, contested } from '../operation';
import type { Paging } from '../paging';
import type {
  CollectedHouse,
  HouseOption,
  HousePage,
  HousePaging,
  LeaserBooking,
  LeaserViewing,
  ListedHouse,
} from './houses';

export type LadderCode =
  | 'nearBy'
  | 'rentType'
  | 'houseRent'
  | 'houseArea'
  | 'roomParlaur'
  | 'floorType'
  | 'houseDeco'
  | 'renttime';

/**
 * One choice of a filter. A band has both bounds; a distance in kilometres or a code stands in
 * `ladderLower`; a layout has its rooms there and its halls in `ladderUpper`.
 */
export type Rung = {
  id: string;
  ladderCode: LadderCode;
  ladderName: string;
  ladderLower: number;
  ladderUpper: number;
};

export type Ladders = {
  houseLadder?: Rung[];
  houseDecorationTypeDtoList?: HouseOption[];
  houseRentTypeDtoList?: HouseOption[];
};

/** What isn't chosen is null; the last two are empty texts until the drawer is reset. */
export type HouseCriteria = {
  rentType: number | null;
  /** Texts where they were typed. */
  lowerHouseRent: number | string | null;
  upperHouseRent: number | string | null;
  lowerHouseArea: number | null;
  upperHouseArea: number | null;
  roomNum: number | null;
  parlaurNum: number | null;
  floorType: number | null;
  houseDeco: string | null;
  renttimeId: string | null;
};

/** Within `nearby` kilometres of the point, or else in a city, a district or a street. */
export type HousePlace = {
  latitude: number | null;
  longitude: number | null;
  nearby?: number;
  cityName?: string;
  areaName?: string | null;
  townName?: string | null;
};

export type HotType = { keyName: string; pictureUrl: string };
export type MapBuilding = { id: string; buildingName: string; latitude: string; longitude: string };

type Point = { latitude: number; longitude: number };
/** `reserveTime` is "yyyy-MM-dd HH:mm". */
type ViewingTime = { houseId: string; reserveTime: string; serviceId?: string };

const plain = { signed: false };

export const houseSearch = {
  'houseCommon/getHouseHotType': read.get<None, HotType[]>({ ...plain, absent: [] }),
  'houseCommon/getHouseLadder': read.post<{ ladderCode: readonly LadderCode[] }, Ladders>(plain),
  'houseLeaser/getRecommendHouseLeaserGet': read.get<Point & Paging, HousePage>(),
  /** `housePosition` is the keyword. */
  'houseLeaser/getHouseBaseInfo': read.post<
    HouseCriteria & HousePlace & Paging & { housePosition: string; aroundSubway?: '地铁' },
    HousePage
  >(plain),
  'houseLeaser/getHouseInfoOnMap': read.post<
    Point & { nearby?: number },
    { buildingInfoDtoList?: MapBuilding[] }
  >(plain),
  'houseLeaser/getHouseBaseInfoInMap': read.post<
    HouseCriteria & Paging & { buildingId: string },
    HousePage
  >(plain),
};

/** A leaser's own lists, and what is done in them. */
export const leaserHouses = {
  'houseLeaser/getLeaserDecideHouse': read.get<
    Paging,
    HousePaging & { houseLeaserDecideVos?: LeaserBooking[] }
  >(plain),
  'order/status/deleteLeaserDecideHouse': contested.post<
    { houseId: string; orderNum: string },
    None
  >(plain),
  'houseLeaser/getHouseLeaserCollectInfoByGet': read.get<
    Paging,
    HousePaging & { houseLeaserCollectVos?: CollectedHouse[] }
  >(),
  'houseLeaser/getLeaserHistoryBrowsingHouse': read.get<
    Paging,
    HousePaging & { houseHistoryBrowingVos?: ListedHouse[] }
  >(plain),
  'houseLeaser/getHouseLeaserReserveInfo': read.get<
    Paging,
    HousePaging & { houseLeaserReserveVos?: LeaserViewing[] }
  >(plain),
  /** Books a viewing. */
  'houseLeaser/getLeaserReserveHouse': change.post<ViewingTime & { reserveComment: string }, None>(
    plain,
  ),
  'houseLeaser/updateLeaserReserveTime': contested.post<ViewingTime, None>(plain),
  'houseLeaser/cancelLeaserReserveHouse': contested.post<{ houseId: string }, None>(plain),
  'houseLeaser/saveHouseRecordInfo': contested.post<
    {
      houseId: string;
      serviceId: string;
      reserveNum: string;
      /** The viewing's, as "yyyy-MM-dd HH:mm:ss". */
      checkTime: string;
      checkComment: string;
      /** 1 it suits, 0 it doesn't. */
      intentionType: number;
    },
    None
  >(plain),
  'houseLeaser/deleteHouseReserveInfo/:id': contested.post<{ id: string }, None>({
    emptyBody: true,
  }),
};
