/*
 * Lists the customer reviews of one product page by page, one rating at a time, beneath its
 * summary and three tabs with review counts. The chosen rating is the list's query and goes out
 * with each page request, and the replies also supply the product and counts shown above the rows.
 * Likes, replies and the menu run through useReviewActions, which writes its edits back into
 * single rows of the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProductReview, ReviewedProduct } from '@/api/station/stationGoods';
import { hairline } from '@/core/look/ScreenScale';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { Screen } from '@/widgets/kit/page/Screen';
import { ReviewCard } from '@/widgets/product/reviews/ReviewCard';
import { useReviewActions } from '@/widgets/product/reviews/useReviewActions';
import { ProductSummary } from './ProductSummary';

/**
 * Maps a row to the field names the review actions take. The comment's own id is
 * `productCommentId`; the row's `id` becomes `createUser`, so mixing up the two would aim a like
 * or reply at the wrong id.
 */
const saidIn = ({ productCommentId, id, userName, comment, agreeState }: ProductReview) => ({
  id: productCommentId,
  createUser: id,
  buyerNickName: userName,
  commentDetail: comment,
  agreeState,
});

/** What customers say about one of the station's products, by rating. */
export default function OneEvaluatePage({ params: { productId } }: ScreenProps<'OneEvaluatePage'>) {
  // Serves as tab position and as the value sent: 0 is 好评, 1 中评, 2 差评. Reordering the tabs would
  // therefore change what each one asks for.
  const [commentType, setCommentType] = useState(0);
  // Undefined until a reply with counts arrives; the header, the tabs and the empty notice wait
  // for it.
  const [product, setProduct] = useState<ReviewedProduct>();
  const list = usePagedList({
    query: commentType,
    endLineFrom: 4,
    load: ({ pageSize, pageNum }) =>
      HttpClient.get('order/comment/manage/getProductComment', {
        productId,
        commentType,
        pageSize,
        pageNum,
      }),
    rows: (data) => data.commentList,
    keyOf: ({ productCommentId }: ProductReview) => productCommentId,
    // Data without the counts leaves the former product in place, so the header and tabs don't
    // vanish.
    onPage: (data) => 'favorableCommentNum' in data && setProduct(data),
  });
  // Undefined for an empty list. It moves on as pages are added, so the rounded foot stays with
  // the final row and the others get a divider.
  const last = useListed(list, ({ rows }) => rows.at(-1)?.productCommentId);
  const { like, openMenu, openReplies, sheets } = useReviewActions({
    productId,
    asStation: true,
    reload: list.reload,
    // Finds the row by id and not by position, so a late edit still reaches its review after a
    // reload has moved it. An id that is no longer listed changes nothing.
    change: (id, edit) =>
      list.change((rows) => rows.map((row) => (row.productCommentId === id ? edit(row) : row))),
  });

  // Pressing the tab already chosen starts the list again by hand, because setting the same
  // `commentType` would change no state.
  return (
    <Screen>
      <PagedList
        list={list}
        edge={space.edge}
        empty={!!product && { img: 'img_no_result', content: '暂无评价...' }}
        header={
          product && (
            <View style={styles.product}>
              <ProductSummary product={product} />
            </View>
          )
        }
        pinned={
          product && (
            <StatusTabs
              tabs={[
                { title: `好评(${product.favorableCommentNum})` },
                { title: `中评(${product.mediumCommentNum})` },
                { title: `差评(${product.negativeCommentNum})` },
              ]}
              chosen={commentType}
              choose={(at) => (at === commentType ? void list.start() : setCommentType(at))}
              accent={accents.station}
              darkTitle
              style={styles.tabs}
            />
          )
        }
      >
        {(review) => (
          <ReviewCard
            item={review}
            evaluateNavStyle={review.productCommentId === last ? styles.last : styles.divided}
            onClickDot={() => like(saidIn(review))}
            onClickComment={() => openReplies(saidIn(review))}
            onClickMore={() => openMenu(saidIn(review))}
          />
        )}
      </PagedList>
      {sheets}
    </Screen>
  );
}

const styles = StyleSheet.create({
  product: { margin: space.edge, borderRadius: 8, backgroundColor: colors.surface },
  tabs: {
    marginHorizontal: space.edge,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  divided: { borderBottomWidth: hairline, borderColor: colors.line },
  last: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
});
