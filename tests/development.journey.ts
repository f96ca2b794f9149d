import { once } from 'node:events';

import { startServer } from '@/sandbox/server/server';
import { eventually, handsOn } from '@/tools/hands';
import type { Journey } from '@/tools/journeys';
import { serveForDevelopment } from '@/tools/serve';

/** `npm run dev` gets as far as a screen that is fetched on its own, and listens for edits. */
const journey: Journey = async ({ page }) => {
  const { see, tap } = handsOn(page);
  const free = await startServer({ port: 0 });
  await free.close();
  const { expo, sandbox } = await serveForDevelopment(free.port, 0, 'ignore');
  const ended = once(expo, 'close');
  try {
    const address = `http://localhost:${free.port}`;
    await eventually(() => fetch(address));
    // The first visit compiles the app.
    page.setDefaultTimeout(300_000);
    await Promise.all([
      page.waitForEvent('websocket', (socket) => socket.url().endsWith('/hot')),
      page.goto(address),
    ]);
    await tap('同意');
    await tap(/^跳过/);
    await see('向右滑动完成验证');
    await page.goto('about:blank');
  } finally {
    expo.kill();
    await Promise.all([ended, sandbox.close()]);
  }
};

export default journey;
