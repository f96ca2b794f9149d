import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { PersonalInfo } from '@/api/personal/settings';
import { useNewest } from '@/core/hooks/useNewest';
import { updateUserInfo } from '@/core/hooks/useUserInfo';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readLogin } from '@/core/net/login';
import { readLocation } from '@/core/storage/locationRecords';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { MenuRow, RowGroup } from '@/widgets/kit/lists/MenuRows';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { CustomPicker } from '@/widgets/kit/pickers/CustomPicker';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

const sexes = [
  { id: 0, codeValue: '男' },
  { id: 1, codeValue: '女' },
];

type Change = Pick<PersonalInfo, 'userAvatarUrl' | 'userSex' | 'userAddress'>;

/** The other screens show the stored record, which misses a change whose reply was lost. */
async function loadProfile() {
  const { userId } = await readLogin();
  const reply = await HttpClient.get('userPersonalCenter/getPersonalInfo', {});
  const { userNickName, userAvatarUrl } = reply.data ?? {};
  // Somebody else may have signed in since.
  if (userNickName && userId === (await readLogin()).userId)
    await updateUserInfo({ userNickName, userAvatarUrl });
  return reply;
}

export default function MyInformationPage() {
  const { open } = useNav();
  const profile = useLoaded(loadProfile);
  const { userAvatarUrl, userNickName, userSex, userAddress } = profile.data ?? {};
  const sexWheel = useRef<DialogHandle>(null);
  const shownSex = userSex === 0 ? 0 : 1;

  const show = useNewest((change: Change) => profile.setData({ ...profile.data, ...change }));
  const save = async (change: Change) => {
    const { userAvatarUrl: userAvatar, ...others } = change;
    const reply = await HttpClient.post('userPersonalCenter/updatePersonalInfo', {
      userAvatar,
      ...others,
    });
    if (reply.state !== 200) return;
    await updateUserInfo(change);
    show(change);
    ToastComponent.show('修改成功');
  };
  const [changeAvatar] = useSubmit(async () => {
    const [picture] = await pickPictures({ crop: { width: 300, height: 300 } });
    if (picture) await save({ userAvatarUrl: picture });
  });
  const saveRegion = async () => {
    const { MyAddrProvinceName: province, MyAddrCityName: city = '' } =
      (await readLocation('adcodeMyAddr')) ?? {};
    if (province) await save({ userAddress: province === city ? province : province + city });
  };
  const chooseRegion = async () => {
    const { locationCity = '定位', locationProvince } = (await readLocation('adcode')) ?? {};
    open('ChoiceCity', {
      source: 'myAddr',
      locationCity,
      locationProvince,
      refresh: () => void saveRegion(),
    });
  };

  return (
    <>
      <Screen loaded={profile}>
        <RowGroup>
          <MenuRow
            textTitle="头像"
            height={72}
            imgUrl={userAvatarUrl}
            storeHeadImg={styles.avatar}
            click={changeAvatar}
          />
          <MenuRow
            textTitle="昵称"
            rightText={userNickName}
            click={() => open('EditUserNickName', { userNickName })}
          />
          <MenuRow
            textTitle="性别"
            rightText={sexes.find(({ id }) => id === userSex)?.codeValue ?? '请选择'}
            click={() => sexWheel.current?.show()}
          />
          <MenuRow
            textTitle="地区"
            rightText={userAddress || '请选择'}
            click={() => chooseRegion()}
          />
        </RowGroup>
      </Screen>
      <CustomPicker
        ref={sexWheel}
        source={1}
        titleText="选择性别"
        list={sexes}
        selectedIndex1={shownSex}
        itemSelectedColor={colors.price}
        onPickerConfirm={(turnedTo) => void save({ userSex: turnedTo ? turnedTo.id : shownSex })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  avatar: { borderRadius: scaleSize(25) },
});
