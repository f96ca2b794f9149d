/*
 * Shows the reviews of a product under a row of conditions to filter by. The conditions load
 * first, and `Reviews` is mounted only once they are there, so its state can start from the first
 * one. The chosen id is the list's query, while likes and other actions change single reviews in
 * the rows already loaded.
 */
import { useState } from 'react';

import type { Review, ReviewCondition } from '@/api/shopping/product';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { ReviewCard } from '@/widgets/product/reviews/ReviewCard';
import { ReviewConditions } from '@/widgets/product/reviews/ReviewConditions';
import { useReviewActions } from '@/widgets/product/reviews/useReviewActions';

type Props = ScreenProps<'AllEvaluatePage'>;

/** Every review of a product, by what it says. */
export default function AllEvaluatePage({ params }: Props) {
  const conditions = useLoaded(() =>
    HttpClient.get('order/comment/productCommentSearchConditionInit', {
      productId: params.productId,
    }),
  );
  return (
    <Screen loaded={conditions}>{(all) => <Reviews params={params} conditions={all} />}</Screen>
  );
}

type ReviewsProps = Pick<Props, 'params'> & { conditions: readonly ReviewCondition[] };

function Reviews({ params, conditions }: ReviewsProps) {
  const { productId, source, productSource } = params;
  // Read at mount only: conditions that arrive later do not move the choice. An empty list of
  // conditions leaves an empty id.
  const [chosen, setChosen] = useState(conditions[0]?.id ?? '');
  const list = usePagedList({
    query: chosen,
    endLineFrom: 6,
    load: (page) =>
      HttpClient.get('order/comment/productCommentSearch', {
        productId,
        searchConditionId: chosen,
        ...page,
      }),
    rows: (data) => data.orderProductCommentSimpleDtoList,
    keyOf: ({ id }: Review) => id,
  });
  const { like, openMenu, openReplies, sheets } = useReviewActions({
    productId,
    asStation: source === 'purchase',
    productSource,
    // Only the review with this id is replaced, the others stay the same objects; an id that is
    // not among the loaded rows changes nothing.
    change: (id, edit) =>
      list.change((reviews) => reviews.map((review) => (review.id === id ? edit(review) : review))),
  });
  const choose = (id: string) => {
    setChosen(id);
    // Setting the same id again changes no state, so the query stays and the list would not move;
    // it is started by hand. Another id changes the query, which begins the list anew.
    if (id === chosen) void list.start();
  };
  return (
    <>
      <ReviewConditions
        conditions={conditions}
        chosen={chosen}
        choose={choose}
        between={'\u00a0\u00a0'}
      />
      <PagedList list={list} gap={8} empty={{ img: 'img_no_order', content: '暂无内容...' }}>
        {(review) => (
          <ReviewCard
            item={review}
            onClickDot={() => like(review)}
            onClickComment={() => openReplies(review)}
            onClickMore={() => openMenu(review)}
          />
        )}
      </PagedList>
      {sheets}
    </>
  );
}
