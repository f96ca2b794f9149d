/*
 * Answers map requests from the town's own cities, landmarks, communities and stations, without
 * calling a map service. One handler names the surroundings of a point, one finds the point of an
 * address, and one searches near a point. Both handlers that start from a point first settle on
 * the nearest city and then stay within it.
 */
import type { map } from '@/api/common/map';
import { communitiesOf } from '@/sandbox/areas/renting/houses';
import { allPlaces, areasOf, locate } from '@/sandbox/books/places/landmarks';
import { cities, distance, nearest } from '@/sandbox/books/places/places';
import type { Handlers } from '@/sandbox/server/call';

export const mapHandlers: Handlers<typeof map> = {
  'map/reGeo'(_town, { params }) {
    const at = { latitude: Number(params.latitude), longitude: Number(params.longitude) };
    const city = nearest(cities, at);
    // Limited to that city, so the place named cannot lie across the border from the city in the
    // answer.
    const near = nearest(
      allPlaces().filter((place) => place.city === city),
      at,
    );
    return {
      areaCode: city.areaCode,
      provinceName: city.province,
      cityName: city.city,
      nearbyPoiName: near.name,
    };
  },

  'map/addressLocation'(town, { params }) {
    const community = communitiesOf(town).find(({ address }) =>
      params.exactAddress.endsWith(address),
    );
    // A community's address may lack its city, so the city's name is put in front to help
    // `locate`.
    const { city, ...found } = locate((community?.cityName ?? '') + params.exactAddress);
    // A district or a street by itself lies where its station does.
    const station = town.stations.find(({ address: { cityName, areaName, townName } }) =>
      [areaName, areaName + townName].some((name) => params.exactAddress.endsWith(cityName + name)),
    );
    // A station match comes first, then the community, and the general result of `locate` is the
    // fallback.
    const { latitude, longitude } = station ?? community ?? found;
    // The district is recognised by its name anywhere in the address; without one, the city's code
    // is used.
    const area = areasOf(city).find(({ name }) => params.exactAddress.includes(name));
    return { latitude, longitude, areaCode: area?.code ?? city.areaCode };
  },

  'map/poiSearch'(town, { params }) {
    const { keyWord, ...at } = params;
    const city = nearest(cities, at);
    // Narrowed to the city and the key word, then sorted by distance, so the limit of 20 below
    // keeps the nearest matches. A blank key word matches everything in the city.
    const found = [
      ...communitiesOf(town).filter(({ cityName }) => cityName === city.city),
      ...allPlaces().filter((place) => place.city === city),
    ]
      .filter(({ name, address }) => `${name}${address}`.includes(keyWord.trim()))
      .sort((a, b) => distance(a, at) - distance(b, at));
    return {
      gouldPoiSearchBoList: found.slice(0, 20).map(({ name, address }) => ({ name, address })),
    };
  },
};
