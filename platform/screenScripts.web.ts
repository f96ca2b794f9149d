// Fast refresh, which must be there before React is, and before a screen is fetched.
if (__DEV__) require('expo/src/async-require/setup');
// Fetches the code of a screen when it is first opened.
require('expo/src/async-require');

const scripts = globalThis as unknown as { __loadBundleAsync: (path: string) => Promise<void> };
const loadOnce = scripts.__loadBundleAsync;
// A preload that has failed still answers the next request for its script, however late that comes.
const load = (path: string) => loadOnce(path).catch(() => loadOnce(path));

/** What several screens share: the first page doesn't wait for it, every screen does. */
const shared = document.querySelector<HTMLLinkElement>('link[as="script"]')?.href;

function preload(href: string) {
  document.head.append(
    Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }),
  );
}

if (shared) {
  let sharedHasRun = false;
  // A screen that runs before what it needs stays broken for good: till then it is only fetched.
  scripts.__loadBundleAsync = async (path) => {
    if (!sharedHasRun) {
      preload(path);
      await load(shared);
      sharedHasRun = true;
    }
    await load(path);
  };
}
