import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';

import {
  ExpressOrderStatus,
  parcelRoles,
  type ExpressCompany,
  type ExpressOrderDetail,
  type ExpressOrderRow,
  type ItemType,
} from '@/api/station/parcels';
import { nameInput, phoneInput } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure, type Quietly } from '@/core/net/makeSure';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { useOneWheel } from '@/widgets/kit/pickers/useOneWheel';
import { card, stationBlue } from '../orders/look';
import { ChoiceRow, FormBlock, InputRow } from './FormBlock';
import { clipInput, clipLength, depositFailure, type DepositTexts } from './formRules';
import { CourierSheet, GoodsSheet } from './sheets';

const areas = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

const textsOf = (parcel: ExpressOrderDetail | ExpressOrderRow | undefined): DepositTexts => ({
  waybill: parcel?.expressNumber ?? '',
  phone: parcel?.contactPhone ?? '',
  name: parcel?.contactUser ?? '',
  area: parcel?.shelfNumber?.slice(0, 1) ?? '',
  clip: parcel?.shelfNumber?.slice(-clipLength) ?? '',
});

async function isShelved(texts: DepositTexts) {
  const { data } = await HttpClient.get('order/detail/stationCollectionExpressList', {
    pageNum: 1,
    pageSize: 10,
    expressOrderType: 0,
    checkHistory: 0,
    orderStatus: [ExpressOrderStatus.onShelf],
  });
  const written = JSON.stringify(texts);
  const rows = data && (data.stationCollectionExpressListSingleDtoList ?? []);
  return rows?.some((row) => JSON.stringify(textsOf(row)) === written);
}

/** Puts a courier's parcel on the station's shelf, or corrects one that lies there. */
export default function DepositPage({ params, back }: ScreenProps<'DepositPage'>) {
  const { open } = useNav();
  const { data: parcel } = params;
  const { form: texts, change, field } = useForm(textsOf(parcel));

  const types = useLoaded(() => HttpClient.get('code/itemTypeList', {}), []);
  const couriers = useLoaded(() => HttpClient.get('station/express/allSupportExpress', {}), []);
  const noCouriers = couriers.data?.length === 0;
  useEffect(() => {
    if (noCouriers) ToastComponent.show('暂无快递');
  }, [noCouriers]);

  const [tappedCourier, setCourier] = useState<ExpressCompany>();
  const [savedType, setType] = useState<ItemType>();
  const courier =
    tappedCourier ?? couriers.data?.find(({ expressName }) => expressName === parcel?.expressName);
  const type = savedType ?? types.data?.find(({ codeValue }) => codeValue === parcel?.itemTypeName);

  const [sheet, setSheet] = useState<'courier' | 'type'>();
  const closeSheet = () => setSheet(undefined);
  const chooseCourier = () => {
    Keyboard.dismiss();
    if (!noCouriers) return setSheet('courier');
    ToastComponent.show('请先去选择您合作的快递');
    void couriers.reload();
  };
  const chooseType = () => {
    Keyboard.dismiss();
    if (types.data?.length === 0) void types.reload();
    else setSheet('type');
  };

  const areaWheel = useOneWheel({
    titleText: '放置区域',
    list: areas,
    index: areas.indexOf(texts.area || 'C'),
    bg: stationBlue,
    itemSelectedColor: stationBlue,
    choose: (area) => change({ area }),
  });
  const chooseArea = () => {
    Keyboard.dismiss();
    areaWheel.show();
  };
  const scan = () =>
    open('ScanScreen', {
      userRole: parcelRoles.station,
      source: 'e_d',
      refresh: field('waybill').onChangeText,
    });

  // A correction finds its courier and type by name, so only once their lists have come.
  const matching = !!parcel && !(couriers.data && types.data);
  const [save, saving] = useSubmit(async () => {
    const [expressId, itemTypeId] = [courier?.id ?? '', type?.id ?? ''];
    const failure = depositFailure(texts, expressId, itemTypeId);
    if (failure) return ToastComponent.show(failure);
    const deposit = {
      collectionExpressOrderAddressVo: { contactPhone: texts.phone, contactUser: texts.name },
      collectionExpressOrderExpressVo: { expressId, expressNumber: texts.waybill },
      collectionExpressOrderGoodsInfoVo: { itemTypeId },
      indicatingClipNo: texts.clip,
      placementArea: texts.area,
      orderNum: parcel?.orderNum ?? '',
    };
    const send = (how?: Quietly) =>
      HttpClient.post('order/create/express/collection', deposit, how);
    // A correction may be sent twice, a new parcel is refused then.
    const reply = await (parcel
      ? send()
      : makeSure({
          key: `deposit ${JSON.stringify(texts)}`,
          send,
          isDone: () => isShelved(texts),
        }));
    if (reply.state !== 200) return;
    ToastComponent.show(parcel ? '修改成功' : '存放成功');
    back();
  });

  return (
    <>
      <Screen
        scroll
        style={styles.form}
        foot={
          <FootButton color={stationBlue} busy={saving} disabled={matching} onPress={save}>
            保存
          </FootButton>
        }
      >
        <TouchableOpacity accessibilityRole="button" style={styles.scan} onPress={scan}>
          <IconFont name="icon_sao" size={scaleSize(18)} color={stationBlue} />
          <Text variant="label" color={stationBlue}>
            扫描快递条码
          </Text>
        </TouchableOpacity>
        <FormBlock>
          <InputRow
            title="快递单号"
            placeholder="请输入快递单号"
            rule={nameInput}
            maxLength={20}
            {...field('waybill')}
          />
          <InputRow
            title="手机号码"
            placeholder="请输入收件人手机号码"
            keyboardType="numeric"
            rule={phoneInput}
            maxLength={11}
            {...field('phone')}
          />
          <InputRow
            title="收件人姓名"
            placeholder="请输入收件人姓名"
            rule={nameInput}
            maxLength={20}
            {...field('name')}
          />
        </FormBlock>
        <FormBlock>
          <ChoiceRow
            title="快递公司"
            prompt="请选择快递公司"
            value={courier?.expressName ?? parcel?.expressName}
            onPress={chooseCourier}
          />
          <ChoiceRow
            title="物品类型"
            prompt="请选择物品类型"
            value={type?.codeValue ?? parcel?.itemTypeName}
            onPress={chooseType}
          />
          <ChoiceRow
            title="放置区域"
            prompt="请选择放置区域"
            value={texts.area && `${texts.area}区`}
            onPress={chooseArea}
          />
          <InputRow
            title="指示夹编号"
            placeholder="请输入指示夹编号"
            rule={clipInput}
            maxLength={clipLength}
            {...field('clip')}
          />
        </FormBlock>
      </Screen>
      {sheet === 'courier' && !!couriers.data?.length && (
        <CourierSheet
          source="ex_s"
          couriers={couriers.data}
          marked={courier}
          onTap={setCourier}
          onClose={closeSheet}
        />
      )}
      {sheet === 'type' && !!types.data?.length && (
        <GoodsSheet
          source="ex_s"
          brief
          types={types.data}
          saved={type && { id: type.id, itemType: type.codeValue }}
          onSave={({ id, itemType }) => setType({ id, codeValue: itemType })}
          onClose={closeSheet}
        />
      )}
      {areaWheel.picker}
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.gap, paddingVertical: space.gap },
  scan: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: scaleSize(52),
    marginHorizontal: space.edge,
  },
});
