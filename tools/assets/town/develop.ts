/** Paints a drawing as the kit does, with the letters of old labels and no more fonts than it needs. */
import { renderAsync } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';
import type { Drawing } from '../pictures/kit';

const folder = '/usr/share/fonts/opentype/noto/';
const fonts: [file: string, used: RegExp][] = [
  ['NotoSansCJK-Regular.ttc', /Noto Sans CJK SC"[^>]*font-weight="400"/],
  ['NotoSansCJK-Bold.ttc', /Noto Sans CJK SC"[^>]*font-weight="700"/],
  ['NotoSerifCJK-Bold.ttc', /Noto Serif CJK SC/],
];

export async function develop({ svg, width }: Drawing, scale = 1, alpha = false): Promise<Sharp> {
  const image = await renderAsync(svg, {
    fitTo: { mode: 'width', value: Math.round(width * scale) },
    font: {
      fontFiles: fonts.filter(([, used]) => used.test(svg)).map(([file]) => folder + file),
      loadSystemFonts: false,
      defaultFontFamily: 'Noto Sans CJK SC',
    },
  });
  if (alpha) return sharp(image.asPng());
  return sharp(image.pixels, { raw: { width: image.width, height: image.height, channels: 4 } });
}
