/*
 * Locates the provider once on entry, then follows him and reports his position while reports are
 * wanted. A first fix in a served area sets `located`, which lets the feed start; without one, a
 * toast shows and the hall is left two seconds later. The fixes sit in a ref as first, latest and
 * reported, and the returned getters read them at the time of the call.
 */
import { useEffect, useRef, useState } from 'react';

import type { Coordinates } from '@/api/delivery/delivery';
import { useNewest } from '@/core/hooks/useNewest';
import { isSigningIn } from '@/core/navigation';
import { HttpClient } from '@/core/net/HttpClient';
import { isServed } from '@/core/position';
import { readDeviceId, storeFix } from '@/widgets/freight/trip/whereabouts';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { locateOnMap, usePositionFeed } from '@/widgets/map/positionFeed';
import type { ProviderSource } from '../params';
import { sides } from '../sides';

type Options = {
  /** Whether fixes come, and go to the server. */
  reports: boolean;
  onReported: () => void;
  /** Leaves the hall. */
  giveUp: () => void;
};

/** Where the provider is. Positions are kept out of the state: a fix draws nothing. */
export function useHallPosition(source: ProviderSource, { reports, onReported, giveUp }: Options) {
  const { report, interval } = sides[source];
  const [located, setLocated] = useState(false);
  const known = useRef<Partial<Record<'first' | 'latest' | 'reported', Coordinates>>>({});

  const leave = useNewest(giveUp);
  useEffect(() => {
    let living = true;
    let leaving: ReturnType<typeof setTimeout> | undefined;
    void locateOnMap().then((found) => {
      // The hall may have been left while the position was being sought.
      if (!living) return;
      if (found && isServed(found)) {
        known.current = { first: found, latest: found };
        void storeFix(found);
        setLocated(true);
      } else {
        ToastComponent.show('定位失败，麻烦开启定位之后重新进入～');
        leaving = setTimeout(leave, 2000);
      }
    });
    return () => {
      living = false;
      // Without this, a provider who leaves within the two seconds would have `leave` called once
      // more afterwards.
      clearTimeout(leaving);
    };
  }, [leave]);

  async function onFix(fix: Coordinates) {
    const { latitude, longitude } = fix;
    const { reported } = known.current;
    known.current.latest = fix;
    void storeFix(fix);
    // Compares with the last fix the server accepted, not the last one sent, so a fix whose report
    // failed is sent again even if he hasn't moved.
    if (reported?.latitude === latitude && reported.longitude === longitude) return;
    const reply = await HttpClient.post(report, {
      deviceId: await readDeviceId(),
      longitude,
      latitude,
    });
    // While signing in is under way, the reply says nothing about the position, so neither the
    // toast nor the reload follows.
    if (isSigningIn()) return;
    if (reply.state !== 200) return ToastComponent.show('定位失败');
    known.current.reported = fix;
    onReported();
  }
  usePositionFeed(onFix, { interval, distance: 1 }, located && reports);

  return {
    located,
    /** What the server knows, and lists and steps are sent with. */
    current: useNewest(() => known.current.reported ?? known.current.first),
    latest: useNewest(() => known.current.latest),
  };
}
