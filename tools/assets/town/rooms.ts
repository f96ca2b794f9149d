/** Houses to let: rooms with their furniture, balconies, fronts of buildings, floor plans. */
import {
  circle,
  clip,
  ellipse,
  gradient,
  line,
  path,
  place,
  plate,
  rect,
  text,
  type Content,
} from '../pictures/kit';
import * as device from './devices';
import type { Picture } from './families';
import * as house from './house';
import { blurred, contact, daylight, dice, fade, scene, shade } from './light';
import { piece, put, type Thing } from './things';

/**
 * Canvas size for all the pictures here; mirrored places are worked out as W minus a value.
 */
const [W, H] = [750, 500];
/**
 * Height of the ground line for a piece that gives no fourth value. It lies below the floor's
 * upper edge at 378, so such a piece also gets a shadow.
 */
const foot = 452;
/**
 * The optional last value is where the thing rests, not its top. A cabinet 96 high resting at 426
 * ends at 330, so what stands on it is given about 332.
 */
type Piece = [thing: Thing, x: number, height: number, y?: number];

/**
 * The seed picks the sky and, by being odd or even, the skyline, so a view repeats every four
 * seeds: 1 and 5 both show a peach sky with blocks. It must be a whole number from 0 up, because a
 * negative one finds no sky to unpack.
 */
const outlook = (seed: number, x: number, y: number, w: number, h: number) => {
  const skies: [string, string][] = [
    ['#8FD0F2', '#E4F5FC'],
    ['#FFC99A', '#FFF0D9'],
    ['#A9C8EE', '#EEF4FC'],
    ['#7FC4E8', '#D9F0E2'],
  ];
  const [high, low] = skies[seed % skies.length];
  // The clip is needed because the shapes overrun the pane: a block starting at 0.4 of the height
  // is a full height tall, and the first circle is centred on the left edge.
  return clip(rect(x, y, w, h, '#000'), [
    rect(x, y, w, h, gradient(90, high, low)),
    seed % 2
      ? [0.1, 0.34, 0.6, 0.82].map((at, i) =>
          rect(
            x + w * at,
            y + h * (0.4 + (i % 3) * 0.12),
            w * 0.17,
            h,
            shade(high, -0.06 - i * 0.02),
            3,
          ),
        )
      : [0, 0.3, 0.62, 0.95].map((at, i) =>
          circle(
            x + w * at,
            y + h * (0.86 + (i % 2) * 0.1),
            w * 0.24,
            i % 2 ? '#8CC46A' : '#A6D684',
          ),
        ),
    path(`M${x + w * 0.1} ${y}h${w * 0.16}L${x + w * 0.02} ${y + h}h${-w * 0.16}Z`, '#FFFFFF', {
      'fill-opacity': '.25',
    }),
  ]);
};

/**
 * Painted from back to front: a white board 9 larger on each side, the view over its middle, then
 * the bars. Panes wider than 200 get two extra bars, so a living room's 250 has three and a
 * bedroom's 180 has one. Each curtain is 48 wide and covers 18 of the glass.
 */
const glazing = (seed: number, x: number, y: number, w: number, h: number, curtain?: string) => [
  rect(x - 9, y - 9, w + 18, h + 18, '#FFFFFF', 4),
  outlook(seed, x, y, w, h),
  rect(x + w / 2 - 3, y, 6, h, '#FFFFFF'),
  w > 200 && [0.25, 0.75].map((at) => rect(x + w * at - 2, y, 4, h, '#FFFFFF')),
  curtain && [
    rect(x - 34, y - 24, w + 68, 8, '#B98B5C', 4),
    [x - 30, x + w - 18].map((left) => [
      plate(
        left,
        y - 16,
        48,
        h + 52,
        [0, 0, 8, 8],
        fade(0, [0, shade(curtain, 0.24)], [0.5, curtain], [1, shade(curtain, -0.1)]),
      ),
      [14, 30].map((at) =>
        line(`M${left + at} ${y - 12}V${y + h + 28}`, shade(curtain, -0.16), 3, {
          'stroke-opacity': '.5',
        }),
      ),
    ]),
  ],
];

