/*
 * Draws the pictures for empty, failed, waiting and finished states. Most of them hand their
 * subject to one shared scene, which puts it between a hazy background and a few bright specks;
 * the others set up a picture of their own size. Faces, sheets and boxes are helpers that return
 * plain lists of shapes in the coordinates of the surrounding picture, so they can be nested
 * anywhere in a content list. Paint order decides what covers what. The collection is evaluated as
 * the module loads, which is why the arrow function helpers have to stand above it.
 */
import {
  circle,
  clip,
  cloud,
  draw,
  ellipse,
  glow,
  glyph,
  ink,
  line,
  lit,
  paper,
  path,
  place,
  plate,
  rect,
  sparkle,
  text,
  tones,
  twig,
  type Content,
  type Tone,
} from './kit';

/**
 * Grey carries the scene and the lifeless parts of a subject, red is the accent unless a picture
 * says otherwise. The two other tones, errand and agent, are read straight from tones, since each
 * serves a single picture here. An accent passed to calm colours only the sparkle and the two
 * dots, not the subject: img_tuisong therefore names tones.errand both inside its content and as
 * the second argument, and a recolouring has to change both.
 */
const { grey, red } = tones;

/** The quiet place behind an empty state: a bank of haze, a broken line of ground, a twig. */
function calm(content: Content, accent: Tone = red) {
  // One flat colour for all bars and clouds, so that they melt into a single bank. The bars must
  // overlap for that: they run from 26 to 56, 52 to 86 and 76 to 114, and a gap would show as a
  // stripe. The last one ends on the ground line at 114, which is also where standing subjects
  // end, such as the clipboard of img_no_order with 30 + 84. The middle of the scene is at 187.5,
  // so subjects are built around 187. The sparkle and dots are painted after the content and would
  // lie on top of a subject that reaches them.
  const haze = grey.soft;
  return draw(375, 130, [
    rect(108, 26, 144, 30, haze, 15),
    rect(84, 52, 204, 34, haze, 17),
    rect(118, 76, 158, 38, haze, 16),
    line('M92 114H282', grey.mid, 2),
    line('M74 114h8M292 114h12M311 114h1', grey.mid, 2),
    cloud(74, 22, 28, haze),
    cloud(282, 26, 32, haze),
    twig(100, 113, 40, grey.mid, grey.base),
    content,
    sparkle(266, 24, 5, accent.mid),
    circle(120, 18, 2.5, accent.soft),
    circle(300, 76, 2.5, accent.soft),
  ]);
}

/** Two eyes and a mouth: the friendly bit of a thing that has nothing to show. */
const face = (cx: number, cy: number, size: number, fill: string, smile = 1) => [
  circle(cx - size * 0.5, cy, size * 0.13, fill),
  circle(cx + size * 0.5, cy, size * 0.13, fill),
  line(
    `M${cx - size * 0.2} ${cy + size * 0.26}q${size * 0.2} ${size * 0.24 * smile} ${size * 0.4} 0`,
    fill,
    size * 0.12,
  ),
];

/** A sheet of paper with its text as bars. */
const sheet = (x: number, y: number, w: number, h: number, bars: number[], fill = paper) => [
  rect(x, y, w, h, fill, 6),
  bars.map((share, at) => rect(x + 9, y + 12 + at * 11, (w - 18) * share, 4, grey.mid, 2)),
];

/** An open box seen from the front: flaps out, `inside` looking over its edge. */
const openBox = (x: number, y: number, w: number, inside: Content = '') => {
  // The height of the front, measured down from y, which is the edge of the opening and not the
  // top of the drawing: the back wall rises another tenth of w above it. For openBox(149, 72, 76)
  // the height is 42.56, so the box ends at 114.56, on the ground line, while the back starts at
  // 64.4. The flaps stick out by 0.17 of w, about 13, on either side. The back, then the inside,
  // then the front are painted in this order, so the front hides whatever hangs below the edge.
  // The corners have a fixed radius of 6, so w has to be well above 12.
  const h = w * 0.56;
  return [
    rect(x + 3, y - w * 0.1, w - 6, w * 0.2, grey.base, 3),
    inside,
    path(`M${x} ${y}h${w}v${h - 6}a6 6 0 0 1-6 6h${12 - w}a6 6 0 0 1-6-6Z`, grey.mid),
    path(`M${x + w * 0.72} ${y}H${x + w}v${h - 6}a6 6 0 0 1-6 6H${x + w * 0.72}Z`, '#CDD0D9'),
    path(
      `M${x} ${y}L${x - w * 0.17} ${y + w * 0.15}q-1 3 2 3.5H${x + w * 0.24}L${x + w * 0.36} ${y}Z`,
      grey.light,
    ),
    path(
      `M${x + w} ${y}L${x + w * 1.17} ${y + w * 0.15}q1 3-2 3.5H${x + w * 0.76}L${x + w * 0.64} ${y}Z`,
      grey.light,
    ),
  ];
};

