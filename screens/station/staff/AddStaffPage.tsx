/*
 * Adds a clerk to the station from a name, a phone number, a password and an optional ID number.
 * `staffFailure` checks the form first, then `makeSure` sends it and can use `worksHere` to find
 * out whether an earlier try got through although its reply was lost. Success shows a message and
 * goes back; a failure keeps the page and what was typed.
 */
import { StyleSheet } from 'react-native';

import type { NewStaffMember } from '@/api/station/stationAdmin';
import { digitsInput, phoneInput, plainNameInput } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isLoginPassword } from '@/core/net/passwords';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { TitledInputRow } from '@/widgets/kit/forms/TitledInputRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { staffFailure } from './staffFailure';

/** By name too: the number may be that of another clerk. */
async function worksHere({ user, userAccount }: NewStaffMember) {
  const { data } = await HttpClient.get('station/getServiceStationUser', {});
  // A missing `data` is passed on as it is and not turned into false, so a list that couldn't be
  // read stays distinct from a list without the clerk. Name and number must match in the same row.
  return (
    data &&
    !!data.stationExpressUserInfoDto?.some(
      ({ contactUser, contactPhone }) => contactUser === user && contactPhone === userAccount,
    )
  );
}

export default function AddStaffPage({ back }: ScreenProps<'AddStaffPage'>) {
  const { form: member, field } = useForm({
    user: '',
    userAccount: '',
    idNumb: '',
    userPassword: '',
  });

  const [add] = useSubmit(async () => {
    // Runs before any request. The text it returns is the toast itself, and an empty result lets
    // the form through.
    const failure = staffFailure(member);
    if (failure) {
      ToastComponent.show(failure);
      return;
    }
    // The key holds only the phone number, so a second press for that number counts as the same
    // task even when the password has been changed in between.
    const reply = await makeSure({
      key: `staff ${member.userAccount}`,
      send: (how) => HttpClient.post('station/addStationUser', member, how),
      isDone: async () => {
        // Asked first, because the password matters only for someone who is on the list; otherwise
        // the falsy answer is returned and no login check is made.
        const works = await worksHere(member);
        // Who was a clerk before keeps the password, and so does one whom an earlier try has added.
        const itsPassword =
          works && (await isLoginPassword(member.userAccount, member.userPassword));
        // Only a definite false brings the hint about the old password; without an answer the
        // plain text is used. Example: a try with 654321 adds the clerk unseen, the next press has
        // 123456, so `works` is true, `itsPassword` is false and the user is told to log in with
        // the original password.
        return works && (itsPassword === false ? '添加成功，请用原密码登录' : '添加成功');
      },
    });
    if (reply.state !== 200) return;
    // `found` is the text from `isDone` and goes first; without it the server's own message is
    // shown.
    ToastComponent.show(reply.found ?? reply.message);
    back();
  });

  // Shared by the four fields and spread first in each, so a prop written on a field itself wins
  // over it.
  const row = { isRight: true, style: styles.row };
  return (
    <Screen
      scroll
      style={styles.form}
      foot={
        <FootButton color={accents.station.main} onPress={add}>
          确定
        </FootButton>
      }
    >
      <TitledInputRow
        {...row}
        textInputTitle="员工姓名"
        placeholder="请输入员工姓名"
        {...field('user')}
        rule={plainNameInput}
        maxLength={20}
      />
      <TitledInputRow
        {...row}
        textInputTitle="员工账号"
        placeholder="请输入员工手机号"
        keyboardType="numeric"
        {...field('userAccount')}
        rule={phoneInput}
        maxLength={11}
      />
      <TitledInputRow
        {...row}
        textInputTitle="身份证号"
        optional
        placeholder="请输入员工身份证号码"
        {...field('idNumb')}
        maxLength={18}
      />
      <TitledInputRow
        {...row}
        textInputTitle="员工密码"
        placeholder="请输入员工登录密码"
        keyboardType="numeric"
        secureTextEntry
        {...field('userPassword')}
        rule={digitsInput}
        maxLength={6}
      />
    </Screen>
  );
}

/**
 * The hairline gap lets the page's background show between the rows, which draws the dividers
 * without any borders.
 */
const styles = StyleSheet.create({
  form: { gap: hairline, paddingTop: space.gap },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(48),
    paddingHorizontal: space.edge,
    backgroundColor: colors.surface,
  },
});
