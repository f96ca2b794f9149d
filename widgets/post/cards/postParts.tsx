import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import type { CloudStoreNews, Id } from '@/api/cloud/posts';
import { clip } from '@/core/format/clip';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import type { PostActions } from '../actions/usePostActions';
import { Avatar } from '../Avatar';
import { mentionOf } from '../comments/CommentRow';
import { commentPrompt } from '../comments/useComposer';
import { FollowButton } from '../FollowButton';
import { likesText, sameId } from '../postRules';

export type CardProps = { post: CloudStoreNews; actions: PostActions };

export const openCloudPage = (nav: Nav, userId: Id | undefined) => {
  if (userId !== undefined) nav.open('MyCloudPage', { userId: String(userId) });
};

type MarkProps = { icon: IconName; label: string; on?: boolean; count?: string; press: () => void };

/** A glyph to tap, red while what it stands for is in force. */
export function Mark({ icon, label, on = false, count, press }: MarkProps) {
  const color = on ? colors.price : colors.textFaint;
  return (
    <DebouncedTouchable accessibilityLabel={label} opacity={0.6} style={styles.mark} Click={press}>
      <IconFont name={icon} size={scaleSize(16)} color={color} />
      {count !== undefined && (
        <Text variant="small" color={color}>
          {count}
        </Text>
      )}
    </DebouncedTouchable>
  );
}

type AuthorProps = CardProps & { name: string; note: string; avatar: number; followable: boolean };

export function AuthorRow({ post, actions, name, note, avatar, followable }: AuthorProps) {
  const nav = useNav();
  return (
    <View style={styles.row}>
      <Avatar
        uri={post.newsUserAvatarUrl}
        size={avatar}
        label={`${post.newsUserNickName}的主页`}
        onPress={() => openCloudPage(nav, post.userId)}
      />
      <View style={styles.fill}>
        <Text variant="body" bold numberOfLines={1}>
          {name}
        </Text>
        <Text variant="tiny" numberOfLines={1}>
          {note}
        </Text>
      </View>
      {followable && !sameId(post.userId, actions.viewer.userId) && (
        <FollowButton followed={post.isFollow !== 0} onPress={() => actions.follow(post)} />
      )}
      <Mark icon="more_dian" label="更多" press={() => actions.openMenu(post)} />
    </View>
  );
}

export function Counters({ post, actions, likeOnly = false }: CardProps & { likeOnly?: boolean }) {
  const [liked, collected] = [post.isLike !== 0, post.isCollect !== 0];
  return (
    <View style={styles.row}>
      <Mark
        icon="icon_dianzan"
        label={liked ? '取消点赞' : '点赞'}
        on={liked}
        count={likesText(post.likeCount)}
        press={() => actions.like(post)}
      />
      {!likeOnly && (
        <>
          <Mark icon="share" label="分享" press={() => actions.share(post)} />
          <Mark
            icon="favorite"
            label={collected ? '取消收藏' : '收藏'}
            on={collected}
            press={() => actions.collect(post)}
          />
        </>
      )}
    </View>
  );
}

/** The viewer's invitation to comment, and the counters. */
export function PromptRow({ post, actions }: CardProps) {
  const nav = useNav();
  const { userId, userAvatarUrl } = actions.viewer;
  return (
    <View style={styles.row}>
      <Avatar
        uri={userAvatarUrl}
        size={16}
        label="我的主页"
        onPress={() => openCloudPage(nav, userId)}
      />
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.prompt}
        onPress={() => actions.openComments(post)}
      >
        <Text variant="small" color="faint">
          {commentPrompt}
        </Text>
      </TouchableOpacity>
      <Counters post={post} actions={actions} />
    </View>
  );
}

type FirstProps = CardProps & { nameLength: number; mentions: boolean };

export function FirstComments({ post, actions, nameLength, mentions }: FirstProps) {
  const comments = post.cloudStoreNewsCommentInfoDtoList ?? [];
  if (comments.length === 0) return null;
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      style={styles.box}
      onPress={() => actions.openComments(post)}
    >
      {comments.slice(0, 2).map(
        ({ id, userSimpleInfoDto: who, commentName, content }) =>
          who && (
            <View key={id} style={styles.comment}>
              <Avatar uri={who.userAvatarUrl} size={16} />
              <Text variant="small" color="text" numberOfLines={2} style={styles.said}>
                {clip(who.userNickName, nameLength)}:{' '}
                {mentions && commentName ? mentionOf(commentName) : ''}
                <Text color="soft">{content}</Text>
              </Text>
            </View>
          ),
      )}
      <Text variant="note">查看{post.commentCount}条评论</Text>
    </TouchableOpacity>
  );
}

/** Lies over a picture's top right corner. */
export function ReportedBadge() {
  return (
    <PictureBadge style={styles.top}>
      该帖已被举报 <IconFont name="jubao1" size={scaleSize(10)} color={colors.price} />
    </PictureBadge>
  );
}

type BadgeProps = { children: ReactNode; style: StyleProp<ViewStyle> };

export function PictureBadge({ children, style }: BadgeProps) {
  return (
    <View style={[styles.badge, style]}>
      <Text variant="tiny" color="white">
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1, gap: 1 },
  mark: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 4,
  },
  prompt: { flex: 1, paddingVertical: 8 },
  box: { gap: 6, padding: 10, borderRadius: 6, backgroundColor: '#f8f8f8' },
  comment: { flexDirection: 'row', gap: 6 },
  said: { flex: 1, lineHeight: scaleSize(17) },
  badge: {
    position: 'absolute',
    right: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: colors.backdrop,
    pointerEvents: 'none',
  },
  top: { top: 8 },
});
