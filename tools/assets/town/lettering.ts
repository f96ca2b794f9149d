/** Words on labels: they fill the space they are given, across, in two lines or downwards. */
import { tag, text, type Content } from '../pictures/kit';

interface Lettering {
  /** Brush-like letters for what is old and fine. */
  serif?: boolean;
  /**
   * Forces the column, whatever the other layouts would reach.
   */
  down?: boolean;
}

const letter = (word: string, x: number, y: number, size: number, fill: string, serif?: boolean) =>
  serif
    ? tag(
        'text',
        {
          x,
          y,
          'font-family': 'Noto Serif CJK SC',
          'font-weight': 700,
          'font-size': size,
          'text-anchor': 'middle',
          fill,
        },
        word,
      )
    : text(word, x, y, { size, fill, weight: 'heavy', anchor: 'middle' });

/**
 * Works out the largest letter size for one line, two lines and a column, then draws the best.
 * Four Chinese characters in 74 by 50 reach 18.5, 23.3 and 11.6, so they go in two lines.
 */
export function words(
  word: string,
  cx: number,
  cy: number,
  width: number,
  height: number,
  fill: string,
  { serif, down }: Lettering = {},
): Content {
  const all = [...word];
  // Width in letter sizes: characters from the Chinese range count as 1, Latin letters and digits
  // as 0.6.
  const across = (line: string) =>
    [...line].reduce((sum, char) => sum + (char > '⺀' ? 1 : 0.6), 0);
  const inOne = Math.min(width / across(word), height);
  const half = Math.ceil(all.length / 2);
  const two = [all.slice(0, half).join(''), all.slice(half).join('')];
  // Up to two characters are not split; zero keeps this layout from winning.
  const inTwo = all.length > 2 ? Math.min(width / Math.max(...two.map(across)), height / 2.15) : 0;
  const inColumn = Math.min(width, height / (all.length * 1.08));
  // The margins favour plain lines: a column must be clearly larger, not just slightly.
  if (down || (inColumn > inOne * 1.25 && inColumn > inTwo * 1.05)) {
    const size = inColumn;
    return all.map((char, at) =>
      letter(
        char,
        cx,
        cy + (at - (all.length - 1) / 2) * size * 1.08 + size * 0.36,
        size,
        fill,
        serif,
      ),
    );
  }
  if (inTwo > inOne * 1.2) {
    return two.map((line, at) =>
      letter(line, cx, cy + (at - 0.5) * inTwo * 1.12 + inTwo * 0.36, inTwo, fill, serif),
    );
  }
  return letter(word, cx, cy + inOne * 0.36, inOne, fill, serif);
}
