/** Machines for the house and the pocket. All stand on 0 0. */
import {
  circle,
  clip,
  ellipse,
  glyph,
  gradient,
  line,
  path,
  place,
  rect,
  text,
} from '../pictures/kit';
import { fade, radial, round, shade } from './light';
import { put, thing, type Thing } from './things';

const white = '#FFFFFF';
/**
 * A cabinet lit from one side: lightest a quarter of the way along, its own colour at 0.6, darker
 * at the far edge. x and y are the upper corner, so a body that reaches the ground needs y equal
 * to minus its height; several stop a little short to leave room for feet.
 */
const body = (x: number, y: number, w: number, h: number, fill: string, r = 12) =>
  rect(
    x,
    y,
    w,
    h,
    fade(0, [0, shade(fill, 0.1)], [0.25, shade(fill, 0.3)], [0.6, fill], [1, shade(fill, -0.16)]),
    r,
  );
/**
 * A see-through white patch laid over a finished surface, so it has to come after what it shines
 * on.
 */
const gleam = (d: string, opacity = 0.35) => path(d, white, { 'fill-opacity': opacity });
/**
 * A pane with a slanted streak of light. The streak's lower end runs past the left edge by 0.06 of
 * the width, about 11 on a pane of 186, so it is clipped to the same rounded shape as the pane.
 * Change the two rectangles together.
 */
const glass = (
  x: number,
  y: number,
  w: number,
  h: number,
  r = 8,
  one = '#4A5068',
  two = '#1F2233',
) => [
  rect(x, y, w, h, gradient(60, one, two), r),
  clip(
    rect(x, y, w, h, '#000', r),
    path(`M${x + w * 0.2} ${y}h${w * 0.26}L${x + w * 0.2} ${y + h}h${-w * 0.26}Z`, white, {
      'fill-opacity': '.12',
    }),
  ),
];

/**
 * As in the other drawings here, the first two numbers are the room the machine takes, with 0 0 in
 * the middle of its foot and y negative upwards. Callers scale by them. The metal band comes after
 * pot and lid because it hides the seam where they overlap, between -120 and -118.
 */
export const riceCooker = (colour: string) =>
  thing(220, 190, [
    path('M-96-120H96C106-60 96-16 78-6H-78C-96-16-106-60-96-120Z', round(colour)),
    path('M-100-118C-96-170-50-188 0-188S96-170 100-118Z', round(shade(colour, 0.3))),
    rect(-104, -126, 208, 14, round('#C9CED8'), 7),
    rect(-34, -190, 68, 14, '#4A4E5C', 7),
    rect(-44, -94, 88, 62, '#2B2E3C', 10),
    text('煮饭', 0, -66, { size: 20, fill: '#7FE3D0', weight: 'bold', anchor: 'middle' }),
    [-24, 0, 24].map((x) => circle(x, -46, 5, '#F2F4F8')),
    [-70, 70].map((x) => rect(x - 12, -8, 24, 8, '#4A4E5C', 3)),
  ]);

/**
 * The handle is an open stroke drawn first, so that the body covers both its ends.
 */
export const kettle = (colour: string) =>
  thing(190, 214, [
    path('M40-170C100-178 106-60 56-44', 'none', {
      stroke: '#3F4352',
      'stroke-width': 16,
      'stroke-linecap': 'round',
    }),
    path('M-44-184H44C58-120 66-60 66-22H-66C-66-60-58-120-44-184Z', round(colour)),
    path('M-42-176L-82-150L-54-120Z', shade(colour, 0.1)),
    rect(-46, -196, 92, 16, '#3F4352', 8),
    circle(0, -204, 10, '#3F4352'),
    rect(-72, -22, 144, 22, '#3F4352', 8),
    gleam('M-34-170h12L-38-34h-14Z', 0.4),
  ]);

/**
 * One blade and one wire are drawn from the hub outwards and then turned: five blades by 72
 * degrees, eighteen wires by 20, a full circle each time. The wires lie over the blades and begin
 * at 22, just outside the hub of 21, which is painted last to cover the roots of the blades.
 */
