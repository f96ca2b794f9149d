import type { landlord } from '@/api/landlord';
import { findStation } from '@/sandbox/books/stations';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';

export type House = { id: string; landlordId: string; stationId: string };

export const emptyHouses = () => ({ houses: [] as House[] });

export const landlordHandlers: Handlers<typeof landlord> = {
  'houseLandlord/getHouseServiceStationInfo/:id'(town, call) {
    const { userId } = signedIn(call);
    const house = town.houses.find(({ id }) => id === call.params.id);
    if (house?.landlordId !== userId) refuse(400, '房源不存在');
    const { name, phone } = findStation(town, house.stationId);
    return { serviceStationName: name, serviceStationPhone: phone };
  },
};
