/*
 * Draws a box that leads to the search page, a strip of topic tiles and, if there are any, a
 * carousel of banners. Topics and banners come in as props, so this component asks for nothing
 * itself. The search box goes through the same openSearch as the icon in the top bar, and the
 * topics use the Strip that also holds the daily news.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CloudTopic } from '@/api/cloud/cloudFeeds';
import type { Banner } from '@/api/common/pictures';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { bareTitle, Participants, TopicTile } from '../topics/topicParts';
import { openSearch } from './FeedBars';
import { Strip } from './Strip';

/**
 * Both may be absent. Without topics the strip keeps its heading and has no tiles; without
 * banners, or with an empty list, the carousel isn't mounted and leaves no gap.
 */
type Props = { topics?: CloudTopic[]; banners?: Banner[] };

/** What stands above the posts of 发现. */
export function DiscoverHead({ topics, banners = [] }: Props) {
  const nav = useNav();
  return (
    <View style={styles.head}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        style={styles.search}
        onPress={() => openSearch(nav)}
      >
        <IconFont name="search" size={scaleSize(13)} color={colors.textFaint} />
        <Text variant="body" color="faint">
          大家都在搜
        </Text>
      </TouchableOpacity>
      <Strip title="热门话题" openAll={() => nav.open('AdtopicPage')}>
        {topics?.map((topic) => (
          <TopicTile key={topic.id} topic={topic} width={scaleSize(132)} height={scaleSize(104)}>
            <Text variant="label" color="white" bold numberOfLines={2} style={styles.title}>
              #{bareTitle(topic)}#
            </Text>
            <Participants topic={topic} />
            <Text variant="tiny" color="white">
              已更新{topic.releaseNumber}条动态
            </Text>
          </TopicTile>
        ))}
      </Strip>
      {banners.length > 0 && (
        <View style={styles.banners}>
          <Carousel
            {...banner}
            interval={4000}
            dotsBottom={4}
            pages={banners.map(({ bannerPictureUrl }, index) => (
              <Picture key={index} uri={bannerPictureUrl} style={banner} />
            ))}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Given to the carousel as its width and height and to each picture as its style, so the two must
 * stay one value for a page to fill the carousel. On a screen 390 wide the height is 390 * 68 /
 * 375 = 70.72, rounded to 71.
 */
const banner = {
  width: SCREEN_WIDTH - 2 * space.edge,
  height: Math.round((SCREEN_WIDTH * 68) / 375),
};

const styles = StyleSheet.create({
  head: { paddingBottom: 2, backgroundColor: colors.surface },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: scaleSize(32),
    marginHorizontal: space.edge,
    borderRadius: scaleSize(16),
    backgroundColor: colors.page,
  },
  title: { marginBottom: 'auto' },
  banners: { alignSelf: 'center', marginTop: space.edge, borderRadius: 8, overflow: 'hidden' },
});
