/** What goods are sold in. All stand on 0 0; 100 units are about ten centimetres. */
import { circle, clip, ellipse, gradient, line, path, rect, type Content } from '../pictures/kit';
import { fade, mix, round, shade } from './light';
import { words } from './lettering';
import { put, thing, type Thing } from './things';

/**
 * What is printed on a package. The makers below share this shape but fill gaps with defaults of
 * their own, so a missing field may look different on a sack and on a pouch.
 */
export interface Print {
  /**
   * Without a word a bottle gets no label at all, even when art is given; the other makers still
   * draw their art.
   */
  word?: string;
  /** The label's ground, and its ink. */
  paper?: string;
  /**
   * The default depends on the ground: dark grey on a band, white on most coloured packs, the
   * ribbon's colour on a gift.
   */
  ink?: string;
  art?: Thing;
  serif?: boolean;
}

const white = '#FFFFFF';
/**
 * A white highlight at low opacity. It is drawn after the print in most packages, so that the
 * shine lies over label and body alike.
 */
const gloss = (d: string, opacity = 0.35) => path(d, white, { 'fill-opacity': opacity });

/** A turned body: half widths at heights, from the top down, joined softly. */
const turned = (profile: [y: number, half: number][], fill: string) => {
  // Traces one edge through the list from its second point on. The sign chooses the right (1) or
  // the left (-1) side of the axis, so one profile serves both and the body stays symmetrical.
  const side = (sign: number, list: [number, number][]) =>
    list
      .map(([y, half], at) => {
        // The path already stands on the first point, put there by the M or H command before it.
        if (!at) return '';
        const [beforeY, before] = list[at - 1];
        // Both control points sit at half height, straight below and above the ends, so each piece
        // leaves and arrives vertically and neighbours join without a kink. From [-186, 12] to
        // [-160, 30] this gives C12 -173 30 -173 30 -160.
        const middle = (beforeY + y) / 2;
        return `C${sign * before} ${middle} ${sign * half} ${middle} ${sign * half} ${y}`;
      })
      .join('');
  const [topY, top] = profile[0];
  // Copied before reversing, because reverse works in place and would turn the shared profile in
  // bottles upside down for later calls.
  const back = [...profile].reverse();
  // Runs down the right side, across the foot, up the left side, and closes with a straight line
  // over the mouth.
  return path(`M${top} ${topY}${side(1, profile)}H${-back[0][1]}${side(-1, back)}Z`, fill);
};

/** A label around a round body. */
const band = (
  y: number,
  half: number,
  height: number,
  { word = '', paper = white, ink = '#333333', art, serif }: Print,
  bend = 4,
) => {
  // A quadratic curve reaches half way to its control point, hence the doubled bend: with 4, both
  // edges sag by 4 in the middle. As they sag equally, the label keeps its height all across.
  const shape = path(
    `M${-half} ${y}Q0 ${y + bend * 2} ${half} ${y}V${y + height}Q0 ${y + height + bend * 2} ${-half} ${y + height}Z`,
    round(paper),
  );
  // Art takes the upper 46 percent and the word moves into the rest. On a label 62 high the word
  // gets about 24 units with art and about 45 without.
  const space = art ? height * 0.46 : 0;
  return [
    shape,
    art && put(art, 0, y + height * 0.53 + bend, { width: half * 1.2, height: space }),
    words(
      word,
      0,
      y + (height + space) / 2 + bend + (art ? 3 : 0),
      half * 1.5,
      (height - space) * 0.72,
      ink,
      { serif },
    ),
  ];
};

/**
 * Each row is a height and half the width there, from the mouth down; heights are negative because
 * y grows downwards. The first row must be the mouth, which bottle uses to fit the closure, and
 * the last must lie at 0 so that the body stands on the ground. With satisfies the keys stay known
 * by name, which lets bottle accept just these kinds.
 */
