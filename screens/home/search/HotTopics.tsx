/*
 * Fetches the first ten hot topics and draws them as a ranked card. The hook and the card are
 * apart so that the page can hold the topics itself and tell a pending reply from an empty one. A
 * press on a row opens that topic by its id, and the link in the head opens the page with more of
 * them.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import type { CloudTopic } from '@/api/cloud/cloudFeeds';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { TopicCounts } from '@/widgets/post/TopicCounts';

/** Absent until the reply has come. */
export function useHotTopics(wanted: boolean) {
  // Undefined means that no reply has come yet; an empty array means that the reply had no topics.
  // Callers may use the difference to show a spinner.
  const [topics, setTopics] = useState<CloudTopic[]>();
  useEffect(() => {
    // Hooks can't be called conditionally, so a page without topics calls this one with false. No
    // request goes out then, and the state stays undefined.
    if (!wanted) return;
    // A reply without data or without the list still sets an array, which ends the wait.
    void HttpClient.get('cloudStoreCommon/hotTopic', { pageNum: 1, pageSize: 10 }).then((reply) =>
      setTopics(reply.data?.cloudStoreTopicInfoDtoList ?? []),
    );
  }, [wanted]);
  return topics;
}

/**
 * Colours for places 0, 1 and 2. The fourth topic has place 3, finds undefined here and falls back
 * to the faint text colour.
 */
const placeColors = ['#FA4B4B', '#FEC41C', '#95A2C3'];

export function HotTopics({ topics }: { topics: readonly CloudTopic[] }) {
  const { open } = useNav();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Image source={pictures.img_hot} style={styles.ground} />
        <Text variant="title" bold>
          热门话题
        </Text>
        <DebouncedTouchable hitSlop={12} style={styles.more} Click={() => open('AdtopicPage')}>
          <Text variant="small">更多热搜</Text>
          <IconFont name="right" size={scaleSize(9)} color={colors.textSoft} />
        </DebouncedTouchable>
      </View>
      {topics.map((topic, place) => (
        <DebouncedTouchable
          key={topic.id}
          style={styles.topic}
          Click={() => open('TopicDetailsPage', { topicId: topic.id })}
        >
          <IconFont name="huati" color={placeColors[place] ?? colors.textFaint} />
          <View style={styles.texts}>
            <Text variant="label" numberOfLines={1}>
              {topic.topicTittle}
            </Text>
            <TopicCounts topic={topic} color="faint" />
          </View>
        </DebouncedTouchable>
      ))}
    </View>
  );
}

/**
 * `ground` is stretched behind the head by its insets; the auto sizes keep the picture's own
 * dimensions from overruling them. The card's hidden overflow cuts it at the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderWidth: hairline, borderColor: colors.line, borderRadius: 8, overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(48),
    paddingHorizontal: space.edge,
  },
  ground: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  more: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  topic: { flexDirection: 'row', alignItems: 'center', gap: space.gap, padding: space.edge },
  texts: { flex: 1, gap: 3 },
});
