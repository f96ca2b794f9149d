/** What the town's photos need over the kit: soft light, soft shadow, blur. */
import { draw, ellipse, flatten, rect, tag, type Content, type Drawing } from '../pictures/kit';

const definitions = new Map<string, string>();

function define(make: (id: string) => string): string {
  const body = make('');
  let hash = 5381;
  for (const char of body) hash = (hash * 33 + char.codePointAt(0)!) >>> 0;
  const id = `t-${hash.toString(36)}`;
  definitions.set(id, make(id));
  return `url(#${id})`;
}

/** A picture whose parts may use the gradients and filters below. */
export function scene(width: number, height: number, content: Content): Drawing {
  const body = flatten(content);
  const used = new Set([...body.matchAll(/url\(#(t-\w+)\)/g)].map(([, id]) => id));
  const found = [...used].map((id) => definitions.get(id) ?? '');
  return draw(width, height, [tag('defs', {}, found), body]);
}

export type Stop = [share: number, colour: string, opacity?: number];
const stops = (all: Stop[]) =>
  all.map(([offset, colour, opacity]) =>
    tag('stop', {
      offset: String(offset),
      'stop-color': colour,
      'stop-opacity': opacity?.toString(),
    }),
  );

/** A round gradient inside the shape's own box; the centre may lie off the middle. */
export const radial = (cx: number, cy: number, r: number, ...all: Stop[]) =>
  define((id) => tag('radialGradient', { id, cx: `${cx}`, cy: `${cy}`, r: `${r}` }, stops(all)));

/** A straight gradient with stops where they are told. */
export const fade = (angle: number, ...all: Stop[]) => {
  const radians = (angle * Math.PI) / 180;
  const [dx, dy] = [Math.cos(radians) / 2, Math.sin(radians) / 2];
  return define((id) =>
    tag(
      'linearGradient',
      { id, x1: 0.5 - dx, y1: 0.5 - dy, x2: 0.5 + dx, y2: 0.5 + dy },
      stops(all),
    ),
  );
};

/** The light across a round upright body: bright left of the middle, dark at the right edge. */
export const round = (body: string) =>
  fade(
    0,
    [0, shade(body, -0.1)],
    [0.24, shade(body, 0.16)],
    [0.5, body],
    [0.82, shade(body, -0.13)],
    [1, shade(body, -0.24)],
  );

const blurs = (deviation: number) =>
  define((id) =>
    tag(
      'filter',
      { id, x: '-50%', y: '-50%', width: '200%', height: '200%' },
      tag('feGaussianBlur', { stdDeviation: deviation }),
    ),
  );
export const blurred = (deviation: number, content: Content) =>
  tag('g', { filter: blurs(deviation) }, content);

/** Lets what lies flat throw a soft shadow to the lower right. */
export const lifted = (content: Content, height = 10, colour = '#2A1A10', opacity = 0.32) =>
  tag(
    'g',
    {
      filter: define((id) =>
        tag(
          'filter',
          { id, x: '-20%', y: '-20%', width: '150%', height: '150%' },
          tag('feDropShadow', {
            dx: height * 0.6,
            dy: height,
            stdDeviation: height * 0.8,
            'flood-color': colour,
            'flood-opacity': `${opacity}`,
          }),
        ),
      ),
    },
    content,
  );

/** Where a thing touches the ground: a dark core, and a wide part falling to the right. */
export const contact = (x: number, y: number, width: number, colour = '#2A1A10', strength = 1) => [
  ellipse(
    x + width * 0.1,
    y + width * 0.012,
    width * 0.72,
    width * 0.13,
    radial(
      0.5,
      0.5,
      0.5,
      [0, colour, 0.3 * strength],
      [0.55, colour, 0.13 * strength],
      [1, colour, 0],
    ),
  ),
  ellipse(
    x + width * 0.02,
    y - width * 0.005,
    width * 0.5,
    width * 0.05,
    radial(
      0.5,
      0.5,
      0.5,
      [0, colour, 0.5 * strength],
      [0.7, colour, 0.3 * strength],
      [1, colour, 0],
    ),
  ),
];

// ---------------------------------------------------------------- colours

type Rgb = [number, number, number];
const rgb = (hex: string): Rgb => {
  const full = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
  return [1, 3, 5].map((at) => parseInt(full.slice(at, at + 2), 16)) as Rgb;
};
const hex = (all: number[]) =>
  `#${all
    .map((v) =>
      Math.round(Math.min(255, Math.max(0, v)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

export const mix = (a: string, b: string, share: number) => {
  const [one, two] = [rgb(a), rgb(b)];
  return hex(one.map((value, at) => value + (two[at] - value) * share));
};
/** Lighter (above 0) or darker; shadows turn a little to violet as they do in the drawings. */
export const shade = (colour: string, by: number) =>
  by >= 0 ? mix(colour, '#FFFFFF', by) : mix(colour, '#2B1440', -by);

export interface Repaint {
  /** Degrees around the colour circle. */
  hue?: number;
  /** Factor on the saturation. */
  sat?: number;
  /** Added to the lightness, -1 to 1. */
  light?: number;
  /** Only colours between these two hues; a leaf stays green while its fruit changes. */
  only?: [from: number, to: number];
}

export function repaint(colour: string, { hue = 0, sat = 1, light = 0, only }: Repaint): string {
  const [r, g, b] = rgb(colour).map((value) => value / 255);
  const [max, min] = [Math.max(r, g, b), Math.min(r, g, b)];
  const chroma = max - min;
  let l = (max + min) / 2;
  let s = chroma && chroma / (1 - Math.abs(2 * l - 1));
  let h = 0;
  if (chroma) {
    if (max === r) h = ((g - b) / chroma + 6) % 6;
    else if (max === g) h = (b - r) / chroma + 2;
    else h = (r - g) / chroma + 4;
  }
  h *= 60;
  if (only && (only[0] <= only[1] ? h < only[0] || h > only[1] : h < only[0] && h > only[1])) {
    return colour;
  }
  h = (h + hue + 360) % 360;
  s = Math.min(1, s * sat);
  // Light and dark ends stay, so that shading survives.
  l = light >= 0 ? l + (1 - l) * light : l * (1 + light);
  const part = (n: number) => {
    const k = (n + h / 30) % 12;
    return 255 * (l - s * Math.min(l, 1 - l) * Math.max(-1, Math.min(k - 3, 9 - k, 1)));
  };
  return hex([part(0), part(8), part(4)]);
}

// ---------------------------------------------------------------- chance that stays the same

/** Numbers from 0 to 1 that look random and are the same in every run. */
export function dice(seed: string) {
  let state = 7;
  for (const char of seed) state = (state * 31 + char.codePointAt(0)!) >>> 0;
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  next();
  return {
    next,
    between: (low: number, high: number) => low + next() * (high - low),
    pick: <T>(all: readonly T[]): T => all[Math.floor(next() * all.length)],
  };
}

/** A veil of light from the upper left and a little dark in the lower right corner. */
export const daylight = (width: number, height: number, strength = 1) => [
  rect(
    0,
    0,
    width,
    height,
    radial(0.18, 0.1, 0.9, [0, '#FFFFFF', 0.34 * strength], [0.7, '#FFFFFF', 0]),
  ),
  rect(
    0,
    0,
    width,
    height,
    radial(0.35, 0.35, 0.95, [0.6, '#1F1030', 0], [1, '#1F1030', 0.13 * strength]),
  ),
];
