/** Faces for the people of the town, and the other things people put in their place. */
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
import { blurred, daylight, fade, radial, scene, shade } from './light';
import { piece, put } from './things';
import type { Picture } from './families';

/**
 * Each name needs an entry in `cuts`, whose Record type makes the compiler reject a style that has
 * no drawing.
 */
type Hair =
  | 'short'
  | 'parted'
  | 'crew'
  | 'curls'
  | 'bald'
  | 'long'
  | 'bob'
  | 'bun'
  | 'tail'
  | 'twins'
  | 'perm'
  | 'wavy'
  | 'spiky';
/**
 * A new kind needs its own detail in `clothes`; the body beneath is the same for all of them.
 */
type Cloth = 'tee' | 'shirt' | 'hoodie' | 'suit' | 'knit' | 'dress' | 'vest';

/**
 * Only `hair` is required. `portrait` fills in colours, cloth and mood when they are undefined,
 * and leaves out glasses, hat, beard and headphones that are not asked for.
 */
export interface Person {
  hair: Hair;
  /**
   * Also colours the brows and the beard, each a little lighter or darker than the hair, so it
   * still matters for a bald head.
   */
  colour?: string;
  skin?: string;
  cloth?: Cloth;
  /**
   * The colour of the clothes, and of a cap, beanie or helmet as well. The straw and cook hats
   * have fixed colours and ignore it.
   */
  cloths?: string;
  glasses?: 'round' | 'square' | 'sun';
  /**
   * A hat is painted over the finished hair and does not change the cut, so hair that reaches
   * beyond the hat stays visible around it.
   */
  hat?: 'cap' | 'straw' | 'beanie' | 'helmet' | 'cook';
  beard?: boolean;
  /**
   * `child` swaps the head shape, lowers the features and enlarges the eyes. `old` thins the brows
   * from 3.6 to 3 and adds creases, but leaves the hair colour alone: grey has to be given in
   * `colour`.
   */
  age?: 'child' | 'old';
  /**
   * `laugh` changes the eyes as well as the mouth: they become two arcs in place of open pupils.
   * `calm` only flattens the mouth.
   */
  mood?: 'smile' | 'laugh' | 'calm';
  phones?: boolean;
}

/**
 * People refer to these by index, and the first is the default in `portrait`, so a new tone
 * belongs at the end; inserting one earlier would recolour existing people.
 */
export const skins = ['#FFDCC4', '#FBCFAE', '#F3BC94', '#E3A67C'];
export const hairs = {
  black: '#2E2633',
  brown: '#5B3A2E',
  chestnut: '#8B5234',
  grey: '#A9A6AE',
  white: '#DEDCE2',
  rose: '#C7657A',
};

/**
 * Both head shapes are symmetrical about x = 120, the middle of the 240-wide picture. This one is
 * 92 wide and runs from about y = 65 to 166.
 */
const face = 'M74 98C74 54 166 54 166 98C166 142 143 166 120 166S74 142 74 98Z';
/**
 * Wider and shorter than the other head: 100 across, from about y = 70 to 164. The same hair cuts
 * serve both shapes, so a change to either outline has to be tried under the cuts it is used with.
 */
const childFace = 'M70 106C70 58 170 58 170 106C170 148 148 164 120 164S70 148 70 106Z';

