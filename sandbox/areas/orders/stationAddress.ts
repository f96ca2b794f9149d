import type { ProductOrder } from '@/sandbox/books/orders/order';
import { personOf } from '@/sandbox/books/people';
import type { Station } from '@/sandbox/books/places/stations';
import type { Town } from '@/sandbox/town';

/** Where a station's purchases go. */
export const stationAddress = (town: Town, station: Station): ProductOrder['address'] => ({
  ...station.address,
  latitude: station.latitude,
  longitude: station.longitude,
  contactUser: personOf(town, station.keeperId).userNickName,
  contactPhone: station.phone,
});
