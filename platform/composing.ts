/**
 * Whether an input method is still composing the text of a change event. The phone's own field
 * shows it only by the thin blanks that iOS sets between unfinished syllables.
 */
export const isComposing = ({ text }: { text: string }) => text.includes('\u2006');

/** Calls `done` with the field's text when an input method has finished without another change. */
export function onComposed(_field: unknown, _done: (text: string) => void) {
  return () => {};
}

/** Makes a field as high as its text; phones do so by themselves. */
export function fitHeight(_field: unknown) {}

/** For a field that was focused without a tap: on phones its cursor is there already. */
export function cursorBehindText(_field: unknown) {}

/** The `ref` of a button whose press leaves the focus in the field; on phones every press does. */
export function keepsFocus(_button: unknown) {}

/** Whether a field has lost the focus because a button was pressed; on phones none does. */
export const leftForButton = (_blur: object) => false;
