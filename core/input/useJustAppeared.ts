import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { now } from '@/core/clock';
import { useEvent } from '@/core/events';
import { useNewest } from '@/core/hooks/useNewest';

const newFor = 500;
/** Taps that follow each other more closely than this belong together. */
const tapGap = 350;
/** How long a finger may hover while it waits for a slow reply. */
const fingerStays = 20_000;

let touchedAt = -Infinity;

// The phone's clock may be set back.
const sinceTouch = () => Math.abs(now() - touchedAt);

/** For the frame's `onStartShouldSetResponderCapture`: sees every touch, and claims none. */
export function noteTouch() {
  touchedAt = now();
  return false;
}

/** For what holds buttons that take no tap: none reaches what lies below either. */
export const { deaf } = StyleSheet.create({ deaf: { pointerEvents: 'box-only' } });

/** Where a row stands in its list: one that moves up comes under the finger like a new one. */
export const RowPlace = createContext(0);

/** Calls back once the tapping has ended, but not at once. Returns how to call it off. */
function onceCalm(calm: () => void, atFirst = newFor) {
  const look = () => {
    if (sinceTouch() < tapGap) timer = setTimeout(look, tapGap - sinceTouch());
    else calm();
  };
  let timer = setTimeout(look, atFirst);
  return () => clearTimeout(timer);
}

/**
 * Whether a finger may still be tapping at what was there before, and how to say that something else
 * has come there.
 */
export function useJustMoved() {
  const [fresh, setFresh] = useState(false);
  const callOff = useRef<() => void>(undefined);
  const moved = useNewest(() => {
    if (sinceTouch() > fingerStays) return;
    setFresh(true);
    callOff.current?.();
    callOff.current = onceCalm(() => setFresh(false));
  });
  useEffect(() => () => callOff.current?.(), []);
  return [fresh, moved] as const;
}

/**
 * The same for a button: it was drawn, got another `face`, moved with its row, or a screen or dialog
 * above it has gone.
 */
export function useJustAppeared(face: string) {
  const [fresh, appear] = useJustMoved();
  const place = useContext(RowPlace);
  const navigation = useContext(NavigationContext);
  useLayoutEffect(appear, [appear, face, place]);
  useEffect(() => navigation?.addListener('focus', appear), [navigation, appear]);
  useEvent('uncovered', appear);
  return fresh;
}

/** Whether the taps that have opened a screen still go on. */
export function useStillTapping() {
  const [tapping, setTapping] = useState(() => sinceTouch() < tapGap);
  useEffect(() => (tapping ? onceCalm(() => setTapping(false), 0) : undefined), [tapping]);
  return tapping;
}