/**
 * A face is centred on its eyes, and a smile of -1 turns the mouth over, as in img_no_result and
 * img_no_goods. The numbers given to sheet are shares of its width less 18: in a sheet 58 wide,
 * 0.6 makes a bar of 24. Bars follow every 11, so five of them in a sheet 78 high end 60 below its
 * top. The waiting and failed checks repeat the same ground and sheet and differ in badge and
 * sparkle, so a change to one usually belongs in both. Their white circle of 26 under the badge of
 * 23 leaves a ring 3 wide that parts it from the sheet.
 */
export const states = {
  // A plug that came out of its socket.
  img_404: calm([
    line('M126 98C136 98 130 70 144 70h4', grey.base, 5),
    line('M263 98c-14 0-12-28-28-28h-8', red.mid, 5),
    plate(146, 52, 30, 36, [14, 5, 5, 14], grey.mid),
    plate(169, 48, 9, 44, [3, 4, 4, 3], grey.base),
    rect(196, 58, 14, 6, grey.deep, 2),
    rect(196, 76, 14, 6, grey.deep, 2),
    plate(206, 52, 26, 36, [5, 14, 14, 5], red.base),
    plate(206, 52, 8, 36, [5, 0, 0, 5], red.deep),
    line('M187 42v-9M177 44l-5-7M197 44l5-7', red.mid, 3),
  ]),

  img_no_address: calm([
    path('M138 62l32-9v52l-32 9Z', paper),
    path('M170 53l34 9v52l-34-9Z', grey.light),
    path('M204 62l32-9v52l-32 9Z', paper),
    line('M146 98l16-12 14 6 20-4 16 8 16-14', grey.mid, 3, { 'stroke-dasharray': '1 6' }),
    ellipse(187, 90, 11, 3.5, grey.base),
    path('M187 88C172 71 165 61 165 48a22 22 0 0 1 44 0C209 61 202 71 187 88Z', glow(red)),
    circle(187, 47, 9, paper),
  ]),

  // A box that still waits for its first star.
  img_no_collect: calm([
    openBox(149, 72, 76),
    path('M187 20l7 14 15 2-11 11 3 15-14-7-14 7 3-15-11-11 15-2Z', glow(red), {
      stroke: red.base,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
    face(187, 41, 11, paper),
  ]),

  img_no_result: calm([
    place(176, 32, sheet(0, 0, 56, 76, [0.5, 1, 0.8, 1, 0.6]), 1, 6),
    sheet(140, 34, 58, 78, [0.6, 1, 0.8, 1, 0.5]),
    line('M214 92l17 17', red.deep, 9),
    circle(197, 76, 24, red.base),
    circle(197, 76, 18, '#FFF7F5'),
    face(197, 73, 14, red.base, -1),
  ]),

  img_no_order: calm([
    rect(146, 30, 68, 84, red.base, 8),
    rect(152, 38, 56, 70, paper, 4),
    [0.9, 0.7, 0.9].map((share, at) => [
      circle(161, 56 + at * 16, 3, red.soft),
      rect(168, 54 + at * 16, 33 * share, 4, grey.mid, 2),
    ]),
    rect(166, 24, 28, 14, red.deep, 5),
    circle(180, 29, 3, red.soft),
    lit(202, 80, 42, 34, 5, grey.base, '#A5A9B6'),
    plate(217, 80, 10, 13, [0, 0, 2, 2], red.mid),
  ]),

  img_no_goods: calm([
    line('M171 56V46a16 16 0 0 1 32 0v10', grey.deep, 4),
    path('M150 54h74l5 53a7 7 0 0 1-7 7h-70a7 7 0 0 1-7-7Z', glow(red)),
    path('M206 54h18l5 53a7 7 0 0 1-7 7h-13Z', red.deep, { 'fill-opacity': '.35' }),
    circle(171, 62, 3, paper),
    circle(203, 62, 3, paper),
    face(187, 82, 20, paper, -1),
    line('M222 60l10 10', grey.deep, 1.5),
    place(
      230,
      66,
      [
        path('M0 4L6 0h15a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H6L0 12Z', grey.base),
        circle(6, 8, 1.8, paper),
      ],
      1,
      38,
    ),
  ]),

  img_no_content: calm([
    rect(142, 34, 84, 80, paper, 8),
    clip(rect(150, 42, 68, 44, paper, 5), [
      rect(150, 42, 68, 44, red.pale),
      circle(204, 54, 5, red.mid),
      path('M146 90l20-26 14 14 10-9 32 24Z', red.soft),
    ]),
    rect(150, 94, 44, 4, grey.mid, 2),
    rect(150, 102, 28, 4, grey.mid, 2),
    place(
      236,
      62,
      [
        rect(-6, -20, 12, 40, red.base),
        rect(1, -20, 5, 40, red.deep),
        rect(-6, -30, 12, 9, grey.base, 3),
        path('M-6 20h12L0 33Z', '#FFE3CF'),
        path('M-2 28.5h4L0 33Z', ink.strong),
      ],
      1,
      32,
    ),
  ]),

  // An empty tray. It stands for people, houses, goods and records alike, so it shows none of them.
  img_no_attention: calm([
    path('M155 58h64l17 26v14h-98V84Z', red.deep),
    place(164, 28, sheet(0, 0, 52, 66, [0.5, 1, 0.8]), 1, 4),
    path(
      'M138 84h28a4 4 0 0 1 4 3l1 2a5 5 0 0 0 5 3h22a5 5 0 0 0 5-3l1-2a4 4 0 0 1 4-3h28v22a8 8 0 0 1-8 8h-82a8 8 0 0 1-8-8Z',
      glow(red),
    ),
    face(187, 101, 13, paper),
  ]),

  img_no_news: calm([
    path(
      'M176 52h58a12 12 0 0 1 12 12v24a12 12 0 0 1-12 12h-6l2 13-15-13h-39a12 12 0 0 1-12-12V64a12 12 0 0 1 12-12Z',
      grey.mid,
    ),
    path(
      'M144 32h64a13 13 0 0 1 13 13v28a13 13 0 0 1-13 13h-42l-17 15 2-15h-7a13 13 0 0 1-13-13V45a13 13 0 0 1 13-13Z',
      glow(red),
    ),
    [0, 1, 2].map((at) => circle(160 + at * 16, 59, 4.5, paper)),
  ]),

  img_approve: calm([
    rect(134, 38, 106, 76, paper, 8),
    rect(140, 44, 94, 64, 'none', 5, { stroke: red.soft, 'stroke-width': 1.5 }),
    rect(166, 54, 42, 6, red.mid, 3),
    rect(152, 70, 56, 4, grey.mid, 2),
    rect(152, 80, 44, 4, grey.mid, 2),
    rect(152, 90, 30, 4, grey.mid, 2),
    path('M214 92l-8 24 10-4 6 8 6-24Z', red.deep),
    path('M232 92l8 24-10-4-6 8-6-24Z', red.base),
    circle(223, 86, 16, '#FFC455'),
    circle(223, 86, 11.5, '#F5A623'),
    glyph('check', 223, 86, 15, paper, 'bold'),
  ]),

  img_tuisong: calm(
    [
      rect(160, 22, 54, 92, '#4B5268', 10),
      rect(164, 26, 46, 84, paper, 7),
      rect(179, 30, 16, 3, grey.mid, 1.5),
      rect(170, 74, 34, 4, grey.mid, 2),
      rect(170, 84, 26, 4, grey.mid, 2),
      rect(170, 94, 34, 4, grey.mid, 2),
      rect(140, 40, 94, 28, paper, 8),
      rect(141, 41, 92, 26, tones.errand.pale, 7),
      rect(147, 46, 16, 16, glow(tones.errand), 5),
      glyph('bell', 155, 54, 11, paper),
      rect(169, 47, 40, 4.5, tones.errand.mid, 2),
      rect(169, 56, 54, 4, tones.errand.soft, 2),
      circle(233, 41, 7, red.base),
      circle(233, 41, 2, paper),
    ],
    tones.errand,
  ),

  icon_jiance: calm([
    path(
      'M187 24c13 9 25 11 38 11v30c0 24-16 40-38 49-22-9-38-25-38-49V35c13 0 25-2 38-11Z',
      glow(red),
    ),
    path('M187 24c13 9 25 11 38 11v30c0 24-16 40-38 49Z', red.deep, { 'fill-opacity': '.25' }),
    circle(187, 58, 10, paper),
    plate(170, 72, 34, 18, [14, 14, 4, 4], paper),
    line('M140 66h94', red.soft, 3),
    line('M216 98l10 10', grey.deep, 6),
    circle(207, 89, 13, grey.deep),
    circle(207, 89, 9, '#EAF6FE'),
  ]),

  // Lies on the red payment band.
  img_zhifu_success: draw(375, 130, [
    circle(187.5, 66, 52, paper, { 'fill-opacity': '.14' }),
    circle(187.5, 66, 43, paper, { 'fill-opacity': '.22' }),
    circle(187.5, 66, 34, paper),
    line('M172 67l11 11 20-21', red.base, 7),
    sparkle(128, 36, 7, paper),
    sparkle(252, 92, 6, '#FFE08A'),
    circle(246, 30, 4, '#FFE08A'),
    circle(122, 88, 3, paper),
    place(262, 54, rect(-5, -2, 10, 4, paper, 2), 1, -30),
    place(110, 62, rect(-5, -2, 10, 4, '#FFE08A', 2), 1, 40),
    place(150, 18, rect(-4, -2, 8, 4, '#FFE08A', 2), 1, 60),
  ]),

  img_no_photo: draw(82, 50, [
    rect(0, 0, 82, 50, grey.soft),
    circle(52, 18, 4, grey.mid),
    path('M22 38l13-17a2 2 0 0 1 3 0l8 10 4-4a2 2 0 0 1 3 0l8 11Z', grey.mid, {
      stroke: grey.mid,
      'stroke-width': 2,
      'stroke-linejoin': 'round',
    }),
  ]),

  icon_quesheng_kong: draw(96, 96, [
    ellipse(48, 86, 38, 4, grey.soft),
    openBox(19, 36, 58),
    sparkle(48, 18, 6, red.mid),
    circle(64, 12, 2.5, red.soft),
    circle(33, 14, 2, grey.mid),
  ]),

  img_check_wait: draw(180, 150, [
    rect(30, 30, 120, 84, grey.soft, 42),
    ellipse(90, 136, 66, 5, grey.soft),
    cloud(8, 36, 30),
    sheet(52, 22, 76, 108, [0.4, 1, 0.8, 1, 0.7, 0.9]),
    rect(52, 22, 76, 108, 'none', 6, { stroke: grey.mid, 'stroke-width': 1.5 }),
    circle(128, 104, 26, paper),
    circle(128, 104, 23, glow(tones.agent)),
    line('M128 91v13l9 6', paper, 4),
    sparkle(148, 34, 6, tones.agent.mid),
  ]),

  img_check_fail: draw(180, 150, [
    rect(30, 30, 120, 84, grey.soft, 42),
    ellipse(90, 136, 66, 5, grey.soft),
    cloud(8, 36, 30),
    sheet(52, 22, 76, 108, [0.4, 1, 0.8, 1, 0.7, 0.9]),
    rect(52, 22, 76, 108, 'none', 6, { stroke: grey.mid, 'stroke-width': 1.5 }),
    circle(128, 104, 26, paper),
    circle(128, 104, 23, glow(red)),
    line('M120 96l16 16M136 96l-16 16', paper, 4.5),
    sparkle(148, 34, 6, red.mid),
  ]),

  img_expired: draw(
    61,
    48,
    place(
      30.5,
      24,
      [
        rect(-26, -12.5, 52, 25, 'none', 5, { stroke: grey.base, 'stroke-width': 2 }),
        rect(-23, -9.5, 46, 19, 'none', 3, { stroke: grey.base, 'stroke-width': 0.8 }),
        text('已失效', 0, 4.8, { size: 13, weight: 'bold', fill: grey.deep, anchor: 'middle' }),
      ],
      1,
      -18,
    ),
  ),
};
