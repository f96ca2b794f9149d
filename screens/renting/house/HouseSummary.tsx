/*
 * Lays out one house as a touchable row (cover at the left, lines of text beside it) with an
 * optional corner on top. The caller decides what differs between lists: the tags, the facts line,
 * the fallback cover and the action on a press. The rest is worked out from the house through
 * `houseFacts`. Nothing is kept between renders, so a changed house in the caller's list shows at
 * once.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { ListedHouse } from '@/api/renting/houses';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { bar, coverOf, factsOf, titleOf, type HouseTag, type TagTone } from './houseFacts';

type Props = {
  house: ListedHouse;
  /**
   * Drawn in the order given, on one line that doesn't wrap: what runs past the edge is cut off,
   * so the tags that matter most go first.
   */
  tags: readonly HouseTag[];
  /**
   * Answers a press on the row only. The corner is a sibling of the touchable, so its buttons
   * don't set this off as well.
   */
  onPress: () => void;
  /** The line under the title, in place of layout, floor and area. */
  facts?: string;
  /** For a house without photos; the cover stays grey without it. */
  emptyCover?: 'home_ad' | 'icon_logo';
  /** At the right of the price: buttons, a time. */
  corner?: ReactNode;
  /** Stamps the house as no longer to be had. */
  expired?: boolean;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
};

/** What every card of a house shows: cover, title, facts, tags and rent. */
export function HouseSummary(props: Props) {
  // `facts` replaces the whole line, and even an empty string counts as given. Only the default
  // line gets a closing bar: 2 rooms, 1 parlour, 1 bathroom, floor 3 and 80 ㎡ read "2室1厅1卫 | 3楼 |
  // 80㎡ | ".
  const { house, tags, onPress, facts, emptyCover, corner, expired, style } = props;
  const cover = coverOf(house);
  return (
    <View style={[styles.card, style]}>
      <DebouncedTouchable Click={onPress} style={styles.row}>
        <View style={[styles.cover, styles.coverGround]}>
          {cover ? (
            <Picture uri={cover} style={styles.cover} />
          ) : (
            emptyCover && <Image source={pictures[emptyCover]} style={styles.cover} />
          )}
        </View>
        <View style={styles.lines}>
          <Text variant="title" bold numberOfLines={1}>
            {titleOf(house)}
          </Text>
          <Text variant="small" color="faint" numberOfLines={1}>
            {facts ?? factsOf(house) + bar}
          </Text>
          <View style={styles.tags}>
            {tags.map(({ text, tone }, index) => (
              <Text key={index} variant="tiny" style={[styles.tag, tones[tone]]}>
                {text}
              </Text>
            ))}
          </View>
          <Text variant="large" color="price" bold>
            ¥{house.houseRent}
            <Text variant="note" color="price" style={styles.unit}>
              /月
            </Text>
          </Text>
        </View>
        {expired && (
          <Image accessibilityLabel="已失效" source={pictures.img_expired} style={styles.stamp} />
        )}
      </DebouncedTouchable>
      {!!corner && <View style={styles.corner}>{corner}</View>}
    </View>
  );
}

/**
 * The `satisfies` clause makes a tone that is added to `TagTone` without colours here a type
 * error, instead of a tag without style.
 */
const tones = StyleSheet.create({
  blue: { color: accents.errand.main, backgroundColor: '#CEDBFF' },
  red: { color: colors.price, backgroundColor: '#FED5D5' },
  green: { color: accents.renting.main, backgroundColor: accents.renting.pale },
  grey: { color: colors.textSoft, backgroundColor: colors.line },
  station: { color: '#356CD5', backgroundColor: '#CEDDFE' },
} satisfies Record<TagTone, object>);

/**
 * Shared by the grey ground and the picture on it, so the text beside them doesn't shift when a
 * photo is missing.
 */
const side = scaleSize(104);

/**
 * The stamp and the corner are placed absolutely and take no room from the lines. `box-none` on
 * the corner lets a touch between its buttons through to the row beneath.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: colors.surface },
  row: { flexDirection: 'row', gap: space.edge, padding: space.edge },
  cover: { width: side, height: side, borderRadius: 4 },
  coverGround: { backgroundColor: colors.line },
  lines: { flex: 1, justifyContent: 'space-between' },
  tags: { flexDirection: 'row', gap: scaleSize(6), overflow: 'hidden' },
  tag: { paddingHorizontal: scaleSize(6), paddingVertical: 2, borderRadius: 2, overflow: 'hidden' },
  unit: { fontWeight: 'normal' },
  stamp: {
    position: 'absolute',
    top: scaleSize(40),
    right: space.edge,
    width: scaleSize(61.5),
    height: scaleSize(48.5),
  },
  corner: {
    position: 'absolute',
    right: space.edge,
    bottom: space.edge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    height: scaleSize(22),
    pointerEvents: 'box-none',
  },
});
