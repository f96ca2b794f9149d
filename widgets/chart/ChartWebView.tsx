import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import type { ChartOption, ChartSize } from './chartOption';

type Drawings = typeof import('./drawings');

let loaded: Drawings | undefined;

const loadDrawings = () => import('./drawings').then((drawings) => (loaded = drawings));

/** A line or a ring chart. Its drawing code is fetched with the first chart that is shown. */
export function ChartWebView({
  option,
  width = SCREEN_WIDTH,
  height = 400,
}: { option: ChartOption } & Partial<ChartSize>) {
  const [drawings, setDrawings] = useState(loaded);
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    if (!drawings && !failed) loadDrawings().then(setDrawings, () => setFailed(true));
  }, [drawings, failed]);
  return (
    <View style={{ width, height }}>
      {drawings &&
        (option.type === 'line' ? (
          <drawings.LineChart option={option} width={width} height={height} />
        ) : (
          <drawings.RingChart option={option} width={width} height={height} />
        ))}
      {failed && (
        <Pressable
          accessibilityRole="button"
          style={styles.failed}
          onPress={() => setFailed(false)}
        >
          <Text style={styles.retry}>图表加载失败，点击重试</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  retry: { fontSize: type.body, color: colors.textFaint },
});