export const bottles = {
  water: [
    [-204, 11],
    [-186, 12],
    [-160, 30],
    [-120, 31],
    [-112, 28],
    [-104, 31],
    [-6, 31],
    [0, 27],
  ],
  soda: [
    [-204, 10],
    [-186, 12],
    [-140, 32],
    [-100, 30],
    [-60, 33],
    [-8, 32],
    [0, 26],
  ],
  sauce: [
    [-230, 11],
    [-176, 13],
    [-138, 33],
    [-6, 33],
    [0, 29],
  ],
  wine: [
    [-280, 11],
    [-206, 12],
    [-168, 37],
    [-6, 37],
    [0, 32],
  ],
  beer: [
    [-230, 10],
    [-168, 13],
    [-124, 31],
    [-6, 31],
    [0, 27],
  ],
  spirit: [
    [-190, 13],
    [-156, 14],
    [-132, 44],
    [-70, 48],
    [-8, 42],
    [0, 38],
  ],
  oil: [
    [-252, 16],
    [-226, 20],
    [-176, 62],
    [-8, 62],
    [0, 56],
  ],
  lotion: [
    [-150, 14],
    [-138, 30],
    [-128, 38],
    [-8, 38],
    [0, 34],
  ],
  wash: [
    [-176, 14],
    [-164, 40],
    [-144, 50],
    [-60, 52],
    [-8, 48],
    [0, 44],
  ],
  serum: [
    [-110, 14],
    [-100, 15],
    [-86, 36],
    [-6, 36],
    [0, 33],
  ],
  flask: [
    [-214, 34],
    [-196, 37],
    [-10, 37],
    [0, 33],
  ],
} satisfies Record<string, [number, number][]>;

interface Bottle extends Print {
  /**
   * Colour of the body, or the tint of the glass when filled is given; a handle takes a slightly
   * darker tone of it.
   */
  colour: string;
  cap?: string;
  /** What shows through clear glass; the rest of the body stays clear. */
  filled?: string;
  /**
   * A new kind needs a drawing in caps and a height in the table behind tall.
   */
  closure?: 'cap' | 'tall' | 'pump' | 'spray' | 'drop' | 'cork' | 'handle';
}

/**
 * Everything is measured from the profile, so closures, label and contents fit a new shape without
 * numbers of their own. The closure defaults to a plain white cap.
 */