/** Hair behind the head, and hair over the forehead. */
const cuts: Record<Hair, (fill: string, dark: string) => [Content, Content]> = {
  // The first item of each pair is painted before the neck and clothes, the second after the face.
  // A cut with nothing behind the head gives undefined there but must keep the place, because
  // `portrait` reads the pair by position.
  short: (fill) => [
    undefined,
    path(
      'M70 104C58 52 90 30 124 31C164 32 184 60 169 105C166 92 163 84 157 75C138 81 112 79 95 68C89 80 78 84 70 104Z',
      fill,
    ),
  ],
  // The parting is a line in the darker tone at half opacity, listed after the hair shape so that
  // it lies on top of it.
  parted: (fill, dark) => [
    undefined,
    [
      path(
        'M70 106C56 50 96 28 128 30C168 32 182 66 169 106C166 92 164 82 152 66C140 74 108 72 96 60C92 78 78 84 70 106Z',
        fill,
      ),
      line('M99 60C104 46 122 36 146 42', dark, 3, { 'stroke-opacity': '.5' }),
    ],
  ],
  crew: (fill) => [
    undefined,
    path(
      'M72 98C66 56 92 38 120 38S174 56 168 98C165 86 163 78 156 70C136 62 104 62 84 70C77 78 75 86 72 98Z',
      fill,
    ),
  ],
  spiky: (fill) => [
    undefined,
    path(
      'M70 108C60 82 66 58 78 50L74 34L94 40L100 22L118 34L134 20L142 38L162 30L162 50C176 62 178 84 170 108C166 94 162 84 156 78L144 84L132 74L118 84L104 74L90 84C80 88 74 96 70 108Z',
      fill,
    ),
  ],
  // Ten overlapping circles in one flat colour merge into a single mass with a bumpy edge. With a
  // gradient or a stroke the separate circles would show.
  curls: (fill) => [
    undefined,
    [
      [76, 78, 17],
      [88, 56, 20],
      [112, 44, 21],
      [138, 46, 20],
      [158, 62, 19],
      [165, 84, 14],
      [104, 66, 15],
      [128, 64, 15],
      [146, 70, 13],
      [74, 96, 10],
    ].map(([x, y, r]) => circle(x, y, r, fill)),
  ],
  // Two patches beside the temples, mirrored about x = 120: each left x has its partner at 240 −
  // x, such as 71 and 169. The crown stays bare.
  bald: (fill) => [
    undefined,
    [
      path('M71 112C64 94 68 78 76 72C80 84 78 98 77 112Z', fill),
      path('M169 112C176 94 172 78 164 72C160 84 162 98 163 112Z', fill),
    ],
  ],
  // The back layer reaches down to y = 206 while the clothes begin at 182. Since the clothes are
  // painted later, the shoulders cover the hair where they overlap. The fade towards `dark` sets
  // the back layer apart from the flat front.
  long: (fill, dark) => [
    path(
      'M62 100C56 44 92 26 120 26S184 44 178 100C176 140 186 170 190 206H50C54 170 64 140 62 100Z',
      fade(90, [0, fill], [1, dark]),
    ),
    path(
      'M68 118C60 60 92 34 120 34C116 66 96 84 78 92C72 98 70 108 68 118ZM172 118C180 60 148 34 120 34C124 62 146 82 162 90C168 98 170 108 172 118Z',
      fill,
    ),
  ],
  wavy: (fill, dark) => [
    path(
      'M60 96C52 46 88 24 122 26C162 26 188 52 180 96C178 116 192 124 188 144C186 160 196 172 188 192H52C42 174 56 162 52 146C48 126 62 116 60 96Z',
      fade(90, [0, fill], [1, dark]),
    ),
    path(
      'M68 112C56 60 90 32 124 34C160 34 184 62 172 112C168 96 166 86 158 76C134 78 110 70 100 54C94 78 76 86 68 112Z',
      fill,
    ),
  ],
  // The back layer ends near y = 164, above the shoulders at 182, so its whole lower edge stays
  // visible beside the neck.
  bob: (fill, dark) => [
    path(
      'M58 98C54 46 90 26 120 26S186 46 182 98C182 128 184 146 174 158C158 166 82 166 66 158C56 146 58 128 58 98Z',
      fade(90, [0, fill], [1, dark]),
    ),
    path(
      'M66 122C58 66 84 36 120 36S182 66 174 122C170 108 168 100 166 92C140 98 100 98 74 92C72 100 70 108 66 122Z',
      fill,
    ),
  ],
  // The knot spans y = 2 to 46 and the front hair starts at 34, so its lowest part disappears
  // under the hair and it seems to sit on the head.
  bun: (fill) => [
    circle(120, 24, 22, fill),
    path(
      'M68 108C58 56 90 34 120 34S182 56 172 108C168 90 162 78 150 70C130 62 110 62 90 70C78 78 72 90 68 108Z',
      fill,
    ),
  ],
  // The tail hangs on one side only, out to about x = 200, well past the edge of the face at 166.
  // It belongs to the back layer so that the head and shoulder cover its root.
  tail: (fill, dark) => [
    path(
      'M150 46C196 34 208 74 198 116C194 138 202 150 192 166C176 156 172 130 172 104Z',
      fade(90, [0, fill], [1, dark]),
    ),
    path(
      'M68 110C56 56 90 32 122 32C160 32 184 58 172 110C168 92 164 82 156 74C132 76 108 68 96 58C92 78 76 88 68 110Z',
      fill,
    ),
  ],
  // The two bunches are mirrored about x = 120 and lie behind the head. The small circles at 68
  // and 172 are in the front layer, over the hair, and keep their colour whatever the hair colour
  // is.
  twins: (fill, dark) => [
    [
      path('M70 70C34 62 28 104 40 140C50 132 66 110 76 92Z', fade(90, [0, fill], [1, dark])),
      path(
        'M170 70C206 62 212 104 200 140C190 132 174 110 164 92Z',
        fade(90, [0, fill], [1, dark]),
      ),
    ],
    [
      path(
        'M66 116C58 62 88 38 120 38S182 62 174 116C170 102 168 96 164 90C140 96 100 96 76 90C72 96 70 104 66 116Z',
        fill,
      ),
      circle(68, 76, 8, '#FF7D8E'),
      circle(172, 76, 8, '#FF7D8E'),
    ],
  ],
  // The back circles are mirrored pairs, such as 66 and 174, that widen the hair to x = 46 and
  // 194. The front group covers only the top, so the face stays free.
  perm: (fill) => [
    [
      [66, 100, 20],
      [174, 100, 20],
      [70, 124, 16],
      [170, 124, 16],
      [68, 74, 22],
      [172, 74, 22],
    ].map(([x, y, r]) => circle(x, y, r, fill)),
    [
      [80, 62, 18],
      [100, 48, 19],
      [122, 43, 19],
      [144, 50, 18],
      [160, 66, 16],
      [92, 68, 11],
      [112, 62, 11],
      [134, 62, 11],
    ].map(([x, y, r]) => circle(x, y, r, fill)),
  ],
};

