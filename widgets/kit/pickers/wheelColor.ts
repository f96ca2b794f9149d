/**
 * A colour of a wheel's entries: a text, or a number whose bytes are red, green, blue and alpha from
 * the highest down, also written as "0xFE5A55ff".
 */
export function wheelColor(color: string | number) {
  if (typeof color === 'string' && !/^0x/i.test(color)) return color;
  return `#${Number(color).toString(16).padStart(8, '0')}`;
}
