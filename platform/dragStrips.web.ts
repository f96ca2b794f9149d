const slop = 5;

/** The nearest row that scrolls sideways; one that snaps to pages would fight the mouse. */
function stripAround(target: EventTarget | null) {
  for (let at = target instanceof Element ? target : null; at; at = at.parentElement) {
    if (at.scrollWidth <= at.clientWidth) continue;
    const { overflowX, scrollSnapType } = getComputedStyle(at);
    if (overflowX === 'auto') return scrollSnapType === 'none' ? at : undefined;
  }
  return undefined;
}

/** Lets a mouse drag the rows that a finger would swipe: they have no scroll bar. */
export function dragStripsWithMouse() {
  let drag: { strip: Element; x: number; y: number; left: number; moved?: boolean } | undefined;
  const first = { capture: true };
  addEventListener(
    'mousedown',
    ({ target, clientX: x, clientY: y }) => {
      const strip = stripAround(target);
      drag = strip && { strip, x, y, left: strip.scrollLeft };
    },
    first,
  );
  addEventListener(
    'mousemove',
    ({ buttons, clientX, clientY }) => {
      if (buttons !== 1) drag = undefined;
      if (!drag) return;
      const along = clientX - drag.x;
      drag.moved ||= Math.abs(along) > Math.max(slop, Math.abs(clientY - drag.y));
      if (drag.moved) drag.strip.scrollLeft = drag.left - along;
    },
    first,
  );
  for (const name of ['dragstart', 'selectstart']) {
    addEventListener(name, (event) => drag && event.preventDefault(), first);
  }
  addEventListener(
    'click',
    (event) => {
      if (drag?.moved) event.stopPropagation();
      drag = undefined;
    },
    first,
  );
}
