/** Things for the house, the kitchen and outdoors that no open drawing shows. */
import { circle, clip, ellipse, line, path, place, rect, text } from '../pictures/kit';
import { fade, mix, radial, round, shade } from './light';
import { put, thing, type Thing } from './things';

const white = '#FFFFFF';
/**
 * The common look of fabric: lighter than the given colour at one end, the colour itself halfway,
 * a little darker at the other. Only the angle changes between uses, so that neighbouring parts
 * don't merge.
 */
const cloth = (colour: string, angle = 30) =>
  fade(angle, [0, shade(colour, 0.26)], [0.5, colour], [1, shade(colour, -0.12)]);

/**
 * As in the other drawings here, y 0 is the ground and heights are negative; thing is told the
 * width and height. The long handle goes first so that the pan covers its root. The pan itself is
 * centred on x -10 to make room for that handle, and the lighter inside sits 4 below the dark
 * ellipse, leaving a rim.
 */
export const wok = (colour: string) =>
  thing(330, 130, [
    path('M96-96L164-124L168-108L100-74Z', round('#6B4530')),
    path(
      'M-120-96C-104-20-50 0-10 0S84-20 100-96Z',
      fade(0, [0, shade(colour, 0.2)], [0.4, shade(colour, 0.35)], [1, shade(colour, -0.2)]),
    ),
    ellipse(-10, -96, 112, 22, shade(colour, -0.3)),
    ellipse(-10, -92, 100, 16, fade(50, [0, shade(colour, -0.1)], [1, shade(colour, 0.24)])),
    rect(-146, -100, 34, 12, '#6B4530', 6),
  ]);

/**
 * Rectangles are placed by their left edge, so a mirrored pair of width 30 reads -122 and 92, not
 * -122 and 122. The handles are drawn before the body, which hides their inner 8 units. The band
 * at -128 comes after body and lid because it covers the seam between them.
 */
export const soupPot = (colour: string) =>
  thing(250, 190, [
    [-122, 92].map((x) => rect(x, -108, 30, 18, '#4A4E5C', 9)),
    rect(-100, -124, 200, 124, round(colour), 20),
    path(
      'M-106-122C-100-158-50-168 0-168S100-158 106-122Z',
      fade(60, [0, '#EAF3F7'], [1, '#B9C9D3']),
    ),
    rect(-108, -128, 216, 12, round('#C9CED8'), 6),
    rect(-16, -188, 32, 24, '#4A4E5C', 10),
  ]);

/**
 * The grain lines bend 12 up and then 12 down and end 4 higher than they start, which keeps them
 * from looking ruled.
 */
export const cuttingBoard = () =>
  thing(250, 170, [
    rect(-125, -170, 250, 170, fade(20, [0, '#F0CE9A'], [1, '#D3A264']), 20),
    [-130, -92, -52, -24].map((y) =>
      line(`M-104 ${y}C-40 ${y - 12} 40 ${y + 12} 104 ${y - 4}`, '#B98246', 2.5, {
        'stroke-opacity': '.5',
      }),
    ),
    circle(96, -140, 11, '#8A5A3A'),
  ]);

/**
 * Stacked from the lowest up, so that each later bowl hides the inside of the one below it. The
 * two closing ellipses belong to the top bowl's rim: its base at -60 less a height of 76 gives
 * -136, and its half-width is 88. Changing the count or the steps means moving them too.
 */
export const bowls = (colour: string) =>
  thing(230, 170, [
    [0, 1, 2].map((at) => {
      // Foot and half-width of a bowl: 0 and 100, then -30 and 94, then -60 and 88.
      const [y, w] = [-at * 30, 100 - at * 6];
      return [
        path(
          `M${-w} ${y - 76}H${w}C${w - 4} ${y - 26} 50 ${y} 30 ${y}H-30C-50 ${y} ${-w + 4} ${y - 26} ${-w} ${y - 76}Z`,
          round(at % 2 ? white : mix(white, colour, 0.25)),
        ),
        path(`M${-w + 3} ${y - 62}H${w - 3}L${w - 6} ${y - 52}H${-w + 6}Z`, colour),
      ];
    }),
    ellipse(0, -136, 88, 13, shade(colour, 0.5)),
    ellipse(0, -134, 78, 9, '#F2EFEA'),
  ]);

/**
 * All parts share the centre at y -125. The ornament is drawn once at the top and turned in steps
 * of 60 degrees; its ellipse reaches from radius 89 to 109, which fits between the inner disc at
 * 84 and the coloured ring at 114.
 */
export const plates = (colour: string) =>
  thing(260, 250, [
    circle(0, -125, 125, fade(50, [0, white], [1, '#DDDCE2'])),
    circle(0, -125, 114, 'none', { stroke: colour, 'stroke-width': 7 }),
    circle(0, -125, 84, fade(50, [0, '#E6E4EA'], [1, white])),
    [0, 60, 120, 180, 240, 300].map((turn) =>
      place(0, -125, [ellipse(0, -99, 5, 10, colour), circle(9, -97, 3.6, colour)], 1, turn),
    ),
  ]);