/**
 * Gives the body with the detail of one kind on top. The neck is not part of it: `portrait` paints
 * skin over the middle of the collar afterwards.
 */
const clothes = (kind: Cloth, colour: string): Content => {
  // The shape runs to y = 250, past the 240 edge of an avatar, so the lower hem is not seen even
  // when the figure is moved or enlarged a little.
  const body = path(
    'M28 250C28 206 58 188 96 182H144C182 188 212 206 212 250Z',
    fade(0, [0, shade(colour, 0.18)], [0.5, colour], [1, shade(colour, -0.2)]),
  );
  // All kinds are built on each call and one is picked at the end. Within a kind the order counts:
  // the suit has its shirt first, then the tie, then the lapels over both. The two bands of the
  // vest stop at x = 104 and start again at 136, leaving the white middle open.
  const more: Record<Cloth, Content> = {
    tee: path(
      'M92 182C96 202 144 202 148 182L156 184C150 214 90 214 84 184Z',
      shade(colour, -0.16),
    ),
    shirt: [
      path('M96 180L120 208L98 218L82 186ZM144 180L120 208L142 218L158 186Z', '#FFFFFF'),
      line('M120 210V250', shade(colour, -0.3), 2.5),
    ],
    hoodie: [
      path(
        'M80 186C74 214 104 226 120 226S166 214 160 186C172 196 170 234 120 234S68 196 80 186Z',
        shade(colour, -0.16),
      ),
      line('M108 226V248M132 226V248', '#FFFFFF', 3.5),
    ],
    suit: [
      path('M96 182L120 250L144 182Z', '#FFFFFF'),
      path('M114 198H126L132 250H108Z', '#C8434A'),
      path(
        'M92 182L78 200L92 206L84 214L118 250L100 184ZM148 182L162 200L148 206L156 214L122 250L140 184Z',
        shade(colour, -0.28),
      ),
    ],
    knit: [
      rect(90, 176, 60, 24, shade(colour, 0.14), 11),
      [102, 114, 126, 138].map((x) => line(`M${x} 180V196`, shade(colour, -0.12), 2.5)),
    ],
    dress: path('M88 182C98 216 142 216 152 182L164 186C158 232 82 232 76 186Z', '#FFFFFF', {
      'fill-opacity': '.8',
    }),
    vest: [
      path('M92 183L104 250H136L148 183C140 204 100 204 92 183Z', '#FFFFFF'),
      rect(44, 226, 60, 9, '#FFE27A'),
      rect(136, 226, 62, 9, '#FFE27A'),
    ],
  };
  return [body, more[kind]];
};

/**
 * Draws the figure in a 240-wide space with its middle at x = 120 and no background, so callers
 * can place and scale it over whatever they like. Avatars and the selfies among the posts share
 * it, and a change here alters both.
 */