export function bottle(
  kind: keyof typeof bottles,
  { colour, cap = white, filled, closure = 'cap', ...print }: Bottle,
): Thing {
  const profile = bottles[kind] as [number, number][];
  const [top, neck] = profile[0];
  const wide = Math.max(...profile.map(([, half]) => half));
  // The first row from the top that is wider than 90 percent of the widest one: for water that is
  // 30 of 31, at -160. The search cannot fail, since the widest row passes the test itself.
  const shoulder = profile.find(([, half]) => half > wide * 0.9)![0];
  // Top edge and height of the label as shares of the shoulder's height. For water the label
  // starts at -137.6 and is 105.6 high, so it ends at -32, clear of the rounded foot. Oil starts
  // lower in proportion, as its shoulder is broad.
  const [from, high] = [
    shoulder * (kind === 'oil' ? 0.78 : 0.86),
    -shoulder * (kind === 'oil' ? 0.6 : 0.66),
  ];
  // All closures are built on each call and one is used; scene looks up just the gradients whose
  // ids occur in the finished picture, so the rest leave no trace there. Each piece is placed from
  // the mouth and made slightly wider than the neck: on water the plain cap is 28 wide over a
  // mouth of 22 and reaches from -218 to -194, hiding the rim.
  const caps: Record<NonNullable<Bottle['closure']>, Content> = {
    cap: rect(-neck - 3, top - 14, neck * 2 + 6, 24, round(cap), 4),
    tall: [
      rect(-neck - 4, top - 78, neck * 2 + 8, 90, round(cap), 5),
      rect(-neck - 4, top + 2, neck * 2 + 8, 5, shade(cap, 0.4)),
    ],
    cork: [
      rect(-neck - 2, top - 12, neck * 2 + 4, 58, round(cap), 4),
      rect(-neck - 2, top + 34, neck * 2 + 4, 5, shade(cap, 0.4)),
    ],
    pump: [
      rect(-neck - 2, top - 10, neck * 2 + 4, 16, round(cap), 4),
      rect(-4, top - 34, 8, 26, round(shade(cap, -0.08))),
      path(
        `M-16 ${top - 50}H18C42 ${top - 50} 46 ${top - 42} 46 ${top - 26}H36C36 ${top - 34} 32 ${top - 36} 18 ${top - 36}H-16a7 7 0 0 1 0-14Z`,
        fade(90, [0, shade(cap, 0.3)], [1, shade(cap, -0.14)]),
      ),
    ],
    spray: [
      rect(-neck - 2, top - 12, neck * 2 + 4, 20, round(cap), 4),
      path(
        `M-22 ${top - 50}H34L44 ${top - 44}V${top - 34}H24C24 ${top - 22} 16 ${top - 12} 12 ${top - 10}H-14C-14 ${top - 30}-30 ${top - 34}-22 ${top - 50}Z`,
        fade(90, [0, shade(cap, 0.25)], [1, shade(cap, -0.14)]),
      ),
      line(`M30 ${top - 32}Q36 ${top - 12} 26 ${top - 4}`, shade(cap, -0.2), 6),
    ],
    drop: [
      rect(-neck - 3, top - 16, neck * 2 + 6, 26, round(cap), 4),
      path(`M-9 ${top - 16}C-11 ${top - 52} 11 ${top - 52} 9 ${top - 16}Z`, round('#3B3640')),
    ],
    handle: [
      rect(-neck - 3, top - 16, neck * 2 + 6, 26, round(cap), 5),
      path(`M20 ${top + 26}C84 ${top + 20} 84 ${top + 96} 58 ${top + 104}`, 'none', {
        stroke: shade(colour, -0.1),
        'stroke-width': 14,
        'stroke-linecap': 'round',
      }),
    ],
  };
  // How far each closure rises above the mouth, to be kept in step with the drawings in caps. The
  // dropper's control points lie at 52, but its curve peaks at about 43, hence 44.
  const tall = { cap: 14, tall: 78, cork: 12, pump: 50, spray: 50, drop: 44, handle: 16 }[closure];
  // For a filled bottle the body is glass, 40 percent of the colour mixed into white, so that the
  // contents drawn over it stand out.
  const body = turned(profile, filled ? round(mix(white, colour, 0.4)) : round(colour));
  // The size includes the closure: water with a plain cap is 62 by 218. The order of the parts
  // matters: a handle goes behind the body, other closures over the neck at the end. The contents
  // are a plain rectangle cut to the body's outline, whose black fill merely marks the area; it
  // starts just above the shoulder, leaving the neck empty.
  return thing(wide * 2 + (closure === 'handle' ? 16 : 0), -top + tall, [
    closure === 'handle' && caps.handle,
    body,
    filled &&
      clip(
        turned(profile, '#000'),
        rect(-wide, shoulder * 1.04, wide * 2, -shoulder * 1.04, round(filled)),
      ),
    print.word && band(from, wide * 0.995, high, print, wide * 0.1),
    gloss(`M${-wide * 0.62} ${shoulder + 4}h${wide * 0.2}V-10h${-wide * 0.2}Z`, 0.3),
    closure !== 'handle' && caps[closure],
  ]);
}

