/*
 * Shows nearby posts in a card, as a strip of columns, three posts to a column, that scrolls
 * sideways. The parent owns the paged rows and loads them; this component only listens to them and
 * draws a spinner, an empty state or the strip. A press on a post opens its details.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import type { NearbyPost } from '@/api/shopping/storefront';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import type { PagedRows } from '@/widgets/kit/lists/paging';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';

/**
 * Seven posts make ceil(7 / 3) = 3 groups: posts 0 to 2, 3 to 5, and 6 alone. No posts make no
 * groups.
 */
const inThrees = (posts: readonly NearbyPost[]) =>
  Array.from({ length: Math.ceil(posts.length / 3) }, (_, at) => posts.slice(at * 3, at * 3 + 3));

export function NearbyPosts({ posts }: { posts: PagedRows<NearbyPost> }) {
  // Follows the rows the parent holds, so a reload started there shows up here without any call
  // from this side.
  const { rows, phase } = useListed(posts);
  // The first loading is checked before the empty list. The other way round, the card would say
  // there is nothing before the first answer had come.
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <IconFont name="changyong" size={scaleSize(16)} color={colors.price} />
        <Text variant="title" bold accessibilityRole="header">
          同城快讯
        </Text>
      </View>
      {phase === 'first' ? (
        <ActivityIndicator color={colors.textFaint} style={styles.instead} />
      ) : rows.length === 0 ? (
        <EmptyStateView img="img_no_content" content="" style={styles.instead} />
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {inThrees(rows).map((group, index) => (
            <View key={index} testID="nearby posts" style={styles.group}>
              {group.map((post) => (
                <PostLine key={post.id} post={post} />
              ))}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Opens the details with the id alone, without the `entrance` that life posts of a circle pass.
 */
function PostLine({ post }: { post: NearbyPost }) {
  const { open } = useNav();
  return (
    <DebouncedTouchable
      style={styles.line}
      Click={() => open('InformationDetailsPage', { newsId: String(post.id) })}
    >
      <SquarePicture
        uri={post.coludStorePictureInfoDtoList?.[0]?.pictureUrl}
        side={scaleSize(40)}
      />
      <View style={styles.texts}>
        <Text variant="body" bold numberOfLines={1}>
          {post.newsContent}
        </Text>
        <Text variant="note" numberOfLines={1}>
          {post.topicTittleList?.join('\u2003')}
        </Text>
      </View>
    </DebouncedTouchable>
  );
}

/**
 * A group takes 0.68 of the screen, so the start of the next one shows and hints at the scrolling:
 * on a screen 375 wide a group has 255.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: space.gap,
    marginHorizontal: space.edge,
    paddingVertical: space.edge,
    borderRadius: 10,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: space.edge,
    marginBottom: space.edge,
  },
  // As high as three posts, so that nothing below moves when they come.
  instead: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 3 * scaleSize(40) + 2 * space.gap,
  },
  strip: { paddingHorizontal: space.edge, gap: 16 },
  group: { width: SCREEN_WIDTH * 0.68, gap: space.gap },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 3 },
});
