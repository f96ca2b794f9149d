/*
 * Draws the bottom sheet that the date and area wheels share. The caller owns the selection: it
 * passes the columns in, a wheel reports its turn through its column's callback, and the caller
 * renders the sheet again with new columns. The sheet itself keeps just a handle on the wheels,
 * with which confirm brings them to rest first. The frame is exported apart from the bar and
 * wheels, so that other content can stand on the same ground.
 */
import { useContext, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { getSize } from '@/core/look/getSize';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { ClosingButton } from '@/widgets/kit/dialogs/BaseDialog';
import { PickerWheels, type WheelColumn, type WheelLook } from './wheel/PickerWheels';
import type { WheelHandle } from './wheel/WheelView';

/** How the pickers look whose sheet is white. */
export type PickerLook = WheelLook & {
  /** The colour of both buttons and of the chosen entries, in the size of most screens. */
  accent?: string;
  /**
   * Without an accent the button texts are 14 in #333333; with one they are 16 in the accent, and
   * the rows grow from 40 to 46, so the wheels become 5 × 46 + getSize(15) high. A size or colour
   * that is given wins over both.
   */
  confirmText?: string;
  confirmTextSize?: number;
  confirmTextColor?: string;
  cancelText?: string;
  cancelTextSize?: number;
  cancelTextColor?: string;
};

type Props = PickerLook & {
  columns: readonly WheelColumn[];
  line?: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

/** The white sheet of the date and area pickers: cancel, confirm, and the wheels. */
export function PickerSheet({
  columns,
  line = false,
  accent,
  itemHeight = accent ? 46 : 40,
  itemFontSize = getSize(14),
  itemTextColor = accent ? '#888888' : '#333333',
  itemSelectedColor = accent ?? '#1097D5',
  confirmText = '确定',
  confirmTextSize = accent ? 16 : 14,
  confirmTextColor = accent ?? '#333333',
  cancelText = '取消',
  cancelTextSize = accent ? 16 : 14,
  cancelTextColor = accent ?? '#333333',
  onConfirm,
  onCancel,
}: Props) {
  // Confirm settles the wheels first, because `onConfirm` hands over the caller's state: an entry
  // that a wheel has not reported yet would be missing from it.
  const wheels = useRef<WheelHandle>(null);
  return (
    <PickerFrame>
      <View style={[styles.bar, line && styles.line]}>
        <ClosingButton style={styles.button} onPress={onCancel}>
          <Text style={{ fontSize: cancelTextSize, color: cancelTextColor }}>{cancelText}</Text>
        </ClosingButton>
        <ClosingButton
          style={styles.button}
          before={() => wheels.current?.settle()}
          onPress={onConfirm}
        >
          <Text style={{ fontSize: confirmTextSize, color: confirmTextColor }}>{confirmText}</Text>
        </ClosingButton>
      </View>
      <PickerWheels
        ref={wheels}
        columns={columns}
        height={5 * itemHeight + getSize(15)}
        {...{ itemHeight, itemFontSize, itemTextColor, itemSelectedColor }}
      />
    </PickerFrame>
  );
}

/** The ground of every sheet of the kit, down to the phone's lower edge. */
export function PickerFrame({ children, style }: { children: ReactNode; style?: ViewStyle }) {
  // The context is null without a provider, and the frame then simply has no inset;
  // `useSafeAreaInsets` would throw there.
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <View role="dialog" style={[styles.frame, { paddingBottom: insets?.bottom }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: SCREEN_WIDTH, backgroundColor: colors.surface, overflow: 'hidden' },
  bar: { flexDirection: 'row', justifyContent: 'space-between', height: getSize(44) },
  line: { borderBottomWidth: 0.8, borderColor: '#ededed' },
  button: { alignItems: 'center', justifyContent: 'center', width: getSize(60) },
});
