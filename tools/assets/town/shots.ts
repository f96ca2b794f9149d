/** Ways to arrange things on a set. Each answers the whole picture's content. */
import {
  clip,
  ellipse,
  flatten,
  line,
  path,
  place,
  rect,
  text,
  type Content,
} from '../pictures/kit';
import { contact, dice, fade, lifted, shade } from './light';
import { light, woods, type Set } from './sets';
import { put, thing, type Thing } from './things';

/**
 * The most room a thing may take, not the size it ends up with; `sizeOf` answers that.
 */
interface Box {
  width: number;
  height: number;
}
/**
 * Follows the same rule as `put` does for a box, so shadows and centring can be worked out before
 * anything is drawn. If the two rules drift apart, shadows no longer match their things.
 */
export const sizeOf = ({ width, height }: Thing, box: Box) => {
  // The tighter side decides and the proportions stay: a thing of 20 × 40 in a box of 440 × 420
  // could grow 22 or 10.5 times, takes 10.5 and becomes 210 × 420.
  const scale = Math.min(box.width / width, box.height / height);
  return { width: width * scale, height: height * scale };
};

/**
 * The shadow comes first so that the thing covers it, and its width follows the drawn thing, not
 * the box, which a slim thing doesn't fill.
 */
const stand = (set: Set, item: Thing, x: number, y: number, box: Box) => [
  contact(x, y, sizeOf(item, box).width * 0.92, set.dark),
  put(item, x, y, box),
];

/** One thing, large; a slim bottle takes a second one along. */
export const alone = (set: Set, item: Thing, big = 1): Content => {
  // Something 30 wide and 100 high counts as slim, 45 by 100 doesn't. What `piece` makes is
  // `loose` and so stays single.
  if (!set.above && !item.loose && item.width < item.height * 0.4) {
    return together(set, [item, item], big);
  }
  const box = { width: 440 * big, height: 420 * big };
  if (set.above) {
    // A thing hangs from the middle of its foot, so the foot goes half the height below 300 to
    // bring its middle there.
    const { height } = sizeOf(item, box);
    return light(set, lifted(put(item, 300, 300 + height / 2, box), 14, set.dark));
  }
  // What is low stands further back, so that it stays near the middle.
  const { height } = sizeOf(item, box);
  // On a floor of 512 a thing 130 high moves back by 80. One 50 high would move 112, but the cap
  // of 88 holds its foot at 424; from 330 up nothing moves. On `wall`, with its floor at 330, the
  // cap would be -94 and push things down, so that set needs `fixed`.
  const back = set.fixed ? 0 : Math.min(set.floor - 424, Math.max(0, (330 - height) * 0.4));
  return light(set, stand(set, item, 300, set.floor - back, box));
};

/** The thing with others of its kind, or others beside it, the first in front. */
export const together = (set: Set, items: Thing[], big = 1): Content => {
  // One row for each number of things, as x, offset from the floor, and size. Spots go from back
  // to front, since later ones are painted over earlier ones.
  const places: [number, number, number][][] = [
    [[300, 0, 400]],
    [
      [378, -26, 310],
      [232, 0, 340],
    ],
    [
      [434, -40, 270],
      [168, -40, 270],
      [300, 6, 320],
    ],
    [
      [452, -44, 220],
      [148, -44, 230],
      [306, -66, 270],
      [270, 10, 260],
    ],
  ];
  // Needs at least one thing. Five or more use the four spots, and `order` below is cut to the
  // same four.
  const spots = places[Math.min(items.length, 4) - 1];
  const order = items.slice(0, 4);
  // The first thing alone decides for the whole group: if it is slim, the boxes get 1.14 times
  // higher, so a spot of size 340 allows about 434 instead of 381.
  const slim = items[0].width < items[0].height * 0.5 ? 1.14 : 1;
  return light(
    set,
    spots.map(([x, y, size], at) => {
      // The last spot is the foremost and takes the first thing.
      const item = order[spots.length - 1 - at];
      return stand(set, item, x, set.floor + y, {
        width: size * 0.92 * big,
        height: size * 1.12 * slim * big,
      });
    }),
  );
};

