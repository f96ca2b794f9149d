/** What a row of the goods' tables says, and how its pictures are taken. */
import { pill, rect, text, type Content } from '../pictures/kit';
import { fade, shade } from './light';
import * as sets from './sets';
import * as shots from './shots';
import { put, type Thing } from './things';

/**
 * Made by row below and read by pictures. Only the drawing fields (slug, items, label, options,
 * optionName, shots, ground, size) affect the images; name, category, unit, price and also are
 * carried along without being drawn here.
 */
export interface Goods {
  /**
   * Besides naming the goods it picks the ground colour when none is given, and it seeds the
   * crate, basket, bowl and heap shots. Renaming a slug can therefore change how its pictures
   * look.
   */
  slug: string;
  /** As the mall lists it; the first word is the brand. */
  name: string;
  /** Slug of a category of the second level. */
  category: string;
  unit: string;
  /** In yuan. */
  price: number;
  /**
   * Printed before 可选 at the top of the choice picture; row supplies 规格 unless told otherwise.
   */
  optionName: string;
  /**
   * The choice picture shows the first four at most, yet the longest of the whole list sets the
   * text size.
   */
  options: string[];
  /** One thing, or several of its kinds. */
  items: Thing[];
  /** Two to five characters for labels and signs. */
  label: string;
  /**
   * The first serves the main picture and the second the other set-up; further names are ignored,
   * and gaps are filled from the family.
   */
  shots?: ShotName[];
  /**
   * Replaces the computed colour for the set-ups, but not for the choice picture, which asks for a
   * step.
   */
  ground?: string;
  /**
   * Read only by ice, crate, crateRoom, basket, bowl and darkBowl; ice falls back to 3, the others
   * pass it on as it is.
   */
  size?: number;
  /** A second choice beside the first: colours beside sizes. */
  also?: [name: string, values: string[]];
}

const grounds = [
  '#F6C7B4',
  '#BFE0D2',
  '#F8D98A',
  '#BFD6F0',
  '#F3C4D0',
  '#D9CDF0',
  '#CFE3B4',
  '#F5B98E',
  '#B5DDE4',
  '#E9D7BF',
];
/**
 * Adds up the character codes of the slug and wraps the sum round the ten colours, so a slug gets
 * the same colour on each run. For "ab" the sum is 195, giving index 5; step 1 adds three and
 * gives index 8.
 */
const groundOf = ({ slug, ground }: Goods, step = 0) => {
  if (ground && !step) return ground;
  const sum = [...slug].reduce((all, char) => all + char.charCodeAt(0), 0);
  return grounds[(sum + step * 3) % grounds.length];
};

/**
 * Entries are functions, so a set is built only when its shot is taken. The satisfies clause
 * checks their signature while keeping the literal keys, from which ShotName is derived; a new
 * entry is at once a valid name.
 */
