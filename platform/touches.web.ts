import type { ViewProps } from 'react-native';

import type { Taps } from './touches';

let unseen: { at: number } | undefined;

/** When a person sees what is drawn now: "not yet" until the page has painted it, however busy it is. */
export function whenSeen() {
  if (!unseen) {
    const moment = (unseen = { at: Infinity });
    requestAnimationFrame(() => {
      unseen = undefined;
      requestAnimationFrame(() => {
        moment.at = performance.now();
      });
    });
  }
  return unseen;
}

/** In a browser presses come from the page's clicks, which are stopped on their way. */
export function touchHandlers({ begin, foresee, count, end }: Taps): ViewProps {
  /** When fingers came whose taps are still to be told: a busy page tells several taps together. */
  let fingers: number[] = [];
  let placed = false;
  const hear = <Name extends keyof WindowEventMap>(
    name: Name,
    listener: (event: WindowEventMap[Name]) => void,
  ) => window.addEventListener(name, listener, { capture: true });

  hear('pointerdown', ({ timeStamp }) => {
    fingers.push(timeStamp);
  });
  // Comes right before its click; of a tap only once the finger was lifted.
  hear('mousedown', (event) => {
    const { timeStamp, clientX, clientY, target } = event;
    begin(fingers.findLast((at) => at <= timeStamp) ?? timeStamp, clientX, clientY);
    fingers = fingers.filter((at) => at > timeStamp);
    placed = true;
    // Else the field that the first tap has opened loses the focus to the second.
    if (!count() && !isField(target)) event.preventDefault();
    end();
  });
  hear('click', (event) => {
    // A key's click, or a screen reader's, has no place.
    if (!placed || event.detail === 0) return;
    placed = false;
    setTimeout(end);
    if (count()) return;
    event.preventDefault();
    event.stopPropagation();
  });
  return {
    // Gestures hear the finger itself, before it is known whether it taps.
    onStartShouldSetResponderCapture(event) {
      const { timestamp, pageX, pageY } = event.nativeEvent;
      if (!foresee(timestamp, pageX, pageY)) event.stopPropagation();
      return false;
    },
  };
}

const isField = (target: EventTarget | null) =>
  target instanceof Element && target.matches('input, textarea');