export const fan = (colour: string) =>
  thing(190, 280, [
    rect(-6, -130, 12, 110, round('#D8DCE6')),
    ellipse(0, -12, 62, 12, shade(colour, -0.1)),
    ellipse(0, -18, 62, 12, shade(colour, 0.5)),
    circle(0, -186, 92, shade(colour, 0.74), { stroke: colour, 'stroke-width': 7 }),
    [0, 72, 144, 216, 288].map((turn) =>
      place(
        0,
        -186,
        path(
          'M0 0C-34-20-38-64-8-76C18-74 22-30 0 0Z',
          fade(60, [0, shade(colour, 0.4)], [1, colour]),
        ),
        1,
        turn,
      ),
    ),
    Array.from({ length: 18 }, (_, at) =>
      place(0, -186, line('M0-22V-88', white, 1.6, { 'stroke-opacity': '.75' }), 1, at * 20),
    ),
    circle(0, -186, 21, round(white)),
  ]);

/**
 * The water is drawn wider than the door, from -70 to 70, and cut to the glass of radius 66. The
 * clip repeats the circle of the glass, so both must move or grow together.
 */
export const washer = (colour = '#EEF1F6') =>
  thing(210, 260, [
    body(-105, -260, 210, 260, colour),
    rect(-105, -260, 210, 48, shade(colour, -0.08), 12),
    rect(-90, -248, 54, 24, white, 5),
    circle(70, -236, 13, '#B4BAC8'),
    [10, 28].map((x) => rect(x, -242, 12, 12, '#7FA8D8', 3)),
    circle(0, -104, 78, '#B9C0CE'),
    circle(0, -104, 66, radial(0.35, 0.3, 0.8, [0, '#A9D6F0'], [0.6, '#4F7FA8'], [1, '#2B4464'])),
    clip(circle(0, -104, 66, '#000'), [
      path('M-70-92C-30-112 10-72 70-100V-30H-70Z', '#CFEAF8', { 'fill-opacity': '.7' }),
      path('M-30-170h24L-50-40h-24Z', white, { 'fill-opacity': '.28' }),
    ]),
  ]);

/**
 * The line at 0 parts the two doors and the handles sit 8 away on either side. The body ends at
 * -4, and the feet begin at -6 to overlap it.
 */
export const fridge = (colour: string) =>
  thing(190, 330, [
    body(-95, -330, 190, 326, colour, 14),
    [-70, 60].map((x) => rect(x, -6, 14, 6, '#3F4352')),
    line('M0-322V-12', shade(colour, -0.4), 3),
    [-16, 8].map((x) => rect(x, -220, 8, 96, shade(colour, 0.6), 4)),
    rect(-72, -280, 34, 44, '#2B2E3C', 5),
    text('3°', -55, -252, { size: 18, fill: '#8FE0F2', anchor: 'middle' }),
    gleam('M34-322h26L20-12H4Z', 0.16),
  ]);

/**
 * The keys form three columns at 78, 98 and 118 with rows 18 apart from -92 to -56; the dial sits
 * below the middle column.
 */
export const microwave = (colour: string) =>
  thing(280, 164, [
    body(-140, -160, 280, 154, colour),
    [-110, 96].map((x) => rect(x, -8, 16, 8, '#3F4352')),
    glass(-126, -146, 186, 126, 10),
    rect(48, -136, 7, 104, '#D8DCE6', 3),
    text('12:30', 98, -118, { size: 22, fill: '#FFB35C', weight: 'bold', anchor: 'middle' }),
    [0, 1, 2].map((r) =>
      [78, 98, 118].map((x) => circle(x, -92 + r * 18, 5.5, shade(colour, -0.3))),
    ),
    circle(98, -32, 12, shade(colour, 0.6)),
  ]);

/**
 * The drawer is two rectangles: a darker one behind, 4 wider on both sides and 6 lower, shows as
 * the gap around the front one.
 */
export const airFryer = (colour: string) =>
  thing(180, 230, [
    path(
      'M-80-150C-80-212-40-228 0-228S80-212 80-150L86-20Q86 0 70 0H-70Q-86 0-86-20Z',
      round(colour),
    ),
    glass(-44, -206, 88, 40, 16),
    text('180°', 0, -179, { size: 21, fill: '#FFC46B', weight: 'bold', anchor: 'middle' }),
    rect(-72, -132, 144, 112, shade(colour, -0.2), 16, { 'fill-opacity': '.6' }),
    rect(-68, -136, 136, 110, round(shade(colour, 0.1)), 14),
    rect(-17, -112, 34, 88, round('#D8DCE6'), 10),
  ]);

