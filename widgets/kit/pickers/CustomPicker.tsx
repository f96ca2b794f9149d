/*
 * Shows one to three wheels in a dialog at the bottom and hands the chosen entries, not their
 * labels, to `onPickerConfirm`. The dialog and the sheet inside it get the same props. The sheet
 * turns each list into a column of labels and keeps the index that a wheel reports in `turned`,
 * apart from the index it starts with. On confirming, the wheels are settled first, then those
 * indexes are looked up in the lists.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getSize } from '@/core/look/getSize';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import { BaseDialog, ClosingButton, type DialogProps } from '@/widgets/kit/dialogs/BaseDialog';
import { PickerFrame } from './PickerSheet';
import { PickerWheels, type WheelLook } from './wheel/PickerWheels';
import type { WheelHandle } from './wheel/WheelView';

/** A text, or a record: labelled by its `codeValue` or `typeName`, or by `labelOf`. */
export type PickerEntry = string | object;

type Props<A, B, C> = WheelLook & {
  /** The entries of one to three wheels; an empty list has no wheel. */
  list: readonly A[];
  list1?: readonly B[];
  list2?: readonly C[];
  /**
   * One function serves all the wheels, so it must cope with the entries of every list. `NoInfer`
   * leaves the entry types to be worked out from the lists alone.
   */
  labelOf?: (entry: NoInfer<A | B | C>) => string;
  /** The entries that the wheels show at first. */
  selectedIndex1?: number;
  selectedIndex2?: number;
  selectedIndex3?: number;
  /** Titles over the wheels. */
  itemTitleLeft?: string;
  itemTitleRight?: string;
  itemTitleRight2?: string;
  titleText?: string;
  titleTextSize?: number;
  /**
   * Left out, it is white on the coloured bar and `colors.text` on the rounded sheet.
   */
  titleTextColor?: string;
  /** The colour of the bar. */
  bg?: string;
  /**
   * Also labels the button below the wheels, which keeps its own size and text colour.
   */
  confirmText?: string;
  confirmTextSize?: number;
  confirmTextColor?: string;
  cancelText?: string;
  cancelTextSize?: number;
  cancelTextColor?: string;
  /** 0: a coloured bar with both buttons; 1: a rounded sheet with its button below the wheels. */
  source?: number;
  /** Of the button below the wheels. */
  buttonColor?: string;
  /** Receives what each wheel was turned to, and an empty text for a wheel left alone. */
  onPickerConfirm?: (value1: A | '', value2: B | '', value3: C | '') => void;
  onPickerCancel?: () => void;
};

type PickerProps<A, B, C> = DialogProps & Props<A, B, C>;

/** Lets a person choose from one to three wheels of texts or records. */
export function CustomPicker<
  A extends PickerEntry,
  B extends PickerEntry = never,
  C extends PickerEntry = never,
>({ ref, ...rest }: PickerProps<A, B, C>) {
  return (
    <BaseDialog {...rest} ref={ref} position="bottom">
      <Sheet {...rest} />
    </BaseDialog>
  );
}

function usualLabel(entry: PickerEntry) {
  if (typeof entry === 'string') return entry;
  const { codeValue, typeName }: { codeValue?: string | null; typeName?: string | null } = entry;
  // Only null or undefined passes on to the next name; an empty `codeValue` is kept. A record with
  // neither has a blank row.
  return codeValue ?? typeName ?? '';
}

/** Five rows, or as many as a short list has; two entries leave room to turn. */
const rowsFor = (first: number, second: number) => {
  if (first >= 4 || second >= 4) return 5;
  // With fewer than four entries in both lists, the first decides: 3 entries give 3 rows, and 2
  // also give 3.
  return first === 2 ? 3 : first;
};

