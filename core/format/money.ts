/** Amounts travel as text and are shown as text; where they must be added, it is done in cents. */
export const toCents = (amount: string | number) =>
  Math.round(Number(String(amount).replaceAll(',', '')) * 100);

export const fromCents = (cents: number) => (cents / 100).toFixed(2);

/** The part before the point, and the point with the decimals. */
export function splitAmount(amount: string | number) {
  const text = String(amount);
  const point = text.indexOf('.');
  return point < 0 ? ([text, ''] as const) : ([text.slice(0, point), text.slice(point)] as const);
}