/**
 * The barrel is painted over the top of the grip to hide the joint. Four lines through the centre
 * make the eight spokes of the grille, so turning stops at 135 degrees.
 */
export const hairDryer = (colour: string) =>
  thing(210, 200, [
    path('M-10-110L6 0H50L48-112Z', fade(0, [0, shade(colour, 0.1)], [1, shade(colour, -0.24)])),
    path('M-100-172L-66-176V-116L-100-120Z', '#3F4352'),
    path(
      'M-70-184C-20-206 90-206 100-146C94-92-20-96-70-112Z',
      fade(80, [0, shade(colour, 0.5)], [0.5, colour], [1, shade(colour, -0.24)]),
    ),
    circle(58, -148, 29, shade(colour, -0.1)),
    [0, 45, 90, 135].map((turn) =>
      place(58, -148, line('M-20 0H20', shade(colour, 0.6), 3), 1, turn),
    ),
    rect(16, -78, 20, 30, white, 6),
  ]);

/**
 * The tube goes first because its ends lie inside the motor and the floor head, which then cover
 * them.
 */
export const vacuum = (colour: string) =>
  thing(150, 330, [
    line('M0-250L-20-26', '#C9CED8', 12),
    path('M-74-26H36L44 0H-82Z', round('#3F4352')),
    rect(-70, -10, 104, 6, colour, 3),
    path('M-14-262L36-292L58-256L14-222Z', round('#AEB4C4')),
    circle(30, -262, 32, radial(0.35, 0.3, 0.8, [0, shade(colour, 0.5)], [1, colour])),
    path('M46-300C74-320 76-260 52-242', 'none', {
      stroke: '#3F4352',
      'stroke-width': 12,
      'stroke-linecap': 'round',
    }),
  ]);

/**
 * Hangs rather than stands: the streams of air start at -8 and end at 4, just below the ground
 * line. In their path the minus sign also separates x from y, so a positive y there would run into
 * the number before it and need a space.
 */
export const airCon = () =>
  thing(330, 116, [
    body(-165, -116, 330, 112, '#F4F6FA', 20),
    rect(-150, -36, 300, 16, '#4A5068', 8),
    rect(-150, -33, 300, 5, '#8A92A8', 2),
    text('26°', 118, -66, { size: 26, fill: '#4FA8E0', anchor: 'middle', weight: 'bold' }),
    gleam('M-140-106h200v6h-200Z', 0.8),
    [-90, -20, 50].map((x) => line(`M${x}-8q-10 6 0 12`, '#9FD4F2', 4)),
  ]);

/**
 * The screen lies 6 inside the frame. The hills are not clipped, so their path has to keep to the
 * screen's own edges, -174 to 174 and down to -36.
 */
export const television = () =>
  thing(360, 236, [
    path('M-60-12H60L78 0H-78Z', round('#8A90A0')),
    rect(-12, -34, 24, 26, '#6A7080'),
    rect(-180, -236, 360, 208, '#1E202C', 8),
    rect(-174, -230, 348, 194, gradient(50, '#3F6FB6', '#8A6CF0', '#F29BB0'), 4),
    path('M-174-90L-90-160L-30-110L50-180L174-80V-36H-174Z', '#2B2E5C', { 'fill-opacity': '.6' }),
    circle(96, -186, 17, '#FFF0C2'),
    text('4K', -140, -202, { size: 22, fill: white, weight: 'heavy', anchor: 'middle' }),
  ]);

/**
 * The bright ellipse is the opening of the shade, centred between the rim's ends at -30 -160 and
 * -94 -206 and tilted 36 degrees to follow them. Its centre appears again in the rotation; if one
 * changes without the other, the opening swings away from the shade.
 */
export const deskLamp = (colour: string) =>
  thing(190, 250, [
    path('M-92-178L30-120L-100 0H-190Z', '#FFE9A8', { 'fill-opacity': '.001' }),
    ellipse(40, -10, 56, 12, shade(colour, -0.1)),
    ellipse(40, -16, 56, 12, shade(colour, 0.4)),
    line('M40-18L66-136L-14-224', '#AEB4C4', 10),
    circle(66, -136, 11, shade(colour, -0.2)),
    path(
      'M-40-246L16-206C16-176-8-160-30-160L-94-206C-86-232-64-248-40-246Z',
      fade(60, [0, shade(colour, 0.4)], [1, shade(colour, -0.1)]),
    ),
    ellipse(-62, -182, 40, 12, '#FFEFB8', { transform: 'rotate(36 -62 -182)' }),
  ]);

