/*
 * Runs Expo's command line and keeps web builds under dist/web, each in a folder named after a
 * hash of its inputs. `buildWeb` takes a lock, computes the fingerprint, and either returns the
 * folder that already has that name or exports, patches and renames a new one. Processes that ask
 * at the same time take turns, so a later one finds the finished folder if nothing has changed.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { commandOf, root } from './project';

const sources = [
  ...['api', 'app', 'assets', 'core', 'platform', 'public', 'screens', 'widgets'],
  ...['app.json', 'app.config.js', 'babel.config.js', 'metro.config.js', 'package-lock.json'],
];

/**
 * Sorted names keep the order of the walk, and with it the hash, the same from run to run.
 */
function* files(at: string): Generator<string> {
  if (!statSync(at).isDirectory()) yield at;
  else for (const name of readdirSync(at).sort()) yield* files(path.join(at, name));
}

/** Changes whenever a build of what is here now would differ. */
function fingerprint() {
  const hash = createHash('sha256');
  for (const source of sources) {
    for (const file of files(path.join(root, source))) {
      if (/\.test\.tsx?$/.test(file)) continue;
      // Time and size stand in for the contents, so a file saved again without an edit also leads
      // to a new build.
      const { mtimeMs, size } = statSync(file);
      hash.update(`${file} ${mtimeMs} ${size}\n`);
    }
  }
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}\n`);
  }
  return hash.digest('hex').slice(0, 12);
}

/**
 * Signal 0 delivers nothing; it only checks for the process, and `kill` throws if there is none.
 */
const isAlive = (pid: number) => {
  try {
    process.kill(pid, 0);
    return true;
  } catch {
    return false;
  }
};

/** Runs `work` while no other process of this checkout does the same. */
async function alone<Result>(name: string, work: () => Result) {
  const lock = path.join(root, '.cache', `${name}.lock`);
  mkdirSync(path.dirname(lock), { recursive: true });
  for (;;) {
    try {
      // The flag wx makes the write fail if the file exists, so only one process can create it.
      writeFileSync(lock, String(process.pid), { flag: 'wx' });
      break;
    } catch {
      const owner = existsSync(lock) ? Number(readFileSync(lock, 'utf8')) : 0;
      if (owner && !isAlive(owner)) rmSync(lock, { force: true });
      await wait(200);
    }
  }
  try {
    // `work` has to finish synchronously: with a promise, the lock would be gone before the
    // promise settled.
    return work();
  } finally {
    rmSync(lock, { force: true });
  }
}

export function expo(args: string[], { quiet = false, project = root } = {}) {
  const { status, stdout, stderr } = spawnSync(process.execPath, [commandOf('expo'), ...args], {
    cwd: project,
    stdio: quiet ? 'pipe' : 'inherit',
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`expo ${args[0]} failed\n${stdout ?? ''}${stderr ?? ''}`);
}

/** The browser app for the sandbox; built only if what is here has changed since. */
export function buildWeb() {
  // Set before the fingerprint is taken, which counts it, and passed on to Expo through the
  // environment.
  process.env.EXPO_PUBLIC_SANDBOX = '1';
  return alone('web', () => {
    const builds = path.join(root, 'dist/web');
    const folder = path.join(builds, fingerprint());
    if (existsSync(path.join(folder, 'index.html'))) return folder;
    console.log('Building the browser app …');
    expo(['export', '--platform', 'web', '--source-maps', '--output-dir', `${folder}.part`], {
      quiet: true,
    });
    // The browser asks for pictures without their scale.
    for (const file of [...files(`${folder}.part/assets`)]) {
      if (file.includes('@3x.')) renameSync(file, file.replace('@3x.', '.'));
    }
    // The first page is drawn before the code that screens share is read.
    const page = path.join(`${folder}.part`, 'index.html');
    writeFileSync(
      page,
      readFileSync(page, 'utf8').replace(
        /<script src="([^"]*__common[^"]*)" defer><\/script>/,
        '<link rel="preload" as="script" href="$1">',
      ),
    );
    // The final name comes last, after the patches, so a build that broke off halfway isn't taken
    // for a finished one.
    renameSync(`${folder}.part`, folder);
    // Others may still be serving an older build.
    for (const name of readdirSync(builds)) {
      const old = path.join(builds, name);
      if (Date.now() - statSync(old).mtimeMs > 3_600_000) rmSync(old, { recursive: true });
    }
    return folder;
  });
}
