/** From ten thousand on in 万, cut to one decimal. */
export function countText(count: number | string) {
  const tenths = Math.floor(Number(count) / 1000);
  return tenths < 10 ? String(count) : `${Math.floor(tenths / 10)}.${tenths % 10}万`;
}
