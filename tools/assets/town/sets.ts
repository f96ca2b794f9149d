/**
 * Where goods are photographed: 600 × 600 each. Things stand with their foot near `floor`; an
 * `above` set is looked at from the top, and things lie on it.
 */
import {
  circle,
  ellipse,
  gradient,
  line,
  path,
  place,
  plate,
  rect,
  type Content,
} from '../pictures/kit';
import { blurred, daylight, dice, fade, mix, radial, shade } from './light';
import { piece, put } from './things';

/**
 * A backdrop as plain data. `light` paints `back` first, the goods over it and the daylight last,
 * while the set-ups read `floor` and `dark` to place things and colour their shadows.
 */
export interface Set {
  back: Content;
  /**
   * Measured down from the top of the 600 picture, so a larger number is nearer the viewer. Sets
   * seen from above give 300, the middle, though `alone` and `spread` place things there without
   * reading it.
   */
  floor: number;
  /**
   * In `alone` this centres the thing and lifts it off the ground instead of standing it on
   * `floor`, and it keeps a slim one from being doubled. `light` also gives such a set the full
   * daylight of 1, not 0.8.
   */
  above?: boolean;
  /** Things stand exactly on `floor`. */
  fixed?: boolean;
  /** The shadow's colour on this ground. */
  dark: string;
}

/**
 * Covers the whole picture, so it goes first in a `back`, or later only with a fill that lets the
 * layer below through, as the second one in `studio` does.
 */
const all = (fill: string) => rect(0, 0, 600, 600, fill);
/**
 * The ground's own colour, darkened strongly and then mixed with a warm brown, so that a shadow
 * keeps a tint of what it falls on instead of turning plain black.
 */
const dark = (colour: string) => mix(shade(colour, -0.75), '#2A1A10', 0.4);

/** A seamless coloured ground, lit from the upper left. */
export const studio = (colour: string): Set => ({
  floor: 492,
  dark: dark(colour),
  back: [
    all(colour),
    all(
      radial(
        0.3,
        0.24,
        0.85,
        [0, shade(colour, 0.42), 1],
        [0.6, colour, 0.6],
        [1, shade(colour, -0.12), 1],
      ),
    ),
    rect(
      0,
      372,
      600,
      228,
      fade(
        90,
        [0, shade(colour, 0.3), 0],
        [0.3, shade(colour, 0.34), 0.85],
        [1, shade(colour, 0.1), 0.6],
      ),
    ),
  ],
});

/** A round stand before an arch, as cosmetics and gifts are shown. */
export const podium = (colour: string, form: 'arch' | 'disc' | 'steps' = 'arch'): Set => {
  // A round drum whose top is centred on (cx, y) and whose side is `high` tall. The shadow is laid
  // first, 18 to the right, then the side, then the top. The side ends in half an ellipse
  // flattened to 0.2 of r, the same as the top, so the two edges match; change one and the other
  // must follow.
  const stand = (cx: number, y: number, r: number, high: number) => [
    ellipse(
      cx + 18,
      y + high,
      r * 1.16,
      r * 0.25,
      radial(0.5, 0.5, 0.5, [0.5, dark(colour), 0.3], [1, dark(colour), 0]),
    ),
    path(
      `M${cx - r} ${y}V${y + high}a${r} ${r * 0.2} 0 0 0 ${2 * r} 0V${y}Z`,
      fade(
        0,
        [0, shade(colour, 0.12)],
        [0.3, shade(colour, 0.52)],
        [0.7, shade(colour, 0.1)],
        [1, shade(colour, -0.16)],
      ),
    ),
    ellipse(cx, y, r, r * 0.2, fade(20, [0, shade(colour, 0.78)], [1, shade(colour, 0.5)])),
  ];
  // The floor of 478 lies just below the centre of the front stand's top at 474, and `fixed` keeps
  // `alone` from pushing a low thing back off it. 'steps' keeps the arch and adds a smaller stand
  // on the right; it comes before the front one, which overlaps it, and goods still stand on the
  // front one.
  return {
    floor: 478,
    fixed: true,
    dark: dark(colour),
    back: [
      studio(colour).back,
      form === 'disc'
        ? circle(300, 262, 218, fade(50, [0, shade(colour, 0.55)], [1, shade(colour, 0.12)]))
        : plate(
            112,
            52,
            376,
            380,
            [188, 188, 0, 0],
            fade(60, [0, shade(colour, 0.5)], [1, shade(colour, 0.05)]),
          ),
      form === 'steps' && stand(452, 440, 92, 40),
      stand(300, 474, 214, 56),
    ],
  };
};

