import { startServer } from '@/sandbox/server/server';
import { createTown } from '@/sandbox/town';
import { buildWeb } from './build';
import { loadSettings } from './project';

/** The browser app and a town of its own, on one port; 0 takes a free one. The town begins at `time`, or now. */
export async function serveApp(port = 0, time?: number) {
  loadSettings();
  const build = await buildWeb();
  const town = createTown(time === undefined ? 0 : time - Date.now());
  const server = await startServer({ port, webRoot: build, town });
  return { ...server, town, build, address: `http://localhost:${server.port}` };
}
