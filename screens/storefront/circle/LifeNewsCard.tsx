/*
 * Draws one post of a circle as a pressable row: text and author on the left, a square picture
 * with a count on the right. Pressing the row hands the post's id to the parent. A parent that
 * passes `onReport` gets a report button laid over the row, and the time is left out. The card
 * holds no state of its own: what it shows follows from the post and from whether `onReport` is
 * there.
 */
import { StyleSheet, View } from 'react-native';

import type { Id, LifeCircleNews } from '@/api/cloud/posts';
import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { NoPicturePlaceholder } from '@/widgets/kit/pictures/PlaceholderImage';
import { Avatar } from '@/widgets/post/Avatar';
import { ReportedMark } from '../pictureHead';

type Props = {
  itemObj: LifeCircleNews;
  /**
   * Receives the id alone, while `onReport` receives the whole post.
   */
  toACertainCircleOfLife: (id: Id) => void;
  /** For the keeper, who gets a button in place of the time. */
  onReport?: (post: LifeCircleNews) => void;
};

export function LifeNewsCard({ itemObj: post, toACertainCircleOfLife, onReport }: Props) {
  // Both may be missing. Without a count the comparison takes 0 and the badge shows its icon
  // alone; 999 is shown as it stands, 1000 as '999+'.
  const { countNum, userAvatarUrl } = post;
  // `String` lets the number 0 and the text '0' count alike, and a missing value becomes
  // 'undefined', which is not reported. A reported post bears the mark and loses its report
  // button, so it can't be reported twice from here.
  const reported = String(post.operationType) === '0';
  // A missing list, an empty list and an empty address all leave this falsy. The placeholder,
  // which is drawn first and covered by the picture, then stays in view.
  const picture = post.cloudStorePictureInfoDtoList?.[0]?.pictureUrl;
  return (
    <View testID="life post">
      <DebouncedTouchable style={styles.card} Click={() => toACertainCircleOfLife(post.id)}>
        <View style={styles.texts}>
          <Text variant="label" numberOfLines={3} style={styles.content}>
            {post.newsContent}
          </Text>
          <View style={styles.author}>
            {!!userAvatarUrl && <Avatar uri={userAvatarUrl} size={20} />}
            <Text variant="note">{clip(post.userNickName, 8)}</Text>
            {reported && <ReportedMark />}
            {!onReport && (
              <Text variant="note" numberOfLines={1} style={styles.time}>
                {post.createTimeStr}更新
              </Text>
            )}
          </View>
        </View>
        <View style={styles.frame}>
          <NoPicturePlaceholder />
          {!!picture && <Picture uri={picture} style={StyleSheet.absoluteFill} />}
          <View style={styles.count}>
            <IconFont name="liuyan-active" size={scaleSize(9)} color={colors.textOnAccent} />
            <Text variant="tiny" color="white">
              {(countNum ?? 0) > 999 ? '999+' : countNum}
            </Text>
          </View>
        </View>
      </DebouncedTouchable>
      {onReport && !reported && (
        <PillButton small look="filled" style={styles.report} onPress={() => onReport(post)}>
          举报
        </PillButton>
      )}
    </View>
  );
}

/**
 * Sizes the picture and also places the report button, which has to end just left of it.
 */
const side = scaleSize(80);
/**
 * The button is placed against the outer view, which has no margin, so its `right` has to add this
 * edge again.
 */
const edge = 16;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: space.edge,
    marginHorizontal: edge,
    paddingVertical: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  texts: { flex: 1, justifyContent: 'space-between', gap: 6 },
  content: { lineHeight: scaleSize(20) },
  author: { flexDirection: 'row', alignItems: 'center', gap: 5, height: scaleSize(22) },
  time: { flexShrink: 1, marginLeft: 4 },
  frame: {
    alignSelf: 'center',
    width: side,
    height: side,
    borderRadius: 6,
    backgroundColor: colors.page,
    overflow: 'hidden',
  },
  count: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 16,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: colors.backdrop,
  },
  // Beside the card, not in it: a button can't hold another.
  report: { position: 'absolute', right: edge + side + space.edge, bottom: space.edge },
});
