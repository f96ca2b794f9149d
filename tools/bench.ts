import { benchMemory, benchOpening } from './bench/screens';
import { benchScripts, benchStart } from './bench/start';
import { launchBrowser } from './browser';
import { serveApp } from './serve';

async function main() {
  const app = await serveApp();
  const browser = await launchBrowser();
  await benchStart(browser, app);
  benchScripts(app.build);
  await benchOpening(browser, app);
  await benchMemory(browser, app);
  await browser.close();
  await app.close();
}

main().catch((error: Error) => {
  console.error(error);
  process.exit(1);
});
