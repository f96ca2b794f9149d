/*
 * Lets a buyer confirm cart rows, store by store, and places the order. The choices are held apart
 * from the server's quote: picks per group in `usePicks`, the points switch and the address in
 * state here. `orderOver` lays them over the last quote, and both the pricing request and the
 * order are built from its result. Submitting first checks the hand-over times, then prices again
 * if the quote does not cover the address, and only then creates the order.
 */
import { useRef, useState } from 'react';
import { Pressable } from 'react-native';

import type { Reply } from '@/api';
import type { StoreGroup } from '@/api/shopping/checkout';
import { useNewest } from '@/core/hooks/useNewest';
import { accents } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readDeliveryAddress } from '@/core/storage/addressRecords';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { dateText } from '@/widgets/kit/pickers/datePickerRules';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { AffirmFrame, Destination, Totals } from './AffirmFrame';
import { amountDue, companiesOf, storeChoice, type Picked } from './choices';
import { DeliveryTimePicker, handOverNames } from './DeliveryTimePicker';
import { destinationOf, type Quote } from './destination';
import { ActivityRow, CompanyRow, FreightRow, GroupRow, MessageRow } from './GroupRows';
import { useCompanyPicker } from './useCompanyPicker';
import { useOrderCreation, type AffirmProps } from './useOrderCreation';
import { usePicks } from './usePicks';
import { useQuote } from './useQuote';

const color = accents.customer.main;
/**
 * These groups need a hand-over time before the order can be placed; for the others the company
 * picker is opened instead.
 */
const isStation = ({ storeType }: StoreGroup) => storeType === 3;

export function Checkout(props: AffirmProps) {
  const { open } = useNav();
  const { shoppingCartIdList } = props.params;
  const { picks, pick, changes, reprice } = usePicks();
  // Holds the buyer's refusal, not the use of points: points count from the start unless the buyer
  // switches them off or the quote's `usePointsDiscount` is 0.
  const [pointsOff, setPointsOff] = useState(false);
  const [chosenAddress, setChosenAddress] = useState(props.params.address);

  /** The order as it stands: the buyer's choices laid over the server's last quote. */
  const orderOver = (quote: Quote | undefined) => ({
    ...destinationOf(chosenAddress, quote),
    usePoints: pointsOff || quote?.usePointsDiscount === 0 ? 0 : 1,
    choices: (quote?.productOrderConfirmStoreDtoList ?? []).map((group) =>
      storeChoice(group, picks[group.confirmOrderId]),
    ),
  });
  // Asks for a quote with the present choices laid over `shown`. Before the first quote there are
  // no groups, so the list of store choices is left out. The reply is stamped with the points
  // setting and the address it was asked for, because the buyer may change either while the quote
  // stays on screen.
  const price = async (shown: Quote | undefined): Promise<Reply<Quote>> => {
    const { address, usePoints, choices } = orderOver(shown);
    const reply = await HttpClient.get('shoppingCard/storeProductOrderConfirmInit', {
      shoppingCartIdList,
      usePoints,
      userAddressId: address?.userAddressId ?? '',
      serviceStationId: address?.serviceStationId ?? '',
      orderAddressType: address?.serviceStationId ? 1 : 0,
      storeProductOrderConfirmVoList: choices.length ? choices : undefined,
    });
    if (reply.state !== 200) return reply;
    return { ...reply, data: { ...reply.data, asked: { usePoints, chosenAddress } } };
  };
  const loaded = useQuote(price, changes);
  const { data } = loaded;

  // The same overlay for rendering and ordering: `data` may be older than the picks, so the
  // choices sent are the present ones.
  const { address, priced, usePoints, choices } = orderOver(data);
  // The points switch does not ask for a new quote. The setting the quote was made with and the
  // present one are both handed over, so the amount can follow the switch. Undefined until there
  // is a quote.
  const due = data && amountDue(data, data.asked.usePoints, usePoints);
  const groups = data?.productOrderConfirmStoreDtoList ?? [];
  const order = {
    shoppingCartIdList,
    usePoints,
    userAddressId: address?.userAddressId ?? '',
    storeProductOrderConfirmVoList: choices,
  };
  // Each `return undefined` below ends the attempt before an order is posted.
  const [submit, submitting] = useOrderCreation(props, due, order, async (how) => {
    // One missing time is enough to stop: with two such groups and one of them timed, the toast
    // still appears.
    if (groups.some((group) => isStation(group) && !picks[group.confirmOrderId]?.handOver)) {
      ToastComponent.show('请选择送货时间或门店自提时间');
      return undefined;
    }
    // The create names no receiving station: the server goes by the last address that it priced.
    if (!priced) {
      const quote = await price(data);
      if (quote.state !== 200) return undefined;
      // The new quote is put on screen too, so the page shows what the server priced last.
      loaded.setData(quote.data);
      // A quote without an amount to pay must not lead to an order.
      if (!quote.data.realPayAmountStr) return undefined;
    }
    return HttpClient.post('order/create/storeProductOrderCreate', order, how);
  });

  // The address is set before `reprice`, so that the next quote is asked for the new one. With no
  // stored address, neither the choice nor the quote changes.
  const refreshAddress = useNewest(async () => {
    const stored = await readDeliveryAddress();
    if (!stored) return;
    setChosenAddress(stored);
    reprice();
  });
  // Given `pick`, so that a chosen company lands in the same picks as times and messages.
  const companies = useCompanyPicker(pick);
  const times = useRef<DialogHandle>(null);
  // One time picker serves all groups, so the id of the group it was opened for is kept here; its
  // confirmation writes `handOver` under that id.
  const [timed, setTimed] = useState('');
  const pickDelivery = (group: StoreGroup) => {
    const id = group.confirmOrderId;
    if (!isStation(group)) return companies.show(id, group, picks[id]);
    // Must be set before a time is confirmed, or the time would go to the group opened before.
    setTimed(id);
    void times.current?.show();
  };

  // `due` replaces `realPayAmountStr` in the totals, so the card and the pay bar show the same
  // amount. The default tag needs `priced` as well, since the quote's `userAddressDto` says
  // nothing about an address chosen after it.
  return (
    <>
      <AffirmFrame loaded={loaded} color={color} due={due} submit={submit} submitting={submitting}>
        <Destination
          {...address}
          color={color}
          isDefault={priced && data?.userAddressDto?.defaultAddress === 1}
          note={
            address?.serviceStationId
              ? '已选择代收货服务，凭取件码取货'
              : '收货不便，可选择暂存服务'
          }
          onPress={() =>
            open('AddressAdministrationPage', {
              source: 2,
              source2: 'P_D',
              refresh: refreshAddress,
            })
          }
        />
        {groups.map((group) => (
          <Store
            key={group.confirmOrderId}
            group={group}
            picked={picks[group.confirmOrderId]}
            onDelivery={() => pickDelivery(group)}
            onMessage={(message) => pick(group.confirmOrderId, { message })}
          />
        ))}
        <Totals
          color={color}
          totals={{ ...data, realPayAmountStr: due }}
          points={{
            amount: data?.usePointsDiscountStr,
            note: `共${data?.totalPointsNum ?? 0}分，可用${data?.usePointsNum ?? 0}分，抵￥${data?.usePointsDiscount}元`,
            end: (
              <Pressable
                role="checkbox"
                aria-label="积分抵扣"
                aria-checked={usePoints === 1}
                hitSlop={12}
                onPress={() => setPointsOff(!pointsOff)}
              >
                <RoundMark tick on={usePoints === 1} />
              </Pressable>
            ),
          }}
        />
      </AffirmFrame>
      {companies.picker}
      <DeliveryTimePicker
        ref={times}
        onPickerConfirm={(labels, mode) =>
          pick(timed, { handOver: { mode, labels, time: `${dateText(labels)}:00` } })
        }
      />
    </>
  );
}

