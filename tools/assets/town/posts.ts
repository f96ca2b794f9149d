/** What people of the town show each other: meals, pets, parcels, holidays, the view from the bus. */
import { circle, ellipse, gradient, line, path, place, rect, type Content } from '../pictures/kit';
import { skyline, tree } from '../pictures/parts';
import * as device from './devices';
import type { Picture } from './families';
import { shopHouse, shops, stations } from './fronts';
import * as house from './house';
import { blurred, contact, daylight, fade, radial, scene, shade } from './light';
import * as pack from './packages';
import { hairs, portrait, skins, type Person } from './people';
import * as sets from './sets';
import * as shots from './shots';
import { piece, put, type Thing } from './things';

/**
 * `close` has the same size as `square` but shows less of the scene, enlarged. `tall` and `wide`
 * lose the sides or the top and bottom.
 */
type Format = 'square' | 'close' | 'tall' | 'wide';
/**
 * Used both by `cut` and for the finished scene, so the two agree on the size. A new format has to
 * be added here, as the Record type demands.
 */
const sizes: Record<Format, [number, number]> = {
  square: [750, 750],
  close: [750, 750],
  tall: [750, 1000],
  wide: [1000, 750],
};

/** A picture of 600 × 600, enlarged and cut to the format; `close` steps up to what stands on the ground. */
const cut = (format: Format, content: Content): Content => {
  // The content is always drawn on a square of 600, whatever the format, so one view can serve a
  // wide and a tall picture.
  const [w, h] = sizes[format];
  // The longer side decides, so the square covers the whole frame without empty strips. A tall
  // picture has 1000 / 600 = 1.667, which makes the content 1000 wide for a frame of 750: 125 is
  // lost on each side, and only x = 75 to 525 of the drawing shows.
  const scale = (Math.max(w, h) / 600) * (format === 'close' ? 1.18 : 1);
  // The share of the surplus height that is cut off at the top. For `close` the content is 885
  // high in a frame of 750, so about 105 goes above and 30 below. In the drawing's own units y =
  // 71 to 580 remains, which keeps the ground where things stand.
  const top = format === 'close' ? 0.78 : 0.5;
  return place((w - 600 * scale) / 2, (h - 600 * scale) * top, content, scale);
};

/** Things where they were put down: place, height, and how near they stand. */
type Put = [thing: Thing, x: number, height: number, y?: number];
/**
 * Each thing brings its own shadow just before it, and later things cover earlier ones, so list
 * them from back to front, usually with growing y. Without a y the thing stands on the set's
 * floor. The shadow is 0.92 of the drawn width: a thing of 100 × 80 at height 160 is 200 wide and
 * gets 184.
 */
const still = (set: sets.Set, things: Put[]): Content =>
  sets.light(
    set,
    things.map(([thing, x, height, y = set.floor]) => [
      contact(x, y, (thing.width / thing.height) * height * 0.92, set.dark),
      put(thing, x, y, height),
    ]),
  );
/**
 * The wood and the background have the types that the set module accepts, so a name it does not
 * know fails to compile. Without them the table is walnut in the evening.
 */
const table = (
  things: Put[],
  wood: keyof typeof sets.woods = 'walnut',
  behind: Parameters<typeof sets.table>[1] = 'evening',
) => still(sets.table(wood, behind), things);

/**
 * `count` is the number of things to lay out, not the length of the list: three foods are used
 * with a count of 7 below. Leaving out `size` passes 0 on to `shots.spread`.
 */
const flatLay = (items: Thing[], count: number, wood: keyof typeof sets.woods = 'oak', size = 0) =>
  shots.spread(sets.boards(wood), items, count, size, 12);

