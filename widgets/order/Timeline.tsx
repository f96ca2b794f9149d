/*
 * Draws a vertical timeline: each step has a mark in a circle on the left and a title with free
 * content on the right. The circles are joined by a line that grows with the content beside it.
 * `TimelineEntry` is meant to be put inside a step's content, and its ring reaches back out of
 * that column onto the line. The styles therefore depend on one another through the circle's
 * diameter and the gap between the two columns.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';

/** A glyph, or one character such as "收". */
export type StepMark = { glyph: IconName } | { character: string };

/**
 * The two kinds of mark are told apart by the presence of the `glyph` key, so a step with a
 * character must not carry that key at all, not even as undefined.
 */
type TimelineStep = StepMark & { title: string; content: ReactNode };

/** Steps from the top down; the first is the one that counts now. */
export function Timeline({ steps }: { steps: readonly TimelineStep[] }) {
  return (
    <View style={styles.steps}>
      {steps.map((step, index) => {
        // Follows the circle's background: the first step lies on the accent fill of `current`,
        // the others on the pale page colour.
        const ink = index === 0 ? colors.textOnAccent : colors.textFaint;
        return (
          <View key={index} style={styles.step}>
            <View style={styles.rail}>
              <View style={[styles.circle, index === 0 && styles.current]}>
                {'glyph' in step ? (
                  <IconFont name={step.glyph} size={scaleSize(12)} color={ink} />
                ) : (
                  <Text variant="note" color={ink} bold>
                    {step.character}
                  </Text>
                )}
              </View>
              {index < steps.length - 1 && <View style={styles.line} />}
            </View>
            <View style={styles.texts}>
              <Text variant="label" bold style={styles.title}>
                {step.title}
              </Text>
              {step.content}
            </View>
          </View>
        );
      })}
    </View>
  );
}

type EntryProps = { text: string; time: string; /** A small ring on the line. */ ring?: boolean };

/** What happened within a step, and when. */
export function TimelineEntry({ text, time, ring }: EntryProps) {
  return (
    <View style={styles.entry}>
      {ring && <View style={styles.ring} />}
      <Text variant="small">{text}</Text>
      <Text variant="note">{time}</Text>
    </View>
  );
}

/**
 * The circle's diameter. The title uses it as line height too, which keeps its first line level
 * with the middle of the circle.
 */
const across = scaleSize(24);

/**
 * The ring's `left` goes back over the column gap and half the circle, then half the ring's own 8.
 * With an edge of 12 and a diameter of 24 that is -28: the ring spans -28 to -20, centred on the
 * line at -24. This holds while an entry starts at the left edge of `texts`. The space between
 * steps is padding inside `texts`, not a gap between rows, as a gap would break the line.
 */
const styles = StyleSheet.create({
  steps: { paddingTop: scaleSize(18) },
  step: { flexDirection: 'row', gap: space.edge },
  rail: { alignItems: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: across,
    height: across,
    borderRadius: across / 2,
    backgroundColor: colors.page,
  },
  current: { backgroundColor: colors.price },
  line: { flex: 1, width: 1, backgroundColor: colors.line },
  texts: { flex: 1, paddingBottom: scaleSize(12) },
  title: { lineHeight: across },
  entry: { gap: 3, paddingTop: 3, paddingBottom: scaleSize(9) },
  ring: {
    position: 'absolute',
    top: 8,
    left: -(space.edge + across / 2 + 4),
    width: 8,
    height: 8,
    borderWidth: 1.5,
    borderRadius: 4,
    borderColor: '#ccc',
    backgroundColor: colors.surface,
  },
});
