/*
 * Sends likes, opens the report page and shows the replies for a product's reviews. A card calls
 * `openMenu` or `openReplies` with its review, which is kept as state, and `sheets` draws the
 * matching overlay until it is closed. The reviews themselves belong to the caller: likes and
 * reply counts are written back through `change`, or likes through `reload`.
 */
import { useState } from 'react';

import { roles } from '@/api/common/roles';
import type { Review, ReviewReply } from '@/api/shopping/product';
import { useNewest } from '@/core/hooks/useNewest';
import { useRowGuard } from '@/core/input/useRowGuard';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { CommentSheet } from '@/widgets/post/comments/CommentSheet';
import { reviewReplies } from '@/widgets/post/comments/reviewReplies';

type Said = Pick<Review, 'id' | 'createUser' | 'buyerNickName' | 'commentDetail' | 'agreeState'>;
/**
 * What an edit may touch; the type parameter of `change` keeps a list's further fields intact.
 */
type Counted = Pick<Review, 'agreeState' | 'agreeNumber' | 'replyNumber'>;

type Options = {
  productId: string;
  /** Whether a station looks, at what it buys or sells. */
  asStation: boolean;
  /**
   * Matters only for a customer's report, where it decides the receiver's role.
   */
  productSource?: number;
  /** Changes the review of this id wherever it's shown. */
  change: (id: string, edit: <Shown extends Counted>(review: Shown) => Shown) => void;
  /** Shows a like by loading anew, in place of `change`. */
  reload?: () => Promise<unknown>;
};

/**
 * What a person can do with a product's reviews: like, answer, report. The screen draws `sheets` and
 * hands the rest to its cards.
 */
export function useReviewActions({ productId, asStation, productSource, change, reload }: Options) {
  const { push } = useNav();
  const [menuOf, setMenuOf] = useState<Said>();
  const [threadOf, setThreadOf] = useState<Said>();
  const guarded = useRowGuard();

  const showLike = (id: string, agreeState: number) =>
    change(id, (review) => {
      // Compares as yes or no, so a missing state equals 0. A review that already shows the new
      // state keeps its count.
      if (!review.agreeState === !agreeState) return review;
      // Converted first, since a count may be text: '12' becomes 13, where adding 1 to the text
      // would give '121'.
      const agreeNumber = Math.trunc(Number(review.agreeNumber)) + (agreeState ? 1 : -1);
      return { ...review, agreeState, agreeNumber };
    });
  const like = useNewest(({ id, agreeState }: Said) =>
    guarded([id], async () => {
      const reply = await HttpClient.post('order/comment/productCommentAgreeOrCancel', {
        commentId: id,
        productId,
      });
      // On failure the menu stays open and the review unchanged.
      if (reply.state !== 200) return;
      // By now the menu may belong to another review, which must stay open.
      setMenuOf((shown) => (shown?.id === id ? undefined : shown));
      // The request doesn't say which state is wanted, so the reply's state is shown. If that is
      // missing, it is the opposite of the state at the press: 1 becomes 0.
      if (reload) await reload();
      else showLike(id, (reply.data.targetAgreeState ?? !agreeState) ? 1 : 0);
    }),
  );

  // The five fields that differ are typed from the page's own parameters; the rest is the same for
  // reviews and replies.
  const report = (
    said: Pick<
      Parameters<typeof push<'ReportPostPage'>>[1],
      'newsId' | 'newsUserNickName' | 'newsContent' | 'receiverId' | 'receiverRole'
    >,
  ) =>
    push('ReportPostPage', {
      ...said,
      senderRole: asStation ? roles.station : roles.customer,
      reportModule: 1,
      title: '举报评论',
      source: 'evaluate',
    });
  const reportReview = (review: Said) => {
    // Otherwise the menu would still be open on coming back from the report page.
    setMenuOf(undefined);
    report({
      newsId: review.id,
      newsUserNickName: review.buyerNickName,
      newsContent: review.commentDetail,
      receiverId: review.createUser,
      receiverRole: sellerRole(asStation, productSource),
    });
  };
  // The receiver's role comes with the reply, whereas a review's is worked out by `sellerRole`.
  const reportReply = (reply: ReviewReply) =>
    report({
      newsId: reply.id,
      newsUserNickName: reply.createUserNickName,
      newsContent: reply.commentReply,
      receiverId: reply.userId,
      receiverRole: reply.replyUserRole,
    });

  // `menuOf` is the review as it was when the menu opened, so the label doesn't follow later
  // changes; a like that succeeds closes the menu instead.
  const sheets = (
    <>
      {menuOf && (
        <ActionMenu
          actions={[
            {
              icon: 'icon_dianzan',
              label: menuOf.agreeState ? '已点赞' : '点赞',
              color: menuOf.agreeState ? colors.price : undefined,
              press: () => like(menuOf),
            },
            { icon: 'jubao1', label: '举报', press: () => reportReview(menuOf) },
          ]}
          onClose={() => setMenuOf(undefined)}
        />
      )}
      {threadOf && (
        <CommentSheet
          thread={reviewReplies(threadOf.id)}
          getLength={(replyNumber) => change(threadOf.id, (review) => ({ ...review, replyNumber }))}
          onReport={reportReply}
          onClose={() => setThreadOf(undefined)}
        />
      )}
    </>
  );
  return { like, openMenu: setMenuOf, openReplies: setThreadOf, sheets };
}

/** Who answers for a review: the supplier, the cloud store or the service station. */
function sellerRole(asStation: boolean, productSource: number | undefined) {
  // Comes first, so `productSource` is ignored for a station. Otherwise 0 gives 1, and any other
  // value, a missing one included, gives 5.
  if (asStation) return 2;
  return productSource === 0 ? 1 : 5;
}
