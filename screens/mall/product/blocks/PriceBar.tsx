/*
 * Shows what a product costs in one of three layouts, picked by the kind that priceOf returns:
 * steps by quantity, a plain amount or range, or a coloured bar for an activity. The amounts and
 * the choice of kind come from priceOf; this code adds signs, sizes and the time that is left.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { CountdownView } from '@/widgets/kit/text/CountdownView';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { priceOf, type Goods } from '../goods';

/**
 * The space after the sign does not break, so the sign cannot be parted from its amount at the end
 * of a line.
 */
const sign = '¥\u00a0';
const large = setSpText(24);
const small = type.label;

/** `chosenPrice` is that of the specification that a customer has chosen. */
export function PriceBar({ goods, chosenPrice }: { goods: Goods; chosenPrice?: string }) {
  // The chosen price goes in before priceOf decides, in a copy, so the goods stay untouched. If
  // the goods say 12.00 and the choice costs 15.00, priceOf sees 15.00. A purchase ignores the
  // choice.
  const price = priceOf(
    goods.purchase || !chosenPrice ? goods : { ...goods, productPriceStr: chosenPrice },
  );
  // A step from 10 to 49 reads 10~49个 under its amount. The start of a step is its key, so no two
  // steps may begin at the same count.
  if (price.kind === 'ladder') {
    return (
      <View style={[styles.plain, styles.steps]}>
        {price.steps.map(({ amount, from, to }) => (
          <View key={from}>
            <MoneyText amount={amount} sign={sign} size={setSpText(20)} small={small} />
            <Text style={styles.count}>
              {from}~{to}个
            </Text>
          </View>
        ))}
      </View>
    );
  }
  // A second amount makes this a range: its sign is the tilde, so 10 and 20 read as ¥ 10~20.
  if (price.kind === 'plain') {
    return (
      <View style={styles.plain}>
        <MoneyText amount={price.amount} sign={sign} size={large} small={small} />
        {price.upTo && <MoneyText amount={price.upTo} sign="~" size={large} small={small} />}
      </View>
    );
  }
  // With the other two kinds returned above, TypeScript knows that these fields exist. Without an
  // endTime the bar says that the activity has no end, in place of a countdown.
  const { amount, name, endTime } = price;
  return (
    <ImageBackground
      source={goods.purchase ? pictures.icon_fw_sp_bg : pictures.bg_price}
      resizeMode="stretch"
      style={styles.activity}
    >
      <MoneyText amount={amount} sign={sign} size={large} small={small} style={styles.white} />
      {goods.purchase && (
        <View style={styles.mark}>
          <Image source={pictures.icon_fw_sp_act} style={styles.markPicture} />
        </View>
      )}
      {name && (
        <Text numberOfLines={1} style={styles.badge}>
          {name}
        </Text>
      )}
      <View style={styles.end}>
        {endTime ? (
          <>
            <Text style={styles.endText}>距活动结束</Text>
            <CountdownView
              date={endTime}
              source={1}
              btnBox={styles.box}
              defaultTime={styles.time}
              defaultColon={styles.colon}
            />
          </>
        ) : (
          <Text style={styles.endText}>活动长期有效</Text>
        )}
      </View>
    </ImageBackground>
  );
}

/**
 * The automatic left margin of end pushes the time to the right edge, and the badge may shrink, so
 * a long name gives way to it.
 */
const styles = StyleSheet.create({
  plain: {
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingHorizontal: 12,
    paddingTop: 12,
    backgroundColor: colors.surface,
  },
  steps: { gap: scaleSize(28) },
  count: { marginTop: 2, fontSize: type.note, color: colors.textFaint },
  activity: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(60),
    paddingHorizontal: 12,
  },
  white: { color: '#fff' },
  mark: { marginLeft: 10, borderRadius: 4, backgroundColor: '#fff' },
  markPicture: { width: 58, height: 20 },
  badge: {
    flexShrink: 1,
    marginLeft: 10,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: hairline,
    borderColor: '#fff',
    borderRadius: 3,
    fontSize: type.note,
    color: '#fff',
  },
  end: { marginLeft: 'auto', alignItems: 'flex-end', gap: 4 },
  endText: { fontSize: type.note, color: '#fff' },
  box: { minWidth: 20, alignItems: 'center', backgroundColor: '#fff' },
  time: { fontSize: type.small, color: colors.price },
  colon: { fontSize: type.small, color: '#fff' },
});
