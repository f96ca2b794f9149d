/*
 * Makes one large JPEG inside the page, attaches it five times under different names and then
 * times 20 key presses in the form's text field. The order matters: typing starts only after 图片5
 * is visible and a further pause, so that attaching the photos isn't measured along with the
 * letters.
 */
import type { Page } from 'playwright-core';

import { handsOn } from '../hands';
import { check, median, ms, row } from './measure';

/** Noise, of the size that the app turns into just under 4 MB. */
function largestPhoto() {
  const noise = (side: number) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side });
    const dots = new ImageData(side, side);
    for (let at = 0; at < dots.data.length; at++) {
      // Every fourth byte is the alpha value; 255 keeps the noise opaque.
      dots.data[at] = at % 4 === 3 ? 255 : Math.random() * 256;
    }
    canvas.getContext('2d')!.putImageData(dots, 0, 0);
    return canvas;
  };
  const sample = noise(512).toDataURL('image/jpeg', 0.4).length;
  // The data grows roughly with the area, so the side grows with the square root: a sample a
  // quarter as long as wanted gives 512 * 2 = 1024.
  const side = Math.floor(512 * Math.sqrt((3.8 * 2 ** 20) / sample));
  return noise(side).toDataURL('image/jpeg', 0.4).split(',')[1]!;
}

/** Resolves, for the next key, with the time from its press to the frame after it. */
const nextLetterDrawn = () =>
  new Promise<number>((resolve) =>
    addEventListener(
      'keydown',
      ({ timeStamp }) =>
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp))),
      { once: true, capture: true },
    ),
  );

/** Types into a form that holds five of the largest photos. */
export async function benchTyping(page: Page) {
  const { open, label, tapLabel } = handsOn(page);
  const buffer = Buffer.from(await page.evaluate(largestPhoto), 'base64');
  await open('FeedbackPage');
  const chooser = page.waitForEvent('filechooser');
  await tapLabel('添加图片');
  const photos = [1, 2, 3, 4, 5].map((n) => ({ name: `${n}.jpg`, mimeType: 'image/jpeg', buffer }));
  await (await chooser).setFiles(photos);
  await label('图片5').waitFor({ timeout: 120_000 });
  await page.getByPlaceholder('请描述您在使用过程中遇到的问题').tap();
  await page.waitForTimeout(3000);

  const times: number[] = [];
  for (const letter of 'abcdefghijklmnopqrst') {
    // Not awaited yet: the listener has to be there before the key goes down, and waiting here
    // would hold up the very press it waits for.
    const drawn = page.evaluate(nextLetterDrawn);
    await page.waitForTimeout(150);
    await page.keyboard.press(letter);
    times.push(await drawn);
  }
  check('a letter typed beside five 4 MB photos, 4x, median', median(times), ms, { atMost: 50 });
  row('… the slowest', ms(Math.max(...times)));
  await page.context().close();
}
