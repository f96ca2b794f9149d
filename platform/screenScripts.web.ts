// Fetches the code of a screen when it is first opened.
require('expo/src/async-require');

const scripts = globalThis as unknown as { __loadBundleAsync: (path: string) => Promise<void> };
const load = scripts.__loadBundleAsync;

/** What several screens share: the first page doesn't wait for it, every screen does. */
const shared = document.querySelector<HTMLLinkElement>('link[as="script"]')?.href;

if (shared) {
  scripts.__loadBundleAsync = async (path) => void (await Promise.all([load(shared), load(path)]));
}
