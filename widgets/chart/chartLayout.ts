import type { ChartValue, RingOption } from './chartOption';

export const numberOf = (value: ChartValue) => {
  const number = Number(String(value ?? '').replaceAll(',', ''));
  return Number.isFinite(number) ? number : 0;
};

/** Round marks that hold 0 and every value; counts get whole ones. */
export function axisMarks(values: number[]) {
  const low = Math.min(0, ...values);
  const high = Math.max(0, ...values);
  if (low === high) return [0, 1, 2, 3, 4];
  const rough = (high - low) / 5;
  const power = 10 ** Math.floor(Math.log10(rough));
  const round = power * ([1, 2, 5].find((times) => times * power >= rough) ?? 10);
  const step = values.every(Number.isInteger) ? Math.max(1, round) : round;
  const first = Math.floor(low / step);
  return Array.from({ length: Math.ceil(high / step) - first + 1 }, (_, index) =>
    Number(((first + index) * step).toPrecision(12)),
  );
}

/** About how wide a text is drawn: ideographs are square, the rest is narrow. */
export const textWidth = (text: string, size: number) =>
  [...text].reduce((width, letter) => width + (letter > '\u2e7f' ? size : size * 0.6), 0);

/** Every how-manieth label finds room on an axis of `length`. */
export function labelStep(labels: string[], length: number, size: number) {
  if (labels.length < 2) return 1;
  const widest = Math.max(...labels.map((label) => textWidth(label, size)));
  return Math.max(1, Math.ceil((widest + 8) / (length / (labels.length - 1))));
}

/** Colours in turn, but the last slice never in that of the first, which it touches. */
export function sliceColor(colors: readonly string[], index: number, count: number) {
  const meetsFirst = index > 0 && index === count - 1 && index % colors.length === 0;
  return colors[(meetsFirst ? 1 : index) % colors.length] ?? '#ccc';
}

/** The slices that have a share, with their angles clockwise from the top. */
export function ringSlices({ slices, colors, label = 'name' }: RingOption) {
  const values = slices.map(({ value }) => Math.max(0, numberOf(value)));
  const total = values.reduce((sum, value) => sum + value, 0);
  let passed = 0;
  return slices.flatMap(({ name }, index) => {
    if (!values[index]) return [];
    const share = values[index] / total;
    const startAngle = passed * 2 * Math.PI;
    passed += share;
    return {
      startAngle,
      endAngle: passed * 2 * Math.PI,
      color: sliceColor(colors, index, slices.length),
      text: label === 'name' ? name : `${Number((share * 100).toFixed(2))}%`,
    };
  });
}

/** Moves ascending places at least `gap` apart, inside `from` to `to`. */
export function spread(places: number[], gap: number, from: number, to: number) {
  const moved: number[] = [];
  for (const place of places) moved.push(Math.max(place, (moved.at(-1) ?? from - gap) + gap));
  for (let index = moved.length - 1; index >= 0; index--) {
    moved[index] = Math.min(moved[index]!, (moved[index + 1] ?? to + gap) - gap);
  }
  return moved;
}
