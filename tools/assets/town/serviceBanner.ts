/** The top of the service home: a back arrow lies over its upper left, a card over its foot. */
import { circle, rect, text } from '../pictures/kit';
import type { Picture } from './families';
import { fade, scene } from './light';
import { piece, put } from './things';

const [W, H] = [1125, 630];

export const serviceBanner = (): Picture[] => [
  {
    name: 'banner-service',
    quality: 80,
    draw: () =>
      scene(W, H, [
        rect(0, 0, W, H, fade(20, [0, '#FB4D4B'], [1, '#FF9A6B'])),
        circle(880, 320, 300, '#FFFFFF', { 'fill-opacity': '.14' }),
        circle(880, 320, 215, '#FFFFFF', { 'fill-opacity': '.16' }),
        put(piece('convenience-store'), 880, 460, { width: 300, height: 300 }),
        put(piece('package'), 1020, 480, { width: 115, height: 115 }),
        put(piece('watermelon'), 725, 480, { width: 115, height: 115 }),
        text('家门口的服务站', 60, 320, { size: 80, fill: '#FFFFFF', weight: 'heavy', spacing: 3 }),
        text('买菜、取件、找邻居，下楼就到', 64, 398, { size: 38, fill: '#FFFFFF' }),
      ]),
  },
];
