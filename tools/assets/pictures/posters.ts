/*
 * Composes tall posters, 375 wide for the most part, from blocks such as a hero, headings, cards,
 * rows and steps. A block takes its top or base line as `y` and returns content; it doesn't report
 * how high it became, so every poster states the position of the next block itself. Changing a row
 * count, a step or a height therefore means moving what follows and perhaps the page's height.
 * Tones pass down from the poster to its blocks, and a single point may set its own.
 */
import { mark } from './brand';
import {
  circle,
  cloud,
  draw,
  ellipse,
  glow,
  glyph,
  gradient,
  group,
  ink,
  line,
  paper,
  path,
  pill,
  rect,
  sparkle,
  text,
  textWidth,
  tones,
  type Content,
  type Tone,
} from './kit';
import {
  bust,
  coloured,
  house,
  parcel,
  scooter,
  shop,
  skyline,
  tree,
  van,
  white,
  type Hair,
} from './parts';

const { agent, errand, freight, red, renting, station } = tones;
const gold = '#FFE08A';
/** Amber behind white words: the accent itself is too light for them. */
const amber: Tone = { ...agent, base: '#E8830A', light: '#FBAF35' };
/**
 * A coat for `parcel`, which reads no `dark`; the field is there because `Coat` asks for it.
 */
const cardboard = { body: '#FFC84F', shade: '#F5A623', mark: '#FFF1CC', dark: agent.deep };
/**
 * The lighter top is given separately, so the three visible faces get three different yellows.
 */
const carton = (x: number, y: number, width: number) => parcel(x, y, width, cardboard, '#FFD97F');
/**
 * A flat shadow on the ground. It must come before the thing that stands on it and lie near its
 * lower edge: the shop at 304 with a width of 144 ends at 304 + 84 × 1.44 ≈ 425, and its shadow
 * lies at 426.
 */
const stand = (cx: number, y: number, rx: number, fill: string) =>
  ellipse(cx, y, rx, 4, fill, { 'fill-opacity': '.25' });

// ---------------------------------------------------------------- how a poster is laid out

const hill = (top: number, bottom: number, fill: string) =>
  path(`M0 ${top}C110 ${top - 16} 260 ${top - 16} 375 ${top}V${bottom}H0Z`, fill);

/** The head of a poster: a title in the sky over a town; its last hill is the page's paper. */
function hero(
  height: number,
  accent: Tone,
  words: { over: string; title: [string, string]; remark: string },
  stage: Content,
  horizon: number,
) {
  // The order makes the depth. The town's feet lie 2 below the horizon and vanish behind the first
  // hill, the stage stands in front of that, and the last hill covers the foot of the stage. That
  // is why a person's `foot` is set just below `height` − 46: 482 where the hill begins at 481.2.
  // Title rows sit at 98 and 146, and the remark at 176 leaves no room for a third.
  return draw(375, height, [
    rect(0, 0, 375, height, gradient(90, accent.base, accent.light, accent.soft)),
    circle(316, 96, 130, paper, { 'fill-opacity': '.1' }),
    circle(316, 96, 84, paper, { 'fill-opacity': '.1' }),
    pill(words.over, 28 + textWidth(words.over, 12) / 2 + 10.8, 42, 12, paper, accent.deep),
    words.title.map((row, at) =>
      text(row, 27, 98 + at * 48, { size: 38, weight: 'heavy', fill: paper, spacing: 1 }),
    ),
    text(words.remark, 28, 176, { size: 15, weight: 'bold', fill: paper }),
    group({ opacity: '.55' }, skyline(-10, horizon + 2, 395, accent.pale)),
    hill(horizon, height, accent.soft),
    stage,
    hill(height - 46, height, accent.pale),
  ]);
}

/** A heading in the middle with a short stroke on each side. */
const heading = (content: string, y: number, accent: Tone, sub?: string) => {
  // Counts 22 for each character, which fits full-width writing at size 22: four characters give
  // 44 + 16 = 60 from the middle to the strokes. Latin letters are narrower and would leave a
  // wider gap.
  const half = (content.length * 22) / 2 + 16;
  // A rectangle is placed by its left edge, so the left stroke has to step back by its own length
  // of 20. With a half of 60 the strokes run from 107.5 to 127.5 and from 247.5 to 267.5, and the
  // dots follow 7 further out.
  return [
    text(content, 187.5, y, { size: 22, weight: 'heavy', fill: ink.strong, anchor: 'middle' }),
    [-1, 1].map((side) => [
      rect(187.5 + side * half - (side < 0 ? 20 : 0), y - 10, 20, 4, accent.base, 2),
      circle(187.5 + side * (half + 27), y - 8, 2, accent.mid),
    ]),
    sub && text(sub, 187.5, y + 22, { size: 12, fill: ink.quiet, anchor: 'middle' }),
  ];
};

