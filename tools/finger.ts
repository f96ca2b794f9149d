import type { Locator, Page } from 'playwright-core';

type Point = readonly [x: number, y: number];

/** Resolves once nothing on the page has scrolled for some frames, however slow they come. */
export function untilAtRest() {
  return new Promise<void>((resolve) => {
    let quiet = 0;
    const moved = () => {
      quiet = 0;
    };
    const look = () => {
      if (++quiet < 12) return void requestAnimationFrame(look);
      removeEventListener('scroll', moved, true);
      resolve();
    };
    addEventListener('scroll', moved, true);
    requestAnimationFrame(look);
  });
}

/** Puts a finger on the glass and moves it; gives what lifts it. */
export async function drag(page: Page, from: Point, to: Point, steps = 6) {
  // A new screen takes no touch while the taps that opened it may go on.
  await page.getByTestId('tap catcher').first().waitFor({ state: 'detached' });
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...at: Point[]) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: at.map(([x, y]) => ({ x, y })),
    });
  await touch('touchStart', from);
  for (let step = 1; step <= steps; step++) {
    const along = (a: number, b: number) => a + ((b - a) * step) / steps;
    await touch('touchMove', [along(from[0], to[0]), along(from[1], to[1])]);
    await page.waitForTimeout(12);
  }
  return () => touch('touchEnd');
}

/** Moves a finger, lifts it on the way and waits for what it set moving; up scrolls down. */
export async function swipe(page: Page, from: Point, to: Point) {
  const lift = await drag(page, from, to);
  await lift();
  // A tap on a list that still moves only stops it.
  await page.evaluate(untilAtRest);
}

/** Moves a finger and holds it still before it lifts: nothing runs on by itself. */
export async function carry(page: Page, from: Point, to: Point) {
  const lift = await drag(page, from, to);
  await page.waitForTimeout(150);
  await lift();
  await page.evaluate(untilAtRest);
}

/** Taps again and again where the thing is at first, whatever comes to lie there. */
export async function tapOn(thing: Locator, times: number, gap = 150) {
  await thing.tap({ trial: true });
  const { x, y, width, height } = (await thing.boundingBox())!;
  for (let tap = 0; tap < times; tap++) {
    if (tap) await thing.page().waitForTimeout(gap);
    await thing.page().touchscreen.tap(x + width / 2, y + height / 2);
  }
}
