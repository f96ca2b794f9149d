/*
 * Shows the chosen house with a small form for a time and a remark, and sends the booking. The
 * house is loaded first, since the booking also needs its `serviceId`. The picker writes the time
 * into state, the button reads it from there, and a successful booking leads on to the list of
 * viewings. A booking without a time is stopped before anything is sent.
 */
import { useId, useRef, useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';

import { format, parseTime } from '@/core/format/dates';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useNav } from '@/core/navigation/useNav';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { DatePicker2 } from '@/widgets/kit/pickers/DatePicker';
import { dateText } from '@/widgets/kit/pickers/datePickerRules';
import { Block } from '../house/Block';
import { HouseCard } from '../house/HouseCard';
import { Remark } from './Remark';

const green = accents.renting.main;

/** Books a viewing of one house. */
export default function AppointmentHouse({
  params: { houseId },
  back,
}: ScreenProps<'AppointmentHouse'>) {
  const { open } = useNav();
  const leadOn = useLeadOn();
  // Given to the screen as `fills` as well, and its data feeds both the card and the booking.
  const loaded = useLoaded(() => HttpClient.get('houseLandlord/getHouseBaseInfoById', { houseId }));
  const house = loaded.data;
  // Empty means that no time is chosen yet. It is kept as the text that goes to the server and
  // parsed only for display.
  const [reserveTime, setReserveTime] = useState('');
  const [reserveComment, setComment] = useState('');
  const picker = useRef<DialogHandle>(null);

  // The keyboard may still be up from the remark, so it is put away before the picker comes up in
  // the same part of the screen.
  const chooseTime = () => {
    Keyboard.dismiss();
    void picker.current?.show();
  };
  // Stays the same for as long as this form is mounted, so a second press after a failed one sends
  // under the same key. A form opened anew gets another.
  const formId = useId();
  // `busy` goes to the button at the foot, so the user sees that a booking is under way.
  const [book, busy] = useSubmit(async () => {
    if (!reserveTime) return ToastComponent.show('请选择时间');
    const viewing = { houseId, reserveComment, reserveTime, serviceId: house?.serviceId };
    // Besides the request itself, `createOnce` is given the way to read the user's viewings and
    // pick out their ids. `ids` yields undefined where a reply has no list.
    const reply = await createOnce({
      key: formId,
      form: viewing,
      send: (how) => HttpClient.post('houseLeaser/getLeaserReserveHouse', viewing, how),
      load: (page) => HttpClient.get('houseLeaser/getHouseLeaserReserveInfo', page),
      ids: (data) => data.houseLeaserReserveVos?.map(({ id }) => id),
    });
    // On another reply the form stays open with its time and remark, and the user can press again.
    if (reply.state !== 200) return;
    ToastComponent.show('预约成功');
    // The list of viewings is opened before this screen's own `back` is called; both wait for
    // `leadOn`.
    leadOn(() => {
      open('AppointmentCenter');
      back();
    });
  });

  return (
    <>
      <Screen
        fills={loaded}
        scroll
        style={styles.blocks}
        foot={
          <FootButton color={green} busy={busy} onPress={book}>
            立即预约
          </FootButton>
        }
      >
        {house && <HouseCard itemObj={house} />}
        <Block title="预约信息">
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.7}
            style={styles.time}
            onPress={chooseTime}
          >
            <Text variant="label" style={styles.label}>
              时间
            </Text>
            <Text variant="body" color={reserveTime ? 'text' : 'faint'}>
              {reserveTime ? format(parseTime(reserveTime), 'M月d日hh:mm') : '请选择预约看房时间'}
            </Text>
            <IconFont name="right_icon" size={scaleSize(12)} color={colors.textFaint} />
          </TouchableOpacity>
          <Remark text={reserveComment} onChangeText={setComment} />
        </Block>
      </Screen>
      <DatePicker2
        ref={picker}
        accent={green}
        onPickerConfirm={(selection) => setReserveTime(dateText(selection))}
      />
    </>
  );
}

/**
 * The label takes the free width and so pushes the chosen time and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  blocks: { gap: space.gap },
  time: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: scaleSize(44),
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  label: { flex: 1 },
});
