import { useEffect, useState } from 'react';

import type { Coordinates } from '@/api/delivery/delivery';
import { storeFix } from '@/widgets/freight/trip/whereabouts';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { MapAppLinking } from '@/widgets/map/MapAppLinking';
import { locateOnMap, usePositionFeed } from '@/widgets/map/positionFeed';

const notLocated = '定位失败，开启定位才能看到位置信息哦～';

type Options = {
  /** Where the opener last saw the provider. */
  first?: Coordinates;
  interval: number;
  /** Whether fixes come. */
  tracks: boolean;
  /** Runs after each fix, which is the stored position by then. */
  onMoved: () => void;
};

/** The provider on an order's map. */
export function useOwnPosition({ first, interval, tracks, onMoved }: Options) {
  const [here, setHere] = useState(first);

  useEffect(() => {
    let living = true;
    void locateOnMap().then((found) => {
      if (found) setHere(found);
      else if (living) ToastComponent.show(notLocated);
    });
    return () => {
      living = false;
    };
  }, []);

  usePositionFeed(
    (fix) => {
      setHere(fix);
      void storeFix(fix).then(onMoved);
    },
    { interval, distance: 100 },
    tracks,
  );

  const driveTo = (place: Coordinates & { detailAddress: string }) =>
    here ? void MapAppLinking.driveTo(here, place) : ToastComponent.show(notLocated);

  return { here, driveTo };
}
