/*
 * Turns the list of glyphs into an icon font, a typed map from icon names to character codes, and
 * a picture sheet. Each drawing becomes a single path, is fitted to the em, and goes into an SVG
 * font that is converted to TrueType. Everything runs on import from top to bottom, and PathKit
 * has to be loaded before the first path is made. Font and map come from the same list, so their
 * codes agree.
 */
import { readFileSync, writeFileSync, mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

import { glyphs } from './glyphs.ts';
import { drawSheet } from './sheet.ts';

/**
 * An ES module has no require of its own; it is needed to load these packages and to find the wasm
 * file beside PathKit's script.
 */
const require = createRequire(import.meta.url);
const svgpath = require('svgpath');
const svg2ttf = require('svg2ttf');
const pathKitFile = require.resolve('pathkit-wasm');
const pathKit = await require('pathkit-wasm')({
  wasmBinary: readFileSync(pathKitFile.replace(/\.js$/, '.wasm')),
});

/**
 * Ends in a slash, so paths are appended to it without one.
 */
const root = fileURLToPath(new URL('../../../', import.meta.url));
const phosphor = fileURLToPath(
  new URL('../node_modules/@phosphor-icons/core/assets/', import.meta.url),
);

const EM = 1024;
// Puts the middle of an icon at the middle of a Chinese character in the same line.
const DESCENT = -128;
// Brings the drawings' 256-unit box, less its margin, to the em; small marks grow, none leaves it.
const SCALE = EM / 232;
const SMALLEST = 0.86 * EM;
const LARGEST = 0.98 * EM;

type Attributes = Record<string, string>;

/**
 * Sees double-quoted attributes alone; one in single quotes would be missed.
 */
function attributesOf(tag: string): Attributes {
  return Object.fromEntries([...tag.matchAll(/([\w-]+)="([^"]*)"/g)].map((m) => [m[1], m[2]]));
}

/**
 * The weight is part of the file name except for regular: bold/house reads bold/house-bold.svg,
 * regular/house reads regular/house.svg. Arcs are turned into curves.
 */
function phosphorPath(drawing: string): string {
  const [weight, name] = drawing.split('/');
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = readFileSync(`${phosphor}${weight}/${file}.svg`, 'utf8');
  const d = [...svg.matchAll(/<path d="([^"]+)"/g)].map((m) => m[1]).join('');
  return svgpath(d).unarc().toString();
}

function shapePath(shape: string, a: Attributes): string {
  const n = (key: string) => Number(a[key] ?? 0);
  switch (shape) {
    case 'path':
      return a.d;
    case 'use':
      return phosphorPath(a.href);
    case 'circle':
      // Two half circles from the leftmost point, because an arc that ends where it starts draws
      // nothing.
      return `M${n('cx') - n('r')} ${n('cy')}a${n('r')} ${n('r')} 0 1 0 ${2 * n('r')} 0a${n('r')} ${n('r')} 0 1 0 ${-2 * n('r')} 0Z`;
    case 'rect': {
      // Lengths of the straight sides without the corners: a width of 20 with rx 3 leaves 14.
      const [w, h, r] = [n('width') - 2 * n('rx'), n('height') - 2 * n('rx'), n('rx')];
      return `M${n('x') + r} ${n('y')}h${w}a${r} ${r} 0 0 1 ${r} ${r}v${h}a${r} ${r} 0 0 1 ${-r} ${r}h${-w}a${r} ${r} 0 0 1 ${-r} ${-r}v${-h}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
    }
    default:
      throw new Error(`Unknown shape <${shape}>`);
  }
}

// Paints an own drawing in its order: black adds to the outline, white cuts out of it.
function ownPath(name: string): string {
  const svg = readFileSync(new URL(`./own/${name}.svg`, import.meta.url), 'utf8');
  // The first tag is the svg element, whose attributes serve as defaults for the shapes. Closing
  // tags don't match, and a group would stop the build as an unknown shape.
  const [head, ...tags] = svg.match(/<\w[^>]*>/g)!;
  const inherited = attributesOf(head);
  const outline = pathKit.NewPath();
  const paint = (path: any, colour: string) =>
    outline.op(path, colour === '#fff' ? pathKit.PathOp.DIFFERENCE : pathKit.PathOp.UNION);

  for (const tag of tags) {
    const shape = tag.match(/\w+/)![0];
    const own = attributesOf(tag);
    // Later entries win: a used Phosphor drawing is filled black without a stroke, whatever the
    // svg element says, unless its own tag differs.
    const a = { ...inherited, ...(shape === 'use' && { fill: '#000', stroke: 'none' }), ...own };
    const d = svgpath(shapePath(shape, a))
      .unarc()
      .transform(a.transform ?? '')
      .toString();
    if (a.fill !== 'none') paint(pathKit.FromSVGString(d), a.fill);
    if (a.stroke !== 'none') {
      // The path is already transformed here, so a scale in the transform doesn't change the
      // line's width.
      const line = pathKit.FromSVGString(d).stroke({
        width: Number(a['stroke-width']),
        cap: a['stroke-linecap'] === 'butt' ? pathKit.StrokeCap.BUTT : pathKit.StrokeCap.ROUND,
        join: pathKit.StrokeJoin.ROUND,
      });
      paint(line, a.stroke);
    }
  }
  return windByDepth(contoursOf(outline.simplify()));
}

type Point = [number, number];
/**
 * A segment leaves out its starting point, which is the end of the one before. Its length tells
 * its kind: one point for a line, two for a quadratic curve, three for a cubic.
 */
type Contour = { start: Point; segments: Point[][] };

function contoursOf(path: any): Contour[] {
  const contours: Contour[] = [];
  let last: Point = [0, 0];
  for (const [verb, ...n] of path.toCmds() as number[][]) {
    const contour = contours[contours.length - 1];
    const points: Point[] = [];
    // Takes numbers in pairs, so the fifth number of a conic, its weight, is left over for the
    // branch below.
    for (let i = 0; i + 1 < n.length; i += 2) points.push([n[i], n[i + 1]]);
    if (verb === pathKit.MOVE_VERB) {
      contours.push({ start: points[0], segments: [] });
    } else if (verb === pathKit.CONIC_VERB) {
      const [control, end] = points;
      // Fonts have no conics, so each becomes a near cubic. For a quarter circle the weight is
      // about 0.7071 and k about 0.5523, the usual factor for circles.
      const k = (4 * n[4]) / (3 * (1 + n[4]));
      const toward = (p: Point): Point => [
        p[0] + k * (control[0] - p[0]),
        p[1] + k * (control[1] - p[1]),
      ];
      contour.segments.push([toward(last), toward(end), end]);
    } else if (verb !== pathKit.CLOSE_VERB) {
      contour.segments.push(points);
    }
    last = points[points.length - 1] ?? last;
  }
  return contours;
}

// TrueType fills by winding, so a contour inside an odd number of others has to run the other way.
function windByDepth(contours: Contour[]): string {
  // Samples four points on each segment. These rings decide depth and direction, while the path
  // written out keeps the true curves.
  const rings = contours.map(({ start, segments }) => {
    const ring = [start];
    for (const segment of segments) {
      const curve = [ring[ring.length - 1], ...segment];
      for (const t of [0.25, 0.5, 0.75, 1]) ring.push(pointOn(curve, t));
    }
    return ring;
  });
  return contours
    .map(({ start, segments }, i) => {
      // In a ring with a dot in its hole, the outer edge has depth 0, the hole 1 and the dot 2, so
      // the hole alone is turned round.
      const depth = rings.filter((ring, j) => j !== i && isInside(start, ring)).length;
      const forward = area(rings[i]) > 0 === (depth % 2 === 0);
      const points = [start, ...segments.flat()];
      const lengths = segments.map((s) => s.length);
      if (!forward) {
        // Points and lengths are reversed together, which keeps the control points with their
        // curve: a, b, c, d becomes d, c, b, a.
        points.reverse();
        lengths.reverse();
      }
      const [first, ...rest] = points.map((p) => p.map((n) => n.toFixed(2)).join(' '));
      // The number of points picks the letter, 1 for L, 2 for Q, 3 for C, and splice takes that
      // many off the rest.
      return `M${first}${lengths.map((n) => ' LQC'[n] + rest.splice(0, n).join(' ')).join('')}Z`;
    })
    .join('');
}

/**
 * Interpolates between neighbouring points until one is left, so it serves lines and curves of
 * either degree.
 */
function pointOn(curve: Point[], t: number): Point {
  if (curve.length === 1) return curve[0];
  return pointOn(
    curve
      .slice(1)
      .map(([x, y], i) => [
        curve[i][0] + t * (x - curve[i][0]),
        curve[i][1] + t * (y - curve[i][1]),
      ]),
    t,
  );
}

function edgesOf(ring: Point[]): [Point, Point][] {
  return ring.map((point, i) => [point, ring[(i + 1) % ring.length]]);
}

function isInside([x, y]: Point, ring: Point[]): boolean {
  // Counts the edges crossed by a ray to the right. Comparing y this way skips horizontal edges,
  // which would divide by zero, and counts a corner shared by two edges once.
  const crossed = edgesOf(ring).filter(
    ([[x1, y1], [x2, y2]]) => y1 > y !== y2 > y && x < ((x2 - x1) * (y - y1)) / (y2 - y1) + x1,
  );
  return crossed.length % 2 === 1;
}

/**
 * Gives twice the signed area; the caller needs just the sign, which tells the direction.
 */
function area(ring: Point[]): number {
  return edgesOf(ring).reduce((sum, [[x1, y1], [x2, y2]]) => sum + x1 * y2 - x2 * y1, 0);
}

function glyphPath(drawing: string): string {
  const d = drawing.startsWith('own/') ? ownPath(drawing.slice(4)) : phosphorPath(drawing);
  const box = pathKit.FromSVGString(d).computeTightBounds();
  const [width, height] = [box.fRight - box.fLeft, box.fBottom - box.fTop];
  const size = Math.max(width, height);
  // A longest side of 100 is enlarged to 880.64, one of 200 takes the plain scale to about 883,
  // and one of 256 is held at 1003.52.
  const scale = Math.min(Math.max(SCALE, SMALLEST / size), LARGEST / size);
  // Centres the drawing on the origin, flips it because y points up in a font, and moves it to the
  // middle between descent and ascent, at height 384.
  return svgpath(d)
    .translate(-(box.fLeft + width / 2), -(box.fTop + height / 2))
    .scale(scale, -scale)
    .translate(EM / 2, EM / 2 + DESCENT)
    .round(1)
    .toString();
}

const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="iconfont" horiz-adv-x="${EM}">
<font-face font-family="iconfont" units-per-em="${EM}" ascent="${EM + DESCENT}" descent="${DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${glyphs
  .map(
    ([name, code, drawing]) =>
      `<glyph glyph-name="${name}" unicode="&#${code};" d="${glyphPath(drawing)}"/>`,
  )
  .join('\n')}
</font></defs></svg>`;

/**
 * A fixed timestamp keeps the current time out of the font, so unchanged drawings don't give a
 * changed file.
 */
const font = Buffer.from(
  svg2ttf(svgFont, {
    ts: 0,
    description: 'Icons of the Tavimo app',
    url: 'https://phosphoricons.com',
    copyright: 'Contains Phosphor Icons, Copyright (c) 2023 Phosphor Icons, MIT License',
  }).buffer,
);
mkdirSync(`${root}assets/fonts`, { recursive: true });
writeFileSync(`${root}assets/fonts/iconfont.ttf`, font);

const rows = glyphs.map(([name, code]) => {
  // A name with a hyphen, such as arrow-left, isn't a valid bare key and gets quotes.
  const key = /^\w+$/.test(name) ? name : `'${name}'`;
  return `  ${key}: 0x${code.toString(16)},`;
});
// Overwritten at each run, so a change belongs in the glyph list.
writeFileSync(
  `${root}core/look/iconGlyphMap.ts`,
  `// Written by tools/assets/icons.
export const iconGlyphMap = {
${rows.join('\n')}
} as const;

export type IconName = keyof typeof iconGlyphMap;
`,
);

drawSheet(font, `${root}.cache/icons-sheet.png`);
console.log(`${glyphs.length} glyphs, ${font.length} bytes`);
