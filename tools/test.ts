import { spawn, spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';

import { findChromium } from './browser';
import { buildWeb } from './build';
import { runJourneys, tellUnsteady } from './journeys';
import { commandOf, loadSettings, root } from './project';

type Count = { passed: number; failed: number };

const total: Count = { passed: 0, failed: 0 };

/** Runs one part of the tests and adds up what it says. */
async function part(name: string, work: () => Promise<Count | void>) {
  const began = Date.now();
  let count: Count;
  try {
    count = (await work()) ?? { passed: 1, failed: 0 };
  } catch (error) {
    console.error(`\n${error instanceof Error ? error.message : String(error)}`);
    count = { passed: 0, failed: 1 };
  }
  total.passed += count.passed;
  total.failed += count.failed;
  const seconds = ((Date.now() - began) / 1000).toFixed(0);
  console.log(`${count.failed ? '✕' : '✓'} ${name} (${seconds} s)`);
}

/** Runs a command of the project's packages. What it prints is the result, or the error's message. */
const outputOf = (command: string, ...args: string[]) =>
  new Promise<string>((resolve, reject) => {
    const child = spawn(process.execPath, [command, ...args], {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    const output: Buffer[] = [];
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (chunk: Buffer) => output.push(chunk));
    }
    child.on('error', reject);
    child.on('close', (code) => {
      const text = Buffer.concat(output).toString();
      if (code === 0) resolve(text);
      else reject(new Error(text));
    });
  });

/** The same, where the output matters only on failure. */
const run = async (command: string, ...args: string[]) => void (await outputOf(command, ...args));

/** Shows what passing files wrote to the console. It fails nothing: some of it comes with load. */
function tellWarnings(output: string) {
  for (const file of stripVTControlCharacters(output).split(/^(?=PASS |Test Suites:)/m)) {
    if (file.includes('● Console')) console.warn(file.trimEnd());
  }
}

async function runJest(): Promise<Count> {
  const results = path.join(root, '.cache/jest.json');
  mkdirSync(path.dirname(results), { recursive: true });
  rmSync(results, { force: true });
  const failure = await outputOf(
    commandOf('jest'),
    '--json',
    `--outputFile=${results}`,
    // A worker keeps every file's modules, and would grow to gigabytes.
    '--workerIdleMemoryLimit=600MB',
  ).then(tellWarnings, (error: Error) => error);
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
    readFileSync(results, 'utf8'),
  ) as Record<string, number>;
  if (failure) console.error(failure.message);
  return {
    passed: numPassedTests ?? 0,
    failed: Math.max((numFailedTests ?? 0) + (numRuntimeErrorTestSuites ?? 0), failure ? 1 : 0),
  };
}

/** The journeys need a browser: one that is here, or the system's own package. */
function bringChromium() {
  if (findChromium()) return;
  const isRoot = process.getuid?.() === 0;
  if (isRoot && spawnSync('apt-get', ['--version']).status === 0) {
    console.log('Installing Chromium from the system’s packages …');
    spawnSync('apt-get', ['update', '-qq'], { stdio: 'ignore' });
    const packages = ['install', '-y', '-qq', 'chromium', 'fonts-noto-cjk'];
    spawnSync('apt-get', packages, {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    if (findChromium()) return;
  }
  throw new Error(
    'The journeys need a Chromium. Install one (on Debian: apt-get install chromium fonts-noto-cjk), ' +
      'or name it in the setting CHROMIUM.',
  );
}

async function main() {
  loadSettings();
  await Promise.all([
    part('types', () => run(commandOf('typescript', 'tsc'), '-p', '.')),
    part('lint', () => run(commandOf('eslint'), '.')),
    part('formatting', () => run(commandOf('prettier'), '--check', '--log-level=warn', '.')),
    // Everything that a phone would run, as bytecode; it is only checked that it can be built.
    part('Android build', () =>
      run(commandOf('expo'), 'export', '-p', 'android', '--output-dir', 'dist/android'),
    ),
  ]);
  await part('unit and screen tests', runJest);
  await part('browser build', async () => void (await buildWeb()));
  let unsteady: string[] = [];
  await part('journeys in a browser', async () => {
    bringChromium();
    const count = await runJourneys();
    unsteady = count.unsteady;
    return count;
  });
  tellUnsteady(unsteady);
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exit(total.failed ? 1 : 0);
}

main();
