/*
 * Checks the rules that decide which entries each wheel offers and what becomes of a selection
 * that is not among them. The moment is passed in as an argument, so no clock has to be faked.
 * Where a turn matters, a column's `select` gives the next wanted selection, which goes back into
 * the rule just as the picker does it.
 */
import { parseTime } from '@/core/format/dates';
import {
  dateText,
  offerBookings,
  offerDates,
  offerMonths,
  selectionOf,
  type DateOffer,
} from './datePickerRules';

const at = (text: string) => parseTime(`${text}:00`);
/**
 * Sums up each wheel as first entry, last entry and length, such as "14点 23点 10".
 */
const ends = ({ columns }: DateOffer) =>
  columns.map(({ list }) => `${list[0]} ${list.at(-1)} ${list.length}`);
/**
 * The default wish has a date but no time, so hour and minute fall to the first ones offered.
 */
const bookFrom = (now: string, wanted = selectionOf(at(now))) => offerBookings(wanted, at(now));

// 14:05 plus ten minutes is 14:15, rounded up to 14:20. At 14:41 that would give minute 60, so
// counting starts at 15:00 and gives 15:10.
test.each([
  ['2026-05-03 14:00', '2026-05-03 14:10'],
  ['2026-05-03 14:05', '2026-05-03 14:20'],
  ['2026-05-03 14:31', '2026-05-03 14:50'],
  ['2026-05-03 14:40', '2026-05-03 14:50'],
  ['2026-05-03 14:41', '2026-05-03 15:10'],
  ['2026-05-03 23:40', '2026-05-03 23:50'],
  ['2026-12-31 23:41', '2027-01-01 00:10'],
])('at %s the first booking is %s', (now, first) => {
  expect(dateText(bookFrom(now).selection)).toBe(first);
});

test.each([
  ['2026-04-28 09:00', '4月28日 5月4日 7'],
  ['2026-12-26 09:00', '12月26日 1月1日 7'],
  ['2026-12-26 23:50', '12月27日 1月2日 7'],
])('at %s the dates run across the end of the month: %s', (now, dates) => {
  expect(ends(bookFrom(now))[0]).toBe(dates);
});

// Index 6 is 1 January, whose hours start at 0, so index 8 is 8点. Back on the 26th at 16:25,
// neither 8点 nor 20分 is offered any more, and both fall to the first entry: 16点 and 40分.
test('another date offers the whole day, and today takes back what has passed', () => {
  const today = bookFrom('2026-12-26 14:05');
  expect(ends(today).slice(1)).toEqual(['14点 23点 10', '20分 50分 4']);
  const newYear = bookFrom('2026-12-26 14:05', today.columns[0]?.select(6));
  expect(dateText(newYear.selection)).toBe('2027-01-01 14:20');
  const early = bookFrom('2026-12-26 14:05', newYear.columns[1]?.select(8));
  expect(dateText(early.selection)).toBe('2027-01-01 08:20');
  const back = bookFrom('2026-12-26 16:25', early.columns[0]?.select(0));
  expect(dateText(back.selection)).toBe('2026-12-26 16:40');
});

test.each([
  ['2024年 2月 31日', '2024-02-29'],
  ['2026年 4月 31日', '2026-04-30'],
  ['1980年 4月 3日', '2026-04-03'],
])('the date %s is shown as %s', (wanted, shown) => {
  const { selection } = offerDates(wanted.split(' '), at('2026-05-03 14:00'), { HH: false });
  expect(dateText(selection)).toBe(shown);
});

// Hours run from 1 to 24 and minutes from 1 to 60, so a 0 is not found and falls to the last
// entry.
test('midnight has an entry on the time wheels', () => {
  const midnight = at('2026-05-03 00:00');
  expect(offerDates(selectionOf(midnight), midnight).selection.slice(3)).toEqual(['24时', '60分']);
});

// Index 35 is 1990 + 35 = 2025, a past year with all twelve months.
test('months end with the current one, and only in the current year', () => {
  const now = at('2026-05-03 14:00');
  const thisYear = offerMonths(['2026年', '12月', '9日'], now);
  expect(thisYear.selection).toEqual(['2026年', '5月', '9日']);
  expect(ends(thisYear)).toEqual(['1990年 2026年 37', '1月 5月 5']);
  expect(ends(offerMonths(thisYear.columns[0]?.select(35) ?? [], now))[1]).toBe('1月 12月 12');
});
