type Listener = (text: string) => void;

let draw: Listener | undefined;
let waiting: string | undefined;

/** The short message at the screen's foot, for what no screen reports itself. */
export function showSystemToast(text: string) {
  if (!text) return;
  if (draw) draw(text);
  else waiting = text;
}

/** Called by the view that draws the messages; one that came before it is drawn now. */
export function drawSystemToasts(listener: Listener) {
  draw = listener;
  if (waiting) listener(waiting);
  waiting = undefined;
  return () => {
    draw = undefined;
  };
}
