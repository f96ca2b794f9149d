/** Things that appear in more than one picture. Each stands in a box as wide as told, y at its top. */
import {
  circle,
  clip,
  ellipse,
  gradient,
  line,
  paper,
  path,
  people,
  place,
  plate,
  rect,
  type Content,
  type Tone,
} from './kit';

/** What a thing is painted with: its body, the body's side away from the light, marks, dark parts. */
export interface Coat {
  /**
   * Also the default for a parcel's top and a house's roof, and the colour of every other strip of
   * a shop's awning.
   */
  body: string;
  /**
   * Lies on the right of the things here, next to or over `body`, and gives them depth, so it
   * should differ from it slightly. In a shop it is also the shadow under the awning.
   */
  shade: string;
  /**
   * Windows, doors, tape and stripes. It lies straight on `body` and has to stand out from it; as
   * the default awning colour it would make the strips vanish if the two were equal.
   */
  mark: string;
  /**
   * Wheels, and the scooter's seat and handlebar. `shop`, `house` and `parcel` don't read it.
   */
  dark: string;
}

/** White on a coloured ground. */
export const white = (accent: Tone): Coat => ({
  body: paper,
  shade: accent.soft,
  mark: accent.base,
  dark: accent.deep,
});

/** Coloured on a white ground. */
export const coloured = (accent: Tone): Coat => ({
  body: accent.base,
  shade: accent.deep,
  mark: paper,
  dark: '#3F4456',
});

/** 100 × 84 */
export const shop = (x: number, y: number, width: number, coat: Coat, awning = coat.mark) =>
  place(
    x,
    y,
    [
      rect(9, 30, 82, 54, coat.body, 6),
      clip(rect(9, 30, 82, 54, coat.body, 6), [
        rect(74, 30, 20, 54, coat.shade),
        rect(9, 36, 82, 10, coat.shade),
      ]),
      rect(19, 54, 27, 18, coat.mark, 3),
      plate(56, 54, 20, 30, [4, 4, 0, 0], coat.mark),
      [0, 1, 2, 3, 4].map((at) =>
        plate(
          2 + at * 19.2,
          4,
          19.4,
          35,
          [at === 0 ? 9 : 0, at === 4 ? 9 : 0, 9.7, 9.7],
          at % 2 ? awning : coat.body,
        ),
      ),
    ],
    width / 100,
  );

/** 100 × 88 */
export const house = (x: number, y: number, width: number, coat: Coat, roof = coat.body) =>
  place(
    x,
    y,
    [
      rect(70, 8, 11, 26, coat.shade, 3),
      path('M16 42L50 14l34 28v38a6 6 0 0 1-6 6H22a6 6 0 0 1-6-6Z', coat.body),
      path('M62 24l22 18v38a6 6 0 0 1-6 6H62Z', coat.shade),
      line('M8 46L50 10l42 36', roof, 11),
      plate(40, 56, 20, 30, [10, 10, 0, 0], coat.mark),
      circle(55, 72, 1.8, coat.body),
    ],
    width / 100,
  );

/** 100 × 70, driving to the right. `sign` is drawn on its box, in 60 × 42. */
export const van = (x: number, y: number, width: number, coat: Coat, sign?: Content) =>
  place(
    x,
    y,
    [
      rect(2, 4, 60, 52, coat.body, 7),
      sign ? place(2, 6, sign) : line('M13 18h26M13 28h16', coat.mark, 5),
      path('M59 18h17a9 9 0 0 1 7.4 4L95 38a9 9 0 0 1 2 5.5V52a4 4 0 0 1-4 4H59Z', coat.shade),
      path('M67 25h8.5a4 4 0 0 1 3.2 1.7L87 39H67Z', coat.mark),
      rect(59, 12, 3, 44, coat.mark, 0, { 'fill-opacity': '.18' }),
      [23, 77].map((cx) => [circle(cx, 57, 11.5, coat.dark), circle(cx, 57, 4.5, paper)]),
    ],
    width / 100,
  );

