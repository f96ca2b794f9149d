import { readFileSync, existsSync } from 'node:fs';
import path from 'node:path';
import { TraceMap, originalPositionFor } from '@jridgewell/trace-mapping';
import { startServer } from '../sandbox/server';
import { createTown } from '../sandbox/town';
import { launchBrowser } from './browser';
import { restartAs } from './openApp';
import { loadSettings } from './project';
import { slowPage } from './bench/measure';

const frameTap = async (tab: string) => {
  const frame = () => new Promise(requestAnimationFrame);
  const find = () => [...document.querySelectorAll<HTMLElement>('[role="tab"]')].find((e) => e.textContent?.endsWith(tab));
  const rows = () => [...document.querySelectorAll('[data-testid="row"]')];
  while (!find()) await frame();
  const before = new Set(rows().filter((row) => row.checkVisibility()));
  const startedAt = performance.now();
  find()!.click();
  const clicked = performance.now() - startedAt;
  while (!rows().some((row) => !before.has(row) && row.checkVisibility())) await frame();
  await frame();
  return [performance.now() - startedAt, clicked];
};
const med = (v: number[]) => [...v].sort((a, b) => a - b)[Math.floor(v.length / 2)]!;
const maps = new Map<string, TraceMap | undefined>();
async function main() {
  loadSettings();
  const builds = process.argv.slice(3);
  const mode = process.argv[2];
  const browser = await launchBrowser();
  const names = ['新鲜水果', '时令蔬菜', '肉禽蛋类', '海鲜水产', '新鲜水果', '时令蔬菜', '热门'];
  const open = [];
  for (const build of builds) {
    const server = await startServer({ port: 0, webRoot: build, town: createTown() });
    const address = `http://localhost:${server.port}`;
    const page = await slowPage(browser, 1);
    await page.goto(address);
    await restartAs(page, { ...server, town: (server as any).town, build, address } as any, '13800000001').catch(async (e) => { console.log(String(e)); });
    const cdp = await page.context().newCDPSession(page);
    await cdp.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await page.evaluate('globalThis.__name = (it) => it');
    await page.evaluate(frameTap, '商城').catch((e) => console.log(String(e).slice(0, 200)));
    await page.waitForTimeout(1500);
    open.push({ build, server, page, cdp, times: [] as number[], clicks: [] as number[] });
  }
  if (mode === 'time') {
    for (let round = 0; round < 4; round++)
      for (const o of open) {
        await o.page.bringToFront();
        for (const n of names) {
          const [t, c] = await o.page.evaluate(frameTap, n);
          o.times.push(t!); o.clicks.push(c!);
          await o.page.waitForTimeout(500);
        }
      }
    for (const o of open) {
      const s = [...o.times].sort((a, b) => a - b);
      console.log(path.basename(o.build), 'median', med(s).toFixed(0), 'p25', s[Math.floor(s.length / 4)]!.toFixed(0), 'min', s[0]!.toFixed(0), 'click', med(o.clicks).toFixed(0));
    }
  } else {
    const { page, cdp, build } = open[0]!;
    await cdp.send('Profiler.enable');
    await cdp.send('Profiler.setSamplingInterval', { interval: 200 });
    const self = new Map<string, number>(), incl = new Map<string, number>();
    let total = 0, rounds = 0;
    for (let r = 0; r < 2; r++) for (const n of names) {
      await cdp.send('Profiler.start');
      await page.evaluate(frameTap, n);
      const { profile } = await cdp.send('Profiler.stop');
      rounds++;
      const label = (f: any) => {
        if (!f.url) return f.functionName;
        const file = path.join(build, new URL(f.url, 'http://x').pathname);
        if (!maps.has(file)) maps.set(file, existsSync(file + '.map') ? new TraceMap(readFileSync(file + '.map', 'utf8')) : undefined);
        const m = maps.get(file);
        if (!m) return f.functionName + ' ' + f.url.slice(-30);
        const p = originalPositionFor(m, { line: f.lineNumber + 1, column: f.columnNumber });
        return `${p.name ?? f.functionName} ${(p.source ?? '?').replace(/.*node_modules\//, '').replace(/.*work\/main\//, '')}:${p.line}`;
      };
      const byId = new Map(profile.nodes.map((x) => [x.id, x]));
      const parent = new Map<number, number>();
      profile.nodes.forEach((x) => x.children?.forEach((c) => parent.set(c, x.id)));
      const labels = new Map(profile.nodes.map((x) => [x.id, label(x.callFrame)]));
      profile.samples!.forEach((id, i) => {
        const d = (profile.timeDeltas![i + 1] ?? 0) / 1000;
        const l = labels.get(id)!;
        self.set(l, (self.get(l) ?? 0) + d);
        total += d;
        const seen = new Set<string>();
        for (let at: number | undefined = id; at; at = parent.get(at)) seen.add(labels.get(at)!);
        seen.forEach((s) => incl.set(s, (incl.get(s) ?? 0) + d));
      });
    }
    console.log('total', (total / rounds).toFixed(1));
    const top = (m: Map<string, number>, n: number) => [...m].sort((a, b) => b[1] - a[1]).slice(0, n).forEach(([l, t]) => console.log((t / rounds).toFixed(2).padStart(8), l));
    console.log('SELF'); top(self, 45);
    console.log('INCL'); top(incl, 130);
  }
  await browser.close();
  process.exit(0);
}
main().catch((e) => { console.error(e); process.exit(1); });