export const portrait = (person: Person): Content => {
  // The defaults apply only to undefined. With nothing but `hair` given, the result is black hair,
  // the first skin tone, a blue tee and a smile.
  const {
    hair,
    colour = hairs.black,
    skin = skins[0],
    cloth = 'tee',
    cloths = '#6FA8DC',
    glasses,
    hat,
    beard,
    age,
    mood = 'smile',
    phones,
  } = person;
  // Here `behind` is the back layer of the hair and hides the function of the same name further
  // down, which draws backdrops.
  const [behind, over] = cuts[hair](colour, shade(colour, -0.3));
  const shape = age === 'child' ? childFace : face;
  // The line from which most features are measured. The ears sit 6 below it, the cheeks 21 and the
  // smile 33, so a smile starts at y = 139 for an adult and 145 for a child. Hats, beard,
  // headphones and the forehead crease have fixed positions and do not follow it.
  const eye = age === 'child' ? 112 : 106;
  const dark = shade(skin, -0.24);
  // Half the height of an open eye; the width is 0.88 of it and the highlight 0.3. For an adult
  // that makes 5 high, 4.4 wide and a highlight of 1.5, measured as radii.
  const open = age === 'child' ? 6.4 : 5;
  // Hats use fixed coordinates that suit both head shapes, and each is listed from back to front:
  // the band of the straw hat comes after its brim and crown, the chin strap of the helmet after
  // its shell.
  const hats: Record<NonNullable<typeof hat>, Content> = {
    cap: [
      path(
        'M68 86C66 44 94 28 120 28S174 44 172 86Z',
        fade(0, [0, shade(cloths, 0.2)], [1, shade(cloths, -0.16)]),
      ),
      path(
        'M64 88C80 74 160 74 190 92C194 98 188 102 180 100C150 90 100 90 70 98Z',
        shade(cloths, -0.3),
      ),
      circle(120, 30, 5, shade(cloths, -0.2)),
    ],
    straw: [
      ellipse(120, 80, 92, 20, '#E9C27C'),
      path(
        'M76 78C76 38 96 26 120 26S164 38 164 78C150 86 90 86 76 78Z',
        fade(0, [0, '#F6DBA0'], [1, '#D9AA5C']),
      ),
      path('M76 66C96 76 144 76 164 66V78C144 88 96 88 76 78Z', '#D2574A'),
    ],
    beanie: [
      path(
        'M66 86C62 40 94 24 120 24S178 40 174 86Z',
        fade(0, [0, shade(cloths, 0.2)], [1, shade(cloths, -0.16)]),
      ),
      rect(62, 74, 116, 22, shade(cloths, -0.14), 11),
      circle(120, 22, 12, '#FFFFFF'),
    ],
    helmet: [
      path(
        'M62 90C56 38 90 20 120 20S184 38 178 90Z',
        fade(0, [0, shade(cloths, 0.3)], [0.6, cloths], [1, shade(cloths, -0.2)]),
      ),
      rect(58, 82, 124, 12, shade(cloths, -0.26), 6),
      line('M74 92C74 140 96 170 120 170S166 140 166 92', '#3B3B48', 4),
    ],
    cook: [
      [
        [88, 40, 24],
        [120, 28, 28],
        [152, 40, 24],
      ].map(([x, y, r]) => circle(x, y, r, '#FFFFFF')),
      rect(76, 48, 88, 38, fade(0, [0, '#FFFFFF'], [1, '#DFE3EA']), 6),
    ],
  };
  // Later items cover earlier ones, so the order is the drawing. Neck skin appears twice: a column
  // under the clothes, then a curve over them down to about y = 191, which forms the neckline. The
  // beard precedes the mouth so that the mouth shows. Front hair covers the brows, glasses lie
  // over hair, then hat, then headphones. Brows are left out only for a child in a hat other than
  // the cook's. Parts not wanted leave false or undefined in the list.
  return [
    behind,
    rect(100, 146, 40, 52, shade(skin, -0.16), 18),
    clothes(cloth, cloths),
    path('M100 176C104 196 136 196 140 176V164H100Z', shade(skin, -0.1)),
    [72, 168].map((x) => circle(x, eye + 6, 10, shade(skin, -0.06))),
    path(
      shape,
      radial(0.36, 0.3, 0.8, [0, shade(skin, 0.3)], [0.5, skin], [1, shade(skin, -0.12)]),
    ),
    [94, 146].map((x) => ellipse(x, eye + 21, 11, 7, '#FF8F7E', { 'fill-opacity': '.32' })),
    beard &&
      path(
        'M76 116C80 130 92 132 104 130C114 126 126 126 136 130C148 132 160 130 164 116C164 150 142 170 120 170S76 150 76 116Z',
        shade(colour, 0.08),
      ),
    mood === 'laugh'
      ? [100, 140].map((x) => line(`M${x - 8} ${eye + 2}q8-9 16 0`, '#35272F', 4))
      : [100, 140].map((x) => [
          ellipse(x, eye, open * 0.88, open, '#35272F'),
          circle(x - 1.6, eye - 2, open * 0.3, '#FFFFFF'),
        ]),
    !hat || hat === 'cook' || age !== 'child'
      ? [100, 140].map((x, at) =>
          line(
            `M${x - 9} ${eye - 14 + at * 1}q9-5 18 0`,
            shade(colour, -0.1),
            age === 'old' ? 3 : 3.6,
          ),
        )
      : undefined,
    line(`M119 ${eye + 10}q-4 9 2 10`, dark, 3),
    mood === 'calm'
      ? line(`M110 ${eye + 35}q10 3 20 0`, '#A8463E', 3.6)
      : mood === 'laugh'
        ? path(
            `M106 ${eye + 30}Q120 ${eye + 33} 134 ${eye + 30}Q132 ${eye + 48} 120 ${eye + 48}T106 ${eye + 30}Z`,
            '#9C3A3A',
          )
        : line(`M108 ${eye + 33}q12 11 24 0`, '#A8463E', 3.8),
    age === 'old' &&
      line(`M82 ${eye + 28}q2 10 8 14M158 ${eye + 28}q-2 10-8 14M106 74q14-3 28 0`, dark, 2.2, {
        'stroke-opacity': '.6',
      }),
    over,
    glasses === 'round' && [
      [99, 141].map((x) =>
        circle(x, eye, 17, '#FFFFFF', {
          'fill-opacity': '.18',
          stroke: '#5A3A2E',
          'stroke-width': 4,
        }),
      ),
      line(`M116 ${eye - 2}q4-4 8 0`, '#5A3A2E', 4),
    ],
    glasses === 'square' && [
      [80, 124].map((x) =>
        rect(x, eye - 13, 36, 26, '#FFFFFF', 7, {
          'fill-opacity': '.18',
          stroke: '#2E2A38',
          'stroke-width': 4,
        }),
      ),
      line(`M116 ${eye - 3}h8`, '#2E2A38', 4),
    ],
    glasses === 'sun' && [
      [80, 124].map((x) =>
        plate(x, eye - 12, 36, 26, [6, 6, 14, 14], fade(60, [0, '#5A5470'], [1, '#1F1B2B'])),
      ),
      line(`M114 ${eye - 6}h12`, '#1F1B2B', 5),
    ],
    hat && hats[hat],
    phones && [
      line('M66 112C58 20 182 20 174 112', '#F4F4F8', 8),
      [66, 174].map((x) => rect(x - 9, 96, 18, 34, '#F2F2F6', 9)),
      [66, 174].map((x) => rect(x - 9, 112, 18, 18, '#C9CAD6', 9)),
    ],
  ];
};

