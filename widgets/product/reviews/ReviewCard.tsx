/*
 * Draws one review, with its follow-ups and, depending on `source`, the delivery time, the foot
 * with its buttons and the shop's reply. Fields whose names differ between lists come through
 * `reviewFields`; the others are read from the item directly. The card keeps no state: presses go
 * to the callbacks, and a new like or count shows only once the caller passes a changed item.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { hairline, SCREEN_WIDTH, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Thumbnails } from '@/widgets/kit/pictures/Thumbnails';
import { StarRatingView } from '../StarRatingView';
import { reviewFields, type ReviewItem } from './reviewFields';

type Props = {
  item: ReviewItem;
  /**
   * "A_E": everything; "P_D": without the shop's reply; "serviceStation": with the delivery time, and
   * nothing below the pictures.
   */
  source?: 'A_E' | 'P_D' | 'serviceStation';
  /**
   * Called by the like button, both to like and to take the like back.
   */
  onClickDot?: () => void;
  onClickComment?: () => void;
  onClickMore?: () => void;
  /**
   * Laid over the card's own style, so it wins where both set the same property.
   */
  evaluateNavStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on the foot row, so it has no effect for "serviceStation", which draws no foot.
   */
  lineStyle?: StyleProp<ViewStyle>;
};

/** What a buyer says about a product. */
export function ReviewCard({
  item,
  source = 'A_E',
  onClickDot,
  onClickComment,
  onClickMore,
  evaluateNavStyle,
  lineStyle,
}: Props) {
  const { avatar, name, stars, time, text, pictures, specification, likes, replies } =
    reviewFields(item);
  // A missing state counts as not liked, just as 0 does.
  const liked = !!item.agreeState;
  // The `!!` and the comparisons with '' matter: React Native fails on a bare 0 or text outside a
  // Text, which `value && ...` could leave behind. The report mark needs exactly 0, so an item
  // without `operationType` shows none. Follow-ups are drawn for every source and keyed by
  // position. The specification's Text stays even when empty, because its flex keeps the buttons
  // at the right edge.
  return (
    <View style={[styles.card, evaluateNavStyle]}>
      <View style={styles.buyer}>
        <Image source={{ uri: avatar }} style={styles.avatar} />
        <View style={styles.fill}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {item.operationType === 0 && (
              <View accessible accessibilityLabel="已举报" style={styles.mark}>
                <IconFont name="jubao1" size={scaleSize(12)} color={colors.price} />
              </View>
            )}
            {!!item.selfState && <Text style={styles.own}>我</Text>}
            <Text style={styles.time}>{time}</Text>
          </View>
          <View style={styles.row}>
            <StarRatingView
              startLevel={stars}
              color={accents.customer.main}
              isShowNum={false}
              marginRight={4}
              size={scaleSize(9.5)}
            />
            {source === 'serviceStation' && !!item.serviceTimeDesc && (
              <Text style={styles.note}>{item.serviceTimeDesc}送达</Text>
            )}
          </View>
        </View>
      </View>

      {text !== '' && (
        <Text numberOfLines={2} style={styles.text}>
          {text}
        </Text>
      )}
      <Pictures pictures={pictures} />

      {item.appendCommentSimpleDtoList?.map((followUp, index) => (
        <View key={index}>
          <Text style={styles.followUp}>{followUp.createTimeStr}天后追评</Text>
          <Text style={styles.text}>{followUp.commentDetail}</Text>
          <Pictures pictures={followUp.commentPictureUrlList ?? []} />
        </View>
      ))}

      {source !== 'serviceStation' && (
        <View style={[styles.foot, lineStyle]}>
          <Text numberOfLines={1} style={[styles.note, styles.fill]}>
            {specification !== '' && `规格：${specification}`}
          </Text>
          <FootButton
            icon="icon_dianzan"
            label={liked ? '取消点赞' : '点赞'}
            count={likes}
            color={liked ? colors.price : colors.textFaint}
            press={onClickDot}
          />
          <FootButton
            icon="icon_yundian_news"
            label="回复"
            count={replies}
            press={onClickComment}
          />
          <FootButton icon="more_dian2" label="更多" press={onClickMore} />
        </View>
      )}
      {source === 'A_E' && !!item.newestReply && (
        <View style={styles.shop}>
          <View style={styles.beak} />
          <Text style={styles.shopText}>店家回复：{item.newestReply}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Used for the review and its follow-ups alike. `side` and `styles` are declared further down,
 * which works because they are read only when this renders, after the module has loaded.
 */
const Pictures = ({ pictures }: { pictures: readonly string[] }) => (
  <Thumbnails pictures={pictures} side={side} style={styles.pictures} />
);

type FootButtonProps = {
  icon: IconName;
  label: string;
  /**
   * Left out, the button shows its icon alone; a count of 0 is still shown.
   */
  count?: number;
  color?: string;
  press?: () => void;
};

/**
 * The icon says nothing to a screen reader, so the label is read out together with the count, as
 * in "点赞 5".
 */
function FootButton({ icon, label, count, color = colors.textFaint, press }: FootButtonProps) {
  // The hit area reaches 4 beyond each side, and the buttons stand 14 apart, so two neighbours'
  // areas take up 8 of that and don't overlap.
  return (
    <DebouncedTouchable
      accessibilityLabel={count === undefined ? label : `${label} ${count}`}
      opacity={0.6}
      hitSlop={{ top: 10, bottom: 10, left: 4, right: 4 }}
      style={styles.footButton}
      Click={press}
    >
      <IconFont name={icon} size={scaleSize(15)} color={color} />
      {count !== undefined && <Text style={[styles.count, { color }]}>{count}</Text>}
    </DebouncedTouchable>
  );
}

/**
 * At a screen width of 360 this is 75: four pictures and three gaps of 4 take 312 of the 336 that
 * the card's padding leaves. It is worked out once, when the module loads.
 */
const side = (SCREEN_WIDTH - 60) / 4;

/**
 * The name may shrink and the time has an automatic left margin, so a long name is cut short while
 * the time stays at the right. The follow-up's margin of -4 brings its text, which has a top
 * margin of 8, to 4 below it. The beak is a square of 10, turned by 45 degrees and raised by half
 * its height; in the same colour as the box, it looks like a point on its upper edge.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  card: { padding: 12, backgroundColor: colors.surface },
  buyer: { flexDirection: 'row', alignItems: 'center' },
  avatar: {
    width: scaleSize(32),
    height: scaleSize(32),
    marginRight: 8,
    borderRadius: scaleSize(16),
    backgroundColor: colors.line,
  },
  name: { flexShrink: 1, marginBottom: 2, fontSize: type.body, color: colors.text },
  mark: { marginLeft: 4 },
  own: {
    marginLeft: 4,
    paddingHorizontal: 4,
    borderRadius: 3,
    borderWidth: hairline,
    borderColor: colors.price,
    fontSize: setSpText(9),
    color: colors.price,
  },
  time: {
    marginLeft: 'auto',
    paddingLeft: 8,
    fontSize: type.note,
    color: colors.textFaint,
  },
  note: { fontSize: type.note, color: colors.textFaint },
  text: {
    marginTop: 8,
    fontSize: type.body,
    lineHeight: scaleSize(19),
    color: colors.text,
  },
  pictures: { gap: 4, marginTop: 8 },
  followUp: { marginTop: 10, marginBottom: -4, fontSize: type.note, color: colors.price },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  footButton: { flexDirection: 'row', alignItems: 'center', marginLeft: 14 },
  count: { marginLeft: 3, fontSize: type.note, fontVariant: ['tabular-nums'] },
  shop: {
    marginTop: 12,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: colors.page,
  },
  beak: {
    position: 'absolute',
    top: -5,
    left: 16,
    width: 10,
    height: 10,
    backgroundColor: colors.page,
    transform: [{ rotate: '45deg' }],
  },
  shopText: { fontSize: type.small, lineHeight: scaleSize(18), color: colors.textSoft },
});
