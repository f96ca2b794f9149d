/*
 * Heads a card with the number of reviews and the share of good ones, and puts the latest under
 * it. The goods carry one snapshot for purchases and another for customers; once the right one is
 * picked, both are drawn alike. A tap on the card opens the full list, while actions on a single
 * review are handed to the page through callbacks.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import type { Review } from '@/api/shopping/product';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { ReviewCard } from '@/widgets/product/reviews/ReviewCard';
import type { Goods } from '../goods';
import { BlockTitle } from './BlockTitle';
import { InfoCard } from './DetailInfoRow';

type Props = {
  goods: Goods;
  /**
   * This and the next two callbacks get the review that was tapped; no copy of it is kept or
   * changed here.
   */
  like: (review: Review) => void;
  openReplies: (review: Review) => void;
  openMenu: (review: Review) => void;
};

/** The newest of what buyers say; a tap shows the rest. */
export function ReviewsPreview({ goods, like, openReplies, openMenu }: Props) {
  const { push } = useNav();
  // Either snapshot may be missing; the fallback below then gives a total of 0 and no reviews.
  const shown = goods.purchase
    ? goods.supplierProductCommentSnapshotDto
    : goods.orderProductCommentSnapshotDto;
  const { positiveRateStr, commentTotalAmount = 0, latestOrderProductComment } = shown ?? {};
  // Takes one review, a list or nothing, and makes a list of it: a single one is wrapped, [[a, b]]
  // flattens to [a, b], and [[]] flattens to [].
  const latest = [latestOrderProductComment ?? []].flat();
  // A purchase is told apart by source; the productSource is passed on for customers alone.
  const openAll = () =>
    push('AllEvaluatePage', {
      productId: goods.asked.productId,
      source: goods.purchase ? 'purchase' : '',
      productSource: goods.purchase ? undefined : goods.productSource,
    });
  // With a total of 0 the tap, the arrow and the note go, and 暂无评价 appears. In a purchase 查看更多 is
  // added from the fourth review on, so a total of 3 does not show it.
  return (
    <InfoCard>
      <TouchableOpacity activeOpacity={0.9} disabled={commentTotalAmount === 0} onPress={openAll}>
        <BlockTitle
          title="评价"
          note={commentTotalAmount > 0 && positiveRateStr ? `好评度 ${positiveRateStr}` : undefined}
          more={`共${commentTotalAmount}条评价`}
          opens={commentTotalAmount > 0}
        />
        {commentTotalAmount === 0 && <Text style={styles.none}>暂无评价</Text>}
        {latest.map((review, index) => (
          <ReviewCard
            key={review.id}
            item={review}
            source="P_D"
            evaluateNavStyle={index > 0 && styles.next}
            onClickDot={() => like(review)}
            onClickComment={() => openReplies(review)}
            onClickMore={() => openMenu(review)}
          />
        ))}
        {goods.purchase && commentTotalAmount > 3 && <Text style={styles.more}>查看更多</Text>}
      </TouchableOpacity>
    </InfoCard>
  );
}

/**
 * next draws the line between two reviews, so it is given from the second card on.
 */
const styles = StyleSheet.create({
  none: {
    paddingBottom: scaleSize(20),
    paddingTop: scaleSize(8),
    fontSize: type.body,
    color: colors.textFaint,
    textAlign: 'center',
  },
  next: { borderTopWidth: hairline, borderColor: colors.line },
  more: {
    paddingVertical: 10,
    borderTopWidth: hairline,
    borderColor: colors.line,
    fontSize: type.body,
    color: colors.textSoft,
    textAlign: 'center',
  },
});
