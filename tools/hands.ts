import { setTimeout as wait } from 'node:timers/promises';

import type { Page, Request } from 'playwright-core';

import type { ParamsArgument, RouteName } from '@/core/navigation';
import { patience } from './browser';
import { phoneInTown, restartAs, type App } from './openApp';

type Words = string | RegExp;

/** What a person does with a phone. Of several things with one name, the last lies in front. */
export function handsOn(page: Page) {
  const unanswered = new Set<Request>();
  page.on('request', (request) => request.url().includes('/v1/') && unanswered.add(request));
  page.on('requestfinished', (request) => unanswered.delete(request));
  page.on('requestfailed', (request) => unanswered.delete(request));
  page.on('load', () => unanswered.clear());

  const visible = { visible: true };
  const text = (words: Words) => page.getByText(words, { exact: true }).filter(visible);
  const label = (words: Words) => page.getByLabel(words, { exact: true }).filter(visible);
  const button = (name: Words) => page.getByRole('button', { name, exact: true }).filter(visible);
  return {
    page,
    text,
    label,
    button,
    see: (words: Words) => text(words).last().waitFor(),
    gone: (words: Words) => text(words).first().waitFor({ state: 'detached' }),
    tap: (words: Words) => text(words).last().tap(),
    tapLabel: (words: Words) => label(words).last().tap(),
    fill: (placeholder: Words, typed: string) =>
      page.getByPlaceholder(placeholder).filter(visible).last().fill(typed),
    back: () => label('返回').last().tap(),
    /** Takes what a picker's wheels show. It rests unseen before it rises: a tap then is lost. */
    async confirmWheels() {
      await page.waitForFunction(() =>
        [...document.querySelectorAll('[role=dialog]')].some(
          (sheet) => Math.abs(sheet.getBoundingClientRect().bottom - innerHeight) < 1,
        ),
      );
      await text('确定').last().tap();
      await text('确定').waitFor({ state: 'hidden' });
    },
    open: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) =>
      page.evaluate(([route, fields]) => window.openRoute(route, JSON.parse(fields)), [
        name as string,
        JSON.stringify(params ?? {}),
      ] as const),
    /** Until the server has answered all it was asked, for replies that change nothing in sight. */
    async answered() {
      for (let quiet = 0; quiet < 3; quiet = unanswered.size ? 0 : quiet + 1) {
        await page.evaluate(() => new Promise(requestAnimationFrame));
      }
    },
  };
}

/** Repeats assertions until they hold, for what slides into place or is told behind the scenes. */
export async function eventually(check: () => unknown) {
  for (const end = Date.now() + patience; ; await wait(50)) {
    try {
      return void (await check());
    } catch (error) {
      if (Date.now() > end) throw error;
    }
  }
}

export type Hands = ReturnType<typeof handsOn>;

/** Someone else's phone in the same town. */
export async function secondPhone(beside: Page, app: App, account: string) {
  const page = await phoneInTown(beside.context().browser()!, app);
  await page.goto(app.address);
  await restartAs(page, app, account);
  return handsOn(page);
}
