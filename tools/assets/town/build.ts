/**
 * Takes the sandbox's photos: `npm run town`, or `npm run town -- goods avatars` for some families
 * only. Contact sheets land in `.cache/town/`.
 */
import { mkdir, readdir, rm, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { develop } from './develop';
import { writeCatalogue } from './catalogue';
import { families, type Picture } from './families';
import { withPrints } from './prints';
import { pdfOf } from './pdf';

/**
 * Three levels up from this module, so the run writes to the same folders whatever directory it is
 * started from.
 */
const root = fileURLToPath(new URL('../../..', import.meta.url));
const folder = join(root, 'sandbox/pictures');
const sheets = join(root, '.cache/town');

const wanted = process.argv.slice(2);
/**
 * No names means all families. A misspelt name matches nothing, yet still counts as a partial run,
 * so it removes no photos.
 */
const chosen = Object.entries(families).filter(([name]) => !wanted.length || wanted.includes(name));

/**
 * Turns one picture into one file and hands back the WebP even when a PDF was written, because the
 * contact sheet needs it. Width and height are those of the drawing, before scale.
 */
async function take({ name, draw, quality = 74, scale = 1, alpha, pdf }: Picture) {
  const drawing = await withPrints(draw());
  const photo = await develop(drawing, scale, alpha);
  const webp = await (alpha ? photo : photo.removeAlpha())
    .webp({ quality, effort: 5, preset: 'photo' })
    .toBuffer();
  if (pdf) {
    const { data, info } = await sharp(webp)
      .jpeg({ quality })
      .toBuffer({ resolveWithObject: true });
    await writeFile(join(folder, `${name}.pdf`), pdfOf(data, info.width, info.height));
  } else await writeFile(join(folder, `${name}.webp`), webp);
  return { name, width: drawing.width, height: drawing.height, webp };
}

/** As a phone shows them, two columns to a screen, four screens to a sheet. */
async function contactSheets(family: string, taken: Awaited<ReturnType<typeof take>>[]) {
  const width = 170;
  const columns = 8;
  const rowHeight = Math.max(
    ...taken.map((each) => Math.min(340, (width * each.height) / each.width)),
  );
  // Whole rows that fit into 1100. Pictures of 600 by 800 become about 227 high, which gives four
  // rows and 32 to a sheet; at the cap of 340 it is three rows and 24.
  const perSheet = columns * Math.max(1, Math.floor(1100 / (rowHeight + 6)));
  for (let from = 0; from < taken.length; from += perSheet) {
    const part = taken.slice(from, from + perSheet);
    const lines = Math.ceil(part.length / columns);
    const cells = await Promise.all(
      part.map(async ({ webp }, at) => ({
        input: await sharp(webp)
          .resize({ width, height: Math.round(rowHeight), fit: 'inside' })
          .png()
          .toBuffer(),
        left: (at % columns) * (width + 6),
        top: Math.floor(at / columns) * Math.round(rowHeight + 6),
      })),
    );
    await sharp({
      create: {
        width: columns * (width + 6),
        height: lines * Math.round(rowHeight + 6),
        channels: 3,
        background: '#F5F5F5',
      },
    })
      .composite(cells)
      .png()
      .toFile(join(sheets, `${family}-${1 + from / perSheet}.png`));
  }
}

// One thread for an image, as the twelve workers below already run side by side.
sharp.concurrency(1);
sharp.cache(false);
await mkdir(folder, { recursive: true });
await mkdir(sheets, { recursive: true });
const started = Date.now();
const names = new Set<string>();
for (const [family, list] of chosen) {
  const all = list();
  const taken: Awaited<ReturnType<typeof take>>[] = [];
  // A few at a time: drawn texts are large.
  const queue = all.map((picture, at) => ({ picture, at }));
  // Twelve workers empty one queue. Taking from it is synchronous, so no picture is taken twice,
  // and writing to its own index keeps the list order whichever finishes first. A picture that
  // fails ends the run before old photos are removed.
  await Promise.all(
    Array.from({ length: 12 }, async () => {
      for (let next = queue.shift(); next; next = queue.shift()) {
        taken[next.at] = await take(next.picture);
      }
    }),
  );
  for (const { name } of taken) names.add(`${name}.webp`);
  await contactSheets(family, taken);
  const size = taken.reduce((sum, { webp }) => sum + webp.length, 0);
  console.log(`${family}: ${taken.length}, ${Math.round(size / 1024)} KB`);
}
// After a partial run names knows just the chosen families, and this step would delete the photos
// of the others. PDFs are left alone.
if (!wanted.length) {
  for (const file of await readdir(folder)) {
    if (file.endsWith('.webp') && !names.has(file)) await rm(join(folder, file));
  }
}
await writeCatalogue(join(root, 'sandbox/books/goods/goodsCatalogue.ts'));
const files = await readdir(folder);
const sizes = await Promise.all(files.map(async (file) => (await stat(join(folder, file))).size));
const total = sizes.reduce((sum, size) => sum + size, 0) / 1024 / 1024;
console.log(
  `${files.length} files, ${total.toFixed(1)} MB, ${Math.round((Date.now() - started) / 1000)} s`,
);