/**
 * The handle comes first so that its ends disappear behind the body. Word and art are optional and
 * both centre on x -4, the middle of the body, since the handle pushes it left of the origin;
 * given together, the word is drawn over the art.
 */
export const mug = (colour: string, word = '', art?: Thing) =>
  thing(190, 170, [
    path('M60-130C116-136 116-40 56-40', 'none', {
      stroke: shade(colour, -0.08),
      'stroke-width': 17,
    }),
    path('M-76-160H68V-26Q68 0 42 0H-50Q-76 0-76-26Z', round(colour)),
    ellipse(-4, -160, 72, 10, shade(colour, -0.3)),
    art && put(art, -4, -26, 92),
    word && text(word, -4, -66, { size: 34, fill: white, weight: 'heavy', anchor: 'middle' }),
  ]);

/**
 * The cap reaches 6 below the top of the body, and the dark band drawn afterwards covers that
 * overlap.
 */
export const flask = (colour: string) =>
  thing(84, 250, [
    rect(-42, -196, 84, 196, round(colour), 16),
    rect(-36, -246, 72, 56, round('#E6E9F0'), 12),
    rect(-42, -196, 84, 8, shade(colour, -0.3), 3),
    text('36°', 0, -94, { size: 30, fill: white, anchor: 'middle', weight: 'bold' }),
  ]);

/**
 * A box is given by the middle of its foot, its width and its height, and lid and clips are
 * derived from these. The lower lid rises to -86, so the upper box stands at -88, just clear of
 * it. The coloured discs come last and are partly transparent, so they seem to lie inside.
 */
export const foodBoxes = (colour: string) =>
  thing(240, 190, [
    [
      [-30, 0, 170, 78],
      [14, -88, 150, 70],
    ].map(([x, y, w, h]) => [
      rect(x - w / 2, y - h, w, h, fade(0, [0, '#DDF0F6'], [0.3, white], [1, '#BFDCE6']), 12),
      rect(x - w / 2 - 6, y - h - 8, w + 12, 20, round(colour), 8),
      rect(x - w / 2 - 10, y - h + 4, 12, 18, shade(colour, -0.2), 4),
      rect(x + w / 2 - 2, y - h + 4, 12, 18, shade(colour, -0.2), 4),
    ]),
    [
      [-80, -12, '#F2654F'],
      [-46, -14, '#8CC45B'],
      [-14, -12, '#F5B93C'],
      [16, -14, '#F2654F'],
      [-20, -100, '#8CC45B'],
      [14, -100, '#F2C14E'],
      [46, -100, '#E27D60'],
    ].map(([x, y, fill]) =>
      circle(Number(x), Number(y), 13, String(fill), { 'fill-opacity': '.75' }),
    ),
  ]);

/**
 * The height follows the number of colours, 46 for each towel, so a stack of three is 138 high.
 * The first colour lies on top.
 */
export const towels = (...colours: string[]) =>
  thing(
    240,
    colours.length * 46,
    colours.map((colour, at) => {
      // Counts from the bottom: of three towels the first has its foot at -92, the second at -46
      // and the last at 0. Odd positions are shifted 5 to the right below, which makes the pile
      // look folded by hand.
      const y = -(colours.length - 1 - at) * 46;
      return [
        rect(-120 + (at % 2) * 5, y - 46, 236, 46, cloth(colour, 80), 20),
        line(`M-100 ${y - 23}H100`, shade(colour, -0.2), 2.5, { 'stroke-opacity': '.5' }),
        rect(66, y - 46, 12, 46, white, 0, { 'fill-opacity': '.55' }),
        rect(84, y - 46, 5, 46, white, 0, { 'fill-opacity': '.55' }),
      ];
    }),
  );

/**
 * Built from the back forwards: headboard, mattress, pillows, quilt, turned-down edge. The quilt
 * must follow the pillows, because its upper edge hides their lower one. The turned-down edge
 * repeats the quilt's top curve, so the two paths have to be changed together.
 */
export const bedding = (colour: string, second: string) =>
  thing(330, 210, [
    rect(-160, -206, 320, 120, fade(90, [0, '#C69A6B'], [1, '#A87846']), 16),
    rect(-164, -90, 328, 70, fade(90, [0, white], [1, '#DDDCE2']), 12),
    [-76, 76].map((x) =>
      path(
        `M${x - 66} -150Q${x} -170 ${x + 66} -150Q${x + 74} -112 ${x + 62} -92H${x - 62}Q${x - 74} -112 ${x - 66} -150Z`,
        cloth(second, 70),
      ),
    ),
    path('M-168-104Q0-126 168-104V-20Q168-6 154-6H-154Q-168-6-168-20Z', cloth(colour, 60)),
    path('M-168-104Q0-126 168-104V-78Q0-100-168-78Z', shade(second, 0.2)),
    [-120, -60, 0, 60, 120].map((x) => [
      circle(x, -50, 6, white, { 'fill-opacity': '.6' }),
      circle(x + 30, -30, 5, white, { 'fill-opacity': '.6' }),
    ]),
    [-148, 132].map((x) => rect(x, -8, 16, 8, '#8A5A3A')),
  ]);

