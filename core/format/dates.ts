import { now } from '@/core/clock';

/** The server writes and reads times in China's one time zone, wherever the phone is. */
const zone = 8 * 60 * 60 * 1000;

type DateFields = {
  year: number;
  /** 1 to 12. */
  month: number;
  day: number;
  hour: number;
  minute: number;
  second: number;
  /** 0 is Sunday. */
  weekday: number;
};

/** What calendar and clock show at a moment. */
export function fieldsOf(time: number): DateFields {
  const shifted = new Date(time + zone);
  return {
    year: shifted.getUTCFullYear(),
    month: shifted.getUTCMonth() + 1,
    day: shifted.getUTCDate(),
    hour: shifted.getUTCHours(),
    minute: shifted.getUTCMinutes(),
    second: shifted.getUTCSeconds(),
    weekday: shifted.getUTCDay(),
  };
}

/** The moment of a date; fields beyond their range carry over, so day 0 ends the month before. */
export const timeOf = (year: number, month: number, day = 1, hour = 0, minute = 0, second = 0) =>
  Date.UTC(year, month - 1, day, hour, minute, second) - zone;

const written =
  /^\s*(\d{4})[-/](\d{1,2})(?:[-/](\d{1,2})(?:[ T](\d{1,2}):(\d{1,2})(?::(\d{1,2}))?)?)?/;

/** The moment of "yyyy-MM-dd HH:mm:ss"; NaN for a text that isn't a time. */
export function parseTime(text: string | null | undefined) {
  const found = written.exec(text ?? '');
  if (!found) return NaN;
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] = found
    .slice(1)
    .map((part) => (part === undefined ? undefined : Number(part)));
  return timeOf(year, month, day, hour, minute, second);
}

/**
 * Writes a moment by a pattern: y year, M month, d day, h hour (0 to 23), m minute, s second,
 * q quarter, S milliseconds. One letter gives the bare number, two or more two digits ("yyyy" four).
 * Only the first run of each letter counts, so "yyyy-MM-dd hh:mm:ss" and "M月d日" are patterns.
 */
export function format(time: number, pattern: string) {
  const { year, month, day, hour, minute, second } = fieldsOf(time);
  const numbers: [RegExp, number][] = [
    [/M+/, month],
    [/d+/, day],
    [/h+/, hour],
    [/m+/, minute],
    [/s+/, second],
    [/q+/, Math.ceil(month / 3)],
  ];
  return numbers
    .reduce(
      (text, [letters, value]) =>
        text.replace(letters, (run) => String(value).padStart(Math.min(run.length, 2), '0')),
      pattern.replace(/y+/, (run) => String(year).slice(-run.length)),
    )
    .replace('S', String(((time % 1000) + 1000) % 1000));
}

const minutes = 60 * 1000;
const hours = 60 * minutes;

/** How long ago a post was made; after a day its date, with the year if it isn't this one. */
export function relativeTime(createTime: string | number, alwaysYear = false) {
  const time = typeof createTime === 'number' ? createTime : parseTime(createTime);
  // A phone whose clock is behind sees posts of the future.
  const age = Math.max(0, now() - time);
  if (Number.isNaN(age)) return typeof createTime === 'string' ? createTime : '';
  if (age <= hours) return `${Math.trunc(age / minutes)}分钟前`;
  if (age <= 24 * hours) return `${Math.trunc(age / hours)}小时前`;
  const thisYear = fieldsOf(time).year === fieldsOf(now()).year;
  return format(time, thisYear && !alwaysYear ? 'MM-dd hh:mm' : 'yyyy-MM-dd hh:mm');
}
