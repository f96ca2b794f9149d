/*
 * Draws sample pictures of papers and scenes: identity card, certificates, licences, a shop front,
 * a van with its driver. Small helpers return SVG text for labels, bars, portraits and seals; the
 * card functions combine them in coordinates that start at the card's own corner, and `mount` or
 * `draw` turns the result into a `Drawing`. Order is depth throughout: what stands later in a list
 * covers what stands before it. Nothing is rendered here; `build.ts` takes the exported record and
 * makes a file of each entry.
 */
import {
  circle,
  clip,
  draw,
  ellipse,
  glyph,
  gradient,
  ink,
  line,
  paper,
  path,
  people,
  place,
  plate,
  rect,
  text,
  tones,
  type Content,
} from './kit';
import { bust, coloured, shop, skyline, tree } from './parts';

/**
 * Each kind of paper keeps to one accent: errand blue for the identity card, renting green for the
 * licences. Red is shared by the seals and the round emblem.
 */
const { agent, errand, freight, grey, red, renting, station } = tones;

/** A sample on its quiet mount, 160 × 100, as wide as the upload boxes are. */
const mount = (content: Content) => draw(160, 100, [rect(0, 0, 160, 100, grey.pale, 6), content]);

/**
 * `y` is the baseline, not the top, so a bar beside a label needs a smaller `y`: on the identity
 * card the label at 16 goes with a bar from 11.5 to 15.5.
 */
const label = (content: string, x: number, y: number, size = 5, fill: string = ink.quiet) =>
  text(content, x, y, { size, fill });

/**
 * Bars stand where a real paper has its written values, one below the other from `y` down. `step`
 * has to equal the distance between the labels beside them, or the rows drift apart. On the front
 * of the identity card 11.5 with a step of 12 gives tops at 11.5, 23.5, 35.5 and 47.5, next to
 * baselines at 16, 28, 40 and 52. Half the height as radius makes the ends fully round.
 */
const bars = (x: number, y: number, widths: number[], fill: string, step = 9, high = 3.6) =>
  widths.map((width, at) => rect(x, y + at * step, width, high, fill, high / 2));

/**
 * The bust takes 88% of the width, with 6% free on the left, and is placed from the bottom edge by
 * the width alone, so a taller photo only gains room at the top. For 32 by 40 at (82, 10) that is
 * a size of 28.16 at (83.92, 18.96). The clip trims whatever passes the frame and rounds the
 * ground's corners; its own `paper` fill is never seen, as a clip uses just the outline.
 */
const portrait = (x: number, y: number, w: number, h: number, ground: string = errand.soft) =>
  clip(rect(x, y, w, h, paper, 3), [
    rect(x, y, w, h, ground),
    bust(x + w * 0.06, y + h - w * 0.97, w * 0.88, { cloth: errand }),
  ]);

/** The side with the holder's data; 124 × 78. */
const cardFront = () => [
  rect(0, 0, 124, 78, gradient(45, '#F2F8FF', errand.soft), 6),
  clip(rect(0, 0, 124, 78, paper, 6), circle(104, 70, 30, paper, { 'fill-opacity': '.35' })),
  label('姓名', 9, 16, 6),
  label('性别', 9, 28, 6),
  label('出生', 9, 40, 6),
  label('住址', 9, 52, 6),
  bars(26, 11.5, [26, 10, 40, 44], errand.mid, 12, 4),
  rect(26, 58, 26, 4, errand.mid, 2),
  label('公民身份号码', 9, 71, 5.5),
  rect(48, 66.5, 66, 4.5, errand.base, 2.25),
  portrait(82, 10, 32, 40),
];

