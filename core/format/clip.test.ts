/*
 * Holds clip to counting what a person sees as one character, so joined emoji and flags stay
 * whole.
 */
import { clip } from './clip';

test.each([
  ['新鲜水果', 5, 4, '新鲜水果'],
  ['新鲜水果店', 5, 4, '新鲜水果店'],
  ['新鲜水果蔬菜', 5, 4, '新鲜水果...'],
  ['新鲜水果蔬菜', 5, undefined, '新鲜水果蔬...'],
  ['👨‍👩‍👧👍🏽🇨🇳好', 4, 2, '👨‍👩‍👧👍🏽🇨🇳好'],
  ['👨‍👩‍👧👍🏽🇨🇳好', 3, 2, '👨‍👩‍👧👍🏽...'],
  [null, 3, 2, ''],
])('%j in %i characters, else its first %s, reads %s', (text, length, kept, clipped) => {
  expect(clip(text, length, kept)).toBe(clipped);
});
