/**
 * What the boxes hold after the field under them was changed to `typed`; nothing for a change that
 * isn't made of digits. A whole code that was pasted takes the place of what was there.
 */
export function typedCode(code: string, typed: string, length: number) {
  const digits = typed.replace(/\s/g, '');
  if (/\D/.test(digits)) return undefined;
  if (digits.length <= length) return digits;
  const added = digits.startsWith(code) ? digits.slice(code.length) : digits;
  return added.length === length ? added : digits.slice(0, length);
}
