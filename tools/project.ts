import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { loadEnvFile } from 'node:process';
import { parseEnv } from 'node:util';

export const root = path.join(__dirname, '..');

/** What says which server the app talks to. */
const serverSettings = [
  'EXPO_PUBLIC_API_BASE',
  'EXPO_PUBLIC_SIGNATURE_SALT',
  'EXPO_PUBLIC_MAP_TILES',
];

/** The settings of a build for the sandbox: those of `.env`, but never its server. */
export function loadSettings() {
  const [own, example] = [path.join(root, '.env'), path.join(root, '.env.example')];
  loadEnvFile(existsSync(own) ? own : example);
  const sandbox = parseEnv(readFileSync(example, 'utf8')) as Record<string, string>;
  for (const name of serverSettings) process.env[name] = sandbox[name];
  // Expo reads no file of settings itself, and looks up or reports nothing outside.
  Object.assign(process.env, { EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });
}

/** The script behind a package's command. Node runs it on every system, without a shell. */
export function commandOf(name: string, command = name) {
  const folder = path.join(root, 'node_modules', name);
  const { bin } = JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8')) as {
    bin: string | Record<string, string>;
  };
  return path.join(folder, typeof bin === 'string' ? bin : bin[command]!);
}

/** How a command ends that can't go on: with a line, not with Node's calls. */
export function giveUp({ code, port, message }: NodeJS.ErrnoException & { port?: number }) {
  console.error(
    code === 'EADDRINUSE'
      ? `Port ${port} is taken: choose another, as in PORT=8090 npm start`
      : message,
  );
  process.exit(1);
}
