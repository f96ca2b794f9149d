/*
 * Serves the region pickers one level at a time, from provinces down to towns. The handlers walk
 * the same nested tree: they find the region with the given code and list its children in the
 * field names of that level.
 */
import type { area } from '@/api/common/area';
import { china, type Region } from '@/sandbox/books/places/regions';
import type { Handlers } from '@/sandbox/server/call';

const cities = () => china().flatMap(({ children }) => children);
const areas = () => cities().flatMap(({ children }) => children);

/**
 * An unknown code gives an empty list instead of failing.
 */
const below = (regions: Region[], code: string) =>
  regions.find((each) => each.code === code)?.children ?? [];

export const areaHandlers: Handlers<typeof area> = {
  'area/provinceSimpleInfo': () =>
    china().map(({ code, name }) => ({ id: code, provinceCode: code, provinceName: name })),

  'area/citySimpleInfo': (_town, { params }) =>
    below(china(), params.provinceId).map(({ code, name }) => ({
      id: code,
      cityCode: code,
      cityName: name,
    })),

  'area/areaSimpleInfo': (_town, { params: { cityId } }) => {
    // Without a city level the province stands for its one city.
    const [onlyCity] = below(china(), cityId);
    // The location records hold a district's code, which stands for its city.
    const city =
      onlyCity ??
      cities().find(({ code }) => code === cityId) ??
      cities().find(({ children }) => children.some(({ code }) => code === cityId));
    // The code is tried as a province's, then a city's, then a district's. With a province code,
    // the districts are those of its first city. If nothing matches, the list is empty.
    return (city?.children ?? []).map(({ code, name }) => ({
      id: code,
      areaCode: code,
      areaName: name,
    }));
  },

  'area/getTownSimpleInfo': (_town, { params }) =>
    below(areas(), params.areaId).map(({ code, name }) => ({
      id: code,
      townCode: code,
      townName: name,
    })),
};