/** A plate seen from above, its food spread or lying in the middle, with something to eat it with. */
const dish = (
  food: string,
  cloth: string,
  { plate = '#FFFFFF', tool = 'chopsticks', count = 1 } = {},
): Content => {
  // Only the back of this set is used. The plate, the food and the light are added here, without
  // going through `still`, because nothing stands on a floor when seen from above.
  const set = sets.linen(cloth, 'walnut');
  // Offsets from the middle of the plate at (276, 306). There are just two arrangements: one
  // portion in the middle, or five for any other count.
  const spots =
    count === 1
      ? [[0, 0]]
      : [
          [0, 0],
          [-86, -56],
          [84, -62],
          [-78, 70],
          [86, 66],
        ];
  // The box for one portion. Both sizes keep its corners on the plate of radius 216: a box of 280
  // reaches 198 from the middle, and the outermost of the five, at (86, 66) with a box of 130,
  // reaches 200.
  const size = count === 1 ? 280 : 130;
  return [
    set.back,
    ellipse(288, 330, 222, 214, '#1E1008', { 'fill-opacity': '.22' }),
    circle(276, 306, 216, fade(50, [0, plate], [1, shade(plate, -0.12)])),
    circle(276, 306, 164, fade(50, [0, shade(plate, -0.07)], [1, plate])),
    spots.map(([x, y]) => {
      // A new piece for every spot, so each portion is placed as a thing of its own.
      const thing = piece(food);
      // The food keeps its proportions inside the square box, so its real height may be less than
      // `size` and has to be asked for.
      const { height } = shots.sizeOf(thing, { width: size, height: size });
      // `put` takes the foot of a thing, not its middle, so half the height is added. Food 100
      // high on the central spot has its foot at y = 356 and its middle at 306, the centre of the
      // plate.
      return put(thing, 276 + x, 306 + y + height / 2, { width: size, height: size });
    }),
    tool && put(piece(tool), 540, 470, { width: 104, height: 300 }),
    daylight(600, 600),
  ];
};

/** Someone, from the chest up, before a place. */
const selfie = (person: Person, backdrop: Content, more?: Content, friend?: Person): Content => [
  backdrop,
  friend && place(262, 236, portrait(friend), 1.46),
  place(friend ? 54 : 90, friend ? 252 : 176, portrait(person), friend ? 1.46 : 1.78),
  more,
  daylight(600, 600, 0.9),
];

/**
 * Covers the whole drawing square. As it hides all that was painted before it, a filled one has to
 * come first in a view.
 */
const full = (fill: string) => rect(0, 0, 600, 600, fill);
/**
 * Takes any number of colours, listed in the order of the gradient, and serves as the first layer
 * of the outdoor views.
 */
const sky = (...colours: string[]) => full(gradient(90, ...colours));
/**
 * Each point becomes a flat ellipse with a smaller one 18 to the right and 14 higher. The whole
 * group goes through one blur, so the edges soften together.
 */
const clouds = (at: [number, number][], fill = '#FFFFFF') =>
  blurred(
    3,
    at.map(([x, y]) => [ellipse(x, y, 62, 18, fill), ellipse(x + 18, y - 14, 34, 20, fill)]),
  );
/**
 * One ridge for each colour, each starting 46 lower at the left and painted over the one before,
 * so the list runs from far to near. With y = 250 the second starts at 296. The shapes reach from
 * x = −20 to 620 and down to y = 620, which keeps their side and lower edges outside the square.
 */
const hills = (y: number, colours: string[]) =>
  colours.map((colour, at) =>
    path(
      `M-20 ${y + at * 46}Q${100 + at * 60} ${y - 80 + at * 50} ${260 + at * 30} ${y + at * 40}T620 ${y - 20 + at * 46}V620H-20Z`,
      colour,
    ),
  );

/**
 * These are finished contents, not functions: they are built once when the module loads and shared
 * by all posts that name them. The helpers they call are constants, so those must be declared
 * above this point or loading fails. Keep what matters between 75 and 525 in x for tall pictures
 * and in y for wide ones; the rest is cut off.
 */