interface Room {
  wall: string;
  floor: string;
  /**
   * Adds two cross lines to the floor's converging ones, which turns boards into tiles.
   */
  tiles?: boolean;
  /**
   * Painted after the wall but before the floor and skirting, which therefore cover whatever
   * reaches below 370.
   */
  behind?: Content;
  /**
   * Painted in list order, later over earlier, so a rug has to come before the sofa that stands on
   * it.
   */
  things: Piece[];
}
/**
 * Floor lines start 46 apart at the wall and end 78 apart at the lower edge, which gives the
 * depth. Only things resting below 380 cast a contact shadow; a pot on a worktop at 288 gets none.
 * The shadow follows the drawn width: a thing twice as wide as high, drawn 100 high, gets 180.
 * Daylight comes last so that it falls on everything.
 */
const interior = ({ wall, floor, tiles, behind, things }: Room): Content => [
  rect(0, 0, W, 380, fade(30, [0, shade(wall, 0.35)], [1, shade(wall, -0.02)])),
  rect(0, 0, W, 12, '#FFFFFF', 0, { 'fill-opacity': '.7' }),
  behind,
  rect(0, 378, W, H - 378, fade(90, [0, shade(floor, 0.1)], [1, shade(floor, -0.08)])),
  [-9, -6, -4, -2, 0, 2, 4, 6, 9].map((at) =>
    line(`M${375 + at * 46} 378L${375 + at * 78} ${H}`, shade(floor, -0.26), 2, {
      'stroke-opacity': '.35',
    }),
  ),
  tiles &&
    [408, 450].map((y) =>
      line(`M0 ${y}H${W}`, shade(floor, -0.26), 2, { 'stroke-opacity': '.35' }),
    ),
  rect(0, 370, W, 10, '#FFFFFF'),
  things.map(([thing, x, height, y = foot]) => [
    y > 380 && contact(x, y, (thing.width / thing.height) * height * 0.9, '#2A1C16', 0.8),
    put(thing, x, y, height),
  ]),
  daylight(W, H, 0.9),
];

/**
 * The hills run from outer edge to outer edge, so they are clipped to the area inside the 6 wide
 * frame; otherwise they would paint over it.
 */
const picture = (x: number, y: number, w: number, h: number, colour: string) => [
  rect(x, y, w, h, '#B98B5C', 4),
  rect(x + 6, y + 6, w - 12, h - 12, shade(colour, 0.7)),
  circle(x + w * 0.66, y + h * 0.36, w * 0.12, '#F5C15C'),
  clip(
    rect(x + 6, y + 6, w - 12, h - 12, '#000'),
    path(
      `M${x} ${y + h}L${x + w * 0.36} ${y + h * 0.46}L${x + w * 0.6} ${y + h * 0.72}L${x + w * 0.78} ${y + h * 0.56}L${x + w} ${y + h}Z`,
      colour,
    ),
  ),
];
/**
 * Here x is the middle of the lamp and drop the length of its cord from the top edge. The shade
 * adds another 40 below that.
 */
const lampshade = (x: number, drop: number, colour: string) => [
  line(`M${x} 0V${drop}`, '#6B5A4A', 3),
  path(
    `M${x - 22} ${drop}H${x + 22}L${x + 46} ${drop + 40}H${x - 46}Z`,
    fade(0, [0, shade(colour, 0.4)], [1, shade(colour, -0.1)]),
  ),
  ellipse(x, drop + 40, 46, 6, '#FFF3C9'),
];

const walls = ['#F3E7D6', '#DCE8E4', '#E3E6F2', '#F6E1DA', '#E9EBD8', '#F1EEE9'];
/**
 * Five floors against six walls: stepping through both with the same number repeats a pair only
 * after 30, so no two of the twelve living rooms share one.
 */
const floors = ['#D9B487', '#C99E72', '#E6CFA8', '#B98B62', '#DDD6CC'];
const cloths = ['#7FA88B', '#6F93BE', '#E0896B', '#B9A08A', '#9A86BC', '#D9A441'];
/**
 * Wraps round in both directions: with six entries, 7 gives the second and -1 the last. The second
 * remainder is what handles negative numbers. The list must not be empty.
 */
const of = <T>(all: T[], at: number) => all[((at % all.length) + all.length) % all.length];

/**
 * The remainders by 2, 3 and 4 choose the furniture, and together they repeat only after 12 rooms.
 */
