/*
 * Builds a PNG in memory from a function that colours each pixel: raw rows are compressed and
 * wrapped in checksummed chunks.
 */
import { crc32, deflateSync } from 'node:zlib';

function chunk(kind: string, data: Buffer) {
  const whole = Buffer.alloc(data.length + 12);
  whole.writeUInt32BE(data.length);
  whole.write(kind, 4);
  data.copy(whole, 8);
  // The checksum covers the kind and the data, but not the length before them.
  whole.writeUInt32BE(crc32(whole.subarray(4, -4)), data.length + 8);
  return whole;
}

/** A square picture; `paint` gives each pixel as 0xRRGGBB. */
export function drawPng(side: number, paint: (x: number, y: number) => number) {
  // Each row begins with its filter, 0 for none.
  const rows = Buffer.alloc(side * (side * 3 + 1));
  // `at` skips each row's filter byte: with side 2, pixels start at 1 and 8.
  for (let y = 0, at = 1; y < side; y++, at++) {
    for (let x = 0; x < side; x++) {
      const color = paint(x, y);
      // A buffer keeps the low eight bits, so 0x1234 is stored as 0x34.
      rows[at++] = color >> 16;
      rows[at++] = color >> 8;
      rows[at++] = color;
    }
  }
  const head = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 2, 0, 0, 0]);
  head.writeUInt32BE(side);
  head.writeUInt32BE(side, 4);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', head),
    chunk('IDAT', deflateSync(rows, { level: 3 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
