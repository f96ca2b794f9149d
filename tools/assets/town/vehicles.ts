/** The freight fleet from the side, on a clear ground. */
import { circle, ellipse, line, path, plate, rect, text, type Content } from '../pictures/kit';
import type { Picture } from './families';
import { fade, radial, scene, shade } from './light';

/**
 * Shared by the whole fleet. The longest lorry takes 318 + 8 + 104 = 430, which leaves 25 on
 * either side.
 */
const [W, H] = [480, 300];
/**
 * Where the tyres touch the ground; bodies, cabs and wheels are all measured up from here.
 */
const floor = 262;

/**
 * Tyre, rim and hub share a centre one radius above the floor, so a wheel of any size stands on
 * it.
 */
const wheel = (x: number, r: number) => [
  circle(x, floor - r, r, radial(0.35, 0.3, 0.8, [0, '#5A5F72'], [1, '#22242F'])),
  circle(x, floor - r, r * 0.55, fade(50, [0, '#F2F4F8'], [1, '#A3AABB'])),
  circle(x, floor - r, r * 0.18, '#6A7080'),
];
const pane = (d: string) => path(d, fade(60, [0, '#CFEAF8'], [1, '#6FA3C4']));
/**
 * Takes the full width and halves it for the ellipse. It belongs first in a vehicle, under the
 * body and wheels.
 */
const ground = (x: number, w: number) =>
  ellipse(x, floor, w / 2, 10, radial(0.5, 0.5, 0.5, [0.4, '#1E2A3A', 0.35], [1, '#1E2A3A', 0]));

/** Vans: `long` in pixels, `high` too; rows of windows or closed sides. */
const van = (colour: string, long: number, high: number, closed = true): Content => {
  const left = (W - long) / 2;
  const right = left + long;
  // A van 290 long and 118 high runs from 95 to 385 with its roof at 124.
  const top = floor - 20 - high;
  // The nose keeps fixed distances from `right`, so a longer van only gains length behind the cab.
  // With open sides, `long` has to be above 180: at 290 the two panes are 55 wide and start 65
  // apart. Sill and wheels come last, over the body's lower edge.
  return [
    ground(W / 2, long * 1.06),
    path(
      `M${left} ${floor - 24}V${top + 22}Q${left} ${top} ${left + 22} ${top}H${right - 92}Q${right - 66} ${top} ${right - 50} ${top + 34}L${right - 34} ${top + high * 0.48}Q${right} ${top + high * 0.56} ${right} ${top + high * 0.78}V${floor - 24}Q${right} ${floor - 18} ${right - 8} ${floor - 18}H${left + 8}Q${left} ${floor - 18} ${left} ${floor - 24}Z`,
      fade(90, [0, shade(colour, 0.4)], [0.5, colour], [1, shade(colour, -0.12)]),
    ),
    pane(
      `M${right - 120} ${top + 14}H${right - 90}Q${right - 76} ${top + 14} ${right - 66} ${top + 36}L${right - 52} ${top + high * 0.46}H${right - 120}Z`,
    ),
    !closed &&
      [0, 1].map((at) =>
        pane(
          `M${left + 22 + at * ((long - 160) / 2)} ${top + 14}h${(long - 180) / 2}V${top + high * 0.46}h${-(long - 180) / 2}Z`,
        ),
      ),
    closed && rect(left + 18, top + 20, long - 156, high * 0.56, shade(colour, -0.05), 6),
    line(`M${right - 130} ${top + 20}V${floor - 28}`, shade(colour, -0.24), 2),
    rect(right - 120, top + high * 0.58, 22, 6, shade(colour, -0.35), 3),
    ellipse(right - 10, top + high * 0.74, 9, 11, '#FFF0C2'),
    rect(left, top + high * 0.6, 8, 26, '#E8503F', 3),
    rect(left - 4, floor - 26, long + 8, 10, '#4A4E5C', 5),
    wheel(left + 62, 27),
    wheel(right - 68, 27),
  ];
};

