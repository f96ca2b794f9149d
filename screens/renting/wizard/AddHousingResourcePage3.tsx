/*
 * Collects the terms of letting, has the agency fee worked out for the rent, and saves the answers
 * of the whole wizard. Submitting runs in two stages: the terms are checked and the fee is asked
 * for anew, then a dialog asks for confirmation, and its action checks again and posts. The post
 * goes through createOnce, so that a repeated try need not list the house twice. The station is
 * chosen on another page, which hands its choice back through stored address records rather than
 * through params.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import type { ListingBody } from '@/api/renting/houseLetting';
import { houseStatus } from '@/api/renting/houses';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { Text } from '@/core/look/Text';
import { accents, space } from '@/core/look/theme';
import { backPast } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import type { Position } from '@/core/position';
import { dropAddressRecords, readAddressRecord } from '@/core/storage/addressRecords';
import { showSystemToast } from '@/core/systemToast';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { ClearableInputRow } from '@/widgets/kit/forms/ClearableInputRow';
import { TitledPickerRow } from '@/widgets/kit/forms/TitledPickerRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { OptionButtons } from '../house/OptionButtons';
import { FormBlock, formPage, TitledRow } from './FormParts';
import type { WizardParams } from './records';
import {
  areaInput,
  areComplete,
  listingBody,
  rentInput,
  termsFailure,
  termsToEdit,
  type Terms,
} from './termsRules';
import { useFloorPicker, useLayoutPicker, useOptionPicker } from './useTermPickers';

/** Also those that a station has accepted at once. */
const statusList = Object.values(houseStatus);

/** A choice that an earlier house or a parcel left behind isn't this house's. */
const dropStationChoice = () => void dropAddressRecords('selectStationData');

/** The last step of a listing: the terms and the station; it sends all three steps. */
export default function AddHousingResourcePage3({
  params,
}: ScreenProps<'AddHousingResourcePage3'>) {
  const { push } = useNav();
  const { houseId, houseInfo, addHouse2, firstStep } = params;
  // terms.rentType counts from 1 while the option buttons count from 0, hence the shifts below:
  // the second button has index 1 and is held as 2.
  const { form: terms, change } = useForm(() => termsToEdit(houseInfo, addHouse2));

  const [confirming, setConfirming] = useState(false);
  const decoration = useOptionPicker('decoration', terms, change);
  const payType = useOptionPicker('payType', terms, change);
  const term = useOptionPicker('term', terms, change);
  const layout = useLayoutPicker(terms.layout, change);
  const floors = useFloorPicker(terms.floors, change);
  // The address comes from the second step and stays fixed while this page is open, so its
  // position can be looked up before the row is pressed.
  const chooseStation = useStationChoice(addHouse2.exactAddress, (station) => change({ station }));
  // An edited house starts with its stored fee, or with empty text if it has none. A new one
  // starts with a hint, which Number turns into NaN and which is therefore drawn faint.
  const fee = useFee(houseInfo ? String(houseInfo.rentFee ?? '') : '根据租金计算');

  const [submit, asking] = useSubmit(async () => {
    const failure = termsFailure(terms);
    if (failure) return ToastComponent.show(failure);
    // Asked on each submit, even if the fee is already shown, so the dialog opens on a fee that
    // belongs to the present rent. A false answer ends the attempt, which covers a rent of zero, a
    // failed request and a rent edited while the reply was on its way.
    if (!(await fee.askFor(terms.houseRent))) return;
    Keyboard.dismiss();
    setConfirming(true);
  });

  // Runs when the dialog is confirmed. It resolves to true after a refusal as well as after a
  // success, so the result doesn't tell whether the house was listed.
  const save = async () => {
    // The terms are checked again because they may have changed since submit. Negating the
    // comparison below also catches NaN: '0' and '350.5' pass, while the starting hint and empty
    // text are turned away.
    if (!areComplete(terms)) ToastComponent.show(termsFailure(terms) ?? '');
    else if (!(parseFloat(fee.text) >= 0)) ToastComponent.show('请输入租金获取中介费！');
    else {
      const { state } = await listOnce(params, listingBody(params, terms, fee.text));
      // The wizard's pages are left before the list is pushed; in the other order the list would
      // lie on top of the pages to be removed. With any other state the user stays here with the
      // terms intact.
      if (state === 200) {
        ToastComponent.show('发布成功');
        backPast(firstStep);
        push('HousingResourcePage');
      }
    }
    return true;
  };

  return (
    <View style={styles.fill}>
      <Screen
        scroll
        style={formPage}
        foot={
          <FootButton color={accents.renting.main} busy={asking} onPress={submit}>
            提交房源
          </FootButton>
        }
      >
        <FormBlock>
          <TitledRow title="类型">
            <OptionButtons
              options={['整租', '合租']}
              chosen={terms.rentType - 1}
              choose={(index) => change({ rentType: index + 1 })}
            />
          </TitledRow>
          {layout.row}
          {decoration.row}
          <ClearableInputRow
            textInputTitle="房屋"
            placeholder="请输入房源楼栋、单元、房号"
            maxLength={30}
            text={terms.houseAddress}
            onChangeText={(houseAddress) => change({ houseAddress })}
          />
          {floors.row}
          <ClearableInputRow
            textInputTitle="面积"
            placeholder="请输入房屋面积"
            keyboardType="numeric"
            rule={areaInput}
            text={terms.houseArea}
            onChangeText={(houseArea) => change({ houseArea })}
          />
        </FormBlock>
        <FormBlock>
          <ClearableInputRow
            textInputTitle="租金"
            placeholder="请输入月租金价格"
            keyboardType="numeric"
            rule={rentInput}
            text={terms.houseRent}
            onChangeText={(houseRent) => {
              // Forgetting comes with each keystroke, so a fee still on its way for the old rent
              // can't appear beside the new one. The fee already shown stays until the next
              // question is answered.
              fee.forget();
              change({ houseRent });
            }}
            _onEndEditing={() => fee.askFor(terms.houseRent)}
          />
          {term.row}
          {payType.row}
        </FormBlock>
        <FormBlock>
          <TitledPickerRow
            textTitle="代租"
            rightText={terms.station?.name ?? '请选择服务站帮您代租'}
            onClick={chooseStation}
          />
          <TitledRow title="中介费">
            <Text variant="body" color={Number.isNaN(Number(fee.text)) ? 'faint' : 'text'}>
              {fee.text}
            </Text>
          </TitledRow>
        </FormBlock>
        <Text variant="note" style={styles.note}>
          服务站确认代租申请后，请及时交付钥匙，避免耽误看房。
        </Text>
      </Screen>
      {layout.picker}
      {floors.picker}
      {decoration.picker}
      {term.picker}
      {payType.picker}
      {confirming && (
        <ConfirmDialog
          closesAround
          title={houseId ? '编辑房源' : '发布房源'}
          content="是否提交房源信息？"
          btnColor={accents.renting.main}
          action={save}
          onClose={() => setConfirming(false)}
        />
      )}
    </View>
  );
}