const views = {
  lake: [
    sky('#F9B48C', '#FFE3BE', '#FFF3DF'),
    circle(420, 190, 44, '#FFFFFF'),
    hills(250, ['#9DB4CF', '#7E9BBD']),
    rect(0, 350, 600, 250, gradient(90, '#A9C4DC', '#E9EEF2')),
    [380, 410, 452, 500, 548].map((y, at) =>
      line(
        `M${60 + at * 60} ${y}h${150 - at * 12}M${360 - at * 30} ${y + 12}h${120}`,
        '#FFFFFF',
        5,
        { 'stroke-opacity': '.6' },
      ),
    ),
    put(piece('sailboat'), 190, 420, 90),
  ],
  terraces: [
    sky('#8FD0F2', '#E9F7F4'),
    clouds([
      [120, 90],
      [430, 120],
    ]),
    hills(230, [
      '#A8CFA0',
      '#8CC26A',
      '#B7D65E',
      '#8FC45A',
      '#CFE07A',
      '#7FB850',
      '#A9D068',
      '#74AE4A',
    ]),
    put(piece('hut'), 420, 360, 70),
  ],
  river: [
    sky('#B9D7EE', '#F4F1E4'),
    [0, 1, 2, 3, 4].map((at) => [
      rect(-10 + at * 128, 210 + (at % 2) * 26, 120, 190, at % 2 ? '#F4EFE6' : '#E6DED2'),
      path(
        `M${-24 + at * 128} ${216 + (at % 2) * 26}L${50 + at * 128} ${164 + (at % 2) * 26}L${124 + at * 128} ${216 + (at % 2) * 26}Z`,
        '#4A4E5C',
      ),
      rect(24 + at * 128, 280, 44, 50, '#8A5A3A', 4),
      put(piece('red-paper-lantern'), 104 + at * 128, 300, 44),
    ]),
    rect(0, 396, 600, 210, gradient(90, '#7FB0A8', '#A9CEC4')),
    path('M120 440Q300 320 480 440L450 440Q300 352 150 440Z', '#C9C3B8'),
    line('M60 500h120M260 530h160M420 480h90M120 560h90', '#FFFFFF', 5, { 'stroke-opacity': '.5' }),
    put(piece('canoe'), 200, 540, 70),
  ],
  city: [
    sky('#3A3F7C', '#A05C8C', '#F59A6C', '#FFD9A0'),
    place(0, 470, skyline(-10, 0, 620, '#5A4480', '#FFD98A')),
    place(0, 520, skyline(-60, 0, 720, '#3A2E5C', '#FFC46B')),
    rect(0, 510, 600, 90, '#2A2247'),
    line('M0 552H600', '#FFC46B', 3, { 'stroke-dasharray': '30 20' }),
  ],
  snow: [
    sky('#9DBCE2', '#E8F0FA'),
    path('M-20 400L140 170L250 330L380 130L620 420V600H-20Z', '#FFFFFF'),
    path(
      'M140 170L250 330L200 320L170 350L130 300ZM380 130L620 420L470 340L430 370L390 280Z',
      '#C9D9EC',
    ),
    rect(0, 420, 600, 180, gradient(90, '#F4F8FD', '#FFFFFF')),
    [60, 170, 470, 550].map((x, at) => put(piece('evergreen-tree'), x, 470 + (at % 2) * 40, 130)),
    put(piece('snowman'), 300, 540, 130),
  ],
  sea: [
    sky('#5FB8EA', '#CDEBFA'),
    clouds([
      [100, 110],
      [420, 80],
    ]),
    rect(0, 300, 600, 140, gradient(90, '#2F8FC8', '#7FD0E4')),
    path('M0 420Q150 396 300 424T600 416V600H0Z', '#F5E2B8'),
    path('M0 420Q150 396 300 424T600 416V430Q450 446 300 438T0 436Z', '#FFFFFF', {
      'fill-opacity': '.8',
    }),
    put(piece('beach-with-umbrella'), 410, 505, 150),
    put(piece('spiral-shell'), 160, 500, 44),
  ],
  autumn: [
    sky('#FBE2B4', '#F7C98A'),
    blurred(
      3,
      [60, 200, 420, 560].map((x, at) => circle(x, 200, 110, at % 2 ? '#E8843C' : '#F2A93C')),
    ),
    path('M230 330H370L560 600H40Z', '#C9B59A'),
    [40, 130, 470, 560].map((x, at) => [
      rect(x - 9, 240, 18, 220, '#7A5540'),
      circle(x, 210, 76, at % 2 ? '#F0A03C' : '#E2703A'),
    ]),
    [
      [180, 470],
      [330, 530],
      [260, 400],
      [420, 560],
      [120, 560],
    ].map(([x, y]) => put(piece('maple-leaf'), x, y, 34)),
  ],
  flowers: [
    sky('#8FD0F2', '#EAF7F4'),
    clouds([
      [140, 90],
      [450, 130],
    ]),
    hills(280, ['#9CCB74', '#B7DB82']),
    full('none'),
    Array.from({ length: 70 }, (_, at) => {
      // Seventy flowers in seven rows of ten, from y = 370 for the first to 574 for the last.
      // Number 25 is in the third row, at y = 438.
      const y = 370 + Math.floor(at / 10) * 34;
      // Rows further down are larger, from a radius of 10 to 30.4, and are painted later, so they
      // look nearer and cover the ones behind.
      const size = 10 + Math.floor(at / 10) * 3.4;
      // The head and its centre work out the same x separately, so a change to one has to be made
      // to the other. For number 25 it is (1675 + 9) % 620 − 5 = 439. The subtraction lets the
      // leftmost flowers run over the edge.
      return [
        circle(
          ((at * 67 + (at % 3) * 9) % 620) - 5,
          y,
          size,
          ['#F2C23C', '#F7D65C', '#EFAE2E'][at % 3],
        ),
        circle(((at * 67 + (at % 3) * 9) % 620) - 5, y, size * 0.36, '#A8701E'),
      ];
    }),
  ],
  rainbow: [
    sky('#7FB8E0', '#DDF0F4'),
    ['#F2706B', '#F7A65A', '#F7D65C', '#7FCB84', '#6FB0E8', '#A08BE0'].map((colour, at) =>
      circle(300, 470, 290 - at * 17, 'none', {
        stroke: colour,
        'stroke-width': 17,
        'stroke-opacity': '.75',
      }),
    ),
    place(0, 440, skyline(-10, 0, 620, '#8FA4BE', '#E4EDF4')),
    rect(0, 436, 600, 170, gradient(90, '#8CC46A', '#6FAE4E')),
    tree(90, 480, 150, '#6FB056', '#5A9A46', '#7A5A40'),
    tree(520, 490, 170, '#6FB056', '#5A9A46', '#7A5A40'),
  ],
  moonlight: [
    sky('#151B42', '#2F3A7A', '#5A5F9C'),
    circle(400, 160, 74, radial(0.4, 0.4, 0.7, [0, '#FFFBE8'], [1, '#FFE6A4'])),
    Array.from({ length: 34 }, (_, at) =>
      circle((at * 139) % 600, (at * 61) % 320, 1.6 + (at % 3), '#FFFFFF'),
    ),
    hills(380, ['#232C5C', '#1A2148', '#131836']),
  ],
} satisfies Record<string, Content>;

