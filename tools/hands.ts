import type { Page, Request } from 'playwright-core';

import type { ParamsArgument, RouteName } from '@/core/navigation';
import { newPhone } from './browser';
import { restartAs, type App } from './openApp';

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
  return {
    page,
    text,
    label,
    see: (words: Words) => text(words).last().waitFor(),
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

export type Hands = ReturnType<typeof handsOn>;

/** Someone else's phone in the same town. */
export async function secondPhone(beside: Page, app: App, account: string) {
  const page = await (await newPhone(beside.context().browser()!)).newPage();
  await page.goto(app.address);
  await restartAs(page, app, account);
  return handsOn(page);
}