/** The side with the issuer; a plain round seal stands for the emblem. */
const cardBack = () => [
  rect(0, 0, 124, 78, gradient(45, '#F2F8FF', errand.soft), 6),
  clip(
    rect(0, 0, 124, 78, paper, 6),
    line('M-5 58c29-16 49 6 75-6s36-8 60-2', paper, 7, { 'stroke-opacity': '.6' }),
  ),
  circle(22, 22, 11, red.base),
  circle(22, 22, 8, 'none', { stroke: '#FFD68A', 'stroke-width': 1.2 }),
  glyph('shield', 22, 22, 9, '#FFD68A'),
  text('居民身份证', 78, 27, {
    size: 12,
    weight: 'bold',
    fill: ink.strong,
    anchor: 'middle',
    spacing: 1.5,
  }),
  label('签发机关', 22, 57, 5.5),
  label('有效期限', 22, 68, 5.5),
  bars(50, 52.5, [44, 54], errand.mid, 11, 4),
];

/** A certificate with a coloured frame; 124 × 84. */
const certificate = (title: string, frame: string, lines: Content, fill: string = paper) => [
  rect(0, 0, 124, 84, fill, 5),
  rect(4, 4, 116, 76, 'none', 3, { stroke: frame, 'stroke-width': 1.5 }),
  text(title, 62, 21, { size: 10, weight: 'bold', fill: ink.strong, anchor: 'middle', spacing: 2 }),
  lines,
];

/**
 * The disc is only a tenth opaque, so what lies below shows through: on `img_zheng_04` the seal
 * crosses the end of the third bar. For that it has to come last among the lines. `glyph` takes a
 * full side, not a radius, so the star's square of 0.9 r is a little under half the seal's width:
 * 9 across a seal of 20.
 */
const seal = (cx: number, cy: number, r: number) => [
  circle(cx, cy, r, red.base, { 'fill-opacity': '.1' }),
  circle(cx, cy, r, 'none', { stroke: red.base, 'stroke-width': 1.3, 'stroke-opacity': '.8' }),
  glyph('star', cx, cy, r * 0.9, red.base),
];

/**
 * Unlike `certificate`, which returns bare shapes, this one already places and mounts the card, so
 * its result is a finished `Drawing` and must not go into `mount` again. `content` is drawn over
 * the ground in the card's own 124 × 80 units: a label at (9, 27) ends up at (27, 37) in the
 * picture. The title is centred on 62, half the card's width.
 */
const licence = (title: string, content: Content) =>
  mount(
    place(18, 10, [
      rect(0, 0, 124, 80, '#FFFFFF', 5),
      rect(0, 0, 124, 80, renting.pale, 5),
      text(title, 62, 15, {
        size: 8.5,
        weight: 'bold',
        fill: ink.strong,
        anchor: 'middle',
        spacing: 1,
      }),
      content,
    ]),
  );

/**
 * The keys become the file names and the names the app can use, so renaming one changes both.
 * Cards are centred by hand: 18 is (160 - 124) / 2, and the second number follows the height, 11
 * for 78, 10 for 80, 8 for 84. A card of another size needs new offsets. In `img_shouchi` the same
 * front is reused at 0.43, about 53 by 34, and tilted 4 degrees anticlockwise, with the fingers
 * listed after it so that they cover its edge. `img_yangli_car` skips `mount` and has its own
 * canvas of 343 × 200.
 */
