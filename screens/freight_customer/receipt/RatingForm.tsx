/*
 * Edits a rating that the parent holds; neither the stars nor the remark are kept here. A change
 * goes out through onChange as a whole new rating, with the other field copied from the one passed
 * in.
 */
import { StyleSheet, View } from 'react-native';

import type { Rating } from '@/api/delivery/deliveryTracking';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { StarRatingBar } from '@/widgets/kit/forms/StarRatingBar';

/**
 * orderStar is twice the number of stars, so 10 means five and a choice of four is sent as 8.
 */
export const bestRating: Rating = { orderStar: 10, orderEvaluation: '' };

type Props = {
  /**
   * Has to be the rating last given to onChange. With an older one, typing a remark would bring
   * back the earlier stars.
   */
  rating: Rating;
  onChange: (rating: Rating) => void;
  /** For the remark. */
  rule?: (typed: string) => string;
};

/** Stars and a remark for a driver or a rider. */
export const RatingForm = ({ rating, onChange, rule }: Props) => (
  <View style={styles.form}>
    <Text variant="body" color="soft">
      您的评价是对司机最大的肯定
    </Text>
    <StarRatingBar selectIndex={(stars) => onChange({ ...rating, orderStar: 2 * stars })} />
    <CountedInput
      text={rating.orderEvaluation}
      rule={rule}
      maxLength={30}
      height={scaleSize(60)}
      returnEnds
      placeholder="请输入你想说的话..."
      style={styles.remark}
      onChangeText={(orderEvaluation) => onChange({ ...rating, orderEvaluation })}
    />
  </View>
);

const styles = StyleSheet.create({
  form: { alignItems: 'center', gap: scaleSize(18), paddingVertical: scaleSize(16) },
  remark: { alignSelf: 'stretch' },
});
