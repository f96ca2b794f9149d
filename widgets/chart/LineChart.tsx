import { area, curveLinear, curveMonotoneX, line } from 'd3-shape';
import { useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';

import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { ChartLabel, labelSize } from './ChartLabel';
import { axisMarks, labelStep, numberOf, textWidth } from './chartLayout';
import type { ChartSize, LineOption } from './chartOption';

const gridColor = '#e8e8e8';
const top = 18;

export function LineChart({ option, width, height }: { option: LineOption } & ChartSize) {
  const { labels, color = '#0FADFC', areaColor = '#EBF8FB', labelColor } = option;
  const { smooth = true, points = true, valueAxis = true, tooltip = true, columnLines } = option;
  const values = option.values.map(numberOf);
  const marks = axisMarks(values);
  const widestMark = Math.max(...marks.map((mark) => textWidth(String(mark), labelSize)));
  const left = Math.max(24, valueAxis ? widestMark + 20 : 0);
  const right = width - 24;
  const bottom = height - 30;
  const count = Math.max(labels.length, values.length);
  const xOf = (index: number) => left + (right - left) * (count > 1 ? index / (count - 1) : 0.5);
  const yOf = (value: number) =>
    bottom - ((bottom - top) * (value - marks[0]!)) / (marks.at(-1)! - marks[0]!);
  const places = values.map((value, index): [number, number] => [xOf(index), yOf(value)]);
  const curve = smooth ? curveMonotoneX : curveLinear;
  const step = labelStep(labels, right - left, labelSize);
  const labelled = [...labels.keys()].filter((index) => index % step === 0);

  const frame = useRef<View>(null);
  const series = `${labels.join()} ${values.join()}`;
  const [touched, setTouched] = useState<{ series: string; index: number }>();
  const follow = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    frame.current?.measureInWindow((x) => {
      const nearest = Math.round(((pageX - x - left) / (right - left)) * (count - 1));
      setTouched({ series, index: Math.max(0, Math.min(values.length - 1, nearest)) });
    });
  const index = touched?.series === series ? touched.index : -1;
  const place = places[index];

  return (
    <View
      ref={frame}
      collapsable={false}
      accessibilityRole="image"
      accessibilityLabel={values.map((value, at) => `${labels[at] ?? ''} ${value}`).join('，')}
      style={[styles.frame, tooltip && sideways]}
      onStartShouldSetResponder={() => tooltip}
      onResponderGrant={(event) => void follow(event)}
      onResponderMove={follow}
    >
      <Svg width={width} height={height}>
        <Path d={area().curve(curve).y0(yOf(0))(places) ?? ''} fill={areaColor} />
        {(valueAxis ? marks : [0]).map((mark) => (
          <Line key={mark} x1={left} x2={right} y1={yOf(mark)} y2={yOf(mark)} stroke={gridColor} />
        ))}
        {labelled.map((at) => (
          <Line
            key={at}
            x1={xOf(at)}
            x2={xOf(at)}
            y1={columnLines ? top : bottom}
            y2={bottom + 4}
            stroke={gridColor}
          />
        ))}
        {valueAxis && <Line x1={left} x2={left} y1={top} y2={bottom} stroke={gridColor} />}
        {place && (
          <Line
            x1={place[0]}
            x2={place[0]}
            y1={top}
            y2={bottom}
            stroke="#bbb"
            strokeDasharray="3"
          />
        )}
        <Path d={line().curve(curve)(places) ?? ''} fill="none" stroke={color} strokeWidth={1.5} />
        {places.map(
          ([x, y], at) =>
            (at === index || (points && at % step === 0)) && (
              <Circle
                key={at}
                cx={x}
                cy={y}
                r={at === index ? 4 : 2.5}
                fill={colors.surface}
                stroke={color}
                strokeWidth={1.5}
              />
            ),
        )}
      </Svg>
      {valueAxis &&
        marks.map((mark) => (
          <ChartLabel key={mark} x={left - 8} y={yOf(mark)} align="right">
            {String(mark)}
          </ChartLabel>
        ))}
      {labelled.map((at) => (
        <ChartLabel key={at} x={xOf(at)} y={bottom + 15} align="center" color={labelColor}>
          {labels[at]!}
        </ChartLabel>
      ))}
      {values.length === 0 && (
        <ChartLabel x={(left + right) / 2} y={top + (bottom - top) * 0.375} align="center">
          暂无数据
        </ChartLabel>
      )}
      {place && (
        <View
          style={[
            styles.tooltip,
            { top: Math.max(0, place[1] - 52) },
            place[0] < width / 2 ? { left: place[0] + 10 } : { right: width - place[0] + 10 },
          ]}
        >
          <Text style={styles.day}>{labels[index]}</Text>
          <Text style={styles.value}>{option.values[index] ?? 0}</Text>
        </View>
      )}
    </View>
  );
}

/** Browsers leave a finger that moves sideways to the chart; phones know no such style. */
const sideways = { touchAction: 'pan-y', userSelect: 'none' } as object;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  tooltip: {
    position: 'absolute',
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 4,
    backgroundColor: 'rgba(50,50,50,0.8)',
    pointerEvents: 'none',
  },
  day: { fontSize: type.note, color: colors.textOnAccent },
  value: { fontSize: type.body, fontWeight: 'bold', color: colors.textOnAccent },
});
