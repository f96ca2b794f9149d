/*
 * Draws one post of the waterfall at the place its parent worked out: cover and text above, author
 * and like mark below. The card is positioned absolutely, so `left` and `top` alone decide where
 * it stands. It changes nothing itself; presses go out through `taps`, and a new like shows once
 * the parent passes a changed post.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Id } from '@/api/cloud/posts';
import { clip } from '@/core/format/clip';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { Avatar } from '../Avatar';
import { Cover } from '../cards/Cover';
import { Mark, ReportedBadge } from '../cards/postParts';
import type { SizedPost } from '../CloudNewsHelper';
import { isReported } from '../postRules';
import { columnWidth } from './useWaterfall';

/**
 * The first two get the whole post, the last only the author's id.
 */
export type CardTaps = {
  like: (post: SizedPost) => void;
  openDetails: (post: SizedPost) => void;
  openAuthor: (userId: Id) => void;
};

/**
 * The picture's box plus a set 76 scaled units for text and foot. The list places cards by this
 * same function, so a card drawn at another height would overlap the next one or leave a hole.
 */
export const cardHeight = ({ img }: SizedPost) => img.height + scaleSize(76);

type Props = { post: SizedPost; taps: CardTaps; left: number; top: number };

export function WaterfallCard({ post, taps, left, top }: Props) {
  // Whatever isn't exactly 0 counts as liked, a missing value included, as in `withLike`.
  const liked = post.isLike !== 0;
  return (
    <View testID="post" style={[styles.card, { left, top, height: cardHeight(post) }]}>
      <TouchableOpacity
        activeOpacity={0.9}
        style={styles.fill}
        onPress={() => taps.openDetails(post)}
      >
        <Cover uri={post.img.pictureUrl} width={columnWidth} height={post.img.height} />
        {isReported(post) && <ReportedBadge />}
        <Text variant="body" numberOfLines={2} style={styles.text}>
          {post.newsContent}
        </Text>
      </TouchableOpacity>
      <View style={styles.foot}>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.author}
          onPress={() => taps.openAuthor(post.userId)}
        >
          <Avatar uri={post.newsUserAvatarUrl} size={16} />
          <Text variant="note" numberOfLines={1}>
            {clip(post.newsUserNickName, 6)}
          </Text>
        </TouchableOpacity>
        <Mark
          icon="icon_dianzan"
          label={liked ? '取消点赞' : '点赞'}
          on={liked}
          press={() => taps.like(post)}
        />
      </View>
    </View>
  );
}

/**
 * `foot` takes its own height and `fill` the rest of the card, so a short text leaves the foot
 * where it is.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: columnWidth,
    borderRadius: 8,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  fill: { flex: 1 },
  text: { marginTop: 7, marginHorizontal: 8, lineHeight: scaleSize(17) },
  foot: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8, paddingRight: 4 },
  author: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
});
