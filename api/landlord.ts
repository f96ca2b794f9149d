import { get } from './operation';

export const landlord = {
  /** The station that checks a house. */
  'houseLandlord/getHouseServiceStationInfo/:id': get<
    { id: string },
    { serviceStationName: string; serviceStationPhone: string }
  >(),
};
