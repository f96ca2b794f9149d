import { printCodes } from './printCodes';
import { giveUp } from './project';
import { serveForDevelopment } from './serve';

/** The app with fast refresh in the browser, against a sandbox on the next port. */
async function main() {
  const port = Number(process.env.PORT ?? 8080);
  printCodes();
  const { expo } = await serveForDevelopment(port, port + 1, 'inherit');
  expo.on('close', (code) => process.exit(code ?? 0));
}

main().catch(giveUp);