export const documents = {
  img_shfz_zheng: mount(place(18, 11, cardFront())),
  img_shfz_fan: mount(place(18, 11, cardBack())),

  // The face stands aside: the upload box lays its camera over the middle.
  img_shouchi: mount([
    rect(0, 0, 160, 100, errand.pale, 6),
    circle(44, 50, 40, paper, { 'fill-opacity': '.7' }),
    clip(rect(0, 0, 160, 100, paper, 6), [
      bust(-3, 13, 84, { cloth: errand }),
      place(99, 52, cardFront(), 0.43, -4),
      // The fingers lie over the card's edge, the sleeve comes from below.
      path('M110 104l3-19 18 2 4 17Z', errand.deep),
      rect(111, 76, 22, 13, people.skin, 6),
      [0, 1, 2, 3].map((at) => rect(111 + at * 5.3, 71, 5, 12, people.skin, 2.5)),
      [1, 2, 3].map((at) => line(`M${111 + at * 5.3} 75v6`, people.blush, 0.7)),
    ]),
  ]),

  img_yyzz: mount(
    place(
      18,
      8,
      certificate(
        '营业执照',
        '#E9C27A',
        [
          label('名称', 12, 35, 5.5),
          label('类型', 12, 46, 5.5),
          label('经营范围', 12, 57, 5.5),
          bars(38, 31, [54, 34, 58], grey.mid, 11),
          rect(38, 64, 36, 3.6, grey.mid, 1.8),
          seal(98, 66, 9),
        ],
        '#FFFDF7',
      ),
    ),
  ),

  img_dianpu: mount([
    clip(rect(0, 0, 160, 100, paper, 6), [
      rect(0, 0, 160, 100, station.pale),
      skyline(-10, 88, 190, station.soft),
      rect(0, 86, 160, 14, grey.mid),
      tree(20, 88, 40, renting.mid, renting.base, '#A9825E'),
      tree(142, 88, 34, renting.mid, renting.base, '#A9825E'),
    ]),
    shop(38, 18, 84, {
      ...coloured(station),
      body: paper,
      shade: station.soft,
      mark: station.base,
    }),
    rect(52, 8, 56, 13, station.deep, 3),
    text('便民服务站', 80, 17.5, {
      size: 8,
      weight: 'bold',
      fill: paper,
      anchor: 'middle',
      spacing: 1,
    }),
  ]),

  img_zheng_03: mount(
    place(18, 8, [
      rect(0, 0, 124, 84, '#C8393B', 5),
      rect(5, 5, 114, 74, 'none', 3, { stroke: '#F2C877', 'stroke-width': 1 }),
      glyph('house-line', 62, 26, 24, '#F2C877'),
      text('不动产权证书', 62, 54, {
        size: 12,
        weight: 'bold',
        fill: '#F8DCA0',
        anchor: 'middle',
        spacing: 1.5,
      }),
      rect(40, 64, 44, 3, '#F2C877', 1.5),
    ]),
  ),

  img_zheng_04: mount(
    place(
      18,
      8,
      certificate('授权委托书', grey.mid, [
        label('委托人', 12, 35, 5.5),
        label('受托人', 12, 46, 5.5),
        label('委托事项', 12, 57, 5.5),
        bars(38, 31, [30, 30, 62], grey.mid, 11),
        line('M14 72c4-7 6 4 9-2s4 4 8-1 4 2 8 0', ink.strong, 1.2),
        seal(98, 64, 10),
      ]),
    ),
  ),

  img_jia_01: licence('机动车驾驶证', [
    label('证号', 9, 27),
    rect(24, 23, 60, 4, renting.mid, 2),
    label('姓名', 9, 38),
    label('住址', 9, 49),
    label('准驾车型', 9, 60),
    label('有效期限', 9, 71),
    bars(32, 34.3, [26, 46, 18, 40], renting.mid, 11, 3.6),
    portrait(88, 31, 27, 34, renting.soft),
  ]),

  mg_jia_2: licence('机动车驾驶证副页', [
    label('证号', 9, 28),
    label('姓名', 70, 28),
    rect(24, 24, 38, 4, renting.mid, 2),
    rect(85, 24, 26, 4, renting.mid, 2),
    label('档案编号', 9, 40),
    rect(32, 36, 50, 4, renting.mid, 2),
    label('记录', 9, 52),
    rect(9, 56, 106, 17, paper, 3),
    bars(14, 60, [88, 60], renting.soft, 6, 3),
  ]),

  img_xing_1: licence('机动车行驶证', [
    label('号牌号码', 9, 27),
    label('车辆类型', 9, 38),
    label('所有人', 9, 49),
    label('使用性质', 9, 60),
    label('品牌型号', 9, 71),
    bars(32, 23.3, [30, 24, 40, 18, 46], renting.mid, 11, 3.6),
    glyph('car-profile', 100, 48, 26, renting.base),
  ]),

  img_xing_2: licence('机动车行驶证副页', [
    label('号牌号码', 9, 28),
    rect(32, 24, 30, 4, renting.mid, 2),
    label('总质量', 70, 28),
    rect(89, 24, 22, 4, renting.mid, 2),
    label('外廓尺寸', 9, 40),
    rect(32, 36, 50, 4, renting.mid, 2),
    label('检验记录', 9, 52),
    rect(9, 56, 106, 17, paper, 3),
    bars(14, 60, [88, 60], renting.soft, 6, 3),
  ]),

  // The driver stands at the open door on the car's side, a hand on the door.
  img_yangli_car: draw(343, 200, [
    clip(rect(0, 0, 343, 200, paper, 8), [
      rect(0, 0, 343, 200, freight.pale),
      skyline(-10, 164, 372, freight.soft),
      rect(0, 162, 343, 38, grey.mid),
      rect(0, 162, 343, 3, grey.base),
      tree(318, 164, 66, renting.mid, renting.base, '#A9825E'),
    ]),
    ellipse(160, 176, 138, 6, grey.base),
    // Van, seen from its side, cab on the right.
    path(
      'M36 62a12 12 0 0 1 12-12h168c10 0 17 4 22 12l20 36 26 9a12 12 0 0 1 8 11v34a8 8 0 0 1-8 8H44a8 8 0 0 1-8-8Z',
      paper,
    ),
    path('M36 126h256v26a8 8 0 0 1-8 8H44a8 8 0 0 1-8-8Z', freight.base),
    rect(50, 64, 62, 34, freight.soft, 5),
    rect(120, 64, 46, 34, freight.soft, 5),
    path('M232 64l18 32h-12V64Z', freight.soft),
    line('M116 58v96', grey.mid, 1.5),
    // The open doorway and the door swung out in front of it.
    path('M174 58h42c6 0 10 2 13 8l15 32v58h-70Z', '#4B5268'),
    path('M186 122h22v34h-22Z', '#6B7288'),
    rect(180, 96, 16, 44, '#7E859C', 6),
    path('M244 60l34 10c5 2 7 5 7 10v82l-41-4Z', paper, {
      stroke: freight.soft,
      'stroke-width': 1.5,
    }),
    path('M250 70l24 7c3 1 4 2 4 5v26l-28-3Z', freight.soft),
    path('M244 126l41 4v32l-41-4Z', freight.base),
    rect(251, 116, 10, 3.5, grey.base, 1.75),
    [78, 262].map((cx) => [circle(cx, 160, 20, '#3F4456'), circle(cx, 160, 9, grey.mid)]),
    // The person.
    rect(206, 138, 11, 40, people.trousers, 4),
    rect(219, 138, 11, 40, people.trousers, 4),
    plate(203, 174, 15, 6, [4, 3, 2, 2], people.hair),
    plate(218, 174, 15, 6, [4, 3, 2, 2], people.hair),
    line('M228 100L252 108', agent.base, 9),
    circle(255, 108, 5, people.skin),
    plate(202, 90, 32, 54, [13, 13, 5, 5], agent.base),
    plate(224, 90, 10, 54, [0, 13, 5, 0], agent.deep, { 'fill-opacity': '.35' }),
    line('M206 100l-4 34', agent.deep, 8),
    circle(202, 138, 4.5, people.skin),
    rect(213, 80, 10, 14, people.blush, 4),
    rect(206, 60, 24, 26, people.skin, 11),
    path(
      'M204 72c-2-11 5-17 14-17s16 5 14 17c-3-1-4-4-5-7-6 3-12 3-18 2-1 3-3 5-5 5Z',
      people.hair,
    ),
    [214, 224].map((cx) => circle(cx, 73, 1.5, people.hair)),
    line('M216 79q3 2 6 0', people.hair, 1.3),
  ]),
};
