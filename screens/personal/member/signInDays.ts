import type { Member } from '@/api/personal/personalCenter';
import { now } from '@/core/clock';
import { format, parseTime } from '@/core/format/dates';

const dateOf = (time: number) => format(time, 'yyyy-MM-dd');

/** By the server's calendar, wherever the phone is. */
export function isSignedToday(lastSignDate: Member['lastSignDate'], today = now()) {
  if (!lastSignDate) return false;
  const written = String(lastSignDate);
  return dateOf(written.includes('-') ? parseTime(written) : Number(written)) === dateOf(today);
}

/** The growth points of a run's day. */
export const scoreOf = (day: number) => Math.min(day, 7);

/** Eight days of a run, beginning with the last two that are signed. */
export const signInDays = (run: number) =>
  Array.from({ length: 8 }, (_, place) => {
    const day = Math.max(1, run - 1) + place;
    return { day, isSign: day <= run, score: scoreOf(day) };
  });
