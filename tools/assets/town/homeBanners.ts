/** The tops of the service and renting homes: a bar lies over the head, a card over the foot. */
import { circle, rect, text, type Content } from '../pictures/kit';
import type { Picture } from './families';
import { fade, scene } from './light';
import { piece, put } from './things';

/**
 * Laid out at this size directly, without the enlarging that the guides use.
 */
const [W, H] = [1125, 630];

type Top = { title: string; under: string; from: string; to: string; things: Content };

/**
 * The two circles share a centre, so their overlap is brighter and frames the things on the right.
 * The words come last and stay on top of whatever is passed in; things should keep to the right to
 * leave them free.
 */
const top = ({ title, under, from, to, things }: Top) =>
  scene(W, H, [
    rect(0, 0, W, H, fade(20, [0, from], [1, to])),
    circle(880, 320, 300, '#FFFFFF', { 'fill-opacity': '.14' }),
    circle(880, 320, 215, '#FFFFFF', { 'fill-opacity': '.16' }),
    things,
    text(title, 60, 320, { size: 80, fill: '#FFFFFF', weight: 'heavy', spacing: 3 }),
    text(under, 64, 398, { size: 38, fill: '#FFFFFF' }),
  ]);

/**
 * Boxes the pieces are fitted into: one large in the middle of the circles, small ones at its
 * sides.
 */
const [large, small] = [
  { width: 300, height: 300 },
  { width: 115, height: 115 },
];

export const homeBanners = (): Picture[] => [
  {
    name: 'banner-service',
    quality: 80,
    // The pieces are looked up within draw, so merely listing the banners loads none of them.
    draw: () =>
      top({
        title: '家门口的服务站',
        under: '买菜、取件、找邻居，下楼就到',
        from: '#FB4D4B',
        to: '#FF9A6B',
        things: [
          put(piece('convenience-store'), 880, 460, large),
          put(piece('package'), 1020, 480, small),
          put(piece('watermelon'), 725, 480, small),
        ],
      }),
  },
  {
    name: 'banner-renting',
    quality: 80,
    // The feet of the small pieces lie 15 lower than the house's, which places them in front of
    // it.
    draw: () =>
      top({
        title: '找个温暖的家',
        under: '真实房源，服务站带看',
        from: '#1F9E68',
        to: '#6FD3A5',
        things: [
          put(piece('house-with-garden'), 870, 480, large),
          put(piece('key'), 1040, 495, small),
          put(piece('potted-plant'), 690, 495, small),
        ],
      }),
  },
];
