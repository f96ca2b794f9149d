/*
 * Finds houses on offer by place, keyword, ladder choices and facility, for lists and for the map.
 * The handlers start from around, which limits by distance and sorts, and the later filters keep
 * that order. pageOf then turns the houses found into a page of the reply. The map is served in
 * two steps: first the buildings near a point, then the houses of the building chosen.
 */
import type { HousePlace, houseSearch } from '@/api/renting/houseSeeking';
import { allPlaces } from '@/sandbox/books/places/landmarks';
import { distance, type Position } from '@/sandbox/books/places/places';
import { picture } from '@/sandbox/server/addresses';
import { refuse, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { housesOnOffer, type House } from './houses';
import { meets, rungs } from './ladders';
import { decorations, facilities, rentTerms } from './options';
import { housePage, listedHouse } from './views';

/** In kilometres. */
const reach = { recommended: 50, map: 5, landmark: 2 };

/** The nearest first, and within a building the latest on offer. */
const around = (town: Town, point: Position | undefined, km = Infinity) =>
  housesOnOffer(town)
    .map((house) => ({ house, away: point ? distance(house.building, point) : 0 }))
    .filter(({ away }) => away <= km)
    .sort((a, b) => a.away - b.away || b.house.shelfTime! - a.house.shelfTime!)
    .map(({ house }) => house);

/**
 * Without a position all distances count as 0, so the latest on offer comes first, and asking for
 * a distance is refused. Without nearby there is no limit. The city matches by its beginning, so
 * an empty name fits all cities, while area and street must match exactly if given.
 */
function housesIn(town: Town, place: HousePlace) {
  const { latitude, longitude, nearby, cityName = '', areaName, townName } = place;
  const point = latitude && longitude ? { latitude, longitude } : undefined;
  if (nearby && !point) refuse(400, '无法获取您的位置，请开启定位或按区域查找');
  return around(town, point, nearby).filter(
    ({ address }) =>
      address.cityName.startsWith(cityName) &&
      (!areaName || address.areaName === areaName) &&
      (!townName || address.townName === townName),
  );
}

/** A keyword is part of a house's address, or the name of a place near it. */
function foundBy(keyword: string) {
  // Places are looked up once per search, not once per house. A landmark needs its full name,
  // whereas a part is enough for the address texts.
  const landmarks = allPlaces().filter(({ name }) => name === keyword);
  // An empty keyword is contained in any text, so a search without one lets all houses pass here.
  return ({ address, housePosition, houseAddress, building }: House) =>
    [
      address.areaName + address.townName + address.detailAddress,
      housePosition + houseAddress,
    ].some((text) => text.includes(keyword)) ||
    landmarks.some((place) => distance(place, building) <= reach.landmark);
}

/**
 * Houses store facility ids but requests send names; a name that is not in the list finds nothing.
 */
const hasFacility = ({ deviceIds }: House, name: string) =>
  facilities.some(
    ({ deviceId, deviceName }) => deviceName === name && deviceIds.includes(deviceId),
  );

const pageOf = (town: Town, found: House[], page: Parameters<typeof housePage>[2]) =>
  housePage('houseBaseInfoDtoList', found, page, (house) => listedHouse(town, house));

export const houseSearchHandlers: Handlers<typeof houseSearch> = {
  'houseCommon/getHouseHotType': () => [
    { keyName: '地图找房', pictureUrl: picture('room-43.webp') },
    { keyName: '地铁周边', pictureUrl: picture('room-45.webp') },
  ],

  'houseCommon/getHouseLadder': (_town, { params: { ladderCode: codes } }) => ({
    houseLadder: rungs.filter(({ ladderCode }) => codes.includes(ladderCode)),
    houseDecorationTypeDtoList: codes.includes('houseDeco') ? decorations : undefined,
    houseRentTypeDtoList: codes.includes('renttime') ? rentTerms : undefined,
  }),

  'houseLeaser/getRecommendHouseLeaserGet'(town, { params }) {
    const centre = { latitude: Number(params.latitude), longitude: Number(params.longitude) };
    return pageOf(town, around(town, centre, reach.recommended), params);
  },

  'houseLeaser/getHouseBaseInfo'(town, { params }) {
    const { housePosition = '', aroundSubway } = params;
    // The keyword and ladder filters only remove houses, so the order by distance survives to the
    // page.
    const found = housesIn(town, params)
      .filter(foundBy(housePosition.trim()))
      .filter(
        (house) => meets(house, params) && (!aroundSubway || hasFacility(house, aroundSubway)),
      );
    return pageOf(town, found, params);
  },

  'houseLeaser/getHouseInfoOnMap'(town, { params }) {
    // The default of 5 km applies only when nearby is null or undefined.
    const houses = around(town, params, params.nearby ?? reach.map);
    // The set compares building objects by identity and keeps the order of first appearance, so a
    // building with several houses appears once and the nearest comes first.
    return {
      buildingInfoDtoList: [...new Set(houses.map(({ building }) => building))].map(
        ({ id, name, latitude, longitude }) => ({
          id,
          buildingName: name,
          latitude: String(latitude),
          longitude: String(longitude),
        }),
      ),
    };
  },

  'houseLeaser/getHouseBaseInfoInMap'(town, { params }) {
    // With no point given there is neither a limit nor an order by distance, so the building's
    // houses come latest first. The id is compared as text because the parameter may be a number.
    const found = around(town, undefined).filter(
      (house) => house.building.id === String(params.buildingId) && meets(house, params),
    );
    return pageOf(town, found, params);
  },
};