/** Lorries: a cab to the right, and behind it a box, a flat bed or a fenced one. */
const lorry = (
  colour: string,
  long: number,
  high: number,
  load: 'box' | 'flat' | 'fence',
  word = '',
): Content => {
  // Grows with the load but stays between 86 and 104: a height of 30 gives 86, 112 gives 89.6 and
  // 150 stops at 104.
  const cab = Math.max(86, Math.min(104, high * 0.8));
  const total = long + cab + 8;
  const left = (W - total) / 2;
  // The top of the frame, on which a box stands and from which the side boards and fence rise.
  const bed = floor - 46;
  // The cab starts 8 behind the end of the load and is at least 104 high, so a flat lorry, whose
  // `high` is small, still gets a full cab. With 150 the cab top is at 115 and the box top at 66,
  // well above it.
  const [x, cabTop] = [left + long + 8, floor - 30 - Math.max(104, high * 0.78)];
  const r = high > 130 ? 26 : 23;
  // 'flat' gets low side boards, 'fence' the same boards with rails and posts above them, and
  // 'box' neither. A load longer than 200 adds a second rear wheel, set a full wheel plus 6
  // further on, so the two don't touch.
  return [
    ground(W / 2, total * 1.05),
    rect(left + 4, bed, total - 20, 14, '#3F4352', 3),
    load === 'box' && [
      rect(left, bed - high, long, high, fade(90, [0, '#FFFFFF'], [1, '#DCE1EA']), 6),
      rect(left, bed - high * 0.34, long, high * 0.16, colour),
      Array.from({ length: Math.floor(long / 34) }, (_, at) =>
        line(`M${left + 18 + at * 34} ${bed - high + 8}V${bed - 6}`, '#B9C0CE', 2, {
          'stroke-opacity': '.6',
        }),
      ),
      word &&
        text(word, left + long / 2, bed - high * 0.54, {
          size: Math.min(34, high * 0.26),
          fill: colour,
          weight: 'heavy',
          anchor: 'middle',
        }),
    ],
    load !== 'box' && [
      rect(
        left,
        bed - 34,
        long,
        36,
        fade(90, [0, shade(colour, 0.2)], [1, shade(colour, -0.1)]),
        3,
      ),
      [0.25, 0.5, 0.75].map((at) =>
        line(`M${left + long * at} ${bed - 32}V${bed}`, shade(colour, -0.3), 3),
      ),
    ],
    load === 'fence' && [
      [0, 1, 2, 3].map((at) =>
        rect(left, bed - high + at * ((high - 40) / 4), long, 7, shade(colour, -0.12), 3),
      ),
      Array.from({ length: 6 }, (_, at) =>
        rect(left + (at * (long - 7)) / 5, bed - high, 7, high - 30, shade(colour, -0.2), 3),
      ),
    ],
    path(
      `M${x} ${floor - 34}V${cabTop + 16}Q${x} ${cabTop} ${x + 16} ${cabTop}H${x + cab * 0.62}Q${x + cab * 0.8} ${cabTop} ${x + cab * 0.86} ${cabTop + 22}L${x + cab} ${cabTop + (floor - cabTop) * 0.48}V${floor - 34}Z`,
      fade(0, [0, shade(colour, 0.3)], [0.5, colour], [1, shade(colour, -0.14)]),
    ),
    pane(
      `M${x + 14} ${cabTop + 16}H${x + cab * 0.62}Q${x + cab * 0.72} ${cabTop + 16} ${x + cab * 0.76} ${cabTop + 30}L${x + cab * 0.88} ${cabTop + (floor - cabTop) * 0.42}H${x + 14}Z`,
    ),
    line(`M${x + cab * 0.62} ${cabTop + 18}V${floor - 38}`, shade(colour, -0.3), 2),
    rect(x + cab * 0.3, cabTop + (floor - cabTop) * 0.52, 20, 6, '#FFFFFF', 3),
    rect(x + cab - 10, floor - 66, 12, 16, '#FFF0C2', 4),
    plate(x - 4, floor - 40, cab + 10, 16, [4, 8, 8, 4], '#4A4E5C'),
    wheel(x + cab * 0.5, r),
    wheel(left + 46, r),
    long > 200 && wheel(left + 46 + r * 2 + 6, r),
  ];
};

/**
 * The order gives the picture names, so an entry put in the middle renumbers those after it; new
 * ones go at the end. The drawings are built once, when the module loads.
 */
const fleet: Content[] = [
  van('#F4F6FA', 290, 118, false),
  van('#5FA8E0', 320, 130),
  van('#F4F6FA', 360, 160),
  lorry('#2D8FE0', 170, 30, 'flat'),
  lorry('#F2784B', 176, 96, 'fence'),
  lorry('#2D8FE0', 184, 106, 'box', '小货'),
  lorry('#3FA878', 214, 118, 'box', '中货'),
  lorry('#F2A63C', 230, 112, 'fence'),
  lorry('#5468D0', 244, 132, 'box', '4米2'),
  lorry('#D9534B', 270, 142, 'box', '6米8'),
  lorry('#4A8C9C', 296, 34, 'flat'),
  lorry('#2D6FC0', 318, 150, 'box', '9米6'),
];

/**
 * Numbers start at 1 and are padded to two digits, `vehicle-01` to `vehicle-12`, so they sort in
 * fleet order.
 */
export const vehicles = (): Picture[] =>
  fleet.map((content, at) => ({
    name: `vehicle-${String(at + 1).padStart(2, '0')}`,
    alpha: true,
    quality: 80,
    draw: () => scene(W, H, content),
  }));
