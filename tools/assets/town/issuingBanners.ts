/** Behind the white bar of the freight, errand and parcel forms, whose first card covers the foot. */
import { circle, rect, text } from '../pictures/kit';
import type { Picture } from './families';
import { fade, scene, shade } from './light';
import { piece, put } from './things';

const [W, H] = [1125, 630];

// The last figure lifts the picture where more of it is covered.
const tops = [
  ['freight', '同城拉货', '搬家拉货，随叫随到', '#0A84E0', 'delivery-truck', 0],
  ['errands', '同城跑腿', '帮取帮送，专人直达', '#2C63FD', 'motor-scooter', 0],
  ['parcels', '快递收发', '寄件取件，下楼就办', '#FF645F', 'postbox', 56],
] as const;

export const issuingBanners = (): Picture[] =>
  tops.map(([name, title, under, colour, thing, up]) => ({
    name: `banner-${name}`,
    quality: 80,
    draw: () =>
      scene(W, H, [
        rect(0, 0, W, H, fade(70, [0, colour], [1, shade(colour, 0.35)])),
        circle(880, 450 - up, 260, '#FFFFFF', { 'fill-opacity': '.14' }),
        put(piece(thing), 890, 484 - up, { width: 320, height: 270 }),
        put(piece('package'), 660, 486 - up, { width: 116, height: 116 }),
        text(title, 72, 344 - up, { size: 96, fill: '#FFFFFF', weight: 'heavy', spacing: 4 }),
        text(under, 76, 422 - up, { size: 42, fill: shade(colour, 0.85) }),
      ]),
  }));
