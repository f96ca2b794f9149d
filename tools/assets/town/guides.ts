/** The four posters a newcomer sees: words and picture in the middle, only colour above and below. */
import {
  circle,
  ellipse,
  glyph,
  gradient,
  line,
  path,
  place,
  plate,
  rect,
  text,
  type Content,
} from '../pictures/kit';
import { skyline, tree } from '../pictures/parts';
import type { Picture } from './families';
import { shopHouse, stations } from './fronts';
import { contact, fade, lifted, radial, scene, shade } from './light';
import { portrait, hairs, skins } from './people';
import { enlarged, piece, put } from './things';

/**
 * Units the posters are laid out in; guides enlarges them threefold when drawing.
 */
const [width, height] = [375, 812];

/**
 * The picture is a function, so its parts are fetched only when the poster is drawn.
 */
interface Poster {
  title: string;
  line: string;
  colour: string;
  /** 375 × 340; its ground lies at y 300. */
  picture: () => Content;
}

/**
 * Overlapping discs add up: the two around 330, 60 in a poster give a brighter core within a
 * fainter ring.
 */
const soft = (cx: number, cy: number, r: number) =>
  circle(cx, cy, r, '#FFFFFF', { 'fill-opacity': '.12' });

/**
 * Paints from back to front: ground, discs, words, picture. The field line is renamed to under
 * because line is already the imported drawing function. The picture is moved down by 300, so its
 * ground at y 300 ends up at y 600 of the poster.
 */
const poster = ({ title, line: under, colour, picture }: Poster): Content => [
  rect(
    0,
    0,
    width,
    height,
    fade(90, [0, shade(colour, 0.12)], [0.55, shade(colour, 0.34)], [1, shade(colour, 0.06)]),
  ),
  soft(330, 60, 130),
  soft(330, 60, 80),
  soft(20, 770, 150),
  text(title, width / 2, 226, {
    size: 42,
    fill: '#FFFFFF',
    weight: 'heavy',
    anchor: 'middle',
    spacing: 3,
  }),
  text(under, width / 2, 264, { size: 17, fill: '#FFFFFF', anchor: 'middle', spacing: 1 }),
  place(0, 300, picture()),
];

/**
 * The origin is the tip, so x and y name the spot pointed at and scaling leaves the tip in place.
 * The head's centre lies 42 above it: at scale 1.25 and y 130 that is y 77.5.
 */
const pin = (x: number, y: number, colour: string, mark: string, scale = 1) =>
  place(
    x,
    y,
    [
      ellipse(0, 0, 12, 4, '#1E1030', { 'fill-opacity': '.25' }),
      path(
        'M0 0C-8-14-24-24-24-42A24 24 0 0 1 24-42C24-24 8-14 0 0Z',
        fade(40, [0, shade(colour, 0.2)], [1, colour]),
      ),
      circle(0, -42, 16, '#FFFFFF'),
      glyph(mark, 0, -42, 20, colour),
    ],
    scale,
  );

/**
 * The same ellipse twice, the darker one 8 lower, so that a rim shows below the top and gives the
 * ground thickness. The soft shadow must come first to stay under both.
 */
const island = (fill: string) => [
  ellipse(187, 306, 172, 30, radial(0.5, 0.5, 0.5, [0.6, '#1E1030', 0.22], [1, '#1E1030', 0])),
  ellipse(187, 294, 168, 30, shade(fill, -0.18)),
  ellipse(187, 286, 168, 30, fill),
];

/**
 * Spreading makes a copy, which leaves the shared first entry of stations with its own sign and
 * under.
 */
const station = { ...stations[0], under: undefined, sign: '社区服务站' };
/**
 * The skyline arrives as markup, and replace touches only its first group tag; the opacity set
 * there is inherited by the shapes inside. Island, trees, shop, parcels and pins then follow from
 * back to front, so the pins end up over everything.
 */
