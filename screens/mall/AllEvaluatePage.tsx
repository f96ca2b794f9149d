/*
 * Loads the conditions by which a product's reviews can be narrowed, then shows them as tabs above
 * a paged list. The chosen condition's id is the list's query and goes with each page request.
 * Likes, menus and replies run through useReviewActions, which edits the loaded rows by way of the
 * list.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Review, ReviewCondition } from '@/api/product';
import { HttpClient } from '@/core/net/HttpClient';
import type { ScreenProps } from '@/core/navigation/screen';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useLeave } from '@/core/navigation/useLeave';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ReviewCard } from '@/widgets/product/ReviewCard';
import { useReviewActions } from './useReviewActions';

type Props = ScreenProps<'AllEvaluatePage'>;

/** Every review of a product, by what it says. */
export default function AllEvaluatePage({ params }: Props) {
  // The list below is mounted only with the loaded conditions, so it can take its first choice
  // from them.
  const conditions = useLoaded(() =>
    HttpClient.get('order/comment/productCommentSearchConditionInit', {
      productId: params.productId,
    }),
  );
  useLeave(params.refresh);
  return (
    <Screen loaded={conditions}>{(all) => <Reviews params={params} conditions={all} />}</Screen>
  );
}

type ReviewsProps = Pick<Props, 'params'> & { conditions: readonly ReviewCondition[] };

function Reviews({ params, conditions }: ReviewsProps) {
  const { productId, source, productSource } = params;
  // Read once, at mounting: the first condition is chosen, or an empty id where there are none, in
  // which case the row of tabs is left out as well.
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
    purchase: source === 'purchase',
    productSource,
    // Replaces just the review with this id and keeps the other objects as they are, so an edit
    // needs no reload.
    change: (id, edit) =>
      list.change((reviews) => reviews.map((review) => (review.id === id ? edit(review) : review))),
  });
  const choose = (id: string) => {
    setChosen(id);
    // Setting the same id again changes no state, and so no query; the list has to be started by
    // hand for a second press to refresh it. Another id reaches the list as its new query.
    if (id === chosen) void list.start();
  };
  return (
    <>
      {conditions.length > 0 && (
        <View style={styles.conditions}>
          {conditions.map((condition) => (
            <Condition
              key={condition.id}
              condition={condition}
              chosen={condition.id === chosen}
              choose={choose}
            />
          ))}
        </View>
      )}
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

type ConditionProps = {
  condition: ReviewCondition;
  chosen: boolean;
  choose: (id: string) => void;
};

/**
 * Reports its id when pressed and holds no state, so the choice lives only in the parent. The
 * no-break spaces keep the count on the same line as the name.
 */
function Condition({ condition, chosen, choose }: ConditionProps) {
  const { id, searchConditionName, commentNumber } = condition;
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={chosen}
      activeOpacity={0.7}
      style={[styles.condition, chosen && styles.chosen]}
      onPress={() => choose(id)}
    >
      <Text style={[styles.conditionText, chosen && styles.chosenText]}>
        {searchConditionName}
        {'\u00a0\u00a0'}
        {commentNumber}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * A condition's radius of 14 is half its height of 28, which gives it round ends. The chosen
 * styles come later in the style arrays and so override the plain colours.
 */
const styles = StyleSheet.create({
  conditions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: colors.surface,
  },
  condition: {
    justifyContent: 'center',
    height: scaleSize(28),
    paddingHorizontal: 12,
    borderRadius: scaleSize(14),
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: colors.price },
  conditionText: { fontSize: setSpText(12), color: colors.textSoft },
  chosenText: { color: colors.textOnAccent },
});