/** Glass with a lid, its content showing. */
export const jar = (content: string, lid: string, print: Print, low = false): Thing => {
  // Half width and height of the glass; the low form is wider and shorter.
  const [half, high] = low ? [62, 78] : [46, 112];
  // The glass is drawn first and its contents 5 units further in, which leaves a pale rim as the
  // wall. The nine ridges are spaced by the half width, so they spread over the lid in both sizes.
  // In the tall jar the label runs from about -83 to -22.
  return thing(half * 2, high + 26, [
    rect(-half, -high, half * 2, high, round(mix(white, content, 0.55)), 16),
    rect(-half + 5, -high + 14, half * 2 - 10, high - 20, round(content), 12),
    band(-high * 0.74, half * 0.995, high * 0.54, print, 4),
    rect(-half + 2, -high - 24, half * 2 - 4, 30, round(lid), 6),
    Array.from({ length: 9 }, (_, at) =>
      rect(-half + 8 + at * (half * 0.215), -high - 20, 2, 20, shade(lid, -0.2), 0, {
        'fill-opacity': '.4',
      }),
    ),
    gloss(`M${-half + 12} ${-high + 12}h9V-12h-9Z`, 0.4),
  ]);
};

/** A cream jar, low and heavy. */
export const creamJar = (colour: string, lid: string, print: Print): Thing =>
  thing(124, 92, [
    rect(-62, -58, 124, 58, round(colour), 16),
    words(print.word ?? '', 0, -28, 96, 26, print.ink ?? shade(colour, -0.7), {
      serif: print.serif,
    }),
    rect(-64, -92, 128, 38, round(lid), 8),
    rect(-64, -92, 128, 5, shade(lid, 0.6), 3, { 'fill-opacity': '.6' }),
  ]);

/** A bag with a welded top; `open` shows the goods through a window. */
export function pouch(
  colour: string,
  { word = '', ink = white, paper, art, serif }: Print,
  wide = false,
  window = false,
): Thing {
  // Outer size; most parts inside are shares of it, so both forms use the same drawing.
  const [w, h] = wide ? [190, 186] : [156, 210];
  const half = w / 2;
  // The top 16 units stay nearly straight for the weld, then the sides swell beyond the half width
  // as if the bag were full. The lower edge curves to 2 below the ground line in the middle.
  const shape =
    `M${-half + 5} ${-h}H${half - 5}L${half - 8} ${-h + 16}C${half + 4} ${-h * 0.66} ${half + 2} ${-h * 0.3} ${half - 6} -4Q0 8 ${-half + 6} -4` +
    `C${-half - 2} ${-h * 0.3} ${-half - 4} ${-h * 0.66} ${-half + 8} ${-h + 16}Z`;
  // Used for art printed on the bag; goods behind a window get their own smaller boxes.
  const artBox = { width: w * 0.66, height: h * 0.42 };
  // The window needs both the flag and art; with the flag alone nothing is cut. It repeats the
  // same art seven times, the upper row first so that the lower ones overlap it, and clips the
  // heap to the ellipse. The white outline comes afterwards to cover the cut edge.
  return thing(w, h, [
    path(
      shape,
      fade(
        0,
        [0, shade(colour, 0.1)],
        [0.2, shade(colour, 0.28)],
        [0.5, colour],
        [0.85, shade(colour, -0.1)],
        [1, shade(colour, -0.22)],
      ),
    ),
    rect(-half + 5, -h, w - 10, 14, shade(colour, -0.16), 2),
    Array.from({ length: 17 }, (_, at) =>
      rect(-half + 9 + (at * (w - 18)) / 17, -h, 2, 14, white, 0, { 'fill-opacity': '.28' }),
    ),
    paper && ellipse(0, -h * 0.33, w * 0.42, h * 0.27, paper),
    window && art
      ? [
          clip(ellipse(0, -h * 0.3, w * 0.38, h * 0.22, '#000'), [
            ellipse(0, -h * 0.3, w * 0.38, h * 0.22, shade(colour, -0.5)),
            [
              [-0.24, 0.2],
              [0.02, 0.2],
              [0.27, 0.2],
              [-0.12, 0.08],
              [0.14, 0.08],
              [-0.3, 0.08],
              [0.32, 0.06],
            ].map(([x, y]) => put(art, x * w, -h * y, { width: w * 0.27, height: w * 0.27 })),
          ]),
          ellipse(0, -h * 0.3, w * 0.38, h * 0.22, 'none', {
            stroke: white,
            'stroke-width': 3,
            'stroke-opacity': '.8',
          }),
        ]
      : art && put(art, 0, -h * 0.1, artBox),
    words(word, 0, -h * 0.715, w * 0.78, h * 0.24, ink, { serif }),
    gloss(
      `M${-half + 14} ${-h + 26}C${-half + 6} ${-h * 0.6} ${-half + 8} ${-h * 0.3} ${-half + 16} -14H${-half + 26}C${-half + 17} ${-h * 0.3} ${-half + 16} ${-h * 0.6} ${-half + 25} ${-h + 26}Z`,
      0.36,
    ),
  ]);
}

