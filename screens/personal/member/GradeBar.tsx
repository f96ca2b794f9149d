/*
 * Draws a row of grade circles joined by thin lines, coloured as far as the member has come. A
 * grade's position in the list is its level, so currentLevel is compared straight with the index.
 * The line after the current grade is filled in part, by a percentage worked out from the points
 * still missing.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Member } from '@/api/personal/personalCenter';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

const levelList = ['V1', 'V2', 'V3', 'V4', 'V5', 'V6', 'V7'];

/** The seven grades, lit up to the member's, and the way to the next one. */
export function GradeBar({ member }: { member?: Member }) {
  // Without a member the level is -1: no circle is lit, and no line carries progress, since the
  // only match would be level 0, which has no line before it.
  const { currentLevel = -1, levelUp = 100 } = member ?? {};
  // Turns points missing into percent done: 36 missing gives 64. The clamp keeps the width between
  // 0 and 100, so 250 missing gives 0.
  const done = 100 - Math.min(100, Math.max(0, levelUp));
  // At level 2 the circles V1 to V3 are lit and the line to V4 shows progress. At level 6, the
  // last, no line follows, so there is no progress bar.
  return (
    <View style={styles.bar}>
      {levelList.map((name, level) => (
        <Fragment key={name}>
          {level > 0 && (
            <View style={[styles.segment, level <= currentLevel && styles.passed]}>
              {level - 1 === currentLevel && (
                <View
                  accessible
                  role="progressbar"
                  aria-label={`升到${name}`}
                  aria-valuenow={done}
                  style={[styles.progress, { width: `${done}%` }]}
                >
                  <View style={styles.dot} />
                </View>
              )}
            </View>
          )}
          <View style={[styles.grade, level <= currentLevel && styles.reached]}>
            <Text variant="tiny" color="white" bold>
              {name}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Must stand above the styles, which read both colours as soon as the module loads.
 */
const [unlit, lit] = ['#ccc', '#FEA1A0'];

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  grade: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(24),
    height: scaleSize(24),
    borderRadius: scaleSize(12),
    borderWidth: 1,
    borderColor: colors.surface,
    backgroundColor: unlit,
  },
  reached: { backgroundColor: colors.price },
  segment: { flex: 1, height: 2, backgroundColor: unlit },
  passed: { backgroundColor: lit },
  progress: { height: 2, backgroundColor: lit },
  dot: {
    position: 'absolute',
    top: -1.5,
    right: -2.5,
    width: 5,
    height: 5,
    borderRadius: 2.5,
    backgroundColor: lit,
  },
});
