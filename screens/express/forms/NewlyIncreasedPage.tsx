import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ExpressOrderStatus, parcelRoles, type ExpressCompany } from '@/api/station/parcels';
import { useSubmit } from '@/core/input/useSubmit';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { showSystemToast } from '@/core/systemToast';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { BusyCover } from '@/widgets/kit/page/BusyCover';
import { Screen } from '@/widgets/kit/page/Screen';
import { stationBlue } from '../orders/look';
import { ChoiceRow, FormBlock } from './FormBlock';
import { partiesFailure } from './formRules';
import { PartyBlock, useParty } from './PartyBlock';
import { goodsFields, goodsText } from './sendOrder';
import { useCourierSheet, useGoodsSheet } from './sheets';

/** A station enters a send order for someone who walks in. */
export default function NewlyIncreasedPage({ back }: ScreenProps<'NewlyIncreasedPage'>) {
  const goods = useGoodsSheet('ex_s');
  const [courier, setCourier] = useState<ExpressCompany>();
  const couriers = useCourierSheet({
    source: 'ex_s',
    load: () => HttpClient.get('station/express/allSupportExpress', {}),
    marked: courier,
    onTap: setCourier,
  });
  const receiver = useParty();
  const sender = useParty();

  const formId = useId();
  const [save, saving] = useSubmit(async () => {
    if (!goods.chosen) return showSystemToast('请选择物品类型');
    if (!courier) return showSystemToast('请选择快递公司');
    const failure = partiesFailure(receiver.party, sender.party);
    if (failure) return showSystemToast(failure);
    const [endAddress, startAddress] = await Promise.all([
      receiver.sentAddress(),
      sender.sentAddress(),
    ]);
    if (!endAddress) return showSystemToast('未获取到收货地址经纬度，请重新选择');
    if (!startAddress) return showSystemToast('未获取到发货地址经纬度，请重新选择');
    const order = {
      endAddress,
      startAddress,
      expressId: courier.id,
      ...goodsFields(goods.chosen),
      userRole: parcelRoles.station,
    };
    const reply = await createOnce({
      key: formId,
      form: order,
      send: (how) => HttpClient.post('order/create/express/substitute', order, how),
      load: (page) =>
        HttpClient.get('order/detail/stationCollectionAndSubstituteExpressList', {
          ...page,
          expressOrderType: 1,
          checkHistory: 0,
          orderStatus: [ExpressOrderStatus.unconfirmed],
        }),
      ids: (data) =>
        data.expressDeliveryDtoList
          ?.filter(({ startUserName }) => startUserName === startAddress.contactUser)
          .filter(({ endUserName }) => endUserName === endAddress.contactUser)
          .map(({ orderNum }) => orderNum),
    });
    if (reply.state !== 200) return;
    ToastComponent.show('发布成功');
    back();
  });

  return (
    <>
      <Screen
        scroll
        style={styles.form}
        foot={
          <FootButton color={stationBlue} busy={saving} onPress={save}>
            保存
          </FootButton>
        }
      >
        <FormBlock title="快递信息">
          <ChoiceRow title="物品类型" value={goodsText(goods.chosen)} onPress={goods.open} />
          <ChoiceRow
            title="快递公司"
            prompt="请选择快递公司"
            value={courier?.expressName}
            onPress={couriers.open}
          />
        </FormBlock>
        <PartyBlock isReceiveOrSend={0} party={receiver.party} change={receiver.change} />
        <PartyBlock isReceiveOrSend={1} party={sender.party} change={sender.change} />
      </Screen>
      {(goods.loading || couriers.loading) && <BusyCover />}
      {goods.sheet}
      {couriers.sheet}
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.gap, paddingVertical: space.gap },
});
