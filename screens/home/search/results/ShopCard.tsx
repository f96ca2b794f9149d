/*
 * Lays out one shop for the result lists: a head with picture, name, score and figures, then a row
 * of tiles, then an optional foot. What differs between stations and cloud stores comes in as
 * nodes and ready text, so this card knows neither kind. The tile size is computed once from the
 * screen's width and shared with the callers, whose tiles must match it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { clip } from '@/core/format/clip';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { StarRatingView } from '@/widgets/product/StarRatingView';

type Props = {
  /**
   * When absent, an empty disc of the same size takes its place and the texts stay aligned.
   */
  picture?: string;
  name: string;
  /** 0 to 10. */
  score: number;
  /** After the score. */
  figures: string;
  /**
   * Sits inside the pressable head, so a plain label here is pressed along with it.
   */
  right: ReactNode;
  /** Three fit side by side. */
  tiles: readonly ReactNode[];
  foot?: ReactNode;
  /**
   * Runs for the head alone. Tiles and foot lie outside it, and a tile brings its own press.
   */
  onPress: () => void;
};

/**
 * Used as the card's padding, and counted again in `tileSide` for the space outside the card. The
 * result lists pass an `edge` of 12 to match.
 */
const inset = 12;
const gap = 6;
/**
 * What is left after four insets (list edge and card padding, on both sides) and the two gaps
 * between three tiles. On a screen 375 wide: 375 - 48 - 12 = 315, so 105 each. A fourth tile would
 * not fit, hence the cut to three below.
 */
export const tileSide = (SCREEN_WIDTH - 4 * inset - 2 * gap) / 3;

/** A station or a cloud store among the results. */
export function ShopCard({ picture, name, score, figures, right, tiles, foot, onPress }: Props) {
  // An empty tile list leaves its row out altogether, so the card's gap isn't spent on nothing.
  return (
    <View style={styles.card}>
      <DebouncedTouchable style={styles.head} Click={onPress}>
        {picture ? <Picture uri={picture} style={styles.sign} /> : <View style={styles.sign} />}
        <View style={styles.texts}>
          <Text variant="label" bold>
            {clip(name, 8)}
          </Text>
          <View style={styles.figures}>
            <StarRatingView
              startLevel={score}
              color={colors.price}
              size={scaleSize(9.5)}
              marginRight={1}
              isShowNum={false}
            />
            <Text variant="note" numberOfLines={1} style={styles.shrinks}>
              <Text color="price">{` ${score}分 `}</Text>
              {figures}
            </Text>
          </View>
        </View>
        {right}
      </DebouncedTouchable>
      {tiles.length > 0 && <View style={styles.tiles}>{tiles.slice(0, 3)}</View>}
      {foot}
    </View>
  );
}

export const TilePicture = ({ uri }: { uri: string }) => <Picture uri={uri} style={styles.tile} />;

/**
 * Half of it is the radius that makes the picture round.
 */
const sign = scaleSize(40);

/**
 * `texts` takes the width that the picture and `right` leave over. `shrinks` lets the figures give
 * way beside the stars, so a long line is cut short instead of pushing outwards.
 */
const styles = StyleSheet.create({
  card: {
    gap: space.gap,
    marginBottom: space.gap,
    padding: inset,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { width: sign, height: sign, borderRadius: sign / 2, backgroundColor: colors.page },
  texts: { flex: 1, gap: 3 },
  figures: { flexDirection: 'row', alignItems: 'center' },
  shrinks: { flexShrink: 1 },
  tiles: { flexDirection: 'row', gap },
  tile: { width: tileSide, height: tileSide, borderRadius: 6, backgroundColor: colors.page },
});