/** Rice, flour, feed: a full sack with its name down the middle. */
export const sack = (
  colour: string,
  { word = '', ink = '#B8352F', art, serif = true, paper = white }: Print,
): Thing =>
  thing(190, 262, [
    path(
      'M-78-250C-92-180-98-60-88-12Q-84 0-70 0H70Q84 0 88-12C98-60 92-180 78-250Z',
      fade(
        0,
        [0, shade(colour, 0.06)],
        [0.25, shade(colour, 0.34)],
        [0.6, colour],
        [1, shade(colour, -0.2)],
      ),
    ),
    path('M-82-262H82L76-238H-76Z', shade(colour, -0.1)),
    line('M-74-247H74', ink, 3, { 'stroke-dasharray': '8 5' }),
    path(
      'M-88-70C-40-92 40-92 90-70C92-40 92-20 88-12Q84 0 70 0H-70Q-84 0-88-12C-92-30-92-50-88-70Z',
      ink,
      { 'fill-opacity': '.9' },
    ),
    rect(-36, -226, 72, 140, paper, 10),
    words(word, 0, -156, 52, 128, ink, { serif, down: word.length < 5 }),
    art && put(art, 0, -8, { width: 100, height: 66 }),
    gloss('M-70-232C-78-160-82-60-76-14H-64C-70-60-66-160-56-232Z', 0.35),
  ]);

/** A cardboard box seen a little from the right and above. */
export function box(
  w: number,
  h: number,
  d: number,
  colour: string,
  { word = '', ink = white, paper, art, serif }: Print,
): Thing {
  // How far the depth shifts the rear edges to the right and up: a depth of 100 gives 62 and 34.
  const [dx, dy] = [d * 0.62, d * 0.34];
  // Centres front and side together, not the front alone. With a width of 200 and a depth of 100
  // the front runs from -131 to 69 and the side ends at 131.
  const left = -(w + dx) / 2;
  const right = left + w;
  const artHigh = art ? h * 0.52 : 0;
  // With art the word moves to a strip between 69 and 91 percent of the height, above the art,
  // which ends at 62 percent; without it the word sits in the middle and may take half the height.
  // The light line along the top and right edge of the front separates the three faces.
  return thing(w + dx, h + dy, [
    path(`M${left} ${-h}l${dx} ${-dy}h${w}l${-dx} ${dy}Z`, shade(colour, 0.34)),
    path(
      `M${right} ${-h}l${dx} ${-dy}V${-dy}L${right} 0Z`,
      fade(0, [0, shade(colour, -0.2)], [1, shade(colour, -0.32)]),
    ),
    rect(left, -h, w, h, fade(30, [0, shade(colour, 0.14)], [1, shade(colour, -0.04)])),
    paper && rect(left + w * 0.08, -h + h * 0.08, w * 0.84, h * 0.84, paper, 6),
    art && put(art, left + w / 2, -h * 0.1, { width: w * 0.74, height: artHigh }),
    words(word, left + w / 2, art ? -h * 0.8 : -h / 2, w * 0.74, art ? h * 0.22 : h * 0.5, ink, {
      serif,
    }),
    line(`M${left} ${-h}H${right}V0`, white, 1.6, { 'stroke-opacity': '.5' }),
  ]);
}