/** Sends the listing unless an earlier try has arrived, whatever it said. */
const listOnce = ({ firstStep, sent }: WizardParams, body: ListingBody) =>
  createOnce({
    key: `listing ${firstStep}`,
    form: body,
    // Set before the request goes out, not after the reply: a post whose reply gets lost may still
    // have reached the server. The first step reads this same ref when it is left.
    send: (how) => {
      sent.current = true;
      return HttpClient.post('houseLandlord/saveOrUpdateHouseBaseInfo', body, how);
    },
    // Looks through the houses of all statuses. For a new listing the ids are the house ids on the
    // page; for an edited one they are the status of that single house, such as ['3'], or empty if
    // it isn't on the page.
    load: (page) =>
      HttpClient.get('houseLandlord/getHouseBaseInfoByStatus', { ...page, statusList }),
    // An edited house is listed already, at another status.
    ids: (data) =>
      data.houseBaseInfoDtoList
        ?.filter(({ houseId }) => !body.id || houseId === body.id)
        .map(({ houseId, houseStatus }) => (body.id ? String(houseStatus) : houseId)),
  });

/** The agency fee, as the server works it out for the rent that was asked about last. */
function useFee(first: string) {
  const [text, setText] = useState(first);
  // The rent of the latest question. A ref, because a reply has to compare with the value of now
  // and not with that of the render in which it was asked for.
  const wanted = useRef<string>(undefined);
  return {
    text,
    /** The rent is being changed: what is still on its way is for another. */
    forget: () => {
      wanted.current = undefined;
    },
    /** Whether the fee shown is now this rent's. */
    askFor: async (houseRent: string) => {
      // Noted before the check for zero, so that even an emptied rent makes earlier replies stale.
      wanted.current = houseRent;
      // Empty text counts as 0 and other text as NaN; the negated comparison stops both without a
      // request. The fee then reads '0', but false keeps the submit from going on.
      if (!(Number(houseRent) > 0)) {
        setText('0');
        return false;
      }
      const reply = await HttpClient.post('houseCommon/calculateRentFee', { houseRent });
      // If 3000 is asked about and then 3500, the reply for 3000 finds '3500' wanted and leaves
      // the text alone. Two questions about the same rent, as when editing ends and submit
      // follows, may both succeed.
      if (reply.state !== 200 || wanted.current !== houseRent) return false;
      setText(String(reply.data));
      return true;
    },
  };
}

async function stationsNear({ latitude, longitude }: Position) {
  // Copies just the two coordinates, so nothing else that a position may carry ends up in the
  // query.
  const at = { latitude, longitude };
  return (await HttpClient.get('station/nearbyServiceStation', at, { signed: false })).data;
}

/** Gives what opens the chooser of the stations near an address. */
function useStationChoice(exactAddress: string, choose: (station: Terms['station']) => void) {
  const { open } = useNav();
  // Shared by the early lookup on mount and the second try in openChooser.
  const locate = () => HttpClient.get('map/addressLocation', { exactAddress });
  const position = useLoaded(locate);
  // Clears the stored choice on arrival and again on leaving. The empty dependency list matters:
  // clearing between renders could wipe a choice before refresh has read it.
  useEffect(() => {
    dropStationChoice();
    return dropStationChoice;
  }, []);

  // Handed to the chooser page, which reports through storage, so the choice is read from there.
  // If none was stored, the station picked before stays.
  const refresh = async () => {
    const station = (await readAddressRecord('selectStationData'))?.selectStation;
    if (station) choose({ id: station.id, name: station.serviceStationName });
  };

  const [openChooser] = useSubmit(async () => {
    // A position that is late or lost is asked for again.
    const at = position.data ?? (await locate()).data;
    // No position, no data and an empty list all end in the same toast; the chooser opens with at
    // least one station to show.
    const data = at && (await stationsNear(at));
    if (data?.length) open('NearbyStorePage', { data, title: '附近服务站', source: 1, refresh });
    else showSystemToast('附近服务站正在构建中......');
  });
  return openChooser;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  note: { paddingHorizontal: space.edge },
});
