/**
 * Draws every picture, writes the typed list of their names and the contact sheets.
 * A new picture is one entry in one of the families: its name and what `draw` makes of it.
 */
import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { brand, launch } from './brand';
import { draw, rect, render, save, text, type Drawing } from './kit';
import { documents } from './documents';
import { payment } from './payment';
import { shop } from './shop';
import { parcels } from './parcels';
import { members } from './members';
import { posters } from './posters';
import { states } from './states';
import { tiles } from './tiles';

/**
 * The outer key names the contact sheets, the inner ones the picture files. Inner names must
 * differ across the families too: all pictures land in one folder, where a repeated name would
 * overwrite the earlier file.
 */
const families: Record<string, Record<string, Drawing>> = {
  brand,
  states,
  tiles,
  documents,
  payment,
  shop,
  parcels,
  members,
  posters,
};

const root = join(dirname(fileURLToPath(import.meta.url)), '../../..');
const folder = join(root, 'assets/pictures');
const sheets = join(root, '.cache/pictures');

interface Drawn extends Drawing {
  name: string;
  /**
   * Rendered at `render`'s default of three times the design size; `sheet` shrinks it to twice.
   */
  png: Buffer;
}

/** The pictures of a family in rows, at twice their size, as they lie on a page of the app. */
async function sheet(file: string, drawn: Drawn[], page: string) {
  const [gap, label, widest] = [16, 14, 800];
  const cells: { picture: Drawn; x: number; y: number }[] = [];
  let [x, y, rowHeight] = [gap, gap, 0];
  for (const picture of drawn) {
    const width = Math.max(picture.width, picture.name.length * 5.4);
    // A row ends where the next cell would pass 800 - 16 = 784. Of three cells 343 wide, the
    // second runs from 375 to 718, the third would start at 734 and moves down. `x > gap` keeps a
    // cell too wide for a row from leaving an empty row above it.
    if (x > gap && x + width > widest - gap) {
      [x, y, rowHeight] = [gap, y + rowHeight + label + gap, 0];
    }
    cells.push({ picture, x, y });
    x += width + gap;
    rowHeight = Math.max(rowHeight, picture.height);
  }
  const height = Math.ceil(y + rowHeight + label + gap);
  const paper = draw(widest, height, [
    rect(0, 0, widest, height, page),
    cells.map((cell) =>
      text(cell.picture.name, cell.x, cell.y + cell.picture.height + 11, { size: 9, fill: '#999' }),
    ),
  ]);
  const pictures = await Promise.all(
    cells.map(async (cell) => ({
      input: await sharp(cell.picture.png)
        .resize(Math.round(cell.picture.width * 2))
        .toBuffer(),
      left: Math.round(cell.x * 2),
      top: Math.round(cell.y * 2),
    })),
  );
  await sharp(await render(paper, 2))
    .composite(pictures)
    .png()
    .toFile(file);
}

// `save` makes its own folders, but `sheet` writes through sharp, which does not.
await mkdir(sheets, { recursive: true });

const names: string[] = [];
let total = 0;
for (const [family, drawings] of Object.entries(families)) {
  const drawn = await Promise.all(
    Object.entries(drawings).map(async ([name, drawing]) => {
      const png = await render(drawing);
      // Drawn at three times its size only: the app takes the size from the name.
      const { size } = await save(join(folder, `${name}@3x.png`), png);
      total += size;
      // Pushed as each file is written, so the order can vary until the names are sorted for the
      // list.
      names.push(name);
      return { ...drawing, name, png };
    }),
  );
  await sheet(join(sheets, `${family}-white.png`), drawn, '#FFFFFF');
  await sheet(join(sheets, `${family}-grey.png`), drawn, '#F5F5F5');
}
for (const [name, drawing] of Object.entries(launch)) {
  await save(join(root, 'assets', `${name}.png`), await render(drawing, 1));
}

for (const file of await readdir(folder)) {
  if (!names.includes(file.replace('@3x.png', ''))) await rm(join(folder, file));
}

const entries = names.sort().map((name) => {
  const picture = `require('../../assets/pictures/${name}.png') as ImageSourcePropType,`;
  const entry = `  ${name}: ${picture}`;
  // The entry is 65 characters plus twice the name: 17 letters give 99 and stay on one line, 18
  // give 101 and wrap. The name is written without quotes, so it has to be a valid identifier.
  return entry.length <= 100 ? entry : `  ${name}:\n    ${picture}`;
});
await writeFile(
  join(root, 'core/look/pictures.ts'),
  `// Written by tools/assets: npm run pictures.
import type { ImageSourcePropType } from 'react-native';

export const pictures = {
${entries.join('\n')}
};

export type PictureName = keyof typeof pictures;
`,
);
console.log(`${names.length} pictures, ${Math.round(total / 1024)} KB`);