/**
 * The dashed seam repeats the outline about 14 units further in. Optional art stands with its foot
 * at -36, which keeps it within the seam at this size.
 */
export const pillow = (colour: string, art?: Thing) =>
  thing(260, 180, [
    path('M-120-160Q0-186 120-160Q138-90 120-16Q0 12-120-16Q-138-90-120-160Z', cloth(colour, 60)),
    path('M-106-146Q0-168 106-146Q122-90 106-30Q0-8-106-30Q-122-90-106-146Z', 'none', {
      stroke: shade(colour, 0.5),
      'stroke-width': 3,
      'stroke-dasharray': '9 7',
    }),
    art && put(art, 0, -36, 108),
  ]);

/**
 * The sides taper towards the ground, so the light stripes follow by ending at 0.94 of their x: 84
 * at the top becomes about 79 at the foot. The lid overlaps the box by 4 and hides its upper edge.
 */
export const storageBox = (colour: string) =>
  thing(260, 170, [
    path(
      'M-120-140H120L108-10Q106 0 96 0H-96Q-106 0-108-10Z',
      fade(0, [0, shade(colour, 0.34)], [0.5, shade(colour, 0.12)], [1, shade(colour, -0.12)]),
    ),
    rect(-130, -166, 260, 30, round(shade(colour, -0.06)), 8),
    rect(-46, -112, 92, 26, white, 13, { 'fill-opacity': '.75' }),
    [-84, 84].map((x) => line(`M${x}-124L${x * 0.94}-14`, white, 3, { 'stroke-opacity': '.35' })),
    [-138, 126].map((x) => rect(x, -150, 12, 34, shade(colour, -0.3), 4)),
  ]);

/**
 * Each further hanger moves 18 right and 16 down, from -18, -34 to 18, -2, and lies in front of
 * the one before.
 */
export const hangers = () =>
  thing(
    260,
    180,
    ['#F29B7F', '#8FC7B5', '#7FA8D8'].map((colour, at) =>
      place(at * 18 - 18, at * 16 - 34, [
        path('M0-104V-122C0-146 26-142 22-124', 'none', {
          stroke: '#AEB4C4',
          'stroke-width': 7,
          'stroke-linecap': 'round',
        }),
        path('M0-104L104-40C114-32 110-18 98-18H-98C-110-18-114-32-104-40Z', 'none', {
          stroke: colour,
          'stroke-width': 14,
          'stroke-linejoin': 'round',
        }),
      ]),
    ),
  );

/**
 * The grip is a second, thicker line along the upper part of the stick and has to keep its slope.
 * Twelve strands start 14 apart, from x -84 to 70, and the dark joint is drawn last to cover the
 * foot of the stick.
 */
export const mop = (colour: string) =>
  thing(170, 330, [
    line('M10-324L-6-50', '#DDE2EC', 13),
    line('M10-324L6-264', colour, 15),
    path('M-84-46H72L84 0H-96Z', cloth(colour, 90)),
    Array.from({ length: 12 }, (_, at) =>
      line(`M${-84 + at * 14}-28l-4 26`, shade(colour, 0.5), 5),
    ),
    rect(-40, -62, 72, 20, '#4A4E5C', 8),
  ]);

/**
 * The lid reaches 8 below the top of the body and is wider than it, so the body's upper edge never
 * shows.
 */
export const bin = (colour: string) =>
  thing(160, 200, [
    path('M-66-170H66L54-8Q52 0 44 0H-44Q-52 0-54-8Z', round(colour)),
    rect(-74, -186, 148, 24, round(shade(colour, 0.3)), 10),
    ellipse(0, -190, 40, 8, shade(colour, -0.2)),
    rect(-24, -16, 48, 12, '#4A4E5C', 4),
  ]);

/**
 * The inner ellipse is smaller and sits 2 lower than the rim. That leaves 7 units of rim at the
 * back and 3 in front, as if seen from slightly above.
 */
export const basin = (colour: string) =>
  thing(260, 110, [
    path('M-126-96H126L98-8Q94 0 84 0H-84Q-94 0-98-8Z', round(colour)),
    ellipse(0, -96, 130, 15, shade(colour, 0.4)),
    ellipse(0, -94, 114, 10, shade(colour, -0.2)),
  ]);

/**
 * One symmetrical drawing serves both feet: it is placed at -62 and 62 and turned by opposite
 * angles about the heel. Sole, inner sole and strap follow in that order, so the strap crosses
 * over.
 */
export const slippers = (colour: string) =>
  thing(
    240,
    170,
    [
      [-62, -6],
      [62, 6],
    ].map(([x, turn]) =>
      place(
        x,
        0,
        [
          path('M-40-20C-56-90-48-160 0-166S56-90 40-20Q20 0 0 0T-40-20Z', shade(colour, -0.2)),
          path('M-34-26C-48-90-42-150 0-156S48-90 34-26Q18-8 0-8T-34-26Z', shade(colour, 0.6)),
          path('M-50-84C-52-140-36-170 0-170S52-140 50-84Q0-112-50-84Z', cloth(colour)),
          circle(0, -132, 12, white, { 'fill-opacity': '.8' }),
        ],
        1,
        turn,
      ),
    ),
  );

