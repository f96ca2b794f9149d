// Runs one of the project's tools, on a machine that may have nothing but Node.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`Node 20.19 or newer is needed; this is ${process.version}.`);
  process.exit(1);
}

const run = (command, args, options) =>
  spawnSync(command, args, { stdio: 'inherit', ...options }).status ?? 1;

const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
const mark = 'node_modules/.installed';
if (!existsSync(mark) || readFileSync(mark, 'utf8') !== lock) {
  console.log('Installing what package-lock.json names (once, about a minute) …');
  // On Windows npm is a script, which only a shell runs.
  if (run('npm ci --no-audit --no-fund --loglevel=error', [], { shell: true })) process.exit(1);
  writeFileSync(mark, lock);
}

const [tool, ...args] = process.argv.slice(2);
// Without a tool, it only installs.
if (tool) process.exit(run(process.execPath, ['--import', 'tsx', `tools/${tool}.ts`, ...args]));
