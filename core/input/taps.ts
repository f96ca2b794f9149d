import { useLayoutEffect, useRef } from 'react';

import { whenSeen } from '@/platform/touches';

/** Touches that follow each other more closely than this, about in one place, are one run. */
const tapGap = 350;
const fingertip = 40;
/** Nobody reads what has just come under the finger faster than this. */
const readingTime = 280;
/** A finger that taps on and on is heard again after this. */
const longestRun = 1000;
/** Phones don't tell when a finger lifts whose view was removed under it. */
const longestPress = 3000;

export type Touch = {
  at: number;
  x: number;
  y: number;
  /** When the first touch of its run came. */
  began: number;
  /** In the place of the touch before, however long ago that was. */
  again: boolean;
};

export function touchAfter(last: Touch | undefined, at: number, x: number, y: number): Touch {
  const again = !!last && Math.hypot(x - last.x, y - last.y) < fingertip;
  return { at, x, y, again, began: again && at - last.at < tapGap ? last.began : at };
}

/** Whether a touch was meant for what has come, or changed its meaning, at the moment `since`. */
export const isMeantFor = (since: number, { at, began, again }: Touch) =>
  at > since + longestRun || (began > since && !(again && at < since + readingTime));

type Moment = { at: number };

export const always: Moment = { at: -Infinity };
let changed = always;
let last: Touch | undefined;
/** Whose press is being handled; none for a key, a screen reader, or what comes later. */
let pressing: Touch | undefined;
/** It may press nothing, even if React Native makes a press of it all the same. */
let refused = false;

/** Something else may lie under the finger: a screen, a dialog or a panel came or went, or rows moved. */
export function noteChange() {
  changed = whenSeen();
}

/** Notes a change when first drawn and with each other `value`. */
export const useNotedChange = (value: unknown) => useLayoutEffect(noteChange, [value]);

/** What the frame around the whole app asks about the touches it sees. */
export const taps = {
  begin(at: number, x: number, y: number) {
    last = touchAfter(last, at, x, y);
  },
  /** Whether a touch may begin a gesture that is told before `begin`. */
  foresee: (at: number, x: number, y: number) => isMeantFor(changed.at, touchAfter(last, at, x, y)),
  /** Whether the touch that came last may press anything. */
  count() {
    refused = !last || !isMeantFor(changed.at, last);
    pressing = refused ? undefined : last;
    return !refused;
  },
  end() {
    pressing = undefined;
    refused = false;
  },
};

/** Only for what a touch itself presses: what a closing dialog has asked for comes later, and counts. */
const isRefused = () => refused && !!last && performance.now() <= last.at + longestPress;

/** Whether the press being handled counts for what has been there `since`; the rest of its run won't. */
export function isFirstOfRun(since: { current: Moment }) {
  if (!pressing || performance.now() > pressing.at + longestPress) return true;
  if (!isMeantFor(since.current.at, pressing)) return false;
  since.current = pressing;
  return true;
}

/**
 * One press for one tap, double or not, and none while the promise that `press` returned is awaited,
 * unless a screen or dialog came or went meanwhile. With another `face`, such as its label, a button
 * counts as another one.
 */
export function usePress(press: (() => unknown) | undefined, face?: string) {
  const since = useRef(always);
  const awaited = useRef<Moment>(undefined);
  const pressedIn = useRef<Moment>(undefined);
  // Once its own press has removed it, the finger is over what lay below.
  useLayoutEffect(
    () => () => {
      if (pressedIn.current === changed) noteChange();
    },
    [],
  );
  useLayoutEffect(() => {
    since.current = whenSeen();
  }, [face]);
  return () => {
    if (isRefused() || awaited.current === changed || !isFirstOfRun(since)) return;
    const before = (pressedIn.current = changed);
    const answer = press?.();
    if (!(answer instanceof Promise)) return;
    awaited.current = before;
    void answer.finally(() => {
      if (awaited.current === before) awaited.current = undefined;
    });
  };
}