/** Milk with a folded top. */
export const gableCarton = (colour: string, { word = '', ink = white, art }: Print): Thing =>
  thing(108, 214, [
    path('M-54-160L-42-200H42L54-160Z', shade(colour, 0.3)),
    rect(-44, -214, 88, 18, shade(colour, -0.08), 2),
    rect(-54, -160, 108, 160, fade(0, [0, white], [0.6, white], [1, '#DDE3EC'])),
    path(
      'M-54-96C-20-116 20-70 54-92V0H-54Z',
      fade(0, [0, shade(colour, 0.12)], [1, shade(colour, -0.12)]),
    ),
    art && put(art, 0, -8, { width: 78, height: 74 }),
    words(word, 0, -128, 90, 40, colour),
    gloss('M-44-154h10V-8h-10Z', 0.4),
    ink !== white && undefined,
  ]);

/**
 * The metal shape spans the full height and the coloured wall covers it from -122 to -12, so the
 * tapered ends stay bare metal. With art the word shrinks from 84 to 34 units and moves up to make
 * room.
 */
export const can = (colour: string, print: Print): Thing =>
  thing(76, 136, [
    path('M-32-136H32L38-122V-12L32 0H-32L-38-12V-122Z', round('#C9CED8')),
    rect(-38, -122, 76, 110, round(colour)),
    print.art && put(print.art, 0, -20, { width: 56, height: 46 }),
    words(print.word ?? '', 0, print.art ? -92 : -68, 60, print.art ? 34 : 84, print.ink ?? white, {
      serif: print.serif,
    }),
    ellipse(0, -136, 31, 4, '#EEF0F4'),
    gloss('M-26-118h8V-16h-8Z', 0.35),
  ]);

/** A low round tin: tea, biscuits, meat. */
export const tin = (colour: string, print: Print): Thing =>
  thing(132, 122, [
    rect(-64, -104, 128, 104, round(colour), 8),
    band(-82, 64, 62, { paper: shade(colour, 0.82), ink: shade(colour, -0.3), ...print }, 4),
    rect(-66, -122, 132, 28, round(shade(colour, -0.12)), 7),
    rect(-66, -98, 132, 3, white, 0, { 'fill-opacity': '.4' }),
    gloss('M-52-92h10V-8h-10Z', 0.3),
  ]);

/** A cup with a foil lid: yoghurt, ice cream, instant noodles. */
export const cup = (colour: string, print: Print, tall = false): Thing => {
  // Height of the cup without its lid, which rises 8 units above it.
  const h = tall ? 142 : 104;
  // The wall narrows from 58 at the rim to 44 near the foot. The lid is drawn over it and overlaps
  // the rim by 6 units, hiding the upper edge. A paper panel appears just when its colour is
  // given.
  return thing(128, h + 8, [
    path(`M-58 ${-h}H58L44-6Q43 0 37 0H-37Q-43 0-44-6Z`, round(colour)),
    print.paper && path(`M-55 ${-h * 0.82}H55L48 ${-h * 0.24}H-48Z`, print.paper),
    print.art && put(print.art, 0, -h * 0.08, { width: 72, height: h * 0.5 }),
    words(
      print.word ?? '',
      0,
      print.art ? -h * 0.74 : -h * 0.52,
      84,
      print.art ? h * 0.24 : h * 0.42,
      print.ink ?? white,
      { serif: print.serif },
    ),
    rect(-64, -h - 8, 128, 14, round(shade(colour, 0.5)), 7),
    gloss(`M-44 ${-h + 10}h9L-28-8h-8Z`, 0.4),
  ]);
};

/** Standing on its cap: cleanser, tooth paste, hand cream. */
export const tube = (colour: string, cap: string, print: Print): Thing =>
  thing(92, 204, [
    path(
      'M-46-204H46L36-34H-36Z',
      fade(
        0,
        [0, shade(colour, -0.06)],
        [0.28, shade(colour, 0.4)],
        [0.6, colour],
        [1, shade(colour, -0.18)],
      ),
    ),
    rect(-46, -204, 92, 15, shade(colour, -0.12), 2),
    rect(-32, -38, 64, 38, round(cap), 7),
    print.art && put(print.art, 0, -52, { width: 46, height: 46 }),
    words(
      print.word ?? '',
      0,
      print.art ? -142 : -122,
      46,
      print.art ? 78 : 120,
      print.ink ?? white,
      { serif: print.serif, down: true },
    ),
  ]);

