const handlers: (() => boolean)[] = [];
let navigator: () => boolean = () => false;

// The app stands on the second of two entries in the browser's history. A press of the back button
// lands on the first one, and the app steps forward again.
const inApp = () => window.history.state === 'app';
const stepForward = () => {
  if (!inApp()) window.history.forward();
};
if (!inApp()) window.history.pushState('app', '');

window.addEventListener('popstate', () => {
  if (inApp()) return;
  if ([navigator, ...handlers].toReversed().some((handle) => handle())) stepForward();
  else window.history.back();
});
// Nothing lay before the app, and it goes on being used.
window.addEventListener('pointerdown', stepForward, true);

/** The browser's back: the newest `handle` is asked first; true means that it took the press. */
export function onBackButton(handle: () => boolean) {
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.lastIndexOf(handle), 1);
  };
}

/** Hands over how to go back a screen, for presses that nobody else takes. */
export function onScreenBack(goBack: () => boolean) {
  navigator = goBack;
}
