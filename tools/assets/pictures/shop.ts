/*
 * Draws the shop's pictures, each at a fixed size in its own coordinates. Small parts such as the
 * flame, the bag and the clipboard are drawn on a grid of their own and handed as nested content
 * to a function that makes a whole picture, such as the price bar or the deals head. Content is
 * painted in list order, so the ground comes first and texts and sparkles come late. The whole
 * collection is built while the module loads, so the palette and the helpers must be defined above
 * it.
 */
import {} from './brand';
import {
  circle,
  clip,
  cloud,
  draw,
  glow,
  glyph,
  gradient,
  line,
  paper,
  path,
  pill,
  place,
  plate,
  rect,
  sparkle,
  text,
  tones,
  type Content,
  type Tone,
} from './kit';
import { house, shop as shopfront, skyline, tree, white } from './parts';

/**
 * A tone holds the shades of one accent, and helpers that take a tone are recoloured by passing
 * another one. A copy can also shift the shades: icon_fw_sp_bg puts station.base where light is
 * read and station.deep where base is read, which makes the same price bar one step darker. Its
 * own deep stays as it was, so toward the dark end of the gradient the slanted panel nearly merges
 * with the ground, and the pale stripe marks the edge.
 */
const { agent, grey, red, renting, station } = tones;
/**
 * A flat colour outside the tones, because it lies on red in several pictures and does not follow
 * an accent. The payment picture in states.ts writes the same value out by hand, so a change here
 * does not reach it.
 */
const gold = '#FFE08A';

/** A bar behind a price on the left and a countdown on the right; all texts on it are white. */
const priceBar = (accent: Tone, content?: Content) =>
  draw(375, 60, [
    rect(0, 0, 375, 60, gradient(0, accent.light, accent.base)),
    path('M262 0H375V60H238Z', accent.deep, { 'fill-opacity': '.35' }),
    path('M250 0h12l-24 60h-12Z', paper, { 'fill-opacity': '.16' }),
    content,
  ]);

/**
 * Both paths are drawn in a box 100 high, so height / 100 is the scale. The outer shape fills the
 * full height but runs only from 16 to 84 across, so x is the left side of the box and not of the
 * visible flame. In img_hot, flame(176, 14, 30) has scale 0.3 and shows from about 181 to 201
 * across and from 14 to 44 down, inside the 48 high plate.
 */
const flame = (x: number, y: number, height: number) =>
  place(
    x,
    y,
    [
      path(
        'M50 0c6 22 34 32 34 66a34 34 0 0 1-68 0c0-16 8-24 14-34 2 8 5 12 10 14C38 30 40 12 50 0Z',
        glow(red, 90),
      ),
      path(
        'M51 48c4 12 17 16 17 32a18 18 0 0 1-36 0c0-10 6-14 8-20 2 4 4 5 6 6 0-8 2-12 5-18Z',
        gold,
      ),
    ],
    height / 100,
  );

/**
 * The grid is 100 wide, but the body takes 6 to 94 across and reaches down to 108, so a bag is
 * taller than its width argument. With width 62 the bottom lies at 22 + 108 * 0.62, about 89. The
 * handle comes first so that the body covers its two ends. In the deals head all things are then
 * enlarged by 1.2 and moved by -75 and 38: the bag that ends at 312 + 44 = 356 lands at 352, still
 * inside the 375 wide picture.
 */
const bag = (x: number, y: number, width: number, accent: Tone) =>
  place(
    x,
    y,
    [
      line('M32 36V24a18 18 0 0 1 36 0v12', accent.deep, 6),
      path('M14 32h72l8 66a9 9 0 0 1-9 10H15a9 9 0 0 1-9-10Z', glow(accent)),
      path('M68 32h18l8 66a9 9 0 0 1-9 10H68Z', accent.deep, { 'fill-opacity': '.3' }),
      circle(32, 43, 4, accent.deep),
      circle(68, 43, 4, accent.deep),
    ],
    width / 100,
  );

/**
 * Has no size argument; only the group around it can scale it, as the deals head does. Rows stand
 * 20 apart with their centres at 32, 52 and 72, and each bar starts 2.5 above its centre because
 * it is 5 high. The board ends at 90, so a fourth row, centred at 92, would fall off it. The
 * middle bar is shorter so that the rows read as text.
 */
const clipboard = (x: number, y: number) =>
  place(x, y, [
    rect(0, 6, 66, 84, paper, 9),
    rect(18, 0, 30, 13, '#F5A623', 5),
    [0, 1, 2].map((at) => [
      circle(15, 32 + at * 20, 6, red.soft),
      line(`M12.4 ${32.2 + at * 20}l2 2 3.4-3.8`, red.base, 1.8),
      rect(27, 29.5 + at * 20, at === 1 ? 20 : 28, 5, grey.mid, 2.5),
    ]),
  ]);

/**
 * The head of a deals list. It runs out into the page below it, and stands below a band of its own
 * red, so nothing may be cut off at its top.
 */
