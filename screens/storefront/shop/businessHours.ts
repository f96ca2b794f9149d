import { fieldsOf } from '@/core/format/dates';

/** Both ends count, and an end before the start lies on the next day. Unreadable hours never close. */
export function isOpenAt(businessHours: string | undefined, time: number) {
  const [opens, closes] = (businessHours ?? '').split('-').map(minutesOf);
  if (opens === undefined || closes === undefined || opens === closes) return true;
  const { hour, minute } = fieldsOf(time);
  const now = hour * 60 + minute;
  return opens < closes ? opens <= now && now <= closes : opens <= now || now <= closes;
}

function minutesOf(time: string) {
  const [, hour, minute] = /^\s*(\d{1,2}):(\d{2})\s*$/.exec(time) ?? [];
  return hour ? Number(hour) * 60 + Number(minute) : undefined;
}