// ---------------------------------------------------------------- what lies behind

export type Backdrop =
  string | 'sea' | 'park' | 'night' | 'home' | 'flowers' | 'autumn' | 'snow' | 'sunset';
/**
 * Every view fills 240 × 240 and is a function, so it is built only when asked for. `behind`
 * treats a name that is not a key here as a colour, so a new backdrop needs its entry before
 * anyone uses its name.
 */
const views: Record<string, () => Content> = {
  // The sand starts at y = 184 although the water runs to 190. The overlap of 6 leaves no gap
  // between them.
  sea: () => [
    rect(0, 0, 240, 240, gradient(90, '#8FD3F4', '#D8F3FB')),
    rect(0, 130, 240, 60, gradient(90, '#3FA7D6', '#7FD0E4')),
    rect(0, 184, 240, 60, '#F3DFB2'),
    circle(196, 46, 18, '#FFF3B8'),
  ],
  // The trees are circles centred at y = 116 and 130 by turns; the lawn from y = 150 is painted
  // last and cuts off their lower parts.
  park: () => [
    rect(0, 0, 240, 240, gradient(90, '#BDE6F7', '#EAF8E0')),
    [30, 90, 200, 236].map((x, at) =>
      circle(x, 116 + (at % 2) * 14, 44, at % 2 ? '#7CBF5E' : '#93CF72'),
    ),
    rect(0, 150, 240, 90, '#A9DA83'),
  ],
  // The lights grow with their place in the list, from a radius of 9 for the first to 19 for the
  // sixth, and alternate between two colours.
  night: () => [
    rect(0, 0, 240, 240, gradient(90, '#232551', '#5A3F77')),
    [
      [24, 60],
      [70, 30],
      [186, 40],
      [216, 90],
      [40, 120],
      [200, 150],
    ].map(([x, y], at) =>
      circle(x, y, 9 + at * 2, at % 2 ? '#FFC76B' : '#FF8FA3', { 'fill-opacity': '.7' }),
    ),
  ],
  // The window is a white panel with a pane 8 smaller on every side. The two things at the right
  // end at y = 60, exactly where the shelf begins, so they have to move together with it.
  home: () => [
    rect(0, 0, 240, 240, gradient(90, '#FBF0DF', '#EBD3B3')),
    rect(14, 20, 70, 90, '#FFFFFF', 4),
    rect(22, 28, 54, 74, '#BFE4F2'),
    rect(180, 60, 60, 8, '#B98B5C'),
    rect(192, 34, 14, 26, '#7FA88B'),
    rect(210, 40, 18, 20, '#DE8F6E'),
  ],
  // The places come from multiples and remainders, not from chance, so each run gives the same
  // picture. The second flower, for example, lies at x = 67, y = 61 with a radius of 13.
  flowers: () => [
    rect(0, 0, 240, 240, gradient(90, '#DDF0D0', '#B8DCA0')),
    Array.from({ length: 18 }, (_, at) =>
      circle(
        (at * 67) % 240,
        (at * 41 + 20) % 240,
        10 + (at % 3) * 3,
        ['#FF9BB3', '#FFD36E', '#FFFFFF'][at % 3],
      ),
    ),
  ],
  autumn: () => [
    rect(0, 0, 240, 240, gradient(90, '#FBE3B0', '#F1B15C')),
    [10, 60, 180, 230].map((x, at) =>
      circle(x, 90 + (at % 2) * 30, 46, at % 2 ? '#E8793A' : '#F0A03C'),
    ),
  ],
  snow: () => [
    rect(0, 0, 240, 240, gradient(90, '#A9C6E8', '#EEF5FC')),
    path('M0 150L60 80L110 150L170 60L240 150V240H0Z', '#FFFFFF'),
    path('M60 80L110 150H70ZM170 60L240 150H186Z', '#D5E3F3'),
  ],
  sunset: () => [
    rect(0, 0, 240, 240, gradient(90, '#5C4B8C', '#F0826C', '#FFD08A')),
    circle(176, 120, 26, '#FFF0C2'),
    rect(0, 168, 240, 72, '#7A4B77'),
  ],
};

