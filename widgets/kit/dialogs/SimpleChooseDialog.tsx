/*
 * Shows the items as radio rows in a dialog and reports a choice when the confirm button is
 * pressed. A tap on a row just stores its index; `onPress` hears nothing until confirmation, so a
 * caller never sees the taps in between. The marks are drawn by comparing each row's index with
 * the stored one. The remaining props go unchanged to `BaseDialog`.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type TextStyle } from 'react-native';

import { getSize } from '@/core/look/getSize';
import { Text } from '@/core/look/Text';
import { BaseDialog, ClosingButton, type DialogProps } from './BaseDialog';
import { itemLabel, type DialogItem } from './dialogItems';

type Props = DialogProps & {
  items: readonly DialogItem[];
  /** The field that labels a record. */
  itemKey?: string;
  itemStyle?: StyleProp<TextStyle>;
  selectColor?: string;
  normalColor?: string;
  pointSize?: number;
  pointBorderRadius?: number;
  confirmText?: string;
  confirmBtnColor?: string;
  confirmTextColor?: string;
  /** Receives the chosen index, or -1 without a choice. */
  onPress?: (index: number) => void;
};

/** One choice of several; it is still marked when the dialog is opened again. */
export function SimpleChooseDialog({
  items,
  itemKey = 'key',
  itemStyle,
  selectColor = '#1097D5',
  normalColor = '#666666',
  pointSize = 18,
  pointBorderRadius = 9,
  confirmText = '确定',
  confirmBtnColor = '#1097D5',
  confirmTextColor = '#ffffff',
  onPress,
  ...dialog
}: Props) {
  // The state belongs to this component and not to the content inside `BaseDialog`, so it lasts
  // while this component stays mounted. -1 equals no row index, so nothing is marked at first. A
  // position is kept, not an item: if `items` is reordered meanwhile, the mark stays at the same
  // place in the list.
  const [chosen, setChosen] = useState(-1);
  const mark = { width: pointSize, height: pointSize, borderRadius: pointBorderRadius };
  // Both the side and the radius shrink to 0.6, which keeps the dot's shape like that of the ring:
  // 18 with radius 9 gives 10.8 with radius 5.4, again a circle.
  const dot = {
    width: 0.6 * pointSize,
    height: 0.6 * pointSize,
    borderRadius: 0.6 * pointBorderRadius,
    backgroundColor: selectColor,
  };
  return (
    <BaseDialog {...dialog}>
      <View role="dialog" style={styles.card}>
        {items.map((item, index) => {
          // One index is compared for all rows, so at most one can be selected, and choosing
          // another clears the former without further work.
          const selected = index === chosen;
          return (
            <TouchableOpacity
              key={index}
              accessibilityRole="radio"
              aria-checked={selected}
              activeOpacity={0.7}
              style={styles.row}
              onPress={() => setChosen(index)}
            >
              <View
                style={[styles.mark, mark, { borderColor: selected ? selectColor : normalColor }]}
              >
                {selected && <View style={dot} />}
              </View>
              <Text style={[styles.label, itemStyle, selected && { color: selectColor }]}>
                {itemLabel(item, itemKey)}
              </Text>
            </TouchableOpacity>
          );
        })}
        <ClosingButton
          style={[styles.confirm, { backgroundColor: confirmBtnColor }]}
          onPress={() => onPress?.(chosen)}
        >
          <Text style={[styles.confirmLabel, { color: confirmTextColor }]}>{confirmText}</Text>
        </ClosingButton>
      </View>
    </BaseDialog>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: getSize(307),
    paddingTop: getSize(10),
    borderRadius: getSize(5),
    backgroundColor: '#ffffff',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getSize(20),
    width: getSize(307),
    height: getSize(49),
    paddingHorizontal: getSize(20),
  },
  mark: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  label: { flex: 1, fontSize: 14, color: '#333333' },
  confirm: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getSize(200),
    height: getSize(44),
    marginTop: getSize(13),
    marginBottom: getSize(20),
    borderRadius: getSize(5),
  },
  confirmLabel: { fontSize: getSize(16) },
});
