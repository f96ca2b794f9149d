import { framedPosition } from './framedPosition.web';
import { mapPosition } from './mapPosition';
import type { Position } from './position';

/** Where the browser is; nothing when that was refused or can't be found out. */
export const findPosition = async () => (await framedPosition()) ?? askBrowser();

const askBrowser = () =>
  new Promise<Position | undefined>((resolve) => {
    // Pages that came over plain http have none.
    if (!('geolocation' in navigator)) return resolve(undefined);
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(mapPosition(coords)),
      () => resolve(undefined),
      { timeout: 15_000 },
    );
  });