/**
 * The tinted lower part ends in the same curve as the tank, from 54 -8 round to -54 -8. Reshape
 * the foot in both paths, or the tint will stick out.
 */
export const humidifier = (colour: string) =>
  thing(130, 232, [
    path('M-10-170C-30-200 10-206-6-232C24-214 22-188 12-170Z', white, { 'fill-opacity': '.85' }),
    path(
      'M-50-170H50C66-120 66-40 54-8Q50 0 40 0H-40Q-50 0-54-8C-66-40-66-120-50-170Z',
      round(colour),
    ),
    path(
      'M-62-96C-20-84 20-108 62-96C64-60 60-24 54-8Q50 0 40 0H-40Q-50 0-54-8C-60-24-64-60-62-96Z',
      shade(colour, -0.1),
      { 'fill-opacity': '.5' },
    ),
    rect(-24, -176, 48, 10, white, 5),
    circle(0, -34, 8, white),
  ]);

/**
 * The filling has to follow the slanted glass: the jar narrows from 52 at -232 to 40 at -92, which
 * is about 48 at -186, where the filling begins. A different level needs a new half-width.
 */
export const blender = (colour: string) =>
  thing(130, 264, [
    path('M-52-232H52L40-92H-40Z', fade(0, [0, '#DCEFF4'], [0.3, white], [1, '#B9D6DF'])),
    path('M-48-186H48L40-92H-40Z', fade(0, [0, shade('#F2787F', 0.2)], [1, '#E0565F'])),
    path('M50-214C86-212 84-130 46-126', 'none', { stroke: '#B9D6DF', 'stroke-width': 10 }),
    rect(-56, -246, 112, 18, '#3F4352', 7),
    circle(0, -252, 11, '#3F4352'),
    path('M-42-92H42L58-6Q58 0 50 0H-50Q-58 0-58-6Z', round(colour)),
    circle(0, -42, 18, white),
    rect(-2, -56, 4, 14, colour, 2),
  ]);

export const iron = (colour: string) =>
  thing(240, 150, [
    path(
      'M-118-26C-90-90-30-100 60-100H108L114-26Z',
      fade(80, [0, shade(colour, 0.4)], [1, shade(colour, -0.14)]),
    ),
    path(
      'M-40-92C-20-152 90-152 106-98L84-94C70-124 10-124-8-94Z',
      fade(80, [0, '#5A5F72'], [1, '#2F3342']),
    ),
    path('M-120-26H116V-8Q116 0 106 0H-110Q-126-4-120-26Z', round('#C9CED8')),
    circle(60, -62, 15, white),
    path('M-70-50q26-24 60-26v14q-30 4-44 16Z', '#DFF2FB'),
  ]);

/**
 * The rings are twice as wide as high, which lays them flat on the plate: a radius of 58 becomes
 * 69.6 by 34.8. They have no fill, so none hides another.
 */
export const induction = () =>
  thing(250, 150, [
    path('M-90-150H90L124-18H-124Z', fade(60, [0, '#4A4E60'], [1, '#1E202C'])),
    path('M-124-18H124V-6Q124 0 116 0H-116Q-124 0-124-6Z', round('#8A90A0')),
    [58, 40, 22].map((r) =>
      ellipse(0, -92, r * 1.2, r * 0.6, 'none', {
        stroke: '#FF8A5C',
        'stroke-width': 3,
        'stroke-opacity': '.9',
      }),
    ),
    text('2100W', 0, -28, { size: 17, fill: '#FFB35C', weight: 'bold', anchor: 'middle' }),
    [-84, -60, 60, 84].map((x) => circle(x, -34, 5, '#B4BAC8')),
  ]);

/**
 * One y makes a whole knob, the pointer reaching from 13 above its centre to 1 above. The racks
 * stay between -112 and 44, within the lit window.
 */
