/*
 * Checks that punctuation and blanks go only where no emoji did.
 */
import { nameInput } from './nameInput';

test.each([
  ['Ab😀c,d', 'Abc,d'],
  ['a b!c', 'abc'],
  ['😀a!b', 'a!b'],
  ['李　雷。', '李雷'],
  ["O'Neil;[x]", "O'Neil;[x]"],
  ['1️⃣号❤️店©', '号店'],
])('the name %j becomes %j', (typed, name) => expect(nameInput(typed)).toBe(name));