/**
 * The outline narrows towards the back to look flat on the floor, and the border and flattened
 * ellipses follow that view. The 27 fringes, 12 apart, run from -156 to 156, just inside the front
 * edge.
 */
export const rug = (colour: string, second: string) =>
  thing(320, 150, [
    path('M-110-130H110L160-12H-160Z', cloth(colour, 60)),
    path('M-94-118H94L134-24H-134Z', 'none', { stroke: second, 'stroke-width': 7 }),
    [
      [0, -72, 40, 15],
      [-74, -72, 20, 8],
      [74, -72, 20, 8],
    ].map(([x, y, a, b]) => ellipse(x, y, a, b, second)),
    Array.from({ length: 27 }, (_, at) => line(`M${-156 + at * 12}-12v10`, second, 4)),
  ]);

/**
 * The order gives the depth: legs, back, seat, arms, front panel, cushion. The panel overlaps each
 * arm by 10, and the cushion must stay last to lie on the seat.
 */
export const sofa = (colour: string) =>
  thing(340, 190, [
    [-130, 112].map((x) => rect(x, -16, 18, 16, '#8A5A3A', 3)),
    rect(-140, -186, 280, 130, cloth(colour, 60), 28),
    line('M0-176V-84', shade(colour, -0.25), 3),
    rect(-128, -98, 256, 56, cloth(shade(colour, 0.14), 60), 18),
    line('M0-96V-46', shade(colour, -0.2), 3),
    [-170, 118].map((x) => rect(x, -130, 52, 116, cloth(colour, 80), 24)),
    rect(-128, -52, 256, 38, shade(colour, -0.12), 10),
    place(-76, -106, rect(-32, -32, 64, 60, cloth('#F5C15C'), 14), 1, 10),
  ]);

/**
 * The pole rises to -270, behind the shade that is drawn after it and ends at -246. The pale
 * ellipse has the half-width of the shade's lower edge, 54, and shows as its lit opening.
 */
export const floorLamp = (colour: string) =>
  thing(110, 330, [
    ellipse(0, -7, 42, 8, '#4A4E5C'),
    rect(-4, -270, 8, 264, round('#6B5A4A'), 3),
    path(
      'M-34-326H34L54-246H-54Z',
      fade(0, [0, shade(colour, 0.3)], [0.4, shade(colour, 0.6)], [1, shade(colour, -0.06)]),
    ),
    ellipse(0, -246, 54, 7, '#FFF3C9'),
  ]);

/** A cut flower gets a pot to stand on the balcony. */
export const potted = (flower: Thing, colour: string) =>
  thing(110, 230, [
    put(flower, 0, -58, { width: 104, height: 172 }),
    path('M-46-70H46L36-4Q35 0 30 0H-30Q-35 0-36-4Z', round(colour)),
    rect(-52, -82, 104, 20, round(shade(colour, 0.16)), 6),
  ]);

/**
 * Three drawers of 56 at steps of 64 leave gaps of 8. The top board overlaps the body by 4 and
 * stands out by 8 on either side.
 */
export const cabinet = (colour: string) =>
  thing(220, 230, [
    rect(-110, -216, 220, 204, fade(20, [0, shade(colour, 0.2)], [1, shade(colour, -0.1)]), 8),
    rect(-118, -230, 236, 18, shade(colour, -0.14), 6),
    [-202, -138, -74].map((y) => [
      rect(-98, y, 196, 56, shade(colour, 0.24), 6),
      rect(-20, y + 24, 40, 8, '#8A5A3A', 4),
    ]),
    [-96, 82].map((x) => rect(x, -14, 14, 14, '#8A5A3A')),
  ]);

/**
 * Shelves are 94 apart and 84 high, leaving 10 for the boards between. Nine places of 19 fill a
 * shelf from -86 to 81, inside its width of 188.
 */
export const bookshelf = (colour: string) =>
  thing(210, 300, [
    rect(-105, -300, 210, 296, shade(colour, -0.2), 8),
    [-290, -196, -102].map((y, row) => [
      rect(-94, y, 188, 84, shade(colour, 0.4), 3),
      Array.from({ length: 9 }, (_, at) => {
        // A repeating spread of heights between 48 and 71, always below the shelf's 84. In the
        // first row, place 1 gives 61 and place 2 gives 50.
        const high = 48 + ((at * 13 + row * 7) % 24);
        // Leaves two neighbouring places empty on each shelf: 6 and 7 on the first, 4 and 5 on the
        // second, 2 and 3 on the third. Taking the foot of the shelf less the height makes the
        // other books stand on its floor.
        return at + row * 2 === 6 || at + row * 2 === 7
          ? undefined
          : rect(
              -86 + at * 19,
              y + 84 - high,
              15,
              high,
              ['#E27D60', '#6FA8A0', '#F2C14E', '#7A8FC4', '#C98BA8'][(at + row) % 5],
              2,
            );
      }),
    ]),
  ]);

