import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import path from 'node:path';
import { chromium, type Browser } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const within = (folders: (string | undefined)[], files: string[]) =>
  folders.flatMap((folder) => (folder ? files.map((file) => path.join(folder, file)) : []));

/** How long to wait for something on a page; a busy machine draws slowly. */
export const patience = 60_000;

/** A Chromium named in the setting CHROMIUM, on the PATH, or where macOS and Windows install it. */
export function findChromium() {
  const { CHROMIUM, PATH = '', PROGRAMFILES, LOCALAPPDATA } = process.env;
  if (CHROMIUM) return CHROMIUM;
  return [
    ...within(PATH.split(path.delimiter), [...names, ...names.map((name) => `${name}.exe`)]),
    ...within(
      ['/Applications', path.join(homedir(), 'Applications')],
      ['Chromium', 'Google Chrome', 'Microsoft Edge'].map(
        (app) => `${app}.app/Contents/MacOS/${app}`,
      ),
    ),
    ...within(
      [PROGRAMFILES, process.env['PROGRAMFILES(X86)'], LOCALAPPDATA],
      ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'],
    ),
  ].find((file) => existsSync(file));
}

export async function launchBrowser(...flags: string[]) {
  const executablePath = findChromium();
  if (!executablePath) {
    throw new Error(
      'No Chromium found. Install one (on Debian: apt-get install chromium fonts-noto-cjk) or name it in CHROMIUM.',
    );
  }
  return chromium.launch({
    executablePath,
    args: [
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      ...flags,
    ],
  });
}

/** A phone's window, with fingers. */
export async function newPhone(browser: Browser, viewport = { width: 375, height: 812 }) {
  const phone = await browser.newContext({
    viewport,
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    permissions: ['clipboard-read', 'clipboard-write', 'geolocation'],
    // Hangzhou, where the town's first accounts live: by GPS, 30.2741 and 120.1551 on the map.
    geolocation: { latitude: 30.276429, longitude: 120.150405 },
  });
  phone.setDefaultTimeout(patience);
  // tsx names the functions that it compiles, those handed to the page too.
  await phone.addInitScript('globalThis.__name = (named) => named');
  return phone;
}
