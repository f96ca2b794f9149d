import { post, type None } from './operation';

export const lifeCircle = {
  /** Only what changes; `background` is a data URI. */
  'station/updateServiceStationLifeCircle': post<
    { lifeCircleId: string; notice?: string; background?: string },
    None
  >({ pictures: true }),
};