const nearby = (): Content => [
  skyline(20, 284, 335, '#FFFFFF', undefined).replace('<g', '<g fill-opacity=".28"'),
  island('#BFE3A0'),
  tree(46, 288, 96, '#79BE62', '#5FA54B', '#8A6A4C'),
  tree(334, 286, 110, '#79BE62', '#5FA54B', '#8A6A4C'),
  place(58, 136, shopHouse(station), 0.46),
  put(piece('package'), 74, 304, 38),
  put(piece('package'), 104, 308, 28),
  put(piece('basket'), 316, 306, 44),
  pin(188, 130, '#FA4B4B', 'storefront', 1.25),
  pin(52, 176, '#36B77F', 'house', 0.72),
  pin(330, 158, '#F5A623', 'shopping-bag', 0.78),
];

/**
 * The contact shadow precedes the truck so that it lies beneath the wheels. The three short
 * strokes on the left suggest speed, and the dotted curve runs between the two pins, which are
 * drawn last and cover its ends.
 */
const freight = (): Content => [
  skyline(0, 276, 375, '#FFFFFF', undefined).replace('<g', '<g fill-opacity=".3"'),
  island('#DCE6EE'),
  line('M40 290H336', '#FFFFFF', 4, { 'stroke-dasharray': '22 14' }),
  contact(190, 300, 210, '#14324A'),
  put(
    piece('delivery-truck', { mirror: true, sat: 1.3, light: 0.16, only: [34, 60] }),
    196,
    302,
    196,
  ),
  [
    [14, 196, 50],
    [24, 226, 34],
    [12, 256, 44],
  ].map(([x, y, wide]) => line(`M${x} ${y}h${wide}`, '#FFFFFF', 5, { 'stroke-opacity': '.85' })),
  path('M78 96C120 40 250 40 300 92', 'none', {
    stroke: '#FFFFFF',
    'stroke-width': 3.5,
    'stroke-dasharray': '3 9',
    'stroke-linecap': 'round',
  }),
  pin(74, 112, '#36B77F', 'package', 0.8),
  pin(304, 108, '#FA4B4B', 'map-pin', 0.8),
];

/**
 * Both houses end at y 292, whatever their top, so that they stand level on the island; the key
 * card is drawn last and hangs over the taller one.
 */
const renting = (): Content => [
  island('#CBE8C0'),
  tree(40, 290, 110, '#5FB880', '#479B68', '#8A6A4C'),
  tree(342, 288, 84, '#5FB880', '#479B68', '#8A6A4C'),
  [
    [64, 96, 112, '#FFF3DF'],
    [176, 36, 136, '#FFFFFF'],
  ].map(([x, y, wide, wall]) => {
    // The rows mix numbers with a colour, so each value has the type of both; these conversions
    // narrow them for the arithmetic. Windows are then counted from the room available: a top of
    // 96 and width of 112 give 3 floors of 2, a top of 36 and width of 136 give 4 floors of 3.
    const [left, top, w] = [Number(x), Number(y), Number(wide)];
    return [
      rect(left, top, w, 292 - top, fade(0, [0, String(wall)], [1, shade(String(wall), -0.12)]), 8),
      rect(left - 6, top - 6, w + 12, 14, '#E8795A', 6),
      Array.from({ length: Math.floor((250 - top) / 44) }, (_, floor) =>
        Array.from({ length: Math.floor(w / 38) }, (_, at) => {
          // Floors are counted from the roof down, 44 apart, and windows from the left, 38 apart.
          const [wx, wy] = [left + 12 + at * 38, top + 24 + floor * 44];
          // A fixed pattern instead of chance, so the drawing comes out alike on each run. In the
          // taller house it lights the first window of floor 2 and the second of floor 3, counting
          // floors from 0.
          const lit = (floor * 3 + at * 2) % 5 === 1;
          return [
            rect(wx, wy, 26, 28, lit ? '#FFD97A' : '#A9D8E8', 4),
            rect(wx + 12, wy, 2, 28, '#FFFFFF'),
            (floor + at) % 3 === 0 && rect(wx - 3, wy + 22, 32, 8, '#7FBF78', 4),
          ];
        }),
      ),
      plate(left + w / 2 - 14, 258, 28, 34, [12, 12, 0, 0], '#8A5A3A'),
    ];
  }),
  lifted(
    place(
      268,
      214,
      [
        rect(-54, -34, 118, 68, '#FFFFFF', 14),
        glyph('key', -24, 0, 40, '#36B77F'),
        text('好房', 28, -3, { size: 20, fill: '#1F9160', weight: 'heavy', anchor: 'middle' }),
        text('在等你', 28, 19, { size: 15, fill: '#5E8A74', weight: 'bold', anchor: 'middle' }),
      ],
      1,
      4,
    ),
    6,
    '#14402C',
    0.3,
  ),
];

