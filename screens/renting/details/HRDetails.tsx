/*
 * Loads a house by its id and hands it to one of three views, chosen by the role in the route.
 * Until there is data, a screen with the plain bar stands in and receives the load state.
 */
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { HttpClient } from '@/core/net/HttpClient';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { dropReceipt } from '../house/receipt';
import { PlainBar } from './DetailsBars';
import { LandlordSide } from './LandlordSide';
import { LeaserSide } from './LeaserSide';
import { StationSide } from './StationSide';

const sides = { 1: LandlordSide, 2: LeaserSide, 3: StationSide };

/** A house, with what its landlord, a leaser or its station can do with it. */
export default function HRDetails({ params: { houseId, role }, back }: ScreenProps<'HRDetails'>) {
  const house = useLoaded(() => HttpClient.get('houseLandlord/getHouseBaseInfoById', { houseId }));
  // Must stay above the early return: hooks have to run in the same order on each render.
  useLeave(dropReceipt);
  if (!house.data) return <Screen loaded={house} bar={<PlainBar back={back} />} />;
  const Side = sides[role];
  // reload fetches the record again; change replaces it on the spot without a request.
  return <Side house={house.data} reload={house.reload} change={house.setData} back={back} />;
}
