/** What belongs to a listed house: specimens of its papers, and the marks of its facilities. */
import { glyph, line, rect } from '../pictures/kit';
import type { Picture } from './families';
import { scene } from './light';
import { heading, lines, seal, specimen } from './papers';

/**
 * The frame leaves 20 units on each side, since 20 + 710 + 20 is 750, and its stroke straddles
 * that line. The specimen mark is listed last, after the seal.
 */
const deed = () =>
  scene(750, 500, [
    rect(0, 0, 750, 500, '#FFF8F0'),
    rect(20, 20, 710, 460, 'none', 4, { stroke: '#C8393B', 'stroke-width': 6 }),
    heading('不动产权证书', 375, 105, 46, '#C8393B'),
    lines(
      ['权 利 人   某某某', '共有情况   单独所有', '坐　　落   某某市某某路1号', '用　　途   住宅'],
      80,
      200,
      26,
      62,
    ),
    seal(600, 370, '登记专用章'),
    specimen(375, 310),
  ]);

/**
 * The signature path starts at x 395, clear of its label at 250, and its curves end at 529, inside
 * the 600-wide page.
 */
const attorney = () =>
  scene(600, 800, [
    rect(0, 0, 600, 800, '#FFFFFF'),
    heading('授权委托书', 300, 120, 42),
    lines(
      [
        '委托人：某某某',
        '受托人：某某某',
        '本人委托受托人代为出租名下位于某某市',
        '某某路1号的房屋，办理看房、签约及收款。',
        '委托期限：自签字之日起一年。',
      ],
      70,
      230,
      24,
      62,
    ),
    lines(['委托人签字：'], 250, 660, 22, 0),
    line('M395 665c20-40 30 20 48-12s20 22 42-4 22 10 44 0', '#2B2B33', 3),
    specimen(300, 450),
  ]);

/**
 * The frame ends at y 385, so the seal centred at 370 overlaps its edge while the payee line at
 * 440 sits below it.
 */
const receipt = () =>
  scene(750, 500, [
    rect(0, 0, 750, 500, '#FDF1F1'),
    heading('收　据', 375, 95, 48),
    rect(50, 135, 650, 250, 'none', 2, { stroke: '#C98A8A', 'stroke-width': 2 }),
    lines(['今收到   某某某', '交　来   首期房租及押金', '收款方式   转账'], 85, 205, 27, 68),
    lines(['收款人：某某某'], 85, 440, 24, 0),
    seal(590, 370, '收讫'),
    specimen(375, 300),
  ]);

// In the order of the town's facilities.
const facilityGlyphs =
  'bed coat-hanger wind shower washing-machine snowflake wifi-high couch television-simple oven subway graduation-cap';

/**
 * Facility pictures are numbered by position, from facility-01 for bed to facility-12 for
 * graduation-cap, so inserting a glyph midway renames the later ones. A double space would add an
 * empty name.
 */
export const houseThings = (): Picture[] => [
  { name: 'paper-deed', draw: deed },
  { name: 'paper-attorney', draw: attorney },
  { name: 'paper-rent-receipt', draw: receipt },
  ...facilityGlyphs.split(' ').map((name, at) => ({
    name: `facility-${String(at + 1).padStart(2, '0')}`,
    alpha: true,
    quality: 90,
    // Runs only when draw is called.
    draw: () => scene(96, 96, [glyph(name, 48, 48, 92, '#36B77F', 'duotone')]),
  })),
];
