/*
 * Draws one order as a card, for freight or errands and for either side, as `source` tells. The
 * business and side derived from it choose the texts, the place of the price and the colour, while
 * `cardButtons` and `cardPrice` supply the buttons and the amount. Presses go back through
 * `actions` with the order itself; the card keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, tint, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { cardButtons, cardPrice, isFreight, type CardAction, type ListedOrder } from './cardRules';
import { boxes, Hairline } from './OrderBox';
import {
  businesses,
  businessOf,
  errandStatusText,
  freightStatusText,
  orderTypeText,
  type SourceCode,
} from './orderModel';
import { OrderPrice, rangeOf } from './OrderPrice';
import { StopLine } from './StopLine';

/**
 * Generic so that a list with a narrower order type gets that same type back in its handlers.
 */
type Props<Order = ListedOrder> = {
  item: Order;
  source: SourceCode;
  /** A tap on the card is `details`. */
  actions: Partial<Record<CardAction, (order: Order) => void>>;
  /** Its buttons that take a step take no press for now. */
  paused?: boolean;
};

/**
 * The actions that `paused` holds back; other buttons and the tap on the card stay usable
 * meanwhile.
 */
const steps: CardAction[] = ['grab', 'pickUp', 'deliver'];

/** An order of either business in the list of either side. */
export function FastSendOrderCard<Order extends ListedOrder>({
  item,
  source,
  actions,
  paused,
}: Props<Order>) {
  const business = businessOf(source);
  // Codes ending in "d", such as "f_d", see the price at the top and the way at the foot. The
  // others see the status at the top and the price at the foot.
  const provider = source.endsWith('d');
  // The same object under the wider type, on which `isFreight` can tell the two businesses apart.
  // `item` keeps the caller's type, which the actions expect.
  const order: ListedOrder = item;
  const freight = isFreight(order) ? order : undefined;
  // Only an errand seen by the providing side has distances at its stops; a freight order tells
  // its way in `wayText` instead.
  const distances = provider && !isFreight(order) ? order : undefined;
  const price = cardPrice(source, item);
  // The flag goes through Number, as the text "0" would be truthy by itself. For an errand
  // `freight` is undefined, which gives NaN and so false.
  const buttons = cardButtons(source, item.orderStatus, !!Number(freight?.enableBargaining));
  // The touchable isn't one accessible element, since it would then swallow the buttons inside it
  // for a screen reader. An action without a handler does nothing when pressed.
  return (
    <DebouncedTouchable
      accessible={false}
      accessibilityRole="none"
      testID={item.orderNum}
      style={boxes.box}
      Click={() => actions.details?.(item)}
    >
      <View style={styles.upper}>
        <View style={styles.row}>
          <Kind item={item} source={source} />
          {provider ? (
            <OrderPrice amount={price} />
          ) : (
            <Text variant="body" color={freight ? 'soft' : 'faint'} bold={!freight}>
              {(freight ? freightStatusText : errandStatusText)(item.orderStatus)}
            </Text>
          )}
        </View>
        {freight && !provider && (
          <StopLine business="f" at="time">
            {freight.startTime}
          </StopLine>
        )}
        <StopLine business={business} at="start" distance={distances?.startDistance}>
          {item.startAddress?.detailAddress}
        </StopLine>
        <StopLine
          business={business}
          at="end"
          distance={distances?.endDistance}
          // From here on its driver can open the settlement alone, which has no address.
          whole={Number(item.orderStatus) === FastSendOrderStatus.arrived}
        >
          {item.endAddress?.detailAddress}
        </StopLine>
      </View>
      <Hairline />
      <View style={[styles.row, styles.foot]}>
        {provider ? (
          <Text variant="small" color="faint" numberOfLines={2} style={styles.rest}>
            {wayText(item)}
          </Text>
        ) : (
          <Text variant="small" style={styles.rest}>
            {!freight ? '合计：' : rangeOf(freight) ? '预估价格：' : '价格：'}
            <OrderPrice amount={price} size={type.large} />
          </Text>
        )}
        {buttons.map(([label, action, look]) => (
          <PillButton
            key={label}
            look={look}
            paused={paused && steps.includes(action)}
            color={businesses[business].color}
            style={styles.button}
            onPress={() => actions[action]?.(item)}
          >
            {label}
          </PillButton>
        ))}
      </View>
    </DebouncedTouchable>
  );
}

/**
 * The foot's text for the providing side: time for an errand, distance for freight.
 */
function wayText(order: ListedOrder) {
  if (!isFreight(order)) return `预计${order.totalMinutes}分钟(${order.expectTime}前)送达`;
  // The distance to the driver is shown up to and including the status `taken`; after that only
  // the length of the whole way remains.
  const away =
    order.orderStatus <= FastSendOrderStatus.taken ? `距您${order.currentDistanceDisplay}，` : '';
  return `${away}总路程${order.totalDistanceDisplay}`;
}

/**
 * The left part of the card's top row. An errand shows its item type and order time for "e_c",
 * otherwise its number; freight shows an outlined order type and the vehicle.
 */
function Kind({ item, source }: Omit<Props, 'actions'>) {
  if (!isFreight(item)) {
    return (
      <>
        {source === 'e_c' && <ItemTypeTag>{item.itemTypeName}</ItemTypeTag>}
        <Text variant="small" color="faint" numberOfLines={1} style={styles.rest}>
          {source === 'e_c' ? item.orderTime : `订单编号:${item.orderNum}`}
        </Text>
      </>
    );
  }
  // Order type 0 has the freight colour and every other type coral, for both the letters and the
  // outline.
  const color = Number(item.orderType) === 0 ? businesses.f.color : colors.coral;
  return (
    <>
      <Text
        variant="note"
        color={color}
        style={[styles.tag, styles.outlined, { borderColor: color }]}
      >
        {orderTypeText(item.orderType)}
      </Text>
      <Text variant="body" color={source === 'f_d' ? 'soft' : 'text'} style={styles.rest}>
        {item.vehicleTypeName}
      </Text>
    </>
  );
}

export const ItemTypeTag = ({ children }: { children: string }) => (
  <Text variant="note" color={businesses.e.color} style={[styles.tag, styles.filled]}>
    {children}
  </Text>
);

/**
 * `rest` takes the width left over in a row, which keeps the price or the buttons at the right
 * edge.
 */
const styles = StyleSheet.create({
  upper: { gap: scaleSize(9), paddingVertical: scaleSize(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rest: { flex: 1 },
  foot: { minHeight: scaleSize(46) },
  button: { minWidth: scaleSize(64) },
  tag: { paddingHorizontal: 5, paddingVertical: 1, borderRadius: 3, overflow: 'hidden' },
  outlined: { borderWidth: 1 },
  filled: { backgroundColor: tint(businesses.e.color) },
});
