import type { Browser, Page } from 'playwright-core';

import { newPhone } from '../browser';

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

/** A page in a browser whose processor is slowed as many times. */
export async function slowPage(browser: Browser, slowed = 1): Promise<Page> {
  const page = await (await newPhone(browser)).newPage();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowed });
  return page;
}

declare global {
  interface Window {
    /** Resolves with the time at which the page with this text in it has been drawn. */
    drawn: (text: string) => Promise<number>;
  }
}

/** Gives the page `window.drawn`; to be called before it opens an address. */
export const watchDrawing = (page: Page) =>
  page.addInitScript(() => {
    window.drawn = (text) =>
      new Promise((resolve, reject) => {
        const giveUpAt = performance.now() + 20_000;
        const look = () => {
          const found = [...document.querySelectorAll('[dir="auto"]')].some(
            (element) => element.textContent?.includes(text) && element.checkVisibility(),
          );
          // One frame shows it, the next tells that it was shown.
          if (found) requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
          else if (performance.now() > giveUpAt) reject(new Error(`${text} was never drawn`));
          else requestAnimationFrame(look);
        };
        look();
      });
  });

export const row = (what: string, value: string, remark = '') =>
  console.log(`${what.padEnd(64)} ${value.padStart(12)}  ${remark}`);

type Written = (value: number) => string;

/** A figure with its limit, and whether it holds. */
export function check(what: string, value: number, written: Written, limit: Limit) {
  const [holds, bound] =
    'atMost' in limit
      ? [value <= limit.atMost, `at most ${written(limit.atMost)}`]
      : [value >= limit.atLeast, `at least ${written(limit.atLeast)}`];
  row(what, written(value), `${holds ? 'holds' : 'DOES NOT HOLD'}: ${bound}`);
}

type Limit = { atMost: number } | { atLeast: number };

export const percent = (value: number) => `${value.toFixed(1)} %`;
export const ms = (value: number) => `${value.toFixed(0)} ms`;
export const times = (value: number) => `${value.toFixed(2)} x`;
