/*
 * Draws one chat of the message centre: the partner's picture, name and role tag, the time and a
 * preview of the last message, and the unread badge. Everything comes from the one `chat` record,
 * and a press anywhere on the row goes to `onOpen`.
 */
import { StyleSheet, View } from 'react-native';

import type { UserChatDto } from '@/api/personal/chat';
import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, tint } from '@/core/look/theme';
import { messageKinds } from '@/widgets/chat/chatRows';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { Badge } from './Badge';

/**
 * Indexed by the partner's role number, so the order must not change. Role 0 has an empty tag and
 * a role past the end has none; the row leaves the tag out in both cases.
 */
const roleTags = ['', '云秀', '客服', '司机', '骑手', '服务站', '房东'];

/**
 * Words are shown clipped, a picture or a product as a bracketed label. A chat without a last
 * message, or with one of another type, gets an empty preview.
 */
function previewOf(last: UserChatDto['latestUserChatDetailDto']) {
  if (last?.messageType === messageKinds.text) return clip(last.messageContent, 21, 20);
  if (last?.messageType === messageKinds.picture) return '[图片]';
  return last?.messageType === messageKinds.product ? '[商品]' : '';
}

export function ChatListRow({ chat, onOpen }: { chat: UserChatDto; onOpen: () => void }) {
  // `last` may be missing, hence the optional access wherever it is read, while the partner's
  // record is taken as present.
  const { otherPartyUserInfoDto: other, latestUserChatDetailDto: last } = chat;
  const tag = roleTags[other.role];
  // The mark of a reported chat is drawn for any value of `reported` other than 1.
  return (
    <View style={styles.ground}>
      <DebouncedTouchable style={styles.row} Click={onOpen}>
        <Picture uri={other.userAvatarUrl} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text variant="label" bold numberOfLines={1} style={styles.name}>
              {clip(other.userNickName, 14, 13)}
            </Text>
            {!!tag && (
              <Text variant="tiny" color="price" style={styles.tag}>
                {tag}
              </Text>
            )}
            {chat.reported !== 1 && (
              <View accessibilityLabel="已被举报">
                <IconFont name="jubao1" size={scaleSize(12)} color={colors.price} />
              </View>
            )}
            <Text variant="tiny" style={styles.time}>
              {last?.createTime}
            </Text>
          </View>
          <View style={styles.line}>
            <Text variant="small" color="faint" numberOfLines={1} style={styles.preview}>
              {previewOf(last)}
            </Text>
            <Badge count={chat.notReadMessageNum} />
          </View>
        </View>
      </DebouncedTouchable>
    </View>
  );
}

/**
 * On the upper line the name alone may shrink, so a long one gives way to the tag and the time,
 * and the automatic left margin pushes the time to the right edge. `texts` is stretched to the
 * row's full height so that its hairline lies at the very bottom. The least height of a line is a
 * little more than that of a badge, so a row doesn't shift when its badge appears or goes.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.surface },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: scaleSize(64),
    paddingLeft: space.edge,
  },
  avatar: {
    width: scaleSize(40),
    height: scaleSize(40),
    borderRadius: scaleSize(20),
    backgroundColor: colors.page,
  },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 3,
    paddingRight: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: scaleSize(18) },
  name: { flexShrink: 1 },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 3,
    backgroundColor: tint(colors.price),
    overflow: 'hidden',
  },
  time: { flexShrink: 0, marginLeft: 'auto', paddingLeft: 6 },
  preview: { flex: 1 },
});
