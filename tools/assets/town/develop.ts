/** As the kit's, with the letters of old labels. */
import { renderAsync } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';
import type { Drawing } from '../pictures/kit';

const folder = '/usr/share/fonts/opentype/noto/';
const fonts = ['NotoSansCJK-Regular', 'NotoSansCJK-Bold', 'NotoSerifCJK-Bold'];

export async function develop({ svg, width }: Drawing, scale = 1): Promise<Sharp> {
  const image = await renderAsync(svg, {
    fitTo: { mode: 'width', value: Math.round(width * scale) },
    font: {
      fontFiles: svg.includes('<text') ? fonts.map((name) => `${folder}${name}.ttc`) : [],
      loadSystemFonts: false,
      defaultFontFamily: 'Noto Sans CJK SC',
    },
  });
  return sharp(image.pixels, { raw: { width: image.width, height: image.height, channels: 4 } });
}
