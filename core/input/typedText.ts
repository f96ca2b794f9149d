import { characters } from '@/core/format/clip';

export type TextLimits = {
  /** Cleans what was typed or pasted, such as `phoneInput`. */
  rule?: (typed: string) => string;
  /** The most characters a field takes, counted after the rule. */
  maxLength?: number;
};

/**
 * What a field holds after its text was changed to `typed`. A full field refuses what is typed into
 * it and keeps its end; a pasted text is cleaned before it is measured, so that "+86 138 …" fits.
 */
export function acceptTyped(
  text: string,
  typed: string,
  { rule = (same) => same, maxLength = Infinity }: TextLimits,
) {
  const cleaned = rule(typed);
  if (characters(typed).length <= maxLength) return cleaned;
  const [start, added, end] = insertion(text, typed);
  const intoText = text !== '' && start + end === text.length;
  if (intoText && characters(added).length === 1) return text;
  const kept = characters(cleaned);
  if (cleaned && kept.length <= maxLength) return cleaned;
  if (!intoText) return kept.slice(0, maxLength).join('');
  const room = Math.max(0, maxLength - characters(text).length);
  const fitting = characters(added).slice(0, room).join('');
  return rule(text.slice(0, start) + fitting + text.slice(start));
}

/** The same for a limit in 16-bit units: of what was put in, as many whole characters as fit. */
export function withinUnits(text: string, typed: string, most: number) {
  if (typed.length <= most) return typed;
  const [before, after] = [characters(text), characters(typed)];
  const [start, added, end] = insertion(before, after);
  const tail = after.slice(after.length - end).join('');
  let head = after.slice(0, start).join('');
  for (const character of added) {
    if (head.length + character.length + tail.length > most) break;
    head += character;
  }
  return head + tail;
}

/** How much of the old text stands before and after what was put in, and what that was. */
function insertion<Text extends string | string[]>(text: Text, typed: Text) {
  let start = 0;
  while (start < text.length && text[start] === typed[start]) start++;
  let end = 0;
  while (end < text.length - start && text.at(-1 - end) === typed.at(-1 - end)) end++;
  return [start, typed.slice(start, typed.length - end) as Text, end] as const;
}
