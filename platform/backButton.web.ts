const handlers: (() => boolean)[] = [];
let returning = false;

// Registered before the navigator's own listener, so that a press taken here never reaches it.
window.addEventListener('popstate', (event) => {
  if (returning) {
    returning = false;
    event.stopImmediatePropagation();
    return;
  }
  if (!handlers.toReversed().some((handle) => handle())) return;
  event.stopImmediatePropagation();
  returning = true;
  window.history.forward();
});

/** The browser's back: `handle` is asked first; true means that it took the press. */
export function onBackButton(handle: () => boolean) {
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.lastIndexOf(handle), 1);
  };
}