/**
 * Sixteen soft discs from dice seeded by name. Each disc rolls x, y, radius, colour and opacity in
 * that order, so a roll added or moved changes the discs after it. `top` and `bottom` bound only
 * the centres: with a bottom of 380 a disc may reach 434 before the blur, and the table top from
 * 396 on, painted later, hides that.
 */
const bokeh = (seed: string, colours: string[], top: number, bottom: number) => {
  const { between, pick } = dice(seed);
  return blurred(
    12,
    Array.from({ length: 16 }, () =>
      circle(between(0, 600), between(top, bottom), between(14, 54), pick(colours), {
        'fill-opacity': between(0.25, 0.7),
      }),
    ),
  );
};

/**
 * The keys are the wood names that `table`, `boards`, `linen` and `crate` accept, so a new entry
 * is at once allowed in all four. `boards` also seeds its dice with the key, so renaming one
 * changes its grain.
 */
export const woods = {
  oak: '#D9A468',
  pale: '#EBCFA4',
  walnut: '#8A5A3A',
  white: '#EFE9E0',
};

/** The top of a wooden table, its boards running towards the window. */
const tableTop = (colour: string, from = 396) => [
  rect(
    0,
    from,
    600,
    600 - from,
    fade(90, [0, shade(colour, 0.22)], [0.5, colour], [1, shade(colour, -0.12)]),
  ),
  [-420, -170, 60, 300, 540, 770, 1020].map((x, at) => [
    at % 2
      ? path(
          `M${300 + (x - 300) * 0.5} ${from}L${300 + (x + 235 - 300) * 0.5} ${from}L${x + 235} 600H${x}Z`,
          shade(colour, -0.1),
          {
            'fill-opacity': '.4',
          },
        )
      : undefined,
    line(`M${300 + (x - 300) * 0.5} ${from}L${x} 600`, shade(colour, -0.35), 2, {
      'stroke-opacity': '.45',
    }),
  ]),
  rect(0, from, 600, 3, shade(colour, 0.5), 0, { 'fill-opacity': '.8' }),
];

/** A wooden table; behind it a garden, a warm room or a kitchen, out of focus. */
export const table = (
  wood: keyof typeof woods = 'oak',
  behind: 'garden' | 'room' | 'kitchen' | 'orchard' | 'evening' = 'garden',
): Set => {
  // The record is typed by `behind`, so a new view without an entry here won't compile. All five
  // are built on each call and one is used; each `bokeh` has its own dice, so the unused views
  // don't disturb the chosen one. The kitchen's tiles run six across and five down to 408, a
  // little past the table's back edge at 396, so no gap shows.
  const walls: Record<typeof behind, Content> = {
    garden: [
      all(gradient(90, '#E9F6D2', '#9CCB74')),
      bokeh('garden', ['#FFFFFF', '#C9E79A', '#7DB85A', '#F7F3B2'], 0, 380),
    ],
    orchard: [
      all(gradient(90, '#CFEBFA', '#E7F3C4', '#8FC25E')),
      blurred(10, [
        ellipse(70, 340, 170, 120, '#79B34E'),
        ellipse(470, 360, 240, 130, '#8CC45B'),
        ellipse(270, 400, 220, 90, '#A3D06C'),
        [40, 120, 400, 470, 560].map((x, at) => circle(x, 270 + (at % 3) * 34, 13, '#F2654F')),
      ]),
    ],
    room: [
      all(gradient(90, '#FBF3E7', '#EFDCC2')),
      blurred(9, [
        rect(64, 24, 190, 250, '#FFFFFF', 8),
        rect(155, 24, 8, 250, '#E8D5B8'),
        rect(380, 150, 150, 14, '#CDA877', 4),
        rect(400, 84, 34, 66, '#9CB79C', 8),
        rect(446, 100, 46, 50, '#E2A183', 8),
        ellipse(560, 300, 60, 90, '#8FB087'),
      ]),
    ],
    kitchen: [
      all('#E4EEF0'),
      Array.from({ length: 30 }, (_, at) =>
        rect(
          4 + (at % 6) * 100,
          4 + Math.floor(at / 6) * 82,
          94,
          76,
          at % 7 === 2 ? '#EDF5F6' : '#F5FAFA',
          6,
        ),
      ),
      blurred(7, [
        rect(360, 90, 240, 12, '#C79C68', 4),
        rect(400, 30, 42, 60, '#F2C14E', 8),
        rect(456, 44, 36, 46, '#E27D60', 8),
        rect(510, 24, 40, 66, '#8CB369', 8),
      ]),
    ],
    evening: [
      all(gradient(90, '#5A3A35', '#8A5643')),
      bokeh('evening', ['#FFC46B', '#FF9A5A', '#FFE0A3'], 0, 360),
    ],
  };
  // The table top must follow the view, since it covers the lower part of it. Its back edge is at
  // 396 and things stand at 512, which leaves `alone` room to move a low thing back and still keep
  // it on the wood.
  return { back: [walls[behind], tableTop(woods[wood])], floor: 512, dark: '#2A160A' };
};