const shot = {
  studio: (g) => shots.alone(sets.studio(groundOf(g)), g.items[0]),
  studioGroup: (g) => shots.together(sets.studio(groundOf(g)), several(g)),
  arch: (g) => shots.alone(sets.podium(groundOf(g)), g.items[0], 0.92),
  disc: (g) => shots.alone(sets.podium(groundOf(g), 'disc'), g.items[0], 0.92),
  // Asks for two copies where the goods has a single item; goods with several items still hand
  // over all of them.
  steps: (g) => shots.together(sets.podium(groundOf(g), 'steps'), several(g, 2), 0.86),
  papers: (g) => shots.alone(sets.papers(shade(groundOf(g), 0.35), groundOf(g)), g.items[0]),
  spread: (g) => shots.spread(sets.papers(groundOf(g), shade(groundOf(g), 0.25)), g.items, 5),
  pair: (g) => shots.spread(sets.linen('#F2EEE4', 'oak'), g.items, 3, 0, 18),
  boards: (g) => shots.spread(sets.boards('walnut'), g.items, 7),
  paleBoards: (g) => shots.spread(sets.boards('white'), g.items, 5),
  linen: (g) => shots.alone(sets.linen('#E7EFE4', 'oak'), g.items[0], 0.9),
  stone: (g) => shots.spread(sets.stone(), g.items, 4),
  stoneAlone: (g) => shots.alone(sets.stone(), g.items[0]),
  ice: (g) => shots.spread(sets.ice(), g.items, g.size ?? 3),
  iceAlone: (g) => shots.alone(sets.ice(), g.items[0], 1.1),
  crate: (g) =>
    shots.crate(sets.table('oak', 'orchard'), g.items[0], g.label, { seed: g.slug, size: g.size }),
  crateRoom: (g) =>
    shots.crate(sets.table('pale', 'room'), g.items[0], g.label, {
      seed: g.slug,
      size: g.size,
      ink: '#3F7A34',
      wood: 'walnut',
    }),
  basket: (g) =>
    shots.basket(sets.table('pale', 'garden'), g.items[0], { seed: g.slug, size: g.size }),
  bowl: (g) =>
    shots.bowl(sets.counter(groundOf(g)), g.items[0], '#F7F4EF', { seed: g.slug, size: g.size }),
  darkBowl: (g) =>
    shots.bowl(sets.table('oak', 'kitchen'), g.items[0], '#4E6B72', { seed: g.slug, size: g.size }),
  picnic: (g) => shots.heap(sets.picnic('#F2654F'), g.items[0], [2, 3], { seed: g.slug }),
  heap: (g) => shots.heap(sets.table('oak', 'garden'), g.items[0], [2, 3], { seed: g.slug }),
  table: (g) => shots.together(sets.table('oak', 'room'), several(g)),
  kitchen: (g) => shots.alone(sets.table('pale', 'kitchen'), g.items[0]),
  kitchenGroup: (g) => shots.together(sets.table('pale', 'kitchen'), several(g)),
  evening: (g) => shots.together(sets.table('walnut', 'evening'), several(g)),
  eveningAlone: (g) => shots.alone(sets.table('walnut', 'evening'), g.items[0]),
  counter: (g) => shots.alone(sets.counter(groundOf(g)), g.items[0]),
  counterGroup: (g) => shots.together(sets.counter(groundOf(g)), several(g)),
  room: (g) => shots.alone(sets.room(groundOf(g)), g.items[0], 1.04),
  wall: (g) => shots.alone(sets.wall(groundOf(g)), g.items[0], 0.9),
  evergreen: (g) => shots.alone(sets.table('white', 'garden'), g.items[0]),
  shelf: (g) => shots.alone(sets.table('pale', 'room'), g.items[0]),
  lawn: (g) => shots.alone(sets.lawn(), g.items[0]),
  night: (g) => shots.alone(sets.night(), g.items[0]),
  lawnGroup: (g) => shots.together(sets.lawn(), several(g)),
} satisfies Record<string, (goods: Goods) => Content>;
export type ShotName = keyof typeof shot;

/**
 * Fills a group shot: several items are returned untouched and count is ignored, while a single
 * item is repeated, three times by default. The copies are the same object, not clones.
 */
const several = ({ items }: Goods, count = 3) =>
  items.length > 1 ? items : Array.from({ length: count }, () => items[0]);