const living = (at: number): Content => {
  const colour = of(cloths, at);
  const right = at % 2 === 1;
  // Mirrors a position for odd rooms, not the drawing itself: the sofa moves from 230 to 520.
  // Pictures are placed by their left edge, so they pass another number when mirrored; 240 puts
  // one 110 wide at 510 to 620.
  const x = (value: number) => (right ? W - value : value);
  return interior({
    wall: of(walls, at),
    floor: of(floors, at),
    behind: [
      glazing(at, right ? 60 : 440, 70, 250, 200, of(cloths, at + 2)),
      at % 3 !== 1 && picture(x(right ? 240 : 120), 96, 110, 80, of(cloths, at + 1)),
      at % 3 === 1 && picture(x(right ? 290 : 90), 86, 74, 96, of(cloths, at + 3)),
      at % 2 === 0 && lampshade(x(320), 60 + (at % 3) * 12, of(cloths, at + 4)),
    ],
    things: [
      at % 4 === 2
        ? [house.bookshelf('#C69A6B'), x(650), 230, 420]
        : [piece('potted-plant'), x(690), 150, 436],
      at % 3 === 0
        ? [house.rug(of(cloths, at + 3), '#FBEFD9'), x(290), 116, 498]
        : [house.rug('#E9DFCF', of(cloths, at + 1)), x(270), 110, 498],
      [house.sofa(colour), x(230), 186, 440],
      ...(at % 3 === 2
        ? ([
            [house.cabinet('#E3C39A'), x(520), 96, 426],
            [device.television(), x(520), 96, 334],
          ] satisfies Piece[])
        : []),
      ...(at % 3 === 0 ? ([[house.floorLamp('#F2B95C'), x(430), 240, 430]] satisfies Piece[]) : []),
    ],
  });
};

/**
 * Even rooms have the window on the left and the cabinet on the right, odd rooms the reverse. The
 * bookshelf appears only in odd rooms and the chair only in even ones, so each stands on the side
 * away from the cabinet.
 */
const bedroom = (at: number): Content =>
  interior({
    wall: of(walls, at + 2),
    floor: of(floors, at + 1),
    behind: [
      glazing(at + 1, at % 2 ? 490 : 70, 74, 180, 190, of(cloths, at)),
      at % 2
        ? picture(250, 70, 120, 74, of(cloths, at + 2))
        : [
            picture(400, 70, 66, 84, of(cloths, at + 2)),
            picture(480, 70, 66, 84, of(cloths, at + 3)),
          ],
    ],
    things: [
      [house.cabinet('#DDBB90'), at % 2 ? 92 : 668, 96, 426],
      [piece(at % 3 ? 'potted-plant' : 'alarm-clock'), at % 2 ? 92 : 668, 58, 332],
      [
        house.bedding(of(cloths, at + 1), shade(of(cloths, at + 3), 0.55)),
        at % 2 ? 330 : 430,
        222,
        462,
      ],
      ...(at % 4 === 1 ? ([[house.bookshelf('#B98B62'), 660, 200, 420]] satisfies Piece[]) : []),
      ...(at % 4 === 2 ? ([[piece('chair'), 150, 130, 470]] satisfies Piece[]) : []),
    ],
  });

const kitchen = (at: number): Content => {
  const doors = of(['#8FB0A4', '#E9DFCF', '#7F95B4', '#D9A98A', '#F4F4F2'], at);
  // Divides the width evenly and leaves 8 between doors: 140 for two gives a pitch of 70 and doors
  // 62 wide. Fronts higher than 90 have the handle near the top, lower ones near the bottom.
  const row = (x: number, y: number, w: number, h: number, count: number) => [
    rect(x, y, w, h, shade(doors, -0.12), 5),
    Array.from({ length: count }, (_, each) => [
      rect(
        x + 4 + each * (w / count),
        y + 4,
        w / count - 8,
        h - 8,
        fade(30, [0, shade(doors, 0.24)], [1, doors]),
        4,
      ),
      rect(x + (each + 0.5) * (w / count) - 14, y + (h > 90 ? 16 : h - 18), 28, 6, '#8A8F9C', 3),
    ]),
  ];
  // The wall tiles come first so that cupboards and window cover them. Every fifth tile is tinted;
  // as a row holds twelve, the tinted ones shift from row to row instead of forming columns. The
  // worktop follows the lower cupboards to cover their upper edge, and the pots rest on it at 288.
  return interior({
    wall: '#EEF2F1',
    floor: of(['#D8D4CE', '#CFC4B4', '#C9D2D6'], at),
    tiles: true,
    behind: [
      Array.from({ length: 36 }, (_, each) =>
        rect(
          4 + (each % 12) * 62,
          166 + Math.floor(each / 12) * 42,
          58,
          38,
          each % 5 === at % 5 ? shade(doors, 0.6) : '#F9FBFB',
          3,
        ),
      ),
      row(30, 34, 250, 116, 3),
      row(470, 34, 140, 116, 2),
      glazing(at, 312, 52, 130, 130),
      row(30, 300, 580, 136, 6),
      rect(20, 286, 600, 18, fade(90, [0, '#FFFFFF'], [1, '#D5D3D8']), 4),
    ],
    things: [
      [device.fridge(of(['#AEB6C4', '#F2F0EC', '#8A97AC'], at)), 676, 310, 440],
      [house.soupPot(of(cloths, at)), 110, 70, 288],
      [at % 2 ? device.kettle('#E8836B') : device.riceCooker('#F2E9DC'), 240, 78, 288],
      [piece('tangerine'), 400, 30, 288],
      [piece('green-apple'), 430, 30, 288],
      [at % 2 ? device.microwave('#F2F0EC') : device.oven('#E9E2D5'), 540, 74, 288],
    ],
  });
};

