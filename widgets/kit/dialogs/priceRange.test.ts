/*
 * Checks with tables how typed and suggested prices combine into a range, including ones that are
 * upside down, and how a single field is rewritten when the user leaves it.
 */
import { chosenRange, inYuan, leftPrice } from './priceRange';

test.each([
  ['', '', ['10', '20']],
  ['', '15', ['10', '15']],
  ['', '8', undefined],
  ['', '5元', undefined],
  ['3元', '2', undefined],
  ['12元', '', ['12', '20']],
])('the fields %j and %j, with 10 and 20 suggested, give %j', (low, high, range) => {
  expect(chosenRange([low, high], [inYuan('10.00'), inYuan(20)])).toEqual(range);
});

test.each([
  ['', '0.01元'],
  ['0', '0.01元'],
  ['3.50', '3.5元'],
  ['5.', '5元'],
  ['3.5元', '3.5元'],
])('a field that was left with %j shows %j', (text, shown) => expect(leftPrice(text)).toBe(shown));
