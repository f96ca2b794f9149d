/*
 * Draws the pictures around paying and orders: square icons for ways to pay, panel grounds, two
 * coupons and a striped edge. Icons are made by putting a mark on a shared rounded ground, and
 * coupons by one factory that takes a tone, so their variants keep the same shape. Larger panels
 * start from `banner` or a plain gradient and get things from `parts` laid over them. Several
 * panels leave their middle quiet, where the mock sheet writes its text.
 */
import {
  circle,
  clip,
  draw,
  ellipse,
  glow,
  glyph,
  gradient,
  group,
  line,
  paper,
  path,
  place,
  plate,
  rect,
  sparkle,
  text,
  tones,
  type Content,
  type Tone,
} from './kit';
import { banner, coin, house, parcel, van, white } from './parts';

const { agent, freight, grey, red, renting, station } = tones;

/**
 * The content comes ready placed in 32 × 32, so it has to be centred on 16, 16 by the caller.
 */
const method = (ground: string, content: Content) =>
  draw(32, 32, [rect(0, 0, 32, 32, ground, 10), content]);

/**
 * Used for the ground and for the outlines and eyes on it; they have to stay the same colour for
 * the outline to read as a gap.
 */
const chatGreen = '#07C160';

/** A bubble with a tick: the green messenger's services, in a hand of our own. */
const bubble = (x: number, y: number, width: number, fill: string, tick: string) =>
  place(
    x,
    y,
    [
      path(
        'M18 4h64a14 14 0 0 1 14 14v42a14 14 0 0 1-14 14H46L26 90V74h-8A14 14 0 0 1 4 60V18A14 14 0 0 1 18 4Z',
        fill,
      ),
      line('M32 39l13 13 24-25', tick, 10),
    ],
    width / 100,
  );

/** A ticket with a notch above and below its tear line. */
const coupon = (accent: Tone, edge: string) =>
  draw(351, 100, [
    clip(
      path(
        'M8 0H272a8 8 0 0 0 16 0h55a8 8 0 0 1 8 8v84a8 8 0 0 1-8 8h-55a8 8 0 0 0-16 0H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8Z',
        paper,
      ),
      [
        rect(0, 0, 351, 100, paper),
        rect(0, 0, 108, 100, accent.pale),
        rect(280, 0, 71, 100, accent.pale),
        circle(14, 96, 30, accent.soft, { 'fill-opacity': '.45' }),
        circle(346, 4, 26, accent.soft, { 'fill-opacity': '.45' }),
        rect(0, 0, 5, 100, edge),
      ],
    ),
    line('M280 15v72', accent.mid, 1.2, { 'stroke-dasharray': '1 5' }),
  ]);

/**
 * Unlike `bubble`, this takes its middle, and `width` is the half width: 10.4 at 16.5 reaches from
 * 6.1 to 26.9. The outline in the ground's colour parts the second bubble from the first where
 * they overlap. The tail comes after it and covers the outline where it joins. It is given in the
 * drawing's own coordinates, so it doesn't move or grow with the other arguments.
 */
const talker = (x: number, y: number, width: number, tail: string) => [
  ellipse(x, y, width, width * 0.84, paper, { stroke: chatGreen, 'stroke-width': 1.2 }),
  path(tail, paper),
  [-1, 1].map((side) => circle(x + side * width * 0.35, y - width * 0.25, width * 0.13, chatGreen)),
];

/**
 * `bg_dengji_1` and `bg_dengji_2` match at the join because they share one gradient, the lower
 * one's fade is still clear at its top, and its highest disc starts at 72 − 68 = 4. Keep '#F94B4B'
 * the same in both, and in the fade that runs out into it. On a coupon the notches, the dotted
 * line and the right-hand field all meet at 280, so they move together.
 */
export const payment = {
  denglu_icon_weixin: draw(40, 40, [
    circle(20, 20, 20, chatGreen),
    talker(16.5, 17, 10.4, 'M11 22l-1.2 5.2 6-3z'),
    talker(25, 23.2, 8.6, 'M29.6 27l1 4.6-5.2-2.6z'),
  ]),

  icon_zhifu_qianbao: method(glow(red), glyph('wallet', 16, 16, 21, paper)),
  icon_zhifu_weixin: method(chatGreen, bubble(6, 7, 20, paper, chatGreen)),
  icon_zhifu_bao: method('#1677FF', [
    circle(16, 16, 10, paper),
    text('付', 16, 20.6, { size: 13, weight: 'bold', fill: '#1677FF', anchor: 'middle' }),
  ]),
  icon_pay_02: method(glow(agent), glyph('credit-card', 16, 16, 21, paper)),

  // The two lie one under the other and must join without a seam.
  bg_dengji_1: draw(375, 88, rect(0, 0, 375, 88, gradient(0, red.light, '#F94B4B'))),
  bg_dengji_2: draw(375, 160, [
    rect(0, 0, 375, 160, gradient(0, red.light, '#F94B4B')),
    circle(340, 72, 68, paper, { 'fill-opacity': '.08' }),
    circle(340, 72, 42, paper, { 'fill-opacity': '.08' }),
    circle(16, 118, 44, paper, { 'fill-opacity': '.08' }),
    rect(0, 0, 375, 160, gradient(90, ['#F94B4B', 0], '#F94B4B')),
  ]),

  bg_dingdanliu: draw(375, 180, [
    banner(375, 180, red),
    group({ opacity: '.32' }, [van(296, 118, 62, white(red)), parcel(20, 116, 40, white(red))]),
    line('M0 171.5h375', paper, 1, { 'stroke-opacity': '.18', 'stroke-dasharray': '14 10' }),
    sparkle(64, 54, 5, paper),
    sparkle(322, 84, 4, paper),
  ]),

  bg_shouhou: draw(343, 110, [
    clip(rect(0, 0, 343, 110, paper, 10), [
      rect(0, 0, 343, 110, gradient(20, paper, red.pale)),
      circle(334, 100, 62, red.soft, { 'fill-opacity': '.35' }),
      circle(334, 100, 38, red.soft, { 'fill-opacity': '.5' }),
      circle(8, 6, 26, red.soft, { 'fill-opacity': '.3' }),
    ]),
  ]),

  bg_zhifu: draw(375, 130, [
    banner(375, 130, renting),
    rect(0, 118, 375, 12, paper, 0, { 'fill-opacity': '.12' }),
    house(282, 36, 80, white(renting)),
    coin(276, 108, 11),
    text('¥', 276, 112.5, { size: 12, weight: 'bold', fill: paper, anchor: 'middle' }),
  ]),

  bg_zhuyi: draw(240, 260, [
    rect(0, 0, 240, 260, renting.pale, 8),
    rect(8, 8, 224, 244, paper, 6),
    plate(88, 0, 64, 13, [0, 0, 8, 8], renting.mid),
    [0, 1, 2].map((at) => circle(104 + at * 16, 6, 2, paper)),
    path('M232 214v32a6 6 0 0 1-6 6h-40Z', renting.pale),
    path('M186 252l6-32a7 7 0 0 1 6-5l34-1Z', renting.soft),
  ]),

  // An airmail edge.
  bg_fw_dizhi: draw(375, 4, [
    Array.from({ length: 16 }, (_, at) =>
      path(`M${at * 25 + 3} 0h14l-3 4h-14Z`, at % 2 ? freight.mid : station.mid),
    ),
  ]),

  img_coupon: coupon(red, red.base),
  img_coupon2: coupon(grey, grey.base),
};