/** 100 × 100, seen over its corner. */
export const parcel = (x: number, y: number, width: number, coat: Coat, top = coat.body) =>
  place(
    x,
    y,
    [
      path('M50 6L92 27 50 48 8 27Z', top, {
        stroke: top,
        'stroke-width': 5,
        'stroke-linejoin': 'round',
      }),
      path('M8 30l41 20.5V96L10.5 76.5A5 5 0 0 1 8 72Z', coat.body, {
        stroke: coat.body,
        'stroke-width': 4,
        'stroke-linejoin': 'round',
      }),
      path('M92 30L51 50.5V96l38.5-19.5A5 5 0 0 0 92 72Z', coat.shade, {
        stroke: coat.shade,
        'stroke-width': 4,
        'stroke-linejoin': 'round',
      }),
      path('M24 18.5l12-6 42.5 21V50l-12 6V39.5Z', coat.mark),
    ],
    width / 100,
  );

/** 100 × 84, driving to the right, a box on its back. */
export const scooter = (x: number, y: number, width: number, coat: Coat) =>
  place(
    x,
    y,
    [
      line('M70 14l13 52', coat.body, 10),
      line('M59 11l14 3', coat.dark, 6),
      path('M5 67V51a14 14 0 0 1 14-14h34c5 0 7 3 8 7 2 7 4 9 10 9h12l4 14Z', coat.body),
      path('M5 67V56h50l4 3c2 1 4 1 7 1h19l2 7Z', coat.shade),
      rect(36, 32, 24, 8, coat.dark, 4),
      rect(2, 1, 37, 35, coat.body, 6),
      clip(rect(2, 1, 37, 35, coat.body, 6), [
        rect(28, 1, 11, 35, coat.shade),
        rect(2, 11, 37, 7, coat.mark),
      ]),
      [22, 84].map((cx) => [circle(cx, 69, 13.5, coat.dark), circle(cx, 69, 5.5, paper)]),
    ],
    width / 100,
  );

/**
 * 'long' and 'bun' add a shape painted before the head, so it shows behind it, and keep the same
 * front hair as 'short'. 'cap' and 'helmet' replace the front hair with headgear in the colour of
 * the cloth: a cap gets a peak, a helmet is deeper and gets a pale visor. The bun reaches 3 units
 * above the top of the box, so leave some room there.
 */
export type Hair = 'short' | 'long' | 'cap' | 'bun' | 'helmet';

/** A person from the chest up, 100 × 110; the jacket's lower edge is the bottom. */
export const bust = (
  x: number,
  y: number,
  width: number,
  { cloth, hair = 'short' }: { cloth: Tone; hair?: Hair },
) =>
  place(
    x,
    y,
    [
      hair === 'long' && plate(24, 20, 52, 62, [26, 26, 14, 14], people.hair),
      hair === 'bun' && circle(50, 6, 9, people.hair),
      rect(41, 52, 18, 26, people.blush, 8),
      plate(8, 72, 84, 38, [32, 32, 0, 0], cloth.base),
      plate(68, 72, 24, 38, [0, 32, 0, 0], cloth.deep, { 'fill-opacity': '.4' }),
      path('M37 72h26c0 9-6 14-13 14s-13-5-13-14Z', people.skin),
      line('M38 73l12 17 12-17', paper, 4),
      rect(29, 16, 42, 46, people.skin, 20),
      [29, 71].map((cx) => circle(cx, 42, 5, people.skin)),
      [41, 59].map((cx) => circle(cx, 40, 2.6, people.hair)),
      [36, 64].map((cx) => ellipse(cx, 48, 4, 2.5, people.blush)),
      line('M45 49.5q5 4.5 10 0', people.hair, 2.2),
      hair === 'cap' || hair === 'helmet'
        ? [
            plate(26, 7, 48, hair === 'cap' ? 22 : 30, [24, 24, 2, 2], cloth.base),
            plate(62, 7, 12, hair === 'cap' ? 22 : 30, [0, 22, 2, 0], cloth.deep, {
              'fill-opacity': '.4',
            }),
            hair === 'cap'
              ? rect(22, 26, 56, 6, cloth.deep, 3)
              : rect(32, 22, 36, 12, '#CFE8FA', 6),
          ]
        : path(
            'M27 38C24 18 35 7 51 7s26 11 22 31c-5-3-7-8-8-14-9 5-24 6-32 3-1 5-3 9-6 11Z',
            people.hair,
          ),
    ],
    width / 100,
  );

