/**
 * Single drawings as pictures of their own, one for each size in use. The renderer of the whole
 * picture breaks on some of their filters; here another one paints them.
 */
import sharp from 'sharp';
import type { Drawing } from '../pictures/kit';

const sizes = [1, 1.5, 2, 3, 4, 5.5, 7.5, 10, 13, 17, 22, 30];
const prints = new Map<string, Promise<string>>();
const names = new Map<string, number>();

/** Refers to the drawing (a square of 48), fine enough to be shown at this scale. */
export function print(svg: string, scale: number): string {
  const fine = sizes.find((each) => each >= scale) ?? 40;
  if (!names.has(svg)) names.set(svg, names.size);
  const id = `print-${names.get(svg)}-${String(fine).replace('.', '_')}`;
  if (!prints.has(id)) {
    const painted = sharp(Buffer.from(svg), { density: 72 * fine }).png({ compressionLevel: 2 });
    prints.set(
      id,
      painted
        .toBuffer()
        .then(
          (png) =>
            `<image id="${id}" width="48" height="48" href="data:image/png;base64,${png.toString('base64')}"/>`,
        ),
    );
  }
  return `<use href="#${id}"/>`;
}

/** Puts in the prints that a drawing refers to. */
export async function withPrints(drawing: Drawing): Promise<Drawing> {
  const used = new Set([...drawing.svg.matchAll(/href="#(print-[\w-]+)"/g)].map(([, id]) => id));
  const images = await Promise.all([...used].map((id) => prints.get(id)));
  return { ...drawing, svg: drawing.svg.replace('<defs>', `<defs>${images.join('')}`) };
}
