import gcoord from 'gcoord';

import type { Position } from './position';

/** Chinese maps and the server's addresses are in GCJ-02, some hundred metres off the phone's GPS. */
export function mapPosition({ latitude, longitude }: Position): Position {
  const [east, north] = gcoord.transform([longitude, latitude], gcoord.WGS84, gcoord.GCJ02);
  return { latitude: Number(north.toFixed(6)), longitude: Number(east.toFixed(6)) };
}
