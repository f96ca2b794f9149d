/*
 * Brings the errand form, its pickers and its overlays together and places the order.
 * `useErrandForm` holds the data and makes the requests; the page itself keeps only which overlay
 * is open and the handles of picker and drawer. The button of the price bar has two stages:
 * without an estimate it asks for the price, with one it creates the order. Then the checkstand
 * opens, or the page says that the order is placed and leaves.
 */
import { useRef, useState } from 'react';

import { now } from '@/core/clock';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { firstFailure } from '@/core/input/firstFailure';
import { useSubmit } from '@/core/input/useSubmit';
import { accents } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { PopRightView, type DrawerHandle } from '@/widgets/kit/overlays/PopRightView';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { DatePicker2 } from '@/widgets/kit/pickers/DatePicker';
import { placedUnpaid, tellPlaced } from '@/widgets/order/tellPlaced';
import { SenderReceiverCard } from '@/widgets/sending/SenderReceiverCard';
import { ChoiceRow } from '../issuing/ChoiceRow';
import { expiredMessage, hasPassed, pickedMoment } from '../issuing/issuingRules';
import { IssuingTop } from '../issuing/IssuingTop';
import { useArea } from '../issuing/useArea';
import { leaveIssuing, openCheckstand } from '../openers';
import { InsuredValueSheet } from './InsuredValueSheet';
import { PriceBar } from './PriceBar';
import { useErrandForm } from './useErrandForm';

/**
 * The order counts: `follow` gets an entry's position, and 0 means the list of orders. Whoever
 * moves or adds an entry has to change `follow` too.
 */
const menu = [
  { name: '我的订单', icon: 'icon_dingdan1' },
  { name: '计价规则', icon: 'icon_shoufei' },
] as const;

export default function IssueErrandOrderPage({
  params,
  back,
}: ScreenProps<'IssueErrandOrderPage'>) {
  const nav = useNav();
  const leadOn = useLeadOn(placedUnpaid);
  const form = useErrandForm(params);
  const { sender, receiver, goods, rate, insurance, pickup, estimate } = form;
  const userInfo = useUserInfo();
  // One state for both overlays, so that they can't be open together.
  const [overlay, setOverlay] = useState<'insurance' | 'sensitive'>();
  const picker = useRef<DialogHandle>(null);
  // Opened from the top's menu button, and only once the user's nickname is known.
  const drawer = useRef<DrawerHandle>(null);
  const leave = () => leaveIssuing(back);
  const closeOverlay = () => setOverlay(undefined);
  // An order for a shop does without the area. Otherwise `leave` is there for the case that none
  // is settled, and the form loads when it is known.
  useArea({ needed: !form.forShop, leave, onKnown: form.load });

  const [issue, creating] = useSubmit(async () => {
    // The rows follow the page from the addresses down to the pickup time, and the user is told of
    // one failure at a time. The time is checked only when there is an estimate, since without one
    // this press merely asks for the price.
    const failure = firstFailure([
      [!sender, '请选择发件地址'],
      [!receiver, '请选择收件地址'],
      [!goods.type, '请选择物品信息'],
      [!!estimate && hasPassed(pickup.at, now()), expiredMessage],
    ]);
    if (failure) return ToastComponent.show(failure);
    // Ends the first stage: no order is created until the user has an estimate and presses again.
    if (!estimate) return form.askPrice();
    const reply = await form.create();
    // This state means that the texts were objected to: the warning opens, and the form stays as
    // it is to be changed. `create` may also give no reply at all, hence the `?.` here and below.
    if (reply?.state === 819) setOverlay('sensitive');
    if (reply?.state !== 200) return;
    // A successful reply needn't carry the number in its data, so `found` is the second place to
    // look.
    const orderNum = reply.data?.orderNum ?? reply.found;
    leadOn(() => {
      // The checkstand can't open without a number. The order exists all the same, so the user is
      // told and the page is left, which keeps it from being placed twice.
      if (orderNum) return openCheckstand(nav, orderNum);
      tellPlaced();
      leave();
    });
  });

  const [openInsurance] = useSubmit(async () => {
    // A rate that is already there is used without a request. Reading it takes time, in which the
    // user may have gone to another screen, so the sheet opens only if this page is still in
    // front. Without a rate it doesn't open, as it has to show the percentage and the maximum.
    if ((rate ?? (await form.readRate())) && nav.isInFront()) setOverlay('insurance');
  });

  function follow(entry: number) {
    // Hidden before the other screen opens, or it would still lie over this page on the way back.
    drawer.current?.hide();
    if (entry === 0) nav.open('FastSendOrderList_c', { source: 'e_c' });
    else nav.open('ValuationRulePage');
  }

  // The insurance row shows its price and tip only once there is a fee, and its prompt until then.
  // If the rate isn't known yet, the tip names 200 as the maximum.
  return (
    <>
      <Screen
        scroll
        statusBar="light"
        foot={<PriceBar estimate={estimate} busy={creating} onIssue={issue} />}
      >
        <IssuingTop
          picture={params.bannerPicture}
          accent={accents.errand}
          back={leave}
          onMenu={() => userInfo.userNickName && drawer.current?.show()}
        />
        <SenderReceiverCard
          source="er"
          item={sender}
          item2={receiver}
          onClick1={() => form.openBook('item')}
          onClick2={() => form.openBook('item2')}
        />
        <OrderBox>
          <ChoiceRow
            title="物品信息"
            value={goods.type}
            prompt="请选择物品信息"
            onPress={form.openGoods}
          />
          <Hairline />
          <ChoiceRow
            title="物品保价"
            value={insurance.fee && `￥${insurance.fee}`}
            prompt="贵重物品请保价"
            tip={insurance.fee && `最高赔付${rate?.maxCompensationAmountStr ?? 200}元`}
            onPress={openInsurance}
          />
        </OrderBox>
        <OrderBox>
          <ChoiceRow title="取货时间" value={pickup.text} onPress={() => picker.current?.show()} />
        </OrderBox>
      </Screen>
      <DatePicker2
        ref={picker}
        accent={accents.errand.main}
        onPickerConfirm={(selection) => form.book(pickedMoment(selection))}
      />
      <PopRightView ref={drawer} userInfo={userInfo} listData={menu} onClickListNav={follow} />
      {overlay === 'insurance' && rate && (
        <BottomSheet title="物品保价" onClose={closeOverlay}>
          <InsuredValueSheet
            saved={insurance}
            rate={rate}
            onSave={(chosen) => {
              closeOverlay();
              // Value and fee arrive as a pair that the sheet has matched, so the form can take
              // them without asking for the fee again.
              form.insure(chosen);
            }}
          />
        </BottomSheet>
      )}
      {overlay === 'sensitive' && <SensitiveContentWarning closesAround onClose={closeOverlay} />}
    </>
  );
}
