/** A reply as it is typed: never only blanks, and one space in place of several blanks. */
export const tidyReply = (typed: string) => (typed.trim() ? typed.replace(/\s{2,}/g, ' ') : '');
