/*
 * Lays every glyph out in a grid at 20 and 40 pixels, on an HTML page that carries the font inside
 * it, and has headless Chromium save that page as a PNG.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { glyphs } from './glyphs.ts';

const CHROMIUM = process.env.CHROMIUM ?? 'chromium';
const COLUMNS = 10;
const ROW_HEIGHT = 84;

export function drawSheet(font: Buffer, file: string) {
  const cells = glyphs.map(
    ([name, code]) =>
      `<div><p><i style="font-size:20px">&#${code};</i><i style="font-size:40px">&#${code};</i></p>${name}</div>`,
  );
  const html = `<!doctype html><meta charset="utf-8"><style>
    @font-face { font-family: iconfont; src: url(data:font/ttf;base64,${font.toString('base64')}) }
    body { margin: 8px; display: grid; grid-template-columns: repeat(${COLUMNS}, 1fr); font: 11px sans-serif }
    div { height: ${ROW_HEIGHT}px; text-align: center }
    p { margin: 0 0 4px; display: flex; justify-content: center; align-items: center; gap: 12px }
    i { font-family: iconfont; font-style: normal; line-height: 1; background: #eef }
  </style>${cells.join('')}`;
  // The page stays beside the picture under the same name, so `file` has to end in png, or both
  // would share one path.
  const page = file.replace(/png$/, 'html');
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(page, html);
  // Rows plus the body's 8px margin above and below: 23 glyphs take 3 rows, 3 * 84 + 16 = 268.
  const height = Math.ceil(glyphs.length / COLUMNS) * ROW_HEIGHT + 16;
  execFileSync(
    CHROMIUM,
    [
      '--headless',
      '--no-sandbox',
      '--force-device-scale-factor=2',
      `--window-size=1200,${height}`,
      `--screenshot=${file}`,
      page,
    ],
    { stdio: 'ignore' },
  );
}
