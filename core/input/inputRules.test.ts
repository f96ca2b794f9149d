/*
 * Checks the rules for single fields, the masking of accounts, and how acceptTyped combines a rule
 * with a length when text is typed or pasted.
 */
import { accountMask } from '@/core/format/accountMask';
import { isEmail, phoneInput } from './inputRules';
import { acceptTyped } from './typedText';

// The pasted number has 13 digits and starts with 8, so 86 goes and 11 remain; a lone 2 leaves
// nothing.
test.each([
  ['13812345678', '13812345678'],
  ['2', ''],
  ['+86 138 1234 5678', '13812345678'],
  ['138123456789', ''],
])('a phone field makes %j into %j', (typed, kept) => expect(phoneInput(typed)).toBe(kept));

test.each([
  ['li.wei+1@mail.example.cn', true],
  ['a@b', true],
  [' a@b.cn', false],
  ['a@b.', false],
  ['a@-b.cn', false],
  ['@b.cn', false],
  ['李@b.cn', false],
])('%j is an e-mail address: %j', (text, valid) => expect(isEmail(text)).toBe(valid));

// In a name as short as "li" the first and last three letters overlap, so it appears twice.
test.each([
  ['13812345678', '138****5678'],
  ['zhangsan@mail.cn', 'zha****san@mail.cn'],
  ['li@mail.cn', 'li****li@mail.cn'],
  [undefined, ''],
])('the account %j is shown as %j', (account, shown) => expect(accountMask(account)).toBe(shown));

/**
 * "+86 138 1234 5678" has 17 characters and fits into 11 only once the rule has cleaned it.
 */
const phone = { rule: phoneInput, maxLength: 11 };
test.each([
  [
    'a pasted number is cleaned before it is measured',
    '',
    '+86 138 1234 5678',
    phone,
    '13812345678',
  ],
  [
    'a number pasted over another replaces it',
    '13800000000',
    '138 1234 5670',
    phone,
    '13812345670',
  ],
  [
    'a digit typed into a full field is refused',
    '13812345678',
    '513812345678',
    phone,
    '13812345678',
  ],
  ['twelve pasted digits are no number', '', '138123456789', phone, ''],
  ['a full text keeps its end', '一二三四', '一二五三四', { maxLength: 4 }, '一二三四'],
  ['what fits of an addition is taken', '一二四', '一二三三四', { maxLength: 4 }, '一二三四'],
  ['an emoji counts as one and stays whole', '好', '好👨‍👩‍👧👍🏽', { maxLength: 2 }, '好👨‍👩‍👧'],
])('%s', (_, text, typed, limits, kept) => expect(acceptTyped(text, typed, limits)).toBe(kept));
