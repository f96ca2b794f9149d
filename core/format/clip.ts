/**
 * What a person sees as one character: a flag, an emoji with its skin colour or its joined
 * partners, a letter with its accent.
 */
const character =
  /\uD83C[\uDDE6-\uDDFF]\uD83C[\uDDE6-\uDDFF]|(?:[\uD800-\uDBFF][\uDC00-\uDFFF]|[^])(?:[\u0300-\u036F\u20E3\uFE0F]|\uD83C[\uDFFB-\uDFFF]|\u200D(?:[\uD800-\uDBFF][\uDC00-\uDFFF]|[^]))*/g;

export const characters = (text: string): string[] => text.match(character) ?? [];

/** A text of more than `length` characters shows its first `kept` ones and `mark`. */
export function clip(text: string | null | undefined, length: number, kept = length, mark = '...') {
  const whole = text ?? '';
  if (whole.length <= length) return whole;
  const seen = characters(whole);
  return seen.length <= length ? whole : seen.slice(0, kept).join('') + mark;
}