export const oven = (colour: string) =>
  thing(270, 196, [
    body(-135, -190, 270, 182, colour, 14),
    [-110, 92].map((x) => rect(x, -10, 18, 10, '#3F4352')),
    rect(-122, -150, 176, 128, '#3A2A24', 10),
    rect(-114, -142, 160, 112, gradient(90, '#FFB45C', '#D9662E'), 8),
    [-112, -74].map((y) => line(`M-112 ${y}H44`, '#7A4A2E', 4)),
    rect(-116, -172, 164, 10, '#D8DCE6', 5),
    [-140, -94, -48].map((y) => [
      circle(94, y, 16, '#E6E9F0'),
      rect(92, y - 13, 4, 12, '#4A4E5C', 2),
    ]),
  ]);

/**
 * Eight columns 14 apart run from -49 to 49, centred on the body; another number of columns needs
 * another start.
 */
export const airPurifier = () =>
  thing(150, 260, [
    body(-75, -260, 150, 258, '#F4F6FA', 22),
    rect(-75, -260, 150, 30, '#DDE2EC', 20),
    Array.from({ length: 9 }, (_, r) =>
      Array.from({ length: 8 }, (_, c) => circle(-49 + c * 14, -130 + r * 13, 3.4, '#B4BAC8')),
    ),
    circle(0, -184, 27, '#E4F6EE', { stroke: '#4CC29A', 'stroke-width': 5 }),
    text('优', 0, -175, { size: 25, fill: '#2F9E72', weight: 'bold', anchor: 'middle' }),
  ]);

/**
 * The side wall has a straight top and an arc of 128 by 34 at the bottom, the same as the lower
 * ellipse. The upper ellipse is painted afterwards to hide the straight edge and close the drum.
 */
export const robotVacuum = () =>
  thing(260, 120, [
    ellipse(0, -34, 128, 34, '#AEB4C4'),
    path('M-128-62V-34A128 34 0 0 0 128-34V-62Z', round('#DDE2EC')),
    ellipse(0, -62, 128, 36, fade(60, [0, white], [1, '#E6E9F0'])),
    ellipse(0, -78, 38, 13, '#8A92A8'),
    ellipse(0, -86, 38, 13, '#4A5068'),
    circle(-64, -54, 8, '#5AB6F2'),
  ]);

// ---------------------------------------------------------------- for the pocket

export const phone = (colour: string, wall: [string, string]) =>
  thing(236, 270, [
    place(
      56,
      0,
      [
        rect(-62, -250, 124, 250, round(colour), 20),
        rect(-50, -238, 50, 54, shade(colour, 0.2), 15),
        [
          [-35, -222],
          [-15, -222],
          [-35, -200],
        ].map(([x, y]) => [circle(x, y, 9, '#22242F'), circle(x - 2, y - 2, 3, '#6A7AA8')]),
        circle(-15, -200, 4, '#FFE9A8'),
      ],
      1,
      5,
    ),
    place(
      -52,
      0,
      [
        rect(-66, -268, 132, 268, '#1E202C', 22),
        rect(-60, -262, 120, 256, gradient(60, ...wall), 17),
        circle(26, -120, 56, white, { 'fill-opacity': '.22' }),
        circle(-20, -70, 40, white, { 'fill-opacity': '.16' }),
        text('08:18', 0, -204, { size: 27, fill: white, anchor: 'middle', weight: 'bold' }),
        text('星期六', 0, -184, { size: 11, fill: white, anchor: 'middle' }),
        circle(0, -251, 4, '#1E202C'),
      ],
      1,
      -2,
    ),
  ]);

/**
 * Icons fill two rows of four: number 5 lands in column 1 of row 1, at x -56 and y -114. The list
 * of colours must be as long as the number of icons.
 */
export const tablet = (wall: [string, string]) =>
  thing(320, 226, [
    rect(-160, -226, 320, 222, '#2A2D3A', 16),
    rect(-150, -216, 300, 202, gradient(40, ...wall), 9),
    circle(90, -60, 90, white, { 'fill-opacity': '.16' }),
    Array.from({ length: 8 }, (_, at) =>
      rect(
        -120 + (at % 4) * 64,
        -176 + Math.floor(at / 4) * 62,
        42,
        42,
        ['#FF8A6B', '#FFD36E', '#7FD2AB', '#8FB6FF', '#FFFFFF', '#C8A6F0', '#FF9BB3', '#6FC8E8'][
          at
        ],
        11,
      ),
    ),
    rect(-70, -46, 140, 22, white, 11, { 'fill-opacity': '.3' }),
  ]);

