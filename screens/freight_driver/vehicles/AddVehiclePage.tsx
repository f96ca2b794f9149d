import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { applyStates } from '@/api/common/applications';
import { EnabledState } from '@/api/delivery/vehicles';
import { nameInput } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import { updateParams } from '@/core/navigation';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { ChoiceRow, Row, Section, UploadRow } from '@/widgets/freight/FormSection';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { AlertDialog } from '@/widgets/kit/dialogs/AlertDialog';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { Consent } from '@/widgets/kit/forms/Consent';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { BusyCover } from '@/widgets/kit/page/BusyCover';
import { Screen } from '@/widgets/kit/page/Screen';
import { useWheel } from '../forms/useWheel';
import { useVehiclePictures } from './useVehiclePictures';
import { sizeForServer, sizeOf, vehicleFailure, wholeUpTo } from './vehicleRules';
import { VehicleSizeDialog } from './VehicleSizeDialog';

const blue = accents.freight.main;

const readOwn = async () => (await HttpClient.get('vehicle/info/userVehicleList', {})).data;

/** Registers a vehicle, corrects a refused one, or shows an approved one to switch it on and off. */
export default function AddVehiclePage({ params, back }: ScreenProps<'AddVehiclePage'>) {
  const { open, push } = useNav();
  const leadOn = useLeadOn();
  const { data, title, closeReview } = params;
  const id = data.id ?? '';
  const editable = title !== '管理车辆';
  const { form: texts, field } = useForm({
    vehicleName: data.vehicleName ?? '',
    licensePlateNumber: data.licensePlateNumber ?? '',
    vehicleLicenseUser: data.vehicleLicenseUser ?? '',
    authorizedLoad: String(data.authorizedLoad ?? ''),
    specialInstructions: data.specialInstructions ?? '',
  });
  const color = useWheel({
    title: '车牌颜色',
    entries: data.allCanUseLicensePlateColorList,
    kept: { id: data.licensePlateColor, codeValue: data.licensePlateColorValue },
    start: 2,
  });
  const kind = useWheel({
    title: '车辆类型',
    entries: data.allCanUseVehicleTypeList?.map((each) => ({
      id: each.id,
      codeValue: each.vehicleName,
    })),
    kept: { id: data.vehicleTypeId, codeValue: data.vehicleType },
    start: 1,
  });
  const ownership = useWheel({
    title: '行驶证所有类型',
    entries: data.allCanUseVehicleLicenseTypeList,
    kept: { id: data.vehicleLicenseType, codeValue: data.vehicleLicenseTypeName },
  });
  const pictures = useVehiclePictures(data);
  const [size, setSize] = useState(sizeOf(data));
  const [sizing, setSizing] = useState(false);
  const [enabledState, setEnabledState] = useState(data.enabledState);
  const enabled = enabledState === EnabledState.enabled;
  const deletion = useRef<DialogHandle>(null);
  useHeaderActions({ switch: () => void deletion.current?.show() });

  async function save() {
    const fields = {
      ...texts,
      licensePlateColor: color.chosen?.id ?? '',
      vehicleTypeId: kind.chosen?.id ?? '',
      vehicleLicenseType: ownership.chosen?.id ?? '',
    };
    const failure = vehicleFailure({ ...pictures.held, ...fields, size });
    if (failure) return ToastComponent.show(failure);
    const vehicle = {
      ...fields,
      ...sizeForServer(size!),
      ...(await pictures.collect()),
      enabledState,
      id,
    };
    const plate = texts.licensePlateNumber.toUpperCase();
    const reply = await makeSure({
      key: `vehicle ${JSON.stringify(vehicle)}`,
      send: (how) => HttpClient.post('vehicle/info/saveOrUpdateVehicleInfo', vehicle, how),
      isDone: async () =>
        (await readOwn())?.some(
          (own) => own.licensePlateNumber === plate && own.applyState === applyStates.pending,
        ),
    });
    if (reply.state !== 200) return;
    ToastComponent.show('提交成功');
    const wasRefused = data.applyState === applyStates.refused;
    if (wasRefused) {
      updateParams('AuditingPage', { title: '车辆审核', status: '审核中' });
      return leadOn(() => push('VehicleManagePage'));
    }
    back();
  }

  async function toggle() {
    const reply = await makeSure({
      key: `vehicle ${id}`,
      send: (how) => HttpClient.post('vehicle/info/enableOrDisableVehicle/:id', { id }, how),
      isDone: async () => {
        const { data: held } = await HttpClient.get('vehicle/info/editVehicleInfoInit', { id });
        return held && held.enabledState !== enabledState;
      },
    });
    if (reply.state !== 200) return;
    ToastComponent.show(enabled ? '禁用成功' : '启用成功');
    back();
  }

  const [jumpToSubmit, busy] = useSubmit(editable ? save : toggle);

  const [remove, removing] = useSubmit(async () => {
    const reply = await makeSure({
      key: `deletion of vehicle ${id}`,
      send: (how) => HttpClient.post('vehicle/info/delVehicle/:id', { id }, how),
      isDone: async () => (await readOwn())?.every((own) => own.id !== id),
    });
    if (reply.state !== 200) return;
    ToastComponent.show('删除成功');
    leadOn(() => open('VehicleManagePage'), closeReview);
  });

  const input = (name: keyof typeof texts) => ({ ...field(name), editable });
  const pressed = (run: () => void) => (editable ? run : undefined);
  const photoPage = { data, refresh: pictures.refresh };
  const load = input('authorizedLoad');

  return (
    <>
      <Screen
        scroll
        style={styles.page}
        foot={
          <FootButton color={accents.freight.main} onPress={jumpToSubmit} busy={busy}>
            {editable ? '提交认证' : enabled ? '禁用车辆' : '启用车辆'}
          </FootButton>
        }
      >
        <Section title="车辆信息">
          <Row
            title="车辆名称"
            placeholder="请输入车辆名称"
            rule={nameInput}
            maxLength={20}
            {...input('vehicleName')}
          />
          <ChoiceRow
            title="车牌颜色"
            value={color.chosen?.codeValue}
            onPress={pressed(color.show)}
          />
          <Row
            title="车牌号码"
            placeholder="请输入车牌号码"
            rule={nameInput}
            maxLength={10}
            {...input('licensePlateNumber')}
          />
          <ChoiceRow title="车辆类型" value={kind.chosen?.codeValue} onPress={pressed(kind.show)} />
          <ChoiceRow
            title="行驶证所有类型"
            value={ownership.chosen?.codeValue}
            onPress={pressed(ownership.show)}
          />
          <Row
            title="行驶证所有人"
            placeholder="请输入行驶证所有人"
            rule={nameInput}
            maxLength={20}
            {...input('vehicleLicenseUser')}
          />
          <UploadRow
            title="行驶证照"
            uploaded={pictures.held.vehicleLicensePositivePictureUrl}
            onPress={pressed(() => open('UploadDrivingLicense', { source: 2, ...photoPage }))}
          />
          <UploadRow
            title="人车合照"
            uploaded={pictures.held.carPedestrianPhotoUrl}
            onPress={pressed(() => open('UploadMancar', photoPage))}
          />
          <Row
            title="核定载重(t)"
            placeholder="请输入"
            keyboardType="numeric"
            maxLength={4}
            {...load}
            onChangeText={(typed) => load.onChangeText(wholeUpTo(1000, load.text, typed))}
          />
          <ChoiceRow
            title="车辆长宽高"
            placeholder="请填写"
            value={size && `${size.join('*')}mm`}
            onPress={pressed(() => setSizing(true))}
          />
          <Row
            title="特殊说明"
            placeholder={editable ? '请输入' : ''}
            maxLength={200}
            {...input('specialInstructions')}
          />
        </Section>
        {editable && (
          <Consent
            on={enabled}
            label="审核通过后，启用车辆"
            tint={blue}
            style={styles.tick}
            onChange={(on) => setEnabledState(on ? EnabledState.enabled : EnabledState.disabled)}
          >
            <Text variant="small">审核通过后，启用车辆</Text>
          </Consent>
        )}
      </Screen>
      {removing && <BusyCover />}
      {color.sheet}
      {kind.sheet}
      {ownership.sheet}
      <AlertDialog
        ref={deletion}
        messageText="确定删除此车辆吗?"
        positiveText="取消"
        positiveColor={colors.textSoft}
        negativeText="确定"
        negativeColor={blue}
        onPress={(left) => left || remove()}
      />
      {sizing && (
        <VehicleSizeDialog start={size} onConfirm={setSize} onClose={() => setSizing(false)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(12) },
  tick: { paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(14) },
});