/** Soft paper, nappies: a full plastic pack. */
export const softPack = (
  w: number,
  h: number,
  colour: string,
  { word = '', ink = white, paper = white, art }: Print,
): Thing =>
  thing(w, h, [
    path(
      `M${-w / 2 + 10} ${-h}Q0 ${-h - 8} ${w / 2 - 10} ${-h}Q${w / 2 + 4} ${-h / 2} ${w / 2 - 4}-8Q${w / 2 - 8} 0 ${w / 2 - 20} 0H${-w / 2 + 20}Q${-w / 2 + 8} 0 ${-w / 2 + 4}-8Q${-w / 2 - 4} ${-h / 2} ${-w / 2 + 10} ${-h}Z`,
      fade(20, [0, shade(paper, 0)], [0.7, paper], [1, shade(paper, -0.12)]),
    ),
    path(
      `M${-w / 2 + 2} ${-h * 0.62}C${-w * 0.2} ${-h * 0.76} ${w * 0.2} ${-h * 0.46} ${w / 2} ${-h * 0.62}L${w / 2 - 3}-10Q${w / 2 - 8} 0 ${w / 2 - 20} 0H${-w / 2 + 20}Q${-w / 2 + 8} 0 ${-w / 2 + 4}-8Z`,
      fade(20, [0, shade(colour, 0.2)], [1, shade(colour, -0.08)]),
    ),
    words(word, art ? -w * 0.16 : 0, -h * 0.28, w * (art ? 0.5 : 0.7), h * 0.34, ink),
    art && put(art, w * 0.28, -h * 0.08, { width: w * 0.34, height: h * 0.5 }),
    gloss(`M${-w / 2 + 16} ${-h + 12}h14L${-w / 2 + 22}-14h-10Z`, 0.5),
  ]);

/** A present box with a lid and a bow. */
export const gift = (colour: string, ribbon: string, print: Print): Thing =>
  thing(230, 190, [
    rect(-108, -112, 216, 112, fade(20, [0, shade(colour, 0.1)], [1, shade(colour, -0.14)]), 4),
    rect(-115, -144, 230, 40, fade(20, [0, shade(colour, 0.24)], [1, shade(colour, -0.04)]), 5),
    rect(-14, -144, 28, 144, fade(0, [0, shade(ribbon, 0.3)], [1, ribbon])),
    path(
      'M0-144C-20-196-74-190-62-160C-54-144-20-144 0-144ZM0-144C20-196 74-190 62-160C54-144 20-144 0-144Z',
      fade(60, [0, shade(ribbon, 0.3)], [1, shade(ribbon, -0.1)]),
    ),
    circle(0, -146, 11, ribbon),
    words(print.word ?? '', 62, -52, 80, 62, print.ink ?? ribbon, { serif: print.serif }),
  ]);

/** Meat and fruit under film: the goods in rows, a label across the corner. */
export { tray } from './shots';
/**
 * A lit display for use inside other drawings: x and y are its upper left corner, not a point on
 * the ground, and the result is plain content without a size. The reflection is a triangle from
 * the middle of the top edge to the middle of the right edge, for 200 by 100 from (100, 0) to
 * (200, 50). The clip keeps it inside the rounded corner.
 */
export const screen = (
  x: number,
  y: number,
  w: number,
  h: number,
  colours: [string, string],
  radius = 6,
) => [
  rect(x, y, w, h, gradient(50, ...colours), radius),
  clip(
    rect(x, y, w, h, '#000', radius),
    path(`M${x + w * 0.5} ${y}H${x + w}V${y + h * 0.5}Z`, white, { 'fill-opacity': '.14' }),
  ),
];
