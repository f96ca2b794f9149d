import {
  circle,
  draw,
  glow,
  paper,
  place,
  plate,
  rect,
  star,
  text,
  tones,
  type Content,
} from './kit';

const { red } = tones;

/** The mark: a shop awning of three stripes whose middle one hangs down, so that it reads as a T. */
export const mark = (cx: number, cy: number, size: number, side: string, middle = paper) =>
  place(
    cx - size / 2,
    cy - size / 2,
    [
      plate(10, 18, 27, 34, [12, 0, 13.5, 13.5], side),
      plate(63, 18, 27, 34, [0, 12, 13.5, 13.5], side),
      plate(36.5, 18, 27, 66, [0, 0, 13.5, 13.5], middle),
    ],
    size / 100,
  );

/** The mark on its red tile, as on a home screen. */
export const logo = (x: number, y: number, size: number): Content => [
  rect(x, y, size, size, glow(red), size * 0.24),
  mark(x + size / 2, y + size / 2, size * 0.86, red.soft),
];

export const wordmark = (cx: number, baseline: number, size: number, fill: string) =>
  text('Tavimo', cx, baseline, { size, fill, weight: 'heavy', anchor: 'middle' });

export const brand = {
  icon_logo: draw(60, 60, logo(0, 0, 60)),
  icon_wo_logo: draw(120, 96, [logo(30, 0, 60), wordmark(60, 86, 20, '#262626')]),

  // White round the button, so that it stands out of the tab bar.
  icon_my_star2: draw(75, 49, [
    circle(37.5, 24.5, 24.5, paper),
    circle(37.5, 24.5, 20.5, glow(red)),
    rect(24, 23, 27, 11.5, paper, 5.75),
    circle(34.5, 22, 8, paper),
    circle(42.5, 25, 6, paper),
    star(36.5, 25, 4.3, red.base),
  ]),
};

/** What the phone itself shows: outside the app's own pictures, in fixed pixels. */
export const launch = {
  icon: draw(1024, 1024, [rect(0, 0, 1024, 1024, glow(red)), mark(512, 512, 800, red.soft)]),
  'adaptive-icon': draw(1024, 1024, [
    rect(0, 0, 1024, 1024, glow(red)),
    mark(512, 512, 600, red.soft),
  ]),
  favicon: draw(48, 48, logo(0, 0, 48)),
  splash: draw(1024, 1024, [logo(259, 130, 506), wordmark(512, 826, 150, '#262626')]),
};
