/*
 * Draws a product as a card with its picture on the left and its texts on the right, for several
 * lists whose records fill different fields. `source` picks the variant, and with it the measures,
 * the price's form, the sales wording and the foot; stars and buyers appear in the mall's card
 * alone. `ProductCard` gets its measures from `sizes` and its wording from `salesOf` and `footOf`,
 * all of which work from their arguments and keep no state.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { hairline, scaleSize, SCREEN_WIDTH, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { StarRatingView } from './StarRatingView';

/**
 * Numbers may arrive as text, so code that compares one has to convert it first.
 */
type Value = string | number | null;

/** What the lists' records have in common; each kind of list fills its own fields. */
export type ProductRecord = {
  productMainPicture?: string | null;
  productPictureUrl?: string | null;
  productTitle?: string | null;
  productScore?: Value;
  price?: Value;
  productPriceStr?: Value;
  productPrice?: Value;
  totalOrderNum?: Value;
  productSales?: Value;
  turnover?: Value;
  salesMoney?: Value;
  latestOrderUserAvatarList?: readonly string[] | null;
  arriveTime?: string | null;
  productAddressName?: string | null;
  shopProvinceName?: string | null;
  returnRate?: Value;
  productReturnRate?: Value;
  serviceGuaranteeDetailSimpleDtoList?: readonly { serviceGuaranteeName: string }[] | null;
};

/** "": the mall's card; "purchase": a station's compact one; "purchase2": its wide one. */
type CardSource = '' | 'purchase' | 'purchase2';

type Props = {
  item: ProductRecord;
  /**
   * The card's outer width; picture and text are scaled to it.
   */
  widths?: number;
  source?: CardSource;
  /** "order": sales by money. */
  source2?: string;
  /**
   * Comes last in the card's style, so it can override width, padding and radius.
   */
  listNav?: StyleProp<ViewStyle>;
  jumpToDetails?: () => void;
};

/**
 * Leaves 12 on each side when the card is centred: 351 on a screen 375 wide.
 */
const wholeWidth = SCREEN_WIDTH - 24;

export function ProductCard({
  item,
  widths = wholeWidth,
  source = '',
  source2 = '',
  listNav,
  jumpToDetails,
}: Props) {
  const { picture, text, inset, taller, radius } = sizes(source, widths);
  // `||` and not `??`, so that an empty string also falls through to the second address. With
  // neither, a grey square of the same size keeps the texts in place.
  const address = item.productMainPicture || item.productPictureUrl;
  const guarantees = item.serviceGuaranteeDetailSimpleDtoList ?? [];
  return (
    <DebouncedTouchable
      Click={jumpToDetails}
      style={[
        styles.card,
        { width: widths, paddingHorizontal: inset, borderRadius: radius },
        listNav,
      ]}
    >
      {address ? (
        <Picture uri={address} style={[styles.picture, { width: picture, height: picture }]} />
      ) : (
        <View style={[styles.picture, { width: picture, height: picture }]} />
      )}
      <View style={{ width: text, minHeight: picture + taller, ...styles.texts }}>
        <Text numberOfLines={source === 'purchase' ? 1 : 2} style={styles.title}>
          {item.productTitle}
        </Text>
        {source === '' && (
          <StarRatingView
            startLevel={item.productScore}
            color={accents.customer.main}
            isShowNum={false}
            marginRight={2}
            size={scaleSize(9.5)}
          />
        )}
        <Text numberOfLines={1} style={styles.priceLine}>
          <Price item={item} source={source} />
          <Text style={styles.sales}>{salesOf(item, source, source2)}</Text>
        </Text>
        {source === '' && <Buyers avatars={item.latestOrderUserAvatarList ?? []} />}
        {guarantees.length > 0 && (
          <View style={styles.guarantees}>
            {guarantees.slice(0, 4).map(({ serviceGuaranteeName }) => (
              <Text key={serviceGuaranteeName} numberOfLines={1} style={styles.guarantee}>
                {serviceGuaranteeName}
              </Text>
            ))}
          </View>
        )}
        <Text numberOfLines={1} style={styles.foot}>
          {footOf(item, source)}
        </Text>
      </View>
    </DebouncedTouchable>
  );
}

/** Picture and text share the card's width between its insets. */
function sizes(source: CardSource, widths: number) {
  // The divisor is the sum of both shares, 80 + 215 = 295, so `room` is the scale of the card. At
  // a width of 311 it is 1: the picture gets 80, the text 207, and the 8 taken off are the space
  // between them. Change one share and the divisor must change with it.
  if (source === 'purchase') {
    const room = (widths - 16) / 295;
    return { picture: 80 * room, text: 215 * room - 8, inset: 8, taller: 24, radius: 8 };
  }
  // The same sum with 109 + 242 = 351. A card 375 wide has a scale of 1, with a picture of 109, a
  // text of 230 and 12 between them.
  if (source === 'purchase2') {
    const room = (widths - 24) / 351;
    return { picture: 109 * room, text: 242 * room - 12, inset: 12, taller: 16, radius: 0 };
  }
  // Here the shares are 130 + 197 = 327, so the default card on a screen 375 wide, 351 across, has
  // a scale of exactly 1: picture 130, text 189, 8 between.
  const room = (widths - 24) / 327;
  return { picture: 130 * room, text: 197 * room - 8, inset: 12, taller: 16, radius: 8 };
}

