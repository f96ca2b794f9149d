import { StyleSheet, View } from 'react-native';

import { iconGlyphMap } from '@/core/look/iconGlyphMap';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';

type Props = {
  /** 0 to 10, two points to a star. */
  startLevel?: number | string | null;
  color?: string;
  size?: number;
  marginRight?: number;
  /** Whether the score, halved, follows the stars. */
  isShowNum?: boolean;
};

/** How many stars a level has, and whether the last is a half one. */
export function starsOf(startLevel: Props['startLevel']) {
  const level = Math.trunc(parseFloat(String(startLevel)));
  if (!(level > 0)) return { count: 0, half: false };
  return level > 10
    ? { count: 5, half: true }
    : { count: Math.ceil(level / 2), half: level % 2 === 1 };
}

const full = String.fromCodePoint(iconGlyphMap.icon_pingjia);
const halfFull = String.fromCodePoint(iconGlyphMap.icon_pingjia_1);

/** The stars are one text, since long lists have many of them. */
export function StarRatingView({
  startLevel,
  color = '#FF645E',
  size = scaleSize(10),
  marginRight = 4,
  isShowNum = true,
}: Props) {
  const { count, half } = starsOf(startLevel);
  return (
    <View style={styles.row} accessibilityLabel={count ? `${Number(startLevel) / 2}星` : undefined}>
      {count > 0 && (
        <Text
          aria-hidden
          style={[
            styles.stars,
            { fontSize: size, lineHeight: size, letterSpacing: marginRight, color },
          ]}
        >
          {full.repeat(count - Number(half)) + (half ? halfFull : '')}
        </Text>
      )}
      {isShowNum && count > 0 && (
        <Text style={styles.score}>{(Number(startLevel) / 2).toFixed(1)}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stars: { fontFamily: 'iconfont' },
  row: { flexDirection: 'row', alignItems: 'center' },
  score: {
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: '#FF8480',
    fontSize: setSpText(9),
    lineHeight: scaleSize(13),
    color: colors.textOnAccent,
    overflow: 'hidden',
  },
});
