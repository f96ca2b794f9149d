/*
 * Lays out four counts of a topic in a row of small labels, white unless the caller picks another
 * colour.
 */
import { StyleSheet, View } from 'react-native';

import type { CloudTopic } from '@/api/cloud/cloudFeeds';
import { Text, type TextColor } from '@/core/look/Text';

export function TopicCounts({ topic, color = 'white' }: { topic: CloudTopic; color?: TextColor }) {
  // Each label is also its React key; the differing words keep keys apart when numbers are equal,
  // as in 0人参与 and 0人关注.
  const counts = [
    `${topic.browseCount}人浏览`,
    `${topic.participantsNumber}人参与`,
    `${topic.attentionCount}人关注`,
    `${topic.releaseNumber}条动态`,
  ];
  return (
    <View style={styles.counts}>
      {counts.map((count) => (
        <Text key={count} variant="note" color={color}>
          {count}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ counts: { flexDirection: 'row', gap: 12 } });
