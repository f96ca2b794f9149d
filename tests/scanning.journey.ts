/*
 * Shows the app's scanner a screenshot of its own page, through a canvas whose stream replaces the
 * camera's, and then downloads a picture. The origins of the page's requests are gathered
 * throughout and must come down to the app's address.
 */
import assert from 'node:assert/strict';

import { handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { restartAs } from '@/tools/openApp';

/** Holds the app's own code before its camera, and saves a picture. */
const journey: Journey = async ({ page, app }) => {
  const { open, see, tap } = handsOn(page);
  const origins = new Set<string>();
  // Attached before the restart, so that requests made while the app loads count too.
  page.on('request', (request) => origins.add(new URL(request.url()).origin));

  await restartAs(page, app, '13800000001');
  const lens = await page.evaluateHandle(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 750, height: 750 });
    const context = canvas.getContext('2d')!;
    // Must be replaced before the page with the scanner opens and asks for the camera.
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream();
    return context;
  });
  await open('Gallery', { section: 'Codes' });
  await see('扫到：');

  const screen = await page.screenshot({ clip: { x: 0, y: 0, width: 375, height: 375 } });
  await lens.evaluate(async (context, photo) => {
    const picture = Object.assign(new Image(), { src: `data:image/png;base64,${photo}` });
    await picture.decode();
    // A canvas stream gives a new frame when the canvas is painted, so the same picture is drawn
    // repeatedly.
    setInterval(() => context.drawImage(picture, 0, 0), 100);
  }, screen.toString('base64'));
  await see('扫到：482913');

  const [download] = await Promise.all([page.waitForEvent('download'), tap('保存图片')]);
  assert.equal(download.suggestedFilename(), '图标.ico');
  assert.deepEqual([...origins], [app.address], 'the decoder comes from the app itself');
};

export default journey;