/**
 * The tinted copy lies 3 lower and is painted first, so it shows as a thin shadow. It makes the
 * card take up `h` + 3 in all.
 */
const card = (x: number, y: number, w: number, h: number, accent: Tone) => [
  rect(x, y + 3, w, h, accent.soft, 14, { 'fill-opacity': '.6' }),
  rect(x, y, w, h, paper, 14),
];

/**
 * The corner grows with the size, about 14.7 at 46. `content` is not moved into the tile: the
 * caller must give it in the poster's coordinates, centred on the tile.
 */
const tile = (x: number, y: number, size: number, accent: Tone, content: Content) => [
  rect(x, y, size, size, glow(accent), size * 0.32),
  content,
];

interface Point {
  symbol: string;
  title: string;
  remark: string;
  /**
   * Colours the tile alone; the card's shadow keeps the tone of the whole block. Without it the
   * tile takes that tone too.
   */
  accent?: Tone;
}

/** One task or advantage a row. */
const rows = (points: Point[], y: number, accent: Tone, step = 92) =>
  points.map(({ symbol, title, remark, accent: own = accent }, at) => {
    // A card is `step` − 14 high, so 14 is the space between two. Four rows from 92 with the
    // default step have their tops at 92, 184, 276 and 368, and the last card ends at 446.
    const top = y + at * step;
    // Tile and text hang on the card's middle, top + (`step` − 14) / 2, and so stay centred when
    // the step changes. The tile is 46 wide from 36, which puts its glyph at 59.
    return [
      card(20, top, 335, step - 14, accent),
      tile(
        36,
        top + (step - 14) / 2 - 23,
        46,
        own,
        glyph(symbol, 59, top + (step - 14) / 2, 28, paper),
      ),
      text(title, 98, top + (step - 14) / 2 - 5, { size: 17, weight: 'bold', fill: ink.strong }),
      text(remark, 98, top + (step - 14) / 2 + 18, { size: 13, fill: ink.plain }),
    ];
  });

/** Two advantages beside each other. */
const pairs = (points: Point[], y: number, accent: Tone, high = 108) =>
  points.map(({ symbol, title, remark, accent: own = accent }, at) => {
    // Even entries go left and odd ones right, and the row moves on after two: with the default
    // height the third lands 120 lower. The cards cover 20 to 182 and 193 to 355, which leaves the
    // same margin of 20 on both sides. With an odd number the last place on the right stays empty.
    const [x, top] = [at % 2 ? 193 : 20, y + Math.floor(at / 2) * (high + 12)];
    // Glyph and text are measured from the top of the card and don't follow `high`. A lower card
    // still has to hold the remark, whose base line is at 91.
    return [
      card(x, top, 162, high, accent),
      tile(x + 14, top + 14, 36, own, glyph(symbol, x + 32, top + 32, 22, paper)),
      text(title, x + 14, top + 72, { size: 16, weight: 'bold', fill: ink.strong }),
      text(remark, x + 14, top + 91, { size: 12, fill: ink.quiet }),
    ];
  });

/** The way in, step by step across the page. */
const steps = (names: [string, string][], y: number, accent: Tone, left = 20, width = 335) => {
  // Every step gets an equal share: four in 335 have 83.75 each, enough for a remark of seven
  // full-width characters at size 11, which take 77. `names` must not be empty, since the share
  // would become infinite and end up in the path.
  const each = width / names.length;
  // The middle of a share, hence the half: with four steps the first lies at 20 + 41.9 = 61.9 and
  // the last at 313.1.
  const middle = (at: number) => left + each * (at + 0.5);
  // The dotted line goes first, from the first middle to the last. The white disc of 21 then wipes
  // it out around the coloured one of 18, which leaves a clear ring of 3. The block reaches from
  // 21 above `y` to a remark at 61 below it; the cards behind it begin 40 above and end 88 below.
  return [
    line(`M${middle(0)} ${y}H${middle(names.length - 1)}`, accent.soft, 3, {
      'stroke-dasharray': '1 7',
    }),
    names.map(([name, remark], at) => [
      circle(middle(at), y, 21, paper),
      circle(middle(at), y, 18, glow(accent)),
      text(String(at + 1), middle(at), y + 6.5, {
        size: 18,
        weight: 'bold',
        fill: paper,
        anchor: 'middle',
      }),
      text(name, middle(at), y + 43, {
        size: 14,
        weight: 'bold',
        fill: ink.strong,
        anchor: 'middle',
      }),
      text(remark, middle(at), y + 61, { size: 11, fill: ink.quiet, anchor: 'middle' }),
    ]),
  ];
};