type StoreProps = {
  group: StoreGroup;
  /**
   * Undefined until the buyer has chosen or written something for this group.
   */
  picked?: Picked;
  onDelivery: () => void;
  onMessage: (message: string) => void;
};

/**
 * The rows depend on the kind of group. With `storeType` 2 and companies to choose from there is a
 * company row; with 2 and no companies that row is left out and the freight row is marked instead.
 * Any other type gets a row for the hand-over way and time, and a packing fee row unless the fee
 * is 0.
 */
function Store({ group, picked, onDelivery, onMessage }: StoreProps) {
  const isCloud = group.storeType === 2;
  const byCompany = isCloud && companiesOf(group).length > 0;
  const handOver = picked?.handOver;
  return (
    <OrderCard>
      <StoreRow name={group.storeName} storeType={group.storeType} />
      <Goods products={group.shoppingCartProductDtoList} />
      {byCompany && <CompanyRow marked group={group} picked={picked} onPress={onDelivery} />}
      {!isCloud && (
        <GroupRow
          marked
          title="配送方式"
          text={
            handOver ? `${handOver.time} ${handOverNames[handOver.mode]}` : '选择配送方式及时间'
          }
          onPress={onDelivery}
        />
      )}
      <FreightRow marked={isCloud && !byCompany} group={group} picked={picked} />
      {!isCloud && group.packingFee !== 0 && (
        <GroupRow title="包装费" text={`￥${group.packingFeeStr}`} />
      )}
      <ActivityRow group={group} />
      <MessageRow group={group} picked={picked} onChange={onMessage} />
    </OrderCard>
  );
}

/**
 * Renders nothing for a group without a product list. Price and count are passed on under the
 * names that `GoodsLine` takes, and the index as key ties each line to its place in the list.
 */
function Goods({ products }: { products: StoreGroup['shoppingCartProductDtoList'] }) {
  return products?.map((each, index) => (
    <GoodsLine
      key={index}
      goods={{ ...each, itemPriceStr: each.productPriceStr, totalBuyAmount: each.productNum }}
    />
  ));
}
