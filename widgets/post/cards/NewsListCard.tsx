import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { clip } from '@/core/format/clip';
import { relativeTime } from '@/core/format/dates';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { isReported, picturesOf } from '../postRules';
import { Cover } from './Cover';
import { AuthorRow, FirstComments, PictureBadge, PromptRow, type CardProps } from './postParts';

const width = SCREEN_WIDTH - 48;
const height = Math.round((200 * SCREEN_WIDTH) / width);

/** A post in a feed, with its own margins. */
export function NewsListCard({
  post,
  actions,
  unshowAttention = false,
}: CardProps & { unshowAttention?: boolean }) {
  const addresses = picturesOf(post);
  const place = post.simpleAddress ? ` • ${clip(post.simpleAddress, 10, 10, '')}` : '';
  return (
    <View testID="post" style={styles.card}>
      <AuthorRow
        post={post}
        actions={actions}
        name={clip(post.newsUserNickName, 8)}
        note={relativeTime(post.createTime) + place}
        avatar={24}
        followable={!unshowAttention}
      />
      <TouchableOpacity
        activeOpacity={0.9}
        style={styles.body}
        onPress={() => actions.openDetails(post.id, post)}
      >
        <View>
          <Cover uri={addresses[0]} width={width} height={height} radius={6} />
          {!!addresses[0] && (
            <PictureBadge style={styles.count}>共{addresses.length}张</PictureBadge>
          )}
        </View>
        <Text variant="label" numberOfLines={3} style={styles.text}>
          {post.newsContent}
        </Text>
      </TouchableOpacity>
      <PromptRow post={post} actions={actions} />
      <FirstComments post={post} actions={actions} nameLength={6} mentions />
      {isReported(post) && (
        <View accessible accessibilityLabel="已举报" style={styles.corner}>
          <Image source={pictures.icon_jubao_tie} style={styles.reported} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    marginTop: 10,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  body: { gap: 10, marginTop: 4 },
  count: { bottom: 8 },
  text: { lineHeight: scaleSize(21) },
  corner: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' },
  reported: { width: scaleSize(28), height: scaleSize(28) },
});
