/** Amounts arrive as texts; what is no number counts as 0. */
export type ChartValue = number | string | null | undefined;

export type LineOption = {
  type: 'line';
  /** One for each value; where they don't all fit, some are left out at even steps. */
  labels: string[];
  values: ChartValue[];
  color?: string;
  /** The ground under the line; "transparent" for none. */
  areaColor?: string;
  labelColor?: string;
  smooth?: boolean;
  points?: boolean;
  /** The value axis with its grid lines. */
  valueAxis?: boolean;
  /** A grid line at each label. */
  columnLines?: boolean;
  /** Shows the value under the finger. */
  tooltip?: boolean;
};

export type RingOption = {
  type: 'ring';
  slices: { name: string; value: ChartValue }[];
  /** Used in turn. */
  colors: readonly string[];
  /** Inner and outer radius, in per cent of half the chart's shorter side. */
  radius?: readonly [number, number];
  /** What stands beside each slice that isn't 0. */
  label?: 'name' | 'percent';
  legend?: boolean;
};

export type ChartOption = LineOption | RingOption;

export type ChartSize = { width: number; height: number };
