/*
 * Draws two doors side by side: three deals with prices and a countdown on the left, two chosen
 * goods on the right. One request fills both halves, while the headings and the countdown don't
 * wait for it. All measures derive from the screen's width, so that five equal columns fit into
 * the box, three on the left and two on the right.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { CountdownView } from '@/widgets/kit/text/CountdownView';

/** Today's deals beside the selected list. */
export function DealsBox() {
  const { open } = useNav();
  // Until the reply comes, or if it brings no lists, both picture rows are empty. The `goods`
  // style gives them a fixed height, so the box doesn't grow when pictures arrive.
  const { data } = useLoaded(() => HttpClient.get('product/homeActivity', {}));
  return (
    <View style={styles.box}>
      <DebouncedTouchable style={styles.half} Click={() => open('ShoppingActivities')}>
        <View style={styles.heading}>
          <Text variant="title" bold>
            今日血拼
          </Text>
          <UntilMidnight />
        </View>
        <Text variant="note">每天0时 开始更新</Text>
        <View style={[styles.goods, styles.three]}>
          {data?.lowPriceProductDtoList?.slice(0, 3).map((deal, index) => (
            <View key={index} style={styles.deal}>
              <Picture uri={deal.productPictureUrl} style={styles.picture} />
              <Text variant="small" color="price" bold numberOfLines={1}>
                ￥{deal.productPriceStr}
              </Text>
              <Text variant="tiny" numberOfLines={1} style={styles.crossed}>
                {deal.crossedPriceStr && `￥${deal.crossedPriceStr}`}
              </Text>
            </View>
          ))}
        </View>
      </DebouncedTouchable>
      <DebouncedTouchable style={[styles.half, styles.right]} Click={() => open('SelectedListing')}>
        <View style={styles.heading}>
          <Text variant="title" bold>
            精选清单
          </Text>
        </View>
        <Text variant="note">品质好货 任你挑选</Text>
        <View style={styles.goods}>
          {data?.carefullyChosenProductDtoList?.slice(0, 2).map((chosen, index) => (
            <Picture key={index} uri={chosen.productPictureUrl} style={styles.tall} />
          ))}
        </View>
      </DebouncedTouchable>
    </View>
  );
}

// The count ends a second before the day does.
const endOfDay = () => format(now() + 2000, 'yyyy-M-d 23:59:59');

/**
 * Counts down to the end of the current day and starts again by itself. When the count ends at
 * 23:59:59, the old day still has a second to go, so `endOfDay` looks two seconds ahead: that is
 * 00:00:01 of the next day, and formatting it gives the next day's 23:59:59. Without the shift the
 * same date would come out, the state wouldn't change and the count would stay at its end.
 */
function UntilMidnight() {
  // The function itself is passed, so React calls it for the first render only, and later dates
  // come from `onEnd`.
  const [date, setDate] = useState(endOfDay);
  return (
    <CountdownView
      date={date}
      source={1}
      onEnd={() => setDate(endOfDay())}
      btnBox={styles.digitsBox}
      defaultTime={styles.digits}
      defaultColon={styles.colon}
    />
  );
}

const [inset, gap] = [10, 5];
/**
 * A fifth of what the box has left after its margins of 12 a side, four insets, three gaps (two on
 * the left, one on the right) and 1 for the dividing line. At 375 this is (375 - 24 - 40 - 15 - 1)
 * / 5 = 59.
 */
const side = (SCREEN_WIDTH - 24 - 4 * inset - 3 * gap - 1) / 5;
/**
 * Room for the two price lines below a deal's picture. The tall pictures on the right add the same
 * amount, so both halves end at the same height.
 */
const priceLines = scaleSize(34);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    marginTop: space.gap,
    marginHorizontal: 12,
    paddingVertical: inset,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  half: { paddingHorizontal: inset },
  right: { flex: 1, borderLeftWidth: hairline, borderColor: colors.line },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, height: scaleSize(24) },
  goods: { flexDirection: 'row', gap, height: side + priceLines, marginTop: 8 },
  three: { width: 3 * side + 2 * gap },
  deal: { alignItems: 'center', justifyContent: 'space-between', width: side },
  picture: { width: side, height: side, borderRadius: 4 },
  tall: { width: side, height: side + priceLines, borderRadius: 4 },
  crossed: { textDecorationLine: 'line-through' },
  digitsBox: { paddingHorizontal: 1, backgroundColor: colors.price },
  digits: { fontSize: type.note, lineHeight: scaleSize(16), color: colors.textOnAccent },
  colon: { fontSize: type.note, color: colors.price },
});
