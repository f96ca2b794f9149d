import { fieldsOf, timeOf } from '@/core/format/dates';

/** What a date picker hands over: numbers with their units, such as ["2026年", "5月", "3日"]. */
export type DateSelection = readonly string[];

type DateColumn = {
  list: readonly string[];
  selectedIndex: number;
  /** The selection once the wheel has come to rest on an entry. */
  select: (index: number) => DateSelection;
};

/** The wheels of a moment, and the selection as they show it. */
export type DateOffer = { selection: DateSelection; columns: readonly DateColumn[] };

export type DateOptions = {
  /** The suffixes of year, month and day. */
  unit?: readonly [string, string, string];
  startYear?: number;
  /** The current year, unless given. */
  endYear?: number;
  HH?: boolean;
  mm?: boolean;
  ss?: boolean;
};

const units = ['年', '月', '日'] as const;

/** "2026-05-03 14:20" from a selection, or as much of it as there is. */
export const dateText = (selection: DateSelection) =>
  selection
    .map((part) => parseInt(part, 10).toString().padStart(2, '0'))
    .reduce((text, part, index) => text + ['', '-', '-', ' ', ':', ':'][index] + part);

export const selectionOf = (time: number): DateSelection => {
  const { year, month, day } = fieldsOf(time);
  return [`${year}年`, `${month}月`, `${day}日`];
};

const count = (from: number, to: number, step = 1) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, index) => from + index * step);

/** Adds one wheel for one part of the selection, which gives way where it isn't offered. */
function createColumns(wanted: DateSelection) {
  const selection = [...wanted];
  const columns: DateColumn[] = [];
  return {
    selection,
    columns,
    add(part: number, numbers: number[], unit: string, otherwise: 'first' | 'last' = 'last') {
      const list = numbers.map((number) => `${number}${unit}`);
      const stored = numbers.indexOf(parseInt(selection[part] ?? '', 10));
      const selectedIndex =
        stored < 0 && otherwise === 'last' ? list.length - 1 : Math.max(0, stored);
      selection[part] = list[selectedIndex] ?? '';
      columns.push({
        list,
        selectedIndex,
        select: (index) =>
          selection.map((text, other) => (other === part ? (list[index] ?? '') : text)),
      });
      return numbers[selectedIndex] ?? 0;
    },
  };
}

/** Year, month and day, and the time if asked for. */
export function offerDates(
  wanted: DateSelection,
  time: number,
  { unit = units, startYear = 1990, endYear, HH = true, mm = true, ss = false }: DateOptions = {},
): DateOffer {
  const today = fieldsOf(time);
  const { add, ...offer } = createColumns([
    ...wanted,
    ...[`${today.hour}时`, `${today.minute}分`, '1秒'].slice(Math.max(0, wanted.length - 3)),
  ]);
  const year = add(0, count(startYear, endYear ?? today.year), unit[0]);
  const month = add(1, count(1, 12), unit[1]);
  add(2, count(1, fieldsOf(timeOf(year, month + 1, 0)).day), unit[2]);
  if (HH) add(3, count(1, 24), '时');
  if (HH && mm) add(4, count(1, 60), '分');
  if (HH && mm && ss) add(5, count(1, 60), '秒');
  return { ...offer, selection: offer.selection.slice(0, Math.max(3, offer.columns.length)) };
}

/** Year and month, up to the current one; the day is handed back as it was. */
export function offerMonths(
  wanted: DateSelection,
  time: number,
  { unit = units, startYear = 1990, endYear }: DateOptions = {},
): DateOffer {
  const today = fieldsOf(time);
  const { add, ...offer } = createColumns(wanted);
  const year = add(0, count(startYear, endYear ?? today.year), unit[0]);
  add(1, count(1, year === today.year ? today.month : 12), unit[1]);
  return offer;
}

const aDay = 24 * 60 * 60 * 1000;

/** Seven dates, hours and slots of ten minutes, the first of them at least ten minutes ahead. */
export function offerBookings(wanted: DateSelection, time: number): DateOffer {
  const today = fieldsOf(time);
  // The hour's last slot is too near from minute 41 on.
  const first =
    today.minute > 40 ? timeOf(today.year, today.month, today.day, today.hour + 1) : time;
  const earliest = fieldsOf(first);
  const dates = count(0, 6).map((days) => selectionOf(first + days * aDay));
  const stored = dates.findIndex(([, , day]) => day === wanted[2]);
  const instead = wanted[2] === `${today.day}日` ? 0 : dates.length - 1;
  const selectedIndex = stored < 0 ? instead : stored;
  const { add, selection, columns } = createColumns([
    ...(dates[selectedIndex] ?? []),
    ...wanted.slice(3),
  ]);
  columns.push({
    list: dates.map(([, month = '', day = '']) => month + day),
    selectedIndex,
    select: (index) => [...(dates[index] ?? []), ...selection.slice(3)],
  });
  const fromHour = selectedIndex === 0 ? earliest.hour : 0;
  const hour = add(3, count(fromHour, 23), '点', 'first');
  const soon = selectedIndex === 0 && hour === earliest.hour;
  add(4, count(soon ? Math.ceil((earliest.minute + 10) / 10) * 10 : 10, 50, 10), '分', 'first');
  return { selection, columns };
}