/**
 * A pyramid of three, two and one, lowest row first. The character is taken by the block's
 * position, so the list and the string of six characters have to keep the same length.
 */
export const blocks = () =>
  thing(250, 200, [
    [
      [-70, 0, '#F2654F'],
      [10, 0, '#F5B93C'],
      [90, 0, '#5FB6E8'],
      [-30, -66, '#6FC28A'],
      [50, -66, '#B08BE0'],
      [10, -132, '#FF9BB3'],
    ].map(([x, y, fill], at) => {
      // Turns the foot position of a block into its upper left corner. Rows step up by 66 while a
      // block is 64 high, which leaves a thin gap between them.
      const [left, top, colour] = [Number(x) - 35, Number(y) - 64, String(fill)];
      return [
        rect(left, top, 68, 64, fade(40, [0, shade(colour, 0.24)], [1, shade(colour, -0.1)]), 8),
        text('上中下人大小'[at], left + 34, top + 47, {
          size: 40,
          fill: white,
          weight: 'heavy',
          anchor: 'middle',
        }),
      ];
    }),
  ]);

/**
 * The bar runs 2 units under each weight so that no gap shows. The number is centred by adding
 * half the weight's width of 52 to its left edge.
 */
export const dumbbells = (colour: string) =>
  thing(270, 130, [
    rect(-70, -76, 140, 22, round('#AEB4C4'), 6),
    [-120, 68].map((x) => [
      rect(x, -128, 52, 128, round(colour), 14),
      text('5', x + 26, -52, { size: 34, fill: white, weight: 'heavy', anchor: 'middle' }),
    ]),
    [-134, 120].map((x) => rect(x, -100, 14, 74, shade(colour, -0.2), 5)),
  ]);

/**
 * The loose end is drawn first, so the roll covers where it leaves the mat. The ellipse closes the
 * right end, and the rings on it keep its proportion of one to two, which makes them look like
 * winding seen at an angle. The straps stand out 2 above and below the roll.
 */
export const yogaMat = (colour: string) =>
  thing(290, 110, [
    path('M40-8H140Q150-8 142-16L80-40H20Z', shade(colour, 0.1)),
    rect(
      -140,
      -104,
      214,
      104,
      fade(90, [0, shade(colour, 0.34)], [0.5, colour], [1, shade(colour, -0.2)]),
      50,
    ),
    ellipse(72, -52, 26, 52, shade(colour, 0.3)),
    [38, 25, 12].map((r) =>
      ellipse(72, -52, r * 0.5, r, 'none', { stroke: shade(colour, -0.2), 'stroke-width': 5 }),
    ),
    [-86, -10].map((x) => rect(x, -106, 14, 108, '#3F4352', 4)),
  ]);

/**
 * The dark ellipse is the opening, with the white pillow drawn on it. It ends at y -206, exactly
 * where the zip begins, so moving one means moving the other. The seams sag by 8 in the middle,
 * half the offset of their control point.
 */
export const sleepingBag = (colour: string) =>
  thing(170, 310, [
    path(
      'M-60-240C-60-320 60-320 60-240C90-180 84-60 60-14Q52 0 36 0H-36Q-52 0-60-14C-84-60-90-180-60-240Z',
      cloth(colour),
    ),
    ellipse(0, -250, 40, 44, shade(colour, -0.45)),
    path('M-34-232Q0-262 34-232Q30-212 0-212T-34-232Z', white),
    [-180, -130, -80, -36].map((y) =>
      line(`M-72 ${y}Q0 ${y + 16} 72 ${y}`, shade(colour, -0.24), 3),
    ),
    line('M0-206V-30', '#FFD36E', 5),
  ]);

/**
 * Everything turns about the wheel's centre at y -115. The 24 treads at 15 degrees close the
 * circle, each reaching 14 inwards from the outer edge. The five dark openings, 72 degrees apart,
 * start 16 from the centre, and the hub of radius 17 is drawn over their inner ends.
 */
export const tyre = () =>
  thing(230, 230, [
    circle(0, -115, 115, radial(0.35, 0.3, 0.8, [0, '#5A5F72'], [1, '#22242F'])),
    Array.from({ length: 24 }, (_, at) =>
      place(0, -115, rect(-4, -115, 8, 14, '#15161E', 2), 1, at * 15),
    ),
    circle(0, -115, 74, fade(50, [0, '#F2F4F8'], [1, '#9AA2B4'])),
    [0, 72, 144, 216, 288].map((turn) =>
      place(0, -115, path('M-13-66H13L7-16H-7Z', '#4A4E5C'), 1, turn),
    ),
    circle(0, -115, 17, '#D8DCE6'),
  ]);

/**
 * The handle is drawn first and ends behind the rim. The paint ellipse covers the bucket's top
 * edge, and the drip starts inside it, so that it seems to run over.
 */
