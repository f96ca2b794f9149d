import { fieldsOf, format, parseTime, timeOf } from '@/core/format/dates';

export const terms = [
  { title: '月租', months: 3 },
  { title: '半年', months: 6 },
  { title: '年租', months: 12 },
  { title: '其他', months: undefined },
] as const;

/** `term` is a position in `terms`; the dates are "yyyy-MM-dd". */
type Tenancy = { term: number; start: string; end: string };

export const dayText = (time: number) => format(time, 'yyyy-MM-dd');

/** A day that the later month lacks becomes its last. */
function monthsAfter(date: string, months: number) {
  const { year, month, day } = fieldsOf(parseTime(date));
  return dayText(Math.min(timeOf(year, month + months, day), timeOf(year, month + months + 1, 0)));
}

/** With the end that its term gives it. */
export function settled(tenancy: Tenancy): Tenancy {
  const months = terms[tenancy.term]?.months;
  return months ? { ...tenancy, end: monthsAfter(tenancy.start, months) } : tenancy;
}

export const withEnd = (tenancy: Tenancy, end: string): Tenancy =>
  end === tenancy.end ? tenancy : { ...tenancy, end, term: terms.length - 1 };