/**
 * The half transparent white tiles let the wall colour through. Only odd rooms have a window, and
 * there the bathtub moves left to leave that side free.
 */
const bathroom = (at: number): Content =>
  interior({
    wall: of(['#D6E7EA', '#E9E4DC', '#DDE3EE', '#E4ECDD'], at),
    floor: '#D5D8DA',
    tiles: true,
    behind: [
      Array.from({ length: 60 }, (_, each) =>
        rect(2 + (each % 12) * 63, 14 + Math.floor(each / 12) * 73, 59, 69, '#FFFFFF', 4, {
          'fill-opacity': '.5',
        }),
      ),
      at % 2 ? glazing(at, 560, 70, 110, 120) : undefined,
    ],
    things: [
      [piece('bathtub'), at % 2 ? 190 : 560, 230, 460],
      [piece('toilet'), at % 2 ? 430 : 110, 176, 446],
      [piece('mirror'), 310, 130, 220],
      [house.cabinet('#E9DFCF'), 310, 130, 436],
      [piece('lotion-bottle'), 290, 44, 308],
      [house.towels(of(cloths, at), '#FFFFFF'), 340, 30, 308],
    ],
  });

/**
 * Built without the room's walls. The sharp view lies under the blurred one and fills what that
 * leaves open below 400 or at its soft edges. All things stand at 462; a fourth value in their
 * tuples would have no effect.
 */
const balcony = (at: number): Content => [
  outlook(at, 0, 0, W, H),
  blurred(3, outlook(at, 0, 0, W, 400)),
  rect(0, 0, W, 34, fade(90, [0, '#FFFFFF'], [1, '#E3DED6'])),
  [0, 236, 490, 726].map((x) => rect(x, 0, 24, 400, fade(0, [0, '#FFFFFF'], [1, '#DDD8D0']))),
  rect(0, 384, W, H - 384, fade(90, [0, '#DCC7A6'], [1, '#BFA27A'])),
  [416, 456].map((y) => line(`M0 ${y}H${W}`, '#A08460', 2, { 'stroke-opacity': '.5' })),
  rect(0, 252, W, 10, '#5A5F6E', 5),
  Array.from({ length: 25 }, (_, x) => rect(12 + x * 30, 262, 5, 124, '#5A5F6E')),
  (
    [
      [piece('potted-plant'), 90, 150],
      [at % 2 ? piece('chair') : piece('cactus'), 210, at % 2 ? 150 : 110],
      [house.potted(piece(at % 3 ? 'sunflower' : 'tulip'), '#7FA8C8'), 330, 160],
      [at % 2 ? piece('cat') : house.cabinet('#DDBB90'), 480, at % 2 ? 90 : 110],
      [at % 3 === 1 ? house.potted(piece('rose'), '#D9785C') : piece('potted-plant'), 650, 160],
    ] satisfies Piece[]
  ).map(([thing, x, height]) => [
    contact(x, 462, (thing.width / thing.height) * height * 0.9),
    put(thing, x, 462, height),
  ]),
  daylight(W, H),
];

