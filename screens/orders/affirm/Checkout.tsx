import { useEffect, useRef, useState } from 'react';
import { Pressable } from 'react-native';

import type { Reply } from '@/api';
import type { CheckoutInit, StoreGroup } from '@/api/shopping/checkout';
import { fullAddress } from '@/core/format/fullAddress';
import { useNewest } from '@/core/hooks/useNewest';
import { accents } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import {
  readAddressRecord,
  readDeliveryAddress,
  type DeliveryAddress,
} from '@/core/storage/addressRecords';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { dateText } from '@/widgets/kit/pickers/datePickerRules';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderCard, StoreRow } from '@/widgets/order/OrderCard';
import { AffirmFrame, Destination, Totals } from './AffirmFrame';
import { amountDue, companiesOf, storeChoice, type Picked } from './choices';
import { DeliveryTimePicker, handOverNames } from './DeliveryTimePicker';
import { ActivityRow, CompanyRow, FreightRow, GroupRow, MessageRow } from './GroupRows';
import { useCompanyPicker } from './useCompanyPicker';
import { useOrderCreation, type AffirmProps } from './useOrderCreation';
import { usePicks } from './usePicks';

type Priced = CheckoutInit & { pricedWith: number; atStation: boolean };

const color = accents.customer.main;
const isStation = ({ storeType }: StoreGroup) => storeType === 3;

function addressIn(reply: CheckoutInit | undefined): DeliveryAddress | undefined {
  if (!reply?.userAddressDto) return undefined;
  const { id, userAddressId, contactUser, contactPhone } = reply.userAddressDto;
  return {
    address: fullAddress(reply.userAddressDto),
    contactUser,
    contactPhone,
    userAddressId: userAddressId || id,
    serviceStationId: userAddressId ? id : '',
  };
}

export function Checkout(props: AffirmProps) {
  const { open } = useNav();
  const { shoppingCartIdList } = props.params;
  const { picks, pick, changes, reprice } = usePicks();
  const [pointsOff, setPointsOff] = useState(false);
  // A chosen address holds until the reply after the one that it was chosen over.
  const [chosen, setChosen] = useState<{ address?: DeliveryAddress; over?: Priced }>({
    address: props.params.address,
  });

  const orderAfter = (reply: Priced | undefined) => ({
    address: (chosen.over === reply && chosen.address) || addressIn(reply),
    usePoints: pointsOff || reply?.usePointsDiscount === 0 ? 0 : 1,
    choices: (reply?.productOrderConfirmStoreDtoList ?? []).map((group) =>
      storeChoice(group, picks[group.confirmOrderId]),
    ),
  });
  const price = async (shown: Priced | undefined): Promise<Reply<Priced>> => {
    const { address, usePoints, choices } = orderAfter(shown);
    const [reply, station] = await Promise.all([
      HttpClient.get('shoppingCard/storeProductOrderConfirmInit', {
        shoppingCartIdList,
        usePoints,
        userAddressId: address?.userAddressId ?? '',
        serviceStationId: address?.serviceStationId ?? '',
        orderAddressType: address?.serviceStationId ? 1 : 0,
        storeProductOrderConfirmVoList: choices.length ? choices : undefined,
      }),
      readAddressRecord('selectStationData'),
    ]);
    if (reply.state !== 200) return reply;
    const atStation = station?.index !== undefined;
    return { ...reply, data: { ...reply.data, pricedWith: usePoints, atStation } };
  };
  const loaded = useLoaded(price);
  const { data, reload } = loaded;
  useEffect(() => {
    if (changes) void reload();
  }, [changes, reload]);

  const { address, usePoints, choices } = orderAfter(data);
  const groups = data?.productOrderConfirmStoreDtoList ?? [];
  const [submit, submitting] = useOrderCreation(props, async () => {
    if (groups.some((group) => isStation(group) && !picks[group.confirmOrderId]?.handOver)) {
      ToastComponent.show('请选择送货时间或门店自提时间');
      return undefined;
    }
    // The create names no receiving station: the server goes by the last address that it priced.
    if (chosen.over === data) {
      const priced = await price(data);
      if (priced.state !== 200) return undefined;
      loaded.setData(priced.data);
    }
    return HttpClient.post('order/create/storeProductOrderCreate', {
      shoppingCartIdList,
      usePoints,
      userAddressId: address?.userAddressId ?? '',
      storeProductOrderConfirmVoList: choices,
    });
  });

  const refreshAddress = useNewest(async () => {
    const stored = await readDeliveryAddress();
    if (!stored) return;
    setChosen({ address: stored, over: data });
    reprice();
  });
  const companies = useCompanyPicker(pick);
  const times = useRef<DialogHandle>(null);
  const [timed, setTimed] = useState('');
  const pickDelivery = (group: StoreGroup) => {
    const id = group.confirmOrderId;
    if (!isStation(group)) return companies.show(id, group, picks[id]);
    setTimed(id);
    void times.current?.show();
  };

  const due = data && amountDue(data, data.pricedWith, usePoints);
  return (
    <>
      <AffirmFrame loaded={loaded} color={color} due={due} submit={submit} submitting={submitting}>
        <Destination
          {...address}
          color={color}
          isDefault={data?.userAddressDto?.defaultAddress === 1}
          note={data?.atStation ? '已选择代收货服务，凭取件码取货' : '收货不便，可选择暂存服务'}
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
  picked?: Picked;
  onDelivery: () => void;
  onMessage: (message: string) => void;
};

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

function Goods({ products }: { products: StoreGroup['shoppingCartProductDtoList'] }) {
  return products?.map((each, index) => (
    <GoodsLine
      key={index}
      goods={{ ...each, itemPriceStr: each.productPriceStr, totalBuyAmount: each.productNum }}
    />
  ));
}
