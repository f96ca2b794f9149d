export const digitsInput = (typed: string) => typed.replace(/\D/g, '');

/**
 * A mobile number starts with 1: another first digit goes, together with the one after it, which
 * also takes the country code off a pasted number. More than 11 digits are no number at all.
 */
export function phoneInput(typed: string) {
  const digits = digitsInput(typed);
  if (/^[^1]/.test(digits)) return digits.slice(2);
  return digits.length > 11 ? '' : digits;
}

/** A name of letters, digits and ideographs only. */
export const plainNameInput = (typed: string) => typed.replace(/[^a-zA-Z0-9\u4E00-\u9FA5]/g, '');

export const trimmed = (typed: string) => typed.trim();

/** A text can't consist of blanks alone. */
export const noBlanksAlone = (typed: string) => (typed.trim() ? typed : '');

/** Each run of two or more blanks or line breaks becomes one blank. */
export const singleBlanks = (typed: string) => typed.replace(/\s{2,}/g, ' ');

export const isPhone = (text: string) => /^1\d{10}$/.test(text);

const label = '[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?';
const email = new RegExp(`^[a-zA-Z0-9!#$%&'*+/=?^_\`{|}~.-]+@${label}(?:\\.${label})*$`);

export const isEmail = (text: string) => email.test(text);

export { moneyInput } from './moneyInput';
export { nameInput } from './nameInput';