const building = (at: number): Content => {
  // One source of draws, named after the number, serves the wall colour, then the windows, then
  // the trees. A new draw in between can change those after it.
  const { between, pick } = dice(`house${at}`);
  const wall = pick(['#F3E3CC', '#E9D0BC', '#DCE3EA', '#F0DCD2', '#E4E6D6']);
  const high = at % 3 === 0;
  // Three towers, one long block or two houses, by the remainder of 3. A smaller top means a
  // taller building.
  const blocks: [x: number, top: number, w: number][] = high
    ? [
        [70, 120, 170],
        [280, 60, 190],
        [510, 140, 170],
      ]
    : at % 3 === 1
      ? [[120, 190, 510]]
      : [
          [60, 170, 300],
          [400, 210, 290],
        ];
  return [
    rect(0, 0, W, H, gradient(90, of(['#8FD0F2', '#A9C8EE', '#FFC99A'], at), '#F4FAFC')),
    blurred(
      3,
      [
        [130, 70, 40],
        [170, 60, 52],
        [220, 76, 36],
        [560, 50, 44],
        [610, 64, 34],
      ].map(([x, y, r]) => ellipse(x, y, r * 1.5, r * 0.5, '#FFFFFF')),
    ),
    rect(0, 420, W, 80, fade(90, [0, '#A9D486'], [1, '#86BC62'])),
    path('M330 420H420L520 500H230Z', '#E3DDD4'),
    blocks.map(([x, top, w], index) => {
      const colour = shade(wall, index * -0.04);
      // Rounding down keeps columns at least 56 apart, so the 44 wide balconies never touch: 300
      // gives 5 columns of 60. A block needs a width of 56 or more to have windows.
      const columns = Math.floor(w / 56);
      const gap = w / columns;
      // Walls end at 424, slightly below the grass line at 420, so no gap shows. The number of
      // floors keeps the panes above the door at 374: a top of 120 gives 5 floors, the lowest pane
      // ending at 370.
      return [
        rect(
          x,
          top,
          w,
          424 - top,
          fade(0, [0, shade(colour, 0.24)], [0.6, colour], [1, shade(colour, -0.14)]),
          4,
        ),
        rect(x - 8, top - 12, w + 16, 16, of(['#C9694C', '#6F7F96', '#8A6A4C'], at + index), 4),
        Array.from({ length: Math.floor((374 - top) / 50) }, (_, floor) =>
          Array.from({ length: columns }, (_, column) => {
            // Centres a pane 32 wide in its column. Floors count downwards from the roof.
            const [left, y] = [x + column * gap + gap / 2 - 16, top + 20 + floor * 50];
            return [
              rect(left - 3, y - 3, 38, 36, '#FFFFFF', 2),
              rect(left, y, 32, 30, between(0, 1) > 0.8 ? '#FFE09A' : '#A3CBDD', 1),
              rect(left + 15, y, 2, 30, '#FFFFFF'),
              (floor + column) % 3 === 1 && [
                rect(left - 6, y + 24, 44, 12, '#8A95A6', 2),
                circle(left + 6, y + 22, 6, '#7CBF6B'),
                circle(left + 20, y + 21, 7, '#F29BB0'),
              ],
            ];
          }),
        ),
        plate(x + w / 2 - 20, 374, 40, 50, [20, 20, 0, 0], '#7A5540'),
      ];
    }),
    [30, 252, 492, 716].map((x, index) =>
      put(piece(index % 2 ? 'deciduous-tree' : 'evergreen-tree'), x, 446, between(110, 150)),
    ),
    at % 2 === 0 && put(piece('bicycle'), 620, 476, 64),
    daylight(W, H, 0.8),
  ];
};

/**
 * Each plan fills 520 by 340 exactly, without gaps or overlaps; the areas written into the rooms
 * rely on that total. The names also decide the tint.
 */
