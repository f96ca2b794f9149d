/*
 * Lets the owner complete a freight order by confirming receipt, with a rating sent in the same
 * request. The loaded receipt feeds the driver's card and a row of entries for the receipt
 * pictures, the driver's payment codes and an objection. The rating is held in the page's state
 * and edited through RatingForm until the foot button sends it. The page closes after a successful
 * confirmation, and also when the objection page reports that it has finished.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Receipt } from '@/api/delivery/deliveryTracking';
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { noBlanksAlone } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { DriverCard } from '@/widgets/freight/details/DriverCard';
import { OrderBox } from '@/widgets/freight/OrderBox';
import { OrderContactBar } from '@/widgets/freight/trip/OrderContactBar';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';
import { bestRating, RatingForm } from './RatingForm';

export default function ConfirmReceiptPage({ params, back }: ScreenProps<'ConfirmReceiptPage'>) {
  const { open } = useNav();
  const { orderNum } = params;
  const loaded = useLoaded(() =>
    HttpClient.get('order/detail/deliveryOrderConfirmReceiptInit', { orderNum }),
  );
  // Starts at the top mark with an empty remark, so confirming without touching the form sends an
  // orderStar of 10.
  const [rating, setRating] = useState(bestRating);

  const [confirm, busy] = useSubmit(async () => {
    // The key names the order alone, and the rating is passed beside it as the form. A rating
    // changed between two tries therefore alters the form but not the key.
    const reply = await makeSure({
      key: `receipt ${orderNum}`,
      form: rating,
      send: (how) => HttpClient.post('order/status/confirmReceipt', { orderNum, ...rating }, how),
      // Looks the outcome up in the order itself instead of relying on the reply to the post. The
      // order number comes after the spread, so nothing in the whereabouts can replace it.
      isDone: async () => {
        const { data } = await HttpClient.get('order/detail/deliveryOrderDetailSimpleInfo', {
          ...(await readWhereabouts()),
          orderNum,
        });
        // The status is made a number first because the comparison is strict. A reply without data
        // counts as not done.
        return data && Number(data.orderStatus) === FastSendOrderStatus.done;
      },
    });
    // Any other state leaves the page open with the rating as entered, so the owner can press the
    // button again.
    if (reply.state !== 200) return;
    ToastComponent.show('已确认，订单完成');
    back();
  });

  // The objection page goes back by itself and then calls refresh. Handing it this page's own back
  // therefore closes both, one after the other.
  const object = () => open('ShipperObjectionPage', { orderNum, title: '货主异议', refresh: back });

  return (
    <Screen
      scroll
      loaded={loaded}
      style={styles.content}
      foot={
        <FootButton color={accents.freight.main} shape="round" busy={busy} onPress={confirm}>
          确认收货
        </FootButton>
      }
    >
      {(receipt) => (
        <>
          <Driver receipt={receipt} orderNum={orderNum} />
          <Papers receipt={receipt} onObject={object} />
          <Text variant="note" style={styles.hint}>
            如有额外费用，请与司机协商一致，扫描司机收款码付款。
          </Text>
          <OrderBox title="订单评价">
            <RatingForm rating={rating} rule={noBlanksAlone} onChange={setRating} />
          </OrderBox>
        </>
      )}
    </Screen>
  );
}

/**
 * Draws nothing for a receipt without a driver. The card and the contact bar take an order, so one
 * is put together from the receipt: the total becomes the display price, and the status is set to
 * delivered here, not read from the reply.
 */
function Driver({ receipt, orderNum }: { receipt: Receipt; orderNum: string }) {
  const { deliveryOrderDriverDto, orderTotalPriceDisplay } = receipt;
  if (!deliveryOrderDriverDto) return null;
  const order = {
    orderNum,
    orderStatus: FastSendOrderStatus.delivered,
    deliveryOrderDriverDto,
    orderDisplayPriceDisplay: orderTotalPriceDisplay,
  };
  return (
    <OrderBox>
      <DriverCard data={order} />
      <OrderContactBar data={order} source="f_c" />
    </OrderBox>
  );
}

function Papers({ receipt, onObject }: { receipt: Receipt; onObject: () => void }) {
  // The pictures open in the viewer. Undefined means that it is closed, and closing it sets this
  // back.
  const [viewed, setViewed] = useState<string[]>();
  const { wxPayCodeUrl, aliPayCodeUrl } = receipt.driverPaymentInfoInitDto ?? {};

  // Opens the viewer with the pictures that are present. If the driver has only the second payment
  // code, [undefined, 'b'] becomes ['b'] and one picture is shown. With none left, or no list at
  // all, a toast refers the owner to the driver and the viewer is not opened.
  function view(pictures?: (string | undefined)[]) {
    const present = pictures?.filter((picture): picture is string => !!picture);
    if (present?.length) setViewed(present);
    else ToastComponent.show('请联系司机');
  }

  const entry = (icon: IconName, label: string, onPress: () => void) => (
    <DebouncedTouchable style={styles.entry} Click={onPress}>
      <IconFont name={icon} size={scaleSize(15)} color={colors.textSoft} />
      <Text variant="small">{label}</Text>
    </DebouncedTouchable>
  );

  return (
    <OrderBox style={styles.papers}>
      {entry('icon_dingdan1', '电子回单', () => view(receipt.receiptPictureUrlList))}
      {entry('icon_shoufei', '收款码', () => view([wxPayCodeUrl, aliPayCodeUrl]))}
      {entry('tousu_copy', '订单投诉', onObject)}
      {viewed && <PictureViewer pictures={viewed} close={() => setViewed(undefined)} />}
    </OrderBox>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: space.edge },
  papers: { flexDirection: 'row' },
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: scaleSize(44),
  },
  hint: { marginHorizontal: space.edge, marginTop: space.gap },
});