interface Heap {
  /** How wide one of them is. */
  size?: number;
  /**
   * The furthest lean to either side. Unless given, it is 14 for loose things and 0 for the
   * others, which stay upright.
   */
  turn?: number;
  seed?: string;
}

/** Rows from the back to the front, each a little lower. */
const rows = (
  item: Thing,
  counts: number[],
  cx: number,
  floor: number,
  wide: number,
  { size = 120, turn = item.loose ? 14 : 0, seed = 'heap' }: Heap,
) => {
  // The back row spans 0.78 of `wide` and the front row all of it, if there are several rows. A
  // row of one stands at `cx`, because `count - 1` would divide by zero; the `Math.max(1, …)`
  // guards a single row in the same way.
  const { between } = dice(seed);
  return counts
    .map((count, row) => {
      // The last row stands on `floor` and each one behind it is 0.52 of the size higher: with
      // size 120 and two rows on 500, the back one stands at 437.6.
      const y = floor - (counts.length - 1 - row) * size * 0.52;
      return Array.from({ length: count }, (_, at) => {
        const x =
          cx +
          (count === 1
            ? 0
            : (at / (count - 1) - 0.5) *
              wide *
              (0.78 + (0.22 * row) / Math.max(1, counts.length - 1)));
        // The box is taller than wide, so width decides for most shapes and only things higher
        // than about 1.3 times their width are held by height.
        const each = { width: size * between(0.94, 1.06), height: size * 1.3 };
        return { x: x + between(-5, 5), y: y + between(-4, 4), each, turn: between(-turn, turn) };
      }).sort(() => between(-1, 1));
    })
    .flat()
    .map(({ x, y, each, turn: by }) => ({ x, y, draw: put(item, x, y, each, by), each }));
};

/** A heap of the same, free on the ground. */
export const heap = (
  set: Set,
  item: Thing,
  counts: number[] = [2, 3],
  options: Heap = {},
): Content => {
  // The fullest row sets the size: [2, 3] gives 520 / 3, about 173. The centres then span 366, so
  // the front row reaches roughly from 30 to 570.
  const size = options.size ?? 520 / Math.max(...counts);
  const all = rows(item, counts, 300, set.floor, 600 - size * 1.35, { ...options, size });
  return light(
    set,
    all.map(({ x, y, draw, each }) => [contact(x, y, each.width * 0.9, set.dark, 0.7), draw]),
  );
};

/** Flat on the ground, seen from above, evenly spread but not in rank and file. */
export const spread = (set: Set, items: Thing[], count = 5, size = 0, turn = 35): Content => {
  // Middles of the things, not feet. There are places for 2, 3, 4, 5, 7 and 9 only, and `count`
  // has to be one of these.
  const spots: Record<number, [number, number][]> = {
    2: [
      [200, 220],
      [400, 390],
    ],
    3: [
      [190, 190],
      [420, 240],
      [270, 430],
    ],
    4: [
      [180, 180],
      [425, 170],
      [175, 425],
      [420, 420],
    ],
    5: [
      [160, 160],
      [440, 150],
      [300, 300],
      [150, 440],
      [450, 445],
    ],
    7: [
      [300, 300],
      [300, 105],
      [470, 200],
      [470, 400],
      [300, 500],
      [130, 400],
      [130, 200],
    ],
    9: [
      [110, 115],
      [300, 95],
      [490, 120],
      [105, 305],
      [300, 300],
      [495, 300],
      [115, 490],
      [300, 505],
      [490, 485],
    ],
  };
  // A `size` of 0 means the size from this table, which shrinks as the count grows.
  const each = size || { 2: 250, 3: 220, 4: 215, 5: 176, 7: 170, 9: 160 }[count] || 160;
  // The seed comes from the first thing's measures and the count, so other goods lie at other
  // angles.
  const { between } = dice(`${items[0].width}${items[0].height}${count}`);
  return light(
    set,
    spots[count].map(([x, y], at) => {
      // Fewer things than spots are dealt round again: two on five spots lie a, b, a, b, a.
      const item = items[at % items.length];
      const box = { width: each, height: each };
      // Half the height puts the thing's middle on the origin, so that it turns about its middle
      // and not its foot.
      const { height } = sizeOf(item, box);
      return lifted(
        place(
          x,
          y,
          put(item, 0, height / 2, box),
          1,
          between(-turn, turn) * 0.7 + (count === 5 && at === 2 ? 84 : 0),
        ),
        9,
        set.dark,
      );
    }),
  );
};

