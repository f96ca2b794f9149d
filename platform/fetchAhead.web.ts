import { idle } from './idle';

/** Leaves two of the browser's six connections to the app's own calls. */
const atOnce = 4;

/** Fetches scripts while the app is idle. After a failure the rest come when they are needed. */
export async function fetchAhead(scripts: readonly (() => Promise<unknown>)[]) {
  // The development server would have to compile each of them.
  if (__DEV__) return;
  try {
    for (let at = 0; at < scripts.length; at += atOnce) {
      await idle();
      await Promise.all(scripts.slice(at, at + atOnce).map((load) => load()));
    }
  } catch {
    // Told by the screen that needs it.
  }
}