/**
 * A named view is blurred and enlarged by 1.15 to 276, then moved by −18, so it overlaps the frame
 * by 18 on each side and the soft edge of the blur stays out of sight. Anything else is used as a
 * colour, from a lighter tint to the colour itself.
 */
const behind = (backdrop: Backdrop): Content =>
  views[backdrop]
    ? place(-18, -18, blurred(3.4, views[backdrop]()), 1.15)
    : [rect(0, 0, 240, 240, radial(0.3, 0.25, 0.9, [0, shade(backdrop, 0.45)], [1, backdrop]))];

/**
 * The place in this list decides more than the order: it sets the number in the avatar's name, and
 * every third person, beginning with the second, is shown larger. Inserting someone shifts both
 * for all who follow.
 */
const faces: [Backdrop, Person, scale?: number][] = [
  ['#F7C6B5', { hair: 'long', cloth: 'tee', cloths: '#FFFFFF', skin: skins[0] }],
  [
    'park',
    {
      hair: 'crew',
      colour: hairs.grey,
      cloth: 'shirt',
      cloths: '#7F9BB8',
      skin: skins[2],
      age: 'old',
    },
  ],
  [
    'home',
    {
      hair: 'bun',
      colour: hairs.brown,
      cloth: 'dress',
      cloths: '#E8836B',
      skin: skins[1],
      mood: 'laugh',
    },
  ],
  [
    '#BFD9EE',
    { hair: 'short', cloth: 'hoodie', cloths: '#46628C', glasses: 'square', skin: skins[1] },
  ],
  ['#FFD9A0', { hair: 'crew', cloth: 'vest', cloths: '#F07D2C', hat: 'cap', skin: skins[3] }],
  [
    'flowers',
    { hair: 'wavy', colour: hairs.chestnut, cloth: 'dress', cloths: '#F2A9BC', skin: skins[0] },
  ],
  ['#CFE3C0', { hair: 'spiky', cloth: 'tee', cloths: '#3E8E5A', skin: skins[2], mood: 'laugh' }],
  [
    '#DAD0F0',
    {
      hair: 'parted',
      cloth: 'knit',
      cloths: '#7A66B8',
      glasses: 'round',
      skin: skins[0],
      mood: 'calm',
    },
  ],
  ['sea', { hair: 'tail', cloth: 'tee', cloths: '#FFE08A', hat: 'straw', skin: skins[1] }],
  ['#F6D3D9', { hair: 'twins', cloth: 'dress', cloths: '#FF9EAE', age: 'child', mood: 'laugh' }],
  [
    'autumn',
    {
      hair: 'perm',
      colour: hairs.grey,
      cloth: 'knit',
      cloths: '#B5484F',
      age: 'old',
      skin: skins[1],
    },
  ],
  ['#C4E4EA', { hair: 'short', cloth: 'suit', cloths: '#2F3B57', skin: skins[1] }],
  ['night', { hair: 'bob', colour: hairs.rose, cloth: 'hoodie', cloths: '#2D2A3E', phones: true }],
  ['#F9E3A6', { hair: 'short', cloth: 'tee', cloths: '#4E8FD0', age: 'child', skin: skins[1] }],
  [
    'park',
    {
      hair: 'bald',
      colour: hairs.white,
      cloth: 'shirt',
      cloths: '#8C9C7A',
      age: 'old',
      skin: skins[2],
      glasses: 'round',
    },
  ],
  [
    '#E8DCCB',
    {
      hair: 'curls',
      colour: hairs.brown,
      cloth: 'knit',
      cloths: '#C28A52',
      beard: true,
      skin: skins[2],
    },
  ],
  ['snow', { hair: 'long', colour: hairs.brown, cloth: 'knit', cloths: '#E0575B', hat: 'beanie' }],
  [
    '#BFE0D0',
    {
      hair: 'short',
      cloth: 'shirt',
      cloths: '#FFFFFF',
      hat: 'cook',
      skin: skins[1],
      mood: 'laugh',
    },
  ],
  ['#F4BFA0', { hair: 'bob', cloth: 'suit', cloths: '#7B4B5E', skin: skins[0] }],
  ['#CAD6F2', { hair: 'crew', cloth: 'vest', cloths: '#2F7FD6', hat: 'helmet', skin: skins[3] }],
  [
    'sunset',
    {
      hair: 'parted',
      colour: hairs.brown,
      cloth: 'tee',
      cloths: '#F5F0E6',
      glasses: 'sun',
      skin: skins[2],
    },
  ],
  [
    '#E6EDC3',
    {
      hair: 'tail',
      colour: hairs.chestnut,
      cloth: 'tee',
      cloths: '#6FB06B',
      skin: skins[1],
      mood: 'laugh',
    },
  ],
  [
    'home',
    {
      hair: 'perm',
      colour: hairs.black,
      cloth: 'dress',
      cloths: '#8E6CC0',
      skin: skins[2],
      glasses: 'square',
    },
  ],
  [
    '#FFE9DA',
    {
      hair: 'spiky',
      cloth: 'hoodie',
      cloths: '#FFB53C',
      age: 'child',
      mood: 'laugh',
      skin: skins[1],
    },
  ],
  [
    '#B9D4C9',
    {
      hair: 'short',
      colour: hairs.grey,
      cloth: 'suit',
      cloths: '#505A66',
      skin: skins[2],
      mood: 'calm',
      age: 'old',
    },
  ],
  ['flowers', { hair: 'bun', cloth: 'knit', cloths: '#F3EBDD', skin: skins[0], glasses: 'round' }],
  ['#F3CADF', { hair: 'bob', colour: hairs.black, cloth: 'tee', cloths: '#FFFFFF', age: 'child' }],
  [
    'sea',
    {
      hair: 'curls',
      cloth: 'tee',
      cloths: '#F2654F',
      glasses: 'sun',
      skin: skins[3],
      mood: 'laugh',
    },
  ],
  ['#D8E7F8', { hair: 'wavy', cloth: 'shirt', cloths: '#5B86C4', skin: skins[0], mood: 'calm' }],
  [
    'autumn',
    { hair: 'short', cloth: 'knit', cloths: '#3F5B54', beard: true, skin: skins[2], hat: 'beanie' },
  ],
  [
    '#EFE2F7',
    { hair: 'long', colour: hairs.black, cloth: 'dress', cloths: '#B08BE0', glasses: 'round' },
  ],
  ['#CBE8D6', { hair: 'crew', cloth: 'tee', cloths: '#2F9E62', skin: skins[3], mood: 'laugh' }],
  ['snow', { hair: 'twins', cloth: 'hoodie', cloths: '#6FB7E8', age: 'child' }],
  [
    '#F6DDB8',
    {
      hair: 'perm',
      colour: hairs.white,
      cloth: 'shirt',
      cloths: '#6A8F9E',
      age: 'old',
      skin: skins[1],
      mood: 'laugh',
    },
  ],
  [
    'night',
    {
      hair: 'spiky',
      colour: hairs.chestnut,
      cloth: 'tee',
      cloths: '#1F1B2B',
      skin: skins[1],
      phones: true,
    },
  ],
  ['#BCDDF0', { hair: 'tail', cloth: 'vest', cloths: '#FA5A55', hat: 'cap', skin: skins[1] }],
];

