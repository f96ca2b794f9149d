/**
 * Works on the DOM elements behind the text fields and buttons, which come as `unknown` and are
 * left alone if they are of another kind. Change and blur events are judged by what the browser
 * adds to them.
 */
export const isComposing = (change: object) =>
  'isComposing' in change && change.isComposing === true;

export function onComposed(field: unknown, done: (text: string) => void) {
  if (!isTextField(field)) return () => {};
  const finish = () => done(field.value);
  field.addEventListener('compositionend', finish);
  return () => field.removeEventListener('compositionend', finish);
}

export function fitHeight(field: unknown) {
  if (!isTextField(field)) return;
  // `scrollHeight` is never less than the element's own height: without the zero a field would
  // grow but not shrink again.
  field.style.height = '0';
  // Nothing to measure while the screen is covered.
  field.style.height = field.scrollHeight ? `${field.scrollHeight}px` : '';
}

export function cursorBehindText(field: unknown) {
  // An end other than 0 means that the cursor was already placed, so it stays.
  if (!isTextField(field) || field !== document.activeElement || field.selectionEnd !== 0) return;
  field.setSelectionRange(field.value.length, field.value.length);
}

const isTextField = (field: unknown) =>
  field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;

/**
 * One shared function, so that adding it again to the same button has no effect.
 */
const stay = (event: Event) => event.preventDefault();

export function keepsFocus(button: unknown) {
  if (button instanceof HTMLElement) button.addEventListener('mousedown', stay);
}

export const leftForButton = (blur: object) =>
  'relatedTarget' in blur &&
  blur.relatedTarget instanceof HTMLElement &&
  blur.relatedTarget.matches('button, [tabindex]');