/** A stone counter before a plain wall. */
export const counter = (wall: string): Set => ({
  floor: 506,
  dark: '#2B2430',
  back: [
    all(fade(90, [0, shade(wall, 0.3)], [1, wall])),
    path('M40 0H210L80 410H-90Z', '#FFFFFF', { 'fill-opacity': '.16' }),
    path('M260 0H330L200 410H130Z', '#FFFFFF', { 'fill-opacity': '.16' }),
    rect(0, 404, 600, 196, fade(90, [0, '#FFFFFF'], [1, '#E6E3E6'])),
    line(
      'M-10 470C120 440 160 520 300 490S470 440 620 500M380 600C420 560 520 570 610 540M60 600C90 560 60 540 140 500',
      '#CFCAD2',
      3,
      {
        'stroke-opacity': '.6',
      },
    ),
    rect(0, 404, 600, 4, '#FFFFFF'),
  ],
});

/** A checked cloth on the lawn. */
export const picnic = (colour: string): Set => ({
  floor: 510,
  dark: '#2A1A18',
  back: [
    all(gradient(90, '#DDF2C0', '#86BE58')),
    bokeh('picnic', ['#FFFFFF', '#BFE28C', '#6FAE4A'], 0, 330),
    rect(0, 360, 600, 240, '#FFFFFF'),
    Array.from({ length: 13 }, (_, at) => {
      // The stripe's left edge at the front of the cloth. The steps of 150 run from -600 to 1200,
      // far past both sides, so that the slanting stripes also fill the corners.
      const x = -600 + at * 150;
      // At the back edge, distances from the middle shrink to 0.55, so a stripe 75 wide in front
      // is about 41 wide there. The one at x = 300 starts at 300 and keeps its left edge upright;
      // the others lean outwards. Stripes and the cross bands below share an opacity of .42, and
      // where they cross the two coats add up to about .66, which makes the checks.
      return path(`M${300 + (x - 300) * 0.55} 360h${41}L${x + 75} 600H${x}Z`, colour, {
        'fill-opacity': '.42',
      });
    }),
    [360, 412, 480, 566].map((y, at) =>
      rect(0, y, 600, 24 + at * 5, colour, 0, { 'fill-opacity': '.42' }),
    ),
    rect(0, 356, 600, 34, gradient(90, ['#3D5A22', 0.35], ['#3D5A22', 0])),
  ],
});

