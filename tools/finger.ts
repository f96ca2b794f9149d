import type { Locator, Page } from 'playwright-core';

type Point = readonly [x: number, y: number];

const middleOf = async (thing: Locator): Promise<Point> => {
  const { x, y, width, height } = (await thing.boundingBox())!;
  return [x + width / 2, y + height / 2];
};

/**
 * Makes `tap` of all locators a person's: one who taps the same place again has seen what is there now.
 * The app takes anything quicker for a double tap.
 */
export function tapKnowingly(page: Page) {
  const all = Object.getPrototypeOf(page.locator('html')) as Locator & { knowing?: true };
  if (all.knowing) return;
  all.knowing = true;
  const { tap } = all;
  const last = new WeakMap<Page, Point>();
  all.tap = async function (this: Locator, options) {
    if (options?.trial) return tap.call(this, options);
    // Not a trial tap: after one, a field that is tapped takes no text.
    await (await this.elementHandle())?.waitForElementState('stable').catch(() => undefined);
    const place = await middleOf(this).catch(() => undefined);
    const before = last.get(this.page());
    if (place) last.set(this.page(), place);
    if (place && before && Math.hypot(place[0] - before[0], place[1] - before[1]) < 50)
      await this.page().waitForTimeout(400);
    await tap.call(this, options);
  };
}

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

const untilPainted = () =>
  new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));

/** Puts a finger on the glass and moves it; gives what lifts it. */
export async function drag(page: Page, from: Point, to: Point, steps = 6) {
  // Nobody touches what can't be seen yet.
  await page.evaluate(untilPainted);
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

/**
 * Taps again and again where the thing is at first, whatever comes to lie there. The taps say that they
 * came `gap` apart, also where a busy machine brings them later.
 */
export async function tapOn(thing: Locator, times: number, gap = 150) {
  await thing.tap({ trial: true });
  const [x, y] = await middleOf(thing);
  const page = thing.page();
  const devtools = await page.context().newCDPSession(page);
  const start = Date.now();
  const told = [];
  for (let tap = 0; tap < times; tap++) {
    const at = start + tap * gap;
    await page.waitForTimeout(Math.max(0, at - Date.now()));
    const tell = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
      devtools.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: at / 1000 });
    told.push(tell('touchStart', [{ x, y }]), tell('touchEnd', []));
  }
  await Promise.all(told);
}
