import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Browser } from 'playwright-core';

export type Size = { width: number; height: number };

const rows = 2;
const gap = 8;
const widest = 1980;

export const pictureOf = (name: string, { width }: Size) => `${width}/${name}.png`;

/** Lays the pictures of one size side by side, and returns the sheets' files. */
export async function compose(browser: Browser, folder: string, size: Size, names: string[]) {
  const columns = Math.min(names.length, Math.floor(widest / (size.width + gap)));
  const viewport = { width: columns * (size.width + gap) + gap, height: size.height };
  const page = await browser.newPage({ viewport });
  const html = path.join(folder, 'sheet.html');
  const files: string[] = [];
  for (let first = 0; first < names.length; first += columns * rows) {
    const figures = names
      .slice(first, first + columns * rows)
      .map((name) => `<div>${name}<img src="${pictureOf(name, size)}"></div>`);
    writeFileSync(
      html,
      `<!doctype html><style>
        body { margin: ${gap}px; display: flex; flex-wrap: wrap; gap: ${gap}px; background: #555; color: #fff; font: 15px sans-serif }
        img { display: block; width: ${size.width}px; height: ${size.height}px }
      </style>${figures.join('')}`,
    );
    await page.goto(pathToFileURL(html).href);
    const file = path.join(
      folder,
      `${size.width}-${String(files.length + 1).padStart(2, '0')}.png`,
    );
    await page.screenshot({ path: file, fullPage: true });
    files.push(file);
  }
  await page.close();
  return files;
}
