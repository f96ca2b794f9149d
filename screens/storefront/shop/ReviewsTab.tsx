/*
 * Shows a station's ratings and, below them, its reviews, filtered by one chosen condition. Two
 * requests follow each other: the summary brings the ratings and the conditions, and only then is
 * `Reviews` mounted to page through the reviews themselves. The chosen condition id is the one
 * piece of state here; it marks the filter in the header and also serves as the list's query.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DataOf } from '@/api';
import type { StationRatings } from '@/api/shopping/storefront';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { LoadedPart } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { ReviewCard } from '@/widgets/product/reviews/ReviewCard';
import { ReviewConditions } from '@/widgets/product/reviews/ReviewConditions';
import { StarRatingView } from '@/widgets/product/StarRatingView';

type Props = { serviceStationId: string };

export function ReviewsTab({ serviceStationId }: Props) {
  const summary = useLoaded(() =>
    HttpClient.get('order/comment/serviceStationCommentInit', { serviceStationId }),
  );
  return (
    <LoadedPart loaded={summary}>
      {(loaded) => <Reviews serviceStationId={serviceStationId} summary={loaded} />}
    </LoadedPart>
  );
}

/**
 * Derived from the endpoint's own reply type, so a change there shows up here at compile time.
 */
type Summary = DataOf<'order/comment/serviceStationCommentInit'>;

function Reviews({ serviceStationId, summary }: Props & { summary: Summary }) {
  const conditions = summary.serviceStationCommentSearchConditionDtoList ?? [];
  // The first condition is chosen at the start. This relies on the summary being loaded before
  // `Reviews` mounts, because useState reads its initial value only once. A station without
  // conditions starts with an empty id, and the reviews are still asked for.
  const [chosen, setChosen] = useState(conditions[0]?.id ?? '');
  // `query` and the request's `searchConditionId` must both be `chosen`: the one tells the list
  // that it now shows something else, the other makes the server filter.
  const list = usePagedList({
    query: chosen,
    endLineFrom: 3,
    load: (page) =>
      HttpClient.get('order/comment/serviceStationCommentSearch', {
        ...page,
        serviceStationId,
        searchConditionId: chosen,
      }),
    rows: (data) => data.serviceStationOrderProductCommentSimpleDtoList,
    keyOf: ({ id }: { id: string }) => id,
  });
  return (
    <PagedList
      list={list}
      firstRows={4}
      empty={{ img: 'img_no_goods', content: '暂无评价' }}
      header={
        <>
          <Ratings {...summary.serviceStationRatingDto} />
          <ReviewConditions conditions={conditions} chosen={chosen} choose={setChosen} />
        </>
      }
    >
      {(review) => (
        <ReviewCard item={review} source="serviceStation" evaluateNavStyle={styles.review} />
      )}
    </PagedList>
  );
}

/**
 * Shows the figures as they came, without rounding. The stars need a number: "4.5" gives 4.5,
 * while a rating that is missing, unreadable or zero falls back to one star, so the stars and the
 * figure beside them can differ there.
 */
function Ratings({
  comprehensiveRating,
  productRating,
  packagingRating,
  deliveryRating,
}: StationRatings) {
  // The keys are the captions on screen, and Object.entries keeps the order in which they are
  // written, so this line also sets the order of the columns.
  const parts = { 商品: productRating, 包装: packagingRating, 配送评分: deliveryRating };
  return (
    <View style={styles.ratings}>
      <Text color="price" bold style={styles.overall}>
        {comprehensiveRating}
      </Text>
      <View style={styles.stars}>
        <Text variant="note">服务站综合评分</Text>
        <StarRatingView
          startLevel={Number(comprehensiveRating) || 1}
          color={colors.price}
          size={scaleSize(11)}
          isShowNum={false}
        />
      </View>
      {Object.entries(parts).map(([name, rating]) => (
        <View key={name} style={styles.part}>
          <Text variant="note">{name}</Text>
          <Text variant="large" bold>
            {rating}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ratings: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.edge,
    borderBottomWidth: 8,
    borderColor: colors.page,
  },
  overall: { fontSize: setSpText(32) },
  stars: { flex: 1, gap: 6, marginLeft: space.gap },
  part: { alignItems: 'center', gap: 2, marginLeft: 16 },
  review: { borderTopWidth: hairline, borderColor: colors.line },
});
