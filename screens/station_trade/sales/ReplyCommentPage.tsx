import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { SaleReview } from '@/api/station/sales';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { TextSheet } from '@/widgets/kit/overlays/TextSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { StarRatingView } from '@/widgets/product/StarRatingView';

const prompt = '请输入店家回复';

async function isAnswered(orderNum: string, reviewId: string, text: string) {
  const { data } = await HttpClient.get('order/detail/serviceStationOrderDetail', { orderNum });
  return (
    data &&
    !!data.userProductOrderProductDtoList?.some(
      ({ productOrderCommentDto: review }) =>
        review?.id === reviewId &&
        review.commentReplyList?.some(({ commentContent }) => commentContent === text),
    )
  );
}

export default function ReplyCommentPage({ params }: ScreenProps<'ReplyCommentPage'>) {
  const [review, setReview] = useState(params.productOrderCommentDto);
  const [shown, setShown] = useState<'sheet' | 'warning'>();
  const [text, setText] = useState('');
  const close = () => setShown(undefined);

  const send = async (typed: string) => {
    const commentContent = typed.trim();
    setText(commentContent);
    const commentId = review?.id ?? '';
    const reply = await makeSure({
      key: `reply ${commentId} ${commentContent}`,
      send: (how) =>
        HttpClient.post(
          'order/comment/reply/serviceStationOrderComment',
          { commentId, serviceStationCommentContent: commentContent },
          how,
        ),
      isDone: () => isAnswered(params.orderNum, commentId, commentContent),
      message: '回复成功',
    });
    if (reply.state !== 200 && reply.state !== 819) return;
    setText('');
    if (reply.state === 819) return setShown('warning');
    close();
    ToastComponent.show(reply.message);
    if (!review) return;
    const replies = [{ userName: '我', commentContent }, ...(review.commentReplyList ?? [])];
    const answered = { ...review, commentReplyList: replies };
    setReview(answered);
    params.onReplied?.(answered);
  };

  const bar = (
    <View style={styles.bar}>
      <Pressable role="button" style={styles.field} onPress={() => setShown('sheet')}>
        <Text variant="body" color="faint">
          {prompt}
        </Text>
      </Pressable>
    </View>
  );
  return (
    <>
      <Screen scroll background={colors.surface} foot={bar} style={styles.page}>
        {review && <Review review={review} />}
      </Screen>
      {shown === 'sheet' && (
        <TextSheet
          title="回复评论"
          placeholder={prompt}
          emptyMessage="请输入回复内容～"
          maxLength={100}
          text={text}
          onChangeText={setText}
          onDone={send}
          onClose={close}
        />
      )}
      {shown === 'warning' && <SensitiveContentWarning onClose={close} />}
    </>
  );
}

function Review({ review }: { review: SaleReview }) {
  const { userAvatarUrl, userNickName } = review.userSimpleInfoDto ?? {};
  const replies = review.commentReplyList ?? [];
  return (
    <>
      <View style={styles.writer}>
        {userAvatarUrl ? (
          <Picture uri={userAvatarUrl} style={styles.avatar} />
        ) : (
          <View style={styles.avatar} />
        )}
        <View style={styles.name}>
          <Text variant="body" bold numberOfLines={1}>
            {userNickName}
          </Text>
          <Text variant="tiny">{review.createTimeStr}</Text>
        </View>
        <StarRatingView
          startLevel={review.starLevel}
          color={colors.price}
          size={scaleSize(9.5)}
          isShowNum={false}
        />
      </View>
      <Text variant="label">{review.commentDetail}</Text>
      {review.commentPictureUrlList?.map((address, index) => (
        <Picture key={index} uri={address} style={styles.picture} />
      ))}
      {replies.length > 0 && (
        <View style={styles.replies}>
          {replies.map(({ userName, commentContent }, index) => (
            <Text key={index} variant="body">
              {userName}：<Text color="faint">{commentContent}</Text>
            </Text>
          ))}
        </View>
      )}
    </>
  );
}

const edge = 16;
const avatar = scaleSize(32);
const side = SCREEN_WIDTH - 2 * edge;

const styles = StyleSheet.create({
  page: { gap: space.edge, padding: edge },
  writer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { width: avatar, height: avatar, borderRadius: avatar / 2, backgroundColor: colors.page },
  name: { flex: 1, gap: 2 },
  picture: { width: side, height: side, borderRadius: 8 },
  replies: { gap: 8, padding: space.edge, borderRadius: 6, backgroundColor: '#FBFBFB' },
  bar: {
    paddingHorizontal: edge,
    paddingVertical: 8,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  field: {
    justifyContent: 'center',
    height: scaleSize(34),
    paddingHorizontal: edge,
    borderRadius: scaleSize(17),
    backgroundColor: colors.page,
  },
});
