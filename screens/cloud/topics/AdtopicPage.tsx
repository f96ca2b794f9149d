/*
 * Lists the hot topics as picture tiles, loading them page by page. Each tile opens its topic and
 * carries the title, the counts and some participants, all drawn over the darkened picture.
 */
import { StyleSheet, View } from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { TopicCounts } from '@/widgets/post/TopicCounts';
import { Participants, TopicTile } from './topicParts';

/**
 * Leaves the 12 at either edge that the list below is given. On a screen 375 wide a tile is 351
 * wide and 351 * 100 / 375 = 93.6 high, so its proportions hold on other widths.
 */
const width = SCREEN_WIDTH - 24;

export default function AdtopicPage() {
  const list = usePagedList({
    load: (page) => HttpClient.get('cloudStoreCommon/hotTopic', page),
    rows: (data) => data.cloudStoreTopicInfoDtoList,
    keyOf: ({ id }) => id,
  });
  return (
    <Screen background={colors.surface}>
      <PagedList list={list} gap={12} edge={12} nextPageAt={0.1} empty={false}>
        {(topic) => (
          <TopicTile topic={topic} width={width} height={(width * 100) / 375}>
            <View style={styles.chip}>
              <IconFont name="huati" size={scaleSize(12)} color={colors.link} />
              <Text variant="body" color="link" bold numberOfLines={1} style={styles.title}>
                {topic.topicTittle}
              </Text>
            </View>
            <TopicCounts topic={topic} />
            <Participants topic={topic} />
          </TopicTile>
        )}
      </PagedList>
    </Screen>
  );
}

/**
 * The chip is only as wide as its title, up to the full tile; the title may shrink, so a long one
 * is cut off and the icon keeps its place.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 14,
    backgroundColor: '#E5F4FD',
  },
  title: { flexShrink: 1 },
});
