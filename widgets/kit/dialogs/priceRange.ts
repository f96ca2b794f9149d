/** A price as the range shows it: 12.50 is "12.5元". */
export const inYuan = (price: string | number | undefined) =>
  price === undefined || price === '' ? '' : `${Number(price)}元`;

const withoutUnit = (text: string) => text.replace(/元$/, '');

/** What a price field shows once the user has left it. */
export const leftPrice = (text: string) => inYuan(Math.max(0.01, Number(withoutUnit(text))));

type PriceRange = readonly [low: string, high: string];

/**
 * The range that was typed, with the suggested price where a field is empty; undefined when it is
 * upside down. The suggestions themselves are taken as they are.
 */
export function chosenRange(typed: PriceRange, suggested: PriceRange): PriceRange | undefined {
  const [low, high] = [
    withoutUnit(typed[0] || suggested[0]),
    withoutUnit(typed[1] || suggested[1]),
  ];
  const untouched = !typed[0] && !typed[1];
  return untouched || Number(high) > Number(low) ? [low, high] : undefined;
}
