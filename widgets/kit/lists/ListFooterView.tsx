/*
 * Draws the foot of a list in one of three states: the end's text between two fading strokes, a
 * small spinner beside a loading text, or a bare gap. It keeps no state of its own; the caller
 * decides which one is shown.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

/** 0 idle, 1 the end is reached, 2 the next page is on its way. */
type FootState = 0 | 1 | 2;

export function ListFooterView({
  showFoot = 0,
  source = '',
}: {
  showFoot?: FootState;
  source?: string;
}) {
  if (showFoot === 1) {
    return (
      <View style={styles.row}>
        <FadingLine colors={['#fff', '#aaa']} />
        <Text style={[styles.text, styles.end]}>已经到底了</Text>
        <FadingLine colors={['#aaa', '#fff']} />
      </View>
    );
  }
  if (showFoot === 2) {
    return (
      <View style={styles.row}>
        <ActivityIndicator size="small" color={colors.textFaint} />
        <Text style={[styles.text, styles.loading]}>正在加载更多数据...</Text>
      </View>
    );
  }
  // The source matters in the idle state alone, as the other two have returned by now; 'P_D' drops
  // even the gap.
  return source === 'P_D' ? null : <View style={styles.spacer} />;
}

/**
 * Fades from left to right, since start and end differ in x alone. The caller swaps the colours,
 * so both strokes are darkest beside the text.
 */
function FadingLine(props: { colors: [string, string] }) {
  return (
    <LinearGradient
      colors={props.colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.line}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 10,
    marginBottom: 12,
  },
  line: { width: 70, height: 1 },
  text: { fontSize: type.note, color: colors.textFaint },
  end: { marginHorizontal: 7 },
  loading: { marginLeft: 5 },
  spacer: { height: 12 },
});
