import { arc } from 'd3-shape';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Polyline } from 'react-native-svg';

import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { ChartLabel, labelHeight } from './ChartLabel';
import { ringSlices, sliceColor, spread } from './chartLayout';
import type { ChartSize, RingOption } from './chartOption';

export function RingChart({ option, width, height }: { option: RingOption } & ChartSize) {
  const { radius = [40, 72], legend = false } = option;
  const [legendHeight, setLegendHeight] = useState(legend ? 20 : 0);
  const room = height - legendHeight;
  const [x, y] = [width / 2, room / 2];
  const innerRadius = (Math.min(x, y) * radius[0]) / 100;
  const outerRadius = (Math.min(x, y) * radius[1]) / 100;
  const slices = ringSlices(option);

  const labels = [1, -1].flatMap((side) => {
    const beside = slices
      .map((slice) => ({ ...slice, angle: (slice.startAngle + slice.endAngle) / 2 }))
      .filter(({ angle }) => (angle <= Math.PI ? 1 : -1) === side)
      .sort((a, b) => Math.cos(b.angle) - Math.cos(a.angle));
    const reach = outerRadius + 9;
    const wished = beside.map(({ angle }) => y - Math.cos(angle) * reach);
    const heights = spread(wished, labelHeight, labelHeight / 2, room - labelHeight / 2);
    return beside.map(({ angle, text, color }, index) => {
      const level = heights[index]!;
      // A label that was moved keeps its distance from the ring.
      const clear = Math.sqrt(Math.max(0, reach ** 2 - (level - y) ** 2));
      const bend = x + side * Math.max(clear, Math.abs(Math.sin(angle)) * reach);
      const from = [x + Math.sin(angle) * outerRadius, y - Math.cos(angle) * outerRadius];
      const end = bend + side * 14;
      return { text, color, side, level, end, line: `${from} ${bend},${level} ${end},${level}` };
    });
  });

  return (
    <View style={styles.frame}>
      <Svg width={width} height={room}>
        {slices.length === 0 && (
          <Circle
            cx={x}
            cy={y}
            r={(innerRadius + outerRadius) / 2}
            fill="none"
            stroke={colors.line}
            strokeWidth={outerRadius - innerRadius}
          />
        )}
        <G transform={`translate(${x} ${y})`}>
          {slices.map(({ color, startAngle, endAngle }) => (
            <Path
              key={startAngle}
              d={arc()({ innerRadius, outerRadius, startAngle, endAngle }) ?? ''}
              fill={color}
              stroke={colors.surface}
            />
          ))}
        </G>
        {labels.map(({ line, color }) => (
          <Polyline key={line} points={line} fill="none" stroke={color} />
        ))}
      </Svg>
      {labels.map(({ line, text, side, level, end }) => (
        <ChartLabel
          key={line}
          x={end + side * 4}
          y={level}
          align={side > 0 ? 'left' : 'right'}
          room={(side > 0 ? width - end : end) - 8}
          color={colors.textSoft}
        >
          {text}
        </ChartLabel>
      ))}
      {legend && (
        <View
          style={styles.legend}
          onLayout={({ nativeEvent: { layout } }) =>
            layout.height && setLegendHeight(layout.height)
          }
        >
          {option.slices.map(({ name }, index, { length }) => (
            <View key={index} style={styles.entry}>
              <View
                style={[styles.mark, { backgroundColor: sliceColor(option.colors, index, length) }]}
              />
              <Text style={styles.name}>{name}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 12,
    paddingHorizontal: 12,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 20 },
  mark: { width: 12, height: 10, borderRadius: 2 },
  name: { fontSize: 12, color: colors.text },
});