export const paintBucket = (colour: string) =>
  thing(190, 220, [
    path('M-78-150C-78-232 78-232 78-150', 'none', { stroke: '#AEB4C4', 'stroke-width': 7 }),
    path('M-84-152H84L74-8Q72 0 62 0H-62Q-72 0-74-8Z', round(white)),
    rect(-80, -110, 160, 76, colour),
    text('内墙漆', 0, -58, { size: 38, fill: white, weight: 'heavy', anchor: 'middle' }),
    ellipse(0, -152, 84, 13, shade(colour, -0.1)),
    path('M40-150C44-120 62-126 60-150Z', colour),
  ]);

/**
 * The front wall follows the pet, which makes the pet lie in the bed instead of in front of it.
 * The box of 150 × 110 keeps any pet inside the hollow; without one the bed stays empty.
 */
export const petBed = (colour: string, pet?: Thing) =>
  thing(270, 150, [
    ellipse(0, -70, 130, 46, shade(colour, -0.2)),
    ellipse(0, -66, 104, 32, shade(colour, 0.6)),
    pet && put(pet, 0, -36, { width: 150, height: 110 }),
    path(
      'M-132-74C-132-20-80 0 0 0S132-20 132-74C120-40 60-34 0-34S-120-40-132-74Z',
      cloth(colour),
    ),
  ]);

/**
 * A post is given by its middle, its top and its height; top plus height has to be -20, the upper
 * side of the base. The winding repeats every 14 units, 12 times on the short post and 20 on the
 * tall one. Platforms and house come later and cover the posts, and the ball hangs from the left
 * platform.
 */
export const catTree = () =>
  thing(220, 320, [
    rect(-100, -20, 200, 20, '#C9A27C', 8),
    [
      [-60, -200, 180],
      [50, -300, 280],
    ].map(([x, y, h]) => [
      rect(x - 13, y, 26, h, '#E3C9A4'),
      Array.from({ length: Math.floor(h / 14) }, (_, at) =>
        line(`M${x - 13} ${y + at * 14 + 8}h26`, '#B98F62', 3),
      ),
    ]),
    rect(-108, -206, 100, 18, '#8FB0A4', 9),
    rect(-6, -316, 112, 20, '#8FB0A4', 10),
    rect(6, -190, 92, 84, '#A9C7BB', 16),
    circle(52, -148, 25, '#4A5F58'),
    line('M-60-188v34', '#B98F62', 3),
    circle(-60, -146, 10, '#F2654F'),
  ]);

/**
 * The last line is one path of three strokes: the middle seam, which ends just above the fork at
 * -170, and the two pocket curves mirrored about x 0.
 */
export const trousers = (colour: string) =>
  thing(150, 270, [
    path('M-62-268H62L74 0H14L0-170L-14 0H-74Z', cloth(colour)),
    rect(-64, -270, 128, 22, shade(colour, -0.2), 5),
    circle(0, -258, 5, '#E8C46B'),
    line('M0-248V-176M-56-240Q-44-216-26-220M56-240Q44-216 26-220', shade(colour, -0.3), 3),
  ]);

/**
 * The plain shirt is a single outline with its sleeves; hoodie and down jacket have separate
 * sleeves, drawn before the body so that it hides the joints. Side is -1 or 1 and mirrors a path,
 * turning 132 into -132, and the sleeve on the positive side is darker. Details of the chosen kind
 * follow at the end; a new kind would get the sleeves but no details until a block is added.
 */
export const shirt = (colour: string, kind: 'shirt' | 'hoodie' | 'down' = 'shirt') =>
  thing(270, 240, [
    kind === 'shirt'
      ? path(
          'M-50-232L-128-186L-106-96L-78-106V-10Q-78 0-68 0H68Q78 0 78-10V-106L106-96L128-186L50-232Q0-206-50-232Z',
          cloth(colour),
        )
      : [
          [-1, 1].map((side) =>
            path(
              `M${side * 56}-228L${side * 104}-196L${side * 132}-30L${side * 98}-20L${side * 66}-150Z`,
              cloth(shade(colour, side > 0 ? -0.12 : 0.04), 40),
            ),
          ),
          [-1, 1].map((side) =>
            path(
              `M${side * 130}-44L${side * 133}-26L${side * 97}-16L${side * 95}-34Z`,
              shade(colour, -0.26),
            ),
          ),
          path(
            'M-52-232L-78-216V-10Q-78 0-68 0H68Q78 0 78-10V-216L52-232Q0-206-52-232Z',
            cloth(colour),
          ),
        ],
    kind === 'shirt' && [
      path('M-50-232L-10-188L-34-170L-56-206ZM50-232L10-188L34-170L56-206Z', shade(colour, 0.5)),
      line('M0-188V0', shade(colour, -0.2), 3),
      [-156, -112, -68, -24].map((y) => circle(7, y, 4, white)),
      rect(24, -150, 38, 40, shade(colour, 0.2), 4),
    ],
    kind === 'hoodie' && [
      path(
        'M-54-232C-50-178 50-178 54-232C70-200 40-150 0-150S-70-200-54-232Z',
        shade(colour, -0.16),
      ),
      line('M-14-152v48M14-152v48', white, 4),
      path('M-44-74H44L54-26H-54Z', shade(colour, -0.12)),
      rect(-78, -12, 156, 12, shade(colour, -0.2), 5),
    ],
    kind === 'down' && [
      [-176, -136, -96, -56, -20].map((y) =>
        line(`M-76 ${y}Q0 ${y + 12} 76 ${y}`, shade(colour, -0.24), 4),
      ),
      line('M0-210V0', '#E8E8EE', 5),
      path('M-50-234Q0-206 50-234L44-200Q0-180-44-200Z', shade(colour, -0.2)),
    ],
  ]);

