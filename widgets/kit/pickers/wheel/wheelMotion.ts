import { Animated, Easing } from 'react-native';

type Sample = { at: number; y: number };

/** How fast the finger left the wheel, in pixels a millisecond; 0 if it had come to rest first. */
export function flingSpeed(samples: readonly Sample[], releasedAt: number) {
  const recent = samples.filter(({ at }) => releasedAt - at < 100);
  const first = recent[0];
  const last = recent.at(-1);
  if (!first || !last || last.at - first.at < 5 || releasedAt - last.at > 50) return 0;
  return (last.y - first.y) / (last.at - first.at);
}

/** How long a fling runs on, in milliseconds, if it kept its first speed. */
const inertia = 300;

/**
 * Where a wheel stands and how it moves, in entries: 0 has the first entry in the middle. It always
 * comes to rest on an entry.
 */
export function createWheel(
  start: number,
  on: { pass: (index: number) => void; rest: (index: number) => void },
) {
  const position = new Animated.Value(start);
  let at = start;
  let last = Infinity;
  let goal: number | undefined;
  let held = false;
  const within = (index: number) => Math.max(0, Math.min(last, index));
  const nearest = () => within(Math.round(at));
  position.addListener(({ value }) => {
    const before = nearest();
    at = value;
    if (nearest() !== before) on.pass(nearest());
  });

  /** Rolls to the nearest entry; the speed, in entries a millisecond, is the one that it starts with. */
  function roll(target: number, speed = 0) {
    goal = within(target);
    const end = Math.round(goal);
    const way = end - at;
    held = false;
    // Slowing down by the third power takes three times as long as going on at the first speed.
    const duration = way * speed > 0 ? (3 * way) / speed : 0;
    Animated.timing(position, {
      toValue: end,
      duration: Math.max(200, Math.min(1500, duration)),
      easing: Easing.out(Easing.cubic),
      // Its rows are drawn while it turns, so that it needs each step here.
      useNativeDriver: false,
    }).start(({ finished }) => {
      if (!finished) return;
      goal = undefined;
      on.rest(end);
    });
  }

  return {
    position,
    isMoving: () => held || goal !== undefined,
    /** A finger stops the wheel and holds it. */
    grab() {
      held = true;
      goal = undefined;
      position.stopAnimation();
      return at;
    },
    /** The finger drags it; beyond its ends it gives way only a little. */
    drag(to: number) {
      position.setValue(within(to) + (to - within(to)) * 0.3);
    },
    release(speed: number) {
      roll(at + speed * inertia, speed);
    },
    /** Turns to an entry that was pressed; the browser also reports a drag's end as a press. */
    press(index: number) {
      if (!held && goal === undefined) roll(index);
    },
    /** The mouse wheel turns it on from where it is going. */
    turn(by: number) {
      roll((goal ?? at) + by);
    },
    /** Ends a movement at once, on the entry that is in the middle. */
    settle() {
      if (!held && goal === undefined) return;
      position.stopAnimation();
      held = false;
      goal = undefined;
      position.setValue(nearest());
      on.rest(nearest());
    },
    /** The list or the choice was changed by someone else. */
    follow(index: number, length: number) {
      last = Math.max(0, length - 1);
      if (!held && goal === undefined) position.setValue(within(index));
      else if (goal !== undefined && goal > last) roll(last);
    },
  };
}
