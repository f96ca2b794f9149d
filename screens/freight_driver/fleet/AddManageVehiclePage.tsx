import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RequestState } from '@/api/delivery/fleets';
import { firstFailure } from '@/core/input/firstFailure';
import { isPhone, nameInput, phoneInput } from '@/core/input/inputRules';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { accents, colors, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { ChoiceRow, Section } from '@/widgets/freight/FormSection';
import { OrderBox } from '@/widgets/freight/OrderBox';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ClearableField } from '@/widgets/kit/forms/ClearableField';
import { type TextFieldProps } from '@/widgets/kit/forms/TextField';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { useWheel } from '../forms/useWheel';
import { asCaptain, asMember, type FleetSide } from './fleetSides';

/** A captain invites a vehicle by its plate, or a driver asks a captain by phone number. */
export default function AddManageVehiclePage({
  params,
  back,
}: ScreenProps<'AddManageVehiclePage'>) {
  return params.title === '加入车队' ? <Join onAsked={back} /> : <Invite onAsked={back} />;
}

/** Whether an answer about that vehicle is awaited, from that captain; undefined without a reply. */
async function awaits({ requests }: FleetSide, plate = '', captain?: string) {
  const { data } = await HttpClient.get(requests.path, {});
  return data?.some(
    ({ applyState, licensePlateNumber, phoneNumber }) =>
      applyState === RequestState.awaited &&
      licensePlateNumber === plate.toUpperCase() &&
      (!captain || phoneNumber === captain),
  );
}

type Props = { onAsked: () => void };

function Invite({ onAsked }: Props) {
  const [licensePlateNumber, setPlate] = useState('');
  const [submit, busy] = useSubmit(async () => {
    if (![7, 8].includes(licensePlateNumber.length))
      return ToastComponent.show('请输入有效的车牌号');
    const reply = await makeSure({
      key: `invitation ${licensePlateNumber}`,
      send: (how) =>
        HttpClient.post('vehicle/motorcade/addManageVehicle', { licensePlateNumber }, how),
      isDone: () => awaits(asCaptain, licensePlateNumber),
    });
    if (reply.state === 200) onAsked();
  });
  return (
    <Screen
      scroll
      foot={
        <FootButton color={accents.freight.main} onPress={submit} busy={busy}>
          确认添加
        </FootButton>
      }
    >
      <InputCard
        placeholder="请输入添加车牌号"
        rule={nameInput}
        maxLength={8}
        text={licensePlateNumber}
        onChangeText={setPlate}
      />
    </Screen>
  );
}

function Join({ onAsked }: Props) {
  const [phoneNumber, setPhone] = useState('');
  const own = useLoaded(() => HttpClient.get('vehicle/info/userVehicleList', {}), []);
  const entries = own.data?.map(({ id, vehicleName, licensePlateNumber }) => ({
    id,
    codeValue: `${vehicleName}（${licensePlateNumber} )`,
  }));
  const vehicle = useWheel({ title: '选择车辆', entries });

  const [submit, busy] = useSubmit(async () => {
    const vehicleId = vehicle.chosen?.id ?? '';
    const failure = firstFailure([
      [!phoneNumber, '请输入手机号码'],
      [!isPhone(phoneNumber), '请输入有效的手机号码'],
      [!vehicleId, '请选择要加入的车辆'],
    ]);
    if (failure) return ToastComponent.show(failure);
    const reply = await makeSure({
      key: `joining ${phoneNumber} ${vehicleId}`,
      send: (how) =>
        HttpClient.post('vehicle/motorcade/joinMotorcade', { phoneNumber, vehicleId }, how),
      isDone: () => {
        const plate = own.data?.find(({ id }) => id === vehicleId)?.licensePlateNumber;
        return awaits(asMember, plate, phoneNumber);
      },
    });
    if (reply.state === 200) onAsked();
  });

  const choose = () =>
    entries?.length ? vehicle.show() : ToastComponent.show('暂无车辆可选，请先添加车辆');

  return (
    <>
      <Screen
        scroll
        loaded={own}
        foot={
          <FootButton color={accents.freight.main} onPress={submit} busy={busy}>
            提交加入
          </FootButton>
        }
      >
        <InputCard
          placeholder="请输入车队长手机号"
          keyboardType="numeric"
          rule={phoneInput}
          maxLength={11}
          text={phoneNumber}
          onChangeText={setPhone}
        />
        <Section>
          <ChoiceRow title="加入车辆" value={vehicle.chosen?.codeValue} onPress={choose} />
        </Section>
      </Screen>
      {vehicle.sheet}
    </>
  );
}

function InputCard(field: TextFieldProps) {
  return (
    <OrderBox>
      <View style={styles.line}>
        <ClearableField {...field} style={styles.input} />
      </View>
    </OrderBox>
  );
}

const styles = StyleSheet.create({
  line: { justifyContent: 'center' },
  input: { height: scaleSize(44), padding: 0, fontSize: type.body, color: colors.text },
});
