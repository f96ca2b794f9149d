/*
 * Lists actions in a sheet at the bottom, where pressing an entry both closes the sheet and
 * reports the entry's index. Nothing is stored between openings, unlike in a dialog with a confirm
 * button. Entries and the cancel row share the same button, but the cancel row has no handler, so
 * leaving through it tells `onPress` nothing.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { getSize, mOnePixel } from '@/core/look/getSize';
import { Text } from '@/core/look/Text';
import { PickerFrame } from '@/widgets/kit/pickers/PickerSheet';
import { BaseDialog, ClosingButton, type DialogProps } from './BaseDialog';
import { itemLabel, type DialogItem } from './dialogItems';

type Props = DialogProps & {
  items: readonly DialogItem[];
  /** The field that labels a record. */
  itemKey?: string;
  itemStyle?: StyleProp<TextStyle>;
  /** Whether there is a row that only closes the sheet. */
  cancel?: boolean;
  cancelText?: string;
  cancelTextStyle?: StyleProp<TextStyle>;
  /** Receives the index of the entry that was pressed. */
  onPress?: (index: number) => void;
};

/** The actions that something offers, one a row. */
export function SimpleItemsDialog({
  items,
  itemKey = 'key',
  itemStyle,
  cancel = true,
  cancelText = '取消',
  cancelTextStyle,
  onPress,
  ...dialog
}: Props) {
  // `position` comes after the spread, so a caller's own `position` can't move the sheet away from
  // the bottom.
  return (
    <BaseDialog {...dialog} position="bottom">
      <PickerFrame>
        {items.map((item, index) => (
          <ClosingButton key={index} style={styles.row} onPress={() => onPress?.(index)}>
            <Text style={[styles.label, itemStyle]}>{itemLabel(item, itemKey)}</Text>
          </ClosingButton>
        ))}
        {cancel && (
          <ClosingButton style={styles.row}>
            <Text style={[styles.label, styles.cancel, cancelTextStyle]}>{cancelText}</Text>
          </ClosingButton>
        )}
      </PickerFrame>
    </BaseDialog>
  );
}

/**
 * `cancel` holds a colour alone because it is laid over `label`; `cancelTextStyle` comes after
 * both and wins.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    justifyContent: 'center',
    height: getSize(49),
    borderBottomWidth: mOnePixel,
    borderColor: '#E8EEF0',
  },
  label: { fontSize: 14, color: '#333333' },
  cancel: { color: '#999999' },
});