/** A corner of a living room, for what is large. */
export const room = (wall: string, floor = woods.pale): Set => ({
  floor: 520,
  dark: '#2A1C16',
  back: [
    all(fade(70, [0, shade(wall, 0.4)], [1, wall])),
    path('M330 0H520L380 430H190Z', '#FFFFFF', { 'fill-opacity': '.18' }),
    rect(0, 412, 600, 188, fade(90, [0, shade(floor, 0.1)], [1, shade(floor, -0.1)])),
    [454, 508, 570].map((y) =>
      line(`M0 ${y}H600`, shade(floor, -0.25), 2, { 'stroke-opacity': '.35' }),
    ),
    rect(0, 398, 600, 16, '#FFFFFF'),
    rect(0, 414, 600, 10, '#2A1C16', 0, { 'fill-opacity': '.08' }),
    put(piece('potted-plant'), 540, 440, 190),
  ],
});

/** High on a wall, where air conditioners and clocks hang. */
export const wall = (colour: string): Set => ({
  floor: 330,
  fixed: true,
  dark: shade(colour, -0.6),
  back: [room(colour).back, put(piece('framed-picture'), 90, 350, 90)],
});

/** Grass under a bright sky. */
export const lawn = (): Set => ({
  floor: 506,
  dark: '#1E3A14',
  back: [
    all(gradient(90, '#A8DCF8', '#E8F7FC', '#E8F7FC')),
    blurred(5, [
      ellipse(120, 120, 90, 30, '#FFFFFF'),
      ellipse(430, 70, 110, 32, '#FFFFFF'),
      ellipse(90, 400, 240, 90, '#A6D47A'),
      ellipse(470, 410, 280, 110, '#8DC764'),
    ]),
    rect(0, 392, 600, 208, fade(90, [0, '#8FCB5F'], [1, '#5FA53F'])),
    Array.from({ length: 26 }, (_, at) =>
      line(`M${at * 24 + 6} ${430 + ((at * 37) % 150)}q3-10 8-14`, '#4F9434', 4, {
        'stroke-opacity': '.5',
      }),
    ),
  ],
});

/** The same lawn with the stars out. */
export const night = (): Set => ({
  floor: 506,
  dark: '#0A1430',
  back: [
    all(gradient(90, '#1B2350', '#3F4A8C', '#6C6FA8')),
    Array.from({ length: 30 }, (_, at) =>
      circle((at * 137) % 600, (at * 71) % 300, 1.4 + (at % 3), '#FFFFFF', {
        'fill-opacity': '.8',
      }),
    ),
    blurred(4, [ellipse(120, 410, 260, 90, '#2C4A5E'), ellipse(480, 410, 280, 110, '#24405A')]),
    rect(0, 396, 600, 204, fade(90, [0, '#3A6A5A'], [1, '#234A44'])),
  ],
});

// ---------------------------------------------------------------- from above

export const boards = (wood: keyof typeof woods): Set => {
  const colour = woods[wood];
  // Seeded by the wood's name, so `linen` on oak lies on the same boards that `boards('oak')`
  // shows.
  const { between } = dice(wood);
  return {
    above: true,
    floor: 300,
    dark: '#2A160A',
    back: [
      all(colour),
      [0, 1, 2, 3, 4].map((at) => {
        // Five boards of 120 fill the 600. Each rolls its own tone, then three grain lines at 24,
        // 52 and 86. The lines sway by at most 10, so they stay between 14 and 96 and never run
        // into the next board; the dark strip on top marks the joint.
        const y = at * 120;
        return [
          rect(0, y, 600, 120, shade(colour, between(-0.1, 0.14))),
          [24, 52, 86].map((off) =>
            line(
              `M${between(-40, 60)} ${y + off}C${between(140, 220)} ${y + off - between(-9, 9)} ${between(320, 420)} ${y + off + between(-10, 10)} ${between(480, 640)} ${y + off}`,
              shade(colour, -0.24),
              2,
              { 'stroke-opacity': '.35' },
            ),
          ),
          rect(0, y, 600, 3, shade(colour, -0.5), 0, { 'fill-opacity': '.6' }),
        ];
      }),
    ],
  };
};

/**
 * A pale slab seen from above. The veins are fixed paths without dice, so each call gives the same
 * slab. The long ones begin and end outside the picture, and the branch starts at 340 160, a point
 * on the first vein.
 */
