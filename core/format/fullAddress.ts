/**
 * Joins the parts from province to detail without separators; missing ones add nothing.
 */
type Names = 'provinceName' | 'cityName' | 'areaName' | 'townName' | 'detailAddress';

export const fullAddress = (place: { [Name in Names]?: string | null }) =>
  [place.provinceName, place.cityName, place.areaName, place.townName, place.detailAddress].join(
    '',
  );