/**
 * The mall's price is shown as it comes, in one size after the sign. The other cards pick the
 * first filled price field and set the part from the decimal point on in smaller type.
 */
function Price({ item, source }: { item: ProductRecord; source: CardSource }) {
  // Font sizes for the sign, the whole part and the decimals; the mall's card uses only the first
  // two.
  const [sign, whole, decimals] = source === 'purchase' ? [13, 14, 11] : [17, 18, 13];
  const size = (points: number) => ({ fontSize: setSpText(points) });
  if (source === '') {
    return (
      <Text style={[styles.price, size(sign)]}>
        ￥<Text style={size(whole)}>{item.productPriceStr}</Text>
      </Text>
    );
  }
  // `||` skips null, an empty string and the number 0, so the next field is tried; with none
  // filled, the sign stands alone.
  const amount = String(item.price || item.productPriceStr || item.productPrice || '');
  // For "12.50" this is 2, which splits it into "12" and ".50", the point going with the decimals.
  const point = Math.max(0, amount.indexOf('.'));
  return (
    <Text style={[styles.price, size(sign)]}>
      ￥<Text style={size(whole)}>{amount.slice(0, point)}</Text>
      <Text style={size(decimals)}>{amount.slice(point)}</Text>
    </Text>
  );
}

/**
 * A no-break space, which gives the text no place to wrap.
 */
const blank = '\u00a0';

/**
 * The text after the price. The order of the checks matters: `turnover` is looked at only for the
 * wide card, and there it goes before `salesMoney`, whatever `source2` says.
 */
function salesOf(item: ProductRecord, source: CardSource, source2: string) {
  const { totalOrderNum, productSales, turnover, salesMoney } = item;
  const sales = () => {
    // Missing, 0 and "0" all become the number 0 and leave the wording out, so a product without
    // buyers isn't shown as having none.
    if (source === '') return Number(totalOrderNum ?? 0) === 0 ? '' : `${totalOrderNum}人消费`;
    if (source === 'purchase') return `已售${productSales ?? 0}件`;
    // Compared with undefined and null rather than tested for truth, because a turnover of 0 is to
    // be shown as 成交额:0元.
    if (turnover !== undefined && turnover !== null) return `成交额:${turnover}元`;
    return `${source2 === 'order' ? '销售额' : '成交额'}:${salesMoney ?? ''}`;
  };
  // The blanks keep the sales apart from the price, which stands in the same line of text.
  return blank.repeat(3) + sales();
}

function footOf(item: ProductRecord, source: CardSource) {
  // Without an arrival time the result is empty, label and all, so no bare label is shown.
  if (source === '') return item.arriveTime && `到货时间：${item.arriveTime}`;
  const place = item.productAddressName || item.shopProvinceName || '';
  const between = blank.repeat(2);
  // Bar and label stay even where place or rate is missing; an empty string keeps "undefined" and
  // "null" out of the text.
  return `${place}${between}|${between}回头率：${item.returnRate || item.productReturnRate || ''}`;
}

/**
 * Draws up to four overlapping avatars. Three are shown as they are; from four on, dots are laid
 * over the fourth, so five and fifty look alike. The index is the key because the same address may
 * occur twice.
 */
function Buyers({ avatars }: { avatars: readonly string[] }) {
  return (
    <View style={styles.buyers}>
      {avatars.slice(0, 4).map((avatar, index) => (
        <Picture key={index} uri={avatar} style={[styles.buyer, index > 0 && styles.overlapping]} />
      ))}
      {avatars.length > 3 && <Text style={[styles.buyer, styles.more]}>•••</Text>}
    </View>
  );
}

/**
 * Shared by the avatar's size, its radius and the dots' negative margin: it keeps the avatars
 * round and the dots exactly over the last one.
 */
const buyer = scaleSize(17);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  picture: { borderRadius: 6, backgroundColor: '#f0f0f0' },
  texts: { justifyContent: 'space-evenly', gap: 2, paddingVertical: 4 },
  title: {
    fontSize: type.body,
    lineHeight: scaleSize(18),
    fontWeight: 'bold',
    color: colors.text,
  },
  priceLine: { fontSize: type.note, color: colors.textFaint },
  price: { fontWeight: 'bold', color: colors.price },
  sales: { fontSize: type.note, color: colors.textFaint },
  buyers: { flexDirection: 'row' },
  buyer: {
    width: buyer,
    height: buyer,
    borderWidth: 1,
    borderColor: colors.surface,
    borderRadius: buyer / 2,
    backgroundColor: colors.page,
  },
  overlapping: { marginLeft: -scaleSize(5) },
  /** Over the fourth. */
  more: {
    marginLeft: -buyer,
    backgroundColor: 'rgba(0,0,0,0.5)',
    fontSize: scaleSize(5),
    lineHeight: buyer - 2,
    textAlign: 'center',
    color: colors.textOnAccent,
    overflow: 'hidden',
  },
  // One line high: what doesn't fit wraps out of sight.
  guarantees: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 4,
    height: scaleSize(13) + 4,
    overflow: 'hidden',
  },
  guarantee: {
    // Chinese characters stand a little above the middle of their line.
    paddingTop: 1.5,
    paddingHorizontal: 3,
    borderWidth: hairline,
    borderColor: colors.price,
    borderRadius: 2,
    fontSize: setSpText(9),
    lineHeight: scaleSize(13),
    color: colors.price,
  },
  foot: { fontSize: type.note, color: colors.textFaint },
});
