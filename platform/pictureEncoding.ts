import type { Encoding } from './choosePictures';

const shownEverywhere = ['image/jpeg', 'image/png', 'image/gif'];

/** Whether the file travels as it is. An iPhone's HEIC doesn't: others couldn't see it. */
export const staysUntouched = (type: string | undefined, { quality, part }: Encoding) =>
  quality === 1 && !part && shownEverywhere.includes(type ?? '');

/** A whole photo as a JPEG of quality 1 would weigh several times its file. */
export const jpegQuality = ({ quality, part }: Encoding) =>
  quality === 1 && !part ? 0.8 : quality;