/**
 * The case comes after the buds and covers the lower ends of their stems, so they seem to stick in
 * it. The sign of x turns both tips inward, to -31 and 31.
 */
export const earbuds = (colour: string) =>
  thing(210, 170, [
    [-42, 42].map((x) => [
      rect(x - 8, -134, 16, 52, round(white), 8),
      circle(x, -138, 21, radial(0.35, 0.3, 0.8, [0, white], [1, '#C9CED8'])),
      ellipse(x + (x < 0 ? 11 : -11), -138, 7, 11, '#4A4E5C'),
    ]),
    path('M-92-92C-92-104 92-104 92-92L96-80H-96Z', shade(colour, -0.2)),
    rect(-98, -92, 196, 92, round(colour), 40),
    circle(0, -44, 5, '#5FD2A0'),
  ]);

/**
 * Three of the four lamps are lit; the last is white and faint.
 */
export const powerBank = (colour: string) =>
  thing(140, 230, [
    body(-70, -230, 140, 230, colour, 24),
    text('20000', 0, -128, { size: 34, fill: white, weight: 'heavy', anchor: 'middle' }),
    text('mAh', 0, -100, { size: 20, fill: white, anchor: 'middle' }),
    [0, 1, 2, 3].map((at) =>
      circle(-27 + at * 18, -60, 5, at < 3 ? '#7FF0C0' : white, {
        'fill-opacity': at < 3 ? '1' : '.4',
      }),
    ),
    [-34, 6].map((x) => rect(x, -222, 28, 9, '#22242F', 4)),
  ]);

/**
 * The cable is a stroke without fill, since a filled open curve would close into a solid patch. It
 * lies beneath the plug and the connectors.
 */
export const charger = () =>
  thing(230, 190, [
    path('M30-70C120-70 126-20 60-14S-90-20-70-4', 'none', {
      stroke: '#E6E9F0',
      'stroke-width': 10,
      'stroke-linecap': 'round',
    }),
    rect(-100, -176, 112, 112, fade(40, [0, white], [1, '#D5DAE4']), 22),
    [-62, -38].map((x) => rect(x, -190, 9, 22, '#AEB4C4', 2)),
    glyph('lightning', -44, -120, 54, '#F5A623'),
    rect(4, -82, 40, 22, '#DDE2EC', 6),
    rect(-84, -14, 34, 18, '#C9CED8', 4),
  ]);

/**
 * Nine columns 12 apart span -48 to 48, and ten rows end at -42, above the light strip at -34.
 */
export const speaker = (colour: string) =>
  thing(150, 200, [
    rect(-70, -196, 140, 196, round(colour), 46),
    Array.from({ length: 10 }, (_, r) =>
      Array.from({ length: 9 }, (_, c) =>
        circle(-48 + c * 12, -150 + r * 12, 2.6, shade(colour, -0.4), { 'fill-opacity': '.7' }),
      ),
    ),
    ellipse(0, -186, 44, 9, '#2B2E3C'),
    ellipse(0, -187, 30, 5, '#5AD0F2'),
    rect(-64, -34, 128, 4, shade(colour, 0.5), 2, { 'fill-opacity': '.5' }),
  ]);

/**
 * The antennas lean by -9, -3, 3 and 9 degrees. The 1.5 is the middle of the indexes 0 to 3, so a
 * fifth antenna would need 2. Their feet are at -50, and the casing, which starts at -56, hides
 * them.
 */
export const router = () =>
  thing(250, 170, [
    [-86, -30, 30, 86].map((x, at) =>
      place(x, -50, rect(-5, -118, 10, 118, round('#4A4E5C'), 5), 1, (at - 1.5) * 6),
    ),
    path(
      'M-112-56H112L124-14Q124 0 110 0H-110Q-124 0-124-14Z',
      fade(60, [0, white], [1, '#D5DAE4']),
    ),
    [-80, -60, -40].map((x) => circle(x, -24, 5, '#5FD2A0')),
    glyph('wifi-high', 72, -28, 34, '#4A8DFF'),
  ]);

