type Watchers = {
  /** How far a finger has pulled the content down since it was at its top. */
  pull: (distance: number) => void;
  letGo: () => void;
  rest: () => void;
};

const slop = 8;
const restsAfter = 120;

/** Browsers tell neither of a pull at a scrolling element's top nor of a fling's end. */
export function watchFingers(element: HTMLElement, { pull, letGo, rest }: Watchers) {
  const watching = new AbortController();
  const { signal } = watching;
  let from: { x: number; y: number } | undefined;
  let held = false;
  let downAt = 0;
  let pulling = false;
  let moved = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const restSoon = () => {
    clearTimeout(timer);
    if (!moved || held) return;
    timer = setTimeout(() => {
      moved = false;
      rest();
    }, restsAfter);
  };
  const down = (x: number, y: number) => {
    held = true;
    downAt = y;
    from = element.scrollTop <= 0 ? { x, y } : undefined;
  };
  const move = (x: number, y: number) => {
    // Pushing against the end scrolls nothing, and asks for more all the same.
    if (downAt - y > slop) moved = true;
    if (!from) return;
    const [right, below] = [x - from.x, y - from.y];
    if (!pulling && Math.hypot(right, below) < slop) return;
    if (element.scrollTop > 0 || (!pulling && below < Math.abs(right))) from = undefined;
    else pulling = true;
    if (pulling) pull(from ? Math.max(0, below - slop) : 0);
  };
  const up = () => {
    held = false;
    from = undefined;
    if (pulling) letGo();
    pulling = false;
    restSoon();
  };

  const listen = { signal, passive: true };
  // A page that refreshes itself when pulled would throw the app's state away.
  element.style.overscrollBehaviorY = 'contain';
  element.addEventListener(
    'scroll',
    () => {
      moved = true;
      restSoon();
    },
    listen,
  );
  element.addEventListener(
    'wheel',
    ({ deltaY }) => {
      moved ||= deltaY > 0;
      restSoon();
    },
    listen,
  );
  element.addEventListener(
    'touchstart',
    ({ touches: [finger] }) => finger && down(finger.clientX, finger.clientY),
    listen,
  );
  element.addEventListener(
    'touchmove',
    ({ touches: [finger] }) => finger && move(finger.clientX, finger.clientY),
    listen,
  );
  element.addEventListener('touchend', up, listen);
  element.addEventListener('touchcancel', up, listen);

  element.addEventListener(
    'mousedown',
    (start) => {
      if (start.button !== 0) return;
      const drag = new AbortController();
      down(start.clientX, start.clientY);
      window.addEventListener(
        'mousemove',
        (event) => {
          move(event.clientX, event.clientY);
          if (pulling) window.getSelection()?.removeAllRanges();
        },
        { signal: drag.signal },
      );
      window.addEventListener(
        'mouseup',
        () => {
          drag.abort();
          if (pulling) swallowClick();
          up();
        },
        { signal: drag.signal },
      );
    },
    listen,
  );
  return () => {
    watching.abort();
    clearTimeout(timer);
  };
}

/** The click that ends a pull isn't meant for the row under the pointer. */
function swallowClick() {
  const click = new AbortController();
  window.addEventListener('click', (event) => event.stopPropagation(), {
    capture: true,
    signal: click.signal,
  });
  setTimeout(() => click.abort());
}