/** A row of houses far off, as a backdrop; it ends at `y`. */
export const skyline = (x: number, y: number, width: number, fill: string, windows?: string) => {
  // Houses stand 2 apart, and the last ends at 336 + 36 = 372, the number the scale below divides
  // by. Change the two together, or the row no longer fills the width it was given.
  const towers: [left: number, wide: number, high: number][] = [
    [0, 26, 34],
    [28, 20, 58],
    [50, 30, 44],
    [82, 22, 72],
    [106, 34, 50],
    [142, 20, 64],
    [164, 28, 38],
    [194, 24, 80],
    [220, 32, 54],
    [254, 20, 68],
    [276, 32, 42],
    [310, 24, 60],
    [336, 36, 36],
  ];
  // Houses grow upwards from `y`, hence the negative tops. At a width of 395 the scale is about
  // 1.06, so the tallest, 80, reaches some 85 above `y`. Windows appear only if a colour is given:
  // a house 34 high gets floor(34 / 13) = 2 rows, 7 and 19 below its roof. Rows are 12 apart but
  // counted by 13, so the last one stays above the ground.
  return place(
    x,
    y,
    towers.map(([left, wide, high]) => [
      plate(left, -high, wide, high, [4, 4, 0, 0], fill),
      windows &&
        Array.from({ length: Math.floor(high / 13) }, (_, row) =>
          [0.25, 0.6].map((at) => rect(left + wide * at, 7 + row * 12 - high, 4, 5, windows, 1)),
        ),
    ]),
    width / 372,
  );
};

/**
 * Here `x`, `y` is the foot of the trunk, not a corner. The crown spans −68 to −20 and overlaps
 * the trunk, which begins at −24, so the two stay joined; the whole is 68 high, hence the scale.
 * The shade is cut to the crown's outline and darkens its right side.
 */
export const tree = (
  x: number,
  y: number,
  height: number,
  leaf: string,
  shade: string,
  trunk: string,
) =>
  place(
    x,
    y,
    [
      rect(-2, -24, 4, 24, trunk, 2),
      clip(ellipse(0, -44, 16, 24, leaf), [
        ellipse(0, -44, 16, 24, leaf),
        ellipse(12, -40, 14, 26, shade),
      ]),
    ],
    height / 68,
  );

/**
 * A coloured ground for white text: the accent's gradient with two large discs of light in its
 * corners, where no text lies. Over the lower edge it can run out into one flat colour.
 */
export const banner = (width: number, height: number, accent: Tone, into?: string): Content => {
  const light = { 'fill-opacity': '.1' };
  // At a width of 375 the right-hand discs have their middle at x 360 with radii of 75 and 45, and
  // where they overlap the light doubles. Radii follow the width alone, so in a low banner the
  // discs cover more of the height. They run past the box, so the drawing around them should have
  // the banner's own size. The fade into `into` comes last because it must cover the discs as
  // well.
  return [
    rect(0, 0, width, height, gradient(0, accent.light, accent.base)),
    circle(width * 0.96, height * 0.05, width * 0.2, paper, light),
    circle(width * 0.96, height * 0.05, width * 0.12, paper, light),
    circle(width * 0.02, height * 1.02, width * 0.14, paper, light),
    into && rect(0, 0, width, height, gradient(90, [into, 0], into)),
  ];
};

/**
 * Takes its middle and radius, not a box. The bright disc is shifted up and left by 0.05 of the
 * radius, which leaves a thicker rim at the lower right; for a radius of 20 that is 1, and the
 * disc of 18 still lies inside the rim. The face is left empty, and callers lay a star or a ¥ on
 * it afterwards.
 */
export const coin = (cx: number, cy: number, r: number) => [
  circle(cx, cy, r, '#F5A623'),
  circle(cx - r * 0.05, cy - r * 0.05, r * 0.9, '#FFC84F'),
  circle(cx, cy, r * 0.66, '#F9B233'),
];
