import { spawn } from 'node:child_process';
import path from 'node:path';

import { startServer } from '@/sandbox/server/server';
import { printCodes } from './printCodes';
import { loadSettings, root } from './project';

/** The app with fast refresh in the browser, against a sandbox on the next port. */
async function main() {
  const port = Number(process.env.PORT ?? 8080);
  loadSettings();
  printCodes();
  const sandbox = await startServer({ port: port + 1 });
  Object.assign(process.env, {
    EXPO_PUBLIC_SANDBOX: '1',
    EXPO_PUBLIC_API_BASE: `http://localhost:${sandbox.port}/v1/`,
    EXPO_PUBLIC_MAP_TILES: `http://localhost:${sandbox.port}/sandbox/tiles/{z}/{x}/{y}.png`,
  });
  const cli = path.join(root, 'node_modules/expo/bin/cli');
  const expo = spawn(process.execPath, [cli, 'start', '--web', '--port', String(port)], {
    cwd: root,
    stdio: 'inherit',
  });
  expo.on('close', (code) => process.exit(code ?? 0));
}

main();
