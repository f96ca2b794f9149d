/** Specimens of what applicants hand in, the service contract, and the couriers' marks. */
import { circle, glyph, group, line, rect, star, text, type Content } from '../pictures/kit';
import type { Picture } from './families';
import { words } from './lettering';
import { daylight, fade, lifted, scene, shade } from './light';
import { piece, put } from './things';

const ink = '#2B2B33';
const sealRed = '#D9302C';

/**
 * Each row is one text element at y + at * step: idFace starts at 170 with step 60, giving 170,
 * 230, 290 and 350. Nothing wraps, so a long row runs on to the right. A single row can pass step
 * 0.
 */
export const lines = (rows: string[], x: number, y: number, size: number, step: number) =>
  rows.map((row, at) => text(row, x, y + at * step, { size, fill: ink }));

/**
 * Here x is the middle of the text, unlike in lines. Letter spacing grows with the size, so size
 * 72 gets 12.
 */
export const heading = (title: string, x: number, y: number, size: number, fill = ink) =>
  text(title, x, y, { size, fill, weight: 'bold', anchor: 'middle', spacing: size / 6 });

/**
 * The rotation turns around the text's own anchor point, so the mark tilts without drifting from
 * x, y.
 */
export const specimen = (x: number, y: number) =>
  group({ opacity: 0.1, transform: `rotate(-18 ${x} ${y})` }, heading('样 例', x, y, 130, sealRed));

export const seal = (x: number, y: number, name: string) =>
  group({ opacity: 0.85 }, [
    circle(x, y, 68, 'none', { stroke: sealRed, 'stroke-width': 5 }),
    star(x, y - 10, 26, sealRed),
    heading(name, x, y + 40, 15, sealRed),
  ]);

/**
 * Later items paint over earlier ones, so the specimen mark comes last to lie across the content,
 * and the content must follow the card.
 */
const onTable = (content: Content) =>
  scene(800, 600, [
    rect(0, 0, 800, 600, fade(50, [0, '#E2CDB0'], [1, '#C9AC86'])),
    lifted(rect(50, 80, 700, 440, fade(30, [0, '#EEF6FB'], [1, '#FBEFF1']), 24)),
    content,
    specimen(400, 350),
  ]);

/**
 * Coordinates assume the card at 50, 80 sized 700 by 440; idHeld reuses them inside a scaled
 * group.
 */
const idFace = () => [
  lines(
    ['姓名   某某某', '性别   男      民族   汉', '出生   1985年1月1日', '住址   某某市某某路1号'],
    95,
    170,
    26,
    60,
  ),
  rect(520, 125, 180, 225, '#DCE6F0', 6),
  glyph('user', 610, 262, 210, '#9FB2C6'),
  lines(['公民身份号码   0000 0019 8501 0100 00'], 95, 465, 28, 0),
];

const idFront = () => onTable(idFace());

const idBack = () =>
  onTable([
    circle(150, 185, 56, sealRed),
    star(150, 185, 34, '#FFD66B'),
    heading('居民身份证', 470, 210, 58),
    lines(['签发机关   某某市公安局', '有效期限   2020.01.01-2040.01.01'], 190, 400, 26, 60),
  ]);

/**
 * The group maps the card's 50 to 750 by 80 to 520 onto roughly 353 to 675 by 337 to 539. The
 * small circle at 670, 520 comes after it and so covers the card's lower right corner like a
 * thumb.
 */
const idHeld = () =>
  scene(800, 600, [
    rect(0, 0, 800, 600, fade(50, [0, '#EEF1F5'], [1, '#D9DFE8'])),
    rect(170, 350, 400, 400, '#7F93AC', 150),
    circle(370, 215, 115, '#9FB2C6'),
    group({ transform: 'translate(330 300) scale(0.46)' }, [
      rect(50, 80, 700, 440, '#F6F6FA', 24),
      idFace(),
    ]),
    circle(670, 520, 42, '#9FB2C6'),
    specimen(400, 300),
  ]);

/**
 * Returns a draw function instead of a drawing, so nothing is built until the picture is drawn.
 * The tinted rectangle exactly covers the card from onTable.
 */
const trafficPaper = (title: string, rows: string[]) => () =>
  onTable([
    rect(50, 80, 700, 440, '#E6F3E8', 24),
    heading(title, 400, 160, 34),
    lines(rows, 110, 245, 26, 68),
  ]);

/**
 * The keys become picture names in papers, so renaming one renames its picture.
 */
const trafficPapers = {
  'paper-driving-front': trafficPaper('机动车驾驶证', [
    '证号   0000 0019 8501 0100 00',
    '姓名   某某某      性别   男',
    '住址   某某市某某路1号',
    '有效期限   2020.01.01-2030.01.01',
  ]),
  'paper-driving-second': trafficPaper('机动车驾驶证副页', [
    '证号   0000 0019 8501 0100 00',
    '姓名   某某某',
    '档案编号   0000 0000 0000',
    '记录   请于有效期满前九十日内申请换证',
  ]),
  'paper-vehicle-front': trafficPaper('机动车行驶证', [
    '号牌号码   某A00000',
    '车辆类型   轻型厢式货车',
    '所有人   某某某      使用性质   货运',
    '注册日期   2022.01.01',
  ]),
  'paper-vehicle-second': trafficPaper('机动车行驶证副页', [
    '号牌号码   某A00000',
    '核定载人数   2人',
    '档案编号   0000 0000 0000',
    '检验记录   有效期至2030年1月',
  ]),
};