export const stone = (): Set => ({
  above: true,
  floor: 300,
  dark: '#2B2430',
  back: [
    all(fade(50, [0, '#FFFFFF'], [1, '#E9E6EA'])),
    line(
      'M-20 120C120 60 180 220 340 160S500 40 640 110M-10 520C90 470 200 560 300 470S520 380 620 430M340 160C360 260 440 300 420 420',
      '#CBC5CF',
      4,
      { 'stroke-opacity': '.55' },
    ),
    line('M60-10C90 90 20 180 70 270M520 620C500 560 560 500 540 430', '#DCD7DF', 3),
  ],
});

/** Two papers laid edge to edge. */
export const papers = (one: string, two: string): Set => ({
  above: true,
  floor: 300,
  dark: dark(two),
  back: [
    all(fade(50, [0, shade(one, 0.2)], [1, one])),
    path('M600 0V600H130Z', fade(50, [0, shade(two, 0.1)], [1, shade(two, -0.06)])),
  ],
});

/** A folded linen on boards. */
export const linen = (cloth: string, wood: keyof typeof woods = 'oak'): Set => {
  const base = boards(wood);
  // Takes `above`, `floor` and `dark` over from the boards and replaces only `back`, which has to
  // start with the boards' own layers because the cloth lies on them. Its shadow is the same
  // rectangle moved 8 right and 12 down.
  return {
    ...base,
    back: [
      base.back,
      place(
        300,
        300,
        [
          rect(-262, -250, 530, 520, '#1E1008', 14, { 'fill-opacity': '.22' }),
          rect(-270, -262, 530, 520, fade(60, [0, shade(cloth, 0.35)], [1, cloth]), 10),
          [-214, -196, 188, 206].map((x) =>
            rect(x, -262, 7, 520, shade(cloth, -0.2), 0, { 'fill-opacity': '.5' }),
          ),
          [-206, 194].map((y) =>
            rect(-270, y, 530, 7, shade(cloth, -0.2), 0, { 'fill-opacity': '.5' }),
          ),
          path('M-270-40C-120-60 60 20 260-30V-10C60 40-120-40-270-20Z', '#FFFFFF', {
            'fill-opacity': '.3',
          }),
        ],
        1,
        -7,
      ),
    ],
  };
};

/** Crushed ice, for what came out of the sea. */
export const ice = (): Set => {
  // One seeded run of dice serves all the shards: each takes its place and radius, then five
  // corners, then a colour.
  const { between, pick } = dice('ice');
  return {
    above: true,
    floor: 300,
    dark: '#16324A',
    back: [
      all('#D8EEF8'),
      Array.from({ length: 150 }, () => {
        // Centres may lie 10 outside the picture, so the shards also cover its edges.
        const [x, y, r] = [between(-10, 610), between(-10, 610), between(20, 44)];
        const points = Array.from({ length: 5 }, (_, at) => {
          // Five corners around a full turn of about 6.283 stand 1.257 apart. The sway of 0.4 is
          // less than half of that, so corners keep their order and the outline doesn't cross
          // itself: corner 1 ends at 1.657 at most, corner 2 starts at 2.113 at least.
          const angle = (at / 5) * 6.283 + between(-0.4, 0.4);
          // The height is cut to 0.8, so the shards look flattened, and whole numbers keep the
          // path text short.
          return `${(x + Math.cos(angle) * r).toFixed(0)} ${(y + Math.sin(angle) * r * 0.8).toFixed(0)}`;
        });
        return path(
          `M${points.join('L')}Z`,
          pick(['#FFFFFF', '#EAF7FD', '#C4E3F2', '#DDF1FA', '#B4D9EC']),
          {
            'fill-opacity': '.8',
          },
        );
      }),
    ],
  };
};

/**
 * The last step of each whole picture in the set-ups. Daylight lies over ground and goods
 * together, so both seem lit by the same window; put before the content, it would leave the goods
 * unlit.
 */
export const light = (set: Set, content: Content) => [
  set.back,
  content,
  daylight(600, 600, set.above ? 1 : 0.8),
];