/**
 * The pleats fan out with the cloth: a line at 40 runs from x 36 at the waist to 84 at the hem.
 * The waistband is drawn before them but ends at -162, above their start at -160.
 */
export const skirt = (colour: string) =>
  thing(220, 180, [
    path('M-52-178H52L110-14Q0 14-110-14Z', cloth(colour)),
    rect(-56, -180, 112, 18, shade(colour, -0.2), 5),
    [-40, -14, 14, 40].map((x) => line(`M${x * 0.9}-160L${x * 2.1}-6`, shade(colour, -0.2), 3)),
  ]);

/**
 * The side scales come in mirrored pairs and precede the body, which hides their bases, whereas
 * the crown is drawn over it. The white flesh lies 7 inside the pale ellipse, leaving an even edge
 * of peel.
 */
export const dragonFruit = () =>
  thing(180, 200, [
    [
      [-70, -90, -50],
      [70, -90, 50],
      [-60, -140, -34],
      [60, -140, 34],
      [-76, -46, -70],
      [76, -46, 70],
    ].map(([x, y, turn]) =>
      place(
        x,
        y,
        path('M-14 20Q-8-26 0-40Q10-26 14 20Z', fade(90, [0, '#9CCB52'], [1, '#E8508A'])),
        1,
        turn,
      ),
    ),
    ellipse(
      0,
      -90,
      78,
      88,
      radial(0.36, 0.3, 0.8, [0, '#FF8FB8'], [0.6, '#E8508A'], [1, '#B82F6B']),
    ),
    [-24, 0, 24].map((x) =>
      path(`M${x - 10}-164Q${x}-204 ${x * 1.4}-206Q${x + 8}-190 ${x + 10}-164Z`, '#8CC04A'),
    ),
    ellipse(8, -82, 56, 64, '#FFE3EE'),
    ellipse(8, -82, 49, 57, white),
    Array.from({ length: 46 }, (_, at) => {
      // Lays the seeds in a spiral: a turn of 2.4 radians, about 137 degrees, keeps them from
      // lining up, and the square root spreads them evenly over the area instead of crowding the
      // middle. The first falls on the centre at 8, -82; the last has r about 0.99, and radii of
      // 43 and 51 keep it within the flesh.
      const [angle, r] = [at * 2.4, Math.sqrt(at / 46)];
      return ellipse(
        8 + Math.cos(angle) * 43 * r,
        -82 + Math.sin(angle) * 51 * r,
        2.3,
        3.2,
        '#3A2A34',
      );
    }),
  ]);

/**
 * The stem starts at -116, just under the fruit's top at -120, so the circle drawn after it covers
 * its foot.
 */
export const litchi = () =>
  thing(130, 130, [
    path('M0-116C4-134 20-136 26-132', 'none', {
      stroke: '#8A5A3A',
      'stroke-width': 6,
      'stroke-linecap': 'round',
    }),
    circle(0, -60, 60, radial(0.36, 0.3, 0.8, [0, '#F7768A'], [0.6, '#D63A55'], [1, '#9C2440'])),
    Array.from({ length: 24 }, (_, at) => {
      // The same spiral as the seeds of dragonFruit, with the radius already included. The
      // outermost bump lies about 51 from the centre and is 4.6 in radius, so it stays inside the
      // skin's 60.
      const [angle, r] = [at * 2.4, Math.sqrt(at / 24) * 52];
      return circle(Math.cos(angle) * r, -60 + Math.sin(angle) * r, 4.6, '#FF9BA8', {
        'fill-opacity': '.5',
      });
    }),
  ]);

/**
 * A stripe is the area between two curves bulging by 1.9 and 1.5 times x, so outer stripes are
 * wider. At x 0 both curves coincide and only the stroke of 7 remains visible, which is why it
 * can't be dropped. The stripes start and end 2 beyond the melon, and the clip trims them to its
 * outline.
 */
export const wholeMelon = () =>
  thing(240, 214, [
    path('M4-204C8-224 26-220 30-212', 'none', {
      stroke: '#7A8F3A',
      'stroke-width': 7,
      'stroke-linecap': 'round',
    }),
    ellipse(
      0,
      -102,
      120,
      102,
      radial(0.36, 0.28, 0.8, [0, '#8CD468'], [0.6, '#46A04A'], [1, '#246B38']),
    ),
    clip(
      ellipse(0, -102, 120, 102, '#000'),
      [-84, -44, 0, 44, 84].map((x) =>
        path(`M0-206Q${x * 1.9}-102 0 2Q${x * 1.5}-102 0-206Z`, '#1F6B34', {
          'fill-opacity': '.7',
          stroke: '#1F6B34',
          'stroke-width': 7,
          'stroke-opacity': '.5',
        }),
      ),
    ),
    ellipse(-44, -160, 26, 14, white, { 'fill-opacity': '.3', transform: 'rotate(-28 -44 -160)' }),
  ]);

