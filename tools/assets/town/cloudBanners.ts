/** The flat banners between the cloud show's topics and its posts. */
import { circle, rect, text } from '../pictures/kit';
import type { Picture } from './families';
import { fade, scene, shade } from './light';
import { piece, put } from './things';

const [W, H] = [1053, 204];

/**
 * The const assertion keeps a row as a fixed tuple, so its texts and its list of things keep
 * separate types when taken apart below.
 */
const calls = [
  [
    '晒出你的餐桌',
    '带上话题 #今天吃什么#，让邻居看看你的手艺',
    '#FFB259',
    ['steaming-bowl', 'dumpling'],
  ],
  ['周末去哪儿', '把沿途的风景，分享给同城的人', '#6CC3F0', ['camera', 'kite']],
] as const;

export const cloudBanners = (): Picture[] =>
  calls.map(([title, under, colour, things], at) => ({
    name: `banner-cloud-${at + 1}`,
    quality: 80,
    // Both things share the foot line at 174 and the second is smaller: 146 across at x 800, then
    // 116 at x 950. A third would land at x 1100, outside the banner.
    draw: () =>
      scene(W, H, [
        rect(0, 0, W, H, fade(12, [0, shade(colour, 0.55)], [1, colour])),
        circle(870, 102, 170, '#FFFFFF', { 'fill-opacity': '.22' }),
        things.map((thing, place) =>
          put(piece(thing), 800 + place * 150, 174, {
            width: 146 - place * 30,
            height: 146 - place * 30,
          }),
        ),
        text(title, 48, 96, { size: 58, fill: shade(colour, -0.72), weight: 'heavy', spacing: 2 }),
        text(under, 50, 150, { size: 29, fill: shade(colour, -0.66) }),
      ]),
  }));
