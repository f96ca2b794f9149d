import { PixelRatio, StyleSheet, View } from 'react-native';
import { encode } from 'uqr';

/** Where each run of dark squares starts, and how long it is. */
const darkRuns = (row: boolean[]) =>
  [...row.map(Number).join('').matchAll(/1+/g)].map((run) => [run.index, run[0].length] as const);

/** A text as a QR code with its white margin. Plain views: SVG would join every screen's script. */
export function QrCode({ value, size }: { value: string; size: number }) {
  const { data } = encode(value, { ecc: 'M', border: 2 });
  // Whole pixels, or seams would show between the rows.
  const square = Math.floor((size * PixelRatio.get()) / data.length) / PixelRatio.get();
  const unit = square >= 3 ? Math.floor(square) : square;
  return (
    <View
      accessibilityRole="image"
      accessibilityLabel="二维码"
      style={[styles.paper, { width: size, height: size }]}
    >
      <View style={{ width: unit * data.length, height: unit * data.length }}>
        {data.flatMap((row, y) =>
          darkRuns(row).map(([x, length]) => (
            <View
              key={`${x} ${y}`}
              style={[
                styles.ink,
                { left: x * unit, top: y * unit, width: length * unit, height: unit },
              ]}
            />
          )),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  paper: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  ink: { position: 'absolute', backgroundColor: '#000' },
});
