/*
 * Takes a customer from choosing a vehicle, addresses, cargo, extras and time to sending a freight
 * order. The form hook holds the order's contents and estimate, the consumer hook holds the role,
 * and the page joins them and decides what follows a press. A press first goes through the checks
 * in issue; a personal customer then picks a fixed price or a price range in a dialog, while
 * company and staff orders are sent at once. A successful reply leads to payment, to the order
 * list or to the overdue notice.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  consumerRoles,
  type FreightEstimate,
  type IssuedFreight,
} from '@/api/delivery/deliveryIssuing';
import { now } from '@/core/clock';
import { firstFailure } from '@/core/input/firstFailure';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CommonDialog, SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { DatePicker2 } from '@/widgets/kit/pickers/DatePicker';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { placedUnpaid } from '@/widgets/order/tellPlaced';
import { SenderReceiverCard } from '@/widgets/sending/SenderReceiverCard';
import { ChoiceRow } from '../issuing/ChoiceRow';
import { expiredMessage, hasPassed, pickedMoment, unknownPrice } from '../issuing/issuingRules';
import { IssuingTop } from '../issuing/IssuingTop';
import { useArea } from '../issuing/useArea';
import { leaveIssuing, openAddressBook, openCheckstand } from '../openers';
import { extrasText } from './drafts';
import { OverdueDialog } from './OverdueDialog';
import { openFreightOrders, useConsumer } from './useConsumer';
import { useFreightForm } from './useFreightForm';
import { VehicleCarousel } from './VehicleCarousel';

const accent = accents.freight;

export default function IssueOrderPage({ params, back }: ScreenProps<'IssueOrderPage'>) {
  const nav = useNav();
  // A company's ride, or one open to offers, has nothing to pay yet.
  const leadOn = useLeadOn('下单成功');
  const leadToPay = useLeadOn(placedUnpaid);
  // Read before the form is set up, because the role goes into the quote and the order. It's
  // personal until the server has answered.
  const { role, readRole, drawer, openDrawer } = useConsumer();
  const form = useFreightForm(params.data, role);
  const { sender, receiver, cargo, booking, estimate } = form;
  // One slot for both dialogs, so the sensitive-content warning replaces the price range instead
  // of stacking on it.
  const [dialog, setDialog] = useState<'range' | 'sensitive'>();
  // Holds the reply whose settlement day called for the notice; its fields become the dialog's
  // props.
  const [overdue, setOverdue] = useState<IssuedFreight>();
  const picker = useRef<DialogHandle>(null);
  // Shared by the header's back button and useArea, so both ways out go through leaveIssuing.
  const leave = () => leaveIssuing(back);
  const closeDialog = () => setDialog(undefined);
  // The form loads once the area is known, since the quote that loading sets off sends the area id
  // along.
  useArea({ leave, onKnown: () => void Promise.all([form.load(), readRole()]) });

  // create() sends no range, while create(80, 120) opens the order to offers between 80 and 120.
  const [create, creating] = useSubmit(async (least?: number, most?: number) => {
    const reply = await form.create(least, most);
    // State 819 brings up the warning and then stops at the next line, as every state but 200
    // does. So does the undefined reply that the form gives when an address, the vehicle or the
    // cargo is lacking. After other failures the range dialog stays open, and the customer can try
    // again from there.
    if (reply?.state === 819) setDialog('sensitive');
    if (reply?.state !== 200) return;
    closeDialog();
    const { data, found, changed } = reply;
    // The reply's own data comes first; found stands in with the number of an order from an
    // earlier try.
    const orderNum = data?.orderNum ?? found;
    // An earlier try may have been open to offers, which has nothing to pay yet.
    if (role === consumerRoles.personal && !most && !changed && orderNum)
      return leadToPay(() => openCheckstand(nav, orderNum));
    // Reached by company and staff orders, by orders open to offers, and by personal ones that
    // came back as changed or without a number.
    await leadOn(async () => {
      // A settlement day in a company or staff reply brings up the overdue notice instead of the
      // order list.
      if (role !== consumerRoles.personal && data?.settlementDay) setOverdue(data);
      else await openFreightOrders(nav, role);
    });
  });

  function issue() {
    // The time counts here only when there is an estimate. Without one the press asks for a price,
    // and the quote checks the time itself.
    const failure = firstFailure([
      [!sender, '请选择发件地址'],
      [!receiver, '请选择收件地址'],
      [!cargo, '请选择货物类型'],
      [!!estimate && hasPassed(booking.at, now()), expiredMessage],
    ]);
    if (failure) return ToastComponent.show(failure);
    // This press only asks for the price and sends nothing, so the customer has to press again
    // once the estimate is there.
    if (!estimate) return form.askPrice();
    if (role === consumerRoles.personal) setDialog('range');
    else create();
  }

  return (
    <>
      <Screen
        scroll
        statusBar="light"
        foot={
          <FootButton color={accents.freight.main} busy={creating} onPress={issue}>
            发起订单
          </FootButton>
        }
      >
        <IssuingTop
          picture={params.bannerPicture}
          accent={accent}
          label={role === consumerRoles.personal ? '个人版' : '企业版'}
          back={leave}
          onMenu={openDrawer}
        />
        <VehicleCarousel vehicles={params.data} onChoose={form.chooseVehicle} />
        <SenderReceiverCard
          source="f"
          item={sender}
          item2={receiver}
          onClick1={() => openAddressBook(nav, 3, form.readParties)}
          onClick2={() => openAddressBook(nav, 4, form.readParties)}
        />
        <OrderBox>
          <ChoiceRow
            title="货物"
            value={cargo && `${cargo.type}、${cargo.volume}...`}
            prompt="货物种类、尺寸、重量"
            onPress={form.openCargo}
          />
          <Hairline />
          <ChoiceRow
            title="额外服务"
            value={extrasText(form.extras)}
            prompt="是否需要额外服务"
            onPress={form.openExtras}
          />
          <Hairline />
          <ChoiceRow title="用车时间" value={booking.text} onPress={() => picker.current?.show()} />
        </OrderBox>
        <PriceRow estimate={estimate} />
      </Screen>
      <DatePicker2
        ref={picker}
        accent={accent.main}
        onPickerConfirm={(selection) => form.book(pickedMoment(selection))}
      />
      {drawer}
      {dialog === 'range' && (
        <CommonDialog
          isInput
          title="发布订单"
          leftBtnText="不议价发布"
          rightBtnText="议价发布"
          btnColor={accent.main}
          busy={creating}
          placeholder1={estimate?.bargainingMinimumDisplay}
          placeholder2={estimate?.bargainingMaximumDisplay}
          note="可根据平台协价范围，做相应调整"
          wrongRange="议价范围不对，请重新修改"
          cancelBtn={() => create()}
          confirmBtn={(least, most) => create(Number(least), Number(most))}
          clickExit={closeDialog}
        />
      )}
      {dialog === 'sensitive' && <SensitiveContentWarning closesAround onClose={closeDialog} />}
      {overdue && (
        <OverdueDialog
          {...overdue}
          paysBills={role === consumerRoles.company}
          onClose={() => setOverdue(undefined)}
        />
      )}
    </>
  );
}

/**
 * Shows the estimate and opens its page. Until there is one, the row shows the text for an unknown
 * price and can't be pressed.
 */
function PriceRow({ estimate }: { estimate?: FreightEstimate }) {
  const { open } = useNav();
  return (
    <DebouncedTouchable
      disabled={!estimate}
      style={styles.price}
      Click={() => estimate && open('EstimatePricePage', { estimatePriceData: estimate })}
    >
      <Text variant="body" color="soft">
        预估：
        {estimate ? (
          <MoneyText
            amount={estimate.realPayAmountDisplay}
            sign=""
            size={setSpText(26)}
            small={type.title}
            withoutPoint="small"
            style={styles.amount}
          />
        ) : (
          unknownPrice
        )}
        {' 元'}
      </Text>
      <IconFont name="right_icon" size={scaleSize(8)} color={colors.textFaint} />
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: scaleSize(46),
  },
  amount: { fontWeight: 'bold' },
});