const chips = (words: string[], y: number, accent: Tone) =>
  words.map((word, at) => {
    // Middles are 112 apart and the row is centred whatever its count: three words lie at 75.5,
    // 187.5 and 299.5, two at 131.5 and 243.5. A fourth would run past the page, as its chip would
    // end at 405.5.
    const middle = 187.5 + (at - (words.length - 1) / 2) * 112;
    // A chip is always 100 wide, which leaves 12 between two. It doesn't grow with its word, so
    // words have to stay short.
    return [
      rect(middle - 50, y, 100, 34, paper, 17),
      text(word, middle, y + 22, { size: 14, weight: 'bold', fill: accent.deep, anchor: 'middle' }),
    ];
  });

/**
 * The ground is the tone's `pale`, the same as the last hill of a hero, so a page can follow a
 * hero without a visible edge. This also holds under the `amber` hero, because `amber` keeps the
 * `pale` of `agent`.
 */
const page = (height: number, accent: Tone, content: Content) =>
  draw(375, height, [rect(0, 0, 375, height, accent.pale), content]);

/** Someone who stands behind the poster's cause, cut off at `foot`. */
const person = (x: number, foot: number, width: number, cloth: Tone, hair: Hair) =>
  bust(x, foot - width * 1.1, width, { cloth, hair });

/**
 * `x`, `y` is the bubble's upper left corner, and it grows to the right with its text, so a longer
 * sentence can run off the page.
 */
const speech = (x: number, y: number, content: string, fill: string) => {
  // Measured at 15, the size the text is set in below, plus 17 of space on either side. The two
  // sizes must change together.
  const width = textWidth(content, 15) + 34;
  // The tail begins 6 above the bubble's lower edge, so no line shows between them, and its tip
  // points down and left at `x` + 10, `y` + 48. Put the speaker on that side.
  return [
    rect(x, y, width, 36, paper, 18),
    path(`M${x + 16} ${y + 30}l-6 18 22-13Z`, paper),
    text(content, x + width / 2, y + 23.4, { size: 15, weight: 'bold', fill, anchor: 'middle' }),
  ];
};

const bark = '#A9825E';

// ---------------------------------------------------------------- the posters

