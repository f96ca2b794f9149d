/*
 * Reads the icon font's binary tables directly to prove that the names in `iconGlyphMap` lead to
 * distinct, non-empty outlines. A code point goes through the character map to a glyph index, and
 * from there to the bytes of its outline, which are compared as hex text.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { iconGlyphMap } from './iconGlyphMap';

const font = readFileSync(join(__dirname, '../../assets/fonts/iconfont.ttf'));

/**
 * The table directory starts at byte 12 with 16 bytes per record: the tag comes first, the table's
 * offset in the file 8 bytes later.
 */
function tableAt(tag: string): number {
  const records = Array.from({ length: font.readUInt16BE(4) }, (_, i) => 12 + 16 * i);
  const record = records.find((at) => font.toString('latin1', at, at + 4) === tag);
  if (record === undefined) throw new Error(`The font has no table ${tag}`);
  return font.readUInt32BE(record + 8);
}

/** The glyph index of every code point in the font's full Unicode subtable (format 12). */
function readCharacterMap(): Map<number, number> {
  const cmap = tableAt('cmap');
  const subtables = Array.from(
    { length: font.readUInt16BE(cmap + 2) },
    (_, i) => cmap + font.readUInt32BE(cmap + 8 + 8 * i),
  );
  const full = subtables.find((at) => font.readUInt16BE(at) === 12)!;
  const glyphs = new Map<number, number>();
  for (let i = 0; i < font.readUInt32BE(full + 12); i++) {
    const group = full + 16 + 12 * i;
    const [first, last, glyph] = [0, 4, 8].map((at) => font.readUInt32BE(group + at)) as [
      number,
      number,
      number,
    ];
    // Codes in a group map to consecutive glyphs: with first 100 and glyph 7, code 102 gets glyph
    // 9.
    for (let code = first; code <= last; code++) glyphs.set(code, glyph + code - first);
  }
  return glyphs;
}

function outlineOf(glyph: number): string {
  const long = font.readInt16BE(tableAt('head') + 50) === 1;
  // Short offsets are stored halved, hence the doubling.
  const offset = (index: number) =>
    long
      ? font.readUInt32BE(tableAt('loca') + 4 * index)
      : 2 * font.readUInt16BE(tableAt('loca') + 2 * index);
  const glyf = tableAt('glyf');
  // A glyph ends where the next one starts; equal offsets give an empty string, which the test
  // reports as drawing nothing.
  return font.toString('hex', glyf + offset(glyph), glyf + offset(glyph + 1));
}

test('every icon name draws an outline of its own', () => {
  const characters = readCharacterMap();
  const nameOf = new Map<string, string>();
  const faults: string[] = [];
  for (const [name, code] of Object.entries(iconGlyphMap)) {
    const glyph = characters.get(code);
    const outline = glyph === undefined ? '' : outlineOf(glyph);
    if (outline === '') faults.push(`${name} draws nothing`);
    else if (nameOf.has(outline)) faults.push(`${name} looks like ${nameOf.get(outline)}`);
    nameOf.set(outline, name);
  }
  expect(faults).toEqual([]);
  // Keys are outlines, so this counts different drawings; adding or removing an icon changes the
  // number.
  expect(nameOf.size).toBe(179);
});
