import { startServer } from '../sandbox/server';
import { createTown } from '../sandbox/town';
import { buildWeb } from './build';
import { loadSettings } from './project';

/** The browser app and a town of its own, on one port; 0 takes a free one. */
export async function serveApp(port = 0) {
  loadSettings();
  const town = createTown();
  const server = await startServer({ port, webRoot: await buildWeb(), town });
  return { ...server, town, address: `http://localhost:${server.port}` };
}