/** The last view names the thing and its options beside it. */
const choice = (goods: Goods): Content => {
  // Step 1 lands three places further along the colours, so without a ground of its own the goods
  // gets a different colour here than in its other pictures.
  const colour = groundOf(goods, 1);
  const ink = shade(colour, -0.7);
  const { options, label, optionName, items } = goods;
  const longest = Math.max(...options.map((each) => each.length));
  // Shrinks the text so that the longest option fits its pill. Up to five characters stay at the
  // cap of 28; eight give 196 / 9.6, about 20.
  const size = Math.min(28, 196 / (longest + 1.6));
  // The item is fitted into this box and its foot set half its drawn height below y 364, which
  // centres it there. The pills centre on the same line, 78 apart: three of them sit at 286, 364
  // and 442.
  const room = { width: 290, height: 390 };
  return [
    rect(0, 0, 600, 600, shade(colour, 0.66)),
    rect(0, 0, 600, 128, colour),
    text(label, 40, 84, { size: 50, fill: ink, weight: 'heavy' }),
    text(`${optionName}可选`, 560, 80, { size: 26, fill: ink, anchor: 'end', weight: 'bold' }),
    put(items[0], 190, 364 + shots.sizeOf(items[0], room).height / 2, room),
    options
      .slice(0, 4)
      .map((option, at, shown) =>
        pill(
          option,
          465,
          364 + (at - (shown.length - 1) / 2) * 78,
          size,
          at ? '#FFFFFF' : ink,
          at ? ink : '#FFFFFF',
          size * 0.8,
        ),
      ),
  ];
};

/** A word on the main picture, as shops print it. A product's page has buttons over its corners. */
function badge(word: string, colour: string): Content {
  // Grows by 30 a character, so two characters make 112, centred on x 300. The plate starts 16
  // above the picture's top edge with a radius of 16, which leaves its upper rounding outside and
  // makes it seem to hang from the edge.
  const width = 52 + word.length * 30;
  return [
    rect(300 - width / 2, -16, width, 72, colour, 16),
    rect(300 - width / 2, -16, width, 72, fade(0, [0, '#FFFFFF', 0.16], [1, '#FFFFFF', 0]), 16),
    text(word, 300, 39, { size: 30, fill: '#FFFFFF', weight: 'bold', anchor: 'middle' }),
  ];
}

/**
 * The order of all three lists matters, since pictures chooses by position in them.
 */
export interface Family {
  /** Ways to take the pictures of goods that don't name their own, in turn. */
  shots: ShotName[];
  /**
   * Handed out to one goods in four, in turn; with an empty list no badge is drawn.
   */
  badges: string[];
  goods: Goods[];
}

/** The three pictures of a goods: the main one, another set-up, the choice. */
export function pictures(goods: Goods, family: Family): Content[] {
  // Compared by identity, so the goods must be the very object held in family.goods and not a
  // copy. Its position drives the shots, the badge and the badge's colour, so inserting a row
  // shifts those of the rows after it.
  const at = family.goods.indexOf(goods);
  const { shots: own = [] } = goods;
  const first = own[0] ?? family.shots[at % family.shots.length];
  // Leaving out the first shot keeps the family from supplying the same set-up twice. The family
  // needs at least one other name unless the goods brings its own second shot.
  const others = family.shots.filter((name) => name !== first);
  // With family shots a, b, c and position 1, the first is b, the others are a and c, and 2 % 2
  // picks a.
  const second = own[1] ?? others[(at + 1) % others.length];
  // Positions 1, 5, 9 and so on get a word, taking badges 0, 1, 2 in turn. The remaining positions
  // yield false, which leaves the main picture without a badge.
  const word = at % 4 === 1 && family.badges[Math.floor(at / 4) % family.badges.length];
  return [
    [shot[first](goods), word && badge(word, ['#F2513F', '#2F9E62', '#F08A1D'][at % 3])],
    shot[second](goods),
    choice(goods),
  ];
}

/**
 * The fields that row takes by name because few goods need them; the remaining ones are
 * positional.
 */
type More = Partial<Pick<Goods, 'shots' | 'ground' | 'size' | 'optionName' | 'also'>>;
/**
 * Wraps a lone item in a list so that the shots can rely on one. The spread of more comes last,
 * which lets its optionName win over the default.
 */
export const row = (
  slug: string,
  name: string,
  category: string,
  unit: string,
  price: number,
  options: string[],
  items: Thing | Thing[],
  label: string,
  more: More = {},
): Goods => ({
  slug,
  name,
  category,
  unit,
  price,
  options,
  items: Array.isArray(items) ? items : [items],
  label,
  optionName: '规格',
  ...more,
});