// Pets, flowers, places: what stands in for a face.
const landscape = {
  // These are drawn sharp, as the subject of the picture, unlike the blurred views behind people.
  // The ridges run a little below y = 160, where the water is painted over their feet.
  lake: () => [
    rect(0, 0, 240, 240, gradient(90, '#FFD9B0', '#FFF1DC')),
    circle(164, 78, 24, '#FFFFFF'),
    path('M0 140L52 74L92 120L140 58L240 146V170H0Z', '#8FA9C9'),
    path('M0 150L70 112L150 150L240 116V172H0Z', '#6C8BB0'),
    rect(0, 160, 240, 80, gradient(90, '#A9C7E2', '#E2EEF6')),
    line('M40 184h60M120 200h70M60 218h40', '#FFFFFF', 4),
  ],
  field: () => [
    rect(0, 0, 240, 240, gradient(90, '#7CC8F2', '#DDF4FC')),
    [
      [60, 54, 20],
      [84, 48, 26],
      [108, 58, 18],
    ].map(([x, y, r]) => circle(x, y, r, '#FFFFFF')),
    path('M0 150Q70 110 140 146T240 130V240H0Z', '#A5D66C'),
    path('M0 186Q90 150 240 190V240H0Z', '#F6D14C'),
    put(piece('deciduous-tree'), 176, 160, 80),
  ],
  // The dark hill comes last and closes the lower edge, so anything added to the sky belongs
  // before it.
  moon: () => [
    rect(0, 0, 240, 240, gradient(90, '#1C2450', '#46508F')),
    circle(150, 84, 40, '#FFF2C4'),
    [
      [40, 40],
      [80, 90],
      [210, 50],
      [200, 140],
      [30, 130],
    ].map(([x, y]) => circle(x, y, 2.6, '#FFFFFF')),
    path('M0 190Q60 160 120 186T240 176V240H0Z', '#141A3C'),
  ],
  // The sun reaches from y = 84 to 156 and the sea begins at 122, painted over it. That leaves
  // just the upper half, as if it were setting.
  shore: () => [
    rect(0, 0, 240, 240, gradient(90, '#F7A58C', '#FFDFA6')),
    circle(120, 120, 36, '#FFF4CF'),
    rect(0, 122, 240, 70, gradient(90, '#E58A84', '#9C6C9A')),
    path('M0 190Q80 172 150 192T240 186V240H0Z', '#5E4668'),
    line('M96 140h48M84 156h72M100 172h40', '#FFE7B8', 4),
  ],
} satisfies Record<string, () => Content>;

