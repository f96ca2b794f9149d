/*
 * Checks the pure list and text helpers of the chat on small notations. `rows` turns a string such
 * as "1 t2 2" into chat rows by way of `rowsOf`, and `written` turns rows back into a string, so a
 * merge reads as held, arrived and result.
 */
import { withinUnits } from '@/core/input/typedText';
import { mergeRows, newestMessageId, rowsOf, splitAtLinks, type ChatRow } from './chatRows';

/** "1 t2 2": message 1, the separator with the id 2, message 2. */
const rows = (written: string) =>
  rowsOf(
    (written.match(/\S+/g) ?? []).map((word) =>
      word.startsWith('t')
        ? { conversationDetailType: 0, id: word.slice(1), conversationTime: word }
        : {
            conversationDetailType: '1',
            userChatDetailDto: { id: word, messageType: 0, messageContent: word, selfSend: 0 },
          },
    ),
  );

/**
 * A separator gives its time, which `rows` sets to the whole word, so "t1" comes back as "t1" and
 * can't pass for message 1.
 */
const written = (merged: readonly ChatRow[]) =>
  merged
    .map((row) => (row.kind === 'message' ? row.message.id : 'text' in row && row.text))
    .join(' ');

test.each([
  ['the anchor is repeated', '1 2', '2 3', '1 2 3'],
  ['the anchor is not repeated', '1 2', '3', '1 2 3'],
  ['a poll and a send bring the same', '1 2 3', '2 3', '1 2 3'],
  ['a send has overtaken a full load', '1 2 3', '1 2', '1 2 3'],
  ['the other side wrote in between', '1 3', '1 2 3 4', '1 2 3 4'],
  ['the reply is empty', '1 2', '', '1 2'],
  ['a separator has the id of a message', '1', '1 t1 2', '1 t1 2'],
  ['the oldest are no longer sent', '1 2 3', '3 t4 4', '1 2 3 t4 4'],
])('%s: %j and %j give %j', (_when, held, arrived, merged) =>
  expect(written(mergeRows(rows(held), rows(arrived)))).toBe(merged),
);

// `toBe` compares identity, and `rows` builds new records at each call, so equal content alone
// would fail here.
test('a reload leaves the records that are held, and the list itself when nothing is new', () => {
  const held = rows('t1 1 2');
  expect(mergeRows(held, rows('t1 1 2'))).toBe(held);
  expect(mergeRows(held, rows('t1 1 2 3'))[2]).toBe(held[2]);
});

test('the anchor is the last message, not a separator after it', () =>
  expect(newestMessageId(rows('1 2 t3'))).toBe('2'));

test('a link ends before the sentence goes on', () =>
  expect(splitAtLinks('看https://a.cn/x?y=1，或www.b.cn.')).toEqual([
    '看',
    'https://a.cn/x?y=1',
    '，或',
    'www.b.cn',
    '.',
  ]));

// Emoji count two units and are not halved: "abc😀" would need five, so "abc" stays. An insertion
// loses its own end, not the text behind it: "aXYZd" gives "aXYd".
test.each([
  ['', 'abcde', 'abcd'],
  ['abc', 'abc😀', 'abc'],
  ['abcd', 'abXcd', 'abcd'],
  ['ad', 'aXYZd', 'aXYd'],
  ['😀😀', '😁😀😀', '😀😀'],
])('four units that held %j take of %j: %j', (text, typed, taken) =>
  expect(withinUnits(text, typed, 4)).toBe(taken),
);