const licence = () =>
  scene(750, 1000, [
    rect(0, 0, 750, 1000, '#FFFBEF'),
    rect(30, 30, 690, 940, 'none', 4, { stroke: '#C9A24B', 'stroke-width': 10 }),
    star(375, 130, 48, sealRed),
    heading('营业执照', 375, 270, 72, '#A9801F'),
    lines(
      [
        '统一社会信用代码   000000000000000000',
        '名　　称   某某便民服务站',
        '类　　型   个体工商户',
        '经 营 者   某某某',
        '经营场所   某某市某某路1号',
        '经营范围   食品、日用百货零售；快递代收',
      ],
      90,
      380,
      27,
      66,
    ),
    lines(['登记机关'], 380, 840, 26, 0),
    seal(570, 830, '登记专用章'),
    specimen(375, 600),
  ]);

/**
 * One entry is one printed row. Nine rows from 210 in steps of 48 end at 594; the signature fields
 * start at 700, so only two more would fit.
 */
const clauses = [
  '甲方：Tavimo 平台',
  '一、甲方向乙方提供商品供货、订单、快递代收和房屋租赁的平台服务。',
  '二、乙方在约定的地址经营服务站，按公示的营业时间为居民服务。',
  '三、乙方保证所售商品来源正当、标价真实，并及时处理售后申请。',
  '四、乙方妥善保管代收的快件，凭取件码交付，不得泄露居民信息。',
  '五、订单完成后，款项结算至乙方店长的平台钱包，可随时申请提现。',
  '六、乙方为员工开通的账号，其操作视为乙方的行为。',
  '七、本合同自审核通过之日起一年内有效，期满无异议则自动续期。',
  '八、因本合同发生争议，双方应当先行协商解决。',
];

/**
 * The values share the labels' step of 54, so changing one step without the other misaligns them.
 * When unsigned, the last item is false and draws nothing.
 */
const contract = (signed: boolean) => () =>
  scene(750, 1000, [
    rect(0, 0, 750, 1000, '#FFFFFF'),
    heading('服务站服务合同', 375, 120, 40),
    lines(clauses, 65, 210, 19, 48),
    ['乙方名称', '经营地址', '联系电话', '法人签字', '签订日期'].map((label, at) => [
      lines([`${label}：`], 65, 700 + at * 54, 20, 0),
      line(`M170 ${706 + at * 54}h300`, ink, 1),
    ]),
    lines(['（乙方盖章处）'], 530, 820, 18, 0),
    signed && [
      lines(
        ['某某便民服务站', '某某市某某路1号', '138 0000 0000', '某某某', '2026年1月1日'],
        185,
        697,
        22,
        54,
      ),
      seal(592, 810, '合同专用章'),
    ],
  ]);

const expressArea = () =>
  scene(750, 500, [
    rect(0, 0, 750, 500, '#F4EFE8'),
    rect(0, 440, 750, 60, '#D8CBBB'),
    rect(245, 22, 260, 54, '#FE5A55', 10),
    heading('快递取件区', 375, 61, 32, '#FFFFFF'),
    [40, 390].map((left) => [
      [0, 312].map((post) => rect(left + post, 105, 8, 350, '#8E99A8')),
      [200, 315, 430].map((board) => [
        rect(left, board, 320, 9, '#A9B4C2'),
        [0, 1, 2, 3].map((at) => {
          // Varies the parcels without randomness, so every run draws the same shelf. Sizes stay
          // between 54 and 79: left 40, board 200, at 0 gives 240 % 26 = 6, hence 60.
          const size = 54 + ((left + board + at * 17) % 26);
          return put(piece('package'), left + 48 + at * 75, board + 2, {
            width: size,
            height: size,
          });
        }),
      ]),
    ]),
    daylight(750, 500, 0.6),
  ]);

/**
 * The contract appears as a sample picture and again, blank and sealed, with pdf set and a scale
 * of 1.6.
 */
export const papers = (): Picture[] => [
  { name: 'paper-id-front', draw: idFront },
  { name: 'paper-id-back', draw: idBack },
  { name: 'paper-id-held', draw: idHeld },
  ...Object.entries(trafficPapers).map(([name, draw]) => ({ name, draw })),
  { name: 'paper-licence', draw: licence },
  { name: 'paper-contract', draw: contract(true) },
  { name: 'paper-express-area', draw: expressArea },
  { name: 'contract-blank', draw: contract(false), scale: 1.6, pdf: true },
  { name: 'contract-sealed', draw: contract(true), scale: 1.6, pdf: true },
];

// In the order of the town's couriers.
const courierWords =
  '顺丰 中通 圆通 申通 韵达 邮政 京东 极兔 德邦 百世 天天 宅急 优速 跨越 安能 丹鸟 苏宁 中铁 壹米 速尔 顺心 加运 联昊 品骏 民航 佳吉 华宇 新邦 远成 全一';
const courierColours = [
  '#30343F',
  '#2B7DE9',
  '#7048B6',
  '#EE7B22',
  '#D9A400',
  '#1E9160',
  '#E0393E',
];

/**
 * Position decides both number and colour: the second word becomes courier-02 in '#2B7DE9'.
 * Inserting a word midway renumbers and recolours those after it, so append instead.
 */
export const couriers = (): Picture[] =>
  courierWords.split(' ').map((word, at) => {
    // The remainder keeps the index inside the list, so the assertion holds; the eighth word
    // starts again at the first colour.
    const colour = courierColours[at % courierColours.length]!;
    const draw = () =>
      scene(120, 120, [
        rect(0, 0, 120, 120, fade(50, [0, shade(colour, 0.18)], [1, colour])),
        words(word, 60, 60, 84, 48, '#FFFFFF'),
      ]);
    return { name: `courier-${String(at + 1).padStart(2, '0')}`, quality: 86, draw };
  });
