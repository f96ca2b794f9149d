import { rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import type { Page } from 'playwright-core';

import { personOf } from '@/sandbox/books/people';
import { ids, type Resident } from '@/sandbox/books/residents';
import { locate } from '@/sandbox/server/addresses';
import { launchBrowser, newPhone } from './browser';
import { handsOn } from './hands';
import { restart, restartAs } from './openApp';
import { giveUp, root } from './project';
import { serveApp } from './serve';
import { compose, pictureOf, type Size } from './sheet/compose';
import { cover, leaveAndReturn } from './sheet/returning';
import { spoilReplies, untidyServers, type Spoil } from './sheet/untidy';
import { wayTo, type AnyVisit } from './sheet/visit';
import { empties, tabs, visits } from './sheet/visits';

// npm run sheet [-- word …]: every route, or those with one of the words in their name.
// With --nulls, --null-values or --no-data the replies are those of a less tidy server. With
// --return each route is used, left, and returned to after a change: it should be as it was.

const allSizes: Size[] = [
  { width: 375, height: 667 },
  { width: 320, height: 568 },
];
const folder = path.join(root, '.cache/sheet');
const slips = /undefined|NaN|\bnull\b|\[object/;
const errorPages = /系统未知异常|页面加载失败/;

/** What follows a dot in a name tells one picture of a route from another. */
const stopsOf = (table: Record<string, AnyVisit>, suffix = '') =>
  Object.entries(table).map(([name, visit]) => ({ name: name + suffix, ...wayTo(name, visit) }));

type Stop = ReturnType<typeof stopsOf>[number];

const textOn = (page: Page) =>
  page.evaluate(() => {
    const fields = [...document.querySelectorAll<HTMLInputElement>('input, textarea')];
    const typed = fields
      .filter((field) => field.checkVisibility())
      .map((field) => `${field.value} ${field.placeholder}`);
    return [document.body.innerText, ...typed].join('\n');
  });

/** Until the text has stopped changing and every picture is there. */
async function settle(page: Page, answered: () => Promise<void>) {
  let before;
  for (let round = 0; round < 12; round++) {
    await answered();
    await page.waitForTimeout(200);
    const now = await textOn(page);
    const drawn = await page.evaluate(() =>
      [...document.images].every((image) => image.complete || image.loading === 'lazy'),
    );
    if (now === before && drawn) return;
    before = now;
  }
}

type Trial = { spoil?: Spoil; returns: boolean; done: () => void };

/** One phone in a town of its own takes stops until none is left; returns what was wrong. */
async function photograph(size: Size, stops: Stop[], { spoil, returns, done }: Trial) {
  const app = await serveApp();
  const browser = await launchBrowser();
  const page = await (await newPhone(browser, size)).newPage();
  const { answered } = handsOn(page);
  const faults: string[] = [];
  let name = '';
  const note = (fault: string) => faults.push(`${name} at ${size.width}: ${fault.split('\n')[0]}`);
  page.on('pageerror', (error) => note(error.message));
  await page.goto(app.address);

  async function open(route: string, params: object) {
    const fields = locate(JSON.stringify(params), app.address);
    await page.evaluate(([to, json]) => window.openRoute(to, JSON.parse(json)), [
      route,
      fields,
    ] as const);
  }

  const tap = (words: string | RegExp) =>
    page.getByText(words).filter({ visible: true }).first().tap({ timeout: 5000 });

  let signedIn: Resident | undefined;
  for (let stop; (stop = stops.shift());) {
    name = stop.name;
    try {
      if (stop.who === signedIn) await open('Main', {});
      else {
        const { phone, email } = personOf(app.town, ids[stop.who]);
        await restartAs(page, app, phone || email);
        signedIn = stop.who;
      }
      const steps = [
        () => open(stop.from, stop.paramsIn(app.town)),
        ...stop.taps.map((words) => () => tap(words)),
      ];
      const route = name.split('.')[0];
      // The way there needs the town's own replies; a frame loads its tabs as soon as it opens.
      const arrival = steps.at(stop.from === route ? 0 : -1);
      for (const step of steps) {
        if (spoil && step === arrival) {
          await spoilReplies(page, spoil);
          // It has been open since the start.
          if (route === 'Main') await restart(page);
        }
        await step();
        await settle(page, answered);
      }
      const front = await page.evaluate(() => window.routeInFront());
      // Without its data a route may stay shut, or close again.
      const stayedOut = spoil && (front === stop.from || front === 'Main');
      if (front !== route && !stayedOut) note(`shows ${front}`);
      const refused = app.town.heard.splice(0).find(({ state }) => state !== 200);
      if (refused && !spoil) note(`${refused.path} was refused with ${refused.state}`);
      const text = await textOn(page);
      if (name !== 'CommonErrorPage' && errorPages.test(text)) note('shows the error page');
      const slip = text.split('\n').find((line) => slips.test(line));
      if (slip) note(`shows "${slip}"`);
      if (returns && route !== cover)
        (await leaveAndReturn(page, () => settle(page, answered))).forEach(note);
    } catch (error) {
      note((error as Error).message);
      signedIn = undefined;
    }
    await page.screenshot({ path: path.join(folder, pictureOf(name, size)) });
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    done();
  }
  await browser.close();
  await app.close();
  return faults;
}

async function main() {
  const given = process.argv.slice(2).map((word) => word.toLowerCase());
  const words = given.filter((word) => !word.startsWith('--'));
  const returns = given.includes('--return');
  const spoil = given.map((word) => untidyServers[word]).find(Boolean)?.();
  const sizes = spoil || returns ? allSizes.slice(0, 1) : allSizes;
  const stops = [...stopsOf(tabs), ...stopsOf(visits), ...stopsOf(empties, '.empty')].filter(
    ({ name }) => !words.length || words.some((word) => name.toLowerCase().includes(word)),
  );
  if (!stops.length) throw new Error(`no route has ${words.join(' or ')} in its name`);
  rmSync(folder, { recursive: true, force: true });

  const all = stops.length * sizes.length;
  let count = 0;
  const done = () => {
    if (++count % 10 === 0) console.log(`${count} of ${all} …`);
  };
  const phones = Math.ceil(Math.min(availableParallelism() / 4, stops.length / 20));
  const runs = sizes.flatMap((size) => {
    // Signing in takes a restart, so each account's stops lie together.
    const waiting = stops.toSorted((one, other) => one.who.localeCompare(other.who));
    return Array.from({ length: phones }, () =>
      photograph(size, waiting, { spoil, returns, done }),
    );
  });
  const faults = (await Promise.all(runs)).flat();

  const browser = await launchBrowser();
  const names = stops.map(({ name }) => name);
  for (const size of sizes) console.log((await compose(browser, folder, size, names)).join('\n'));
  await browser.close();
  if (faults.length) throw new Error(faults.sort().join('\n'));
}

main().catch(giveUp);
