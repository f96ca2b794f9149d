import { mkdirSync } from 'node:fs';
import path from 'node:path';

import { findPerson, signIn } from '../sandbox/people';
import { launchBrowser, newPhone } from './browser';
import { root } from './project';
import { serveApp } from './serve';

const usage = `npm run shot -- RouteName ['{"param": 1}'] [account]
Signs in, opens the route and saves a phone-sized picture of it in .cache/shots.
Route "start" shows the app as someone new sees it.`;

/** Opens the app in a phone's window: signed in with an account of the town, or as someone new. */
export async function openApp(app: Awaited<ReturnType<typeof serveApp>>, account?: string) {
  const browser = await launchBrowser();
  const page = await (await newPhone(browser)).newPage();
  page.on('console', (message) => {
    if (message.type() === 'error') console.error(`console: ${message.text()}`);
  });
  page.on('pageerror', (error) => console.error(`error: ${error.message}`));
  await page.goto(app.address);
  if (account) {
    const person = findPerson(app.town, account);
    if (!person) throw new Error(`nobody has the account ${account}`);
    const { userId, userNickName, userAvatarUrl } = person;
    const stored = [
      { userId, ...signIn(app.town, person) },
      { userId, userNickName, userAvatarUrl },
    ] as const;
    await page.evaluate(([login, userInfo]) => window.storeLogin(login, userInfo), stored);
    await page.reload();
    await page.getByRole('tab').first().waitFor();
  }
  return { browser, page };
}

async function main() {
  const [route, params = '{}', account = '13800000001'] = process.argv.slice(2);
  if (!route) {
    console.log(usage);
    return;
  }
  const app = await serveApp();
  const { browser, page } = await openApp(app, route === 'start' ? undefined : account);
  if (route !== 'start') {
    const opened = await page.evaluate(
      ([name, fields]) => window.openRoute(name, fields),
      [route, JSON.parse(params) as object] as const,
    );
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

if (require.main === module) {
  main().catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
}