/**
 * The origin lies near the card's middle, and the tilt turns about it. The picture is drawn
 * straight after the white sheet, leaving the strip below y 48 for the avatar, the name bar and
 * the likes.
 */
const card = (x: number, y: number, turn: number, picture: Content, likes: string) =>
  lifted(
    place(
      x,
      y,
      [
        rect(-62, -80, 124, 166, '#FFFFFF', 14),
        picture,
        circle(-42, 66, 9, '#FFD0D6'),
        rect(-28, 62, 36, 7, '#E6E3EA', 3.5),
        glyph('heart', 26, 66, 16, '#FA4B4B'),
        text(likes, 37, 70, { size: 11, fill: '#888888' }),
      ],
      1,
      turn,
    ),
    7,
    '#3A1466',
    0.3,
  );
/**
 * A panel 7 to 8 units inside the card's edge. The content is laid over it without clipping, so
 * the caller has to choose a size that stays within 108 × 120.
 */
const inside = (fill: [string, string], content: Content) => [
  rect(-54, -72, 108, 120, gradient(60, ...fill), 9),
  content,
];
/**
 * The portrait card comes after the two side cards because it overlaps both: before tilting it
 * spans 126 to 250, while they reach in to 158 and 218.
 */
const show = (): Content => [
  ellipse(187, 316, 150, 16, radial(0.5, 0.5, 0.5, [0, '#2A1060', 0.3], [1, '#2A1060', 0])),
  card(96, 150, -9, inside(['#FFE3B0', '#FFC27A'], put(piece('steaming-bowl'), 0, 38, 92)), '268'),
  card(280, 144, 9, inside(['#BDE6F7', '#DDF4E0'], put(piece('dog'), 0, 40, 88)), '96'),
  card(
    188,
    190,
    0,
    inside(
      ['#FFD4DC', '#F7B0C4'],
      place(
        -50,
        -62,
        portrait({
          hair: 'long',
          cloth: 'dress',
          cloths: '#F2697F',
          skin: skins[0],
          mood: 'laugh',
          colour: hairs.brown,
        }),
        0.42,
      ),
    ),
    '980',
  ),
  [
    [40, 44, 22, -14],
    [330, 36, 30, 12],
    [186, 42, 36, 0],
  ].map(([x, y, size, turn]) => place(x, y, glyph('heart', 0, 0, size, '#FFFFFF'), 1, turn)),
  put(piece('camera'), 312, 316, 58),
  put(piece('sparkles'), 46, 300, 44),
];

/**
 * The order counts: it sets the numbers in the file names, guide-1 to guide-4.
 */
const posters: Poster[] = [
  { title: '附近服务站', line: '取件寄件买东西，下楼就到', colour: '#F8554F', picture: nearby },
  { title: '同城快送', line: '大件小件，一键叫车送到家', colour: '#1595EC', picture: freight },
  { title: '安心租房', line: '身边好房源，看好再搬家', colour: '#36B07C', picture: renting },
  { title: '云秀', line: '拍下身边的美好，分享给邻居', colour: '#8A6CF0', picture: show },
];

export const guides = (): Picture[] =>
  posters.map((each, at) => ({
    name: `guide-${at + 1}`,
    scale: 3,
    quality: 82,
    // The poster is built inside the function given to enlarged, not beforehand, so nothing is
    // drawn until draw is called.
    draw: () => enlarged(3, () => scene(width, height, poster(each))),
  }));