/**
 * The options have the type of `piece`'s second parameter, so they follow any change made there.
 * The ground is always a plain colour here, because the shadow beneath the thing is shaded from
 * the same value.
 */
const pets: [ground: string, name: string, look?: Parameters<typeof piece>[1]][] = [
  ['#BFE3DE', 'black-cat'],
  ['#F8D9A2', 'dog-face'],
  ['#F5C5CF', 'rabbit-face'],
  ['#D4E5B5', 'panda'],
  ['#CDD8F4', 'penguin'],
  ['#F6CDB0', 'hamster'],
  ['#DCEBF2', 'poodle'],
  ['#F9E6B3', 'cat', { hue: -10 }],
  ['#CFE8C6', 'sunflower'],
  ['#F9D8DD', 'teddy-bear'],
  ['#D9ECE4', 'potted-plant'],
  ['#E4D4C4', 'hot-beverage'],
  ['#F4D4DC', 'cherry-blossom'],
  ['#C8E4F4', 'tropical-fish'],
  ['#BBD3C1', 'basketball'],
  ['#E8D6F2', 'guitar'],
  ['#D6EEF4', 'bicycle'],
  ['#FCE1C2', 'tangerine'],
  ['#C7E0C0', 'turtle'],
  ['#F2DCC8', 'birthday-cake'],
];

/**
 * Builds people, pets and landscapes in that order, mixes them by a weight and numbers the result.
 * The names therefore depend on the lengths and order of all three lists.
 */
export const avatars = (): Picture[] => {
  // A larger person is scaled by 1.14 and moved to x = −16.8, which keeps the middle at 120: −16.8
  // + 120 × 1.14 = 120. The others stay at x = 0. Pets stand on y = 206 in a box of 164, after
  // their shadow, so that it lies beneath them.
  const made: Content[] = [
    ...faces.map(([backdrop, person], at) => [
      behind(backdrop),
      place(
        120 - 120 * (at % 3 === 1 ? 1.14 : 1),
        at % 3 === 1 ? -8 : 6,
        portrait(person),
        at % 3 === 1 ? 1.14 : 1,
      ),
      daylight(240, 240, 0.6),
    ]),
    ...pets.map(([ground, name, look]) => [
      behind(ground),
      ellipse(
        126,
        206,
        74,
        12,
        radial(0.5, 0.5, 0.5, [0, shade(ground, -0.6), 0.45], [1, shade(ground, -0.6), 0]),
      ),
      put(piece(name, look), 120, 206, { width: 164, height: 164 }),
      daylight(240, 240, 0.7),
    ]),
    ...Object.values(landscape).map((view) => [view(), daylight(240, 240, 0.4)]),
  ];
  // The first are the people who can sign in; then pets and places come between.
  const mixed = made.map((content, at) => ({
    content,
    at: at < faces.length ? at * 1.66 : (at - faces.length) * 2.05 + 13.4,
  }));
  // People have weights 1.66 apart from 0; the rest start at 13.4 and are 2.05 apart. The ninth
  // person gets 13.28, so nine people come first and the first pet is tenth. After that the two
  // groups interleave.
  mixed.sort((a, b) => a.at - b.at);
  // Numbers are given after the sort and start at 1, so the first pet becomes avatar-10. Changing
  // a weight moves names to other pictures.
  return mixed.map(({ content }, at) => ({
    name: `avatar-${String(at + 1).padStart(2, '0')}`,
    // Only the final scene waits until it is asked for; the contents were already made when the
    // list was built.
    draw: () => scene(240, 240, content),
    quality: 84,
  }));
};
