import { existsSync } from 'node:fs';
import path from 'node:path';
import { loadEnvFile } from 'node:process';

export const root = path.join(__dirname, '..');

/** The build's settings, from `.env` or else those that serve the sandbox. */
export function loadSettings() {
  const own = path.join(root, '.env');
  loadEnvFile(existsSync(own) ? own : path.join(root, '.env.example'));
  // Nothing is looked up or reported outside while building.
  Object.assign(process.env, { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });
}
