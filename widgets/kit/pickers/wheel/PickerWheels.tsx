/*
 * Lays out one WheelView for each column that has entries and draws a band and two fades over them
 * all. The columns bring their own list, choice and callback, while height and look are shared, so
 * that the rows line up across the wheels. A caller can settle all mounted wheels at once through
 * the ref.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { wheelColor } from '../wheelColor';
import { WheelView, type WheelHandle } from './WheelView';

export type WheelColumn = {
  list: readonly string[];
  selectedIndex: number;
  onSelect: (index: number) => void;
};

/** How the entries of every picker look. */
export type WheelLook = {
  itemHeight?: number;
  itemFontSize?: number;
  itemTextColor?: string | number;
  itemSelectedColor?: string | number;
};

/**
 * The look has no defaults here: whoever renders the wheels must fill in each value.
 */
type Props = Required<WheelLook> & {
  ref?: Ref<WheelHandle>;
  columns: readonly WheelColumn[];
  height: number;
};

/** Wheels side by side, with one band across them that marks what is chosen. */
export function PickerWheels({
  ref,
  columns,
  height,
  itemHeight,
  itemFontSize,
  itemTextColor,
  itemSelectedColor,
}: Props) {
  // Held by column index. A column whose list becomes empty unmounts its wheel and leaves null
  // here, which settle skips.
  const wheels = useRef<(WheelHandle | null)[]>([]);
  useImperativeHandle(ref, () => ({
    settle: () => wheels.current.forEach((wheel) => wheel?.settle()),
  }));
  // The space above and below the middle row: a height of 200 with rows of 40 leaves 80. WheelView
  // puts the chosen entry at the same offset, so the two must stay equal for the band to frame it.
  const beside = (height - itemHeight) / 2;
  return (
    <View style={[styles.row, { height }]}>
      {columns.map((column, index) =>
        column.list.length ? (
          <WheelView
            key={index}
            {...column}
            ref={(wheel) => {
              wheels.current[index] = wheel;
            }}
            height={height}
            itemHeight={itemHeight}
            itemFontSize={itemFontSize}
            itemTextColor={wheelColor(itemTextColor)}
            itemSelectedColor={wheelColor(itemSelectedColor)}
          />
        ) : (
          <View key={index} style={styles.empty} />
        ),
      )}
      <View style={[styles.band, { top: beside, height: itemHeight }]} />
      <LinearGradient colors={[white, clear]} style={[styles.fade, { top: 0, height: beside }]} />
      <LinearGradient
        colors={[clear, white]}
        style={[styles.fade, { bottom: 0, height: beside }]}
      />
    </View>
  );
}

/**
 * The same white at two strengths, so that the fades change only in opacity from the edges to the
 * band.
 */
const white = 'rgba(255,255,255,0.85)';
const clear = 'rgba(255,255,255,0)';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.surface, overflow: 'hidden' },
  empty: { flex: 1 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderTopWidth: hairline,
    borderBottomWidth: hairline,
    borderColor: '#ddd',
    pointerEvents: 'none',
  },
  fade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
