/*
 * Draws the card in which one product is rated, with its stars, text, photos and the choice to
 * stay anonymous. The card keeps no state: what it shows comes from the draft, and an edit goes
 * back through change with the product's id and a function that returns just the altered fields.
 * ScoreRow is also used outside the card, for scores that concern the order as a whole.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { GoodsToRate } from '@/api/shopping/evaluation';
import { withinUnits } from '@/core/input/typedText';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { StarRatingBar } from '@/widgets/kit/forms/StarRatingBar';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { OrderCard } from '@/widgets/order/OrderCard';
import { OrderPhotos } from '@/widgets/order/OrderPhotos';
import { longestText, phraseOf, type Draft } from './evaluations';

type ScoreProps = { label: string; stars: number; choose: (stars: number) => void };

/**
 * Ties the stars to a phrase for the chosen number. The label names the group as well, so that
 * several rows on one page can be told apart by assistive technology.
 */
export function ScoreRow({ label, stars, choose }: ScoreProps) {
  return (
    <View role="group" aria-label={label} style={styles.score}>
      <Text variant="label">{label}</Text>
      <StarRatingBar size={scaleSize(22)} widths={scaleSize(166)} selectIndex={choose} />
      <Text variant="small" color="faint">
        {phraseOf(stars)}
      </Text>
    </View>
  );
}

type Props = {
  /**
   * The id is the key of the draft, and it has to be set by whoever loads the goods.
   */
  goods: GoodsToRate & { id: string };
  draft: Draft;
  /** A follow-up has no stars. */
  scored: boolean;
  /**
   * The edit receives the current draft and returns only what changes. Photos rely on this: their
   * edit is applied to the pictures held at that moment, not to those this card was last drawn
   * with.
   */
  change: (id: string, edit: (draft: Draft) => Partial<Draft>) => void;
};

export function RatedProduct({ goods, draft, scored, change }: Props) {
  const { id } = goods;
  const { text, anonymous } = draft;
  // An empty address counts as missing too, which ?? would let through. With neither picture the
  // image is left out and the names take the whole row.
  const picture = goods.productMainPictureUrl || goods.productStockPictureUrl;
  // Text typed or pasted goes through withinUnits with the previous text and longestText, the same
  // limit the input gets as its maxLength.
  return (
    <OrderCard style={styles.card}>
      <View style={styles.row}>
        {!!picture && <Picture uri={picture} style={styles.picture} />}
        <View style={styles.names}>
          <Text variant="body" bold numberOfLines={1}>
            {goods.productTitle}
          </Text>
          <Text variant="note">{goods.productAttribute}</Text>
        </View>
      </View>
      {scored && (
        <ScoreRow
          label="商品描述"
          stars={draft.stars}
          choose={(stars) => change(id, () => ({ stars }))}
        />
      )}
      <CountedInput
        returnEnds
        placeholder="全方位的介绍，可以帮助更多想买的人..."
        height={scaleSize(57)}
        maxLength={longestText}
        count={text.length}
        text={text}
        onChangeText={(typed) =>
          change(id, () => ({ text: withinUnits(text, typed, longestText) }))
        }
      />
      <OrderPhotos
        addTile="first"
        pictures={draft.pictures}
        change={(edit) => change(id, ({ pictures }) => ({ pictures: edit(pictures) }))}
      />
      <View style={styles.score}>
        <Pressable
          role="checkbox"
          aria-checked={anonymous}
          hitSlop={12}
          style={styles.anonymous}
          onPress={() => change(id, () => ({ anonymous: !anonymous }))}
        >
          <RoundMark tick on={anonymous} size={scaleSize(16)} />
          <Text variant="body">匿名评价</Text>
        </Pressable>
        <Text variant="note">匿名不展示头像及昵称</Text>
      </View>
    </OrderCard>
  );
}

/**
 * The score style serves both the star rows and the anonymous row, so a change to it moves both.
 */
const styles = StyleSheet.create({
  card: { gap: space.edge, paddingVertical: space.edge },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.gap },
  picture: {
    width: scaleSize(51),
    height: scaleSize(51),
    borderRadius: 6,
    backgroundColor: colors.page,
  },
  names: { flex: 1, gap: 6 },
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scaleSize(28),
  },
  anonymous: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
