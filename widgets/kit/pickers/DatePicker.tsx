import { useEffect, useState } from 'react';

import { now } from '@/core/clock';
import { BaseDialog, type DialogProps } from '@/widgets/kit/dialogs/BaseDialog';
import {
  dateText,
  offerBookings,
  offerDates,
  offerMonths,
  selectionOf,
  type DateOffer,
  type DateOptions,
  type DateSelection,
} from './datePickerRules';
import { PickerSheet, type PickerLook } from './PickerSheet';

type Rule = (wanted: DateSelection, time: number) => DateOffer;

type Props = PickerLook & {
  /** Where the wheels stand at first; the last selection of any such picker, unless given. */
  selectedValue?: DateSelection;
  onPickerConfirm?: (selection: DateSelection) => void;
  onPickerCancel?: (selection: DateSelection) => void;
};

type DatePickerProps = DialogProps & Props & DateOptions;

/** Chooses a date, and a time unless `HH` is false: "2026年", "5月", "3日", "14时", "20分". */
export function DatePicker({
  ref,
  unit,
  startYear,
  endYear,
  HH,
  mm,
  ss,
  ...rest
}: DatePickerProps) {
  const rule: Rule = (wanted, time) =>
    offerDates(wanted, time, { unit, startYear, endYear, HH, mm, ss });
  return (
    <BaseDialog {...rest} ref={ref} position="bottom">
      <DateSheet {...rest} kind="date" rule={rule} />
    </BaseDialog>
  );
}

/** Books a time within seven days, at least ten minutes ahead: "2026年", "5月", "3日", "14点", "20分". */
export function DatePicker2({ ref, ...rest }: DialogProps & Props) {
  return (
    <BaseDialog {...rest} ref={ref} position="bottom">
      <DateSheet {...rest} kind="booking" line rule={offerBookings} />
    </BaseDialog>
  );
}

type MonthOptions = Pick<DateOptions, 'unit' | 'startYear' | 'endYear'>;

/** Chooses a month up to the current one: "2026年", "5月". */
function DatePicker3({
  ref,
  unit,
  startYear,
  endYear,
  ...rest
}: DialogProps & Props & MonthOptions) {
  return (
    <BaseDialog {...rest} ref={ref} position="bottom">
      <DateSheet
        {...rest}
        kind="month"
        rule={(wanted, time) => offerMonths(wanted, time, { unit, startYear, endYear })}
      />
    </BaseDialog>
  );
}

type MonthPickerProps = DialogProps & {
  accent: string;
  /** The month that the list shows, as "2026-05". */
  month?: string;
  startYear?: number;
  onPick: (month: string) => void;
};

/** The month filter of money and record lists. */
export function MonthPicker({ month, onPick, ...rest }: MonthPickerProps) {
  const [year, number] = (month ?? '').split('-');
  return (
    <DatePicker3
      {...rest}
      selectedValue={month ? [`${year}年`, `${Number(number)}月`] : undefined}
      onPickerConfirm={(selection) => onPick(dateText(selection.slice(0, 2)))}
    />
  );
}

/** The last selection of each kind, for the whole run of the app. */
const remembered: Partial<Record<'date' | 'booking' | 'month', DateSelection>> = {};

type SheetProps = Props & { kind: keyof typeof remembered; rule: Rule; line?: boolean };

function DateSheet({
  kind,
  rule,
  selectedValue,
  onPickerConfirm,
  onPickerCancel,
  ...look
}: SheetProps) {
  const [offer, setOffer] = useState(() =>
    rule(selectedValue ?? remembered[kind] ?? selectionOf(now()), now()),
  );
  useEffect(() => {
    if (!selectedValue) remembered[kind] = offer.selection;
  }, [kind, selectedValue, offer]);
  const columns = offer.columns.map((column, part) => ({
    ...column,
    onSelect: (index: number) =>
      setOffer((offered) => rule(offered.columns[part]?.select(index) ?? offered.selection, now())),
  }));
  return (
    <PickerSheet
      {...look}
      columns={columns}
      onConfirm={() => onPickerConfirm?.(offer.selection)}
      onCancel={() => onPickerCancel?.(offer.selection)}
    />
  );
}
