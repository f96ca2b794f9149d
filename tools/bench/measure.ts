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
      new Promise((resolve) => {
        const look = () => {
          const found = [...document.querySelectorAll('[dir="auto"]')].some(
            (element) => element.textContent?.includes(text) && element.checkVisibility(),
          );
          // One frame shows it, the next tells that it was shown.
          if (found) requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
          else requestAnimationFrame(look);
        };
        look();
      });
  });

export const row = (what: string, value: string, limit = '') =>
  console.log(`${what.padEnd(64)} ${value.padStart(12)}  ${limit}`);
export const ms = (value: number) => `${value.toFixed(0)} ms`;
export const times = (value: number) => `${value.toFixed(2)} x`;