/**
 * Also used for stations, which therefore need the same shape as a shop. The two offsets keep the
 * point (280, 330) of the building at (300, 446) for any scale, so a smaller house stays centred
 * and on the pavement. At 0.92 it is placed at x = 42.4, y = 142.4.
 */
const street = (front: (typeof shops)[number], scale = 1): Content => [
  sky('#A9DCF7', '#EEF7FA'),
  blurred(2, place(0, 420, skyline(-10, 0, 620, '#B4CCDD', '#E3EEF4'))),
  rect(0, 430, 600, 170, fade(90, [0, '#DAD6D2'], [1, '#B9B4B2'])),
  place(300 - 280 * scale, 446 - 330 * scale, shopHouse(front), scale),
  front.outside.map(([name, x, height]) => {
    // Goods outside have their own coordinates, in which 385 is the middle. One at x = 485 with a
    // scale of 0.92 lands at 300 + 100 × 0.78 × 0.92, about 372.
    const at = 300 + (x - 385) * 0.78 * scale;
    // They stand at y = 500, in front of the building's anchor at 446. Only their position follows
    // the scale; their height is 1.15 times the given one in every street.
    return [contact(at, 500, height), put(piece(name), at, 500, height * 1.15)];
  }),
  daylight(600, 600, 0.6),
];

