/** Shop and station fronts on the street, and the shops' round marks. */
import {
  circle,
  clip,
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
import { blurred, contact, daylight, fade, radial, scene, shade } from './light';
import { words } from './lettering';
import { piece, put } from './things';

/**
 * One shopfront as data. `shopHouse` draws the building from it, while `outside` and `sky` are
 * read only by `street`, so they have no effect on a house drawn alone.
 */
export interface Front {
  /**
   * Long signs shrink to fit the board; see `size` in `shopHouse`.
   */
  sign: string;
  /**
   * A second line makes the sign a tenth smaller and sets it higher, at y 74, to leave room below.
   */
  under?: string;
  /**
   * Also colours the mark and the greeting on the door, so it must show up on white and on the
   * door's glass.
   */
  board: string;
  /**
   * White when left out; it colours both lines of the sign.
   */
  ink?: string;
  /**
   * The trim, the sills and the foot of the house are shades of this one colour, so it must be a
   * colour `shade` can take.
   */
  wall: string;
  /**
   * Stripes of this colour alternate with white, this one first; without it no awning is drawn.
   */
  awning?: string;
  /**
   * Names for `piece`, repeated in turn until the shelves are full. An empty list leaves the
   * windows bare.
   */
  goods: string[];
  /**
   * Here `x` is measured on the 750 wide street, not on the 560 wide house, and all of these are
   * put at y 388.
   */
  outside: [name: string, x: number, height: number][];
  /**
   * A glyph name, drawn in a white disc at the left of the board; the sign's centre then moves
   * from 280 to 312 to clear it.
   */
  mark?: string;
  /** The door's place. */
  door?: 'left' | 'middle' | 'right';
  /**
   * Upper colour, then lower. The upper one also tints the skyline.
   */
  sky?: [string, string];
  /**
   * Warms the glass of windows and door but leaves the sky as it is, so an evening front needs
   * `sky` set as well.
   */
  lit?: boolean;
  /** Old houses have a row of grey tiles over the sign. */
  tiles?: boolean;
}

/**
 * One thing for every full 38 of width: a shelf of 354 takes 9, a shelf of 168 takes 4. `from`
 * shifts the start in the list and the remainder wraps it round, so `goods` must not be empty;
 * `pane` checks that before calling.
 */
const shelf = (x: number, y: number, width: number, goods: string[], from: number) => [
  rect(x, y, width, 5, '#B88A5C', 2),
  Array.from({ length: Math.floor(width / 38) }, (_, at) =>
    put(piece(goods[(at + from) % goods.length]), x + 22 + at * 38, y, { width: 30, height: 36 }),
  ),
];

/**
 * Three shelves start 0, 2 and 4 places into the goods, so that they don't all look alike. With
 * five names the starts differ; with four the third shelf begins like the first. The slanted
 * gleams are drawn last, over goods and glass, and the clip is needed because the first one begins
 * left of the pane at its foot.
 */
const pane = (
  x: number,
  y: number,
  width: number,
  height: number,
  goods: string[],
  lit = false,
) => [
  rect(x - 5, y - 5, width + 10, height + 10, '#FFFFFF', 5),
  rect(
    x,
    y,
    width,
    height,
    lit ? gradient(90, '#FFE9B8', '#FFD28A') : gradient(90, '#FFF6E4', '#F7E3C3'),
    2,
  ),
  goods.length > 0 &&
    [0.34, 0.66, 0.98].map((share, at) =>
      shelf(x + 4, y + height * share - 5, width - 8, goods, at * 2),
    ),
  clip(rect(x, y, width, height, '#000'), [
    path(
      `M${x + width * 0.1} ${y}h${width * 0.22}L${x + width * 0.08} ${y + height}H${x - width * 0.14}Z`,
      '#FFFFFF',
      { 'fill-opacity': '.3' },
    ),
    path(
      `M${x + width * 0.42} ${y}h${width * 0.08}L${x + width * 0.26} ${y + height}h${-width * 0.08}Z`,
      '#FFFFFF',
      { 'fill-opacity': '.3' },
    ),
  ]),
];

/** The house alone, 560 wide and 330 high, its foot at y 330. */
export const shopHouse = ({
  sign,
  under,
  board,
  ink = '#FFFFFF',
  wall,
  awning,
  goods,
  door = 'right',
  mark,
  lit,
  tiles,
}: Front): Content => {
  // The door is 108 wide. At 226 its middle is 280, half of the house's 560, and 34 and 418 leave
  // the same margin of 34 at either side.
  const doorX = { left: 34, middle: 226, right: 418 }[door];
  // Nine characters still get the full 46, since 440 / 9 is about 48.9; ten get 44 and eleven get
  // 40. The sign must fit by this alone, as it is not wrapped.
  const size = Math.min(46, 440 / sign.length);
  // Pairs of x and width that fill what the door leaves free: one window of 362 beside it, or two
  // of 176 around it. They depend on `doorX`: with the door at the right the window's frame ends
  // at 401 and the door's begins at 413. Move one and the other must follow, or the frames
  // overlap.
  const panes =
    door === 'middle'
      ? [
          [34, 176],
          [350, 176],
        ]
      : door === 'left'
        ? [[164, 362]]
        : [[34, 362]];
  // Listed from back to front, since later shapes cover earlier ones. The awning comes after
  // windows and door because it hangs to y 150, over the tops of their frames at 147. Its 14
  // stripes step by 40 but are 40.4 wide, so neighbours overlap a little and leave no gap. The 25
  // tiles of 24 make 600, reaching 20 past the house on both sides. Parts whose field was left out
  // come through as empty values and draw nothing.
  return [
    rect(0, 20, 560, 310, fade(0, [0, shade(wall, 0.2)], [0.6, wall], [1, shade(wall, -0.12)]), 6),
    tiles
      ? [
          rect(-20, -4, 600, 14, '#4A4E5C', 7),
          Array.from({ length: 25 }, (_, at) =>
            plate(-20 + at * 24, 4, 24, 24, [2, 2, 12, 12], at % 2 ? '#5A5F6E' : '#6B7180'),
          ),
        ]
      : rect(-8, 12, 576, 14, shade(wall, -0.2), 5),
    rect(14, 34, 532, 78, '#1E1030', 8, { 'fill-opacity': '.18' }),
    rect(14, 30, 532, 78, fade(90, [0, shade(board, 0.14)], [1, shade(board, -0.06)]), 8),
    mark && [circle(62, 69, 25, '#FFFFFF'), glyph(mark, 62, 69, 32, board)],
    text(sign, mark ? 312 : 280, under ? 74 : 69 + size * 0.36, {
      size: under ? size * 0.9 : size,
      fill: ink,
      weight: 'heavy',
      anchor: 'middle',
      spacing: 2,
    }),
    under &&
      text(under, mark ? 312 : 280, 97, {
        size: 14,
        fill: ink,
        anchor: 'middle',
        spacing: 2,
        more: { 'fill-opacity': '.85' },
      }),
    panes.map(([x, width]) => pane(x, 152, width, 130, goods, lit)),
    panes.map(([x, width]) => rect(x - 5, 288, width + 10, 34, shade(wall, -0.16), 3)),
    rect(doorX - 5, 147, 118, 183, '#FFFFFF', 5),
    rect(
      doorX,
      152,
      108,
      178,
      lit ? gradient(90, '#FFE9B8', '#FFCB7A') : gradient(90, '#D9EEF4', '#B4D7E2'),
      2,
    ),
    path(`M${doorX + 12} 152h26L${doorX + 10} 330H${doorX}V240Z`, '#FFFFFF', {
      'fill-opacity': '.4',
    }),
    rect(doorX + 52, 152, 4, 178, '#FFFFFF'),
    [44, 60].map((x) => rect(doorX + x, 222, 4, 44, '#8A8F9C', 2)),
    text('欢迎光临', doorX + 54, 180, { size: 14, fill: board, weight: 'bold', anchor: 'middle' }),
    awning &&
      Array.from({ length: 14 }, (_, at) =>
        plate(at * 40, 112, 40.4, 38, [0, 0, 19, 19], at % 2 ? '#FFFFFF' : awning),
      ),
    awning && rect(0, 112, 560, 12, '#1E1030', 0, { 'fill-opacity': '.1' }),
    rect(0, 326, 560, 6, shade(wall, -0.4), 0, { 'fill-opacity': '.5' }),
  ];
};

/**
 * Sets one house in its surroundings. `at` is the front's place in its list and matters only for
 * choosing a sky.
 */
const street = (front: Front, at: number): Content => {
  // A front's own sky wins; otherwise three pairs take turns by place, so places 0, 3 and 6 get
  // the first. A front with its own sky still uses up its turn.
  const [high, low] =
    front.sky ??
    [
      ['#A9DCF7', '#E9F7FB'],
      ['#FFE3B8', '#FFF5E3'],
      ['#BFD4F2', '#EEF3FB'],
    ][at % 3];
  // Back to front again: sky, blurred town and trees, pavement, shadow, house, things outside,
  // then daylight over everything. The house is placed at 84 and scaled by 1.04, so it runs to
  // about 666 with its middle near 375, the centre of the street, and its foot falls near y 361.
  // Things outside stand lower, at 388, and are drawn after the house, so they pass in front of
  // it. The paving lines spread from 0.92 to 1.3 of their distance from that same centre, which
  // gives the ground its depth.
  return [
    rect(0, 0, 750, 420, gradient(90, high, low)),
    blurred(2.5, [
      skyline(-20, 330, 800, shade(high, -0.08), shade(high, 0.3)),
      tree(40, 350, 190, '#8CC46A', '#74AE55', '#8A6A4C'),
      tree(712, 350, 220, '#8CC46A', '#74AE55', '#8A6A4C'),
    ]),
    rect(0, 344, 750, 76, fade(90, [0, '#DAD6D2'], [1, '#B9B4B2'])),
    Array.from({ length: 12 }, (_, x) =>
      line(`M${375 + (x * 70 - 385) * 0.92} 346L${375 + (x * 70 - 385) * 1.3} 420`, '#A29C9A', 2, {
        'stroke-opacity': '.5',
      }),
    ),
    line('M0 376H750', '#A29C9A', 2, { 'stroke-opacity': '.5' }),
    ellipse(385, 356, 330, 14, radial(0.5, 0.5, 0.5, [0.5, '#2A1A20', 0.35], [1, '#2A1A20', 0])),
    place(84, 18, shopHouse(front), 1.04),
    front.outside.map(([name, x, height]) => [
      contact(x, 388, height * 0.8, '#2A1A20', 0.8),
      put(piece(name), x, 388, height),
    ]),
    daylight(750, 420, 0.8),
  ];
};

/**
 * One array shared by several stations, so a change here shows in all of their windows. 'package'
 * is repeated to make parcels three of every four things on a shelf.
 */
const parcels = ['package', 'package', 'shopping-bags', 'package'];
/**
 * Only the stations that name this constant follow a change to it; others spell out the same
 * colour themselves.
 */
const red = '#F2524B';
/**
 * The place in this list gives both the picture's number and its default sky. Putting a station in
 * the middle renames those after it and may change their skies, so add new ones at the end.
 */
export const stations: Front[] = [
  {
    sign: '锦绣花园服务站',
    under: '取件 · 寄件 · 便民购物',
    board: red,
    wall: '#F6EBDD',
    goods: parcels,
    outside: [
      ['package', 96, 56],
      ['package', 140, 40],
      ['potted-plant', 690, 84],
    ],
    mark: 'storefront',
  },
  {
    sign: '梧桐里服务站',
    under: '快递代收 · 生鲜自提',
    board: '#E8553F',
    wall: '#E3EAE4',
    awning: '#F2695C',
    goods: ['package', 'red-apple', 'package', 'tangerine', 'glass-of-milk'],
    outside: [
      ['motor-scooter', 112, 96],
      ['potted-plant', 676, 90],
    ],
    mark: 'package',
    door: 'left',
  },
  {
    sign: '望江小区服务站',
    under: '邻里生活好帮手',
    board: '#FA5A55',
    wall: '#EFE3D4',
    goods: parcels,
    outside: [
      ['delivery-truck', 640, 116],
      ['package', 90, 48],
    ],
    mark: 'house-line',
    door: 'middle',
  },
  {
    sign: '南门口便民站',
    board: '#D9453F',
    wall: '#F3EFE8',
    awning: '#D9453F',
    goods: ['package', 'roll-of-paper', 'lotion-bottle', 'package', 'canned-food'],
    outside: [
      ['bicycle', 650, 86],
      ['basket', 96, 60],
    ],
  },
  {
    tiles: true,
    sign: '青石巷服务站',
    under: '营业时间 8:00 至 21:00',
    board: red,
    wall: '#DDE4EA',
    goods: parcels,
    outside: [
      ['package', 620, 60],
      ['package', 674, 44],
      ['package', 640, 36],
    ],
    mark: 'truck',
    door: 'middle',
  },
  {
    sign: '滨河路服务站',
    board: '#E6483F',
    wall: '#F5E6CF',
    awning: '#F2695C',
    goods: ['package', 'watermelon', 'package', 'egg', 'grapes'],
    outside: [
      ['watermelon', 100, 60],
      ['potted-plant', 680, 96],
    ],
    door: 'right',
  },
  {
    sign: '大学城服务站',
    under: '寄快递 · 打印 · 零食',
    board: '#F2524B',
    wall: '#E8ECF4',
    goods: ['package', 'books', 'cup-with-straw', 'package', 'cookie'],
    outside: [
      ['kick-scooter', 110, 88],
      ['backpack', 660, 60],
    ],
    mark: 'student',
  },
  {
    tiles: true,
    sign: '老街口服务站',
    board: '#B8352F',
    ink: '#FFE7B0',
    wall: '#C9A27C',
    goods: parcels,
    outside: [
      ['red-paper-lantern', 70, 84],
      ['red-paper-lantern', 690, 84],
    ],
    door: 'middle',
  },
  {
    sign: '云栖苑服务站',
    under: '小区东门旁',
    board: '#FA5A55',
    wall: '#E6F0EA',
    goods: ['package', 'bouquet', 'package', 'potted-plant'],
    outside: [
      ['potted-plant', 92, 90],
      ['cactus', 664, 70],
    ],
    mark: 'storefront',
    door: 'left',
  },
  {
    sign: '火车站前服务站',
    under: '行李寄存 · 同城快送',
    board: '#E8553F',
    wall: '#E9E4EF',
    awning: '#F2695C',
    goods: ['luggage', 'package', 'backpack', 'package'],
    outside: [
      ['luggage', 100, 76],
      ['luggage', 152, 60],
      ['motor-scooter', 660, 92],
    ],
  },
  {
    tiles: true,
    sign: '桂花园服务站',
    board: red,
    wall: '#FBEFD2',
    goods: ['package', 'teapot', 'package', 'honey-pot'],
    outside: [
      ['deciduous-tree', 690, 150],
      ['package', 96, 50],
    ],
    sky: ['#FFC98F', '#FFF0D6'],
    lit: true,
    door: 'middle',
  },
  {
    sign: '湖心岛服务站',
    under: '夜间自助取件',
    board: '#F2524B',
    wall: '#7C86A8',
    goods: parcels,
    outside: [
      ['package', 92, 50],
      ['motor-scooter', 654, 92],
    ],
    sky: ['#2B3566', '#7C6FA8'],
    lit: true,
    mark: 'moon-stars',
  },
];

/**
 * The first twelve entries of `marks` below have the same order and board colours as these shops,
 * so 'shop-front-07' and 'shop-logo-07' belong together. Nothing in the code ties the two lists; a
 * shop moved or recoloured here must be changed there by hand. None of these has a `mark`, so
 * their signs all stay centred on the board.
 */
export const shops: Front[] = [
  {
    sign: '老陈鲜果店',
    board: '#3F9B57',
    wall: '#F4ECDD',
    awning: '#4CB068',
    goods: ['red-apple', 'tangerine', 'grapes', 'pear', 'mango'],
    outside: [
      ['watermelon', 96, 64],
      ['basket', 160, 56],
      ['pineapple', 672, 70],
    ],
  },
  {
    tiles: true,
    sign: '芳芳小厨房',
    under: '家常菜 · 现包水饺',
    board: '#D2573A',
    wall: '#F9E7D2',
    goods: ['dumpling', 'steaming-bowl', 'pot-of-food', 'cooked-rice'],
    outside: [
      ['potted-plant', 92, 90],
      ['chair', 664, 80],
    ],
    door: 'left',
  },
  {
    sign: '麦来了面包房',
    board: '#9A6236',
    wall: '#FBF1DF',
    awning: '#C98A4B',
    goods: ['bread', 'croissant', 'cupcake', 'doughnut', 'baguette-bread'],
    outside: [
      ['potted-plant', 86, 84],
      ['bicycle', 660, 88],
    ],
    door: 'middle',
  },
  {
    sign: '半亩花店',
    board: '#E27E98',
    wall: '#FBEDF0',
    goods: ['rose', 'tulip', 'sunflower', 'bouquet', 'potted-plant'],
    outside: [
      ['bouquet', 92, 76],
      ['sunflower', 146, 86],
      ['potted-plant', 670, 96],
    ],
    door: 'right',
  },
  {
    sign: '阿勇五金',
    under: '水电 · 工具 · 配钥匙',
    board: '#3D6FB6',
    wall: '#E4E8ED',
    goods: ['hammer', 'wrench', 'light-bulb', 'toolbox', 'screwdriver'],
    outside: [
      ['ladder', 88, 120],
      ['bucket', 662, 60],
    ],
    door: 'middle',
  },
  {
    tiles: true,
    sign: '小满茶铺',
    board: '#4C7A5A',
    ink: '#FFF3D6',
    wall: '#DCC9A8',
    goods: ['teapot', 'teacup-without-handle', 'jar', 'teapot'],
    outside: [
      ['potted-plant', 90, 96],
      ['red-paper-lantern', 676, 80],
    ],
    door: 'left',
  },
  {
    sign: '渔灯下海鲜',
    board: '#1F7FB8',
    wall: '#E2F0F5',
    awning: '#3FA0D6',
    goods: ['crab', 'shrimp', 'lobster', 'oyster', 'fish'],
    outside: [
      ['bucket', 96, 66],
      ['bucket', 664, 66],
    ],
  },
  {
    sign: '云朵童装玩具',
    board: '#F29B38',
    wall: '#FFF6E0',
    goods: ['teddy-bear', 't-shirt', 'kite', 'yo-yo', 'puzzle-piece'],
    outside: [
      ['teddy-bear', 96, 84],
      ['balloon', 672, 120],
    ],
    door: 'middle',
  },
  {
    sign: '书与猫',
    under: '旧书 · 文具 · 咖啡',
    board: '#5B4A72',
    wall: '#EDE6F2',
    goods: ['books', 'green-book', 'closed-book', 'hot-beverage', 'notebook'],
    outside: [
      ['cat', 110, 64],
      ['potted-plant', 674, 90],
    ],
    door: 'right',
  },
  {
    sign: '牧坡上鲜肉',
    board: '#C23B3B',
    wall: '#F7EAE4',
    awning: '#D9524B',
    goods: ['cut-of-meat', 'poultry-leg', 'bacon', 'egg', 'meat-on-bone'],
    outside: [
      ['basket', 96, 62],
      ['motor-scooter', 660, 92],
    ],
    door: 'left',
  },
  {
    sign: '毛球宠物',
    board: '#2FA39A',
    wall: '#E3F4F1',
    goods: ['bone', 'canned-food', 'yarn', 'hamster', 'tropical-fish'],
    outside: [
      ['dog', 104, 70],
      ['cat', 662, 60],
    ],
    door: 'middle',
  },
  {
    sign: '晚风小卖部',
    board: '#E8A02E',
    wall: '#8FA2B8',
    goods: ['beverage-box', 'cookie', 'candy', 'popcorn', 'canned-food'],
    outside: [
      ['chair', 96, 78],
      ['bicycle', 654, 88],
    ],
    sky: ['#4B4A86', '#E79A84'],
    lit: true,
  },
];

/**
 * The object's keys become the start of each name, and the count begins again for each list:
 * 'station-01' onwards, then 'shop-front-01' onwards. Entries keep the order they are written in,
 * so stations come first.
 */
export const fronts = (): Picture[] =>
  (Object.entries({ station: stations, 'shop-front': shops }) as [string, Front[]][]).flatMap(
    ([name, list]) =>
      list.map((front, at) => ({
        name: `${name}-${String(at + 1).padStart(2, '0')}`,
        // `at` counts from 0 here, though the name counts from 1.
        draw: () => scene(750, 420, street(front, at)),
      })),
  );

/** A thing, a short name and a colour; round, square with a band, or lettering alone. */
const marks: [word: string, colour: string, thing?: string][] = [
  ['老陈鲜果', '#3F9B57', 'red-apple'],
  ['芳芳小厨', '#D2573A', 'steaming-bowl'],
  ['麦来了', '#9A6236', 'croissant'],
  ['半亩花店', '#E27E98', 'tulip'],
  ['阿勇五金', '#3D6FB6', 'hammer'],
  ['小满茶铺', '#4C7A5A', 'teapot'],
  ['渔灯下', '#1F7FB8', 'crab'],
  ['云朵童装', '#F29B38', 'teddy-bear'],
  ['书与猫', '#5B4A72', 'black-cat'],
  ['牧坡上', '#C23B3B', 'cow'],
  ['毛球宠物', '#2FA39A', 'dog'],
  ['晚风', '#E8A02E'],
  ['禾下田', '#5E9A3A', 'sheaf-of-rice'],
  ['山与集', '#C4552E', 'basket'],
  ['暖屋里', '#B07B4F', 'couch-and-lamp'],
  ['净小白', '#3E8FD0', 'bubbles'],
  ['颜知', '#C7657A'],
  ['步步鞋铺', '#46628C', 'running-shoe'],
  ['叮咚电器', '#5A62C8', 'light-bulb'],
  ['野行', '#2F6B4F', 'tent'],
  ['糖不甩', '#EE6C8A', 'candy'],
  ['藤下熟', '#7A4FB0', 'grapes'],
  ['椒香记', '#B8352F'],
  ['一湖秋', '#2C7F8C', 'carp-streamer'],
  ['微醺巷', '#8C2F4B', 'wine-glass'],
  ['云涧', '#2E8FC4', 'droplet'],
  ['灶台边', '#C9692B', 'cooking'],
  ['亮格', '#3B4A8C'],
];
/**
 * The number and, for marks with a thing, the layout both come from the place in `marks`, so
 * moving an entry can change its look as well as its name.
 */
export const logos = (): Picture[] =>
  marks.map(([word, colour, name], at) => ({
    name: `shop-logo-${String(at + 1).padStart(2, '0')}`,
    quality: 86,
    // Picks one of four layouts: lettering alone when no thing is named, otherwise one of three by
    // place.
    draw: () => {
      // Shared by the three layouts with a thing. The word is centred on x 100, half the width; at
      // size 34 four full-width characters take about 136 of the 200, while six would run past the
      // edges.
      const label = (y: number, size: number, fill: string) =>
        text(word, 100, y, { size, fill, weight: 'heavy', anchor: 'middle' });
      // This test comes first because `piece` needs a name. An entry caught here still counts in
      // `at`, so the entries after it keep their turn.
      if (!name) {
        // Two characters are set one below the other, and longer words are not: of the four marks
        // without a thing, only the three-character one has `down` false.
        return scene(200, 200, [
          rect(0, 0, 200, 200, fade(50, [0, shade(colour, 0.14)], [1, shade(colour, -0.1)])),
          rect(16, 16, 168, 168, 'none', 10, {
            stroke: '#FFFFFF',
            'stroke-width': 3,
            'stroke-opacity': '.7',
          }),
          words(word, 100, 100, 132, 144, '#FFFFFF', { serif: true, down: word.length === 2 }),
        ]);
      }
      // Places 0, 3, 6 get a coloured band from y 142 to the foot with the word in white on it.
      // Places 1, 4, 7 get a white ground with a pale disc and the word in the shop's colour. The
      // rest get a coloured ground with a white disc and white lettering. The lettering must
      // contrast with what lies behind it, so change `label`'s fill together with the ground.
      return at % 3 === 0
        ? scene(200, 200, [
            rect(0, 0, 200, 200, shade(colour, 0.82)),
            put(piece(name), 100, 130, { width: 116, height: 108 }),
            rect(0, 142, 200, 58, colour),
            label(183, 34, '#FFFFFF'),
          ])
        : at % 3 === 1
          ? scene(200, 200, [
              rect(0, 0, 200, 200, '#FFFFFF'),
              circle(100, 82, 68, shade(colour, 0.75)),
              put(piece(name), 100, 132, { width: 100, height: 98 }),
              label(184, 32, colour),
            ])
          : scene(200, 200, [
              rect(0, 0, 200, 200, fade(50, [0, shade(colour, 0.2)], [1, colour])),
              circle(100, 78, 60, '#FFFFFF', { 'fill-opacity': '.94' }),
              put(piece(name), 100, 120, { width: 84, height: 84 }),
              label(180, 34, '#FFFFFF'),
            ]);
    },
  }));
