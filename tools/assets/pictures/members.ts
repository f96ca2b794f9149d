/*
 * Builds a set of mostly red pictures with gold touches: panel grounds, a crown, a ribbon, a
 * hexagon badge and two round icons. The shapes come from the kit and from `parts`, take most of
 * their colours from the shared tones, and are drawn once, when the module loads. Inside a picture
 * the list order is the stacking order, so a ground comes first and what stands on it later. The
 * keys of `members` are picture names; the mock sheet asks for `denglu_img_bg` by the same name.
 */
import { mark } from './brand';
import {
  circle,
  clip,
  cloud,
  draw,
  glow,
  gradient,
  group,
  line,
  paper,
  path,
  place,
  rect,
  sparkle,
  star,
  tones,
  type Content,
} from './kit';
import { banner, coin, scooter, shop, skyline, tree, white } from './parts';

const { agent, red, renting } = tones;
const gold = '#FFE08A';

/**
 * Drawn in a box 100 wide and scaled by width / 100, so a width of 88 gives 0.88. The darker path
 * repeats the right half from the middle line at 50; change the outline in both paths, or the
 * light one shows past the dark one. The middle ball sits at height 9 and the outer two at 23, to
 * match the tips.
 */
const crown = (x: number, y: number, width: number) =>
  place(
    x,
    y,
    [
      path('M10 24l22 18L50 10l18 32 22-18-9 48H19Z', '#FFC84F', {
        stroke: '#FFC84F',
        'stroke-width': 6,
        'stroke-linejoin': 'round',
      }),
      path('M50 10l18 32 22-18-9 48H50Z', '#F5A623', {
        stroke: '#F5A623',
        'stroke-width': 6,
        'stroke-linejoin': 'round',
      }),
      rect(17, 76, 66, 10, '#F5A623', 5),
      [10, 50, 90].map((cx, at) => circle(cx, at === 1 ? 9 : 23, 7, gold)),
      star(50, 55, 9, paper),
    ],
    width / 100,
  );

/**
 * Both round icons share this 44 × 44 sheet, whose middle is 22, 22.
 */
const signed = (body: Content) => draw(44, 44, body);

/**
 * The `bg_jifen` pair joins because both run the same colours from left to right over the same
 * width. With 28 of the panel covered, 119 − 28 = 91 stays in view, and the lowest coin ends at 66
 * + 13 = 79. In `denglu_img_bg` the outer path cuts the scene to a curved lower edge, so the
 * shapes inside may run past it.
 */
export const members = {
  denglu_img_bg: draw(357, 239, [
    clip(path('M0 0H357V208C250 250 107 250 0 208Z', paper), [
      rect(0, 0, 357, 239, gradient(50, red.light, red.base)),
      circle(320, 40, 92, paper, { 'fill-opacity': '.1' }),
      circle(320, 40, 58, paper, { 'fill-opacity': '.1' }),
      cloud(292, 30, 40, paper),
      cloud(150, 148, 32, '#FFD6CE'),
      group({ opacity: '.28' }, skyline(-8, 214, 374, '#FFFFFF')),
      path('M0 208C107 190 250 190 357 208V239H0Z', '#E94343'),
      tree(214, 206, 42, renting.mid, renting.base, red.deep),
      shop(228, 146, 70, { body: paper, shade: red.soft, mark: red.base, dark: red.deep }),
      scooter(296, 174, 46, {
        ...white(agent),
        body: '#FFC84F',
        shade: '#F5A623',
        mark: paper,
        dark: '#5A2A2A',
      }),
    ]),
  ]),

  img_my_bg: draw(375, 240, [
    rect(0, 0, 375, 240, gradient(30, red.light, red.base)),
    circle(350, 30, 100, paper, { 'fill-opacity': '.08' }),
    circle(350, 30, 64, paper, { 'fill-opacity': '.08' }),
    circle(14, 220, 66, paper, { 'fill-opacity': '.08' }),
    group({ opacity: '.1' }, mark(322, 152, 130, paper)),
  ]),

  img_my_level_default: draw(20, 20, [
    path('M10 1l7.8 4.5v9L10 19l-7.8-4.5v-9Z', agent.base, {
      stroke: agent.base,
      'stroke-width': 1.5,
      'stroke-linejoin': 'round',
    }),
    path('M10 1l7.8 4.5v9L10 19Z', agent.deep, { 'fill-opacity': '.35' }),
    line('M6.5 7l3.5 6.5L13.5 7', paper, 2.4),
  ]),

  // A ribbon; the app writes its title on it in white.
  img_qiandao_chuan: draw(240, 56, [
    path('M4 16h40v36H4l10-18Z', red.deep),
    path('M236 16h-40v36h40l-10-18Z', red.deep),
    path('M28 44h16v8Z', '#9E2222'),
    path('M212 44h-16v8Z', '#9E2222'),
    rect(28, 4, 184, 40, glow(red), 5),
    rect(33, 9, 174, 30, 'none', 3, { stroke: paper, 'stroke-opacity': '.35', 'stroke-width': 1 }),
    star(46, 24, 4, gold),
    star(194, 24, 4, gold),
  ]),
  icon_qiandao_01: signed([
    circle(22, 22, 20, red.soft),
    circle(22, 22, 16, red.pale),
    line('M14.5 22.5l5.5 5.5 10-11', red.base, 4),
  ]),
  icon_qiandao_02: signed([coin(22, 22, 20), star(22, 22, 8, paper)]),

  // The two lie one under the other; a white card covers the lowest 28 of the panel.
  bg_jifen_01: draw(375, 64, rect(0, 0, 375, 64, gradient(0, red.light, red.base))),
  bg_jifen_02: draw(375, 119, [
    rect(0, 0, 375, 119, gradient(0, red.light, red.base)),
    circle(318, 60, 55, paper, { 'fill-opacity': '.1' }),
    coin(318, 34, 20),
    star(318, 34, 8, paper),
    coin(350, 66, 13),
    star(350, 66, 5, paper),
    coin(288, 68, 10),
    star(288, 68, 4, paper),
    sparkle(290, 22, 5, gold),
  ]),

  bg_dengji_01: draw(375, 285, [
    banner(375, 285, red),
    circle(300, 132, 62, paper, { 'fill-opacity': '.12' }),
    crown(256, 88, 88),
    sparkle(244, 84, 6, gold),
    sparkle(352, 160, 5, paper),
    circle(360, 104, 3, gold),
    circle(238, 150, 2.5, paper),
  ]),
};
