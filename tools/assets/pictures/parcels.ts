/*
 * Draws pictures for sending goods: two banners, the frame and moving line of a scanner, map
 * markers and two measuring rulers. Small factories take a tone, and where needed a content, and
 * the object at the end calls them once per variant while the module loads. They are constants, so
 * they have to stand above `parcels`. A marker is put together from two halves: the factory draws
 * the ground, and the caller hands in a letter or vehicle already placed in the same 64 × 64
 * coordinates.
 */
import {
  circle,
  clip,
  draw,
  ellipse,
  glow,
  gradient,
  line,
  paper,
  path,
  place,
  plate,
  rect,
  sparkle,
  text,
  tones,
  type Content,
  type Tone,
} from './kit';
import { banner, parcel, scooter, van, white } from './parts';

const { agent, errand, freight, red, renting } = tones;

/** The corners of what the camera reads, 180 × 180. */
const frame = (accent: Tone) =>
  draw(180, 180, [
    rect(2, 2, 176, 176, 'none', 12, { stroke: paper, 'stroke-width': 1, 'stroke-opacity': '.45' }),
    [0, 90, 180, 270].map((turn) =>
      place(90, 90, line('M-87-58V-75A12 12 0 0 1-75-87H-58', accent.base, 5), 1, turn),
    ),
  ]);

/**
 * The upper strip grows from clear to 0.45 opacity downwards, like a trail behind the bright line.
 * It ends at 12 while the line starts at 11; the overlap of 1 keeps a gap from opening between
 * them. The line fades to nothing at both ends, so it has no hard edge against the frame.
 */
const scanLine = (accent: Tone) =>
  draw(170, 14, [
    rect(0, 0, 170, 12, gradient(90, [accent.light, 0], [accent.light, 0.45])),
    rect(
      0,
      11,
      170,
      2.5,
      gradient(0, [accent.base, 0], accent.base, accent.light, accent.base, [accent.base, 0]),
      1.2,
    ),
  ]);

/** A map pin, 64 × 64; its point is the middle of the lower edge. */
const pin = (accent: Tone, content: Content) =>
  draw(64, 64, [
    ellipse(32, 60, 9, 3, '#000000', { 'fill-opacity': '.18' }),
    path('M32 60C21 49 10 41 10 26a22 22 0 0 1 44 0C54 41 43 49 32 60Z', paper),
    path('M32 55.5C22 46 13 39 13 26a19 19 0 0 1 38 0C51 39 42 46 32 55.5Z', glow(accent)),
    content,
  ]);

/**
 * Centred on the head of a pin, whose arc has its middle at 32, 26. The text's y lies below that
 * middle by about 0.36 of the type size: 0.36 × 20 = 7.2, which gives 33.2.
 */
const letter = (content: string) =>
  text(content, 32, 33.2, { size: 20, weight: 'bold', fill: paper, anchor: 'middle' });

/** Something that moves: seen where it is, so a disc instead of a pin. */
const mover = (accent: Tone, content: Content) =>
  draw(64, 64, [
    circle(32, 32, 31, accent.base, { 'fill-opacity': '.16' }),
    circle(32, 32, 24, paper),
    circle(32, 32, 21, glow(accent)),
    content,
  ]);

/**
 * Draws the ruler lying down in both cases and turns it at the end for the upright one, so all
 * coordinates before the return are those of a lying ruler.
 */
const ruler = (length: number, across: boolean) => {
  // The thickness of the ruler; the line runs along its middle at 7.
  const size = 14;
  // Marks every 10, without the two ends, which have strokes of their own: 260 gives 25 marks from
  // 10 to 250, and 140 gives 13 from 10 to 130. A length under 20 gives none.
  const ticks = Array.from({ length: Math.floor(length / 10) - 1 }, (_, at) => (at + 1) * 10);
  // The length is written over the middle, the height beside it.
  const gap = across ? 28 : 0;
  // Keeps marks out of the space for the number. With length 260 the middle is 130, so 110 to 150
  // drop out, while 100 stays because it is 30 away. With a gap of 0 every mark passes.
  const free = (at: number) => Math.abs(at - length / 2) >= gap;
  // The end strokes stand 1 inside the box so their 1.6 width isn't cut off. A mark at a multiple
  // of 50 starts at 3 instead of 5 and so comes out longer, 4 against 2. With a gap of 0 the two
  // halves of the long line meet in the middle.
  const content = [
    line(`M1 2V12M${length - 1} 2V12`, freight.base, 1.6),
    line(`M3 7H${length / 2 - gap}M${length / 2 + gap} 7H${length - 3}`, freight.base, 1.2),
    ticks.filter(free).map((at) => line(`M${at} ${at % 50 ? 5 : 3}V7`, freight.mid, 1)),
  ];
  // A quarter turn about the origin sends x, y to −y, x, which would leave the ruler to the left
  // of the box. Moving it right by `size` brings it back: the point 70, 2 becomes −2, 70 and then
  // 12, 70. The marks end up on the right of the line.
  return across ? draw(length, size, content) : draw(size, length, place(size, 0, content, 1, 90));
};

/**
 * Vehicles in the movers are centred by hand: the van starts at 17 and is 30 wide, so its middle
 * is 32, that of the disc. In `img_qujian` the boxes end at 118 and 120, just inside the pale
 * strip that begins at 116, so they seem to stand on it. Moving or resizing one means working out
 * its lower edge again.
 */
export const parcels = {
  img_qujian: draw(375, 130, [
    banner(375, 130, freight),
    rect(0, 116, 375, 14, paper, 0, { 'fill-opacity': '.12' }),
    parcel(268, 40, 78, white(freight)),
    parcel(244, 82, 38, white(freight)),
    sparkle(356, 38, 5, paper),
  ]),

  img_lvru: draw(300, 76, [
    plate(0, 0, 300, 76, [12, 12, 0, 0], gradient(0, freight.light, freight.base)),
    clip(plate(0, 0, 300, 76, [12, 12, 0, 0], paper), [
      circle(282, 8, 52, paper, { 'fill-opacity': '.1' }),
      circle(8, 76, 34, paper, { 'fill-opacity': '.1' }),
      van(222, 24, 64, white(freight)),
      line('M206 40h10M200 50h16M208 60h8', paper, 2, { 'stroke-opacity': '.6' }),
    ]),
  ]),

  img_goods_kuang: frame(red),
  img_kuang: frame(freight),
  img_goods_xian: scanLine(red),
  img_sao: scanLine(freight),

  icon_start: pin(renting, letter('起')),
  icon_zhong: pin(red, letter('终')),
  icon_si: mover(freight, van(17, 22, 30, white(freight))),
  icon_fa: pin(errand, letter('发')),
  icon_shou: pin(agent, letter('收')),
  icon_che: mover(errand, scooter(17, 19.5, 29, white(errand))),

  icon_fuhao: draw(66, 50, [
    circle(24, 25, 20, freight.soft, { 'fill-opacity': '.7' }),
    circle(46, 30, 14, freight.pale),
    rect(8, 34, 50, 6, freight.mid, 3, { 'fill-opacity': '.5' }),
  ]),
  img_width: ruler(260, true),
  img_high: ruler(140, false),
};