const dealsHead = (page: string, title: string, remark: string, things: Content) =>
  draw(375, 254, [
    rect(0, 0, 375, 254, '#EB414A'),
    circle(285, 122, 114, red.light, { 'fill-opacity': '.35' }),
    circle(285, 122, 78, red.light, { 'fill-opacity': '.5' }),
    circle(10, 182, 56, red.light, { 'fill-opacity': '.25' }),
    place(-75, 38, things, 1.2),
    text(title, 24, 112, { size: 38, weight: 'heavy', fill: paper, spacing: 1 }),
    pill(remark, 24 + 62, 144, 12.5, gold, red.deep),
    page !== '#EB414A' && rect(0, 184, 375, 70, gradient(90, [page, 0], page)),
  ]);

/**
 * The flat 88 high bands and the ground of the deals head share one red, written out in each
 * place; change them together or a seam shows where they meet. The head fades into the page colour
 * from 184 to 254, and skips the fade when the page is that same red, as in activity_bg_jing_02.
 * Cards repeat their rounded rectangle as a clip, since the circles reach beyond the edge: in
 * bg_share one ends at 236 + 50 = 286 on a card 272 wide. The pale field there runs from 128 to
 * 268, leaving 12 above and below the scrolling code.
 */
export const shop = {
  bg_price: priceBar(red),
  icon_fw_sp_bg: priceBar({ ...station, light: station.base, base: station.deep }),
  icon_fw_sp_act: draw(64, 22, [
    path('M5 0h54a5 5 0 0 1 5 5v12a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5V5a5 5 0 0 1 5-5Z', paper),
    glyph('lightning', 11, 11, 12, red.base),
    text('限时促销', 39, 15, { size: 10.5, weight: 'bold', fill: red.base, anchor: 'middle' }),
  ]),

  home_menban1: draw(
    110,
    90,
    rect(0, 0, 110, 90, gradient(90, ['#000000', 0], ['#000000', 0.12], ['#000000', 0.6])),
  ),

  home_ad: draw(240, 180, [
    rect(0, 0, 240, 180, renting.pale),
    skyline(-10, 150, 262, renting.soft),
    cloud(36, 30, 40, paper),
    cloud(176, 20, 32, paper),
    rect(0, 148, 240, 32, renting.soft),
    tree(48, 152, 54, renting.mid, renting.base, renting.deep),
    tree(194, 152, 44, renting.mid, renting.base, renting.deep),
    house(70, 62, 100, white(renting), renting.base),
  ]),

  // Dark text lies on it, its title left and a link right.
  img_hot: draw(343, 48, [
    plate(0, 0, 343, 48, [10, 10, 0, 0], gradient(0, red.soft, red.pale)),
    clip(plate(0, 0, 343, 48, [10, 10, 0, 0], paper), [
      circle(190, 50, 46, paper, { 'fill-opacity': '.4' }),
      circle(190, 50, 30, paper, { 'fill-opacity': '.4' }),
      flame(176, 14, 30),
      sparkle(222, 18, 5, red.mid),
      circle(164, 20, 2, red.mid),
    ]),
  ]),

  // The title lies white on its head, the notes on the white below.
  bg_gengxin: draw(280, 380, [
    rect(0, 0, 280, 380, paper, 14),
    clip(rect(0, 0, 280, 380, paper, 14), [
      path('M0 0H280V118C200 150 90 92 0 132Z', glow(red)),
      circle(228, 40, 62, paper, { 'fill-opacity': '.12' }),
      circle(228, 40, 42, paper, { 'fill-opacity': '.12' }),
      place(
        222,
        62,
        [
          path('M-9 34c0 12 9 24 9 24s9-12 9-24Z', gold),
          path('M-17 8l-12 16v16l14-8ZM17 8l12 16v16l-14-8Z', red.soft),
          path('M0-46C16-34 19-14 17 10l-4 22h-26l-4-22C-19-14-16-34 0-46Z', paper),
          path('M0-46C16-34 19-14 17 10l-4 22H0Z', red.soft),
          circle(0, -10, 8, red.base),
          circle(0, -10, 4.5, '#BFE3FB'),
        ],
        1,
        28,
      ),
      cloud(168, 98, 46, paper),
      cloud(232, 90, 40, paper),
      sparkle(176, 30, 5, gold),
      sparkle(150, 96, 4, paper),
    ]),
  ]),
  img_zhedang: draw(280, 40, rect(0, 0, 280, 40, gradient(90, [paper, 0], [paper, 0.85], paper))),

  activity_bg_pin_01: draw(375, 88, [rect(0, 0, 375, 88, '#EB414A')]),
  activity_bg_pin_02: dealsHead('#F5F5F5', '今日血拼', '每天0时 开始更新', [
    bag(262, 22, 62, agent),
    bag(312, 48, 44, { ...grey, base: paper, deep: red.mid, light: paper }),
    place(
      236,
      82,
      [
        rect(-17, -11, 34, 22, paper, 5),
        text('惠', 0, 5, { size: 14, weight: 'bold', fill: red.base, anchor: 'middle' }),
      ],
      1,
      -14,
    ),
    sparkle(244, 24, 6, gold),
    sparkle(340, 30, 5, paper),
  ]),
  activity_title_pin: draw(
    71,
    17.5,
    text('今日血拼', 35.5, 14.9, { size: 16.6, weight: 'heavy', fill: paper, anchor: 'middle' }),
  ),
  activity_bg_jing_01: draw(375, 88, [rect(0, 0, 375, 88, '#EB414A')]),
  activity_bg_jing_02: dealsHead('#EB414A', '精选清单', '品质好货 任你挑选', [
    clipboard(254, 20),
    bag(306, 50, 46, agent),
    sparkle(240, 30, 6, gold),
    sparkle(344, 40, 5, paper),
  ]),

  // The code scrolls from 140 to 260, the button stands below it.
  bg_share: draw(272, 351, [
    rect(0, 0, 272, 351, paper, 14),
    clip(rect(0, 0, 272, 351, paper, 14), [
      path('M0 0H272V96C190 122 90 80 0 108Z', glow(red)),
      circle(236, 22, 50, paper, { 'fill-opacity': '.12' }),
      circle(24, 84, 30, paper, { 'fill-opacity': '.12' }),
    ]),
    text('口令已复制', 24, 46, { size: 22, weight: 'heavy', fill: paper }),
    text('粘贴给好友，一起来看', 24, 68, { size: 12, fill: paper }),
    place(
      204,
      52,
      [
        rect(-26, -32, 46, 58, paper, 7),
        rect(-13, -38, 20, 12, red.deep, 4),
        rect(-18, -16, 30, 5, red.soft, 2.5),
        rect(-18, -5, 22, 5, red.soft, 2.5),
        circle(18, 22, 14, gold),
        glyph('paper-plane-tilt', 17.5, 22.5, 17, red.base),
      ],
      1,
      8,
    ),
    rect(20, 128, 232, 140, red.pale, 8),
  ]),

  // Title and text lie on the white, the button on the red pocket.
  bg_share_02: draw(287, 273, [
    rect(0, 0, 287, 273, glow(red), 14),
    rect(14, 14, 259, 200, paper, 8),
    clip(rect(0, 0, 287, 273, paper, 14), [
      path('M0 170C80 206 207 206 287 170V273H0Z', glow(red, 90)),
      path('M0 170C80 206 207 206 287 170', 'none', { stroke: red.soft, 'stroke-width': 2 }),
      circle(20, 262, 40, paper, { 'fill-opacity': '.1' }),
      circle(270, 250, 34, paper, { 'fill-opacity': '.1' }),
    ]),
  ]),
  share_anniu: draw(168, 44, [
    rect(0, 3, 168, 41, '#E0952A', 20.5),
    rect(0, 0, 168, 41, gradient(90, '#FFF0BF', '#FFD36B'), 20.5),
    text('立即打开', 84, 26.5, {
      size: 17,
      weight: 'heavy',
      fill: red.deep,
      anchor: 'middle',
      spacing: 1,
    }),
  ]),

  icon_jubao_tie: draw(28, 28, [
    path('M0 0H22a6 6 0 0 1 6 6V28Z', red.base),
    place(
      18.6,
      9.4,
      text('举报', 0, 2.8, { size: 8.4, weight: 'bold', fill: paper, anchor: 'middle' }),
      1,
      45,
    ),
  ]),

  img_life: draw(343, 60, [
    clip(rect(0, 0, 343, 60, paper, 10), [
      rect(0, 0, 343, 60, gradient(0, '#FFF1DC', agent.soft)),
      skyline(150, 60, 200, agent.mid),
      rect(130, 0, 213, 60, gradient(0, '#FEEACB', ['#FEEACB', 0.25])),
      tree(196, 60, 30, renting.mid, renting.base, agent.deep),
      tree(282, 60, 34, renting.mid, renting.base, agent.deep),
      shopfront(214, 17, 52, {
        body: paper,
        shade: station.soft,
        mark: station.base,
        dark: station.deep,
      }),
    ]),
    glyph('coffee', 30, 30, 28, glow(agent)),
    text('生活圈', 52, 28, { size: 16, weight: 'heavy', fill: '#7A4B08' }),
    text('看看邻居们的新鲜事', 52, 45, { size: 11, fill: '#9A6A22' }),
    circle(320, 30, 11, paper),
    line('M317.5 25l5 5-5 5', agent.base, 2.5),
  ]),

  button_tie: draw(120, 60, [
    rect(6, 10, 108, 44, red.deep, 22, { 'fill-opacity': '.18' }),
    rect(6, 6, 108, 44, glow(red), 22),
    circle(30, 28, 11, paper),
    line('M30 23v10M25 28h10', red.base, 2.8),
    text('发帖子', 76, 33.6, { size: 16, weight: 'bold', fill: paper, anchor: 'middle' }),
  ]),

  icon_yidu: draw(12, 12, [
    circle(6, 6, 5.4, 'none', { stroke: grey.deep, 'stroke-width': 1 }),
    line('M3.7 6.2l1.7 1.7 3-3.4', grey.deep, 1.2),
  ]),
};
