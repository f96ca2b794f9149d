import type { Browser, Page } from 'playwright-core';

import { findPerson, signIn } from '@/sandbox/books/people';
import { locate } from '@/sandbox/server/addresses';
import { launchBrowser, newPhone } from './browser';
import { tapKnowingly } from './finger';
import type { serveApp } from './serve';

export type App = Awaited<ReturnType<typeof serveApp>>;

/** Stores a login of someone of the town, for the app's next start. */
export async function storeLogin(page: Page, app: App, account: string) {
  const person = findPerson(app.town, account);
  if (!person) throw new Error(`nobody has the account ${account}`);
  const { userId, userNickName, userAvatarUrl } = person;
  await page.evaluate(([login, userInfo]) => window.storeLogin(login, userInfo), [
    { userId, ...signIn(app.town, person) },
    { userId, userNickName, userAvatarUrl: locate(userAvatarUrl, new URL(app.address).origin) },
  ] as const);
}

/** Starts the app anew with the login that is stored. */
export async function restart(page: Page) {
  await page.reload();
  await page.getByRole('tab').first().waitFor();
}

/** Starts the app anew as someone who has signed in before. */
export async function restartAs(page: Page, app: App, account: string) {
  await storeLogin(page, app, account);
  await restart(page);
}

/** A phone whose clock agrees with the town's. */
export async function phoneInTown(browser: Browser, { town }: App) {
  const phone = await newPhone(browser);
  await phone.addInitScript((ahead) => {
    const { now } = Date;
    Date.now = () => now() + ahead;
  }, town.now() - Date.now());
  const page = await phone.newPage();
  tapKnowingly(page);
  return page;
}

/** Opens the app in a phone's window: signed in with an account of the town, or as someone new. */
export async function openApp(app: App, account?: string) {
  const browser = await launchBrowser();
  const page = await phoneInTown(browser, app);
  page.on('console', (message) => {
    // A picture that is missing, or a line that is down, is the town's doing.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
      console.error(`console: ${message.text()}`);
  });
  page.on('pageerror', (error) => console.error(`error: ${error.message}`));
  await page.goto(app.address);
  if (account) await restartAs(page, app, account);
  return { browser, page };
}
