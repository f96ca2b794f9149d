/*
 * Plays updates through a sandbox service while the page's code stays the same. An update is just
 * a name in local storage: switching puts it under `waiting`, the next start reports it as a first
 * run, and `markSuccess` moves it to `running`, which the next check sends along.
 */
import { expo } from '../app.json';
import type { HotUpdateService, Progress, UpdateAnswer } from './hotUpdateService';
import { openLink } from './openLink';

/**
 * The default '/v1/' becomes '/sandbox/', so asking for 'update' fetches from '/sandbox/update'.
 */
const service = (process.env.EXPO_PUBLIC_API_BASE ?? '/v1/').replace(/v1\/$/, 'sandbox/');
const [running, waiting] = ['update-running', 'update-waiting'];

async function ask<Answer>(what: string, fields: Record<string, string> = {}): Promise<Answer> {
  const response = await fetch(`${service}${what}?${new URLSearchParams(fields)}`);
  if (!response.ok) throw new Error(`The update service refused ${what}`);
  return response.json();
}

/** A page is always the newest. The sandbox plays the service; only an update's name is kept. */
export const hotUpdate: HotUpdateService = {
  isAvailable: process.env.EXPO_PUBLIC_SANDBOX === '1',
  packageVersion: expo.version,

  async startFlags() {
    const { isRolledBack } = await ask<{ isRolledBack: boolean }>('updateStart');
    // Dropping the waiting name first makes `isFirstTime` false after a rollback.
    if (isRolledBack) for (const key of [running, waiting]) localStorage.removeItem(key);
    return { isFirstTime: localStorage.getItem(waiting) !== null, isRolledBack };
  },
  markSuccess() {
    localStorage.setItem(running, localStorage.getItem(waiting) ?? '');
    localStorage.removeItem(waiting);
  },

  checkUpdate: () => ask<UpdateAnswer>('update', { running: localStorage.getItem(running) ?? '' }),

  async downloadUpdate({ name = '' }, report) {
    // The infinite total lets the loop ask for a first piece; from then on each answer sets both
    // the total and where the next piece begins.
    let progress: Progress = { received: 0, total: Infinity };
    while (progress.received < progress.total) {
      progress = await ask('updatePiece', { from: String(progress.received) });
      report(progress);
      await new Promise((resolve) => setTimeout(resolve, 150));
    }
    return name;
  },
  async switchVersion(id) {
    // Stored before the reload, since `startFlags` looks for it afterwards.
    localStorage.setItem(waiting, id);
    location.reload();
  },
  switchVersionLater: (id) => localStorage.setItem(waiting, id),

  reinstall: async (downloadUrl) => void openLink(downloadUrl),
};