/**
 * The body starts at -154 and covers the last 4 of the metal plug, so no gap shows between them.
 */
export const usbStick = (colour: string) =>
  thing(100, 220, [
    rect(-26, -220, 52, 70, round('#C9CED8'), 4),
    [-14, 4].map((x) => rect(x, -204, 10, 12, '#6A7080', 2)),
    body(-40, -154, 80, 154, colour, 16),
    text('128G', 0, -70, { size: 26, fill: white, weight: 'heavy', anchor: 'middle' }),
    circle(0, -22, 8, shade(colour, -0.4)),
  ]);

/**
 * The art stands at -44 and is 92 high, so it ends at -136, well below the camera block. Its width
 * follows from its own proportions and is not clipped: anything wider than about 1.45 times its
 * height would reach past the case.
 */
export const phoneCase = (colour: string, art: Thing) =>
  thing(134, 260, [
    rect(-67, -260, 134, 260, round(colour), 26),
    rect(-55, -248, 56, 60, shade(colour, -0.4), 16),
    [
      [-39, -231],
      [-15, -231],
      [-39, -207],
    ].map(([x, y]) => circle(x, y, 9, '#22242F')),
    put(art, 0, -44, 92),
  ]);

/**
 * An outlet is built around its x, with slots mirrored about it. They are 64 apart; a fourth at 80
 * would cover the two small ports at 70.
 */
export const socket = () =>
  thing(330, 96, [
    path('M-150-44C-190-44-180-4-140-4', 'none', { stroke: '#C9CED8', 'stroke-width': 9 }),
    rect(-150, -92, 300, 88, fade(90, [0, white], [1, '#DDE2EC']), 20),
    [-112, -48, 16].map((x) => [
      rect(x - 24, -76, 48, 56, '#EDF0F5', 8),
      [-10, 6].map((dx) => rect(x + dx, -62, 4, 14, '#4A4E5C', 2)),
      path(`M${x - 8} -34l-7-8M${x + 8} -34l7-8`, 'none', { stroke: '#4A4E5C', 'stroke-width': 4 }),
    ]),
    [-70, -46].map((y) => rect(70, y, 26, 10, '#4A4E5C', 3)),
    rect(110, -66, 26, 36, '#F2524B', 6),
  ]);

/**
 * The grip begins at -120 and the motor housing ends at -116, so they overlap by 4 and leave no
 * gap.
 */
export const drill = (colour: string) =>
  thing(260, 210, [
    path('M-130-156H-60V-148H-130Z', '#AEB4C4'),
    path('M-66-170H-36V-134H-66Z', '#3F4352'),
    path(
      'M-40-188H80Q104-188 104-152T80-116H-40Z',
      fade(90, [0, shade(colour, 0.3)], [1, shade(colour, -0.12)]),
    ),
    path('M24-120H74L92-34H40Z', round(shade(colour, -0.1))),
    path('M16-118H34L42-78H26Z', '#2B2E3C'),
    rect(16, -44, 100, 44, round('#3F4352'), 8),
    text('20V', 66, -14, { size: 22, fill: white, weight: 'heavy', anchor: 'middle' }),
    [30, 46, 62].map((x) => line(`M${x}-172v28`, '#2B2E3C', 4)),
  ]);

/**
 * Tape and marks go first and vanish under the case from about x -40 on. Every fifth mark is 10
 * long and the others 6: mark 5 at x -45 is the last long one in sight, while mark 10 is hidden.
 */
export const tapeMeasure = (colour: string) =>
  thing(210, 140, [
    rect(-105, -18, 140, 14, '#FFE27A', 2),
    Array.from({ length: 11 }, (_, at) => rect(-100 + at * 11, -18, 2, at % 5 ? 6 : 10, '#4A3A1E')),
    rect(-108, -24, 8, 24, '#AEB4C4', 2),
    path(
      'M-40 0V-90Q-40-140 20-140H60Q105-140 105-90V-16Q105 0 90 0Z',
      fade(40, [0, shade(colour, 0.3)], [1, shade(colour, -0.14)]),
    ),
    circle(34, -72, 38, '#2B2E3C'),
    text('5m', 34, -60, { size: 32, fill: '#FFE27A', weight: 'heavy', anchor: 'middle' }),
  ]);
