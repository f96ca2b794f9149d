/*
 * Lists a driver's or rider's ended orders, lets him swipe one away and opens its page on a press.
 * One paged list serves both sources: `source` picks the statuses to load and the route to open,
 * and `isFreight` decides for each order which card body is drawn. The two bodies share the
 * heading and the stop lines but read differently shaped records. Deletion runs through
 * `useDeleteOrder`, which gets the list's reload.
 */
import { StyleSheet, View } from 'react-native';

import { ErrandOrderStatus as errand, type RidersErrand } from '@/api/delivery/errands';
import { FastSendOrderStatus as freight, type FastSendOrder } from '@/api/delivery/freightOrders';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { isFreight } from '@/widgets/freight/cardRules';
import { boxes } from '@/widgets/freight/OrderBox';
import { freightStatusText } from '@/widgets/freight/orderModel';
import { OrderPrice } from '@/widgets/freight/OrderPrice';
import { StopLine } from '@/widgets/freight/StopLine';
import { readCoordinates } from '@/widgets/freight/trip/whereabouts';
import { useDeleteOrder } from '@/widgets/freight/useDeleteOrder';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { loadOrders, orderPaging, sides, type ProvidersOrder } from '../sides';

/**
 * Sent with each page as the filter, so an order whose status is missing here does not appear in
 * the history. The keys must match the sources, as the list looks its statuses up by `source`.
 */
const ended = {
  f_d: [freight.delivered, freight.done, freight.disputed, freight.cancelled, freight.decided],
  e_d: [errand.delivered, errand.rated, errand.cancelled],
};

/** The orders that a driver or rider has behind them. */
export default function HistoryOrdersPage({ params }: ScreenProps<'HistoryOrdersPage'>) {
  const { push } = useNav();
  const { source } = params;
  const list = usePagedList({
    ...orderPaging,
    // No position goes along, unlike in the hall, so this list loads without waiting for a fix.
    load: (page) => loadOrders(source, page, { statuses: ended[source] }),
  });
  // The hook supplies both the swipe props for a row and the dialog; the dialog has to be rendered
  // on this page, beside the list.
  const { swipeOf, deleteDialog } = useDeleteOrder(source, list.reload);
  // Hands the opener's callback to the leave hook, so the page before this one can bring itself up
  // to date.
  useLeave(params.refresh);
  // Customers confirm or dispute their orders meanwhile.
  useReturned(list.reread);

  async function openOrder({ orderNum, orderStatus }: ProvidersOrder) {
    // The position is read from storage at the time of the press, as this page follows no position
    // feed of its own.
    const { latitude, longitude } = await readCoordinates();
    // A location is passed whole or not at all: if either coordinate is missing, the order page
    // gets undefined. A coordinate of exactly 0 counts as missing too.
    const location = latitude && longitude ? { latitude, longitude } : undefined;
    push(sides[source].orderRoute, { orderNum, orderStatus, location });
  }

  return (
    <Screen>
      <PagedList
        list={list}
        gap={space.gap}
        edge={space.edge}
        firstRows={5}
        empty={{ img: 'img_no_order', content: '暂无历史订单...' }}
      >
        {(order) => (
          <SwipeRow {...swipeOf(order)}>
            <DebouncedTouchable
              opacity={1}
              style={[boxes.box, styles.card]}
              Click={() => openOrder(order)}
            >
              {isFreight(order) ? <Freight order={order} /> : <Errand order={order} />}
            </DebouncedTouchable>
          </SwipeRow>
        )}
      </PagedList>
      {deleteDialog}
    </Screen>
  );
}

/**
 * Without a status the heading is an empty string, since `Head` needs text. Status 10 gets its own
 * wording here. The address and the contact come from two separate objects of the order.
 */
const Freight = ({ order }: { order: FastSendOrder }) => (
  <>
    <Head price={order.orderDisplayPriceDisplay}>
      {order.orderStatus ? freightStatusText(order.orderStatus, { 10: '待确认' }) : ''}
    </Head>
    <StopLine business="f" at="start" contact={order.startOrderAddressDetail}>
      {order.startAddress?.detailAddress}
    </StopLine>
    <StopLine business="f" at="end" contact={order.endOrderAddressDetail}>
      {order.endAddress?.detailAddress}
    </StopLine>
  </>
);

/**
 * Headed by the order number where a freight order shows its status. One object per stop serves as
 * both address and contact, and it may be absent.
 */
const Errand = ({ order }: { order: RidersErrand }) => (
  <>
    <Head price={order.orderTotalPriceDisplay}>{`订单编号:${order.orderNum}`}</Head>
    <StopLine business="e" at="start" contact={order.startAddressDetail}>
      {order.startAddressDetail?.detailAddress}
    </StopLine>
    <StopLine business="e" at="end" contact={order.endAddressDetail}>
      {order.endAddressDetail?.detailAddress}
    </StopLine>
  </>
);

/**
 * `children` is typed as one string, which is why the errand's heading is built as a template:
 * text and an expression side by side in JSX would arrive as an array.
 */
const Head = ({ children, price }: { children: string; price: string }) => (
  <View style={styles.head}>
    <Text variant="body" color="soft">
      {children}
    </Text>
    <OrderPrice amount={price} />
  </View>
);

/**
 * `card` is applied after the shared box style, so its values win where both set the same
 * property.
 */
const styles = StyleSheet.create({
  card: { gap: scaleSize(9), paddingVertical: space.edge },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
