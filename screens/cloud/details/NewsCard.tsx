/*
 * Draws one post at full screen width, from its author down to its comments, both in a list and at
 * the head of the details. The card keeps no state: what it shows comes from the post, and taps go
 * to the actions passed in, except topic chips, which open their page directly. Pictures, type and
 * topics are left out when the post has none.
 */
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CloudStoreNews } from '@/api/cloud/posts';
import { clip } from '@/core/format/clip';
import { relativeTime } from '@/core/format/dates';
import { IconFont } from '@/core/look/IconFont';
import { hairline, SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, tint } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import type { PostActions } from '@/widgets/post/actions/usePostActions';
import { Cover } from '@/widgets/post/cards/Cover';
import {
  AuthorRow,
  Counters,
  FirstComments,
  PromptRow,
  ReportedBadge,
} from '@/widgets/post/cards/postParts';
import { isReported, picturesOf } from '@/widgets/post/postRules';
import { PostGoodsStrip } from './PostGoodsStrip';

/**
 * The extra field is optional, so a plain cloud post from a list fits without conversion, and its
 * type chip is simply not drawn.
 */
export type FullPost = CloudStoreNews & { lifeCircleType?: string };

type Props = {
  post: FullPost;
  /**
   * The owner of the post supplies these, which lets the details page swap in its own like for a
   * life circle's post while the card stays the same.
   */
  actions: PostActions;
  /** The comments follow the card; otherwise it ends with the first two. */
  detail?: boolean;
  /**
   * Turns off following in the author row and, together with detail, limits the counters to likes.
   * Without detail it doesn't change how the card ends.
   */
  life?: boolean;
};

/**
 * Pictures keep a 375 to 290 shape at any screen width: a width of 375 gives a height of 290, and
 * 414 gives 320.16, rounded to 320. The carousel and each cover share this size, so a cover fills
 * its page exactly.
 */
const size = { width: SCREEN_WIDTH, height: Math.round((SCREEN_WIDTH * 290) / 375) };

/** A whole post across the screen. */
export function NewsCard({ post, actions, detail = false, life = false }: Props) {
  const { push } = useNav();
  const pictures = picturesOf(post);
  // A missing list counts as an empty one, so the length check further down needs no null case.
  const topics = post.cloudStoreTopicSimpleDtoList ?? [];
  // The separator belongs to the place, not to the time, so a post without an address ends cleanly
  // after its time instead of with a loose dot. The address is clipped with a limit of 10.
  const place = post.simpleAddress ? ` • ${clip(post.simpleAddress, 10)}` : '';
  return (
    <View testID="post" style={styles.card}>
      <View style={styles.author}>
        <AuthorRow
          post={post}
          actions={actions}
          name={clip(post.newsUserNickName, 6)}
          note={relativeTime(post.createTime, true) + place}
          avatar={32}
          followable={!life}
        />
      </View>
      {pictures.length > 0 && (
        <View style={styles.pictures}>
          <Carousel
            {...size}
            numbered
            loop={false}
            pages={pictures.map((uri, index) => (
              <Pressable
                key={index}
                accessibilityRole="imagebutton"
                accessibilityLabel="查看图片"
                onPress={() => actions.viewPictures(post)}
              >
                <Cover uri={uri} {...size} />
              </Pressable>
            ))}
          />
          {isReported(post) && <ReportedBadge />}
        </View>
      )}
      <View style={styles.texts}>
        {!!post.lifeCircleType && (
          <View style={[styles.chip, styles.type]}>
            <Text variant="small">{post.lifeCircleType}</Text>
          </View>
        )}
        <Text variant="title" selectable style={styles.text}>
          {post.newsContent}
        </Text>
        {topics.length > 0 && (
          <View style={styles.topics}>
            {topics.map(({ topicId, topicTittle }) => (
              <TouchableOpacity
                key={topicId}
                accessibilityRole="button"
                style={styles.chip}
                onPress={() => push('TopicDetailsPage', { topicId })}
              >
                <IconFont name="huati" size={scaleSize(11)} color={colors.link} />
                <Text variant="small" color="link">
                  {topicTittle}
                </Text>
              </TouchableOpacity>
            ))}
          </View>
        )}
      </View>
      <PostGoodsStrip post={post} />
      {detail ? (
        <View style={styles.counts}>
          <Text variant="label" bold>
            {post.commentCount}条评论
          </Text>
          <Counters post={post} actions={actions} likeOnly={life} />
        </View>
      ) : (
        <View style={styles.foot}>
          <PromptRow post={post} actions={actions} />
          <FirstComments post={post} actions={actions} nameLength={8} mentions={false} />
        </View>
      )}
    </View>
  );
}

/**
 * The type chip is styled with chip first and type second, so type's background wins, and its
 * alignSelf keeps it from stretching across the column. The counts row uses side margins rather
 * than padding, which insets its top border along with its content.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: colors.surface },
  author: { paddingHorizontal: 16, paddingVertical: 10 },
  pictures: { marginBottom: 12 },
  texts: { gap: 10, paddingHorizontal: 16, paddingBottom: 6 },
  text: { lineHeight: scaleSize(23) },
  topics: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: 13,
    backgroundColor: tint(colors.link),
  },
  type: { alignSelf: 'flex-start', backgroundColor: colors.page },
  counts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    marginTop: 6,
    paddingVertical: 6,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  foot: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 },
});
