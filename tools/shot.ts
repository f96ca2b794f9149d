import { mkdirSync } from 'node:fs';
import path from 'node:path';

import { openApp } from './openApp';
import { giveUp, root } from './project';
import { serveApp } from './serve';

const usage = `npm run shot -- RouteName ['{"param": 1}'] [account]
Signs in, opens the route and saves a phone-sized picture of it in .cache/shots.
Route "start" shows the app as someone new sees it.`;

async function main() {
  const [route, params = '{}', account = '13800000001'] = process.argv.slice(2);
  if (!route) {
    console.log(usage);
    return;
  }
  const app = await serveApp();
  const { browser, page } = await openApp(app, route === 'start' ? undefined : account);
  if (route !== 'start') {
    const opened = await page.evaluate(([name, fields]) => window.openRoute(name, fields), [
      route,
      JSON.parse(params) as object,
    ] as const);
    if (!opened) throw new Error(`no route is named ${route}`);
  }
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(600);
  const file = path.join(root, '.cache/shots', `${route}.png`);
  mkdirSync(path.dirname(file), { recursive: true });
  await page.screenshot({ path: file });
  await browser.close();
  await app.close();
  console.log(file);
}

main().catch(giveUp);
