import { nameInput, withoutEmoji } from './nameInput';

const birthday = '(0[1-9]|1[0-2])([0-2][1-9]|10|20|30|31)';
const fifteen = new RegExp(`^[1-9]\\d{5}\\d{2}${birthday}\\d{3}$`);
const eighteen = new RegExp(`^[1-9]\\d{5}(18|19|[23]\\d)\\d{2}${birthday}\\d{3}[\\dXx]$`);

export const isIdNumber = (text: string) => fifteen.test(text) || eighteen.test(text);

/** One kind goes with each change: emoji, else ideographs, else punctuation and blanks. */
export function idNumberInput(typed: string) {
  const plain = withoutEmoji(typed);
  if (plain !== typed) return plain;
  const latin = typed.replace(/[\u4E00-\u9FA5]/g, '');
  return latin === typed ? nameInput(typed) : latin;
}
