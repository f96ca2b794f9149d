/*
 * Shows one topic as a banner above a waterfall of its posts, with a bar that appears over the
 * banner as the list scrolls. The topic isn't fetched by itself: it arrives with the pages of
 * posts, so the banner's texts and the button for joining in wait for the first page. Following is
 * changed on the server first and then in the topic held here, from which the banner is drawn
 * again.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CloudTopic } from '@/api/cloud/cloudFeeds';
import { clip } from '@/core/format/clip';
import { fading, useScrolled } from '@/core/hooks/useScrolled';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_HEIGHT, SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { headerHeight } from '@/core/navigation/headerHeight';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { noting, turn } from '@/widgets/post/knownStates';
import { TopicCounts } from '@/widgets/post/TopicCounts';
import { NewsWaterfallList } from '@/widgets/post/waterfall/NewsWaterfallList';
import { useWaterfall } from '@/widgets/post/waterfall/useWaterfall';
import { FloatingButton } from '../FloatingButton';
import { bareTitle, TopicGround } from './topicParts';

/**
 * The follow flag comes beside the topic in the reply, not inside it, so the two are joined here
 * to change together.
 */
type Topic = CloudTopic & { followed: boolean };

/**
 * Keeps the banner at 375 to 190: 190 high on a screen 375 wide, 219 on one 432 wide.
 */
const bannerHeight = Math.round((SCREEN_WIDTH * 190) / 375);
const barFrom = scaleSize(100);

/**
 * Applying the same state twice counts once: 12 followers become 13 on following, and a second
 * call with true returns the topic untouched. Number() keeps the sum arithmetic should the count
 * be a string, where '12' + 1 would give '121'.
 */
const withFollow = (topic: Topic, followed: boolean): Topic =>
  topic.followed === followed
    ? topic
    : { ...topic, followed, attentionCount: Number(topic.attentionCount) + (followed ? 1 : -1) };

export default function TopicDetailsPage({
  params: { topicId },
  back,
}: ScreenProps<'TopicDetailsPage'>) {
  const { push } = useNav();
  const [topic, setTopic] = useState<Topic>();
  const { scrolled, past: barShown, onScroll } = useScrolled(barFrom);
  const list = useWaterfall({
    // The reply's follow flag is also noted under this topic's id, the same kind of fact that
    // follow() turns below.
    load: (page) =>
      noting(HttpClient.get('cloudStoreCommon/detailTopic', { ...page, topicId }), (data) => [
        ['topic', topicId, data.isFollow !== 0],
      ]),
    rows: (data) => data.cloudStoreNewsInfoDtoList,
    // A reply without topic details leaves the topic undefined, which takes the banner's texts and
    // the floating button away.
    onPage: ({ cloudStoreTopicInfoDto: told, isFollow }) =>
      setTopic(told && { ...told, followed: isFollow !== 0 }),
  });
  const follow = async ({ id, followed }: Topic) => {
    // The topic may have been replaced by a newly loaded page during the wait, so the change is
    // applied to the one held now, not to the one that was pressed. If that page already has the
    // new state, withFollow leaves its count alone.
    if (await turn('topic', id, !followed)) setTopic((held) => held && withFollow(held, !followed));
  };
  // The fade is bound to the last 30 before barFrom, the same threshold at which the title, the
  // arrow colour and the status bar switch.
  const opacity = fading(scrolled, barFrom - 30, barFrom);

  return (
    <Screen statusBar={barShown ? undefined : 'light'}>
      <NewsWaterfallList
        list={list}
        pushes
        header={<Banner topic={topic} follow={follow} />}
        empty={false}
        roomBelow={scaleSize(64)}
        onScroll={onScroll}
      />
      <View style={styles.top}>
        <Animated.View style={[styles.bar, { opacity }]} />
        <ScreenBar
          title={barShown ? clip(bareTitle(topic), 10) : ''}
          back={back}
          arrowTint={barShown ? colors.text : colors.textOnAccent}
          style={styles.clear}
        />
      </View>
      {topic && (
        <FloatingButton
          icon="bianji"
          label="参与话题"
          onPress={() =>
            push('PublishContent', {
              checkTopicArr: [{ topicTittle: topic.topicTittle, id: topic.id }],
              checkArrIds: [topic.id],
            })
          }
        />
      )}
    </Screen>
  );
}

/**
 * Without a topic only the ground is drawn, at full height, so the posts below don't jump when the
 * texts arrive.
 */
function Banner({ topic, follow }: { topic?: Topic; follow: (topic: Topic) => Promise<void> }) {
  // Held here and not in the page, so opening the full description redraws the banner without the
  // waterfall.
  const [reading, setReading] = useState(false);
  return (
    <View style={styles.banner}>
      <TopicGround topic={topic} width={SCREEN_WIDTH} height={bannerHeight} />
      {topic && (
        <>
          <View style={styles.row}>
            <Text variant="header" color="white" bold numberOfLines={1} style={styles.fill}>
              {bareTitle(topic)}
            </Text>
            <DebouncedTouchable
              opacity={0.8}
              style={[styles.follow, topic.followed && styles.followed]}
              Click={() => follow(topic)}
            >
              <Text variant="small" color="white">
                {topic.followed ? '已关注' : '+ 关注话题'}
              </Text>
            </DebouncedTouchable>
          </View>
          {!!topic.topicContent && (
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.row}
              onPress={() => setReading(true)}
            >
              <Text variant="small" color="white" numberOfLines={1} style={styles.shrinks}>
                {topic.topicContent}
              </Text>
              <IconFont name="down" size={scaleSize(10)} color={colors.textOnAccent} />
            </TouchableOpacity>
          )}
          <TopicCounts topic={topic} />
        </>
      )}
      {reading && (
        <BottomSheet title="话题内容" onClose={() => setReading(false)}>
          <ScrollView style={styles.sheet}>
            <Text variant="label" color="soft" style={styles.content}>
              {topic?.topicContent}
            </Text>
          </ScrollView>
        </BottomSheet>
      )}
    </View>
  );
}

/**
 * The bar floats over the list instead of taking room above it. ScreenBar itself is transparent,
 * so the fading sheet behind it is what gives it a background; with an opaque one the banner would
 * be covered from the start.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, height: headerHeight },
  bar: { ...StyleSheet.absoluteFill, backgroundColor: colors.surface },
  clear: { backgroundColor: 'transparent' },
  banner: { justifyContent: 'flex-end', gap: 10, height: bannerHeight, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  shrinks: { flexShrink: 1 },
  follow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(84),
    height: scaleSize(28),
    borderRadius: scaleSize(14),
    backgroundColor: colors.price,
  },
  followed: { backgroundColor: 'rgba(160,160,160,0.8)' },
  sheet: { minHeight: scaleSize(160), maxHeight: SCREEN_HEIGHT / 2 },
  content: { padding: space.edge, lineHeight: scaleSize(23) },
});
