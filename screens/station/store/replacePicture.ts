import type { StationPictureKey } from '@/api/station/stationAdmin';
import { HttpClient } from '@/core/net/HttpClient';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

export type PictureKey = StationPictureKey | 'serviceStationLifeCircleBackground';

/** Lets the user choose a picture of the shop or its life circle; gives it once it is saved. */
export async function replacePicture(key: PictureKey, lifeCircleId = '') {
  const [picture] = await pickPictures({ crop: { width: 375, height: 250 } });
  if (!picture) return undefined;
  const reply = await (key === 'serviceStationLifeCircleBackground'
    ? HttpClient.post('station/updateServiceStationLifeCircle', {
        background: picture,
        lifeCircleId,
      })
    : HttpClient.post('station/serverStationInformationUpdate', { [key]: picture }));
  return reply.state === 200 ? picture : undefined;
}
