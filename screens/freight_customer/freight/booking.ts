/*
 * Describes the wanted time for the customer and turns it into the twenty-minute window that the
 * server gets.
 */
import { format } from '@/core/format/dates';
import { isSame, wireTime } from '../issuing/issuingRules';

const twentyMinutes = 20 * 60_000;

/** When the vehicle is wanted; without `at`, whenever the order is sent. */
type Booking = { at?: number; booked: boolean; text: string };

const until = (from: number) => format(from + twentyMinutes, 'hh:mm');

export function bookingOf(at: number | undefined, now: number): Booking {
  // A time picked within the current minute also counts as immediate, but keeps its `at`, from
  // which windowOf then starts.
  if (at === undefined || isSame('yyyyMMddhhmm', at, now)) {
    return { at, booked: false, text: `立即用车 — ${until(now)}` };
  }
  const from = format(at, isSame('yyyyMMdd', at, now) ? 'hh:mm — ' : 'M月d日hh:mm - ');
  return { at, booked: true, text: from + until(at) };
}

export function windowOf({ at }: Booking, now: number) {
  const start = at ?? now;
  return { startTime: wireTime(start), endTime: wireTime(start + twentyMinutes) };
}
