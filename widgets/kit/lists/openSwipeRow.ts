/** Closes the one row that stands open in the whole app. */
let closeOpen: (() => void) | undefined;

export function closeSwipeRow() {
  closeOpen?.();
}

export function closeOtherSwipeRow(close: () => void) {
  if (closeOpen !== close) closeSwipeRow();
}

export function noteSwipeRow(close: () => void, open: boolean) {
  if (open) closeOpen = close;
  else if (closeOpen === close) closeOpen = undefined;
}
