const handlers: (() => boolean)[] = [];
let navigator: () => boolean = () => false;
let released = false;

// The app stands on the last of several entries in the browser's history. A press of the back button
// lands on an earlier one, and the app steps forward again. Presses may come faster than that.
const spareEntries = 4;
const depth = (): number => window.history.state?.depth ?? 0;
const stepForward = () => {
  if (depth() < spareEntries) window.history.go(spareEntries - depth());
};
while (depth() < spareEntries) window.history.pushState({ depth: depth() + 1 }, '');

const pressTaken = () =>
  !released && [navigator, ...handlers].toReversed().some((handle) => handle());

let formerDepth = depth();
window.addEventListener('popstate', () => {
  let presses = formerDepth - depth();
  formerDepth = depth();
  while (presses > 0 && pressTaken()) presses--;
  if (presses > 0) window.history.go(-depth() - 1);
  else stepForward();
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

/** From now on the button is the browser's again: its next press leaves the page. */
export function releaseBackButton() {
  released = true;
}

/** Hands over how to go back a screen, for presses that nobody else takes. */
export function onScreenBack(goBack: () => boolean) {
  navigator = goBack;
}