/** Rockets over the roofs. */
const burst = (x: number, y: number, r: number, colours: string[]) =>
  colours.map((colour, ring) =>
    Array.from({ length: 14 }, (_, at) => {
      // Fourteen rays share a full turn of 6.283 radians, about 0.449 apart. Each further ring is
      // turned by 0.22, nearly half a step, so the rays of the second fall between those of the
      // first.
      const angle = (at / 14) * 6.283 + ring * 0.22;
      // The start and end of a ray, both moved outwards by a fifth of the radius per ring. For r =
      // 150 the first ring runs from 45 to 93 and the second from 75 to 123.
      const [near, far] = [r * (0.3 + ring * 0.2), r * (0.62 + ring * 0.2)];
      // The dot sits 10 beyond the end of its ray, so a burst is wider than its rays: 133 for the
      // second ring when r = 150.
      return [
        line(
          `M${x + Math.cos(angle) * near} ${y + Math.sin(angle) * near}L${x + Math.cos(angle) * far} ${y + Math.sin(angle) * far}`,
          colour,
          5,
        ),
        circle(x + Math.cos(angle) * (far + 10), y + Math.sin(angle) * (far + 10), 3.5, colour),
      ];
    }),
  );

/**
 * The strings end at y = 70 and 110 by turns, while the lanterns, 130 high with their feet at 190
 * and 230, begin at 60 and 100. The overlap of 10 makes them hang from the string with no gap.
 */
const party = (lanterns: boolean, ground: string): Content => [
  sky(shade(ground, -0.2), ground),
  lanterns &&
    [70, 190, 410, 530].map((x, at) => [
      line(`M${x} 0V${70 + (at % 2) * 40}`, '#F2C14E', 4),
      put(piece('red-paper-lantern'), x, 190 + (at % 2) * 40, 130),
    ]),
];

/**
 * Things are passed as separate arguments, in the same back-to-front order that `still` needs.
 */
const lawn = (...things: Put[]) => still(sets.lawn(), things);
/**
 * The wall colour comes first and the things after it, again from back to front.
 */
const room = (wall: string, ...things: Put[]) => still(sets.room(wall), things);

/**
 * These people are constants that several posts may share, so a change shows wherever one appears.
 * Hair colour and skin are left out here and take the defaults of `portrait`.
 */
const girl: Person = { hair: 'long', cloth: 'dress', cloths: '#F2A9BC', mood: 'laugh' };
const boy: Person = {
  hair: 'short',
  cloth: 'tee',
  cloths: '#5FA8D8',
  skin: skins[1],
  mood: 'laugh',
};
const grandma: Person = {
  hair: 'perm',
  colour: hairs.grey,
  cloth: 'knit',
  cloths: '#B5484F',
  skin: skins[1],
  age: 'old',
  mood: 'laugh',
};
/**
 * As a child she gets the wider head and the lower features, so her face sits differently from
 * that of an adult placed beside her in a selfie.
 */
const kid: Person = {
  hair: 'twins',
  cloth: 'dress',
  cloths: '#FFB84A',
  age: 'child',
  mood: 'laugh',
};
/**
 * The red of the vest also colours the helmet, because both are taken from `cloths`.
 */
const rider: Person = {
  hair: 'crew',
  cloth: 'vest',
  cloths: '#F2654F',
  hat: 'helmet',
  skin: skins[2],
};
/**
 * No mood is given, so the face has the default smile. The hat is white by itself and would stay
 * so with another colour of cloth.
 */
const cook: Person = {
  hair: 'short',
  cloth: 'shirt',
  cloths: '#FFFFFF',
  hat: 'cook',
  skin: skins[1],
};

const pot = (): Thing => piece('pot-of-food');
/**
 * Each entry is a function, so its scene is put together only when that picture is drawn; the
 * shared views are the exception, being ready beforehand. The position gives the name, so new
 * posts belong at the end. Shops and stations are chosen by index, which means that reordering
 * those lists changes the street in a post. In a selfie the friend is the last argument and is
 * painted first, behind the person.
 */
