/**
 * Goods to put before the camera. A thing stands with the middle of its foot at 0 0; its height
 * runs up from there. Its own units don't matter: `put` and the set-ups scale it.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import { flatten, place, type Content } from '../pictures/kit';
import { repaint, type Repaint } from './light';
import { print } from './prints';

export interface Thing {
  width: number;
  height: number;
  /** Its drawing in its own units; the scale tells how fine it needs to be. */
  draw: (scale: number) => string;
  /** Rolls: it may lie turned in a heap. */
  loose?: boolean;
}

export const thing = (width: number, height: number, content: Content): Thing => {
  const drawn = flatten(content);
  return { width, height, draw: () => drawn };
};

let density = 1;
/** For pictures that are enlarged after they were put together. */
export function enlarged<T>(factor: number, make: () => T): T {
  density = factor;
  try {
    return make();
  } finally {
    density = 1;
  }
}

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
}
const require = createRequire(import.meta.url);
const set = JSON.parse(
  readFileSync(require.resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
) as IconSet;

export interface Look extends Repaint {
  turn?: number;
  mirror?: boolean;
}

const found = new Map<string, Thing>();

/** An openly licensed drawing with soft light, by name; recoloured, turned or mirrored on wish. */
export function piece(name: string, look: Look = {}): Thing {
  const { turn = 0, mirror = false, ...paint } = look;
  const key = name + JSON.stringify(look);
  const known = found.get(key);
  if (known) return known;

  const original = set.icons[set.aliases?.[name]?.parent ?? name]?.body;
  if (!original) throw new Error(`There is no drawing "${name}"`);
  const mark = `${name}${Object.values(paint).join('_').replace(/[.-]/g, 'm')}`;
  let body = original.replace(/(id="|url\(#|href="#)([\w-]+)/g, `$1${mark}-$2`);
  if (Object.keys(paint).length) {
    body = body.replace(/#([0-9a-fA-F]{6}|[0-9a-fA-F]{3})\b(?=")/g, (hex) => repaint(hex, paint));
  }
  const turned = place(
    24,
    24,
    `<g transform="scale(${mirror ? -1 : 1} 1)">${place(-16, -16, body)}</g>`,
    1,
    turn,
  );

  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48" viewBox="0 0 48 48">${turned}</svg>`;

  // The box of what is really painted; its soft edges don't count.
  const unit = 4;
  const size = 48 * unit;
  const { pixels } = new Resvg(svg.replace(/ filter="[^"]*"/g, ''), {
    fitTo: { mode: 'width', value: size },
    font: { loadSystemFonts: false },
  }).render();
  let [left, right, top, bottom] = [size, 0, size, 0];
  for (let y = 0; y < size; y++) {
    for (let x = 0; x < size; x++) {
      if (pixels[(y * size + x) * 4 + 3] < 60) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y + 1);
    }
  }
  const made: Thing = {
    width: (right - left) / unit,
    height: (bottom - top) / unit,
    loose: true,
    draw: (scale) => place(-(left + right) / 2 / unit, -bottom / unit, print(svg, scale)),
  };
  found.set(key, made);
  return made;
}

/** The thing with its foot at (x, y), scaled to a height, or to fit a box. */
export function put(
  { draw, width, height }: Thing,
  x: number,
  y: number,
  size: number | { width: number; height: number },
  turn = 0,
): string {
  const scale =
    typeof size === 'number' ? size / height : Math.min(size.width / width, size.height / height);
  return place(x, y, place(0, 0, draw(scale * density), Number(scale.toFixed(4))), 1, turn);
}
