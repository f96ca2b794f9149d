const emoji =
  /[\uD83C-\uD83E][\uDC00-\uDFFF][\u200D\uFE0F]?|[\d*#]\uFE0F\u20E3|[\d#]\u20E3|[\u203C-\u3299]\uFE0F\u200D?|[\u2122-\u2B55\u303D\u3030\u00A9\u00AE]/g;

const punctuation = /[!#$%&()*+\-./:<=>?^_{|}~@`"—～！￥…（）《》？：“”【】、；‘’，。\s]/g;

export const withoutEmoji = (text: string) => text.replace(emoji, '');

/** A name without emoji or, where there are none, without punctuation and blanks. */
export function nameInput(typed: string) {
  const plain = withoutEmoji(typed);
  return plain === typed ? typed.replace(punctuation, '') : plain;
}
