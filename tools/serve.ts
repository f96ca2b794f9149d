import { spawn } from 'node:child_process';

import { startServer } from '@/sandbox/server/server';
import { createTown } from '@/sandbox/town';
import { buildWeb } from './build';
import { commandOf, loadSettings, root } from './project';

/** The browser app and a town of its own, on one port; 0 takes a free one. The town begins at `time`, or now. */
export async function serveApp(port = 0, time?: number) {
  loadSettings();
  const build = await buildWeb();
  const town = createTown(time === undefined ? 0 : time - Date.now());
  const server = await startServer({ port, webRoot: build, town });
  return { ...server, town, build, address: `http://localhost:${server.port}` };
}

/** Expo's development server on one port, and a sandbox for it on another. */
export async function serveForDevelopment(
  port: number,
  sandboxPort: number,
  stdio: 'inherit' | 'ignore',
) {
  loadSettings();
  const sandbox = await startServer({ port: sandboxPort });
  const origin = `http://localhost:${sandbox.port}`;
  const env = {
    ...process.env,
    EXPO_PUBLIC_SANDBOX: '1',
    EXPO_PUBLIC_API_BASE: origin + process.env.EXPO_PUBLIC_API_BASE,
    EXPO_PUBLIC_MAP_TILES: origin + process.env.EXPO_PUBLIC_MAP_TILES,
    // It prints its address, like `npm start`, and opens no window.
    BROWSER: 'none',
  };
  const start = [commandOf('expo'), 'start', '--web', '--port', String(port)];
  return { sandbox, expo: spawn(process.execPath, start, { cwd: root, env, stdio }) };
}
