/*
 * Shows the title of a product and the introduction below it. In a purchase a button to collect
 * it, with a count, stands beside the title. Nothing is remembered here: the glyph, its colour and
 * the count are read from goods, so a tap shows once the page passes changed goods.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { countText } from '@/core/format/countText';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import type { Goods } from '../goods';

export function TitleBlock({ goods, collect }: { goods: Goods; collect: () => void }) {
  // A focusState of 0 gives the faint colour and, below, the glyph shoucang1; another value gives
  // the price colour and icon_shoucang. The two tests must stay alike.
  const tint = goods.focusState === 0 ? colors.textFaint : colors.price;
  // The label for screen readers has the number as it is, while the screen shows what countText
  // makes of it. The !! turns the introduction into a boolean, so that an empty string is not
  // itself put into the view, which takes no bare text.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={styles.title}>{goods.productTitle}</Text>
        {goods.purchase && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`收藏 ${goods.focusNum}`}
            hitSlop={10}
            style={styles.collect}
            onPress={collect}
          >
            <IconFont
              name={goods.focusState === 0 ? 'shoucang1' : 'icon_shoucang'}
              size={scaleSize(18)}
              color={tint}
            />
            <Text style={styles.count}>{countText(goods.focusNum)}</Text>
          </TouchableOpacity>
        )}
      </View>
      {!!goods.productIntroduction && (
        <Text style={styles.introduction}>{goods.productIntroduction}</Text>
      )}
    </View>
  );
}

/**
 * The title takes the width that is left and wraps, while the collect button keeps its own size.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 12, paddingVertical: 10, backgroundColor: colors.surface },
  row: { flexDirection: 'row' },
  title: {
    flex: 1,
    fontSize: type.large,
    lineHeight: scaleSize(23),
    fontWeight: 'bold',
    color: colors.text,
  },
  collect: { alignItems: 'center', marginLeft: 16 },
  count: { marginTop: 2, fontSize: type.note, color: colors.textFaint },
  introduction: {
    marginTop: 4,
    fontSize: type.small,
    lineHeight: scaleSize(18),
    color: colors.textFaint,
  },
});