const plans: [name: string, x: number, y: number, w: number, h: number][][] = [
  [
    ['客厅', 0, 0, 300, 210],
    ['主卧', 300, 0, 220, 170],
    ['厨房', 0, 210, 140, 130],
    ['卫生间', 140, 210, 160, 130],
    ['次卧', 300, 170, 220, 170],
  ],
  [
    ['开间', 0, 0, 340, 220],
    ['厨房', 340, 0, 180, 120],
    ['卫生间', 340, 120, 180, 100],
    ['阳台', 0, 220, 520, 120],
  ],
  [
    ['客厅', 160, 0, 220, 340],
    ['主卧', 380, 0, 140, 190],
    ['次卧', 0, 0, 160, 170],
    ['书房', 380, 190, 140, 150],
    ['厨房', 0, 170, 160, 90],
    ['卫生间', 0, 260, 160, 80],
  ],
  [
    ['客餐厅', 0, 120, 330, 220],
    ['厨房', 0, 0, 160, 120],
    ['卫生间', 160, 0, 170, 120],
    ['卧室', 330, 0, 190, 230],
    ['阳台', 330, 230, 190, 110],
  ],
  [
    ['主卧', 0, 0, 190, 200],
    ['卫生间', 190, 0, 110, 120],
    ['次卧', 300, 0, 220, 160],
    ['客厅', 0, 200, 300, 140],
    ['过道', 190, 120, 110, 80],
    ['厨房', 300, 160, 220, 180],
  ],
  [
    ['客厅', 0, 0, 260, 200],
    ['主卧', 260, 0, 260, 200],
    ['厨房', 0, 200, 130, 140],
    ['卫生间', 130, 200, 130, 140],
    ['阳台', 260, 200, 260, 140],
  ],
];
const plan = (at: number): Content => {
  // The tests run in order, and names that match none, such as 书房 and 过道, get the last grey.
  const tint = (name: string) =>
    name.includes('卧')
      ? '#FBE6D6'
      : /客|开间/.test(name)
        ? '#FFF6DF'
        : name === '厨房'
          ? '#E6F1E0'
          : name === '卫生间'
            ? '#DDEDF5'
            : name === '阳台'
              ? '#E9F5EE'
              : '#F3F1EE';
  // Matched to the plans by position and not wrapped, so a further plan needs its own entry.
  const size = ['58', '32', '89', '46', '76', '52'][at];
  // A room's area is its share of the whole: 300 by 210 of 520 by 340, at 58, gives 21. Each is
  // rounded alone and is at least 3, so the sum need not equal the total. The tinted patch breaks
  // the lower wall line, but a later room sharing that edge paints its outline on top.
  return [
    rect(0, 0, W, H, '#FFFFFF'),
    place(115, 96, [
      of(plans, at).map(([name, x, y, w, h]) => [
        rect(x, y, w, h, tint(name), 0, { stroke: '#4A4E5C', 'stroke-width': 8 }),
        rect(x + w / 2 - 20, y + h - 5, 40, 10, tint(name)),
        text(name, x + w / 2, y + h / 2 + 4, {
          size: 22,
          fill: '#4A4E5C',
          weight: 'bold',
          anchor: 'middle',
        }),
        text(
          `${Math.max(3, Math.round((w * h * Number(size)) / (520 * 340)))}㎡`,
          x + w / 2,
          y + h / 2 + 28,
          { size: 16, fill: '#9A9DA8', anchor: 'middle' },
        ),
      ]),
      [150, 370].map((x) =>
        rect(x, -4, 70, 8, '#8FCBE8', 0, { stroke: '#4A4E5C', 'stroke-width': 2 }),
      ),
    ]),
    text('户型图', 112, 66, { size: 28, fill: '#262626', weight: 'bold' }),
    text(`建筑面积约${size}㎡`, 638, 64, { size: 20, fill: '#888888', anchor: 'end' }),
    place(668, 150, [
      circle(0, 0, 20, 'none', { stroke: '#B7BAC5', 'stroke-width': 3 }),
      path('M0-15L7 9L0 4L-7 9Z', '#F2524B'),
    ]),
    text('北', 668, 120, { size: 16, fill: '#888888', anchor: 'middle' }),
  ];
};

/**
 * Counts from 0 afresh for each kind of room.
 */
const each = (count: number, make: (at: number) => Content) =>
  Array.from({ length: count }, (_, at) => make(at));

/** Living rooms 1 to 12, bedrooms to 24, kitchens to 32, bathrooms to 36, balconies to 42, buildings to 54, plans to 60. */
export const rooms = (): Picture[] =>
  [
    ...each(12, living),
    ...each(12, bedroom),
    ...each(8, kitchen),
    ...each(4, bathroom),
    ...each(6, balcony),
    ...each(12, building),
    ...each(6, plan),
  ].map((content, at) => ({
    name: `room-${String(at + 1).padStart(2, '0')}`,
    quality: 66,
    // Only the final scene waits for this call; the contents are already built when the list is
    // made. Names follow the list order, so adding a room in the middle renumbers those behind it.
    draw: () => scene(W, H, content),
  }));
