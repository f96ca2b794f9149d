/**
 * The hand that draws every picture of the app: one palette, one light, one corner.
 *
 * A drawing is SVG text put together from functions; units are design units (a phone is 375 wide).
 *
 *   const scene = draw(120, 80, [
 *     rect(0, 0, 120, 80, tones.red.pale, 8),
 *     glyph('package', 60, 34, 40, glow(tones.red)),
 *     text('到站了', 60, 70, { size: 12, fill: tones.red.deep, weight: 'bold', anchor: 'middle' }),
 *   ]);
 *   await save('out/scene.png', await render(scene, 3));
 *
 * House rules
 * - Flat fills out of `tones`: a picture uses one accent in two or three tones, plus greys and white.
 * - Light comes from the top left: the shade lies on the right, gradients run from light to base.
 * - Corners are round, and rounder on larger things. Lines end round.
 * - `glyph` sets a symbol of Phosphor Icons by its name; `parts.ts` has the shops, vans and people.
 * - Gradients and clips are made where they are used (`fill: gradient(...)`, `clip(...)`).
 */
import { readFileSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';

const require = createRequire(import.meta.url);

// ---------------------------------------------------------------- palette

export interface Tone {
  /** Nearly white: large quiet areas. */
  pale: string;
  soft: string;
  mid: string;
  /** The accent itself. */
  base: string;
  /** Shade and small print. */
  deep: string;
  /** Where a gradient towards `base` starts. */
  light: string;
}

const tone = (
  pale: string,
  soft: string,
  mid: string,
  light: string,
  base: string,
  deep: string,
): Tone => ({ pale, soft, mid, light, base, deep });

export const tones = {
  red: tone('#FFF2EF', '#FFD6CE', '#FF9D8E', '#FF6D4C', '#FA4B4B', '#D23434'),
  station: tone('#FFF2F0', '#FFD5D1', '#FFA09B', '#FF8A6B', '#FE5A55', '#D53B39'),
  freight: tone('#EAF6FE', '#BFE3FB', '#6CC0F6', '#35B4FF', '#0091EE', '#006FBD'),
  errand: tone('#EDF3FF', '#C9DBFF', '#8FB6FF', '#74ACFF', '#4A8DFF', '#2C64D4'),
  renting: tone('#E9F8F1', '#BDEAD6', '#78D2AB', '#5FD2A0', '#36B77F', '#1F9160'),
  agent: tone('#FFF6E4', '#FDE3B2', '#FACB72', '#FFC455', '#F5A623', '#C97F0A'),
  violet: tone('#F3F0FF', '#DAD2FE', '#AE9DFA', '#A18BFF', '#7F68F0', '#5B45C9'),
  grey: tone('#F7F7F9', '#ECEDF1', '#D8DAE1', '#E3E5EA', '#B7BAC5', '#888B97'),
} satisfies Record<string, Tone>;

export const paper = '#FFFFFF';
export const ink = { strong: '#262626', plain: '#666666', quiet: '#888888', line: '#E3E3E3' };
/** Skin, hair and cloth of the people we draw. */
export const people = { skin: '#FFD9C2', blush: '#FFB9A0', hair: '#3A3340', trousers: '#4B5268' };

// ---------------------------------------------------------------- writing SVG

type Value = string | number | undefined;
export type Attributes = Record<string, Value>;
export type Content = string | false | undefined | Content[];

const round = (value: number) => String(Math.round(value * 100) / 100);
const write = (value: string | number) =>
  typeof value === 'number' ? round(value) : value.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

export const flatten = (content: Content): string =>
  Array.isArray(content) ? content.map(flatten).join('') : content || '';

export function tag(name: string, attributes: Attributes, content: Content = ''): string {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${write(value!)}"`)
    .join('');
  return `<${name}${written}>${flatten(content)}</${name}>`;
}

/** What is referred to by id: gradients, clips. `draw` puts in the ones a drawing uses. */
const definitions = new Map<string, string>();

function define(kind: string, make: (id: string) => string): string {
  const body = make('');
  let hash = 5381;
  for (const char of body) hash = (hash * 33 + char.codePointAt(0)!) >>> 0;
  const id = `${kind}-${hash.toString(36)}`;
  definitions.set(id, make(id));
  return `url(#${id})`;
}

export interface Drawing {
  width: number;
  height: number;
  svg: string;
}

export function draw(width: number, height: number, content: Content): Drawing {
  const body = flatten(content);
  const used = new Set<string>();
  const collect = (text: string) => {
    for (const [, id = ''] of text.matchAll(/url\(#([\w-]+)\)/g)) {
      if (!definitions.has(id) || used.has(id)) continue;
      used.add(id);
      collect(definitions.get(id)!);
    }
  };
  collect(body);
  const defs = [...used].map((id) => definitions.get(id)).join('');
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="0 0 ${width} ${height}" fill="none"><defs>${defs}</defs>${body}</svg>`;
  return { width, height, svg };
}

// ---------------------------------------------------------------- shapes

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
  more: Attributes = {},
) =>
  tag('rect', {
    x,
    y,
    width,
    height,
    rx: Math.min(radius, width / 2, height / 2) || undefined,
    fill,
    ...more,
  });

export const circle = (cx: number, cy: number, r: number, fill: string, more: Attributes = {}) =>
  tag('circle', { cx, cy, r, fill, ...more });

export const ellipse = (
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  fill: string,
  more: Attributes = {},
) => tag('ellipse', { cx, cy, rx, ry, fill, ...more });

export const path = (d: string, fill: string, more: Attributes = {}) =>
  tag('path', { d, fill, ...more });

/** A line of one width with round ends. */
export const line = (d: string, stroke: string, width = 2, more: Attributes = {}) =>
  tag('path', {
    d,
    stroke,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...more,
  });

/** A rectangle whose corners differ: top left, top right, bottom right, bottom left. */
export function plate(
  x: number,
  y: number,
  w: number,
  h: number,
  [a, b, c, d]: [number, number, number, number],
  fill: string,
  more: Attributes = {},
): string {
  const arc = (r: number, dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${dx} ${dy}` : '');
  return path(
    `M${x + a} ${y}H${x + w - b}${arc(b, b, b)}V${y + h - c}${arc(c, -c, c)}` +
      `H${x + d}${arc(d, -d, -d)}V${y + a}${arc(a, a, -a)}Z`,
    fill,
    more,
  );
}

export const group = (attributes: Attributes, content: Content) => tag('g', attributes, content);

/** Moves, then scales and turns (degrees) what it holds around its own origin. */
export const place = (x: number, y: number, content: Content, scale = 1, turn = 0) =>
  group(
    {
      transform:
        `translate(${round(x)} ${round(y)})` +
        (turn ? ` rotate(${round(turn)})` : '') +
        (scale === 1 ? '' : ` scale(${scale})`),
    },
    content,
  );

/** A straight gradient; 0 degrees runs to the right, 90 down. Stops: colours, spread evenly. */
export function gradient(
  angle: number,
  ...colours: (string | [colour: string, opacity: number])[]
) {
  const radians = (angle * Math.PI) / 180;
  const [dx, dy] = [Math.cos(radians) / 2, Math.sin(radians) / 2];
  const stops = colours.map((stop, index) => {
    const [colour, opacity] = typeof stop === 'string' ? [stop, 1] : stop;
    return tag('stop', {
      offset: index / (colours.length - 1),
      'stop-color': colour,
      'stop-opacity': opacity === 1 ? undefined : String(opacity),
    });
  });
  return define('g', (id) =>
    tag('linearGradient', { id, x1: 0.5 - dx, y1: 0.5 - dy, x2: 0.5 + dx, y2: 0.5 + dy }, stops),
  );
}

/** The accent's own gradient, from the light side. */
export const glow = (accent: Tone, angle = 60) => gradient(angle, accent.light, accent.base);

/** Shows `content` only inside `shape`. */
export const clip = (shape: string, content: Content) =>
  group({ 'clip-path': define('c', (id) => tag('clipPath', { id }, shape)) }, content);

/** A round body with its shade on the right, as the light from the left leaves it. */
export const lit = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  body: string,
  shade: string,
  share = 0.28,
) => {
  const shape = rect(x, y, width, height, body, radius);
  return shape + clip(shape, rect(x + width * (1 - share), y, width * share, height, shade));
};

export const cloud = (x: number, y: number, width: number, fill = tones.grey.soft) =>
  place(
    x,
    y,
    [rect(0, 7, 36, 10, fill, 5), circle(13, 8, 8, fill), circle(23.5, 9.5, 5.5, fill)],
    width / 36,
  );

/** A five-pointed star with soft points. */
export const star = (cx: number, cy: number, r: number, fill: string) => {
  const points = Array.from({ length: 10 }, (_, at) => {
    const reach = at % 2 ? r * 0.52 : r;
    const angle = (at * Math.PI) / 5;
    return `${round(cx + Math.sin(angle) * reach)} ${round(cy - Math.cos(angle) * reach)}`;
  });
  return path(`M${points.join('L')}Z`, fill, {
    stroke: fill,
    'stroke-width': r * 0.28,
    'stroke-linejoin': 'round',
  });
};

/** A small four-pointed star. */
export const sparkle = (cx: number, cy: number, r: number, fill: string) =>
  path(
    `M${cx} ${cy - r}Q${cx + r * 0.14} ${cy - r * 0.14} ${cx + r} ${cy}Q${cx + r * 0.14} ${cy + r * 0.14} ${cx} ${cy + r}` +
      `Q${cx - r * 0.14} ${cy + r * 0.14} ${cx - r} ${cy}Q${cx - r * 0.14} ${cy - r * 0.14} ${cx} ${cy - r}Z`,
    fill,
  );

/** A potted or free twig of round leaves, `height` high, its foot at (x, y). */
export const twig = (x: number, y: number, height: number, leaf: string, stem: string) =>
  place(
    x,
    y,
    [
      line('M0 0V-34', stem, 1.6),
      ...[-10, -19, -28].map((top, index) => [
        path(
          `M0 ${top}c1-${7 - index} 6-${9 - index} 11-${9 - index}c0 6-4 ${9 - index}-11 ${9 - index}Z`,
          leaf,
        ),
        path(
          `M0 ${top + 4}c-1-${7 - index}-6-${9 - index}-11-${9 - index}c0 6 4 ${9 - index} 11 ${9 - index}Z`,
          leaf,
        ),
      ]),
      ellipse(0, -38, 3.6, 6, leaf),
    ],
    height / 44,
  );

// ---------------------------------------------------------------- texts

const fontFolder = '/usr/share/fonts/opentype/noto/';
const fonts = {
  fontFiles: ['NotoSansCJK-Regular.ttc', 'NotoSansCJK-Bold.ttc'].map((file) => fontFolder + file),
  loadSystemFonts: false,
  defaultFontFamily: 'Noto Sans CJK SC',
};

export interface TextStyle {
  size: number;
  fill: string;
  /** `heavy` is for headlines: bold, thickened with round corners. */
  weight?: 'plain' | 'bold' | 'heavy';
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
  more?: Attributes;
}

/** One line of text; `y` is its baseline. */
export function text(content: string, x: number, y: number, style: TextStyle): string {
  const { size, fill, weight = 'plain', anchor = 'start', spacing, more } = style;
  const heavy = weight === 'heavy' && {
    stroke: fill,
    'stroke-width': size * 0.018,
    'stroke-linejoin': 'round',
  };
  return tag(
    'text',
    {
      // Letter spacing also follows the last letter, which would pull a centred line to the left.
      x: anchor === 'middle' && spacing ? x + spacing / 2 : x,
      y,
      'font-family': fonts.defaultFontFamily,
      'font-size': size,
      'font-weight': weight === 'plain' ? 400 : 700,
      'text-anchor': anchor,
      'letter-spacing': spacing,
      fill,
      ...heavy,
      ...more,
    },
    content.replace(/&/g, '&amp;').replace(/</g, '&lt;'),
  );
}

/** How wide a line comes out, near enough for laying out a label around it. */
export const textWidth = (content: string, size: number) =>
  [...content].reduce((sum, char) => sum + (char.charCodeAt(0) > 0x2e7f ? 1 : 0.57), 0) * size;

/** A pill around a short text, centred at (cx, cy). */
export function pill(
  content: string,
  cx: number,
  cy: number,
  size: number,
  fill: string,
  ink = paper,
  padding = size * 0.9,
): string {
  const width = textWidth(content, size) + padding * 2;
  const height = size * 1.9;
  return (
    rect(cx - width / 2, cy - height / 2, width, height, fill, height / 2) +
    text(content, cx, cy + size * 0.36, { size, fill: ink, weight: 'bold', anchor: 'middle' })
  );
}

// ---------------------------------------------------------------- open symbols by name

/** A one-colour symbol in a square of `size`, its centre at (cx, cy). */
export function glyph(
  name: string,
  cx: number,
  cy: number,
  size: number,
  fill: string,
  weight: 'fill' | 'bold' | 'regular' | 'duotone' = 'fill',
) {
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = readFileSync(require.resolve(`@phosphor-icons/core/${weight}/${file}.svg`), 'utf8');
  const body = svg.replace(/^<svg[^>]*>|<\/svg>\s*$/g, '');
  return place(cx - size / 2, cy - size / 2, group({ fill }, body), size / 256);
}

// ---------------------------------------------------------------- to files

export async function render({ svg, width }: Drawing, scale = 3): Promise<Buffer> {
  const image = await renderAsync(svg, {
    fitTo: { mode: 'width', value: Math.round(width * scale) },
    font: svg.includes('<text') ? fonts : { loadSystemFonts: false },
  });
  return image.asPng();
}

/** Without loss: a palette would leave bands in the gradients. */
export async function save(file: string, png: Buffer) {
  await mkdir(dirname(file), { recursive: true });
  return sharp(png).png({ compressionLevel: 9 }).toFile(file);
}
