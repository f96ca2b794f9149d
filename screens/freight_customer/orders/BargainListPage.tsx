/*
 * Lists the offers made for one freight order, where the customer accepts one or goes on to
 * bargain over it. `useLoaded` fetches the order with its offers, and the page reads them again
 * when it is returned to. Accepting posts the offer's record and then leads to payment, while
 * cancelling starts from the header and is confirmed in a dialog beside the page.
 */
import { StyleSheet, View } from 'react-native';

import { deliveryRoles } from '@/api/delivery/delivery';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { CargoOwnerCard } from '@/widgets/freight/details/CargoOwnerCard';
import { PersonRow } from '@/widgets/freight/details/PersonRow';
import { BoxTitle, Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import { OrderPrice } from '@/widgets/freight/OrderPrice';
import { useCancelOrder } from '@/widgets/freight/useCancelOrder';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { openCheckstand } from '../openers';

export default function BargainListPage({ params, back }: ScreenProps<'BargainListPage'>) {
  const nav = useNav();
  const { orderNum } = params;
  const loaded = useLoaded(() => HttpClient.get('order/bargain/ownerBargainingInit', { orderNum }));
  // An offer may have changed while another page was in front, so the list is read again on
  // return.
  useReturned(loaded.reread);
  const ofOrder = { orderNum, userRole: deliveryRoles.customer } as const;

  // A cancelled order has no offers left to choose from, so the page closes.
  const { askToCancel, cancelDialog } = useCancelOrder('f_c', { onCancelled: back });
  // The header's action lies outside this page and reaches the order number through this handler.
  useHeaderActions({ switch: () => askToCancel(orderNum) });

  // Sends the order with the record of the chosen offer. On a failed reply the list stays as it is
  // and another offer can be tried.
  const [accept] = useSubmit(async (recordId: string) => {
    const reply = await HttpClient.post('order/bargain/ownerConfirmBargaining', {
      orderNum,
      recordId,
    });
    if (reply.state !== 200) return;
    // The customer may have gone to another page while the reply was on its way. The checkstand
    // opens only if this page is still in front; otherwise a message tells where to pay. It gets
    // `back` as its refresh, so that this page can close too.
    if (nav.isInFront()) return openCheckstand(nav, orderNum, back);
    ToastComponent.show('已确认报价，请到议价列表中支付');
    back();
  });

  // Shared by both buttons of an offer, which differ in their look and action.
  const button = { color: accents.freight.main, style: styles.button };
  return (
    <>
      <Screen scroll loaded={loaded} onRefresh={loaded.reload} style={styles.content}>
        {(data) => (
          <>
            <DebouncedTouchable Click={() => nav.open('FastSendOrderDetails', ofOrder)}>
              <CargoOwnerCard data={data} />
            </DebouncedTouchable>
            <BoxTitle>议价列表</BoxTitle>
            {data.bargainingRecordSimpleDtoList?.map(({ recordId, ...offer }) => (
              <OrderBox key={recordId}>
                <PersonRow person={offer} right={<OrderPrice amount={offer.bargainPriceDisplay} />}>
                  {offer.submitTime}
                </PersonRow>
                <Hairline />
                <View style={styles.buttons}>
                  <PillButton {...button} look="outlined" onPress={() => accept(recordId)}>
                    确认订单
                  </PillButton>
                  <PillButton
                    {...button}
                    look="filled"
                    onPress={() => nav.open('BargainPage', { ...ofOrder, recordId, refresh: back })}
                  >
                    进入议价
                  </PillButton>
                </View>
              </OrderBox>
            ))}
          </>
        )}
      </Screen>
      {cancelDialog}
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: space.edge },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: space.gap },
  button: { width: scaleSize(120), height: scaleSize(34), borderRadius: scaleSize(17) },
});