export const posters = {
  // Enterprise freight. The card with its button lies over the part from 560 to 926.
  img_yunyin_kuaisong_01: draw(375, 981, [
    rect(0, 0, 375, 981, gradient(90, freight.base, freight.light, freight.soft, freight.pale)),
    circle(310, 130, 150, paper, { 'fill-opacity': '.09' }),
    circle(310, 130, 96, paper, { 'fill-opacity': '.09' }),
    text('企业用车', 27, 132, { size: 42, weight: 'heavy', fill: paper, spacing: 1 }),
    text('一月一结', 27, 184, { size: 42, weight: 'heavy', fill: gold, spacing: 1 }),
    text('员工叫车，公司统一付款', 28, 216, { size: 15, weight: 'bold', fill: paper }),
    cloud(246, 116, 54, paper),
    cloud(318, 168, 36, freight.soft),
    group({ opacity: '.45' }, skyline(-10, 348, 395, freight.pale)),
    rect(0, 346, 375, 26, '#2F7FB8'),
    line('M6 359H375', paper, 2.5, { 'stroke-dasharray': '16 14', 'stroke-opacity': '.7' }),
    ellipse(222, 361, 92, 5, '#1F5F8F'),
    van(134, 236, 176, { body: paper, shade: freight.soft, mark: freight.base, dark: '#27405C' }, [
      mark(29, 23, 34, freight.mid, freight.base),
    ]),
    tree(40, 347, 70, renting.mid, renting.base, bark),
    tree(346, 347, 56, renting.mid, renting.base, bark),
    line('M112 300h-30M120 316h-24M110 332h-34', paper, 3, { 'stroke-opacity': '.7' }),
    rect(0, 371, 375, 610, gradient(90, '#DDF1FE', freight.pale)),
    pairs(
      [
        { symbol: 'receipt', title: '一张账单', remark: '全公司用车月底汇总' },
        { symbol: 'users', title: '员工用车', remark: '谁用了车，一目了然' },
      ],
      404,
      freight,
    ),
  ]),
  img_yunyin_kuaisong_02: draw(354, 366, [
    rect(0, 4, 354, 362, freight.soft, 18),
    rect(0, 0, 354, 362, paper, 18),
    text('三步开通', 177, 42, { size: 22, weight: 'heavy', fill: ink.strong, anchor: 'middle' }),
    [-1, 1].map((side) => rect(177 + side * 70 - 10, 32, 20, 4, freight.base, 2)),
    steps(
      [
        ['提交执照', '填写企业信息'],
        ['平台审核', '结果及时通知'],
        ['员工加入', '扫码即可用车'],
      ],
      92,
      freight,
      14,
      326,
    ),
    rect(20, 178, 314, 64, freight.pale, 12),
    glyph('qr-code', 52, 210, 30, freight.base),
    text('公司已经开通？', 78, 206, { size: 14, weight: 'bold', fill: ink.strong }),
    text('向管理员要企业编码，扫一扫加入', 78, 225, { size: 12, fill: ink.plain }),
  ]),
  icon_anniu: draw(280, 52, [
    rect(0, 4, 280, 48, freight.deep, 24, { 'fill-opacity': '.3' }),
    rect(0, 0, 280, 48, gradient(0, freight.light, freight.base), 24),
  ]),

  // County agents. A line of dark text lies on the lowest 30 of the first.
  img_yunyin_xianjidaili_01: hero(
    527.2,
    amber,
    { over: '县级代理招募', title: ['把好服务', '带回家乡'], remark: '懂本地、肯实干，就来一起做' },
    [
      cloud(250, 52, 58, paper),
      cloud(312, 116, 36, agent.pale),
      tree(26, 424, 62, renting.mid, renting.base, bark),
      tree(352, 420, 76, renting.mid, renting.base, bark),
      stand(66, 424, 50, agent.deep),
      stand(282, 426, 66, agent.deep),
      house(12, 318, 122, white(renting), renting.base),
      shop(212, 304, 144, {
        body: paper,
        shade: station.soft,
        mark: station.base,
        dark: station.deep,
      }),
      person(98, 482, 172, red, 'short'),
      speech(238, 232, '欢迎加入！', amber.base),
      sparkle(96, 262, 7, paper),
      sparkle(336, 206, 5, paper),
    ],
    410,
  ),
  img_yunyin_xianjidaili_02: page(667, agent, [
    heading('代理做什么', 46, agent, '让县城里的好店好货，被更多邻居看见'),
    rows(
      [
        {
          symbol: 'storefront',
          title: '发展服务站',
          remark: '把街边小店变成邻里的服务站',
          accent: station,
        },
        {
          symbol: 'moped',
          title: '带起骑手和司机',
          remark: '让跑腿和同城拉货有人接单',
          accent: errand,
        },
        {
          symbol: 'handshake',
          title: '服务本地商家',
          remark: '帮商家上手，有问题及时解决',
          accent: agent,
        },
        {
          symbol: 'megaphone',
          title: '做好本地推广',
          remark: '走进社区和乡镇，把服务讲明白',
          accent: red,
        },
      ],
      92,
      agent,
    ),
    heading('心里有数', 502, agent),
    pairs(
      [
        { symbol: 'chart-line-up', title: '收入看得见', remark: '每月明细随时查' },
        { symbol: 'chart-pie-slice', title: '业务分得清', remark: '按类别统计单量' },
      ],
      530,
      agent,
    ),
  ]),
  img_yunyin_xianjidaili_03: page(356, agent, [
    heading('怎么加入', 40, agent),
    card(20, 70, 335, 128, agent),
    steps(
      [
        ['在线报名', '留下联系方式'],
        ['平台初审', '进度随时可看'],
        ['完善资料', '补充所需证件'],
        ['开始运营', '服务家乡邻里'],
      ],
      110,
      agent,
    ),
    group({ opacity: '.5' }, skyline(-10, 316, 395, agent.soft)),
    rect(0, 314, 375, 42, agent.soft),
    shop(148, 248, 80, {
      body: paper,
      shade: station.soft,
      mark: station.base,
      dark: station.deep,
    }),
    tree(122, 316, 46, renting.mid, renting.base, bark),
    tree(254, 316, 52, renting.mid, renting.base, bark),
    scooter(280, 282, 48, coloured(errand)),
    house(44, 266, 58, white(renting), renting.base),
  ]),

  // Logistics brokers.
  img_yunyin_jingjiren_01: hero(
    500,
    errand,
    {
      over: '物流经纪人招募',
      title: ['企业有货要送', '找你就对了'],
      remark: '连接企业与司机，把每一单送好',
    },
    [
      cloud(288, 30, 46, paper),
      tree(20, 404, 66, renting.mid, renting.base, bark),
      stand(282, 417, 84, errand.deep),
      van(196, 304, 172, { body: paper, shade: errand.pale, mark: errand.base, dark: '#2B3A66' }, [
        mark(29, 23, 34, errand.mid, errand.base),
      ]),
      stand(56, 436, 34, errand.deep),
      carton(22, 370, 68),
      person(60, 466, 180, red, 'bun'),
      speech(212, 226, '用车交给我', errand.deep),
      sparkle(48, 270, 7, paper),
    ],
    396,
  ),
  img_yunyin_jingjiren_02: page(500, errand, [
    heading('经纪人做什么', 46, errand, '企业的用车管家，司机的靠谱伙伴'),
    rows(
      [
        { symbol: 'buildings', title: '联系企业', remark: '了解用车需求，帮企业开通账户' },
        {
          symbol: 'truck',
          title: '跟进用车',
          remark: '协调车辆，看好每一单的进度',
          accent: freight,
        },
        {
          symbol: 'receipt',
          title: '协助对账',
          remark: '每月账单清楚，提醒企业按时付款',
          accent: agent,
        },
        { symbol: 'headset', title: '做好回访', remark: '听取意见，让合作更长久', accent: renting },
      ],
      92,
      errand,
      96,
    ),
  ]),
  img_yunyin_jingjiren_03: page(500, errand, [
    heading('这样的你，正合适', 46, errand),
    chips(['熟悉物流', '有企业客户', '会沟通'], 76, errand),
    chips(['做事细致', '带过车队'], 122, errand),
    heading('四步上岗', 222, errand),
    card(20, 248, 335, 128, errand),
    steps(
      [
        ['在线报名', '填写基本信息'],
        ['平台初审', '进度随时可看'],
        ['完善资料', '补充所需证件'],
        ['开始服务', '企业等你对接'],
      ],
      288,
      errand,
    ),
    group({ opacity: '.6' }, skyline(-10, 470, 395, errand.soft)),
    rect(0, 464, 375, 36, errand.soft),
    line('M10 484H375', paper, 2.5, { 'stroke-dasharray': '16 14' }),
    van(140, 403, 94, { body: paper, shade: errand.mid, mark: errand.base, dark: '#2B3A66' }),
  ]),

  // Suppliers.
  img_zhaomu_01: hero(
    404,
    red,
    { over: '供应商招募', title: ['好货直供', '身边服务站'], remark: '一次上架，附近小店都能进货' },
    [
      cloud(270, 40, 52, paper),
      tree(16, 334, 54, renting.mid, renting.base, bark),
      tree(360, 334, 66, renting.mid, renting.base, bark),
      stand(264, 345, 82, red.deep),
      shop(180, 204, 168, { body: paper, shade: '#FFE5DF', mark: red.base, dark: red.deep }),
      stand(92, 352, 70, red.deep),
      carton(26, 282, 68),
      carton(88, 282, 68),
      carton(57, 234, 68),
      sparkle(150, 232, 6, paper),
    ],
    332,
  ),
  img_zhaomu_02: page(465, red, [
    heading('我们在找', 40, red),
    (
      [
        ['食品饮料', 'bowl-food', agent],
        ['生鲜果蔬', 'carrot', renting],
        ['日用百货', 'basket', freight],
        ['家居用品', 'armchair', errand],
      ] as const
    ).map(([name, thing, accent], at) => {
      // Four cards of 77 with 9 between them run from 20 to 355, the same margins as the wide card
      // below. A fifth would not fit. The `as const` above keeps each entry a tuple, so that name,
      // symbol and tone have their own types here.
      const x = 20 + at * 86;
      // Half of 77 is 38.5, the middle on which disc, glyph and name are lined up.
      return [
        card(x, 68, 77, 104, red),
        circle(x + 38.5, 108, 27, accent.pale),
        glyph(thing, x + 38.5, 108, 34, glow(accent)),
        text(name, x + 38.5, 157, { size: 13, weight: 'bold', fill: ink.strong, anchor: 'middle' }),
      ];
    }),
    heading('合作流程', 222, red),
    card(20, 248, 335, 128, red),
    steps(
      [
        ['电话联系', '说说你的货源'],
        ['资质审核', '准备好营业执照'],
        ['商品上架', '服务站下单进货'],
      ],
      288,
      red,
    ),
    text('货真价实，是我们共同的底线', 187.5, 424, {
      size: 14,
      weight: 'bold',
      fill: red.deep,
      anchor: 'middle',
    }),
  ]),
};
