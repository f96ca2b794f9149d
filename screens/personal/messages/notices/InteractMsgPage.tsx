/*
 * Lists the likes and mentions that the user received. `MessageList` is given the request, the
 * rows and the type to mark, and each message becomes a card with a small round mark, a line
 * saying what was done, and the thing it was done to. The lookup in `postActions` decides both the
 * wording and what is shown beneath.
 */
import { StyleSheet, View } from 'react-native';

import { messageTypes, type InteractionMessage } from '@/api/personal/messages';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { MessageList } from './MessageList';
import { PostBox, Quote, SocialCard } from './SocialCard';

/** Likes and mentions. */
export default function InteractMsgPage({ params }: ScreenProps<'InteractMsgPage'>) {
  return (
    <MessageList
      params={params}
      marks={messageTypes.interaction}
      load={(page) => HttpClient.get('interactionMessage/interactionMessageSearch', page)}
      rows={({ interactionMessageDtoList }) => interactionMessageDtoList}
    >
      {(message) => <Interaction message={message} />}
    </MessageList>
  );
}

/**
 * The wording of a mention lacks its "@" because the round mark in front of it already shows one.
 */
const mention = 2;
/** By type, those about a post; any other is the like of a comment. */
const postActions: Record<number, string> = {
  0: '赞了这条云秀',
  [mention]: '了我',
  4: '赞了这条生活圈',
};

/**
 * Type 4 finds its wording in the table and shows the post. Type 3 isn't in it, so the line falls
 * back to the like of a comment, and the comment is quoted with its author if the record has one.
 */
function Interaction({ message }: { message: InteractionMessage }) {
  const { interactionType, orderProductCommentBriefDto: comment } = message;
  const postAction = postActions[interactionType];
  return (
    <SocialCard message={message}>
      <View style={styles.action}>
        <View style={styles.mark}>
          {interactionType === mention ? (
            <Text variant="tiny" color="white">
              @
            </Text>
          ) : (
            <IconFont name="icon_dianzan" size={scaleSize(9)} color={colors.textOnAccent} />
          )}
        </View>
        <Text variant="body">{postAction ?? '赞了你的评论'}</Text>
      </View>
      {postAction ? (
        <PostBox message={message} />
      ) : (
        comment && <Quote author={comment.buyerNickName} text={comment.commentDetail} />
      )}
    </SocialCard>
  );
}

const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(16),
    height: scaleSize(16),
    borderRadius: scaleSize(8),
    backgroundColor: colors.price,
  },
});