function Sheet<A extends PickerEntry, B extends PickerEntry, C extends PickerEntry>({
  list,
  list1 = [],
  list2 = [],
  labelOf = usualLabel,
  selectedIndex1 = 0,
  selectedIndex2 = 0,
  selectedIndex3 = 0,
  itemTitleLeft = '',
  itemTitleRight = '',
  itemTitleRight2 = '',
  itemHeight = 45,
  itemFontSize = 15,
  itemTextColor = '#888888',
  itemSelectedColor = accents.renting.main,
  source = 0,
  buttonColor = accents.customer.main,
  onPickerConfirm,
  onPickerCancel,
  ...bar
}: Props<A, B, C>) {
  const wheels = useRef<WheelHandle>(null);
  // By position in `list`, `list1`, `list2`; undefined means that the wheel was never turned, even
  // if it started on a chosen entry.
  const [turned, setTurned] = useState<readonly (number | undefined)[]>([]);
  const titles = [itemTitleLeft, itemTitleRight, itemTitleRight2];
  // Columns are numbered before the empty ones are filtered out, so a third list without a second
  // still reports to slot 2. The first wheel stays even when its list is empty. An index in
  // `turned` goes before the starting one, or a redraw would put the wheel back.
  const columns = [list, list1, list2]
    .map((entries, column) => ({
      list: entries.map((entry) => labelOf(entry)),
      selectedIndex:
        turned[column] ?? [selectedIndex1, selectedIndex2, selectedIndex3][column] ?? 0,
      // Builds on `before`, so that two wheels reporting before a redraw don't lose each other's
      // index. Turning the second wheel to 4 first gives [undefined, 4, undefined].
      onSelect: (index: number) =>
        setTurned((before) => [0, 1, 2].map((one) => (one === column ? index : before[one]))),
    }))
    .filter((column, index) => index === 0 || column.list.length);
  // The wheel stands on its last entry if the list has become shorter.
  const chosen = <Entry,>(entries: readonly Entry[], index: number | undefined) =>
    index === undefined ? '' : (entries[index] ?? entries.at(-1) ?? '');
  // Handed to the buttons as `before`, apart from `confirm`: what a wheel reports reaches
  // `confirm` only through `turned` and a new render.
  const settle = () => wheels.current?.settle();
  // With lists of A, B and x, y where only the second wheel was turned, to 1, this passes an empty
  // text, y and an empty text.
  const confirm = () =>
    onPickerConfirm?.(chosen(list, turned[0]), chosen(list1, turned[1]), chosen(list2, turned[2]));
  // Any `source` other than 0 gives the rounded sheet. Six entries at the usual row height make
  // the wheels 5 * 45 = 225 high, plus `getSize(15)`.
  return (
    <PickerFrame style={source === 0 ? undefined : styles.rounded}>
      {source === 0 ? (
        <ButtonBar {...bar} onConfirmStart={settle} onConfirm={confirm} onCancel={onPickerCancel} />
      ) : (
        <TitleBar {...bar} onCancel={onPickerCancel} />
      )}
      {titles.some(Boolean) && (
        <View style={styles.titles}>
          {columns.map((_column, index) => (
            <Text key={index} style={styles.columnTitle}>
              {titles[index]}
            </Text>
          ))}
        </View>
      )}
      <PickerWheels
        ref={wheels}
        columns={columns}
        height={rowsFor(list.length, list1.length) * itemHeight + getSize(15)}
        {...{ itemHeight, itemFontSize, itemTextColor, itemSelectedColor }}
      />
      {source !== 0 && (
        <ClosingButton
          style={[styles.bottomButton, { backgroundColor: buttonColor }]}
          before={settle}
          onPress={confirm}
        >
          <Text style={styles.bottomLabel}>{bar.confirmText ?? '确定'}</Text>
        </ClosingButton>
      )}
    </PickerFrame>
  );
}

/**
 * Nothing picked here depends on the entry types, so `never` fills their places.
 */
type BarProps = Pick<
  Props<never, never, never>,
  | 'titleText'
  | 'titleTextSize'
  | 'titleTextColor'
  | 'bg'
  | 'confirmText'
  | 'confirmTextSize'
  | 'confirmTextColor'
  | 'cancelText'
  | 'cancelTextSize'
  | 'cancelTextColor'
> & { onCancel?: () => void };

/**
 * Only the confirming button gets a `before`; cancelling leaves the wheels as they are.
 */
function ButtonBar({
  titleText,
  titleTextSize = 16,
  titleTextColor = '#fff',
  bg = accents.renting.main,
  confirmText = '确定',
  confirmTextSize = 16,
  confirmTextColor = '#fff',
  cancelText = '取消',
  cancelTextSize = 16,
  cancelTextColor = '#fff',
  onConfirmStart,
  onConfirm,
  onCancel,
}: BarProps & { onConfirmStart: () => void; onConfirm: () => void }) {
  return (
    <View style={[styles.bar, { backgroundColor: bg }]}>
      <ClosingButton style={styles.barButton} onPress={onCancel}>
        <Text style={{ fontSize: cancelTextSize, color: cancelTextColor }}>{cancelText}</Text>
      </ClosingButton>
      <Text style={[styles.title, { fontSize: titleTextSize, color: titleTextColor }]}>
        {titleText}
      </Text>
      <ClosingButton style={styles.barButton} before={onConfirmStart} onPress={onConfirm}>
        <Text style={{ fontSize: confirmTextSize, color: confirmTextColor }}>{confirmText}</Text>
      </ClosingButton>
    </View>
  );
}

function TitleBar({
  titleText,
  titleTextSize = 16,
  titleTextColor = colors.text,
  bg = colors.surface,
  onCancel,
}: BarProps) {
  // The empty view is as wide as the closing button opposite, which keeps the title in the middle.
  return (
    <View style={[styles.bar, { backgroundColor: bg }]}>
      <View style={styles.barButton} />
      <Text style={[styles.title, { fontSize: titleTextSize, color: titleTextColor }]}>
        {titleText}
      </Text>
      <ClosingButton accessibilityLabel="关闭" style={styles.barButton} onPress={onCancel}>
        <IconFont
          name="shanchu"
          size={scaleSize(14)}
          color={colors.textFaint}
          style={{ marginLeft: scaleSize(12) }}
        />
      </ClosingButton>
    </View>
  );
}

/**
 * `barButton` is as high as `bar`, so that a press counts over the bar's full height.
 */
const styles = StyleSheet.create({
  rounded: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: getSize(43),
    borderBottomWidth: hairline,
    borderColor: '#ededed',
  },
  barButton: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getSize(60),
    height: getSize(43),
  },
  title: { fontWeight: 'bold' },
  titles: { flexDirection: 'row', alignItems: 'center', height: getSize(30) },
  columnTitle: { flex: 1, fontSize: getSize(15), color: colors.text, textAlign: 'center' },
  bottomButton: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SCREEN_WIDTH,
    height: scaleSize(44),
  },
  bottomLabel: { fontSize: scaleSize(16), fontWeight: 'bold', color: colors.textOnAccent },
});