const boxFront = (wood: string, label: string, ink: string) => {
  const board = (y: number) => [
    rect(-238, y, 476, 50, fade(90, [0, shade(wood, 0.22)], [1, shade(wood, -0.08)]), 5),
    line(`M-226 ${y + 16}C-100 ${y + 8} 60 ${y + 24} 226 ${y + 14}`, shade(wood, -0.25), 2, {
      'stroke-opacity': '.4',
    }),
    rect(-238, y + 46, 476, 4, '#2A160A', 2, { 'fill-opacity': '.2' }),
  ];
  // Drawn upwards from 0 at the foot. Boards of 50 at steps of 56 leave gaps of 6 that show the
  // dark inside, and the posts cover their ends. Long labels shrink: four characters get the full
  // 40, six about 29.
  return [
    [0, 56, 112].map((y) => board(y - 162)),
    [-238, 210].map((x) =>
      rect(x, -166, 28, 166, fade(0, [0, shade(wood, 0.1)], [1, shade(wood, -0.16)]), 5),
    ),
    label && [
      rect(-104, -128, 208, 82, '#FFFDF6', 8, { 'fill-opacity': '.96' }),
      rect(-97, -121, 194, 68, 'none', 5, {
        stroke: ink,
        'stroke-width': 2,
        'stroke-opacity': '.5',
      }),
      text(label, 0, -74, {
        size: Math.min(40, 176 / label.length),
        fill: ink,
        weight: 'heavy',
        anchor: 'middle',
      }),
    ],
  ];
};

/** In a wooden crate with a label. */
export const crate = (
  set: Set,
  item: Thing,
  label: string,
  options: Heap & { ink?: string; wood?: keyof typeof woods } = {},
): Content => {
  const wood = woods[options.wood ?? 'oak'];
  const y = set.floor + 18;
  const size = options.size ?? 136;
  // The front row's feet are 104 above the crate's foot while the boards reach 162, so their
  // lowest 58 is hidden. Goods must be painted between back and front; only `draw` is used, as the
  // crate casts the one shadow.
  const all = rows(item, [4, 4, 3], 300, y - 104, 452 - size, { ...options, size });
  return light(set, [
    contact(300, y, 500, set.dark),
    rect(70, y - 196, 460, 190, shade(wood, -0.5), 8),
    all.map(({ draw }) => draw),
    place(300, y, boxFront(wood, label, options.ink ?? '#8A4A1E')),
  ]);
};

/** In a woven basket. */
export const basket = (set: Set, item: Thing, options: Heap = {}): Content => {
  const y = set.floor + 14;
  const straw = '#D29A52';
  const size = options.size ?? 140;
  // Has its own origin at the rim, with the bottom at 172, hence the `place` at y - 172. It serves
  // both as the basket's body and as the outline that trims the weave.
  const shape = path(
    'M92 0H508L470 150Q464 172 440 172H160Q136 172 130 150Z',
    fade(0, [0, shade(straw, 0.1)], [0.3, shade(straw, 0.3)], [1, shade(straw, -0.25)]),
  );
  // Odd rows shift by 18, half a step, like real weaving. The rows run past the sloping sides on
  // purpose, and the clip cuts them off.
  const weave = Array.from({ length: 5 }, (_, row) =>
    Array.from({ length: 13 }, (_, at) =>
      rect(
        86 + at * 36 + (row % 2) * 18,
        12 + row * 32,
        30,
        22,
        row % 2 ? shade(straw, -0.2) : shade(straw, 0.34),
        9,
        { 'fill-opacity': '.5' },
      ),
    ),
  );
  return light(set, [
    contact(300, y, 400, set.dark),
    path(`M120 ${y - 160}C120 ${y - 420} 480 ${y - 420} 480 ${y - 160}`, 'none', {
      stroke: shade(straw, -0.22),
      'stroke-width': 20,
    }),
    path(`M120 ${y - 160}C120 ${y - 420} 480 ${y - 420} 480 ${y - 160}`, 'none', {
      stroke: shade(straw, 0.16),
      'stroke-width': 10,
      'stroke-dasharray': '16 9',
    }),
    ellipse(300, y - 168, 200, 26, shade(straw, -0.6)),
    rows(item, [3, 4, 3], 300, y - 104, 420 - size, { ...options, size }).map(({ draw }) => draw),
    place(0, y - 172, [
      clip(shape, [shape, weave]),
      rect(82, -12, 436, 28, fade(90, [0, shade(straw, 0.36)], [1, shade(straw, -0.12)]), 14),
    ]),
  ]);
};

