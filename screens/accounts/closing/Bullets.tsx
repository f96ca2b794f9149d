/*
 * Draws a box of dotted lines, where a line is a row of text pieces that alternate between plain
 * and bold. The texts come from the calling pages, so emphasis is set by a piece's position alone.
 */
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';

/** A sentence in pieces: every second one is bold. */
export type Pieces = readonly string[];

/**
 * Places count from 0, so ['账号', '余额未清零'] has its second piece, place 1, in bold. A line with one
 * piece stays plain.
 */
export function Bullets({ lines }: { lines: readonly Pieces[] }) {
  return (
    <View style={styles.box}>
      {lines.map((pieces, index) => (
        <View key={index} style={styles.line}>
          <View style={styles.dot} />
          <Text style={styles.text}>
            {pieces.map((piece, place) => (
              <Text key={place} style={place % 2 === 1 && styles.bold}>
                {piece}
              </Text>
            ))}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Shared by the text and the dot: half of what the 4-high dot leaves free centres it on the first
 * line, so 24 would give a margin of 10.
 */
const lineHeight = type.body * 1.6;

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(8),
    marginBottom: scaleSize(12),
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  line: { flexDirection: 'row', paddingVertical: scaleSize(3) },
  dot: {
    width: 4,
    height: 4,
    marginTop: (lineHeight - 4) / 2,
    marginRight: scaleSize(8),
    borderRadius: 2,
    backgroundColor: colors.textFaint,
  },
  text: { flex: 1, fontSize: type.body, lineHeight, color: colors.textSoft },
  bold: { fontWeight: 'bold', color: colors.text },
});
