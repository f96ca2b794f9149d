export type Slide = {
  /** Where the knob is, from 0 to `end`. */
  offset: number;
  /** How far the finger was from where it touched, at its last move. */
  seen: number;
};

/**
 * The knob follows the finger. From either end it counts from where the finger touched: once at its
 * end it stays there until the finger is back at its beginning.
 */
export function moveSlide({ offset, seen }: Slide, finger: number, end: number): Slide {
  const step = offset === 0 || offset === end ? finger : finger - seen;
  return { offset: Math.min(end, Math.max(0, offset + step)), seen: finger };
}