/** In a bowl or on a plate. */
export const bowl = (set: Set, item: Thing, colour = '#F7F4EF', options: Heap = {}): Content => {
  const y = set.floor + 6;
  const size = options.size ?? 132;
  const body = path(
    'M88-138H512C506-56 430 0 380 0H220C170 0 94-56 88-138Z',
    fade(
      0,
      [0, shade(colour, -0.04)],
      [0.28, shade(colour, 0.5)],
      [0.7, shade(colour, -0.06)],
      [1, shade(colour, -0.2)],
    ),
  );
  // The clip is wide above the rim, where goods may pile up freely, and narrows below it, so
  // nothing sticks out beside the bowl. The body is painted last and hides their feet.
  return light(set, [
    contact(300, y, 300, set.dark),
    ellipse(300, y - 138, 212, 30, shade(colour, -0.28)),
    clip(
      path(
        `M-60 ${y - 700}H660V${y - 420}L500 ${y - 138}C480 ${y - 40} 120 ${y - 40} 100 ${y - 138}L-60 ${y - 420}Z`,
        '#000',
      ),
      rows(item, [3, 4, 3], 300, y - 84, 440 - size, { ...options, size }).map(({ draw }) => draw),
    ),
    place(0, y, [
      body,
      path('M88-138H512L510-122H90Z', shade(colour, 0.7), { 'fill-opacity': '.8' }),
    ]),
  ]);
};

/** Several in a clear tray with a label across, as from the cold shelf. */
export const tray = (item: Thing, label: string, colour: string, columns = 2, lines = 2): Thing => {
  const [w, h] = [400, 300];
  // The 36 is a margin of 18 on each side; two by two gives cells of 182 × 132.
  const [cw, ch] = [(w - 36) / columns, (h - 36) / lines];
  // Answers a thing, not a picture, so it still has to go through a set-up such as `alone`. The
  // goods inside are drawn now, at the tray's own scale, and `thing` keeps that one drawing.
  return thing(
    w,
    h,
    place(-w / 2, -h, [
      rect(0, 0, w, h, '#FFFFFF', 26),
      rect(8, 8, w - 16, h - 16, fade(90, [0, '#E6E9EE'], [1, '#F6F7FA']), 20),
      Array.from({ length: columns * lines }, (_, at) => {
        const box = { width: cw * 1.04, height: ch * 1.0 };
        const { height } = sizeOf(item, box);
        // Centres the thing in its cell: the fourth of a two by two tray has its middle at 291,
        // 216, and its foot half its height lower.
        return put(
          item,
          18 + cw * ((at % columns) + 0.5),
          18 + ch * (Math.floor(at / columns) + 0.5) + height / 2,
          box,
        );
      }),
      path(`M0 ${h * 0.42}L${w * 0.42} 0H${w * 0.6}L0 ${h * 0.62}Z`, '#FFFFFF', {
        'fill-opacity': '.3',
      }),
      path(`M${w} ${h * 0.5}L${w * 0.5} ${h}H${w * 0.58}L${w} ${h * 0.58}Z`, '#FFFFFF', {
        'fill-opacity': '.3',
      }),
      label &&
        place(w - 158, h - 82, [
          rect(0, 0, 142, 66, '#FFFFFF', 8),
          rect(0, 0, 142, 22, colour, 6),
          text(label, 71, 50, {
            size: Math.min(24, 128 / label.length),
            fill: '#333333',
            weight: 'bold',
            anchor: 'middle',
          }),
        ]),
    ]),
  );
};

/**
 * Puts several parts into one string in the order given, later ones on top.
 */
export const joined = (...parts: Content[]) => flatten(parts);
