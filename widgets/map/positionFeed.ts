import { useEffect } from 'react';

import { useNewest } from '@/core/hooks/useNewest';
import { isSigningIn } from '@/core/navigation';
import { locate, type Position } from '@/core/position';
import { watchPosition } from '@/platform/watchPosition';

/** What each running feed heard last. */
const heard = new Map<object, Position>();

/** Where the phone is, for a screen that may lie on one with a feed. */
export async function locateOnMap() {
  // While a feed runs, a browser answers a single request only once the phone has moved.
  return [...heard.values()].at(-1) ?? (await locate());
}

const metresPerDegree = 111_195;

const metresBetween = (a: Position, b: Position) =>
  metresPerDegree *
  Math.hypot(
    a.latitude - b.latitude,
    (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180),
  );

type Pace = {
  /** At least this many milliseconds lie between two fixes. */
  interval: number;
  /** And at least this many metres. */
  distance: number;
};

/** The first fix comes at once. A move within the interval comes when that has passed; 0/0 never. */
export function feedPositions(deliver: (fix: Position) => void, { interval, distance }: Pace) {
  let newest: Position | undefined;
  let delivered: Position | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;
  let stopped = false;

  function offer() {
    if (stopped || pause || !newest) return;
    if (delivered && metresBetween(delivered, newest) < distance) return;
    delivered = newest;
    pause = setTimeout(() => {
      pause = undefined;
      offer();
    }, interval);
    deliver(newest);
  }

  const stopWatching = watchPosition((position) => {
    if (position.latitude === 0 && position.longitude === 0) return;
    newest = position;
    if (!stopped) heard.set(offer, position);
    offer();
  });

  return () => {
    stopped = true;
    heard.delete(offer);
    clearTimeout(pause);
    stopWatching();
  };
}

/** Runs while `active` and the screen lives, also beneath another one, but for the login page. */
export function usePositionFeed(
  onFix: (fix: Position) => void,
  { interval, distance }: Pace,
  active = true,
) {
  const deliver = useNewest((fix: Position) => {
    if (!isSigningIn()) onFix(fix);
  });
  useEffect(
    () => (active ? feedPositions(deliver, { interval, distance }) : undefined),
    [deliver, interval, distance, active],
  );
}
