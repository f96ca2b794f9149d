import { writeFileSync } from 'node:fs';
import path from 'node:path';

import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { testTime } from '@/tests/testTime';
import { handsOn } from './hands';
import { openApp, restartAs } from './openApp';
import { giveUp, root } from './project';
import { serveApp } from './serve';
import { freight, stationId } from './sheet/finds';

/** Runs in the page: lays the pictures side by side, and gives them as one WebP. */
async function sideBySide(pictures: string[]) {
  const [width, height, gap] = [300, 650, 20];
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: pictures.length * (width + gap), height: height + gap });
  const drawing = canvas.getContext('2d')!;
  Object.assign(drawing, { fillStyle: '#fff', strokeStyle: '#ddd', imageSmoothingQuality: 'high' });
  drawing.fillRect(0, 0, canvas.width, canvas.height);
  for (const [at, picture] of pictures.entries()) {
    const image = Object.assign(new Image(), { src: `data:image/png;base64,${picture}` });
    await image.decode();
    const place = [at * (width + gap) + gap / 2, gap / 2, width, height] as const;
    drawing.drawImage(image, ...place);
    drawing.strokeRect(...place);
  }
  return canvas.toDataURL('image/webp', 0.85).split(',')[1]!;
}

/** Takes the README's strip of screenshots anew. */
async function main() {
  const app = await serveApp(0, testTime);
  const { browser, page } = await openApp(app);
  const { answered, open, tap } = handsOn(page);
  const trip = freight(app.town, FastSendOrderStatus.taken);
  const scenes: [account: string, go: () => Promise<unknown>][] = [
    ['13800000001', () => tap('首页')],
    ['13800000001', () => tap('云秀')],
    ['13800000001', () => open('ServiceStationShop', { serviceStationId: stationId })],
    ['13800000001', () => open('RentingHomePage')],
    ['13800000004', () => open('ServiceStationEnter')],
    [
      '13800000005',
      () => open('FastSendOrderMap_d', { ...trip, orderStatus: FastSendOrderStatus.taken }),
    ],
  ];
  const pictures: string[] = [];
  for (const [account, go] of scenes) {
    await restartAs(page, app, account);
    await go();
    await answered();
    // Photos and tiles fade in.
    await page.waitForTimeout(2500);
    pictures.push((await page.screenshot()).toString('base64'));
  }
  const strip = await page.evaluate(sideBySide, pictures);
  const file = path.join(root, 'docs/screens.webp');
  writeFileSync(file, strip, 'base64');
  await browser.close();
  await app.close();
  console.log(file);
}

main().catch(giveUp);
