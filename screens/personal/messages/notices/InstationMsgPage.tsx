/*
 * Lists the messages about the user's own posts, comments and reviews. `MessageList` does the
 * loading and takes the type to mark; this code supplies the request, picks the rows from the
 * reply and chooses a card by `replyType`. Type 3 is a deleted circle post, and any other is drawn
 * as a reply or comment.
 */
import { messageTypes, type StationMessage } from '@/api/personal/messages';
import { Text } from '@/core/look/Text';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { MessageList } from './MessageList';
import { PostBox, Quote, SocialCard } from './SocialCard';

/** Comments and replies that the user got, and circle posts that were deleted. */
export default function InstationMsgPage({ params }: ScreenProps<'InstationMsgPage'>) {
  return (
    <MessageList
      params={params}
      marks={messageTypes.inStation}
      load={(page) => HttpClient.get('stationMessage/stationMessageSearch', page)}
      rows={({ stationMessageDtoList }) => stationMessageDtoList}
    >
      {(message) =>
        message.replyType === 3 ? <Deletion message={message} /> : <Reply message={message} />
      }
    </MessageList>
  );
}

/**
 * Type 0 is a comment, shown with the post. Type 1 answers a review, which is quoted if the record
 * has it. Type 2 answers a comment, and shows both the post and the user's own words.
 */
function Reply({ message }: { message: StationMessage }) {
  const { replyType, myContent, orderProductCommentBriefDto: review } = message;
  return (
    <SocialCard message={message}>
      <Text variant="body">
        <Text color="faint">
          {replyType === 1 || replyType === 2 ? '回复了我：' : '评论了我：'}
        </Text>
        {message.replyContent}
      </Text>
      {(replyType === 0 || replyType === 2) && <PostBox message={message} />}
      {replyType === 1 && review && <Quote text={`我的评论：${review.commentDetail}`} />}
      {replyType === 2 && !!myContent && (
        <Text variant="small" numberOfLines={2}>
          我的评论：{myContent}
        </Text>
      )}
    </SocialCard>
  );
}

/**
 * The text comes from `commonDetail`, since a deletion has no reply to show.
 */
function Deletion({ message }: { message: StationMessage }) {
  return (
    <SocialCard message={message} heading="生活圈动态删除通知">
      <Text variant="body" numberOfLines={2}>
        {message.commonDetail}
      </Text>
      <PostBox message={message} />
    </SocialCard>
  );
}
