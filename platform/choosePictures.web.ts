/*
 * Lets the user choose pictures in a browser through a temporary file input, then decodes each
 * file to learn its size. Each picture carries its own `encode`, which returns the file's bytes
 * untouched or draws the wanted part on a canvas, shrinks it if needed and compresses it as a
 * JPEG. Both ways end in a data URI.
 */
import type { ChosenPicture, Encoding } from './choosePictures';
import { jpegQuality, staysUntouched } from './pictureEncoding';

/** The longest side that every browser can draw. */
const longest = 4096;

export async function choosePictures(from: 'gallery' | 'camera', count: number) {
  const files = await chooseFiles(from, count);
  // The input knows only one or several, so files beyond `count` are cut off here.
  return Promise.all(files.slice(0, count).map(read));
}

const chooseFiles = (from: 'gallery' | 'camera', count: number) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.multiple = count > 1;
    if (from === 'camera') input.setAttribute('capture', 'environment');
    // Serves a choice and a cancel alike; without files the promise resolves with an empty list.
    const settle = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', settle);
    input.addEventListener('cancel', settle);
    // Some browsers answer only for an input that is part of the page.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });

async function read(file: File): Promise<ChosenPicture> {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  await image.decode();
  const { naturalWidth: width, naturalHeight: height } = image;
  const encode = async (how: Encoding) => {
    if (staysUntouched(file.type, how)) return dataUri(file);
    const { part, maxWidth = longest } = how;
    const { x, y, ...size } = part ?? { x: 0, y: 0, width, height };
    // Shrinks but never enlarges. A part of 3000 by 6000 with a `maxWidth` of 1500 gives the
    // smallest of 1, 0.5 and about 0.68, so the canvas is 1500 by 3000.
    const scale = Math.min(1, maxWidth / size.width, longest / size.height);
    const canvas = document.createElement('canvas');
    canvas.width = Math.round(size.width * scale);
    canvas.height = Math.round(size.height * scale);
    const drawing = canvas.getContext('2d');
    if (!drawing) throw new Error('no canvas');
    // What was transparent would turn black.
    drawing.fillStyle = '#fff';
    drawing.fillRect(0, 0, canvas.width, canvas.height);
    drawing.drawImage(image, x, y, size.width, size.height, 0, 0, canvas.width, canvas.height);
    // Not `toDataURL`, which holds the page up while it compresses.
    const jpeg = await new Promise<Blob | null>((done) =>
      canvas.toBlob(done, 'image/jpeg', jpegQuality(how)),
    );
    if (!jpeg) throw new Error('not encoded');
    return dataUri(jpeg);
  };
  return { uri: image.src, width, height, encode };
}

const dataUri = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener('load', () => resolve(String(reader.result)));
    reader.addEventListener('error', () => reject(reader.error));
    reader.readAsDataURL(file);
  });
