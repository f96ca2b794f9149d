/*
 * Lets an owner and a driver exchange price offers on one order until one side accepts the
 * other's. The role in the route decides which record is loaded and which endpoints are used, and
 * `bargainView` decides whether the form or the confirmation is shown. A successful offer reloads
 * the list and then closes the form. Accepting sends a driver back and leads an owner on to
 * payment.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { deliveryRoles } from '@/api/delivery/delivery';
import { moneyInput } from '@/core/input/moneyInput';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { CargoOwnerCard } from '@/widgets/freight/details/CargoOwnerCard';
import { OrderAddressCard } from '@/widgets/freight/details/OrderAddressCard';
import { PersonRow } from '@/widgets/freight/details/PersonRow';
import { BoxTitle, Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import { OrderPrice } from '@/widgets/freight/OrderPrice';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { TextField } from '@/widgets/kit/forms/TextField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { bargainView, isLatestOffer } from './bargainRules';

/**
 * Indexed by the user's role, so the order is fixed: 0 is the owner, 1 the driver.
 */
const offerPaths = [
  'order/bargain/ownerSubmitBargaining',
  'order/bargain/driverSubmitBargaining',
] as const;

const noteHeight = scaleSize(56);

/** One driver and the owner agree on a price; either side opens it. */
export default function BargainPage({ params, back }: ScreenProps<'BargainPage'>) {
  const { open, push } = useNav();
  const leadOn = useLeadOn('已确认报价，请到议价列表中支付');
  const { orderNum, userRole, recordId = '' } = params;
  // The driver's view is asked for with their whereabouts, the owner's with the id of one record.
  // The same function fills the page and later checks whether an offer has arrived.
  const load = async () =>
    userRole === deliveryRoles.provider
      ? HttpClient.get('order/bargain/deliveryOrderBargainInit', {
          ...(await readWhereabouts()),
          orderNum,
        })
      : HttpClient.get('order/bargain/ownerBargainingDetailInit', { recordId, orderNum });
  const loaded = useLoaded(load);
  const { data: bargain, reload } = loaded;
  const [price, setPrice] = useState('');
  const [note, setNote] = useState('');
  // True while someone who has already bargained writes a new offer; it brings back the form in
  // place of the confirmation.
  const [updating, setUpdating] = useState(false);
  const { title, form, waiting, acceptable } = bargainView(bargain, userRole, updating);

  const [offer, offering] = useSubmit(async () => {
    if (!price) return ToastComponent.show('请输入提议价格');
    // The field holds text, so '12.50' is sent as the number 12.5. The same object serves the
    // later comparison with the server's latest offer. A null record id becomes undefined, as on a
    // first offer.
    const sent = {
      orderNum,
      bargainPrice: parseFloat(price),
      bargainNote: note,
      recordId: bargain?.recordId ?? undefined,
    };
    // The key contains price and note, so a changed offer is not taken for the one sent before.
    const reply = await makeSure({
      key: `offer ${orderNum} ${price} ${note}`,
      send: (how) => HttpClient.post(offerPaths[userRole], sent, how),
      // Loads the bargain afresh instead of using the one on screen, which was read before the
      // offer was sent.
      isDone: async () => {
        const { data } = await load();
        return data && isLatestOffer(data, userRole, sent);
      },
    });
    // On state 0 the bargain is read again before the page gives up, so that the offers on screen
    // match the server. The form keeps its text.
    if (reply.state === 0) await loaded.reread();
    if (reply.state !== 200) return;
    ToastComponent.show('提交成功');
    // The reload comes before the form closes; the other way round, the confirmation would briefly
    // show the old offers.
    await reload();
    setUpdating(false);
  });

  // This endpoint takes the record's id as `id`, while the owner's takes it as `recordId`.
  async function acceptAsDriver(id: string) {
    const reply = await HttpClient.post('order/bargain/driverConfirmBargaining', { orderNum, id });
    if (reply.state !== 200) return;
    back();
  }

  async function acceptAsOwner(id: string) {
    const reply = await HttpClient.post('order/bargain/ownerConfirmBargaining', {
      orderNum,
      recordId: id,
    });
    if (reply.state !== 200) return;
    // Refreshes the page that opened this one, if it asked for that, and then closes this one. The
    // checkout page receives it as its own `refresh`, and `leadOn` gets it as well.
    const refresh = () => {
      params.refresh?.();
      back();
    };
    // The owner still has to pay after accepting, so the way leads to the checkout and not simply
    // back.
    leadOn(() => open('CheckstandPage', { orderNum, source: 'orderList', refresh }), refresh);
  }

  // Both roles share one button and one busy flag; the role picks the request behind it.
  const [accept, accepting] = useSubmit(
    userRole === deliveryRoles.provider ? acceptAsDriver : acceptAsOwner,
  );

  // Offered while the confirmation is shown. With the form open this is false, and the bar has
  // nothing on its right.
  const update = !form && (
    <Pressable role="button" hitSlop={12} onPress={() => setUpdating(true)}>
      <Text variant="body">更新议价</Text>
    </Pressable>
  );
  // Three cases: the form gets the button to submit, an offer that can be accepted gets the one to
  // confirm, and otherwise there is no button. The no-break space keeps the price on the same line
  // as the words before it.
  const foot = form ? (
    <FootButton color={accents.freight.main} shape="round" bold busy={offering} onPress={offer}>
      提交议价
    </FootButton>
  ) : (
    !!acceptable && (
      <FootButton
        color={accents.freight.main}
        shape="round"
        bold
        busy={accepting}
        onPress={() => accept(acceptable)}
      >
        {`确认议价结果\u00a0￥${bargain?.confirmBargainPriceDisplay}`}
      </FootButton>
    )
  );

  // The bar and the foot are drawn even before the bargain has loaded; the body waits for it. An
  // owner's price appears on the button only together with a record id, so it too comes from
  // loaded data.
  return (
    <Screen
      loaded={loaded}
      bar={<ScreenBar title={title} back={back} right={update} />}
      scroll
      onRefresh={reload}
      foot={foot}
      style={styles.page}
    >
      {bargain && (
        <>
          <DebouncedTouchable Click={() => push('FastSendOrderDetails', { orderNum, userRole })}>
            <CargoOwnerCard data={bargain} />
          </DebouncedTouchable>
          <OrderAddressCard data={bargain} userRole={userRole} />
          <BoxTitle
            right={
              waiting && (
                <Text variant="small" color="faint">
                  {waiting}
                </Text>
              )
            }
          >
            议价信息
          </BoxTitle>
          {bargain.deliveryOrderBargainingRecordDtoList?.map((each, index) => (
            <OrderBox key={index}>
              <PersonRow person={each} right={<OrderPrice amount={each.bargainPriceDisplay} />}>
                {each.submitTime}
              </PersonRow>
              <Text variant="small" color="faint" style={styles.note}>
                备注：{each.bargainNote}
              </Text>
            </OrderBox>
          ))}
          {form && (
            <OrderBox>
              <TextField
                placeholder="请输入提议价格"
                keyboardType="decimal-pad"
                // Under the offers it may lie beyond the screen; the focus brings it up.
                autoFocus={updating}
                text={price}
                rule={moneyInput}
                maxLength={10}
                style={styles.price}
                onChangeText={setPrice}
              />
              <Hairline />
              <CountedInput
                placeholder="请输入议价备注"
                text={note}
                maxLength={30}
                height={noteHeight}
                returnEnds
                style={styles.noteInput}
                onChangeText={setNote}
              />
            </OrderBox>
          )}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 16 },
  note: { paddingBottom: space.edge },
  price: { height: scaleSize(48), fontSize: type.title, color: colors.text },
  noteInput: { marginVertical: space.edge, backgroundColor: colors.page },
});