const posts: (() => [Format, Content])[] = [
  () => ['square', dish('dumpling', '#E7EFE4', { count: 5 })],
  () => ['wide', views.lake],
  () => [
    'tall',
    room('#F1E2CE', [house.sofa('#7FA88B'), 260, 190, 470], [piece('cat'), 330, 130, 530]),
  ],
  () => [
    'close',
    table([
      [piece('leafy-green'), 130, 120, 450],
      [piece('beer-mug'), 490, 150, 460],
      [pot(), 300, 250, 500],
      [piece('shrimp'), 110, 84, 540],
      [piece('brown-mushroom'), 486, 76, 546],
    ]),
  ],
  () => ['square', selfie(girl, views.flowers)],
  () => ['wide', street(shops[0], 0.92)],
  () => [
    'tall',
    table(
      [
        [piece('bubble-tea', { hue: 50 }), 390, 280, 480],
        [piece('bubble-tea'), 226, 310, 510],
      ],
      'pale',
      'garden',
    ),
  ],
  () => [
    'square',
    flatLay(
      [
        piece('package'),
        pack.pouch('#F2654F', { word: '薯片', art: piece('potato') }),
        piece('t-shirt'),
        piece('books'),
      ],
      4,
      'white',
      210,
    ),
  ],
  () => ['wide', views.terraces],
  () => ['close', lawn([piece('soccer-ball'), 440, 110, 500], [piece('dog'), 250, 260, 520])],
  () => ['square', dish('cooked-rice', '#F7E3C0', { plate: '#F4EBDD' })],
  () => ['tall', selfie(kid, views.autumn, undefined, grandma)],
  () => [
    'square',
    shots.basket(sets.table('oak', 'orchard'), piece('red-apple'), { seed: 'post' }),
  ],
  () => ['wide', views.city],
  () => [
    'close',
    table(
      [
        [piece('balloon'), 480, 250, 440],
        [piece('wrapped-gift'), 130, 140, 486],
        [piece('birthday-cake'), 310, 240, 520],
      ],
      'pale',
      'room',
    ),
  ],
  () => ['tall', views.river],
  () => [
    'square',
    [
      party(true, '#D9382F'),
      put(piece('red-envelope'), 220, 540, 240),
      put(piece('firecracker'), 430, 540, 220),
      daylight(600, 600),
    ],
  ],
  () => [
    'close',
    room(
      '#DCE6E9',
      [house.petBed('#D9A06B', piece('cat')), 270, 220, 510],
      [piece('yarn'), 456, 70, 540],
    ),
  ],
  () => [
    'square',
    flatLay([piece('sushi'), piece('rice-ball'), piece('fried-shrimp')], 7, 'walnut'),
  ],
  () => ['square', dish('stuffed-flatbread', '#E3EAF2', { tool: '' })],
  () => ['tall', views.snow],
  () => [
    'square',
    selfie(rider, street(stations[0]), [
      contact(486, 574, 130),
      put(piece('package'), 486, 580, 140),
    ]),
  ],
  () => [
    'close',
    table([
      [piece('teapot'), 440, 170, 480],
      [piece('moon-cake'), 190, 150, 500],
      [piece('moon-cake'), 320, 160, 530],
    ]),
  ],
  () => ['wide', views.sea],
  () => [
    'close',
    still(sets.counter('#CFE6DA'), [
      [piece('glass-of-milk'), 440, 180, 470],
      [piece('green-salad'), 260, 220, 510],
      [piece('avocado'), 470, 96, 536],
    ]),
  ],
  () => [
    'close',
    lawn([piece('rabbit'), 270, 240, 510], [piece('carrot', { turn: -45 }), 430, 96, 530]),
  ],
  () => ['tall', table([[piece('bouquet'), 300, 330, 500]], 'white', 'garden')],
  () => ['square', dish('pizza', '#F3D9C4', { tool: '' })],
  () => ['wide', street(shops[2], 0.92)],
  () => ['square', selfie(boy, views.sea, undefined, girl)],
  () => ['square', shots.spread(sets.ice(), [piece('crab', { hue: 25, sat: 0.9 })], 4)],
  () => [
    'tall',
    [views.moonlight, put(piece('black-cat'), 300, 500, 110), daylight(600, 600, 0.4)],
  ],
  () => [
    'square',
    flatLay(
      [piece('croissant'), piece('hot-beverage'), piece('strawberry'), piece('waffle')],
      4,
      'white',
      200,
    ),
  ],
  () => ['wide', views.flowers],
  () => [
    'close',
    room('#E6E0EE', [piece('cat'), 420, 180, 480], [device.robotVacuum(), 250, 90, 530]),
  ],
  () => [
    'square',
    selfie(cook, sets.table('oak', 'kitchen').back, put(piece('steaming-bowl'), 482, 590, 170)),
  ],
  () => [
    'square',
    shots.heap(sets.table('oak', 'kitchen'), piece('tamale'), [2, 3], { seed: 'zongzi' }),
  ],
  () => ['tall', views.autumn],
  () => [
    'close',
    room(
      '#E3ECE4',
      [piece('package'), 200, 150, 490],
      [piece('package'), 390, 200, 500],
      [piece('package'), 260, 120, 540],
    ),
  ],
  () => ['wide', views.rainbow],
  () => ['square', dish('hamburger', '#F7D9A8', { tool: '' })],
  () => ['close', lawn([piece('bicycle'), 300, 290, 510])],
  () => [
    'tall',
    still(sets.table('white', 'garden'), [
      [house.potted(piece('tulip'), '#D9785C'), 394, 270, 480],
      [house.potted(piece('sunflower'), '#7FA8C8'), 230, 310, 510],
    ]),
  ],
  () => [
    'close',
    table([
      [piece('candle'), 130, 170, 470],
      [piece('wine-glass'), 470, 230, 490],
      [piece('spaghetti'), 290, 170, 530],
    ]),
  ],
  () => [
    'wide',
    still(sets.night(), [
      [piece('tent'), 250, 210, 470],
      [piece('fire'), 440, 90, 490],
    ]),
  ],
  () => ['square', selfie(kid, views.rainbow, put(piece('lollipop'), 486, 590, 170))],
  () => [
    'square',
    flatLay(
      [piece('artist-palette'), piece('paintbrush'), piece('crayon'), piece('pencil')],
      4,
      'pale',
      210,
    ),
  ],
  () => [
    'close',
    table([
      [piece('beer-mug'), 466, 170, 470],
      [piece('fondue'), 290, 250, 510],
      [piece('bacon'), 110, 110, 530],
    ]),
  ],
  () => ['tall', street(stations[1], 0.76)],
  () => [
    'close',
    room('#F6E1DA', [house.blocks(), 430, 130, 500], [piece('teddy-bear'), 220, 240, 520]),
  ],
  () => ['wide', lawn([piece('basket'), 400, 130, 480], [piece('kite'), 190, 220, 420])],
  () => ['square', dish('green-salad', '#E7EFE4', { plate: '#F2E9DC', tool: 'fork-and-knife' })],
  () => [
    'close',
    table([
      [piece('red-paper-lantern'), 480, 200, 440],
      [piece('steaming-bowl'), 270, 290, 520],
    ]),
  ],
  () => [
    'square',
    shots.crate(sets.table('oak', 'orchard'), piece('peach'), '自家桃', { seed: 'post2' }),
  ],
  () => [
    'tall',
    selfie(
      { hair: 'wavy', colour: hairs.chestnut, cloth: 'knit', cloths: '#E0575B', hat: 'beanie' },
      views.snow,
    ),
  ],
  () => [
    'square',
    [
      sky('#151B42', '#2F3A7A', '#5A5F9C'),
      burst(190, 230, 150, ['#FFD36E', '#FF8A6B']),
      burst(430, 150, 104, ['#8FE3F2', '#B7A6F7']),
      place(0, 600, skyline(-10, 0, 620, '#0E1230', '#FFC46B')),
    ],
  ],
  () => [
    'close',
    room(
      '#EFE7DA',
      [house.sofa('#6F93BE'), 250, 200, 470],
      [device.vacuum('#7A66B8'), 430, 300, 530],
    ),
  ],
  () => [
    'close',
    table(
      [
        [piece('soft-ice-cream'), 160, 220, 480],
        [piece('shaved-ice'), 440, 180, 480],
        [piece('ice-cream'), 300, 180, 530],
      ],
      'pale',
      'garden',
    ),
  ],
  () => [
    'square',
    shots.spread(
      sets.boards('white'),
      [piece('yarn'), piece('thread'), piece('scissors'), piece('yarn', { hue: 140 })],
      4,
      200,
      10,
    ),
  ],
  () => [
    'tall',
    table(
      [
        [piece('christmas-tree'), 290, 340, 480],
        [piece('wrapped-gift'), 420, 110, 520],
      ],
      'oak',
      'room',
    ),
  ],
  () => ['close', lawn([piece('badminton'), 300, 290, 520])],
  () => ['wide', street(stations[10], 0.92)],
  () => [
    'close',
    table(
      [
        [piece('cooking'), 270, 280, 520],
        [piece('egg'), 470, 80, 530],
      ],
      'oak',
      'kitchen',
    ),
  ],
  () => [
    'close',
    room('#E9EBD8', [piece('hamster'), 280, 240, 510], [piece('peanuts'), 450, 56, 530]),
  ],
  () => [
    'square',
    selfie(
      {
        hair: 'crew',
        colour: hairs.grey,
        cloth: 'shirt',
        cloths: '#7F9BB8',
        skin: skins[2],
        age: 'old',
      },
      views.lake,
    ),
  ],
  () => [
    'close',
    table(
      [
        [piece('hot-beverage'), 440, 150, 480],
        [piece('pie'), 230, 190, 510],
        [piece('cupcake'), 400, 110, 540],
      ],
      'pale',
      'room',
    ),
  ],
  () => [
    'tall',
    room('#DCE6E9', [piece('chair'), 250, 240, 470], [piece('guitar'), 390, 230, 520]),
  ],
  () => [
    'square',
    shots.heap(sets.picnic('#F2654F'), piece('strawberry'), [3, 4], { seed: 'picnic', size: 130 }),
  ],
  () => [
    'square',
    flatLay(
      [piece('laptop'), piece('notebook'), piece('hot-beverage'), piece('pen')],
      4,
      'walnut',
      220,
    ),
  ],
  () => [
    'tall',
    still(sets.room('#F3E3CE'), [
      [house.bookshelf('#C69A6B'), 230, 330, 460],
      [piece('chair'), 390, 190, 510],
    ]),
  ],
  () => [
    'close',
    lawn([piece('poodle'), 280, 260, 510], [piece('yarn', { hue: 150 }), 460, 60, 530]),
  ],
  () => [
    'close',
    table(
      [
        [piece('bento-box'), 290, 220, 520],
        [piece('beverage-box'), 480, 150, 500],
      ],
      'pale',
      'room',
    ),
  ],
  () => ['tall', views.terraces],
  () => [
    'square',
    selfie(
      { hair: 'parted', cloth: 'hoodie', cloths: '#3F6B5A', glasses: 'round' },
      views.city,
      undefined,
      { hair: 'bob', cloth: 'tee', cloths: '#F2C14E' },
    ),
  ],
  () => [
    'wide',
    still(sets.table('oak', 'kitchen'), [
      [house.soupPot('#E8836B'), 290, 190, 460],
      [piece('ear-of-corn'), 470, 90, 490],
      [piece('carrot', { turn: -45 }), 120, 90, 486],
    ]),
  ],
  () => [
    'square',
    shots.spread(sets.boards('oak'), [piece('dango'), piece('rice-cracker'), piece('cookie')], 5),
  ],
  () => [
    'close',
    room('#F1E2CE', [house.catTree(), 230, 330, 500], [piece('black-cat'), 410, 130, 530]),
  ],
  () => [
    'close',
    table(
      [
        [piece('tropical-drink'), 440, 220, 480],
        [piece('watermelon'), 240, 230, 520],
      ],
      'pale',
      'garden',
    ),
  ],
  () => [
    'tall',
    still(sets.studio('#F9D6C4'), [
      [piece('shopping-bags'), 350, 230, 460],
      [piece('package'), 230, 180, 510],
    ]),
  ],
  () => ['wide', lawn([piece('motor-scooter'), 300, 230, 490])],
];

/**
 * Lists names and settings without drawing anything. Numbers start at 1, so the dumplings at index
 * 0 become post-01.
 */
export const postPictures = (): Picture[] =>
  posts.map((make, at) => {
    return {
      name: `post-${String(at + 1).padStart(2, '0')}`,
      quality: 64,
      // Calls the entry anew each time, so nothing is kept between two drawings of the same post.
      draw: () => {
        // The format comes along with the content because it is needed twice: for the size of the
        // scene and for the crop.
        const [format, content] = make();
        const [w, h] = sizes[format];
        // The content is enlarged first and may reach past the frame; the scene's size then sets
        // what is left of it. A wide post ends up as 1000 × 750 from a drawing enlarged to 1000 ×
        // 1000.
        return scene(w, h, cut(format, content));
      },
    };
  });