/**
 * The ribs are laid from the outside in, with the middle one last, so that each overlaps its outer
 * neighbour. Each has its own highlight, which makes the grooves. The stem comes first and its
 * foot vanishes behind them.
 */
export const pumpkin = () =>
  thing(240, 190, [
    path('M-8-150C-10-180 10-190 22-186L16-148Z', '#6B8F3A'),
    [
      [-78, 46],
      [78, 46],
      [-42, 56],
      [42, 56],
      [0, 50],
    ].map(([x, r]) =>
      ellipse(
        x,
        -78,
        r,
        78,
        radial(0.36, 0.26, 0.8, [0, '#FFC46B'], [0.6, '#F2922E'], [1, '#C4601E']),
      ),
    ),
  ]);

/**
 * Three leaves over one another: the broad one behind, then left, then right, which laps over the
 * left. The ribs are one path with two strokes and must come last to lie on both front leaves.
 */
export const cabbage = () =>
  thing(170, 230, [
    path(
      'M-60-10C-100-90-96-190-50-222Q0-240 50-222C96-190 100-90 60-10Q0 10-60-10Z',
      fade(90, [0, '#9CD05A'], [0.6, '#D3EBA4'], [1, '#F7FAEC']),
    ),
    path(
      'M-14-6C-60-90-70-170-30-214C-6-190 10-120 6-6Z',
      fade(90, [0, '#B4DC72'], [0.6, '#E9F5CE'], [1, white]),
    ),
    path(
      'M14-6C60-90 74-160 40-210C10-180-4-110 0-6Z',
      fade(90, [0, '#A6D464'], [0.6, '#E3F2C4'], [1, white]),
    ),
    line('M-12-20C-22-90-30-150-28-196M14-20C26-90 40-150 38-190', white, 5, {
      'stroke-opacity': '.8',
    }),
  ]);

/**
 * The three leaves fan out by -26, 0 and 26 degrees from points close together at y -170. Their
 * lower ends reach to about -160 and are hidden by the root drawn after them. The green shoulder
 * repeats the root's top curve and needs the same change if that is altered.
 */
export const radish = () =>
  thing(110, 250, [
    [-24, 0, 24].map((x, at) =>
      place(
        x * 0.4,
        -170,
        path(
          'M-6 10C-30-40-18-76 0-80C18-76 30-40 6 10Z',
          fade(90, [0, '#7CBF4A'], [1, '#A9D874']),
        ),
        1,
        (at - 1) * 26,
      ),
    ),
    path(
      'M-38-150C-44-176 44-176 38-150C44-70 16-10 0 0C-16-10-44-70-38-150Z',
      fade(0, [0, '#F4F6F4'], [0.3, white], [1, '#CFD8D3']),
    ),
    path('M-38-150C-44-176 44-176 38-150L37-130Q0-120-37-130Z', '#C9E4A4'),
    line('M-26-100h18M8-70h16M-18-50h12', '#C9D2CC', 3),
  ]);

/**
 * The root's body is drawn first and the round cut face covers its right end. Seven holes take
 * whole degrees near 360 / 7; they lie between 19 and 41 from the centre, clear of both the middle
 * hole of 10 and the edge at 54.
 */
export const lotusRoot = () =>
  thing(250, 150, [
    path(
      'M-118-60C-118-110-60-116-44-84C-26-116 44-116 54-76L44-20C20 8-30 2-44-28C-66 0-118-6-118-60Z',
      fade(80, [0, '#F7E6D2'], [1, '#D9B48C']),
    ),
    circle(74, -74, 54, '#FBF2E6', { stroke: '#D9B48C', 'stroke-width': 6 }),
    circle(74, -74, 10, '#C99E72'),
    [0, 51, 103, 154, 206, 257, 309].map((turn) =>
      place(74, -74, ellipse(0, -30, 8, 11, '#C99E72'), 1, turn),
    ),
  ]);

/**
 * Top, side and front are three faces meeting at 74, -96, so that corner has to stay common to
 * all. The cuts divide the front's 174 into three parts of 58, at -42 and 16, and the level line
 * halves its height, making six pieces.
 */
export const tofu = () =>
  thing(220, 140, [
    path('M-100-96L-60-136H110L74-96Z', white),
    path('M74-96L110-136V-44L74 0Z', '#E0D9C8'),
    rect(-100, -96, 174, 96, fade(30, [0, '#FFFDF6'], [1, '#F0E9D8']), 6),
    [-42, 16].map((x) => line(`M${x}-94V-2`, '#E0D6BF', 3)),
    line('M-98-48H72', '#E0D6BF', 3),
  ]);
