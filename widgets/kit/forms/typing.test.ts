/*
 * Runs two pure functions through tables of cases: typedCode with a length of 4, and moveSlide
 * over a list of finger positions with the end at 100.
 */
import { moveSlide } from './slide';
import { typedCode } from './typedCode';

// For '12' changed to '123456', six digits are too many; without the leading '12' exactly four
// remain, so '3456' is taken.
test.each([
  ['a digit', '12', '123', '123'],
  ['a deletion', '123', '12', '12'],
  ['a letter', '12', '12a', undefined],
  ['a fifth digit', '1234', '12345', '1234'],
  ['a pasted code with blanks', '', ' 12 34\n', '1234'],
  ['a pasted code that is too long', '', '123456', '1234'],
  ['a pasted code over a begun one', '12', '123456', '3456'],
  ['a pasted code over a wrong one', '1111', '11112345', '2345'],
])('%s changes the boxes as a person expects', (_what, code, typed, shown) => {
  expect(typedCode(code, typed, 4)).toBe(shown);
});

// With the finger at 130 and then -20, the knob stops at 100 and then counts from the touch: 100 -
// 20 is 80.
test.each([
  ['follows the finger', [30, 50, 45], 45],
  ['stops at its end', [90, 130], 100],
  ['stays at its end while the finger comes back', [130, 60, 10], 100],
  ['leaves its end once the finger is left of where it touched', [130, -20], 80],
  ['counts from where the finger touched after its start', [-30, -10, 20], 20],
])('the knob %s', (_what, fingers, offset) => {
  const start = { offset: 0, seen: 0 };
  const end = fingers.reduce((slide, finger) => moveSlide(slide, finger, 100), start);
  expect(end.offset).toBe(offset);
});
